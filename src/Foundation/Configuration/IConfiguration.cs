namespace Benchside.Foundation;

/// <summary>One page of the configuration, prepared at every scene start.</summary>
public interface IConfiguration
{
    void InitConfiguration();

    void ResetConfiguration();
}

/// <summary>Base of the pages that ship with the program and never change.</summary>
public abstract class Configuration_Base : VarnoScriptable, IConfiguration
{
    public virtual void InitConfiguration() { }

    public virtual void ResetConfiguration() { }
}
