namespace Benchside.Logic.Tests;

public sealed class PreseasonTests : IDisposable
{
    private readonly TinyGame game = new("2026-07-01");
    private readonly CTEAM mine;

    public PreseasonTests()
    {
        World.MyTeam = mine = World.Team(70);
        World.Competition(N_COMPETITION_TYPE.Friendly);
        World.Competition(N_COMPETITION_TYPE.Training);
    }

    private TinyWorld World => game.World;

    private static Manager_Global Season => TinyGame.Get<Manager_Global>();

    public void Dispose() => game.Dispose();

    private void ChooseByHand(bool isManual) =>
        World.Add(DB.Creategame_setup, new() { n_creategame_setup_key = nameof(N_CREATEGAME_SETUP_KEY.PreSeason_Manual), value = isManual });

    [Theory, InlineData(3, 0), InlineData(4, 3), InlineData(9, 3)]
    public void Clubs_of_the_same_name_come_by_themselves(int clubs, int friendlies)
    {
        ChooseByHand(false);
        for (int i = 0; i < clubs; i++)
            World.Team(70);
        Season.CreatePreseason(null, null);
        Assert.Equal(friendlies, DB.Match.Count);
        Assert.Equal(friendlies / 3, DB.Match.Fill().Count(match => match.id_team_a == mine.id));
    }

    /// <summary>However great the clubs of another continent are.</summary>
    [Fact]
    public void Neighbours_are_proposed_before_clubs_from_afar()
    {
        CCOUNTRY home = World.Country("home"), abroad = World.Country("abroad", N_CONTINENT.NorthAmerica);
        CTEAM own = World.Team(85, home), star = World.Team(95, abroad), neighbour = World.Team(80, home), small = World.Team(75, home);
        Assert.Equal([neighbour, small, star], Manager_Global.GetFriendlyOpponents(own));
    }

    /// <summary>The host's name times days times the daily price; a half of that by the divisor is what each man gains. It ends once.</summary>
    [Theory, InlineData(10, 16000, 4), InlineData(20, 32000, 8), InlineData(5, 8000, 2)]
    public void A_camp_costs_money_and_does_the_squad_good(short days, int price, int gain)
    {
        ChooseByHand(true);
        World.Balance(N_BALANCE_KEY.Stage_daily_price, 20);
        World.Balance(N_BALANCE_KEY.Stage_daily_bonus_div, 2000);
        var account = World.Add(DB.Team_finances, new() { id_team = mine.id, currency = 50000 });
        var (player, junior) = (World.Player(mine), World.Player(mine, junior: true));
        foreach (var man in (CBplayer[])[player, junior])
            (man.State.physical_state, man.State.trust_teammates, man.State.mood) = (60, 50, 40);
        Season.DurationStage = days;
        Season.CreatePreseason(World.Add(DB.STAGE, new() { id_team = World.Team(80).id }), null);
        for (int i = 0; i < 2; i++)
            TinyGame.Get<Manager_Match>().ApplyBonusAndFinancesStage(mine.id);
        Assert.Equal(50000 - price, account.currency);
        Assert.Equal((60 + gain, 50 + gain, 40), (player.State.physical_state, player.State.trust_teammates, player.State.mood));
        Assert.Equal((60, 50), (junior.State.physical_state, junior.State.trust_teammates));
    }

    [Fact]
    public void The_chosen_camp_replaces_the_one_before_and_friendlies_begin_in_July()
    {
        ChooseByHand(true);
        var rivals = new[] { World.Team(), World.Team(), World.Team() };
        var camps = new[] { World.Add(DB.STAGE, new() { id_team = rivals[0].id }), World.Add(DB.STAGE, new() { id_team = rivals[1].id }) };
        Season.CreatePreseason(camps[0], null);
        Season.DurationStage = 14;
        Season.CreatePreseason(camps[1], [(rivals[0].id, true), (rivals[2].id, false)]);

        var stay = Assert.Single(DB.Stage_data.Fill());
        Assert.Equal((camps[1].id, 14), (stay.id_stage, stay.duration));
        Assert.InRange(stay.end_date, new(2026, 8, 28), new(2026, 8, 31));
        var matches = DB.Match.Fill().TakeLast(3).ToList();
        Assert.Equal([(rivals[1].id, mine.id), (mine.id, rivals[0].id), (rivals[2].id, mine.id)], matches.Select(match => (match.id_team_a, match.id_team_b)));
        Assert.Equal(stay.end_date, matches[0].date);
        Assert.InRange(matches[1].date, new(2026, 7, 6), new(2026, 7, 10));
        Assert.InRange(matches[2].date, new(2026, 7, 13), new(2026, 7, 17));
    }
}
