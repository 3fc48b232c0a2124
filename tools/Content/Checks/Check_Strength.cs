namespace Benchside.Content;

/// <summary>Ratings fit the names of clubs and leagues, and every corner of the market has somebody in it.</summary>
public sealed class Check_Strength : IContentCheck
{
    public IEnumerable<string> Run(BuiltContent built)
    {
        var data = built.Data;
        foreach (var league in data.COMPETITION.lst.Where(row => row.Type == N_COMPETITION_TYPE.League))
        {
            var ratings = data.Clubs(league.id).Select(club => (club, rating: Check_Payrolls.Rating(data, club))).ToList();
            if (ratings.Count == 0)
                continue;
            double mean = ratings.Average(x => x.rating), distance = league.reputation - mean;
            if (distance is < -3 or > 8)
                yield return $"{league.Named()}: reputation is {league.reputation}, but its squads are rated {mean:0.0}";
            // A point of difference is worth more than two on the scoreboard.
            foreach (var (club, rating) in ratings.Where(x => league.rule_type != N_RULE_TYPE.NCAA && Math.Abs(x.rating - mean) > 7))
                yield return $"{club.Named()}: rated {rating:0.0} in a league of {mean:0.0}, no match would be open";
        }
        foreach (var band in Enum.GetValues<Reputation>())
            if (DAO_TEAM.GetTeamsByReputation(band, false).Count(club => data.Squad(club.id).Count >= 8) is var clubs and < 4)
                yield return $"team_data: {clubs} clubs are {band} by reputation, 4 are needed for friendlies and offers";
        foreach (string fault in Market(data))
            yield return "bplayer_data: " + fault;
    }

    private static IEnumerable<string> Market(BasketData data)
    {
        var colleges = data.Clubs(114).Select(club => club.id).ToHashSet();
        var professionals = data.Clubs(1).Select(club => club.id).ToHashSet();
        var players = data.Bplayer.lst.Select(player => (player, club: player.Data.id_team, age: DAO_Bplayer.GetBplayerAgeNumeric(player),
            rating: DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player))).ToList();

        int prospects = players.Count(x => colleges.Contains(x.club) && x.age is >= 18 and <= 20 && x.rating >= 76);
        if (prospects < 60)
            yield return $"{prospects} college players of 18 to 20 are rated 76 or more, a draft takes 60";
        int wanted = players.Count(x => x.club != 0 && !colleges.Contains(x.club) && !professionals.Contains(x.club)
            && x.age is >= 21 and <= 28 && x.rating >= 85);
        if (wanted is < 8 or > 24)
            yield return $"{wanted} players of 21 to 28 outside the best league are rated 85 or more, 8 to 24 keep its scouts busy";
        int free = players.Count(x => x.club == 0);
        if (free is < 60 or > 150)
            yield return $"{free} players are without a club, there should be 60 to 150";
        int stars = players.Count(x => DAO_Bplayer.IsYoungStar(x.player));
        if (stars > players.Count / 50)
            yield return $"{stars} players are young stars by progression, one in fifty may be";
        var young = players.Where(x => professionals.Contains(x.club) && data.Bplayer_data_nba.WithId_bplayer(x.player.id).First?.nba_years <= 1).ToList();
        foreach (var position in Enum.GetValues<N_BPLAYER_POSITION>().Where(position => position != 0))
            foreach (bool american in (bool[])[true, false])
                if (young.Count(x => x.player.n_bplayer_position == (short)position && x.player.id_country == 80 == american) < 2)
                    yield return $"the rising stars lack a {position} from {(american ? "the country" : "abroad")}";
    }
}
