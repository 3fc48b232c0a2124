namespace Benchside.Simulator;

/// <summary>What all formulas of the match share.</summary>
internal static class Scales
{
    public static float Clamp01(float x) => x < 0 ? 0 : x > 1 ? 1 : x;

    /// <summary><paramref name="t"/> may leave 0 to 1, and the answer then leaves its ends.</summary>
    public static float Lerp(float lo, float hi, float t) => lo + t * (hi - lo);

    /// <summary>Where <paramref name="x"/> lies between the ends, from 0 to 1.</summary>
    public static float Rescale(float x, float lo, float hi) => (Math.Clamp(x, lo, hi) - lo) / (hi - lo);

    /// <summary>0.5 for equal values; 0 or 1 from a difference of 0.2 on.</summary>
    public static float Compare(float a, float b) => (Math.Clamp(a - b, -0.2f, 0.2f) + 0.2f) / 0.4f;
}

/// <summary>
/// A player in a place of his five. His ratings count as far as he fits that place and as the match's correction factor says;
/// energy isn't corrected, and morale only by the place.
/// </summary>
internal readonly ref struct InPlace
{
    public readonly clsJugador Player;
    private readonly float _factor, _efficiency;

    public InPlace(clsEquipo team, CEnums.enPosicion place, float correctionFactor)
    {
        Player = team.nEquipoPartido.nQuinteto.jugadores[(int)place]
            ?? throw new SimulatorException($"The rules ask for the player in place {(int)place}, and nobody is there");
        (_factor, _efficiency) = (correctionFactor, Player.Share(place));
    }

    public float Energy => Player.dEnergia / 100;

    public float Morale => _efficiency * Player.dMoral / 100;

    public float Rated(float rating) => Scales.Clamp01(_factor * _efficiency * rating / 100);
}

/// <summary>The rule files lead a match somewhere where it can't go on.</summary>
public sealed class SimulatorException(string message) : Exception(message);
