/*
 * Rates the present defence and derives from it how likely the attacker in slot 1 is to shoot,
 * drive or dunk. The ratings are weighted means of corrected attributes, and the chances combine
 * them with the attacking team's preferences. Several methods call getSwitchesChain, which can
 * evaluate further rules and draw, so the order of such calls within an expression matters.
 */
using static Benchside.Simulator.Scales;

namespace Benchside.Simulator;

/// <summary>How well the defence stands now, and what the attacker chooses to do.</summary>
internal static partial class Valuations
{
    /// <summary>
    /// The weights add up to 1, so the result stays on the scale of its terms. Energy and morale
    /// together count for more than marking.
    /// </summary>
    public static float valoracion_defensa_individual_del_defensor_slot_1_ahora(CPlayMatch m)
    {
        var d = m.Defender1;
        var p = d.Player;
        return 0.35f * d.Rated(p.dMarcaje) + 0.05f * d.Rated(p.dLucha) + 0.2f * d.Energy + 0.2f * d.Morale + 0.2f * d.Rated(p.dPowerupDefensa);
    }

    public static float valoracion_defensa_del_quinteto_defensor_ahora(CPlayMatch m)
    {
        var five = m.m_defenderTeam.nEquipoPartido.nQuinteto;
        // Here morale weighs 0.15, not 0.2 as for a single defender; the weights again add up to
        // 1.
        return 0.6f * m.Corrected(five.GetMediaMarcaje()) + 0.05f * m.Corrected(five.GetMediaLucha())
            + 0.2f * Clamp01(five.GetMediaEnergia() / 100) + 0.15f * Clamp01(five.GetMediaMoral() / 100);
    }

    public static float valoracion_defensa_del_quinteto_defensor_para_un_tiro_de_3_ahora(CPlayMatch m) =>
        ZoneDefence(m, Chains.efectividad_defensa_zonal_para_tiro_de_3);

    public static float valoracion_defensa_del_quinteto_defensor_para_una_penetracion_ahora(CPlayMatch m) =>
        ZoneDefence(m, Chains.efectividad_defensa_zonal_para_penetracion);

    public static float valoracion_defensa_del_quinteto_defensor_para_un_tiro_de_2_sin_penetracion_ahora(CPlayMatch m) =>
        ZoneDefence(m, Chains.efectividad_defensa_zonal_para_tiro_de_2_sin_penetracion);

    /// <summary>
    /// The general quality of the five counts for a tenth only; the chain for the kind of shot
    /// decides the rest.
    /// </summary>
    private static float ZoneDefence(CPlayMatch m, int chain) =>
        0.1f * valoracion_defensa_del_quinteto_defensor_ahora(m) + 0.9f * m.getSwitchesChain(chain);

    public static float factor_probabilidad_hay_tactica_a_quien_defienden(CPlayMatch m) =>
        0.2f * m.getSwitchesChain(Chains.hay_tactica_a_quien_defienden);

    /// <summary>
    /// Without a tactic of playing for someone the first half is full; the second grows with the
    /// percentage set for the watched player.
    /// </summary>
    public static float probabilidad_ataque_se_mira_a_quien_defienden(CPlayMatch m) =>
        0.5f * (1 - m.getSwitchesChain(Chains.hay_tactica_jugar_para))
        + 0.5f * m.m_defenderTeam.nEquipoPartido.nPorcentajeQuienDefienden / 100;

    public static float calidad_del_equipo_defensor_sobre_el_atacante(CPlayMatch m) => Compare(
        m.Corrected(m.m_defenderTeam.nEquipoPartido.nQuinteto.GetMedia()),
        m.Corrected(m.m_attackerTeam.nEquipoPartido.nQuinteto.GetMedia()));

    /// <summary>
    /// The team's preference multiplies the chance, so a preference of 0 rules the shot out.
    /// </summary>
    public static float atacante_slot_1_tira_de_3(CPlayMatch m) =>
        m.getSwitchesChain(Chains.probabilidad_de_tiro_de_3_de_atacante) * m.m_attackerTeam.dProbabilidad_tiro_3;

    public static float atacante_slot_1_es_bueno_para_penetrar(CPlayMatch m)
    {
        var a = m.Attacker1;
        var p = a.Player;
        return 0.5f * a.Rated(p.dVelocidad) + 0.2f * a.Rated(p.dPotencia) + 0.3f * a.Rated(p.dDribling);
    }

    public static float atacante_slot_1_es_bueno_en_penetracion_sin_mate(CPlayMatch m) => atacante_slot_1_es_bueno_para_penetrar(m);

    public static float atacante_slot_1_hace_penetracion(CPlayMatch m)
    {
        float preference = m.m_attackerTeam.dProbabilidad_penetracion;
        // The preference scales both ends of the range. With preference 1, skill 0.5 and defence
        // 0.5 the position is 0.3 + 0.2 = 0.5, hence a chance of 0.5.
        return Lerp(0.2f * preference, 0.8f * preference, 0.6f * atacante_slot_1_es_bueno_para_penetrar(m)
            + 0.4f * (1 - m.getSwitchesChain(Chains.valoracion_defensa_segun_tactica_del_defensor)));
    }

    public static float atacante_slot_1_es_bueno_para_hacer_mate(CPlayMatch m)
    {
        var a = m.Attacker1;
        var p = a.Player;
        return 0.7f * a.Rated(p.dMates) + 0.15f * a.Rated(p.dPotencia) + 0.15f * a.Rated(p.dSalto);
    }

    public static float atacante_slot_1_hace_mate_si_penetracion_y_puede_hacer_mate(CPlayMatch m)
    {
        float preference = m.m_attackerTeam.dProbabilidad_penetracion;
        // Built like the chance of a drive but with a lower range: the same middling values give
        // 0.35.
        return Lerp(0.1f * preference, 0.6f * preference, 0.6f * atacante_slot_1_es_bueno_para_hacer_mate(m)
            + 0.4f * (1 - m.getSwitchesChain(Chains.valoracion_defensa_segun_tactica_del_defensor)));
    }

    /// <summary>
    /// The factor keeps the tip-off open: even a chain value of 1 leaves the visitors 0.15.
    /// </summary>
    public static float gana_saque_inicial_el_equipo_local(CPlayMatch m) =>
        0.85f * m.getSwitchesChain(Chains.equipo_local_tiene_jugador_mas_alto);
}
