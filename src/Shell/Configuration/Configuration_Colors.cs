namespace Benchside.Shell;

public sealed class Configuration_Colors : Configuration_Base;
