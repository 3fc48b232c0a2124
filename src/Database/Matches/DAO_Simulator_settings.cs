namespace Benchside.Database;

/// <summary>How the user likes his live matches.</summary>
public static partial class DAO_Simulator_settings
{
    public static DaoList<CSimulator_settings> Fill() => DB.Simulator_settings.Fill();

    /// <summary>The last row is in force; null in a game that has had no live match.</summary>
    public static CSimulator_settings? GetSimulator_settings() => Fill() is { Count: > 0 } rows ? rows[^1] : null;
}
