/*
 * Turns a typed call into a popup kind plus the matching data record, and passes both to
 * ShowPopup, directly or through a sibling method. ShowPopup starts a routine that reuses the
 * existing popup of that kind or makes one, hands it the data and opens it. The methods return
 * nothing: a choice comes back later through the callback stored in the record. A kind missing
 * from the configured definitions ends the routine quietly, before any data is handed over.
 * Parameter order here often differs from the record's, so check neighbouring arguments of the
 * same type when changing either.
 */
namespace Benchside.Shell;

/// <content>One method for each kind of popup. Callbacks come first where the popup is there to choose something.</content>
public sealed partial class Module_Popups
{
    /// <summary>
    /// The message is finished text, not a locale key: nothing on the way to the popup looks it up.
    /// </summary>
    public void ShowPopup_Alert(string message, Action? onClose = null) =>
        ShowPopup(UI_POPUP.Alert, new PopupData_Alert(message, onClose));

    public void ShowPopup_Information(string message, Action? onClose = null) =>
        ShowPopup(UI_POPUP.Information, new PopupData_Information(message, onClose));

    /// <summary>What somebody answers. Good news needs no warning sign.</summary>
    public void ShowPopup_Answer(string message, bool isGood)
    {
        // Neither branch passes a close callback, so the caller is not told when the answer has
        // been dismissed.
        if (isGood)
            ShowPopup_Information(message);
        else
            ShowPopup_Alert(message);
    }

    /// <param name="ok">Null for the usual words on the buttons.</param>
    public void ShowPopup_Confirmation(string message, Action<bool>? onAnswer, string? ok = null, string? no = null) =>
        ShowPopup(UI_POPUP.Confirmation, new PopupData_Confirmation(message, ok, no, onAnswer));

    /// <param name="isUnasked">The help opens by itself.</param>
    public void ShowPopup_Info(UI_TYPE uiType, UI_POPUP uiTypePopup, bool junior, bool isUnasked = false) =>
        ShowPopup(UI_POPUP.Help_Information, new PopupData_Info(uiType, uiTypePopup, junior, isUnasked));

    /// <summary>
    /// The preselection is a long like Element.value, so it names a value and not a position in the
    /// list. The callback receives the whole element, from which the caller reads that value.
    /// </summary>
    public void ShowPopup_SelectGeneric(string title, List<PopupData_SelectGeneric.Element> elements,
        Action<PopupData_SelectGeneric.Element>? onSelected, long preSelected) =>
        ShowPopup(UI_POPUP.Select_Generic, new PopupData_SelectGeneric(title, preSelected, elements, onSelected));

    /// <summary>
    /// The two flags ask for extra buttons, one for all countries and one for no country. Both are
    /// bools side by side in the record, so swapping them would still compile.
    /// </summary>
    public void ShowPopup_SelectCountry(Action<CCOUNTRY?>? onSelected, CCOUNTRY? preSelected = null, List<CCOUNTRY>? countries = null,
        bool allCountries = false, bool emptyCountry = false) =>
        ShowPopup(UI_POPUP.Select_Country, new PopupData_SelectCountry(preSelected, countries, onSelected, allCountries, emptyCountry));

    /// <summary>
    /// The first-division filter and the explicit list of competitions are not set here and stay at
    /// the record's defaults, false and null.
    /// </summary>
    public void ShowPopup_SelectCompetition(Action<CCOMPETITION?, int>? onSelected, CCOMPETITION? preSelected, bool nationalTeams, bool onlyLeagues,
        bool onlyPlayables, bool hideNBA = false, bool selectConference = true) =>
        ShowPopup(UI_POPUP.Selector_Competition, new PopupData_SelectCompetition
        {
            OnCompetitionSelected = onSelected,
            PreSelectedCompetition = preSelected,
            ShowNationalTeams = nationalTeams,
            OnlyShowLeagues = onlyLeagues,
            OnlyShowPlayables = onlyPlayables,
            HideNBA = hideNBA,
            ShowPopupNCAA_SelectConference = selectConference,
        });

    /// <summary>
    /// Fills the same record as ShowPopup_SelectCompetition but opens another kind. National teams,
    /// leagues, playables and the conference step are left at the record's defaults, which are
    /// true, so changing those defaults changes this popup as well.
    /// </summary>
    public void ShowPopup_SelectCompetition_League(Action<CCOMPETITION?, int>? onSelected, CCOMPETITION? preSelected = null,
        bool onlyFirstDivision = false, List<CCOMPETITION>? competitions = null) =>
        ShowPopup(UI_POPUP.Selector_Competition_League, new PopupData_SelectCompetition
        {
            OnCompetitionSelected = onSelected,
            PreSelectedCompetition = preSelected,
            OnlyShowFirstDivision = onlyFirstDivision,
            competitionsToShow = competitions,
        });

    /// <summary>
    /// The callback leads here but stands next to last in the record, after the two display flags.
    /// Those flags are neighbouring bools and must keep their order.
    /// </summary>
    public void ShowPopup_SelectCompetitionPhase(Action<CCompetition_phase?, int>? onSelected, long id_competition, CCompetition_phase? preSelected,
        int preSelectedGroup, bool showGroups, bool onlyRegular, bool selectConference = true) =>
        ShowPopup(UI_POPUP.Select_CompetitionPhase,
            new PopupData_SelectCompetitionPhase(id_competition, preSelected, preSelectedGroup, showGroups, onlyRegular, onSelected, selectConference));

    /// <summary>
    /// With just a callback and a competition, phase, preselection and list are passed on as null
    /// and both extra options stay off.
    /// </summary>
    public void ShowPopup_SelectTeam(Action<CTEAM?>? onSelected, long id_competition, CCompetition_phase? phase = null, CTEAM? preSelected = null,
        List<CTEAM>? teams = null, bool allTeams = false, bool emptyTeam = false) =>
        ShowPopup(UI_POPUP.Select_Team, new PopupData_SelectTeam(id_competition, phase, preSelected, teams, onSelected, allTeams, emptyTeam));

    public void ShowPopup_SelectSeason(Action<int>? onSelected, int preSelected) =>
        ShowPopup(UI_POPUP.SelectSeason, new PopupData_SelectSeason(preSelected, onSelected));

    /// <summary>
    /// The option for all positions is on unless the caller turns it off, unlike the corresponding
    /// options for teams and countries, which are off by default.
    /// </summary>
    public void ShowPopup_SelectPosition(Action<N_BPLAYER_POSITION>? onSelected, N_BPLAYER_POSITION preSelected, bool allPositions = true) =>
        ShowPopup(UI_POPUP.Select_Position, new PopupData_SelectPosition(preSelected, onSelected, allPositions));

    /// <summary>
    /// As with positions, the option for all ages is on by default.
    /// </summary>
    public void ShowPopup_SelectAgeNCAA(Action<N_NCAA_BPLAYER_SENIORITY>? onSelected, N_NCAA_BPLAYER_SENIORITY preSelected, bool allAges = true) =>
        ShowPopup(UI_POPUP.Select_Age_NCAA, new PopupData_SelectAgeNCAA(preSelected, onSelected, allAges));

    /// <summary>
    /// The two flags reach the record as CheckScouting and CheckNegotiations, in this order; the
    /// compiler would not notice a swap.
    /// </summary>
    public void ShowPopup_SelectAssistantNCAA(Action<CEmployee?>? onSelected, CEmployee? preSelected, bool scouting, bool negotiations) =>
        ShowPopup(UI_POPUP.Select_Assistant_NCAA, new PopupData_SelectAssistantNCAA(preSelected, onSelected, scouting, negotiations));

    /// <summary>
    /// Shares its record with ShowPopup_SelectBplayersInfoList. The literal true is ChangeText,
    /// which together with the kind tells the two uses apart.
    /// </summary>
    public void ShowPopup_SelectIntervalAverage(Action<int>? onSelected, int preSelected) =>
        ShowPopup(UI_POPUP.Select_Transfer_IntervalAverage, new PopupData_SelectIntervalAverage(preSelected, true, onSelected));

    /// <summary>
    /// Uses the interval record for a different list, with ChangeText false; the int handed back is
    /// therefore a choice from this list.
    /// </summary>
    public void ShowPopup_SelectBplayersInfoList(Action<int>? onSelected, int preSelected) =>
        ShowPopup(UI_POPUP.Select_Bplayers_Info_List, new PopupData_SelectIntervalAverage(preSelected, false, onSelected));

    public void ShowPopup_SelectMarketType(Action<N_TRANSFERS_MARKET_TYPE>? onSelected, N_TRANSFERS_MARKET_TYPE preSelected) =>
        ShowPopup(UI_POPUP.Select_Transfer_MarketType, new PopupData_SelectMarketType(preSelected, onSelected));

    public void ShowPopup_DaysProgress(Action? onClosed = null) =>
        ShowPopup(UI_POPUP.DaysProgress, new PopupData_DaysProgress(onClosed));

    /// <summary>
    /// The callback for a new save takes a string, while the other three take a long, the type of
    /// SaveRow.id. Load, overwrite and delete thus share one type, and exchanging two of them would
    /// compile and run the wrong action on a save.
    /// </summary>
    public void ShowPopup_SaveElement(string title, string newSave, List<PopupData_SaveElement.SaveRow> existing, Action<string>? onSaveNew,
        Action<long>? onLoad, Action<long>? onOverWrite, Action<long>? onDelete) =>
        ShowPopup(UI_POPUP.SaveElement, new PopupData_SaveElement(title, newSave, existing, onSaveNew, onLoad, onOverWrite, onDelete));

    public void ShowPopup_BplayerProjection(CBplayer bplayer, bool forceShowProjection = false) =>
        ShowPopup(UI_POPUP.Player_Projection, new PopupData_Projection(bplayer, forceShowProjection));

    /// <summary>
    /// Both callbacks have the same type, so their order alone separates loading a manager from
    /// deleting one.
    /// </summary>
    public void ShowPopup_LoadManager(Action<UserInfo>? onLoad, Action<UserInfo>? onDelete) =>
        ShowPopup(UI_POPUP.Load_Manager, new PopupData_LoadManager(onLoad, onDelete));

    /// <summary>
    /// The three numbers are changes in relations, not levels: they become deltaRelation_Board,
    /// deltaRelation_Fans and deltaRelation_Team, in that order.
    /// </summary>
    public void ShowPopup_RetiredJerseyCeremony(bool isNewRetirement, CRetired_jersey_number retired, int board, int fans, int team) =>
        ShowPopup(UI_POPUP.RetiredJerseyCeremony, new PopupData_RetiredJerseyCeremony(isNewRetirement, retired, board, fans, team));

    public void ShowPopup_SimulatorSettings(CSimulator_settings settings, Action<CSimulator_settings>? onSettings) =>
        ShowPopup(UI_POPUP.SimulatorSettings, new PopupData_SimulatorSettings(settings, onSettings));

    public void ShowPopup_SimulatorTactics(Action<bool>? onTactics) =>
        ShowPopup(UI_POPUP.SimulatorTactics, new PopupData_SimulatorTactics(onTactics));

    public void ShowPopup_SimulatorSubstitutions(Action<bool>? onClose, long id_player_must_change = 0) =>
        ShowPopup(UI_POPUP.SimulatorSubstitutions, new PopupData_SimulatorSubstitutions(onClose, id_player_must_change));

    public void ShowPopup_SimulatorKeySituation(THighlightRule rule, Action? onClose) =>
        ShowPopup(UI_POPUP.SimulatorKeySituations, new PopupData_SimulatorKeySituation(rule, onClose));

    public void ShowPopup_SimulatorIndividualOrders(Action? onClose) =>
        ShowPopup(UI_POPUP.SimulatorIndividualOrders, new PopupData_SimulatorIndividualOrders(onClose));

    /// <summary>
    /// Has its own kind and record apart from ShowPopup_Confirmation: it carries a title, but no
    /// words for the buttons.
    /// </summary>
    public void ShowPopup_SimulatorConfirmation(string title, string message, Action<bool>? onAnswer) =>
        ShowPopup(UI_POPUP.SimulatorConfirmation, new PopupData_Simulator_Confirmation(title, message, onAnswer));

    /// <summary>
    /// The user's own team decides the kind, not the player's. Without a team the pattern fails
    /// before IsNBATeam is asked, and the general offer popup opens. Both kinds take the same data.
    /// </summary>
    public void ShowPopup_BplayerMakeOffer(CBplayer bplayer) => ShowPopup(
        DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNBATeam(team.id) ? UI_POPUP.Player_MakeOffer_NBA : UI_POPUP.Player_MakeOffer,
        new PopupData_Player(bplayer));

    /// <summary>
    /// The same record serves the offers, the meeting and both recruiting negotiations, so the kind
    /// alone says what is to happen with the player.
    /// </summary>
    public void ShowPopup_BplayerMeeting(CBplayer bplayer) => ShowPopup(UI_POPUP.Meeting, new PopupData_Player(bplayer));

    public void ShowPopup_NCAA_RecruitingNegotiation(CBplayer bplayer) => ShowPopup(UI_POPUP.NCAA_RecruitingNegotiation, new PopupData_Player(bplayer));

    public void ShowPopup_Junior_RecruitingNegotiation(CBplayer bplayer) => ShowPopup(UI_POPUP.Junior_RecruitingNegotiation, new PopupData_Player(bplayer));

    /// <summary>
    /// Here, and in the two methods after it, the preselection comes first and the callback last,
    /// contrary to most selectors above.
    /// </summary>
    public void ShowPopup_SelectMarketOfferType(N_MARKET_OFFER_TYPE preSelected, CBplayer bplayer, Action<N_MARKET_OFFER_TYPE>? onSelected) =>
        ShowPopup(UI_POPUP.Select_MarketOffer_Type, new PopupData_SelectMarketOfferType(preSelected, onSelected, bplayer));

    public void ShowPopup_SelectBplayerRole(N_BPLAYER_ROLE preSelected, Action<N_BPLAYER_ROLE>? onSelected) =>
        ShowPopup(UI_POPUP.Select_Bplayer_Role, new PopupData_SelectBplayerRole(preSelected, onSelected));

    public void ShowPopup_SelectEmployeeType(N_EMPLOYEE_TYPE preSelected, Action<N_EMPLOYEE_TYPE>? onSelected) =>
        ShowPopup(UI_POPUP.SelectEmployeeType, new PopupData_SelectEmployeeType(preSelected, onSelected));

    /// <summary>
    /// No data is given, so the popup's SetData receives null; the options menu and the difficulty
    /// details are opened in the same way.
    /// </summary>
    public void ShowPopup_PauseMenu() => ShowPopup(UI_POPUP.PauseMenu);

    public void ShowPopup_OptionsMenu() => ShowPopup(UI_POPUP.OptionsMenu);

    /// <summary>
    /// Shows the exceptions without a choice: no entries on offer and no callback. The literal 0
    /// converts implicitly to the enum and merely fills the preselection.
    /// </summary>
    public void ShowPopup_ExceptionsInformation() =>
        ShowPopup(UI_POPUP.Exceptions_Information, new PopupData_NBA_Exceptions(0, [], null));

    /// <summary>
    /// Same record as the information popup, but with a list to choose from and a callback for the
    /// answer.
    /// </summary>
    public void ShowPopup_ExceptionsSelect(List<N_NBA_EXCEPTION_TYPE> available, Action<N_NBA_EXCEPTION_TYPE>? onSelected, N_NBA_EXCEPTION_TYPE preSelected) =>
        ShowPopup(UI_POPUP.Exceptions_Select, new PopupData_NBA_Exceptions(preSelected, available, onSelected));

    public void ShowPopup_SpecialSender(CSOCIAL_SPECIAL_SENDER specialSender) =>
        ShowPopup(UI_POPUP.InfluencerInfo, new PopupData_SpecialSender(specialSender));

    public void ShowPopup_SelectPlaybookAttackType(Action<N_TACTICS_ATTACK_TYPE>? onSelected, N_TACTICS_ATTACK_TYPE preSelected) =>
        ShowPopup(UI_POPUP.Select_Playbook_AttackType, new PopupData_SelectPlaybookAttackType(preSelected, onSelected));

    public void ShowPopup_SelectPlaybookAttackPossession(Action<N_TACTICS_ATTACK_POSSESSION>? onSelected, N_TACTICS_ATTACK_POSSESSION preSelected) =>
        ShowPopup(UI_POPUP.Select_Playbook_AttackPossession, new PopupData_SelectPlaybookAttackPossession(preSelected, onSelected));

    public void ShowPopup_DifficultyDetails() => ShowPopup(UI_POPUP.Manager_Difficulty);

    /// <summary>
    /// What is preselected is a conference, while the answer is a team.
    /// </summary>
    public void ShowPopup_NCAA_SelectTeam(Action<CTEAM?>? onSelected, CNCAA_CONFERENCE? preSelected = null) =>
        ShowPopup(UI_POPUP.Select_NCAA_Team, new PopupData_NCAA_SelectTeam(preSelected, onSelected));

    /// <summary>
    /// This record takes the callback first, as the method does, so the arguments pass straight
    /// through. The two flags are neighbouring bools: the user's conference, then the button for
    /// all.
    /// </summary>
    public void ShowPopup_NCAA_SelectConference(Action<CNCAA_CONFERENCE?>? onSelected, CNCAA_CONFERENCE? preSelected = null,
        bool userConference = false, bool allConferences = false) =>
        ShowPopup(UI_POPUP.Select_NCAA_Conference, new PopupData_NCAA_SelectConference(onSelected, preSelected, userConference, allConferences));

    /// <summary>A fixed salary, or one that varies: true for the latter.</summary>
    public void ShowPopup_NBA_SalaryType(Action<bool>? onSelected, bool preSelected)
    {
        // Serves as the title's key and as the stem of both option keys, so renaming it means
        // renaming three texts.
        const string key = "_ui_transfers_negotiation_NBA_salary_type";
        // Carries the bool through the generic selector as a number: true preselects 1, the
        // variable salary, and choosing element 1 calls back with true. Element 0 gives false. The
        // values in the list, the comparison and the preselection must stay in step.
        ShowPopup_SelectGeneric(LocaleManager.getLiteral(key),
            [new(0, LocaleManager.getLiteral(key + "_fixed")), new(1, LocaleManager.getLiteral(key + "_variable"))],
            element => onSelected?.Invoke(element.value == 1), preSelected ? 1 : 0);
    }
}
