using System.Text.RegularExpressions;

namespace Benchside.Content;

/// <summary>Names that can be drawn, shown and told apart, and that belong to nobody famous.</summary>
public sealed partial class Check_Names : IContentCheck
{
    public IEnumerable<string> Run(BuiltContent built)
    {
        var data = built.Data;
        foreach (var country in data.COUNTRY.lst)
        {
            int names = data.NAME_GENERATION.WithId_country(country.id).Count, needed = country.id == 80 ? 200 : 35;
            if (names < needed)
                yield return $"NAME_GENERATION: {names} rows for {country.name}, {needed} are needed";
        }
        foreach (var (table, row, name) in Shown(data).Where(x => string.IsNullOrWhiteSpace(x.Name) || x.Name.AsSpan().ContainsAny('<', '>')))
            yield return $"{table} {row}: \"{name}\" is no name that can be shown";
        foreach (var (table, row, code) in Colours(data).Where(x => !Colour().IsMatch(x.Code ?? "")))
            yield return $"{table} {row}: \"{code}\" is no colour of six digits";
        foreach (var (table, row, picture) in Pictures(data).Where(x => !Picture().IsMatch(x.File ?? "")))
            yield return $"{table} {row}: \"{picture}\" is no plain file name";
        foreach (var twice in data.TEAM.lst.GroupBy(row => row.image_name).Concat<IGrouping<string?, DaoRow>>(data.COMPETITION.lst.GroupBy(row => row.logo))
            .Where(group => group.Count() > 1))
            yield return $"TEAM or COMPETITION {string.Join(" and ", twice.Select(row => row.id))}: all use the picture {twice.Key}";
        foreach (var twice in data.TEAM.lst.GroupBy(row => row.name).Concat(data.TEAM.lst.GroupBy(row => row.name_short)).Where(group => group.Count() > 1))
            yield return $"TEAM {string.Join(" and ", twice.Select(row => row.id))}: all are called {twice.Key}";
    }

    private static IEnumerable<(string Table, long Row, string? Name)> Shown(BasketData data) =>
    [
        .. data.TEAM.lst.SelectMany(row => new[] { row.name, row.name_short, row.acronym, row.president }.Select(name => ("TEAM", row.id, name))),
        .. data.COMPETITION.lst.SelectMany(row => new[] { row.name, row.name_short }.Select(name => ("COMPETITION", row.id, name))),
        .. data.Bplayer.lst.SelectMany(row => new[] { row.name, row.surname }.Select(name => ("bplayer", row.id, name))),
        .. data.ARENA.lst.Select(row => ("ARENA", row.id, row.name)),
        .. data.SPONSOR.lst.Select(row => ("SPONSOR", row.id, row.name)),
        .. data.TELEVISION.lst.Select(row => ("TELEVISION", row.id, row.name)),
        .. data.PRESS.lst.Select(row => ("PRESS", row.id, row.name)),
        .. data.Employee.lst.Select(row => ("employee", row.id, row.surname)),
    ];

    private static IEnumerable<(string Table, long Row, string? Code)> Colours(BasketData data) =>
    [
        .. data.TEAM.lst.SelectMany(row => new[] { row.team_color_1, row.team_color_2, row.team_color_shirt_text, row.team_color_second_shirt }
            .Select(code => ("TEAM", row.id, code))),
        .. data.COMPETITION.lst.Select(row => ("COMPETITION", row.id, row.color == "000000" ? "" : row.color)),
    ];

    private static IEnumerable<(string Table, long Row, string? File)> Pictures(BasketData data) =>
    [
        .. data.TEAM.lst.SelectMany(row => new[] { row.image_folder, row.image_name }.Select(file => ("TEAM", row.id, file))),
        .. data.COMPETITION.lst.Select(row => ("COMPETITION", row.id, row.logo)),
        .. data.COUNTRY.lst.Select(row => ("COUNTRY", row.id, row.name)),
        .. data.Bplayer.lst.Select(row => ("bplayer", row.id, row.photo)),
        .. data.SPONSOR.lst.Select(row => ("SPONSOR", row.id, row.photo)),
        .. data.TELEVISION.lst.Select(row => ("TELEVISION", row.id, row.photo)),
        .. data.STAGE.lst.Select(row => ("STAGE", row.id, row.photo)),
        .. data.PRESS.lst.Select(row => ("PRESS", row.id, row.photo)),
        .. data.SOCIAL_SPECIAL_SENDER.lst.Select(row => ("SOCIAL_SPECIAL_SENDER", row.id, row.photo)),
    ];

    [GeneratedRegex("^[0-9A-Fa-f]{6}$")]
    private static partial Regex Colour();

    [GeneratedRegex("^[A-Za-z0-9_-]*$")]
    private static partial Regex Picture();
}
