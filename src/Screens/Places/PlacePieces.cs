using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>How countries and cities look in rows and cards.</summary>
public static class PlacePieces
{
    /// <summary>Flag and name.</summary>
    public static UIFillData_Country_Info Country(string style = "name", bool autoFill = true)
    {
        var (flag, name) = (Empty(), Text(style: style));
        return new UIFillData_Country_Info { AutoFill = autoFill, Text_CountryName = name, Image_Country = flag }.On(Row(10, flag, name.Grow()));
    }

    /// <summary>Only the flag; it tells its name.</summary>
    public static UIFillData_Country_Info Flag(float height = 16)
    {
        var flag = Empty(height);
        return new UIFillData_Country_Info { Image_Country = flag }.On(flag);
    }

    /// <summary>A city with its country's flag.</summary>
    public static UIFillData_City_Info City(string style = "name")
    {
        var (flag, name) = (Flag(), Text(style: style));
        return new UIFillData_City_Info { Text_CityName = name, City_Country = flag }.On(Row(10, flag, name.Grow()));
    }

    private static Image Empty(float height = 16) => Image(null, height * 1.5f, height);
}
