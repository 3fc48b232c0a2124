/*
 * Checks the loading overlay and what happens when a scene fails to start. One test steps through
 * the bar, the delayed closing and the round of tips; the other lets a manager throw while the
 * game scene loads and expects the menu again. Each makes its own TestGame and TestShell, because
 * locale file, platform or services must be set before the shell starts.
 */
namespace Benchside.Shell.Tests;

public sealed class LoadingTests
{
    [Theory, InlineData(PLATFORM_MODE.PC, 19), InlineData(PLATFORM_MODE.MOBILE, 18)]
    public void The_overlay_fills_by_time_and_shows_each_tip_before_any_again(PLATFORM_MODE mode, int tips)
    {
        using var game = new TestGame();
        // Seventeen tips have no platform suffix; two more are for the PC and one for mobile,
        // which gives the 19 and 18 of the test data.
        string[] keys = ["18_pc", "19_pc", "20_mobile", .. Enumerable.Range(1, 17).Select(number => $"{number:00}")];
        File.WriteAllText(Path.Combine(game.Folder, "locales.txt"), "key\ten\n\n" + string.Concat(keys.Select(key => $"_ui_loading_tip_{key}\ttip {key}\n")));
        var shell = new TestShell(game, mode);
        shell.Start();
        var overlay = shell.Canvas.Object.Children[^1].Get<LoadingScreen>()!;
        float Bar() => MathF.Round(overlay.loadingBar.Width / overlay.loadingBar.Parent!.Width, 2);

        LoadingScreen.ShowLoading();
        game.Step(10, 1);
        // A second call while the overlay is open must not set the bar back: it still shows the
        // 0.25 of 10 s, and after 90 s stands at 0.95.
        LoadingScreen.ShowLoading();
        Assert.Equal(0.25f, Bar());
        game.Step(80, 1);
        Assert.Equal(0.95f, Bar());
        LoadingScreen.HideLoading();
        // Hiding takes time: the overlay is still open after 0.2 s and gone after 0.6 s.
        game.Step(2, 0.1);
        Assert.True(LoadingScreen.IsOpen());
        game.Step(4, 0.1);
        Assert.False(LoadingScreen.IsOpen());

        var seen = new List<string?>();
        for (int i = 0; i < tips * 2; i++)
        {
            overlay.loadingTips.ShowNextHint();
            seen.Add(overlay.loadingTips.Text_Tip.Value);
        }
        // The scene's start and the showing above have taken two.
        Assert.Equal(tips, seen.Skip(tips - 2).Take(tips).Distinct().Count());
    }

    /// <summary>Without this the loading page would stay for ever, and so it would at the next start.</summary>
    [Fact]
    public void A_scene_that_can_not_begin_leads_back_to_the_menu()
    {
        using var game = new TestGame();
        var shell = new TestShell(game) { Services = () => [new Damaged()] };
        shell.Start();
        shell.Hear();
        DependencyManager.Get<Manager_SceneLoader>()!.LoadGameScene();
        shell.Settle();
        shell.Settle();
        Assert.EndsWith("+MainMenu", shell.Hear());
        Assert.Equal((false, "on purpose"), (LoadingScreen.IsOpen(), SceneRequest.Failure));
    }

    /// <summary>
    /// Throws only while the game scene is current, so that the menu can start both before and
    /// after the failure.
    /// </summary>
    private sealed class Damaged : Manager_Base
    {
        public override System.Collections.IEnumerator Init()
        {
            yield return base.Init();
            EventManager.AddListener<GameEvent_OnSceneLoaded>(_ =>
            {
                if (Scenes.CurrentName == nameof(SCENE_TYPE.Scene_Game))
                    throw new InvalidOperationException("on purpose");
            });
        }
    }
}
