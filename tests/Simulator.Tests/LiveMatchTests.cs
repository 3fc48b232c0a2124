/*
 * Plays a match step by step and checks what orders, tempo changes, substitutions, foul trouble
 * and key moments do to it. Start gives an engine in its first period, with home, club 100, as the
 * user's side. PlayUntil takes steps until a condition holds, and OrderFoul uses it to bring home
 * player 3 to a chosen number of fouls. Many tests write the period, the clock or fouls straight
 * into the engine, so they do that before the call that reads them.
 */
using static Benchside.Simulator.CEnums;
using static Benchside.Simulator.CEnums.ETypeTacticChange;

namespace Benchside.Simulator.Tests;

/// <summary>What the user does while his match runs; he coaches the home side.</summary>
public sealed class LiveMatchTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Automatic substitutions are off, so the changes that TestMatch.Input plans don't move the
    /// starters, 1 to 5, under a test. A test that needs the plan switches it on again.
    /// </summary>
    private static CPlayMatch Start(int players = 10)
    {
        var engine = TestMatch.Load(TestMatch.Input(players: players));
        engine.SeTeamBelongsToUser(100);
        engine.SwitchCambiosAutomaticos(100, false);
        engine.StartQuarter(true);
        return engine;
    }

    /// <summary>Plays on until that holds; what was told since the last stop.</summary>
    private static List<COutputMatchWriter.TLine> PlayUntil(CPlayMatch engine, Func<bool> holds)
    {
        // Clearing first leaves only the lines of these steps to return. At least one step is
        // played, even if the condition holds already, and a false from stepPlay fails the test
        // instead of looping on.
        engine.MATCH_WRITER.PendingLinesToRead.Clear();
        do
            Assert.True(engine.stepPlay(false));
        while (!holds());
        return [.. engine.MATCH_WRITER.PendingLinesToRead];
    }

    /// <summary>
    /// Player 3 ends with foulsBefore + 1, unless he fouls on his own meanwhile: 4 before makes the
    /// fifth, which sends him off, and 1 before makes the second, which is foul trouble in the
    /// first period. The order waits for an attack of the rival, hence the playing on.
    /// </summary>
    private static clsJugador OrderFoul(CPlayMatch engine, int foulsBefore)
    {
        var player = engine.Home.GetJugador(3)!;
        player.GetEstadistica().SumarFaltasDefensivas(foulsBefore);
        engine.IndividualOrderResolution(DEFENSIVE_FAULT, player, 0, false);
        PlayUntil(engine, () => engine.lastplayer_makingFault == player);
        return player;
    }

    [Fact]
    public void An_ordered_player_shoots_next_and_the_tempo_comes_back()
    {
        var engine = Start();
        PlayUntil(engine, () => engine.m_attackerTeam == engine.Home);
        engine.IndividualOrderResolution(POINTS_2, engine.Home.GetJugador(6), 0, false);
        Assert.Equal(default, engine.IndividualAction(engine.Home));

        // The second order replaces the first before either is played. The tempo to come back to
        // is the normal one from before both, not the quick one that the first order set.
        engine.IndividualOrderResolution(POINTS_2_ISOLATION, engine.Home.GetJugador(4), (int)enTacticaOfensiva.enTOPosesionesRapidas, true);
        engine.IndividualOrderResolution(POINTS_2, engine.Home.GetJugador(5), (int)enTacticaOfensiva.enTOPosesionesLargas, true);
        Assert.Equal(enTacticaOfensiva.enTOPosesionesLargas, engine.Home.nTacticaOfensiva);
        var told = PlayUntil(engine, () => engine.IndividualAction(engine.Home) == default);
        Assert.Contains(told.SelectMany(line => line.statistics), entry => entry.idPlayer == 5 && entry.type.EndsWith("basket_2_points"));
        Assert.Equal(enTacticaOfensiva.enTONormal, engine.Home.nTacticaOfensiva);
    }

    [Fact]
    public void An_order_is_for_a_player_not_for_his_place()
    {
        var engine = Start();
        PlayUntil(engine, () => engine.m_attackerTeam == engine.Away);
        engine.IndividualOrderResolution(POINTS_3, engine.Home.GetJugador(4), 0, false);
        engine.Home.nEquipoPartido.nQuinteto.SwitchJugadoresEnCampo(enPosicion.enPosAlaPivot, enPosicion.enPosPivot);
        Assert.Equal((enPosicion.enPosPivot, EIndividualActions.POINTS_3), engine.IndividualAction(engine.Home));

        // Who is sent off leaves before the rival's attack, in which the order couldn't be carried out.
        engine.Home.GetJugador(4)!.GetEstadistica().SumarFaltasDefensivas(5);
        engine.pushPendingPlayerChange(engine.Home, enPosicion.enPosPivot, 9);
        // This one step has to carry out the pending change. The order goes with player 4 and
        // isn't handed on to 9, who takes his place at pivot.
        engine.stepPlay(false);
        Assert.Equal(9, engine.Home.nEquipoPartido.nQuinteto.GetPivot()!.lID);
        Assert.Equal(default, engine.IndividualAction(engine.Home));

        // It waits for the next period with him, and goes when the plan leaves him out.
        engine.Home.GetJugador(4)!.GetEstadistica().SumarFaltasDefensivas(-5);
        engine.IndividualOrderResolution(POINTS_3, engine.Home.GetJugador(9), 0, false);
        // In the first round the user keeps the substitutions, so 9 stays at pivot and his order
        // outlives the break. In the second the plan is on and starts player 5 there, so the order
        // is dropped. The rounds can't be swapped, as the second takes 9 off.
        foreach (bool staysIn in (bool[])[true, false])
        {
            engine.SwitchCambiosAutomaticos(100, !staysIn);
            engine.EndQuarter();
            engine.StartQuarter(true);
            Assert.Equal(staysIn ? (enPosicion.enPosPivot, EIndividualActions.POINTS_3) : default, engine.IndividualAction(engine.Home));
        }
    }

    [Fact]
    public void A_tempo_chosen_after_an_order_stays()
    {
        var engine = Start();
        engine.IndividualOrderResolution(POINTS_2, engine.Home.GetJugador(5), (int)enTacticaOfensiva.enTOPosesionesRapidas, true);
        engine.ChangeTeamTactic(engine.Home, OFFENSIVE_TACTIC, (int)enTacticaOfensiva.enTOPosesionesLargas);
        PlayUntil(engine, () => engine.IndividualAction(engine.Home) == default);
        Assert.Equal(enTacticaOfensiva.enTOPosesionesLargas, engine.Home.nTacticaOfensiva);
    }

    [Fact]
    public void A_substitution_waits_for_a_stop_and_keeps_the_minutes_right()
    {
        var engine = Start();
        // Both are refused: player 2 is on court already, and 16 belongs to the rival.
        Assert.False(engine.pushPendingPlayerChange(engine.Home, enPosicion.enPosBase, 2));
        Assert.False(engine.pushPendingPlayerChange(engine.Home, enPosicion.enPosBase, 16));
        Assert.True(engine.pushPendingPlayerChange(engine.Home, enPosicion.enPosBase, 6));
        // Asking for 6 again moves his change from base to pivot. The list names who leaves and
        // then who comes, so player 1 is no longer in it.
        Assert.True(engine.pushPendingPlayerChange(engine.Home, enPosicion.enPosPivot, 6));
        Assert.Equal([5L, 6], engine.GetPendingPlayersToChange(engine.Home).Select(player => player.lID));

        var told = PlayUntil(engine, () => engine.GetPendingPlayersToChange(engine.Home).Count == 0);
        int at = told.FindIndex(line => line.colorType == "cambio_local");
        Assert.Equal("P6 for P5.", TestMatch.Read(told[at]));
        Assert.False(told[at].is_time_running);
        // The time of a line is what is left of the period, in seconds. Told at 420, the change
        // would leave player 5, who started, with 10 - 420 / 60 = 3 minutes.
        Assert.Equal(10 - MathF.Round(told[at].quarter_time) / 60, engine.Home.GetJugador(5)!.GetEstadistica().dMinutos, 1e-3f);
        Assert.Equal(6, engine.Home.nEquipoPartido.nQuinteto.GetPivot()!.lID);
    }

    [Fact]
    public void A_player_sent_off_is_announced_and_replaced()
    {
        _ = game.Stage.Root.Add(new EventManager());
        var heard = new List<GameEvent_Simulator_SpecialSituation>();
        EventManager.AddListener<GameEvent_Simulator_SpecialSituation>(heard.Add);
        var engine = Start();
        var fouler = OrderFoul(engine, foulsBefore: 4);
        Assert.Equal(new(Simulator_Situation.PlayerExpulsion, fouler), Assert.Single(heard));
        engine.ForceAutoChangeFromExpulsion(fouler);
        PlayUntil(engine, () => engine.Home.nEquipoPartido.EstaJugador(fouler) == enPosicion.enPosFallo);
    }

    [Fact]
    public void A_side_without_anybody_left_loses_the_match()
    {
        var engine = TestMatch.Load(TestMatch.Input(players: 5));
        // With four fouls each, the next one sends a home player off, and a squad of five has
        // nobody to bring in. The match then counts as 0-20, and the rival's minutes and rebounds
        // are zero as well.
        foreach (var line in TestMatch.Lines(engine.Home))
            line.SumarFaltasDefensivas(4);
        Assert.True(engine.Play());
        Assert.Equal((engine.Away, 0, 20), (engine.m_winnerOfAnnulledMatch, engine.m_match.GetPuntosLocal(), engine.m_match.GetPuntosVisitante()));
        Assert.Equal(0, TestMatch.Lines(engine.Away).Sum(line => line.dMinutos + line.GetRebotes()));
    }

    [Fact]
    public void Key_moments_are_offered_once_in_a_match()
    {
        var engine = Start();
        engine.m_currentQuarter = 2;
        engine.m_currentQuarterSeconds = 20;
        var rule = engine.CheckHighlightRules()!;
        Assert.Equal(["penetration", "throw_2", "throw_3"], rule.options.Select(option => option.option_name["_ui_simulator_key_option_".Length..]));
        Assert.Null(engine.CheckHighlightRules());

        // Answered, it comes back with the next last possession; declined, it doesn't.
        rule.options[2].selectedChangeToApply = 3;
        engine.ApplyHighlightResolution(rule, rule.options[2]);
        Assert.Equal((enPosicion.enPosAlero, EIndividualActions.POINTS_3), engine.IndividualAction(engine.Home));
        Assert.False(rule.alreadyTriggered);
        engine.ApplyHighlightResolution(rule, null);
        Assert.True(rule.alreadyTriggered);

        // Loading a match into the same engine makes the rule available again, although it was
        // declined a moment ago. The user's club and the clock are set anew after that.
        engine.LoadMatch(TestMatch.Input(), new(1));
        engine.SeTeamBelongsToUser(100);
        engine.StartQuarter(true);
        engine.m_currentQuarterSeconds = 20;
        Assert.NotNull(engine.CheckHighlightRules());
    }

    [Fact]
    public void A_last_possession_is_asked_about_when_there_is_something_to_decide()
    {
        var engine = Start();
        // Each call sets both the clock and the free throws. The refusals are checked first,
        // because a rule that was just offered gives null on the next call. One second is still
        // inside the window; 0.9 and 25 are outside.
        bool IsAsked(float seconds, int freeThrows)
        {
            engine.m_currentQuarterSeconds = seconds;
            engine.m_attackValues.remainingFreeThrows = freeThrows;
            return engine.CheckHighlightRules() is not null;
        }
        Assert.False(IsAsked(20, freeThrows: 2));
        Assert.False(IsAsked(25, freeThrows: 0));
        Assert.False(IsAsked(0.9f, freeThrows: 0));
        Assert.True(IsAsked(1, freeThrows: 0));
    }

    /// <summary>The home side is two points behind, and the rival could hold the ball to the end.</summary>
    [Theory, InlineData(100, 0), InlineData(200, 1)]
    public void Only_a_computers_side_fouls_by_itself_to_get_the_ball_back(long usersClub, int fouls)
    {
        var engine = new CPlayMatch(Shipped.Rules);
        engine.LoadMatch(TestMatch.Input(rating: 75), new(1));
        engine.SeTeamBelongsToUser(usersClub);
        engine.StartQuarter(true);
        PlayUntil(engine, () => engine.m_attackerTeam == engine.Away && engine.m_attackValues.remainingFreeThrows < 1);
        (engine.m_currentQuarter, engine.m_currentQuarterSeconds) = (4, 20);
        // This puts home two behind whatever the score is: if home leads by 3, player 11 gets 5
        // free throws, and if it trails by 6, he gets -4, which takes points away. With 200 as the
        // user's club, home is the computer's side and fouls once in the step.
        engine.Away.GetJugador(11)!.GetEstadistica().SumarCanastas1(2 + engine.getAdvantageOfTeam(engine.Home));
        int before = engine.m_match.GetFaltasLocal();
        engine.stepPlay(false);
        Assert.Equal(fouls, engine.m_match.GetFaltasLocal() - before);
    }

    /// <summary>
    /// The mark is an exact count and not a minimum: three fouls ask in the third period but not in
    /// the second, where two do. OrderFoul adds the last foul itself, so it is given one less.
    /// </summary>
    [Theory, InlineData(2, 2, true), InlineData(2, 3, false), InlineData(3, 2, false), InlineData(3, 3, true), InlineData(4, 3, false), InlineData(4, 4, true)]
    public void Foul_trouble_depends_on_the_part_of_the_match(int quarter, int fouls, bool isAsked)
    {
        var engine = Start();
        engine.m_currentQuarter = quarter;
        var fouler = OrderFoul(engine, fouls - 1);
        engine.CheckHighlightRules();
        Assert.Equal(isAsked ? fouler : null, engine.PlayerInFoulTrouble);
    }

    /// <param name="isByHand">The user makes the substitutions, and leaves them to the plan when he skips the next period.</param>
    [Theory, InlineData(false), InlineData(true)]
    public void Whoever_is_taken_off_for_his_fouls_rests_whatever_the_plan_says(bool isByHand)
    {
        var engine = Start();
        engine.SwitchCambiosAutomaticos(100, !isByHand);
        var fouler = OrderFoul(engine, foulsBefore: 1);
        // With one minute left, a rest of five minutes reaches into the next period, so the rest
        // and the plan's line-up come into conflict.
        engine.m_currentQuarterSeconds = 60;
        var option = engine.CheckHighlightRules()!.options[0];
        option.selectedChangeToApply = 8;
        float since = engine.MinutesPlayed;
        engine.ApplyHighlightResolution(THighlightRule.GenerateAndGet_FaultLimitRule(), option);
        // The next period would begin with him.
        engine.EndQuarter();
        engine.SwitchCambiosAutomaticos(100, true);
        engine.StartQuarter(true);
        Assert.Equal(enPosicion.enPosFallo, engine.Home.nEquipoPartido.EstaJugador(fouler));
        PlayUntil(engine, () => engine.Home.nEquipoPartido.EstaJugador(fouler) != enPosicion.enPosFallo);
        Assert.True(engine.MinutesPlayed >= since + 5);
    }

    [Fact]
    public void Whom_the_user_brings_back_stays_for_the_next_period()
    {
        var engine = Start();
        var fouler = OrderFoul(engine, foulsBefore: 1);
        engine.m_currentQuarterSeconds = 60;
        var option = engine.CheckHighlightRules()!.options[0];
        option.selectedChangeToApply = 8;
        engine.ApplyHighlightResolution(THighlightRule.GenerateAndGet_FaultLimitRule(), option);
        PlayUntil(engine, () => engine.Home.nEquipoPartido.EstaJugador(fouler) == enPosicion.enPosFallo);
        // No step is played after this, so the change is still waiting when the period ends. The
        // next period has to start with it done, though his rest isn't over.
        engine.pushPendingPlayerChange(engine.Home, enPosicion.enPosAlero, fouler.lID);
        engine.EndQuarter();
        engine.StartQuarter(true);
        Assert.Equal(enPosicion.enPosAlero, engine.Home.nEquipoPartido.EstaJugador(fouler));
    }

    [Fact]
    public void Foul_trouble_is_offered_and_brings_the_player_back_late()
    {
        var engine = Start();
        var fouler = OrderFoul(engine, foulsBefore: 1);
        var option = engine.CheckHighlightRules()!.options[0];
        engine.m_currentQuarter = 4;
        option.selectedChangeToApply = 9;
        engine.ApplyHighlightResolution(THighlightRule.GenerateAndGet_FaultLimitRule(), option);
        Assert.Null(engine.CheckHighlightRules());
        Assert.Equal([fouler.lID, 9], engine.GetPendingPlayersToChange(engine.Home).Select(player => player.lID));
        // The plan's own changes lie between minutes 4.5 and 6.5. His return is added behind them,
        // at minute 8 of 10, and second holds the player who comes in.
        var back = engine.INPUT_MATCH.getPendingChangesByQuarter(true, 4)[^1];
        Assert.Equal((fouler.lID, 8f), (back.second, back.minutes));
    }

    [Fact]
    public void The_assistant_takes_off_who_is_in_foul_trouble()
    {
        var engine = Start();
        var fouler = OrderFoul(engine, foulsBefore: 1);
        // A centre who plays as small forward makes room for one of those.
        fouler.nPosicion = enPosicion.enPosPivot;
        // Null leaves the choice to the assistant. He goes by the place that is played and not by
        // nPosicion, which would have brought in 10, the other centre, instead of 8.
        engine.ApplyHighlightResolution(engine.CheckHighlightRules()!, null);
        Assert.Equal([fouler, engine.Home.GetJugador(8)!], engine.GetPendingPlayersToChange(engine.Home));
    }

    [Fact]
    public void Each_player_in_foul_trouble_is_asked_about_once()
    {
        var engine = Start();
        var asked = new List<long>();
        foreach (long id in (long[])[3, 4])
        {
            var fouler = engine.Home.GetJugador(id)!;
            fouler.GetEstadistica().SumarFaltasDefensivas(1);
            engine.IndividualOrderResolution(DEFENSIVE_FAULT, fouler, 0, false);
            PlayUntil(engine, () => engine.lastplayer_makingFault == fouler);
        }
        // Others may reach the mark meanwhile; whoever was asked about doesn't come back.
        for (int attack = 0; attack < 12; attack++)
        {
            // More than one rule may be waiting, so they are answered until none is left before
            // the next step. Foul trouble is told from other key moments by a substitution among
            // its changes.
            while (engine.CheckHighlightRules() is { } rule)
            {
                if (rule.options.Exists(option => option.changes.Exists(change => change.type == SUBSTITUTUION)))
                    asked.Add(engine.PlayerInFoulTrouble!.lID);
                engine.ApplyHighlightResolution(rule, null);
            }
            engine.stepPlay(false);
        }
        Assert.Equal([3, 4], asked.Where(id => id is 3 or 4));
    }

    [Theory]
    [InlineData(DEFENSIVE_TACTIC, 7, true)]
    [InlineData(DEFENSIVE_TACTIC, 4, false)]
    [InlineData(DEFENSIVE_TACTIC, 9, false)]
    [InlineData(INNER_GAME, 50, false)]
    [InlineData(INNER_GAME, 60, true)]
    [InlineData(PLAY_FOR, 8, true)]
    [InlineData(PLAY_FOR, 99, false)]
    [InlineData(PERCENTAGE_DEFENSE_TO, 50, false)]
    public void A_change_of_tactics_is_told_when_it_is_one(ETypeTacticChange type, int value, bool isTold)
    {
        // Start leaves no lines waiting, so an empty list means that nothing was told. Input sets
        // the inner game to 50, which is why 50 is no change and 60 is one.
        var engine = Start();
        engine.ChangeTeamTactic(engine.Home, type, value);
        Assert.Equal(isTold ? ["Owls change their game."] : [], engine.MATCH_WRITER.PendingLinesToRead.Select(TestMatch.Read));
    }
}
