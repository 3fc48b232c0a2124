using System.Collections;
using static Benchside.Logic.MainCoachGoalReputation;

namespace Benchside.Logic;

// What the current manager is known for: points, place among all coaches, figures and honours.
public sealed partial class Manager_User
{
    private const int PointsPerStar = 200;

    public short GetUserReputation(UserInfo user) => user.historical.reputation;

    public short GetCurrentUserReputation() => GetUserReputation(GetCurrentUserInfo());

    public Reputation GetEnumUserReputation(UserInfo user) => managerEmployees.GetEnumMainCoachReputation(GetUserReputation(user));

    public Reputation GetEnumCurrentUserReputation() => GetEnumUserReputation(GetCurrentUserInfo());

    public string GetLiteralUserReputation(UserInfo user) => LocaleManager.getLiteral($"_ui_common_reputation_{GetEnumUserReputation(user)}");

    public string GetLiteralCurrentUserReputation() => GetLiteralUserReputation(GetCurrentUserInfo());

    /// <summary>0 to 5.</summary>
    public float GetUserStars(UserInfo user) => Math.Clamp(GetUserReputation(user) / (float)PointsPerStar, 0, 5);

    public float GetCurrentUserStars() => GetUserStars(GetCurrentUserInfo());

    public ushort GetCurrentUserRanking() => GetCurrentUserInfo().historical.ranking;

    public ulong GetCurrentUserSigns() => GetCurrentUserInfo().historical.signs;

    public ulong GetCurrentUserSales() => GetCurrentUserInfo().historical.sales;

    public ushort GetCurrentUserWins() => GetCurrentUserInfo().historical.wins;

    public ushort GetCurrentUserLoses() => GetCurrentUserInfo().historical.loses;

    public long GetCurrentUserCountryId() => GetCurrentUserInfo().countryId;

    public DateTime GetCurrentUserBirthDate() => GetCurrentUserInfo().birthDate;

    public void UpdateCurrentUserReputation(MainCoachGoalReputation goalAchieved)
    {
        var record = GetCurrentUserInfo().historical;
        short before = record.reputation;
        record.reputation = (short)Math.Clamp(before + Points(goalAchieved), short.MinValue, short.MaxValue);
        if (before < PointsPerStar && record.reputation >= PointsPerStar)
            Achievements.UnlockAchievement(Achievements.KEY_FIRST_STAR_MANAGER);
        else if (before < 5 * PointsPerStar && record.reputation >= 5 * PointsPerStar)
            Achievements.UnlockAchievement(Achievements.KEY_FIVE_STARS_MANAGER);
    }

    public void UpdateCurrentUserRanking(ushort position) => GetCurrentUserInfo().historical.ranking = position;

    public void UpdateCurrentUserSigns(long amount) => GetCurrentUserInfo().historical.signs += (ulong)amount;

    public void UpdateCurrentUserSales(long amount) => GetCurrentUserInfo().historical.sales += (ulong)amount;

    public void UpdateCurrentUserWins() => GetCurrentUserInfo().historical.wins++;

    public void UpdateCurrentUserLoses() => GetCurrentUserInfo().historical.loses++;

    /// <summary>His place among the main coaches, from 1; equals stand behind him.</summary>
    public ushort CalculateCurrentUserRanking()
    {
        var coaches = managerEmployees.GetMainCoachesHistoricalRanking();
        int behind = coaches.FindIndex(coach => coach.reputation <= GetCurrentUserReputation());
        return (ushort)(behind < 0 ? coaches.Count + 1 : behind + 1);
    }

    /// <param name="rankingPosition">From 0.</param>
    public CEmployee_maincoach_historical? GetMainCoachHistoricalFromRankingPosition(ushort rankingPosition)
    {
        var coaches = managerEmployees.GetMainCoachesHistoricalRanking();
        if (rankingPosition < coaches.Count)
            return coaches[rankingPosition];
        Log.Error($"GetMainCoachHistoricalFromRankingPosition :: rankingPosition {rankingPosition} > nummainCoachesHistoricalRanking {coaches.Count}");
        return null;
    }

    /// <param name="id_competition">-1 for an honour without competition.</param>
    /// <returns>False when he has it already.</returns>
    public bool InsertCurrentUserAchievement(long id_competition, string award, ManagerAchievementType type)
    {
        if (ExistsUserAchievement(id_competition, award, type))
            return false;
        var achievement = NewAchievement(id_competition, award, type);
        GetCurrentUserInfo().achievements.Add(achievement);
        GetCurrentUserInfo().achievementsSeason.Add(achievement);
        return true;
    }

    /// <summary>Every coach of the month counts, so of these none exists. A season has one goal; some profiles hold a number beside it.</summary>
    public bool ExistsUserAchievement(long id_competition, string award, ManagerAchievementType type)
    {
        var wanted = NewAchievement(id_competition, award, type);
        return type != ManagerAchievementType.CoachMonth && GetCurrentUserInfo().achievements.Exists(known =>
            known.id_competition == wanted.id_competition && known.id_team == wanted.id_team && known.save_game_creation_id == wanted.save_game_creation_id
            && known.season == wanted.season && (known.award == award || type == ManagerAchievementType.TeamGoalCompleted)
            && known.n_manager_achievement_type == wanted.n_manager_achievement_type);
    }

    /// <summary>Those of this game without the season goals, the newest first.</summary>
    public List<UserAchievement> GetCurrentUserAchievements()
    {
        string? game = DAO_Save_game.GetCurrentSavegame()?.creation_id;
        return
        [
            .. GetCurrentUserInfo().achievements
                .Where(known => (known.save_game_creation_id == game || string.IsNullOrEmpty(known.save_game_creation_id))
                    && known.n_manager_achievement_type != (ushort)ManagerAchievementType.TeamGoalCompleted)
                .Reverse(),
        ];
    }

    /// <summary>The end of the regular season, for a club that missed the play-offs.</summary>
    public void InsertSeasonAwardRegularLeague(long id_competition, IReadOnlyList<CCompetition_phase_team> phaseTeams)
    {
        if (phaseTeams.FirstOrDefault(row => row.id_team == MyTeam.id) is not { } mine)
            return;
        if (Manager_Team.HasMissedPlayoff(mine))
            InsertCurrentUserAchievement(id_competition, Manager_Team.RegularSeasonStanding(mine), ManagerAchievementType.None);
    }

    /// <summary>The round of the play-offs in which his club went out.</summary>
    public void InsertSeasonAwardPlayoff(CCompetition_phase phase, IReadOnlyList<CCompetition_phase_team> phaseTeams)
    {
        if (phaseTeams.FirstOrDefault(row => row.id_team == MyTeam.id) is not { } mine || DAO_Competition_phase.IsTeamQualifiedPhasePlayOff(phase, mine))
            return;
        InsertCurrentUserAchievement(phase.id_competition, Manager_Team.PlayoffStanding(phase), ManagerAchievementType.None);
    }

    public void ResetUserStatsSeason() => GetCurrentUserInfo().achievementsSeason.Clear();

    public IEnumerator OnNewMonth() => CheckCurrentUserRanking();

    /// <summary>His new place among the coaches, and the news that it makes.</summary>
    public IEnumerator CheckCurrentUserRanking()
    {
        int before = GetCurrentUserRanking();
        ushort now = CalculateCurrentUserRanking();
        UpdateCurrentUserRanking(now);
        foreach (var (top, news) in (ReadOnlySpan<(int, N_HAPPEN_EVENT)>)[(1, N_HAPPEN_EVENT.Manager_Ranking_Top_1), (3, N_HAPPEN_EVENT.Manager_Ranking_Top_3),
            (10, N_HAPPEN_EVENT.Manager_Ranking_Top_10), (100, N_HAPPEN_EVENT.Manager_Ranking_Top_100)])
        {
            if (before <= top || now > top)
                continue;
            manager_Happens.TriggerHappen(news);
            return Nothing();
        }
        if (now < before && GetMainCoachHistoricalFromRankingPosition((ushort)(now - 1)) is { } passed)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Manager_Ranking_Surpass, id_other_team: DAO_Employee.GetEmployee(passed.id_employee)?.id_team ?? 0);
        return Nothing();
    }

    public IEnumerator OnSeasonEnd()
    {
        ResetUserStatsSeason();
        yield break;
    }

    /// <summary>One of his players congratulates.</summary>
    public IEnumerator TriggerBirthdayHappen()
    {
        var players = DAO_Bplayer.GetPlayersFromTeam(MyTeam.id, false);
        if (players.Length > 0)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Birthday_Coach, id_bplayer: Random.Pick(players).id);
        yield break;
    }

    private static CTEAM MyTeam => DAO_TEAM.GetMyTeam()!;

    private int Points(MainCoachGoalReputation goal) => managerEmployees.GetMainCoachGoalAchievedPoints(goal, true);

    private static UserAchievement NewAchievement(long id_competition, string award, ManagerAchievementType type) => new()
    {
        id_competition = unchecked((ulong)id_competition),
        id_team = (ulong)MyTeam.id,
        save_game_creation_id = DAO_Save_game.GetCurrentSavegame()?.creation_id,
        season = DAO_Save_game.GetCurrentSeasonStringFormat(),
        award = award,
        n_manager_achievement_type = (ushort)type,
    };

    private static IEnumerator Nothing() { yield break; }
}
