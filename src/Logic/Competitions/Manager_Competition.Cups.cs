using System.Collections;

namespace Benchside.Logic;

// Who plays the national cups and super cups of next season. A cup drawn at half season is not among them.
public sealed partial class Manager_Competition
{
    /// <summary>A cup for the best of a league when half of its season is over.</summary>
    public const short FromHalfSeason = 1;

    /// <summary>How other cups are filled, and how a super cup is.</summary>
    private const short FromLastTable = 2, SameClubs = 3, FromTwoDivisions = 4,
        Finalists = 1, BestOfTable = 2, Champions = 3;

    /// <summary>The clubs of the country's super cup, as rows of the competitions that brought them there.</summary>
    /// <returns>Null for a country without a playable league or super cup.</returns>
    public static List<CCompetition_phase_team>? GetTeamsClassifiedSuperCup(long id_country)
    {
        if (DAO_COMPETITION.GetLeagueFromCountryAndDivision(id_country, 1, true) is not { } league
            || DAO_COMPETITION.GetSuperCupFromCompetition(league, true) is not { } superCup)
            return null;
        int clubs = DAO_Competition_phase.GetFirstPhaseFromCompetition(superCup.id)?.num_teams ?? 0;
        return superCup.n_supercup_qualifying_type switch
        {
            Finalists => GetFinalists(league, clubs),
            BestOfTable => GetBestOfTable(league, clubs),
            Champions => GetChampions(league, clubs),
            _ => [],
        };
    }

    public static List<CCompetition_phase_team> RemoveDuplicates(IEnumerable<CCompetition_phase_team> phaseTeams) =>
        [.. phaseTeams.DistinctBy(row => row.id_team)];

    /// <summary>Champion and cup winner; for a club that won both, the league's finalist comes along.</summary>
    private static List<CCompetition_phase_team> GetChampions(CCOMPETITION league, int clubs)
    {
        var champions = RemoveDuplicates(new[] { league.id, league.cup }.Where(id => id != 0).Select(DAO_Competition_phase_team.GetChampionFromCompetition)
            .OfType<CCompetition_phase_team>());
        if (champions.Count != clubs && DAO_Competition_phase_team.GetFinalistFromCompetition(league.id) is { } finalist)
            champions.Add(finalist);
        return champions;
    }

    private static List<CCompetition_phase_team> GetBestOfTable(CCOMPETITION league, int clubs)
    {
        if (DAO_Competition_phase.GetFirstPhaseFromCompetition(league.id) is not { } phase)
            return [];
        return DAO_COMPETITION.IsBnxtLeague(league.id)
            ? [.. Enumerable.Range(1, phase.num_groups).SelectMany(group =>
                DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhaseAndGroup_Sorted(phase.id, group, false).Take(1))]
            : [.. DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhaseSorted(phase.id, false).Take(clubs)];
    }

    /// <summary>Both finalists of league and cup. Who was in two finals makes room for a losing semi-finalist of the league.</summary>
    private static List<CCompetition_phase_team> GetFinalists(CCOMPETITION league, int clubs)
    {
        if (DAO_Competition_phase.GetLastPhaseFromCompetition(league.cup) is not { } cupFinal
            || DAO_Competition_phase.GetLastPhaseFromCompetition(league.id) is not { } leagueFinal)
        {
            ULog.Log(ULogFilter.Game,
                $"GetTeamsClassifiedSuperCup :: Competition Cup type LeagueCupFinalists with last phase Cup NULL. Id competition league -> {league.id}");
            return [];
        }
        var cupFinalists = DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(cupFinal.id, false);
        var finalists = RemoveDuplicates([.. DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(leagueFinal.id, false), .. cupFinalists]);
        if (finalists.Count >= clubs)
            return finalists;
        var semifinalists = DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhaseSorted(leagueFinal.id_phase_previous, false);
        if (semifinalists.Count < 4)
        {
            ULog.Log(ULogFilter.Generation, "GetTeamsClassifiedSuperCup:: semisPhaseTeams.Count < 4 en competition " + league.name);
            semifinalists = [.. DAO_Competition_phase_team.GetTeamsClassificationRegular(league)?.Take(4) ?? []];
            finalists = [.. semifinalists.Take(2), .. cupFinalists];
        }
        return [.. RemoveDuplicates([.. finalists, .. semifinalists]).Take(clubs)];
    }

    /// <summary>Gives the places of every super cup to next season's clubs.</summary>
    public IEnumerator UpdateSuperCupsPhaseTeams()
    {
        ULog.Log(ULogFilter.Generation, "UpdateSuperCupsPhaseTeams");
        foreach (var superCup in DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.SuperCup, true))
        {
            if (GetTeamsClassifiedSuperCup(superCup.id_country) is not { } entrants
                || DAO_Competition_phase.GetFirstPhaseFromCompetition(superCup.id) is not { } phase)
                continue;
            // Their rows may be those of the super cup itself: take the clubs before any is overwritten.
            var teams = entrants.ConvertAll(row => row.id_team);
            teams.Shuffle();
            foreach (var (row, id_team) in DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(phase.id, false).Zip(teams))
                row.UpdateId_team(id_team);
        }
        yield break;
    }

    /// <summary>The bonus for a place in the super cup is paid as soon as the user's league is decided.</summary>
    private void CheckUserTeamClassifiedForSuperCup(CCOMPETITION competition)
    {
        if (IsMyLeague(competition) && GetTeamsClassifiedSuperCup(competition.id_country)?.Find(DAO_Competition_phase_team.IsMyTeam) is { } mine)
            managerFinances.ReceiveSuperCupBonus(mine.id_team);
    }

    /// <summary>The clubs of a cup by their numbers in it, as rows of the leagues that brought them there.</summary>
    /// <returns>Empty for a cup that is not filled from a table of last season.</returns>
    public static Dictionary<int, CCompetition_phase_team> GetTeamsClassifiedCup(CCOMPETITION? cup)
    {
        if (cup is null)
        {
            ULog.Log(ULogFilter.Game, "GetTeamsClassifiedCup :: CompetitionCup NULL! Id competition league");
            return [];
        }
        int clubs = DAO_Competition_phase.GetFirstPhaseFromCompetition(cup.id)?.num_teams ?? 0;
        if (DAO_COMPETITION.GetLeagueFromCup(cup) is not { Data.is_playable: true } league)
            return [];
        var table = FirstTable(league);
        List<CCompetition_phase_team> entrants;
        switch (cup.n_cup_qualifying_type)
        {
            case FromTwoDivisions:
                int places = cup.num_cup_qualified_top;
                entrants = [.. DrawBehind(clubs / 2, table.Take(places))];
                var lower = DAO_COMPETITION.GetCompetition(league.id_competition_lower);
                entrants.AddRange(lower is { Data.is_playable: true } ? FirstTable(lower) : table.Skip(places));
                break;
            case FromLastTable when DAO_COMPETITION.GetCompetition(league.id_competition_top) is { } upper && DAO_COMPETITION.IsCompetitionLower(league.id):
                // Next season's division: who comes down, then who stays.
                var relegated = DAO_TEAM.GetTeamsRelegationFromCompetition(upper).ConvertAll(team => team.id);
                var promoted = DAO_TEAM.GetTeamsPromotionFromCompetition(league).ConvertAll(team => team.id);
                entrants = [.. FirstTable(upper).Where(row => relegated.Contains(row.id_team)), .. table.Where(row => !promoted.Contains(row.id_team))];
                break;
            case FromLastTable:
                entrants = [.. DrawBehind(clubs / 2, table.Take(clubs))];
                break;
            default:
                return [];
        }
        return entrants.Take(clubs).Index().ToDictionary(entrant => entrant.Index + 1, entrant => entrant.Item);
    }

    private static List<CCompetition_phase_team> FirstTable(CCOMPETITION league) =>
        DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhaseSorted(DAO_Competition_phase.GetFirstPhaseFromCompetition(league.id)?.id ?? 0, false);

    /// <summary>The first of a table keep their places, the others are drawn.</summary>
    private static IEnumerable<CCompetition_phase_team> DrawBehind(int seeded, IEnumerable<CCompetition_phase_team> table)
    {
        var others = table.Skip(seeded).ToList();
        others.Shuffle();
        return [.. table.Take(seeded), .. others];
    }

    /// <summary>Gives the places of every cup to next season's clubs.</summary>
    public IEnumerator UpdateCupsPhaseTeams()
    {
        ULog.Log(ULogFilter.Generation, "UpdateCupsPhaseTeams");
        foreach (var cup in DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.Cup, true))
        {
            if (cup.n_cup_qualifying_type is not (FromLastTable or SameClubs or FromTwoDivisions)
                || DAO_Competition_phase.GetFirstPhaseFromCompetition(cup.id) is not { } phase)
                continue;
            var entrants = GetTeamsClassifiedCup(cup);
            if (entrants.Count == 0)
                ULog.Log(ULogFilter.Generation, $"UpdateCupsPhaseTeams :: No phaseTeamsCupRanks competition {cup.name} -> No league playable?");
            foreach (var row in DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(phase.id, false))
                if (entrants.TryGetValue(row.num_team, out var entrant))
                    row.UpdateId_team(entrant.id_team);
        }
        yield break;
    }
}
