namespace Benchside.Database;

public static class DAO_Bplayer_data
{
    public static DaoList<CBplayer_data> Fill() => DB.Bplayer_data.Fill();

    /// <summary>All players, since all of them train.</summary>
    public static DaoList<CBplayer_data> GetBplayer_data_ForTraining_ALL() => Fill();

    /// <param name="id_bplayer_data">The row's own id, not the player's.</param>
    public static CBplayer_data? GetBplayer_data(long id_bplayer_data) => DB.Bplayer_data.GetId(id_bplayer_data);

    public static CBplayer_data? GetBplayer_dataFromIdPlayer(long id_bplayer) => DB.Bplayer_data.WithId_bplayer(id_bplayer).First;

    public static List<CBplayer_data> GetBplayer_dataFromTeam(long id_team, bool junior) => throw new NotImplementedException();

    /// <summary>All juniors, also those promoted for a time.</summary>
    public static List<CBplayer_data> GetBplayer_dataFromJunior() => throw new NotImplementedException();

    /// <summary>Who wears the number; nobody wears a negative one.</summary>
    public static CBplayer_data? GetBplayer_dataFromJerseyNumber(long id_team, short jerseyNumber, bool junior) => throw new NotImplementedException();

    public static float GetBplayerParameterValue(CBplayer_data player_data, BplayerParamType param) => throw new NotImplementedException();

    public static float GetBplayerParameterValue(CBplayer bplayer, BplayerParamType param) => GetBplayerParameterValue(bplayer, bplayer.Data, param);

    public static float GetBplayerParameterValue(CBplayer? bplayer, CBplayer_data player_data, BplayerParamType param) => throw new NotImplementedException();
}
