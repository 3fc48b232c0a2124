using System.Collections.Concurrent;

namespace Benchside.Foundation;

/// <summary>
/// Work away from the main thread, for which a routine waits. The routine goes on in the first frame after the end,
/// well or not; a failure is logged and kept. When frames are stepped by hand the work runs in place.
/// </summary>
public abstract class WorkerTask : Wait
{
    private static WorkerTask? s_Running;

    [ThreadStatic]
    private static WorkerTask? s_Here;

    private readonly ConcurrentQueue<Action> _deferred = new();
    private volatile bool _isRunning = true;
    private WorkerTask? _outer;

    static WorkerTask() => Statics.OnReset(() => (s_Running, ExceptionHandleOperation) = (null, null));

    /// <summary>Also told of failures: message and stack trace.</summary>
    public static Action<string, string>? ExceptionHandleOperation { get; set; }

    public bool isRunning => _isRunning;

    /// <summary>The first failure; null when all went well.</summary>
    public Exception? Failure { get; private set; }

    /// <summary>While a task runs, the database belongs to it alone.</summary>
    public static bool MayTouchData => s_Running is null || s_Here is not null;

    public override bool KeepWaiting
    {
        get
        {
            if (_isRunning)
                return true;
            // A listener that fails ends neither the wait nor the news for the others.
            while (_deferred.TryDequeue(out var action))
                try
                {
                    action();
                }
                catch (Exception e)
                {
                    Fail(e);
                }
            return false;
        }
    }

    /// <summary>Inside a task, keeps <paramref name="action"/> for the main thread and answers true.</summary>
    public static bool Defer(Action action)
    {
        if (s_Here is not { } task)
            return false;
        while (task._outer is { } outer)
            task = outer;
        task._deferred.Enqueue(action);
        return true;
    }

    /// <summary>The body: runs the work on the current thread and marks the end whatever happens.</summary>
    protected void Run(Action work)
    {
        _outer = s_Here;
        s_Here = this;
        s_Running = _outer ?? this;
        try
        {
            work();
        }
        catch (Exception e)
        {
            Fail(e);
        }
        finally
        {
            s_Here = _outer;
            s_Running = _outer;
            _isRunning = false;
        }
    }

    /// <summary>Lets a helper thread of this task count as part of it.</summary>
    protected void Join(Action work)
    {
        var before = s_Here;
        s_Here = this;
        try
        {
            work();
        }
        catch (Exception e)
        {
            Fail(e);
        }
        finally
        {
            s_Here = before;
        }
    }

    protected void Fail(Exception e)
    {
        Failure ??= e;
        Log.Error(e.Message);
        Log.Error(e.StackTrace ?? "");
        ExceptionHandleOperation?.Invoke(e.Message, e.StackTrace ?? "");
    }

    /// <summary>Starting may fail too, for want of memory or threads: that ends the wait like any failure.</summary>
    protected void Launch(Action start, Action work)
    {
        if (Clock.IsStepped || s_Here is not null)
        {
            Run(work);
            return;
        }
        s_Running = this;
        try
        {
            start();
        }
        catch (Exception e)
        {
            Fail(e);
            s_Running = null;
            _isRunning = false;
        }
    }
}

/// <summary>One action on a thread of its own.</summary>
public sealed class WaitForThreadedTask : WorkerTask
{
    public WaitForThreadedTask(Action? task, ThreadPriority priority = ThreadPriority.Normal)
    {
        void Work() => task?.Invoke();
        Launch(() => new Thread(() => Run(Work)) { Priority = priority, IsBackground = true, Name = nameof(WaitForThreadedTask) }.Start(), Work);
    }
}

/// <summary>Several actions side by side; each must keep to data of its own. A failing one doesn't stop the others.</summary>
public sealed class WaitForThreadedMultiTask : WorkerTask
{
    public WaitForThreadedMultiTask(Action?[]? tasks)
    {
        void Work() => Parallel.ForEach(tasks ?? [], task => Join(() => task?.Invoke()));
        Launch(() => Task.Run(() => Run(Work)), Work);
    }
}
