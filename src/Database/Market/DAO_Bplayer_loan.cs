namespace Benchside.Database;

/// <summary>The running loans. A loan that has ended leaves no row.</summary>
public static class DAO_Bplayer_loan
{
    public static DaoList<CBplayer_loan> Fill() => DB.Bplayer_loan.Fill();

    public static DaoList<CBplayer_loan> GetAllActiveLoans() => Fill();

    /// <summary>Null when the player is not on loan.</summary>
    public static CBplayer_loan? GetBplayer_loanByBplayer(long id_bplayer) => DB.Bplayer_loan.WithId_bplayer(id_bplayer).First;

    public static bool IsBplayerLoaned(long id_bplayer) => GetBplayer_loanByBplayer(id_bplayer) is not null;

    /// <summary>Loans of players whom the club has borrowed.</summary>
    public static Rows<CBplayer_loan> GetAllActiveLoans_TeamIn(long id_team) => DB.Bplayer_loan.WithId_team_current(id_team);

    /// <summary>Loans of players whom the club has lent.</summary>
    public static Rows<CBplayer_loan> GetAllActiveLoans_TeamOut(long id_team) => DB.Bplayer_loan.WithId_team_origin(id_team);
}
