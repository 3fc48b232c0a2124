namespace Benchside.Database;

/// <summary>The players whom the user's general manager follows.</summary>
public static class DAO_Employee_general_manager_portfolio_player
{
    public static DaoList<CEmployee_general_manager_portfolio_player> Fill() => DB.Employee_general_manager_portfolio_player.Fill();

    /// <summary>Null when the player is not followed.</summary>
    public static CEmployee_general_manager_portfolio_player? GetPlayerPortfolio(CBplayer player) =>
        DB.Employee_general_manager_portfolio_player.WithId_bplayer(player.id).First;

    public static bool IsPlayerInPortfolio(CBplayer player) => GetPlayerPortfolio(player) is not null;
}
