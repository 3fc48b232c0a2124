using Benchside.Simulator.Tests;

namespace Benchside.Logic.Tests;

/// <summary>A league whose clubs can play, by the rules that the game ships. The user has the first club.</summary>
public sealed class TinyLeague : IDisposable
{
    /// <summary>The constants that the game ships, read once for all tests.</summary>
    private static readonly (string Key, float Value)[] Balance;

    private readonly TinyGame game = new();

    /// <summary>Before any game begins: reading the world makes it the current one.</summary>
    static TinyLeague() => Balance = [.. BuiltWorld.Load().BALANCE.Fill().Select(row => (row.n_balance_key!, row.value))];

    public TinyLeague(int clubs = 2, N_RULE_TYPE rules = N_RULE_TYPE.FIBA)
    {
        SIMULATOR.UseRules(Shipped.Rules);
        foreach (var (key, value) in Balance)
            DB.BALANCE.Insert(new() { n_balance_key = key, value = value });
        Competition = World.Competition();
        (Competition.n_rule_type, Competition.num_extras) = ((short)rules, 12);
        Phase = World.Phase(Competition, teams: (short)clubs);
        for (int i = 0; i < clubs; i++)
            Clubs.Add(Club(10, 7));
        World.MyTeam = Clubs[0];
    }

    public TinyWorld World => game.World;

    public List<Happen> Happenings => game.Happenings;

    public CCOMPETITION Competition { get; }

    public CCompetition_phase Phase { get; }

    public List<CTEAM> Clubs { get; } = [];

    public static Manager_Match Matches => TinyGame.Get<Manager_Match>();

    public void Dispose() => game.Dispose();

    public CTEAM Club(int seniors, int juniors)
    {
        var team = World.Team();
        for (int i = 0; i < seniors + juniors; i++)
        {
            bool isJunior = i >= seniors;
            var player = World.Player(team, isJunior, isJunior ? "2008-01-01" : "2000-01-01", (N_BPLAYER_POSITION)(i % 5 + 1), 60 + i);
            (player.State.physical_state, player.State.mood) = (90, 60);
        }
        World.Enter(Phase, team);
        World.Enter(Phase, team, junior: true);
        return team;
    }

    /// <param name="home">Its place in the list of clubs.</param>
    public CMatch Match(int home, int away) => World.Match(Phase, Clubs[home], Clubs[away]);

    public void Run(System.Collections.IEnumerator steps) => game.Run(steps);

    public void PlayDay() => game.Run(Matches.PlayAllMatchesToday());

    public CCompetition_phase_team Standing(int club, bool junior = false) => DAO_Competition_phase_team.GetTeamPhase(Phase.id, Clubs[club].id, junior)!;

    /// <summary>"80-70" when it has ended; null before.</summary>
    public static string? Result(CMatch match, bool junior = false) =>
        DAO_Stats_match.GetStatsFromMatch(match.id, junior) is { ended: 1 } row ? $"{row.result_a}-{row.result_b}" : null;
}
