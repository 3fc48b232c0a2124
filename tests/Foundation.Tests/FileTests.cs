/*
 * Checks how files are written, replaced, recovered and packed so that an interruption at any
 * tested step leaves something whole to load. Tests put files into the game's own folder, often in
 * the state a crash would leave, call FileManager, and compare names and contents afterwards.
 * Names ending in .new are unfinished writes, .before is the previous save, and .commit lists what
 * is ready to take its place. FinishWriting plays the part of the next start.
 */
using System.IO.Compression;

namespace Benchside.Foundation.Tests;

public sealed class FileTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    private string At(string name) => Path.Combine(game.Folder, name);

    /// <summary>
    /// Lists files but not folders, in ordinal order, so leftovers of a write show up in the
    /// comparison.
    /// </summary>
    private string Names() => string.Join(" ", Directory.GetFiles(game.Folder).Select(Path.GetFileName).Order(StringComparer.Ordinal));

    /// <summary>
    /// The writer fails after half of its content, and "good" is still there because the target is
    /// replaced only after a complete write. SaveFailed stays true even when another file is
    /// written well afterwards. A missing folder gives false, not an exception.
    /// </summary>
    [Fact]
    public void A_failed_write_leaves_the_last_good_file()
    {
        Assert.True(FileManager.SaveToDisc(At("save"), "good"));
        Assert.False(FileManager.SaveToDisc(At("save"), stream =>
        {
            stream.Write("half"u8);
            throw new IOException("No space left");
        }));
        Assert.True(FileManager.SaveFailed);
        Assert.Contains(game.Lines, line => line.StartsWith("No space left"));
        Assert.True(FileManager.SaveToDisc(At("other"), "x"));
        Assert.True(FileManager.SaveFailed);
        Assert.Equal(("good", "other save"), (FileManager.LoadFromDisc(At("save")), Names()));
        Assert.False(FileManager.SaveToDisc(At("nowhere/save"), "x"));
    }

    /// <summary>The program may die between any two steps of writing a pair; the next start finds one whole pair.</summary>
    [Theory]
    [InlineData("a=old b=old a.new=half", "old old")]
    [InlineData("a=old b=old a.new=new b.new=new", "old old")]
    [InlineData("a=old b=old a.new=new b.new=new a.commit.new=a", "old old")]
    [InlineData("a=old b=old a.new=new b.new=new a.commit=a|b", "new new")]
    [InlineData("a=new b=old b.new=new a.commit=a|b", "new new")]
    [InlineData("a=new b=new a.commit=a|b", "new new")]
    public void An_interrupted_pair_is_finished_or_forgotten(string found, string expected)
    {
        // Each entry is name=content, with | standing for a line break in the commit list. Without
        // a.commit the new files are dropped, even if both are complete; a.commit.new does not
        // count, as it may be cut short. With it, files still waiting are moved, and those already
        // moved are skipped.
        foreach (string file in found.Split(' '))
            File.WriteAllText(At(file.Split('=')[0]), file.Split('=')[1].Replace('|', '\n'));
        FileManager.FinishWriting(game.Folder);
        Assert.Equal((expected, "a b"), ($"{File.ReadAllText(At("a"))} {File.ReadAllText(At("b"))}", Names()));
    }

    /// <summary>Between any two steps of replacing a save there is one to go on with, and the next start finds it.</summary>
    [Theory]
    [InlineData("a=2 a.before=1 a.new=ha", "a=2 a.before=1")]
    [InlineData("a.before=2 a.new=3", "a=3 a.before=2")]
    [InlineData("a=3 a.before=2", "a=3 a.before=2")]
    [InlineData("a.before=2", "a=2")]
    [InlineData("a.new=ha", "")]
    public void An_interrupted_save_leaves_the_new_one_or_the_old_one(string found, string expected)
    {
        // While "a" exists, a.new may be half written and is dropped. If "a" is missing but
        // a.before is there, the old save had already been moved aside, so a.new is complete and
        // takes its place; with no a.new, the old save returns. A lone a.new proves nothing and
        // goes.
        foreach (string file in found.Split(' '))
            File.WriteAllText(At(file.Split('=')[0]), file.Split('=')[1]);
        FileManager.FinishWriting(game.Folder);
        // An empty folder gives an empty string, which would split into one empty name without
        // RemoveEmptyEntries.
        Assert.Equal(expected, string.Join(" ", Names().Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(name => $"{name}={File.ReadAllText(At(name))}")));
    }

    /// <summary>
    /// The third save finds "a", a.before and the file being written: 3 is more than 1 + 1, so it
    /// fails until a.before is given up, then succeeds. With room 0 the fourth still fails with two
    /// files, and "3" has to survive alone.
    /// </summary>
    [Fact]
    public void On_a_full_disc_the_oldest_save_makes_room_and_the_last_one_stays()
    {
        bool isFull = false;
        // Full as long as there is a second file.
        bool Save(string text, int room) => FileManager.SaveKeepingBefore(At("a"), stream =>
        {
            // The code for a full disc differs between Windows and other systems, so the exception
            // carries the one for the system running the test.
            if (isFull && Directory.GetFiles(game.Folder).Length > room + 1)
                throw new IOException("No space left on device", OperatingSystem.IsWindows() ? unchecked((int)0x80070070) : 28);
            stream.Write(System.Text.Encoding.UTF8.GetBytes(text));
        });
        Assert.True(Save("1", 9) && Save("2", 9));
        Assert.Equal(("1", "2"), (File.ReadAllText(At("a.before")), File.ReadAllText(At("a"))));
        isFull = true;
        Assert.True(Save("3", 1));
        Assert.Equal(("2", "3", false), (File.ReadAllText(At("a.before")), File.ReadAllText(At("a")), FileManager.SaveFailed));
        Assert.False(Save("4", 0));
        Assert.Equal(("3", "a", true), (File.ReadAllText(At("a")), Names(), FileManager.SaveFailed));
    }

    /// <summary>The pictures of a mod come with its database, or not at all.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Pictures_take_their_places_with_the_files_that_were_written(bool isCommitted)
    {
        Directory.CreateDirectory(At("Pack"));
        foreach (string name in (string[])["Pack/1.png", "Pack/1.png.new", "Pack/2_temp.png"])
            File.WriteAllText(At(name), name);
        // Here a line holds source and target with a tab between them. The a.new in the first line
        // does not exist, as if already moved, and must not stop the other two. Every file
        // contains its own name, so the content of 1.png tells which file ended up there.
        if (isCommitted)
            File.WriteAllText(At("a.commit"), "a.new\ta\nPack/2_temp.png\tPack/2.png\nPack/1.png.new\tPack/1.png");
        FileManager.FinishWriting(game.Folder);
        Assert.Equal(isCommitted ? ["1.png", "2.png"] : ["1.png", "2_temp.png"], FileManager.GetModPhotosPaths(At("Pack")).Select(Path.GetFileName));
        Assert.Equal(isCommitted ? "Pack/1.png.new" : "Pack/1.png", File.ReadAllText(At("Pack/1.png")));
    }

    /// <summary>The start goes on, and the next one tries again.</summary>
    [Fact]
    public void A_pair_that_can_not_be_finished_waits()
    {
        // A folder named "b" blocks the move. The list and b.new must both stay, or the second
        // attempt would have nothing to finish.
        Directory.CreateDirectory(At("b"));
        foreach (string name in (string[])["b.new", "a.commit"])
            File.WriteAllText(At(name), "b");
        FileManager.FinishWriting(game.Folder);
        Assert.Equal("a.commit b.new", Names());
        Directory.Delete(At("b"));
        FileManager.FinishWriting(game.Folder);
        Assert.Equal("b", Names());
    }

    /// <summary>A disc may be full just then: half of a long list would put half of the files in place at the next start.</summary>
    [Fact]
    public void Without_its_whole_list_no_file_takes_its_place()
    {
        // /dev/full, which refuses every write for lack of space, is particular to Linux;
        // elsewhere the test ends here and passes.
        if (!OperatingSystem.IsLinux())
            return;
        File.CreateSymbolicLink(At("a.commit.new"), "/dev/full");
        Assert.False(FileManager.SaveToDisc((At("a"), _ => { }), (At("b"), _ => { })));
        Assert.Equal("", Names());
    }

    /// <summary>
    /// The first pair is complete and listed, but a folder blocks "b", so the call returns false.
    /// The second write then fails as well, and its "half" must not have replaced the waiting
    /// a.new: the first pair still arrives in full.
    /// </summary>
    [Fact]
    public void A_pair_that_could_not_be_put_in_place_is_safe_from_the_next_write()
    {
        static Action<Stream> Text(string text) => stream => stream.Write(System.Text.Encoding.UTF8.GetBytes(text));
        Directory.CreateDirectory(At("b"));
        Assert.False(FileManager.SaveToDisc((At("a"), Text("new")), (At("b"), Text("new"))));
        Directory.Delete(At("b"));
        Assert.False(FileManager.SaveToDisc((At("a"), Text("half")), (At("b"), _ => throw new IOException("No space left"))));
        FileManager.FinishWriting(game.Folder);
        Assert.Equal(("new", "new", "a b"), (File.ReadAllText(At("a")), File.ReadAllText(At("b")), Names()));
    }

    /// <summary>
    /// Entries that point outside the folder, or carry a line break in their name, must not leave
    /// it. The 56 files are the 54 pictures and two of the named entries.
    /// </summary>
    [Fact]
    public void An_archive_reaches_no_place_outside_its_folder()
    {
        string archive = At("pack.zmod");
        using (var zip = ZipFile.Open(archive, ZipArchiveMode.Create))
        {
            foreach (string name in (string[])["../out.txt", "..\\out.txt", "/out.txt", "a\n/out.txt", "a\tb.png", "empty/", "deep/in/side.txt", "mod_changes.data"])
                zip.CreateEntry(name);
            for (int i = 0; i < 54; i++)
                zip.CreateEntry($"pictures/{i}.png");
        }
        string pack = At("pack");
        Directory.CreateDirectory(pack);
        // The work is spread over two steps, so a long archive does not hold up the game in a
        // single one.
        var routine = game.Stage.StartRoutine(FileManager.UnZip(archive, pack));
        game.Step();
        Assert.False(routine.HasEnded);
        game.Step();
        Assert.True(routine.HasEnded);
        Assert.Equal("pack.zmod", Names());
        Assert.False(File.Exists("/out.txt"));
        Assert.True(Directory.Exists(Path.Combine(pack, "empty")));
        Assert.Equal(56, FileManager.GetModPhotosPaths(pack).Count);
        FileManager.ZipDirectory(pack, archive);
        // The failed call must leave the existing archive alone; unpacking it right after still
        // gives 56 files.
        Assert.Throws<DirectoryNotFoundException>(() => FileManager.ZipDirectory(At("nowhere"), archive));
        game.Run(FileManager.UnZip(archive, At("again")));
        Assert.Equal(56, FileManager.GetModPhotosPaths(At("again")).Count);
        // Entries were created without content, so a found one reads as an empty string. The text
        // side.txt lies in a subfolder, is not found by its bare name, and gives null.
        Assert.Equal(("", null), (FileManager.LoadTextFileFromZip(archive, "mod_changes.data"), FileManager.LoadTextFileFromZip(archive, "side.txt")));
    }

    /// <summary>
    /// Only a _temp at the end of the file's name marks an uncommitted picture: neither
    /// "club_temple" nor the folder x_temp counts. Saving moves shield_1_temp.png over
    /// shield_1.png, so discarding afterwards finds nothing to remove.
    /// </summary>
    [Fact]
    public void Only_uncommitted_pictures_are_renamed_or_discarded()
    {
        string folder = At("x_temp");
        Directory.CreateDirectory(folder);
        foreach (string name in (string[])["club_temple.png", "shield_1.png", "shield_1_temp.png"])
            File.WriteAllText(Path.Combine(folder, name), name);
        Assert.True(FileManager.SaveToDisc([(At("a"), _ => { })], [.. FileManager.GetTemporaryPhotos(game.Folder)]));
        Assert.Equal(["club_temple.png", "shield_1.png"], FileManager.GetModPhotosPaths(folder).Select(Path.GetFileName));
        Assert.Equal("shield_1_temp.png", File.ReadAllText(Path.Combine(folder, "shield_1.png")));
        FileManager.DiscardTemporaryPhotos(game.Folder);
        Assert.Equal(2, FileManager.GetModPhotosPaths(folder).Count);
    }

    /// <summary>
    /// The broken files are one cut short, one with a key given twice, and one with half a
    /// surrogate pair.
    /// </summary>
    [Theory, InlineData("{ \"LANG"), InlineData("""{"LANGUAGE":"es","LANGUAGE":"es"}"""), InlineData("""{"LANGUAGE":"\ud800"}""")]
    public void Settings_survive_a_restart_and_a_broken_file_is_kept(string broken)
    {
        StoredSettingsCustom.SetString("LANGUAGE", "es");
        StoredSettingsCustom.SetInt("Money_symbol", 2);
        // Stands for a restart: what was held in memory is dropped, and the folder has to be set
        // again before settings are read.
        Statics.Reset();
        AppInfo.UserFolder = game.Folder;
        // A setting stored as a number gives the default when it is read as text, here the empty
        // string instead of "2".
        Assert.Equal(("es", 2, "", 7), (StoredSettingsCustom.GetString("LANGUAGE", "en"), StoredSettingsCustom.GetInt("Money_symbol", -1),
            StoredSettingsCustom.GetString("Money_symbol", ""), StoredSettingsCustom.GetInt("none", 7)));

        File.WriteAllText(At("settings.json"), broken);
        Statics.Reset();
        AppInfo.UserFolder = game.Folder;
        Assert.Equal("en", StoredSettingsCustom.GetString("LANGUAGE", "en"));
        // Writing after a broken load must not destroy the old content, which is kept beside the
        // new file under the added ending .broken. FinishWriting comes before the folder is
        // listed, so that the new file is there.
        StoredSettingsCustom.SetInt("Money_symbol", 1);
        StoredSettingsCustom.FinishWriting();
        Assert.Equal("settings.json settings.json.broken", Names());
    }

    /// <summary>
    /// For 100 in the range 40 to 80 the share is 60 / 40 = 1.5, and 0.5 + 1.5 * 0.5 gives 1.25, or
    /// 1 when clamped. For 30 the share is -0.25, which gives 0.375, or 0.5 when clamped.
    /// </summary>
    [Theory, InlineData(100, 40, 80, 1.25f, 1f), InlineData(60, 40, 80, 0.75f, 0.75f), InlineData(30, 40, 80, 0.375f, 0.5f)]
    public void Values_are_carried_from_range_to_range(float value, float from, float to, float free, float clamped) =>
        Assert.Equal((free, clamped), (value.Remap(from, to, 0.5f, 1), value.RemapClamped(from, to, 0.5f, 1)));
}
