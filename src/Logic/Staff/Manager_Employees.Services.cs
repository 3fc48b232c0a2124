using System.Collections;

namespace Benchside.Logic;

/// <content>What the general manager and the physician of the user's club do when asked.</content>
public sealed partial class Manager_Employees
{
    internal static CEmployee? MyGeneralManager =>
        DAO_TEAM.GetMyTeam() is { } team ? DAO_Employee.GetEmployeeFromTeamByType(team.id, N_EMPLOYEE_TYPE.GeneralManager) : null;

    /// <summary>Has the general manager watch a player. His report takes its time, but for a player who is on offer.</summary>
    /// <returns>Whether he does, and what to tell the user.</returns>
    public (bool added, string text) AddPlayerToPortfolio(CBplayer player)
    {
        if (MyGeneralManager is not { } manager)
            return (false, LocaleManager.getLiteral("_ui_bplayer_scouting_alert_no_manager"));
        if (GetNumberRemainingPortfolio() < 1)
            return (false, LocaleManager.getLiteral("_ui_bplayer_scouting_alert_limit_manager", "num_portfolio",
                $"{DAO_Employee.GetGeneralManagerPortfolio(manager)}"));
        int days = Random.Next(DAO_Employee.GetGeneralManagerMinDays(manager), DAO_Employee.GetGeneralManagerMaxDays(manager) + 1);
        var end = DAO_Save_game.GetCurrentDate().AddDays(player.State is { transferable: true } or { loanable: true } ? 0 : days);
        DAO_Insert.Employee_general_manager_portfolio_player(new() { id_bplayer = player.id, end_scouting = end });
        // Today's reports have been handed in already.
        if (end == DAO_Save_game.GetCurrentDate())
            TellOfReport(player.id);
        return (true, LocaleManager.getLiteral("_ui_bplayer_scouting_alert_added_portfolio", "player_name", DAO_Bplayer.GetPlayerFullName(player), "day",
            LocaleManager.formatDate(end)));
    }

    public void RemovePlayerFromPortfolio(CBplayer player) =>
        DAO_Delete.Employee_general_manager_portfolio_player(DAO_Employee_general_manager_portfolio_player.GetPlayerPortfolio(player));

    /// <summary>How many more the general manager can watch; 0 without one.</summary>
    public int GetNumberRemainingPortfolio() =>
        MyGeneralManager is { } manager ? DAO_Employee.GetGeneralManagerPortfolio(manager) - DAO_Employee_general_manager_portfolio_player.Fill().Count : 0;

    public IEnumerator CheckPortfolioPlayersDaily()
    {
        var today = DAO_Save_game.GetCurrentDate();
        foreach (var row in DAO_Employee_general_manager_portfolio_player.Fill().Where(row => row.end_scouting == today).ToList())
            TellOfReport(row.id_bplayer);
        yield break;
    }

    private void TellOfReport(long id_bplayer) => manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_NewScoutingReport, id_bplayer: id_bplayer);

    /// <summary>A new general manager who can watch fewer drops those who were added first; without one, all are dropped.</summary>
    public void CheckOldPortfolioPlayers(CEmployee? newEmployee)
    {
        var rows = DAO_Employee_general_manager_portfolio_player.Fill().ToList();
        foreach (var row in rows.Take(rows.Count - DAO_Employee.GetGeneralManagerPortfolio(newEmployee)))
            DAO_Delete.Employee_general_manager_portfolio_player(row);
    }

    /// <summary>Has the physician shorten an injury. He treats only so many players at a time.</summary>
    public void Injury_TreatmentStart(CBplayer? bplayer)
    {
        if (bplayer is null || DAO_TEAM.GetMyTeam() is not { } team || bplayer.Data.id_team != team.id || !DAO_Bplayer_state.IsBplayer_injured(bplayer)
            || DAO_Bplayer_injury_treatment.IsBplayerInTreatment(bplayer)
            || DAO_Bplayer_injury_treatment.NumBplayersInTreatment_FromTeam(team.id)
                >= DAO_Employee_team_physician.GetTeamPhysicianFromTeam_InjuriesMaxPlayers(team.id))
            return;
        var today = DAO_Save_game.GetCurrentDate();
        float saved = DAO_Employee_team_physician.GetTeamPhysicianFromTeam_InjuriesPercentageReduction(team.id);
        bplayer.State.UpdateDate_injury(today + (bplayer.State.date_injury - today) * (1 - saved / 100));
        DAO_Insert.Bplayer_injury_treatment(new() { id_bplayer = bplayer.id });
        EventManager.TriggerEvent(new GameEvent_BplayerInjury_TreatmentStart(bplayer.id));
        EventManager.TriggerEvent(new GameEvent_RefreshPlayerState());
    }
}
