namespace Benchside.Engine;

/// <summary>Distances from the four edges of a box. A number stands for all four, a pair for across and down.</summary>
public readonly record struct Edges(float Left, float Top, float Right, float Bottom)
{
    public float Across => Left + Right;

    public float Down => Top + Bottom;

    public static implicit operator Edges(float all) => new(all, all, all, all);

    public static implicit operator Edges((float Across, float Down) e) => new(e.Across, e.Down, e.Across, e.Down);

    public static implicit operator Edges((float Left, float Top, float Right, float Bottom) e) => new(e.Left, e.Top, e.Right, e.Bottom);
}

/// <summary>Where something lies in the room it is given, along one direction.</summary>
public enum Align { Start, Centre, End, Stretch }
