using System.Collections;

namespace Benchside.Shell;

/// <summary>All that the program is set up with, one for each platform mode. The first service of every scene.</summary>
public sealed class Configuration_General(PLATFORM_MODE platformMode) : VarnoScriptable
{
    private List<IConfiguration> _allConfigurations = [];

    public PLATFORM_MODE PlatformMode { get; } = platformMode;

    /// <summary>The frame offers the panel of those who build the game.</summary>
    public bool canShowDebug { get; set; }

    public required Configuration_UI UI { get; init; }

    public Configuration_Colors Colors { get; init; } = new();

    public Configuration_Info InfoConfig { get; init; } = new();

    public Configuration_User UserConfig { get; init; } = new();

    public override IEnumerator Init()
    {
        yield return base.Init();
        _allConfigurations = [UI, Colors, InfoConfig, UserConfig];
        foreach (var configuration in _allConfigurations)
            configuration.InitConfiguration();
    }

    public override void ResetDependency()
    {
        base.ResetDependency();
        foreach (var configuration in _allConfigurations)
            configuration.ResetConfiguration();
    }
}
