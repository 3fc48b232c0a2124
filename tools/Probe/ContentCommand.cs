using Benchside.Content;

namespace Benchside.Probe;

/// <summary>Checks the built world beside the program against every rule.</summary>
internal sealed class ContentCommand : Command
{
    public override string Usage => "[--data FOLDER]";

    public override bool Run(Arguments arguments)
    {
        var built = BuiltContent.Read(arguments.Get("data", AppInfo.DataFolder));
        DB.SetCurrentDB(built.Data);
        var faults = ContentChecks.Run(built);
        foreach (string fault in faults)
            Console.Error.WriteLine(fault);
        new Report
        {
            ["tables"] = built.Data.Static.Concat(built.Data.Dynamic).Count(table => table.HasData()),
            ["clubs"] = built.Data.TEAM.Count,
            ["players"] = built.Data.Bplayer.Count,
            ["competitions"] = built.Data.COMPETITION.Count,
            ["matches"] = built.Data.Match.Count,
            ["faults"] = faults.Count,
        }.Print(arguments);
        return faults.Count == 0;
    }
}
