namespace Benchside.Screens;

/// <summary>A country: of a list, or any that people come from.</summary>
public sealed class UIPopup_SelectCountry : UIPopup_Base
{
    private CCOUNTRY? selectedCountry;

    public required UIPart_CountryList countrySection { get; init; }

    /// <summary>Only there for many countries.</summary>
    public required TextField Input_Search { get; init; }

    public required Button Button_Confirmation { get; init; }

    private PopupData_SelectCountry? popupData_Country => popupBaseData as PopupData_SelectCountry;

    protected override void OnInit()
    {
        Button_Confirmation.Clicked += Confirm;
        countrySection.Pressed = Confirm;
        Input_Search.Changed += countrySection.Search;
    }

    private void Confirm()
    {
        var (data, chosen) = (popupData_Country, selectedCountry);
        Close();
        data?.OnCountrySelected?.Invoke(chosen);
    }

    protected override void OnOpen()
    {
        if (popupData_Country is not { } data)
            return;
        var countries = data.CountriesToShow ?? DAO_COUNTRY.GetCountriesNationalities();
        selectedCountry = data.PreSelectedCountry;
        if (selectedCountry is null && !data.AddAllCountriesButton && !data.AddEmptyCountryButton)
            selectedCountry = countries.MinBy(DAO_COUNTRY.GetCountryName, LocaleManager.Alphabet);
        SelectionTemplates.Fit(countrySection, countries.Count + (data.AddAllCountriesButton || data.AddEmptyCountryButton ? 1 : 0));
        Input_Search.SetQuietly("");
        Input_Search.Object.Active = SelectionTemplates.IsLong(countries.Count);
        countrySection.SetUp(countries, country => selectedCountry = country, selectedCountry, data.AddAllCountriesButton, data.AddEmptyCountryButton);
    }

    protected override void OnClose() { }
}
