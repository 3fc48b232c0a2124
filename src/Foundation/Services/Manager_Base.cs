namespace Benchside.Foundation;

/// <summary>Base of the managers: one for each area of the game, alive for the whole run.</summary>
public abstract class Manager_Base : VarnoScriptable
{
    /// <summary>The manager's own generator.</summary>
    protected RandomSource Random => Randoms.For(GetType().Name);
}
