namespace Benchside.Screens;

/// <summary>One of the ways to score.</summary>
public sealed class UIPopup_Select_Playbook_AttackType : UIPopup_Select<N_TACTICS_ATTACK_TYPE>
{
    [GetDependency] private readonly Configuration_General configuration_General = null!;

    private PopupData_SelectPlaybookAttackType? popupData_attackType => popupBaseData as PopupData_SelectPlaybookAttackType;

    protected override void OnOpen() =>
        Open(Enum.GetValues<N_TACTICS_ATTACK_TYPE>(), popupData_attackType?.PreSelectedAttackType ?? N_TACTICS_ATTACK_TYPE.TwoPointThrow);

    protected override void Show(UIPopup_Select_Box box, N_TACTICS_ATTACK_TYPE value) =>
        box.Show(PlaybookTexts.Type(value), configuration_General.Colors.Sprite(value));

    protected override Action? Answer()
    {
        var (data, chosen) = (popupData_attackType, Selected);
        return () => data?.OnAttackTypeSelected?.Invoke(chosen);
    }
}

/// <summary>How fast a play is run.</summary>
public sealed class UIPopup_Select_Playbook_AttackPossession : UIPopup_Select<N_TACTICS_ATTACK_POSSESSION>
{
    [GetDependency] private readonly Configuration_General configuration_General = null!;

    private PopupData_SelectPlaybookAttackPossession? popupData_attackPossession => popupBaseData as PopupData_SelectPlaybookAttackPossession;

    protected override void OnOpen() =>
        Open(Enum.GetValues<N_TACTICS_ATTACK_POSSESSION>(), popupData_attackPossession?.PreSelectedAttackPossession ?? N_TACTICS_ATTACK_POSSESSION.Medium);

    protected override void Show(UIPopup_Select_Box box, N_TACTICS_ATTACK_POSSESSION value) =>
        box.Show(PlaybookTexts.Possession(value), configuration_General.Colors.Sprite(value));

    protected override Action? Answer()
    {
        var (data, chosen) = (popupData_attackPossession, Selected);
        return () => data?.OnAttackPossessionSelected?.Invoke(chosen);
    }
}
