using static Benchside.Simulator.CEnums.enPosicion;

namespace Benchside.Simulator;

/// <summary>Values read straight from the match, by their key without the "$". Enumerations answer their numbers.</summary>
internal static class Parameters
{
    public static IEnumerable<KeyValuePair<string, Func<CPlayMatch, float>>> All()
    {
        var all = new Dictionary<string, Func<CPlayMatch, float>>
        {
            // Only the last term is divided.
            ["query_player_tiros_de_2_y_3_fallados/100"] = m => MissedShots(m.QueryPlayer.GetEstadistica()),
            ["current_quarter"] = m => m.m_currentQuarter,
            ["winner_of_first_jump"] = m => (float)m.m_winnerOfFirstJump,
            ["remaining_seconds_of_quarter"] = m => m.m_currentQuarterSeconds,
            ["atacante_puntos-$defensor_puntos"] = m => m.getAdvantageOfTeam(m.m_attackerTeam),
            ["defensor_es_de_usuario"] = m => m.BelongsToUser(m.m_defenderTeam) ? 1 : 0,
            ["defensor_numero_de_faltas_en_este_cuarto"] = m => m.PeriodFouls(m.m_defenderTeam),
            ["numero_de_faltas_a_partir_del_cual_hay_bonus"] = m => m.INPUT_MATCH.m_numberOfFaultsForBonus,
            ["defensor_a_quien_defienden"] = m => (float)m.m_defenderTeam.nEquipoPartido.nQuienDefienden,
            ["atacante_para_quien_juegan"] = m => (float)m.m_attackerTeam.nEquipoPartido.GetJugarPara_Probabilities(),
            ["defensor_porcentaje_a_quien_defienden*0.5"] = m => m.m_defenderTeam.nEquipoPartido.nPorcentajeQuienDefienden / 100f * 0.5f,
            ["atacante_juego_interior"] = m => m.m_attackerTeam.dJuegoInterior / 100,
            ["slot_1_atacante_posicion"] = m => (float)m.m_attackValues.attackerSlot1,
            ["slot_1_atacante_quien_lo_marca"] = m => (float)MarkerOfAttacker(m),
            ["slot_1_defensor_a_quien_marca"] = m => (float)m.m_defenderTeam.nEquipoPartido.GetMarcaPosicion(m.m_attackValues.defenderSlot1),
            ["defensor_tactica_defensiva"] = m => (float)m.m_defenderTeam.nTacticaDefensiva,
            ["query_team_tactica_defensiva"] = m => (float)m.QueryTeam.nTacticaDefensiva,
            ["atacante_tactica_ofensiva"] = m => (float)m.m_attackerTeam.nTacticaOfensiva,
            ["query_team_tactica_ofensiva"] = m => (float)m.QueryTeam.nTacticaOfensiva,
            ["defensor_agresividad_equipo"] = m => (float)m.m_defenderTeam.nNivelAgresividad,
            ["atacante_agresividad_equipo"] = m => (float)m.m_attackerTeam.nNivelAgresividad,
            ["query_team_agresividad_equipo"] = m => (float)m.QueryTeam.nNivelAgresividad,
            ["defensor_tipo_de_defensa_zonal"] = m => (float)m.m_defenderTeam.nDefensaZonal,
            ["defensor_presion_defensiva"] = m => (float)m.m_defenderTeam.nPresionDefensiva,
            ["local_altura_mas_alto_del_quinteto"] = m => m.Home.nEquipoPartido.GetMasAlto()?.iAltura ?? 0,
            ["visitante_altura_mas_alto_del_quinteto"] = m => m.Away.nEquipoPartido.GetMasAlto()?.iAltura ?? 0,
            ["slot_1_atacante_mate"] = Dunk,
            ["tiros_libres_por_tirar"] = m => m.m_attackValues.remainingFreeThrows,
            ["atacante_accion_individual"] = m => (float)m.IndividualAction(m.m_attackerTeam).First,
            ["defensor_accion_individual"] = m => (float)m.IndividualAction(m.m_defenderTeam).First,
            ["query_team_tiempos_muertos_que_quedan"] = m => m.PendingDeadTimes(m.QueryTeam),
            ["opponent_of_query_team_puntos-$query_team_puntos"] = m => -m.getAdvantageOfTeam(m.QueryTeam),
            ["query_team_puntos-$opponent_of_query_team_puntos"] = m => m.getAdvantageOfTeam(m.QueryTeam),
            ["query_team_numero_de_faltas_en_este_cuarto"] = m => m.PeriodFouls(m.QueryTeam),
            ["query_team_numero_de_triples"] = m => Threes(m, m.QueryTeam),
            ["query_team_es_nba"] = _ => 0,
            ["query_team_mejor_del_quinteto_1_media"] = m => 100 * Best(m).Value,
            ["query_team_mejor_del_quinteto_2_media"] = m => 100 * Best(m).Second,
            ["query_team_mejor_del_quinteto_1_media-$query_team_mejor_del_quinteto_2_media"] = LeadOfBest,
            ["query_team_mejor_del_quinteto_1_posicion"] = m => (float)Best(m).Place,
        };
        for (var place = enPosBase; place <= enPosPivot; place++)
        {
            var p = place;
            string word = PlaceWords.Of(p);
            all[$"slot_1_defensor_factor_como_{word}"] = m => m.Defender1.Player.Share(p);
            all[$"opponent_of_query_team_{word}_puntos/$current_quarter"] = m => RivalPointsPerPeriod(m, p);
            all[$"query_team_mejor_del_quinteto_1_de_{word}_posicion"] = m => (float)Best(m, p).Place;
        }
        return all;
    }

    public static float MissedShots(clsEstadistica line) =>
        line.iIntentos2 - line.iCanastas2 + line.iIntentos3 - line.iCanastas3 / 100f;

    public static float Dunk(CPlayMatch m) => m.Attacker1.Rated(m.Attacker1.Player.dMates);

    /// <summary>The defender who marks the attacker; his opposite number when nobody is told to.</summary>
    public static CEnums.enPosicion MarkerOfAttacker(CPlayMatch m) =>
        m.m_defenderTeam.nEquipoPartido.GetMarcadoPosicion(m.m_attackValues.attackerSlot1) is var marker and not enPosFallo
            ? marker
            : m.m_attackValues.attackerSlot1;

    public static int Threes(CPlayMatch m, clsEquipo team) =>
        team == m.Home ? m.m_match.GetCanastas3Local() : m.m_match.GetCanastas3Visitante();

    /// <summary>What the rival's player in that place scored so far, per period.</summary>
    public static float RivalPointsPerPeriod(CPlayMatch m, CEnums.enPosicion place) => m.m_currentQuarter < 1 ? 0
        : (m.getOtherTeam(m.QueryTeam).nEquipoPartido.nQuinteto.jugadores[(int)place]?.GetEstadistica().GetPuntos() ?? 0) / (float)m.m_currentQuarter;

    /// <summary>The best of the query team's five, what he is worth, and what the second best is; the earlier place comes first among equals.</summary>
    /// <param name="position">The place in which all five are judged; without it each in his own.</param>
    public static (CEnums.enPosicion Place, float Value, float Second) Best(CPlayMatch m, CEnums.enPosicion position = enPosFallo)
    {
        var best = (Place: enPosFallo, Value: -1f, Second: -1f);
        for (var place = enPosBase; place <= enPosPivot; place++)
        {
            float value = Value(m, place, position == enPosFallo ? place : position);
            if (value > best.Value)
                best = (place, value, best.Value);
            else if (value > best.Second)
                best.Second = value;
        }
        return best;
    }

    /// <summary>Rating points by which the best of the query team's five is ahead.</summary>
    public static float LeadOfBest(CPlayMatch m)
    {
        var (_, best, second) = Best(m);
        return 100 * best - 100 * second;
    }

    private static float Value(CPlayMatch m, CEnums.enPosicion place, CEnums.enPosicion position) =>
        m.QueryTeam.nEquipoPartido.nQuinteto.jugadores[(int)place] is { } player
            ? Scales.Clamp01(player.GetMedia() / 100 * player.eficienciasPos[(int)position] / 100 * m.m_correctionFactor)
            : 0;
}
