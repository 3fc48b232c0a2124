namespace Benchside.Shell;

/// <summary>Which clip stands for which sound.</summary>
public sealed class Configuration_Audio : Configuration_Base
{
    /// <summary>The sound of a place, under everything else.</summary>
    public enum AmbientType { None, Match_BedOnly, Match_Full, Training_BedOnly, Training_Full, Conference }
}
