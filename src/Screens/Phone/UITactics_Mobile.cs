using System.Collections;

namespace Benchside.Screens;

/// <summary>How the club plays, section by section. Every change counts at once.</summary>
public sealed class UITactics_Mobile : UIScreen_Swipe
{
    /// <summary>The section of the plays that there are.</summary>
    public const int AllPlays = 2;

    private UIData_TEAM teamData = new();

    /// <summary>Chooses a player, over all of it.</summary>
    public required Component Transform_PopUp_Players { get; init; }

    /// <summary>The play that was touched, over the page.</summary>
    public required UIPart_Playbook_In_Action Play { get; init; }

    public override void PreOpen()
    {
        teamData = GetScreenData<UIData_TEAM>();
        teamData.team ??= DAO_TEAM.GetMyTeam();
        sectionData = teamData;
        base.PreOpen();
    }

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        Fill();
        EventManager.AddListener<GameEvent_UI_TacticLoaded>(LoadTactics);
    }

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_UI_TacticLoaded>(LoadTactics);

    private void LoadTactics(GameEvent_UI_TacticLoaded e) => Fill();

    private void Fill()
    {
        Transform_PopUp_Players.AutoFill(teamData.team);
        Play.AutoFill(teamData.team);
    }
}

/// <summary>Some of it, filled when it is shown and when a saved tactic is taken.</summary>
public sealed class UIScreen_Swipe_Section_Tactics : UIScreen_Swipe_Section<UIData_TEAM>
{
    public override void OnInitScreen() { }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UI_TacticLoaded>(LoadTactics);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UI_TacticLoaded>(LoadTactics);

    private void LoadTactics(GameEvent_UI_TacticLoaded e) => this.AutoFill(uiData?.team);

    public override IEnumerator ShowSection(bool right, bool animate)
    {
        Object.Active = true;
        this.AutoFill(uiData?.team);
        return base.ShowSection(right, animate);
    }
}

/// <summary>All plays there are. One that is added leads to those of the team, which hear of it only through here.</summary>
public sealed class UIScreen_Swipe_Section_Tactics_Playbook : UIScreen_Swipe_Section<UIData_TEAM>
{
    private const int TeamPlays = 1;
    private const double LookSeconds = 0.2;

    [GetDependency] private readonly Module_Update moduleUpdate = null!;

    /// <summary>The page around it; known once that is built.</summary>
    public UITactics_Mobile? tactics_Mobile { get; set; }

    public required UIFillData_Team_Playbook_List team_Playbook_List { get; init; }

    public override void OnInitScreen() { }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_UI_TacticLoaded>(LoadTactics);
        EventManager.AddListener<GameEvent_Playbook_Add_Attack_Selected>(AddPlaybookRowSelected);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_UI_TacticLoaded>(LoadTactics);
        EventManager.RemoveListener<GameEvent_Playbook_Add_Attack_Selected>(AddPlaybookRowSelected);
    }

    private void LoadTactics(GameEvent_UI_TacticLoaded e) => this.AutoFill(uiData?.team);

    private void AddPlaybookRowSelected(GameEvent_Playbook_Add_Attack_Selected e)
    {
        team_Playbook_List.FillData(uiData?.team);
        team_Playbook_List.AddPlaybookRowSelectedSection(e);
        moduleUpdate.ExecuteDelayed(Wait.Seconds(LookSeconds), () =>
        {
            if (tactics_Mobile.Exists())
                tactics_Mobile.OpenNewSection(TeamPlays);
        });
    }

    public override IEnumerator ShowSection(bool right, bool animate)
    {
        Object.Active = true;
        this.AutoFill(uiData?.team);
        return base.ShowSection(right, animate);
    }
}
