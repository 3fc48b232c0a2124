namespace Benchside.Logic;

public sealed partial class Manager_Bplayer
{
    public CBplayer GenerateBplayer_Random(long id_team, int position, long id_country, bool is_junior) => throw new NotImplementedException();

    public CBplayer GenerateBplayer_FromTeam(long id_team, int position) => throw new NotImplementedException();

    public void GenerateNBAContracts() => throw new NotImplementedException();
}
