namespace Benchside.Simulator;

/// <summary>A junior side as the squad logic prepares it for a match.</summary>
public sealed class MatchTeam_Junior
{
    public long id_team { get; set; }

    public List<CBplayer> bplayers { get; set; } = [];

    /// <summary>By period; an entry may be missing.</summary>
    public MatchQuarter_Junior?[] quarters { get; set; } = [];

    public List<MatchChange_Junior> changes { get; set; } = [];

    public MatchTactics_Junior tactics { get; set; } = new();

    /// <summary>The side can play.</summary>
    public bool valid { get; set; }
}

public sealed class MatchQuarter_Junior
{
    public int quarter { get; set; }

    public long id_bplayer_1 { get; set; }

    public long id_bplayer_2 { get; set; }

    public long id_bplayer_3 { get; set; }

    public long id_bplayer_4 { get; set; }

    public long id_bplayer_5 { get; set; }
}

public sealed class MatchChange_Junior
{
    public int quarter { get; set; }

    public long id_bplayer_in { get; set; }

    public short position { get; set; }

    public int minute { get; set; }
}

public sealed class MatchTactics_Junior
{
    public int innerGame { get; set; }

    public N_TACTICS_DEFENSIVE n_tactics_defensive { get; set; }

    public N_TACTICS_DEFENSIVE_PRESSURE n_tactics_defensive_pressure { get; set; }

    public N_TACTICS_DEFENSIVE_ZONE_TYPE n_tactics_defensive_zone_type { get; set; }
}
