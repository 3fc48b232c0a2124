using System.Collections;

namespace Benchside.Foundation;

/// <summary>
/// Acts for others at intervals, and hosts the long routines that outlive the screen that started them. Each scene
/// has its own; what it hosts ends with the scene.
/// </summary>
public sealed class Module_Update : VarnoBehaviour
{
    private List<UpdateEntity> entities = [];
    private HashSet<string> pendingRemoveIds = [];
    private long lastId;

    public override IEnumerator Init()
    {
        yield return base.Init();
        entities = [];
        pendingRemoveIds = [];
        StartRoutine(cTick());
    }

    /// <param name="origin">The owner: a destroyed one ends the entry. Null makes it independent.</param>
    /// <param name="updateInterval">Seconds of game time; 0 acts every frame.</param>
    /// <param name="updateWhenInactive">Also act while the owner is hidden.</param>
    /// <returns>The id to hand to <see cref="Remove"/>.</returns>
    public string Add(Component? origin, Action? action, float updateInterval = 0, bool updateWhenInactive = false)
    {
        var entity = new UpdateEntity($"{++lastId}", origin, action, updateInterval, updateWhenInactive);
        entities.Add(entity);
        return entity.Id;
    }

    public string AddObjectIndependent(Action? action, float updateInterval) => Add(null, action, updateInterval);

    /// <summary>The entry still finishes the pass of the current frame.</summary>
    public void Remove(string id) => pendingRemoveIds.Add(id);

    /// <param name="wait">What the routine yields first: a <see cref="Wait"/>, or null for one frame.</param>
    public void ExecuteDelayed(Wait? wait, Action? delayedOperation) => StartRoutine(Delayed(wait, delayedOperation));

    private static IEnumerator Delayed(Wait? wait, Action? delayedOperation)
    {
        yield return wait;
        delayedOperation?.Invoke();
    }

    private IEnumerator cTick()
    {
        while (true)
        {
            int count = entities.Count;
            for (int i = 0; i < count; i++)
                Tick(entities[i]);
            if (pendingRemoveIds.Count > 0)
            {
                entities.RemoveAll(entity => pendingRemoveIds.Contains(entity.Id));
                pendingRemoveIds.Clear();
            }
            yield return null;
        }
    }

    private void Tick(UpdateEntity entity)
    {
        if (entity.Origin is { } owner)
        {
            if (!owner.Exists())
            {
                Remove(entity.Id);
                return;
            }
            if (!entity.UpdateWhenInactive && !owner.Object.ActiveInTree)
                return;
        }
        entity.RemainingTime += Clock.Delta;
        if (entity.RemainingTime < entity.UpdateInterval)
            return;
        // At most once a frame: what is left over counts for the next ones.
        entity.RemainingTime -= entity.UpdateInterval;
        try
        {
            entity.Action?.Invoke();
        }
        catch (Exception e)
        {
            Log.Error($"{nameof(Module_Update)}: {e}");
        }
    }

    private sealed record UpdateEntity(string Id, Component? Origin, Action? Action, float UpdateInterval, bool UpdateWhenInactive)
    {
        public float RemainingTime { get; set; }
    }
}
