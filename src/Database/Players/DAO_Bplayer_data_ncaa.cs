namespace Benchside.Database;

public static class DAO_Bplayer_data_ncaa
{
    public static DaoList<CBplayer_data_ncaa> Fill() => DB.Bplayer_data_ncaa.Fill();

    public static CBplayer_data_ncaa? GetBplayer_data_ncaa_By_Bplayer_id(long id_bplayer) =>
        DB.Bplayer_data_ncaa.WithId_bplayer(id_bplayer).First;

    /// <summary>His college year, by the year of his birth alone.</summary>
    public static N_NCAA_BPLAYER_SENIORITY GetPlayerSeniority(CBplayer bPlayer) => DAO_Bplayer.GetBplayerAgeOfSeason(bPlayer) switch
    {
        <= 18 => N_NCAA_BPLAYER_SENIORITY.Freshman,
        19 => N_NCAA_BPLAYER_SENIORITY.Sophomore,
        20 => N_NCAA_BPLAYER_SENIORITY.Junior,
        _ => N_NCAA_BPLAYER_SENIORITY.Senior,
    };

    /// <summary>99 for what is no college year.</summary>
    public static int GetPlayerAgeBySeniorityNumeric(N_NCAA_BPLAYER_SENIORITY seniority) =>
        seniority is >= N_NCAA_BPLAYER_SENIORITY.Freshman and <= N_NCAA_BPLAYER_SENIORITY.Senior ? (int)seniority + 16 : 99;

    /// <summary>The name of the college year.</summary>
    public static string GetPlayerAgeBySeniority(N_NCAA_BPLAYER_SENIORITY seniority) =>
        LocaleManager.getLiteral($"_ui_NCAA_bplayer_seniority_{seniority}");
}
