namespace Benchside.Screens;

/// <summary>The knock-out rounds of a competition as a tree.</summary>
public sealed class UIFillData_Competition_Bracket : VarnoBehaviour, IFIllData_COMPETITION
{
    /// <summary>The part that only a finished competition has.</summary>
    internal const string ChampionTag = "Champion";

    private CCompetition_phase? shown;

    /// <summary>Filled by the page's panel that chooses between table and bracket.</summary>
    public bool AutoFill => false;

    /// <summary>Built anew for every competition.</summary>
    public required Panel Tree { get; init; }

    /// <summary>Where there are more brackets than fit side by side.</summary>
    public required Component Panel_Regions { get; init; }

    public required IReadOnlyList<Toggle> Toggles_Region { get; init; }

    public required Component Text_Nothing { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        for (int i = 0; i < Toggles_Region.Count; i++)
        {
            int region = i + 1;
            Toggles_Region[i].Changed += isOn =>
            {
                if (isOn && shown is not null)
                    EventManager.TriggerEvent(new GameEvent_UI_ChangeCompetitionPhase(shown, region));
            };
        }
    }

    public void FillData(CCOMPETITION? competition, CCompetition_phase? phase, int group)
    {
        shown = phase;
        Tree.Object.DestroyChildren();
        var bracket = competition is null || phase is null ? null : Bracket.Of(competition, phase, Math.Clamp(group, 1, Toggles_Region.Count));
        bool isEmpty = bracket is null || bracket.Rounds.Count == 0 || bracket.Rounds[0].Ties.Count == 0;
        Text_Nothing.Object.Active = isEmpty;
        Panel_Regions.Object.Active = bracket?.Groups > 2;
        if (isEmpty)
            return;
        for (int i = 0; i < Toggles_Region.Count; i++)
            Toggles_Region[i].SetQuietly(i + 1 == Math.Clamp(group, 1, Toggles_Region.Count));
        if (Theme.IsHandheld)
            bracket = bracket!.Around(phase!, BracketTemplates.RoundsOnPhone(competition!));
        Tree.Object.Add(BracketTemplates.Tree(bracket!).Object);
        foreach (var box in Tree.Object.All<UIFillData_Competition_Leaderboard_PlayoffBox>())
            box.SetUp();
        foreach (var trophy in Tree.Object.All<UIFillData_Competition_Info_Trophy>())
            trophy.FillData(competition, phase, group);
        if (bracket!.Rounds[^1].Ties is [{ IsOver: true } final] && Tree.Object.All<Panel>().Find(panel => panel.Object.Tag == ChampionTag) is { } champion)
        {
            champion.Object.Active = true;
            champion.Fill((final.A.IsThrough ? final.A : final.B).Team);
        }
    }
}

/// <summary>The labels of one club in a tie.</summary>
public sealed record BracketBoxSide(Panel Row, Text Text_Seed, Text Text_Name, Text Text_Result);

/// <summary>Two clubs, how their series stands, and the games that made it so.</summary>
public sealed class UIFillData_Competition_Leaderboard_PlayoffBox : VarnoBehaviour
{
    public required BracketTie Tie { get; init; }

    public required BracketBoxSide Side_a { get; init; }

    public required BracketBoxSide Side_b { get; init; }

    /// <summary>The results, as links, and the next date.</summary>
    public required Text Text_State { get; init; }

    public void SetUp()
    {
        Show(Side_a, Tie.A);
        Show(Side_b, Tie.B);
        Text_State.Value = StateOf(Tie);
        if (DAO_TEAM.GetMyTeam() is { } mine && (Tie.A.Team == mine || Tie.B.Team == mine) && !Tie.IsExpected)
            Object.Get<Panel>()!.Border = "accent";
    }

    private void Show(BracketBoxSide labels, BracketSide side)
    {
        labels.Row.Fill(side.Team);
        labels.Text_Seed.Value = side.Team is null || side.Seed == 0 ? "" : $"{side.Seed}";
        labels.Text_Result.Value = side.Score is { } score ? $"{score}" : "";
        labels.Text_Result.Colour = side.IsThrough ? "good" : null;
        labels.Row.Object.Opacity = Tie.IsOver && !side.IsThrough ? 0.5f : Tie.IsExpected ? 0.7f : 1;
        if (side.Team is null)
            (labels.Text_Name.Value, labels.Text_Name.Colour) = (LocaleManager.getLiteral("_ui_bracket_open"), "muted");
    }

    private static string StateOf(BracketTie tie)
    {
        if (tie.IsExpected)
            return LocaleManager.getLiteral("_ui_bracket_expected")!;
        var played = tie.Tie.Games.Where(game => DAO_Stats_match.GetStatsFromMatch(game.id, false) is { ended: 1 }).ToList();
        var next = tie.IsOver ? null : tie.Tie.Games.FirstOrDefault(game => !played.Contains(game));
        // The score of a single game stands above already.
        if (tie.Tie.Games.Count == 1)
            return LinkTo(tie.Tie.First, LocaleManager.formatDate(tie.Tie.First.date, shortformat: true));
        List<string> parts = [.. played.Select(game => Result(game, tie.A.Team?.id ?? 0))];
        if (next is not null)
            parts.Add(LocaleManager.formatDate(next.date, shortformat: true));
        return string.Join("\u00a0\u00a0·  ", parts);
    }

    /// <summary>The first club's points come first, wherever it played.</summary>
    private static string Result(CMatch game, long first)
    {
        var stats = DAO_Stats_match.GetStatsFromMatch(game.id, false)!;
        return LinkTo(game, game.id_team_a == first ? $"{stats.result_a}-{stats.result_b}" : $"{stats.result_b}-{stats.result_a}");
    }

    private static string LinkTo(CMatch game, string text) =>
        DAO_Stats_match.GetStatsFromMatch(game.id, false) is { ended: 1 } stats ? DAO_Stats_match.FormatWithLink(stats, text, LinkTargets.Match) : text;
}
