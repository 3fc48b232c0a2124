namespace Benchside.Database;

public static class DAO_Bplayer_data_nba
{
    public static DaoList<CBplayer_data_nba> Fill() => DB.Bplayer_data_nba.Fill();

    public static CBplayer_data_nba? GetBplayer_data_nba(long id_bplayer_data_nba) => DB.Bplayer_data_nba.GetId(id_bplayer_data_nba);

    public static CBplayer_data_nba? GetBplayerDataNBAFromIdPlayer(long id_bplayer) => DB.Bplayer_data_nba.WithId_bplayer(id_bplayer).First;

    public static List<CBplayer_data_nba> GetPlayersFromDraftYear(int year) => [.. Fill().Where(row => row.draft_year == year)];

    public static List<CBplayer_data_nba> GetPlayersFromDraftYearAndRound(int year, int round) =>
        [.. Fill().Where(row => row.draft_year == year && row.draft_round == round)];

    /// <summary>
    /// No NBA club gives him up to make room: not for the two seasons of his first contract if he was picked in the first
    /// round, and in the second not before the season of the draft is over.
    /// </summary>
    public static bool IsRookie(CBplayer player) => player.Data_NBA is { draft_round: > 0 } row
        && row.draft_year > DAO_Save_game.GetCurrentSeason() - (row.draft_round == 1 ? DAO_Bplayer_contract_nba.RookieSeasons : 0)
        && DAO_TEAM.IsNBATeam(player.Data.id_team);
}
