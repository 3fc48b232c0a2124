namespace Benchside.Content;

/// <summary>The rolls of honour agree with one another and with the shirts of today.</summary>
public sealed class Check_Past : IContentCheck
{
    public IEnumerable<string> Run(BuiltContent built)
    {
        var data = built.Data;
        int first = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Year_Initial_Season);
        foreach (var row in data.Competition_championship_champion.lst)
        {
            if (row.id_team_champion == row.id_team_finalist)
                yield return $"competition_championship_champion {row.id}: the club {row.id_team_champion} has beaten itself";
            if (row.season is not { Length: 9 } season || !int.TryParse(season[..4], out int year) || season != $"{year}-{year + 1}" || year >= first)
                yield return $"competition_championship_champion {row.id}: season \"{row.season}\" is no past season like \"{first - 1}-{first}\"";
        }
        foreach (var titles in data.Competition_championship_champion.lst.CountBy(row => (row.id_competition, row.id_team_champion)))
            if (data.Competition_championship.WithId_competition(titles.Key.id_competition)
                .FirstOrDefault(row => row.id_team == titles.Key.id_team_champion)?.championships is var counted
                && (counted ?? 0) < titles.Value)
                yield return $"competition_championship: {counted ?? 0} titles of the club {titles.Key.id_team_champion} in the competition {titles.Key.id_competition}, but {titles.Value} are listed";
        foreach (var table in data.Team_achievement_season_award.lst.GroupBy(row => (row.id_competition, row.season)))
            if (data.COMPETITION.GetId(table.Key.id_competition)!.rule_type == N_RULE_TYPE.FIBA
                && table.FirstOrDefault(row => row.games_played != (table.Count() - 1) * 2) is { } row)
                yield return $"team_achievement_season_award {row.id}: {row.games_played} games in a league of {table.Count()} clubs";

        int most = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.RetiredBplayer_MaxRetiredBplayers);
        foreach (var club in data.Retired_jersey_number.lst.Where(row => row.is_number_retired).GroupBy(row => row.id_team))
        {
            if (club.Count() > most || club.DistinctBy(row => row.dorsal_retired).Count() < club.Count())
                yield return $"retired_jersey_number: the club {club.Key} has retired {club.Count()} shirts, {most} may be, each number once";
            foreach (var row in club.Where(row => data.Squad(club.Key).Any(player => player.Data.dorsal == row.dorsal_retired)))
                yield return $"retired_jersey_number {row.id}: the number {row.dorsal_retired} is worn at the club {club.Key}";
        }
    }
}
