namespace Benchside.Screens;

/// <summary>Which template stands behind each frame, screen and popup. A new one is one line here.</summary>
public static class ScreenTables
{
    /// <summary>Built once for the run.</summary>
    public static Configuration_General Configuration(PLATFORM_MODE mode) => new(mode) { UI = UI(), InfoConfig = HelpTable.Info() };

    private static Configuration_UI UI()
    {
        var ui = new Configuration_UI
        {
            UIHomeDefinitions =
            {
                { SCENE_TYPE.Scene_MainMenu, MainMenuTemplates.Scene },
                { SCENE_TYPE.Scene_CreateGame, CreateGameTemplates.Scene },
                { SCENE_TYPE.Scene_Game, FrameTemplates.Game },
                { SCENE_TYPE.Scene_Match, MatchTemplates.Scene },
                { SCENE_TYPE.Scene_SeasonEnd, SeasonTemplates.End },
                { SCENE_TYPE.Scene_SeasonStart, SeasonTemplates.Start },
                { SCENE_TYPE.Scene_Editor, EditorTemplates.Scene },
                { SCENE_TYPE.Scene_MyTeamChampion, ChampionTemplates.Scene },
                { SCENE_TYPE.Scene_Arena, ArenaSceneTemplates.Scene },
            },
            UIDefinitions =
            {
                { UI_TYPE.MainMenu, MainMenuTemplates.Menu },
                { UI_TYPE.MainMenu_LoadGame, MainMenuTemplates.LoadGame },
                { UI_TYPE.MainMenu_Options, OptionTemplates.Screen },
                { UI_TYPE.Credits, MainMenuTemplates.Credits },
                { UI_TYPE.Editor_Main, EditorTemplates.Main },
                { UI_TYPE.Editor_Competition, EditorTemplates.Competitions },
                { UI_TYPE.Editor_Teams, EditorTemplates.Teams },
                { UI_TYPE.Editor_Players, EditorTemplates.Players },
                { UI_TYPE.Editor_Player_Profile, EditorTemplates.Player },
                { UI_TYPE.Editor_Player_Transfer, EditorTemplates.Move },
                { UI_TYPE.PreMatch, PreMatchTemplates.Screen },
                { UI_TYPE.Rivalry, AfterMatchTemplates.Rivalry },
                { UI_TYPE.PostMatch, AfterMatchTemplates.PostMatch },
                { UI_TYPE.Simulator_2DView, MatchTemplates.Court },
                { UI_TYPE.Simulator_Text, MatchTemplates.Commentary },
                { UI_TYPE.Simulator_Statistics, MatchTemplates.Statistics },
                { UI_TYPE.Game_Home, HomeTemplates.Screen },
                { UI_TYPE.Team_Information, TeamTemplates.Information },
                { UI_TYPE.Team_Bplayers, TeamTemplates.Squad },
                { UI_TYPE.Junior_Bplayers, TeamTemplates.Juniors },
                { UI_TYPE.Bplayer, PlayerTemplates.Profile },
                { UI_TYPE.Lineup, LineupTemplates.Screen },
                { UI_TYPE.Competition_Leaderboard, CompetitionTemplates.Leaderboard },
                { UI_TYPE.Schedule, ScheduleTemplates.Schedule },
                { UI_TYPE.StatsMatch, BoxScoreTemplates.Screen },
                { UI_TYPE.Tactics_Offensive, TacticsTemplates.Offensive },
                { UI_TYPE.Tactics_Defensive, TacticsTemplates.Defensive },
                { UI_TYPE.Training, TrainingTemplates.Training },
                { UI_TYPE.Junior_Training, TrainingTemplates.Juniors },
                { UI_TYPE.Junior_Scouting, JuniorScoutingTemplates.Screen },
                { UI_TYPE.ScoutingOpponent, ScoutingTemplates.Opponent },
                { UI_TYPE.Team_Employees, StaffTemplates.Staff },
                { UI_TYPE.Employees_Market, StaffTemplates.Market },
                { UI_TYPE.Arena_Tickets, ArenaTemplates.Tickets },
                { UI_TYPE.Arena_Info, ArenaSceneTemplates.Info },
                { UI_TYPE.Arena_Equipments, ArenaSceneTemplates.Facilities },
                { UI_TYPE.Arena_Expand, ArenaSceneTemplates.Expand },
                { UI_TYPE.Finances_Summary, FinanceTemplates.Summary },
                { UI_TYPE.Finances_Incomes, FinanceTemplates.Incomes },
                { UI_TYPE.Finances_Expenses, FinanceTemplates.Expenses },
                { UI_TYPE.Finances_Sponsors, FinanceTemplates.Sponsors },
                { UI_TYPE.Finances_Television, FinanceTemplates.Televisions },
                { UI_TYPE.Finances_BankLoans, FinanceTemplates.BankLoans },
                { UI_TYPE.Finances_Summary_Budget, FinanceTemplates.Budgets },
                { UI_TYPE.Manager_Profile, ManagerPageTemplates.Profile },
                { UI_TYPE.Manager_Evaluation, ManagerPageTemplates.Evaluation },
                { UI_TYPE.Search_Global, FrameTemplates.Search },
                { UI_TYPE.GameOver, SeasonTemplates.GameOver },
                { UI_TYPE.Info_Competition_End, ChampionTemplates.Screen },
                { UI_TYPE.FinalSeason_National_Champions, SeasonTemplates.NationalChampions },
                { UI_TYPE.FinalSeason_Continental_Champions, SeasonTemplates.ContinentalChampions },
                { UI_TYPE.CreateGame_Setup_Difficulty, SetupTemplates.Difficulty },
                { UI_TYPE.CreateGame_Setup_Options, SetupTemplates.Options },
                { UI_TYPE.CreateGame_PlayableLeagues, LeagueTemplates.PlayableLeagues },
                { UI_TYPE.CreateGame_Manager, ManagerStepTemplates.Manager },
                { UI_TYPE.CreateGame_SelectTeam, SelectTeamTemplates.SelectTeam },
                { UI_TYPE.CreateGame_Preseason, PreseasonTemplates.Preseason },
                { UI_TYPE.CreateGame_ManagersGoals, GoalTemplates.Goals },
                { UI_TYPE.CreateGame_Competitions, GoalTemplates.Competitions },
                { UI_TYPE.CreateGame_Presentation, PresentationTemplates.Presentation },
            },
            UIDefinitionsNBA =
            {
                { UI_TYPE.Team_Bplayers, TeamTemplates.Squad_NBA },
            },
            UIDefinitionsNCAA =
            {
                { UI_TYPE.Team_Bplayers, TeamTemplates.Squad_NCAA },
            },
            PopupDefinitions =
            {
                { UI_POPUP.Alert, MessageTemplates.Alert },
                { UI_POPUP.Confirmation, MessageTemplates.Confirmation },
                { UI_POPUP.Information, MessageTemplates.Information },
                { UI_POPUP.Help_Information, FramePopups.Info },
                { UI_POPUP.PauseMenu, FramePopups.PauseMenu },
                { UI_POPUP.DaysProgress, FramePopups.DaysProgress },
                { UI_POPUP.OptionsMenu, OptionTemplates.Popup },
                { UI_POPUP.SaveElement, FramePopups.SaveElement },
                { UI_POPUP.SimulatorConfirmation, DecisionTemplates.Confirmation },
                { UI_POPUP.SimulatorSettings, DecisionTemplates.Settings },
                { UI_POPUP.SimulatorSubstitutions, DecisionTemplates.Substitutions },
                { UI_POPUP.SimulatorTactics, DecisionTemplates.Tactics },
                { UI_POPUP.SimulatorKeySituations, DecisionTemplates.KeySituation },
                { UI_POPUP.SimulatorIndividualOrders, DecisionTemplates.IndividualOrders },
                { UI_POPUP.Manager_Difficulty, SetupTemplates.DifficultyDetails },
                { UI_POPUP.Load_Manager, ManagerTemplates.LoadManager },
                { UI_POPUP.Select_Country, SelectionTemplates.Country },
                { UI_POPUP.Select_Team, SelectionTemplates.Team },
                { UI_POPUP.Select_NCAA_Conference, SelectionTemplates.Conference },
                { UI_POPUP.Select_Generic, SelectionTemplates.Generic },
                { UI_POPUP.Select_Bplayer_Role, SelectionTemplates.Role },
                { UI_POPUP.Select_Transfer_IntervalAverage, SelectionTemplates.Interval },
                { UI_POPUP.Select_Bplayers_Info_List, SelectionTemplates.Interval },
                { UI_POPUP.SelectSeason, SelectionTemplates.Season },
                { UI_POPUP.Select_Position, SelectionTemplates.Position },
                { UI_POPUP.Select_Age_NCAA, SelectionTemplates.CollegeYear },
                { UI_POPUP.Select_Assistant_NCAA, SelectionTemplates.Assistant },
                { UI_POPUP.NCAA_RecruitingNegotiation, RecruitingTemplates.College },
                { UI_POPUP.Junior_RecruitingNegotiation, RecruitingTemplates.Junior },
                { UI_POPUP.Selector_Competition, CompetitionTemplates.SelectCompetition },
                { UI_POPUP.Select_CompetitionPhase, CompetitionTemplates.SelectPhase },
            },
        };
        TabGroups.Add(ui);
        return ui;
    }
}
