using static Benchside.Database.N_CREATEGAME_SETUP_KEY;

namespace Benchside.Logic.Tests;

public sealed class GameOptionTests
{
    [Theory]
    [InlineData(PLATFORM_MODE.PC, N_GAME_DIFFICULTY.EASY, Finances_Level_1)]
    [InlineData(PLATFORM_MODE.PC, N_GAME_DIFFICULTY.MEDIUM, PreSeason_Manual, Market_First_Season, Finances_Level_1, NBA_Steals_Players,
        Enable_Hire_ForNextYear)]
    [InlineData(PLATFORM_MODE.PC, N_GAME_DIFFICULTY.HARD, PreSeason_Manual, Market_First_Season, No_Initial_Employees, Renew_Manual,
        Hide_Level, Finances_Level_3, No_Initial_FreeAgents, NBA_Steals_Players, Enable_Hire_ForNextYear)]
    [InlineData(PLATFORM_MODE.MOBILE, N_GAME_DIFFICULTY.HARD, PreSeason_Manual, Market_First_Season, No_Initial_Employees, Renew_Manual,
        Hide_Level, Finances_Level_1, No_Initial_FreeAgents, NBA_Steals_Players, Enable_Hire_ForNextYear)]
    public void A_difficulty_sets_its_options(PLATFORM_MODE mode, N_GAME_DIFFICULTY difficulty, params N_CREATEGAME_SETUP_KEY[] expected)
    {
        using var game = new TinyGame(mode: mode);
        var creation = TinyGame.Get<Manager_CreateGame>();
        foreach (var key in Enum.GetValues<N_CREATEGAME_SETUP_KEY>().Where(key => key != None))
            game.World.Add(DB.Creategame_setup, new() { n_creategame_setup_key = key.ToString() });

        creation.SetGameDifficulty(N_GAME_DIFFICULTY.HARD);
        creation.SetGameDifficulty(difficulty);
        creation.SetupMobileFinances();
        Assert.Equal(expected, Enum.GetValues<N_CREATEGAME_SETUP_KEY>().Where(key => key != None && DAO_creategame_setup.GetValue(key)));
        Assert.Equal(difficulty, DAO_Save_game.GetGameDifficulty());
    }
}
