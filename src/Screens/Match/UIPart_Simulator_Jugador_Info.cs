using static Benchside.Simulator.SIMULATOR_LINKER.TStatisticsType;
using Stat = Benchside.Simulator.SIMULATOR_LINKER.TStatisticsType;

namespace Benchside.Screens;

/// <summary>
/// A player's line of the box score while the match runs, with his energy, his morale and his fouls. What a line of the
/// commentary changes lights up for a moment. A page shows the cells that it needs.
/// </summary>
public sealed class UIPart_Simulator_Jugador_Info : VarnoBehaviour
{
    private const float MostEnergy = 99;

    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_Match managerMatch = null!;

    private (Text? Cell, Func<clsEstadistica, string> Value, Stat[] ChangedBy)[] cells = [];
    private clsJugador? player;

    public Text? Pts_Text { get; init; }
    public Text? T2_Text { get; init; }
    public Text? T2per_Text { get; init; }
    public Text? T3_Text { get; init; }
    public Text? T3per_Text { get; init; }
    public Text? TL_Text { get; init; }
    public Text? TLper_Text { get; init; }
    public Text? RD_Text { get; init; }
    public Text? RO_Text { get; init; }
    public Text? RT_Text { get; init; }
    public Text? ASI_Text { get; init; }
    public Text? REC_Text { get; init; }
    public Text? PER_Text { get; init; }
    public Text? TF_Text { get; init; }
    public Text? TC_Text { get; init; }
    public Text? FC_Text { get; init; }
    public Text? FR_Text { get; init; }
    public Text? Min_Text { get; init; }
    public Text? Val_Text { get; init; }
    public Slider? Slider_PhysicalState { get; init; }
    public Image? Image_Moral { get; init; }

    /// <summary>As long as the fouls that send a player off.</summary>
    public Slider? Slider_Faltas { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        cells =
        [
            (Pts_Text, line => Number(line.GetPuntos()), [basket_1_point, basket_2_points, basket_3_points]),
            (T2_Text, line => $"{line.iCanastas2}/{line.iIntentos2}", [basket_2_points, failed_basket_2_points]),
            (T2per_Text, line => PerCent(line.iCanastas2, line.iIntentos2), [basket_2_points, failed_basket_2_points]),
            (T3_Text, line => $"{line.iCanastas3}/{line.iIntentos3}", [basket_3_points, failed_basket_3_points]),
            (T3per_Text, line => PerCent(line.iCanastas3, line.iIntentos3), [basket_3_points, failed_basket_3_points]),
            (TL_Text, line => $"{line.iCanastas1}/{line.iIntentos1}", [basket_1_point, failed_basket_1_point]),
            (TLper_Text, line => PerCent(line.iCanastas1, line.iIntentos1), [basket_1_point, failed_basket_1_point]),
            (RD_Text, line => Number(line.iRebotesDefensivos), [defensive_rebound]),
            (RO_Text, line => Number(line.iRebotesOfensivos), [offensive_rebound]),
            (RT_Text, line => Number(line.GetRebotes()), [defensive_rebound, offensive_rebound]),
            (ASI_Text, line => Number(line.iAsistencias), [assistence]),
            (REC_Text, line => Number(line.iRecuperaciones), [steal]),
            (PER_Text, line => Number(line.iPerdidas), [turnover]),
            (TF_Text, line => Number(line.iTapones), [done_block]),
            (TC_Text, line => Number(line.iTaponesRecibidos), [received_block]),
            (FC_Text, line => Number(line.GetPersonales()), [done_fault]),
            (FR_Text, line => Number(line.iFaltasRecibidas), [received_fault]),
            (Min_Text, line => Minutes(line.dMinutos + (player is null ? 0 : NotCreditedYet(player))), []),
            (Val_Text, line => Number(line.GetValoracion()), []),
        ];
        Slider_PhysicalState?.SetRange(0, MostEnergy);
    }

    private static string Number(int value) => LocaleManager.formatNumber(value);

    private static string PerCent(int made, int tried) => tried == 0 ? "0%" : $"{made * 100 / tried}%";

    private static string Minutes(float minutes) => LocaleManager.formatTimeLeftSecs(minutes * 60, false);

    /// <summary>Minutes on court are credited when he leaves, in time-outs and at the end of a period. These have come since.</summary>
    internal float NotCreditedYet(clsJugador player) =>
        managerMatch is { isPlayingLiveMatch: true, CurrentLiveMatch: { IsQuarterEnd: false } live }
            && player.nEquipo?.nEquipoPartido.EstaJugador(player) is not (null or CEnums.enPosicion.enPosFallo)
            ? Math.Max(0, player.dMinutoDesdeQueJuega - (float)live.QuarterTime / 60) : 0;

    public void RefreshMinutes()
    {
        if (player is not null)
            Min_Text?.Value = Minutes(player.GetEstadistica().dMinutos + NotCreditedYet(player));
    }

    public void Setup(clsJugador? jugador)
    {
        player = jugador;
        this.Fill(jugador is null ? null : DAO_Bplayer.GetBplayer(jugador.lID));
        Slider_Faltas?.SetRange(0, SIMULATOR_LINKER.GetNumFaultsToFouledOut());
        RefreshStats();
        UpdatePersonalState();
    }

    /// <param name="stats">What has just happened; null fills every cell anew.</param>
    public void RefreshStats(IReadOnlyList<COutputMatchWriter.TStatistics>? stats = null) =>
        Show(player is null ? new() : managerMatch.GetToldEstadistica(player), stats);

    /// <summary>Any line of the box score, also the sum of a whole side.</summary>
    public void Show(clsEstadistica line, IReadOnlyList<COutputMatchWriter.TStatistics>? stats = null)
    {
        foreach (var (cell, value, changedBy) in cells)
        {
            if (cell is null)
                continue;
            cell.Value = value(line);
            if (stats is not null && Array.Exists(changedBy, type => SIMULATOR_LINKER.IsCommentStatType(stats, type, player)))
                cell.LightUp(configuration.Colors.Color_UpdateStat);
        }
        Slider_Faltas?.SetQuietly(line.GetPersonales());
    }

    public void UpdatePersonalState()
    {
        if (player is null)
            return;
        var colors = configuration.Colors;
        if (Slider_PhysicalState is { } energy)
        {
            energy.SetQuietly(player.dEnergia);
            energy.Colour = energy.Filled < 1 / 3f ? colors.Color_bad : energy.Filled < 2 / 3f ? colors.Color_regular : colors.Color_good;
        }
        Image_Moral?.Picture = player.dMoral switch
        {
            <= 20 => colors.Sprite_bad,
            <= 40 => colors.Sprite_regular,
            <= 60 => colors.Sprite_good,
            <= 80 => colors.Sprite_very_good,
            _ => colors.Sprite_excellent,
        };
    }
}
