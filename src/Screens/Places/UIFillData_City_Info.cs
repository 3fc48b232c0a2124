namespace Benchside.Screens;

/// <summary>A city's name, and the country it lies in.</summary>
public sealed class UIFillData_City_Info : VarnoBehaviour, IFIllData_CITY
{
    public bool AutoFill { get; init; } = true;

    public Text? Text_CityName { get; init; }

    public UIFillData_Country_Info? City_Country { get; init; }

    public void FillData(CCITY? city)
    {
        Show(city is null ? "" : DAO_CITY.GetCityName(city));
        City_Country?.FillData(city is null ? null : DAO_COUNTRY.GetCOUNTRY(city.id_country));
    }

    /// <summary>No name and no flag, whatever it shows.</summary>
    public void Disable()
    {
        Show("");
        City_Country?.SetFlagVisibility(false);
    }

    public string GetCityName() => Text_CityName?.Value ?? "";

    private void Show(string name)
    {
        if (Text_CityName is not null)
            Text_CityName.Value = name;
    }
}
