namespace Benchside.Database;

/// <summary>How far a phase has come: who is through, whether it is over, which round is played.</summary>
public static partial class DAO_Competition_phase
{
    /// <summary>The highest round among its fixtures; 0 without any.</summary>
    public static int GetNumRoundsPhase(CCompetition_phase phase) =>
        DAO_Match.GetAllMatchesFromPhase(phase.id).Select(match => (int)match.round).DefaultIfEmpty().Max();

    /// <summary>Whether the club has won its tie. A tie without a valid format has no winner.</summary>
    /// <param name="phaseTeam">Its row counts the games of the tie. Null is logged and not qualified.</param>
    public static bool IsTeamQualifiedPhasePlayOff(CCompetition_phase competition_phase, CCompetition_phase_team? phaseTeam)
    {
        if (phaseTeam is null)
        {
            ULog.Log(ULogFilter.Game, "IsTeamQualifiedPhasePlayOff :: phaseTeam null. Competition_phase with teams classified directly?");
            return false;
        }
        int needed = GetNumVictoriesPhaseToQualify(competition_phase.Format);
        return needed == -1 ? HasWonOnPoints(competition_phase, phaseTeam) : needed > 0 && phaseTeam.wins >= needed;
    }

    /// <summary>
    /// A league phase is over when its last match has ended or, so that a lost result never stops a competition, when
    /// all its dates lie behind us. A knock-out phase is over when half of its clubs are through.
    /// </summary>
    /// <param name="phase_teams">The seniors' rows of the phase.</param>
    /// <param name="checkLastRound">Whether matches of today still keep it open.</param>
    public static bool IsCompetitionPhaseFinished(CCompetition_phase competition_phase,
        IReadOnlyCollection<CCompetition_phase_team> phase_teams, bool checkLastRound)
    {
        switch (competition_phase.Type)
        {
            case N_COMPETITION_PHASE_TYPE.League or N_COMPETITION_PHASE_TYPE.Groups:
                // Asked every day. From the end, since what keeps a phase open is mostly its last match.
                var matches = DAO_Match.GetAllMatchesFromPhase(competition_phase.id);
                if (matches.FindLast(match => !DAO_Stats_match.HasEnded(match)) is null)
                    return true;
                var now = DAO_Save_game.GetCurrentDate();
                if (matches.FindLast(match => checkLastRound ? match.date >= now : match.date > now) is not null)
                    return false;
                ULog.Log(ULogFilter.Generation,
                    $" Phase id {competition_phase.id} competition {DAO_COMPETITION.GetCompetition(competition_phase.id_competition)?.name}"
                        + " :: AllDates matches Phase League/Group Smaller than currentDate but no allMatches ended! -> PhaseFinished forced");
                return true;
            case N_COMPETITION_PHASE_TYPE.PlayOff:
                return phase_teams.Count > 0 && phase_teams.Count(row => IsTeamQualifiedPhasePlayOff(competition_phase, row)) == phase_teams.Count / 2;
            default:
                return false;
        }
    }

    /// <summary>On each day of the NBA some clubs rest: its days are numbered as rounds, but a club's second game may lie in round 4.</summary>
    public static bool IsPlayedByDays(CCompetition_phase phase) =>
        phase.Global == N_COMPETITION_PHASE_GLOBAL.RegularSeason && DAO_COMPETITION.IsNBA(phase.id_competition);

    /// <summary>
    /// The phase and the round of a fixture, such as "Quarter-finals - Game 2"; a regular season shows the round only, and that
    /// of the NBA nothing.
    /// </summary>
    public static string GetRoundText(CMatch? match)
    {
        if (match is null || GetCompetition_phase(match.id_phase) is not { } phase)
            return "";
        string name = phase.Global == N_COMPETITION_PHASE_GLOBAL.RegularSeason ? "" : GetPhaseTitle(phase);
        int rounds = GetNumRoundsPhase(phase);
        string round = rounds <= 1 || IsPlayedByDays(phase) ? ""
            : LocaleManager.getLiteral(phase.Type == N_COMPETITION_PHASE_TYPE.PlayOff ? "_ui_competition_game" : "_ui_common_round", "number",
                LocaleManager.formatNumber(Math.Clamp((int)match.round, 1, rounds)));
        return name.Length > 0 && round.Length > 0 ? $"{name} - {round}" : name + round;
    }

    /// <summary>
    /// Home and away games: more than half of the wins decide, then the points of all games, then the better known club,
    /// then the lower id, so that there is always exactly one winner.
    /// </summary>
    private static bool HasWonOnPoints(CCompetition_phase phase, CCompetition_phase_team row)
    {
        int games = GetNumRoundsPlayoffPhase(phase.Format);
        if (row.wins != games / 2)
            return row.wins > games / 2;
        if (row.played != games)
            return false;
        if (row.total_points_favour != row.total_points_against)
            return row.total_points_favour > row.total_points_against;

        var last = DAO_Match.GetAllMatchesFromPhaseGroupRound(phase.id, row.group, games)
            .Find(match => match.id_team_a == row.id_team || match.id_team_b == row.id_team);
        if (last is null || DAO_TEAM.GetTeam(row.id_team) is not { } team
            || DAO_TEAM.GetTeam(last.id_team_a == row.id_team ? last.id_team_b : last.id_team_a) is not { } rival)
            return false;
        int lead = DAO_TEAM.GetTeamReputation(team) - DAO_TEAM.GetTeamReputation(rival);
        bool isThrough = lead > 0 || (lead == 0 && team.id < rival.id);
        ULog.Log(ULogFilter.Game,
            $"Teams on competition phormat par (cf, cfcf) with same average --> phaseTeam reputation >= teamRival reputation? {isThrough}");
        return isThrough;
    }
}
