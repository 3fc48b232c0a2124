using System.Collections;

namespace Benchside.Logic;

/// <summary>Plays the matches of a day and writes down what came of them.</summary>
public sealed partial class Manager_Match : Manager_Base
{
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Popups? module_Popups = null;
    [GetDependency] private readonly Module_Audio? module_Audio = null;
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;
    [GetDependency] private readonly Manager_Tactics manager_Tactics = null!;
    [GetDependency] private readonly Manager_Juniors manager_Juniors = null!;
    [GetDependency] private readonly Manager_Competition manager_Competition = null!;
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Manager_Arena manager_Arena = null!;
    [GetDependency] private readonly Manager_Team manager_Team = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_User manager_User = null!;
    [GetDependency] private readonly Manager_Employees manager_Employees = null!;
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;
    [GetDependency] private readonly Manager_Training manager_Training = null!;

    /// <summary>Phases and rounds of the day played last, each once.</summary>
    private List<long>? allPhasesIds;
    private List<(long id_competition, int round)>? competitionsRoundList;

    /// <summary>The match of the training camp may be asked about twice on its day, but the camp costs once.</summary>
    private DateTime? chargedStageDate;

    /// <summary>
    /// Matches of a day are then decided by <see cref="PlayMatch_Dummy"/> instead of the simulator: for runs over many
    /// seasons that ask only whether the world holds together.
    /// </summary>
    public bool IsStatistical { get; set; }

    /// <summary>The day that <see cref="PlayAllMatchesFromDate_Auto"/> played last in this scene; null before the first.</summary>
    public DateTime? PlayedDate { get; private set; }

    public IEnumerator PlayAllMatchesToday() => PlayAllMatchesFromDate_Auto(DAO_Save_game.GetCurrentDate());

    /// <summary>All matches of the date but the first one of the user's club, which he plays himself.</summary>
    public IEnumerator PlayAllMatchesFromDate_Auto(DateTime playDate)
    {
        PlayedDate = playDate;
        manager_NCAA.UpdateLastRankingNCAATeams();
        var matches = DAO_Match.GetAllMatchesFromDate(playDate);
        var ofPhases = matches.Where(match => match.id_phase != 0).ToList();
        allPhasesIds = [.. ofPhases.Select(match => match.id_phase).Distinct()];
        competitionsRoundList = [.. ofPhases.Select(match => (match.id_competition, (int)match.round)).Distinct()];

        var mine = matches.Find(match => DAO_Match.GetMySide(match) is not null);
        if (matches.Exists(match => match != mine))
            yield return new WaitForThreadedTask(() => PlayAll([.. matches.Where(match => match != mine)]));
        if (matches.Exists(match => match.id_phase == 0 && TypeOf(match) == N_COMPETITION_TYPE.Training) && DAO_TEAM.GetMyTeam() is { } team)
            ApplyBonusAndFinancesStage(team.id);
        manager_Competition.UpdatePhasesRanking(allPhasesIds);
    }

    /// <summary>Hands the phases and rounds that were played to the competitions.</summary>
    public void CheckPhases()
    {
        if (allPhasesIds is not null && competitionsRoundList is not null)
            manager_Competition.CheckPhases(allPhasesIds, competitionsRoundList);
    }

    /// <summary>Charges the training camp that ends today, and lets the players profit from it.</summary>
    public void ApplyBonusAndFinancesStage(long id_Team)
    {
        var today = DAO_Save_game.GetCurrentDate();
        if (chargedStageDate == today)
            return;
        chargedStageDate = today;
        if (DAO_STAGE.GetCurrentActiveStage() is not { } stage || DAO_Stage_data.GetCurrentActiveStageData() is not { duration: var days })
        {
            ULog.Log(ULogFilter.Game, "currentActiveStage not found");
            return;
        }
        manager_Finances.AddExpensePreseason(DAO_STAGE.GetStagePrice(stage, days));
        manager_Bplayer.ApplyStagePlayerBonusValue(id_Team, DAO_STAGE.GetStageBonus(stage, days));
    }
}
