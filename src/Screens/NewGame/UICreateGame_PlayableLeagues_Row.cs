namespace Benchside.Screens;

/// <summary>
/// A country with a switch for each of its divisions, from the top. One first division of the world always stays on; a
/// lower one is never played without those above. What is refused flips back.
/// </summary>
public sealed class UICreateGame_PlayableLeagues_Row : VarnoBehaviour
{
    static UICreateGame_PlayableLeagues_Row() => Statics.OnReset(() => limitReached = false);

    private List<CCOMPETITION> leagues = [];

    private CCOMPETITION? firstLeagueSeniorsCompetition => leagues.ElementAtOrDefault(0);

    private CCOMPETITION? secondLeagueSeniorsCompetition => leagues.ElementAtOrDefault(1);

    /// <summary>The device takes no more leagues, of whatever country.</summary>
    public static bool limitReached { get; set; }

    public required Component Divisions { get; init; }

    public required Template<Toggle> Division_Example { get; init; }

    /// <summary>One for each division; more when the row has shown a country that has more.</summary>
    public List<Toggle> Toggles { get; } = [];

    public Toggle Toggle_SelectCompetition_1 => Toggles[0];

    public Toggle Toggle_SelectCompetition_2 => Toggles[1];

    public CCOMPETITION? GetRowFirstCompetition() => firstLeagueSeniorsCompetition;

    public CCOMPETITION? GetRowSecondCompetition() => secondLeagueSeniorsCompetition;

    /// <summary>Shows the country as the game has it, and reports its leagues.</summary>
    public void SetUp(CCOUNTRY country)
    {
        Object.Active = true;
        this.Fill(country);
        leagues = DivisionsOf(country);
        while (Toggles.Count < leagues.Count)
            AddDivision(Toggles.Count);
        for (int i = 0; i < Toggles.Count; i++)
        {
            Toggles[i].Object.Active = i < leagues.Count;
            if (i >= leagues.Count)
                continue;
            Toggles[i].Object.All<Text>()[0].Value = DAO_COMPETITION.GetCompetitionName(leagues[i]);
            Toggles[i].SetQuietly(leagues[i].Data.is_playable);
            Report(leagues[i], leagues[i].Data.is_playable);
        }
    }

    public void Hide() => Object.Active = false;

    /// <param name="second">Also for all divisions below the second.</param>
    /// <param name="row">Null includes the colleges, a second division that nobody plays unasked.</param>
    public void SelectRowLeagues(bool first, bool second, UICreateGame_PlayableLeagues_Row? row)
    {
        if (row?.secondLeagueSeniorsCompetition is { } league && DAO_COMPETITION.IsNCAA(league.id))
            second = false;
        OnToggleSelectCompetition_1_Clicked(first);
        OnToggleSelectCompetition_2_Clicked(second);
        for (int i = 2; i < leagues.Count; i++)
            Switch(i, second);
    }

    public void UnselectRowLeagues() => OnToggleSelectCompetition_1_Clicked(false);

    /// <summary>The country's first division, the one below it, and so on.</summary>
    private static List<CCOMPETITION> DivisionsOf(CCOUNTRY country)
    {
        var all = DAO_COMPETITION.GetLeaguesFromCountry(country.id, false);
        var divisions = new List<CCOMPETITION>();
        for (var next = all.Find(league => league.id_competition_top == 0); next is not null
            && !divisions.Contains(next); next = all.Find(league => league.id_competition_top == divisions[^1].id))
            divisions.Add(next);
        return divisions;
    }

    private void AddDivision(int place)
    {
        var toggle = Division_Example.Under(Divisions.Object);
        toggle.Changed += isActive => Switch(place, isActive);
        Toggles.Add(toggle);
    }

    private void OnToggleSelectCompetition_1_Clicked(bool isActive) => Switch(0, isActive);

    private void OnToggleSelectCompetition_2_Clicked(bool isActive) => Switch(1, isActive);

    private void Switch(int place, bool isActive)
    {
        if (place >= leagues.Count)
            return;
        var (league, toggle) = (leagues[place], Toggles[place]);
        toggle.SetQuietly(isActive);
        if (isActive && place > 0)
            Toggles[place - 1].Value = true;
        else if (!isActive && place + 1 < leagues.Count)
            Toggles[place + 1].Value = false;

        if (!isActive && DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.League, true) is [var last] && last == league)
        {
            ULog.Log(this, ULogFilter.Game, "At least one first division must be playable");
            toggle.Value = true;
        }
        else if (isActive && limitReached && !league.Data.is_playable)
        {
            ULog.Log(this, ULogFilter.Game, "Tu dispositivo no soporta simular mas ligas");
            toggle.Value = false;
        }
        else
        {
            Report(league, isActive);
        }
    }

    private static void Report(CCOMPETITION league, bool isPlayable) =>
        EventManager.TriggerEvent(new GameEvent_UI_CreateGameSelectPlayableLeague(league.id, isPlayable));
}
