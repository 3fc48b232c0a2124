namespace Benchside.Screens;

/// <summary>Countries by name, of which one is chosen; perhaps with a line for all of them, or for none.</summary>
public sealed class UIPart_CountryList : VarnoBehaviour
{
    private Action<CCOUNTRY?>? OnCountrySelected;
    private CCOUNTRY? selected;
    private bool hasAll;

    /// <summary>No country stands for the line beside the countries.</summary>
    public required ScrollList<CCOUNTRY?, UIPart_CountryList_Row> RowsContainer { get; init; }

    /// <summary>Asks for at most one of the two lines. The choice that it begins with is not reported.</summary>
    public void SetUp(IEnumerable<CCOUNTRY> countries, Action<CCOUNTRY?>? onSelected, CCOUNTRY? selectedCountry,
        bool addAllCountriesOption, bool addEmptyCountry)
    {
        (OnCountrySelected, selected, hasAll) = (onSelected, selectedCountry, addAllCountriesOption);
        List<CCOUNTRY?> lines = [.. countries.OrderBy(DAO_COUNTRY.GetCountryName, LocaleManager.Alphabet)];
        if (addEmptyCountry)
            lines.Insert(0, null);
        if (addAllCountriesOption)
            lines.Add(null);
        RowsContainer.Items = lines;
        RowsContainer.Reveal(Math.Max(0, lines.FindIndex(country => country?.id == selected?.id)));
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    public void Fill(UIPart_CountryList_Row row, CCOUNTRY? country)
    {
        bool isSelected = country?.id == selected?.id;
        if (country is not null)
            row.SetUp(country, Select, isSelected);
        else if (hasAll)
            row.SetUp_As_AllCountries(Select, isSelected);
        else
            row.SetUp_As_EmptyCountry(Select, isSelected);
    }

    private void Select(CCOUNTRY? country)
    {
        selected = country;
        OnCountrySelected?.Invoke(country);
    }
}

public sealed class UIPart_CountryList_Row : VarnoBehaviour
{
    private Action<CCOUNTRY?>? OnCountrySelected;
    private CCOUNTRY? country;

    public required Toggle Toggle_SelectCountry { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_SelectCountry.Changed += OnToggleClicked;
    }

    public void SetUp(CCOUNTRY shown, Action<CCOUNTRY?>? onSelected, bool isSelected)
    {
        Keep(shown, onSelected, isSelected);
        this.Fill(shown);
    }

    public void SetUp_As_AllCountries(Action<CCOUNTRY?>? onSelected, bool isSelected)
    {
        Keep(null, onSelected, isSelected);
        foreach (var binder in Object.All<UIFillData_Country_Info>())
            binder.FillAsAllCountries();
    }

    public void SetUp_As_EmptyCountry(Action<CCOUNTRY?>? onSelected, bool isSelected)
    {
        Keep(null, onSelected, isSelected);
        foreach (var binder in Object.All<UIFillData_Country_Info>())
            binder.Fillempty();
    }

    private void Keep(CCOUNTRY? shown, Action<CCOUNTRY?>? onSelected, bool isSelected)
    {
        (country, OnCountrySelected) = (shown, onSelected);
        Toggle_SelectCountry.SetQuietly(isSelected);
    }

    private void OnToggleClicked(bool isActive)
    {
        if (isActive)
            OnCountrySelected?.Invoke(country);
    }
}
