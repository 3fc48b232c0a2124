namespace Benchside.Simulator;

/// <summary>How keys and rule files call the five places.</summary>
internal static class PlaceWords
{
    private static readonly string[] Words = ["", "base", "escolta", "alero", "ala_pivot", "pivot"];

    public static string Of(CEnums.enPosicion place) => Words[(int)place];

    /// <summary>0 for any other word.</summary>
    public static CEnums.enPosicion Read(string word) => (CEnums.enPosicion)Math.Max(0, Array.IndexOf(Words, word));
}
