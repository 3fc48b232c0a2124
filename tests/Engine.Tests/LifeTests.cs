using System.Collections;

namespace Benchside.Engine.Tests;

public sealed class LifeTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    private sealed class Probe(string name, List<string> heard) : Component, IFrame
    {
        public Action? Created { get; init; }

        public Action? Destroyed { get; init; }

        protected override void OnCreated()
        {
            heard.Add(name + " created");
            Created?.Invoke();
        }

        protected override void OnEnabled() => heard.Add(name + " enabled");

        protected override void OnStarted() => heard.Add(name + " started");

        protected override void OnDisabled() => heard.Add(name + " disabled");

        protected override void OnDestroyed()
        {
            heard.Add(name + " destroyed");
            Destroyed?.Invoke();
        }

        public void OnFrame() => heard.Add(name + " frame");
    }

    private SceneObject Make(string name, Action? created = null)
    {
        var o = new SceneObject(name);
        o.Add(new Probe(name, heard) { Created = created });
        return o;
    }

    private string Heard()
    {
        string text = string.Join(", ", heard);
        heard.Clear();
        return text;
    }

    [Fact]
    public void A_subtree_comes_alive_parents_first_and_ends_whole()
    {
        var parent = Make("parent");
        var hidden = Make("hidden");
        hidden.Active = false;
        parent.Add(Make("child"));
        parent.Add(hidden);
        Assert.Equal("", Heard());

        game.Stage.Root.Add(parent);
        Assert.Equal("parent created, child created, hidden created, parent enabled, child enabled", Heard());
        game.Step();
        Assert.Equal("parent started, child started, parent frame, child frame", Heard());

        hidden.Active = true;
        game.Step();
        Assert.Equal("hidden enabled, hidden started, parent frame, child frame, hidden frame", Heard());

        parent.Destroy();
        Assert.Equal("parent disabled, child disabled, child destroyed, hidden disabled, hidden destroyed, parent destroyed", Heard());
        Assert.False(parent.Exists());
        game.Step();
        Assert.Equal("", Heard());
    }

    [Fact]
    public void What_a_component_adds_while_it_is_created_is_enabled_after_its_parent()
    {
        SceneObject parent = null!;
        parent = Make("parent", () => parent.Add(Make("late")));
        game.Stage.Root.Add(parent);
        Assert.Equal("parent created, late created, parent enabled, late enabled", Heard());
    }

    [Fact]
    public void What_a_newcomer_shows_while_it_is_created_comes_alive_too()
    {
        var old = Make("old");
        old.Active = false;
        game.Stage.Root.Add(old);
        game.Stage.Root.Add(Make("new", () => old.Active = true));
        Assert.Equal("old created, new created, new enabled, old enabled", Heard());
    }

    [Fact]
    public void Routines_step_once_a_frame_and_go_on_when_what_they_wait_for_ends()
    {
        var host = new SceneObject("host");
        var probe = host.Add(new Probe("host", []));
        game.Stage.Root.Add(host);
        bool open = false;

        IEnumerator Inner()
        {
            heard.Add("inner 1");
            yield return null;
            heard.Add("inner 2");
        }
        IEnumerator Outer()
        {
            heard.Add("outer 1");
            yield return Inner();
            heard.Add("outer 2");
            yield return Wait.Seconds(0.5);
            heard.Add("outer 3");
            yield return Wait.Until(() => open);
            heard.Add("outer 4");
        }
        IEnumerator Waiting(Routine other)
        {
            yield return other;
            heard.Add("after outer");
        }

        var outer = probe.StartRoutine(Outer());
        var waiting = game.Stage.StartRoutine(Waiting(outer));
        Assert.Equal("outer 1, inner 1", Heard());
        game.Step();
        Assert.Equal("inner 2, outer 2", Heard());
        game.Step(1, 0.4);
        Assert.Equal("", Heard());
        game.Step(1, 0.1);
        Assert.Equal("outer 3", Heard());
        game.Step();
        open = true;
        game.Step();
        Assert.Equal("outer 4, after outer", Heard());
        Assert.True(waiting.HasEnded);
    }

    [Fact]
    public void A_hidden_host_stops_its_routines_and_a_failing_one_harms_nobody()
    {
        var host = new SceneObject("host");
        Probe probe = null!;
        probe = host.Add(new Probe("host", []) { Destroyed = () => probe.StartRoutine(Count("outlives"), whileHidden: true) });
        game.Stage.Root.Add(host);
        IEnumerator Count(string name)
        {
            while (true)
            {
                heard.Add(name);
                yield return null;
            }
        }
        static IEnumerator Fail()
        {
            yield return null;
            throw new InvalidOperationException("on purpose");
        }

        IEnumerator Try()
        {
            yield return new Attempt(Fail());
            heard.Add("went on");
        }

        Assert.Null(probe.StartRoutine(Try()).Failure);
        game.Step();
        Assert.Equal("went on", Heard());
        var failing = probe.StartRoutine(Fail());
        probe.StartRoutine(Count("shown"));
        probe.StartRoutine(Count("always"), whileHidden: true);
        Heard();
        game.Step();
        Assert.Equal("shown, always", Heard());
        Assert.Equal("on purpose", failing.Failure?.Message);
        Assert.Contains(game.Lines, line => line.Contains("on purpose"));

        host.Active = false;
        game.Step();
        Assert.Equal("always", Heard());
        host.Destroy();
        game.Step();
        Assert.Equal("", Heard());
    }

    [Fact]
    public void Generators_repeat_from_the_seed_the_day_and_their_name()
    {
        int[] Draw(long seed, int day, string name)
        {
            Randoms.Begin(seed);
            Randoms.BeginDay(new DateTime(2026, 1, day));
            var source = name == "a match" ? Randoms.ForMatch(5) : Randoms.For(name);
            return [.. Enumerable.Range(0, 20).Select(_ => source.Next(1000))];
        }

        var first = Draw(7, 1, "market");
        Assert.Equal(first, Draw(7, 1, "market"));
        Assert.NotEqual(first, Draw(8, 1, "market"));
        Assert.NotEqual(first, Draw(7, 2, "market"));
        Assert.NotEqual(first, Draw(7, 1, "finances"));
        // A fixture comes back every season, with other luck.
        Assert.Equal(Draw(7, 1, "a match"), Draw(7, 1, "a match"));
        Assert.NotEqual(Draw(7, 1, "a match"), Draw(7, 2, "a match"));
        var source = Randoms.For("even");
        var counts = new int[10];
        for (int i = 0; i < 100_000; i++)
            counts[source.Next(-3, 7) + 3]++;
        Assert.All(counts, count => Assert.InRange(count, 9_500, 10_500));
    }
}
