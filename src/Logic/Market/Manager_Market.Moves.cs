namespace Benchside.Logic;

/// <content>A player comes to a club, and what his new team-mates think of it.</content>
public sealed partial class Manager_Market
{
    private const int CrowdedPosition = 4;

    /// <summary>Contract and money are the caller's.</summary>
    /// <param name="team">Null makes him a free agent.</param>
    public void Bplayer_SetNewTeam(CBplayer bplayer, CTEAM? team)
    {
        if (team is null)
        {
            Bplayer_RemoveFromTeam(bplayer);
            return;
        }
        var data = bplayer.Data;
        LeaveBehind(bplayer, team);
        data.UpdateId_team(team.id);
        manager_Training.DeleteIndividualTraining(bplayer.id);
        Manager_Bplayer.ResetMorale(bplayer);
        EndPromotion(data);
        if (DAO_TEAM.IsNCAATeam(team.id))
        {
            manager_NCAA.GenerateBplayerDataNCAA(bplayer);
            // Colleges have no second team.
            data.UpdateJunior(false);
        }
        else
        {
            ForgetCollege(bplayer);
        }
        if (!data.junior)
            manager_Coach.Lineup_AssignNewBplayer(team.id, bplayer);
        manager_Bplayer.JerseyNumber_AssignAuto(bplayer);
    }

    /// <summary>
    /// His place in the user's line-up, and what others have offered the club that he leaves. The user hears of his own offers
    /// when he looks for an answer.
    /// </summary>
    private void LeaveBehind(CBplayer bplayer, CTEAM newTeam)
    {
        long mine = DAO_TEAM.GetMyTeam()?.id ?? 0;
        if (mine > 0 && bplayer.Data.id_team == mine && newTeam.id != mine)
        {
            manager_Coach.Lineup_RemoveBplayer(mine, bplayer);
            Manager_Mails.SettleComplaints(bplayer);
        }
        var offers = DAO_Market_offer.GetMarketOffer_ToBplayer(bplayer.id);
        if (offers.Count > 0)
            foreach (var offer in offers.Where(offer => offer.id_team_request != newTeam.id && offer.id_team_request != mine).ToList())
                DAO_Delete.Market_offer(offer);
    }

    private static void ForgetCollege(CBplayer bplayer)
    {
        if (bplayer.Data_NCAA is not { } college)
            return;
        DAO_Delete.Bplayer_data_ncaa(college);
        bplayer.SetDataNCAA(null);
    }

    /// <summary>Who was promoted for a time is a junior again wherever he goes.</summary>
    private static void EndPromotion(CBplayer_data data)
    {
        if (!data.temporal_ascension)
            return;
        data.UpdateJunior(true);
        data.UpdateTemporal_ascension(false);
    }

    /// <summary>One of those whose role the newcomer takes trusts his team-mates less.</summary>
    public void CheckDuplicatedRoles(N_BPLAYER_ROLE role, CBplayer player, CTEAM team, bool isJunior)
    {
        if (isJunior || !DAO_Bplayer_contract.IsRoleBetterOrEqualThan(role, N_BPLAYER_ROLE.Starter))
            return;
        var sharing = DAO_Bplayer_contract.GetBPlayersFromTeamByRole(team.id, role, false).ConvertAll(contract => DAO_Bplayer.GetBplayer(contract.id_bplayer)!);
        int excess = sharing.Count - DAO_Bplayer_contract.GetMaxPlayersPerRole(role);
        if (excess <= 0 || LoseTrust(sharing, player, excess > 1) is null)
            return;
        // Any of them may put it into words, even the newcomer.
        if (DAO_TEAM.IsMyTeam(team))
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_NewPlayer_SameRole, N_HAPPEN_CHANGETYPE.Low, Random.Pick(sharing).id);
    }

    /// <summary>The same where four or more play at his position.</summary>
    public void CheckDuplicatedPositions(N_BPLAYER_POSITION position, CBplayer player, CTEAM team, bool isJunior)
    {
        if (isJunior)
            return;
        var sharing = DAO_Bplayer.GetPlayersFromTeamByPosition(team.id, position, false);
        if (sharing.Count >= CrowdedPosition && LoseTrust(sharing, player, sharing.Count > CrowdedPosition) is { } hurt && DAO_TEAM.IsMyTeam(team))
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_NewPlayer_SamePosition, N_HAPPEN_CHANGETYPE.Low, hurt.id);
    }

    /// <returns>Whom it hurts; null when the newcomer is alone.</returns>
    private CBplayer? LoseTrust(List<CBplayer> sharing, CBplayer newcomer, bool isMuch)
    {
        var others = sharing.FindAll(other => other.id != newcomer.id);
        if (others.Count == 0)
            return null;
        var hurt = Random.Pick(others);
        float change = DAO_BALANCE.GetValue(isMuch ? N_BALANCE_KEY.Bplayer_Trust_Teammates_Over_Signing_2
            : N_BALANCE_KEY.Bplayer_Trust_Teammates_Over_Signing_1);
        manager_Bplayer.UpdatePlayerTrustTeammates(hurt.State, hurt.State.trust_teammates + change);
        return hurt;
    }
}
