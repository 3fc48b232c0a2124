namespace Benchside.Database;

/// <summary>What the user has found out about a player.</summary>
public static partial class DAO_Bplayer
{
    /// <summary>Own, listed and lent players are open; others after a scouting trip or the general manager's report.</summary>
    public static bool CanUserSeeBplayerData(CBplayer bplayer)
    {
        long club = ClubOf(bplayer);
        long? owner = DAO_Bplayer_loan.GetBplayer_loanByBplayer(bplayer.id)?.id_team_origin;
        return (DAO_TEAM.GetMyTeam() is { } team && (club == team.id || owner == team.id))
            || (bplayer.State is { transferable: true } or { loanable: true } && bplayer.Data is { junior: false })
            || (club == 0 && DAO_Scouting_bplayer_record.GetBplayersFromActiveSearch_Discovered().Exists(record => record.id_bplayer == bplayer.id))
            || DAO_Employee_general_manager_portfolio_player.GetPlayerPortfolio(bplayer)?.end_scouting <= DAO_Save_game.GetCurrentDate();
    }

    /// <summary>His interest in the user's club.</summary>
    public static bool CanUserSeePlayerInterest(CBplayer bplayer)
    {
        if (DAO_TEAM.GetMyTeam() is not { } team || ClubOf(bplayer) == team.id)
            return false;
        if (bplayer.Data is { junior: true })
            return HasDone(bplayer, N_JUNIOR_RECRUIT_ACTIONS.Videoconference) || HasDone(bplayer, N_JUNIOR_RECRUIT_ACTIONS.Visit);
        return ClubOf(bplayer) == 0 && DAO_TEAM.IsNCAATeam(team.id) && (HasDone(bplayer, N_NCAA_RECRUITING_ACTIONS.Send_NonOfficial_Email)
            || HasDone(bplayer, N_NCAA_RECRUITING_ACTIONS.Send_Flyer) || HasDone(bplayer, N_NCAA_RECRUITING_ACTIONS.Videocall_Parents));
    }

    /// <summary>Asked of juniors.</summary>
    public static bool CanUserSeePlayerAverage(CBplayer bplayer)
    {
        if (DAO_TEAM.GetMyTeam() is not { } team || bplayer.Data is not { junior: true })
            return false;
        return DAO_TEAM.IsNCAATeam(team.id)
            ? ClubOf(bplayer) != 0 && HasDone(bplayer, N_NCAA_RECRUITING_ACTIONS.View_Highlights)
            : HasDone(bplayer, N_JUNIOR_RECRUIT_ACTIONS.Highlights);
    }

    /// <summary>Asked of juniors and recruits.</summary>
    public static bool CanUserSeePlayerProjection(CBplayer bplayer)
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return false;
        if (bplayer.Data is { junior: true })
            return HasDone(bplayer, N_JUNIOR_RECRUIT_ACTIONS.Scholarship);
        return ClubOf(bplayer) == 0 && DAO_TEAM.IsNCAATeam(team.id) && HasDone(bplayer, N_NCAA_RECRUITING_ACTIONS.Look_School_Match);
    }

    /// <summary>How far he can still come, as the end of a text key.</summary>
    public static string GetProjectionBand(float progression) =>
        progression switch { >= 81 => "verygood", >= 61 => "good", >= 41 => "normal", >= 21 => "low", _ => "verylow" };

    private static bool HasDone(CBplayer player, N_JUNIOR_RECRUIT_ACTIONS action) =>
        DAO_Team_junior_recruiting.HasActionAlreadyDone(player.id, action);

    private static bool HasDone(CBplayer player, N_NCAA_RECRUITING_ACTIONS action) =>
        DAO_Team_ncaa_recruiting.HasActionAlreadyDone(player.id, action);
}
