using System.Numerics;
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>
/// Acts out every attack of a match that is watched: finds its script and makes timed orders of it, which ten chips and the ball
/// carry out frame by frame. Each script begins when its first line is due, so that court and text never drift apart.
/// It changes nothing in the match but the length of lines, and draws from random numbers of its own.
/// </summary>
public sealed class CPlayMatchChapas
{
    /// <summary>A side that has lost the ball has this long to run back before the attack ends.</summary>
    private const float TransitionSeconds = 2.5f;

    private const float MINVEL_TRANSITION = 0.4f;

    private readonly CourtScripts _scripts;
    private readonly Vector2[] zona_start, zona_balance_defensivo, zona_balance_ofensivo;
    private readonly Vector2[][] _zones;
    private readonly TChapa[] _home, _away;
    private enDefensaZonal defensaZonal1 = enDefensaZonal.enDZNinguna, defensaZonal2 = enDefensaZonal.enDZNinguna;
    private int numAtaque, currentQuarterNum;

    public CPlayMatchChapas(CourtScripts scripts)
    {
        _scripts = scripts;
        (zona_start, zona_balance_defensivo, zona_balance_ofensivo) =
            (scripts.Formation(CourtScripts.Start), scripts.Formation(CourtScripts.Defending), scripts.Formation(CourtScripts.Attacking));
        _zones = [.. Enumerable.Range(0, 4).Select(zone => scripts.Formation((enDefensaZonal)zone))];
        m_players = [.. Enumerable.Range(0, 2).Select(team =>
            Enumerable.Range(0, 6).Select(place => new TChapa(this, team == 0, (enPosicion)place)).ToArray())];
        for (int place = 1; place <= 5; place++)
            (m_players[0][place].enemy, m_players[1][place].enemy) = (m_players[1][place], m_players[0][place]);
        (_home, _away) = (m_players[0][1..], m_players[1][1..]);
        m_ball = new(this);
    }

    internal CourtScripts Scripts => _scripts;

    public TBall m_ball { get; }

    /// <summary>The chips of the home side and of the visitors by place, from 1 to 5.</summary>
    public TChapa[][] m_players { get; }

    /// <summary>Seconds of the play-by-play that have passed. Whoever runs the match sets it every frame.</summary>
    public float tiempoReal { get; set; }

    public float matchSpeed { get; set; } = 1;

    public bool isPaused { get; set; }

    /// <summary>The comment of the attack that was handed over last.</summary>
    public string jugada { get; private set; } = "";

    internal RandomSource Random { get; } = Randoms.For(nameof(CPlayMatchChapas));

    internal float FrameSeconds => Clock.Delta * matchSpeed;

    internal Vector2 RandomInDisc(float radius)
    {
        var (sin, cos) = MathF.SinCos(2 * MathF.PI * Random.NextSingle());
        return radius * MathF.Sqrt(Random.NextSingle()) * new Vector2(cos, sin);
    }

    internal TChapa[] Five(bool local) => local ? _home : _away;

    /// <summary>The spots of a side's zone, as the home side takes them; null while it defends man to man.</summary>
    internal Vector2[]? ZoneOf(bool local) => (local ? defensaZonal1 : defensaZonal2) is var zone and not enDefensaZonal.enDZNinguna ? _zones[(int)zone] : null;

    /// <summary>Takes an attack over when it has been generated.</summary>
    /// <param name="start">When its first line is due.</param>
    /// <param name="attT">The side that attacks: 0 home, 1 the visitors.</param>
    /// <param name="zone1">The home side's zone; none while it defends man to man, as for the visitors.</param>
    public void updateJugada(TAttackValues values, float start, int attT, int currQuar, enDefensaZonal zone1, enDefensaZonal zone2)
    {
        (defensaZonal1, defensaZonal2) = (zone1, zone2);
        numAtaque++;
        if (currQuar != currentQuarterNum)
            pon_inicial();
        currentQuarterNum = currQuar;

        string attack = jugada = values.commentName ?? "";
        var lines = values.commentToShow?.commentLinesToShow ?? [];
        var first = values.attackerSlot1 == enPosicion.enPosFallo ? enPosicion.enPosBase : values.attackerSlot1;
        var second = values[EAttackCounter.addAssistenceToAttackerSlot2] > 0 ? values.attackerSlot2 : enPosicion.enPosFallo;
        if (_scripts.Find(attack, values.offensiveTactic, first, second) is not { } script)
            ULog.Log(ULogFilter.Match, $"The court has no script for {attack}, {first}, {second}");
        else if (script.commentLines.Count != lines.Count)
            ULog.Log(ULogFilter.Match, $"The court's script for {attack} has {script.commentLines.Count} lines instead of {lines.Count}");
        else
            new CourtAttack(this, script, values, first, start, attT, numAtaque).Order();
    }

    /// <summary>Another match begins, and with it another time line.</summary>
    internal void Begin()
    {
        tiempoReal = 0;
        pon_inicial();
    }

    /// <summary>Puts both sides where a period begins, with nothing to do and the ball in the middle.</summary>
    public void pon_inicial()
    {
        for (int place = 1; place <= 5; place++)
        {
            m_players[0][place].Reset(zona_start[place]);
            m_players[1][place].Reset(zona_start[place] * new Vector2(1, -1));
        }
        m_ball.Reset();
    }

    /// <summary>A side has lost the ball and runs back.</summary>
    internal void transicionDefensiva(int team, int num)
    {
        foreach (var chip in Five(team == 0))
        {
            if (m_ball.PlayerWithball == chip)
                m_ball.setPlayerWithBall(null);
            Run(chip, zona_balance_defensivo[(int)chip.posicion] * new Vector2(1, team == 0 ? 1 : -1), EKeyType.TRANSITION_DEFENSIVA, team, num, 0);
        }
    }

    /// <summary>A side has won the ball and runs forward. Who is busy with the ball comes a little later.</summary>
    internal void transicionOfensiva(int team, int num)
    {
        foreach (var chip in Five(team == 0))
        {
            chip.destinos.RemoveAll(old => old.type == EKeyType.DEFENSE && old.numAtaque <= num);
            bool isBusy = chip.destinos is [var now, ..] && TChapa.obligatorisima(now.type);
            Run(chip, zona_balance_ofensivo[(int)chip.posicion] * new Vector2(1, team == 1 ? 1 : -1), EKeyType.TRANSITION_OFENSIVA, team, num, isBusy ? 1 : 0);
        }
    }

    private void Run(TChapa chip, Vector2 spot, EKeyType type, int team, int num, int pos)
    {
        var target = spot + RandomInDisc(0.2f);
        float end = m_ball.jugada_actual?.endTime ?? tiempoReal + TransitionSeconds;
        float start = tiempoReal + Random.Next(0, 0.1f) + 0.5f * pos;
        float seconds = Math.Min(Vector2.Distance(chip.position, target) / MINVEL_TRANSITION, end - tiempoReal);
        chip.SetFirstDestination(target, start, start + seconds, type, false, attacker: team, num: num, pos: pos);
    }

    /// <summary>One attack on its way from the script to orders.</summary>
    private sealed class CourtAttack(CPlayMatchChapas court, TAttackVersion script, TAttackValues values, enPosicion first, float start, int attacker, int num)
    {
        private readonly TBall _ball = court.m_ball;
        private readonly TChapa[] _attackers = court.m_players[attacker], _defenders = court.m_players[1 - attacker];
        private readonly int _defender = 1 - attacker;
        private readonly enPosicion[] _players = RealPlayers(script, values, first);
        private float _transition = -1;

        private bool IsOver => values.remainingFreeThrows == 0;

        /// <summary>Which place of the five plays each part of the script.</summary>
        private static enPosicion[] RealPlayers(TAttackVersion script, TAttackValues values, enPosicion first)
        {
            var real = new enPosicion[12];
            (real[(int)enPosicion.enPosSlot1], real[(int)enPosicion.enPosSlot2]) = (first, values.attackerSlot2);
            for (int i = 0; i < script.dummies.Length && i < values.attackerDummies.Count; i++)
            {
                real[(int)enPosicion.enPosDummy1 + i] = values.attackerDummies[i];
                real[(int)script.dummies[i]] = values.attackerDummies[i];
            }
            real[0] = enPosicion.enPosFallo;
            real[(int)first] = first;
            if (values.attackerSlot2 != enPosicion.enPosFallo && values[EAttackCounter.addAssistenceToAttackerSlot2] > 0)
                real[(int)values.attackerSlot2] = values.attackerSlot2;
            for (int place = 1; place <= 5; place++)
                if (real[place] == enPosicion.enPosFallo)
                    real[place] = Array.IndexOf(real, (enPosicion)place, 1, 5) < 0 ? (enPosicion)place
                        : Enumerable.Range(1, 5).Select(free => (enPosicion)free).First(free => Array.IndexOf(real, free, 1, 5) < 0);
            return real;
        }

        public void Order()
        {
            var lines = values.commentToShow!.commentLinesToShow;
            float lineStart = start;
            for (int i = 0; i < lines.Count; i++)
            {
                Line(script.commentLines[i], lineStart, lines[i].time);
                lineStart += lines[i].time;
            }
            // The chips need time to change sides; the text waits for them.
            float missing = _transition >= 0 ? TransitionSeconds - (lineStart - _transition) : values.swapAttackTeam ? 1 : 0;
            if (missing > 0)
                lines[^1].time += missing;
            _ball.Add(new(start, lineStart + Math.Max(0, missing), attacker, num));
        }

        private void Line(TCLine line, float lineStart, float seconds)
        {
            switch (line.type)
            {
                case "#SAQUE_INICIAL":
                    Jump(court.m_players[1], 0.47f);
                    Jump(court.m_players[0], 0.53f);
                    break;
                case "#GANA_SAQUE_INICIAL_LOCAL":
                    _ball.setMove(attacker, lineStart - 0.1f, EKeyType.SAQUE_INICIAL, _attackers[1], attacker, num);
                    return;
                case "#GANA_SAQUE_INICIAL_VISITANTE":
                    _ball.setMove(attacker, lineStart - 0.1f, EKeyType.SAQUE_INICIAL, _defenders[1], attacker, num);
                    return;
            }
            foreach (var (i, key) in line.keys.Index())
                Key(key, i == 0, lineStart + seconds * key.percentage);

            void Jump(TChapa[] five, float along) => five[(int)enPosicion.enPosPivot].SetDestination(
                TChapa.Transform(new(along, 0.5f), false), lineStart, lineStart + TBall.TIROTIME, EKeyType.POSITION, false, 0, true, attacker, num);
        }

        private void Key(CKeys key, bool isFirst, float t)
        {
            var player = _players[(int)key.player];
            var point = TChapa.Transform(key.position, attacker == 0);
            var actor = _attackers[(int)first];
            var defender = _defenders[(int)values.defenderSlot1];
            switch (key.type)
            {
                case EKeyType.POSITION:
                    _attackers[(int)player].SetDestination(point, start, t, EKeyType.POSITION, true, isFirst ? -0.2f : 0.3f, false, attacker, num);
                    break;
                case EKeyType.DEFENSE_POSITION:
                    _defenders[(int)player].SetDestination(point, start, t, EKeyType.DEFENSE_POSITION, false, 0, false, attacker, num);
                    break;
                case EKeyType.PASS:
                    _ball.setPase(_attackers[(int)player], t - TBall.PASSTIME, EKeyType.PASS, attacker, num);
                    break;
                case EKeyType.THROW_IN:
                    _ball.setMove(attacker, t, EKeyType.THROW_IN, null, attacker, num);
                    if (values.swapAttackTeam)
                    {
                        Tell(attacker, t, EKeyType.TRANSITION_DEFENSIVA);
                        Tell(_defender, t + 0.1f, EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR);
                        Tell(_defender, t + 0.2f, EKeyType.TRANSITION_OFENSIVA);
                        _transition = t;
                    }
                    else if (IsOver)
                    {
                        Tell(attacker, t + 0.1f, EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR);
                    }
                    break;
                case EKeyType.THROW_OUT:
                    _ball.setMove(attacker, t, EKeyType.THROW_OUT, null, attacker, num);
                    break;
                case EKeyType.BLOCK:
                    _ball.setMove(attacker, t, EKeyType.BLOCK, defender, attacker, num);
                    break;
                case EKeyType.BAD_PASS:
                    _ball.setMove(attacker, t, EKeyType.BAD_PASS, null, attacker, num);
                    if (values.swapAttackTeam)
                    {
                        Change(t - 0.1f, t + 0.1f);
                        Tell(_defender, t, EKeyType.SACAR_DE_BANDA);
                    }
                    break;
                case EKeyType.ATTACKER_REBOUND:
                    if (!_ball.setRebote(actor))
                        _ball.setPase(actor, t, EKeyType.ATTACKER_REBOUND, attacker, num);
                    break;
                case EKeyType.DEFENSIVE_REBOUND:
                    if (!_ball.setRebote(defender))
                        _ball.setPase(defender, t, EKeyType.DEFENSIVE_REBOUND, attacker, num);
                    if (values.swapAttackTeam)
                        Change(t - 0.1f, t + 0.1f);
                    break;
                case EKeyType.STEAL:
                    _ball.setInstruccion(_defender, t - 1, EKeyType.IR_A_BALL_Y_TOMARLA, defender, attacker, num);
                    Change(t + 0.1f, t + 0.3f);
                    _transition = t - 0.1f;
                    break;
                case EKeyType.ATTACKER_FAULT:
                    Tell(attacker, t, EKeyType.DEFENSIVE_FAULT);
                    if (IsOver && values.swapAttackTeam)
                    {
                        Tell(_defender, t, EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR);
                        Change(t + 0.2f, t + 0.3f);
                    }
                    else if (IsOver)
                    {
                        Tell(_defender, t, EKeyType.IR_A_BALL_Y_TOMARLA);
                    }
                    break;
                case EKeyType.DEFENSIVE_FAULT:
                    Tell(_defender, t, EKeyType.DEFENSIVE_FAULT);
                    if (IsOver)
                        Tell(-1, t + TBall.TIROTIME, EKeyType.SACAR_DE_BANDA_PLAYER_WITH_BALL);
                    break;
                case EKeyType.STOP_DEFENSE or EKeyType.START_DEFENSE:
                    Tell(_defender, t, key.type);
                    break;
            }
        }

        private void Tell(int team, float t, EKeyType type) => _ball.setInstruccion(team, t, type, null, attacker, num);

        /// <summary>The attackers run back, the others forward.</summary>
        private void Change(float back, float forward)
        {
            Tell(attacker, back, EKeyType.TRANSITION_DEFENSIVA);
            Tell(_defender, forward, EKeyType.TRANSITION_OFENSIVA);
            _transition = back;
        }
    }
}
