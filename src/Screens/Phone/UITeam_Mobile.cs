using System.Collections;

namespace Benchside.Screens;

/// <summary>A club, section by section. Of the player's own only the first is needed: the menu has its other pages.</summary>
public sealed class UITeam_Mobile : UIScreen_Swipe
{
    private UIData_TEAM teamData = new();

    public override void PreOpen()
    {
        teamData = GetScreenData<UIData_TEAM>();
        teamData.team ??= DAO_TEAM.GetMyTeam();
        sectionData = teamData;
        InvalidateSwipes_OpenOnlyFirstScreen = UIType == UI_TYPE.Team_Information && DAO_TEAM.IsMyTeam(teamData.team);
        base.PreOpen();
    }

    protected override string? Subject => teamData.team is { } team ? RichText.Escape(DAO_TEAM.GetTeamName(team)) : null;

    protected override void OnInit() { }

    protected override void OnOpen() { }

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>Some of it. A club without juniors has no section for them.</summary>
public sealed class UIScreen_Swipe_Section_Team : UIScreen_Swipe_Section<UIData_TEAM>
{
    public bool juniorSection { get; init; }

    public override void OnInitScreen() { }

    public override void OnPreOpenScreen(UIData _data)
    {
        base.OnPreOpenScreen(_data);
        long id = uiData?.team?.id ?? 0;
        removeSection = juniorSection && (DAO_TEAM.IsNCAATeam(id) || DAO_TEAM.IsNBATeam(id));
    }

    public override IEnumerator ShowSection(bool right, bool animate)
    {
        Object.Active = true;
        var team = uiData?.team;
        this.AutoFill(team);
        this.AutoFill();
        this.AutoFill(team is null ? null : DAO_TEAM.GetTeamArena(team));
        return base.ShowSection(right, animate);
    }
}
