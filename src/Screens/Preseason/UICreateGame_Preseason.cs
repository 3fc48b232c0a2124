namespace Benchside.Screens;

/// <summary>A training camp, if the player wants one, and the friendly matches before the season.</summary>
public sealed class UICreateGame_Preseason : UIScreen_Base
{
    private CSTAGE? stageSelected;
    private CTEAM? userTeam, lastUserTeam;

    public required string textSecondaryTitle { get; init; }

    public required Component Parent_Stage_Info { get; init; }

    public required Component Panel_No_Stage_Available { get; init; }

    public required Component Text_SelectStage { get; init; }

    public required Button Button_SelectStage { get; init; }

    public required Button Button_ChangeStage { get; init; }

    public required Button Button_DeleteStage { get; init; }

    public required UIPopup_Preseason_Select_Stage Popup_Select_Stage { get; init; }

    /// <summary>Clubs with simple finances can't afford one.</summary>
    private static bool HasCamps => !DAO_Team_finances.IsSimple;

    /// <summary>The opponents so far, and whether the club presents itself to its fans against them.</summary>
    public List<(long id_team, bool isPresentationMatch)> GetTeamsFriendlyMatches() =>
        [.. Object.All<UIPart_Preseason_FriendlyMatch>().Where(slot => slot.otherTeam is not null)
            .Select(slot => (slot.otherTeam!.id, slot.isPresentationMatch))];

    protected override void OnInit()
    {
        Button_SelectStage.Clicked += ChooseStage;
        Button_ChangeStage.Clicked += ChooseStage;
        Button_DeleteStage.Clicked += () => SetStage(null);
    }

    protected override void OnOpen()
    {
        EventManager.TriggerEvent(new GameEvent_UI_TextSecondaryTitle(LocaleManager.getLiteral(textSecondaryTitle)));
        userTeam = DAO_TEAM.GetMyTeam();
        lastUserTeam ??= userTeam;
        if (lastUserTeam != userTeam || !HasCamps)
        {
            lastUserTeam = userTeam;
            SetStage(null);
        }
        ShowStage();
        foreach (var slot in Object.All<UIPart_Preseason_FriendlyMatch>())
            slot.Setup(userTeam);
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    private void ChooseStage()
    {
        var stage = stageSelected ?? (DAO_STAGE.Fill() is { Count: > 0 } all ? all[0] : null);
        var city = DAO_CITY.GetCITY(stage?.id_city ?? 0);
        Popup_Select_Stage.Setup(DAO_COUNTRY.GetCOUNTRY(city?.id_country ?? 0), SetStage);
    }

    private void SetStage(CSTAGE? stage)
    {
        stageSelected = stage;
        ShowStage();
        EventManager.TriggerEvent(new GameEvent_Selected_Stage(stage));
    }

    private void ShowStage()
    {
        bool hasStage = stageSelected is not null;
        Panel_No_Stage_Available.Object.Active = !HasCamps;
        Text_SelectStage.Object.Active = Button_SelectStage.Object.Active = HasCamps && !hasStage;
        Button_ChangeStage.Object.Active = Button_DeleteStage.Object.Active = Parent_Stage_Info.Object.Active = hasStage;
        if (hasStage)
            Parent_Stage_Info.Fill(stageSelected);
    }
}
