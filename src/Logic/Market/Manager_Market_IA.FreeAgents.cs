namespace Benchside.Logic;

/// <content>Good players don't stay without a club for long: during the season computer clubs sign them too.</content>
public sealed partial class Manager_Market_IA
{
    /// <summary>Signings a day, in per cent. The user has some weeks to be first.</summary>
    private const double FreeAgentChance = 35;

    private const int WantedRating = 76;

    /// <summary>Perhaps the best man without a club finds one whose squad he makes better.</summary>
    public void AutoTransfers_SignFreeAgent()
    {
        if (!Random.Chance(FreeAgentChance))
            return;
        var best = DAO_Bplayer.GetFreeAgents().FindAll(player => !player.Data.IsAnyJunior && player.Data_NCAA is null && !WaitsForNBA(player) && RatingOf(player) >= WantedRating
            && DAO_Market_offer.GetMarketOffer_ToBplayer(player.id).Count == 0).MaxBy(RatingOf);
        if (best is null)
            return;
        var clubs = DAO_TEAM.GetTeamsFromCompetitions(DAO_COMPETITION.GetAllPlayableCompetitions().FindAll(competition => competition.Type == N_COMPETITION_TYPE.League), false)
            .FindAll(team => NeedsFreeAgent(team, best));
        // Weaker clubs can't offer him enough while those of his level want him.
        var ofHisLevel = clubs.FindAll(team => Math.Abs(DAO_TEAM.GetTeamReputation(team) - RatingOf(best)) <= 5);
        if (clubs.Count == 0)
            return;
        var club = Random.Pick(ofHisLevel.Count > 0 ? ofHisLevel : clubs);
        ChangePlayer_IATeam(club, best);
        manager_Coach.Lineup_BringIn(club.id, best);
    }

    /// <summary>It has a place left, also for his passport, and somebody weaker at his position.</summary>
    private static bool NeedsFreeAgent(CTEAM team, CBplayer player)
    {
        if (team.id == DAO_TEAM.GetMyTeam()?.id || DAO_TEAM.IsNBATeam(team.id) || DAO_TEAM.IsNCAATeam(team.id)
            || !DAO_TEAM.CanTeamAddNewBplayer(team.id, false).allowed || !IsMarketOpen(team, out var league))
            return false;
        var squad = DAO_Bplayer.GetPlayersFromTeam(team.id, false);
        bool IsForeign(CBplayer other) => DAO_Bplayer.GetBplayerPlace(other, team, league) == N_BPLAYER_PLACE.Foreign;
        return squad.Any(other => other.Position == player.Position && RatingOf(other) < RatingOf(player))
            && !(IsForeign(player) && squad.Count(IsForeign) >= DAO_COMPETITION.GetCompetition_MaxForeignBplayers(league));
    }
}
