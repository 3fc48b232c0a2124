using static Benchside.Database.N_BALANCE_KEY;

namespace Benchside.Logic;

/// <content>How the user's board, fans and players stand with him. That of the players is their mean trust in their coach.</content>
public sealed partial class Manager_Team
{
    private static int Whole(N_BALANCE_KEY key) => (int)DAO_BALANCE.GetValue(key);

    /// <summary>Made where the club has none yet; null while no club is chosen.</summary>
    public CTeam_relation? GenerateMyTeamRelations()
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return null;
        if (DAO_Team_relation.GetRelationFromTeam(team.id) is { } known)
            return known;
        short initial = (short)Whole(Team_Relations_Initial_Value);
        var relation = new CTeam_relation
        {
            id_team = team.id,
            relation_board = initial,
            relation_fans = initial,
            last_relation_board = initial,
            last_relation_fans = initial,
            last_relation_bplayers = DAO_Team_relation.GetRelationBplayers(),
        };
        DAO_Insert.Team_relation(relation);
        return relation;
    }

    /// <returns>The change that was made.</returns>
    public int TeamRelations_ChangeRelationBoard(int delta)
    {
        if (GenerateMyTeamRelations() is not { relation_board: var old } relation)
            return 0;
        short value = (short)Math.Clamp(old + delta, 0, 99);
        relation.UpdateLast_relation_board(old);
        TellOfTrust(N_HAPPEN_EVENT.Trust_Directors, old, value);
        relation.UpdateRelation_board(value);
        return value - old;
    }

    /// <inheritdoc cref="TeamRelations_ChangeRelationBoard"/>
    public int TeamRelations_ChangeRelationFans(int delta)
    {
        if (GenerateMyTeamRelations() is not { relation_fans: var old } relation)
            return 0;
        short value = (short)Math.Clamp(old + delta, 0, 99);
        relation.UpdateLast_relation_fans(old);
        TellOfTrust(N_HAPPEN_EVENT.Trust_Fans, old, value);
        relation.UpdateRelation_fans(value);
        return value - old;
    }

    /// <returns>The change of their mean.</returns>
    public int TeamRelations_ChangeRelationPlayers(int delta)
    {
        if (GenerateMyTeamRelations() is not { } relation)
            return 0;
        short old = DAO_Team_relation.GetRelationBplayers();
        relation.UpdateLast_relation_bplayers(old);
        foreach (var player in DAO_Bplayer.GetPlayersFromTeam(relation.id_team, false))
            manager_Bplayer.UpdatePlayerTrustCoach(player.State, player.State.trust_coach + delta);
        short value = DAO_Team_relation.GetRelationBplayers();
        TellOfTrust(N_HAPPEN_EVENT.Trust_Players, old, value);
        return value - old;
    }

    /// <summary>Only the worst and the best are news, on the day they are reached.</summary>
    private void TellOfTrust(N_HAPPEN_EVENT trust, int old, int value)
    {
        var (before, after) = (manager_User.GetRelationStateByValue(old), manager_User.GetRelationStateByValue(value));
        if (after != before && after is RelationState.very_low or RelationState.very_good)
            manager_Happens.TriggerHappen(trust, after == RelationState.very_low ? N_HAPPEN_CHANGETYPE.VeryLow : N_HAPPEN_CHANGETYPE.High);
    }

    /// <summary>Between the smallest and the largest reaction, as the points lie between theirs.</summary>
    public int TeamRelations_ReactionDelta(int points, int min_reaction, int max_reaction, int min_points, int max_points) =>
        (int)((Math.Clamp(points, min_points, max_points) - min_points) / (double)(max_points - min_points) * (max_reaction - min_reaction) + min_reaction);

    /// <param name="retire_points">The merits of the player.</param>
    /// <returns>The changes asked for.</returns>
    public (int board, int fans, int players) TeamRelations_ChangeRelation_RetireJersey(int retire_points) => React(retire_points,
        (RetiredBplayer_Reaction_BoardMin, RetiredBplayer_Reaction_BoardMax), (RetiredBplayer_Reaction_FansMin, RetiredBplayer_Reaction_FansMax),
        (RetiredBplayer_Reaction_TeamMin, RetiredBplayer_Reaction_TeamMax));

    /// <inheritdoc cref="TeamRelations_ChangeRelation_RetireJersey"/>
    public (int board, int fans, int players) TeamRelations_ChangeRelation_UnRetireJersey(int retire_points) => React(retire_points,
        (RetiredBplayer_ReactionCancel_BoardMin, RetiredBplayer_ReactionCancel_BoardMax),
        (RetiredBplayer_ReactionCancel_FansMin, RetiredBplayer_ReactionCancel_FansMax),
        (RetiredBplayer_ReactionCancel_TeamMin, RetiredBplayer_ReactionCancel_TeamMax));

    private (int, int, int) React(int points, params ReadOnlySpan<(N_BALANCE_KEY Min, N_BALANCE_KEY Max)> reactions)
    {
        int least = Whole(RetiredBplayer_MinRetirePoints), most = Whole(RetiredBplayer_MaxPoints);
        int board = TeamRelations_ReactionDelta(points, Whole(reactions[0].Min), Whole(reactions[0].Max), least, most);
        int fans = TeamRelations_ReactionDelta(points, Whole(reactions[1].Min), Whole(reactions[1].Max), least, most);
        int players = TeamRelations_ReactionDelta(points, Whole(reactions[2].Min), Whole(reactions[2].Max), least, most);
        TeamRelations_ChangeRelationBoard(board);
        TeamRelations_ChangeRelationFans(fans);
        TeamRelations_ChangeRelationPlayers(players);
        return (board, fans, players);
    }

    /// <summary>Pride counts: a win over a smaller club pleases more than one over a greater, and a defeat by it hurts more.</summary>
    /// <returns>The changes that were made.</returns>
    public (int board, int fans, int players) TeamRelations_UpdateRelationsAfterImportantMatch(CMatch match)
    {
        if (DAO_TEAM.GetMyTeam() is not { } mine || DAO_Stats_match.GetStatsFromMatch(match.id, false) is not { } result)
            return default;
        bool isHome = match.id_team_a == mine.id;
        bool hasWon = isHome ? result.result_a > result.result_b : result.result_b > result.result_a;
        int opponent = DAO_TEAM.GetTeam(isHome ? match.id_team_b : match.id_team_a) is { } other ? DAO_TEAM.GetTeamReputation(other) : 0;
        int gap = Math.Clamp(DAO_TEAM.GetTeamReputation(mine) - opponent, -5, 5), sign = hasWon ? 1 : -1;
        return (TeamRelations_ChangeRelationBoard(sign * (15 + gap)), TeamRelations_ChangeRelationFans(sign * (20 + gap)),
            TeamRelations_ChangeRelationPlayers(sign * (10 + gap)));
    }
}
