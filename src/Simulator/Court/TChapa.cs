using System.Numerics;
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>
/// A player's chip on the court. It follows its list of destinations one after another: around the rivals to where a script
/// sends it, straight in defence and in set pieces, and with nothing to do it sways a little.
/// </summary>
/// <remarks>
/// The court is a plane: x across from -2 to 2, y along from -4 to 4, the baskets at y = -3.28, which the home side attacks, and
/// y = 3.28. Times are those of the play-by-play.
/// </remarks>
public sealed class TChapa(CPlayMatchChapas court, bool local, enPosicion posicion)
{
    /// <summary>The basket that the home side attacks, and the visitors'.</summary>
    public static readonly Vector2 canasta1 = new(0, -3.28f), canasta2 = new(0, 3.28f);

    // Speeds in court units a second.
    private const float MINVEL_PARADO = 0.1f, MINVEL_ATTACKERTEAM = 0.5f, MAXVEL_ATTACKERTEAM = 2, MINVEL_DEFENDERTEAM = 0.7f,
        MAXVEL_DEFENDERTEAM = 2.5f, MAXVEL = 3;

    /// <summary>Longer ways are gone in two halves, the second planned when the first is done.</summary>
    private const float LongMoveSeconds = 2;

    /// <summary>No path leads nearer to the end lines.</summary>
    private const float PathEnd = 3.52f;

    private bool initialized;
    private (Vector2 From, Vector2 To, Vector2 Home, float Start, float End)? orden_parada;

    public List<Cdest> destinos { get; } = [];

    public bool local { get; } = local;

    public enPosicion posicion { get; } = posicion;

    /// <summary>The rival in the same place.</summary>
    public TChapa enemy { get; internal set; } = null!;

    public Vector2 position { get; internal set; }

    /// <summary>1 on the ground; a blocker grows while he jumps.</summary>
    public float scale { get; internal set; } = 1;

    public float velocity { get; private set; }

    /// <summary>He crawls while a team-mate fetches the ball.</summary>
    internal bool muyLento { get; set; }

    private int Team => local ? 0 : 1;

    /// <summary>The basket that the chip's side attacks, and the one it defends.</summary>
    private Vector2 Attacked => local ? canasta1 : canasta2;

    private Vector2 Defended => local ? canasta2 : canasta1;

    private float Now => court.tiempoReal;

    /// <summary>From now on somebody watches: the chip takes orders and moves.</summary>
    public void Init() => initialized = true;

    /// <summary>A script's point on the court. Scripts are drawn for visitors who attack, and turned round for the home side.</summary>
    public static Vector2 Transform(Vector2 point, bool inv) => new(point.Y * 4 - 2, (inv ? 1 - point.X : point.X) * 7 - 3.5f);

    /// <summary>These are finished even when the next attack has begun.</summary>
    public static bool obligatorisima(EKeyType type) => type is EKeyType.THROW_OUT or EKeyType.IR_A_BALL_Y_TOMARLA or EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR
        or EKeyType.SACAR_DE_BANDA or EKeyType.SACAR_DE_BANDA_PLAYER_WITH_BALL;

    /// <summary>Sends the chip somewhere after all that it has to do already.</summary>
    /// <param name="moveEnemy">His marker follows, and stays between him and the basket.</param>
    internal void SetDestination(Vector2 dest, float start, float end, EKeyType type, bool moveEnemy, float enemyDelay, bool mandatory, int attacker, int num)
    {
        if (!initialized)
            return;
        destinos.Add(new(dest, start, end, type, mandatory, attacker, num));
        if (!moveEnemy)
            return;
        var way = dest - Attacked;
        var marked = dest - 0.3f * way + court.RandomInDisc(local ? 0.1f : way.Length() / 15);
        enemy.destinos.Add(new(marked, start, end + enemyDelay, EKeyType.DEFENSE, false, attacker, num));
    }

    /// <summary>Sends the chip somewhere before all else.</summary>
    /// <param name="start">-1: from the moment in which the chip sees it, and <paramref name="end"/> is how long it lasts.</param>
    /// <param name="pos">1 lets what it does now be done first.</param>
    internal void SetFirstDestination(Vector2 dest, float start, float end, EKeyType type, bool mandatory, TChapa? endPlayer = null, int attacker = -1,
        int num = -1, int pos = 0)
    {
        if (initialized)
            destinos.Insert(pos,
                new(dest, start, end, type, mandatory, attacker, num == -1 ? court.m_ball.jugada_actual?.numJugada ?? -1 : num) { endplayer = endPlayer });
    }

    /// <summary>Where the chip will be after that many seconds.</summary>
    public Vector2 nextStep(float time) => destinos is [var first, ..] && first.IsActive(Now)
        ? position + first.vectorDir * velocity * Math.Min(time, first.endtime - Now)
        : position;

    internal void Reset(Vector2 place)
    {
        (position, scale, velocity, muyLento, orden_parada) = (place, 1, 0, false, null);
        destinos.Clear();
    }

    /// <summary>One frame. However late he is, he runs no faster than a man can.</summary>
    public void Update()
    {
        if (!initialized || court.isPaused || Now <= 0)
            return;
        var before = position;
        Move();
        position = Towards(before, position, MAXVEL * court.FrameSeconds);
    }

    private void Move()
    {
        if (destinos is [{ starttime: -1 } fresh, ..])
            (fresh.starttime, fresh.endtime) = (Now, fresh.endtime + Now);
        // Defence ends for anything else, and running back for defence.
        if (destinos is [{ type: EKeyType.DEFENSE }, { type: not EKeyType.DEFENSE } other, ..] && other.IsActive(Now))
            destinos.RemoveAt(0);
        if (destinos is [{ type: EKeyType.TRANSITION_DEFENSIVA or EKeyType.TRANSITION_OFENSIVA }, { type: EKeyType.DEFENSE } defence, ..]
            && defence.IsActive(Now))
            destinos.RemoveAt(0);

        if (destinos is not [var first, ..])
        {
            mover_parado();
            return;
        }
        bool isOld = court.m_ball.jugada_actual is { } play && first.numAtaque < play.numJugada;
        if (first.IsActive(Now))
        {
            if (isOld && !obligatorisima(first.type))
                destinos.RemoveAt(0);
            else if (first.type == EKeyType.STOP)
                mover_parado();
            else
                ejecutar_instruccion_activa(first);
        }
        else if (first.type == EKeyType.STOP)
        {
            destinos.RemoveAt(0);
        }
        else if (!terminar_ir_a_ball(first))
        {
            if (isOld)
                destinos.RemoveAt(0);
            ejecutar_movimiento_sin_instruccion();
        }
    }

    private void ejecutar_instruccion_activa(Cdest d)
    {
        if (d.type is EKeyType.IR_A_BALL_Y_TOMARLA or EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR)
            d.ChangeDestination(court.m_ball.position);
        if (IsStopped(d))
        {
            destinos.RemoveAt(0);
            return;
        }
        float distance = Vector2.Distance(d.destination, position);
        if (distance < 0.01f || d.finalized)
        {
            if (terminar_ir_a_ball(d))
                return;
            if (d.endtime - Now > 1)
            {
                d.ChangeDestination(d.RealDestination + court.RandomInDisc(1) * new Vector2(0.2f, 0.1f));
            }
            else
            {
                velocity = 0;
                destinos.RemoveAt(0);
            }
            return;
        }
        if (d.endtime - Now > 0.01f)
        {
            velocity = distance / (d.endtime - Now);
            if (!obligatorisima(d.type) && d.type is not (EKeyType.TRANSITION_DEFENSIVA or EKeyType.TRANSITION_OFENSIVA))
                velocity = d.changed ? MINVEL_PARADO
                    : d.m_attackerTeamNumber == Team ? Math.Clamp(velocity, MINVEL_ATTACKERTEAM, MAXVEL_ATTACKERTEAM)
                    : Math.Clamp(velocity, MINVEL_DEFENDERTEAM, MAXVEL_DEFENDERTEAM);
        }
        if (muyLento && !obligatorisima(d.type))
            velocity = MINVEL_PARADO;
        newNextStep(d);
    }

    /// <summary>Nobody defends during free throws.</summary>
    private bool IsStopped(Cdest d) => d.type == EKeyType.DEFENSE && court.m_ball.defense_stopped >= 0 && court.m_ball.defense_stopped >= d.numAtaque;

    /// <summary>The next step of a set piece: take the ball, carry it to the line, throw it in.</summary>
    /// <returns>False when the destination is no set piece.</returns>
    private bool terminar_ir_a_ball(Cdest d)
    {
        var ball = court.m_ball;
        switch (d.type)
        {
            case EKeyType.SACAR_DE_BANDA when d.endplayer is { } receiver:
                destinos.RemoveAt(0);
                ball.doPase(receiver);
                SetFirstDestination(position, -1, 0.3f, EKeyType.STOP, true);
                return true;
            case EKeyType.IR_A_BALL_Y_TOMARLA or EKeyType.THROW_OUT:
                ball.setPlayerWithBall(this);
                destinos.RemoveAt(0);
                return true;
            case EKeyType.IR_A_BALL_Y_TOMARLA_Y_SACAR:
                ball.setPlayerWithBall(this);
                d.type = EKeyType.SACAR_DE_BANDA;
                d.RealDestination = TBall.banda_mas_cercana(position);
                d.ChangeDestination(d.RealDestination);
                d.endtime += 0.5f;
                return true;
            default:
                return false;
        }
    }

    private void ejecutar_movimiento_sin_instruccion()
    {
        if (destinos is [{ mandatory: false } over, { } next, ..] && over.endtime < Now && next.starttime <= Now)
            destinos.RemoveAt(0);
        else if (destinos is not [var d, ..] || d.starttime >= Now)
            mover_parado();
        else if (IsStopped(d) || Vector2.Distance(d.destination, position) < 0.1f)
            destinos.RemoveAt(0);
        else
            newNextStep(d);
    }

    /// <summary>A small step out and back, then a moment of rest.</summary>
    private void mover_parado()
    {
        if (orden_parada is not { } order)
            order = (position, position + court.RandomInDisc(0.2f), position, Now, Now + 0.8f);
        else if (order.End < Now && order.To != order.Home)
            order = (position, order.Home, order.Home, Now, Now + 0.6f);
        else if (order.End < Now)
        {
            orden_parada = null;
            return;
        }
        orden_parada = order;
        position = Vector2.Lerp(order.From, order.To, Math.Clamp((Now - order.Start) / (order.End - order.Start), 0, 1));
    }

    private void newNextStep(Cdest d)
    {
        orden_parada = null;
        d.isPlanned ??= !(d.changed || d.type is EKeyType.DEFENSE or EKeyType.TRANSITION_DEFENSIVA || obligatorisima(d.type));
        if (d.isPlanned == true)
            newNextStepStandard(d);
        else
            NextStepDef(d);
    }

    private void NextStepDef(Cdest d)
    {
        if (!d.generado)
            generaDef(d);
        var next = position + d.vectorDir * velocity * court.FrameSeconds;
        position = Vector2.Distance(next, d.destination) > Vector2.Distance(position, d.destination) ? d.destination : next;
    }

    private void generaDef(Cdest d)
    {
        if (d.type == EKeyType.DEFENSE && court.ZoneOf(local) is { } zone)
            DefendInZone(d, zone);
        d.vectorDir = Unit(d.destination - position);
        (d.generado, d.isPlanned) = (true, false);
    }

    /// <summary>In a zone a defender stays near his spot and leans towards the ball; who has it before him steps out to its holder.</summary>
    private void DefendInZone(Cdest d, Vector2[] zone)
    {
        if (d.endtime - d.starttime > LongMoveSeconds)
            Split(d);
        if (court.m_ball.PlayerWithball is not { } holder)
            return;
        var spot = Spot(posicion);
        if (Nearest(holder.position) == posicion && Vector2.Distance(holder.position, spot) < 0.5f)
        {
            var target = holder.position;
            if (holder.destinos is [var his, ..])
                (target, d.endtime) = (his.destination, his.endtime);
            d.destination = target - 0.2f * (target - Defended);
        }
        else
        {
            d.destination = Vector2.Lerp((d.destination + court.m_ball.position) / 2, spot, 0.7f);
        }

        Vector2 Spot(enPosicion place) => zone[(int)place] * new Vector2(1, local ? 1 : -1);
        enPosicion Nearest(Vector2 point) => Enumerable.Range(1, 5).Select(place => (enPosicion)place).MinBy(place => Vector2.Distance(point, Spot(place)));
    }

    private void Split(Cdest d)
    {
        float middle = (d.starttime + d.endtime) / 2;
        destinos.Insert(destinos.IndexOf(d) + 1,
            new(d.destination, middle, d.endtime, d.type, d.mandatory, d.m_attackerTeamNumber, d.numAtaque) { endplayer = d.endplayer });
        d.endtime = middle;
        d.destination = d.RealDestination = (position + d.destination) / 2;
    }

    /// <summary>A path around the rivals, planned once and then followed.</summary>
    private void newNextStepStandard(Cdest d)
    {
        if (!d.generado)
        {
            if (d.endtime <= Now)
            {
                NextStepDef(d);
                return;
            }
            d.starttime = Now;
            if (d.endtime - d.starttime > LongMoveSeconds)
                Split(d);
            d.vectorDir = Unit(d.destination - position);
            var path = Plan(d.destination);
            float length = 0;
            for (int i = 1; i < path.Count; i++)
                length += Vector2.Distance(path[i - 1], path[i]);
            d.frame_time = length / velocity / path.Count;
            if (!(d.frame_time is > 0.0001f and < 10))
                return;
            (d.puntos, d.generado) = (path, true);
        }
        float steps = (Now - d.starttime) / d.frame_time;
        int at = (int)steps;
        if (at >= d.puntos.Count - 1)
            d.finalized = true;
        else if (steps >= 0)
            position = Vector2.Lerp(d.puntos[at], d.puntos[at + 1], steps - at);
    }

    private List<Vector2> Plan(Vector2 dest)
    {
        var way = dest - position;
        float length = way.Length();
        var path = new List<Vector2> { position };
        if (length > 0)
        {
            var ahead = way / length;
            float width = Math.Max(0.4f, 0.2f * length);
            var last = position;
            for (int i = 0; i < 50 && Vector2.Distance(dest, last) > 0.0625f * length; i++)
            {
                var pull = last - dest;
                var push = -pull / MathF.Pow(pull.Length(), 3);
                foreach (var rival in court.Five(!local))
                {
                    var from = rival.position - position;
                    float along = Vector2.Dot(from, ahead), aside = MathF.Abs(from.X * ahead.Y - from.Y * ahead.X);
                    if (along > 0 && along < length && aside < width && last != rival.position)
                        push += (last - rival.position) / (last - rival.position).LengthSquared();
                }
                last += Unit(dest - last + push / 5) * length / 20;
                last.Y = Math.Clamp(last.Y, -PathEnd, PathEnd);
                path.Add(last);
            }
        }
        path.Add(dest);
        return path;
    }

    internal static Vector2 Unit(Vector2 v) => v.Length() is > 0 and var length ? v / length : default;

    /// <summary>The goal, or as far on the way to it as one step leads.</summary>
    internal static Vector2 Towards(Vector2 from, Vector2 to, float longestStep) =>
        Vector2.Distance(from, to) > longestStep ? from + longestStep * Unit(to - from) : to;
}

/// <summary>Somewhere a chip has to be at some time, and what for.</summary>
/// <param name="starttime">-1 until the chip sees it.</param>
/// <param name="mandatory">The next destination doesn't cut it short.</param>
/// <param name="m_attackerTeamNumber">The side that attacks meanwhile: 0 home, 1 the visitors.</param>
/// <param name="numAtaque">The attack to which it belongs.</param>
public sealed class Cdest(Vector2 destination, float starttime, float endtime, EKeyType type, bool mandatory, int m_attackerTeamNumber, int numAtaque)
{
    public Vector2 destination = destination, RealDestination = destination;
    public float starttime = starttime, endtime = endtime;
    public EKeyType type = type;
    public readonly bool mandatory = mandatory;
    public readonly int m_attackerTeamNumber = m_attackerTeamNumber, numAtaque = numAtaque;

    /// <summary>To whom the ball is thrown in.</summary>
    public TChapa? endplayer { get; init; }

    /// <summary>It was moved after the chip had set out.</summary>
    internal bool changed;

    /// <summary>The way is found: straight on along <see cref="vectorDir"/>, or by the points of a path. Null while nobody has decided.</summary>
    internal bool generado;
    internal bool? isPlanned;
    internal Vector2 vectorDir;
    internal List<Vector2> puntos = [];
    internal float frame_time;
    internal bool finalized;

    public bool IsActive(float now) => starttime <= now && now <= endtime;

    internal void ChangeDestination(Vector2 to)
    {
        destination = to;
        (changed, generado, finalized, isPlanned) = (true, false, false, null);
    }
}
