using SkiaSharp;
using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>
/// A bracket as a tree of boxes. Where every round halves the one before, the two halves grow towards the final in the
/// middle; else, and on phones, the rounds go from left to right.
/// </summary>
internal static class BracketTemplates
{
    private const float HeadHeight = 44, JointWidth = 26, WidestColumn = 440;

    public static UIFillData_Competition_Bracket Bracket()
    {
        var tree = Stack();
        var group = new ToggleGroup();
        Toggle[] regions = [.. Enum.GetValues<N_NCAA_REGION>().Where(region => region != 0).Select(region => Tab("_ui_NCAA_region_" + region, group))];
        var tabs = Tabs(regions).Left();
        var nothing = Paragraph("_ui_bracket_none", "note").Aligned(Align.Centre).MaxSize(420).Middle();
        return new UIFillData_Competition_Bracket { Tree = tree.Grow(), Toggles_Region = regions, Panel_Regions = tabs, Text_Nothing = nothing }
            .On(Card(null, tabs, nothing, tree).Pad(16));
    }

    /// <summary>How many rounds a phone shows side by side with room for names. Those of colleges are long.</summary>
    internal static int RoundsOnPhone(CCOMPETITION competition) => DAO_COMPETITION.IsNCAA(competition.id) ? 3 : 4;

    public static Panel Tree(Bracket bracket)
    {
        var rounds = bracket.Rounds;
        bool isTwoSided = bracket.IsHalving && !Theme.IsHandheld;
        // Boxes have room to breathe where few clubs are left.
        bool isLarge = rounds[0].Ties.Count <= (isTwoSided ? 4 : 2) && !(Theme.IsHandheld && rounds.Count > 2);
        var parts = new List<Component>();
        for (int i = 0; i < rounds.Count - 1; i++)
        {
            var (ties, next) = (rounds[i].Ties, rounds[i + 1].Ties);
            parts.Add(Round(bracket, i, isTwoSided ? [.. ties.Take(ties.Count / 2)] : ties, isLarge, isTwoSided ? 1 : 0));
            parts.Add(Joint(isTwoSided ? ties.Count / 2 : ties.Count == 2 * next.Count ? ties.Count : 0, false));
        }
        parts.Add(Final(bracket, isLarge));
        for (int i = rounds.Count - 2; isTwoSided && i >= 0; i--)
        {
            var ties = rounds[i].Ties;
            parts.Add(Joint(ties.Count / 2, true));
            parts.Add(Round(bracket, i, [.. ties.Skip(ties.Count / 2)], isLarge, 2));
        }
        return Row(0, [.. parts]).Pack(Align.Centre);
    }

    /// <param name="group">The half where the halves are brackets of their own; 0 for none.</param>
    private static Panel Round(Bracket bracket, int round, IReadOnlyList<BracketTie> ties, bool isLarge, int group) =>
        Part(Head(bracket, round, group), Column(0, [.. ties.Select(tie => Stack(Tie(tie, isLarge).Centred().Wide()).Grow())]));

    private static Panel Final(Bracket bracket, bool isLarge)
    {
        int last = bracket.Rounds.Count - 1;
        var round = bracket.Rounds[last];
        if (round.Ties.Count != 1 || round.Phase.id_phase_next != 0)
            return Round(bracket, last, round.Ties, isLarge, 0);
        var trophy = Image(null, 96, 96).Middle().Bottom();
        new UIFillData_Competition_Info_Trophy { AutoFill = false, Image_CompetitionTropy = trophy }.On(trophy);
        var (shield, name) = (Image(null, 76, 76).Middle(), Paragraph(style: "title").Aligned(Align.Centre).With(text => text.MaxLines = 2));
        var champion = Column(8, shield, Text("_ui_championships_champion", "caption", "gold").Middle(), name)
            .Tagged(UIFillData_Competition_Bracket.ChampionTag).Hidden();
        new UIFillData_Team_Info { AutoFill = false, Image_TeamLogo = shield, Text_TeamName = name }.On(champion);
        return Part(Head(bracket, last, 0), Column(16, Stack(trophy).Grow(), Tie(round.Ties[0], isLarge), Stack(champion.Top().Wide()).Grow()));
    }

    private static Panel Part(Panel head, Panel body) => Column(0, head, body.Grow()).High().Grow().MaxSize(WidestColumn);

    private static Panel Head(Bracket bracket, int round, int group)
    {
        var phase = bracket.Rounds[round].Phase;
        string name = DAO_Competition_phase.GetPhaseTitle(phase);
        if (group > 0 && phase.num_groups > 1)
            name = $"{CompetitionView.GroupName(bracket.Competition, phase, group)}: {name}";
        int games = DAO_Competition_phase.GetNumRoundsPlayoffPhase(phase.Format);
        string form = games == 1 ? LocaleManager.getLiteral("_ui_bracket_one_game")!
            : LocaleManager.getLiteral(
                DAO_Competition_phase.GetNumVictoriesPhaseToQualify(phase.Format) < 0 ? "_ui_bracket_points_decide" : "_ui_bracket_best_of",
                "games", $"{games}")!;
        return Column(0, Text(name, "name").Aligned(Align.Centre).Shrinking(), Text(form, "note").Aligned(Align.Centre)).Size(0, HeadHeight);
    }

    private static Panel Joint(int ties, bool isMirrored)
    {
        var lines = Stack().Grow();
        new BracketLines(ties, isMirrored).On(lines);
        return Column(0, Space().Size(0, HeadHeight).Grow(0), lines).High().Size(JointWidth);
    }

    private static Panel Tie(BracketTie tie, bool isLarge)
    {
        var (a, b, state) = (Side(isLarge), Side(isLarge), Paragraph(style: "note"));
        var box = Box("inset", Flow.Column, a.Row, b.Row, state).Gap(isLarge ? 4 : 1).Pad(isLarge ? (14, 10) : (10, 5));
        new UIFillData_Competition_Leaderboard_PlayoffBox { Tie = tie, Side_a = a, Side_b = b, Text_State = state }.On(box);
        return box;
    }

    private static BracketBoxSide Side(bool isLarge)
    {
        var (seed, score) = (Text(style: "note").Aligned(Align.End), Text(style: isLarge ? "title" : "strong").Aligned(Align.End));
        var (shield, name) = (isLarge ? 30 : 22, Text(style: isLarge ? "strong" : "name").Shrinking());
        var logo = Image(null, shield, shield);
        var row = Box("", Flow.Columns(Sized(18, phone: 24), shield, 0, isLarge ? 56 : 36), seed, logo, name, score)
            .Gap(isLarge ? 10 : 7).Size(0, isLarge ? 36 : 25);
        new UIFillData_Team_Info { AutoFill = false, Image_TeamLogo = logo, Text_TeamName_Medium = name }.On(row);
        return new(row, seed, name, score);
    }
}

/// <summary>Leads each two ties of a round to the one in which their winners meet.</summary>
/// <param name="ties">On the side they come from.</param>
/// <param name="isMirrored">They come from the right.</param>
internal sealed class BracketLines(int ties, bool isMirrored) : Widget
{
    private const float Margin = 3;

    protected override void OnPaint(Painter g, SKRect box)
    {
        float X(float part) => isMirrored ? box.Right - Margin - part * (box.Width - 2 * Margin) : box.Left + Margin + part * (box.Width - 2 * Margin);
        float Y(int tie) => box.Top + (tie + 0.5f) * box.Height / ties;
        Colour colour = "scrollbar";
        // One tie alone leads straight on to the final.
        if (ties == 1)
            g.Line(X(0), Y(0), X(1), Y(0), colour, 2);
        for (int tie = 0; tie + 1 < ties; tie += 2)
        {
            float middle = (Y(tie) + Y(tie + 1)) / 2;
            g.Line(X(0), Y(tie), X(0.5f), Y(tie), colour, 2);
            g.Line(X(0), Y(tie + 1), X(0.5f), Y(tie + 1), colour, 2);
            g.Line(X(0.5f), Y(tie), X(0.5f), Y(tie + 1), colour, 2);
            g.Line(X(0.5f), middle, X(1), middle, colour, 2);
        }
    }
}
