namespace Benchside.Logic.Tests;

public sealed class TicketTests : IDisposable
{
    private readonly TinyLeague league = new();

    public void Dispose() => league.Dispose();

    [Theory]
    [InlineData(20, false, false, 5, 960, 1000, 200)]
    [InlineData(20, false, false, -5, 800, 900, 180)]
    [InlineData(20, true, false, -5, 1000, 1000, 200)]
    [InlineData(20, false, true, -5, 960, 1000, 200)]
    [InlineData(40, false, false, 0, 100, 100, 180)]
    [InlineData(40, false, false, 5, 300, 500, 200)]
    [InlineData(21, true, false, 5, 500, 500, 200)]
    public void Price_and_rival_sell_the_seats(int price, bool isRivalry, bool isKnockout, int rivalLead, int least, int most, int passHolders)
    {
        for (int i = 0; i < 50; i++)
        {
            var (tickets, present) = TinyLeague.Matches.SellSeats(price, 20, 1000, 200, new(isRivalry, isKnockout, false, rivalLead));
            Assert.InRange(tickets, least, most);
            Assert.InRange(present - tickets, passHolders, 200);
        }
    }

    [Fact]
    public void An_away_match_fills_the_row_that_the_result_will_use()
    {
        var match = league.Match(1, 0);
        league.World.Arena(8000, league.Clubs[0]);
        league.World.Arena(9000, league.Clubs[1]);
        TinyLeague.Matches.GenerateTicketsSoldMatch(match);
        var row = Assert.Single(DB.Stats_match.Fill());
        Assert.True(row is { ended: 0, attendance: >= 4000 and <= 9000, ticket_sales: > 0 });
    }
}
