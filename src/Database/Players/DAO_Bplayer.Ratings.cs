using System.Diagnostics.CodeAnalysis;

namespace Benchside.Database;

/// <summary>How good a player is. Ratings run from 0 to 100 and are never stored.</summary>
public static partial class DAO_Bplayer
{
    // The six attributes that matter most at each position.
    public static readonly BplayerParamType[] PointGuardParams =
    [
        BplayerParamType.speed, BplayerParamType.recuperation, BplayerParamType.throw2,
        BplayerParamType.pass, BplayerParamType.dribling, BplayerParamType.throw3,
    ];

    public static readonly BplayerParamType[] ShootingGuardParams =
    [
        BplayerParamType.speed, BplayerParamType.mark, BplayerParamType.throw2,
        BplayerParamType.throw3, BplayerParamType.dribling, BplayerParamType.recuperation,
    ];

    public static readonly BplayerParamType[] ForwardParams =
    [
        BplayerParamType.power, BplayerParamType.rebound, BplayerParamType.throw2,
        BplayerParamType.throw3, BplayerParamType.dribling, BplayerParamType.mark,
    ];

    public static readonly BplayerParamType[] PowerForwardParams =
    [
        BplayerParamType.power, BplayerParamType.rebound, BplayerParamType.dunk,
        BplayerParamType.throw2, BplayerParamType.throw3, BplayerParamType.fight,
    ];

    public static readonly BplayerParamType[] CenterParams =
    [
        BplayerParamType.power, BplayerParamType.rebound, BplayerParamType.block,
        BplayerParamType.dunk, BplayerParamType.throw2, BplayerParamType.fight,
    ];

    /// <summary>A player with one of his ratings; lists of these go from the best down.</summary>
    public sealed record CBplayerAverage(CBplayer bPlayer, float average);

    /// <summary>How many players count where a squad is cut to its best.</summary>
    public static int NUM_PLAYERS_AVERAGES => (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.TeamAverage_MaxPlayers);

    /// <summary>The rating in full shape and good mood, by which clubs and contracts value a player.</summary>
    public static float GetBplayerAverageWithoutCurrentState(CBplayer? bPlayer, N_BPLAYER_POSITION position = N_BPLAYER_POSITION.None) =>
        HasRatings(bPlayer, ULogFilter.BD) ? GetBplayerAverageWithoutCurrentState(bPlayer.Data, OrNatural(position, bPlayer)) : 0;

    /// <summary>The same from the row alone, which does not know the natural position.</summary>
    public static float GetBplayerAverageWithoutCurrentState(CBplayer_data? bplayerData, N_BPLAYER_POSITION position)
    {
        if (bplayerData is null)
            return 0;
        float sum = 0;
        foreach (var param in ParamsOf(position))
            sum += DAO_Bplayer_data.GetBplayerParameterValue(bplayerData, param);
        return sum / 6 * 0.75f + GetBplayerAverage_Generic(bplayerData) * 0.25f;
    }

    public static float GetBplayerAverage_Generic(CBplayer_data? data) => data is null ? 0 :
        (data.speed + data.resistance + data.steal + data.throw1 + data.throw2 + data.throw3 + data.pass + data.dribling + data.mark
            + data.power + data.jump + data.rebound + data.dunk + data.fight + data.block) / 15;

    public static float GetBplayerAverageWithCurrentState(CBplayer? bPlayer) =>
        bPlayer is null ? 0 : GetBplayerAverageWithoutCurrentState(bPlayer) + StatePenalty(bPlayer);

    /// <summary>What a low physical state or morale adds to a rating: 0 or less.</summary>
    public static float GetBplayerPenaltyCurrentState(float value) => value switch
    {
        <= 20 => DAO_BALANCE.GetValue(N_BALANCE_KEY.BplayerCurrentState_Penalty_0_20),
        <= 40 => DAO_BALANCE.GetValue(N_BALANCE_KEY.BplayerCurrentState_Penalty_21_40),
        <= 60 => DAO_BALANCE.GetValue(N_BALANCE_KEY.BplayerCurrentState_Penalty_41_60),
        <= 80 => DAO_BALANCE.GetValue(N_BALANCE_KEY.BplayerCurrentState_Penalty_61_80),
        _ => 0,
    };

    public static float GetBPlayerPhysicalState(CBplayer? bPlayer) => bPlayer?.State?.physical_state ?? 0;

    public static float GetBplayerMorale(CBplayer? bPlayer) =>
        bPlayer?.State is { } state ? (state.mood + state.trust_teammates + state.trust_coach) / 3 : 0;

    public static float GetBplayerAveragePhysical(CBplayer? bPlayer) =>
        bPlayer?.Data is { } data ? (data.speed + data.fight + data.power + data.resistance + data.jump) / 5 : 0;

    public static float GetBplayerAverageMental(CBplayer? bPlayer) =>
        bPlayer?.Data is { } data ? (data.adaptation + data.ambition + data.experience + data.loyalty + data.leadership) / 5 : 0;

    public static float GetBplayerAverageAttackByPosition(CBplayer? bPlayer, N_BPLAYER_POSITION position) =>
        PartOfGame(bPlayer, position, isAttack: true);

    public static float GetBplayerAverageDefenseByPosition(CBplayer? bPlayer, N_BPLAYER_POSITION position) =>
        PartOfGame(bPlayer, position, isAttack: false);

    /// <summary>The rating with a bonus for youth, by which computer clubs buy and sell.</summary>
    public static float GetAveragePoweredByAge(CBplayer? bPlayer)
    {
        float average = GetBplayerAverageWithoutCurrentState(bPlayer);
        return bPlayer is null ? average : average + Math.Max(0, 26 - GetBplayerAgeNumeric(bPlayer)) * 0.75f;
    }

    /// <summary>Draws a random part at every call.</summary>
    public static float GetBplayerAverageMockDraft(CBplayer? bPlayer) => bPlayer is null ? 0 :
        GetBplayerAverageWithCurrentState(bPlayer) + (bPlayer.Data?.progression ?? 0) / 10 + Randoms.For(nameof(DAO_Bplayer)).Next(-0.5f, 0.5f);

    /// <summary>The present rating times the aptitude for the position: a hundred times the scale of the others.</summary>
    public static float GetBplayerAverageLineupByPosition(CBplayer? bPlayer, N_BPLAYER_POSITION position) =>
        HasRatings(bPlayer, ULogFilter.Generation)
            ? GetBplayerAverageWithCurrentState(bPlayer) * GetBplayerPositionValue(bPlayer, OrNatural(position, bPlayer))
            : 0;

    /// <summary>The aptitude for a position in per cent; 0 for none.</summary>
    public static short GetAverageMultiplierByPosition(CBplayer? bplayer, N_BPLAYER_POSITION position) => (short)((position, bplayer?.Data) switch
    {
        (N_BPLAYER_POSITION.PointGuard, { } data) => data.point_guard,
        (N_BPLAYER_POSITION.ShootingGuard, { } data) => data.shooting_guard,
        (N_BPLAYER_POSITION.Forward, { } data) => data.forward,
        (N_BPLAYER_POSITION.PowerForward, { } data) => data.power_forward,
        (N_BPLAYER_POSITION.Center, { } data) => data.center,
        _ => 0,
    });

    public static short GetBplayerPositionValue(CBplayer? bPlayer, N_BPLAYER_POSITION position) =>
        GetAverageMultiplierByPosition(bPlayer, position);

    /// <summary>The squad, best first; equals stay in row order.</summary>
    /// <param name="resize">Keeps only the <see cref="NUM_PLAYERS_AVERAGES"/> best.</param>
    public static CBplayerAverage[] GetPlayersFromTeamOrderedByAverageType(long id_Team, BplayerAverageType averageType, bool resize, bool junior) =>
        [.. GetPlayersFromTeam(id_Team, junior)
            .Select(player => new CBplayerAverage(player, AverageOf(player, averageType)))
            .OrderByDescending(rated => rated.average)
            .Take(resize ? NUM_PLAYERS_AVERAGES : int.MaxValue)];

    public static CBplayer? GetBestPlayerFromTeamByAverageType(long id_Team, BplayerAverageType averageType, bool junior) =>
        GetPlayersFromTeamOrderedByAverageType(id_Team, averageType, true, junior).FirstOrDefault()?.bPlayer;

    /// <summary>Whether the attribute is one of the six that matter most at his natural position.</summary>
    public static bool IsParamBplayerPosition(CBplayer? bPlayer, BplayerParamType param) =>
        HasRatings(bPlayer, ULogFilter.Generation) && ParamsOf(bPlayer.Position).Contains(param);

    /// <summary>The group to which an attribute belongs.</summary>
    public static BplayerAverageType GetAverageTypeFromParameter(BplayerParamType parameter) => parameter switch
    {
        BplayerParamType.pass or BplayerParamType.dribling or BplayerParamType.dunk
            or BplayerParamType.throw1 or BplayerParamType.throw2 or BplayerParamType.throw3 => BplayerAverageType.attack,
        BplayerParamType.mark or BplayerParamType.block or BplayerParamType.rebound or BplayerParamType.recuperation => BplayerAverageType.defense,
        BplayerParamType.power or BplayerParamType.fight or BplayerParamType.jump
            or BplayerParamType.speed or BplayerParamType.resistance => BplayerAverageType.physical,
        _ => BplayerAverageType.mental,
    };

    private static N_BPLAYER_POSITION OrNatural(N_BPLAYER_POSITION position, CBplayer player) =>
        position == N_BPLAYER_POSITION.None ? player.Position : position;

    private static BplayerParamType[] ParamsOf(N_BPLAYER_POSITION position) => position switch
    {
        N_BPLAYER_POSITION.PointGuard => PointGuardParams,
        N_BPLAYER_POSITION.ShootingGuard => ShootingGuardParams,
        N_BPLAYER_POSITION.Forward => ForwardParams,
        N_BPLAYER_POSITION.PowerForward => PowerForwardParams,
        N_BPLAYER_POSITION.Center => CenterParams,
        _ => [],
    };

    private static float AverageOf(CBplayer player, BplayerAverageType averageType) => averageType switch
    {
        BplayerAverageType.withoutCurrentState => GetBplayerAverageWithoutCurrentState(player),
        BplayerAverageType.physical => GetBplayerAveragePhysical(player),
        BplayerAverageType.mental => GetBplayerAverageMental(player),
        BplayerAverageType.attack => GetBplayerAverageAttackByPosition(player, N_BPLAYER_POSITION.None),
        BplayerAverageType.defense => GetBplayerAverageDefenseByPosition(player, N_BPLAYER_POSITION.None),
        _ => GetBplayerAverageWithCurrentState(player),
    };

    /// <summary>The mean of the position's attributes that score, or of those that don't.</summary>
    private static float PartOfGame(CBplayer? player, N_BPLAYER_POSITION position, bool isAttack)
    {
        if (!HasRatings(player, ULogFilter.Generation))
            return 0;
        float sum = 0;
        int count = 0;
        foreach (var param in ParamsOf(OrNatural(position, player)))
        {
            if (GetAverageTypeFromParameter(param) == BplayerAverageType.attack != isAttack)
                continue;
            sum += DAO_Bplayer_data.GetBplayerParameterValue(player.Data, param);
            count++;
        }
        return sum / Math.Max(count, 1) + StatePenalty(player);
    }

    private static float StatePenalty(CBplayer player) =>
        GetBplayerPenaltyCurrentState(GetBPlayerPhysicalState(player)) + GetBplayerPenaltyCurrentState(GetBplayerMorale(player));

    /// <summary>A player without his row is a fault in the data, which is logged.</summary>
    private static bool HasRatings([NotNullWhen(true)] CBplayer? player, ULogFilter filter)
    {
        if (player is not null && player.Data is null)
            ULog.Log(filter, $"bPlayer {player.name} {player.surname} id {player.id} with NO Data!");
        return player?.Data is not null;
    }
}
