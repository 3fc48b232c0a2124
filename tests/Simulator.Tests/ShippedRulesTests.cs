/*
 * Plays many matches with the shipped rules and checks sums over them, because a single match
 * proves little. One test compares a side's averages with bounds for each kind of league, one
 * checks that playing for a position gives it the most shots, and the last goes through the
 * playbook without playing a match. The seeds are fixed numbers, so a failure can be repeated.
 */
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator.Tests;

/// <summary>The rules that the game ships play basketball: what a side does in a match, on average, stays near real leagues.</summary>
public sealed class ShippedRulesTests : IDisposable
{
    private const int Matches = 300;

    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(N_RULE_TYPE.FIBA, 74, 86, 68, 76)]
    [InlineData(N_RULE_TYPE.NBA, 104, 122, 95, 105)]
    [InlineData(N_RULE_TYPE.NCAA, 68, 82, 66, 74)]
    public void Averages_stay_near_real_leagues(N_RULE_TYPE rules, int fewestPoints, int mostPoints, int fewestPossessions, int mostPossessions)
    {
        var table = BuiltWorld.Load().SIMULATOR_CONFIG.Fill();
        var played = new clsPartido[Matches];
        // Matches run side by side. Each has its own input and engine and writes only to its own
        // place in the array, so no lock is needed; Shipped.Rules and the table are shared by all.
        Parallel.For(0, Matches, i =>
        {
            var input = TestMatch.Input(rules, rating: 75, id: i + 1);
            input.setParams(rules, table);
            foreach (bool isLocal in (bool[])[true, false])
            {
                input.getTactics(isLocal).offensiveTactic = rules == N_RULE_TYPE.NBA ? enTacticaOfensiva.enTOPosesionesRapidas : enTacticaOfensiva.enTONormal;
                foreach (var player in input.getTeam(isLocal).GetJugadores_List())
                    (player.dTemperamento, player.dForma, player.dMoral, player.dExperiencia, player.dEnergia) = (58, 62, 70, 45, 95);
            }
            var engine = new CPlayMatch(Shipped.Rules);
            engine.LoadMatch(input, new((ulong)i + 1));
            Assert.True(engine.Play());
            played[i] = engine.m_match;
        });

        var lines = played.SelectMany(match => match.nEstadisticas).ToList();
        // The average for one side in one match: 300 matches have 600 sides. In the percentages
        // below the divisor cancels out, so they are all baskets over all attempts and not a mean
        // of each match's percentage.
        double Side(Func<clsEstadistica, int> count) => lines.Sum(count) / (2.0 * Matches);
        Assert.InRange(Side(line => line.GetPuntos()), fewestPoints, mostPoints);
        // Possessions are estimated from shots, turnovers and free throws, less offensive
        // rebounds. With 60 shots, 13 turnovers, 10 offensive rebounds and 20 free throws that is
        // 63 + 8.8 = 71.8, inside the range for FIBA.
        Assert.InRange(Side(line => line.iIntentos2 + line.iIntentos3 + line.iPerdidas - line.iRebotesOfensivos) + 0.44 * Side(line => line.iIntentos1),
            fewestPossessions, mostPossessions);
        Assert.InRange(Side(line => line.iCanastas2) / Side(line => line.iIntentos2), 0.48, 0.58);
        Assert.InRange(Side(line => line.iCanastas3) / Side(line => line.iIntentos3), 0.31, 0.38);
        Assert.InRange(Side(line => line.iCanastas1) / Side(line => line.iIntentos1), 0.66, 0.82);
        Assert.InRange(Side(line => line.iPerdidas), 10, 18);
        Assert.InRange(Side(line => line.GetPersonales()), 12, 27);
        Assert.Empty(game.Lines);
    }

    /// <summary>Big men too: an order for one of them once went to both.</summary>
    [Theory, InlineData(enPosicion.enPosBase), InlineData(enPosicion.enPosAlaPivot), InlineData(enPosicion.enPosPivot)]
    public void Whom_a_side_plays_for_shoots_most(enPosicion place)
    {
        // Indexed by player id, which equals the place for the five home players; index 0 stays
        // unused.
        var shots = new int[6];
        for (int id = 1; id <= 100; id++)
        {
            // Without a bench each stays in his place.
            var engine = new CPlayMatch(Shipped.Rules);
            engine.LoadMatch(TestMatch.Input(players: 5, rating: 75, id: id), new((ulong)id));
            engine.SeTeamBelongsToUser(100);
            engine.Home.nEquipoPartido.nJugarPara = (int)place;
            engine.StartQuarter(false);
            while (engine.stepPlay(true))
            {
            }
            foreach (var player in engine.Home.GetJugadores_List())
                shots[player.lID] += player.GetEstadistica().iIntentos2 + player.GetEstadistica().iIntentos3;
        }
        // The chosen place needs more than 1.4 times the shots of each other one: 500 against 357
        // passes, against 358 it doesn't.
        Assert.All(Enumerable.Range(1, 5).Where(other => other != (int)place),
            other => Assert.True(shots[(int)place] > 1.4 * shots[other], string.Join(' ', shots)));
    }

    /// <summary>The coach's board shows each of them: it ends in the hands of the one who is to finish it.</summary>
    [Fact]
    public void Every_play_of_the_playbook_can_be_shown_for_every_position()
    {
        foreach (var attack in Enum.GetNames<N_TACTICS_ATTACK_TYPE>().SelectMany(Shipped.Rules.Config.getParametersByType))
            for (var actor = enPosicion.enPosBase; actor <= enPosicion.enPosPivot; actor++)
                foreach (var tempo in (enTacticaOfensiva[])[enTacticaOfensiva.enTONormal, enTacticaOfensiva.enTOPosesionesLargas,
                    enTacticaOfensiva.enTOPosesionesRapidas])
                {
                    var play = CourtPlay.Of(Shipped.Rules, Shipped.Court, attack.value, 0, actor, tempo);
                    // A play that is null fails with the message below, as the pattern stops the
                    // rest from being read.
                    Assert.True(play is { ShotTime: > 0 } && play.Passes[^1].Player == actor && play.Way(actor).Count > 1,
                        $"{attack.attack_id} for {actor}, {tempo}");
                }
    }
}
