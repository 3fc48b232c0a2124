using System.Collections;

namespace Benchside.Game;

/// <summary>
/// Shows that a published program works where nobody looks: from the main menu into a new game with that club, through
/// its first day, and out. The program ends with 0 only then.
/// </summary>
internal sealed class FirstDay(long id_team) : Component
{
    protected override void OnStarted()
    {
        Environment.ExitCode = 1;
        StartRoutine(Play());
    }

    private IEnumerator Play()
    {
        while (!IsShown(SCENE_TYPE.Scene_MainMenu))
            yield return null;
        Console.WriteLine("The main menu is there");
        DependencyManager.Get<Manager_Scene_MainMenu>()!.CreateNewGame();
        while (!IsShown(SCENE_TYPE.Scene_CreateGame))
            yield return null;
        yield return HeadlessGame.Create(id_team, leagues: []);
        HeadlessGame.Get<Manager_SceneLoader>().LoadGameScene();
        while (!IsShown(SCENE_TYPE.Scene_Game))
            yield return null;
        var day = DAO_Save_game.GetCurrentDate();
        yield return HeadlessGame.Get<Manager_Time>().PassNextDate();
        Console.WriteLine($"The first day has passed: {day:d} to {DAO_Save_game.GetCurrentDate():d}");
        Environment.ExitCode = DAO_Save_game.GetCurrentDate() > day ? 0 : 1;
        Device.Quit();
    }

    private static bool IsShown(SCENE_TYPE scene) => Scenes.CurrentName == scene.ToString() && !LoadingScreen.IsOpen();
}
