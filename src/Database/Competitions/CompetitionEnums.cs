namespace Benchside.Database;

public enum N_COMPETITION_TYPE
{
    None,
    Own,
    /// <summary>One division of a country's league.</summary>
    League,
    ContinentalPrimary,
    Cup,
    /// <summary>The friendlies before a season.</summary>
    Friendly,
    Tournament,
    SuperCup,
    U18,
    NationalTeams,
    /// <summary>The matches of a pre-season stage.</summary>
    Training,
    AllStars,
    SemiEuro,
    ContinentalSecondary,
    /// <summary>The matches that colleges arrange themselves.</summary>
    NonConferenceNCAA,
    ContinentalThird,
}

public enum N_COMPETITION_PHASE_TYPE
{
    None,
    /// <summary>One table, everybody against everybody.</summary>
    League,
    /// <summary>Ties between two clubs; the loser is out.</summary>
    PlayOff,
    /// <summary>One table for each group.</summary>
    Groups,
}

/// <summary>
/// Where the games of a tie are played, in order, seen from the club that begins at home: c at home, f away. In a
/// league or groups phase it says how often each pair meets.
/// </summary>
public enum N_COMPETITION_PHASE_FORMAT { None, c, cfc, ccffc, cfcfc, cccfffc, ccffcfc, cf, cfcf, ccfffcc }

/// <summary>What a phase is called and stands for, whatever its form.</summary>
public enum N_COMPETITION_PHASE_GLOBAL
{
    None,
    RegularSeason,
    PlayOff,
    Top16,
    FinalFour,
    FinalEight,
    Previous1,
    Previous2,
    RegularSeason2,
    InternalPlayOff,
    Final,
}
