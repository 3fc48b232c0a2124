namespace Benchside.Database;

public static partial class DAO_SIMULATOR_CONFIG
{
    public static DaoList<CSIMULATOR_CONFIG> Fill() => throw new NotImplementedException();
}
