namespace Benchside.Logic.Tests;

public sealed class ServiceTests
{
    [Fact]
    public void Every_scene_start_registers_all_managers_once_and_prepares_them()
    {
        using var test = new TestGame();
        var game = new HeadlessGame(test.Stage);
        var managers = typeof(GameServices).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Manager_Base)) && !type.IsNested).ToList();
        Assert.Equal(managers.Count, GameServices.Managers.Count(manager => manager.GetType().Assembly == typeof(GameServices).Assembly));
        foreach (var type in managers)
            Assert.IsType(type, DependencyManager.Get(type));

        int heard = 0;
        HeadlessGame.Get<Manager_Happens>().RegisterAllEvents(_ => heard++);
        HeadlessGame.Get<Manager_Happens>().TriggerHappen(N_HAPPEN_EVENT.SeasonStart);
        game.Reload();
        HeadlessGame.Get<Manager_Happens>().TriggerHappen(N_HAPPEN_EVENT.SeasonStart);
        Assert.Equal(1, heard);
        Assert.NotEmpty(DAO_TEAM.Fill());
    }
}
