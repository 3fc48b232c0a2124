using System.Collections;

namespace Benchside.Screens;

/// <summary>Who plays for whom in an exhibition game.</summary>
public abstract class UIExhibition : UIScreen_Base, ILeadsOn
{
    public required UIAllStar_Team Left { get; init; }

    public required UIAllStar_Team Right { get; init; }

    public required Button Button_Continue { get; init; }

    protected override void OnInit() => Button_Continue.Clicked += () => EventManager.TriggerEvent(new GameEvent_UI_ShowPendingInfo());

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>East against West.</summary>
public sealed class UIAllStar : UIExhibition
{
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;

    protected override void OnOpen()
    {
        Left.Setup(manager_NBA.GetAllStarsPlayersEast());
        Right.Setup(manager_NBA.GetAllStarsPlayersWest());
    }
}

/// <summary>The best of the last two drafts: Americans against the rest of the world.</summary>
public sealed class UIRisingStars : UIExhibition
{
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;

    protected override void OnOpen()
    {
        Left.Setup(manager_NBA.GetRisingStarsPlayersUSA());
        Right.Setup(manager_NBA.GetRisingStarsPlayersWorld());
    }
}

/// <summary>A roster whose players come in one after another, in turn with the other side's.</summary>
public sealed class UIAllStar_Team : VarnoBehaviour
{
    private const float Pause = 0.5f, Seconds = 0.5f, Way = 100;

    public required IReadOnlyList<Component> playersList { get; init; }

    /// <summary>The left side begins, and comes in from the left.</summary>
    public bool isLeftPanel { get; init; }

    public void Setup(IReadOnlyList<CBplayer> players)
    {
        StopRoutines();
        for (int i = 0; i < playersList.Count; i++)
        {
            var row = playersList[i];
            row.Object.Active = i < players.Count;
            if (i >= players.Count)
                continue;
            row.Object.Opacity = 0;
            row.Fill(players[i]);
            row.Object.Get<Panel>()!.IsOn = DAO_Bplayer.IsMyBplayer(players[i]);
        }
        StartRoutine(ExecuteAnimation(Math.Min(players.Count, playersList.Count)));
    }

    private IEnumerator ExecuteAnimation(int count)
    {
        if (!isLeftPanel)
            yield return Wait.Seconds(Pause / 2);
        for (int i = 0; i < count; i++)
        {
            StartRoutine(ShowRow(playersList[i].Object));
            yield return Wait.Seconds(Pause);
        }
    }

    private IEnumerator ShowRow(SceneObject row)
    {
        for (float passed = Clock.Delta; passed < Seconds; passed += Clock.Delta)
        {
            float progress = Extensions.CubicEasing(passed / Seconds);
            (row.Opacity, row.Offset) = (progress, new((isLeftPanel ? -1 : 1) * (1 - progress) * Way, 0));
            yield return null;
        }
        (row.Opacity, row.Offset) = (1, default);
    }
}
