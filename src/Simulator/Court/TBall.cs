using System.Numerics;
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>The ball of the court: it carries out its orders one after another, each when its time has come and the ball is free.</summary>
public sealed class TBall(CPlayMatchChapas court)
{
    /// <summary>How long a pass and a shot fly, in seconds. A shot is ordered for the moment in which it lands.</summary>
    public const float PASSTIME = 0.45f, TIROTIME = 1;

    /// <summary>From the ball to the middle of the chip that holds it.</summary>
    private const float HoldingDistance = 0.28f;

    /// <summary>In the hands, in court units a second: it keeps up with the fastest, and doesn't leap to who picks it up.</summary>
    private const float DribblingSpeed = 5;

    private bool initialized;
    private SJugada? _jugada_actual;

    // The flight, while there is one.
    private Vector2 StartPos, EndPos;
    private float StartTime, EndTime;
    private CInstruccion? _shot;
    private float angle;

    public enum EInstrType
    {
        /// <summary>Held, or lying on the floor.</summary>
        NONE,

        /// <summary>In the air, but no pass.</summary>
        TIRO,
        PASE,
        OTROS,
    }

    /// <summary>One attack on the time line.</summary>
    public sealed record SJugada(float startTime, float endTime, int m_attackerTeamNumber, int numJugada);

    /// <param name="InstrType">What it is for the ball: a shot and the like, a pass, or something that the players do.</param>
    /// <param name="team">The side that it concerns: 0 home, 1 the visitors, -1 neither.</param>
    /// <param name="m_attackerTeamNumber">The side that attacks.</param>
    private sealed record CInstruccion(float time, EInstrType InstrType, EKeyType type, int team, TChapa? player, int m_attackerTeamNumber, int numAttack)
    {
        public float time = time;

        /// <summary>Who gets the ball when the shot has come off the ring.</summary>
        public TChapa? rebounder;
    }

    private readonly List<CInstruccion> instrucciones = [];
    private readonly List<SJugada> jugadas = [];

    public Vector2 position { get; private set; }

    /// <summary>1 in hand; larger the higher it flies.</summary>
    public float scale { get; private set; } = 1;

    public EInstrType Instruccion { get; private set; }

    /// <summary>What flies through the air; <see cref="EKeyType.EMPTY"/> for a pass and for a ball that bounces on to a player.</summary>
    public EKeyType Type => _shot?.type ?? EKeyType.EMPTY;

    /// <summary>Who holds the ball, or gets the pass that is on its way; null for nobody.</summary>
    public TChapa? PlayerWithball { get; private set; }

    /// <summary>Nobody defends in this attack and those before; -1 while defence is played.</summary>
    internal int defense_stopped { get; private set; } = -1;

    /// <summary>From now on somebody watches.</summary>
    public void Init() => initialized = true;

    /// <summary>The attack that runs now, or else the last one that did; null before the first.</summary>
    public SJugada? jugada_actual
    {
        get
        {
            float now = court.tiempoReal;
            if (_jugada_actual is { } found && found.startTime <= now && now < found.endTime)
                return found;
            while (jugadas.Count > 1 && jugadas[0].endTime < now)
                jugadas.RemoveAt(0);
            if (jugadas is [var first, ..] && first.startTime <= now && now < first.endTime)
                _jugada_actual = first;
            return _jugada_actual;
        }
    }

    internal void Add(SJugada play) => jugadas.Add(play);

    internal void Reset()
    {
        instrucciones.Clear();
        jugadas.Clear();
        (_jugada_actual, _shot, PlayerWithball, Instruccion, defense_stopped) = (null, null, null, EInstrType.NONE, -1);
        (position, scale) = (default, 1);
    }

    /// <summary>The point of the lines around the court that lies nearest.</summary>
    public static Vector2 banda_mas_cercana(Vector2 position)
    {
        var (x, y) = (position.X, position.Y);
        return ((Vector2[])[new(2, y), new(-2, y), new(x, -4), new(x, 4)]).MinBy(point => Vector2.Distance(point, position));
    }

    // Orders.

    internal void setMove(int team, float time, EKeyType type, TChapa? player, int attacker, int num) =>
        Order(new(time, EInstrType.TIRO, type, team, player, attacker, num));

    internal void setPase(TChapa? player, float time, EKeyType type, int attacker, int num)
    {
        if (player is not null)
            Order(new(time - PASSTIME, EInstrType.PASE, type, player.local ? 0 : 1, player, attacker, num));
    }

    internal void setInstruccion(int team, float time, EKeyType type, TChapa? player, int attacker, int num) =>
        Order(new(time, EInstrType.OTROS, type, team, player, attacker, num));

    private void Order(CInstruccion order)
    {
        if (initialized)
            instrucciones.Add(order);
    }

    /// <summary>The last missed or blocked shot that is still to come goes to that player.</summary>
    /// <returns>False when there is none.</returns>
    internal bool setRebote(TChapa player)
    {
        if (instrucciones.FindLast(order => order.type is EKeyType.THROW_OUT or EKeyType.BLOCK) is not { } shot)
            return false;
        shot.rebounder = player;
        return true;
    }

    internal void setPlayerWithBall(TChapa? player)
    {
        if (PlayerWithball is { } before)
            before.muyLento = false;
        PlayerWithball = player;
    }

    internal void doPase(TChapa receiver)
    {
        if (receiver == PlayerWithball || receiver.destinos is [{ type: EKeyType.IR_A_BALL_Y_TOMARLA or EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR }, ..])
            return;
        Fly(EInstrType.PASE, receiver.nextStep(PASSTIME), PASSTIME);
        setPlayerWithBall(receiver);
    }

    private void Fly(EInstrType kind, Vector2 to, float seconds)
    {
        (Instruccion, StartPos, EndPos) = (kind, position, to);
        (StartTime, EndTime) = (court.tiempoReal, court.tiempoReal + seconds);
    }

    private void doTiro(CInstruccion order)
    {
        var basket = order.team == 0 ? TChapa.canasta1 : TChapa.canasta2;
        var end = order.type switch
        {
            EKeyType.BAD_PASS when PlayerWithball is { } holder => new Vector2(
                holder.position.X < 0 ? 2 : -2, (holder.position.Y >= 0 ? 1 : -1) * court.Random.Next(0, 3.7f)),
            EKeyType.SAQUE_INICIAL => default,
            EKeyType.BLOCK when order.player is { } blocker => position + Vector2.Distance(position, blocker.position) * TChapa.Unit(basket - position),
            EKeyType.THROW_OUT => basket + court.RandomInDisc(0.05f),
            _ => basket,
        };
        Fly(EInstrType.TIRO, end, TIROTIME);
        _shot = order;
        if (order.type == EKeyType.BLOCK)
            order.player?.SetFirstDestination(end, -1, 0.3f * TIROTIME, EKeyType.POSITION, true);
        setPlayerWithBall(null);
    }

    /// <summary>Who of a side stands nearest to the ball.</summary>
    private TChapa busca_jugador_mas_cercano(int team, enPosicion noPos = enPosicion.enPosFallo) =>
        court.Five(team == 0).Where(chip => chip.posicion != noPos).MinBy(chip => Vector2.Distance(chip.position, position))!;

    private void doInstruccion(CInstruccion order)
    {
        switch (order.type)
        {
            case EKeyType.TRANSITION_DEFENSIVA:
                court.transicionDefensiva(order.team, order.numAttack);
                break;
            case EKeyType.TRANSITION_OFENSIVA:
                court.transicionOfensiva(order.team, order.numAttack);
                break;
            case EKeyType.STOP_DEFENSE:
                defense_stopped = order.numAttack;
                break;
            case EKeyType.START_DEFENSE:
                defense_stopped = -1;
                break;
            case EKeyType.DEFENSIVE_FAULT:
                EventManager.TriggerEvent(new GameEvent_Simulator_PlaySound(ESoundType.DONE_FAULT, order.team == 0));
                break;
            case EKeyType.SACAR_DE_BANDA_PLAYER_WITH_BALL when PlayerWithball is { } holder:
                holder.SetFirstDestination(banda_mas_cercana(holder.position), -1, 1, EKeyType.SACAR_DE_BANDA, true,
                    busca_jugador_mas_cercano(holder.local ? 0 : 1, holder.posicion));
                break;
            case EKeyType.IR_A_BALL_Y_TOMARLA:
                if (PlayerWithball is { } robbed)
                    robbed.muyLento = true;
                (order.player ?? busca_jugador_mas_cercano(order.team)).SetFirstDestination(position, -1, 1, EKeyType.IR_A_BALL_Y_TOMARLA, true);
                break;
            case EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR:
                var fetcher = busca_jugador_mas_cercano(order.team);
                var partner = busca_jugador_mas_cercano(order.team, fetcher.posicion);
                fetcher.SetFirstDestination(position, -1, 1, EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR, true, partner);
                partner.SetFirstDestination(partner.position + court.RandomInDisc(1 / 3f), -1, 1, EKeyType.STOP, true);
                break;
            case EKeyType.SACAR_DE_BANDA:
                busca_jugador_mas_cercano(order.team, enPosicion.enPosBase).SetFirstDestination(position, -1, 1, EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR, true,
                    court.m_players[order.team][(int)enPosicion.enPosBase]);
                break;
        }
    }

    /// <summary>One frame.</summary>
    public void Update()
    {
        if (!initialized || court.isPaused || court.tiempoReal <= 0)
            return;
        if (Instruccion == EInstrType.NONE && instrucciones is [var order, ..])
            Begin(order);
        float flown = Math.Clamp(1 - (EndTime - court.tiempoReal) / (EndTime - StartTime), 0, 1);
        switch (Instruccion)
        {
            case EInstrType.TIRO when flown < 1:
                position = Vector2.Lerp(StartPos, EndPos, flown);
                if (_shot?.type != EKeyType.BAD_PASS)
                    scale = 1 + MathF.Sin((0.7f * flown + 0.2f) * MathF.PI);
                if (_shot is { type: EKeyType.BLOCK, player: { } blocker })
                    blocker.scale = 1 + MathF.Sin(0.15f * flown * MathF.PI);
                break;
            case EInstrType.TIRO:
                Land();
                break;
            case EInstrType.PASE when flown < 1:
                position = Vector2.Lerp(StartPos, EndPos, flown);
                break;
            case EInstrType.PASE:
                var way = PlayerWithball!.position - position;
                angle = Degrees(way) * (way.Y > 0 ? 1 : -1) + 180;
                Instruccion = EInstrType.NONE;
                break;
            default:
                Dribble();
                break;
        }
    }

    private void Begin(CInstruccion order)
    {
        float now = court.tiempoReal;
        switch (order.InstrType)
        {
            case EInstrType.TIRO when now >= order.time - TIROTIME:
                instrucciones.RemoveAt(0);
                doTiro(order);
                break;
            case EInstrType.PASE when now >= order.time - PASSTIME:
                // Nobody passes back over the half-way line: the ball waits until the receiver has crossed it.
                if (order.type == EKeyType.PASS && IsBackcourt(order))
                {
                    if (instrucciones is [_, { type: EKeyType.PASS } next, ..] && next.time - order.time < 0.2f)
                        instrucciones.RemoveAt(0);
                    else
                        order.time += 0.2f;
                    break;
                }
                instrucciones.RemoveAt(0);
                doPase(order.player!);
                break;
            case EInstrType.OTROS when now >= order.time:
                instrucciones.RemoveAt(0);
                doInstruccion(order);
                break;
        }
    }

    private bool IsBackcourt(CInstruccion pass)
    {
        int ahead = pass.m_attackerTeamNumber == 1 ? 1 : -1;
        return position.Y * ahead > 0 && pass.player!.position.Y * ahead < 0;
    }

    private void Land()
    {
        var shot = _shot;
        (position, scale, Instruccion, _shot) = (EndPos, 1, EInstrType.NONE, null);
        if (shot is null)
            return;
        if (shot is { type: EKeyType.BLOCK, player: { } blocker })
            blocker.scale = 1;
        if (shot.type is EKeyType.THROW_IN or EKeyType.THROW_OUT)
            EventManager.TriggerEvent(new GameEvent_Simulator_PlaySound(shot.type == EKeyType.THROW_IN ? ESoundType.THROW_IN : ESoundType.THROW_OUT,
                shot.team == 0));
        if ((shot.type == EKeyType.SAQUE_INICIAL ? shot.player : shot.rebounder) is not { } winner)
            return;
        // It bounces on to who gets it.
        var end = winner.position + court.RandomInDisc(1 / 3f);
        winner.SetFirstDestination(end, -1, 1.1f, EKeyType.THROW_OUT, true, attacker: winner.local ? 0 : 1);
        Fly(EInstrType.TIRO, end, TIROTIME);
    }

    /// <summary>The ball turns around its holder, to the side away from where he goes.</summary>
    private void Dribble()
    {
        if (PlayerWithball is not { } holder || holder.destinos is [{ type: EKeyType.IR_A_BALL_Y_TOMARLA or EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR }, ..])
            return;
        float target = Degrees(holder.position - holder.nextStep(0.5f)) * (holder.local ? 1 : -1) + 180;
        angle += Math.Min(1, 5 * court.FrameSeconds) * (target - angle);
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        position = TChapa.Towards(position, holder.position + HoldingDistance * new Vector2(cos, sin), DribblingSpeed * court.FrameSeconds);
    }

    /// <summary>Between the way and the line across the court, from 0 to 180.</summary>
    private static float Degrees(Vector2 way) => way.Length() < 1e-6f ? 0 : MathF.Acos(Math.Clamp(way.X / way.Length(), -1, 1)) * 180 / MathF.PI;
}

/// <summary>Something on the court is to be heard.</summary>
/// <param name="local">The home side did it.</param>
public sealed record GameEvent_Simulator_PlaySound(ESoundType soundType, bool local) : IGameEvent;
