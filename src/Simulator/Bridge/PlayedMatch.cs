namespace Benchside.Simulator;

/// <summary>What is written of a match that was played. Making it touches no table, so that any thread may.</summary>
public sealed class PlayedMatch
{
    internal PlayedMatch(CMatch match, clsPartido played, bool isJunior)
    {
        (Match, IsJunior) = (match, isJunior);
        (PointsA, PointsB) = ((short)played.GetPuntosLocal(), (short)played.GetPuntosVisitante());
        BoxScores = [.. played.nEquipoLocal.GetJugadores_List().Concat(played.nEquipoVisitante.GetJugadores_List()).Select(BoxScore)];
    }

    public CMatch Match { get; }

    public bool IsJunior { get; }

    public short PointsA { get; }

    public short PointsB { get; }

    /// <summary>A row, in no table yet, for everybody who was called up.</summary>
    public IReadOnlyList<CStats_match_bplayer> BoxScores { get; }

    private CStats_match_bplayer BoxScore(clsJugador player)
    {
        var line = player.GetEstadistica();
        return new()
        {
            id_match = Match.id,
            junior = IsJunior,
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
}
