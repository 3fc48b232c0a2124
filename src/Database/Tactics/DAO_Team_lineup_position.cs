namespace Benchside.Database;

/// <summary>The slots of the clubs' lineups: five starters, then the bench.</summary>
public static class DAO_Team_lineup_position
{
    public static DaoList<CTeam_lineup_position> Fill() => DB.Team_lineup_position.Fill();

    private static readonly Comparer<CTeam_lineup_position> ByNumber = Comparer<CTeam_lineup_position>.Create((a, b) =>
        a.num_position != b.num_position ? a.num_position.CompareTo(b.num_position) : a.Order.CompareTo(b.Order));

    /// <summary>All slots, by number.</summary>
    public static List<CTeam_lineup_position> GetLineupFromTeam(long id_team)
    {
        List<CTeam_lineup_position> slots = [.. DB.Team_lineup_position.WithId_team(id_team)];
        slots.Sort(ByNumber);
        return slots;
    }

    /// <summary>The slots of the match squad, by number, also the empty ones.</summary>
    public static List<CTeam_lineup_position> GetMeetingFromTeam(long id_team) => GetLineupFromTeam(id_team).FindAll(slot => slot.aligned);

    /// <summary>The player's slot at his present club; null when he has none.</summary>
    public static CTeam_lineup_position? GetLineupFromBplayer(CBplayer bplayer)
    {
        long id_team = bplayer.Data.id_team;
        return DB.Team_lineup_position.WithId_bplayer(bplayer.id).FirstOrDefault(slot => slot.id_team == id_team);
    }
}
