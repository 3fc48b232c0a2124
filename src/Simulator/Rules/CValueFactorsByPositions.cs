/*
 * Keeps a six by six table of factors, looked up by own place and place played. XmlParseString
 * fills it in file order: an element for the own place picks the row, and those after it fill that
 * row's columns. Pairs that the file leaves out stay 0.
 */
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>What a player is worth in another place than his own, from 0 to 1: "value_factors_by_positions.xml".</summary>
public sealed class CValueFactorsByPositions
{
    private readonly float[,] m_valueFactorsByPositions = new float[6, 6];

    /// <param name="own">The place that suits him.</param>
    /// <param name="played">The place he plays in.</param>
    public float this[enPosicion own, enPosicion played] => m_valueFactorsByPositions[(int)own, (int)played];

    internal void XmlParseString(string st, List<string> faults)
    {
        // Declared outside the callback, so that the chosen row lasts from one element to the
        // next.
        var own = enPosicion.enPosFallo;
        RuleFile.Read(SimulatorFiles.ValueFactors, st, faults, file =>
        {
            switch (file.Element)
            {
                case "value_factors_by_positions":
                    return true;
                case "real_player_position":
                    own = Place(file);
                    return true;
                case "current_player_position":
                    float factor = file.getFloat("factor_value", -1);
                    // A missing factor reads as -1 and fails here; the negated test also catches
                    // NaN.
                    if (!(factor is >= 0 and <= 1))
                        file.Fault("'factor_value' lies from 0 to 1");
                    // An unknown place gives index 0, which still lies within the table.
                    m_valueFactorsByPositions[(int)own, (int)Place(file)] = factor;
                    return true;
                default:
                    return false;
            }
        });
    }

    private static enPosicion Place(RuleFile file)
    {
        var place = PlaceWords.Read(file.getString("position"));
        if (place == enPosicion.enPosFallo)
            file.Fault("position must be 'base', 'escolta', 'alero', 'ala_pivot' or 'pivot'");
        return place;
    }
}
