namespace Benchside.Logic;

/// <summary>Something that happened in the game's world; ids are 0 and texts empty where they say nothing.</summary>
public sealed class Happen(N_HAPPEN_EVENT happenEvent)
{
    public N_HAPPEN_EVENT happenEvent = happenEvent;
    public N_HAPPEN_CHANGETYPE changeType;
    public long id_bplayer;
    public long id_other_team2;

    /// <summary>The opponent, or a new club.</summary>
    public long id_other_team;
    public long id_competition;
    public long id_match;
    public long id_country;
    public string extraData1 = "";
    public string extraData2 = "";
    public long id_press;
    public long id_social_special_sender;
}
