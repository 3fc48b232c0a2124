namespace Benchside.Database;

public static partial class DAO_CITY
{
    public static CCITY? GetCITY(long id) => throw new NotImplementedException();

    public static string GetCityName(CCITY city) => throw new NotImplementedException();
}
