namespace Benchside.Content;

/// <summary>Rows that the game asks for by their number or their kind.</summary>
public sealed class Check_RequiredRows : IContentCheck
{
    private const long UnitedStates = 80, Spain = 31, TestClub = 200;

    public IEnumerable<string> Run(BuiltContent built)
    {
        var data = built.Data;
        foreach (var (id, type, rules) in ((long, N_COMPETITION_TYPE, N_RULE_TYPE)[])
            [(1, N_COMPETITION_TYPE.League, N_RULE_TYPE.NBA), (114, N_COMPETITION_TYPE.League, N_RULE_TYPE.NCAA),
                (86, N_COMPETITION_TYPE.AllStars, N_RULE_TYPE.NBA), (87, N_COMPETITION_TYPE.AllStars, N_RULE_TYPE.NBA)])
            if (data.COMPETITION.GetId(id) is not { } row || row.Type != type || row.rule_type != rules)
                yield return $"COMPETITION {id}: a competition of type {type} with rules {rules} must stand here";
        foreach (var type in (N_COMPETITION_TYPE[])[N_COMPETITION_TYPE.Friendly, N_COMPETITION_TYPE.Training, N_COMPETITION_TYPE.NonConferenceNCAA,
            N_COMPETITION_TYPE.ContinentalPrimary])
        {
            int rows = data.COMPETITION.lst.Count(row => row.Type == type);
            if (rows != 1)
                yield return $"COMPETITION: {rows} rows of type {type}, there must be one";
        }
        foreach (var row in data.COMPETITION.lst.Where(row => row.id is 9 or 91 or 96 or 106 or 108))
            yield return $"{row.Named()}: this id is kept for a league of another form";
        foreach (var row in data.COMPETITION.lst.Where(row => data.Competition_data.WithId_competition(row.id).Count == 0))
            yield return $"{row.Named()} has no row in competition_data";

        foreach (var (id, iso) in ((long, string)[])[(UnitedStates, "USA"), (Spain, "ESP")])
            if (data.COUNTRY.GetId(id)?.iso != iso)
                yield return $"COUNTRY {id}: iso is {data.COUNTRY.GetId(id)?.iso ?? "missing"}, it must be {iso}";
        foreach (var row in data.COUNTRY.lst.Where(row => DAO_BALANCE.Countries_Ids.grouped_countries.Contains(row.id)))
            yield return $"COUNTRY {row.id}: {row.name} would never be offered as a nationality under this id";

        if (!data.Match.WithId_team_a(TestClub).Any(match => match.date.Month == 10))
            yield return $"TEAM {TestClub}: this club must exist and play at home in October";
        for (int id = 1; id <= 5; id++)
            if (data.MUSEUM.GetId(id) is null)
                yield return $"MUSEUM {id} is missing";
        foreach (string key in Enum.GetNames<N_CREATEGAME_SETUP_KEY>().Where(key => key != "None"))
            if (data.Creategame_setup.lst.All(row => row.n_creategame_setup_key != key))
                yield return $"creategame_setup: no row with n_creategame_setup_key {key}";
    }
}
