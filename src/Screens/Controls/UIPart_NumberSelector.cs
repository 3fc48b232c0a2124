/*
 * Holds a number in val and keeps the text field and both arrows in line with it. The arrows call
 * Step with the seconds held, GetRange turns these into a distance, and an accepted target reaches
 * the owner through SetValue_WithNotify. Typing changes val at once through Read, but the owner
 * hears of it when editing ends. Changes of bounds, suffix or excluded numbers redraw without
 * telling the owner.
 */
namespace Benchside.Screens;

/// <summary>
/// A whole number between two arrows, to be typed or stepped. An arrow that is held steps faster and further, so that
/// small and very large amounts are reached quickly. Only what the player does is told to the owner.
/// </summary>
public sealed class UIPart_NumberSelector : VarnoBehaviour
{
    private const float LeastEffort = 1, MostEffort = 500;

    private long val, min, max = long.MaxValue;
    private string suffix = "";
    private bool showValueWhenDisabled;
    private IReadOnlyCollection<long> invalid_numbers = [];
    private Action<long>? Callback_ValueChanged;

    public required UIPart_NumberSelector_Arrow Button_Previous { get; init; }

    public required UIPart_NumberSelector_Arrow Button_Next { get; init; }

    public TextField? Input_Number { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Previous.SetUp(held => Step(held, -1));
        Button_Next.SetUp(held => Step(held, 1));
        if (Input_Number is null)
            return;
        Input_Number.Changed += Read;
        // Editing is over: the text is rewritten in its formatted form, and the owner is told even
        // if the number came out the same.
        Input_Number.Ended += text =>
        {
            Read(text);
            Show(val);
            Callback_ValueChanged?.Invoke(val);
        };
    }

    /// <param name="maxVal">0 for no upper bound.</param>
    public void SetUp(long newVal, Action<long>? onChanged, long minVal, long maxVal)
    {
        (min, max, Callback_ValueChanged) = (minVal, maxVal == 0 ? long.MaxValue : maxVal, onChanged);
        SetValue_WithoutNotify(newVal);
    }

    public long GetValue() => val;

    public void SetValue_WithoutNotify(long value) => Show(Bounded(value));

    public void SetValue_WithNotify(long value)
    {
        SetValue_WithoutNotify(value);
        Callback_ValueChanged?.Invoke(val);
    }

    /// <summary>
    /// The value may lie outside the bounds until the next bounded setter or typing pulls it back
    /// in.
    /// </summary>
    public void SetValue_WithoutMinMax(long value) => Show(value);

    public void UpdateMin(long value)
    {
        min = value;
        SetValue_WithoutNotify(val);
    }

    public void UpdateMax(long value)
    {
        // Taken as it is: 0 is a bound of 0 here, while SetUp reads it as none.
        max = value;
        SetValue_WithoutNotify(val);
    }

    /// <summary>The arrows pass over them, and they can't be typed.</summary>
    public void UpdateInvalidNumbers(IReadOnlyCollection<long> numbers)
    {
        invalid_numbers = numbers;
        SetValue_WithoutNotify(val);
    }

    public void UpdateSuffix(string text)
    {
        suffix = text;
        SetValue_WithoutNotify(val);
    }

    public void UpdateShowValueWhenDisabled(bool shows)
    {
        showValueWhenDisabled = shows;
        FormatText();
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    protected override void OnEnabled() => ShowState(true);

    protected override void OnDisabled() => ShowState(false);

    private void ShowState(bool isEnabled)
    {
        Button_Previous.Object.Visible = Button_Next.Object.Visible = isEnabled;
        if (Input_Number is not null)
            Input_Number.IsInteractable = isEnabled;
        FormatText();
    }

    /// <summary>The lower bound wins where the two contradict each other.</summary>
    private long Bounded(long value) => Math.Max(min, Math.Min(max, value));

    private void Show(long value)
    {
        val = value;
        FormatText();
        Button_Previous.IsInteractable = min < val;
        Button_Next.IsInteractable = val < max;
    }

    private void FormatText() => Input_Number?.SetQuietly(Enabled || showValueWhenDisabled ? Written() : "-");

    private string Written() =>
        suffix == LocaleManager.MoneySymbol ? LocaleManager.formatMoney(val) : LocaleManager.formatNumber(val) + (suffix == "%" ? suffix : " " + suffix);

    /// <summary>Nothing is redrawn while the player types.</summary>
    private void Read(string text)
    {
        // Only digits count, so separators and suffix drop out: "1,250 %" reads as 1250. Empty
        // text, an overflow or an excluded number leaves val as it was.
        if (long.TryParse(string.Concat(text.Where(char.IsAsciiDigit)), out long typed) && !invalid_numbers.Contains(typed))
            val = typed;
        val = Bounded(val);
    }

    private void Step(float secondsHeld, int direction)
    {
        if (!IsRunning)
            return;
        long target = val + direction * GetRange(secondsHeld);
        // Walks on one at a time past excluded numbers: from 4, with 5 and 6 excluded, a step up
        // lands on 7. A target beyond the bounds is dropped, not cut to the bound.
        while (invalid_numbers.Contains(target) && target >= min && target <= max)
            target += direction;
        if (target >= min && target <= max)
            SetValue_WithNotify(target);
    }

    /// <summary>How far an arrow steps after being held that long.</summary>
    private long GetRange(float secondsHeld)
    {
        // Up to 1 second gives 1; between 1 and 4 seconds it is twice the time, which meets the
        // square curve at 8. The cap of 500 is reached after about 32 seconds.
        float effort = Math.Clamp(secondsHeld is > 1 and < 4 ? 2 * secondsHeld : secondsHeld * secondsHeld / 2, LeastEffort, MostEffort);
        int multiple = val switch { < 501 => 1, < 2500 => 5, <= 9999 => 10, _ => 25 };
        // A step is a whole number of multiples: at val 1000, held 3 seconds, effort is 6 and
        // multiple 5, so 180 / 5 = 36 and the step is 180.
        return multiple * ((long)(effort * effort * multiple) / multiple);
    }
}

/// <summary>An arrow of a number: it repeats while it is held, in real time.</summary>
public sealed class UIPart_NumberSelector_Arrow : Control
{
    private const float ExecuteDelay = 0.2f, ExecuteInterval_Initial = 0.2f, ShortestInterval = 0.05f, Quickening = 0.01f;

    private Action<float>? Callback_Pressed;
    private Routine? repeating;
    private bool isPressed;

    /// <param name="pressed">Told at each step how long the arrow has been held.</param>
    public void SetUp(Action<float> pressed) => Callback_Pressed = pressed;

    public override void OnPointerDown(Pointer pointer)
    {
        if (!IsInteractable)
            return;
        base.OnPointerDown(pointer);
        // A release only clears the flag, so an earlier routine may still be waiting; left
        // running, it would see the new press and step as well.
        repeating?.Stop();
        isPressed = true;
        repeating = StartRoutine(Repeat());
    }

    public override void OnPointerUp(Pointer pointer)
    {
        base.OnPointerUp(pointer);
        isPressed = false;
    }

    public override bool OnKey(KeyPress press)
    {
        if (press.Key is not (Key.Enter or Key.Space))
            return false;
        Callback_Pressed?.Invoke(0);
        return true;
    }

    private System.Collections.IEnumerator Repeat()
    {
        float held = 0, interval = ExecuteInterval_Initial;
        Callback_Pressed?.Invoke(0);
        yield return Wait.RealSeconds(ExecuteDelay);
        // A release within the first 0.2 seconds leaves a single step. After that the pause
        // shrinks by 0.01 a step, from 0.2 to about 0.05 seconds; held adds up these pauses,
        // without the first delay.
        while (isPressed)
        {
            Callback_Pressed?.Invoke(held);
            yield return Wait.RealSeconds(interval);
            held += interval;
            if (interval > ShortestInterval)
                interval -= Quickening;
        }
    }
}
