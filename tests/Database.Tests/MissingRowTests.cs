using static Benchside.Database.DAO_Bplayer_contract;

namespace Benchside.Database.Tests;

public sealed class MissingRowTests : IDisposable
{
    private readonly TinyWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void Missing_rows_are_added_once_and_nobody_who_looks_adds_more()
    {
        var (arena, competition) = (world.Add(DB.ARENA, new()), world.Add(DB.COMPETITION, new()));
        var club = world.Add(DB.TEAM, new() { id_arena = arena.id });
        var player = world.Player(club);
        var withoutRole = world.Player(club);
        world.Add(DB.Bplayer_contract, new() { id_bplayer = withoutRole.id });
        string before = State();
        Look();
        Assert.Equal(before, State());

        MissingRows.Add();
        GenerateMissingContracts();
        Assert.Equal((50, 5000, false), (club.Data.reputation, arena.Data.stands_capacity, competition.Data.is_playable));
        Assert.Equal((new DateTime(2025, 7, 1), new DateTime(2026, 6, 30)), (competition.Data.date, competition.Data.date_signings));
        Assert.All([player, withoutRole], signed => Assert.True(signed.Contract!.n_bplayer_role > 0));
        string complete = State();
        MissingRows.Add();
        GenerateMissingContracts();
        Look();
        Assert.Equal(complete, State());

        void Look()
        {
            foreach (DaoRow row in (DaoRow[])[player, withoutRole, club, arena, competition])
                foreach (var property in row.GetType().GetProperties())
                    property.GetValue(row);
            Assert.Equal(player.Contract is null, GetBplayerRole(player) == N_BPLAYER_ROLE.None);
            Assert.NotEqual(N_BPLAYER_ROLE.None, GetBplayerRole(withoutRole));
        }
    }

    /// <summary>Every row as the next save has it.</summary>
    private static string State() => string.Join('\n', DB.CurrentDB!.Dynamic.SelectMany(table =>
        table.SaveToJsonTable().datos!.Select(row => $"{table.GetTableName()} {string.Join('|', row)}")));
}
