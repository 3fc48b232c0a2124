namespace Benchside.Screens;

/// <summary>A sponsor with what he pays, and what can be done with him.</summary>
public sealed class UIPart_Sponsor : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Images manager_Images = null!;

    private CFinances_sponsor? contract;
    private Action<CFinances_sponsor>? OnSelectedSponsor;

    public required Text Text_Sponsor_Name { get; init; }

    public required Image Image_Sponsor_Logo { get; init; }

    public required Text Text_Basic_Investment { get; init; }

    public required Text Text_Contract_Duration { get; init; }

    public required Slider Slider_Reputation { get; init; }

    /// <summary>Only the main sponsor pays for goals.</summary>
    public Text? Text_Next_Objective { get; init; }

    public Button? Button_Sponsor { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Sponsor?.Clicked += () => OnSelectedSponsor?.Invoke(contract!);
    }

    /// <param name="shown">An offer while it has no club.</param>
    public void Setup(CFinances_sponsor? shown, Action<CFinances_sponsor>? onSelected = null)
    {
        (contract, OnSelectedSponsor) = (shown, onSelected);
        var sponsor = shown is null ? null : DAO_SPONSOR.GetSPONSOR(shown.id_sponsor);
        Text_Sponsor_Name.Value = sponsor?.name;
        manager_Images.SetSponsorLogo(Image_Sponsor_Logo, sponsor);
        Slider_Reputation.SetQuietly((sponsor?.reputation ?? 0) / 200f);
        Text_Basic_Investment.Value = contract is null ? "" : LocaleManager.formatMoney(DAO_Finances_sponsor.GetSponsorInvestment(contract));
        Text_Contract_Duration.Value = contract is null ? ""
            : (contract.is_main_sponsor ? LocaleManager.getLiteral("_ui_common_yearly") + "  ·  " : "") + FinanceTexts.Seasons(SeasonsLeft(contract));
        Text_Next_Objective?.Value = contract is null ? "" : LocaleManager.formatMoney(DAO_Finances_sponsor.GetSponsorBonusObjective(contract)) + "  ·  "
            + GoalTexts.League(DAO_TEAM.GetTeamLeagueNextGoalByReputation(DAO_TEAM.GetMyTeam()!.id));
    }

    private static int SeasonsLeft(CFinances_sponsor contract) => contract.init_date == default || contract.duration <= 0
        ? contract.duration
        : contract.duration + DAO_Save_game.SeasonOf(contract.init_date) - DAO_Save_game.GetCurrentSeason();
}

public sealed class UIFillData_Team_Sponsor_Main : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;

    public required UIPart_Sponsor mainSponsor { get; init; }

    public void FillData(CTEAM? team) =>
        mainSponsor.Setup(team is null ? null : manager_Finances.GetMainSponsorFromTeam(team.id, true));
}

/// <summary>What sponsors see in the club: its name, and what it does on the court.</summary>
public sealed class UIFillData_Team_Sponsor_Interest : VarnoBehaviour, IFIllData_TEAM
{
    public required Slider Slider_Sponsors_Interest { get; init; }

    public required Slider Slider_Team_Reputation { get; init; }

    public required Text Text_Team_Reputation { get; init; }

    public required Slider Slider_Team_Performance { get; init; }

    public required Text Text_Team_Performance { get; init; }

    public void FillData(CTEAM? team)
    {
        int interest = team is null ? 0 : DAO_Team_finances.GetTeamFinancesFromTeam(team.id)?.sponsors_interest ?? 0;
        // Sponsors have whole stars, and a part of one wins none of them.
        Slider_Sponsors_Interest.SetQuietly(team is null ? 0 : MathF.Floor(DAO_Team_finances.GetSponsorsInterestFromTeam(team) / 200f));
        Slider_Team_Reputation.SetQuietly(team is null ? 0 : DAO_TEAM.GetStarsTeamReputation(team) * Slider_Team_Reputation.Max);
        Text_Team_Reputation.Value = team is null ? "" : DAO_TEAM.GetLiteralTeamReputation(team);
        Slider_Team_Performance.SetQuietly(interest / 200f);
        Text_Team_Performance.Value = team is null ? "" : DAO_Team_finances.GetLiteralTeamPerformance(interest);
    }
}

/// <summary>The club's other sponsors, and those who wait for a call.</summary>
public sealed class UIFillData_Team_Secondary_Sponsors : VarnoBehaviour, IFIllData_TEAM
{
    private const int Most = 4;

    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CTEAM team = null!;

    /// <summary>How many there are of those allowed.</summary>
    public required Text Text_Count { get; init; }

    public required ScrollList<CFinances_sponsor, UIPart_Sponsor> Sponsor_List { get; init; }

    public required ScrollList<CFinances_sponsor, UIPart_Sponsor> Offers_List { get; init; }

    public void FillData(CTEAM? newTeam)
    {
        if (newTeam is null)
            return;
        team = newTeam;
        Sponsor_List.Items = DAO_Finances_sponsor.GetSecondarySponsorsFromTeam(team.id);
        Text_Count.Value = $"{Sponsor_List.Items.Count} / {Most}";
        Offers_List.Items = [.. DAO_Finances_sponsor.GetSponsorsNotHired().OrderByDescending(offer => DAO_SPONSOR.GetSPONSOR(offer.id_sponsor)?.reputation)];
    }

    public void Cancel(CFinances_sponsor contract)
    {
        string name = DAO_SPONSOR.GetSPONSOR(contract.id_sponsor)?.name ?? "";
        long fee = DAO_Finances_sponsor.GetCancellationFee(contract.id);
        if (!DAO_Team_finances.CheckEnoughMoney(fee))
        {
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_finances_popup_sponsor_alert_limit_money", "money",
                LocaleManager.formatMoney(fee), "sponsor", name));
            return;
        }
        module_Popups.ShowPopup_Confirmation(
            LocaleManager.getLiteral("_ui_finances_cancel_contract_confirmation", "sponsor_name", name, "cancel_fee", LocaleManager.formatMoney(fee)), isSure =>
            {
                if (!isSure)
                    return;
                manager_Finances.CancelSponsorshipContract(team.id, contract.id);
                EventManager.TriggerEvent(new GameEvent_RefreshUI());
            });
    }

    public void Ask(CFinances_sponsor offer)
    {
        if (DAO_Finances_sponsor.GetSecondarySponsorsFromTeam(team.id).Count >= Most)
        {
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_finances_popup_sponsor_limit"));
            return;
        }
        if (DAO_SPONSOR.GetSPONSOR(offer.id_sponsor) is not { } sponsor || !manager_Finances.AskForSponsorship(team.id, sponsor))
        {
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral(FrameTemplates.Worded("_ui_finances_popup_sponsor_deny")));
            return;
        }
        module_Popups.ShowPopup_Information(LocaleManager.getLiteral("_ui_finances_popup_sponsor_accept", "money",
            LocaleManager.formatMoney(DAO_Finances_sponsor.GetSponsorInvestment(offer))));
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    }
}

internal static class FinanceTexts
{
    /// <param name="count">0 or less for a contract without an end.</param>
    public static string Seasons(int count) => count switch
    {
        <= 0 => LocaleManager.getLiteral("_ui_finances_indefinite"),
        _ => LocaleManager.Counted("_ui_finances_year", "_ui_finances_years", count),
    };
}
