namespace Benchside.Database.Tests;

/// <summary>
/// A running game in a world of a few rows. A test adds what it needs, in row order; what it leaves out is plain.
/// </summary>
public sealed class TinyWorld : IDisposable
{
    private readonly TestGame game = new();

    public TinyWorld(string today = "2025-10-01")
    {
        DB.SetCurrentDB(new BasketData());
        Balance(N_BALANCE_KEY.Season_Initial_Month, 7);
        Balance(N_BALANCE_KEY.Season_Initial_Day, 1);
        Balance(N_BALANCE_KEY.Year_Initial_Season, 2025);
        DB.Save_game.Insert(new());
        Today = today;
    }

    /// <summary>Gives the game texts of its own, each as "key, tab, English".</summary>
    public void Texts(params string[] lines)
    {
        AppInfo.DataFolder = AppInfo.UserFolder;
        File.WriteAllLines(Path.Combine(AppInfo.DataFolder, "locales.txt"), ["key\ten", "", .. lines]);
        LocaleManager.ChangeLanguage("en");
    }

    public void Dispose() => game.Dispose();

    public Stage Stage => game.Stage;

    /// <summary>What the program wrote to its log.</summary>
    public List<string> Lines => game.Lines;

    public CSave_game Save => DB.Save_game.Fill()[0];

    /// <summary>The in-game date, also with a time.</summary>
    public string Today { set => Save.UpdateCurrent_date(DateTime.Parse(value)); }

    public CTEAM? MyTeam { set => Save.UpdateId_team(value?.id ?? 0); }

    public void Balance(N_BALANCE_KEY key, float value) => DB.BALANCE.Insert(new() { n_balance_key = key.ToString(), value = value });

    /// <param name="id">For rows that the game knows by their id; 0 for the next one.</param>
    public T Add<T>(DaoTable<T> table, T row, long id = 0) where T : DaoRow
    {
        if (id == 0)
            table.Insert(row);
        else
            table.InsertFromId(id, row.ToStringArray());
        return table.GetId(id == 0 ? row.id : id)!;
    }

    public CCOUNTRY Country(string name, N_CONTINENT continent = N_CONTINENT.Europe, long id = 0, string iso = "") =>
        Add(DB.COUNTRY, new() { name = name, iso = iso, n_continent = (short)continent }, id);

    public CTEAM Team(short reputation = 50, CCOUNTRY? country = null)
    {
        var team = Add(DB.TEAM, new() { name = $"Club {DB.TEAM.Count + 1}", id_country = country?.id ?? 0 });
        Add(DB.Team_data, new() { id_team = team.id, reputation = reputation });
        return team;
    }

    /// <summary>A player with his rows; a free agent without a club.</summary>
    /// <param name="rating">What he is worth at every position.</param>
    public CBplayer Player(CTEAM? team, bool junior = false, string born = "2000-01-01",
        N_BPLAYER_POSITION position = N_BPLAYER_POSITION.None, float rating = 0)
    {
        var player = Add(DB.Bplayer,
            new() { surname = $"PLAYER {DB.Bplayer.Count + 1}", date_birth = DateTime.Parse(born), n_bplayer_position = (short)position });
        Add(DB.Bplayer_data, new()
        {
            id_bplayer = player.id,
            id_team = team?.id ?? 0,
            junior = junior,
            pass = rating,
            dribling = rating,
            mark = rating,
            dunk = rating,
            throw1 = rating,
            throw2 = rating,
            throw3 = rating,
            block = rating,
            rebound = rating,
            steal = rating,
            power = rating,
            fight = rating,
            jump = rating,
            speed = rating,
            resistance = rating,
        });
        Add(DB.Bplayer_state, new() { id_bplayer = player.id });
        return player;
    }

    /// <param name="home">The club whose ground it is.</param>
    public CARENA Arena(int seats, CTEAM? home = null)
    {
        var arena = Add(DB.ARENA, new() { name = $"Arena {DB.ARENA.Count + 1}" });
        Add(DB.Arena_data, new() { id_arena = arena.id, stands_capacity = seats });
        home?.id_arena = arena.id;
        return arena;
    }

    /// <param name="team">Null for one who looks for work.</param>
    public CEmployee Employee(CTEAM? team, N_EMPLOYEE_TYPE type, short category = 3, int salary = 0) =>
        Add(DB.Employee, new() { id_team = team?.id ?? 0, n_employee_type = (short)type, category = category, salary = salary });

    /// <param name="id">0 for one that the game does not know by its id.</param>
    public CCOMPETITION Competition(N_COMPETITION_TYPE type = N_COMPETITION_TYPE.League, long id = 0, CCOUNTRY? country = null,
        long top = 0, long lower = 0, short reputation = 0, bool playable = true)
    {
        var competition = Add(DB.COMPETITION, new()
        {
            name = $"{type} {DB.COMPETITION.Count + 1}",
            name_short = $"{type}",
            n_competition_type = (short)type,
            rule_type = N_RULE_TYPE.FIBA,
            id_country = country?.id ?? 0,
            id_competition_top = top,
            id_competition_lower = lower,
            reputation = reputation,
        }, id == 0 ? Math.Max(DB.COMPETITION.au, 200) + 1 : id);
        Add(DB.Competition_data, new() { id_competition = competition.id, is_playable = playable, date = new(2025, 9, 27) });
        return competition;
    }

    /// <summary>The next phase of the competition, behind those that it has.</summary>
    public CCompetition_phase Phase(CCOMPETITION competition, N_COMPETITION_PHASE_TYPE type = N_COMPETITION_PHASE_TYPE.League,
        N_COMPETITION_PHASE_GLOBAL global = N_COMPETITION_PHASE_GLOBAL.RegularSeason, N_COMPETITION_PHASE_FORMAT format = N_COMPETITION_PHASE_FORMAT.cf,
        short teams = 0, short groups = 1)
    {
        var before = DB.Competition_phase.WithId_competition(competition.id).LastOrDefault(phase => phase.id_phase_next == 0);
        var phase = Add(DB.Competition_phase, new()
        {
            id_competition = competition.id,
            id_phase_previous = before?.id ?? 0,
            n_competition_phase_type = (short)type,
            n_competition_phase_global = (int)global,
            n_competition_phase_format = (short)format,
            num_teams = teams,
            num_groups = groups,
        });
        before?.id_phase_next = phase.id;
        return phase;
    }

    /// <summary>Puts a club into the table of a phase.</summary>
    public CCompetition_phase_team Enter(CCompetition_phase phase, CTEAM team, short group = 1, short ranking = 0, bool junior = false) =>
        Add(DB.Competition_phase_team, new()
        {
            id_competition = phase.id_competition,
            id_phase = phase.id,
            id_team = team.id,
            num_team = (short)(DB.Competition_phase_team.WithId_phase(phase.id).Count(row => row.group == group && row.junior == junior) + 1),
            group = group,
            ranking = ranking,
            junior = junior,
        });

    /// <param name="home">Null while the club is not known.</param>
    public CMatch Match(CCompetition_phase phase, CTEAM? home, CTEAM? away, string date = "2025-10-01", short round = 1, short group = 1) =>
        Add(DB.Match, new()
        {
            id_competition = phase.id_competition,
            id_phase = phase.id,
            id_team_a = home?.id ?? 0,
            id_team_b = away?.id ?? 0,
            date = DateTime.Parse(date),
            round = round,
            group = group,
        });

    public CStats_match Result(CMatch match, short home, short away, bool junior = false, bool ended = true) =>
        Add(DB.Stats_match, new() { id_match = match.id, result_a = home, result_b = away, junior = junior, ended = (short)(ended ? 1 : 0) });
}
