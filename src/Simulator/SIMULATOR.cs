using System.Collections;
using System.Globalization;
using System.Xml;

namespace Benchside.Simulator;

/// <summary>The static door to the match that the user watches, and the rule files that every match plays by.</summary>
public static class SIMULATOR
{
    /// <summary>In which all numbers of rule files and tables are written.</summary>
    public static readonly CultureInfo Culture = CultureInfo.GetCultureInfo("en-US");

    private static SimulatorRules? _rules;

    /// <summary>The scripts of the court, as text until the first match is watched: there are many.</summary>
    private static string? _court;
    private static CPlayMatch? _playMatch;

    static SIMULATOR() => Statics.OnReset(() => (_rules, _court, _playMatch) = (null, null, null));

    /// <summary>The rule files have been read; with faults in them no match can be loaded.</summary>
    public static bool loaded => _rules is not null;

    public static SimulatorRules Rules => _rules ?? throw new InvalidOperationException("The rule files of the match have not been read yet");

    public static CConfig CONFIG => Rules.Config;

    /// <summary>The engine of the match that is watched.</summary>
    public static CPlayMatch PLAY_MATCH => _playMatch ??= new(Rules) { m_playMatchChapas = _court is null ? null : Court(_court) };

    public static CInputMatch INPUT_MATCH => PLAY_MATCH.INPUT_MATCH;

    public static COutputMatchWriter MATCH_WRITER => PLAY_MATCH.MATCH_WRITER;

    /// <summary>Null before a match was loaded.</summary>
    public static clsPartido? Match => _playMatch?.m_match;

    /// <summary>Regular periods of the match.</summary>
    public static int numQuartersMatch => Match is null ? 4 : INPUT_MATCH.numQuartersMatch;

    /// <inheritdoc cref="CPlayMatch.quarterLive"/>
    public static int quarterLive => Match is null ? -1 : PLAY_MATCH.quarterLive;

    /// <inheritdoc cref="CPlayMatch.overtimeLive"/>
    public static int overtimeLive => Match is null ? 0 : PLAY_MATCH.overtimeLive;

    /// <inheritdoc cref="CPlayMatch.prorrogaLive"/>
    public static bool prorrogaLive => Match is not null && PLAY_MATCH.prorrogaLive;

    /// <summary>Reads the rule files, once for the whole run.</summary>
    public static IEnumerator Load()
    {
        if (loaded)
            yield break;
        var texts = new Dictionary<string, string>();
        foreach (string name in (string[])[.. SimulatorFiles.Rules, SimulatorFiles.Court])
            yield return LoadAndReadFromStreamingAssets(Path.Combine(AppInfo.DataFolder, SimulatorFiles.Folder, name), text => texts[name] = text);
        UseRules(new(name => texts[name], LocaleManager.getLiteral), texts[SimulatorFiles.Court]);
    }

    /// <param name="court">The text of the court's scripts; null where nobody watches a court.</param>
    public static void UseRules(SimulatorRules rules, string? court = null)
    {
        (_rules, _court, _playMatch) = (rules, court, null);
        if (rules.Faults.Count > 0)
            Log.Error($"No match can be played, the rule files have {rules.Faults.Count} faults:\n{string.Join('\n', rules.Faults)}");
    }

    private static CPlayMatchChapas Court(string text)
    {
        var scripts = new CourtScripts(text);
        if (scripts.Faults.Count > 0)
            Log.Error($"The court's scripts have {scripts.Faults.Count} faults:\n{string.Join('\n', scripts.Faults)}");
        return new(scripts);
    }

    /// <param name="OnLoaded">Takes the text; "" when there is no such file.</param>
    public static IEnumerator LoadAndReadFromStreamingAssets(string path, Action<string> OnLoaded) => FileManager.LoadFromStreamingAssets(path, OnLoaded);

    /// <summary>A number from <paramref name="min"/> up to but without <paramref name="max"/>, for all that accompanies the match.</summary>
    public static float RandomValueInRange(float min, float max) => PLAY_MATCH.RandomValueInRange(min, max);

    public static float floatParse(string p) => float.Parse(p, Culture);

    /// <summary>An attribute of the element at which the reader stands; <paramref name="def"/> when it is absent.</summary>
    public static string getString(XmlReader reader, string attr, string def) => reader.GetAttribute(attr) ?? def;

    /// <inheritdoc cref="getString"/>
    public static bool getBool(XmlReader reader, string attr, bool def) => reader.GetAttribute(attr) switch
    {
        null => def,
        "1" => true,
        "0" => false,
        var word => bool.Parse(word),
    };

    /// <inheritdoc cref="getString"/>
    public static float getFloat(XmlReader reader, string attr, float def) => reader.GetAttribute(attr) is { } text ? floatParse(text) : def;

    /// <inheritdoc cref="getString"/>
    public static int getInt(XmlReader reader, string attr, int def) => reader.GetAttribute(attr) switch
    {
        null => def,
        "" => 0,
        var text => int.Parse(text, Culture),
    };
}
