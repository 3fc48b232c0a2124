using System.Collections;

namespace Benchside.Logic;

/// <summary>What only colleges have: rankings, recruiting, matches outside the conference, and classes that leave.</summary>
public sealed partial class Manager_NCAA : Manager_Base
{
    // Nothing of it takes place yet.

    public IEnumerator CheckNegotiationsMails() { yield break; }

    public IEnumerator NCAACalendarStarted() { yield break; }

    public IEnumerator ProcessPreSeasonEnd() { yield break; }

    public IEnumerator ProcessConferenceCalendarStart() { yield break; }

    public IEnumerator ProcessSeason_NCAAPlayersLeavingDueToSenior() { yield break; }

    public IEnumerator ProcessSeason_NCAAPlayersLeavingDueToDraft() { yield break; }

    public IEnumerator OnSeasonEnd() { yield break; }

    public void OnSeasonPostStart() { }

    public void GeneretareHighSchoolPlayers() { }

    public void InitializeBplayersDataNCAA(CCOMPETITION? competition) { }

    /// <summary>The player's college row, made when he has none.</summary>
    public CBplayer_data_ncaa? GenerateBplayerDataNCAA(CBplayer bplayer) => null;

    /// <summary>Whether the player's college may still choose an opponent for that day.</summary>
    public bool IsNonConferenceMatchDate(DateTime date) => false;

    public void UpdateLastRankingNCAATeams() { }

    public void UpdateSeasonReputationMatch(CMatch match, short resultA, short resultB) { }
}
