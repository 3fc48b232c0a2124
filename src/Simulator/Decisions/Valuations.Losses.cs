/*
 * Works out the chances that an attack ends in a foul, a steal or a bad pass, and rates each of
 * the five as thief, victim, bad passer or rebounder. The formulas blend ratings, energy, places
 * and switch chains with fixed weights, and Lerp often turns the blend into a chance between two
 * bounds. All finds the public methods by reflection, so renaming one changes its key. Formulas
 * that also need a place are internal and get their keys from ByPlace.
 */
using static Benchside.Simulator.Scales;

namespace Benchside.Simulator;

/// <summary>Attacks that end without a clean shot, and who takes the rebound of the others.</summary>
internal static partial class Valuations
{
    /// <summary>What each place of the five, from 1 on, is worth when the ball comes off the ring, and when it is stolen.</summary>
    private static readonly float[] ReboundShares = [0, 0.05f, 0.1f, 0.2f, 0.3f, 0.35f], StealShares = [0, 0.3f, 0.2f, 0.2f, 0.15f, 0.15f];

    /// <summary>
    /// The weights add up to 0.75, so inputs from 0 to 1 give a result from 0.05 to 0.2. Good
    /// marking lowers it.
    /// </summary>
    public static float ataques_con_falta_en_defensa(CPlayMatch m)
    {
        var d = m.Defender1;
        return Lerp(0.05f, 0.25f, 0.2f * m.Corrected(d.Player.dTemperamento) + 0.2f * (1 - d.Rated(d.Player.dMarcaje))
            + 0.35f * m.getSwitchesChain(Chains.agresividad_equipo_defensor));
    }

    /// <summary>Referees are kind to the player for whom a side plays. May be negative.</summary>
    public static float ataques_sin_falta_en_defensa_con_falta_en_ataque(CPlayMatch m)
    {
        var attacker = m.Attacker1.Player;
        var d = m.Defender1;
        // With all three ratings at 0.5 the sum is 0.05 + 0.05 + 0.15 = 0.25, which the -0.25
        // brings to exactly 0.
        return 0.1f * ((attacker.EsJugarPara() ? -0.25f : 0) + 0.1f * m.Corrected(attacker.dTemperamento) + 0.1f * d.Rated(d.Player.dMarcaje)
            + 0.3f * m.getSwitchesChain(Chains.agresividad_equipo_atacante));
    }

    /// <summary>
    /// Chains looks its numbers up by selector name, so a selector renamed on its own leaves -1
    /// here.
    /// </summary>
    public static float velocidad_de_corte_de_la_falta_segun_la_defensa(CPlayMatch m) =>
        0.3f * m.getSwitchesChain(Chains.agresividad_equipo_defensor)
        + 0.7f * m.getSwitchesChain(Chains.cortar_jugada_segun_tipo_de_presion_equipo_defensor);

    public static float probabilidad_de_que_la_falta_en_ataque_sea_personal(CPlayMatch m) =>
        Personal(m, m.Attacker1.Player, Chains.agresividad_equipo_atacante);

    public static float probabilidad_de_que_la_falta_en_defensa_sea_personal(CPlayMatch m) =>
        Personal(m, m.Defender1.Player, Chains.agresividad_equipo_defensor);

    public static float probabilidad_de_que_la_falta_en_ataque_que_no_es_personal_sea_antideportiva(CPlayMatch m) =>
        Unsportsmanlike(m, m.Attacker1.Player, Chains.agresividad_equipo_atacante);

    public static float probabilidad_de_que_la_falta_en_defensa_que_no_es_personal_sea_antideportiva(CPlayMatch m) =>
        Unsportsmanlike(m, m.Defender1.Player, Chains.agresividad_equipo_defensor);

    /// <summary>
    /// Temperament 0.8 and aggressiveness 0.6 give 0.5 * 0.2 + 0.5 * 0.4 = 0.3, hence 0.927. Hotter
    /// players and sides come closer to 0.9.
    /// </summary>
    private static float Personal(CPlayMatch m, clsJugador player, int aggressiveness) =>
        Lerp(0.9f, 0.99f, 0.5f * (1 - m.Corrected(player.dTemperamento)) + 0.5f * (1 - m.getSwitchesChain(aggressiveness)));

    /// <summary>
    /// Applies only to what Personal has left over, and leans on temperament more than on the
    /// side's aggressiveness.
    /// </summary>
    private static float Unsportsmanlike(CPlayMatch m, clsJugador player, int aggressiveness) =>
        Lerp(0.5f, 0.7f, 0.7f * (1 - m.Corrected(player.dTemperamento)) + 0.3f * (1 - m.getSwitchesChain(aggressiveness)));

    public static float robos_o_malos_pases_si_no_hay_falta(CPlayMatch m) => Lerp(0.05f, 0.4f,
        0.2f * m.getSwitchesChain(Chains.agresividad_equipo_defensor)
        + 0.3f * m.getSwitchesChain(Chains.cortar_jugada_segun_tipo_de_presion_equipo_defensor)
        + 0.5f * calidad_del_equipo_defensor_sobre_el_atacante(m));

    /// <summary>
    /// Each average is corrected before the subtraction. A lead of 0.1 for the defenders is half of
    /// the 0.2 span and gives 0.7.
    /// </summary>
    public static float robos_sobre_malos_pases(CPlayMatch m) => Lerp(0.6f, 0.8f, Rescale(
        m.Corrected(m.m_defenderTeam.nEquipoPartido.nQuinteto.GetMediaRecuperacionesInscritos())
        - m.Corrected(m.m_attackerTeam.nEquipoPartido.nQuinteto.GetMediaDriblingInscritos()), 0, 0.2f));

    public static float calidad_en_rebotes_del_equipo_defensor_sobre_el_atacante(CPlayMatch m) => Compare(
        m.Corrected(m.m_defenderTeam.nEquipoPartido.nQuinteto.GetMediaRebotes()),
        m.Corrected(m.m_attackerTeam.nEquipoPartido.nQuinteto.GetMediaRebotes()));

    /// <summary>
    /// The comparison is made from the defenders' side, so it is turned round here: 0.5 gives 0.3.
    /// </summary>
    public static float gana_rebote_equipo_atacante(CPlayMatch m) =>
        Lerp(0.15f, 0.45f, 1 - calidad_en_rebotes_del_equipo_defensor_sobre_el_atacante(m));

    // One of five keys each: who steals, who is robbed, who passes badly, who catches the rebound.

    internal static float Steals(CPlayMatch m, CEnums.enPosicion place)
    {
        var d = m.Defender(place);
        var p = d.Player;
        // The place is used directly as an index, which is why the share tables carry an unused 0
        // in front. It adds at most 0.2 * 0.3 = 0.06.
        return 0.3f * d.Rated(p.dRecuperaciones) + 0.2f * StealShares[(int)place] + 0.2f * d.Energy + 0.1f * d.Rated(p.dLucha)
            + 0.2f * d.Rated(p.dPowerupRobo);
    }

    internal static float IsRobbed(CPlayMatch m, CEnums.enPosicion place)
    {
        var a = m.Attacker(place);
        var p = a.Player;
        // Ratings and energy are taken from 1, so weakness raises the result, while the place
        // share counts as it stands.
        return 0.2f * (1 - a.Energy) + 0.3f * StealShares[(int)place] + 0.2f * (1 - a.Rated(p.dDribling)) + 0.2f * (1 - a.Rated(p.GetMedia()))
            + 0.1f * (1 - a.Rated(p.dPowerupDribling));
    }

    internal static float PassesBadly(CPlayMatch m, CEnums.enPosicion place)
    {
        var a = m.Attacker(place);
        var p = a.Player;
        return 0.2f * (1 - a.Energy) + 0.3f * (1 - a.Rated(p.dPase)) + 0.3f * (1 - a.Rated(p.GetMedia())) + 0.2f * (1 - a.Morale);
    }

    internal static float AttackerCatches(CPlayMatch m, CEnums.enPosicion place) => Catches(m.Attacker(place), place);

    internal static float DefenderCatches(CPlayMatch m, CEnums.enPosicion place) => Catches(m.Defender(place), place);

    /// <summary>
    /// Both sides share this formula, so their ratings are comparable. A scaled skill of 0.5 in
    /// place 5 brings 0.2 + 0.105 before energy, jump and fight are added.
    /// </summary>
    private static float Catches(InPlace x, CEnums.enPosicion place) =>
        0.4f * ReboundSkill(x) + 0.3f * ReboundShares[(int)place] + 0.2f * x.Energy + 0.05f * x.Rated(x.Player.dSalto)
        + 0.05f * x.Rated(x.Player.dLucha);

    /// <summary>Only what lies above 0.8 makes a rebounder.</summary>
    private static float ReboundSkill(InPlace x) => Rescale(x.Rated(x.Player.dRebotes), 0.8f, 1);

    /// <summary>
    /// The wrapped methods must not become public: All would pick them up for returning float, and
    /// binding their two parameters to a one-parameter delegate would throw.
    /// </summary>
    private static IEnumerable<KeyValuePair<string, Func<CPlayMatch, float>>> ByPlace()
    {
        for (var place = CEnums.enPosicion.enPosBase; place <= CEnums.enPosicion.enPosPivot; place++)
        {
            // The lambdas run after the loop has moved on, and a for loop has a single variable.
            // Without this copy they would all see the place after the last.
            var p = place;
            string word = PlaceWords.Of(p);
            yield return new("probabilidad_de_robar_defensor_" + word, m => Steals(m, p));
            yield return new("probabilidad_de_ser_robado_atacante_" + word, m => IsRobbed(m, p));
            yield return new("probabilidad_de_ser_el_que_pasa_mal_atacante_" + word, m => PassesBadly(m, p));
            yield return new("probabilidad_de_coger_rebote_defensor_" + word, m => DefenderCatches(m, p));
            yield return new("probabilidad_de_coger_rebote_atacante_" + word, m => AttackerCatches(m, p));
            yield return new(word + "_defensor_rebote_escalado", m => ReboundSkill(m.Defender(p)));
            yield return new(word + "_atacante_rebote_escalado", m => ReboundSkill(m.Attacker(p)));
            yield return new($"valoracion_de_jugador_a_consultar_como_{word}_ahora", m => ValueAs(m, p));
        }
    }
}
