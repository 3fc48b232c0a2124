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
