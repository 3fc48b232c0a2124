namespace Benchside.Screens;

/// <summary>A country's name, short name and flag; also all countries together, or a continent.</summary>
public sealed class UIFillData_Country_Info : VarnoBehaviour, IFIllData_COUNTRY
{
    [GetDependency] private readonly Manager_Images managerImages = null!;

    public bool AutoFill { get; init; } = true;

    /// <summary>Without a country the flag leaves its place empty; false = it gives the place up.</summary>
    public bool Hide { get; init; } = true;

    public Text? Text_CountryName { get; init; }

    public Text? Text_CountryNameShort { get; init; }

    public Image? Image_Country { get; init; }

    public void FillData(CCOUNTRY? country)
    {
        if (country is null)
        {
            Fillempty();
            return;
        }
        string name = DAO_COUNTRY.GetCountryName(country);
        Show(name, country.iso);
        if (Image_Country is null)
            return;
        Image_Country.Object.Active = true;
        Image_Country.Enabled = true;
        managerImages.SetCountryImage(Image_Country, country);
        Image_Country.Explain(name);
    }

    public void Fillempty()
    {
        Show("-", "");
        if (Image_Country is null)
            return;
        if (Hide)
            Image_Country.Enabled = false;
        else
            Image_Country.Object.Active = false;
    }

    public void FillAsAllCountries()
    {
        Show(LocaleManager.getLiteral("_ui_common_all_countries"), LocaleManager.getLiteral("_ui_common_all"));
        if (Image_Country is not null)
            managerImages.SetCountryImage_All(Image_Country);
    }

    /// <summary>The short name stays as it was.</summary>
    public void FillContinent(N_CONTINENT continent)
    {
        Show(DAO_COUNTRY.GetContinentName(continent), null);
        if (Image_Country is not null)
            managerImages.SetContinentImage(Image_Country, continent);
    }

    public void SetFlagVisibility(bool visibility)
    {
        if (Image_Country is not null)
            Image_Country.Enabled = visibility;
    }

    public string GetCountryName() => Text_CountryName?.Value ?? "";

    /// <param name="shortName">Null leaves it.</param>
    private void Show(string name, string? shortName)
    {
        if (Text_CountryName is not null)
            Text_CountryName.Value = name;
        if (Text_CountryNameShort is not null && shortName is not null)
            Text_CountryNameShort.Value = shortName;
    }
}
