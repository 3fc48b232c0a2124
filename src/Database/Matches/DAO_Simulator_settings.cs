namespace Benchside.Database;

public static partial class DAO_Simulator_settings
{
    public static DaoList<CSimulator_settings> Fill() => throw new NotImplementedException();

    public static CSimulator_settings? GetSimulator_settings() => throw new NotImplementedException();
}
