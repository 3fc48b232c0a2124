namespace Benchside.Screens;

/// <summary>Which plays are offered, and for whom and how fast a play will be run. The choice lasts as long as the program.</summary>
public sealed class UIFillData_Team_Playbook_TopFilter : VarnoBehaviour, IFIllData_TEAM
{
    private static N_TACTICS_ATTACK_TYPE attack_type;
    private static N_TACTICS_ATTACK_POSSESSION attack_possession;
    private static N_BPLAYER_POSITION position;

    [GetDependency] private readonly Configuration_General configuration_General = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    static UIFillData_Team_Playbook_TopFilter()
    {
        Reset();
        Statics.OnReset(Reset);
    }

    public required IReadOnlyDictionary<N_TACTICS_ATTACK_TYPE, Toggle> Toggles_AttackType { get; init; }

    public required Button Button_AttackPossession { get; init; }

    public required Image Image_AttackPossession { get; init; }

    public required Button Button_Position { get; init; }

    private static void Reset() =>
        (attack_type, attack_possession, position) = (N_TACTICS_ATTACK_TYPE.Penetration, N_TACTICS_ATTACK_POSSESSION.Medium, N_BPLAYER_POSITION.PointGuard);

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggles_AttackType.Hear(type => Change(() => attack_type = type));
        Button_AttackPossession.Clicked += () =>
            module_Popups.ShowPopup_SelectPlaybookAttackPossession(chosen => Change(() => attack_possession = chosen), attack_possession);
        Button_Position.Clicked += () => module_Popups.ShowPopup_SelectPosition(chosen => Change(() => position = chosen), position, false);
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_Playbook_Attack_Selected>(OnPlaySelected);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Playbook_Attack_Selected>(OnPlaySelected);

    public void FillData(CTEAM? team) => Change(() => { });

    private void Change(Action set)
    {
        set();
        Show();
        EventManager.TriggerEvent(new GameEvent_UI_Change_Playbook_Filters(attack_type, attack_possession, position));
    }

    /// <summary>A play that the team knows brings its own.</summary>
    private void OnPlaySelected(GameEvent_Playbook_Attack_Selected e)
    {
        (attack_type, attack_possession, position) = (UIFillData_Team_Playbook_List.GetEnumTacticAttackTypeByString(e.configParameter.type),
            e.attackPossession, e.position);
        Show();
    }

    private void Show()
    {
        Toggles_AttackType.Mark(attack_type);
        Button_AttackPossession.Label!.Value = LocaleManager.getLiteral("_ui_tactics_playbook_pace",
            new Dictionary<string, string> { ["pace"] = PlaybookTexts.Possession(attack_possession) });
        Image_AttackPossession.Picture = configuration_General.Colors.Sprite(attack_possession);
        Button_Position.Label!.Value = DAO_Bplayer.GetPositionName(position);
    }
}
