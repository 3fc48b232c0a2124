using System.Text.RegularExpressions;

namespace Benchside.Probe;

/// <summary>
/// Clicks on whatever there is, for thousands of steps, as a curious player would; tells every error and every text that
/// nobody should read, with a picture and the clicks that led there.
/// </summary>
internal sealed partial class WanderCommand : Command
{
    private const int Remembered = 6;

    /// <summary>So many steps on one day, without a page that is new, lead nowhere.</summary>
    private const int StandsStill = 1000;

    /// <summary>Long enough for a page or a popup to come.</summary>
    private const double Pause = 0.6;

    public override string Usage =>
        "[--save FILE] [--club ID] [--difficulty easy|medium|hard] [--days N] [--steps 1000] [--seed S] [--size 1280x720] --out FOLDER";

    public override bool Run(Arguments arguments)
    {
        if (!arguments.Has("out"))
        {
            Console.Error.WriteLine(Usage);
            return false;
        }
        using var user = new UserFolder();
        var (errors, told, clicks) = (new List<string>(), new HashSet<string>(), new Queue<string>());
        Log.IsQuiet = true;
        Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error)
                errors.Add(text);
        };
        Clock.IsStepped = true;
        var (width, height) = arguments.Size("size", 1280, 720);
        var stage = new Stage();
        var canvas = stage.Root.Add(new SceneObject("Canvas")).Add(new Canvas());
        canvas.FitTo(width, height);
        var person = new Person(stage, canvas, Directory.CreateDirectory(arguments.Get("out")).FullName);
        if (!new ShownGame(stage, canvas, arguments).Show(nameof(UI_TYPE.Game_Home)))
            return false;
        var visited = new Dictionary<string, int>();
        Randoms.Begin(arguments.Number("seed", 1));
        // The game's own generators begin anew with each day: while a day does not pass, the same clicks would come back.
        var random = new RandomSource((ulong)arguments.Number("seed", 1));
        var (day, standing) = (DAO_Save_game.GetCurrentDate(), 0);
        for (int step = arguments.Number("steps", 1000); step > 0; step--)
        {
            person.Wait(Pause);
            errors.AddRange(canvas.Object.All<Text>(hiddenToo: false).Select(text => text.Value ?? "")
                .Where(text => PictureCheck.Unreadable().IsMatch(text)).Select(text => "unreadable: " + text));
            foreach (string error in errors.ToList())
                if (told.Add(Number().Replace(error, "#")))
                {
                    Console.WriteLine($"{string.Join(" > ", clicks)} in {person.Screen?.UIType}\n    {error}");
                    person.Photograph($"{told.Count}", after: 0);
                }
            errors.Clear();
            string page = $"{person.Screen?.UIType}";
            bool isMoving = visited.TryAdd(page, 0) || day != DAO_Save_game.GetCurrentDate();
            visited[page]++;
            day = DAO_Save_game.GetCurrentDate();
            standing = isMoving ? 0 : standing + 1;
            if (standing == StandsStill)
            {
                Console.WriteLine($"stands still: {StandsStill} steps without a new page on {day:d}, last {string.Join(" > ", clicks)}");
                person.Photograph("stands-still", after: 0);
            }
            var controls = person.See<Control>();
            if (controls.Count == 0)
                continue;
            // Time goes on as well.
            var control = random.Next(5) == 0 && person.NextStep() is { } next ? next : controls[random.Next(controls.Count)];
            string name = control.Object.All<Text>(hiddenToo: false).FirstOrDefault()?.Value ?? control.GetType().Name;
            // Leaving would end the walk.
            if (name == LocaleManager.getLiteral("_ui_pause_menu_exit"))
                continue;
            clicks.Enqueue($"{person.Screen?.UIType}:{name}");
            if (clicks.Count > Remembered)
                clicks.Dequeue();
            person.Press(control);
        }
        Console.WriteLine($"{visited.Count} pages until {DAO_Save_game.GetCurrentDate():d}: {string.Join(' ', visited.OrderByDescending(page => page.Value).Select(page => $"{page.Key} {page.Value}"))}");
        return told.Count == 0;
    }

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();
}
