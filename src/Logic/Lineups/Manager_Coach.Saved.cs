namespace Benchside.Logic;

/// <content>Line-ups that the user keeps under a name.</content>
public sealed partial class Manager_Coach
{
    /// <summary>A line-up as it lies in the save.</summary>
    public sealed class LineupSaveHelper
    {
        public Row[] lineups = [];

        public sealed class Row
        {
            public short num_position;
            public long id_team;
            public long id_bplayer;
            public bool aligned;
            public int minutes;
        }

        internal static LineupSaveHelper Of(IEnumerable<CTeam_lineup_position> rows) => new()
        {
            lineups = [.. rows.Select(row =>
                new Row { num_position = row.num_position, id_team = row.id_team, id_bplayer = row.id_bplayer, aligned = row.aligned, minutes = row.minutes })],
        };
    }

    public void Lineup_SaveNew(List<CTeam_lineup_position> currentLineup, string name) =>
        manager_Global.SetPersistenceRow(DAO_Global_persistence.PERSISTENCE_TYPE.Lineup, name, LineupSaveHelper.Of(currentLineup));

    public void Lineup_OverwriteSaved(CGlobal_persistence savedLineup, List<CTeam_lineup_position> currentLineup) =>
        manager_Global.UpdatePersistenceRow(savedLineup, savedLineup.name ?? "", LineupSaveHelper.Of(currentLineup));

    public void Lineup_DeleteSaved(CGlobal_persistence savedLineup) => manager_Global.DeletePersistenceRow(savedLineup);

    /// <summary>Players who have left the club since are replaced by gaps.</summary>
    public void Lineup_LoadSaved(long id_team, CGlobal_persistence savedLineup)
    {
        if (DAO_Global_persistence.Deserialize<LineupSaveHelper>(savedLineup) is not { } saved)
            return;
        var rows = DAO_Team_lineup_position.GetLineupFromTeam(id_team).ToDictionary(row => row.num_position);
        foreach (var old in saved.lineups)
        {
            var row = rows.GetValueOrDefault(old.num_position) ?? AddRow(id_team, old.num_position, old.aligned);
            row.UpdateId_bplayer(old.id_bplayer);
            row.UpdateMinutes(old.minutes);
            row.UpdateAligned(old.aligned);
        }
        Lineup_ValidatePositions(id_team);
    }
}
