using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>
/// How well the way in which a side defends answers its rival's game. The right answer is worth about three points a match
/// and the wrong one costs as much; against a balanced side that plays at the normal pace all are equal.
/// </summary>
internal static partial class Valuations
{
    /// <summary>What a press on the full court leaves open at the normal pace: as much as it steals.</summary>
    private const float OpenBehindPress = 0.148f;

    /// <summary>A zone for the inside game against a side that plays inside only, or one for the outside game the other way round.</summary>
    private const float ZoneFit = 0.65f;

    /// <summary>What aggressive defenders take from a shot, so that they don't only foul more.</summary>
    private const float Contact = 0.085f;

    /// <summary>What drives lose when a side ranks them first: with drives at every chance everybody would win.</summary>
    private const float Expected = 0.23f;

    /// <summary>What he loses who is watched by more than one, what his mates gain, and what they lose who wait for him in vain.</summary>
    private const float Watched = 0.57f, LeftFree = 0.06f, WithoutStar = 0.2f;

    /// <summary>How much harder a side defends for each point that it is behind, and up to which deficit that grows.</summary>
    private const float FightPerPoint = 0.012f;

    private const int MostFight = 30;

    /// <summary>How much of a press is left to play through: from the full court to none.</summary>
    private static readonly float[] Press = [1, 0.8f, 0.4f, 0];

    /// <summary>Who takes his time has to play against the press, who runs is past it: normal, slow, fast.</summary>
    private static readonly float[] PastPress = [1, 0, 2];

    /// <summary>
    /// What the defence is worth against this attack: 1 as usual, more when its coach has answered the rival's game or the
    /// side is behind. Without the latter one match in four would be a rout.
    /// </summary>
    public static float defensa_ante_este_ataque(CPlayMatch m) =>
        1 - (IsZone(m) ? -ZoneAnswer(m) : OpenBehindPress * Press[(int)m.m_defenderTeam.nPresionDefensiva] * PastPress[(int)m.m_attackerTeam.nTacticaOfensiva])
        + Contact * (m.getSwitchesChain(Chains.agresividad_equipo_defensor) - 0.5f)
        + Expected * (m.m_attackerTeam.dProbabilidad_penetracion - 1) - SpecialDefence(m)
        + FightPerPoint * Math.Clamp(m.getAdvantageOfTeam(m.m_attackerTeam), -MostFight, MostFight);

    private static bool IsZone(CPlayMatch m) => m.m_defenderTeam.nTacticaDefensiva == enTacticaDefensiva.enTDZonal;

    /// <summary>2-3 and 2-1-2 close the way to the basket against drives and big men, 3-2 and 1-3-1 the outside.</summary>
    private static float ZoneAnswer(CPlayMatch m)
    {
        var attack = m.m_attackerTeam;
        float inside = attack.dJuegoInterior / 100 - 0.5f + 0.4f * (attack.dProbabilidad_penetracion - attack.dProbabilidad_tiro_3);
        return ZoneFit / 2 * (m.m_defenderTeam.nDefensaZonal is enDefensaZonal.enDZ131 or enDefensaZonal.enDZ32 ? -inside : inside);
    }

    /// <summary>
    /// Who is watched by more than one shoots far worse, and his mates better; but a side that plays for him waits for him
    /// in vain.
    /// </summary>
    private static float SpecialDefence(CPlayMatch m)
    {
        var five = m.m_defenderTeam.nEquipoPartido;
        if (five.nQuienDefienden == enPosicion.enPosFallo)
            return 0;
        float change = m.m_attackValues.attackerSlot1 == five.nQuienDefienden ? -Watched
            : m.m_attackerTeam.nEquipoPartido.GetJugarPara_Probabilities() == five.nQuienDefienden ? -WithoutStar : LeftFree;
        return change * five.nPorcentajeQuienDefienden / 100;
    }
}
