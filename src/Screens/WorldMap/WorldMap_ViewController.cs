using System.Numerics;

namespace Benchside.Screens;

/// <summary>From where the globe is seen. It swings softly to where it is told to look, and north stays up.</summary>
internal sealed class WorldMap_ViewController
{
    private const float Distance = 30, RotationSpeed = 1 / 225f, ZoomSpeedMouse = 50, TurnSpeed = 10, ZoomSpeed = 20;

    /// <summary>Nobody looks from above a pole.</summary>
    private const float HighestLatitude = 75;

    /// <summary>Degrees from top to bottom of the picture.</summary>
    private static readonly (float Nearest, float Farthest) ZoomBounds = (15, 45);

    private Vector2 _at, _target;
    private float _targetFieldOfView = 32;

    public float FieldOfView { get; private set; } = 32;

    public Camera3D Camera => new(WorldGlobe.WayTo(_at.X, _at.Y) * Distance, default, FieldOfView);

    public bool IsMoving { get; private set; }

    /// <summary>Turns the globe by the way that the pointer went, so that a place stays under it.</summary>
    public void AddVelocity(float x, float y)
    {
        float speed = RotationSpeed * FieldOfView;
        MoveTo(_target.X - x * speed / MathF.Max(0.3f, MathF.Cos(_target.Y * MathF.PI / 180)), _target.Y + y * speed);
    }

    public void MoveTo(float longitude, float latitude)
    {
        _target = new(longitude, Math.Clamp(latitude, -HighestLatitude, HighestLatitude));
        IsMoving = true;
    }

    /// <summary>Looks there at once.</summary>
    public void JumpTo(float longitude, float latitude)
    {
        MoveTo(longitude, latitude);
        _at = _target;
    }

    /// <param name="offset">Of the wheel; above 0 comes nearer.</param>
    public void ZoomCamera(float offset)
    {
        if (offset == 0)
            return;
        _targetFieldOfView = Math.Clamp(FieldOfView - ZoomSpeedMouse * offset, ZoomBounds.Nearest, ZoomBounds.Farthest);
        IsMoving = true;
    }

    public void Step(float seconds)
    {
        // The shorter way round.
        _at.X += 360 * MathF.Round((_target.X - _at.X) / 360);
        _at = Vector2.Lerp(_at, _target, Math.Min(1, TurnSpeed * seconds));
        FieldOfView = float.Lerp(FieldOfView, _targetFieldOfView, Math.Min(1, ZoomSpeed * seconds));
        if (Vector2.Distance(_at, _target) > 0.05f || MathF.Abs(FieldOfView - _targetFieldOfView) > 0.05f)
            return;
        (_at, FieldOfView, IsMoving) = (_target, _targetFieldOfView, false);
    }
}
