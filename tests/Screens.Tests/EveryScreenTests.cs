namespace Benchside.Screens.Tests;

public sealed class EveryScreenTests
{
    /// <summary>The first day has no results, no statistics and no past: the hardest one for most pages.</summary>
    [Theory, InlineData(2), InlineData(1), InlineData(114)]
    public void Every_screen_opens_on_the_first_day(long idLeague)
    {
        using var game = new ShownGame(idLeague, "2025-07-01");
        // Nobody negotiates about nothing.
        string[] otherScenes = ["Negotiation", "MainMenu", "Credits", "CreateGame", "Simulator", "Editor", "Arena", "Museum"];
        foreach (var screen in ShownGame.Get<Configuration_General>().UI.UIDefinitions.Keys)
            if (screen == UI_TYPE.Arena_Tickets || !otherScenes.Contains(screen.ToString().Split('_')[0]))
                game.Open(screen);
        Assert.Empty(game.Errors);
    }
}
