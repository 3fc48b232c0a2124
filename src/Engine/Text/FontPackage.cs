using System.Reflection;

namespace Benchside.Engine;

/// <summary>Reads the type that the build embeds.</summary>
internal static class FontPackage
{
    /// <summary>A font that is a file of its own.</summary>
    public static SKTypeface ReadFile(string name) => SKTypeface.FromStream(typeof(FontPackage).Assembly.GetManifestResourceStream(name)!);

    /// <summary>The weights of Inter, out of its package.</summary>
    public static Dictionary<string, SKTypeface> Read()
    {
        using var package = typeof(FontPackage).Assembly.GetManifestResourceStream("fonts")!;
        var bytes = new byte[package.Length];
        package.ReadExactly(bytes);
        using var reader = new BinaryReader(Assembly.Load(bytes).GetManifestResourceStream("!AvaloniaResources")!);
        // An index (its length, a version, a count, then path, offset and size of each file), and the files after it.
        int start = reader.ReadInt32() + 4;
        reader.ReadInt32();
        int count = reader.ReadInt32();
        var files = new List<(string Path, int Offset, int Size)>();
        for (int i = 0; i < count; i++)
            files.Add((reader.ReadString(), reader.ReadInt32(), reader.ReadInt32()));
        var faces = new Dictionary<string, SKTypeface>();
        foreach (var (path, offset, size) in files.Where(file => file.Path.EndsWith(".ttf", StringComparison.Ordinal)))
        {
            reader.BaseStream.Position = start + offset;
            faces[Path.GetFileNameWithoutExtension(path)] = SKTypeface.FromData(SKData.CreateCopy(reader.ReadBytes(size)));
        }
        return faces;
    }
}
