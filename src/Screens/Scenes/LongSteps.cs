using System.Collections;

namespace Benchside.Screens;

/// <summary>The long work between two scenes.</summary>
public static class LongSteps
{
    /// <summary>
    /// Takes the steps under the loading page, and then goes on. A step that fails keeps neither the others nor the player
    /// from it: he hears of it first.
    /// </summary>
    public static IEnumerator Take(Module_Popups popups, Action goOn, params Func<IEnumerator>[] steps)
    {
        LoadingScreen.ShowLoading();
        yield return null;
        int done = 0;
        foreach (var step in steps)
            yield return new Attempt(Count(step));
        if (done == steps.Length)
        {
            goOn();
            yield break;
        }
        LoadingScreen.HideLoading();
        popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_common_step_failed"), goOn);

        IEnumerator Count(Func<IEnumerator> step)
        {
            yield return step();
            done++;
        }
    }
}
