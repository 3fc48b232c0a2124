using System.Xml;

namespace Benchside.Simulator;

/// <summary>
/// Reads a rule file element by element and notes every slip in it, with its line: what is misspelt would otherwise be
/// missing from the match in silence.
/// </summary>
internal sealed class RuleFile
{
    private readonly string _name;
    private readonly XmlReader _reader;
    private readonly List<string> _faults;
    private readonly HashSet<string> _asked = [];

    private RuleFile(string name, XmlReader reader, List<string> faults) => (_name, _reader, _faults) = (name, reader, faults);

    /// <summary>The element at which the file stands.</summary>
    public string Element => _reader.Name;

    /// <param name="start">Called for each element; answers false for one that the file doesn't know.</param>
    public static void Read(string name, string text, List<string> faults, Func<RuleFile, bool> start, Action<RuleFile>? end = null)
    {
        if (text.Length == 0)
        {
            faults.Add($"{name}: the file is missing or empty");
            return;
        }
        using var reader = XmlReader.Create(new StringReader(text));
        var file = new RuleFile(name, reader, faults);
        try
        {
            while (reader.Read())
            {
                bool isEmpty = reader.IsEmptyElement;
                if (reader.NodeType == XmlNodeType.Element)
                    file.Start(start);
                if (reader.NodeType == XmlNodeType.EndElement || (reader.NodeType == XmlNodeType.Element && isEmpty))
                    end?.Invoke(file);
            }
        }
        catch (XmlException e)
        {
            faults.Add($"{name}: {e.Message}");
        }
    }

    private void Start(Func<RuleFile, bool> start)
    {
        _asked.Clear();
        if (!start(this))
        {
            Fault($"there is no element '{Element}'");
            return;
        }
        while (_reader.MoveToNextAttribute())
            if (!_asked.Contains(_reader.Name))
                Fault($"there is no attribute '{_reader.Name}'");
        _reader.MoveToElement();
    }

    public void Fault(string text) => _faults.Add($"{_name}({((IXmlLineInfo)_reader).LineNumber}): {text}");

    public string getString(string attr, string def = "") => Get(attr, def, SIMULATOR.getString);

    public bool getBool(string attr, bool def = false) => Get(attr, def, SIMULATOR.getBool);

    public float getFloat(string attr, float def) => Get(attr, def, SIMULATOR.getFloat);

    public int getInt(string attr, int def = 0) => Get(attr, def, SIMULATOR.getInt);

    /// <summary>The quantity of that key; null without the attribute.</summary>
    public TProbability? getKey(string attr)
    {
        string key = getString(attr);
        if (key.Length == 0)
            return null;
        if (!TProbability.llamadas.TryGetValue(key, out var found))
            Fault($"'{attr}': there is no key '{key}'");
        return found;
    }

    private T Get<T>(string attr, T def, Func<XmlReader, string, T, T> read)
    {
        _asked.Add(attr);
        try
        {
            return read(_reader, attr, def);
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            Fault($"'{attr}': {e.Message}");
            return def;
        }
    }
}
