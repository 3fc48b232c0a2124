/*
 * Offers one toggle for each speed: turning one on writes its speed to the match settings and
 * applies them at once, and Refresh brings the toggles back in line with the settings.
 */
namespace Benchside.Screens;

/// <summary>How fast the match is told, at hand while it runs.</summary>
public sealed class UIPart_Simulator_Speed : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Match managerMatch = null!;

    public required IReadOnlyDictionary<SettingsSpeed, Toggle> Toggles { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (speed, toggle) in Toggles)
            toggle.Changed += isOn =>
            {
                // A toggle that goes off must not write its speed, or it could undo the choice
                // just made with another.
                if (!isOn)
                    return;
                var settings = managerMatch.simulatorSettings;
                settings.Speed = speed;
                managerMatch.ApplyNewSettings(settings);
            };
    }

    public void Refresh(bool isInteractable)
    {
        foreach (var (speed, toggle) in Toggles)
        {
            toggle.SetQuietly(managerMatch.simulatorSettings.Speed == speed);
            toggle.IsInteractable = isInteractable;
        }
    }
}
