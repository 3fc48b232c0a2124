using static Benchside.Database.N_EMPLOYEE_TYPE;

namespace Benchside.Screens;

/// <summary>
/// Which pages and popups explain themselves, and in whose words. The text of a page is "_ui_help_" and its name, that of a
/// popup "_ui_help_popup_" and its name.
/// </summary>
internal static class HelpTable
{
    public static Configuration_Info Info() => new()
    {
        popupsInfo = new (UI_POPUP Popup, N_EMPLOYEE_TYPE Speaker)[]
        {
            (UI_POPUP.Player_MakeOffer, GeneralManager),
            (UI_POPUP.Player_MakeOffer_NBA, GeneralManager),
            (UI_POPUP.Exceptions_Select, GeneralManager),
            (UI_POPUP.NCAA_RecruitingNegotiation, GeneralManager),
            (UI_POPUP.Junior_RecruitingNegotiation, Scouting),
            (UI_POPUP.SaveElement, Coach),
            (UI_POPUP.Meeting, Psychologist),
            (UI_POPUP.Player_Projection, Coach),
        }.ToDictionary(popup => popup.Popup, popup => new Configuration_Info.InfoPack(popup.Speaker, $"_ui_help_popup_{popup.Popup}".ToLowerInvariant())),
        screensInfo = new (UI_TYPE Screen, N_EMPLOYEE_TYPE Speaker)[]
        {
            (UI_TYPE.Game_Home, None),
            (UI_TYPE.Team_Bplayers, Coach),
            (UI_TYPE.Lineup, Coach),
            (UI_TYPE.Bplayer, Coach),
            (UI_TYPE.Bplayer_Happiness, Psychologist),
            (UI_TYPE.Bplayer_Progression, Coach),
            (UI_TYPE.Competition_Leaderboard, Coach),
            (UI_TYPE.Schedule, Coach),
            (UI_TYPE.Junior_Bplayers, U18Coach),
            (UI_TYPE.Junior_Scouting, Scouting),
            (UI_TYPE.Manager_Profile, None),
            (UI_TYPE.Tactics_Offensive, Coach),
            (UI_TYPE.Tactics_Defensive, Coach),
            (UI_TYPE.Tactics_Playbook, Coach),
            (UI_TYPE.ScoutingOpponent, Coach),
            (UI_TYPE.Training, PhysicalTrainer),
            (UI_TYPE.Junior_Training, U18Coach),
            (UI_TYPE.Team_Information, None),
            (UI_TYPE.Team_Employees, None),
            (UI_TYPE.Employees_Market, None),
            (UI_TYPE.JerseyNumbers, None),
            (UI_TYPE.JerseyNumbers_Retired, None),
            (UI_TYPE.Finances_Summary, FinancialManager),
            (UI_TYPE.Finances_Incomes, FinancialManager),
            (UI_TYPE.Finances_Expenses, FinancialManager),
            (UI_TYPE.Finances_Sponsors, FinancialManager),
            (UI_TYPE.Finances_Television, FinancialManager),
            (UI_TYPE.Finances_BankLoans, FinancialManager),
            (UI_TYPE.Finances_PlayersBonus, FinancialManager),
            (UI_TYPE.Finances_Summary_Budget, FinancialManager),
            (UI_TYPE.Arena_Tickets, ArenaManager),
            (UI_TYPE.Transfers_Market, GeneralManager),
            (UI_TYPE.Transfers_SearchPlayers_Filter, GeneralManager),
            (UI_TYPE.Transfers_SearchPlayers_Teams, GeneralManager),
            (UI_TYPE.Transfers_OfferStatus, GeneralManager),
            (UI_TYPE.Transfers_Portfolio, GeneralManager),
            (UI_TYPE.Transfers_List, GeneralManager),
            (UI_TYPE.Competition_Results, Coach),
            (UI_TYPE.Competition_Stats, Coach),
            (UI_TYPE.Competition_MoreStats, Coach),
            (UI_TYPE.Competition_Championships, None),
            (UI_TYPE.Competition_Rules, None),
            (UI_TYPE.NCAA_Ranking, Coach),
            (UI_TYPE.Draft, Scouting),
            (UI_TYPE.MockDraft_Competition, Scouting),
            (UI_TYPE.Draft_Competition, Scouting),
            (UI_TYPE.Mails, None),
            (UI_TYPE.News, None),
        }.ToDictionary(page => page.Screen, page => new Configuration_Info.InfoPack(page.Speaker, $"_ui_help_{page.Screen}".ToLowerInvariant())),
    };
}
