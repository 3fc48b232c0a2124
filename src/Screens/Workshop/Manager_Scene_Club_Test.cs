using System.Collections;

namespace Benchside.Screens;

/// <summary>Base of the scenes in which a game is tried out: they go on with the one that is there, or make one.</summary>
public abstract class Manager_Scene_Club_Test : Manager_Scene_Base
{
    protected const long Club = 200;

    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Manager_Data managerData = null!;

    /// <summary>All managers must begin with the game's own rows, so the scene starts once more when it has loaded some.</summary>
    private bool isNew;

    private bool HasGame => managerData.IsDatabaseAssigned() && DAO_Save_game.GetCurrentSavegame()?.id_team == Club;

    public override IEnumerator Init()
    {
        yield return base.Init();
        isNew = !HasGame;
        if (!isNew)
            yield break;
        managerData.AssignBaseDatabase();
        if (managerData.ExistAnySavegame())
            yield return managerData.LoadLastSaveInfo();
        if (!HasGame)
            yield return HeadlessGame.Create(Club, leagues: []);
    }

    protected sealed override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        if (isNew)
            sceneLoader.ExecuteSceneLoad(Scenes.CurrentName);
        else
            ShowUIs();
    }

    protected abstract void ShowUIs();
}
