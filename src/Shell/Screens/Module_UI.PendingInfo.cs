namespace Benchside.Shell;

/// <content>
/// Information screens that wait to be shown one after another: ends of competitions and months, draws, press
/// conferences. They outlive the scene in which they were queued.
/// </content>
public sealed partial class Module_UI
{
    private static readonly Queue<GameEvent_UI_QueuePendingInfo> _pendingInfo = new();

    static Module_UI() => Statics.OnReset(_pendingInfo.Clear);

    /// <summary>False while the game is over: then nothing more is shown.</summary>
    public bool ExistPendingInfo() => DAO_Save_game.GetGameOverType() == N_GAME_OVER.None && _pendingInfo.Count > 0;

    public void Clean() => _pendingInfo.Clear();

    /// <summary>One that the game has no screen for would hold up all that wait behind it.</summary>
    private void OnQueuePendingInfo(GameEvent_UI_QueuePendingInfo e)
    {
        if (GetScreenTemplate(e.uiType) is not null)
            _pendingInfo.Enqueue(e);
    }

    private void OnShowPendingInfo(GameEvent_UI_ShowPendingInfo e)
    {
        if (!ExistPendingInfo())
        {
            EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Game_Home, null, e.PostAction));
            return;
        }
        var next = _pendingInfo.Dequeue();
        if (next is { uiType: UI_TYPE.Info_Competition_End, data: UIData_COMPETITION won } && IsMyTitle(won))
        {
            SceneRequest.WonCompetition = won;
            sceneLoader.LoadMyTeamChampionScene();
            return;
        }
        ShowScreen(new GameEvent_ShowUI(next.uiType, next.data, () =>
        {
            next.PostAction?.Invoke();
            e.PostAction?.Invoke();
        }));
    }

    /// <summary>Phones have no scene for the champion.</summary>
    private bool IsMyTitle(UIData_COMPETITION won) =>
        configuration_General.PlatformMode == PLATFORM_MODE.PC && configuration_General.UI.UIHomeDefinitions.ContainsKey(SCENE_TYPE.Scene_MyTeamChampion)
            && DAO_TEAM.IsMyTeam(won.ExtraData);
}
