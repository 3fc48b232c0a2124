using System.Globalization;

namespace Benchside.Database;

public static partial class DAO_CITY
{
    public static CCITY? GetCITY(long id) => DB.CITY.GetId(id);

    public static string GetCityName(CCITY city) =>
        CultureInfo.GetCultureInfo("en-US").TextInfo.ToTitleCase(LocaleManager.getLiteral(city.name) ?? "");
}
