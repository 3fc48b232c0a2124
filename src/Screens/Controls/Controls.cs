using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>Templates of the controls that many screens use.</summary>
public static class Controls
{
    /// <summary>A number with an arrow on each side.</summary>
    public static UIPart_NumberSelector Number(float width = 220)
    {
        var field = Field().Grow();
        field.Align = Align.Centre;
        var (previous, next) = (Arrow("minus"), Arrow("plus"));
        return new UIPart_NumberSelector { Button_Previous = previous, Button_Next = next, Input_Number = field }.On(Row(6, previous, field, next).Size(width));
    }

    /// <summary>A value from 0 to 100 as a bar, and its number after it.</summary>
    public static UIPart_Slider Value()
    {
        var (bar, number) = (Bar(), Text(style: "name").Aligned(Align.End).Size(30));
        return new UIPart_Slider { Slider_bPlayerAverage = bar, Text_bPlayerAverage = number }.On(Row(12, bar.Grow(), number));
    }

    private static UIPart_NumberSelector_Arrow Arrow(string icon) =>
        new UIPart_NumberSelector_Arrow().On(Box("button", Flow.Stack, Icon(icon, 16).Centred()).Pad(0).Size(42, 42));
}
