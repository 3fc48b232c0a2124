namespace Benchside.Screens;

/// <summary>Names that links in texts use for the screens they open.</summary>
public static class LinkTargets
{
    public const string Player = "Bplayer", Club = "Team_Information", Competition = "Competition_Leaderboard", Match = "StatsMatch",
        Manager = "Manager_Profile";
}
