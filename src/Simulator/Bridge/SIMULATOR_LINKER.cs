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
        SaveMatch(match);
        OnEndCallback?.Invoke();
        return true;
    }

    /// <summary>Writes the match that was watched.</summary>
    public static MatchRows SaveMatch()
    {
        var played = SIMULATOR.PLAY_MATCH.m_match;
        return Save(cMatch!, played, BoxScores(cMatch!.id, played, false), false);
    }

    /// <summary>Writes a match that has been played.</summary>
    public static MatchRows SaveMatch(AutoMatch match) => match is { Result: { } played, BoxScores: { } boxScores }
        ? Save(match.Match, played, boxScores, match.IsJunior)
        : throw new InvalidOperationException($"Match {match.Match.id} has no result");

    /// <summary>Juniors get a row of their own; a senior match may have one since its tickets were sold.</summary>
    private static MatchRows Save(CMatch match, clsPartido played, List<CStats_match_bplayer> boxScores, bool isJuniorMatch)
    {
        cMatch = match;
        var result = isJuniorMatch ? null : DAO_Stats_match.GetStatsFromMatch(match.id, false);
        if (result is null)
            DAO_Insert.Stats_match(result = new() { id_match = match.id, junior = isJuniorMatch });
        result.UpdateEnded(1);
        result.UpdateResult_a((short)played.GetPuntosLocal());
        result.UpdateResult_b((short)played.GetPuntosVisitante());
        var players = new Dictionary<long, CStats_match_bplayer>(boxScores.Count);
        foreach (var row in boxScores)
            if (players.TryAdd(row.id_bplayer, row))
                DAO_Insert.Stats_match_bplayer(row);
        return savedLast = new(result, players);
    }

    /// <summary>Rows for all who were called up, which are in no table yet.</summary>
    internal static List<CStats_match_bplayer> BoxScores(long id_match, clsPartido played, bool isJuniorMatch) =>
        [.. played.nEquipoLocal.GetJugadores_List().Concat(played.nEquipoVisitante.GetJugadores_List()).Select(player => BoxScore(id_match, player, isJuniorMatch))];

    private static CStats_match_bplayer BoxScore(long id_match, clsJugador player, bool isJuniorMatch)
    {
        var line = player.GetEstadistica();
        return new()
        {
            id_match = id_match,
            junior = isJuniorMatch,
            id_team = player.nEquipo!.lID,
            id_bplayer = player.lID,
            lineup_position = (short)player.iInitialLineupPosition,
            minutes_played = line.dMinutos,
            points = (short)line.GetPuntos(),
            free_throws_attempted = (short)line.iIntentos1,
            two_point_field_goals_attempted = (short)line.iIntentos2,
            three_point_field_goals_attempted = (short)line.iIntentos3,
            free_throws_made = (short)line.iCanastas1,
            two_point_field_goals_made = (short)line.iCanastas2,
            three_point_field_goals_made = (short)line.iCanastas3,
            rebounds_defensive = (short)line.iRebotesDefensivos,
            rebounds_offensive = (short)line.iRebotesOfensivos,
            assists = (short)line.iAsistencias,
            steals = (short)line.iRecuperaciones,
            turnovers = (short)line.iPerdidas,
            blocks_in_favor = (short)line.iTapones,
            blocks_against = (short)line.iTaponesRecibidos,
            fouls_commited_defensive = (short)line.iFaltasDefensivas,
            fouls_commited_ofensive = (short)line.iFaltasOfensivas,
            fouls_received = (short)line.iFaltasRecibidas,
            performance_index_rating = (short)line.GetValoracion(),
        };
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
