namespace Benchside.Screens;

/// <summary>How the club plays. Every change counts at once.</summary>
public sealed class UITactics : UIScreen_Base
{
    private CTEAM? Team;

    public override void PreOpen() => Team = GetScreenData<UIData_TEAM>().team ?? DAO_TEAM.GetMyTeam();

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        this.AutoFill(Team);
        EventManager.AddListener<GameEvent_UI_TacticLoaded>(LoadTactics);
    }

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_UI_TacticLoaded>(LoadTactics);

    private void LoadTactics(GameEvent_UI_TacticLoaded e) => this.AutoFill(Team);
}

/// <summary>Fills itself from the tactic that the club plays by.</summary>
public abstract class TacticsBinder : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] protected readonly Manager_Tactics manager_Tactics = null!;
    [GetDependency] protected readonly Module_Popups module_Popups = null!;

    protected CTEAM? Team { get; private set; }

    protected CTeam_tactic Tactic { get; private set; } = null!;

    public void FillData(CTEAM? team)
    {
        Team = team;
        if (team is null)
            return;
        Tactic = manager_Tactics.GenerateTactic(team.id);
        Show();
    }

    protected abstract void Show();

    /// <summary>The five whom the next opponent would begin with; empty without a next match.</summary>
    protected IReadOnlyList<CBplayer?> RivalStarters()
    {
        if (DAO_Match.GetNextMatchWithOffset(Team!.id, 0) is not { } match)
            return [];
        long rival = match.id_team_a == Team.id ? match.id_team_b : match.id_team_a;
        return [.. DAO_Bplayer.GetStartersBplayersFromTeam_ByAverageType(rival, BplayerAverageType.withoutCurrentState, false, true)
            .Select(rated => rated?.bPlayer)];
    }
}
