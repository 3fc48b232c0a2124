namespace Benchside.Screens;

/// <summary>A country: of a list, or any that people come from.</summary>
public sealed class UIPopup_SelectCountry : UIPopup_Base
{
    /// <summary>Fewer are found at a glance.</summary>
    private const int ManyCountries = 20;

    private CCOUNTRY? selectedCountry;
    private IReadOnlyList<CCOUNTRY> countries = [];

    public required UIPart_CountryList countrySection { get; init; }

    public required TextField Input_Search { get; init; }

    public required Button Button_Confirmation { get; init; }

    private PopupData_SelectCountry? popupData_Country => popupBaseData as PopupData_SelectCountry;

    protected override void OnInit()
    {
        Button_Confirmation.Clicked += () =>
        {
            var (data, chosen) = (popupData_Country, selectedCountry);
            Close();
            data?.OnCountrySelected?.Invoke(chosen);
        };
        Input_Search.Changed += _ => Find();
        Input_Search.Submitted += _ => Button_Confirmation.Click();
    }

    protected override void OnOpen()
    {
        if (popupData_Country is not { } data)
            return;
        countries = data.CountriesToShow ?? DAO_COUNTRY.GetCountriesNationalities();
        selectedCountry = data.PreSelectedCountry;
        if (selectedCountry is null && !data.AddAllCountriesButton && !data.AddEmptyCountryButton)
            selectedCountry = countries.MinBy(DAO_COUNTRY.GetCountryName, LocaleManager.Alphabet);
        SelectionTemplates.Fit(countrySection, countries.Count + (data.AddAllCountriesButton || data.AddEmptyCountryButton ? 1 : 0));
        Input_Search.Object.Active = countries.Count >= ManyCountries;
        Input_Search.SetQuietly("");
        if (Input_Search.Object.Active)
            Input_Search.Focus();
        Show(countries);
    }

    /// <summary>The first one that begins so is chosen, else the first that holds the letters anywhere.</summary>
    private void Find()
    {
        static string Plain(string text) => DAO_Global.RemoveDiacritics(text.ToLower()).Trim();
        string typed = Plain(Input_Search.Value);
        var found = countries.Where(country => Plain(DAO_COUNTRY.GetCountryName(country)).Contains(typed)).ToList();
        if (typed.Length > 0 && found.Count > 0)
            selectedCountry = found.OrderByDescending(country => Plain(DAO_COUNTRY.GetCountryName(country)).StartsWith(typed))
                .ThenBy(DAO_COUNTRY.GetCountryName, LocaleManager.Alphabet).First();
        Show(found);
    }

    private void Show(IReadOnlyList<CCOUNTRY> shown) =>
        countrySection.SetUp(shown, country => selectedCountry = country, selectedCountry, popupData_Country!.AddAllCountriesButton,
            popupData_Country.AddEmptyCountryButton);

    protected override void OnClose() { }
}
