using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>An attack's decisions that follow from the state of the match.</summary>
internal static partial class Selectors
{
    private const float LastPossessionSeconds = 24;

    private static IEnumerable<Selector> Attack() =>
    [
        .. Named(2, m => m.Quarter < 6 ? 1 : 0, "switch_de_prueba"),
        .. Named(5, m => m.Quarter is >= 1 and <= 4 ? m.Quarter - 1 : 4, "saque_inicial"),
        .. Named(2, m => m.m_winnerOfFirstJump == ETeams.LOCAL ? 0 : 1, "saca_equipo_ganador_de_saque", "saca_equipo_perdedor_de_saque"),
        .. Named(2, m => m.Quarter > 3 ? 1 : 0, "ataque_en_menos_de_24s_con_jugadores_buscados"),
        .. Named(2, m => m.m_currentQuarterSeconds < LastPossessionSeconds ? 0 : 1, "ataque_velocidad_segun_tiempo",
            "ataque_despues_de_rebote_de_fuera_en_ataque", "ataque_despues_de_un_robo",
            "ataque_tiro_de_2_ahora_sin_penetracion_segun_tiempo_que_queda", "ataque_tiro_de_3_ahora_segun_tiempo_que_queda",
            "ataque_penetracion_ahora_segun_tiempo_que_queda"),

        .. Named(5, m => m.getAdvantageOfTeam(m.m_attackerTeam) switch { > 4 => 0, > 0 => 1, > -3 => 2, -3 => 3, _ => 4 },
            "ataque_auto_ajustable_ultimo_cuarto"),
        .. Named(2, m => m.BelongsToUser(m.m_defenderTeam) ? 0 : 1, "ataque_auto_ajustable_atacante_gana_de_hasta_4_puntos"),
        .. Named(2, m => m.PeriodFouls(m.m_defenderTeam) >= m.INPUT_MATCH.m_numberOfFaultsForBonus ? 1 : 0,
            "ataque_auto_ajustable_con_falta_ahora_segun_bonus", "falta_personal_en_defensa_lenta_no_es_en_tiro",
            "falta_personal_en_defensa_media_no_es_en_tiro", "falta_personal_en_defensa_rapida_no_es_en_tiro", "haz_falta_defensiva_personal_ahora"),
        .. Named(2, m => m.m_attackValues.remainingFreeThrows > 1 ? 1 : 0, "tiros_libres_con_banda", "tiros_libres_sin_banda"),

        .. Named(2, m => IsZone(m.m_defenderTeam), "busca_jugador_defensor_tiran_con_penetracion", "busca_jugador_defensor_tiran_sin_penetracion",
            "probabilidad_de_tiro_de_3_de_atacante", "cortar_jugada_segun_tipo_de_presion_equipo_defensor",
            "valoracion_defensa_segun_tactica_del_defensor", "valoracion_defensa_segun_tactica_del_defensor_contra_tiro_de_3",
            "valoracion_defensa_segun_tactica_del_defensor_contra_penetracion",
            "valoracion_defensa_segun_tactica_del_defensor_contra_tiro_de_2_sin_penetracion", "busca_jugador_atacante_que_al_que_le_roban"),
        .. Named(4, m => m.m_defenderTeam.nDefensaZonal is var zone and <= enDefensaZonal.enDZ32 ? (int)zone : 3,
            "probabilidad_de_tiro_de_3_defensa_zonal", "efectividad_defensa_zonal_para_tiro_de_3", "efectividad_defensa_zonal_para_penetracion",
            "efectividad_defensa_zonal_para_tiro_de_2_sin_penetracion"),
        .. Named(4, m => (int)m.m_defenderTeam.nPresionDefensiva, "cortar_jugada_si_defensa_equipo_defensor_es_individual"),
        .. Named(3, m => (int)m.m_defenderTeam.nNivelAgresividad - 1, "agresividad_equipo_defensor"),
        .. Named(3, m => (int)m.m_attackerTeam.nNivelAgresividad - 1, "agresividad_equipo_atacante"),
        .. Named(3, m => (int)m.m_attackerTeam.nTacticaOfensiva, "velocidad_de_corte_de_la_falta_segun_los_atacantes"),
        .. Named(2, m => m.Draw() < m.m_attackerTeam.dJuegoInterior / 100 ? 0 : 1, "busca_jugador_atacante_que_tira_no_juegan_para_uno"),

        .. Named(2, m => m.m_defenderTeam.nEquipoPartido.nQuienDefienden == enPosicion.enPosFallo ? 0 : 1,
            "busca_jugador_defensor_a_quien_defienden", "hay_tactica_a_quien_defienden"),
        .. Named(5, m => Place(m.m_defenderTeam.nEquipoPartido.nQuienDefienden), "busca_jugador_atacante_a_que_defienden"),
        .. Named(2, m => m.Draw() < m.m_defenderTeam.nEquipoPartido.nPorcentajeQuienDefienden / 100f * 0.5f ? 0 : 1,
            "busca_jugador_atacante_que_tira_defienden_a_uno"),
        .. Named(2, m => m.m_attackerTeam.nEquipoPartido.GetJugarPara_Probabilities() == enPosicion.enPosFallo ? 0 : 1,
            "busca_jugador_atacante_que_tira_no_defienden_a_uno", "hay_tactica_jugar_para"),
        .. Named(5, m => Place(m.m_attackerTeam.nEquipoPartido.GetJugarPara_Probabilities()), "busca_jugador_atacante_que_tira_para_quien_juegan"),
        .. Named(5, m => Place(m.m_defenderTeam.nEquipoPartido.GetMarcaPosicion(m.m_attackValues.defenderSlot1)),
            "busca_jugador_atacante_slot_1_es_el_emparejado_del_equipo_defensor_al_defensor_slot_1"),
        .. Named(5, m => Place(Parameters.MarkerOfAttacker(m)), "busca_jugador_defensor_es_el_emparejado_al_atacante_slot_1"),
        .. Named(5, m => Place(m.m_attackValues.attackerSlot1), "busca_jugador_atacante_que_hace_una_posible_asistencia",
            "probabilidad_de_tiro_de_3_defensa_individual", "probabilidad_de_tiro_de_3_defensa_zonal_131",
            "probabilidad_de_tiro_de_3_defensa_zonal_23", "probabilidad_de_tiro_de_3_defensa_zonal_32",
            "probabilidad_de_tiro_de_3_defensa_zonal_212", "factor_a_multiplicar_segun_las_posiciones_de_atacante_y_defensor"),
        .. Named(5, m => Place(m.IndividualAction(m.m_attackerTeam).First), "busca_jugador_atacante_slot_1_accion_individual"),
        .. Named(5, m => Place(m.IndividualAction(m.m_defenderTeam).First), "busca_jugador_defensor_slot_1_accion_individual"),
        .. Named(3, m => 1 + (m.Home.nEquipoPartido.GetMasAlto()?.iAltura ?? 0).CompareTo(m.Away.nEquipoPartido.GetMasAlto()?.iAltura ?? 0),
            "equipo_local_tiene_jugador_mas_alto"),

        .. Named(2, m => Parameters.Dunk(m) < 0.7f ? 0 : 1, "atacante_slot_1_hace_mate_si_penetracion"),
        .. Named(3, m => m.getSwitchesChain(Chains.velocidad_de_corte_de_la_falta_segun_defensores_y_atacantes) switch { < 0.33f => 0, < 0.66f => 1, _ => 2 },
            "ataque_normal_con_falta_en_defensa"),
        .. Named(2, m => m.getSwitchesChain(Chains.velocidad_de_corte_de_la_falta_segun_los_atacantes)
                < Valuations.velocidad_de_corte_de_la_falta_segun_la_defensa(m) ? 0 : 1,
            "velocidad_de_corte_de_la_falta_segun_defensores_y_atacantes"),
    ];

    private static int IsZone(clsEquipo team) => team.nTacticaDefensiva == enTacticaDefensiva.enTDZonal ? 1 : 0;
}
