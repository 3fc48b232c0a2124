namespace Benchside.Screens;

/// <summary>Follows the round that the player looks at.</summary>
public interface IRoundChange_Receiver
{
    void RecieveRoundChange(int newRound);
}

/// <summary>Steps through the rounds of a phase. It opens on the one that was played last.</summary>
public sealed class UIFillData_Competition_RoundSelector : CompetitionBinder
{
    [GetDependency] private readonly Module_Update moduleUpdate = null!;

    private int round, maxRound;

    /// <summary>Told one frame later, when all parts of the page know the competition and phase.</summary>
    public event Action<int>? onRoundChanged;

    public required Button Button_PreviousRound { get; init; }

    public required Button Button_NextRound { get; init; }

    public required Text Text_Round { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_PreviousRound.Clicked += () => UpdateRound(round - 1);
        Button_NextRound.Clicked += () => UpdateRound(round + 1);
    }

    public int GetRound() => round;

    protected override void Show()
    {
        var matches = View.Phase is { } phase ? DAO_Match.GetAllMatchesFromPhaseGroup(phase.id, View.Group) : [];
        if (matches.Count == 0)
        {
            maxRound = 1;
            UpdateRound(1);
            return;
        }
        maxRound = matches.Max(match => match.round);
        var last = matches[0];
        foreach (var match in matches)
            if (match.date > last.date && DAO_Stats_match.GetStatsFromMatch(match.id, false) is { ended: 1 })
                last = match;
        UpdateRound(last.round);
    }

    private void UpdateRound(int newRound)
    {
        round = Math.Min(Math.Max(1, newRound), maxRound);
        Button_PreviousRound.IsInteractable = round > 1;
        Button_NextRound.IsInteractable = round < maxRound;
        Text_Round.Value = GetHeading();
        moduleUpdate.ExecuteDelayed(null, () => onRoundChanged?.Invoke(round));
    }

    private string GetHeading() => View.Phase switch
    {
        { } phase when DAO_Competition_phase.IsPlayedByDays(phase) && DAO_Match.GetAllMatchesFromPhaseRound(phase.id, round) is [var match, ..] =>
            LocaleManager.formatDateLong(match.date),
        { Type: N_COMPETITION_PHASE_TYPE.PlayOff } phase when maxRound == 1 => DAO_Competition_phase.GetPhaseTitle(phase),
        { Type: N_COMPETITION_PHASE_TYPE.PlayOff } => LocaleManager.getLiteral("_ui_competition_game", "number", $"{round}"),
        _ => LocaleManager.getLiteral("_ui_common_round", "number", $"{round}"),
    };
}

/// <summary>The matches of a round.</summary>
public sealed class UIFillData_Competition_Results : CompetitionBinder, IRoundChange_Receiver
{
    private int round;
    private CTEAM? myTeam;

    public bool Is_Junior { get; init; }

    public required ScrollList<CMatch, UIFillData_Competition_Results_Box> Boxes { get; init; }

    protected override void Show() => myTeam = DAO_TEAM.GetMyTeam();

    public void RecieveRoundChange(int newRound)
    {
        round = newRound;
        Boxes.Items = View.Phase is { } phase ? DAO_Match.GetAllMatchesFromPhaseGroupRound(phase.id, View.Group, round) : [];
        Boxes.View.ScrollTo(0);
    }

    public void Fill(UIFillData_Competition_Results_Box box, CMatch match) =>
        box.SetUp(match, Is_Junior, myTeam is not null && (match.id_team_a == myTeam.id || match.id_team_b == myTeam.id));
}

/// <summary>One match of a round: both clubs, and the result or the date.</summary>
public sealed class UIFillData_Competition_Results_Box : Component
{
    public required Component Parent_TeamA { get; init; }

    public required Component Parent_TeamB { get; init; }

    public required Text Text_Result { get; init; }

    /// <summary>Without it the date stands where the result will be.</summary>
    public Text? Text_Date { get; init; }

    public void SetUp(CMatch match, bool junior, bool isMine)
    {
        Parent_TeamA.Fill(DAO_TEAM.GetTeam(match.id_team_a));
        Parent_TeamB.Fill(DAO_TEAM.GetTeam(match.id_team_b));
        var stats = DAO_Stats_match.GetStatsFromMatch(match.id, junior);
        bool isPlayed = stats is { ended: 1 };
        string date = LocaleManager.formatDate(match.date, shortformat: true);
        Text_Result.Value = isPlayed ? DAO_Stats_match.FormatWithLink(stats!, $"{stats!.result_a} - {stats.result_b}", LinkTargets.Match)
            : Text_Date is null ? date : "-";
        if (Text_Date is null)
            Text_Result.Style = Theme.Text(isPlayed ? "strong" : "note");
        Text_Date?.Value = date;
        Object.Get<Panel>()!.IsOn = isMine;
    }
}
