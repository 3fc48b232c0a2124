using System.Collections;

namespace Benchside.Shell;

/// <summary>The folder of the mod pack: pictures in it take the place of the game's own.</summary>
public sealed class Manager_Mod : Manager_Base
{
    /// <summary>More than any screen shows; a pack may hold a photo of every player, and a scene may last for seasons.</summary>
    private const int Kept = 500;

    private readonly Dictionary<string, Picture> modCache = [];

    /// <summary>Ends in "/".</summary>
    public string ModDirectory { get; private set; } = "";

    public override IEnumerator Init()
    {
        CleanCache();
        yield return base.Init();
        ModDirectory = Path.Combine(AppInfo.UserFolder, "Mod", "Pack") + "/";
    }

    public void CleanCache() => modCache.Clear();

    /// <param name="path">A picture's key. It is made of names out of the data: one that leads out of the pack is refused.</param>
    /// <returns>The file to show, an uncommitted one before a committed one; "" when the pack has none.</returns>
    public string ExistsPhotoFromPath(string path)
    {
        if (path.Length < 5 || !IsInside(path))
            return "";
        string full = ModDirectory + path, pending = full.Insert(full.Length - 4, "_temp");
        return Exists(pending) ? pending : Exists(full) ? full : "";
    }

    private bool Exists(string file) => modCache.ContainsKey(file) || FileManager.ExistsFile(file);

    /// <summary>Whether a picture's key stays in the pack's folder.</summary>
    public bool IsInside(string path)
    {
        try
        {
            return ModDirectory.Length > 0 && !path.Contains("..", StringComparison.Ordinal)
                && Path.GetFullPath(ModDirectory + path).StartsWith(Path.GetFullPath(ModDirectory), StringComparison.Ordinal);
        }
        catch (Exception e) when (e is ArgumentException or IOException or NotSupportedException)
        {
            return false;
        }
    }

    /// <param name="path">As answered by <see cref="ExistsPhotoFromPath"/>.</param>
    /// <param name="callback">Gets null for a file that holds no picture.</param>
    /// <returns>False when the file does not exist; the callback then hears nothing.</returns>
    public bool GetPhotoFromPath(string path, Action<Picture?>? callback) => Get(path, path, bitmap => bitmap, callback);

    /// <summary>The window of that size from the middle of the picture.</summary>
    /// <inheritdoc cref="GetPhotoFromPath"/>
    public bool GetPhotoFromPathStreched(string path, int width, int height, Action<Picture?>? callback) =>
        Get(path, $"{path}_{width}_{height}",
            bitmap => bitmap.Part((int)bitmap.Size.Width / 2 - width / 2, (int)bitmap.Size.Height / 2 - height / 2, width, height), callback);

    private bool Get(string path, string key, Func<Bitmap, Picture> cut, Action<Picture?>? callback)
    {
        if (modCache.TryGetValue(key, out var known))
        {
            callback?.Invoke(known);
            return true;
        }
        if (!FileManager.ExistsFile(path))
            return false;
        var picture = Picture.Load(path) is { } bitmap ? cut(bitmap) : null;
        if (modCache.Count >= Kept)
            CleanCache();
        if (picture is not null)
            modCache[key] = picture;
        callback?.Invoke(picture);
        return true;
    }

    /// <summary>Adds whom the pictures of a mod show. Photos of staff count for their club.</summary>
    /// <param name="filenames">Paths on the disc, or names out of an archive.</param>
    public static void ParseModPhotosPaths(IEnumerable<string> filenames, ModSummary summary)
    {
        foreach (string path in filenames)
        {
            string[] parts = path.Split('/', '\\');
            string stem = Path.GetFileNameWithoutExtension(parts[^1]), name = stem[(stem.IndexOf('_') + 1)..];
            string kind = parts.Length > 1 && parts[^2] == "Competitions" ? "Competitions" : parts.Length > 2 ? parts[^3] : "";
            if (!path.EndsWith(".png", StringComparison.OrdinalIgnoreCase) || name.Length == 0)
                continue;
            switch (kind)
            {
                case "Bplayers": Add(summary.Players, DAO_Bplayer.GetBplayerByPhoto(name)); break;
                case "Employees": Add(summary.Teams, DAO_Employee.GetEmployeeByPhoto(name) is { } employee ? DAO_TEAM.GetTeam(employee.id_team) : null); break;
                case "Shirts" when name.Length > 3: Add(summary.Teams, DAO_TEAM.GetTeamByPhoto(name[..^3])); break;
                case "Teams": Add(summary.Teams, DAO_TEAM.GetTeamByPhoto(name)); break;
                case "Competitions": Add(summary.Competitions, DAO_COMPETITION.GetCompetitionByPhoto(name)); break;
            }
        }

        static void Add<T>(List<T> list, T? row) where T : class
        {
            if (row is not null && !list.Contains(row))
                list.Add(row);
        }
    }
}
