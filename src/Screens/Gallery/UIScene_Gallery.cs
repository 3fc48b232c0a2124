namespace Benchside.Screens;

/// <summary>Lets the gallery stand where a scene's frame does.</summary>
public sealed class UIScene_Gallery : UIScene_Base
{
    protected override void OnInit() { }

    protected override void OnOpen() { }

    protected override void OnClose(bool isBeingDestroyed) { }
}
