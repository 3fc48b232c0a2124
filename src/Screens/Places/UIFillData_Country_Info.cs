namespace Benchside.Screens;

/// <summary>A country's name, code and flag.</summary>
public sealed class UIFillData_Country_Info : VarnoBehaviour, IFIllData_COUNTRY
{
    [GetDependency] private readonly Manager_Images managerImages = null!;

    public bool AutoFill { get; init; } = true;

    /// <summary>Without a country the flag keeps its place; else what lies beside it moves up.</summary>
    public bool Hide { get; init; } = true;

    public Text? Text_CountryName { get; init; }

    public Text? Text_CountryNameShort { get; init; }

    public Image? Image_Country { get; init; }

    public void FillData(CCOUNTRY? country)
    {
        Show(country is null ? "-" : DAO_COUNTRY.GetCountryName(country), country?.iso ?? "");
        if (Image_Country is null)
            return;
        SetFlagVisibility(country is not null);
        if (!Hide)
            Image_Country.Object.Active = country is not null;
        if (country is null)
            return;
        managerImages.SetCountryImage(Image_Country, country);
        Image_Country.Explain(DAO_COUNTRY.GetCountryName(country));
    }

    public void FillAsAllCountries()
    {
        Show(LocaleManager.getLiteral("_ui_common_all_countries"), LocaleManager.getLiteral("_ui_common_all"));
        if (Image_Country is not null)
            managerImages.SetCountryImage_All(Image_Country);
    }

    public void FillContinent(N_CONTINENT continent)
    {
        Show(DAO_COUNTRY.GetContinentName(continent), Text_CountryNameShort?.Value);
        if (Image_Country is not null)
            managerImages.SetContinentImage(Image_Country, continent);
    }

    public void SetFlagVisibility(bool visibility) => Image_Country?.Enabled = visibility;

    public string GetCountryName() => Text_CountryName?.Value ?? "";

    private void Show(string? name, string? code)
    {
        Text_CountryName?.Value = name;
        Text_CountryNameShort?.Value = code;
    }
}
