using System.Collections;

namespace Benchside.Simulator;

/// <summary>The box scores of one match, in the order in which they were begun: the earlier one wins equal ratings.</summary>
public sealed class clsEstadisticas : IReadOnlyCollection<clsEstadistica>
{
    private readonly List<clsEstadistica> nCol = [];

    public int Count => nCol.Count;

    public clsEstadistica Insert(clsJugador Jugador, clsPartido? Partido, clsEquipo? Equipo)
    {
        var line = new clsEstadistica(Partido, Equipo, Jugador) { lID = nCol.Count };
        nCol.Add(line);
        return line;
    }

    public List<clsEstadistica>.Enumerator GetEnumerator() => nCol.GetEnumerator();

    IEnumerator<clsEstadistica> IEnumerable<clsEstadistica>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
