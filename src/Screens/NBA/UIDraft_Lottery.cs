using System.Collections;

namespace Benchside.Screens;

/// <summary>The evening on which lots decide who picks first.</summary>
public sealed class UIDraft_Lottery : UIScreen_Base, ILeadsOn
{
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;

    public required UIDraft_Lottery_Picks Picks { get; init; }

    public required UIDraft_Lottery_Chances Chances { get; init; }

    public required UIDraft_Lottery_Picks_TV Television { get; init; }

    public required Button Button_BeginLottery { get; init; }

    public required Button Button_Skip { get; init; }

    public required Button Button_Continue { get; init; }

    protected override void OnInit()
    {
        Button_BeginLottery.Clicked += () => StartRoutine(StartLottery());
        Button_Skip.Clicked += () =>
        {
            Button_Skip.IsInteractable = false;
            manager_NBA.SkipLotteryFast();
        };
        Button_Continue.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Draft));
    }

    protected override void OnOpen()
    {
        Picks.Clear(1);
        Chances.FillData();
        Television.Clear();
        Offer(Button_BeginLottery);
        StartRoutine(manager_NBA.ShowNonLotteryTeams());
    }

    protected override void OnClose(bool isBeingDestroyed) => StopRoutines();

    private IEnumerator StartLottery()
    {
        Offer(Button_Skip);
        yield return manager_NBA.ShowLotteryTeams();
        Offer(Button_Continue);
    }

    /// <summary>Only one of them leads on.</summary>
    private void Offer(Button next)
    {
        foreach (var button in new[] { Button_BeginLottery, Button_Skip, Button_Continue })
            button.Object.Active = button == next;
        next.IsInteractable = true;
    }
}

/// <summary>The clubs whose lots are in the drum, and how likely each is to pick first.</summary>
public sealed class UIDraft_Lottery_Chances : VarnoBehaviour
{
    private const float Drawn = 0.35f;

    [GetDependency] private readonly Manager_NBA manager_NBA = null!;

    private readonly List<(long id_team, UIDraft_Lottery_Chances_Item item)> waiting = [];

    public required IReadOnlyList<UIDraft_Lottery_Chances_Item> lottery_items_list { get; init; }

    public void FillData()
    {
        waiting.Clear();
        var teams = manager_NBA.GetTeamsInLottery();
        for (int i = 0; i < lottery_items_list.Count; i++)
        {
            var item = lottery_items_list[i];
            item.Object.Active = i < teams.Count;
            if (i >= teams.Count)
                continue;
            item.Setup(DAO_TEAM.GetTeam(teams[i]), DAO_BALANCE.NBA.draft_lottery_numbers[i] / 10f);
            waiting.Add((teams[i], item));
        }
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UI_DraftLottery>(OnLotteryPicked);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_DraftLottery>(OnLotteryPicked);

    /// <summary>A club with two lots loses the smaller one first.</summary>
    private void OnLotteryPicked(GameEvent_UI_DraftLottery e)
    {
        int at = e.position > lottery_items_list.Count ? -1 : waiting.FindLastIndex(entry => entry.id_team == e.id_team);
        if (at < 0)
            return;
        StartRoutine(Fades.To(waiting[at].item, Drawn));
        waiting.RemoveAt(at);
    }
}

/// <summary>One club in the drum.</summary>
public sealed class UIDraft_Lottery_Chances_Item : VarnoBehaviour
{
    public required Text Text_Chance { get; init; }

    /// <param name="chance">In per cent.</param>
    public void Setup(CTEAM? team, float chance)
    {
        Text_Chance.Value = $"{chance}%";
        Object.Opacity = 1;
        this.Fill(team);
    }
}

/// <summary>What the cameras show: the club that was drawn last.</summary>
public sealed class UIDraft_Lottery_Picks_TV : VarnoBehaviour
{
    private const int LotteryPicks = 14;

    /// <summary>Stands there before the first lot is drawn.</summary>
    public required Component Before { get; init; }

    /// <summary>Shows the club.</summary>
    public required Component Drawn { get; init; }

    public required Text Text_Position { get; init; }

    public void Clear()
    {
        (Before.Object.Active, Drawn.Object.Active) = (true, false);
        Before.Object.Opacity = 1;
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UI_DraftLottery>(OnLotteryPicked);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_DraftLottery>(OnLotteryPicked);

    private void OnLotteryPicked(GameEvent_UI_DraftLottery e)
    {
        if (e.position > LotteryPicks)
            return;
        StopRoutines();
        StartRoutine(Show(e));
    }

    private IEnumerator Show(GameEvent_UI_DraftLottery e)
    {
        yield return Fades.To(Before.Object.Active ? Before : Drawn, 0);
        (Before.Object.Active, Drawn.Object.Active) = (false, true);
        Text_Position.Value = LocaleManager.getLiteral("_ui_draft_pick_number", "pick", $"{e.position}");
        Drawn.Fill(DAO_TEAM.GetTeam(e.id_team));
        yield return Fades.To(Drawn, 1);
    }
}
