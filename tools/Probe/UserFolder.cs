namespace Benchside.Probe;

/// <summary>Gives the program a user folder of its own until it is disposed, so that nobody's games and settings are touched.</summary>
internal sealed class UserFolder : IDisposable
{
    private readonly string _before = AppInfo.UserFolder;
    private readonly bool _isKept;

    /// <param name="given">An existing one, which is kept; "" for a new one, which is deleted at the end.</param>
    public UserFolder(string given = "")
    {
        _isKept = given.Length > 0;
        AppInfo.UserFolder = _isKept ? given : Directory.CreateTempSubdirectory("probe-").FullName;
    }

    public void Dispose()
    {
        StoredSettingsCustom.FinishWriting();
        if (!_isKept)
            Directory.Delete(AppInfo.UserFolder, true);
        AppInfo.UserFolder = _before;
    }
}
