/*
 * Joins two sides into a match and answers for score, totals, winner and best player by adding up
 * box scores at each call; no score is stored. Side totals walk the side's players and begin a box
 * score for anyone who has none, so merely asking can lengthen nEstadisticas. The lead and the
 * best ratings walk nEstadisticas itself and add nothing. AnularPartido rewrites the box scores,
 * and the other answers follow from that.
 */
namespace Benchside.Simulator;

/// <summary>The match: two sides and their box scores.</summary>
public sealed class clsPartido
{
    /// <summary>The id of the fixture.</summary>
    public long lID;

    public readonly clsEquipo nEquipoLocal, nEquipoVisitante;
    public readonly clsEstadisticas nEstadisticas = [];

    public clsPartido(long id, clsEquipo local, clsEquipo visiting)
    {
        (lID, nEquipoLocal, nEquipoVisitante) = (id, local, visiting);
        // Needed before anybody asks for a box score: a player whose side has no match gets a line
        // outside nEstadisticas and keeps it.
        local.nPartido = visiting.nPartido = this;
    }

    /// <summary>
    /// The totals up to GetPerdidasVisitante all go through Sum, so none may be called inside a
    /// loop over nEstadisticas: a line begun there would break the enumeration.
    /// </summary>
    public int GetPuntosLocal() => Sum(nEquipoLocal, line => line.GetPuntos());
    public int GetPuntosVisitante() => Sum(nEquipoVisitante, line => line.GetPuntos());
    public int GetRebotesLocal() => Sum(nEquipoLocal, line => line.GetRebotes());
    public int GetRebotesVisitante() => Sum(nEquipoVisitante, line => line.GetRebotes());
    public int GetIntentos1Local() => Sum(nEquipoLocal, line => line.iIntentos1);
    public int GetIntentos1Visitante() => Sum(nEquipoVisitante, line => line.iIntentos1);
    public int GetIntentos2Local() => Sum(nEquipoLocal, line => line.iIntentos2);
    public int GetIntentos2Visitante() => Sum(nEquipoVisitante, line => line.iIntentos2);
    public int GetIntentos3Local() => Sum(nEquipoLocal, line => line.iIntentos3);
    public int GetIntentos3Visitante() => Sum(nEquipoVisitante, line => line.iIntentos3);
    public int GetCanastas1Local() => Sum(nEquipoLocal, line => line.iCanastas1);
    public int GetCanastas1Visitante() => Sum(nEquipoVisitante, line => line.iCanastas1);
    public int GetCanastas2Local() => Sum(nEquipoLocal, line => line.iCanastas2);
    public int GetCanastas2Visitante() => Sum(nEquipoVisitante, line => line.iCanastas2);
    public int GetCanastas3Local() => Sum(nEquipoLocal, line => line.iCanastas3);
    public int GetCanastas3Visitante() => Sum(nEquipoVisitante, line => line.iCanastas3);
    public int GetAsistenciasLocal() => Sum(nEquipoLocal, line => line.iAsistencias);
    public int GetAsistenciasVisitante() => Sum(nEquipoVisitante, line => line.iAsistencias);
    public int GetTaponesLocal() => Sum(nEquipoLocal, line => line.iTapones);
    public int GetTaponesVisitante() => Sum(nEquipoVisitante, line => line.iTapones);
    public int GetFaltasLocal() => Sum(nEquipoLocal, line => line.GetPersonales());
    public int GetFaltasVisitante() => Sum(nEquipoVisitante, line => line.GetPersonales());
    public int GetValoracionLocal() => Sum(nEquipoLocal, line => line.GetValoracion());
    public int GetValoracionVisitante() => Sum(nEquipoVisitante, line => line.GetValoracion());
    public int GetRecuperacionesLocal() => Sum(nEquipoLocal, line => line.iRecuperaciones);
    public int GetRecuperacionesVisitante() => Sum(nEquipoVisitante, line => line.iRecuperaciones);
    public int GetPerdidasLocal() => Sum(nEquipoLocal, line => line.iPerdidas);
    public int GetPerdidasVisitante() => Sum(nEquipoVisitante, line => line.iPerdidas);
    /// <summary>
    /// Minutes are fractions, which the whole-number Sum can't add; box scores are begun here just
    /// the same.
    /// </summary>
    public float GetMinutosLocal() => nEquipoLocal.GetJugadores_List().Sum(player => player.GetEstadistica().dMinutos);
    public float GetMinutosVisitante() => nEquipoVisitante.GetJugadores_List().Sum(player => player.GetEstadistica().dMinutos);

    private static int Sum(clsEquipo team, Func<clsEstadistica, int> value)
    {
        int sum = 0;
        // Goes by the side's present players, so the line of a player replaced under the same id
        // no longer counts here, though it stays in nEstadisticas.
        foreach (var player in team.GetJugadores_List())
            sum += value(player.GetEstadistica());
        return sum;
    }

    /// <summary>0 for a side that doesn't play here.</summary>
    public int GetPuntosEquipo(clsEquipo team) =>
        team == nEquipoLocal ? GetPuntosLocal() : team == nEquipoVisitante ? GetPuntosVisitante() : 0;

    /// <summary>By how many points a side leads; below 0 it is behind.</summary>
    public int GetLead(clsEquipo team)
    {
        // One pass serves both sides: at 80 to 75 the first gets 5 and the other -5. Every line
        // not of the given side is subtracted, so a side from elsewhere would get minus all
        // points.
        int lead = 0;
        foreach (var line in nEstadisticas)
            lead += line.nEquipo == team ? line.GetPuntos() : -line.GetPuntos();
        return lead;
    }

    /// <summary>True also when it stands level: of a match annulled without a basket the home side is the winner.</summary>
    public bool GanaLocal()
    {
        int local = GetPuntosLocal(), visiting = GetPuntosVisitante();
        // The count is read after both totals, which have by then begun a line for each player
        // called up. At 0 to 0 it is therefore above 0 as soon as either side has a player.
        return local > visiting || (local == visiting && nEstadisticas.Count > 0);
    }

    /// <summary>
    /// Strictly more, since a level score goes to the home side; the two never win together.
    /// </summary>
    public bool GanaVisitante() => GetPuntosVisitante() > GetPuntosLocal();

    /// <summary>Null before anybody has a box score.</summary>
    public clsEquipo? GetGanador() =>
        nEstadisticas.Count == 0 ? null : GanaLocal() ? nEquipoLocal : GanaVisitante() ? nEquipoVisitante : null;

    public clsEstadistica? GetMejorValoradoLocal() => Best(nEquipoLocal);

    public clsEstadistica? GetMejorValoradoVisitante() => Best(nEquipoVisitante);

    public clsEstadistica? GetMejorValorado() => Best(null);

    private clsEstadistica? Best(clsEquipo? team)
    {
        // Starts from null and not from a rating of 0, because ratings can be negative: of -5 and
        // -3 the line with -3 wins. Stays null when no line fits.
        clsEstadistica? best = null;
        foreach (var line in nEstadisticas)
            if ((team is null || line.nEquipo == team) && (best is null || line.GetValoracion() > best.GetValoracion()))
                best = line;
        return best;
    }

    /// <summary>Nothing that was played counts: the winner gets the given number of free throws, shared out, and the rival none.</summary>
    public void AnularPartido(clsEquipo winner, int baskets)
    {
        // Must come before the sharing out, which would otherwise be wiped too. Lines are emptied
        // and not removed, as the players still hold them.
        foreach (var line in nEstadisticas)
            line.Limpiar();
        var players = winner.GetJugadores_List();
        for (int i = 0; i < players.Count; i++)
        {
            // The remainder goes one each to the first players by id. For 20 baskets and 12
            // players, 20 / 12 is 1 and 8 are left: eight players get 2 and four get 1, again 20.
            // Without players the loop doesn't run, so nothing is divided by 0.
            int share = baskets / players.Count + (i < baskets % players.Count ? 1 : 0);
            players[i].GetEstadistica().SumarCanastas1(share);
            // As many attempts as baskets, so that no misses arise and each player's rating equals
            // his share.
            players[i].GetEstadistica().SumarIntentos1(share);
        }
    }
}
