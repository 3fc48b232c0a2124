namespace Benchside.Logic;

/// <summary>Something that a club can do to win a youngster.</summary>
/// <param name="Needs">One of them must have been done before; none for what is always open.</param>
public sealed record RecruitingChoice<T>(T Action, params T[] Needs) where T : struct, Enum
{
    /// <summary>Each can be done once.</summary>
    public bool IsOpen(Func<T, bool> isDone) => !isDone(Action) && (Needs.Length == 0 || Needs.Any(isDone));
}
