using System.Globalization;

namespace Benchside.Screens;

/// <summary>
/// Which leagues the new game plays in full. Each choice is written into the game at once; an estimate tells how long
/// the days will take, and where it has to end.
/// </summary>
public sealed class UICreateGame_PlayableLeagues : UIScreen_Base
{
    /// <summary>A game is proposed as large as possible above this estimate.</summary>
    private const float Proposed = 55;

    /// <summary>What the device counts without a part that measures it.</summary>
    private const float UsualScore = 50;

    [GetDependency] private readonly Manager_CreateGame manager_CreateGame = null!;
    [GetDependency] private readonly Module_Popups modulePopups = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    private readonly List<UICreateGame_PlayableLeagues_Row> allRows = [];
    private int maxNumPlayersPlayables, countriesCompetitionsLeagueCount;
    private bool skipAlert, firstTime = true, allSelected = true;

    /// <summary>How light the game is: the higher, the shorter its days.</summary>
    private float value;

    public required string textSecondaryTitle { get; init; }

    public required Component RowsContainer { get; init; }

    public required Template<UICreateGame_PlayableLeagues_Row> Row_Example { get; init; }

    public required Button Button_SelectUnselectAll { get; init; }

    public required Text Text_numTeamsPlayables { get; init; }

    public required Text Text_numPlayersPlayables { get; init; }

    /// <summary>Takes the colour of the estimate.</summary>
    public required Slider Image_loadTimePlayables { get; init; }

    public required Text Text_loadTimePlayables { get; init; }

    public required Text Text_descLoadTimePlayables { get; init; }

    public UIPart_HardwareInfo? hardwareInfo { get; init; }

    protected override void OnInit()
    {
        maxNumPlayersPlayables = NumPlayers(TeamsOf(onlyPlayables: false));
        Button_SelectUnselectAll.Clicked += OnSelectUnselectAll;
    }

    protected override void OnOpen()
    {
        EventManager.TriggerEvent(new GameEvent_UI_TextSecondaryTitle(LocaleManager.getLiteral(textSecondaryTitle)));
        EventManager.AddListener<GameEvent_UI_CreateGameSelectPlayableLeague>(OnLeagueChanged);
        BuildList();
    }

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_UI_CreateGameSelectPlayableLeague>(OnLeagueChanged);

    private void BuildList()
    {
        skipAlert = true;
        var countries = DAO_COUNTRY.GetCountriesWithCompetitionsLeague(false, true);
        MoveDeviceCountryUp(countries);
        countriesCompetitionsLeagueCount = countries.Count;
        while (allRows.Count < countries.Count)
            allRows.Add(Row_Example.Under(RowsContainer.Object));
        if (firstTime)
            foreach (var league in countries.SelectMany(country => DAO_COMPETITION.GetLeaguesFromCountry(country.id, false)))
                manager_CreateGame.SetPlayableLeague(league.id, false);
        for (int i = 0; i < allRows.Count; i++)
        {
            if (i < countries.Count)
                allRows[i].SetUp(countries[i]);
            else
                allRows[i].Hide();
        }
        if (firstTime)
            Propose();
        (firstTime, skipAlert) = (false, false);
    }

    private void Propose()
    {
        value = 100;
        for (int i = 0; i < countriesCompetitionsLeagueCount && value > Proposed; i++)
            allRows[i].SelectRowLeagues(true, true, allRows[i]);
    }

    private void MoveDeviceCountryUp(List<CCOUNTRY> countries)
    {
        string key = CountryKey(Loader.cultureInfo);
        if (countries.Find(country => country.name == key) is not { } own)
            return;
        countries.Remove(own);
        countries.Insert(0, own);
        ULog.Log(this, ULogFilter.Game, $"Moving {own.name} to the first position.");
    }

    /// <summary>"English (United States)" is united_states; a language without a country gives nothing.</summary>
    public static string CountryKey(CultureInfo? culture)
    {
        string name = culture?.EnglishName ?? "";
        int start = name.IndexOf('(', StringComparison.Ordinal);
        return start < 0 ? "" : name[(start + 1)..^1].Replace(' ', '_').ToLowerInvariant();
    }

    private void OnLeagueChanged(GameEvent_UI_CreateGameSelectPlayableLeague e)
    {
        manager_CreateGame.SetPlayableLeague(e.idCompetition, e.playable);
        Estimate();
    }

    private void Estimate()
    {
        var teams = TeamsOf(onlyPlayables: true);
        int players = NumPlayers(teams);
        Text_numTeamsPlayables.Value = LocaleManager.formatNumber(teams.Count);
        Text_numPlayersPlayables.Value = LocaleManager.formatNumber(players);
        value = (float)maxNumPlayersPlayables / Math.Max(1, players) * (hardwareInfo?.GetHardwareScore() ?? UsualScore);
        var colors = configuration.Colors;
        var (band, colour) = value switch
        {
            <= 30 => ("high", colors.Color_Range_1),
            <= 50 => ("medium", colors.Color_Range_3),
            <= 85 => ("low", colors.Color_Range_4),
            _ => ("very_low", colors.Color_Range_5),
        };
        Image_loadTimePlayables.Colour = Text_loadTimePlayables.Colour = colour;
        Image_loadTimePlayables.SetRange(0, maxNumPlayersPlayables);
        Image_loadTimePlayables.SetQuietly(players);
        Text_loadTimePlayables.Value = LocaleManager.getLiteral("_ui_creategame_playableleagues_time_" + band);
        Text_descLoadTimePlayables.Value = LocaleManager.getLiteral($"_ui_creategame_playableleagues_time_{band}_desc");

        bool isReached = value <= 30 || (configuration.PlatformMode == PLATFORM_MODE.MOBILE
            && DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.League, true).Count
                >= DAO_BALANCE.GetValue(N_BALANCE_KEY.Mobile_Max_Playable_Leagues));
        if (!skipAlert && isReached && UICreateGame_PlayableLeagues_Row.limitReached)
            modulePopups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_creategame_limit_playable_leagues_alert"));
        UICreateGame_PlayableLeagues_Row.limitReached = isReached;
    }

    /// <summary>A club in two leagues counts twice.</summary>
    private static List<CTEAM> TeamsOf(bool onlyPlayables) =>
        [.. DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.League, onlyPlayables)
            .SelectMany(league => DAO_TEAM.GetTeamsFromCompetition(league.id, false))];

    private static int NumPlayers(IEnumerable<CTEAM> teams) => DAO_Bplayer.GetNumPlayersFromTeams(teams, false);

    private void OnSelectUnselectAll()
    {
        var rows = allRows.Take(countriesCompetitionsLeagueCount);
        allSelected = !allSelected;
        if (allSelected)
        {
            foreach (var row in rows)
                row.SelectRowLeagues(true, true, null);
        }
        else
        {
            // One league has to stay.
            var kept = rows.FirstOrDefault(row => row.GetRowFirstCompetition() is { Data.is_playable: true });
            foreach (var row in rows.Where(row => row != kept))
                row.UnselectRowLeagues();
        }
        Button_SelectUnselectAll.Label!.Value = LocaleManager.getLiteral(allSelected ? "_ui_creategame_unselect_all_leagues"
            : "_ui_creategame_select_all_leagues");
    }
}
