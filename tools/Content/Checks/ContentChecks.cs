using Benchside.Simulator;

namespace Benchside.Content;

/// <summary>What the game finds in its data folder.</summary>
/// <param name="Texts">The text of each key, in every language of the table.</param>
/// <param name="Files">The other files by their path in the folder.</param>
public sealed record BuiltContent(BasketData Data, IReadOnlyDictionary<string, string[]> Texts, IReadOnlyDictionary<string, string> Files)
{
    public static BuiltContent Read(string folder)
    {
        var data = new BasketData();
        foreach (string part in (string[])["static", "dynamic"])
            foreach (var table in DBJsonData.Read(File.ReadAllBytes(Path.Combine(folder, "BD", $"initial_global_db_{part}.zov"))).tables!)
                data.LoadFromJsonTable_SingleTable(table);
        return new(data,
            File.ReadLines(Path.Combine(folder, "locales.txt")).Select(line => line.Split('\t')).ToDictionary(cells => cells[0], cells => cells[1..]),
            Directory.GetFiles(Path.Combine(folder, SimulatorFiles.Folder))
                .ToDictionary(path => $"{SimulatorFiles.Folder}/{Path.GetFileName(path)}", File.ReadAllText));
    }
}

/// <summary>One rule that the world must keep. A new rule is a new class of this kind; nothing else has to know it.</summary>
public interface IContentCheck
{
    /// <summary>Every breach, with table, row and value.</summary>
    IEnumerable<string> Run(BuiltContent built);
}

public static class ContentChecks
{
    /// <summary>The faults of the current database; empty when it may be shipped.</summary>
    public static List<string> Run(BuiltContent built)
    {
        // Before the first game there is no date but the device's, and ages must not depend on that.
        Clock.FixedDevice = DAO_Save_game.GetfirstSeasonDate();
        return
        [
            .. typeof(ContentChecks).Assembly.GetTypes()
                .Where(type => typeof(IContentCheck).IsAssignableFrom(type) && type.IsClass)
                .OrderBy(type => type.Name, StringComparer.Ordinal)
                .SelectMany(type => ((IContentCheck)Activator.CreateInstance(type)!).Run(built)),
        ];
    }

    public static string Named(this CCOMPETITION competition) => $"COMPETITION {competition.id} ({competition.name})";

    public static string Named(this CTEAM team) => $"TEAM {team.id} ({team.name})";

    public static string Named(this CBplayer player) => $"bplayer {player.id} ({player.name} {player.surname})";

    public static bool IsContinental(this CCOMPETITION competition) =>
        competition.Type is N_COMPETITION_TYPE.ContinentalPrimary or N_COMPETITION_TYPE.ContinentalSecondary or N_COMPETITION_TYPE.ContinentalThird;

    public static List<CBplayer> Squad(this BasketData data, long club) =>
        [.. data.Bplayer_data.WithId_team(club).Where(row => !row.junior).Select(row => data.Bplayer.GetId(row.id_bplayer)).OfType<CBplayer>()];

    /// <summary>The phases in the order in which they are played; what a broken chain does not reach is missing.</summary>
    public static List<CCompetition_phase> Phases(this BasketData data, long competition)
    {
        var phases = new List<CCompetition_phase>();
        var next = data.Competition_phase.WithId_competition(competition).FirstOrDefault(phase => phase.id_phase_previous == 0);
        while (next is not null && !phases.Contains(next))
        {
            phases.Add(next);
            next = data.Competition_phase.GetId(next.id_phase_next);
        }
        return phases;
    }

    /// <summary>The clubs of the competition's first phase.</summary>
    public static List<CTEAM> Clubs(this BasketData data, long competition) =>
        [.. data.Competition_phase_team.WithId_competition(competition).Where(row => !row.junior).Select(row => data.TEAM.GetId(row.id_team)).OfType<CTEAM>()];

    /// <summary>Leagues that are played by the usual rules, with a table and a play-off.</summary>
    public static IEnumerable<CCOMPETITION> Leagues(this BasketData data) =>
        data.COMPETITION.lst.Where(row => row.Type == N_COMPETITION_TYPE.League && row.rule_type == N_RULE_TYPE.FIBA);
}
