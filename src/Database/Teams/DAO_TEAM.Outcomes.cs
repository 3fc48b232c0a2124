namespace Benchside.Database;

public static partial class DAO_TEAM
{
    /// <summary>Null until the competition is decided.</summary>
    public static CTEAM? GetChampionFromCompetition(long idCompetition) => GetTeam(DAO_Competition_phase_team.FindChampion(idCompetition)?.id_team ?? 0);

    /// <summary>The loser of the final, or its first club while it is not played; of a lower division the winner of the play-off.</summary>
    public static CTEAM? GetFinalistFromCompetition(long idCompetition) => GetTeam(DAO_Competition_phase_team.FindFinalist(idCompetition)?.id_team ?? 0);

    public static List<CTEAM> GetTeamsPromotionFromCompetition(CCOMPETITION competition)
    {
        if (competition.num_ascendants <= 0)
            return [];
        if (DAO_Competition_phase_team.GetTeamsClassificationRegular(competition) is not [var first, ..])
        {
            ULog.Log(ULogFilter.Generation, $"GetTeamsPromotionFromCompetition :: PhaseTeams NULL in {competition.name} -> Promotions teams empty");
            return [];
        }
        var leader = GetTeam(first.id_team);
        if (competition.num_ascendants > 2)
            ULog.Log(ULogFilter.Generation,
                $"GetTeamsPromotionFromCompetition :: numDescendants {competition.name} > 2 -> Only regular rank 1 lowerLeague ascend");
        if (competition.num_ascendants != 2)
            return Known(leader);
        var final = GetFinal(competition.id);
        var winner = final.FirstOrDefault(club => club.hasWon).team;
        if (winner is null)
        {
            ULog.Log(ULogFilter.Generation, "GetTeamsPromotionFromCompetition :: phaseTeamLowerFinalist NULL -> Only regular rank 1 lowerLeague ascend");
            return Known(leader);
        }
        // Where the leader wins the play-off too, the loser of the final goes up with him.
        return Known(leader, winner != leader ? winner : final.FirstOrDefault(club => club.team is not null && club.team != winner).team);
    }

    /// <summary>The last of the table, in its order.</summary>
    public static List<CTEAM> GetTeamsRelegationFromCompetition(CCOMPETITION competition)
    {
        if (competition.num_descendants <= 0)
            return [];
        if (DAO_Competition_phase_team.GetTeamsClassificationRegular(competition) is { } table)
            return GetTeams(table.TakeLast(competition.num_descendants));
        ULog.Log(ULogFilter.Generation, $"PhaseTeams NULL in {competition.name} -> Relegations teams empty");
        return [];
    }

    /// <summary>The clubs of the last phase, and who of them has won his tie.</summary>
    private static List<(CTEAM? team, bool hasWon)> GetFinal(long id_competition) =>
        DAO_Competition_phase.GetLastPhaseFromCompetition(id_competition) is { } phase
            ? [.. DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(phase.id, false)
                .Select(row => (GetTeam(row.id_team), DAO_Competition_phase.IsTeamQualifiedPhasePlayOff(phase, row)))]
            : [];

    private static List<CTEAM> Known(params CTEAM?[] teams) => [.. teams.OfType<CTEAM>()];
}
