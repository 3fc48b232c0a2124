using static Benchside.Simulator.CEnums;
using static Benchside.Simulator.SIMULATOR_LINKER.TStatisticsType;

namespace Benchside.Screens;

/// <summary>
/// What the coach has asked of a player. It is told in the place of his numbers until he has done it; then a mark stays
/// until the period ends, as he hears no other order before.
/// </summary>
public sealed class UIPart_Simulator_Bplayer_IndividualOrder_Info : VarnoBehaviour
{
    private static readonly SIMULATOR_LINKER.TStatisticsType[] EndOfAttack =
        [basket_2_points, failed_basket_2_points, basket_3_points, failed_basket_3_points, turnover, received_block, offensive_rebound, received_fault];

    private GameEvent_Simulator_IndividualOrder_Registered? lastIndividualOrder;
    private clsJugador? jugador;

    /// <summary>He has heard an order in this period.</summary>
    public required Component Image_IndividualOrders { get; init; }

    public required Text Text_IndividualOrders { get; init; }

    /// <summary>Makes room for the text.</summary>
    public required Component Numbers { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Match_StepQuarterPlay>(OnMatchNewStepQuarterPlay);
        EventManager.AddListener<GameEvent_Match_InfoRowComment>(OnMatchNewComment);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnMatchQuarterEnd);
        EventManager.AddListener<GameEvent_Simulator_IndividualOrder_Registered>(OnIndividualOrderRegistered);
        Show(null);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Match_StepQuarterPlay>(OnMatchNewStepQuarterPlay);
        EventManager.RemoveListener<GameEvent_Match_InfoRowComment>(OnMatchNewComment);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnMatchQuarterEnd);
        EventManager.RemoveListener<GameEvent_Simulator_IndividualOrder_Registered>(OnIndividualOrderRegistered);
    }

    public void SetUp(clsJugador? player)
    {
        jugador = player;
        Show(null);
    }

    private void OnIndividualOrderRegistered(GameEvent_Simulator_IndividualOrder_Registered e)
    {
        if (e.player == jugador)
            Show(e);
    }

    private void OnMatchNewComment(GameEvent_Match_InfoRowComment e)
    {
        if (lastIndividualOrder is not null && IsDone(lastIndividualOrder, e.infoRowComment.comment))
            Show(null);
    }

    /// <summary>A period begins with no order given.</summary>
    private void OnMatchNewStepQuarterPlay(GameEvent_Match_StepQuarterPlay e) => Image_IndividualOrders.Object.Visible = HasHeardOne;

    private void OnMatchQuarterEnd(GameEvent_Match_QuarterEnd e) => Show(null);

    private bool HasHeardOne => jugador is { eIndividualOrder: not ETypeTacticChange.NONE };

    private void Show(GameEvent_Simulator_IndividualOrder_Registered? order)
    {
        lastIndividualOrder = order;
        Text_IndividualOrders.Value = order is null ? null : Tell(order);
        Text_IndividualOrders.Object.Visible = order is not null;
        Numbers.Object.Visible = order is null;
        Image_IndividualOrders.Object.Visible = HasHeardOne;
    }

    private static string Tell(GameEvent_Simulator_IndividualOrder_Registered e)
    {
        string key = "_ui_simulador_individual_order_" + e.order.ToString().ToLowerInvariant();
        if (e.order == ETypeTacticChange.SHOUT_ANGRY)
            key += e.player.dLastMoralChange > 0 ? "_good" : "_bad";
        return LocaleManager.getLiteral(key, "bplayer_name", RichText.Escape(e.player.wsApodo), "value",
            LocaleManager.formatNumber(e.player.dLastMoralChange, 0, LocaleManager.RoundNumberType.floor));
    }

    /// <summary>Whether this line of the commentary tells how the order ended.</summary>
    public static bool IsDone(GameEvent_Simulator_IndividualOrder_Registered e, COutputMatchWriter.TLine line) => e.order switch
    {
        ETypeTacticChange.SHOUT_ANGRY or ETypeTacticChange.CHEER_POSITIVE =>
            line.text.Contains("gritar", StringComparison.OrdinalIgnoreCase) || line.text.Contains("animar", StringComparison.OrdinalIgnoreCase),
        ETypeTacticChange.DEFENSIVE_FAULT => SIMULATOR_LINKER.IsCommentStatType(line.statistics, done_fault, e.player),
        _ => Array.Exists(EndOfAttack, type => SIMULATOR_LINKER.IsCommentStatType(line.statistics, type, e.player)),
    };
}
