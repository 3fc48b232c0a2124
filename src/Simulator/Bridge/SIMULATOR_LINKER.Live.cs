using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>What the coach sees and does while the match runs.</summary>
public static partial class SIMULATOR_LINKER
{
    /// <summary>What a line of the play-by-play can book; lines carry the names.</summary>
    public enum TStatisticsType
    {
        basket_1_point,
        basket_2_points,
        basket_3_points,
        failed_basket_1_point,
        failed_basket_2_points,
        failed_basket_3_points,
        done_fault,
        received_fault,
        assistence,
        offensive_rebound,
        defensive_rebound,
        done_block,
        received_block,
        steal,
        turnover,
    }

    private static CPlayMatch Engine => SIMULATOR.PLAY_MATCH;

    /// <summary>The side of the user's club.</summary>
    public static clsEquipo GetMyEquipo() => DAO_TEAM.IsMyTeam(Engine.m_match.nEquipoLocal.lID) ? Engine.m_match.nEquipoLocal : Engine.m_match.nEquipoVisitante;

    public static enDefensaZonal GetTeamCurrentTactic_DefensaZonal() => GetMyEquipo().nDefensaZonal;

    public static enNivelAgresividad GetTeamCurrentTactic_Agresividad() => GetMyEquipo().nNivelAgresividad;

    public static enPresionDefensiva GetTeamCurrentTactic_PresionDefensiva() => GetMyEquipo().nPresionDefensiva;

    public static enTacticaDefensiva GetTeamCurrentTactic_TacticaDefensiva() => GetMyEquipo().nTacticaDefensiva;

    public static enTacticaOfensiva GetTeamCurrentTactic_TacticaOfensiva() => GetMyEquipo().nTacticaOfensiva;

    public static float GetTeamCurrentTactic_JuegoInterior() => GetMyEquipo().dJuegoInterior;

    public static clsJugador? GetTeamCurrentTactic_JugarPara() => GetMyEquipo().nEquipoPartido.GetJugarPara();

    public static enPosicion GetTeamCurrentTactic_JugadorMarca(enPosicion posicion) => GetMyEquipo().nEquipoPartido.GetMarcaPosicion(posicion);

    public static void SetTeamCurrentTactic_JugadorMarca(enPosicion posicion, enPosicion newValue) =>
        GetMyEquipo().nEquipoPartido.SetMarcaPosicion(posicion, newValue);

    public static enPosicion GetTeamCurrentTactic_QuienDefienden() => GetMyEquipo().nEquipoPartido.nQuienDefienden;

    public static int GetTeamCurrentTactic_PercentageQuienDefienden() => GetMyEquipo().nEquipoPartido.nPorcentajeQuienDefienden;

    /// <inheritdoc cref="CPlayMatch.ChangeTeamTactic"/>
    public static void ChangeTeamTactic(ETypeTacticChange tacticChange, int val) => Engine.ChangeTeamTactic(GetMyEquipo(), tacticChange, val);

    /// <summary>Waits until play allows it. Nothing happens without a time-out left, or while another request waits.</summary>
    public static void RequestDeadTime(clsEquipo equipo)
    {
        if (GetRemainingDeadTimes(equipo) > 0)
            Engine.requestDeadTime(equipo == Engine.m_match.nEquipoLocal);
    }

    public static int GetRemainingDeadTimes(clsEquipo equipo) => Engine.PendingDeadTimes(equipo);

    public static bool HasSomeoneRequestedTimeout() => Engine.HasRequestedDeadTime;

    /// <inheritdoc cref="CPlayMatch.CheckHighlightRules"/>
    public static THighlightRule? CheckHighlightRules(Func<THighlightRule, bool>? isAsked = null) => Engine.CheckHighlightRules(isAsked);

    /// <inheritdoc cref="CPlayMatch.ApplyHighlightResolution"/>
    public static void HighlightSituation_Resolve(THighlightRule highlightRule, THighlightRule.THighlightOption? selectedOption) =>
        Engine.ApplyHighlightResolution(highlightRule, selectedOption);

    /// <inheritdoc cref="CPlayMatch.IndividualOrderResolution"/>
    public static void IndividualOrder_Resolve(ETypeTacticChange selectedOrder, clsJugador? selectedPlayer, int value, bool isPlaybookOrder) =>
        Engine.IndividualOrderResolution(selectedOrder, selectedPlayer, value, isPlaybookOrder);

    /// <summary>Personal fouls that send a player off.</summary>
    public static int GetNumFaultsToFouledOut() => Engine.INPUT_MATCH.m_numFaultsToFouledOut;

    public static clsQuinteto GetQuintetoTeam(clsEquipo team) => team.nEquipoPartido.nQuinteto;

    /// <inheritdoc cref="CPlayMatch.GetPendingPlayersToChange"/>
    public static List<clsJugador> GetPendingPlayersToChange(clsEquipo team) => Engine.GetPendingPlayersToChange(team);

    /// <inheritdoc cref="CPlayMatch.PlayerInFoulTrouble"/>
    public static clsJugador? GetPlayerInFoulTrouble() => Engine.PlayerInFoulTrouble;

    /// <summary>The lines told since the last call; null when there are none.</summary>
    public static COutputMatchWriter.TLine[]? GetPendingComments()
    {
        var pending = Engine.MATCH_WRITER.PendingLinesToRead;
        if (pending.Count == 0)
            return null;
        COutputMatchWriter.TLine[] lines = [.. pending];
        pending.Clear();
        return lines;
    }

    /// <inheritdoc cref="CPlayMatch.m_currentMatchTimeNoStops"/>
    public static float GetMatchTimeNoStops() => Engine.m_currentMatchTimeNoStops;

    /// <summary>An attack is played before it is told: this is a player's box score without what the lines to come will say.</summary>
    public static clsEstadistica GetToldEstadistica(clsJugador player, IEnumerable<COutputMatchWriter.TLine> untold)
    {
        var told = new clsEstadistica();
        told.Sumar(player.GetEstadistica());
        foreach (var entry in untold.SelectMany(line => line.statistics).Where(entry => entry.idPlayer == player.lID))
            CPlayMatch.TakeBack(told, entry);
        return told;
    }

    /// <summary>The five of a side by place, without the substitutions that the lines to come will tell.</summary>
    public static clsJugador?[] GetToldFive(clsEquipo team, IEnumerable<COutputMatchWriter.TLine> untold)
    {
        clsJugador?[] five = [.. GetQuintetoTeam(team).jugadores];
        foreach (var line in untold.Where(IsCommentChangePlayer).Reverse())
        {
            var (entered, left) = (Named(line, "$in_change_player"), Named(line, "$out_change_player"));
            if (entered is not null && Array.IndexOf(five, entered) is > 0 and var place)
                five[place] = left;
        }
        return five;

        clsJugador? Named(COutputMatchWriter.TLine line, string role) =>
            line.tokens.Find(token => token.name == role) is { } token ? team.GetJugador(token.longValue) : null;
    }

    public static bool IsCommentStat(COutputMatchWriter.TLine line) => line.statistics.Count > 0;

    /// <param name="bplayer">Only what is booked for him; null for anybody.</param>
    public static bool IsCommentStatType(IEnumerable<COutputMatchWriter.TStatistics> stats, TStatisticsType statType, clsJugador? bplayer) =>
        stats.Any(entry => entry.type == statType.ToString() && (bplayer is null || entry.idPlayer == bplayer.lID));

    /// <summary>Whose line it is: the side of the first player or team that it names, else that of its colour. Null for both.</summary>
    public static clsEquipo? GetTeamFromComment(COutputMatchWriter.TLine? line)
    {
        if (line is null || GetMatch() is not { } match)
            return null;
        foreach (var token in line.tokens)
            if (token is { useLongValue: true, type: "team_name" })
                return token.longValue == match.nEquipoLocal.lID ? match.nEquipoLocal : match.nEquipoVisitante;
            else if (token is { useLongValue: true, type: "player_name" or "player_position" })
                return TeamOf(match, token.longValue);
        return line.colorType.Length == 0 || line.colorType.Contains("general") ? null
            : IsCommentColorTypeLocal(line) ? match.nEquipoLocal
            : match.nEquipoVisitante;
    }

    private static clsEquipo TeamOf(clsPartido match, long id_bplayer) =>
        match.nEquipoLocal.GetJugador(id_bplayer) is not null ? match.nEquipoLocal : match.nEquipoVisitante;

    public static bool IsCommentColorTypeLocal(COutputMatchWriter.TLine line) => line.colorType.Contains("local");

    public static bool IsCommentLocal(COutputMatchWriter.TLine? line) => SideOf(line) is { } team && team == GetTeamLocal();

    public static bool IsCommentVisiting(COutputMatchWriter.TLine? line) => SideOf(line) is { } team && team == GetTeamVisiting();

    /// <summary>A foul or a block belongs to the side of who did it, whoever else the line names.</summary>
    private static clsEquipo? SideOf(COutputMatchWriter.TLine? line) =>
        line?.statistics.Find(entry => entry.type is nameof(TStatisticsType.done_fault) or nameof(TStatisticsType.done_block)) is { } entry
            && GetMatch() is { } match
            ? TeamOf(match, entry.idPlayer)
            : GetTeamFromComment(line);

    public static bool IsCommentThrowIn(COutputMatchWriter.TLine line) => line.throwInfo.type == EPointState.THROW_IN;

    public static bool IsCommentThrowOut(COutputMatchWriter.TLine line) => line.throwInfo.type == EPointState.THROW_OUT;

    public static bool IsCommentChangePlayer(COutputMatchWriter.TLine line) => line.colorType is "cambio_local" or "cambio_visitante";

    public static bool IsCommentDeadTime(COutputMatchWriter.TLine line) => line.colorType is "tiempo_muerto_local" or "tiempo_muerto_visitante";

    public static bool IsCommentQuarterEnd(COutputMatchWriter.TLine line) => !line.is_time_running && line.text.Contains("FIN_DE_CUARTO");

    /// <summary>The plays that a playbook can hold.</summary>
    public static List<CConfig.TConfigParameter> GetPlaybookAttacksByType(N_TACTICS_ATTACK_TYPE attack_type) =>
        SIMULATOR.CONFIG.getParametersByType(attack_type.ToString());

    public static CConfig.TConfigParameter? GetPlaybookAttackById(string id_attack) => SIMULATOR.CONFIG.getParameterByAttackId(id_attack);

    /// <summary>What a play of the playbook looks like on the court when it works; null without a script for it.</summary>
    public static CourtPlay? GetPlaybookCourtPlay(CConfig.TConfigParameter attack, N_BPLAYER_POSITION position, N_TACTICS_ATTACK_POSSESSION possession)
    {
        if (GetPlayMatchChapas() is not { } court)
            return null;
        // Several plays rest on the same decision: each shows another way in which it can end.
        int variant = SIMULATOR.CONFIG.getParametersByType(attack.type).FindAll(other => other.value == attack.value).IndexOf(attack);
        var tempo = (enTacticaOfensiva)THighlightRule.TPlaybookOption.GetValueFromPossessionType(possession);
        return CourtPlay.Of(SIMULATOR.Rules, court.Scripts, attack.value, Math.Max(0, variant), ConvertEnumPosition(position), tempo);
    }
}
