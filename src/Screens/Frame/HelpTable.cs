using static Benchside.Database.N_EMPLOYEE_TYPE;

namespace Benchside.Screens;

/// <summary>Which pages explain themselves, and in whose words. The text of a page is "_ui_help_" and its name.</summary>
internal static class HelpTable
{
    public static Configuration_Info Info() => new()
    {
        screensInfo = new (UI_TYPE Screen, N_EMPLOYEE_TYPE Speaker)[]
        {
            (UI_TYPE.Game_Home, None),
            (UI_TYPE.Team_Bplayers, Coach),
            (UI_TYPE.Lineup, Coach),
            (UI_TYPE.Bplayer, Coach),
            (UI_TYPE.Competition_Leaderboard, Coach),
            (UI_TYPE.Schedule, Coach),
            (UI_TYPE.Junior_Bplayers, U18Coach),
            (UI_TYPE.Junior_Scouting, Scouting),
            (UI_TYPE.Manager_Profile, None),
        }.ToDictionary(page => page.Screen, page => new Configuration_Info.InfoPack(page.Speaker, $"_ui_help_{page.Screen}".ToLowerInvariant())),
    };
}
