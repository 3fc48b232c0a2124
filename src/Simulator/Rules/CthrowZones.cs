namespace Benchside.Simulator;

/// <summary>Where shots are placed on the court: a ring around the basket for each kind, from "zones.xml".</summary>
public sealed class CthrowZones
{
    /// <summary>In the order of <see cref="CEnums.EThrowZone"/>.</summary>
    private static readonly string[] Names =
    [
        "fiba_tiro_libre", "fiba_doble_con_penetracion", "fiba_doble_sin_penetracion", "fiba_triple",
        "nba_tiro_libre", "nba_doble_con_penetracion", "nba_doble_sin_penetracion", "nba_triple",
    ];

    private readonly TThrowZone?[] m_throwZones = new TThrowZone?[Names.Length];

    /// <summary>Metres from the basket; radians from the court's long axis.</summary>
    public sealed record TThrowZone(float minRadius, float maxRadius, float minAngle, float maxAngle);

    public TThrowZone this[CEnums.EThrowZone zone] => m_throwZones[(int)zone]!;

    internal void XmlParseString(string st, List<string> faults)
    {
        RuleFile.Read(SimulatorFiles.Zones, st, faults, file =>
        {
            if (file.Element != "zone")
                return file.Element == "zones";
            int zone = Array.IndexOf(Names, file.getString("name"));
            var ring = new TThrowZone(file.getFloat("min_radius", 0), file.getFloat("max_radius", 0), file.getFloat("min_angle", 0),
                file.getFloat("max_angle", 0));
            if (zone < 0)
                file.Fault("zone 'name' must be 'triple', 'doble_con_penetracion', 'doble_sin_penetracion' or 'tiro_libre' with prefix 'fiba_' or 'nba_'");
            else
                m_throwZones[zone] = ring;
            return true;
        });
        faults.AddRange(Names.Where((_, zone) => m_throwZones[zone] is null).Select(name => $"{SimulatorFiles.Zones}: zone '{name}' is missing"));
    }
}
