namespace Benchside.Screens.Tests;

public sealed class SavingTests : IDisposable
{
    private readonly ShownGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_player_whose_game_cannot_be_saved_is_told_and_can_go_on()
    {
        // Without its header a game can't even be put into words.
        DB.Save_game.Delete(DB.Save_game.Fill()[0]);
        ShownGame.Get<Manager_Scene_Game>().SaveGame();
        game.Settle();
        Assert.False(LoadingScreen.IsOpen());
        Assert.Single(ShownGame.Get<Module_Popups>().Object.All<UIPopup_Alert>());
    }
}
