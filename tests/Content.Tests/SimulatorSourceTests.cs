namespace Benchside.Content.Tests;

/// <summary>A slip in the simulator's sources is named with its file and line, all slips at once.</summary>
public sealed class SimulatorSourceTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("decisions.txt", "rebote_de_{fuera,tapon}:", "rebote_de_{fuera,arriba}:", "there is no decision \"rebote_de_arriba\"")]
    [InlineData("decisions.txt", "@rebound_attack", "@rebound_attacker", "there is no outcome \"rebound_attacker\"")]
    [InlineData("decisions.txt", "hay_tactica_jugar_para: =0 | =1", "hay_tactica_jugar_para: =0 | =0.123", "\"0.123\" is no value that a decision can have")]
    [InlineData("decisions.txt", "saque_inicial:", "saque_inicial", "no \"name: text\"")]
    [InlineData("decisions.txt", "*play_for", "@order_done_attack | - | - | - | -", "\"order_done_attack\" ends a coach's order")]
    [InlineData("outcomes.txt", "add_defensive_rebound_to_defender_slot_1 swap NEXT", "add_defensive_rebound_to_defender_slot_1 swap",
        "play would go on with a jump ball")]
    [InlineData("outcomes.txt", "steal:STEAL", "theft:STEAL", "\"theft:STEAL\" is no \"line:PHRASE\"")]
    [InlineData("outcomes.txt", "in:THREE_ASSISTED", "in:THREE_BY_LUCK", "phrases.tsv has no words for THREE_BY_LUCK")]
    [InlineData("outcomes.txt", "shot3:SHOT_THREE in:THREE_ASSISTED", "shot2:SHOT_THREE in:THREE_ASSISTED", "needs one line with the shot that it books")]
    [InlineData("outcomes.txt", "foul add_free_throws=3 FOULED", "foul FOULED", "a shooter and no free throws")]
    [InlineData("lines.csv", "build,8-13.5,8.5-15.5,11-19,start_time", "build,8-13.5,8.5-15.5,11-19,", "must start the clock with its first line")]
    [InlineData("lines.csv", "quick,3-7,4-8,5-9", "quick,3-7,4-8,5-13", "outlasts the shot clock of 14 seconds")]
    [InlineData("lines.csv", "whistle,3,3,3,stop_time", "whistle,3,3,3,", "must stop the clock with its last line")]
    public void Slips_are_named(string file, string text, string slip, string named)
    {
        string folder = Path.Combine(game.Folder, "simulator");
        Directory.CreateDirectory(folder);
        foreach (string path in Directory.GetFiles(Path.Combine(Sources(), "simulator")))
            File.Copy(path, Path.Combine(folder, Path.GetFileName(path)));
        string source = File.ReadAllText(Path.Combine(folder, file));
        Assert.Contains(text, source);
        File.WriteAllText(Path.Combine(folder, file), source.Replace(text, slip));

        string told = Assert.Throws<SourceException>(() => new MakeSimulator().Run(new World(game.Folder))).Message;
        Assert.Contains(named, told);
        Assert.Matches(@"simulator/(decisions|outcomes)\.txt line \d+: ", told);
    }

    private static string Sources()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "content", "simulator")))
                return Path.Combine(folder.FullName, "content");
        throw new DirectoryNotFoundException("The authored files are not above the tests");
    }
}
