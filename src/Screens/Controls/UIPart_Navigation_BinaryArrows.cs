using System.Collections;

namespace Benchside.Screens;

/// <summary>Back and on by one: a page, a week, a season.</summary>
public sealed class UIPart_Navigation_BinaryArrows : VarnoBehaviour
{
    private Action? Callback_Previous, Callback_Next;

    public Button? Button_Previous { get; init; }

    public Button? Button_Next { get; init; }

    public override IEnumerator Init()
    {
        yield return base.Init();
        if (Button_Previous is not null)
            Button_Previous.Clicked += OnButton_Previous;
        if (Button_Next is not null)
            Button_Next.Clicked += OnButton_Next;
        SetState(true, true);
    }

    public void SetUp(Action? previous, Action? next) => (Callback_Previous, Callback_Next) = (previous, next);

    /// <summary>Takes effect in the next frame, and only on arrows that are shown: show them first.</summary>
    public void SetState(bool has_previous, bool has_next)
    {
        if (IsRunning)
            StartRoutine(SetStateRoutine(has_previous, has_next));
    }

    private void OnButton_Previous() => Callback_Previous?.Invoke();

    private void OnButton_Next() => Callback_Next?.Invoke();

    private IEnumerator SetStateRoutine(bool has_previous, bool has_next)
    {
        yield return null;
        if (Button_Previous is not null)
            Button_Previous.IsInteractable = has_previous;
        if (Button_Next is not null)
            Button_Next.IsInteractable = has_next;
    }
}
