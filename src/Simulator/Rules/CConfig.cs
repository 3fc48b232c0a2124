namespace Benchside.Simulator;

/// <summary>The parameters of "config.xml": which keys and comments the engine uses, and the plays of the playbooks.</summary>
public sealed class CConfig
{
    private readonly Dictionary<string, TConfigParameter> m_paramsToSaveInUserConfig = [];

    /// <param name="type">The kind of a play of the playbook: the name of an <see cref="N_TACTICS_ATTACK_TYPE"/>.</param>
    /// <param name="version">The play's variant.</param>
    /// <param name="attack_id">The play in a club's playbook, and the key of its name.</param>
    public sealed record TConfigParameter(string value, string type, string version, string attack_id);

    /// <summary>Parameters marked "user" are not for the match.</summary>
    internal void XmlParseString(string st, List<string> faults) => RuleFile.Read(SimulatorFiles.Config, st, faults, file =>
    {
        if (file.Element != "parameter")
            return file.Element == "config";
        string name = file.getString("name");
        var parameter = new TConfigParameter(file.getString("value"), file.getString("type"), file.getString("version"), file.getString("attack_id"));
        if (file.getBool("user"))
            return true;
        if (!m_paramsToSaveInUserConfig.TryAdd(name, parameter))
            file.Fault($"'{name}' stands there twice");
        return true;
    });

    public string getString(string name, string def) => m_paramsToSaveInUserConfig.TryGetValue(name, out var found) ? found.value : def;

    public float getFloat(string name, float def) =>
        m_paramsToSaveInUserConfig.TryGetValue(name, out var found) ? SIMULATOR.floatParse(found.value) : def;

    public int getInt(string name, int def) =>
        m_paramsToSaveInUserConfig.TryGetValue(name, out var found) ? int.Parse(found.value, SIMULATOR.Culture) : def;

    /// <summary>In the order of the file, whatever the case of the letters.</summary>
    public List<TConfigParameter> getParametersByType(string type) =>
        [.. m_paramsToSaveInUserConfig.Values.Where(parameter => parameter.type.Equals(type, StringComparison.OrdinalIgnoreCase))];

    public TConfigParameter? getParameterByAttackId(string attack_id) =>
        m_paramsToSaveInUserConfig.Values.FirstOrDefault(parameter => parameter.attack_id.Equals(attack_id, StringComparison.OrdinalIgnoreCase));
}
