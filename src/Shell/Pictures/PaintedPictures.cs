/*
 * Paints pictures on demand and keeps them by key. Exists and Load both go through Find, which
 * asks the store first and calls Make on a miss. Make takes the key apart into folder, name and
 * bracketed part, and the folder chooses the painter; names are looked up in the game's data
 * through the DAO and DB classes. The store holds what was painted from the data of that moment,
 * so a changed row shows only after Forget or after the store has filled up.
 */
using SkiaSharp;

namespace Benchside.Shell;

/// <summary>The game's own pictures: each key has a painter that makes its picture the first time it is asked for.</summary>
/// <param name="shieldInMod">Its own shield stands on a club's court; null for a painted one.</param>
internal sealed class PaintedPictures(Func<CTEAM, Picture?> shieldInMod) : IAssetSource
{
    /// <summary>More than any screen shows; who scrolls through the whole market does not fill the memory.</summary>
    private const int Kept = 3000;

    /// <summary>
    /// Null is stored as well: a key with nothing to paint is worked out once and then answered
    /// from here.
    /// </summary>
    private readonly Dictionary<string, Picture?> _pictures = [];

    /// <summary>
    /// Needed after a change of the data, since a kept picture does not follow its row.
    /// </summary>
    public void Forget() => _pictures.Clear();

    /// <summary>
    /// Keys with neither ending are refused before Find, so they take no place in the store. Asking
    /// for existence already paints the picture, and a Load that follows finds it ready.
    /// </summary>
    public bool Exists(string key) => key.EndsWith(".png", StringComparison.Ordinal) || key.EndsWith(']') ? Find(key) is not null : false;

    public object? Load(string key) => Find(key);

    private Picture? Find(string key)
    {
        if (_pictures.TryGetValue(key, out var picture))
            return picture;
        // The whole store goes at once, nulls included, because no order of use is kept. Pictures
        // still shown are only let go here, not disposed.
        if (_pictures.Count >= Kept)
            _pictures.Clear();
        // The entry is written after Make returns, so a painter that throws leaves nothing behind
        // and the next call tries again.
        return _pictures[key] = Make(key);
    }

    /// <summary>Null where there is no such thing to paint.</summary>
    private Picture? Make(string key)
    {
        // "Bplayers/Generic/x_generic_white_hair_black_none.png[7_25_3]" gives the part "7_25_3"
        // and the file before the bracket. A key without brackets is all file, with an empty part.
        int bracket = key.EndsWith(']') ? key.LastIndexOf('[') : -1;
        string part = bracket < 0 ? "" : key[(bracket + 1)..^1], file = bracket < 0 ? key : key[..bracket];
        // Without a slash IndexOf is -1, Max makes it 0, and the empty folder ends in the null
        // case below.
        string folder = file[..Math.Max(0, file.IndexOf('/'))], stem = Path.GetFileNameWithoutExtension(file);
        // Only what stands before the first underscore is dropped:
        // "x_generic_white_hair_black_none" becomes "generic_white_hair_black_none". With no
        // underscore, -1 + 1 keeps the whole stem.
        string name = stem[(stem.IndexOf('_') + 1)..];
        // Covers both "x_empty" and "x_empty_1"; in the second the name is "empty_1", so the stem
        // has to be searched.
        bool isEmpty = name == "empty" || stem.Contains("_empty_", StringComparison.Ordinal);
        // Empty pictures are tested before the lookups, as no row answers to them. A shirt's name
        // carries three more characters after the team's photo name; they are cut for the lookup,
        // and a final 1 picks the variant.
        return folder switch
        {
            "Bplayers" => isEmpty ? Faces.Empty() : file.StartsWith("Bplayers/Generic/", StringComparison.Ordinal) ? Player(name, part) : null,
            "Employees" => isEmpty ? Faces.Empty() : Employee(part),
            "Teams" => isEmpty ? part.EndsWith('1') ? Shields.Band(null) : Shields.Empty()
                : DAO_TEAM.GetTeamByPhoto(name) is { } team ? part.EndsWith('1') ? Shields.Band(team) : Shields.Of(team) : null,
            "Shirts" => isEmpty ? Shirts.Of(null, true, "")
                : DAO_TEAM.GetTeamByPhoto(name[..Math.Max(0, name.Length - 3)]) is { } team ? Shirts.Of(team, name.EndsWith('1')) : null,
            "TeamNumbers" => isEmpty ? Shirts.Digits(Kit.Light, Kit.Dark) : DAO_TEAM.GetTeamByPhoto(name) is { } team ? Digits(Kit.Of(team)) : null,
            "TeamCourts" => isEmpty ? Courts.Of(null, null)
                : file.Contains("/Competitions/", StringComparison.Ordinal) ? Competition(name) is { } competition ? Courts.Of(competition) : null
                : DAO_TEAM.GetTeamByPhoto(name) is { } team ? Court(team) : null,
            "Countries" => Flags.Of(name),
            "Continents" => Continents.Of(name),
            "Competitions" => isEmpty ? Marks.NoCompetition() : Competition(name) is { } competition ? Marks.Competition(competition) : null,
            "Trophies" => Trophy(name),
            "Sponsors" => isEmpty ? Marks.Plain("finance", 240)
                : DB.SPONSOR.Fill().FirstOrDefault(row => row.photo == name) is { } sponsor ? Marks.Sponsor(sponsor.name ?? "") : null,
            "Televisions" => isEmpty ? Marks.Plain("play", 160)
                : DB.TELEVISION.Fill().FirstOrDefault(row => row.photo == name) is { } television ? Marks.Television(television.name ?? "") : null,
            "Stages" => isEmpty ? Marks.Plain("world", 178) : Marks.Camp(name),
            "Press" => isEmpty ? Marks.Plain("news")
                : DB.PRESS.Fill().FirstOrDefault(row => row.photo == name) is { } press ? Marks.Medium(press.name ?? "") : null,
            "SocialSpecialSender" => isEmpty ? Marks.Plain("person") : SenderLooks.Of(name) is { } looks ? Faces.Of(looks) : Marks.Sender(name),
            "SimulatorKeySituations" => stem.EndsWith("empty", StringComparison.Ordinal) ? Marks.Plain("ball", 160) : Marks.Situation(stem),
            "NCAA" => stem == "conference_empty" ? Marks.Plain("world") : Enum.TryParse<N_NCAA_CONFERENCE>(stem, out _) ? Marks.Conference(stem) : null,
            _ => null,
        };
    }

    private Picture Court(CTEAM team)
    {
        // Asked before painting starts, so the choice between the pack's shield and the painted
        // one is settled once for this court.
        var own = shieldInMod(team);
        return Courts.Of(team, own is null ? easel => Shields.Paint(easel, team) : easel => easel.Picture(own));
    }

    private static CCOMPETITION? Competition(string logo) => DAO_COMPETITION.GetCompetitionByPhoto(logo);

    private static Picture Digits(Kit kit)
    {
        // The second colour has to stand out from the digits: bright ink gets the main colour
        // darkened by 0.4, dark ink gets it lightened by 0.6.
        var ink = Kit.OnTop(kit.Main, kit.Text);
        return Shirts.Digits(ink, ink.Brightness > 0.5f ? kit.Main.Mix(Colour.Black, 0.4f) : kit.Main.Mix(Colour.White, 0.6f));
    }

    /// <param name="name">The looks: "generic_white_hair_black_none".</param>
    /// <param name="part">Whose: id, age and club; empty for nobody in particular.</param>
    private static Picture? Player(string name, string part)
    {
        // Exactly five pieces are required; the first is not read. An unknown skin or hair colour
        // refuses the key, because Faces needs both.
        string[] looks = name.Split('_');
        if (looks.Length != 5 || !Enum.TryParse<N_BPLAYER_SKIN_COLOR>(looks[1], out var skin) || skin is N_BPLAYER_SKIN_COLOR.none
            || !Enum.TryParse<N_BPLAYER_HAIR_COLOR>(looks[3], out var hair))
            return null;
        // An unknown beard is no reason to refuse: the face is painted without one.
        var beard = Enum.TryParse<N_BPLAYER_BEARD_TYPE>(looks[4], out var known) ? known : N_BPLAYER_BEARD_TYPE.none;
        // "7_25_3" becomes 7, 25 and 3, and a piece that is no number becomes 0. A part that is
        // not empty must have three pieces, as all three are read below; an empty one means age 25
        // and no club.
        long[] whose = part.Length == 0 ? [0, 25, 0] : [.. part.Split('_').Select(number => long.TryParse(number, out long value) ? value : 0)];
        return Faces.Of(new(whose[0], skin, looks[2] == nameof(N_BPLAYER_HAIR_TYPE.bald), hair, beard, (int)whose[1])
        {
            Kit = Kit.Of(DAO_TEAM.GetTeam(whose[2])),
        });
    }

    /// <summary>
    /// The id in the brackets alone decides; the name in the key is not looked at.
    /// </summary>
    private static Picture? Employee(string part) =>
        long.TryParse(part, out long id) && DB.Employee.GetId(id) is { } employee ? Faces.Of(StaffLooks.Of(employee)) : null;

    /// <param name="name">The logo, and the award after it; or "generic_" and a kind.</param>
    private static Picture? Trophy(string name)
    {
        if (name == "empty")
            return Trophies.Of(0, Kit.None.Main, N_COMPETITION_TYPE.SuperCup, null);
        if (name.StartsWith("generic_", StringComparison.Ordinal))
            return Trophies.Of(1, "#2f6fd0", name == "generic_league" ? N_COMPETITION_TYPE.League : N_COMPETITION_TYPE.Cup,
                SeasonAward.All.FirstOrDefault(award => name == "generic_" + award.GenericName));
        // The full name is tried before any award is cut off, so a logo that happens to end like
        // an award still finds its own competition.
        if (Competition(name) is { } own)
            return Trophies.Of(own.id, Kit.Read(own.color, "#2f6fd0"), own.Type, null);
        // Cuts the award and its underscore from the end and looks up the rest. When that is no
        // competition, the search goes on, as another award's name may fit the same ending.
        foreach (var award in SeasonAward.All)
            if (name.EndsWith("_" + award.Name, StringComparison.Ordinal) && Competition(name[..^(award.Name.Length + 1)]) is { } competition)
                return Trophies.Of(competition.id, Kit.Read(competition.color, "#2f6fd0"), competition.Type, award);
        return null;
    }
}
