namespace Benchside.Logic.Tests;

/// <summary>One competition with as many phases as a test needs. Clubs are called by their place or seed, from 1.</summary>
public sealed class TinyCompetition(TinyGame game, CCOMPETITION competition)
{
    private static readonly Dictionary<int, (short, short)[]> Pairs = new()
    {
        [16] = [(1, 16), (8, 9), (5, 12), (4, 13), (2, 15), (7, 10), (6, 11), (3, 14)],
        [8] = [(1, 8), (4, 5), (2, 7), (3, 6)],
        [4] = [(1, 4), (2, 3)],
        [2] = [(1, 2)],
    };

    public CCOMPETITION Row => competition;

    /// <summary>In the order in which they were made.</summary>
    public List<CTEAM> Clubs { get; } = [];

    /// <summary>A table that is over, the first club leading. Without fixtures a phase is finished.</summary>
    public CCompetition_phase Table(int clubs, int groups = 1)
    {
        var phase = game.World.Phase(competition, groups > 1 ? N_COMPETITION_PHASE_TYPE.Groups : N_COMPETITION_PHASE_TYPE.League, teams: (short)clubs,
            groups: (short)groups);
        phase.teams_x_group = (short)(clubs / groups);
        for (int i = 0; i < clubs; i++)
        {
            Clubs.Add(game.World.Team());
            var row = game.World.Enter(phase, Clubs[^1], (short)(i * groups / clubs + 1), (short)(i % (clubs / groups) + 1));
            row.wins = (short)(clubs - row.ranking);
        }
        return phase;
    }

    /// <summary>A round of ties without clubs.</summary>
    public CCompetition_phase Ties(int clubs, N_COMPETITION_PHASE_FORMAT format = N_COMPETITION_PHASE_FORMAT.c, int groups = 1)
    {
        var phase = game.World.Phase(competition, N_COMPETITION_PHASE_TYPE.PlayOff,
            clubs == 2 ? N_COMPETITION_PHASE_GLOBAL.Final : N_COMPETITION_PHASE_GLOBAL.PlayOff, format, (short)clubs, (short)groups);
        phase.teams_x_group = (short)(clubs / groups);
        for (short game_ = 1; game_ <= format.ToString().Length; game_++)
            for (short group = 1; group <= groups; group++)
                foreach (var (home, away) in Pairs[clubs / groups])
                {
                    var match = game.World.Match(phase, null, null, $"2026-05-{game_:00}", game_, group);
                    (match.num_team_a, match.num_team_b) = format.ToString()[game_ - 1] == 'c' ? (home, away) : (away, home);
                }
        return phase;
    }

    /// <summary>Tells the competitions that the phase was played today.</summary>
    public static void Check(CCompetition_phase phase, int round = 1) =>
        TinyGame.Get<Manager_Competition>().CheckPhases([phase.id], [(phase.id_competition, round)]);

    /// <summary>Lets these clubs win their ties, and looks who moves on.</summary>
    public void Win(CCompetition_phase phase, params int[] clubs)
    {
        int wins = DAO_Competition_phase.GetNumVictoriesPhaseToQualify(phase.Format);
        foreach (int club in clubs)
            DAO_Competition_phase_team.GetTeamPhase(phase.id, Clubs[club - 1].id, false)!.wins = (short)wins;
        Check(phase);
    }

    /// <summary>The ties of a phase: "1-8 4-5".</summary>
    public string Fixtures(CCompetition_phase phase, int round = 1) =>
        string.Join(' ', DB.Match.WithId_phase(phase.id).Where(match => match.round == round)
            .Select(match => $"{Number(match.id_team_a)}-{Number(match.id_team_b)}"));

    /// <summary>0 for no club.</summary>
    public int Number(long id_team) => Clubs.FindIndex(club => club.id == id_team) + 1;
}
