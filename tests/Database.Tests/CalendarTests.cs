namespace Benchside.Database.Tests;

public sealed class CalendarTests : IDisposable
{
    private readonly TestGame game = new();

    public CalendarTests()
    {
        DB.SetCurrentDB(new BasketData());
        foreach (var (key, value) in new[]
        {
            (N_BALANCE_KEY.Season_Initial_Month, 7f),
            (N_BALANCE_KEY.Season_Initial_Day, 1f),
            (N_BALANCE_KEY.Year_Initial_Season, 2025f),
        })
            DB.BALANCE.Insert(new() { n_balance_key = key.ToString(), value = value });
        DB.Save_game.Insert(new());
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("2024-06-30", 2023, "2023-2024", "2023-24", "2024-06-30", 52)]
    [InlineData("2024-07-01", 2024, "2024-2025", "2024-25", "2025-06-30", 1)]
    [InlineData("2024-07-08", 2024, "2024-2025", "2024-25", "2025-06-30", 2)]
    [InlineData("2023-07-02", 2023, "2023-2024", "2023-24", "2024-06-30", 0)]
    [InlineData("1999-07-02", 1999, "1999-2000", "1999-00", "2000-06-30", 0)]
    public void The_calendar_follows_from_the_date(string date, int season, string label, string shortLabel, string last, int week)
    {
        var today = DateTime.Parse(date);
        DAO_Save_game.GetCurrentSavegame()!.UpdateCurrent_date(today);
        Assert.Equal((season, label, shortLabel, DateTime.Parse(last), week), (DAO_Save_game.GetCurrentSeason(), DAO_Save_game.GetCurrentSeasonStringFormat(),
            DAO_Save_game.GetSeasonStringFormatShort(today), DAO_Save_game.GetLastSeasonDate(), DAO_Save_game.GetTodaysWeek()));
        var (start, end) = DAO_Save_game.GetWeekRange(week);
        Assert.True(start <= today && today < end);
    }

    [Fact]
    public void Options_that_were_never_chosen_have_their_defaults()
    {
        Assert.Equal((N_GAME_DIFFICULTY.MEDIUM, N_RULE_TYPE.FIBA, N_GAME_MODE_TYPE.Manager),
            (DAO_Save_game.GetGameDifficulty(), DAO_Save_game.GetRulesType(), DAO_Save_game.GetGameModeType()));
        Assert.Equal(0, DAO_BALANCE.GetValue(N_BALANCE_KEY.NBA_Apron));
        Assert.Contains("[BD] ERROR! Balance key not found in database table BALANCE: NBA_Apron", game.Lines);
    }
}
