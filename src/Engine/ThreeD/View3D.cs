namespace Benchside.Engine;

/// <summary>
/// Shows a 3D scene in its box: by the graphics card where there is one, else by the processor. The picture is made anew
/// only when the camera moves or somebody says that the scene has changed.
/// </summary>
public sealed class View3D : Widget, IFrame
{
    private Painter3D? _painter;
    private Camera3D _from, _to;
    private double _begin;
    private float _seconds;
    private Scene3D _scene = new();

    private static int _views;

    /// <summary>Whoever remembers what he painted last remembers this, and keeps no scene alive.</summary>
    internal int Id { get; } = ++_views;

    /// <summary>Counts the changes of the scene.</summary>
    internal int Version { get; private set; }

    public required Scene3D Scene
    {
        get => _scene;
        set
        {
            _scene = value;
            Redraw();
        }
    }

    /// <summary>Where the picture is taken from now. Setting it jumps there.</summary>
    public Camera3D Camera
    {
        get => IsBlending ? Camera3D.Blend(_from, _to, (float)(Clock.RealTime - _begin) / _seconds) : _to;
        set => MoveTo(value, 0);
    }

    public bool IsBlending => Clock.RealTime < _begin + _seconds;

    /// <summary>Something in the scene moves all the time: it is painted faster, with plainer edges.</summary>
    public bool IsMoving { get; set; }

    protected internal override bool IsSolid => true;

    public void MoveTo(Camera3D camera, float seconds)
    {
        (_from, _to, _begin, _seconds) = (Camera, camera, Clock.RealTime, seconds);
        base.Redraw();
    }

    /// <summary>Call it after a change to the scene.</summary>
    public new void Redraw()
    {
        Version++;
        base.Redraw();
    }

    /// <summary>What lies under a point of the canvas; null for nothing that can be found.</summary>
    public Solid? Pick(SKPoint at)
    {
        var box = Object.CanvasBox;
        if (!box.Contains(at))
            return null;
        var camera = Camera;
        return Scene.Pick(camera.Eye, camera.WayTo((at.X - box.Left) / box.Width, (at.Y - box.Top) / box.Height, box.Width / box.Height))?.Solid;
    }

    public void OnFrame()
    {
        if (_seconds > 0)
            base.Redraw();
        if (!IsBlending)
            _seconds = 0;
    }

    protected internal override void OnPaint(Painter g, SKRect box)
    {
        if (box.Width < 1 || box.Height < 1)
            return;
        if (g.Gpu is not null && Graphics.Gl is { } gl)
            Renderer3D.Of(gl).Paint(g, box, this);
        else
            (_painter ??= new()).Paint(g, box, this);
    }

    /// <summary>What the processor paints with is as large as the whole game: it goes as soon as nobody looks.</summary>
    protected override void OnDisabled()
    {
        _painter?.Dispose();
        _painter = null;
    }

    /// <summary>Whoever still knows the view keeps no hall.</summary>
    protected override void OnDestroyed() => _scene = new();
}
