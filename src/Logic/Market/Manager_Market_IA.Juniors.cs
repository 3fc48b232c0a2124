namespace Benchside.Logic;

/// <content>Youngsters who change academies.</content>
public sealed partial class Manager_Market_IA
{
    /// <summary>Each club of the continent gets one junior of another, and gives at most one.</summary>
    public void AutoTransfers_IA_Junior_FullGame(N_CONTINENT continent)
    {
        ULog.Log(this, ULogFilter.Market, "------------------- AutoTransfers_IA_Junior");
        var clubs = ClubsOf(continent);
        var pool = clubs.Select(team => DAO_Bplayer.GetPlayersFromTeam(team.id, true)).Where(juniors => juniors.Length > 0).Select(Random.Pick).ToList();
        clubs.Shuffle();
        pool.Shuffle();
        int moved = 0;
        foreach (var team in clubs)
        {
            if (pool.Count == 0)
                break;
            if (team.Data is not { } data)
                continue;
            var others = pool.Where(junior => junior.Data.id_team != team.id);
            if ((others.FirstOrDefault(junior => Math.Abs(junior.Data.progression - data.reputation) <= NearLevel)
                ?? others.FirstOrDefault()) is not { } chosen)
                continue;
            ChangePlayer_IATeam(team, chosen);
            pool.Remove(chosen);
            moved++;
        }
        ULog.Log(this, ULogFilter.Market, $"-------------------TOTAL TRADES : {moved}");
    }
}
