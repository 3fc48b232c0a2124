namespace Benchside.Screens;

/// <summary>Players and clubs whose name holds what was typed.</summary>
public sealed class UISearch : UIScreen_Base
{
    private const int MostBplayers = 50;

    public required UIPart_Bplayer_List PartList_bplayers { get; init; }

    public required UIPart_TeamList PartList_teams { get; init; }

    /// <summary>On phones both lists are hidden until there was something to look for.</summary>
    public Component? Found { get; init; }

    protected override void OnInit() { }

    protected override void OnOpen() => SetNewSearch(GetScreenData<UIData_Search>().search_text);

    protected override void OnClose(bool isBeingDestroyed) { }

    public void SetNewSearch(string? text)
    {
        text = text?.Trim() ?? "";
        Found?.Object.Active = text.Length > 0;
        // On phones the field lies on the page, and says what the lists are about.
        foreach (var box in Object.All<UIPart_SearchBox>())
            box.Input_SearchBox.SetQuietly(text);
        PartList_bplayers.Setup(text.Length == 0 ? [] : DAO_Bplayer.FindBplayersByName(text, MostBplayers),
            player => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = player })));
        PartList_teams.SetUp(text.Length == 0 ? [] : DAO_TEAM.FindTeamsByName(text),
            team => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Team_Information, new UIData_TEAM { team = team })), null, false, false);
    }
}

/// <summary>The field in the game's frame that opens the search.</summary>
public sealed class UIPart_SearchBox : VarnoBehaviour
{
    public required TextField Input_SearchBox { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Input_SearchBox.Submitted += text =>
        {
            if (!string.IsNullOrWhiteSpace(text))
                EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Search_Global, new UIData_Search { search_text = text }));
        };
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_ShowUI>(OnShowUI);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_ShowUI>(OnShowUI);

    /// <summary>What was looked for is of no use on other pages.</summary>
    private void OnShowUI(GameEvent_ShowUI e)
    {
        if (e.uiType != UI_TYPE.Search_Global)
            Input_SearchBox.SetQuietly("");
    }
}
