using System.Collections;

namespace Benchside.Engine;

/// <summary>
/// An enumerator that runs across frames. It may yield null (wait a frame), a <see cref="Wait"/>, another enumerator
/// (run it first), an <see cref="Attempt"/> (run it first, and go on if it fails) or a <see cref="Routine"/> (wait for
/// its end, and go on in the same frame).
/// </summary>
public sealed class Routine
{
    private readonly Stack<IEnumerator> _steps = new();
    private List<Routine>? _waiting;
    private Wait? _wait;
    private bool _isWaitingForRoutine;
    private bool _isStepping;

    internal Routine(IEnumerator steps, bool whileHidden)
    {
        _steps.Push(steps);
        WhileHidden = whileHidden;
    }

    internal bool WhileHidden { get; }

    public bool HasEnded { get; private set; }

    /// <summary>What it threw; null when it ended well, was stopped, or still runs.</summary>
    public Exception? Failure { get; private set; }

    public void Stop()
    {
        if (HasEnded)
            return;
        HasEnded = true;
        // An enumerator can't be left while it runs: its own step leaves it.
        if (!_isStepping)
            Leave();
        Wake();
    }

    internal void Begin() => Step();

    internal void Frame()
    {
        if (HasEnded || _isWaitingForRoutine)
            return;
        try
        {
            if (_wait is { KeepWaiting: true })
                return;
        }
        catch (Exception e)
        {
            Fail(e);
            return;
        }
        _wait = null;
        Step();
    }

    private void Step()
    {
        _isStepping = true;
        try
        {
            while (!HasEnded && _steps.TryPeek(out var current))
            {
                try
                {
                    if (!current.MoveNext())
                        Pop();
                    else if (HasEnded || !Goes(current.Current))
                        return;
                }
                catch (Exception e) when (_steps.Any(steps => steps is Attempt))
                {
                    Log.Error(e.ToString());
                    while (Pop() is not Attempt) { }
                }
            }
        }
        catch (Exception e)
        {
            Fail(e);
            return;
        }
        finally
        {
            _isStepping = false;
            if (HasEnded)
                Leave();
        }
        if (HasEnded)
            return;
        HasEnded = true;
        Wake();
    }

    /// <summary>True when the routine goes on at once.</summary>
    private bool Goes(object? yielded)
    {
        switch (yielded)
        {
            case null:
                return false;
            case Wait wait:
                wait.Begin();
                _wait = wait;
                return false;
            case IEnumerator inner:
                _steps.Push(inner);
                return true;
            case Routine other when other.HasEnded:
                return true;
            case Routine other:
                (other._waiting ??= []).Add(this);
                _isWaitingForRoutine = true;
                return false;
            default:
                throw new InvalidOperationException($"A routine can't wait for a {yielded.GetType().Name}");
        }
    }

    private void Fail(Exception e)
    {
        Failure = e;
        Log.Error(e.ToString());
        HasEnded = true;
        Leave();
        Wake();
    }

    private IEnumerator Pop()
    {
        var left = _steps.Pop();
        (left as IDisposable)?.Dispose();
        return left;
    }

    private void Leave()
    {
        while (_steps.Count > 0)
            Pop();
    }

    private void Wake()
    {
        var waiting = _waiting;
        _waiting = null;
        foreach (var routine in waiting ?? [])
        {
            routine._isWaitingForRoutine = false;
            if (!routine.HasEnded)
                routine.Step();
        }
    }
}

/// <summary>Steps that may fail: the failure is logged, and the routine that yielded them goes on.</summary>
public sealed class Attempt(IEnumerator steps) : IEnumerator
{
    private bool _isBegun;

    public object Current => steps;

    public bool MoveNext() => !_isBegun && (_isBegun = true);

    public void Reset() => _isBegun = false;
}

/// <summary>Something that a routine waits for; asked once a frame, from the next frame on.</summary>
public abstract class Wait
{
    public abstract bool KeepWaiting { get; }

    protected internal virtual void Begin() { }

    /// <summary>Game time: stands still while the clock's scale is 0.</summary>
    public static Wait Seconds(double seconds) => new TimeWait(seconds, () => Clock.Time);

    public static Wait RealSeconds(double seconds) => new TimeWait(seconds, () => Clock.RealTime);

    public static Wait Until(Func<bool> condition) => new ConditionWait(condition);

    private sealed class TimeWait(double seconds, Func<double> now) : Wait
    {
        private double _end;

        public override bool KeepWaiting => now() < _end - 1e-9;

        protected internal override void Begin() => _end = now() + seconds;
    }

    private sealed class ConditionWait(Func<bool> condition) : Wait
    {
        public override bool KeepWaiting => !condition();
    }
}
