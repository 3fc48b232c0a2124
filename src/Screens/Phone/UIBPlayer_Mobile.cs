using System.Collections;

namespace Benchside.Screens;

/// <summary>All about one player, section by section. Opened without one it goes on with the last.</summary>
public sealed class UIBPlayer_Mobile : UIScreen_Swipe
{
    private UIData_Bplayer bplayerData = new();

    /// <summary>What can be done with him, above every section.</summary>
    public Component? Transform_General_Actions { get; init; }

    public override void PreOpen()
    {
        var data = GetScreenData<UIData_Bplayer>();
        data.bplayer ??= bplayerData.bplayer;
        sectionData = bplayerData = data;
        base.PreOpen();
    }

    protected override string? Subject => bplayerData.bplayer is { } player ? RichText.Escape(DAO_Bplayer.GetPlayerFullName(player)) : null;

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        FillActions();
        EventManager.AddListener<GameEvent_RefreshUI>(OnRefreshUI);
        UIPart_Recruit.GoOnFrom(this);
    }

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_RefreshUI>(OnRefreshUI);

    private void OnRefreshUI(GameEvent_RefreshUI e) => FillActions();

    private void FillActions() => Transform_General_Actions?.AutoFill(bplayerData.bplayer);
}

/// <summary>Some of it, filled each time it is shown, and after whatever changes him.</summary>
public sealed class UIScreen_Swipe_Section_Bplayer : UIScreen_Swipe_Section<UIData_Bplayer>
{
    public override void OnInitScreen() { }

    public override IEnumerator ShowSection(bool right, bool animate)
    {
        Object.Active = true;
        Fill();
        return base.ShowSection(right, animate);
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_RefreshUI>(OnRefreshUI);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_RefreshUI>(OnRefreshUI);

    private void OnRefreshUI(GameEvent_RefreshUI e) => Fill();

    private void Fill()
    {
        var player = uiData?.bplayer;
        this.AutoFill(player);
        this.AutoFill(player is null ? null : DAO_TEAM.GetTeam(player.Data.id_team));
    }
}
