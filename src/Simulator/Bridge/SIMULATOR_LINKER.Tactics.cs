/*
 * Translates tactics and positions between the database's N_ enums and the match engine's own,
 * with pure methods that share no state and can be called in any order. Tactics are paired member
 * by member, so either enum can be renumbered without harm, while positions are cast by number.
 * Offensive tactic, pressure and zone also convert back, so a new member needs an arm in both
 * directions or it silently turns into the fallback.
 */
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>Tactics have other numbers in the database than in the match. Anything unknown is the ordinary case.</summary>
public static partial class SIMULATOR_LINKER
{
    public static enNivelAgresividad ConvertEnumAggressiveness(N_TACTICS_AGGRESSIVENESS value) => value switch
    {
        N_TACTICS_AGGRESSIVENESS.Low => enNivelAgresividad.enNABajo,
        N_TACTICS_AGGRESSIVENESS.High => enNivelAgresividad.enNAAlto,
        _ => enNivelAgresividad.enNANormal,
    };

    public static enTacticaOfensiva ConvertEnumOffensive(N_TACTICS_OFFENSIVE value) => value switch
    {
        N_TACTICS_OFFENSIVE.SlowPossessions => enTacticaOfensiva.enTOPosesionesLargas,
        N_TACTICS_OFFENSIVE.FastPossessions => enTacticaOfensiva.enTOPosesionesRapidas,
        _ => enTacticaOfensiva.enTONormal,
    };

    /// <summary>
    /// The fallback here is zonal: only Individual gives man-to-man, and even an undefined number
    /// ends as enTDZonal.
    /// </summary>
    public static enTacticaDefensiva ConvertEnumDefensive(N_TACTICS_DEFENSIVE value) =>
        value == N_TACTICS_DEFENSIVE.Individual ? enTacticaDefensiva.enTDIndividual : enTacticaDefensiva.enTDZonal;

    public static enPresionDefensiva ConvertEnumDefensivePressure(N_TACTICS_DEFENSIVE_PRESSURE value) => value switch
    {
        N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_MidfieldPressure => enPresionDefensiva.enPDMedioCampo,
        N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_ThreeQuartersFieldPressure => enPresionDefensiva.enPDTresCuartosCampo,
        N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_AllFieldPressure => enPresionDefensiva.enPDTodoCampo,
        _ => enPresionDefensiva.enPDNormal,
    };

    /// <summary>
    /// An unmatched value becomes enDZNinguna, which the court display reads as man-to-man defence,
    /// so a forgotten arm would show no zone at all.
    /// </summary>
    public static enDefensaZonal ConvertEnumDefensiveZoneType(N_TACTICS_DEFENSIVE_ZONE_TYPE value) => value switch
    {
        N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone131 => enDefensaZonal.enDZ131,
        N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone212 => enDefensaZonal.enDZ212,
        N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone23 => enDefensaZonal.enDZ23,
        N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone32 => enDefensaZonal.enDZ32,
        _ => enDefensaZonal.enDZNinguna,
    };

    /// <summary>
    /// The cast keeps the number, so both enums must number PointGuard to Center alike; reordering
    /// one would swap positions without an error. Values outside that range become enPosFallo.
    /// </summary>
    public static enPosicion ConvertEnumPosition(N_BPLAYER_POSITION value) =>
        value is >= N_BPLAYER_POSITION.PointGuard and <= N_BPLAYER_POSITION.Center ? (enPosicion)value : enPosicion.enPosFallo;

    /// <summary>
    /// Undoes ConvertEnumDefensivePressure for the three named pressures. Other values do not
    /// survive a round trip: they go in as enPDNormal and come back as OneVsOne_NormalPressure.
    /// </summary>
    public static N_TACTICS_DEFENSIVE_PRESSURE ConvertEnumPresionDefensiva(enPresionDefensiva value) => value switch
    {
        enPresionDefensiva.enPDTodoCampo => N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_AllFieldPressure,
        enPresionDefensiva.enPDTresCuartosCampo => N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_ThreeQuartersFieldPressure,
        enPresionDefensiva.enPDMedioCampo => N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_MidfieldPressure,
        _ => N_TACTICS_DEFENSIVE_PRESSURE.OneVsOne_NormalPressure,
    };

    public static N_TACTICS_DEFENSIVE_ZONE_TYPE ConvertEnumDefensaZonalType(enDefensaZonal value) => value switch
    {
        enDefensaZonal.enDZ131 => N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone131,
        enDefensaZonal.enDZ212 => N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone212,
        enDefensaZonal.enDZ32 => N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone32,
        enDefensaZonal.enDZ23 => N_TACTICS_DEFENSIVE_ZONE_TYPE.Zone23,
        _ => N_TACTICS_DEFENSIVE_ZONE_TYPE.ZoneNone,
    };

    /// <summary>
    /// SlowPossessions pairs with enTOPosesionesLargas, long possessions, in both directions;
    /// enTONormal has no arm and reaches NormalPossessions through the fallback.
    /// </summary>
    public static N_TACTICS_OFFENSIVE ConvertEnumOfensiva(enTacticaOfensiva value) => value switch
    {
        enTacticaOfensiva.enTOPosesionesLargas => N_TACTICS_OFFENSIVE.SlowPossessions,
        enTacticaOfensiva.enTOPosesionesRapidas => N_TACTICS_OFFENSIVE.FastPossessions,
        _ => N_TACTICS_OFFENSIVE.NormalPossessions,
    };
}
