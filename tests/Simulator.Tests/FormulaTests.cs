using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator.Tests;

public sealed class FormulaTests : IDisposable
{
    /// <summary>Squads of any level are taken as they are.</summary>
    private static readonly SimulatorRules Uncorrected = new(
        name => TestMatch.File(name).Replace("correccion_de_tiro\" value=\"0.008\"", "correccion_de_tiro\" value=\"0\""), TestMatch.Text);

    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>All are rated 100, fresh and happy, and the point guards face each other.</summary>
    private static CPlayMatch Load(N_RULE_TYPE rules = N_RULE_TYPE.FIBA)
    {
        var engine = new CPlayMatch(Uncorrected);
        engine.LoadMatch(TestMatch.Input(rules, rating: 100), new(1));
        engine.m_attackValues.attackerSlot1 = engine.m_attackValues.defenderSlot1 = enPosicion.enPosBase;
        engine.m_queryTeam = engine.Home;
        return engine;
    }

    private static void All(clsEquipo team, Action<clsJugador> change) => team.GetJugadores_List().ForEach(change);

    /// <summary>Who plays where, and how good he is, in the cases that a formula is known by.</summary>
    private static readonly (string Key, Action<CPlayMatch>? Arrange, float Value)[] Edges =
    [
        ("#valoracion_defensa_individual_del_defensor_slot_1_ahora", null, 1),
        ("#valoracion_defensa_individual_del_defensor_slot_1_ahora", m => All(m.Away, player => player.dMoral = 0), 0.8f),
        ("#calidad_del_equipo_defensor_sobre_el_atacante", null, 0.5f),
        ("#calidad_del_equipo_defensor_sobre_el_atacante", m => All(m.Home, player => player.dMoral = player.dForma = -500), 1),
        ("#atacante_slot_1_hace_penetracion", m => m.Home.dProbabilidad_penetracion = 0, 0),
        ("#atacante_slot_1_tira_de_3", m => m.Home.dProbabilidad_tiro_3 = 0, 0),
        // Whoever is exhausted and can't shoot hits no three at all.
        ("#mete_tiro_de_3_atacante_slot_1_si_no_hay_tapon", m => { All(m.Home,
            player => player.dEnergia = player.dTiros3 = player.dPowerupTiros3 = player.dMoral = 0); All(m.Away, player => player.dMarcaje = 200); },
            0.15f * 0.4f * 0.5f),
        ("#probabilidad_de_tapon_segun_diferencia_de_alturas_de_slots_1_defensor_sobre_atacante", null, 0.5f),
        ("#probabilidad_de_tapon_segun_diferencia_de_alturas_de_slots_1_defensor_sobre_atacante", m => All(m.Away, player => player.iAltura += 50), 1),
        // The tallest defender against the worst shooter: no kind of shot is blocked more often.
        ("#defensor_slot_1_hace_tapon_a_atacante_slot_1_en_tiro_de_2_sin_penetracion", Giant, 0.1f),
        ("#defensor_slot_1_hace_tapon_a_atacante_slot_1_en_penetracion_sin_mate", Giant, 0.4f),
        ("#defensor_slot_1_hace_tapon_a_atacante_slot_1_en_mate", Giant, 0.2f),
        ("#defensor_slot_1_hace_tapon_a_atacante_slot_1_en_tiro_de_3", Giant, 0.05f),
        ("#hay_asistencia_en_mate", m => { m.m_attackValues.attackerSlot2 = enPosicion.enPosPivot; Hopeless(m.Home); }, 0.8f),
        ("#hay_asistencia_en_tiro_de_2_sin_penetracion", m => m.m_attackValues.attackerSlot2 = enPosicion.enPosPivot, 0.3f),
        ("#ataques_sin_falta_en_defensa_con_falta_en_ataque",
            m => { m.Home.nEquipoPartido.nJugarPara = 1; All(m.Home, player => player.dTemperamento = 0); All(m.Away, player => player.dMarcaje = 0); },
            -0.01f),
        ("#robos_sobre_malos_pases", null, 0.6f),
        ("#gana_rebote_equipo_atacante", null, 0.3f),
        ("#base_defensor_rebote_escalado", m => All(m.Away, player => player.dRebotes = 90), 0.5f),
        ("#base_defensor_rebote_escalado", m => All(m.Away, player => player.dRebotes = 80), 0),
        // A starter is worth a little more; the height of 2.40 m counts in full.
        ("#valoracion_de_jugador_a_consultar_como_base_ahora",
            m => { All(m.Home, player => player.iAltura = 240); m.valueOfPlayerInPositionNow(m.Home.GetJugador(1)!, enPosicion.enPosBase); }, 1),
        ("#valoracion_de_jugador_a_consultar_como_base_ahora",
            m => { All(m.Home, player => player.iAltura = 240); m.valueOfPlayerInPositionNow(m.Home.GetJugador(6)!, enPosicion.enPosBase); }, 0.97f),
        ("#en_proporcion_al_tiempo_5_499", null, 5.499f),
        ("$query_player_tiros_de_2_y_3_fallados/100", m =>
        {
            m.valueOfPlayerInPositionNow(m.Home.GetJugador(1)!, enPosicion.enPosBase);
            var line = m.Home.GetJugador(1)!.GetEstadistica();
            (line.iIntentos2, line.iCanastas2, line.iIntentos3, line.iCanastas3) = (10, 4, 5, 2);
        }, 10.98f),
        ("$slot_1_atacante_quien_lo_marca", m => m.Away.nEquipoPartido.CambiarMarcaje(enPosicion.enPosAlero, enPosicion.enPosBase), 3),
        ("~valoracion_defensa_segun_tactica_del_defensor_contra_penetracion", null, 0.5f),
    ];

    /// <summary>What makes a value fall, where all were at their best before.</summary>
    private static readonly (string Key, Action<CPlayMatch> Arrange)[] Falling =
    [
        ("#mete_tiro_de_3_atacante_slot_1_si_no_hay_tapon", m => All(m.Home, player => player.dTiros3 = 60)),
        ("#mete_tiro_de_3_atacante_slot_1_si_no_hay_tapon", m => All(m.Home, player => player.dEnergia = 60)),
        ("#mete_tiro_de_3_atacante_slot_1_si_no_hay_tapon", m => All(m.Home, player => player.SetBase(50))),
        ("#atacante_slot_1_mete_de_2_sin_penetracion_sin_tapon", m => All(m.Home, player => player.dMoral = 60)),
        ("#atacante_slot_1_mete_penetracion_sin_mate_si_no_hay_tapon", m => All(m.Home, player => player.dPotencia = 60)),
        ("#atacante_slot_1_mete_mate_si_no_hay_tapon", m => All(m.Home, player => player.dMates = 60)),
        ("#atacante_slot_1_mete_tiro_libre", m => All(m.Home, player => player.dExperiencia = 60)),
        ("#defensor_slot_1_hace_tapon_a_atacante_slot_1_en_mate", m => All(m.Away, player => player.dTapones = 60)),
        ("#ataques_con_falta_en_defensa", m => All(m.Away, player => player.dTemperamento = 60)),
        ("#probabilidad_de_robar_defensor_base", m => All(m.Away, player => player.dRecuperaciones = 60)),
        ("#probabilidad_de_coger_rebote_atacante_pivot", m => All(m.Home, player => player.dRebotes = 90)),
    ];

    private static void Hopeless(clsEquipo team) => All(team, player =>
    {
        foreach (var field in typeof(clsJugador).GetFields().Where(field => field.FieldType == typeof(float)))
            field.SetValue(player, 0f);
    });

    private static void Giant(CPlayMatch m)
    {
        Hopeless(m.Home);
        All(m.Away, player => player.iAltura = 260);
    }

    private static float Ask(string key, Action<CPlayMatch>? arrange = null)
    {
        var engine = Load();
        arrange?.Invoke(engine);
        return TProbability.llamadas[key].f(engine);
    }

    [Fact]
    public void Formulas_keep_their_ends() => Assert.All(Edges, test => Assert.Equal(test.Value, Ask(test.Key, test.Arrange), 1e-4f));

    [Fact]
    public void Worse_players_do_worse() =>
        Assert.All(Falling, test => Assert.InRange(Ask(test.Key, test.Arrange), float.MinValue, Ask(test.Key) - 1e-3f));

    private static void Star(CPlayMatch m) => All(m.Home, player => player.dForma = player.lID == 4 ? 100 : 0);

    private static void At(CPlayMatch m, int period, float seconds) => (m.m_currentQuarter, m.m_currentQuarterSeconds) = (period, seconds);

    private static void Lead(CPlayMatch m, int points) =>
        (points > 0 ? m.Home : m.Away).GetJugadores_List()[0].GetEstadistica().SumarCanastas1(Math.Abs(points));

    private static readonly (string Selector, N_RULE_TYPE Rules, Action<CPlayMatch> Arrange, int Case)[] Choices =
    [
        ("saque_inicial", N_RULE_TYPE.FIBA, m => At(m, 2, 600), 1),
        ("saque_inicial", N_RULE_TYPE.FIBA, m => At(m, 5, 300), 4),
        ("saque_inicial", N_RULE_TYPE.NCAA, m => At(m, 2, 1200), 3),
        ("saque_inicial", N_RULE_TYPE.NCAA, m => At(m, 3, 300), 4),
        ("ataque_en_menos_de_24s_con_jugadores_buscados", N_RULE_TYPE.NCAA, m => At(m, 2, 20), 1),
        ("ataque_velocidad_segun_tiempo", N_RULE_TYPE.FIBA, m => At(m, 1, 24), 1),
        ("ataque_velocidad_segun_tiempo", N_RULE_TYPE.FIBA, m => At(m, 1, 23.9f), 0),
        ("ataque_auto_ajustable_ultimo_cuarto", N_RULE_TYPE.FIBA, m => Lead(m, 4), 1),
        ("ataque_auto_ajustable_ultimo_cuarto", N_RULE_TYPE.FIBA, m => Lead(m, 0), 2),
        ("ataque_auto_ajustable_ultimo_cuarto", N_RULE_TYPE.FIBA, m => Lead(m, -3), 3),
        ("ataque_auto_ajustable_ultimo_cuarto", N_RULE_TYPE.FIBA, m => Lead(m, -4), 4),
        ("haz_falta_defensiva_personal_ahora", N_RULE_TYPE.FIBA, m => m.Away.GetJugadores_List()[0].GetEstadistica().SumarFaltasDefensivas(3), 0),
        ("haz_falta_defensiva_personal_ahora", N_RULE_TYPE.FIBA, m => m.Away.GetJugadores_List()[0].GetEstadistica().SumarFaltasDefensivas(4), 1),
        ("efectividad_defensa_zonal_para_penetracion", N_RULE_TYPE.FIBA, m => m.Away.nDefensaZonal = enDefensaZonal.enDZNinguna, 3),
        ("pedir_tiempo_muerto_si_pierde_de_5_o_mas", N_RULE_TYPE.FIBA, m => Lead(m, -4), 1),
        ("pedir_tiempo_muerto_si_pierde_de_5_o_mas", N_RULE_TYPE.FIBA, m => Lead(m, -5), 0),
        ("cambiar_tacticas_equipo_no_de_usuario", N_RULE_TYPE.FIBA, m => Lead(m, 7), 0),
        ("cambiar_tacticas_equipo_no_de_usuario", N_RULE_TYPE.FIBA, m => Lead(m, -5), 2),
        ("cambiar_tacticas_equipo_no_de_usuario", N_RULE_TYPE.FIBA, m => Lead(m, -6), 3),
        // The best player stands out, and is the one to play for.
        ("mirar_si_cambiar_jugar_para", N_RULE_TYPE.FIBA, Star, 0),
        ("mirar_si_cambiar_jugar_para", N_RULE_TYPE.FIBA, _ => { }, 1),
        ("jugar_para_el_mejor", N_RULE_TYPE.FIBA, Star, 3),
        // Only the rival who scores more than ten a period gets another marker.
        ("mirar_si_cambiar_emparejamiento_sobre_el_base_contrario", N_RULE_TYPE.FIBA, m => { At(m, 1, 60); Lead(m, -11); }, 0),
        ("mirar_si_cambiar_emparejamiento_sobre_el_base_contrario", N_RULE_TYPE.FIBA, m => { At(m, 2, 60); Lead(m, -20); }, 1),
        ("mirar_si_cambiar_emparejamiento_sobre_el_pivot_contrario", N_RULE_TYPE.FIBA, m => { At(m, 1, 60); Lead(m, -11); }, 1),
        ("cambia_defensa_y_emparejamientos_en_primera_parte_pierde_de_mas_de_8_defensa_individual", N_RULE_TYPE.FIBA,
            m => m.Away.GetJugadores_List()[0].GetEstadistica().SumarCanastas3(5), 1),
        ("tira_de_3_ahora_isolation", N_RULE_TYPE.FIBA, _ => { }, 0),
    ];

    [Fact]
    public void Decisions_follow_the_state_of_the_match() => Assert.All(Choices, test =>
    {
        var engine = Load(test.Rules);
        test.Arrange(engine);
        Assert.Equal(test.Case, Selectors.All.Single(selector => selector.Name == test.Selector).Choose(engine));
    });

    [Theory]
    [InlineData(80, 40, 50, -10, 40)]
    [InlineData(30, 30, 15, -20, 0)]
    [InlineData(60, 60, 95, 20, 99)]
    public void A_shout_spurs_some_and_hurts_others(float ambition, float leadership, float morale, float change, float after)
    {
        var player = new clsJugador { dAmbicion = ambition, dLiderazgo = leadership, dMoral = morale };
        player.IndividualAction_Gritar();
        Assert.Equal((change, after), (player.dLastMoralChange, player.dMoral));
    }

    [Fact]
    public void A_player_is_worth_less_out_of_place_and_out_of_mood()
    {
        var player = new clsJugador { nPosicion = enPosicion.enPosPivot, iAltura = 239 };
        player.SetAlaPivot(0);
        player.SetPivot(60);
        Assert.Equal((90, 60, 99), (player.eficienciasPos[4], player.eficienciasPos[5], player.GetMediaAltura()));
        Assert.Equal(99 / 5f / 4 - 10, player.GetMedia(), 1e-4f);
        (player.dMoral, player.dForma) = (50, 50);
        Assert.Equal(99 / 5f / 4 * 0.6f - 5, player.GetMediaPosicion(enPosicion.enPosPivot), 1e-4f);
    }
}
