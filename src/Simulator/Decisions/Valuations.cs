using System.Reflection;

namespace Benchside.Simulator;

/// <summary>
/// The formulas of the match. A public method here is the valuation whose key is "#" and its name; keys with other signs in
/// them, and those that come once for each place of the five, are listed below.
/// </summary>
internal static partial class Valuations
{
    /// <summary>Constants, whatever their name says: they are not scaled by time.</summary>
    private static readonly float[] InProportion = [200, 240, 5.499f, 6.499f, 12, 4, 8, 5, 20, 7, 40, 48, 3, 10, 15, 2, 100];

    /// <summary>Every valuation by its key without the "#".</summary>
    public static IEnumerable<KeyValuePair<string, Func<CPlayMatch, float>>> All() =>
        typeof(Valuations).GetMethods(BindingFlags.Public | BindingFlags.Static)
            .Where(method => method.ReturnType == typeof(float))
            .Select(method => new KeyValuePair<string, Func<CPlayMatch, float>>(method.Name, method.CreateDelegate<Func<CPlayMatch, float>>()))
            .Concat(ByPlace())
            .Concat(InProportion.Select(value => new KeyValuePair<string, Func<CPlayMatch, float>>(
                "en_proporcion_al_tiempo_" + value.ToString(SIMULATOR.Culture).Replace('.', '_'), _ => value)))
            .Append(new("media_valoracion_exterior_del_quinteto_de_query_team-#media_valoracion_interior_del_quinteto_de_query_team",
                m => media_valoracion_exterior_del_quinteto_de_query_team(m) - media_valoracion_interior_del_quinteto_de_query_team(m)));
}

/// <summary>The chains of switches whose values the formulas and selectors ask for, by number.</summary>
internal static class Chains
{
    public static readonly int
        agresividad_equipo_atacante = Find(nameof(agresividad_equipo_atacante)),
        agresividad_equipo_defensor = Find(nameof(agresividad_equipo_defensor)),
        atacante_slot_1_hace_mate_si_penetracion = Find(nameof(atacante_slot_1_hace_mate_si_penetracion)),
        cortar_jugada_segun_tipo_de_presion_equipo_defensor = Find(nameof(cortar_jugada_segun_tipo_de_presion_equipo_defensor)),
        efectividad_defensa_zonal_para_penetracion = Find(nameof(efectividad_defensa_zonal_para_penetracion)),
        efectividad_defensa_zonal_para_tiro_de_2_sin_penetracion = Find(nameof(efectividad_defensa_zonal_para_tiro_de_2_sin_penetracion)),
        efectividad_defensa_zonal_para_tiro_de_3 = Find(nameof(efectividad_defensa_zonal_para_tiro_de_3)),
        equipo_local_tiene_jugador_mas_alto = Find(nameof(equipo_local_tiene_jugador_mas_alto)),
        hay_tactica_a_quien_defienden = Find(nameof(hay_tactica_a_quien_defienden)),
        hay_tactica_jugar_para = Find(nameof(hay_tactica_jugar_para)),
        probabilidad_de_tiro_de_3_de_atacante = Find(nameof(probabilidad_de_tiro_de_3_de_atacante)),
        valoracion_defensa_segun_tactica_del_defensor = Find(nameof(valoracion_defensa_segun_tactica_del_defensor)),
        valoracion_defensa_segun_tactica_del_defensor_contra_penetracion = Find(nameof(valoracion_defensa_segun_tactica_del_defensor_contra_penetracion)),
        valoracion_defensa_segun_tactica_del_defensor_contra_tiro_de_2_sin_penetracion =
            Find(nameof(valoracion_defensa_segun_tactica_del_defensor_contra_tiro_de_2_sin_penetracion)),
        valoracion_defensa_segun_tactica_del_defensor_contra_tiro_de_3 = Find(nameof(valoracion_defensa_segun_tactica_del_defensor_contra_tiro_de_3)),
        velocidad_de_corte_de_la_falta_segun_defensores_y_atacantes = Find(nameof(velocidad_de_corte_de_la_falta_segun_defensores_y_atacantes)),
        velocidad_de_corte_de_la_falta_segun_los_atacantes = Find(nameof(velocidad_de_corte_de_la_falta_segun_los_atacantes));

    public static readonly int[] All = [.. typeof(Chains).GetFields().Where(field => field.FieldType == typeof(int))
        .Select(field => (int)field.GetValue(null)!)];

    private static int Find(string name) => Selectors.All.FindIndex(selector => selector.Name == name);
}
