/*
 * Lists the lines of one chosen period and lays each of them out by side. FillRowsComments chooses
 * the period; from then on match events call Fill, which rebuilds the whole list from the scene's
 * dictionary instead of adding single rows. Each row decides in its Setup which of three boxes
 * shows the line.
 */
namespace Benchside.Screens;

/// <summary>All lines of one period, the newest on top. It grows with the period that is played; earlier ones stand still.</summary>
public sealed class UIPart_Simulator_Text_Comments_Panel : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Match managerMatch = null!;
    [GetDependency] private readonly Module_UI moduleUI = null!;

    /// <summary>
    /// Key into the scene's lines, and 0 until FillRowsComments is called. Periods count from 1.
    /// </summary>
    private int period;

    public required ScrollList<infoRowComment, UIPart_Simulator_Text_Row> List { get; init; }

    /// <summary>Above the last period's lines, once the match is over.</summary>
    public required UIPart_Simulator_Comment_Info m_SimulatorTextRowEndMatch { get; init; }

    private UIScene_Match? Scene => moduleUI.GetCurrentScene() as UIScene_Match;

    /// <summary>Lines of overtimes go on below the last period.</summary>
    private bool IsLive => period == Math.Min(SIMULATOR.quarterLive, SIMULATOR.numQuartersMatch);

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        EventManager.AddListener<GameEvent_Match_MatchEnd>(OnMatchEnd);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Match_InfoRowComment>(OnNewComment);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        EventManager.RemoveListener<GameEvent_Match_MatchEnd>(OnMatchEnd);
    }

    public void FillRowsComments(int quarter)
    {
        period = quarter;
        Fill();
        List.View.ScrollTo(0);
    }

    private void Fill()
    {
        // The scene keeps the lines oldest first, so they are turned round here. A period without
        // lines, or another current scene, gives an empty list.
        List.Items = [.. (Scene?.DictionaryQuarterComments.GetValueOrDefault(period) ?? []).AsEnumerable().Reverse()];
        ShowEndMatchRow(SIMULATOR_LINKER.HasMatchEnded() && period == SIMULATOR.numQuartersMatch);
    }

    public void ShowEndMatchRow(bool show)
    {
        m_SimulatorTextRowEndMatch.Object.Active = show;
        // Without a winner the text stays as it was. The name is escaped so that its characters
        // are not read as markup.
        if (show && SIMULATOR_LINKER.GetMatch()?.GetGanador() is { } winner)
            m_SimulatorTextRowEndMatch.Text_comment?.Value = LocaleManager.getLiteral("#COMENTARIO_FINAL_PARTIDO", "team_name",
                RichText.Escape(winner.sNombre));
    }

    private void OnNewComment(GameEvent_Match_InfoRowComment e)
    {
        // Lines of a period that is forced to its end are left to OnQuarterEnd, which fills the
        // list once. An earlier period on show gets no new lines.
        if (managerMatch.forceQuarterEnd || !IsLive)
            return;
        // Read before Fill replaces the items. One line is added on top, so with rows 40 high a
        // position of 300 becomes 340; at 0 the list stays at the top and the new line is seen.
        float read = List.View.Scrolled;
        Fill();
        // Whoever reads further down goes on reading the same lines.
        if (read > 0)
            List.View.ScrollTo(read + MatchTemplates.CommentHeight);
    }

    private void OnQuarterEnd(GameEvent_Match_QuarterEnd e)
    {
        // The counter already names the next period, hence the minus one: after the second of four
        // it stands at 3, which gives 2. The cap at the last regular period covers overtimes,
        // whose lines are kept there.
        if (managerMatch.forceQuarterEnd && period == Math.Min(SIMULATOR.quarterLive - 1, SIMULATOR.numQuartersMatch))
            Fill();
    }

    /// <summary>
    /// Fill decides by itself whether the period on show gets the row with the winner.
    /// </summary>
    private void OnMatchEnd(GameEvent_Match_MatchEnd e) => Fill();
}

/// <summary>A line on the side of the club that it is about, or across the middle.</summary>
public sealed class UIPart_Simulator_Text_Row : VarnoBehaviour
{
    public required UIPart_Simulator_Comment_Info simulatorCommentInfoLocal { get; init; }

    public required UIPart_Simulator_Comment_Info simulatorCommentInfoVisiting { get; init; }

    public required UIPart_Simulator_Comment_Info simulatorCommentInfoNeutral { get; init; }

    /// <summary>The clock and the score between the two sides.</summary>
    public required UIPart_Simulator_Comment_Info boxResult { get; init; }

    public void Setup(COutputMatchWriter.TLine comment, string currentResult)
    {
        var side = SIMULATOR_LINKER.IsCommentLocal(comment) ? simulatorCommentInfoLocal
            : SIMULATOR_LINKER.IsCommentVisiting(comment) ? simulatorCommentInfoVisiting
            : simulatorCommentInfoNeutral;
        // All three are set each time, so calling Setup again on the same row leaves no earlier
        // side showing.
        foreach (var info in (UIPart_Simulator_Comment_Info[])[simulatorCommentInfoLocal, simulatorCommentInfoVisiting, simulatorCommentInfoNeutral])
            info.Object.Visible = info == side;
        side.Setup(comment, currentResult);
        boxResult.Object.Visible = side != simulatorCommentInfoNeutral;
        boxResult.Setup(comment, currentResult);
    }
}
