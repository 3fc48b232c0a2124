using System.Collections;

namespace Benchside.Simulator;

/// <summary>The door through which the game, the match screens and the court reach the match: loading, playing and saving it.</summary>
public static partial class SIMULATOR_LINKER
{
    static SIMULATOR_LINKER() => Statics.OnReset(() => (cMatch, savedLast) = (null, null));

    /// <summary>The fixture that was last loaded or played.</summary>
    public static CMatch? cMatch { get; private set; }

    private static MatchRows? savedLast;

    public static IEnumerator LoadSimulator() => SIMULATOR.Load();

    /// <summary>Sets up the match that the user watches.</summary>
    /// <param name="userIsTeamB">He travels: the home side then plays a little above itself, on the hardest level more.</param>
    public static void LoadMatch(CMatch match, bool userIsTeamB)
    {
        cMatch = match;
        var input = MatchSetup.Senior(match, homeBonus: !userIsTeamB ? 0 : DAO_Save_game.GetGameDifficulty() == N_GAME_DIFFICULTY.HARD ? 3 : 1);
        MatchSetup.NamePlayers(input);
        SIMULATOR.PLAY_MATCH.LoadMatch(input, Randoms.ForMatch(match.id));
    }

    /// <summary>Whose decisions the computer leaves alone. Holds until the next match is loaded.</summary>
    public static void SeTeamBelongsToUser(long id_team) => SIMULATOR.PLAY_MATCH.SeTeamBelongsToUser(id_team);

    /// <inheritdoc cref="CPlayMatch.StartQuarter"/>
    public static bool StartQuarter() => SIMULATOR.PLAY_MATCH.StartQuarter(true);

    /// <inheritdoc cref="CPlayMatch.stepPlay"/>
    public static bool StepQuarterPlay(bool skipQuarter)
    {
        try
        {
            return SIMULATOR.PLAY_MATCH.stepPlay(skipQuarter);
        }
        catch (Exception e)
        {
            // The user's match must not stand still for a slip in the rules: it goes on with the next period.
            Log.Error(e.ToString());
            return false;
        }
    }

    /// <inheritdoc cref="CPlayMatch.EndQuarter"/>
    public static bool EndQuarter() => SIMULATOR.PLAY_MATCH.EndQuarter();

    public static bool HasMatchEnded() => SIMULATOR.PLAY_MATCH.HasMatchEnded();

    /// <summary>A side ran out of players.</summary>
    public static bool HasMatchAnnulled() => SIMULATOR.PLAY_MATCH.m_winnerOfAnnulledMatch is not null;

    /// <summary>Plays a whole match at once and saves it.</summary>
    /// <param name="OnEndCallback">Called before this returns, and only for a match that was played.</param>
    /// <returns>False when it could not be played to an end: it needs another way to a result.</returns>
    public static bool PlayMatchAuto(CMatch match, Action? OnEndCallback) => Play(new AutoMatch(match), OnEndCallback);

    /// <inheritdoc cref="PlayMatchAuto"/>
    public static bool PlayMatchJunior(CMatch match, MatchTeam_Junior juniorsA, MatchTeam_Junior juniorsB, Action? OnEndCallback) =>
        Play(new AutoMatch(match, juniorsA, juniorsB), OnEndCallback);

    private static bool Play(AutoMatch match, Action? OnEndCallback)
    {
        if (!match.Play())
            return false;
        SaveMatch(match.GetFigures()!);
        OnEndCallback?.Invoke();
        return true;
    }

    /// <summary>Writes the match that was watched.</summary>
    public static MatchRows SaveMatch() => SaveMatch(new PlayedMatch(cMatch!, SIMULATOR.PLAY_MATCH.m_match, false));

    /// <summary>Juniors get a row of their own; a senior match may have one since its tickets were sold.</summary>
    public static MatchRows SaveMatch(PlayedMatch played)
    {
        cMatch = played.Match;
        var result = played.IsJunior ? null : DAO_Stats_match.GetStatsFromMatch(cMatch.id, false);
        if (result is null)
            DAO_Insert.Stats_match(result = new() { id_match = cMatch.id, junior = played.IsJunior });
        result.UpdateEnded(1);
        result.UpdateResult_a(played.PointsA);
        result.UpdateResult_b(played.PointsB);
        var players = new Dictionary<long, CStats_match_bplayer>(played.BoxScores.Count);
        foreach (var row in played.BoxScores)
            if (players.TryAdd(row.id_bplayer, row))
                DAO_Insert.Stats_match_bplayer(row);
        return savedLast = new(result, players);
    }

    /// <summary>The rows of the match that was saved last; box scores by player.</summary>
    public static (CStats_match?, Dictionary<long, CStats_match_bplayer>) GetMatchStats() => (savedLast?.Match, savedLast?.Players ?? []);

    /// <summary>Null before the first match was loaded, as the sides.</summary>
    public static clsPartido? GetMatch() => SIMULATOR.Match;

    /// <inheritdoc cref="GetMatch"/>
    public static clsPartido? GetPartido() => SIMULATOR.Match;

    public static clsEquipo? GetTeamLocal() => SIMULATOR.Match?.nEquipoLocal;

    public static clsEquipo? GetTeamVisiting() => SIMULATOR.Match?.nEquipoVisitante;

    public static int GetCurrentQuarter() => SIMULATOR.quarterLive;

    public static bool IsInProrrogaLive() => SIMULATOR.prorrogaLive;

    /// <summary>The court on which the match is shown; null when it has no scripts.</summary>
    public static CPlayMatchChapas? GetPlayMatchChapas() => SIMULATOR.PLAY_MATCH.m_playMatchChapas;
}
