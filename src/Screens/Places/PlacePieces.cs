using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>How countries look wherever they stand. All are binders of a country.</summary>
public static class PlacePieces
{
    /// <summary>The flag alone; its name shows under the pointer.</summary>
    public static UIFillData_Country_Info Flag(float height = 16)
    {
        var flag = Image(null, height * 1.5f, height);
        return new UIFillData_Country_Info { AutoFill = false, Image_Country = flag }.On(flag);
    }

    /// <summary>Flag and name.</summary>
    public static UIFillData_Country_Info Country(string style = "table")
    {
        var (flag, name) = (Image(null, 24, 16), Text(style: style));
        return new UIFillData_Country_Info { AutoFill = false, Image_Country = flag, Text_CountryName = name }.On(Row(10, flag, name.Grow()));
    }
}
