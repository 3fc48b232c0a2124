namespace Benchside.Screens;

/// <summary>A player in a table. What is costly to find out is asked once, for the row as for every sorting.</summary>
public sealed class ListedBplayer(CBplayer player)
{
    private float? _average, _skill, _morale;
    private N_BPLAYER_ROLE? _role;
    private int? _years;
    private long? _salary;
    private CStats_phase_bplayer? _stats;
    private CBplayer_stats_history? _lastSeason;
    private bool _hasAskedStats, _hasAskedLastSeason, _hasAskedSalary;

    public CBplayer Player => player;

    public CTEAM? Team { get; } = DAO_TEAM.GetTeam(player.Data.id_team);

    /// <summary>With today's shape and morale.</summary>
    public float Average => _average ??= DAO_Bplayer.GetBplayerAverageWithCurrentState(player);

    /// <summary>In full shape and good mood.</summary>
    public float Skill => _skill ??= DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player);

    public float Morale => _morale ??= DAO_Bplayer.GetBplayerMorale(player);

    public float Shape => DAO_Bplayer.GetBPlayerPhysicalState(player);

    public N_BPLAYER_ROLE Role => _role ??= DAO_Bplayer_contract.GetBplayerRole(player);

    public int Years => _years ??= DAO_Bplayer_contract.GetBplayerYears(player);

    /// <summary>A year's pay, or what somebody without a club asks of the user's; null for none.</summary>
    public long? Salary
    {
        get
        {
            if (!_hasAskedSalary)
                (_salary, _hasAskedSalary) = (Team is not null ? player.Contract?.salary : DAO_TEAM.GetMyTeam() is null ? null
                    : DependencyManager.Get<Manager_Market>()?.MarketOffer_GetBplayerDesiredSalaryBase(player.id), true);
            return _salary;
        }
    }

    /// <summary>This season's for his present club; null before his first match.</summary>
    public CStats_phase_bplayer? Stats
    {
        get
        {
            if (!_hasAskedStats)
                (_stats, _hasAskedStats) = (DAO_Stats_phase_bplayer.GetGlobalPhaseStatsByBplayer(player, player.Data.junior), true);
            return _stats;
        }
    }

    /// <summary>His last season, as long as there is no new one to judge him by; null from then on, and for who did not play in it.</summary>
    public CBplayer_stats_history? LastSeason
    {
        get
        {
            if (!_hasAskedLastSeason)
                (_lastSeason, _hasAskedLastSeason) = (Stats is null && DAO_Save_game.IsTodayPreseason()
                    && DAO_Bplayer_stats_history.GetStatHistory_ByBplayer(player.id) is [.., var last]
                    && DAO_Global.GetSeasonFromDate(last.season) == DAO_Save_game.GetCurrentSeason() - 1 ? last : null, true);
            return _lastSeason;
        }
    }
}
