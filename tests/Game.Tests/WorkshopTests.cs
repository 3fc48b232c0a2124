/*
 * Opens each scene of the workshop, clicks through its visible tabs and its first button, and
 * fails if an error was logged on the way. The scene names come from GameScenes.Workshop, so a
 * scene added there is tested without a change here.
 */
namespace Benchside.Game.Tests;

public sealed class WorkshopTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    public static TheoryData<string> SceneNames => [.. GameScenes.Workshop.Keys];

    [Theory, MemberData(nameof(SceneNames))]
    public void A_scene_of_the_workshop_opens_and_can_be_clicked_through(string scene)
    {
        var errors = new List<string>();
        // Listens before Begin, so that errors during the start count as well.
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error)
                errors.Add(text);
        };
        var canvas = game.Stage.Root.Add(new SceneObject("Canvas")).Add(new Canvas());
        GameScenes.Begin(canvas.Object, PLATFORM_MODE.PC, scene);
        // Waits until the scene is current and the loading screen gone, for at most 2000 frames or
        // 200 s of game time.
        for (int i = 0; i < 2000 && (Scenes.CurrentName != scene || LoadingScreen.IsOpen()); i++)
            game.Step(1, 0.1);
        game.Step(20, 0.1);
        Assert.False(LoadingScreen.IsOpen(), "It never opens");
        foreach (var tab in canvas.Object.All<Toggle>(hiddenToo: false))
        {
            canvas.Click(tab.Object);
            game.Step(3, 0.1);
        }
        // Looked up after the tabs were clicked, so it is the first button visible on the tab left
        // open.
        foreach (var button in canvas.Object.All<Button>(hiddenToo: false).Take(1))
            canvas.Click(button.Object);
        game.Step(50, 0.1);
        Assert.Equal([], errors);
    }
}
