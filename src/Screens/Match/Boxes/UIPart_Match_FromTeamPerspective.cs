namespace Benchside.Screens;

/// <summary>
/// A match as one club sees it: its opponent, home or away, and how it ended, or else its date. As a binder it takes the
/// player's own side.
/// </summary>
public sealed class UIPart_Match_FromTeamPerspective : VarnoBehaviour, IFIllData_Match
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    /// <summary>Parts with binders of the club itself and of its opponent.</summary>
    public Component? Parent_Team_Perspective { get; init; }

    public Component? Parent_Team_Other { get; init; }

    /// <summary>The result, which leads to the box score, or the day and the month.</summary>
    public Text? Text_Result { get; init; }

    /// <summary>"W" or "L", which leads there, too.</summary>
    public Text? Text_Result_Shortcut { get; init; }

    public Panel? Image_ResultColor { get; init; }

    public Image? Image_LocalVisitor { get; init; }

    public void FillData(CMatch? match, bool junior) => SetUp(match, DAO_TEAM.GetMyTeam(), junior);

    public void SetUp(CMatch? match, CTEAM? perspectiveTeam, bool junior = false)
    {
        if (match is null)
        {
            FillEmpty();
            return;
        }
        bool isFirst = match.id_team_a == perspectiveTeam?.id;
        Fill(Parent_Team_Perspective, perspectiveTeam);
        Fill(Parent_Team_Other, DAO_TEAM.GetTeam(isFirst ? match.id_team_b : match.id_team_a));
        Image_LocalVisitor?.Object.Visible = true;
        Image_LocalVisitor?.Picture = isFirst ? configuration.Colors.Sprite_MatchHome : configuration.Colors.Sprite_MatchVisitor;
        if (DAO_Stats_match.GetStatsFromMatch(match.id, junior) is not { ended: 1 } stats)
        {
            ShowOutcome(null, "");
            // As everywhere else: 5/10 would be October for some and May for others.
            Text_Result?.Value = LocaleManager.formatDate(match.date, shortformat: true);
            return;
        }
        string Link(string text) => DAO_Stats_match.FormatWithLink(stats, text, LinkTargets.Match);
        if (isFirst ? stats.result_a > stats.result_b : stats.result_b > stats.result_a)
            ShowOutcome(configuration.Colors.ColorWin_Text, Link(LocaleManager.getLiteral("_ui_schedule_victory_short")));
        else
            ShowOutcome(configuration.Colors.ColorLose_Text, Link(LocaleManager.getLiteral("_ui_schedule_defeat_short")));
        Text_Result?.Value = Link($"{LocaleManager.formatNumber(stats.result_a)} - {LocaleManager.formatNumber(stats.result_b)}");
    }

    /// <summary>Whether it is played at nobody's home.</summary>
    public static bool IsNeutral(CMatch match) => DAO_COMPETITION.IsCompetitionMatchNeutral(DAO_COMPETITION.GetCompetition(match.id_competition), match);

    private static void Fill(Component? parent, CTEAM? team)
    {
        parent?.Object.Active = true;
        parent?.Fill(team);
    }

    private void ShowOutcome(Colour? colour, string text)
    {
        Image_ResultColor?.Fill = colour;
        Text_Result_Shortcut?.Value = text;
    }

    public void FillEmpty()
    {
        ShowOutcome(null, "");
        Text_Result?.Value = "";
        Image_LocalVisitor?.Object.Visible = false;
    }
}
