using System.Diagnostics;

namespace Benchside.Probe;

/// <summary>A new game, a full match day, saving and loading.</summary>
internal sealed class GameMeasurement : Measurement
{
    private const long TopClub = 200;

    public override void Run(Dictionary<string, double> values)
    {
        using var user = new UserFolder();
        Log.IsQuiet = true;
        HeadlessGame? game = null;
        values["loadWorldMs"] = Once(() => game = new HeadlessGame(new Stage()));
        values["newGameMs"] = Once(() => game!.NewGame(TopClub));
        MeasureDay(game!, values);
        if (SaveFile is not null)
        {
            string copy = Path.Combine(AppInfo.UserFolder, "Save", "long.zov");
            File.Copy(SaveFile, copy);
            File.SetLastWriteTime(copy, Clock.Device.AddMinutes(1));
            game!.LoadGame(1);
        }
        values["saveMs"] = Once(() => game!.Run(HeadlessGame.Get<Manager_Global>().SaveGameData()));
        values["loadGameMs"] = Once(() => game!.LoadGame(1));
    }

    /// <summary>The first Saturday on which all leagues play, with all that follows its matches; scaled to 100 of them.</summary>
    private static void MeasureDay(HeadlessGame game, Dictionary<string, double> values)
    {
        HeadlessGame.IsStatistical = true;
        while (DAO_Match.GetAllMatchesFromDate(DAO_Save_game.GetCurrentDate()).Count < 80)
            game.PlayDay();
        HeadlessGame.IsStatistical = false;
        int matches = DAO_Match.GetAllMatchesFromDate(DAO_Save_game.GetCurrentDate()).Count;
        values["dayOf100Ms"] = Once(game.PlayDay) * 100 / matches;
    }

    private static double Once(Action action)
    {
        long start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
