using System.Numerics;
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator.Tests;

public sealed class CourtTests : IDisposable
{
    private const float FrameSeconds = 1 / 30f;

    /// <summary>1 watches twenty matches; every third is enough for each day.</summary>
    private const int Step = 3;

    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Every shot, rebound and steal of the text is seen on the court at that moment, done by the player whom it names, and
    /// nobody leaps there.
    /// </summary>
    [Fact]
    public void The_court_follows_the_text()
    {
        game.Stage.Root.Add(new EventManager());
        // Every frame takes as long as this one.
        game.Step(1, FrameSeconds);
        for (int id = 1; id <= 20; id += Step)
        {
            var match = new WatchedMatch(id);
            match.Play();
            Assert.InRange(match.ToldShots.Count, 100, 250);
            Assert.Equal(match.ToldShots.Count, match.SeenShots.Count);
            foreach (var (told, seen) in match.ToldShots.Zip(match.SeenShots))
            {
                Assert.Equal(told.Player, seen.Player);
                Assert.Equal(told.Time, seen.Time, 0.1);
            }
            Assert.Equal(match.ToldFouls, match.HeardFouls);
            Assert.All(match.ToldBalls, ball => Assert.Contains(match.Holders, holder =>
                holder.Player == ball.Player && holder.Time > ball.Time - 1.5 && holder.Time < ball.Time + 2.5));
            Assert.InRange(match.FastestPlayer, 2, 3.1f);
            Assert.InRange(match.FastestInHands, 2, 5.1f);
        }
        Assert.Empty(game.Lines);
    }

    [Fact]
    public void The_next_match_begins_with_players_who_move()
    {
        game.Step(1, FrameSeconds);
        var court = new CPlayMatchChapas(Shipped.Court);
        var engine = new CPlayMatch(Shipped.Rules) { m_playMatchChapas = court };
        var chip = court.m_players[0][1];
        chip.Init();
        court.tiempoReal = 2400;
        engine.LoadMatch(TestMatch.Input(), new(1));
        // The screen is there before the clock of the match runs.
        chip.Update();
        var before = chip.position;
        foreach (float now in (float[])[0.1f, 0.5f])
        {
            court.tiempoReal = now;
            chip.Update();
        }
        Assert.NotEqual(before, chip.position);
    }

    /// <summary>A match as its screen runs it, with what is told and what is seen. Players are named by side and place.</summary>
    private sealed class WatchedMatch(int id)
    {
        private readonly CPlayMatch _engine = new(Shipped.Rules) { m_playMatchChapas = new(Shipped.Court) };

        private TChapa[] _chips = [];

        /// <summary>When the ball came down, and who had thrown it.</summary>
        public List<(float Time, (bool, int) Player)> ToldShots { get; } = [];

        public List<(float Time, (bool, int) Player)> SeenShots { get; } = [];

        /// <summary>Rebounds and steals.</summary>
        public List<(float Time, (bool, int) Player)> ToldBalls { get; } = [];

        public List<(float Time, (bool, int) Player)> Holders { get; } = [];

        /// <summary>How many the home side and the visitors committed.</summary>
        public (int Home, int Away) ToldFouls { get; private set; }

        public (int Home, int Away) HeardFouls { get; private set; }

        /// <summary>In court units a second.</summary>
        public float FastestPlayer { get; private set; }

        /// <summary>The ball while it doesn't fly.</summary>
        public float FastestInHands { get; private set; }

        private CPlayMatchChapas Court => _engine.m_playMatchChapas!;

        public void Play()
        {
            EventManager.AddListener<GameEvent_Simulator_PlaySound>(e =>
            {
                if (e.soundType == ESoundType.DONE_FAULT)
                    HeardFouls = Count(HeardFouls, e.local);
            });
            Court.m_ball.Init();
            _chips = [.. Court.m_players.SelectMany(five => five.Skip(1))];
            foreach (var chip in _chips)
                chip.Init();
            var input = TestMatch.Input(id: id);
            // Nobody is sent off: the test's substitutes take the place of the player five numbers before them.
            input.m_numFaultsToFouledOut = 99;
            input.getTactics(id % 2 == 0).defensiveTactic = id % 3 == 0 ? enTacticaDefensiva.enTDZonal : enTacticaDefensiva.enTDIndividual;
            input.getTactics(id % 2 == 1).offensiveTactic = (enTacticaOfensiva)(id % 3);
            _engine.LoadMatch(input, new((ulong)id));
            while (!_engine.HasMatchEnded())
            {
                Assert.True(_engine.StartQuarter(true));
                bool goesOn = _engine.stepPlay(false);
                for (float now = _engine.m_currentMatchTimeNoStops; goesOn; goesOn = _engine.stepPlay(false))
                {
                    var pending = _engine.MATCH_WRITER.PendingLinesToRead;
                    do
                    {
                        Frame(now += FrameSeconds);
                        for (; pending.Count > 0 && pending[0].matchTimeNoStops < now; pending.RemoveAt(0))
                            Hear(pending[0]);
                    }
                    while (pending.Count > 0);
                }
                Assert.True(_engine.EndQuarter());
            }
        }

        private static (int, int) Count((int Home, int Away) fouls, bool isHome) => isHome ? (fouls.Home + 1, fouls.Away) : (fouls.Home, fouls.Away + 1);

        private void Hear(COutputMatchWriter.TLine line)
        {
            string text = TestMatch.Read(line, Shipped.Text);
            Assert.False(text.Contains("ERROR") || text.AsSpan().ContainsAny("$#[_"), text);
            foreach (var entry in line.statistics)
            {
                var happening = (line.matchTimeNoStops, (entry.idPlayer <= 10, (int)(entry.idPlayer - 1) % 5 + 1));
                if (entry.type.Contains("basket"))
                    ToldShots.Add(happening);
                else if (entry.type is "offensive_rebound" or "defensive_rebound" or "steal")
                    ToldBalls.Add(happening);
                else if (entry.type == "done_fault")
                    ToldFouls = Count(ToldFouls, entry.idPlayer <= 10);
            }
        }

        private void Frame(float now)
        {
            Court.tiempoReal = now;
            var ball = Court.m_ball;
            var (flew, holder) = (ball.Instruccion == TBall.EInstrType.TIRO, ball.PlayerWithball);
            var before = ball.position;
            ball.Update();
            // Over a break time leaps, and a ball in the air with it.
            if (!flew && ball.Instruccion == TBall.EInstrType.NONE)
                FastestInHands = Math.Max(FastestInHands, Vector2.Distance(before, ball.position) / FrameSeconds);
            foreach (var chip in _chips)
            {
                before = chip.position;
                chip.Update();
                FastestPlayer = Math.Max(FastestPlayer, Vector2.Distance(before, chip.position) / FrameSeconds);
            }
            if (!flew && ball.Type is EKeyType.THROW_IN or EKeyType.THROW_OUT or EKeyType.BLOCK)
                SeenShots.Add((now + TBall.TIROTIME, Named(holder)));
            if (ball.PlayerWithball is { } player && player != holder)
                Holders.Add((now, Named(player)));
        }

        private static (bool, int) Named(TChapa? chip) => chip is null ? default : (chip.local, (int)chip.posicion);
    }
}
