namespace Benchside.Content;

/// <summary>
/// When and where the professionals were drafted. The two youngest of each of the thirty clubs are last summer's class,
/// which fills all sixty places; the others came earlier, some of them without being drafted.
/// </summary>
public sealed class DraftHistory(World world)
{
    private readonly RandomSource _random = World.Random("drafts");

    public void Run()
    {
        var clubs = world.Clubs.Values.Where(club => (N_RULE_TYPE)world.Data.COMPETITION.GetId(club.League)!.n_rule_type == N_RULE_TYPE.NBA).ToList();
        var colleges = world.Clubs.Values.Where(club => club.Conference > 0).OrderByDescending(club => club.Rating).ToList();
        var abroad = world.Clubs.Values.Where(club => club.Conference == 0 && !clubs.Contains(club) && club.Rating >= 73).ToList();

        var rookies = clubs.SelectMany(club => Squad(club).OrderByDescending(player => player.date_birth).Take(2)).ToList();
        var taken = new HashSet<(int, int)>();
        foreach (var (place, player) in rookies.OrderByDescending(player => Rating(player) + _random.Next(-1.5f, 1.5f)).Index())
            Write(player, 0, place + 1);
        foreach (var player in clubs.SelectMany(Squad).Except(rookies).Concat(MakePlayers.FreeProfessionals(world)).ToList())
        {
            int years = Math.Max(1, Age(player) - _random.Pick([19, 20, 21, 22, 22]));
            int place = Rating(player) > 90 ? _random.Next(1, 16) : _random.Next(1, 61);
            while (!taken.Add((years, place)))
                place = place % 60 + 1;
            Write(player, years, _random.Chance(Rating(player) > 88 ? 3 : 14) ? 0 : place);
        }

        void Write(CBplayer player, int years, int place)
        {
            bool american = player.id_country == 80;
            var from = american || _random.Chance(35) ? colleges[(int)(Math.Pow(_random.NextDouble(), 2) * 120)] : _random.Pick(abroad);
            World.Add(world.Data.Bplayer_data_nba, new CBplayer_data_nba
            {
                id_bplayer = player.id,
                nba_years = (short)years,
                draft_position = (short)place,
                draft_round = (short)(place == 0 ? 0 : place <= 30 ? 1 : 2),
                draft_year = (short)(place == 0 ? 0 : world.FirstSeason - years),
                id_team_provenance = from.Team.id,
                id_team_destiny = place == 0 ? 0 : Data(player).id_team is > 0 and var club && (years == 0 || _random.Chance(30)) ? club
                    : _random.Pick(clubs).Team.id,
            });
        }
    }

    private IEnumerable<CBplayer> Squad(ClubSource club) =>
        world.Data.Bplayer_data.WithId_team(club.Team.id).Select(data => world.Data.Bplayer.GetId(data.id_bplayer)!);

    private CBplayer_data Data(CBplayer player) => world.Data.Bplayer_data.GetId(player.id)!;

    private double Rating(CBplayer player) => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(Data(player), player.Position);

    private int Age(CBplayer player) => (int)((new DateTime(world.FirstSeason, 7, 1) - player.date_birth).TotalDays / 365.25);
}
