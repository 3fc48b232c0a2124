namespace Benchside.Simulator;

/// <summary>The words of the match. Rule files, tactics and saved settings hold their numbers, gaps included.</summary>
public static class CEnums
{
    /// <summary>1 to 5 are the places of a five; the others occur only in the scripts of the court.</summary>
    public enum enPosicion
    {
        /// <summary>Nobody; for a marking, the rival in one's own place.</summary>
        enPosFallo,
        enPosBase,
        enPosEscolta,
        enPosAlero,
        enPosAlaPivot,
        enPosPivot,
        enPosSlot1,
        enPosSlot2,
        enPosDummy1,
        enPosDummy2,
        enPosDummy3,
        enPosDummy4,
    }

    public enum enTacticaOfensiva
    {
        enTONormal,
        enTOPosesionesLargas,
        enTOPosesionesRapidas,

        /// <summary>No tempo is kept; never a side's own.</summary>
        enNone,
    }

    public enum enTacticaDefensiva { enTDIndividual, enTDZonal }

    public enum enPresionDefensiva { enPDTodoCampo, enPDTresCuartosCampo, enPDMedioCampo, enPDNormal }

    public enum enDefensaZonal { enDZ131, enDZ212, enDZ32, enDZ23, enDZNinguna }

    public enum enNivelAgresividad { enNABajo = 1, enNANormal, enNAAlto }

    public enum ETeams { NO_TEAM, LOCAL, VISITING }

    /// <summary>What became of a shot; <see cref="THROW_UNDEFINED"/> while the ball flies.</summary>
    public enum EPointState { THROW_NONE, THROW_UNDEFINED, THROW_IN, THROW_OUT }

    public enum ESoundType { THROW_IN, THROW_OUT, DONE_FAULT, DEAD_TIME, QUARTER_END }

    public enum EThrowZone
    {
        FIBA_FREE_THROW,
        FIBA_THROW_2_PENETRATION,
        FIBA_THROW_2_NO_PENETRATION,
        FIBA_THROW_3,
        NBA_FREE_THROW,
        NBA_THROW_2_PENETRATION,
        NBA_THROW_2_NO_PENETRATION,
        NBA_THROW_3,
    }

    /// <summary>The comparison that a case of a switch may note; the selectors decide without it.</summary>
    public enum EType { LESS_THAN, EQUAL, GREATER_THAN, DEFAULT }

    /// <summary>What an ordered player tries in his side's next attack.</summary>
    public enum EIndividualActions
    {
        NONE,
        POINTS_2,
        POINTS_3,
        PENETRATION,
        FAULT,
        POINTS_2_FAST,
        POINTS_3_FAST,
        PENETRATION_FAST,
        POINTS_2_PICK_AND_ROLL,
        POINTS_2_ISOLATION,
        POINTS_2_POST_UP_LOW,
        POINTS_2_POST_UP_HIGH,
        POINTS_3_PICK_AND_ROLL,
        POINTS_3_ISOLATION,
        POINTS_3_POST_UP_HIGH,
        PENETRATION_PICK_AND_ROLL,
        PENETRATION_ISOLATION,
        PENETRATION_POST_UP_LOW,
        PENETRATION_POST_UP_HIGH,
    }

    /// <summary>A change of tactics or an order of the coach.</summary>
    public enum ETypeTacticChange
    {
        NONE,
        OFFENSIVE_TACTIC,
        INNER_GAME,
        PLAY_FOR,
        AGGRESSIVENESS,
        DEFENSIVE_TACTIC,
        DEFENSIVE_FAULT,
        POINTS_2,
        POINTS_3,
        PENETRATION,
        POINTS_2_FAST,
        POINTS_3_FAST,
        PENETRATION_FAST,
        SHOUT_ANGRY,
        CHEER_POSITIVE,
        DEAD_TIME,
        SUBSTITUTUION,
        POINTS_2_PICK_AND_ROLL,
        POINTS_2_ISOLATION,
        POINTS_2_POST_UP_LOW,
        POINTS_2_POST_UP_HIGH,
        POINTS_3_PICK_AND_ROLL,
        POINTS_3_ISOLATION,
        POINTS_3_POST_UP_HIGH,
        PENETRATION_PICK_AND_ROLL,
        PENETRATION_ISOLATION,
        PENETRATION_POST_UP_LOW,
        PENETRATION_POST_UP_HIGH,
        DEFENSE_TO,
        PERCENTAGE_DEFENSE_TO,
    }

    public enum EPeriod
    {
        ANY_PERIOD = -1,
        QUARTER_1 = 1,
        QUARTER_2,
        QUARTER_3,
        QUARTER_4,
        EXTRA_TIME,
        LAST_MINUTE,
        OWN_LAST_POSSESSION,
        RIVAL_LAST_POSSESSION,
        FIRST_HALF,
        FIRST_3_QUARTERS,
        LAST_QUARTER_AND_EXTRA,
    }

    /// <summary>The side's lead or arrears in points.</summary>
    public enum ECurrentResult
    {
        ANY_RESULT = -1,
        WIN_MORE_THAN_25 = 1,
        WIN_11_TO_25,
        WIN_7_TO_10,
        WIN_4_TO_6,
        WIN_3,
        WIN_1,
        EQUAL_OR_WIN_2,
        EQUAL,
        LOSE_1_TO_2 = 10,
        LOSE_3,
        LOSE_4_TO_6,
        LOSE_7_TO_10,
        LOSE_11_TO_25,
        LOSE_MORE_THAN_25,
        LESS_DIFF_THAN_5,
        PLAYER_FAULTS,
    }

    public enum ERivalAggressiveness { ANY_AGGRESSIVENESS = -1, SOFT_AGGRESSIVENESS, NORMAL_AGGRESSIVENESS, HARD_AGGRESSIVENESS }

    public enum ERivalPressure
    {
        ANY_PRESSURE = -1,
        WHOLE_COURT = 1,
        THREE_QUARTERS_COURT,
        HALF_COURT,
        ONE_QUARTER_COURT,
        ZONE_131,
        ZONE_212,
        ZONE_32,
        ZONE_23,
    }

    public enum ERivalOffensiveTactic { ANY_OFFENSIVE_TACTIC = -1, NORMAL_OFFENSIVE_TACTIC, SLOW_OFFENSIVE_TACTIC, FAST_OFFENSIVE_TACTIC }

    public enum ERivalPlayFor { ANY_PLAY_FOR = -1, NOBODY, POINT_GUARD, SHOOTING_GUARD, SMALL_FORWARD, POWER_FORWARD, CENTRE }
}

/// <summary>Who holds the ball on the court when the next attack begins.</summary>
public enum EWhoStartsWithTheBall { AP_OR_P, E_OR_A, LAST_ATTACKER_SLOT_1, LAST_DEFENDER_SLOT_1, NOBODY }
