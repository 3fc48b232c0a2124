namespace Benchside.Logic;

/// <content>Matches against any college before the conferences begin, on Sundays and Thursdays.</content>
public sealed partial class Manager_NCAA
{
    /// <summary>In October and November, until the first match of the league.</summary>
    public bool IsNonConferenceDate(DateTime date) => date.Month is 10 or 11
        && DAO_COMPETITION.GetNCAA() is { } college && DAO_Match.GetFirstMatchFromCompetition(college.id) is { } first && date.Date < first.date.Date;

    /// <summary>Whether colleges play outside their conference on that day.</summary>
    public bool IsNonConferenceMatchDate(DateTime date) => date.DayOfWeek is DayOfWeek.Sunday or DayOfWeek.Thursday && IsNonConferenceDate(date);

    public bool IsNonConferenceMatch(CMatch match) => DAO_COMPETITION.GetCompetition(match.id_competition)?.Type == N_COMPETITION_TYPE.NonConferenceNCAA;

    /// <summary>Whether the club's next match is still to be found: colleges arrange those of October shortly before them.</summary>
    public static bool AreOpponentsOpen(CTEAM team) => DAO_TEAM.IsNCAATeam(team.id) && DAO_Save_game.GetCurrentDate().Month is >= 7 and <= 10
        && DAO_Match.GetNextMatchWithOffset(team.id, 0)?.date.Month is not (10 or 11);

    public List<DateTime> GetAllNonConferenceMatchDates()
    {
        var dates = new List<DateTime>();
        for (var date = DAO_Save_game.GetInitialSeasonDate(); date.Month != 1; date = date.AddDays(1))
            if (IsNonConferenceMatchDate(date))
                dates.Add(date);
        return dates;
    }

    /// <summary>Colleges of that standing which have enough players.</summary>
    public List<CTEAM> GetTeamsNCAA_ByReputation(Reputation reputation, bool skipMyTeam)
    {
        int least = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MinMeetPlayers);
        long skipped = skipMyTeam ? DAO_TEAM.GetMyTeam()?.id ?? 0 : 0;
        var teams = new List<CTEAM>();
        foreach (var row in DAO_Team_data_ncaa.Fill())
        {
            if (row.id_team == skipped || DAO_TEAM.GetTeam(row.id_team) is not { } team || DAO_TEAM.GetTeamReputationEnum(team) != reputation)
                continue;
            if (DAO_TEAM.GetTeamNumPlayers(team.id, false) >= least)
                teams.Add(team);
            else
                ULog.Log(ULogFilter.Game, $"GetTeamsDataNCAA_ByReputation:: Team {team.name} id {team.id} has fewer than {least} players");
        }
        return teams;
    }

    /// <summary>
    /// Opponents for so many matches: two in five of the college's own standing, the others from above and below. Few
    /// colleges come more than once rather than leave a date free.
    /// </summary>
    public List<CTEAM> GenerateRivalsNonConferenceDates(int count)
    {
        if (DAO_TEAM.GetMyTeam() is not { } mine || count <= 0)
            return [];
        var own = DAO_TEAM.GetTeamReputationEnum(mine);
        var pools = Enum.GetValues<Reputation>().OrderDescending().Select(band => (band, teams: GetPool(band, count))).ToList();
        var rivals = pools.Where(pool => pool.band == own).SelectMany(pool => pool.teams).Take(Share(0.4f)).ToList();
        if (own != Reputation.worldwide)
        {
            rivals.AddRange(pools.Where(pool => pool.band > own).SelectMany(pool => pool.teams).Take(Share(0.3f)));
            rivals.AddRange(pools.Where(pool => pool.band < own).SelectMany(pool => pool.teams).Take(Share(0.3f)));
        }
        var all = pools.SelectMany(pool => pool.teams).ToList();
        all.Shuffle();
        rivals.AddRange(all.Except(rivals).Take(count - rivals.Count).ToList());
        for (int i = 0; rivals.Count < count && all.Count > 0; i++)
            rivals.Add(all[i % all.Count]);
        rivals.Shuffle();
        return rivals;

        int Share(float part) => (int)MathF.Round(part * count);
    }

    private List<CTEAM> GetPool(Reputation band, int count)
    {
        var pool = GetTeamsNCAA_ByReputation(band, true);
        pool.Shuffle();
        return [.. pool.Take(count)];
    }

    /// <param name="idTeamNonConferenceMatch">The opponent, and whether the user's college is at home.</param>
    public void CreateMatchNonConference((long id_team, bool isHome) idTeamNonConferenceMatch, DateTime nonConferenceDate)
    {
        var (rival, isHome) = idTeamNonConferenceMatch;
        if (DAO_TEAM.GetMyTeam() is not { } mine || DAO_COMPETITION.GetCompetitionNonConferenceNCAA() is not { } competition)
            return;
        ULog.Log(ULogFilter.Generation, "Friendly match NonConference vs: " + DAO_TEAM.GetTeamName(rival));
        DAO_Insert.Match(new()
        {
            id_competition = competition.id,
            id_team_a = isHome ? mine.id : rival,
            id_team_b = isHome ? rival : mine.id,
            date = nonConferenceDate,
        });
    }

    public void RemoveFriendlyMatchNonConference(long id_match)
    {
        ULog.Log(ULogFilter.Generation, "RemoveFriendlyMatcheNonConference");
        if (DAO_Match.GetMatch(id_match) is { } match)
            DAO_Delete.Match(match);
    }

    /// <summary>From today on, the days on which the user's college can play outside its conference, whether it has an opponent or not.</summary>
    public List<DateTime> GetNonConferenceDatesToCome()
    {
        var today = DAO_Save_game.GetCurrentDate();
        return DAO_TEAM.GetMyTeam() is not { } mine ? []
            : GetAllNonConferenceMatchDates().FindAll(date =>
                date >= today && (DAO_Match.GetTeamMatchFromDate(mine.id, date) is not { } match || IsOpen(match)));
    }

    private bool IsOpen(CMatch match) => IsNonConferenceMatch(match) && DAO_Stats_match.GetStatsFromMatch(match.id, false) is not { ended: 1 };

    /// <summary>Draws an opponent for every date to come, also for those that had one.</summary>
    public void GenerateAutoMatchesNonConference()
    {
        ULog.Log(ULogFilter.Generation, "GenerateAutoMatchesNonConference");
        foreach (var date in GetNonConferenceDatesToCome())
            if (DAO_Match.GetTeamMatchFromDate(DAO_TEAM.GetMyTeam()!.id, date) is { } match)
                DAO_Delete.Match(match);
        FillNonConferenceDates();
    }

    /// <summary>Finds an opponent for every date to come that has none; what was arranged stays.</summary>
    public void FillNonConferenceDates()
    {
        if (DAO_TEAM.GetMyTeam() is not { } mine)
            return;
        var dates = GetNonConferenceDatesToCome().FindAll(date => DAO_Match.GetTeamMatchFromDate(mine.id, date) is null);
        foreach (var (date, rival) in dates.Zip(GenerateRivalsNonConferenceDates(dates.Count)))
            CreateMatchNonConference((rival.id, DAO_TEAM.GetTeamReputation(mine) >= DAO_TEAM.GetTeamReputation(rival)), date);
    }

    /// <summary>While the user's college plays, half of the others win and half lose. The result of its match calls this.</summary>
    public void FakeIANonConferencesMatches(CMatch match)
    {
        var colleges = DAO_Team_data_ncaa.Fill().ToList();
        colleges.Shuffle();
        for (int i = 0; i < colleges.Count; i++)
            if (colleges[i].id_team != match.id_team_a && colleges[i].id_team != match.id_team_b)
                Record(colleges[i].id_team, i % 2 == 0 ? Random.Next(1, 4) : -Random.Next(1, colleges[i].season_reputation >= 73 ? 3 : 4), 0);
    }
}
