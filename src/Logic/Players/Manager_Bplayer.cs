using System.Collections;

namespace Benchside.Logic;

/// <summary>The life of the players: mood, injuries, honours, shirts, retirement.</summary>
public sealed partial class Manager_Bplayer : Manager_Base
{
    // Players neither change their mood nor get hurt, honoured or old yet.

    public IEnumerator CheckMyPlayersConflicts() { yield break; }

    public IEnumerator CheckMyPlayersMoral() { yield break; }

    public IEnumerator CheckOtherPlayersConflicts() { yield break; }

    public IEnumerator CheckOtherPlayersTrustCoach() { yield break; }

    public IEnumerator CheckInjuries_End() { yield break; }

    public IEnumerator CheckOtherPlayersMood() { yield break; }

    public IEnumerator OnNewMonth() { yield break; }

    public IEnumerator OnSeasonEnd() { yield break; }

    public IEnumerator Retirebplayer_WarningContractEnding_NextMonth() { yield break; }

    public IEnumerator HistoricRecords_PreGenerate() { yield break; }

    public void ResetPlayersState() { }

    public void HardResetPlayersOnChangeTeam() { }

    public void ApplyStagePlayerBonusValue(long id_team, float value) { }

    public void UpdatePlayerStateAfterMatch(long id_team, bool isWinner, bool isJunior, bool isRival, long id_competition) { }

    public void AddTrustCoachAfterMatch(long id_team, Dictionary<long, CStats_match_bplayer> statMatchBplayer) { }

    public void UpdateInjuriesAfterMatch(long id_team, Dictionary<long, CStats_match_bplayer> statMatchBplayer) { }

    public void UpdateInjuriesAfterMatch_IA(long id_team) { }

    public void HistoricRecords_CheckMatchStatsForBplayer(CStats_match_bplayer statsPlayer, short check_value, BplayerStatType stat) { }

    public void Achievements_AddCompetitionWinByTeam(long id_team, CCOMPETITION competition) { }

    public void Achievements_AddCompetitionLeagueEndStats(IReadOnlyList<CCompetition_phase_team> phase_teams) { }

    public void UpdatePlayerPhysicalState(CBplayer_state playerState, float physical_state) => playerState.UpdatePhysical_state(Math.Clamp(physical_state, 5, 99));

    public void JerseyNumber_AssignAuto(CBplayer bplayer) { }
}
