/*
 * Builds the one list that tells, for each named switch, how a match chooses its case. Build
 * gathers the plain selectors from Draws, Attack and Coach and then adds copies for the plays of
 * the playbook. TProbability turns each entry into a "~" key and passes its position in the list
 * to getSwitchesChain, so the order of the list is the numbering of the switches. The helpers
 * Named, Below, Shares and Weighted make the choosing functions, which take all they need from the
 * match they are given. That lets all matches share the list, while the random numbers stay with
 * each match.
 */
namespace Benchside.Simulator;

/// <summary>Chooses the case of the switch of its name; the rule files can't change how.</summary>
/// <param name="Cases">How many cases the switch must have, skipped ones included.</param>
internal sealed record Selector(string Name, int Cases, Func<CPlayMatch, int> Choose);

/// <summary>
/// All selectors. One that draws does so once, before it evaluates anything: the order of draws belongs to the match.
/// </summary>
internal static partial class Selectors
{
    /// <summary>Plays of the playbook decide as their plain attacks do; only their switches differ.</summary>
    private static readonly string[] TwoPointPlays = ["_pickandroll", "_isolation", "_postuplow", "_postuphigh"],
        ThreePointPlays = ["_pickandroll", "_isolation", "_postuphigh"];

    /// <summary>
    /// Must stay below TwoPointPlays and ThreePointPlays. Static initialisers of a class run in the
    /// order of the text, and Build reads both arrays through Plays; placed above them, it would
    /// find null there and the class would fail to load.
    /// </summary>
    public static List<Selector> All { get; } = Build();

    /// <summary>
    /// Runs once, when the class is initialised. The collection expressions enumerate the lazy
    /// sequences here, so later readers of All see finished lists and no iterator runs again.
    /// </summary>
    private static List<Selector> Build()
    {
        // The plain selectors come first and the copies after them, so a new play only lengthens
        // the tail and leaves the numbers of the plain ones alone. A new plain row, however, moves
        // everything that follows it. A copy differs from its model in the name alone and shares
        // the case count and the function: "penetra_ahora" also yields
        // "penetra_ahora_pickandroll", "penetra_ahora_isolation", "penetra_ahora_postuplow" and
        // "penetra_ahora_postuphigh", in that order.
        List<Selector> plain = [.. Draws(), .. Attack(), .. Coach()];
        return [.. plain, .. plain.SelectMany(selector => Plays(selector.Name).Select(play => selector with { Name = selector.Name + play }))];
    }

    /// <summary>
    /// Gives the suffixes for which a plain selector is copied. The match is by the whole name,
    /// letter for letter, so a selector that is renamed in its row but not here loses its copies
    /// without any error. Names that aren't listed, among them those of the short attacks with
    /// "corto", get an empty array and therefore no copies. Three-point shots have one play fewer,
    /// as "_postuplow" exists for two-point attacks only. The result is read by Build alone, while
    /// the list is made.
    /// </summary>
    private static string[] Plays(string name) => name switch
    {
        "tira_de_3_ahora" or "tira_de_3_ahora_con_slots_buscados" or "ataque_tiro_de_3_ahora_segun_tiempo_que_queda"
            or "ataque_auto_ajustable_tiro_de_3" or "ataque_auto_ajustable_tiro_de_3_sin_tapon"
            or "ataque_normal_slot_1_tira_de_3" or "ataque_normal_slot_1_tira_de_3_sin_tapon" => ThreePointPlays,
        "tira_de_2_ahora" or "tira_de_2_ahora_con_slots_buscados" or "ataque_tiro_de_2_ahora_sin_penetracion_segun_tiempo_que_queda"
            or "ataque_auto_ajustable_tiro_de_2_sin_penetracion" or "ataque_auto_ajustable_slot_1_tira_de_2_sin_penetracion_sin_tapon"
            or "ataque_normal_slot_1_tira_de_2_sin_penetracion" or "ataque_normal_slot_1_tira_de_2_sin_penetracion_sin_tapon"
            or "ataque_normal_slot_1_entra_de_2_sin_penetracion"
            or "penetra_ahora" or "penetra_ahora_con_slots_buscados" or "ataque_penetracion_ahora_segun_tiempo_que_queda"
            or "ataque_auto_ajustable_tiro_de_2_con_penetracion" or "ataque_auto_ajustable_mate" or "ataque_auto_ajustable_mate_sin_tapon"
            or "ataque_auto_ajustable_tiro_de_2_con_penetracion_sin_mate" or "ataque_auto_ajustable_tiro_de_2_con_penetracion_sin_mate_sin_tapon"
            or "ataque_normal_slot_1_hace_penetracion" or "ataque_normal_slot_1_hace_mate" or "ataque_normal_slot_1_hace_mate_sin_tapon"
            or "ataque_normal_slot_1_entra_mate" or "ataque_normal_slot_1_penetracion_sin_mate"
            or "ataque_normal_slot_1_penetracion_sin_mate_sin_tapon" or "ataque_normal_slot_1_penetracion_sin_mate_entra" => TwoPointPlays,
        _ => [],
    };

    /// <summary>
    /// Makes one selector for each name, all with the same function and case count. The function
    /// has to return a number from 0 to cases - 1, since that is the case the switch will take.
    /// Names that share a row still choose separately: each switch calls the function anew, so a
    /// row that draws does so again for each.
    /// </summary>
    private static IEnumerable<Selector> Named(int cases, Func<CPlayMatch, int> choose, params string[] names) =>
        names.Select(name => new Selector(name, cases, choose));

    /// <summary>Case 0 when the draw lies below the valuation, else case 1.</summary>
    private static IEnumerable<Selector> Below(Func<CPlayMatch, float> valuation, params string[] names) =>
        Named(2, m => m.Draw() < valuation(m) ? 0 : 1, names);

    /// <summary>The first case whose threshold the draw lies below, or the case after the last.</summary>
    private static IEnumerable<Selector> Shares(float[] thresholds, params string[] names) => Named(thresholds.Length + 1, m =>
    {
        // One draw is held against all thresholds, which are therefore running totals and not
        // single shares. [0.33, 0.66] gives three cases of about a third each if draws spread
        // evenly from 0 to 1: 0.2 gives case 0, 0.5 gives case 1 and 0.7 gives case 2.
        float draw = m.Draw();
        int choice = 0;
        // A draw equal to a threshold goes on to the next case. Thresholds need not rise: a zero
        // is passed by any draw that isn't negative. With [0.9, 0.92, 0, 0, 0] a draw of 0.91
        // stops at case 1, and one of 0.95 runs through the zeros to case 5.
        while (choice < thresholds.Length && !(draw < thresholds[choice]))
            choice++;
        // At most thresholds.Length, which is the last of the Length + 1 cases announced above; a
        // single threshold thus makes a switch of two cases.
        return choice;
    }, names);

    /// <summary>One of the five places, each as likely as its weight says.</summary>
    private static IEnumerable<Selector> Weighted(string name, Func<CPlayMatch, CEnums.enPosicion, float> weight) => Named(5, m =>
    {
        // The draw stands first because a weight may itself ask the match for something that
        // draws; taken later, it would be another number of the sequence. The variable sum
        // collects the raw weights, total the shares passed so far.
        float draw = m.Draw(), sum = 0, total = 0;
        Span<float> weights = stackalloc float[5];
        // All five weights must be known before the first comparison, since each is divided by
        // their sum. They needn't add up to 1, but they must not be negative, or the running total
        // could fall.
        for (int i = 0; i < weights.Length; i++)
            sum += weights[i] = weight(m, CEnums.enPosicion.enPosBase + i);
        // Walks along the running total of the shares. With weights 2, 1, 1, 0, 0 the sum is 4 and
        // the totals are 0.5, 0.75, 1 and 1, so a draw of 0.6 passes the first place and returns
        // 1. A place of weight 0 adds nothing to the total and is passed over.
        for (int i = 0; i < 4; i++)
            if (draw < (total += weights[i] / sum))
                return i;
        // The fifth place takes what is left without a comparison, so a total that rounding keeps
        // just under 1 can't leave a draw without a place. If all weights are 0, the shares are
        // NaN, each comparison fails and the result is this place as well.
        return 4;
    }, name);

    /// <summary>The cases of a place in their order; everything but the first four is the last.</summary>
    private static int Place(CEnums.enPosicion place) => place is >= CEnums.enPosicion.enPosBase and <= CEnums.enPosicion.enPosAlaPivot ? (int)place - 1 : 4;

    /// <summary>
    /// Most rows pair one valuation with the switches of the self-adjusting, short and normal
    /// attack, so that a changed valuation acts on all of them alike. In a Below row case 0 is that
    /// the event happens, and the order of the two cases in the rule files has to agree. The Named
    /// rows take a fixed case and use no random number; turning one into a draw would shift all
    /// later draws of the match. Rows may be regrouped only with care, as their order numbers the
    /// switches.
    /// </summary>
    private static IEnumerable<Selector> Draws() =>
    [
        .. Below(Valuations.gana_saque_inicial_el_equipo_local, "saque_de_centro_inicio_de_partido", "saque_de_centro_prorroga"),
        .. Below(Valuations.atacante_slot_1_tira_de_3,
            "ataque_auto_ajustable_no_importante_sin_falta", "ataque_corto_tira_slot_1", "ataque_normal_tira_slot_1"),
        .. Below(Valuations.atacante_slot_1_hace_penetracion,
            "ataque_auto_ajustable_tiro_de_2", "ataque_corto_slot_1_tira_de_2", "ataque_normal_slot_1_tira_de_2"),
        .. Below(Valuations.defensor_slot_1_hace_tapon_a_atacante_slot_1_en_tiro_de_2_sin_penetracion,
            "ataque_auto_ajustable_tiro_de_2_sin_penetracion", "ataque_corto_slot_1_tira_de_2_sin_penetracion",
            "ataque_normal_slot_1_tira_de_2_sin_penetracion"),
        .. Below(Valuations.atacante_slot_1_mete_de_2_sin_penetracion_sin_tapon,
            "ataque_auto_ajustable_slot_1_tira_de_2_sin_penetracion_sin_tapon", "ataque_corto_slot_1_tira_de_2_sin_penetracion_sin_tapon",
            "ataque_normal_slot_1_tira_de_2_sin_penetracion_sin_tapon"),
        .. Below(Valuations.defensor_slot_1_hace_tapon_a_atacante_slot_1_en_penetracion_sin_mate,
            "ataque_auto_ajustable_tiro_de_2_con_penetracion_sin_mate", "ataque_corto_slot_1_penetracion_sin_mate",
            "ataque_normal_slot_1_penetracion_sin_mate"),
        .. Below(Valuations.atacante_slot_1_mete_penetracion_sin_mate_si_no_hay_tapon,
            "ataque_auto_ajustable_tiro_de_2_con_penetracion_sin_mate_sin_tapon", "ataque_corto_slot_1_penetracion_sin_mate_sin_tapon",
            "ataque_normal_slot_1_penetracion_sin_mate_sin_tapon"),
        .. Below(Valuations.defensor_slot_1_hace_tapon_a_atacante_slot_1_en_mate,
            "ataque_auto_ajustable_mate", "ataque_corto_slot_1_hace_mate", "ataque_normal_slot_1_hace_mate"),
        .. Below(Valuations.atacante_slot_1_mete_mate_si_no_hay_tapon,
            "ataque_auto_ajustable_mate_sin_tapon", "ataque_corto_slot_1_hace_mate_sin_tapon", "ataque_normal_slot_1_hace_mate_sin_tapon"),
        .. Below(Valuations.defensor_slot_1_hace_tapon_a_atacante_slot_1_en_tiro_de_3,
            "ataque_auto_ajustable_tiro_de_3", "ataque_corto_slot_1_tira_de_3", "ataque_normal_slot_1_tira_de_3"),
        .. Below(Valuations.mete_tiro_de_3_atacante_slot_1_si_no_hay_tapon,
            "ataque_auto_ajustable_tiro_de_3_sin_tapon", "ataque_corto_slot_1_tira_de_3_sin_tapon", "ataque_normal_slot_1_tira_de_3_sin_tapon"),
        .. Below(Valuations.ataques_con_falta_en_defensa,
            "ataque_corto_con_jugadores_buscados", "ataque_normal_con_jugadores_buscados",
            "tira_de_2_ahora_con_slots_buscados", "tira_de_2_ahora_corto_con_slots_buscados", "tira_de_3_ahora_con_slots_buscados",
            "tira_de_3_ahora_corto_con_slots_buscados", "penetra_ahora_con_slots_buscados", "penetra_ahora_corto_con_slots_buscados"),
        .. Below(Valuations.ataques_sin_falta_en_defensa_con_falta_en_ataque, "ataque_corto_sin_falta_en_defensa", "ataque_normal_sin_falta_en_defensa"),
        .. Below(Valuations.robos_o_malos_pases_si_no_hay_falta, "ataque_corto_sin_falta", "ataque_normal_sin_falta"),
        .. Below(Valuations.hay_asistencia_en_mate, "ataque_corto_slot_1_entra_mate", "ataque_normal_slot_1_entra_mate"),
        .. Below(Valuations.hay_asistencia_en_tiro_de_2_con_penetracion_sin_mate,
            "ataque_corto_slot_1_penetracion_sin_mate_entra", "ataque_normal_slot_1_penetracion_sin_mate_entra"),
        .. Below(Valuations.hay_asistencia_en_tiro_de_2_sin_penetracion,
            "ataque_corto_slot_1_entra_de_2_sin_penetracion", "ataque_normal_slot_1_entra_de_2_sin_penetracion"),
        .. Below(Valuations.robos_sobre_malos_pases, "ataque_corto_sin_falta_pero_no_tiran", "ataque_normal_sin_falta_pero_no_tiran"),
        .. Below(Valuations.probabilidad_de_que_la_falta_en_ataque_sea_personal, "ataque_corto_con_falta_en_ataque", "ataque_normal_con_falta_en_ataque"),
        .. Below(Valuations.probabilidad_de_que_la_falta_en_ataque_que_no_es_personal_sea_antideportiva,
            "falta_en_ataque_corto_no_es_personal", "falta_en_ataque_normal_no_es_personal"),
        .. Below(Valuations.probabilidad_de_que_la_falta_en_defensa_sea_personal,
            "falta_en_defensa_lenta", "falta_en_defensa_media", "falta_en_defensa_rapida", "haz_falta_defensiva_ahora_con_slots_buscados"),
        .. Below(Valuations.probabilidad_de_que_la_falta_en_defensa_que_no_es_personal_sea_antideportiva,
            "falta_en_defensa_lenta_no_es_personal", "falta_en_defensa_media_no_es_personal", "falta_en_defensa_rapida_no_es_personal",
            "haz_falta_defensiva_no_personal_ahora"),
        .. Below(Valuations.la_falta_es_en_tiro,
            "falta_personal_en_defensa_lenta", "falta_personal_en_defensa_media", "falta_personal_en_defensa_rapida"),
        .. Below(Valuations.la_falta_en_tiro_es_de_2, "falta_personal_en_defensa_lenta_es_en_tiro", "falta_personal_en_defensa_media_es_en_tiro",
            "falta_personal_en_defensa_rapida_es_en_tiro"),
        .. Below(Valuations.la_falta_en_tiro_de_2_entra, "falta_personal_en_defensa_lenta_en_tiro_de_2",
            "falta_personal_en_defensa_media_en_tiro_de_2", "falta_personal_en_defensa_rapida_en_tiro_de_2"),
        .. Below(Valuations.la_falta_en_tiro_de_3_entra, "falta_personal_en_defensa_lenta_en_tiro_de_3",
            "falta_personal_en_defensa_media_en_tiro_de_3", "falta_personal_en_defensa_rapida_en_tiro_de_3"),
        .. Below(Valuations.gana_rebote_equipo_atacante, "rebote_de_tapon", "rebote_de_fuera"),
        .. Below(Valuations.atacante_slot_1_mete_tiro_libre, "tira_ultimo_tiro_libre_con_banda", "tira_no_ultimo_tiro_libre_con_banda",
            "tira_ultimo_tiro_libre_sin_banda", "tira_no_ultimo_tiro_libre_sin_banda"),
        .. Below(m => m.getSwitchesChain(Chains.atacante_slot_1_hace_mate_si_penetracion), "ataque_auto_ajustable_tiro_de_2_con_penetracion",
            "ataque_corto_slot_1_hace_penetracion", "ataque_normal_slot_1_hace_penetracion"),

        .. Named(1, _ => 0, "ataque_en_menos_de_24s", "ataque_corto", "ataque_corto_con_robo", "ataque_corto_con_mal_pase_que_va_fuera",
            "ataque_normal", "ataque_normal_con_robo", "ataque_normal_con_mal_pase_que_va_fuera", "fin_de_cuarto", "fin_de_posesion",
            "tira_de_2_ahora", "tira_de_2_ahora_corto", "tira_de_3_ahora", "tira_de_3_ahora_corto", "penetra_ahora", "penetra_ahora_corto",
            "haz_falta_defensiva_ahora", "mirar_si_cambiar_emparejamientos"),
        .. Named(2, _ => 1, "cambiar_velocidad_a_lenta_si_fiba_o_normal_si_nba", "cambiar_velocidad_a_normal_si_fiba_o_rapida_si_nba"),

        .. Shares([0.1f], "ataque_auto_ajustable_no_importante"),
        .. Shares([0.25f], "busca_jugador_atacante_que_tira_juegan_para_uno"),
        .. Shares([0.5f], "ataque_despues_de_rebote_de_fuera_en_ataque_no_final_de_cuarto", "busca_jugador_atacante_que_tira_de_los_interiores",
            "cambiar_velocidad_a_una_aleatoria_entre_lenta_y_rapida", "cambiar_velocidad_a_una_aleatoria_entre_normal_y_lenta",
            "cambiar_velocidad_a_una_aleatoria_entre_normal_y_rapida"),
        .. Shares([0.7f], "ataque_despues_de_un_robo_no_final_de_cuarto"),
        .. Shares([0.75f], "busca_jugador_atacante_que_al_que_le_roban_defensores_defienden_individualmente"),
        .. Shares([0.33f, 0.66f], "busca_jugador_atacante_que_tira_de_los_exteriores", "tactica_zonal_aleatoria_no_3_2"),
        .. Shares([0.6f, 0.8f], "busca_jugador_defensor_tiran_con_penetracion_defensa_individual"),
        // Cases 2 to 4 are never taken.
        .. Shares([0.9f, 0.92f, 0, 0, 0], "busca_jugador_defensor_tiran_sin_penetracion_defensa_individual"),
        .. Shares([0.4f, 0.8f, 0.9f], "busca_jugador_atacante_que_hace_una_posible_asistencia_si_el_que_tira_es_el_base"),
        .. Shares([0.6f, 0.85f, 0.95f], "busca_jugador_atacante_que_hace_una_posible_asistencia_si_el_que_tira_es_el_escolta",
            "busca_jugador_atacante_que_hace_una_posible_asistencia_si_el_que_tira_es_el_alero"),
        .. Shares([0.6f, 0.75f, 0.85f], "busca_jugador_atacante_que_hace_una_posible_asistencia_si_el_que_tira_es_el_ala_pivot",
            "busca_jugador_atacante_que_hace_una_posible_asistencia_si_el_que_tira_es_el_pivot"),
        .. Shares([0.35f, 0.7f, 0.8f, 0.9f], "busca_jugador_defensor_tiran_con_penetracion_defensa_zonal"),
        .. Shares([0.3f, 0.6f, 0.9f, 0.95f], "busca_jugador_defensor_tiran_sin_penetracion_defensa_zonal"),

        .. Weighted("busca_defensor_que_coge_rebote", Valuations.DefenderCatches),
        .. Weighted("busca_atacante_que_coge_rebote", Valuations.AttackerCatches),
        .. Weighted("busca_jugador_defensor_que_roba", Valuations.Steals),
        .. Weighted("busca_jugador_atacante_que_al_que_roban_segun_calidad_contra_los_robos_y_posicion", Valuations.IsRobbed),
        .. Weighted("busca_jugador_atacante_que_pasa_mal_y_va_fuera", Valuations.PassesBadly),
    ];
}
