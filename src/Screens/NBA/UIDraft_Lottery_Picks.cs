namespace Benchside.Screens;

/// <summary>The thirty picks of a round. It hears of each: whose it is, and whom it brought.</summary>
public sealed class UIDraft_Lottery_Picks : VarnoBehaviour
{
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;

    /// <summary>In the order of the picks.</summary>
    public required IReadOnlyList<UIDraft_Lottery_Picks_Row> lottery_picks_list { get; init; }

    /// <summary>Nothing is known yet but the numbers.</summary>
    public void Clear(int round)
    {
        for (int i = 0; i < lottery_picks_list.Count; i++)
            lottery_picks_list[i].Setup(PickOf(round, i), 0);
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_UI_DraftLottery>(OnLotteryPicked);
        EventManager.AddListener<GameEvent_UI_DraftPlayersShowRound>(OnShowRound);
        EventManager.AddListener<GameEvent_UI_DraftPlayers>(OnPlayerPicked);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_UI_DraftLottery>(OnLotteryPicked);
        EventManager.RemoveListener<GameEvent_UI_DraftPlayersShowRound>(OnShowRound);
        EventManager.RemoveListener<GameEvent_UI_DraftPlayers>(OnPlayerPicked);
    }

    private int PickOf(int round, int index) => (round - 1) * lottery_picks_list.Count + index + 1;

    private void OnLotteryPicked(GameEvent_UI_DraftLottery e) => lottery_picks_list[e.position - 1].Reveal(e.position, e.id_team);

    private void OnShowRound(GameEvent_UI_DraftPlayersShowRound e)
    {
        var order = manager_NBA.GetDraftPickOrder();
        for (int i = 0; i < lottery_picks_list.Count; i++)
            lottery_picks_list[i].Setup(PickOf(e.round, i), order[PickOf(e.round, i) - 1]);
    }

    private void OnPlayerPicked(GameEvent_UI_DraftPlayers e)
    {
        var row = lottery_picks_list[(e.pick - 1) % lottery_picks_list.Count];
        if (e.player is null)
            row.MarkOnClock(true);
        else
            row.SetPlayer(e.pick, e.id_team, e.player);
    }
}

/// <summary>One pick: its number, the club, and the player once he is chosen.</summary>
public sealed class UIDraft_Lottery_Picks_Row : VarnoBehaviour
{
    public required Text Text_PickNumber { get; init; }

    /// <summary>Shows the club.</summary>
    public required Component Club { get; init; }

    /// <summary>Makes room for the player; null where there is enough for both.</summary>
    public Text? Text_TeamName { get; init; }

    /// <summary>Shows the player; the lottery has none.</summary>
    public Component? Player { get; init; }

    /// <param name="id_team">0 while it is not known.</param>
    public void Setup(int pick, long id_team)
    {
        Text_PickNumber.Value = $"{pick}";
        var team = DAO_TEAM.GetTeam(id_team);
        Club.Fill(team);
        Club.Object.Opacity = team is null ? 0 : 1;
        Text_TeamName?.Object.Active = true;
        Player?.Object.Active = false;
        MarkOnClock(false);
        Object.Get<Panel>()!.Fill = DAO_TEAM.IsMyTeam(team) ? "hover" : null;
    }

    public void Reveal(int pick, long id_team)
    {
        Setup(pick, id_team);
        Club.Object.Opacity = 0;
        StartRoutine(Fades.To(Club, 1));
    }

    public void SetPlayer(int pick, long id_team, CBplayer player)
    {
        Setup(pick, id_team);
        if (Player is null)
            return;
        Text_TeamName?.Object.Active = false;
        Player.Object.Active = true;
        Player.Fill(player);
        Player.Object.Opacity = 0;
        StartRoutine(Fades.To(Player, 1));
    }

    /// <summary>The club chooses now.</summary>
    public void MarkOnClock(bool isOnClock) => Object.Get<Panel>()!.IsOn = isOnClock;
}
