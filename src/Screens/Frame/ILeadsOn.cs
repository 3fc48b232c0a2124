namespace Benchside.Screens;

/// <summary>
/// A page with a button of its own that leads on. The frame hides its own until the player has left it, so that there is
/// only one next step.
/// </summary>
public interface ILeadsOn;
