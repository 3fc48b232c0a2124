namespace Benchside.Shell;

/// <summary>
/// Rates the player's machine against a known desktop, which gets 45. The wizard of a new game tells from it how long a
/// day will take.
/// </summary>
public sealed class UIPart_HardwareInfo : VarnoBehaviour
{
    private const int KnownMegahertz = 3500;

    [GetDependency] private readonly Configuration_General configuration = null!;

    /// <summary>The runtime doesn't tell how fast the processor is: it counts as that of the known desktop.</summary>
    public float GetHardwareScore() => CalculateHardwareScore(configuration.PlatformMode, Device.Cores, KnownMegahertz, Device.MemoryMegabytes);

    /// <param name="megahertz">0 = not known: counts as half of the known desktop.</param>
    public static float CalculateHardwareScore(PLATFORM_MODE deviceType, int cores, int megahertz, int megabytes)
    {
        float most = deviceType == PLATFORM_MODE.PC ? 45 : 45 * 0.35f;
        // More than three cores do not make a day shorter.
        float processor = (cores <= 3 ? cores / 8f : 1) * megahertz / KnownMegahertz;
        return most * ((processor == 0 ? 0.5f : processor) + megabytes / 16000f) / 2;
    }
}
