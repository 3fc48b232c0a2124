/*
 * Keeps the raw counts of one box score and works out points, rebounds, misses and the rating from
 * them at each call, so no derived value can fall out of step. The counts go up through the Sumar
 * methods while the match runs. A line made for a player carries links to him, his side and the
 * match; one without links serves as an adding machine that Sumar fills line by line. Limpiar sets
 * the counts back but leaves the links.
 */
namespace Benchside.Simulator;

/// <summary>One player's box score in one match. An empty one adds up a side's totals.</summary>
public sealed class clsEstadistica
{
    public clsJugador? nJugador;
    public clsPartido? nPartido;
    public clsEquipo? nEquipo;

    /// <summary>The line's number within its match.</summary>
    public long lID;

    public float dMinutos;

    /// <summary>Attempts include the shots that went in.</summary>
    public int iIntentos2, iCanastas2, iIntentos3, iCanastas3, iIntentos1, iCanastas1;
    /// <summary>
    /// Fouls drawn raise the rating only; GetPersonales adds up the two kinds he commits himself.
    /// </summary>
    public int iRebotesDefensivos, iRebotesOfensivos, iAsistencias, iRecuperaciones, iPerdidas, iTapones, iTaponesRecibidos;
    public int iFaltasDefensivas, iFaltasOfensivas, iFaltasRecibidas;

    public clsEstadistica() { }

    /// <summary>
    /// Making a line doesn't enter it in the match: clsEstadisticas.Insert does that and sets lID,
    /// counting from 0.
    /// </summary>
    public clsEstadistica(clsPartido? part, clsEquipo? eq, clsJugador jug) => (nPartido, nEquipo, nJugador) = (part, eq, jug);

    /// <summary>
    /// The adders check nothing and touch one count each. A shot that goes in needs two calls, one
    /// for the attempt and one for the basket.
    /// </summary>
    public void SumarMinutos(float n) => dMinutos += n;
    public void SumarIntentos2(int n) => iIntentos2 += n;
    public void SumarCanastas2(int n) => iCanastas2 += n;
    public void SumarIntentos3(int n) => iIntentos3 += n;
    public void SumarCanastas3(int n) => iCanastas3 += n;
    public void SumarIntentos1(int n) => iIntentos1 += n;
    public void SumarCanastas1(int n) => iCanastas1 += n;
    public void SumarRebotesDefensivos(int n) => iRebotesDefensivos += n;
    public void SumarRebotesOfensivos(int n) => iRebotesOfensivos += n;
    public void SumarAsistencias(int n) => iAsistencias += n;
    public void SumarRecuperaciones(int n) => iRecuperaciones += n;
    public void SumarPerdidas(int n) => iPerdidas += n;
    public void SumarTapones(int n) => iTapones += n;
    public void SumarTaponesRecibidos(int n) => iTaponesRecibidos += n;
    public void SumarFaltasDefensivas(int n) => iFaltasDefensivas += n;
    public void SumarFaltasOfensivas(int n) => iFaltasOfensivas += n;
    public void SumarFaltasRecibidas(int n) => iFaltasRecibidas += n;

    /// <summary>Adds all that the other one holds.</summary>
    public void Sumar(clsEstadistica line)
    {
        // Links and lID stay as they are. A new count must be added both here and in Limpiar, or
        // totals and annulled matches will miss it.
        SumarMinutos(line.dMinutos);
        SumarIntentos2(line.iIntentos2);
        SumarCanastas2(line.iCanastas2);
        SumarIntentos3(line.iIntentos3);
        SumarCanastas3(line.iCanastas3);
        SumarIntentos1(line.iIntentos1);
        SumarCanastas1(line.iCanastas1);
        SumarRebotesDefensivos(line.iRebotesDefensivos);
        SumarRebotesOfensivos(line.iRebotesOfensivos);
        SumarAsistencias(line.iAsistencias);
        SumarRecuperaciones(line.iRecuperaciones);
        SumarPerdidas(line.iPerdidas);
        SumarTapones(line.iTapones);
        SumarTaponesRecibidos(line.iTaponesRecibidos);
        SumarFaltasDefensivas(line.iFaltasDefensivas);
        SumarFaltasOfensivas(line.iFaltasOfensivas);
        SumarFaltasRecibidas(line.iFaltasRecibidas);
    }

    /// <summary>
    /// With 3 free throws, 4 twos and 2 threes this gives 3 + 8 + 6 = 17.
    /// </summary>
    public int GetPuntos() => iCanastas1 + 2 * iCanastas2 + 3 * iCanastas3;

    public int GetRebotes() => iRebotesDefensivos + iRebotesOfensivos;

    /// <summary>The fouls that count towards being sent off.</summary>
    public int GetPersonales() => iFaltasDefensivas + iFaltasOfensivas;

    /// <summary>
    /// Each miss costs one point of rating: 5 of 8 twos bring 10 points less 3 misses, so 7.
    /// </summary>
    public int GetTirosFallados() => GetTiros1Fallados() + GetTiros2Fallados() + GetTiros3Fallados();

    /// <summary>
    /// Goes below 0, and so lifts the rating, if a basket is counted without its attempt.
    /// </summary>
    public int GetTiros1Fallados() => iIntentos1 - iCanastas1;

    public int GetTiros2Fallados() => iIntentos2 - iCanastas2;

    public int GetTiros3Fallados() => iIntentos3 - iCanastas3;

    /// <summary>The performance index rating.</summary>
    public int GetValoracion() =>
        GetPuntos() + GetRebotes() + iAsistencias + iRecuperaciones + iTapones + iFaltasRecibidas
        - GetTirosFallados() - iPerdidas - iTaponesRecibidos - GetPersonales();

    /// <summary>As if the player had never been on court.</summary>
    public void Limpiar()
    {
        // The object itself lives on, so the player and the match's collection still share the
        // same line afterwards.
        dMinutos = 0;
        iIntentos2 = iCanastas2 = iIntentos3 = iCanastas3 = iIntentos1 = iCanastas1 = 0;
        iRebotesDefensivos = iRebotesOfensivos = iAsistencias = iRecuperaciones = iPerdidas = iTapones = iTaponesRecibidos = 0;
        iFaltasDefensivas = iFaltasOfensivas = iFaltasRecibidas = 0;
    }
}
