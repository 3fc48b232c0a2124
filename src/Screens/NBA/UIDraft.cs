using System.Collections;

namespace Benchside.Screens;

/// <summary>Draft night. The clubs choose one after another, and wait when it is the player's turn.</summary>
public sealed class UIDraft : UIScreen_Base, ILeadsOn
{
    private const int Rounds = 2;

    [GetDependency] private readonly Manager_NBA manager_NBA = null!;

    public required UIDraft_Info draft_info { get; init; }

    public required UIDraft_Players Players { get; init; }

    public required Component Tabs_Rounds { get; init; }

    /// <summary>Shows the picks of a round, by its number.</summary>
    public required IReadOnlyDictionary<int, Toggle> Toggles_Rounds { get; init; }

    public required Button Button_Begin { get; init; }

    public required Button Button_Skip { get; init; }

    public required Button Button_Continue { get; init; }

    /// <summary>The round whose picks are listed.</summary>
    private int shownRound;

    private static int NextRound => Manager_NBA.IsRoundOver(1) ? Rounds : 1;

    protected override void OnInit()
    {
        Toggles_Rounds.Hear(ShowRound);
        Button_Begin.Clicked += () =>
        {
            shownRound = NextRound;
            StartRoutine(manager_NBA.StartDraftRound(shownRound));
            Refresh();
        };
        Button_Skip.Clicked += () =>
        {
            Button_Skip.IsInteractable = false;
            manager_NBA.SkipDraftFast();
        };
        Button_Continue.Clicked += () => EventManager.TriggerEvent(new GameEvent_UI_ShowPendingInfo());
    }

    protected override void OnOpen()
    {
        EventManager.AddListener<GameEvent_UI_DraftPlayersRoundEnded>(OnRoundEnded);
        draft_info.Setup();
        Players.FillData();
        if (manager_NBA.HeldRound > 0)
            manager_NBA.ShowHeldRound();
        else
            ShowRound(NextRound);
        Refresh();
    }

    private void ShowRound(int round)
    {
        shownRound = round;
        manager_NBA.ShowPlayersDraftRound(round);
    }

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_UI_DraftPlayersRoundEnded>(OnRoundEnded);

    private void OnRoundEnded(GameEvent_UI_DraftPlayersRoundEnded e) => StartRoutine(RefreshAfterRound());

    /// <summary>The round tells it in its last step.</summary>
    private IEnumerator RefreshAfterRound()
    {
        while (manager_NBA.HeldRound > 0)
            yield return null;
        Refresh();
    }

    private void Refresh()
    {
        int held = manager_NBA.HeldRound;
        bool isOver = held == 0 && Manager_NBA.IsRoundOver(Rounds);
        Button_Begin.Object.Active = held == 0 && !isOver;
        Button_Begin.Label!.Value = LocaleManager.getLiteral("_ui_draft_begin_round", "round", $"{NextRound}");
        Button_Skip.Object.Active = held > 0;
        Button_Skip.IsInteractable = !manager_NBA.IsDraftSkipped;
        Button_Continue.Object.Active = isOver;
        // Looking back would hide the picks that are made.
        Tabs_Rounds.Object.Active = held == 0 && Manager_NBA.IsRoundOver(1);
        Toggles_Rounds.Mark(shownRound);
    }
}

/// <summary>Who is on the clock, and who was chosen last.</summary>
public sealed class UIDraft_Info : VarnoBehaviour
{
    [GetDependency] private readonly Module_Audio? module_Audio = null;

    public required Text Text_Draft_Title { get; init; }

    public required Text Text_Draft_Pick { get; init; }

    /// <summary>Shows the club on the clock.</summary>
    public required Component Club { get; init; }

    /// <summary>Shows whom it has chosen.</summary>
    public required Component Player { get; init; }

    /// <summary>In place of the player: what the club does.</summary>
    public required Text Text_State { get; init; }

    public void Setup()
    {
        Text_Draft_Title.Value = $"{LocaleManager.getLiteral("_ui_draft_NBA")} {DAO_Save_game.GetCurrentDate().Year}";
        Text_Draft_Pick.Value = "";
        Club.Object.Active = Player.Object.Active = false;
        Say(Manager_NBA.IsRoundOver(2) ? "_ui_draft_over" : "_ui_draft_before");
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UI_DraftPlayers>(OnPickEventRecieved);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_DraftPlayers>(OnPickEventRecieved);

    private void OnPickEventRecieved(GameEvent_UI_DraftPlayers e)
    {
        if (!e.showOnScreen)
            return;
        StopRoutines();
        StartRoutine(Show(e));
    }

    private IEnumerator Show(GameEvent_UI_DraftPlayers e)
    {
        Text_Draft_Pick.Value = $"{LocaleManager.getLiteral("_ui_draft_round_dots")} {e.round}   {LocaleManager.getLiteral("_ui_draft_pick_dots")} {e.pick}";
        Player.Object.Active = false;
        Say(e.player is null ? "_ui_draft_your_pick" : null);
        yield return Fades.To(Club, 0);
        Club.Object.Active = true;
        Club.Fill(DAO_TEAM.GetTeam(e.id_team));
        if (module_Audio.Exists())
            module_Audio.Sound2D_Play(AudioType.SFX_Draft_Team_Pick);
        yield return Fades.To(Club, 1);
        if (e.player is null)
            yield break;
        Player.Object.Active = true;
        Player.Object.Opacity = 0;
        Player.Fill(e.player);
        yield return Fades.To(Player, 1);
    }

    private void Say(string? key)
    {
        Text_State.Object.Active = key is not null;
        Text_State.Value = key is null ? "" : LocaleManager.getLiteral(key);
    }
}

/// <summary>Everybody who can still be drafted. On his turn the player chooses here, or leaves it to his assistant.</summary>
public sealed class UIDraft_Players : VarnoBehaviour
{
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;

    private CBplayer? selected;

    public required UIPart_Bplayer_List Table { get; init; }

    /// <summary>Clubs of other leagues only look on.</summary>
    public required Component Choice { get; init; }

    public required Button Button_Confirm { get; init; }

    public required Button Button_Assistant { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Assistant.Clicked += () =>
        {
            manager_NBA.DraftByAssistant();
            Refresh();
        };
        Button_Confirm.Clicked += () =>
        {
            if (selected is not null && manager_NBA.PickOfUser is > 0 and var pick && manager_NBA.GetPlayersFromDraft().Contains(selected))
                manager_NBA.DraftPlayerToTeam(DAO_TEAM.GetMyTeam()!.id, selected, manager_NBA.HeldRound, pick);
            Refresh();
        };
    }

    public void FillData()
    {
        selected = null;
        Choice.Object.Active = DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNBATeam(team.id);
        // Where ratings are secret, the order of the mock draft is all that everybody knows.
        Table.Setup([.. manager_NBA.GetPlayersFromDraft()], player =>
        {
            selected = player;
            Refresh();
        }, sortListOnLoad: !PlayerPieces.HidesRatings);
        Refresh();
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UI_DraftPlayers>(OnPlayerPicked);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_DraftPlayers>(OnPlayerPicked);

    private void OnPlayerPicked(GameEvent_UI_DraftPlayers e)
    {
        if (e.player is not null)
            Table.Remove(e.player);
        Refresh();
    }

    private void Refresh()
    {
        bool isTurn = manager_NBA.PickOfUser > 0;
        Button_Assistant.IsInteractable = isTurn;
        Button_Confirm.IsInteractable = isTurn && selected is not null;
        Button_Confirm.Explain(isTurn && selected is null ? LocaleManager.getLiteral("_ui_draft_choose_first") : isTurn ? ""
            : LocaleManager.getLiteral("_ui_draft_not_your_turn"));
    }
}
