using System.Collections;

namespace Benchside.Shell;

/// <summary>Base of the managers that run one scene each, from the moment when all of its services are ready.</summary>
public abstract class Manager_Scene_Base : Manager_Base
{
    public override IEnumerator Init()
    {
        yield return base.Init();
        EventManager.AddListener<GameEvent_OnSceneLoaded>(OnSceneLoaded);
    }

    protected abstract void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent);
}
