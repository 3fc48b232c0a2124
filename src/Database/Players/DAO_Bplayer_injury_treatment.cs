namespace Benchside.Database;

public static class DAO_Bplayer_injury_treatment
{
    public static DaoList<CBplayer_injury_treatment> Fill() => DB.Bplayer_injury_treatment.Fill();

    public static CBplayer_injury_treatment? GetBplayerInTreatment(long id_bplayer) =>
        DB.Bplayer_injury_treatment.WithId_bplayer(id_bplayer).First;

    /// <summary>A treatment ends with the injury, even where its row is still there.</summary>
    public static bool IsBplayerInTreatment(CBplayer bplayer) =>
        GetBplayerInTreatment(bplayer.id) is not null && DAO_Bplayer_state.IsBplayer_injured(bplayer);

    /// <summary>Seniors and juniors.</summary>
    public static int NumBplayersInTreatment_FromTeam(long id_team) =>
        DAO_Bplayer.GetPlayersFromTeam_JuniorAndSenior(id_team).Count(IsBplayerInTreatment);
}
