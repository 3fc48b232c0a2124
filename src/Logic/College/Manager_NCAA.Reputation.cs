using System.Collections;
using System.Globalization;

namespace Benchside.Logic;

/// <content>The form of the colleges: every match moves it, and it ranks them.</content>
public sealed partial class Manager_NCAA
{
    private const float FullGap = 30;
    private const int MostPoints = 15, BestLineupAward = 3;

    /// <summary>What a winner gains: much for an upset, little for what everybody expected.</summary>
    public static int GetWinPoints(int winner, int loser) => GetPoints(winner, loser, 4);

    /// <summary>What the loser loses.</summary>
    public static int GetDefeatPoints(int loser, int winner) => GetPoints(winner, loser, 5);

    private static int GetPoints(int winner, int loser, int evenGap)
    {
        int gap = Math.Abs(winner - loser);
        float points = Math.Clamp(gap / FullGap, 0, 1) * MostPoints;
        if (gap > evenGap && loser < winner)
            points /= 5;
        return Math.Clamp((int)MathF.Round(points), 1, MostPoints);
    }

    public int GetPointsWinNonConferenceMatch(CMatch match, CTEAM team) => GetWinPoints(DAO_TEAM.GetTeamReputation(team), StrengthOfOpponent(match, team));

    public int GetPointsDefeatNonConferenceRival(CMatch match, CTEAM team) =>
        GetDefeatPoints(DAO_TEAM.GetTeamReputation(team), StrengthOfOpponent(match, team));

    public int GetPointsWinNonConferenceMyTeam(CTEAM? rival) => rival is not null && DAO_TEAM.GetMyTeam() is { } team
        ? GetWinPoints(DAO_TEAM.GetTeamReputation(team), DAO_TEAM.GetTeamReputation(rival))
        : 0;

    public int GetPointsDefeatNonConferenceMyTeam(CTEAM? rival) => rival is not null && DAO_TEAM.GetMyTeam() is { } team
        ? GetDefeatPoints(DAO_TEAM.GetTeamReputation(team), DAO_TEAM.GetTeamReputation(rival))
        : 0;

    private static int StrengthOfOpponent(CMatch match, CTEAM team) =>
        DAO_TEAM.GetTeam(match.id_team_a == team.id ? match.id_team_b : match.id_team_a) is { } opponent ? DAO_TEAM.GetTeamReputation(opponent) : 0;

    public void UpdateSeasonReputationMatch(CMatch match, short resultA, short resultB)
    {
        var (winnerId, loserId) = resultB < resultA ? (match.id_team_a, match.id_team_b) : (match.id_team_b, match.id_team_a);
        if (DAO_TEAM.GetTeam(winnerId) is not { } winner || DAO_TEAM.GetTeam(loserId) is not { } loser)
            return;
        // Both by the strengths before the match, which a changed form leaves alone.
        int gain = GetPointsWinNonConferenceMatch(match, winner), loss = GetPointsDefeatNonConferenceRival(match, loser);
        bool counts = !IsNonConferenceMatch(match);
        Record(winnerId, gain, counts ? match.id : 0);
        Record(loserId, -loss, counts ? match.id : 0);
        // The calendar holds such matches of the user's college only.
        if (!counts)
            FakeIANonConferencesMatches(match);
    }

    /// <summary>A win moves the form up, a defeat down.</summary>
    /// <param name="id_match">0 for one that counts for no table.</param>
    private static void Record(long id_team, int points, long id_match)
    {
        if (DAO_Team_data_ncaa.GetTeam_dataNCAAFromIdTeam(id_team) is not { } row)
            return;
        row.UpdateSeason_reputation(Math.Clamp(row.season_reputation + points, 0, 100));
        if (id_match != 0)
            row.UpdateLast_match(id_match);
        if (points > 0)
            row.UpdateWins((short)(row.wins + 1));
        else
            row.UpdateLoses((short)(row.loses + 1));
    }

    /// <summary>Keeps the places of the morning, by which the tables tell who rose.</summary>
    public void UpdateLastRankingNCAATeams()
    {
        if (DAO_COMPETITION.GetNCAA() is { Data.is_playable: true })
            RankConferences(_ => { });
    }

    private static void RankConferences(Action<CTeam_data_ncaa> also)
    {
        foreach (var conference in DAO_NCAA_CONFERENCE.Fill())
        {
            short place = 0;
            foreach (var row in DAO_Team_data_ncaa.GetTeamsDataNCAAFromConference(conference.id).OrderByDescending(row => row.season_reputation).ToList())
            {
                if (row.last_ranking != ++place)
                    row.UpdateLast_ranking(place);
                also(row);
            }
        }
    }

    /// <summary>Begins the season of the colleges.</summary>
    public IEnumerator ProcessConferenceCalendarStart()
    {
        bool isManual = DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.PreSeason_Manual);
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.NCAA_NonConference_Calendar_Start, isManual ? N_HAPPEN_CHANGETYPE.High : N_HAPPEN_CHANGETYPE.Low);
        if (!isManual)
            GenerateAutoMatchesNonConference();
        RankConferences(row =>
        {
            row.UpdateWins(0);
            row.UpdateLoses(0);
        });
        yield break;
    }

    /// <summary>Tells the user each month where his college stands in the country.</summary>
    public IEnumerator NCAACalendarStarted()
    {
        var today = DAO_Save_game.GetCurrentDate();
        if (MyCollege is not { } team || !(IsNonConferenceDate(today) || today.Month is 1 or 2))
            yield break;
        var ranking = DAO_Team_data_ncaa.Fill()
            .OrderByDescending(row => row.season_reputation)
            .ThenByDescending(row => DAO_NCAA_CONFERENCE.GetNCAA_CONFERENCE(row.id_ncaa_conference)?.reputation ?? 0)
            .ToList();
        int place = ranking.FindIndex(row => row.id_team == team.id) + 1;
        float points = DAO_Team_data_ncaa.GetTeam_dataNCAAFromIdTeam(team.id)?.season_reputation ?? 0;
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_NCAA_Monthly_Ranking,
            extraData1: place.ToString(CultureInfo.InvariantCulture), extraData2: points.ToString(CultureInfo.InvariantCulture));
        yield return null;
    }

    /// <summary>A player among the best of a competition honours his college.</summary>
    public void UpdateExtraReputationBestLineUp(CBplayer? bplayer)
    {
        if (bplayer is null || DAO_Team_data_ncaa.GetTeam_dataNCAAFromIdTeam(bplayer.Data.id_team) is not { } row)
            return;
        row.UpdateExtra_reputation(row.extra_reputation + BestLineupAward);
        if (row.id_team == MyCollege?.id)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_NCAA_Player_BestLineup_Season, id_bplayer: bplayer.id);
    }
}
