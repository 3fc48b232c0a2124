using System.Collections;

namespace Benchside.Screens;

/// <summary>A move that the player can make to win a youngster.</summary>
/// <param name="Discovery">What he learns by it; null for nothing.</param>
/// <param name="Confirm">Asks whether he is sure, and makes it.</param>
/// <param name="Obstacle">What keeps him from it today; null for nothing.</param>
public sealed record RecruitingMove(string Name, string Icon, string Commentary, string? Discovery, int Points, int Days, int Cost, bool IsDone, bool IsOpen,
    Action Confirm, string? Obstacle = null);

/// <summary>
/// Courts a youngster: five moves that bring him nearer, and a question that he answers. A bar shows how near he is; when
/// the popup opens it rises by what the last move has brought.
/// </summary>
public abstract class UIPopup_Recruiting : UIPopup_Base
{
    private const float RestSeconds = 0.15f, RiseSeconds = 0.75f;

    private RecruitingMove? chosen;
    private Routine? rise;
    private bool isListening;

    public required RecruitingParts Parts { get; init; }

    protected CBplayer bplayer { get; private set; } = null!;

    /// <summary>Points that moves may still use.</summary>
    protected abstract int PointsLeft { get; }

    protected abstract int FreePlaces { get; }

    /// <summary>One for each card; none when he has given his last answer.</summary>
    protected abstract IReadOnlyList<RecruitingMove> GetMoves();

    /// <summary>Decisions behind him, and the part of the way to the next.</summary>
    /// <param name="removedActions">How many of the latest moves to leave out.</param>
    protected abstract float GetProgress(int removedActions);

    /// <summary>Opens the talks if there are none.</summary>
    protected abstract void Begin();

    /// <summary>Not for some days after he has said no.</summary>
    protected abstract bool IsListening { get; }

    /// <summary>Where he lives and what he thinks of the club; null until somebody has found it out.</summary>
    protected abstract (string Home, string? Interest, N_NCAA_INTEREST_TYPES InterestType) GetKnown();

    protected override void OnInit()
    {
        Parts.Cancel.Clicked += Close;
        Parts.Confirm.Clicked += OnButtonConfirm;
        foreach (var card in Parts.Cards)
            card.Chosen += Choose;
    }

    protected override void OnOpen()
    {
        if (popupBaseData is not PopupData_Player { bplayer: { } player })
            return;
        bplayer = player;
        Begin();
        isListening = IsListening;
        Parts.Thinking.Object.Active = false;
        ShowProgress(GetProgress(1));
        RefreshUI();
    }

    protected override void OnClose() { }

    /// <summary>The player may have closed the popup, or turned to somebody else, while one was thinking.</summary>
    private bool IsAbout(CBplayer youngster) => IsRunning && bplayer == youngster;

    /// <summary>He has answered: the next moves are shown, or the popup closes.</summary>
    protected void ShowAnswer(CBplayer youngster, bool goesOn)
    {
        if (!IsAbout(youngster))
            return;
        if (goesOn)
            RefreshUI();
        else
            Close();
    }

    /// <summary>Shows the moves that are left, and lets the bar rise.</summary>
    private void RefreshUI()
    {
        this.Fill(bplayer);
        UIFillData_Team_Recruiting.Show(Parts.Places, Parts.PointsLeft, FreePlaces, PointsLeft);
        var (home, interest, type) = GetKnown();
        Parts.Residence.Value = home;
        Parts.Interest.Value = interest ?? "?";
        Parts.Interest.Colour = interest is null ? null
            : type switch { N_NCAA_INTEREST_TYPES.VERY_HIGH or N_NCAA_INTEREST_TYPES.HIGH => "good", N_NCAA_INTEREST_TYPES.NORMAL => "fair", _ => "bad" };
        var moves = GetMoves();
        for (int i = 0; i < Parts.Cards.Count; i++)
            Parts.Cards[i].Show(moves.ElementAtOrDefault(i) is { } move ? move with { IsOpen = move.IsOpen && isListening } : null);
        Choose(null);
        rise?.Stop();
        rise = StartRoutine(Rise(GetProgress(0)));
    }

    private void Choose(RecruitingMove? move)
    {
        chosen = move;
        Parts.Confirm.IsInteractable = move is not null;
        Parts.Commentary.Value = LocaleManager.getLiteral(move?.Commentary ?? (isListening ? "_ui_recruiting_choose" : "_ui_recruiting_refuses"));
        Parts.Points.Value = move is null ? "-" : LocaleManager.formatNumber(move.Points);
        Parts.Days.Value = move is null ? "-" : move.Days == 0 ? LocaleManager.getLiteral("_ui_recruiting_at_once")
            : LocaleManager.formatNumber(DaysToWait(move.Days));
        Parts.Price.Value = move is null ? "-" : PriceOf(move.Cost);
        Parts.Discovery.Value = move?.Discovery is { } discovery ? LocaleManager.getLiteral(discovery) : "-";
    }

    /// <summary>The day of the move counts: one of two days is over tomorrow.</summary>
    private static int DaysToWait(int days) => days - 1;

    /// <summary>With simple finances no budget pays for a move.</summary>
    protected static string PriceOf(int cost) =>
        cost == 0 || DAO_Team_finances.IsSimple ? LocaleManager.getLiteral("_ui_recruiting_free") : LocaleManager.formatMoney(cost);

    private void OnButtonConfirm()
    {
        if (chosen is not { } move)
            return;
        if (PointsLeft < move.Points)
            Say("_ui_negotiation_popup_alert_insuficient_point");
        else
            move.Confirm();
    }

    protected void Say(string key) => module_Popups.ShowPopup_Alert(LocaleManager.getLiteral(key));

    /// <summary>Asks before a move. The youngster's next one waits until its days are over, so the popup closes.</summary>
    /// <param name="price">As the question names it.</param>
    protected void AskForMove(string name, CEmployee? employee, string price, int days, int points, Action make) =>
        Ask("_ui_negotiation_popup_confirm_action", name, employee, new() { ["param2"] = $"{DaysToWait(days)}", ["param3"] = price, ["param4"] = $"{points}" },
            () =>
            {
                make();
                Close();
                EventManager.TriggerEvent(new GameEvent_RefreshUI());
            });

    /// <summary>Asks before a question to the youngster, who then thinks for a while.</summary>
    protected void AskForDecision(string name, CEmployee? employee, Action make, Action decide) =>
        Ask("_ui_negotiation_popup_confirm_action_final", name, employee, [], () =>
        {
            make();
            // He answers also when the player does not wait for it.
            StartRoutine(Think(decide), whileHidden: true);
        });

    private void Ask(string key, string name, CEmployee? employee, Dictionary<string, string> values, Action onYes)
    {
        values["param1"] = name;
        values["employee_name"] = employee is null ? "-" : DAO_Employee.GetEmployeeFullName(employee);
        values["bplayer_name"] = DAO_Bplayer.GetPlayerFullName(bplayer);
        module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral(key, values), isSure =>
        {
            if (isSure)
                onYes();
        });
    }

    private IEnumerator Think(Action decide)
    {
        Parts.Thinking.Object.Active = true;
        Parts.Confirm.IsInteractable = false;
        yield return Wait.RealSeconds(Randoms.For(nameof(UIPopup_Recruiting)).Next(2, 4));
        Parts.Thinking.Object.Active = false;
        decide();
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    }

    private IEnumerator Rise(float end)
    {
        float start = Parts.Stages.Sum(stage => stage.Bar.Value);
        yield return Wait.Seconds(RestSeconds);
        for (float time = 0; time < RiseSeconds && end > start; time += Clock.Delta)
        {
            ShowProgress(start + (end - start) * time / RiseSeconds);
            yield return null;
        }
        ShowProgress(end);
    }

    private void ShowProgress(float value)
    {
        for (int i = 0; i < Parts.Stages.Count; i++)
            Parts.Stages[i].Bar.SetQuietly(value - i);
    }
}

/// <summary>A move as a card: what it is, and whether it has been made or can't be made yet.</summary>
public sealed class RecruitingCard : VarnoBehaviour
{
    private RecruitingMove? move;

    public event Action<RecruitingMove>? Chosen;

    public required Toggle Toggle_Action { get; init; }

    public required Image Image_Action { get; init; }

    public required Text Text_Action { get; init; }

    public required Text Text_State { get; init; }

    /// <summary>The one that he answers.</summary>
    public bool IsDecision { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_Action.Changed += isOn =>
        {
            if (isOn && move is not null)
                Chosen?.Invoke(move);
        };
    }

    public void Show(RecruitingMove? shown)
    {
        move = shown;
        Object.Active = shown is not null;
        Toggle_Action.SetQuietly(false);
        if (shown is null)
            return;
        Toggle_Action.IsInteractable = shown.IsOpen;
        Text_Action.Value = shown.Name;
        Image_Action.Picture = shown.IsDone ? "check" : shown.IsOpen ? shown.Icon : "lock";
        Image_Action.Tint = shown.IsDone ? "good" : !shown.IsOpen ? "muted" : IsDecision ? "accent" : "link";
        Text_State.Value = LocaleManager.getLiteral(shown.IsDone ? "_ui_recruiting_done" : !shown.IsOpen ? "_ui_recruiting_locked"
            : shown.Obstacle ?? (IsDecision ? "_ui_recruiting_question" : shown.Discovery ?? "_ui_recruiting_wins_him"));
    }
}
