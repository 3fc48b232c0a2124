namespace Benchside.Shell;

public sealed class Configuration_Info : Configuration_Base;
