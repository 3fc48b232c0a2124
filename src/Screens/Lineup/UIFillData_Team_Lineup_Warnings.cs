namespace Benchside.Screens;

/// <summary>What still stands in the way of the next match.</summary>
public sealed class UIFillData_Team_Lineup_Warnings : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;

    private CTEAM? myTeam;

    public required Text Text_Warning { get; init; }

    /// <summary>Shown while there is something to mend.</summary>
    public required SceneObject Panel_Warning { get; init; }

    /// <summary>Shown while there is nothing.</summary>
    public required SceneObject Panel_Ready { get; init; }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Lineup_MinutesChange>(OnLineupMinutesChange);
        EventManager.RemoveListener<GameEvent_Lineup_PositionSwitch>(OnLineupRowsChange);
    }

    public void FillData(CTEAM? team)
    {
        myTeam = team;
        Update();
        if (team is null)
            return;
        EventManager.AddListener<GameEvent_Lineup_MinutesChange>(OnLineupMinutesChange);
        EventManager.AddListener<GameEvent_Lineup_PositionSwitch>(OnLineupRowsChange);
    }

    private void OnLineupMinutesChange(GameEvent_Lineup_MinutesChange e) => Update();

    private void OnLineupRowsChange(GameEvent_Lineup_PositionSwitch e) => Update();

    private void Update()
    {
        var warnings = myTeam is null ? [] : Manager_Coach.Lineup_GetWarnings(myTeam.id);
        // A squad that is too small can't be mended by calling up more.
        bool isShort = warnings.Contains(HOME_BLOCK_TYPE.LowAlignedNumber) && !manager_Coach.Lineup_CanSolve_HomeBlock(myTeam!.id);
        Text_Warning.Value = isShort ? LocaleManager.getLiteral("_ui_home_block_squad_too_small") : string.Join("  ", warnings.Select(warning => LocaleManager.getLiteral($"ui_home_block_{warning}")));
        Panel_Warning.Active = warnings.Count > 0;
        Panel_Ready.Active = warnings.Count == 0;
    }
}
