namespace Benchside.Screens;

/// <summary>The frame around a museum: whose it is, what there is to see, and the way out.</summary>
public sealed class UIScene_Museum : UIScene_Base
{
    [GetDependency] private readonly Manager_Scene_Museum managerSceneMuseum = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;

    public required Button Button_Back { get; init; }

    protected override void OnInit() => Button_Back.Clicked += OnButton_Back;

    protected override void OnOpen()
    {
        var team = managerSceneMuseum.ArenaMuseum?.Team;
        this.Fill(team);
        this.Fill(team is null ? null : DAO_TEAM.GetTeamArena(team));
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>The visitor stands at the door and chooses where to go.</summary>
    public override void ShowInitialScreen(Action? Callback)
    {
        Callback?.Invoke();
        LoadingScreen.HideLoading();
    }

    protected override bool OnKey(KeyPress press)
    {
        if (press.Key != Key.Escape)
            return base.OnKey(press);
        OnButton_Back();
        return true;
    }

    private void OnButton_Back()
    {
        if (moduleUI.GetCurrentScreen() is { } open)
            EventManager.TriggerEvent(new GameEvent_HideUI(open.UIType));
        module_Update.ExecuteDelayed(null, managerSceneMuseum.GoToGameScene);
    }
}

/// <summary>Leads to one part of the hall, and opens its page on arrival.</summary>
public sealed class ArenaMuseum_CameraFocuser : VarnoBehaviour
{
    private const int Overview = 4;

    [GetDependency] private readonly Module_Cameras module_Cameras = null!;
    [GetDependency] private readonly Module_UI module_UI = null!;

    public required Toggle Toggle_Camera { get; init; }

    public required int cameraIndex { get; init; }

    public required UI_TYPE screenToOpen { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_Camera.Changed += OnToggleCameraChanged;
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Arena_CameraBlendingStarted>(OnBlendingStarted);
        EventManager.AddListener<GameEvent_Arena_CameraBlendingFinished>(OnBlendingFinished);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Arena_CameraBlendingStarted>(OnBlendingStarted);
        EventManager.RemoveListener<GameEvent_Arena_CameraBlendingFinished>(OnBlendingFinished);
    }

    private void OnToggleCameraChanged(bool isOn)
    {
        if (!isOn)
        {
            if (module_UI.IsScreenOpen(screenToOpen))
                EventManager.TriggerEvent(new GameEvent_HideUI(screenToOpen));
            if (Toggle_Camera.Group?.Active is null)
                Travel(Overview, null);
            return;
        }
        Travel(cameraIndex, () => EventManager.TriggerEvent(new GameEvent_ShowUI(screenToOpen)));
    }

    private void Travel(int camera, Action? onArrived)
    {
        EventManager.TriggerEvent(new GameEvent_Arena_CameraBlendingStarted());
        module_Cameras.BackToPreviousCameras();
        module_Cameras.TravelToCamera(camera, () =>
        {
            EventManager.TriggerEvent(new GameEvent_Arena_CameraBlendingFinished());
            onArrived?.Invoke();
        });
    }

    private void OnBlendingStarted(GameEvent_Arena_CameraBlendingStarted e) => Toggle_Camera.IsInteractable = false;

    private void OnBlendingFinished(GameEvent_Arena_CameraBlendingFinished e) => Toggle_Camera.IsInteractable = true;
}

/// <summary>One kind of exhibits: from afar, or one after another close up.</summary>
public sealed class UIMuseum : UIScreen_Base
{
    [GetDependency] private readonly Module_Cameras module_Cameras = null!;
    [GetDependency] private readonly Manager_Scene_Museum managerSceneMuseum = null!;

    public required TrophiesType trophiesType { get; init; }

    public required Component Panel_Trophy_Info { get; init; }

    public required Button Button_Zoom_In { get; init; }

    public required Button Button_Zoom_Out { get; init; }

    /// <summary>Why there is nothing to look at.</summary>
    public required Text Text_Nothing { get; init; }

    protected override void OnInit()
    {
        Button_Zoom_In.Clicked += OnZoomInClicked;
        Button_Zoom_Out.Clicked += OnZoomOutClicked;
    }

    protected override void OnOpen()
    {
        var museum = managerSceneMuseum.ArenaMuseum;
        bool hasItems = museum?.HasItems(trophiesType) ?? false;
        Show(false);
        Button_Zoom_In.Object.Active = hasItems;
        Text_Nothing.Object.Parent!.Active = !hasItems;
        Text_Nothing.Value = LocaleManager.getLiteral(museum?.HasRoom(trophiesType) ?? false ? $"_ui_museum_no_{trophiesType.ToString().ToLowerInvariant()}"
            : "_ui_museum_too_small");
        Panel_Trophy_Info.Fill(museum is null ? null : DAO_TEAM.GetTeamArena(museum.Team));
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    private void OnZoomInClicked()
    {
        // The panel must listen before the first exhibit is told.
        Show(true);
        switch (trophiesType)
        {
            case TrophiesType.Champions:
                EventManager.TriggerEvent(new GameEvent_Museum_ZoomInTrophies());
                break;
            case TrophiesType.MVPs:
                EventManager.TriggerEvent(new GameEvent_Museum_ZoomInMVPs());
                break;
            case TrophiesType.Jerseys:
                EventManager.TriggerEvent(new GameEvent_Museum_ZoomJerseys());
                break;
            default:
                EventManager.TriggerEvent(new GameEvent_Museum_ZoomArena());
                break;
        }
    }

    private void OnZoomOutClicked()
    {
        Show(false);
        module_Cameras.BackToPreviousCameras();
    }

    private void Show(bool isNear)
    {
        Button_Zoom_In.Object.Active = !isNear;
        Panel_Trophy_Info.Object.Active = isNear;
    }
}

/// <summary>From one exhibit to its neighbour.</summary>
public sealed class UIMuseum_Trophies_Navigation : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Museum manager_Museum = null!;
    [GetDependency] private readonly Module_Cameras module_Cameras = null!;

    /// <summary>Views of one thing go round in a circle; exhibits have a first and a last.</summary>
    public bool HasOnlyViews { get; init; }

    public required Button Button_Left { get; init; }

    public required Button Button_Right { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Left.Clicked += () => Go(-1);
        Button_Right.Clicked += () => Go(1);
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_Museum_SelectedItem>(OnTrophySelected);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Museum_SelectedItem>(OnTrophySelected);

    private void Go(int direction)
    {
        if (HasOnlyViews)
            module_Cameras.MoveToNextCamera(direction);
        else
            manager_Museum.ShowNextItem(direction);
    }

    private void OnTrophySelected(GameEvent_Museum_SelectedItem e) =>
        (Button_Left.IsInteractable, Button_Right.IsInteractable) = (e.canMoveLeft, e.canMoveRight);
}

/// <summary>A part of the panel that tells of the exhibit in front of the visitor.</summary>
public abstract class UIMuseum_Info : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Scene_Museum managerSceneMuseum = null!;

    protected CTEAM? Team => managerSceneMuseum.ArenaMuseum?.Team;

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_Museum_SelectedItem>(OnTrophySelected);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Museum_SelectedItem>(OnTrophySelected);

    protected abstract void OnTrophySelected(GameEvent_Museum_SelectedItem e);
}

/// <summary>A competition that the club has won: how often, and when.</summary>
public sealed class UIMuseum_Trophies_Info : UIMuseum_Info
{
    public required Text Text_Titles { get; init; }

    public required ScrollList<string, UIMuseum_Trophies_Info_Row> Rows { get; init; }

    protected override void OnTrophySelected(GameEvent_Museum_SelectedItem e)
    {
        var (team, competition) = (Team, DAO_COMPETITION.GetCompetition(e.id_selected));
        if (team is null)
            return;
        int titles = DAO_Competition_championship.GetCompetitionChampionshipByCompetitionAndTeam(e.id_selected, team.id)?.championships ?? 0;
        this.Fill(competition, null, 0);
        Text_Titles.Value = LocaleManager.formatNumber(titles);
        var seasons = DAO_Competition_championship_champion.GetChampionsByCompetition(e.id_selected).Where(row => row.id_team_champion == team.id)
            .Select(row => row.season ?? "-").ToList();
        // Of the oldest titles only the number is known.
        if (seasons.Count < titles)
            seasons.Add(LocaleManager.getLiteral("_ui_museum_other_seasons"));
        Rows.Items = seasons;
    }
}

public sealed class UIMuseum_Trophies_Info_Row : VarnoBehaviour
{
    public required Text Text_Season { get; init; }

    public void Setup(string season) => Text_Season.Value = season;
}

/// <summary>The players of the club who were the best of a season, newest first.</summary>
public sealed class UIMuseum_Awards_Info : UIMuseum_Info
{
    public required ScrollList<CBplayer_achievement, UIMuseum_Awards_Info_Row> Rows { get; init; }

    protected override void OnTrophySelected(GameEvent_Museum_SelectedItem e)
    {
        this.Fill(DAO_COMPETITION.GetCompetition(e.id_selected), null, 0);
        if (Team is { } team)
            Rows.Items = [.. DAO_Bplayer_achievement.GetBplayerAchievements_FromTeamAndCompetition(team.id, e.id_selected, N_BPLAYER_ACHIEVEMENT_TYPE.SeasonMVP)
                .OrderByDescending(award => award.date)];
    }
}

public sealed class UIMuseum_Awards_Info_Row : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Images manager_Images = null!;

    public required Image Image_Photo { get; init; }

    public required Text Text_Name { get; init; }

    public required Text Text_Season { get; init; }

    public void Setup(CBplayer_achievement award)
    {
        Text_Season.Value = DAO_Save_game.GetSeasonStringFormatShort(award.date);
        if (DAO_Bplayer.GetBplayer(award.id_bplayer) is { } player)
        {
            Text_Name.Value = RichText.Escape($"{player.name} {player.surname}");
            manager_Images.SetBplayerPhoto(Image_Photo, player);
            return;
        }
        var retired = DAO_Retired_bplayer.GetRetired_ByIdBplayerOriginal(award.id_bplayer);
        Text_Name.Value = retired is null ? "-" : RichText.Escape(DAO_Retired_bplayer.GetRetiredPlayerFullName(retired));
        manager_Images.SetBplayerPhoto_Retired(Image_Photo, retired);
    }
}

/// <summary>Who wore the shirt.</summary>
public sealed class UIMuseum_RetiredJerseys_Info : UIMuseum_Info
{
    public required Text Text_Number { get; init; }

    public required Text Text_Years { get; init; }

    /// <summary>For one who still plays, and for one who has retired.</summary>
    public required Component Panel_Player { get; init; }

    public required UIPart_RetiredBplayer_Info uIPart_RetiredBplayer_Info { get; init; }

    protected override void OnTrophySelected(GameEvent_Museum_SelectedItem e)
    {
        if (DAO_Retired_jersey_number.GetRetired_jersey_number(e.id_selected) is not { } row)
            return;
        Text_Number.Value = LocaleManager.formatNumber(row.dorsal_retired);
        Text_Years.Value = row.years ?? "";
        var player = DAO_Bplayer.GetBplayer(row.id_bplayer);
        Panel_Player.Object.Active = player is not null;
        uIPart_RetiredBplayer_Info.Object.Active = player is null;
        if (player is not null)
            Panel_Player.Fill(player);
        else
            uIPart_RetiredBplayer_Info.SetUp(row.RetiredBplayer);
    }
}
