/*
 * Starts the whole program on a test canvas and follows it from the splash screen through its
 * scenes, a folder that can't be used and a chain of questions. Start sets the data folder and
 * calls GameScenes.Begin; after that nothing moves until a test steps the game. Clicks go through
 * the canvas, and services are fetched from DependencyManager once the scene has had time to load.
 */
namespace Benchside.Game.Tests;

public sealed class StartTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    private (GameScenes Scenes, Canvas Canvas) Start(PLATFORM_MODE mode)
    {
        AppInfo.DataFolder = game.Folder;
        var canvas = game.Stage.Root.Add(new SceneObject("Canvas")).Add(new Canvas());
        return (GameScenes.Begin(canvas.Object, mode), canvas);
    }

    /// <summary>A manager that no scene has would silently leave its part of the game out.</summary>
    [Fact]
    public void Every_manager_is_a_service_of_every_scene_exactly_once()
    {
        var (scenes, _) = Start(PLATFORM_MODE.PC);
        // Searches the assemblies of both named types, so a new manager is found without being
        // listed here. Abstract classes and the managers of single scenes are left out.
        var managers = new[] { typeof(Manager_SceneLoader), typeof(HOME_BLOCK_TYPE) }.SelectMany(type => type.Assembly.GetTypes())
            .Where(type => type.IsSubclassOf(typeof(Manager_Base)) && !type.IsAbstract && !type.IsSubclassOf(typeof(Manager_Scene_Base)));
        var missing = managers.Except(scenes.Managers.Select(manager => manager.GetType())).Select(type => type.Name);
        Assert.True(!missing.Any(), $"Add to {nameof(GameScenes)}.{nameof(GameScenes.Managers)}: {string.Join(", ", missing)}");
        // Except ignores duplicates, so a manager that is listed twice shows only in this count.
        Assert.Equal(scenes.Managers.Count, scenes.Managers.DistinctBy(manager => manager.GetType()).Count());
    }

    [Theory, InlineData(PLATFORM_MODE.PC), InlineData(PLATFORM_MODE.MOBILE)]
    public void The_program_starts_and_every_scene_without_a_game_can_be_reached(PLATFORM_MODE mode)
    {
        var (_, canvas) = Start(mode);
        // Half a second in, the splash screen must still stand. The 4 s that follow are enough to
        // leave it.
        game.Step(5, 0.1);
        Assert.Equal(GameScenes.Splash, Scenes.CurrentName);
        game.Step(40, 0.1);
        foreach (var scene in new[] { SCENE_TYPE.Scene_CreateGame, SCENE_TYPE.Scene_Editor, SCENE_TYPE.Scene_MainMenu })
        {
            // Fetched anew in each round, so that it is the loader registered at that moment.
            var loader = DependencyManager.Get<Manager_SceneLoader>()!;
            loader.ExecuteSceneLoad(scene);
            game.Step(20, 0.1);
            Assert.Equal(scene, loader.GetCurrentSceneType());
            Assert.False(LoadingScreen.IsOpen(), $"{scene} never opens");
        }
        Assert.Equal(mode, DependencyManager.Get<Configuration_General>()!.PlatformMode);
        // Checked after three changes of scene, as the count would grow if a scene left its
        // objects on the canvas.
        Assert.Equal(2, canvas.Object.Children.Count);
    }

    [Fact]
    public void A_folder_that_can_not_be_used_is_named()
    {
        // A file takes the name Save, so no folder of that name can be made.
        File.WriteAllText(Path.Combine(game.Folder, "Save"), "no folder");
        var (_, canvas) = Start(PLATFORM_MODE.PC);
        game.Step(60, 0.1);
        Assert.False(LoadingScreen.IsOpen());
        // Exactly one button may be visible, and clicking it must quit the program.
        canvas.Click(Assert.Single(canvas.Object.All<Button>(hiddenToo: false)).Object);
        Assert.True(Device.IsQuitting);
    }

    [Fact]
    public void A_question_is_answered_once_and_may_lead_to_the_next()
    {
        var (_, canvas) = Start(PLATFORM_MODE.PC);
        game.Step(40, 0.1);
        var popups = DependencyManager.Get<Module_Popups>()!;
        var answers = new List<string>();
        // The second question is asked while the first is still being answered. It reuses the same
        // popup, so closing the first must not take the second with it.
        popups.ShowPopup_Confirmation("one?", answer =>
        {
            answers.Add("one " + answer);
            popups.ShowPopup_Confirmation("two?", second => answers.Add("two " + second), "yes");
        });
        game.Step(10, 0.1);
        var popup = popups.Object.All<UIPopup_Confirmation>()[0];
        canvas.Click(popup.Button_Confirm.Object);
        game.Step(10, 0.1);
        Assert.Equal(("two?", "yes"), (popup.Text_Message.Value, popup.Button_Confirm.Label!.Value));
        canvas.Click(popup.Button_Cancel.Object);
        // The second click comes before a step and must not add another answer.
        canvas.Click(popup.Button_Cancel.Object);
        game.Step(10, 0.1);
        Assert.Equal(["one True", "two False"], answers);
        Assert.False(popup.Object.Active);
    }
}
