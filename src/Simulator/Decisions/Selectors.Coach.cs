/*
 * Turns the score, clock, fouls and line-up of a match into case numbers for the coach's switches.
 * Coach pairs names with small functions, Markings adds two for each place on court, and Build
 * joins them to the other plain selectors. Nothing is evaluated while the list is built: a
 * function runs when a match asks for its switch. By then QueryTeam must be set, and QueryPlayer
 * too for the row on blocked shots.
 */
namespace Benchside.Simulator;

/// <summary>What a coach decides for the query team: time-outs, tempo, aggressiveness, defence, for whom to play.</summary>
internal static partial class Selectors
{
    /// <summary>
    /// Five minutes. The comparisons are strict, so at exactly 300 seconds the aggressiveness and
    /// tempo rows still choose case 1, while the row for the defence in the second half already
    /// counts it as the final stretch.
    /// </summary>
    private const float LastMinutesSeconds = 300;

    /// <summary>
    /// The lead with its sign turned: 7 points down gives 7, level gives 0, and 4 points up gives
    /// -4.
    /// </summary>
    private static int Behind(CPlayMatch m) => -m.getAdvantageOfTeam(m.QueryTeam);

    /// <summary>
    /// The limit itself counts as behind. With 5, a deficit of 5 gives case 0 and one of 4 gives
    /// case 1; with 0, a level score gives case 0 too.
    /// </summary>
    private static IEnumerable<Selector> BehindBy(int points, params string[] names) => Named(2, m => Behind(m) >= points ? 0 : 1, names);

    /// <summary>
    /// Switch arms are tried from the top, so ranges must stay in rising order: for the tactics row
    /// a lead of 7 gives case 0, a level score 1, a deficit of 5 gives 2 and one of 6 gives 3. The
    /// minus in "-Behind(m) switch" binds first, so that row tests the lead. Some rows skip cases,
    /// such as 0 or 4 out of five, yet must state the full count.
    /// </summary>
    private static IEnumerable<Selector> Coach() =>
    [
        .. Named(2, m => m.PendingDeadTimes(m.QueryTeam) < 1 ? 1 : 0, "pedir_tiempo_muerto"),
        .. Named(4, m => m.Quarter is >= 1 and <= 3 ? m.Quarter - 1 : 3, "pedir_tiempo_muerto_si_que_quedan"),
        .. Named(4, m => m.m_currentQuarterSeconds switch { < LastPossessionSeconds => 0, < 60 => 1, < LastMinutesSeconds => 2, _ => 3 },
            "pedir_tiempo_muerto_en_cuarto_4_o_mas"),
        .. BehindBy(0, "pedir_tiempo_muerto_si_pierde_o_empata"),
        .. BehindBy(5, "pedir_tiempo_muerto_si_pierde_de_5_o_mas"),
        .. BehindBy(6, "pedir_tiempo_muerto_si_pierde_de_6_o_mas"),
        .. BehindBy(10, "pedir_tiempo_muerto_si_pierde_de_10_o_mas"),
        .. BehindBy(12, "pedir_tiempo_muerto_si_pierde_de_12_o_mas"),
        .. Named(3, m => Behind(m) switch { > 3 => 0, < -3 => 1, _ => 2 }, "pedir_tiempo_muerto_si_diferencia_de_puntos_es_mas_menos_3"),

        .. Named(4, m => Behind(m) switch { < -6 => 0, < 1 => 1, < 6 => 2, _ => 3 }, "cambiar_tacticas_equipo_no_de_usuario"),
        .. Named(2, m => Parameters.LeadOfBest(m) > 4 ? 0 : 1, "mirar_si_cambiar_jugar_para"),
        .. Named(5, m => Place(Parameters.Best(m).Place), "jugar_para_el_mejor"),

        .. Named(2, m => m.m_currentQuarterSeconds < LastMinutesSeconds ? 0 : 1, "mirar_si_cambiar_agresividad", "mirar_si_cambiar_velocidad_ultimo_cuarto"),
        .. Named(2, m => m.Quarter < 4 ? 1 : 0, "mirar_si_cambiar_agresividad_quedan_menos_de_5_minutos"),
        .. Named(2, m => m.PeriodFouls(m.QueryTeam) > 1 ? 1 : 0, "mirar_si_cambiar_agresividad_quedan_menos_de_5_minutos_y_no_ultimo_cuarto"),
        .. BehindBy(5, "mirar_si_cambiar_agresividad_quedan_menos_de_5_minutos_y_posiblemente_ultimo_cuarto"),
        .. Named(2, m => m.PeriodFouls(m.QueryTeam) < 8 ? 1 : 0, "bajar_agresividad_si_muchas_faltas"),
        .. Named(3, m => (int)m.QueryTeam.nNivelAgresividad - 1, "sube_agresividad_1_grado", "baja_agresividad_1_grado"),

        .. Named(2, m => IsZone(m.QueryTeam), "mirar_si_cambiar_emparejamientos_si_defensa_individual"),
        .. Markings(),

        .. Named(2, m => m.Quarter > 3 ? 1 : 0, "mirar_si_cambiar_velocidad"),
        .. BehindBy(6, "mirar_si_cambiar_velocidad_faltan_mas_de_5_minutos"),
        .. Named(3, m => -Behind(m) switch { < 1 => 0, < 5 => 1, _ => 2 }, "mirar_si_cambiar_velocidad_faltan_menos_de_5_minutos"),
        .. Named(3, m => (int)m.QueryTeam.nTacticaOfensiva, "cambiar_velocidad_a_una_diferente_aleatoria"),
        .. Named(5, m => Valuations.media_valoracion_exterior_del_quinteto_de_query_team(m)
                - Valuations.media_valoracion_interior_del_quinteto_de_query_team(m) < -0.1f ? 0 : 4,
            "mirar_si_cambiar_juego_exterior_interior"),

        .. Named(2, m => m.Quarter > 2 ? 1 : 0, "mirar_si_cambiar_defensa_y_emparejamientos"),
        .. BehindBy(9, "mirar_si_cambiar_defensa_y_emparejamientos_primera_parte", "mirar_si_cambiar_defensa_y_emparejamientos_segunda_parte_no_final"),
        .. Named(2, m => IsZone(m.QueryTeam), "cambia_defensa_y_emparejamientos_en_primera_parte_pierde_de_mas_de_8",
            "cambia_defensa_y_emparejamientos_en_segunda_parte_no_final_pierde_de_mas_de_8"),
        .. Named(2, m => Parameters.Threes(m, m.getOtherTeam(m.QueryTeam)) > 4 ? 1 : 0,
            "cambia_defensa_y_emparejamientos_en_primera_parte_pierde_de_mas_de_8_defensa_individual"),
        .. Named(2, m => Parameters.Threes(m, m.getOtherTeam(m.QueryTeam)) > 7 ? 1 : 0,
            "cambia_defensa_y_emparejamientos_en_segunda_parte_no_final_pierde_de_mas_de_8_defensa_individual"),
        .. Named(2, m => m.m_currentQuarterSeconds > LastMinutesSeconds ? 0 : 1, "mirar_si_cambiar_defensa_y_emparejamientos_segunda_parte"),
        .. Named(4, m => Behind(m) > 10 ? 0 : 3, "mirar_si_cambiar_defensa_y_emparejamientos_segunda_parte_final"),

        .. Named(2, m => Valuations.porcentaje_de_tapones_que_recibe_query_player_sobre_100(m)
                < Parameters.MissedShots(m.QueryPlayer.GetEstadistica()) ? 0 : 1,
            "porcentaje_de_tapones_que_recibe_query_player_sobre_100_acotado_a_sus_fallos"),
    ];

    /// <summary>Whether a rival scores too much, and which of the own five would be the best against him.</summary>
    private static IEnumerable<Selector> Markings()
    {
        // Relies on the places from enPosBase to enPosPivot being consecutive enum values.
        for (var place = CEnums.enPosicion.enPosBase; place <= CEnums.enPosicion.enPosPivot; place++)
        {
            // The functions run long after the loop has ended, and a for loop has one variable for
            // all rounds. Without this copy they would all see the value after enPosPivot.
            var p = place;
            string word = PlaceWords.Of(p);
            // Exactly 10 points a period is not yet too much and gives case 1.
            yield return new($"mirar_si_cambiar_emparejamiento_sobre_el_{word}_contrario", 2,
                m => Parameters.RivalPointsPerPeriod(m, p) > 10 ? 0 : 1);
            // Here p is the rival's place, whereas the case is the place of the own player found
            // for him.
            yield return new($"emparejar_mejor_defensa_sobre_{word}_contrario", 5, m => Place(Parameters.Best(m, p).Place));
        }
    }
}
