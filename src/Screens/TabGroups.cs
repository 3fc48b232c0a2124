namespace Benchside.Screens;

/// <summary>
/// Which screens share a strip of tabs. A group names all of its screens; those that the game does not have yet are left
/// out. The first group that holds a screen counts.
/// </summary>
internal static class TabGroups
{
    public static void Add(Configuration_UI ui)
    {
        UIScreen_TabGroup Group(string title, params UI_TYPE[] screens) => new(title, [.. screens.Where(ui.UIDefinitions.ContainsKey)]);
        UI_TYPE[] history = [UI_TYPE.Team_Achievements, UI_TYPE.Team_Records, UI_TYPE.Team_Historical];

        // One object in several lists keeps its strip when the player goes from one to the other.
        var coach = Group("_ui_frame_coach", UI_TYPE.Lineup, UI_TYPE.Tactics_Offensive, UI_TYPE.Tactics_Defensive, UI_TYPE.Tactics_Playbook, UI_TYPE.Training,
            UI_TYPE.ScoutingOpponent);
        var player = Group("_ui_frame_player", UI_TYPE.Bplayer, UI_TYPE.Bplayer_Contract, UI_TYPE.Bplayer_Statistics, UI_TYPE.Bplayer_Happiness,
            UI_TYPE.Bplayer_Progression, UI_TYPE.Bplayer_Achievements, UI_TYPE.Bplayer_Transfer_History, UI_TYPE.Bplayer_Stats_History);
        var finances = Group("_ui_frame_finances", UI_TYPE.Finances_Summary, UI_TYPE.Finances_Incomes, UI_TYPE.Finances_Expenses, UI_TYPE.Finances_Sponsors,
            UI_TYPE.Finances_Television, UI_TYPE.Finances_PlayersBonus, UI_TYPE.Finances_BankLoans, UI_TYPE.Arena_Tickets);
        var transfers = Group("_ui_frame_transfers", UI_TYPE.Transfers_Market, UI_TYPE.Transfers_SearchPlayers_Filter, UI_TYPE.Transfers_SearchPlayers_Teams,
            UI_TYPE.Transfers_OfferStatus, UI_TYPE.Transfers_Portfolio, UI_TYPE.Transfers_List);
        var competition = Group("_ui_frame_competition", UI_TYPE.Competition_Leaderboard, UI_TYPE.Competition_Results, UI_TYPE.Competition_Stats,
            UI_TYPE.Competition_MoreStats,
            UI_TYPE.Competition_SeasonAwards, UI_TYPE.Competition_Achievements, UI_TYPE.Competition_Championships, UI_TYPE.Competition_Rules);
        var draft = Group("_ui_tab_draft_competition", UI_TYPE.MockDraft_Competition, UI_TYPE.Draft_Competition);
        var mine = Group("_ui_frame_club",
        [
            UI_TYPE.Team_Information, UI_TYPE.Team_Bplayers, UI_TYPE.Team_Employees, UI_TYPE.Employees_Market, UI_TYPE.JerseyNumbers,
            UI_TYPE.JerseyNumbers_Retired, .. history,
        ]);

        ui.UITabGroups.AddRange(
        [
            Group("_ui_frame_club", [UI_TYPE.Team_Information, UI_TYPE.Team_Bplayers, UI_TYPE.Junior_Bplayers, .. history]),
            player, coach, finances, competition, transfers, draft,
            Group("_ui_frame_match", UI_TYPE.Simulator_Overview, UI_TYPE.Simulator_2DView, UI_TYPE.Simulator_Text, UI_TYPE.Simulator_Energy_Mobile,
                UI_TYPE.Simulator_Statistics),
            Group("_ui_tab_finances_summary_budget", UI_TYPE.Finances_Summary_Budget),
            Group("_ui_tab_arena_info", UI_TYPE.Arena_Info, UI_TYPE.Arena_Equipments, UI_TYPE.Arena_Expand),
            Group("_ui_tab_manager_profile", UI_TYPE.Manager_Profile, UI_TYPE.Manager_Achievements),
        ]);
        ui.UITabGroups_MyTeam.AddRange(
        [
            mine, coach,
            Group("_ui_tab_junior_bplayers", UI_TYPE.Junior_Bplayers, UI_TYPE.Junior_Training, UI_TYPE.Junior_Scouting, UI_TYPE.Junior_Leaderboard,
                UI_TYPE.Junior_Results, UI_TYPE.Junior_Statistics, UI_TYPE.Junior_MoreStats),
        ]);
        ui.UITabGroups_MyTeamNCAA.Add(Group("_ui_competition_college", [.. mine.GroupScreens]));
        ui.UITabGroups_NBA.AddRange(
        [
            Group("_ui_frame_club", [UI_TYPE.Team_Information, UI_TYPE.Team_Bplayers, .. history]),
            competition,
            draft,
            Group("_ui_frame_trades", [.. transfers.GroupScreens]),
        ]);
        ui.UITabGroups_NCAA.AddRange(
        [
            Group("_ui_competition_college", [UI_TYPE.Team_Information, UI_TYPE.Team_Bplayers, .. history]), finances,
            Group("_ui_frame_competition", [.. competition.GroupScreens, UI_TYPE.NCAA_Ranking]), draft,
            // Their assistants look for prospects abroad.
            Group("_ui_frame_recruiting", [.. transfers.GroupScreens, UI_TYPE.Junior_Scouting]),
        ]);
    }
}
