namespace Benchside.Database;

/// <summary>The draft picks that have changed hands, those that came back to their owner included.</summary>
public static class DAO_Nba_draft_pick_trade
{
    public static DaoList<CNba_draft_pick_trade> Fill() => DB.Nba_draft_pick_trade.Fill();

    public static CNba_draft_pick_trade? GetNba_draft_pick_trade(long id_nba_draft_pick_trade) => DB.Nba_draft_pick_trade.GetId(id_nba_draft_pick_trade);

    public static List<CNba_draft_pick_trade> GetPickTradesFromYear(int year) => [.. Fill().Where(pick => pick.year == year)];

    /// <summary>Null while the club has never traded that pick.</summary>
    public static CNba_draft_pick_trade? GetPickTradeFromTeamOriginRoundAndYear(long id_team_origin, short round, int year) =>
        GetPickTradesGiven(id_team_origin).FirstOrDefault(pick => pick.round == round && pick.year == year);

    public static Rows<CNba_draft_pick_trade> GetPickTradesRecieved(long id_team_destiny) => DB.Nba_draft_pick_trade.WithId_team_destiny(id_team_destiny);

    public static Rows<CNba_draft_pick_trade> GetPickTradesGiven(long id_team_origin) => DB.Nba_draft_pick_trade.WithId_team_origin(id_team_origin);
}
