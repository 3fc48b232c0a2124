using System.Collections;

namespace Benchside.Logic;

/// <content>The week of the exhibition games: who plays in them, and what the clubs hear of it.</content>
public sealed partial class Manager_NBA
{
    private const int PlacesAtPosition = 2, LastPlaces = 4;

    private readonly List<CBplayer> risingStarsPlayersUSA = [], risingStarsPlayersWorld = [], allStarsPlayersEast = [], allStarsPlayersWest = [];

    private void ForgetRosters()
    {
        foreach (var roster in new[] { risingStarsPlayersUSA, risingStarsPlayersWorld, allStarsPlayersEast, allStarsPlayersWest })
            roster.Clear();
    }

    public IReadOnlyList<CBplayer> GetAllStarsPlayersEast() => Filled(allStarsPlayersEast, allStarsPlayersEast, GenerateAllStarsPlayers);

    public IReadOnlyList<CBplayer> GetAllStarsPlayersWest() => Filled(allStarsPlayersWest, allStarsPlayersEast, GenerateAllStarsPlayers);

    public IReadOnlyList<CBplayer> GetRisingStarsPlayersUSA() => Filled(risingStarsPlayersUSA, risingStarsPlayersUSA, GenerateRisingStarsPlayers);

    public IReadOnlyList<CBplayer> GetRisingStarsPlayersWorld() => Filled(risingStarsPlayersWorld, risingStarsPlayersWorld, GenerateRisingStarsPlayers);

    private static List<CBplayer> Filled(List<CBplayer> roster, List<CBplayer> checkedRoster, Action generate)
    {
        if (checkedRoster.Count == 0)
            generate();
        return roster;
    }

    public IEnumerator ShowAllStarsScreen()
    {
        GenerateAllStarsPlayers();
        // The rosters may be built again later, this day comes once.
        foreach (var player in allStarsPlayersEast.Concat(allStarsPlayersWest).Where(player => DAO_Bplayer.IsMyBplayer(player)))
            manager_Finances?.PayPlayerBonusContractAllStars(player);
        EventManager.TriggerEvent(new GameEvent_UI_QueuePendingInfo(UI_TYPE.All_Stars));
        yield break;
    }

    public IEnumerator ShowRisingStarsScreen()
    {
        GenerateRisingStarsPlayers();
        EventManager.TriggerEvent(new GameEvent_UI_QueuePendingInfo(UI_TYPE.Rising_Stars));
        yield break;
    }

    public IEnumerator TriggerEventAllStarsWeek() => Tell(N_HAPPEN_EVENT.NBA_AllStars_Weekend_Announce);

    /// <summary>The clubs may trade until the day of the game.</summary>
    public IEnumerator ProcessEventAllStarsStart() => Tell(N_HAPPEN_EVENT.Tradeline_Limit_Reached);

    public IEnumerator ProcessEventOneMonthToAllStars() => Tell(N_HAPPEN_EVENT.Tradeline_Limit_OneMonth);

    private IEnumerator Tell(N_HAPPEN_EVENT happening)
    {
        manager_Happens.TriggerHappen(happening);
        yield break;
    }

    /// <summary>The best players of their first two seasons, Americans against the world.</summary>
    public void GenerateRisingStarsPlayers()
    {
        risingStarsPlayersUSA.Clear();
        risingStarsPlayersWorld.Clear();
        var (usa, world) = (new Places(), new Places());
        foreach (var (player, _) in ByPosition(Rated(DAO_Bplayer.GetRookiesAndSophomores())))
        {
            bool isAmerican = player.id_country == UnitedStates;
            if ((isAmerican ? usa : world).Take(player))
                Select(player, isAmerican ? risingStarsPlayersUSA : risingStarsPlayersWorld, N_HAPPEN_EVENT.NBA_RisingStars_Player_Selected);
        }
    }

    /// <summary>
    /// The best of each conference play for their own. All others are chosen in turn from one pool, two for each position and
    /// the best of the rest.
    /// </summary>
    public void GenerateAllStarsPlayers()
    {
        allStarsPlayersEast.Clear();
        allStarsPlayersWest.Clear();
        (List<CBplayer> Roster, Places Places, N_BPLAYER_POSITION Best)[] sides = [(allStarsPlayersEast, new(), 0), (allStarsPlayersWest, new(), 0)];
        var conferences = GetStandings(N_COMPETITION_PHASE_GLOBAL.RegularSeason).ToDictionary(row => row.id_team, row => row.group);
        var candidates = Rated(DAO_Bplayer.GetNBAPlayers());
        for (int side = 0; side < sides.Length; side++)
        {
            var own = candidates.FindAll(rated => conferences.GetValueOrDefault(rated.player.Data.id_team) == side + 1);
            if (own.Count == 0)
                continue;
            var best = own.MaxBy(rated => rated.rating);
            candidates.Remove(best);
            sides[side].Best = best.player.Position;
            sides[side].Places.Take(best.player);
            SelectAllStar(best.player, sides[side].Roster);
        }

        int turn = 1;
        foreach (var (player, _) in ByPosition(candidates))
            Offer(player);

        var rest = candidates.Where(rated => !allStarsPlayersEast.Contains(rated.player) && !allStarsPlayersWest.Contains(rated.player))
            .OrderByDescending(rated => rated.rating).Take(LastPlaces).ToList();
        for (int i = 0; i < rest.Count; i++)
            SelectAllStar(rest[i].player, sides[i % 2].Roster);
        HonourCoach();

        void Offer(CBplayer player)
        {
            int at = SideOf(turn);
            if (sides[at].Places.Take(player))
            {
                SelectAllStar(player, sides[at].Roster);
                turn++;
            }
            // That side began with one of his position, so the other one chooses instead.
            else if (player.Position == sides[at].Best)
            {
                turn++;
                if (sides[1 - at].Places.HasRoom(player))
                    Offer(player);
            }
        }
    }

    /// <summary>East, West, West, East, and again.</summary>
    private static int SideOf(int turn) => turn % 4 is 0 or 1 ? 0 : 1;

    /// <summary>The coach of the conference's first club leads its side.</summary>
    private void HonourCoach()
    {
        if (DAO_COMPETITION.GetNBA() is { } nba && DAO_TEAM.GetMyTeam() is { } team
            && DAO_Competition_phase_team.GetTeamPhaseFromActualPhase(nba.id, team.id, false) is { ranking: 1 } first)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.NBA_AllStars_Coach_Selected,
                extraData1: LocaleManager.getLiteral(first.group == 1 ? "_ui_common_east" : "_ui_common_west"));
    }

    private void SelectAllStar(CBplayer player, List<CBplayer> roster) => Select(player, roster, N_HAPPEN_EVENT.NBA_AllStars_Player_Selected);

    private void Select(CBplayer player, List<CBplayer> roster, N_HAPPEN_EVENT happening)
    {
        roster.Add(player);
        if (DAO_Bplayer.IsMyBplayer(player))
            manager_Happens.TriggerHappen(happening, id_bplayer: player.id);
    }

    private static List<(CBplayer player, float rating)> Rated(List<CBplayer> players) =>
        players.ConvertAll(player => (player, DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player)));

    /// <summary>Centres first, and the best first.</summary>
    private static IEnumerable<(CBplayer player, float rating)> ByPosition(List<(CBplayer player, float rating)> players) =>
        players.OrderByDescending(rated => rated.player.n_bplayer_position).ThenByDescending(rated => rated.rating);

    /// <summary>What a roster still has room for.</summary>
    private sealed class Places
    {
        private readonly int[] free = [.. Enumerable.Repeat(PlacesAtPosition, Enum.GetValues<N_BPLAYER_POSITION>().Length)];

        public bool HasRoom(CBplayer player) => free[player.n_bplayer_position] > 0;

        public bool Take(CBplayer player) => HasRoom(player) && free[player.n_bplayer_position]-- > 0;
    }
}
