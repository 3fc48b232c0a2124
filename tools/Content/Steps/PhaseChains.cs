using static Benchside.Database.N_COMPETITION_PHASE_FORMAT;
using static Benchside.Database.N_COMPETITION_PHASE_GLOBAL;
using static Benchside.Database.N_COMPETITION_PHASE_TYPE;

namespace Benchside.Content;

/// <summary>One phase of a competition.</summary>
/// <param name="Format">The games of a tie, or how often each pair of a table meets.</param>
public sealed record Phase(N_COMPETITION_PHASE_TYPE Type, int Clubs, int Groups, N_COMPETITION_PHASE_FORMAT Format, N_COMPETITION_PHASE_GLOBAL Kind);

/// <summary>The roads from the first match to the title that the competition engine knows.</summary>
public static class PhaseChains
{
    public static readonly Phase[] Professional =
    [
        new(Groups, 30, 2, cf, RegularSeason),
        Ties(16, ccffcfc, 2), Ties(8, ccffcfc, 2), Ties(4, ccffcfc, 2), Ties(2, ccffcfc),
    ];

    public static readonly Phase[] College =
    [
        new(Groups, 256, 32, cf, RegularSeason),
        Ties(64, c, 4), Ties(32, c, 4), Ties(16, c, 4), Ties(8, c, 4), Ties(4, c), Ties(2, c),
    ];

    public static Phase[] League(int clubs, int playOff) =>
        playOff == 8
            ? [
                new(N_COMPETITION_PHASE_TYPE.League, clubs, 1, cf, RegularSeason),
                Ties(8, cfc),
                Ties(4, ccffc) with { Kind = N_COMPETITION_PHASE_GLOBAL.PlayOff },
                Ties(2, ccffc),
            ]
            : [
                new(N_COMPETITION_PHASE_TYPE.League, clubs, 1, cf, RegularSeason),
                Ties(4, ccffc) with { Kind = N_COMPETITION_PHASE_GLOBAL.PlayOff },
                Ties(2, ccffc),
            ];

    /// <summary>Single games on neutral courts.</summary>
    public static Phase[] Cup(int clubs) => [.. new[] { 16, 8, 4, 2 }.Where(left => left <= clubs).Select(left => Ties(left, c))];

    public static Phase[] Primary(int clubs) => [new(N_COMPETITION_PHASE_TYPE.League, clubs, 1, cf, RegularSeason), Ties(8, cfcfc), Ties(4, c), Ties(2, c)];

    /// <summary>The secondary and the third continental competition.</summary>
    public static Phase[] Lower(int clubs) =>
        [new(Groups, clubs, 2, cf, RegularSeason), Ties(16, c), Ties(8, c), Ties(4, c) with { Kind = N_COMPETITION_PHASE_GLOBAL.PlayOff }, Ties(2, cf)];

    private static Phase Ties(int clubs, N_COMPETITION_PHASE_FORMAT format, int groups = 1) =>
        new(N_COMPETITION_PHASE_TYPE.PlayOff, clubs, groups, format,
            clubs switch { 2 => Final, 4 when groups == 1 => FinalFour, _ => N_COMPETITION_PHASE_GLOBAL.PlayOff });
}
