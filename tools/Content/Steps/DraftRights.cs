namespace Benchside.Content;

/// <summary>
/// Good young players who were drafted and stayed with their clubs abroad. Each NBA club may hold the rights to one or two
/// of them: nobody else there can sign him. It comes after the past, since they have played all their seasons at home.
/// </summary>
public sealed class DraftRights : IContentStep
{
    private const int Count = 36, Youngest = 21, Oldest = 27, YoungestDrafted = 19, FirstLatePick = 18;

    private const double Good = 78;

    public void Run(World world)
    {
        var random = World.Random("draft rights");
        var clubs = world.Clubs.Values.Where(club => RulesOf(world, club) == N_RULE_TYPE.NBA).Select(club => club.Team.id).Order().ToList();
        var taken = world.Data.Bplayer_data_nba.Fill().Select(row => (row.draft_year, row.draft_position)).ToHashSet();
        var candidates = world.Clubs.Values.Where(club => RulesOf(world, club) == N_RULE_TYPE.FIBA).OrderBy(club => club.Team.id)
            .SelectMany(club => world.Data.Bplayer_data.WithId_team(club.Team.id).Where(data => !data.IsAnyJunior)
                .Select(data => (Data: data, Player: world.Data.Bplayer.GetId(data.id_bplayer)!)))
            .Where(one => Age(world, one.Player) is >= Youngest and <= Oldest
                && DAO_Bplayer.GetBplayerAverageWithoutCurrentState(one.Data, one.Player.Position) >= Good).ToList();
        random.Shuffle(candidates);
        random.Shuffle(clubs);
        foreach (var (i, (data, player)) in candidates.Take(Count).Index())
        {
            short year = (short)(world.FirstSeason - random.Next(1, Age(world, player) - YoungestDrafted + 1)), place = (short)random.Next(FirstLatePick, 61);
            while (!taken.Add((year, place)))
                place = (short)(place % 60 + 1);
            long drafted = clubs[i % clubs.Count];
            World.Add(world.Data.Bplayer_data_nba, new CBplayer_data_nba
            {
                id_bplayer = player.id,
                draft_position = place,
                draft_round = (short)(place <= 30 ? 1 : 2),
                draft_year = year,
                id_team_provenance = data.id_team,
                id_team_destiny = drafted,
            });
            World.Add(world.Data.Bplayer_rights, new CBplayer_rights { id_bplayer = player.id, id_team_nba = drafted });
        }
    }

    private static N_RULE_TYPE RulesOf(World world, ClubSource club) => (N_RULE_TYPE)world.Data.COMPETITION.GetId(club.League)!.n_rule_type;

    private static int Age(World world, CBplayer player) => (int)((new DateTime(world.FirstSeason, 7, 1) - player.date_birth).TotalDays / 365.25);
}
