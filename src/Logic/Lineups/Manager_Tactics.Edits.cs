namespace Benchside.Logic;

/// <content>The single changes that the user makes on the screens of his tactic.</content>
public sealed partial class Manager_Tactics
{
    public void UpdateN_tactics_offensive(CTeam_tactic tactic, short value) => tactic.UpdateN_tactics_offensive(value);

    public void UpdateInnerGame(CTeam_tactic tactic, int value) => tactic.UpdateInnerGame(value);

    public void UpdateId_bplayer_play_for(CTeam_tactic tactic, long value) => tactic.UpdateId_bplayer_play_for(value);

    public void UpdateN_tactics_defensive(CTeam_tactic tactic, short value) => tactic.UpdateN_tactics_defensive(value);

    public void UpdateN_tactics_defensive_pressure(CTeam_tactic tactic, short value) => tactic.UpdateN_tactics_defensive_pressure(value);

    public void UpdateN_tactics_defensive_zone_type(CTeam_tactic tactic, short value) => tactic.UpdateN_tactics_defensive_zone_type(value);

    public void UpdateN_tactics_aggressiveness(CTeam_tactic tactic, short value) => tactic.UpdateN_tactics_aggressiveness(value);

    public void UpdatePositionDefenseTo(CTeam_tactic? tactic, short position) => tactic?.UpdateN_bplayer_position_defense_to(position);

    public void UpdatePercentageTimeDefenseTo(CTeam_tactic? tactic, short percentage) => tactic?.UpdateDefense_to_percentage(percentage);

    /// <summary>Whom the player at a position guards.</summary>
    public void UpdatePositionsGets(CTeam_tactic tactic, N_BPLAYER_POSITION myPos, N_BPLAYER_POSITION rivalPos)
    {
        short rival = (short)rivalPos;
        switch (myPos)
        {
            case N_BPLAYER_POSITION.PointGuard: tactic.UpdateN_bplayer_position_point_guard_gets(rival); break;
            case N_BPLAYER_POSITION.ShootingGuard: tactic.UpdateN_bplayer_position_shooting_guard_gets(rival); break;
            case N_BPLAYER_POSITION.Forward: tactic.UpdateN_bplayer_position_forward_gets(rival); break;
            case N_BPLAYER_POSITION.PowerForward: tactic.UpdateN_bplayer_position_power_forward_gets(rival); break;
            case N_BPLAYER_POSITION.Center: tactic.UpdateN_bplayer_position_center_gets(rival); break;
        }
    }
}
