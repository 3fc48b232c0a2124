namespace Benchside.Content.Tests;

public sealed class BuiltWorldTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_world_loads_as_the_game_loads_it()
    {
        var data = BuiltWorld.Load();
        Assert.Equal(data.Bplayer.Count, data.Bplayer_data.Count);
        Assert.Equal(data.Bplayer.Count, data.Bplayer_state.Count);
        Assert.NotEmpty(data.Match.Fill());
    }
}
