namespace Benchside.Logic;

/// <content>Talks between the manager and one of his players.</content>
public sealed partial class Manager_Bplayer
{
    /// <summary>What a talk gives back to the value that it was about.</summary>
    private const float SettledValue = 50;

    /// <summary>Kind words. Given to a trouble-maker, they cost the manager respect.</summary>
    public void EncouragePlayer(CBplayer bplayer)
    {
        var state = bplayer.State;
        if (state.conflictive)
        {
            ChangeRelations(-30, -40, -30);
            EndConflict(state);
        }
        else if (DAO_Bplayer_state.IsPlayerMoodLow(state))
        {
            ChangeRelations(-10, -10, 20);
            Settle(state, Array.Find(Morale.All, morale => morale.IsRequested(state)));
        }
        else
        {
            ChangeRelations(10, 10, 10);
            Settle(state, Array.Find(Morale.All, morale => morale.IsMeetingRequested(state)));
        }
        state.UpdateDate_last_meeting(DAO_Save_game.GetCurrentDate());
    }

    /// <summary>Hard words. A contented player only wonders.</summary>
    public void QuarrelPlayer(CBplayer bplayer)
    {
        var state = bplayer.State;
        if (state.conflictive)
        {
            ChangeRelations(20, 30, 10);
            EndConflict(state);
        }
        else if (DAO_Bplayer_state.IsPlayerMoodLow(state))
        {
            ChangeRelations(10, 20, -30);
            Settle(state, Array.Find(Morale.All, morale => morale.IsRequested(state)));
        }
        state.UpdateDate_last_meeting(DAO_Save_game.GetCurrentDate());
    }

    /// <summary>How a talk has changed the manager's standing, in words.</summary>
    /// <param name="value">The change.</param>
    public string GetLiteralMeetingCurrentRelationByType(RelationType relationType, int value) =>
        LocaleManager.getLiteral($"_meeting_relations_{relationType}_{value switch { > 19 => "very_good", > 0 => "good", > -20 => "bad", _ => "very_bad" }}");

    private void ChangeRelations(int board, int fans, int players)
    {
        manager_Team.TeamRelations_ChangeRelationBoard(board);
        manager_Team.TeamRelations_ChangeRelationFans(fans);
        manager_Team.TeamRelations_ChangeRelationPlayers(players);
    }

    private void EndConflict(CBplayer_state state)
    {
        state.UpdateConflictive(false);
        Settle(state, Morale.TrustTeammates);
    }

    private void Settle(CBplayer_state state, Morale? morale)
    {
        if (morale is null)
            return;
        morale.SetMeetingRequested(state, false);
        morale.SetRequested(state, false);
        Update(morale, state, morale.Get(state) + SettledValue);
    }
}
