using System.Diagnostics;
using System.Globalization;

namespace Benchside.Content;

/// <summary>Makes the data folder of the game out of the authored files. Ends with 0 only when there is nothing to complain about.</summary>
internal static class Program
{
    private static readonly IContentStep[] Steps =
    [
        new ReadTexts(),
        new MakeBalance(),
        new MakePlaces(),
        new MakeCatalogues(),
        new MakeCompetitions(),
        new MakeClubs(),
        new MakePlayers(),
        new MakeTactics(),
        new MakeStaff(),
        new MakeFixtures(),
        new MakeMeetings(),
        new MakePast(),
        new DraftRights(),
        new MakeMessages(),
        new MakeSimulator(),
        new TranslateTexts(),
    ];

    private static int Main(string[] arguments)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        if (arguments.Length is not (1 or 2))
        {
            Console.Error.WriteLine("usage: content OUTFOLDER [SOURCES]\n       content missing LANGUAGE");
            return 2;
        }
        var watch = Stopwatch.StartNew();
        try
        {
            if (arguments is ["missing", var language])
                return ListMissing(Compile(FindSources()), language);
            var world = Compile(arguments.Length > 1 ? arguments[1] : FindSources());
            var faults = ContentChecks.Run(new BuiltContent(world.Data, world.Texts, world.Files));
            foreach (string fault in faults)
                Console.Error.WriteLine("content: error : " + fault);
            if (faults.Count > 0)
                return 1;
            DataFolder.Write(world, arguments[0]);
            Console.WriteLine($"The world is built: {world.Data.TEAM.Count} clubs, {world.Data.Bplayer.Count} players, {world.Data.Match.Count} matches, {watch.ElapsedMilliseconds} ms");
            return 0;
        }
        catch (SourceException e)
        {
            foreach (string fault in e.Message.Split('\n'))
                Console.Error.WriteLine("content: error : " + fault);
            return 1;
        }
    }

    /// <summary>The English texts that a language doesn't have yet, for its file.</summary>
    private static int ListMissing(World world, string language)
    {
        int column = world.Languages.ToList().IndexOf(language);
        var missing = world.Texts.Where(text => (column < 0 || text.Value[column].Length == 0) && !world.Quotes.ContainsKey(text.Key) && !IsName(text.Key)
            && TranslateTexts.HasWords(text.Value[0]));
        foreach (string english in missing.Select(text => text.Value[0]).Distinct())
            Console.WriteLine(english + "\t");
        return 0;
    }

    /// <summary>Cities and the conferences of the colleges keep their names in every language.</summary>
    private static bool IsName(string key) => key.StartsWith("_city_") || key.StartsWith("_ui_NCAA_conference_");

    public static World Compile(string sources)
    {
        var world = new World(sources);
        DB.SetCurrentDB(world.Data);
        foreach (var step in Steps)
            step.Run(world);
        return world;
    }

    /// <summary>The folder "content" of the repository in which the program was built.</summary>
    private static string FindSources()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "content", "countries.csv")))
                return Path.Combine(folder.FullName, "content");
        throw new SourceException("The folder of the sources is not found");
    }
}
