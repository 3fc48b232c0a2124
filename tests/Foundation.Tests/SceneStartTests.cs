/*
 * Steps a test game by hand and checks the order in which services, screens, events, threaded
 * tasks and timed updates do their work. The nested managers and screens write what happens to
 * them into one static list, heard, which the constructor empties before each test. Most tests
 * then compare that list as a whole, so a changed order fails as surely as a missing entry.
 * Services go through Register first, and DependencyManager.OnPostInit, run as a routine, then
 * starts them.
 */
using System.Collections;
using System.Runtime.CompilerServices;

namespace Benchside.Foundation.Tests;

/// <summary>The life of services and events, stepped frame by frame.</summary>
public sealed class SceneStartTests : IDisposable
{
    /// <summary>
    /// Static, because the nested services and screens write to it without knowing the test
    /// instance.
    /// </summary>
    private static readonly List<string> heard = [];
    private readonly TestGame game = new();

    public SceneStartTests() => heard.Clear();

    public void Dispose() => game.Dispose();

    private class Manager_Team : VarnoScriptable
    {
        [GetDependency] protected readonly Manager_Time manager_Time = null!;

        public override void OnRegisterDependency() => heard.Add(GetType().Name + " registered");

        public override void InitDependency()
        {
            base.InitDependency();
            heard.Add(GetType().Name + (manager_Time is null ? " injected without time" : " injected"));
        }

        public override IEnumerator Init()
        {
            heard.Add(GetType().Name + " starts");
            yield return null;
            heard.Add(GetType().Name + " ready");
        }
    }

    /// <summary>
    /// As a subclass it inherits the field that asks for Manager_Time, so it is injected with its
    /// own class. Registered after Manager_Team, it also shows that a subclass does not take the
    /// place of its base: the screens still get Manager_Team.
    /// </summary>
    private sealed class Manager_Time : Manager_Team;

    private sealed class Screen : VarnoBehaviour
    {
        /// <summary>
        /// Starts out filled so that the test can tell an untouched field from one that injection
        /// has set to null. Without a registered Manager_Team the screen must report nobody.
        /// </summary>
        [GetDependency] private readonly Manager_Team? manager_Team = new();

        public override IEnumerator Init()
        {
            heard.Add($"screen gets {manager_Team?.GetType().Name ?? "nobody"}");
            yield break;
        }
    }

    private static void Register(params IDependency[] services)
    {
        foreach (var service in services)
        {
            DependencyManager.RegisterDependency(service);
            service.OnRegisterDependency();
        }
        // A second pass, because a service may need one that is registered after it: Manager_Team
        // comes first in the list and needs Manager_Time.
        foreach (var service in services)
            service.InitDependency();
    }

    [Fact]
    public void Services_are_registered_injected_and_started_in_order()
    {
        Register(new Manager_Team(), new Manager_Time());
        // Added before the services have started, this screen has to wait: its Init is heard only
        // after both managers are ready, and still before the callback "scene loaded".
        game.Stage.Root.Add(new SceneObject("early")).Add(new Screen());
        game.Stage.StartRoutine(DependencyManager.OnPostInit(() => heard.Add("scene loaded")));
        game.Step(3);
        // No step follows, so the last entry of the list proves that a screen added to a running
        // scene is injected and started during Add itself.
        game.Stage.Root.Add(new SceneObject("late")).Add(new Screen());
        Assert.Equal(
            [
                "Manager_Team registered", "Manager_Time registered",
                "Manager_Team injected", "Manager_Time injected",
                "Manager_Team starts", "Manager_Team ready", "Manager_Time starts", "Manager_Time ready",
                "screen gets Manager_Team", "scene loaded", "screen gets Manager_Team",
            ], heard);

        DependencyManager.ClearScene();
        var screen = new Screen();
        // This screen is on no stage, so the test makes the calls itself, injection before Init.
        // One MoveNext runs the body of Init up to its yield break.
        screen.InitDependency();
        screen.Init().MoveNext();
        Assert.Equal("screen gets nobody", heard[^1]);

        // Manager_Team is registered alone here, so its injection finds no Manager_Time and
        // throws, naming both the service and what it needs.
        var missing = Assert.Throws<InvalidOperationException>(() => Register(new Manager_Team()));
        Assert.Contains("Manager_Team needs Manager_Time", missing.Message);
    }

    [Fact]
    public void What_a_scene_shows_and_destroys_is_forgotten()
    {
        game.Run(DependencyManager.OnPostInit());
        var row = ShowAndDestroy();
        game.Step();
        GC.Collect();
        Assert.False(row.IsAlive);

        // Kept out of line so that no local of the calling test still holds the screen when the
        // garbage is collected. Only the weak reference leaves the method, so a row that is still
        // alive must be held by the stage or the services.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference ShowAndDestroy()
        {
            var screen = new Screen();
            game.Stage.Root.Add(new SceneObject("row")).Add(screen);
            screen.Object.Destroy();
            return new(screen);
        }
    }

    private class Base_Event : IGameEvent;

    private sealed class Derived_Event : Base_Event;

    [Fact]
    public void Events_reach_the_listeners_of_exactly_their_class()
    {
        // With no EventManager on the stage a trigger doesn't throw, but leaves two lines in the
        // log.
        EventManager.TriggerEvent(new Base_Event());
        Assert.Equal(["Event manager not initialized yet", "Event Manager has not been instanciated"], game.Lines);

        game.Stage.Root.Add(new EventManager());
        void Late(Base_Event e) => heard.Add("late");
        // Changes the listeners in the middle of a trigger. The running round keeps its list, so
        // Second is still heard and Late is not; the next round has Late and no longer Second.
        void First(Base_Event e)
        {
            heard.Add("first");
            EventManager.AddListener<Base_Event>(Late);
            EventManager.RemoveListener<Base_Event>(Second);
        }
        void Second(Base_Event e) => heard.Add("second");
        void Once(Base_Event e) => heard.Add("once");
        void Derived(Derived_Event e) => heard.Add("derived");
        EventManager.AddListener<Base_Event>(First);
        // The same listener added again counts once, as "first" appears a single time per round.
        EventManager.AddListener<Base_Event>(First);
        EventManager.AddListenerOnce<Base_Event>(Once);
        EventManager.AddListener<Base_Event>(Second);
        EventManager.AddListener<Derived_Event>(Derived);

        EventManager.TriggerEvent(new Base_Event());
        Assert.Equal(["first", "once", "second"], heard);
        heard.Clear();
        EventManager.TriggerEvent(new Base_Event());
        // The class of the object decides and not the type argument: only the listener of
        // Derived_Event hears this, and those of Base_Event stay silent.
        EventManager.TriggerEvent<Base_Event>(new Derived_Event());
        Assert.Equal(["first", "late", "derived"], heard);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_task_ends_its_wait_whatever_happens_and_its_events_come_first(bool stepped)
    {
        Clock.IsStepped = stepped;
        game.Stage.Root.Add(new EventManager());
        // This listener throws on the first event of the task, to show that the second event is
        // delivered and the waiting routine goes on all the same.
        EventManager.AddListener<Derived_Event>(_ => throw new InvalidOperationException("a deaf ear"));
        int main = Environment.CurrentManagedThreadId;
        EventManager.AddListener<Base_Event>(_ => heard.Add(Environment.CurrentManagedThreadId == main ? "event" : "event on a worker"));
        WaitForThreadedTask? failing = null;

        IEnumerator Wait()
        {
            // The events are triggered inside the work but heard after "work done", on the main
            // thread and before the routine goes on.
            yield return new WaitForThreadedTask(() =>
            {
                EventManager.TriggerEvent(new Derived_Event());
                EventManager.TriggerEvent(new Base_Event());
                heard.Add("work done");
            });
            heard.Add("goes on");
            // The exception ends the wait instead of the routine. It is kept in Failure, and its
            // message is logged.
            yield return failing = new WaitForThreadedTask(() => throw new InvalidOperationException("on purpose"));
            // Neither an empty place in the list nor a missing list may keep the wait from ending.
            yield return new WaitForThreadedMultiTask([null, () => { }]);
            yield return new WaitForThreadedMultiTask(null);
            heard.Add("end");
        }

        var routine = game.Stage.StartRoutine(Wait());
        // The limit of 1000 frames turns a wait that never ends into a failed comparison below.
        // With an unstepped clock each round sleeps a millisecond to give a worker time.
        for (int i = 0; i < 1000 && !routine.HasEnded; i++, Thread.Sleep(stepped ? 0 : 1))
            game.Step();
        Assert.Equal(["work done", "event", "goes on", "end"], heard);
        Assert.Equal("on purpose", failing?.Failure?.Message);
        Assert.Contains("on purpose", game.Lines);
        Assert.True(WorkerTask.MayTouchData);
    }

    [Fact]
    public void Updates_run_at_their_interval_while_their_owner_is_shown()
    {
        var module = game.Stage.Root.Add(new Module_Update());
        game.Stage.StartRoutine(module.Init());
        var owner = new Screen();
        game.Stage.Root.Add(new SceneObject("owner")).Add(owner);
        int seconds = 0, frames = 0;
        module.Add(owner, () => seconds++, 1);
        string id = module.Add(null, () => frames++);

        var counts = new List<int>();
        for (int i = 0; i < 5; i++)
        {
            // Time left over is carried on: steps of 0.75 s add up to 0.75, 1.5, 2.25, 3 and 3.75
            // s, so an interval of 1 s has passed 0, 1, 2, 3 and 3 times.
            game.Step(1, 0.75);
            counts.Add(seconds);
        }
        Assert.Equal([0, 1, 2, 3, 3], counts);

        owner.Object.Active = false;
        module.Remove(id);
        game.Step(4, 0.75);
        Assert.Equal((3, 6), (seconds, frames));
        owner.Object.Active = true;
        // The 0.75 s left over before the owner was hidden and this step make 1.5 s, enough for
        // one call. The seconds spent hidden are not made up for with further calls.
        game.Step(1, 0.75);
        Assert.Equal(4, seconds);
        owner.Object.Destroy();
        game.Step(4, 0.75);
        Assert.Equal((4, 6), (seconds, frames));
    }
}
