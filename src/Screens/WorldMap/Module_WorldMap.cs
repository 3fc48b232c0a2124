using System.Numerics;
using SkiaSharp;
using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>
/// A globe on which the player chooses a country with a click. It tells everybody whom he clicked on; what is then shown
/// as chosen is up to the page, with <see cref="SelectCountry"/>.
/// </summary>
public sealed class Module_WorldMap : VarnoBehaviour, IFrame, IPointerMove, IPointerClick, IPointerDrag, IPointerWheel, ICursor
{
    /// <summary>Movement of the pointer up to which a press is a click.</summary>
    private const float ClickReach = 10;

    private const float WheelStep = 0.1f;

    private readonly WorldMap_ViewController controller = new();
    private readonly Dictionary<long, WorldMap_CountryInfo> countries = [];
    private CCOUNTRY? selectedCountry, pointedCountry;
    private HashSet<long>? availableCountries;
    private bool interactable = true, isPlaced;

    /// <summary>The player clicked on a country that can't be chosen now.</summary>
    public event Action? Refused;

    public required View3D View { get; init; }

    public required WorldMap_Labels Labels { get; init; }

    /// <summary>A globe that fills the room that it gets.</summary>
    public static Module_WorldMap Make()
    {
        var view = new View3D { Scene = new() { Background = "card", Ambient = new(0.62f), SunStrength = 0.5f } };
        var labels = new WorldMap_Labels();
        var place = new SceneObject("globe") { Flow = Flow.Stack };
        place.Add(view);
        place.Add(new SceneObject("names").Add(labels).Object);
        return new Module_WorldMap { View = view, Labels = labels }.On(place);
    }

    public IEnumerable<WorldMap_CountryInfo> CountriesArray => countries.Values;

    internal Camera3D Camera => controller.Camera;

    internal bool IsNamed(WorldMap_CountryInfo country) => country.Country == selectedCountry || country.Country == pointedCountry
        || (IsAvailable(country.Country) && country.IsLabelled(controller.FieldOfView));

    /// <summary>Where names would lie on each other, the more important one is shown.</summary>
    internal int ImportanceOf(WorldMap_CountryInfo country) =>
        country.Land.Tiles + (country.Country == selectedCountry || country.Country == pointedCountry ? WorldMap_Labels.MostTiles : 0);

    protected override void OnEnabled() => Load();

    /// <summary>Only when it is shown: many a panel with a map is never opened.</summary>
    private void Load()
    {
        if (Labels.Map is not null)
            return;
        Labels.Map = this;
        var scene = View.Scene;
        scene.Add(new Solid(Mesh.Ball(WorldGlobe.Radius, "#16233c", 72)));
        var byIso = DAO_COUNTRY.Fill().Where(country => !string.IsNullOrEmpty(country.iso))
            .DistinctBy(country => country.iso).ToDictionary(country => country.iso!);
        foreach (var land in WorldGlobe.Shared.Lands)
        {
            var solid = scene.Add(new Solid(land.Mesh));
            if (byIso.TryGetValue(land.Iso, out var country))
                countries[country.id] = new(country, solid, land);
            else
                solid.Tint = (WorldMap_CountryInfo.Elsewhere, 1);
        }
        Colour();
        Turn();
    }

    /// <summary>Marks it and turns it to the front; the first time at once. Null marks none.</summary>
    public void SelectCountry(CCOUNTRY? country)
    {
        Load();
        selectedCountry = country;
        Colour();
        if (country is null || !countries.TryGetValue(country.id, out var info))
            return;
        if (isPlaced)
            controller.MoveTo(info.Land.Middle.X, info.Land.Middle.Y);
        else
            controller.JumpTo(info.Land.Middle.X, info.Land.Middle.Y);
        isPlaced = true;
        Turn();
    }

    /// <param name="available">Only these can be clicked; null for all.</param>
    public void SetAvailableCountries(IEnumerable<CCOUNTRY>? available)
    {
        Load();
        availableCountries = available?.Select(country => country.id).ToHashSet();
        interactable = true;
        Colour();
    }

    public void SetInteractable(bool isInteractable) => interactable = isInteractable;

    /// <summary>A tap at a point of the picture, both coordinates from 0 to 1.</summary>
    public void OnRaycast(float x, float y)
    {
        if (!interactable || FindCountry(x, y) is not { } country)
            return;
        if (IsAvailable(country))
            EventManager.TriggerEvent(new GameEvent_WorldMap_Country_Selected(country));
        else
            Raise(Refused);
    }

    public void Zoom(float offset) => controller.ZoomCamera(offset);

    public void AddVelocity(float x, float y) => controller.AddVelocity(x, y);

    /// <summary>The country that is seen there.</summary>
    public CCOUNTRY? FindCountry(float x, float y)
    {
        var box = View.Object.CanvasBox;
        var (eye, way) = (Camera.Eye, Camera.WayTo(x, y, box.Width / Math.Max(1, box.Height)));
        // Where the ray meets the ball first.
        float along = -Vector3.Dot(eye, way), off = eye.LengthSquared() - along * along, radius = WorldGlobe.Radius * WorldGlobe.Radius;
        if (off > radius || WorldGlobe.Shared.OwnerAt(Vector3.Normalize(eye + way * (along - MathF.Sqrt(radius - off)))) is not { } iso)
            return null;
        return countries.Values.FirstOrDefault(info => info.Land.Iso == iso)?.Country;
    }

    /// <summary>Where the middle of a country is seen, both coordinates from 0 to 1; null for one at the edge of the globe or behind it.</summary>
    public Vector2? PointOf(CCOUNTRY country)
    {
        const float edge = 0.55f;
        if (!countries.TryGetValue(country.id, out var info))
            return null;
        var (way, box) = (WorldGlobe.WayTo(info.Land.Middle.X, info.Land.Middle.Y), View.Object.CanvasBox);
        return Vector3.Dot(way, Vector3.Normalize(Camera.Eye)) < edge ? null : Camera.PointOf(way * WorldGlobe.Radius, box.Width / Math.Max(1, box.Height));
    }

    private bool IsAvailable(CCOUNTRY country) => availableCountries?.Contains(country.id) != false;

    private void Colour()
    {
        foreach (var info in countries.Values)
            info.Show(IsAvailable(info.Country), info.Country == pointedCountry, info.Country == selectedCountry);
        View.Redraw();
        Labels.Refresh();
    }

    private void Turn()
    {
        // The light comes from above the player's left shoulder, wherever he looks.
        var eye = Vector3.Normalize(Camera.Eye);
        View.Scene.Sun = Vector3.Normalize(eye + Vector3.UnitY * 0.7f - Vector3.Cross(Vector3.UnitY, eye) * 0.6f);
        View.IsMoving = controller.IsMoving;
        View.Camera = Camera;
        View.Redraw();
        Labels.Refresh();
    }

    void IFrame.OnFrame()
    {
        if (!controller.IsMoving)
            return;
        controller.Step(Clock.RealDelta);
        Turn();
    }

    Cursor ICursor.Cursor => pointedCountry is null ? Cursor.Arrow : Cursor.Hand;

    void IPointerMove.OnPointerMove(Pointer pointer) => Point(interactable && !pointer.IsDown ? CountryUnder(pointer.Position) : null);

    void IPointerMove.OnPointerExit(Pointer pointer) => Point(null);

    void IPointerDrag.OnDrag(Pointer pointer) => AddVelocity(pointer.Delta.X, pointer.Delta.Y);

    void IPointerWheel.OnWheel(Pointer pointer, SKPoint steps) => Zoom(steps.Y * WheelStep);

    void IPointerClick.OnPointerClick(Pointer pointer)
    {
        if (SKPoint.Distance(pointer.Position, pointer.PressedAt) > ClickReach)
            return;
        var (x, y) = PointOf(pointer.Position);
        OnRaycast(x, y);
    }

    private void Point(CCOUNTRY? country)
    {
        if (pointedCountry == country)
            return;
        pointedCountry = country;
        Colour();
    }

    private CCOUNTRY? CountryUnder(SKPoint position)
    {
        var (x, y) = PointOf(position);
        return FindCountry(x, y) is { } country && IsAvailable(country) ? country : null;
    }

    private (float X, float Y) PointOf(SKPoint position)
    {
        var box = View.Object.CanvasBox;
        return ((position.X - box.Left) / Math.Max(1, box.Width), (position.Y - box.Top) / Math.Max(1, box.Height));
    }
}

/// <summary>A country on the globe.</summary>
public sealed class WorldMap_CountryInfo
{
    /// <summary>Land without players for the game.</summary>
    internal static readonly Colour Elsewhere = "#27324a";

    private readonly Solid solid;
    private readonly float area;

    internal WorldMap_CountryInfo(CCOUNTRY country, Solid solid, WorldGlobe.Land land)
    {
        (Country, this.solid, Land) = (country, solid, land);
        // Names fit when their country is about as wide.
        area = 160 * MathF.Sqrt(land.Tiles);
    }

    public CCOUNTRY Country { get; }

    internal WorldGlobe.Land Land { get; }

    /// <summary>Small countries get their name only when the player looks closely.</summary>
    internal bool IsLabelled(float fieldOfView) => fieldOfView * 25 < area;

    internal void Show(bool isAvailable, bool isPointed, bool isSelected)
    {
        // Neighbours differ a little, so that borders show.
        Colour own = ((Colour)"#4a6799").Mix("#7793c4", Country.id * 0.618f % 1);
        solid.Tint = (isSelected ? "accent" : !isAvailable ? Elsewhere : isPointed ? own.Mix("white", 0.45f) : own, 1);
    }
}

/// <summary>The names of countries over the globe, and the air around it.</summary>
public sealed class WorldMap_Labels : Widget
{
    /// <summary>More than any country has.</summary>
    internal const int MostTiles = 10_000;

    private const float Air = 1.09f;

    internal Module_WorldMap? Map { get; set; }

    internal void Refresh() => Redraw();

    protected override void OnPaint(Painter g, SKRect box)
    {
        if (Map is null || box.Height < 1)
            return;
        g.Canvas.Save();
        g.Canvas.ClipRect(box);
        var camera = Map.Camera;
        float distance = camera.Eye.Length(), edge = WorldGlobe.Radius / MathF.Sqrt(distance * distance - WorldGlobe.Radius * WorldGlobe.Radius);
        PaintAir(g, new(box.MidX, box.MidY), edge / MathF.Tan(camera.Angle * MathF.PI / 360) * box.Height / 2);
        var taken = new List<SKRect>();
        foreach (var info in Map.CountriesArray.Where(Map.IsNamed).OrderByDescending(Map.ImportanceOf))
        {
            if (Map.PointOf(info.Country) is not { } at)
                continue;
            string name = DAO_COUNTRY.GetCountryName(info.Country);
            bool isMarked = Map.ImportanceOf(info) > MostTiles;
            var style = Theme.Text(isMarked ? "name" : "note");
            var place = SKRect.Create(box.Left + at.X * box.Width, box.Top + at.Y * box.Height, 0, 0);
            place.Inflate(Fonts.Shape(name, style).Width / 2 + 2, 9);
            if (taken.Exists(other => other.IntersectsWith(place)))
                continue;
            taken.Add(place);
            var shadow = place;
            shadow.Offset(1, 1);
            g.Text(name, shadow, style, Colour.Black.WithAlpha(0.75f), Align.Centre);
            g.Text(name, place, style, isMarked ? Colour.White : "text", Align.Centre);
        }
        g.Canvas.Restore();
    }

    private static void PaintAir(Painter g, SKPoint middle, float radius)
    {
        Colour air = "#5f9be8";
        using var shader = SKShader.CreateRadialGradient(middle, radius * Air,
            [air.WithAlpha(0), air.WithAlpha(0), air.WithAlpha(0.42f), air.WithAlpha(0.16f), air.WithAlpha(0)], [0, 0.78f, 1 / Air, 1 / Air + 0.02f, 1],
            SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true, IsDither = true };
        g.Canvas.DrawCircle(middle, radius * Air, paint);
    }
}
