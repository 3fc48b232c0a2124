namespace Benchside.Shell;

/// <summary>A place from which a 3D scene can be seen. The one with the highest priority is what the player sees.</summary>
public sealed class VirtualCamera(Camera3D view)
{
    public Camera3D View { get; set; } = view;

    public int Priority { get; set; }

    /// <summary>The arrows from camera to camera pass over one that is switched off.</summary>
    public bool IsActive { get; set; } = true;
}
