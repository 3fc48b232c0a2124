namespace Benchside.Simulator;

/// <summary>
/// A match that nobody watches. It is set up from the database and written back in order with the others of its day, and played
/// in between on any thread, without touching the database.
/// </summary>
public sealed class AutoMatch
{
    /// <summary>Each thread plays all its matches on one engine.</summary>
    [ThreadStatic]
    private static CPlayMatch? s_engine;

    private readonly CInputMatch _input;

    private AutoMatch(CMatch match, CInputMatch input, bool isJunior) => (Match, _input, IsJunior) = (match, input, isJunior);

    public AutoMatch(CMatch match) : this(match, MatchSetup.Senior(match), false) { }

    public AutoMatch(CMatch match, MatchTeam_Junior juniorsA, MatchTeam_Junior juniorsB)
        : this(match, MatchSetup.Junior(match, juniorsA, juniorsB), true) { }

    public CMatch Match { get; }

    public bool IsJunior { get; }

    /// <summary>What was played; null before, and when the match could not be played to an end.</summary>
    public clsPartido? Result { get; private set; }

    /// <returns>False when the match could not be played to an end, which is logged: it needs another way to a result.</returns>
    public bool Play()
    {
        Result = Play(_input, Randoms.ForMatch(IsJunior ? ~Match.id : Match.id));
        return Result is not null;
    }

    /// <summary>All that is saved of it; null without a result.</summary>
    public PlayedMatch? GetFigures() => Result is null ? null : new(Match, Result, IsJunior);

    private static clsPartido? Play(CInputMatch input, RandomSource random)
    {
        if (SIMULATOR.Rules.Faults.Count > 0)
            return null;
        if (s_engine?.Rules != SIMULATOR.Rules)
            s_engine = new(SIMULATOR.Rules);
        s_engine.LoadMatch(input, random);
        return s_engine.Play() ? s_engine.m_match : null;
    }
}
