namespace Benchside.Screens;

/// <summary>
/// A country with a switch for each of its two divisions. One first division of the world always stays on; a second one
/// is never played without the first. What is refused flips back.
/// </summary>
public sealed class UICreateGame_PlayableLeagues_Row : VarnoBehaviour
{
    static UICreateGame_PlayableLeagues_Row() => Statics.OnReset(() => limitReached = false);

    private CCOMPETITION? firstLeagueSeniorsCompetition, secondLeagueSeniorsCompetition;

    /// <summary>The device takes no more leagues, of whatever country.</summary>
    public static bool limitReached { get; set; }

    public required Toggle Toggle_SelectCompetition_1 { get; init; }

    public required Toggle Toggle_SelectCompetition_2 { get; init; }

    public required Text Text_Competition_1 { get; init; }

    public required Text Text_Competition_2 { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_SelectCompetition_1.Changed += OnToggleSelectCompetition_1_Clicked;
        Toggle_SelectCompetition_2.Changed += OnToggleSelectCompetition_2_Clicked;
    }

    public CCOMPETITION? GetRowFirstCompetition() => firstLeagueSeniorsCompetition;

    public CCOMPETITION? GetRowSecondCompetition() => secondLeagueSeniorsCompetition;

    /// <summary>Shows the country as the game has it, and reports both leagues.</summary>
    public void SetUp(CCOUNTRY country)
    {
        Object.Active = true;
        this.Fill(country);
        var leagues = DAO_COMPETITION.GetLeaguesFromCountry(country.id, false);
        firstLeagueSeniorsCompetition = leagues.Find(league => league.id_competition_top == 0);
        secondLeagueSeniorsCompetition = leagues.Find(league => league.id_competition_top != 0 && league.id_competition_top == firstLeagueSeniorsCompetition?.id);
        Show(firstLeagueSeniorsCompetition, Toggle_SelectCompetition_1, Text_Competition_1);
        Show(secondLeagueSeniorsCompetition, Toggle_SelectCompetition_2, Text_Competition_2);
    }

    public void Hide() => Object.Active = false;

    /// <param name="row">Null includes the colleges, a second division that nobody plays unasked.</param>
    public void SelectRowLeagues(bool first, bool second, UICreateGame_PlayableLeagues_Row? row)
    {
        if (row?.secondLeagueSeniorsCompetition is { } league && DAO_COMPETITION.IsNCAA(league.id))
            second = false;
        OnToggleSelectCompetition_1_Clicked(first);
        OnToggleSelectCompetition_2_Clicked(second);
    }

    public void UnselectRowLeagues() => OnToggleSelectCompetition_1_Clicked(false);

    private static void Show(CCOMPETITION? league, Toggle toggle, Text name)
    {
        toggle.Object.Active = league is not null;
        if (league is null)
            return;
        name.Value = DAO_COMPETITION.GetCompetitionName(league);
        toggle.SetQuietly(league.Data.is_playable);
        Report(league, league.Data.is_playable);
    }

    private void OnToggleSelectCompetition_1_Clicked(bool isActive)
    {
        if (firstLeagueSeniorsCompetition is not { } league)
            return;
        Toggle_SelectCompetition_1.SetQuietly(isActive);
        if (!isActive)
            Toggle_SelectCompetition_2.Value = false;
        if (!isActive && DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.League, true) is [var last] && last == league)
        {
            ULog.Log(this, ULogFilter.Game, "At least one first division must be playable");
            Toggle_SelectCompetition_1.Value = true;
        }
        else if (isActive && limitReached && !league.Data.is_playable)
        {
            ULog.Log(this, ULogFilter.Game, "Tu dispositivo no soporta simular mas ligas");
            Toggle_SelectCompetition_1.Value = false;
        }
        else
        {
            Report(league, isActive);
        }
    }

    private void OnToggleSelectCompetition_2_Clicked(bool isActive)
    {
        if (secondLeagueSeniorsCompetition is not { } league)
            return;
        Toggle_SelectCompetition_2.SetQuietly(isActive);
        if (isActive)
            Toggle_SelectCompetition_1.Value = true;
        if (isActive && limitReached && !league.Data.is_playable)
        {
            ULog.Log(this, ULogFilter.Game, "Tu dispositivo no soporta simular mas ligas");
            Toggle_SelectCompetition_2.Value = false;
            return;
        }
        Report(league, isActive);
    }

    private static void Report(CCOMPETITION league, bool isPlayable) => EventManager.TriggerEvent(new GameEvent_UI_CreateGameSelectPlayableLeague(league.id, isPlayable));
}
