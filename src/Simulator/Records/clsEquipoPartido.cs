using static Benchside.Simulator.CEnums.enPosicion;

namespace Benchside.Simulator;

/// <summary>A side on the court: its five, who marks whom, for whom it plays and against whom it defends.</summary>
public sealed class clsEquipoPartido(clsEquipo nEquipo)
{
    public readonly clsEquipo nEquipo = nEquipo;

    public clsQuinteto nQuinteto = new();

    /// <summary>The id of the player the side plays for; 0 for nobody.</summary>
    public long nJugarPara;

    /// <summary>The rival's place that the player in each own place marks.</summary>
    public CEnums.enPosicion nMarcaBase, nMarcaEscolta, nMarcaAlero, nMarcaAlaPivot, nMarcaPivot;

    /// <summary>The rival's place that gets special defence; 0 for none.</summary>
    public CEnums.enPosicion nQuienDefienden;

    public int nPorcentajeQuienDefienden = 20;

    public clsJugador? GetJugarPara() => nJugarPara == 0 ? null : nEquipo.GetJugador(nJugarPara);

    /// <summary>His place in the five; 0 without such a player, or while he sits on the bench.</summary>
    public CEnums.enPosicion GetJugarPara_Probabilities() => nJugarPara == 0 ? enPosFallo : nQuinteto.EstaJugador(GetJugarPara());

    public void SetMarcaBase(CEnums.enPosicion rival) => SetMarcaPosicion(enPosBase, rival);

    public void SetMarcaEscolta(CEnums.enPosicion rival) => SetMarcaPosicion(enPosEscolta, rival);

    public void SetMarcaAlero(CEnums.enPosicion rival) => SetMarcaPosicion(enPosAlero, rival);

    public void SetMarcaAlaPivot(CEnums.enPosicion rival) => SetMarcaPosicion(enPosAlaPivot, rival);

    public void SetMarcaPivot(CEnums.enPosicion rival) => SetMarcaPosicion(enPosPivot, rival);

    /// <summary>Whom the player in that place marks; 0 outside the five places.</summary>
    public CEnums.enPosicion GetMarcaPosicion(CEnums.enPosicion own) => own switch
    {
        enPosBase => nMarcaBase,
        enPosEscolta => nMarcaEscolta,
        enPosAlero => nMarcaAlero,
        enPosAlaPivot => nMarcaAlaPivot,
        enPosPivot => nMarcaPivot,
        _ => enPosFallo,
    };

    /// <param name="own">Outside the five places nothing changes.</param>
    /// <param name="rival">0 for the rival in the same place.</param>
    public void SetMarcaPosicion(CEnums.enPosicion own, CEnums.enPosicion rival)
    {
        if (rival == enPosFallo)
            rival = own;
        switch (own)
        {
            case enPosBase: nMarcaBase = rival; break;
            case enPosEscolta: nMarcaEscolta = rival; break;
            case enPosAlero: nMarcaAlero = rival; break;
            case enPosAlaPivot: nMarcaAlaPivot = rival; break;
            case enPosPivot: nMarcaPivot = rival; break;
        }
    }

    /// <summary>The first place whose player marks that rival; 0 when nobody does.</summary>
    public CEnums.enPosicion GetMarcadoPosicion(CEnums.enPosicion rival)
    {
        for (var own = enPosBase; own <= enPosPivot; own++)
            if (GetMarcaPosicion(own) == rival)
                return own;
        return enPosFallo;
    }

    /// <summary>Who marked that rival takes over the one left free.</summary>
    public void CambiarMarcaje(CEnums.enPosicion own, CEnums.enPosicion rival)
    {
        var previous = GetMarcaPosicion(own);
        var other = GetMarcadoPosicion(rival);
        SetMarcaPosicion(own, rival);
        SetMarcaPosicion(other, previous);
    }

    public CEnums.enPosicion EstaJugador(clsJugador? player) => nQuinteto.EstaJugador(player);

    public void NuevoJugador(CEnums.enPosicion position, clsJugador? player) => nQuinteto.NuevoJugador(position, player);

    public clsJugador? GetMasAlto() => Best(player => player.iAltura);

    public clsJugador? GetMejorTirosLibres() => Best(player => player.dTiros1);

    /// <summary>The earlier place wins equal values; null for an empty court.</summary>
    private clsJugador? Best(Func<clsJugador, float> value)
    {
        clsJugador? best = null;
        foreach (var player in nQuinteto.jugadores)
            if (player is not null && (best is null || value(player) > value(best)))
                best = player;
        return best;
    }
}
