namespace Benchside.Shell;

/// <summary>A club's colours, put in order so that things painted in them can be told apart.</summary>
public readonly record struct Kit(Colour Main, Colour Second, Colour Away, Colour Text)
{
    public static readonly Kit None = new("#3a4763", "#55658a", "#7f90ac", "#e8edf7");

    public static Kit Of(CTEAM? team)
    {
        if (team is null)
            return None;
        var main = Read(team.team_color_1, None.Main);
        var second = Read(team.team_color_2, None.Second);
        // Two colours that are nearly the same make no sign: white or a dark tone steps in.
        if (Distance(main, second) < 0.2f)
            second = main.Brightness > 0.5f ? Dark : Light;
        return new(main, second, Read(team.team_color_second_shirt, Light), Read(team.team_color_shirt_text, OnTop(main)));
    }

    public static readonly Colour Light = "#f6f4ee", Dark = "#161a24";

    public static Colour Read(string? hex, Colour missing) => Colour.TryParse(hex, out var colour) ? colour : missing;

    public static float Distance(Colour a, Colour b)
    {
        float red = a.Red - b.Red, green = a.Green - b.Green, blue = a.Blue - b.Blue;
        return MathF.Sqrt(red * red * 0.3f + green * green * 0.5f + blue * blue * 0.2f) / 255;
    }

    /// <summary>What can be read on a colour: the other one if it can, else white or dark.</summary>
    public static Colour OnTop(Colour ground, Colour? wanted = null) =>
        wanted is { } colour && Distance(ground, colour) > 0.3f && Math.Abs(ground.Brightness - colour.Brightness) > 0.28f ? colour
            : ground.Brightness > 0.6f ? Dark : Light;
}
