/*
 * Plays whole matches through the simulator and holds the outcome against a stored text, against
 * sums that a box score must satisfy, and against the same matches played in parallel. Some tests
 * drive the engine by hand: StartQuarter, stepPlay until it returns false, EndQuarter, and round
 * again until HasMatchEnded. The others call Play, which does it in one go and returns whether the
 * match came to an end. What is reported during a match is looked up in the Lines of the TestGame,
 * which must be empty after a normal match and hold a message after a disturbed one.
 */
using System.Text;
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator.Tests;

public sealed class WholeMatchTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new object of this class for each test case and disposes it afterwards, so
    /// each case has a TestGame of its own.
    /// </summary>
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>Any change in how a match is played shows here. If it is meant, the file named in the message takes the place of the old one.</summary>
    [Fact]
    public void The_same_seed_gives_the_same_match_to_the_last_line()
    {
        var engine = TestMatch.Load(TestMatch.Input());
        var told = new StringBuilder();
        while (!engine.HasMatchEnded())
        {
            Assert.True(engine.StartQuarter(true));
            bool goesOn;
            do
            {
                // The result is kept until the lines of this step are told, because the last step
                // of a quarter, which returns false, can leave lines too.
                goesOn = engine.stepPlay(false);
                foreach (var line in engine.MATCH_WRITER.PendingLinesToRead)
                {
                    string read = TestMatch.Read(line);
                    // A text that still holds $, # or [, or the word ERROR, fails here at once,
                    // before the long comparison at the end.
                    Assert.DoesNotMatch(@"[$#\[]|ERROR", read);
                    told.Append($"{engine.m_currentQuarter} {line.quarter_time:0.0} {line.possessions_time:0.0} {read}");
                    told.Append(line.throwInfo.type == EPointState.THROW_NONE ? "" : $" ({line.throwInfo.xPos:0.0}, {line.throwInfo.yPos:0.0})");
                    // The line ends with '\n' and not with the newline of the platform, so the
                    // comparison doesn't depend on the system.
                    told.AppendJoin("", line.statistics.Select(entry => $" [{entry.type} {entry.idPlayer}]")).Append('\n');
                }
                // The list is emptied after each step; otherwise the next step would tell the same
                // lines again.
                engine.MATCH_WRITER.PendingLinesToRead.Clear();
            }
            while (goesOn);
            Assert.True(engine.EndQuarter());
        }
        told.Append($"{engine.m_match.GetPuntosLocal()} - {engine.m_match.GetPuntosVisitante()}\n");
        string actual = Path.Combine(Path.GetTempPath(), "match.txt");
        if (told.ToString() != TestMatch.File("match.txt"))
        {
            File.WriteAllText(actual, told.ToString());
            Assert.Fail($"The match went another way; it is in {actual}");
        }
        Assert.Empty(game.Lines);
    }

    /// <summary>
    /// Both rule sets make 40 minutes without overtime, 4 times 10 and 2 times 20, but in a
    /// different number of periods.
    /// </summary>
    [Theory, InlineData(N_RULE_TYPE.FIBA, 4, 10), InlineData(N_RULE_TYPE.NCAA, 2, 20)]
    public void Box_scores_add_up(N_RULE_TYPE rules, int quarters, int quarterMinutes)
    {
        // The number is both the id of the match and its seed, so a failing match can be played
        // again by itself.
        for (int id = 1; id <= 30; id++)
        {
            var engine = TestMatch.Load(TestMatch.Input(rules, id: id), (ulong)id);
            int overtimes = 0;
            while (!engine.HasMatchEnded())
            {
                // Read before StartQuarter, quarterLive already stands for the period about to
                // begin: under FIBA rules 5 is the first overtime.
                overtimes += engine.quarterLive > quarters ? 1 : 0;
                engine.StartQuarter(false);
                while (engine.stepPlay(true))
                {
                }
                engine.EndQuarter();
            }
            // A draw leads to another overtime, so a finished match has a winner.
            Assert.NotEqual(engine.m_match.GetPuntosLocal(), engine.m_match.GetPuntosVisitante());
            foreach (var team in (clsEquipo[])[engine.Home, engine.Away])
            {
                var lines = TestMatch.Lines(team).ToList();
                var rival = TestMatch.Lines(engine.getOtherTeam(team)).ToList();
                // Five players are on court at all times, and an overtime lasts 5 minutes. A FIBA
                // match with one overtime gives 5 * (4 * 10 + 5 * 1) = 225 minutes. The tolerance
                // takes up the rounding of the summed fractions.
                Assert.Equal(5 * (quarters * quarterMinutes + 5 * overtimes), lines.Sum(line => line.dMinutos), 0.1);
                // The fifth foul sends a player off, so 5 may stand in the box score but 6 may
                // not.
                Assert.All(lines, line => Assert.InRange(line.GetPersonales(), 0, 5));
                // Who was sent off doesn't stand there when the match is over.
                Assert.All(team.nEquipoPartido.nQuinteto.jugadores.OfType<clsJugador>(),
                    player => Assert.InRange(player.GetEstadistica().GetPersonales(), 0, 4));
                // A foul, a steal and a block are each booked twice, once for either side. As the
                // loop takes both teams in turn, these three sums are compared in both directions.
                Assert.Equal(lines.Sum(line => line.iFaltasRecibidas), rival.Sum(line => line.GetPersonales()));
                Assert.Equal(lines.Sum(line => line.iRecuperaciones), rival.Sum(line => line.iPerdidas));
                Assert.Equal(lines.Sum(line => line.iTapones), rival.Sum(line => line.iTaponesRecibidos));
                Assert.InRange(lines.Sum(line => line.GetPuntos()), 30, 150);
                // A missed shot gives one rebound at most, and some give none, so the misses of
                // both teams are the upper bound for their rebounds together.
                Assert.InRange(lines.Sum(line => line.GetRebotes()) + rival.Sum(line => line.GetRebotes()), 20,
                    lines.Concat(rival).Sum(line => line.GetTirosFallados()));
            }
        }
        Assert.Empty(game.Lines);
    }

    [Fact]
    public void Matches_side_by_side_end_as_one_after_another()
    {
        // This one engine is loaded a hundred times in a row, while the parallel run below takes a
        // new one for each match. Equal results show that nothing is left over from the match
        // before and that the shared rules aren't changed by a running match.
        var alone = new CPlayMatch(TestMatch.Rules);
        string[] expected = [.. Enumerable.Range(1, 100).Select(id => Play(alone, id))];
        string[] actual = new string[100];
        // Each task writes only its own place in the array, and i + 1 matches the ids from 1 to
        // 100 above, so the order in which the tasks end doesn't matter.
        Parallel.For(0, 100, i => actual[i] = Play(new(TestMatch.Rules), i + 1));
        Assert.Equal(expected, actual);
        // If id and seed had no effect, both arrays would still agree; this makes sure that the
        // matches do differ.
        Assert.True(expected.Distinct().Count() > 90);

        static string Play(CPlayMatch engine, int id)
        {
            engine.LoadMatch(TestMatch.Input(id: id), new((ulong)id));
            Assert.True(engine.Play());
            return string.Join(' ',
                engine.m_match.nEstadisticas.Select(line => $"{line.nJugador!.lID}:{line.GetPuntos()}/{line.GetValoracion()}/{line.dMinutos}"));
        }
    }

    [Fact]
    public void A_plan_with_gaps_still_puts_five_on_court()
    {
        var input = TestMatch.Input();
        foreach (int quarter in (int[])[1, 2])
        {
            var plan = input.getInitialPlayersByQuarter(true, quarter);
            // The list is changed in place. Two entries remain for five places, so the engine has
            // to find the others itself.
            plan.Clear();
            // A stranger, and the second period's point guard played elsewhere before.
            plan.AddRange([new(enPosicion.enPosEscolta, 99), new(quarter == 1 ? enPosicion.enPosPivot : enPosicion.enPosBase, 3)]);
        }
        var engine = TestMatch.Load(input, seed: 3);
        Assert.True(engine.Play());
        // This is 5 players for 40 minutes, so it holds only while the match with seed 3 ends
        // without overtime.
        Assert.Equal(200, TestMatch.Lines(engine.Home).Sum(line => line.dMinutos), 0.1);
        // Repeated messages count once: exactly two different ones are expected.
        Assert.Equal(2, game.Lines.Distinct().Count());
    }

    [Fact]
    public void Who_comes_tired_is_still_tired_after_the_warm_up_and_recovers_in_the_breaks()
    {
        var input = TestMatch.Input();
        input.setParams(N_RULE_TYPE.FIBA, BuiltWorld.Load().SIMULATOR_CONFIG.Fill());
        foreach (var player in input.m_localTeam.GetJugadores_List())
            player.dEnergia = 40;
        var engine = TestMatch.Load(input);
        Assert.True(engine.StartQuarter(false));
        // The warm-up must lift the energy from 40 by at least 5, but not beyond 70.
        Assert.All(engine.Home.GetJugadores_List(), player => Assert.InRange(player.dEnergia, 45, 70));
        while (engine.stepPlay(false)) { }
        Assert.True(engine.EndQuarter());
        // The numbers are copied now, because the same player objects change later. Taken after
        // EndQuarter, they leave only the effect of the next StartQuarter to be measured.
        float[] before = [.. engine.Home.GetJugadores_List().Select(player => player.dEnergia)];
        Assert.True(engine.StartQuarter(false));
        Assert.All(engine.Home.GetJugadores_List().Zip(before), one => Assert.True(one.First.dEnergia > one.Second));
    }

    [Fact]
    public void A_match_without_end_is_given_up()
    {
        // Nobody scores, nobody is sent off, and no clock ever runs.
        string File(string name) => name switch
        {
            SimulatorFiles.Comments => TestMatch.File(name).Replace("start_time", "stop_time"),
            SimulatorFiles.ActionSets => TestMatch.File(name).Replace("add_basket", "add_failed_basket").Replace("add_done_fault_to_defender",
                "add_received_fault_to_defender"),
            _ => TestMatch.File(name),
        };
        var rules = new SimulatorRules(File, TestMatch.Text);
        // The replaced words must still be valid script, or the match would fail for another
        // reason than the one tested.
        Assert.Empty(rules.Faults);
        var engine = new CPlayMatch(rules);
        engine.LoadMatch(TestMatch.Input(), new(1));
        Assert.False(engine.Play());
        Assert.Contains(game.Lines, line => line.Contains("given up"));
    }
}
