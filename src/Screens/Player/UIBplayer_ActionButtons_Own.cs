namespace Benchside.Screens;

/// <summary>For the user's own players: talks, contract, market, treatment, and the way up from the juniors.</summary>
public sealed class UIBplayer_ActionButtons_Own : BplayerActions
{
    [GetDependency] private readonly Manager_Juniors manager_Juniors = null!;
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;
    [GetDependency] private readonly Manager_Market manager_Market = null!;
    [GetDependency] private readonly Manager_Employees manager_Employees = null!;

    public required Button Button_Meeting { get; init; }

    public required Button Button_Fire { get; init; }

    public required Button Button_AscentTemporal { get; init; }

    public required Button Button_Ascend { get; init; }

    public required Button Button_Renew { get; init; }

    public required Button Button_SetMarket { get; init; }

    public required Button Button_InjuryTreatment { get; init; }

    /// <summary>Promotes a junior with a contract that is talked about.</summary>
    public required Button Button_PlayerLeaving_ManualContract { get; init; }

    /// <summary>Says that a junior has to go, or up.</summary>
    public required Component Panel_PlayerLeaving { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Meeting.Clicked += OnButton_Meeting;
        Button_Fire.Clicked += OnButton_Fire;
        Button_AscentTemporal.Clicked += OnButton_AscentTemporal;
        Button_Ascend.Clicked += OnButton_Ascend;
        Button_Renew.Clicked += OnButton_Renew;
        Button_SetMarket.Clicked += OnButton_SetMarket;
        Button_InjuryTreatment.Clicked += OnButton_InjuryTreatment;
        Button_PlayerLeaving_ManualContract.Clicked += () => Ask("_ui_bplayer_ascend_confirmation", Negotiate);
    }

    protected override void Refresh()
    {
        var (data, state, contract) = (bplayer.Data, bplayer.State, bplayer.Contract);
        bool isLeaving = DAO_Bplayer.IsJuniorEndingAge(bplayer), isLoaned = DAO_Bplayer_loan.IsBplayerLoaned(bplayer.id),
            isCollege = DAO_TEAM.IsNCAATeam(myTeam.id);
        Panel_PlayerLeaving.Object.Active = Button_PlayerLeaving_ManualContract.Object.Active = isLeaving;
        Button_Ascend.Object.Active = data.junior || isLeaving;
        Button_AscentTemporal.Object.Active = !isLeaving && data.IsAnyJunior;
        Button_AscentTemporal.Label!.Value = LocaleManager.getLiteral(data.junior ? "_ui_bplayer_ascend_temporal" : "_ui_bplayer_descend_temporal");
        Button_AscentTemporal.Icon!.Picture = Icons.Get(data.junior ? "arrow-up" : "arrow-down");
        Button_Meeting.Object.Active = !isLeaving && DAO_Bplayer_state.IsPlayerMoralLow(state);
        Button_Meeting.Object.Get<Panel>()!.IsOn = DAO_Bplayer_state.IsThereAnyActiveMeetingRequest(state);
        Button_Renew.Object.Active = !isLeaving && !data.junior && !isLoaned && !isCollege;
        Allow(Button_Renew, contract is not null && contract.next_negotiation < DAO_Save_game.GetCurrentDate(),
            LocaleManager.getLiteral("_ui_bplayer_talks_from", "date", contract is null ? "-" : LocaleManager.formatDate(contract.next_negotiation)));
        Button_SetMarket.Object.Active = !isLeaving && !data.junior && !isLoaned && !isCollege && !DAO_TEAM.IsNBATeam(myTeam.id);
        Allow(Button_SetMarket, !data.temporal_ascension, LocaleManager.getLiteral("_ui_bplayer_market_no_juniors"));
        Button_SetMarket.Label!.Value = LocaleManager.getLiteral(state.transferable ? "_ui_bplayer_button_remove_transferable"
            : state.loanable ? "_ui_bplayer_button_remove_loanable" : "_ui_bplayer_button_set_market");
        Button_InjuryTreatment.Object.Active = DAO_Bplayer_state.IsBplayer_injured(bplayer);
        Allow(Button_InjuryTreatment, !DAO_Bplayer_injury_treatment.IsBplayerInTreatment(bplayer), LocaleManager.getLiteral("_ui_bplayer_in_treatment"));
        Allow(Button_Fire, !isLoaned, LocaleManager.getLiteral("_ui_bplayer_fire_loaned"));
    }

    private void OnButton_Meeting()
    {
        var last = bplayer.State.date_last_meeting;
        if (DAO_Bplayer_state.IsThereAnyActiveMeetingRequest(bplayer.State))
            modulePopups.ShowPopup_BplayerMeeting(bplayer);
        else
            Alert("_ui_bplayer_meeting_alert", ("last_meeting_date", LocaleManager.formatDate(last)),
                ("meeting_date", LocaleManager.formatDate(last.AddMonths(1))));
    }

    private void OnButton_Fire()
    {
        if (DAO_TEAM.CanTeamRemoveBplayer(myTeam.id, bplayer.Data.junior) is (false, var tooFew))
        {
            Alert(tooFew);
            return;
        }
        bool isSimple = DAO_Team_finances.IsSimple;
        string? warning = Hiring.IsInAgreedTrade(bplayer) ? "_ui_bplayer_fire_trade" : null;
        Ask(isSimple ? "_ui_bplayer_fire_confirmation" : "_ui_bplayer_fire_confirmation_fee", warning, () =>
        {
            bool wasJunior = bplayer.Data.junior;
            manager_Market.Bplayer_FireFromTeam(bplayer);
            Show(wasJunior ? UI_TYPE.Junior_Bplayers : UI_TYPE.Team_Bplayers);
        }, ("cancellation_fee", isSimple ? "" : LocaleManager.formatMoney(DAO_Bplayer_contract.GetCancellationFee(bplayer))));
    }

    private void OnButton_AscentTemporal()
    {
        if (!bplayer.Data.junior)
        {
            manager_Juniors.DescendTemporal_Junior(bplayer);
            Show(UI_TYPE.Junior_Bplayers);
        }
        else if (DAO_TEAM.CanTeamAscendTemporalJunior(myTeam.id) is (false, var obstacle))
        {
            Alert(obstacle);
        }
        else
        {
            Ask("_ui_bplayer_ascend_temporal_confirmation", () =>
            {
                manager_Juniors.AscendTemporal_Junior(bplayer);
                Show(UI_TYPE.Team_Bplayers);
            });
        }
    }

    private void OnButton_Ascend()
    {
        if (DAO_TEAM.CanTeamAddNewBplayer(myTeam.id, false) is (false, var full))
            Alert(full, ("max_players", Numbers.LargestSquad));
        else if (DAO_TEAM.CanTeamRemoveBplayer(myTeam.id, true) is (false, var tooFew))
            Alert(tooFew);
        else
            Ask("_ui_bplayer_ascend_confirmation", () =>
            {
                manager_Juniors.Ascend_Junior(bplayer);
                Show(UI_TYPE.Team_Bplayers);
            });
    }

    private void OnButton_Renew()
    {
        if (bplayer.Contract is not { } contract)
            return;
        if (!DAO_Bplayer_contract.CanResign(contract))
            Alert("_ui_bplayer_resign_too_much_years", ("years", $"{DAO_Bplayer_contract.GetBplayerYears(bplayer)}"));
        else if (manager_Market.HavePlayerPendingOffers(bplayer))
            Alert("_ui_transfers_renew_last_year_player_send");
        else if (DAO_Bplayer_contract.GetFirstDayOfTalks(bplayer) is var talks && talks > DAO_Save_game.GetCurrentDate())
            // Other clubs ask only those who would be free this summer.
            Alert(contract.end_date <= DAO_Save_game.GetLastSeasonDate() ? "_ui_transfers_renew_waits" : "_ui_transfers_renew_waits_long", ("date", LocaleManager.formatDateLong(talks)));
        else if (DAO_Bplayer_state.IsPlayerMoodLow(bplayer.State))
            Alert("_ui_bplayer_very_low_mood_resign");
        else if (DAO_Bplayer.GetSeasonsLeftBeforeRetirement(bplayer) <= 0)
            Alert("_ui_bplayer_alert_retire_next_year_resign");
        else
            Ask("_ui_bplayer_resign_confirmation", Negotiate);
    }

    private void Negotiate() =>
        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Negotiation_Bplayer, new UIData_Bplayer { bplayer = bplayer }, ignoreForBackNavigation: true));

    private void OnButton_SetMarket()
    {
        if (bplayer.State.transferable)
            manager_Bplayer.ClearPlayerTransferable(bplayer);
        else if (bplayer.State.loanable)
            manager_Bplayer.ClearPlayerLoanable(bplayer);
        else if (DAO_TEAM.CanTeamRemoveBplayer(myTeam.id, bplayer.Data.IsAnyJunior) is (false, var tooFew))
            Alert(tooFew);
        else
            ChooseList();
        EventManager.TriggerEvent(new GameEvent_RefreshPlayerState());
    }

    /// <summary>1 for sale, 2 for loan, 3 for both.</summary>
    private void ChooseList() => modulePopups.ShowPopup_SelectGeneric(LocaleManager.getLiteral("_ui_bplayer_transfer_popup", "player",
        RichText.Escape(DAO_Bplayer.GetPlayerFullName(bplayer))),
    [
        new(1, LocaleManager.getLiteral("_ui_bplayer_list_sell"), Icons.Get("transfers")),
        new(2, LocaleManager.getLiteral("_ui_bplayer_list_lend"), Icons.Get("clock")),
        new(3, LocaleManager.getLiteral("_ui_bplayer_list_both"), Icons.Get("plus")),
    ], chosen =>
    {
        if (chosen.value is 1 or 3)
            manager_Bplayer.SetPlayerTransferable(bplayer);
        if (chosen.value is 2 or 3)
            ListForLoan();
        EventManager.TriggerEvent(new GameEvent_RefreshPlayerState());
    }, 1);

    /// <summary>Who comes back without a contract is lost: the user had better renew first.</summary>
    private void ListForLoan()
    {
        if (DAO_Bplayer_contract.GetBplayerYears(bplayer) > 1)
        {
            manager_Bplayer.SetPlayerLoanable(bplayer);
            return;
        }
        modulePopups.ShowPopup_Confirmation(
            LocaleManager.getLiteral("_ui_last_year_loan_alert", "bplayer_name", RichText.Escape(DAO_Bplayer.GetPlayerNameInTeam(bplayer))), renews =>
            {
                if (!renews)
                {
                    manager_Bplayer.SetPlayerLoanable(bplayer);
                    EventManager.TriggerEvent(new GameEvent_RefreshPlayerState());
                }
                else if (DAO_Bplayer_state.IsPlayerMoodLow(bplayer.State))
                    Alert("_ui_bplayer_very_low_mood_resign");
                else if (DAO_Bplayer.GetSeasonsLeftBeforeRetirement(bplayer) > 0)
                    Negotiate();
                else
                    Alert("_ui_bplayer_alert_retire_next_year_resign");
            }, LocaleManager.getLiteral("_ui_bplayer_renew"), LocaleManager.getLiteral("_ui_simulator_popup_ignore"));
    }

    private void OnButton_InjuryTreatment()
    {
        int capacity = DAO_Employee_team_physician.GetTeamPhysicianFromTeam_InjuriesMaxPlayers(myTeam.id);
        if (DAO_Bplayer_injury_treatment.NumBplayersInTreatment_FromTeam(myTeam.id) >= capacity)
        {
            Alert(capacity > 0 ? "_ui_bplayer_injury_treatment_max_players_alert" : "_ui_bplayer_injury_no_team_physician_alert");
            return;
        }
        float percentage = DAO_Employee_team_physician.GetTeamPhysicianFromTeam_InjuriesPercentageReduction(myTeam.id);
        // His page counts in weeks, where a few days may not show.
        int days = (int)((bplayer.State.date_injury - DAO_Save_game.GetCurrentDate()).TotalDays * percentage / 100);
        Ask("_ui_bplayer_injury_treatment_start_confirmation", () => manager_Employees.Injury_TreatmentStart(bplayer),
            ("injury", DAO_INJURY.GetInjuryName(bplayer.State.id_injury)),
            ("percentage", $"{Numbers.Whole(percentage)}% ({LocaleManager.Counted("_ui_common_day", "_ui_common_days", days)})"));
    }
}
