/*
 * Holds the data that travels from a caller to a popup: what to show, what is preselected and whom
 * to call with the answer. Module_Popups passes a record on as PopupData_Base, so the kind of
 * popup and the type of its data have to be paired correctly by the caller; the compiler does not
 * check it. Callbacks are nullable, and whoever calls one must allow for null. Some records serve
 * several kinds of popup, so a change to one can reach more than one popup.
 */
namespace Benchside.Shell;

/// <summary>What a popup is shown with; it answers through the callbacks inside.</summary>
public abstract record PopupData_Base;

public sealed record PopupData_Information(string TranslatedMessage, Action? OnClose) : PopupData_Base;

/// <summary>
/// Has the same content as PopupData_Information but is a type of its own, so a type test tells the
/// two apart.
/// </summary>
public sealed record PopupData_Alert(string TranslatedMessage, Action? OnClose) : PopupData_Base;

/// <summary>
/// Null button texts stand for the usual words. ShowPopup_Confirmation has no parameter for
/// IsYesWayBack and leaves it false; whoever needs it builds the record and calls ShowPopup
/// directly.
/// </summary>
public sealed record PopupData_Confirmation(string TranslatedMessage, string? TranslatedOk, string? TranslatedNo, Action<bool>? OnConfirmationAnswer)
    : PopupData_Base
{
    /// <summary>Yes leaves all as it is: Escape says it, too.</summary>
    public bool IsYesWayBack { get; init; }
}

/// <summary>Help on a screen or on a popup; the other of the two is None.</summary>
public sealed record PopupData_Info(UI_TYPE uiType, UI_POPUP uiTypePopup, bool junior, bool isUnasked) : PopupData_Base;

/// <summary>
/// Filled by name instead of through a constructor, so what a caller omits silently takes the
/// default below. Two popup kinds use it, each setting a different part.
/// </summary>
public sealed record PopupData_SelectCompetition : PopupData_Base
{
    public CCOMPETITION? PreSelectedCompetition { get; init; }

    /// <summary>
    /// True by default; ShowPopup_SelectCompetition overrides it on each call, while the league
    /// selector relies on it.
    /// </summary>
    public bool ShowNationalTeams { get; init; } = true;

    public bool OnlyShowLeagues { get; init; } = true;

    /// <summary>The number is the group, the college conference chosen in the next popup, or 0.</summary>
    public Action<CCOMPETITION?, int>? OnCompetitionSelected { get; init; }

    /// <summary>
    /// The league selector does not set this, so it runs with true.
    /// </summary>
    public bool OnlyShowPlayables { get; init; } = true;

    /// <summary>
    /// Set by the league selector; the general one leaves it false.
    /// </summary>
    public bool OnlyShowFirstDivision { get; init; }

    /// <summary>
    /// Null when the caller names no competitions, which is the league selector's default too.
    /// </summary>
    public List<CCOMPETITION>? competitionsToShow { get; init; }

    public bool HideNBA { get; init; }

    /// <summary>
    /// While true, choosing a college competition may lead to a second popup for the conference,
    /// whose number then arrives in the callback.
    /// </summary>
    public bool ShowPopupNCAA_SelectConference { get; init; } = true;
}

public sealed record PopupData_SelectCountry(CCOUNTRY? PreSelectedCountry, List<CCOUNTRY>? CountriesToShow, Action<CCOUNTRY?>? OnCountrySelected,
    bool AddAllCountriesButton, bool AddEmptyCountryButton) : PopupData_Base;

/// <summary>
/// The preselection corresponds to Element.value, so values should differ within one list. Records
/// compare by value, but the list inside compares by reference: two equal-looking instances with
/// separate lists are not equal.
/// </summary>
public sealed record PopupData_SelectGeneric(string Title, long PreSelectedValue, List<PopupData_SelectGeneric.Element> Elements,
    Action<PopupData_SelectGeneric.Element>? OnElementSelected) : PopupData_Base
{
    /// <param name="available">False = shown, but not to be chosen.</param>
    public sealed record Element(long value, string text, Picture? sprite = null, bool available = true);
}

/// <param name="OnCompetitionPhaseSelected">The number is the group, the college conference chosen in the next popup, or 0.</param>
public sealed record PopupData_SelectCompetitionPhase(long id_competition, CCompetition_phase? PreSelectedPhase, int PreSelectedGroup,
    bool ShowGroups, bool OnlyShowRegularPhases, Action<CCompetition_phase?, int>? OnCompetitionPhaseSelected,
    bool ShowPopupNCAA_SelectConference) : PopupData_Base;

/// <summary>
/// The last two flags add entries for all teams and for no team. The callback's team is nullable,
/// so receivers must handle null.
/// </summary>
public sealed record PopupData_SelectTeam(long id_competition, CCompetition_phase? phase, CTEAM? PreSelectedTeam, List<CTEAM>? TeamsToShow,
    Action<CTEAM?>? OnTeamSelected, bool generateOptionAllTeams, bool generateOptionEmptyTeam) : PopupData_Base;

public sealed record PopupData_SelectPosition(N_BPLAYER_POSITION PreSelectedPosition, Action<N_BPLAYER_POSITION>? OnPositionSelected,
    bool showOptionAllPositions) : PopupData_Base;

public sealed record PopupData_SelectAgeNCAA(N_NCAA_BPLAYER_SENIORITY PreSelectedAge, Action<N_NCAA_BPLAYER_SENIORITY>? OnAgeSelected,
    bool showOptionAllAges) : PopupData_Base;

/// <summary>
/// Both flags are bools in a row; positional callers have to keep scouting before negotiations.
/// </summary>
public sealed record PopupData_SelectAssistantNCAA(CEmployee? PreSelectedAssistant, Action<CEmployee?>? OnAssistantSelected, bool CheckScouting,
    bool CheckNegotiations) : PopupData_Base;

/// <summary>
/// Used for the interval average with ChangeText true and for the player info list with false.
/// </summary>
public sealed record PopupData_SelectIntervalAverage(int PreSelectedInterval, bool ChangeText, Action<int>? OnIntervalSelected) : PopupData_Base;

public sealed record PopupData_SelectMarketType(N_TRANSFERS_MARKET_TYPE PreSelectedMarketType,
    Action<N_TRANSFERS_MARKET_TYPE>? OnMarketTypeSelected) : PopupData_Base;

public sealed record PopupData_SelectSeason(int PreSelectedSeason, Action<int>? OnSeasonSelected) : PopupData_Base;

public sealed record PopupData_DaysProgress(Action? OnDaysProgressClosed) : PopupData_Base;

/// <param name="newSave">The name that is offered for a new one.</param>
public sealed record PopupData_SaveElement(string title, string newSave, List<PopupData_SaveElement.SaveRow> existingSavesList,
    Action<string>? OnSaveNew, Action<long>? OnLoad, Action<long>? OnOverWrite, Action<long>? OnDelete) : PopupData_Base
{
    /// <summary>
    /// The id is what identifies a save to the load, overwrite and delete callbacks, which take a
    /// long. The extra texts default to empty, so a row may give fewer than three.
    /// </summary>
    public sealed record SaveRow(long id, string name, string extraInfo1 = "", string extraInfo2 = "", string extraInfo3 = "");
}

/// <summary>
/// Shared by five kinds: two for offers, the meeting and two recruiting negotiations. A field added
/// here concerns all of them.
/// </summary>
public sealed record PopupData_Player(CBplayer bplayer) : PopupData_Base;

public sealed record PopupData_Projection(CBplayer bplayer, bool forceShowProjection) : PopupData_Base;

public sealed record PopupData_LoadManager(Action<UserInfo>? OnLoad, Action<UserInfo>? OnDelete) : PopupData_Base;

/// <param name="isNewRetirement">False when an old ceremony is looked at again.</param>
public sealed record PopupData_RetiredJerseyCeremony(bool isNewRetirement, CRetired_jersey_number retired_bplayer, int deltaRelation_Board,
    int deltaRelation_Fans, int deltaRelation_Team) : PopupData_Base;

public sealed record PopupData_SimulatorSettings(CSimulator_settings simulatorSettings, Action<CSimulator_settings>? OnSimulatorSettings) : PopupData_Base;

/// <summary>
/// The answer is a bare bool; no tactics travel through this record.
/// </summary>
public sealed record PopupData_SimulatorTactics(Action<bool>? OnSimulatorTactics) : PopupData_Base;

public sealed record PopupData_SelectMarketOfferType(N_MARKET_OFFER_TYPE PreSelectedMarketOfferType,
    Action<N_MARKET_OFFER_TYPE>? OnMarketOfferTypeSelected, CBplayer bPlayer) : PopupData_Base;

public sealed record PopupData_SelectBplayerRole(N_BPLAYER_ROLE PreSelectedBplayerRole, Action<N_BPLAYER_ROLE>? OnBplayerRoleSelected) : PopupData_Base;

public sealed record PopupData_SelectEmployeeType(N_EMPLOYEE_TYPE PreSelectedEmployeeType, Action<N_EMPLOYEE_TYPE>? OnEmployeeTypeSelected) : PopupData_Base;

/// <param name="id_player_must_change">Who has to leave the court; 0 for nobody.</param>
public sealed record PopupData_SimulatorSubstitutions(Action<bool>? OnClose, long id_player_must_change) : PopupData_Base;

/// <param name="rule">The situation that needs a decision.</param>
public sealed record PopupData_SimulatorKeySituation(THighlightRule rule, Action? OnClose) : PopupData_Base;

public sealed record PopupData_SimulatorIndividualOrders(Action? OnClose) : PopupData_Base;

/// <summary>
/// Not derived from PopupData_Confirmation, so code that tests for that type does not match this
/// one.
/// </summary>
public sealed record PopupData_Simulator_Confirmation(string TranslatedTitle, string TranslatedMessage, Action<bool>? OnConfirmationAnswer) : PopupData_Base;

/// <summary>
/// Serves the selection and the plain information popup; the latter passes an empty list and a null
/// callback, so both must be accepted.
/// </summary>
public sealed record PopupData_NBA_Exceptions(N_NBA_EXCEPTION_TYPE PreSelectedValue, List<N_NBA_EXCEPTION_TYPE> AvailableExceptions,
    Action<N_NBA_EXCEPTION_TYPE>? OnElementSelected) : PopupData_Base;

public sealed record PopupData_SpecialSender(CSOCIAL_SPECIAL_SENDER specialSender) : PopupData_Base;

public sealed record PopupData_SelectPlaybookAttackType(N_TACTICS_ATTACK_TYPE PreSelectedAttackType,
    Action<N_TACTICS_ATTACK_TYPE>? OnAttackTypeSelected) : PopupData_Base;

public sealed record PopupData_SelectPlaybookAttackPossession(N_TACTICS_ATTACK_POSSESSION PreSelectedAttackPossession,
    Action<N_TACTICS_ATTACK_POSSESSION>? OnAttackPossessionSelected) : PopupData_Base;

/// <summary>
/// Preselects by conference but answers with a team, so the two types differ on purpose of use: one
/// narrows the list, the other is the result.
/// </summary>
public sealed record PopupData_NCAA_SelectTeam(CNCAA_CONFERENCE? PreSelectedConference, Action<CTEAM?>? OnTeamSelected) : PopupData_Base;

/// <summary>
/// The callback comes before the preselection here, the reverse of PopupData_NCAA_SelectTeam. Its
/// conference may be null.
/// </summary>
public sealed record PopupData_NCAA_SelectConference(Action<CNCAA_CONFERENCE?>? OnConferenceSelected, CNCAA_CONFERENCE? PreSelectedConference,
    bool ShowUserConference, bool AddAllConferencesButton) : PopupData_Base;
