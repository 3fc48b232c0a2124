namespace Benchside.Database;

/// <summary>The parameters of each set of rules. For a key that comes twice the first row counts.</summary>
public static partial class DAO_SIMULATOR_CONFIG
{
    public static DaoList<CSIMULATOR_CONFIG> Fill() => DB.SIMULATOR_CONFIG.Fill();
}
