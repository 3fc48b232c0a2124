namespace Benchside.Screens.Tests;

public sealed class SavingTests
{
    [Fact]
    public void A_player_whose_game_cannot_be_saved_is_told_and_can_go_on()
    {
        using var game = new ShownGame();
        // Without its header a game can't even be put into words.
        DB.Save_game.Delete(DB.Save_game.Fill()[0]);
        ShownGame.Get<Manager_Scene_Game>().SaveGame();
        game.Settle();
        Assert.False(LoadingScreen.IsOpen());
        Assert.Single(ShownGame.Get<Module_Popups>().Object.All<UIPopup_Alert>());
    }

    /// <summary>Older files don't hold him, and the index may be lost.</summary>
    [Fact]
    public void A_save_that_does_not_know_its_manager_asks_for_him()
    {
        using var game = new ShownGame(isNewGame: true);
        var managers = ShownGame.Get<Manager_User>();
        string own = managers.GetCurrentUserInfo().name!;
        managers.CreateUserInfo(new() { name = "Ann", birthDate = new(1980, 1, 1) }, null);
        ShownGame.Get<Module_Update>().StartRoutine(ShownGame.Get<Manager_Data>().SaveCurrentDataBase(null));
        game.Settle();
        Scenes.Load(nameof(SCENE_TYPE.Scene_MainMenu));
        game.Settle();
        ShownGame.Get<Manager_Scene_MainMenu>().ContinueLastSaveGame();
        game.Settle();
        game.Answer<UIPopup_Alert>(popup => popup.Button_Close!);
        game.Settle();
        var list = ShownGame.Get<Module_Popups>().Object.All<UIPopup_LoadManager>().Single();
        Assert.False(list.Button_Delete.Object.ActiveInTree);
        game.Canvas.Arrange();
        game.Canvas.Click(list.rowsContainer.Rows[1].Object);
        game.Canvas.Click(list.Button_Load.Object);
        game.Settle(200);
        Assert.Equal((nameof(SCENE_TYPE.Scene_Game), own), (Scenes.CurrentName, ShownGame.Get<Manager_User>().GetCurrentUserInfo().name));
    }

    /// <summary>It ends a game that nobody looks at, and asks nobody.</summary>
    [Theory, InlineData(PLATFORM_MODE.MOBILE, true), InlineData(PLATFORM_MODE.PC, false)]
    public void A_phone_saves_when_the_days_stop(PLATFORM_MODE mode, bool isSaved)
    {
        using var game = new ShownGame(isNewGame: true, today: "2025-07-05", mode: mode);
        var (data, today) = (ShownGame.Get<Manager_Data>(), DAO_Save_game.GetCurrentDate());
        Assert.True(data.HasUnsavedGame);
        foreach (var mail in DAO_Mail.Fill())
            (mail.read, mail.answered) = (true, true);
        game.Canvas.Click(((UIScene_Game)ShownGame.Get<Module_UI>().GetCurrentScene()!).Button_Continue.Object);
        game.Settle(10);
        game.Canvas.KeyDown(Key.Escape);
        game.Settle();
        Assert.True(DAO_Save_game.GetCurrentDate() > today);
        Assert.False(ShownGame.Get<Module_Popups>().IsPopupOpen(UI_POPUP.DaysProgress));
        Assert.Equal(isSaved, !data.HasUnsavedGame);
    }
}
