namespace Benchside.Screens;

/// <summary>A television contract: what it pays each season, and for each competition that the club may reach.</summary>
public sealed class UIPart_TV : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Images manager_Images = null!;

    private CFinances_television_offer? television;
    private Action<CFinances_television_offer>? OnSelectedTV;

    public required Text Text_TV_Name { get; init; }

    public required Image Image_TV_Logo { get; init; }

    public required Text Text_Basic_Investment { get; init; }

    public required Text Text_Contract_Duration { get; init; }

    public required Text Text_Supercup { get; init; }

    public required Text Text_Cup { get; init; }

    public required Text Text_Playoff { get; init; }

    public required Text Text_Continental_Third { get; init; }

    public required Text Text_Continental_Secondary { get; init; }

    public required Text Text_Continental_Primary { get; init; }

    public Button? Button_TV { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_TV?.Clicked += () => OnSelectedTV?.Invoke(television!);
    }

    public void Setup(CFinances_television_offer offer, Action<CFinances_television_offer>? onSelected = null)
    {
        (television, OnSelectedTV) = (offer, onSelected);
        var channel = DAO_TELEVISION.GetTELEVISION(offer.id_television);
        Text_TV_Name.Value = channel?.name;
        manager_Images.SetTelevisionLogo(Image_TV_Logo, channel);
        Text_Basic_Investment.Value = Money(offer.basic_investment);
        Text_Contract_Duration.Value = offer.id_team == 0 ? FinanceTexts.Seasons(offer.contract_duration)
            : LocaleManager.getLiteral("_ui_finances_until", "date", LocaleManager.formatMonthYear(offer.end_contract, true));
        bool isOpen = DAO_Finances_television_offer.GetTelevisionOfferFromTeam(DAO_TEAM.GetMyTeam()?.id ?? 0) is null;
        Button_TV?.IsInteractable = isOpen;
        Button_TV?.Explain(isOpen ? "" : LocaleManager.getLiteral("_ui_finances_popup_television_limit"));
        Text_Playoff.Value = Money(offer.playoff);
        Show(Text_Supercup, N_COMPETITION_TYPE.SuperCup, offer.supercup);
        // A place in the cup is paid when it is won: a cup that begins with clubs of last season has none to win.
        Text_Cup.Value = Competition(N_COMPETITION_TYPE.Cup) is { n_cup_qualifying_type: Manager_Competition.FromHalfSeason } ? Money(offer.cup) : "-";
        Show(Text_Continental_Third, N_COMPETITION_TYPE.ContinentalThird, offer.continent_third);
        Show(Text_Continental_Secondary, N_COMPETITION_TYPE.ContinentalSecondary, offer.continent_secondary);
        Show(Text_Continental_Primary, N_COMPETITION_TYPE.ContinentalPrimary, offer.continent_primary);
    }

    /// <summary>Not every country has every competition.</summary>
    private static void Show(Text text, N_COMPETITION_TYPE type, long money) => text.Value = Competition(type) is null ? "-" : Money(money);

    /// <summary>Ten columns leave a phone no room for whole sums.</summary>
    private static string Money(long money) => Theme.IsHandheld ? LocaleManager.formatMoneyShort(money, 1) : LocaleManager.formatMoney(money);

    /// <summary>The one of that kind that the player's club can play in.</summary>
    public static CCOMPETITION? Competition(N_COMPETITION_TYPE type) =>
        DAO_TEAM.GetMyTeam() is { } team ? DAO_COMPETITION.GetCompetitionFromCountryAndType(team.id_country, type) : null;
}

/// <summary>The club's contract, and the channels that offer one.</summary>
public sealed class UIFillData_Team_TV : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CTEAM team = null!;

    public required UIPart_TV mainTv { get; init; }

    public required Component Panel_Nothing { get; init; }

    public required ScrollList<CFinances_television_offer, UIPart_TV> TV_List { get; init; }

    /// <summary>Named after the competitions of the club's continent.</summary>
    public required IReadOnlyDictionary<N_COMPETITION_TYPE, IReadOnlyList<Text>> Heads { get; init; }

    public void FillData(CTEAM? newTeam)
    {
        if (newTeam is null)
            return;
        team = newTeam;
        var contract = manager_Finances.CheckTelevisionOfferValidity(team.id);
        mainTv.Object.Active = contract is not null;
        Panel_Nothing.Object.Active = contract is null;
        if (contract is not null)
            mainTv.Setup(contract);
        foreach (var (type, texts) in Heads)
            foreach (var text in texts)
                text.Value = UIPart_TV.Competition(type) is { } competition ? DAO_COMPETITION.GetCompetitionName(competition) : "";
        TV_List.Items = [.. DAO_Finances_television_offer.GetFreeTelevisionOffers().OrderByDescending(offer => offer.basic_investment)];
    }

    /// <summary>Only one channel can have the club.</summary>
    public void Sign(CFinances_television_offer offer)
    {
        if (manager_Finances.CheckTelevisionOfferValidity(team.id) is not null)
        {
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_finances_popup_television_limit"));
            return;
        }
        manager_Finances.AddTelevisionOffer(team.id, offer);
        string name = DAO_TELEVISION.GetTELEVISION(offer.id_television)?.name ?? "";
        module_Popups.ShowPopup_Information(LocaleManager.getLiteral("_ui_finances_popup_television_accept", "television_name", name, "basic_investment",
            LocaleManager.formatMoney(offer.basic_investment)));
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    }
}
