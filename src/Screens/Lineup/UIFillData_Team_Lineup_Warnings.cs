namespace Benchside.Screens;

/// <summary>What still stands in the way of the next match.</summary>
public sealed class UIFillData_Team_Lineup_Warnings : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;

    /// <summary>A squad is made for the match that comes, not for one in months.</summary>
    private const int DaysAhead = 14;

    private CTEAM? myTeam;

    public required Text Text_Warning { get; init; }

    /// <summary>Shown while there is something to mend or to think about.</summary>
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
        // After the season's last match nothing stands in the way of any.
        var next = myTeam is null ? null : DAO_Match.GetNextMatchWithOffset(myTeam.id, 0);
        var warnings = next is null ? [] : Manager_Coach.Lineup_GetWarnings(myTeam!.id);
        // A squad that is too small can't be mended by calling up more.
        bool isShort = warnings.Contains(HOME_BLOCK_TYPE.LowAlignedNumber) && !manager_Coach.Lineup_CanSolve_HomeBlock(myTeam!.id);
        string? advice = warnings.Count == 0 && next is not null ? Advise(myTeam!.id) : null;
        string[] faults = [.. warnings.Select(warning => LocaleManager.getLiteral($"ui_home_block_{warning}", "max_players",
            LocaleManager.formatNumber((int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MaxPlayers))))];
        // One thing after another; the pointer tells of all.
        Text_Warning.Value = isShort ? LocaleManager.getLiteral(FrameTemplates.Worded("_ui_home_block_squad_too_small")) : advice ?? faults.FirstOrDefault();
        Text_Warning.Explain(faults.Length > 1 ? string.Join('\n', faults) : "");
        Panel_Warning.Active = warnings.Count > 0 || advice is not null;
        // In summer there is nothing to be ready for.
        Panel_Ready.Active = !Panel_Warning.Active && next?.date < DAO_Save_game.GetCurrentDate().AddDays(DaysAhead);
    }

    /// <summary>What breaks no rule and loses matches all the same; null for nothing.</summary>
    private static string? Advise(long id_team)
    {
        static string Say(string key, CBplayer player) =>
            LocaleManager.getLiteral(key, "bplayer_name", RichText.Escape(DAO_Bplayer.GetPlayerNameInTeam(player)));
        return Manager_Coach.Lineup_FindLeftOut(id_team) is { } leftOut ? Say("_ui_lineup_left_out", leftOut)
            : Manager_Coach.Lineup_FindMisplaced(id_team) is { } misplaced ? Say("_ui_lineup_misplaced", misplaced)
            : Manager_Coach.Lineup_FindRestless(id_team) is { } restless ? Say("_ui_lineup_restless", restless)
            : Manager_Coach.Lineup_FindNeglected(id_team) is var (player, wanted, planned)
                ? LocaleManager.getLiteral("_ui_lineup_neglected", "bplayer_name", RichText.Escape(DAO_Bplayer.GetPlayerNameInTeam(player)),
                    "minutes", $"{wanted}", "planned", $"{planned}")
            : null;
    }
}
