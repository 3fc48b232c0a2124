using SkiaSharp;

namespace Benchside.Screens;

/// <summary>Lets the player point at a colour, or type it.</summary>
public sealed class UIEditor_Teams_Color_Picker_Popup : VarnoBehaviour
{
    private Colour color;
    private Action<Colour>? OnColorSelected;

    public required ColourField Transform_ColorPanel { get; init; }

    public required Panel Image_Preview { get; init; }

    /// <summary>Six digits, as painters of pages write them.</summary>
    public required TextField Input_Color_Hexa { get; init; }

    public required Button Button_Confirmation { get; init; }

    public required Button Button_Close { get; init; }

    /// <summary>RRGGBB.</summary>
    public static string Hexa(Colour color)
    {
        SKColor colour = color;
        return $"{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}";
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Transform_ColorPanel.Picked += picked => Show(picked, isTyped: false);
        Input_Color_Hexa.MaxLength = 6;
        Input_Color_Hexa.Accepts = char.IsAsciiHexDigit;
        Input_Color_Hexa.Changed += OnInput_ChangeColor;
        Button_Confirmation.Clicked += OnConfirm;
        Button_Close.Clicked += Close;
    }

    public void Open(Colour before, Action<Colour> onSelected)
    {
        OnColorSelected = onSelected;
        Show(before, isTyped: false);
        Object.Active = true;
        Module_Popups.ScreenPopup_Show(Object);
    }

    public void Close() => Module_Popups.ScreenPopup_Hide(Object);

    private void OnConfirm()
    {
        OnColorSelected?.Invoke(color);
        Close();
    }

    private void OnInput_ChangeColor(string text)
    {
        if (text.Length == 6 && SKColor.TryParse(text, out _))
            Show(Colour.Parse(text), isTyped: true);
    }

    private void Show(Colour chosen, bool isTyped)
    {
        color = chosen;
        (Image_Preview.Fill, Image_Preview.FillBelow) = (chosen, chosen);
        if (!isTyped)
            Input_Color_Hexa.SetQuietly(Hexa(chosen));
    }
}

/// <summary>All colours side by side: the hues from left to right, light above and dark below, and greys at the left edge.</summary>
public sealed class ColourField : Component, IPointerPress, IPointerDrag
{
    private const float Greys = 0.06f;
    private const int Columns = 200, Rows = 120;

    private static Picture? _picture;

    static ColourField() => Statics.OnReset(() => _picture = null);

    public event Action<Colour>? Picked;

    bool IPointerDrag.DragsAtOnce => true;

    public static Picture Picture => _picture ??= Paint();

    /// <param name="x">0 to 1 from the left.</param>
    /// <param name="y">0 to 1 from the top.</param>
    public static Colour At(float x, float y)
    {
        (x, y) = (Math.Clamp(x, 0, 1), Math.Clamp(y, 0, 1));
        return x < Greys ? Colour.FromHsv(0, 0, 1 - y) : Colour.FromHsv((x - Greys) / (1 - Greys) * 0.999f, Math.Min(1, y * 2), Math.Min(1, 2 - y * 2));
    }

    void IPointerPress.OnPointerDown(Pointer pointer) => Pick(pointer);

    void IPointerDrag.OnDrag(Pointer pointer) => Pick(pointer);

    private void Pick(Pointer pointer)
    {
        var point = pointer.In(Object);
        Picked?.Invoke(At(point.X / Object.Width, point.Y / Object.Height));
    }

    private static Bitmap Paint()
    {
        using var pixels = new SKBitmap(Columns, Rows);
        for (int x = 0; x < Columns; x++)
            for (int y = 0; y < Rows; y++)
                pixels.SetPixel(x, y, At(x / (Columns - 1f), y / (Rows - 1f)));
        return Engine.Picture.Of(SKImage.FromBitmap(pixels));
    }
}
