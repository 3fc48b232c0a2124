/*
 * Keeps the five players on court in one array indexed by place, which the lookups, the changes
 * and the averages share. Averages are worked out afresh on every call, so a new or swapped player
 * counts at once without any further step.
 */
namespace Benchside.Simulator;

/// <summary>The five on court.</summary>
public sealed class clsQuinteto
{
    /// <summary>By place, 1 to 5; entry 0 stays empty.</summary>
    public readonly clsJugador?[] jugadores = new clsJugador?[6];

    public clsJugador? GetBase() => jugadores[1];

    public clsJugador? GetEscolta() => jugadores[2];

    public clsJugador? GetAlero() => jugadores[3];

    public clsJugador? GetAlaPivot() => jugadores[4];

    public clsJugador? GetPivot() => jugadores[5];

    /// <summary>The place in which he plays; 0 on the bench.</summary>
    public CEnums.enPosicion EstaJugador(clsJugador? player)
    {
        // Null is ruled out first, because it would match an empty place.
        var five = jugadores;
        if (player is not null)
            for (int place = 1; place < five.Length; place++)
                if (five[place] == player)
                    return (CEnums.enPosicion)place;
        return CEnums.enPosicion.enPosFallo;
    }

    public void NuevoJugador(CEnums.enPosicion position, clsJugador? player) => jugadores[(int)position] = player;

    /// <summary>
    /// The right side is read in full before either place is written, so neither player is lost.
    /// </summary>
    public void SwitchJugadoresEnCampo(CEnums.enPosicion pos1, CEnums.enPosicion pos2) =>
        (jugadores[(int)pos1], jugadores[(int)pos2]) = (jugadores[(int)pos2], jugadores[(int)pos1]);

    // An empty place counts as nothing in every average.

    public float GetMedia()
    {
        // Each player is rated for the place he stands in, so a swap can change this mean, unlike
        // those from Mean.
        float sum = 0;
        for (int place = 1; place < jugadores.Length; place++)
            sum += jugadores[place]?.GetMediaPosicion((CEnums.enPosicion)place) ?? 0;
        return sum / 5;
    }

    public float GetMediaMarcaje() => Mean(player => player.dMarcaje);

    public float GetMediaLucha() => Mean(player => player.dLucha);

    public float GetMediaEnergia() => Mean(player => player.dEnergia);

    public float GetMediaMoral() => Mean(player => player.dMoral);

    public float GetMediaRebotes() => Mean(player => player.dRebotes);

    public float GetMediaDriblingInscritos() => Mean(player => player.dDribling);

    public float GetMediaRecuperacionesInscritos() => Mean(player => player.dRecuperaciones);

    private float Mean(Func<clsJugador, float> value)
    {
        float sum = 0;
        for (int place = 1; place < jugadores.Length; place++)
            if (jugadores[place] is { } player)
                sum += value(player);
        // The divisor stays 5 despite gaps: four players at 80 and an empty place give 320 / 5 =
        // 64.
        return sum / 5;
    }
}
