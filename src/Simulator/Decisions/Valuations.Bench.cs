/*
 * Rates the query player and the query team and sets the waits until the coach or the commentary
 * is asked again. Ratings pass through the match's correction, while energy and form are divided
 * by 100 to bring them to the same scale. The match must have its query player or team set first.
 */
using static Benchside.Simulator.Scales;

namespace Benchside.Simulator;

/// <summary>What is asked between attacks: about the query player, the query team, and how long until they are asked again.</summary>
internal static partial class Valuations
{
    /// <summary>A little loyalty to the starters decides between equals.</summary>
    internal static float ValueAs(CPlayMatch m, CEnums.enPosicion place)
    {
        var p = m.QueryPlayer;
        // The weights add up to 1 for a starter and to 0.97 for others, so 0.03 is the whole
        // advantage.
        return (p.IsStarter ? 0.03f : 0) + 0.45f * p.eficienciasPos[(int)place] / 100 + 0.4f * m.Corrected(p.GetMedia()) + 0.12f * p.dEnergia / 100;
    }

    public static float energia_a_bajar_por_minuto(CPlayMatch m) => Lerp(0.04f, 0.1f,
        0.6f * (1 - m.QueryPlayer.dForma / 100) + 0.4f * (1 - m.Corrected(m.QueryPlayer.dResistencia)));

    public static float energia_a_subir_por_minuto(CPlayMatch m) =>
        0.05f * (0.6f * m.QueryPlayer.dForma / 100 + 0.4f * m.Corrected(m.QueryPlayer.dResistencia));

    /// <summary>
    /// From 200 to 400 seconds, drawn anew at each call.
    /// </summary>
    public static float segundos_hasta_pensar_en_cambios(CPlayMatch m) => 200 + 200 * m.Draw();

    public static float segundos_hasta_pensar_en_pedir_tiempo_muerto(CPlayMatch m) => 100 + 100 * m.Draw();

    public static float segundos_hasta_comentario_de_audio_temporizado(CPlayMatch m) => 60 + 30 * m.Draw();

    /// <summary>
    /// Places 1 to 3; the weights add up to 1.
    /// </summary>
    public static float media_valoracion_exterior_del_quinteto_de_query_team(CPlayMatch m) =>
        0.33f * Overall(m, 1) + 0.33f * Overall(m, 2) + 0.34f * Overall(m, 3);

    public static float media_valoracion_interior_del_quinteto_de_query_team(CPlayMatch m) => 0.5f * Overall(m, 4) + 0.5f * Overall(m, 5);

    private static float Overall(CPlayMatch m, int place)
    {
        var x = new InPlace(m.QueryTeam, (CEnums.enPosicion)place, m.m_correctionFactor);
        return x.Rated(x.Player.GetMedia());
    }
}
