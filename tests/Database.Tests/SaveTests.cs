using System.Text.Json.Nodes;

namespace Benchside.Database.Tests;

/// <summary>The database service over a tiny world of two clubs and three players.</summary>
public sealed class SaveTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly Manager_Data data = Manager_Data.GetInstance();

    public SaveTests()
    {
        AppInfo.DataFolder = Path.Combine(game.Folder, "Data");
        Clock.FixedDevice = new DateTime(2026, 12, 22, 12, 0, 0, DateTimeKind.Utc);
        var world = new BasketData();
        for (int i = 0; i < 3; i++)
        {
            if (i < 2)
                world.TEAM.Insert(new() { name = $"Club {i}" });
            world.Bplayer.Insert(new() { name = $"Player {i}", date_birth = new DateTime(2000, 1, 1 + i) });
        }
        Directory.CreateDirectory(Path.Combine(AppInfo.DataFolder, "BD"));
        game.Run(world.SaveToJsonData_Static(part => WriteWorld(part, "static")));
        game.Run(world.SaveToJsonData(part => WriteWorld(part, "dynamic")));
        game.Run(data.Init());
    }

    public void Dispose() => game.Dispose();

    private static void WriteWorld(DBJsonData part, string kind)
    {
        using var file = File.Create(Path.Combine(AppInfo.DataFolder, "BD", $"initial_global_db_{kind}.zov"));
        part.Write(file);
    }

    private void NewGame(long team) =>
        game.Run(data.CreateDatabase(
            new() { id_team = team, unique_id = data.GenerateSaveGameUniqueId(), save_as_name = "", current_date = new DateTime(2025, 7, 1) }));

    private static CSave_game Row => DAO_Save_game.GetCurrentSavegame()!;

    [Fact]
    public void A_game_is_saved_listed_loaded_and_deleted()
    {
        data.AssignBaseDatabase();
        Assert.Null(DAO_Save_game.GetCurrentSavegame());
        Assert.False(data.ExistAnySavegame());
        NewGame(1);
        Assert.Matches("^[0-9]{5}_20261222_120000$", Row.unique_id);

        DB.Bplayer.GetId(2)!.UpdateName("Ñoño");
        game.Run(data.SaveCurrentDataBase(new() { name = "Ann" }));
        game.Run(data.SaveCurrentDataBase(new() { name = "Ann" }));
        string original = Assert.Single(data.GetExistingSavegames()!).SaveFileName;
        Assert.Equal($"zov_1_{Row.unique_id}", original);

        game.Run(data.SaveCurrentDataBase_AsNewCopy("Ñu/..\\a b-1", new() { name = "Ann" }));
        string[] names = [.. data.GetExistingSavegames()!.Select(slot => slot.SaveFileName)];
        Assert.Equal(2, names.Length);
        Assert.Contains(names, name => name != original && name.EndsWith("1_uab-1"));
        Assert.Equal("", Row.save_as_name);

        data.AssignBaseDatabase();
        Assert.Equal("Player 1", DB.Bplayer.GetId(2)!.name);
        var slot = data.GetExistingSavegames()!.First(slot => slot.GameSaveAsName == "");
        Assert.Equal(("Ann", 1, new DateTime(2025, 7, 1)), (slot.userInfo?.name, slot.TeamId, slot.saveGameDate));
        game.Run(data.LoadSavegameFromSaveInfo(slot));
        Assert.Equal(("Ñoño", "Club 0"), (DB.Bplayer.GetId(2)!.name, DB.TEAM.GetId(1)!.name));

        data.DeleteSavegameFromSaveInfo(slot);
        File.Delete(data.GetExistingSavegames()![0].fileData!.FullPath);
        Assert.Null(data.GetExistingSavegames());
    }

    /// <summary>Cut, foreign or damaged: the file is kept under another name, and the game that runs goes on.</summary>
    [Theory]
    [InlineData("""{"tables":[{"name":"save_game","autoIn""")]
    [InlineData("""{"tables":[]}""")]
    [InlineData("""{"tables":[{"name":"save_game","fields":["id"],"datos":[]}]}""")]
    [InlineData("""{"tables":[{"name":"save_game","fields":["id"],"datos":[["one"]]}]}""")]
    [InlineData("""{"tables":[{"name":"save_game","fields":["id"],"datos":[["1"]]},{"name":"bplayer","fields":["id","height"],"datos":[["1","tall"]]}]}""")]
    [InlineData("""{"tables":[{"name":"save_game","autoInc":"1","fields":["id"],"datos":[["1"]]}]}""")]
    [InlineData("""{"tables":[{"name":"save_game","fields":["id","id_team","current_date"],"datos":[["1","1","2025-07-01"]]}]}""")]
    [InlineData("not a save at all")]
    public void A_broken_save_is_refused_and_set_aside(string text)
    {
        NewGame(1);
        string path = data.GetSavegameDirectory() + "zov_9.zov";
        File.WriteAllText(path, text);
        game.Run(data.LoadSavegameFromSaveInfo(data.GetExistingSavegames()![0]));
        Assert.NotNull(data.LoadProblem);
        Assert.Equal(1, Row.id_team);
        Assert.False(File.Exists(path));
        Assert.Equal(text, File.ReadAllText(path + ".broken"));
        Assert.Null(data.GetExistingSavegames());
    }

    /// <summary>Copied from another computer, or the index is lost or tells of an older file: the save itself knows all.</summary>
    [Theory, InlineData(null), InlineData("""{"zov_2"""), InlineData("""{"zov_2":{"userInfo":{"achievements":[null]}}}"""), InlineData("old")]
    public void A_save_alone_brings_its_manager(string? index)
    {
        NewGame(2);
        string file = data.GetSavegameDirectory() + "all_saves.data";
        game.Run(data.SaveCurrentDataBase(new() { name = "Bob" }));
        string old = File.ReadAllText(file);
        Row.UpdateCurrent_date(new(2025, 7, 2));
        game.Run(data.SaveCurrentDataBase(new() { name = "Ann", sex = LocaleManager.ESex.Female, achievements = [new() { award = "cup" }] }));
        File.Delete(file);
        if (index is not null)
            File.WriteAllText(file, index == "old" ? old : index);
        for (int look = 0; look < 2; look++)
        {
            var slot = Assert.Single(data.GetExistingSavegames()!);
            Assert.Equal((2, Row.unique_id, new DateTime(2025, 7, 2)), (slot.TeamId, slot.GameName, slot.saveGameDate));
            Assert.Equal(("Ann", LocaleManager.ESex.Female, "cup"), (slot.userInfo!.name, slot.userInfo.sex, slot.userInfo.achievements[0].award));
        }
        Assert.Equal(index?.StartsWith('{') == true, File.Exists(file + ".broken"));
    }

    [Theory, InlineData("{\"tables\"", "{\"tab"), InlineData("2025 12:00:00 AM", "2025 12:00:00 AX"), InlineData("", "disc")]
    public void The_save_before_takes_the_place_of_a_damaged_one(string text, string damage)
    {
        if (damage == "disc" && !OperatingSystem.IsLinux())
            return;
        NewGame(1);
        DB.Competition_data.Insert(new() { date = new(2025, 10, 1) });
        for (int day = 2; day < 5; day++)
        {
            Row.UpdateCurrent_date(new(2025, 7, day));
            game.Run(data.SaveCurrentDataBase(new() { name = "Ann" }));
        }
        string path = Assert.Single(data.GetExistingSavegames()!).fileData!.FullPath;
        if (damage == "disc")
        {
            // It can be opened, but every read fails as from a broken disc.
            File.Delete(path);
            File.CreateSymbolicLink(path, "/proc/self/mem");
        }
        else
        {
            File.WriteAllText(path, File.ReadAllText(path).Replace(text, damage));
        }
        File.Delete(data.GetSavegameDirectory() + "all_saves.data");
        var slot = Assert.Single(data.GetExistingSavegames()!);
        game.Run(data.LoadSavegameFromSaveInfo(slot));
        Assert.Equal((null, new DateTime(2025, 7, 3), "Ann"), (data.LoadProblem, Row.current_date, slot.userInfo?.name));
        Assert.NotNull(data.LoadWarning);
        Assert.True(File.Exists(path + ".broken"));

        game.Run(data.LoadLastSaveInfo());
        Assert.Null(data.LoadWarning);
        game.Run(data.SaveCurrentDataBase(new()));
        data.DeleteSavegameFromSaveInfo(Assert.Single(data.GetExistingSavegames()!));
        Assert.Equal(["all_saves.data", Path.GetFileName(path) + ".broken"],
            Directory.GetFiles(data.GetSavegameDirectory()!).Select(Path.GetFileName).Order());
    }

    /// <summary>It may be older than the table; but nobody plays without players, clubs or matches.</summary>
    [Theory, InlineData("mail", true), InlineData("employee", true), InlineData("match", false), InlineData("team_data", false)]
    public void A_save_may_lack_a_table(string name, bool isPlayable)
    {
        NewGame(1);
        game.Run(data.SaveCurrentDataBase(new()));
        string path = data.GetExistingSavegames()![0].fileData!.FullPath;
        var save = JsonNode.Parse(File.ReadAllText(path))!;
        save["tables"]!.AsArray().RemoveAll(table => (string?)table!["name"] == name);
        File.WriteAllText(path, save.ToJsonString());
        game.Run(data.LoadLastSaveInfo());
        Assert.Equal(isPlayable, data.LoadProblem is null);
        Assert.Contains(game.Lines, line => line.Contains("Tables that the file lacks: " + name));
    }

    [Fact]
    public void Only_what_is_in_no_save_is_lost_when_the_program_ends()
    {
        Assert.False(data.HasUnsavedGame);
        NewGame(1);
        Assert.True(data.HasUnsavedGame);
        game.Run(data.SaveCurrentDataBase(new()));
        Assert.False(data.HasUnsavedGame);
        DB.Bplayer.Delete(DB.Bplayer.GetId(2));
        Assert.True(data.HasUnsavedGame);
        game.Run(data.LoadLastSaveInfo());
        Assert.False(data.HasUnsavedGame);
        Row.UpdateCurrent_date(new(2025, 7, 2));
        Assert.True(data.HasUnsavedGame);
    }

    /// <summary>He takes up the slot of his old club and changes to the same new one again, or plays on with a copy made by hand.</summary>
    [Theory, InlineData(2, false), InlineData(1, true)]
    public void An_older_slot_played_on_spares_the_newer_career(long team, bool isCopiedByHand)
    {
        NewGame(1);
        game.Run(data.SaveCurrentDataBase(new()));
        string older = data.GetExistingSavegames()![0].fileData!.FullPath;
        if (isCopiedByHand)
            File.Copy(older, older = older.Replace(".zov", " (2).zov"));
        string Play(int day)
        {
            Row.UpdateCurrent_date(new(2025, 8, day));
            Row.UpdateId_team(team);
            game.Run(data.SaveCurrentDataBase(new()));
            return data.GetExistingSavegames()!.Single(slot => slot.saveGameDate.Day == day && slot.TeamId == team).fileData!.FullPath;
        }
        Play(2);
        string newer = Play(3);
        string[] Career() => [File.ReadAllText(newer), File.ReadAllText(newer + ".before")];
        string[] career = Career();

        game.Run(data.LoadSavegameFromSaveInfo(data.GetExistingSavegames()!.Single(slot => slot.fileData!.FullPath == older)));
        Assert.Equal(Play(4), Play(5));
        Assert.Equal(career, Career());
    }

    /// <summary>Its club, or one that it plays against, may come back with the mod that it was played with.</summary>
    [Theory, InlineData(9, 2), InlineData(1, 9)]
    public void A_save_without_its_clubs_is_refused_but_stays(long team, long rival)
    {
        NewGame(team);
        DB.Match.Insert(new() { id_team_a = rival });
        game.Run(data.SaveCurrentDataBase(new()));
        NewGame(1);
        game.Run(data.LoadLastSaveInfo());
        Assert.NotNull(data.LoadProblem);
        Assert.Equal(1, Row.id_team);
        Assert.Single(data.GetExistingSavegames()!);
    }

    [Theory]
    [InlineData("static", "{}")]
    [InlineData("static", """{"tables":[{"name":"TEAM","fields":["id"],"datos":[["1x"]]}]}""")]
    [InlineData("static", """{"tables":[{"name":"TEAM","fields":["id"],"datos":[["1"]]}]}""")]
    [InlineData("dynamic", "{\"tables")]
    [InlineData("dynamic", null)]
    public void A_damaged_mod_costs_no_save(string part, string? text)
    {
        game.Run(data.InitEditorDatabase());
        DatabaseModifications.AddModification(DB.TEAM.GetId(1)!, "name", "Changed");
        game.Run(data.SaveEditorDatabase());
        NewGame(1);
        game.Run(data.SaveCurrentDataBase(new()));
        string[] halves = [.. new[] { "static", "dynamic" }.Select(half => $"{data.GetModDirectory_Base()}mod_global_db_{half}.zov")];
        string[] texts = [.. halves.Select(File.ReadAllText)];
        // Each half under the name of the other is damage, too.
        for (int i = 0; i < 2; i++)
            File.WriteAllText(halves[i], text is null ? texts[1 - i] : halves[i].Contains(part) ? text : texts[i]);

        Statics.Reset();
        (AppInfo.UserFolder, AppInfo.DataFolder, Clock.IsStepped) = (game.Folder, Path.Combine(game.Folder, "Data"), true);
        var next = Manager_Data.GetInstance();
        game.Run(next.Init());
        Assert.True(next.HasLostMod);
        game.Run(next.LoadLastSaveInfo());
        Assert.Equal((null, "Club 0"), (next.LoadProblem, DB.TEAM.GetId(1)!.name));
        Assert.Equal(2, Directory.GetFiles(next.GetModDirectory_Base()!, "*.broken").Length);
    }

    /// <summary>Otherwise it would replace the save of a game that became current meanwhile.</summary>
    [Fact]
    public void A_save_writes_the_game_that_it_began_with()
    {
        NewGame(1);
        var saving = data.SaveCurrentDataBase_AsNewCopy("copy", new());
        saving.MoveNext();
        game.Run((System.Collections.IEnumerator)saving.Current!);
        NewGame(2);
        game.Run(saving);
        Assert.Equal([1L, 1L], data.GetExistingSavegames()!.Select(slot => slot.TeamId));
    }

    [Fact]
    public void No_id_in_a_save_leads_out_of_the_folder()
    {
        NewGame(1);
        Row.UpdateUnique_id("/../../out");
        game.Run(data.SaveCurrentDataBase(new()));
        Assert.Equal("zov_1_out", Assert.Single(data.GetExistingSavegames()!).SaveFileName);
    }

    [Fact]
    public void A_failed_save_leaves_no_entry()
    {
        NewGame(1);
        Directory.CreateDirectory($"{data.GetSavegameDirectory()}zov_1_{Row.unique_id}.zov.new");
        game.Run(data.SaveCurrentDataBase(new()));
        Assert.True(FileManager.SaveFailed);
        Assert.DoesNotContain(game.Lines, line => line.Contains("DATABASE SAVED"));
    }

    [Fact]
    public void A_mod_travels_as_its_differences()
    {
        string pack = data.GetModDirectory_Base() + "Pack/", archive = Path.Combine(game.Folder, "my.zmod");
        game.Run(data.InitEditorDatabase());
        bool? done = null;
        game.Run(data.ExportModifiedDatabase(pack, archive, ok => done = ok));
        Assert.True(done);
        Assert.Contains("\"mods\":[]", File.ReadAllText(pack + DatabaseModifications.FileName));

        DatabaseModifications.AddModification(DB.Bplayer.GetId(1)!, "name", "Zoë");
        DatabaseModifications.AddModification(DB.Bplayer.GetId(1)!, "_height", 201.5f);
        DatabaseModifications.AddModification(DB.Bplayer.GetId(1)!, "wings", 2);
        DatabaseModifications.InsertRow(new CBplayer { name = "New" });
        DatabaseModifications.DeleteRow(DB.Bplayer.GetId(3));
        var summary = new ModSummary();
        game.Run(data.PrintModifiedData(summary));
        Assert.Equal([1L, 4L], summary.Players.Select(player => player.id));
        game.Run(data.SaveEditorDatabase());
        game.Run(data.ExportModifiedDatabase(pack, archive, null));

        game.Run(data.DeleteModDatabase());
        Assert.Equal("Player 0", DB.Bplayer.GetId(1)!.name);
        Directory.Delete(pack, true);
        game.Run(data.ImportModDatabase(pack, archive, true));
        Assert.False(FileManager.SaveFailed);
        Assert.Equal(("Zoë", 201.5f, "New", null), (DB.Bplayer.GetId(1)!.name, DB.Bplayer.GetId(1)!.height, DB.Bplayer.GetId(4)!.name, DB.Bplayer.GetId(3)));

        // The next start begins with the mod.
        Statics.Reset();
        (AppInfo.UserFolder, AppInfo.DataFolder, Clock.IsStepped) = (game.Folder, Path.Combine(game.Folder, "Data"), true);
        game.Run(Manager_Data.GetInstance().Init());
        Assert.Equal("Zoë", Manager_Data.GetInstance().BaseDB!.Bplayer.GetId(1)!.name);
    }

    /// <summary>Either the pictures find no place, or the database can't be written.</summary>
    [Theory, InlineData("Pack/Teams"), InlineData("mod_global_db_static.zov.new/full")]
    public void An_import_that_fails_changes_nothing(string obstacle)
    {
        string mod = data.GetModDirectory_Base()!, archive = Path.Combine(game.Folder, "my.zmod");
        string At(string path)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(mod + path)!);
            return mod + path;
        }
        game.Run(data.InitEditorDatabase());
        DatabaseModifications.AddModification(DB.TEAM.GetId(1)!, "name", "Changed");
        File.WriteAllText(At("Made/Teams/shield_1.png"), "new");
        game.Run(data.ExportModifiedDatabase(mod + "Made/", archive, null));
        game.Run(data.InitEditorDatabase());
        DatabaseModifications.AddModification(DB.TEAM.GetId(2)!, "name", "Mine");
        File.WriteAllText(At(obstacle), "in the way");
        // A picture that the player has not saved yet is his own.
        bool hasOwn = obstacle != "Pack/Teams";
        if (hasOwn)
            File.WriteAllText(At("Pack/Teams/shield_1_temp.png"), "own");

        bool? isImported = null;
        game.Run(data.ImportModDatabase(mod + "Pack/", archive, true, done => isImported = done));
        Assert.Equal((false, "Club 0", "Mine"), (isImported, DB.TEAM.GetId(1)!.name, DB.TEAM.GetId(2)!.name));
        Assert.Equal(hasOwn ? ["shield_1_temp.png"] : [],
            Directory.GetFiles(mod, "shield*", SearchOption.AllDirectories).Where(path => !path.Contains("Made")).Select(Path.GetFileName));

        File.Delete(mod + obstacle);
        if (obstacle.Contains("full"))
            Directory.Delete(Path.GetDirectoryName(mod + obstacle)!);
        game.Run(data.ImportModDatabase(mod + "Pack/", archive, true, done => isImported = done));
        Assert.Equal((true, "Changed", "new"), (isImported, DB.TEAM.GetId(1)!.name, File.ReadAllText(mod + "Pack/Teams/shield_1.png")));
    }

    /// <summary>The next start would have to set the whole mod aside, with all that was in it before.</summary>
    [Fact]
    public void A_pack_that_leaves_no_players_is_refused()
    {
        string archive = Path.Combine(game.Folder, "my.zmod"), pack = data.GetModDirectory_Base() + "Pack/";
        game.Run(data.InitEditorDatabase());
        DatabaseModifications.AddModification(DB.TEAM.GetId(1)!, "name", "Mine");
        game.Run(data.SaveEditorDatabase());
        using (var zip = System.IO.Compression.ZipFile.Open(archive, System.IO.Compression.ZipArchiveMode.Create))
        using (var text = new StreamWriter(zip.CreateEntry(DatabaseModifications.FileName).Open()))
            text.Write($$"""{"version":"{{AppInfo.Version}}","mods":[{{string.Join(",", DB.Bplayer.GetIds().Select(id => $$"""{"id":{{id}},"changeType":3,"table":"bplayer"}"""))}}]}""");
        bool? isImported = null;
        game.Run(data.ImportModDatabase(pack, archive, true, done => isImported = done));
        Assert.Equal((false, 3, "Mine"), (isImported, DB.Bplayer.Count, DB.TEAM.GetId(1)!.name));
    }

    [Theory, InlineData("""{"mods":null}"""), InlineData("""{"mods":[null]}"""), InlineData("""{"mods":[""")]
    public void A_damaged_pack_counts_as_none(string text)
    {
        game.Run(data.InitEditorDatabase());
        var summary = new ModSummary();
        game.Run(DatabaseModifications.LoadChanges(text, summary));
        Assert.True(summary.IsEmpty);
        Assert.Contains(game.Lines, line => line.StartsWith(DatabaseModifications.FileName + " can't be read"));
    }

    [Theory]
    [InlineData("""{"id":1,"changeType":1,"table":"save_game","parameter":"id_team","value":"2"}""")]
    [InlineData("""{"id":1,"changeType":1,"table":"TEAM","parameter":"nothing","value":"2"}""")]
    [InlineData("""{"id":1,"changeType":1,"table":"TEAM","parameter":"id_arena","value":"two"}""")]
    [InlineData("""{"id":1,"changeType":1,"table":"TEAM","parameter":"image_folder","value":"../../x"}""")]
    [InlineData("""{"id":9,"changeType":2,"table":"TEAM","obj":["9"]}""")]
    [InlineData("""{"id":2,"changeType":3,"table":"TEAM"}""")]
    [InlineData("""{"id":1,"changeType":1,"table":"bplayer","parameter":"date_birth","value":"soon"}""")]
    [InlineData("""{"id":1,"changeType":1,"table":"bplayer","parameter":"height","value":"1e38"}""")]
    [InlineData("""{"id":1,"changeType":1,"table":"bplayer","parameter":"id_country","value":"9000000000000000000"}""")]
    [InlineData("long name")]
    public void An_unsound_pack_changes_nothing(string change)
    {
        if (change == "long name")
            change = $$"""{"id":1,"changeType":1,"table":"bplayer","parameter":"name","value":"{{new string('n', 1000)}}"}""";
        game.Run(data.InitEditorDatabase());
        File.WriteAllText(Path.Combine(game.Folder, DatabaseModifications.FileName),
            $$"""{"version":"{{AppInfo.Version}}","mods":[{"id":1,"changeType":1,"table":"TEAM","parameter":"name","value":"Changed"},{{change}}]}""");
        game.Run(DatabaseModifications.ApplyExternalData(game.Folder + "/", DB.CurrentDB!, true));
        Assert.Equal("Club 0", DB.TEAM.GetId(1)!.name);
        Assert.Contains(game.Lines, line => line.StartsWith("IMPORT: the pack is refused"));
    }
}
