namespace Benchside.Database;

public static class DAO_Bplayer_data_ncaa
{
    public static DaoList<CBplayer_data_ncaa> Fill() => DB.Bplayer_data_ncaa.Fill();

    public static CBplayer_data_ncaa? GetBplayer_data_ncaa_By_Bplayer_id(long id_bplayer) => DB.Bplayer_data_ncaa.WithId_bplayer(id_bplayer).First;

    /// <summary>His college year, by the year of his birth alone.</summary>
    public static N_NCAA_BPLAYER_SENIORITY GetPlayerSeniority(CBplayer bPlayer) => throw new NotImplementedException();

    /// <summary>99 for what is no college year.</summary>
    public static int GetPlayerAgeBySeniorityNumeric(N_NCAA_BPLAYER_SENIORITY seniority) => throw new NotImplementedException();

    /// <summary>The name of the college year.</summary>
    public static string GetPlayerAgeBySeniority(N_NCAA_BPLAYER_SENIORITY seniority) => throw new NotImplementedException();
}
