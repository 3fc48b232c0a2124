/*
 * Rates the shooter, the passer and the blocker of the current play, and turns those ratings into
 * chances of a block, a basket, an assist or a foul on the shot. The ratings of attacker 1 feed
 * both Block and GoesIn, so changing one moves the chance of a block and of a basket in opposite
 * directions. Attacker 2 counts only for assists. The public names are also the keys under which
 * All lists these formulas.
 */
using static Benchside.Simulator.Scales;

namespace Benchside.Simulator;

/// <summary>Blocked or not, in or out, with an assist or a foul.</summary>
internal static partial class Valuations
{
    public static float atacante_slot_1_es_bueno_en_tiro_de_2_sin_penetracion_ahora(CPlayMatch m)
    {
        var a = m.Attacker1;
        var p = a.Player;
        // The weights add up to 1, as in the other ratings of shooter, blocker and passer, so
        // inputs from 0 to 1 keep the result there too. Block relies on this when it takes the
        // rating from 1.
        return 0.2f * a.Energy + 0.4f * a.Rated(p.dTiros2) + 0.2f * a.Morale + 0.2f * a.Rated(p.dPowerupTiros2);
    }

    public static float atacante_slot_1_es_bueno_en_penetracion_sin_mate_ahora(CPlayMatch m)
    {
        var a = m.Attacker1;
        var p = a.Player;
        // Finishing a drive rests on the two-point rating, with strength added and morale counting
        // half as much as in a standing shot.
        return 0.2f * a.Energy + 0.3f * a.Rated(p.dTiros2) + 0.1f * a.Rated(p.dPotencia) + 0.2f * a.Morale
            + 0.2f * a.Rated(p.dPowerupTiros2Penetracion);
    }

    public static float atacante_slot_1_es_bueno_en_mate_ahora(CPlayMatch m)
    {
        var a = m.Attacker1;
        var p = a.Player;
        return 0.3f * a.Rated(p.dMates) + 0.1f * a.Rated(p.dPotencia) + 0.1f * a.Rated(p.dSalto) + 0.2f * a.Energy + 0.1f * a.Morale
            + 0.2f * a.Rated(p.dPowerupMate);
    }

    public static float atacante_slot_1_es_bueno_en_tiro_de_3_ahora(CPlayMatch m)
    {
        var a = m.Attacker1;
        var p = a.Player;
        return 0.2f * a.Energy + 0.4f * a.Rated(p.dTiros3) + 0.2f * a.Morale + 0.2f * a.Rated(p.dPowerupTiros3);
    }

    public static float valoracion_tapon_del_defensor_slot_1_ahora(CPlayMatch m)
    {
        var d = m.Defender1;
        var p = d.Player;
        return 0.3f * d.Rated(p.dTapones) + 0.1f * d.Rated(p.dSalto) + 0.2f * d.Energy + 0.2f * d.Morale + 0.2f * d.Rated(p.dPowerupTapon);
    }

    /// <summary>40 cm either way are all that counts.</summary>
    public static float probabilidad_de_tapon_segun_diferencia_de_alturas_de_slots_1_defensor_sobre_atacante(CPlayMatch m) =>
        (Math.Clamp(m.Defender1.Player.iAltura - m.Attacker1.Player.iAltura, -40, 40) + 40) / 80f;

    /// <summary>
    /// The second argument is the most that Block can return for ratings from 0 to 1: 0.1 here, 0.4
    /// for a drive, 0.2 for a dunk and 0.05 for a three.
    /// </summary>
    public static float defensor_slot_1_hace_tapon_a_atacante_slot_1_en_tiro_de_2_sin_penetracion(CPlayMatch m) =>
        Block(m, 0.1f, atacante_slot_1_es_bueno_en_tiro_de_2_sin_penetracion_ahora(m));

    /// <summary>Against a drive it counts how well he drives, not how well he finishes.</summary>
    public static float defensor_slot_1_hace_tapon_a_atacante_slot_1_en_penetracion_sin_mate(CPlayMatch m) =>
        Block(m, 0.4f, atacante_slot_1_es_bueno_en_penetracion_sin_mate(m));

    public static float defensor_slot_1_hace_tapon_a_atacante_slot_1_en_mate(CPlayMatch m) =>
        Block(m, 0.2f, atacante_slot_1_es_bueno_en_mate_ahora(m));

    public static float defensor_slot_1_hace_tapon_a_atacante_slot_1_en_tiro_de_3(CPlayMatch m) =>
        Block(m, 0.05f, atacante_slot_1_es_bueno_en_tiro_de_3_ahora(m));

    /// <summary>
    /// Shooter 0.8, blocker 0.6 and a defender 10 cm taller (50 / 80 = 0.625) give 0.06 + 0.18 +
    /// 0.25 = 0.49; a dunk's weight of 0.2 makes that 0.098.
    /// </summary>
    private static float Block(CPlayMatch m, float weight, float shooter) =>
        weight * (0.3f * (1 - shooter) + 0.3f * valoracion_tapon_del_defensor_slot_1_ahora(m)
            + 0.4f * probabilidad_de_tapon_segun_diferencia_de_alturas_de_slots_1_defensor_sobre_atacante(m));

    public static float atacante_slot_1_mete_de_2_sin_penetracion_sin_tapon(CPlayMatch m) =>
        GoesIn(m, 0.2f, 0.7f, atacante_slot_1_es_bueno_en_tiro_de_2_sin_penetracion_ahora(m),
            Chains.valoracion_defensa_segun_tactica_del_defensor_contra_tiro_de_2_sin_penetracion);

    public static float atacante_slot_1_mete_penetracion_sin_mate_si_no_hay_tapon(CPlayMatch m) =>
        GoesIn(m, 0.5f, 0.9f, atacante_slot_1_es_bueno_en_penetracion_sin_mate_ahora(m),
            Chains.valoracion_defensa_segun_tactica_del_defensor_contra_penetracion);

    /// <summary>
    /// The lower bound stays 0 whatever the energy, so only the upper one falls as the shooter
    /// tires.
    /// </summary>
    public static float mete_tiro_de_3_atacante_slot_1_si_no_hay_tapon(CPlayMatch m) =>
        GoesIn(m, 0, 0.5f, atacante_slot_1_es_bueno_en_tiro_de_3_ahora(m),
            Chains.valoracion_defensa_segun_tactica_del_defensor_contra_tiro_de_3);

    /// <summary>Where the defence watches one man, both the shooter and his marker stand a little better.</summary>
    private static float GoesIn(CPlayMatch m, float lo, float hi, float shooter, int defence)
    {
        // The 0.15 is not scaled by energy, so an exhausted shooter still has a range from 0 to
        // 0.15.
        float energy = m.Attacker1.Energy, watching = factor_probabilidad_hay_tactica_a_quien_defienden(m);
        // Watching adds 0.6 of itself through the shooter and takes 0.4 through the defence, a net
        // 0.2. Without it, energy 0.8, shooter 0.6 and defence 0.5 give 0.56 of the way from 0.16
        // to 0.71, or 0.468.
        return Lerp(lo * energy, hi * energy + 0.15f, 0.6f * (shooter + watching) + 0.4f * (1 - (m.getSwitchesChain(defence) + watching)));
    }

    /// <summary>No defender stands in the way of a dunk that wasn't blocked. May exceed 1.</summary>
    public static float atacante_slot_1_mete_mate_si_no_hay_tapon(CPlayMatch m)
    {
        // At full energy the bounds are 0.8 and 1.1, so a rating of 0.5 with no watching gives
        // 0.95.
        float energy = m.Attacker1.Energy;
        return Lerp(0.8f * energy, 0.95f * energy + 0.15f,
            atacante_slot_1_es_bueno_en_mate_ahora(m) + factor_probabilidad_hay_tactica_a_quien_defienden(m));
    }

    public static float atacante_slot_2_es_bueno_en_asistencia_ahora(CPlayMatch m)
    {
        var a = m.Attacker2;
        var p = a.Player;
        return 0.2f * a.Energy + 0.4f * a.Rated(p.dPase) + 0.1f * a.Rated(p.dVelocidad) + 0.1f * a.Morale + 0.2f * a.Rated(p.dPowerupAsistencia);
    }

    /// <summary>
    /// A passer rated 0.6 gives 0.92 here, 0.65 on a drive and 0.24 on a standing shot, as the
    /// bounds differ by kind of basket.
    /// </summary>
    public static float hay_asistencia_en_mate(CPlayMatch m) => Lerp(0.8f, 1, atacante_slot_2_es_bueno_en_asistencia_ahora(m));

    public static float hay_asistencia_en_tiro_de_2_con_penetracion_sin_mate(CPlayMatch m) =>
        Lerp(0.5f, 0.75f, atacante_slot_2_es_bueno_en_asistencia_ahora(m));

    public static float hay_asistencia_en_tiro_de_2_sin_penetracion(CPlayMatch m) =>
        Lerp(0.15f, 0.3f, atacante_slot_2_es_bueno_en_asistencia_ahora(m));

    /// <summary>Experience and free throws count the same in every place.</summary>
    public static float atacante_slot_1_mete_tiro_libre(CPlayMatch m)
    {
        var a = m.Attacker1;
        var p = a.Player;
        // At full energy the bounds are 0.4 and 1.05; a blend of 0.7 gives 0.855.
        return Lerp(0.4f * a.Energy, 0.9f * a.Energy + 0.15f, 0.1f * m.Corrected(p.dExperiencia) + 0.5f * m.Corrected(p.dTiros1)
            + 0.2f * a.Morale + 0.2f * a.Rated(p.dPowerupTiros1));
    }

    /// <summary>
    /// The stronger the defending side, the fewer of its fouls fall on a shot: an edge of 0.5 gives
    /// 0.5, and 1 gives 0.4.
    /// </summary>
    public static float la_falta_es_en_tiro(CPlayMatch m) => Lerp(0.4f, 0.6f, 1 - calidad_del_equipo_defensor_sobre_el_atacante(m));

    /// <summary>
    /// Even a side set wholly on threes keeps 0.8 here; a chain value of 0.3 gives 0.94.
    /// </summary>
    public static float la_falta_en_tiro_es_de_2(CPlayMatch m) =>
        Lerp(0.8f, 1, 1 - m.getSwitchesChain(Chains.probabilidad_de_tiro_de_3_de_atacante));

    /// <summary>
    /// Scales the unblocked chance, so 0.468 becomes about 0.07, and any change to GoesIn carries
    /// over to fouled shots.
    /// </summary>
    public static float la_falta_en_tiro_de_2_entra(CPlayMatch m) => 0.15f * atacante_slot_1_mete_de_2_sin_penetracion_sin_tapon(m);

    public static float la_falta_en_tiro_de_3_entra(CPlayMatch m) => 0.05f * mete_tiro_de_3_atacante_slot_1_si_no_hay_tapon(m);
}
