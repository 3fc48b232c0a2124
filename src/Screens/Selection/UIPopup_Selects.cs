namespace Benchside.Screens;

/// <summary>Any list of texts, perhaps with pictures.</summary>
public sealed class UIPopup_SelectGeneric : UIPopup_Select<PopupData_SelectGeneric.Element>
{
    private PopupData_SelectGeneric? popupData => popupBaseData as PopupData_SelectGeneric;

    protected override void OnOpen()
    {
        if (popupData is not { } data)
            return;
        Text_Title.Value = data.Title;
        Open(data.Elements, data.Elements.Find(element => element.value == data.PreSelectedValue));
    }

    protected override bool IsSelected(PopupData_SelectGeneric.Element value) => value.value == Selected?.value;

    protected override void Show(UIPopup_Select_Box box, PopupData_SelectGeneric.Element value) => box.Show(value.text, value.sprite, value.available);

    protected override Action? Answer()
    {
        var (data, chosen) = (popupData, Selected);
        return chosen is null ? null : () => data?.OnElementSelected?.Invoke(chosen);
    }
}

/// <summary>A player's role in the squad.</summary>
public sealed class UIPopup_SelectBplayerRole : UIPopup_Select<N_BPLAYER_ROLE>
{
    [GetDependency] private readonly Configuration_General configuration_General = null!;

    private PopupData_SelectBplayerRole? Data => popupBaseData as PopupData_SelectBplayerRole;

    protected override void OnOpen() =>
        Open([.. Enum.GetValues<N_BPLAYER_ROLE>().Where(role => role != N_BPLAYER_ROLE.None)], Data?.PreSelectedBplayerRole ?? N_BPLAYER_ROLE.None);

    protected override void Show(UIPopup_Select_Box box, N_BPLAYER_ROLE value) =>
        box.Show(DAO_Bplayer_contract.GetBplayerRoleName(value, false), configuration_General.Colors.GetRoleSprite(value, false));

    protected override Action? Answer()
    {
        var (data, chosen) = (Data, Selected);
        return () => data?.OnBplayerRoleSelected?.Invoke(chosen);
    }
}

/// <summary>A span of ratings, from -1 for all of them to 5; or, by the same numbers, a view of a table of players.</summary>
public sealed class UIPopup_SelectIntervalAverage : UIPopup_Select<int>
{
    private PopupData_SelectIntervalAverage? Data => popupBaseData as PopupData_SelectIntervalAverage;

    protected override void OnOpen()
    {
        Text_Title.Value = LocaleManager.getLiteral(Data is { ChangeText: false } ? "_ui_popup_info_select_bplayers_info_list"
            : "_ui_popup_info_select_transfer_intervalaverage");
        Open([.. Enumerable.Range(-1, 7)], Data?.PreSelectedInterval ?? -1);
    }

    protected override void Show(UIPopup_Select_Box box, int value)
    {
        if (Data is { ChangeText: false })
        {
            box.Show(LocaleManager.getLiteral($"_ui_bplayers_view_{value + 1}"));
            return;
        }
        var (min, max) = DAO_Bplayer.GetIntervalFromIndexInterval(value);
        box.Show($"{min:0} - {max:0}");
    }

    protected override Action? Answer()
    {
        var (data, chosen) = (Data, Selected);
        return () => data?.OnIntervalSelected?.Invoke(chosen);
    }
}

/// <summary>A season of this game.</summary>
public sealed class UIPopup_SelectSeason : UIPopup_Select<int>
{
    private PopupData_SelectSeason? popupData_season => popupBaseData as PopupData_SelectSeason;

    protected override void OnOpen()
    {
        int firstSeason = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Year_Initial_Season), currentSeason = DAO_Save_game.GetCurrentSeason();
        Open([.. Enumerable.Range(firstSeason, Math.Max(0, currentSeason - firstSeason + 1))],
            popupData_season is { PreSelectedSeason: > 0 and var season } ? season : currentSeason);
    }

    protected override void Show(UIPopup_Select_Box box, int value) => box.Show(LocaleManager.FormatSeason(value));

    protected override Action? Answer()
    {
        var (data, chosen) = (popupData_season, Selected);
        return () => data?.OnSeasonSelected?.Invoke(chosen);
    }
}

/// <summary>A position on the court; None stands for all of them.</summary>
public sealed class UIPopup_SelectPosition : UIPopup_Select<N_BPLAYER_POSITION>
{
    private PopupData_SelectPosition? popupData_Position => popupBaseData as PopupData_SelectPosition;

    protected override void OnOpen() => Open(
        [.. Enum.GetValues<N_BPLAYER_POSITION>().Where(position => position != N_BPLAYER_POSITION.None
            || popupData_Position is { showOptionAllPositions: true })],
        popupData_Position?.PreSelectedPosition ?? N_BPLAYER_POSITION.None);

    protected override void Show(UIPopup_Select_Box box, N_BPLAYER_POSITION value) => box.Show(LocaleManager.getLiteral($"_ui_bplayer_position_{value}"));

    protected override Action? Answer()
    {
        var (data, chosen) = (popupData_Position, Selected);
        return () => data?.OnPositionSelected?.Invoke(chosen);
    }
}
