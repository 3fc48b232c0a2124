/*
 * Estimates the figures of a whole match from squad and player ratings, without playing its
 * attacks. The methods for home and visitors are thin pairs over private helpers, which take the
 * two teams in a fixed order; those about a single player read QueryPlayer and compare him with
 * QueryTeam. Nothing is remembered between calls. Each method that draws moves the match's random
 * numbers on, so a figure needed twice must be kept by the caller.
 */
using static Benchside.Simulator.Scales;

namespace Benchside.Simulator;

/// <summary>
/// Estimates of whole matches instead of single attacks. Most mix ratings with one draw, so that asking again scatters
/// around the rating.
/// </summary>
internal static partial class Valuations
{
    public static float numero_de_jugadas_local_fiba(CPlayMatch m) => Plays(m, 80, m.Home);

    public static float numero_de_jugadas_visitante_fiba(CPlayMatch m) => Plays(m, 80, m.Away);

    public static float numero_de_jugadas_local_nba(CPlayMatch m) => Plays(m, 100, m.Home);

    public static float numero_de_jugadas_visitante_nba(CPlayMatch m) => Plays(m, 100, m.Away);

    /// <summary>
    /// Ratings from 0.6 to 0.9 spread over 20 plays. A rating and a draw of 0.75 each lie half-way,
    /// which gives 90 plays with a least of 80 and 110 with 100.
    /// </summary>
    private static float Plays(CPlayMatch m, float least, clsEquipo team) =>
        least + 20 * Rescale(0.9f * m.Corrected(team.GetMediaConvocadosInscritos()) + 0.1f * m.Draw(), 0.6f, 0.9f);

    /// <summary>
    /// A mix of 0.5 gives 0.25 here and 0.15 with the narrower NBA range.
    /// </summary>
    public static float porcentaje_faltas_cometidas_por_local_de_sus_jugadas_fiba(CPlayMatch m) => Lerp(0.15f, 0.35f, FoulMix(m, m.Home));

    public static float porcentaje_faltas_cometidas_por_visitante_de_sus_jugadas_fiba(CPlayMatch m) => Lerp(0.15f, 0.35f, FoulMix(m, m.Away));

    public static float porcentaje_faltas_cometidas_por_local_de_sus_jugadas_nba(CPlayMatch m) => Lerp(0.1f, 0.2f, FoulMix(m, m.Home));

    public static float porcentaje_faltas_cometidas_por_visitante_de_sus_jugadas_nba(CPlayMatch m) => Lerp(0.1f, 0.2f, FoulMix(m, m.Away));

    /// <summary>
    /// Hot temper and poor marking raise the fouls equally; the draw has half the weight of either.
    /// </summary>
    private static float FoulMix(CPlayMatch m, clsEquipo team) =>
        0.4f * m.Corrected(team.GetMediaTemperamentoInscritos()) + 0.4f * (1 - m.Corrected(team.GetMediaMarcajeInscritos())) + 0.2f * m.Draw();

    public static float porcentaje_en_cantidad_de_jugadores_convocados_local(CPlayMatch m) => SquadShare(m.Home);

    public static float porcentaje_en_cantidad_de_jugadores_convocados_visitante(CPlayMatch m) => SquadShare(m.Away);

    private static float SquadShare(clsEquipo team) => Rescale(team.GetJugadores_List().Count, 7, 12);

    /// <summary>
    /// For a share from 0 to 1 this is 140 to 170 minutes, or 70 to 85 per cent of the 200 that
    /// five players share in 40 minutes. The NBA figures keep these proportions for 240.
    /// </summary>
    public static float suma_de_minutos_quinteto_local_fiba(CPlayMatch m) => 140 + 30 * StarterShare(m, m.Home);

    public static float suma_de_minutos_quinteto_visitante_fiba(CPlayMatch m) => 140 + 30 * StarterShare(m, m.Away);

    public static float suma_de_minutos_quinteto_local_nba(CPlayMatch m) => 168 + 36 * StarterShare(m, m.Home);

    public static float suma_de_minutos_quinteto_visitante_nba(CPlayMatch m) => 168 + 36 * StarterShare(m, m.Away);

    /// <summary>
    /// The smaller the squad, the more its starters must play. Twelve players leave only the draw:
    /// 0.4 gives a share of 0.2, hence 146 minutes under FIBA rules.
    /// </summary>
    private static float StarterShare(CPlayMatch m, clsEquipo team) => 0.5f * (1 - SquadShare(team)) + 0.5f * m.Draw();

    public static float porcentaje_tiros_de_2_de_local(CPlayMatch m) => TwosShare(m, m.Home);

    public static float porcentaje_tiros_de_2_de_visitante(CPlayMatch m) => TwosShare(m, m.Away);

    /// <summary>
    /// Depends on how far two-point shooting exceeds three-point shooting, and doesn't draw: the
    /// same ratings give the same share.
    /// </summary>
    private static float TwosShare(CPlayMatch m, clsEquipo team) =>
        Lerp(0.65f, 0.75f, Rescale(m.Corrected(team.GetMediaTiros2Inscritos()) - m.Corrected(team.GetMediaTiros3Inscritos()), 0.1f, 0.2f));

    public static float porcentaje_de_robos_al_visitante_sobre_malos_pases_del_visitante(CPlayMatch m) => StealsShare(m, m.Home, m.Away);

    public static float porcentaje_de_robos_al_local_sobre_malos_pases_del_local(CPlayMatch m) => StealsShare(m, m.Away, m.Home);

    /// <summary>
    /// The thieves come first, so the method about steals from the visitors passes the home team
    /// first. Swapping the arguments would set the wrong side's dribbling against the steals.
    /// </summary>
    private static float StealsShare(CPlayMatch m, clsEquipo thieves, clsEquipo robbed) =>
        Lerp(0.6f, 0.8f, Rescale(m.Corrected(thieves.GetMediaRecuperacionesInscritos()) - m.Corrected(robbed.GetMediaDriblingInscritos()), 0, 0.2f));

    public static float porcentaje_rebotes_por_tiros_fallados_de_local_son_ofensivos(CPlayMatch m) => OwnRebounds(m, m.Home, m.Away);

    public static float porcentaje_rebotes_por_tiros_fallados_de_visitante_son_ofensivos(CPlayMatch m) => OwnRebounds(m, m.Away, m.Home);

    /// <summary>
    /// The team that missed comes first, as these are rebounds of its own shots.
    /// </summary>
    private static float OwnRebounds(CPlayMatch m, clsEquipo team, clsEquipo rival) =>
        Lerp(0.15f, 0.45f, Compare(m.Corrected(team.GetMediaRebotesInscritos()), m.Corrected(rival.GetMediaRebotesInscritos())));

    public static float tapones_local_sobre_visitante(CPlayMatch m) => Blocks(m, m.Home, m.Away);

    public static float tapones_visitante_sobre_local(CPlayMatch m) => Blocks(m, m.Away, m.Home);

    /// <summary>
    /// The difference is taken before Compare, hence the 0 as its second argument. Centring the
    /// draw on 0 lets it move the difference by at most 0.025 either way.
    /// </summary>
    private static float Blocks(CPlayMatch m, clsEquipo team, clsEquipo rival) => 10 * Compare(
        0.95f * (m.Corrected(team.GetMediaTaponesInscritos()) - m.Corrected(rival.GetMediaTaponesInscritos())) + 0.05f * (m.Draw() - 0.5f), 0);

    public static float calidad_del_equipo_local_sobre_el_visitante(CPlayMatch m) =>
        Compare(m.Corrected(m.Home.GetMediaConvocadosInscritos()), m.Corrected(m.Away.GetMediaConvocadosInscritos()));

    public static float porcentaje_perdidas_por_local_sobre_jugadas_que_no_son_falta(CPlayMatch m) =>
        Lerp(0.05f, 0.4f, 0.8f * (1 - calidad_del_equipo_local_sobre_el_visitante(m)) + 0.2f * m.Draw());

    /// <summary>
    /// Mirrors the home team's figure: the better the home side, the more the visitors lose the
    /// ball. Each of the two methods makes its own draw, so the figures don't add up to a constant.
    /// </summary>
    public static float porcentaje_perdidas_por_visitante_sobre_jugadas_que_no_son_falta(CPlayMatch m) =>
        Lerp(0.05f, 0.4f, 0.8f * calidad_del_equipo_local_sobre_el_visitante(m) + 0.2f * m.Draw());

    /// <summary>
    /// Shifts the difference so that a player equal to his squad's mean gets 4 * 0.125 = 0.5; one
    /// who is 0.2 better gets 0.525.
    /// </summary>
    public static float calidad_del_query_player_sobre_los_convocados_de_query_team(CPlayMatch m) =>
        (Math.Clamp(m.Corrected(m.QueryPlayer.GetMedia()) - m.Corrected(m.QueryTeam.GetMediaConvocadosInscritos()), -4, 4) + 4) * 0.125f;

    public static float porcentaje_de_tiempo_que_juega_query_player_sobre_maximo_por_jugador_de_quinteto(CPlayMatch m) =>
        Lerp(0.25f, 0.75f, 0.5f * calidad_del_query_player_sobre_los_convocados_de_query_team(m) + 0.5f * m.Draw());

    /// <summary>
    /// Quality weighs 0.8 here against 0.5 for a starter, and the result ends at half the maximum.
    /// </summary>
    public static float porcentaje_de_tiempo_que_juega_query_player_sobre_maximo_por_jugador_de_banquillo(CPlayMatch m) =>
        0.5f * (0.8f * calidad_del_query_player_sobre_los_convocados_de_query_team(m) + 0.2f * m.Draw());

    public static float porcentaje_de_temperamento_del_query_player(CPlayMatch m) => Rescale(m.Corrected(m.QueryPlayer.dTemperamento), 0.6f, 0.9f);

    public static float porcentaje_de_faltas_que_hace_query_player(CPlayMatch m) =>
        0.7f * porcentaje_de_temperamento_del_query_player(m) + 0.3f * m.Draw();

    public static float porcentaje_de_faltas_que_recibe_query_player(CPlayMatch m) =>
        0.7f * calidad_del_query_player_sobre_los_convocados_de_query_team(m) + 0.3f * m.Draw();

    /// <summary>
    /// Rests on the draw alone, whatever the teams and players.
    /// </summary>
    public static float porcentaje_de_tiros_libres_por_falta(CPlayMatch m) => Lerp(1.4f, 1.8f, m.Draw());

    public static float tiros_libres_por_cada_falta_del_query_player(CPlayMatch m) => Lerp(1.3f, 1.5f, m.Draw());

    /// <summary>
    /// The weights add up to 1, so the mix runs from the worst rate, 0.35, to the best, 0.85.
    /// </summary>
    public static float porcentaje_de_acierto_tiros_libres_query_player(CPlayMatch m) => Lerp(0.35f, 0.85f,
        0.15f * m.Corrected(m.QueryPlayer.dExperiencia) + 0.6f * m.Corrected(m.QueryPlayer.dTiros1) + 0.15f * m.QueryPlayer.dMoral / 100
        + 0.1f * m.Draw());

    /// <summary>
    /// 0.45 is the ceiling. A rating of 0.8 with morale 50 and a draw of 0.5 makes 0.68 in the
    /// brackets and a rate of 0.306.
    /// </summary>
    public static float porcentaje_de_acierto_tiros_de_3_query_player(CPlayMatch m) =>
        0.45f * (0.6f * m.Corrected(m.QueryPlayer.dTiros3) + 0.2f * m.QueryPlayer.dMoral / 100 + 0.2f * m.Draw());

    public static float porcentaje_de_acierto_tiros_de_2_query_player(CPlayMatch m) =>
        0.65f * (0.6f * m.Corrected(m.QueryPlayer.dTiros2) + 0.2f * m.QueryPlayer.dMoral / 100 + 0.2f * m.Draw());

    public static float porcentaje_de_perdidas_que_hace_query_player(CPlayMatch m) =>
        0.3f * (1 - m.Corrected(m.QueryPlayer.dDribling)) + 0.4f * (1 - m.Corrected(m.QueryPlayer.GetMedia())) + 0.3f * m.Draw();

    public static float porcentaje_de_tiros_de_3_que_hace_query_player_sobre_su_maximo(CPlayMatch m) =>
        Rescale(0.8f * m.Corrected(m.QueryPlayer.dTiros3) + 0.2f * m.Draw(), 0.7f, 1);

    /// <summary>
    /// A good three-point shooter takes fewer twos, so that rating enters reversed.
    /// </summary>
    public static float porcentaje_de_tiros_de_2_que_hace_query_player_sobre_su_maximo(CPlayMatch m) =>
        Rescale(0.4f * m.Corrected(m.QueryPlayer.GetMedia()) + 0.4f * (1 - m.Corrected(m.QueryPlayer.dTiros3)) + 0.2f * m.Draw(), 0.5f, 1);

    public static float porcentaje_de_robos_que_hace_query_player_sobre_su_maximo(CPlayMatch m) =>
        Rescale(0.7f * m.Corrected(m.QueryPlayer.dRecuperaciones) + 0.1f * m.Corrected(m.QueryPlayer.dLucha) + 0.2f * m.Draw(), 0.5f, 1);

    /// <summary>
    /// The narrow range from 0.9 to 1 reserves a high share for excellent passers: a full rating
    /// with a draw of 0.5 makes 0.95, half-way up.
    /// </summary>
    public static float porcentaje_de_asistencias_que_hace_query_player_sobre_su_maximo(CPlayMatch m) =>
        Rescale(0.9f * m.Corrected(m.QueryPlayer.dPase) + 0.1f * m.Draw(), 0.9f, 1);

    public static float porcentaje_de_rebotes_que_hace_query_player_sobre_su_maximo(CPlayMatch m) =>
        Rescale(0.9f * m.Corrected(m.QueryPlayer.dRebotes) + 0.1f * m.Draw(), 0.8f, 1);

    public static float porcentaje_de_tapones_que_hace_query_player_sobre_su_maximo(CPlayMatch m) =>
        Rescale(0.8f * m.Corrected(m.QueryPlayer.dTapones) + 0.2f * m.Draw(), 0.7f, 1);

    /// <summary>
    /// Better players are blocked less. A rating of 0.6 and a draw of 0.5 make 0.42, about two
    /// thirds of the way from 0.25 to 0.5, so some 0.048. The selector that limits blocks to his
    /// missed shots compares this value with them and draws through it.
    /// </summary>
    public static float porcentaje_de_tapones_que_recibe_query_player_sobre_100(CPlayMatch m) =>
        0.07f * Rescale(0.8f * (1 - m.Corrected(m.QueryPlayer.GetMedia())) + 0.2f * m.Draw(), 0.25f, 0.5f);
}
