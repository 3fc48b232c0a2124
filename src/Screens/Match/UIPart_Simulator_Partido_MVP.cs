/*
 * Shows one player with his figures from the running match: the latest scorer while a period is
 * played, the best rated one otherwise. Match events switch between the two, and OnEnabled picks
 * the right one for the moment at which the panel appears. These paths meet in SetUp, where a null
 * player hides the content. Scorers are found by ScorerOf in the statistics of a comment line, so
 * a line without a basket changes nothing.
 */
using Stat = Benchside.Simulator.SIMULATOR_LINKER.TStatisticsType;

namespace Benchside.Screens;

/// <summary>Who scored last while a period is played, and the best player of the match in between and at the end.</summary>
public sealed class UIPart_Simulator_Partido_MVP : VarnoBehaviour
{
    /// <summary>
    /// The entries that count as a score. ScorerOf compares them by their names, since an entry
    /// carries its type as text.
    /// </summary>
    private static readonly Stat[] Baskets = [Stat.basket_1_point, Stat.basket_2_points, Stat.basket_3_points];

    [GetDependency] private readonly Manager_Match managerMatch = null!;
    [GetDependency] private readonly Module_UI moduleUI = null!;

    /// <summary>Hidden while there is nobody to show.</summary>
    public required Component Content { get; init; }

    public Text? Text_Title { get; init; }

    public Text? Text_Points { get; init; }

    public Text? Text_Rebounds { get; init; }

    public Text? Text_Assists { get; init; }

    public Text? Text_IndexRating { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.AddListener<GameEvent_Match_QuarterStart>(OnQuarterStart);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        // Events raised while the panel was disabled were not heard, so the scorer is recovered
        // from the lines that the scene holds.
        if (managerMatch.isPlayingLiveMatch)
            ShowLastScorer();
        else
            ShowBest();
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.RemoveListener<GameEvent_Match_QuarterStart>(OnQuarterStart);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
    }

    /// <summary>
    /// A line without a known scorer leaves the player shown before in place.
    /// </summary>
    private void OnNewComment(GameEvent_Match_InfoRowComment e)
    {
        if (ScorerOf(e.infoRowComment.comment) is { } scorer)
            SetUp(scorer, "_ui_simulator_last_score");
    }

    /// <summary>
    /// The scorer of the last period does not carry over; the content stays hidden until somebody
    /// scores.
    /// </summary>
    private void OnQuarterStart(GameEvent_Match_QuarterStart e) => SetUp(null, "_ui_simulator_last_score");

    private void OnQuarterEnd(GameEvent_Match_QuarterEnd e) => ShowBest();

    /// <summary>
    /// Before the match has started nobody is shown, even if the match could already name a best
    /// player.
    /// </summary>
    private void ShowBest() =>
        SetUp(SIMULATOR_LINKER.GetMatch()?.GetMejorValorado() is { } best && managerMatch.CurrentLiveMatch is { Started: true } ? best.nJugador : null,
            "_ui_simulator_mvp");

    private void ShowLastScorer()
    {
        var lines = (moduleUI.GetCurrentScene() as UIScene_Match)?.LastComments() ?? [];
        // The newest line stands last, so the search runs backwards and stops at the first line
        // with a scorer. If there is none, the null hides the content.
        SetUp(lines.Reverse().Select(line => ScorerOf(line.comment)).FirstOrDefault(scorer => scorer is not null), "_ui_simulator_last_score");
    }

    /// <summary>
    /// Takes the first basket entry of the line and looks its player up in the home team, then in
    /// the visiting team. Null if there is no match, no basket, or neither team knows the id.
    /// </summary>
    private static clsJugador? ScorerOf(COutputMatchWriter.TLine line) =>
        SIMULATOR_LINKER.GetMatch() is { } match && line.statistics.Find(entry => Array.Exists(Baskets, type => entry.type == type.ToString())) is { } basket
            ? match.nEquipoLocal.GetJugador(basket.idPlayer) ?? match.nEquipoVisitante.GetJugador(basket.idPlayer)
            : null;

    public void SetUp(clsJugador? player, string title)
    {
        Content.Object.Active = player is not null;
        Text_Title?.Value = LocaleManager.getLiteral(title);
        if (player is null)
            return;
        var line = managerMatch.GetToldEstadistica(player);
        Text_Points?.Value = LocaleManager.formatNumber(line.GetPuntos());
        Text_Rebounds?.Value = LocaleManager.formatNumber(line.GetRebotes());
        Text_Assists?.Value = LocaleManager.formatNumber(line.iAsistencias);
        Text_IndexRating?.Value = LocaleManager.formatNumber(line.GetValoracion());
        this.Fill(DAO_Bplayer.GetBplayer(player.lID));
        // A player without a team is looked up with id 0 instead of failing on the null team.
        this.Fill(DAO_TEAM.GetTeam(player.nEquipo?.lID ?? 0));
    }
}
