namespace Benchside.Database;

public static class DAO_Bplayer_data
{
    public static DaoList<CBplayer_data> Fill() => DB.Bplayer_data.Fill();

    /// <summary>All players, since all of them train.</summary>
    public static DaoList<CBplayer_data> GetBplayer_data_ForTraining_ALL() => Fill();

    /// <param name="id_bplayer_data">The row's own id, not the player's.</param>
    public static CBplayer_data? GetBplayer_data(long id_bplayer_data) => DB.Bplayer_data.GetId(id_bplayer_data);

    public static CBplayer_data? GetBplayer_dataFromIdPlayer(long id_bplayer) => DB.Bplayer_data.WithId_bplayer(id_bplayer).First;

    public static List<CBplayer_data> GetBplayer_dataFromTeam(long id_team, bool junior) =>
        [.. DB.Bplayer_data.WithId_team(id_team).Where(row => row.junior == junior)];

    /// <summary>All juniors, also those promoted for a time.</summary>
    public static List<CBplayer_data> GetBplayer_dataFromJunior() => [.. Fill().Where(row => row.junior || row.temporal_ascension)];

    /// <summary>Who wears the number; nobody wears a negative one.</summary>
    public static CBplayer_data? GetBplayer_dataFromJerseyNumber(long id_team, short jerseyNumber, bool junior) =>
        jerseyNumber < 0 ? null : GetBplayer_dataFromTeam(id_team, junior).Find(row => row.dorsal == jerseyNumber);

    public static float GetBplayerParameterValue(CBplayer_data player_data, BplayerParamType param) =>
        GetBplayerParameterValue(param == BplayerParamType.None ? DAO_Bplayer.GetBplayer(player_data.id_bplayer) : null, player_data, param);

    public static float GetBplayerParameterValue(CBplayer bplayer, BplayerParamType param) =>
        GetBplayerParameterValue(bplayer, bplayer.Data, param);

    /// <param name="bplayer">Only his rating (<c>None</c>) needs him.</param>
    public static float GetBplayerParameterValue(CBplayer? bplayer, CBplayer_data player_data, BplayerParamType param) => param switch
    {
        BplayerParamType.adaptation => player_data.adaptation,
        BplayerParamType.ambition => player_data.ambition,
        BplayerParamType.loyalty => player_data.loyalty,
        BplayerParamType.temper => player_data.temper,
        BplayerParamType.pass => player_data.pass,
        BplayerParamType.dribling => player_data.dribling,
        BplayerParamType.mark => player_data.mark,
        BplayerParamType.dunk => player_data.dunk,
        BplayerParamType.throw1 => player_data.throw1,
        BplayerParamType.throw2 => player_data.throw2,
        BplayerParamType.throw3 => player_data.throw3,
        BplayerParamType.block => player_data.block,
        BplayerParamType.rebound => player_data.rebound,
        BplayerParamType.recuperation => player_data.steal,
        BplayerParamType.power => player_data.power,
        BplayerParamType.fight => player_data.fight,
        BplayerParamType.jump => player_data.jump,
        BplayerParamType.leadership => player_data.leadership,
        BplayerParamType.speed => player_data.speed,
        BplayerParamType.resistance => player_data.resistance,
        BplayerParamType.None => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(bplayer),
        BplayerParamType.experience => player_data.experience,
        BplayerParamType.point_guard => player_data.point_guard,
        BplayerParamType.shooting_guard => player_data.shooting_guard,
        BplayerParamType.forward => player_data.forward,
        BplayerParamType.power_forward => player_data.power_forward,
        BplayerParamType.center => player_data.center,
        _ => 0,
    };
}
