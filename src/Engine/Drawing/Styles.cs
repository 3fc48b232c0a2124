namespace Benchside.Engine;

public enum Weight { Regular, Medium, SemiBold, Bold }

/// <summary>How letters look. Sizes are in units of the design grid.</summary>
/// <param name="Spacing">Extra room after each letter.</param>
/// <param name="LineHeight">Distance of two lines, in sizes.</param>
public sealed record TextStyle(float Size, Weight Weight = Weight.Regular, float Spacing = 0, float LineHeight = 1.4f)
{
    /// <summary>Clear = the ink of the box around it.</summary>
    public Colour Colour { get; init; }

    public bool IsUpperCase { get; init; }
}

/// <summary>How a box looks. What lies inside takes its <see cref="Ink"/>.</summary>
public sealed record BoxStyle
{
    public Colour Fill { get; init; }

    /// <summary>The lower end of a gradient that begins with <see cref="Fill"/>; clear = one colour.</summary>
    public Colour FillBelow { get; init; }

    public Colour Border { get; init; }

    /// <summary>A light that falls in from the upper right; clear = none.</summary>
    public Colour Glow { get; init; }

    public float Radius { get; init; }

    /// <summary>A short bar at the left edge that marks what is chosen; clear = none.</summary>
    public Colour Edge { get; init; }

    /// <summary>A line along the foot, as below the open one of several tabs; clear = none.</summary>
    public Colour Underline { get; init; }

    /// <summary>Colour of the texts and icons inside that have none of their own; clear = unchanged.</summary>
    public Colour Ink { get; init; }

    /// <summary>How far a soft shadow reaches; 0 for none.</summary>
    public float Shadow { get; init; }

    public Edges Padding { get; init; }

    public float Gap { get; init; }

    /// <summary>0 = as high as what lies inside.</summary>
    public float Height { get; init; }

    /// <summary>The text style of a label inside.</summary>
    public string Text { get; init; } = "text";

    // Looks of its states; null = as usual.
    public BoxStyle? Hover { get; init; }

    public BoxStyle? Pressed { get; init; }

    /// <summary>A toggle that is on, a row that is chosen.</summary>
    public BoxStyle? On { get; init; }

    public BoxStyle? Disabled { get; init; }
}
