namespace Benchside.Screens;

/// <summary>The camps of a country, with what they cost and bring.</summary>
public sealed class UIPopup_Preseason_Select_Stage : VarnoBehaviour
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CCOUNTRY? selectedCountry;
    private CSTAGE? selectedStage;
    private Action<CSTAGE?>? OnStageSelectedCallback;

    /// <summary>Where the money comes from: a new club has no account yet.</summary>
    public required UIFillData_Team_InfoExtended team_info_budget { get; init; }

    public required Module_WorldMap module_WorldMap { get; init; }

    public required UIPart_StageList stageListSection { get; init; }

    public required Button Button_Select_Country { get; init; }

    public required Component Stage_Info { get; init; }

    public required Button Button_Select { get; init; }

    public required Button Button_Close { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Select_Country.Clicked += () => module_Popups.ShowPopup_SelectCountry(SetCountry, selectedCountry, DAO_COUNTRY.GetCountriesWithStages());
        Button_Select.Clicked += () =>
        {
            Hide();
            OnStageSelectedCallback?.Invoke(selectedStage);
        };
        Button_Close.Clicked += Hide;
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_WorldMap_Country_Selected>(OnWorldMapCountrySelected);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_WorldMap_Country_Selected>(OnWorldMapCountrySelected);

    private void OnWorldMapCountrySelected(GameEvent_WorldMap_Country_Selected picked) => SetCountry(picked.country);

    public void Setup(CCOUNTRY? preselectedCountry, Action<CSTAGE?>? onSelected)
    {
        if (preselectedCountry is null)
            return;
        OnStageSelectedCallback = onSelected;
        Module_Popups.ScreenPopup_Show(Object);
        team_info_budget.FillData(DAO_TEAM.GetMyTeam());
        module_WorldMap.SetAvailableCountries(DAO_COUNTRY.GetCountriesWithStages());
        SetCountry(preselectedCountry);
    }

    public void Hide() => Module_Popups.ScreenPopup_Hide(Object);

    private void SetCountry(CCOUNTRY? country)
    {
        selectedCountry = country;
        Button_Select_Country.Fill(country);
        module_WorldMap.SelectCountry(country);
        var stages = country is null ? [] : DAO_STAGE.GetStagesFromCountry(country.id);
        OnStageSelected(stages.FirstOrDefault());
        stageListSection.SetUp(stages, OnStageSelected, selectedStage);
        Button_Select.IsInteractable = selectedStage is not null;
    }

    private void OnStageSelected(CSTAGE? stage)
    {
        selectedStage = stage;
        Stage_Info.Fill(stage);
    }
}

/// <summary>Camps by their cities, of which one is chosen.</summary>
public sealed class UIPart_StageList : VarnoBehaviour
{
    private Action<CSTAGE>? OnStageSelected;
    private CSTAGE? selected;

    public required ScrollList<CSTAGE, UIPopup_Preseason_Select_Stage_Toggle> RowsContainer { get; init; }

    public void SetUp(IReadOnlyList<CSTAGE> stages, Action<CSTAGE>? onSelected, CSTAGE? selectedStage)
    {
        (OnStageSelected, selected) = (onSelected, selectedStage);
        RowsContainer.Items = stages;
    }

    public void Fill(UIPopup_Preseason_Select_Stage_Toggle row, CSTAGE stage) => row.SetUp(stage, chosen =>
    {
        selected = chosen;
        OnStageSelected?.Invoke(chosen);
    }, stage == selected);
}

public sealed class UIPopup_Preseason_Select_Stage_Toggle : VarnoBehaviour
{
    private Action<CSTAGE>? OnStageSelected;
    private CSTAGE? stage;

    public required Toggle Toggle_SelectStage { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_SelectStage.Changed += isOn =>
        {
            if (isOn && stage is not null)
                OnStageSelected?.Invoke(stage);
        };
    }

    public void SetUp(CSTAGE shown, Action<CSTAGE>? onSelected, bool isSelected)
    {
        (stage, OnStageSelected) = (shown, onSelected);
        Toggle_SelectStage.SetQuietly(isSelected);
        this.Fill(DAO_CITY.GetCITY(shown.id_city));
    }
}
