/*
 * Checks how screens and scenes follow each other: loading, the way back, refused openings, tab
 * groups, queued information and the data of a screen. Most tests start the shell, ask for a
 * screen by event and compare the record that Hear returns, in which "+" is a screen opened and
 * "-" one closed. Open and Back do this in one go: ask, let the shell settle, read the record.
 * Since reading also empties the record, each comparison covers only what came after the one
 * before.
 */
namespace Benchside.Shell.Tests;

public sealed class ScreenTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestShell shell;

    public ScreenTests() => shell = new TestShell(game);

    public void Dispose() => game.Dispose();

    private string Open(UI_TYPE type, UIData? data = null, bool isTab = false)
    {
        // The callback writes "opened" into the same record, so its place among "+" and "-" shows
        // when the answer came.
        EventManager.TriggerEvent(new GameEvent_ShowUI(type, data, () => shell.Heard.Add("opened"), isTabGroupNavigation: isTab));
        shell.Settle();
        return shell.Hear();
    }

    private string Back()
    {
        var type = shell.UI.ShowPreviousScreen();
        shell.Settle();
        return $"{type}: {shell.Hear()}";
    }

    [Fact]
    public void Scenes_start_in_order_change_and_come_back()
    {
        shell.Start();
        Assert.Equal("manager registered, manager starts, loaded Scene_MainMenu, frame built, +MainMenu", shell.Hear());
        Assert.False(LoadingScreen.IsOpen());
        var menu = shell.UI;

        DependencyManager.Get<Manager_SceneLoader>()!.LoadGameScene();
        Assert.True(LoadingScreen.IsOpen());
        game.Step();
        // After one step the old scene's module is no longer registered, though the new scene has
        // not come up yet.
        Assert.Null(DependencyManager.Get<Module_UI>());
        shell.Settle();
        Assert.Equal("frame gone, manager registered, manager starts, loaded Scene_Game, frame built, +Game_Home", shell.Hear());
        Assert.False(menu.Exists());
        Assert.False(LoadingScreen.IsOpen());

        DependencyManager.Get<Manager_SceneLoader>()!.LoadMainMenuScene();
        shell.Settle();
        Assert.EndsWith("loaded Scene_MainMenu, frame built, +MainMenu", shell.Hear());
        // Only the scene and the overlay remain on the canvas, so neither of the two scenes left
        // behind has stayed there.
        Assert.Equal(["Scene_MainMenu", "Loading"], shell.Canvas.Object.Children.Select(o => o.Name));
        // Such text stands in the lines of a stack trace, so this finds exceptions that were
        // logged and swallowed.
        Assert.DoesNotContain(game.Lines, line => line.Contains("at Benchside.Shell"));
    }

    [Fact]
    public void The_way_back_follows_the_screens_that_were_opened()
    {
        shell.Start();
        // The record still holds the start of the shell, so only the returned type is compared:
        // "None: " has six characters.
        Assert.Equal("None: ", Back()[..6]);
        shell.Hear();
        Assert.Equal("-MainMenu, +Schedule, opened", Open(UI_TYPE.Schedule));
        Assert.Equal("-Schedule, +Lineup, opened", Open(UI_TYPE.Lineup));
        // The earlier request is opened again along with its callback, hence "opened". The menu
        // further down was not opened by Open and has none.
        Assert.Equal("Schedule: -Lineup, +Schedule, opened", Back());
        Assert.True(shell.UI.GetCurrentScreen()!.GetScreenData<UIData>().commingFromBack);

        Open(UI_TYPE.News);
        // Going to another tab takes the place of the current screen in the history: the way back
        // from Mails leads to Schedule, not to News.
        Assert.Equal("-News, +Mails, opened", Open(UI_TYPE.Mails, isTab: true));
        Assert.Equal("Schedule: -Mails, +Schedule, opened", Back());
        Assert.Equal("MainMenu: -Schedule, +MainMenu", Back());
        Assert.False(shell.UI.HasPreviousScreen());
    }

    [Fact]
    public void One_screen_opens_at_a_time_and_the_same_one_not_twice()
    {
        shell.Start();
        shell.Hear();
        var data = new UIData_Search { search_text = "a" };
        Open(UI_TYPE.News, data);
        // The same type with the same search text counts as the screen already open, even with a
        // searchMode given. It is not opened again, but the caller still gets his answer; the text
        // "b" does open it anew.
        Assert.Equal("opened", Open(UI_TYPE.News, new UIData_Search { search_text = "a", searchMode = UIData_Search.SearchMode.Team }));
        Assert.Equal("-News, +News, opened", Open(UI_TYPE.News, new UIData_Search { search_text = "b" }));
        Assert.True(shell.UI.GetCurrentScreen()!.Object is { ActiveInTree: true, Visible: true });
        Assert.Equal("opened", Open(UI_TYPE.None));
        // A type without a screen is only logged: the current one stays and the callback is not
        // called.
        Assert.Equal("", Open(UI_TYPE.Credits));

        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Mails));
        // Mails is still opening, so Lineup is refused. Its callback runs at once all the same,
        // before "+Mails", so no caller is left waiting.
        Assert.Equal("-News, opened, +Mails", Open(UI_TYPE.Lineup));
        Assert.Contains(game.Lines, line => line.EndsWith("CANCELED OPPENING: [Lineup] another screen is in oppening proccess..."));
        Assert.Contains(game.Lines, line => line.EndsWith("SCREEN NOT FOUND: Credits"));
    }

    [Fact]
    public void An_opening_that_is_stuck_gives_way_after_six_seconds()
    {
        var slow = new TestShell(game, openSeconds: 8);
        slow.Start();
        game.Step(60);
        slow.Hear();
        void Ask(UI_TYPE type) => EventManager.TriggerEvent(new GameEvent_ShowUI(type, null, () => slow.Heard.Add(type + " answered")));
        Ask(UI_TYPE.Schedule);
        // At 5 s the opening of Schedule still blocks, so Mails is refused and answered. At 6.1 s
        // it counts as stuck and Lineup gets through.
        game.Step(1, 5);
        Ask(UI_TYPE.Mails);
        game.Step(1, 1.1);
        Ask(UI_TYPE.Lineup);
        game.Step(60, 0.1);
        // Schedule is answered late but never shown, and it must not push Lineup away.
        Assert.Equal("-MainMenu, Mails answered, +Lineup, Lineup answered, Schedule answered", slow.Hear());
        Assert.True(slow.UI.IsScreenOpen(UI_TYPE.Lineup));
        Assert.False(slow.UI.OnShowScreenProcess);
    }

    [Fact]
    public void A_screen_finds_the_tab_group_that_its_flags_ask_for()
    {
        var general = new UIScreen_TabGroup("general", UI_TYPE.Team_Information, UI_TYPE.Schedule);
        var mine = new UIScreen_TabGroup("mine", UI_TYPE.Team_Information);
        shell.Configuration.UI.UITabGroups.Add(general);
        shell.Configuration.UI.UITabGroups_MyTeam.Add(mine);
        shell.Start();
        string Find(UI_TYPE type, bool isMine, bool isCollege)
        {
            var screen = new TestScreen([]) { ForceTabGroup_MyTeam = isMine, ForceTabGroup_NCAA = isCollege };
            screen.Internal_Init(new GameEvent_ShowUI(type));
            shell.UI.FindScreenTabGroup(screen);
            return $"{screen.TabGroup?.MainText} {screen.ForceTabGroup_MyTeam}";
        }
        Assert.Equal("general False", Find(UI_TYPE.Team_Information, false, false));
        Assert.Equal("mine True", Find(UI_TYPE.Team_Information, true, false));
        // Schedule is in no group of the own team, so the search falls back to the general ones
        // and clears the flag on the screen.
        Assert.Equal("general False", Find(UI_TYPE.Schedule, true, false));
        // With both flags set the group of the own team is not taken, and its flag is cleared here
        // too.
        Assert.Equal("general False", Find(UI_TYPE.Team_Information, true, true));
        Assert.Equal(" False", Find(UI_TYPE.News, false, false));
    }

    [Fact]
    public void Information_screens_wait_for_their_turn_and_end_at_home()
    {
        shell.Start();
        // Queued while the menu is open, so the queue has to outlive the change to the game scene.
        EventManager.TriggerEvent(new GameEvent_UI_QueuePendingInfo(UI_TYPE.Info_Month_End, null, () => shell.Heard.Add("month seen")));
        EventManager.TriggerEvent(new GameEvent_UI_QueuePendingInfo(UI_TYPE.News));
        DependencyManager.Get<Manager_SceneLoader>()!.LoadGameScene();
        shell.Settle();
        shell.Hear();
        string Next()
        {
            EventManager.TriggerEvent(new GameEvent_UI_ShowPendingInfo(() => shell.Heard.Add("next")));
            shell.Settle();
            return shell.Hear();
        }
        // Each request shows one queued screen, the oldest first, and that screen's own callback
        // runs before the one of the request. With the queue empty it opens Game_Home.
        Assert.Equal("-Game_Home, +Info_Month_End, month seen, next", Next());
        Assert.Equal("-Info_Month_End, +News, next", Next());
        Assert.Equal("-News, +Game_Home, next", Next());
    }

    [Fact]
    public void A_screen_given_the_wrong_data_goes_on_with_empty_ones()
    {
        var request = new GameEvent_ShowUI(UI_TYPE.News, new UIData { commingFromBack = true });
        var screen = new TestScreen([]);
        screen.Internal_Init(request);
        // Plain UIData is not UIData_Mail, so a new object takes its place. It keeps
        // commingFromBack and is stored in the request, so that request and screen go on with the
        // same data.
        var repaired = screen.GetScreenData<UIData_Mail>();
        Assert.True(repaired.commingFromBack);
        Assert.Same(repaired, request.data);
        Assert.IsType<UIData_TEAM>(screen.GetScreenData<UIData_TEAM>());
        // The shell is not started in this test, so the log begins with these two warnings.
        Assert.EndsWith("SUPER WARNING! Sub-Sub classes of UIData are not allowed! will never be properly casted", game.Lines[0]);
        Assert.EndsWith("SUPER WARNING! screen opening and expecting UIData_TEAM", game.Lines[1]);
    }
}
