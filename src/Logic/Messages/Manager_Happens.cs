namespace Benchside.Logic;

/// <summary>
/// Tells what happens in the game's world to the services that make something of it: the inbox, the social network,
/// the manager's record. Screens listen to the <see cref="EventManager"/> instead.
/// </summary>
public sealed class Manager_Happens : Manager_Base
{
    private Dictionary<N_HAPPEN_EVENT, List<Action<Happen>>> Pool_Happens = [];
    private List<Action<Happen>> Pool_AllEvents = [];

    /// <summary>Listeners of the scene before are dropped; every service registers anew while it prepares itself.</summary>
    public override void OnRegisterDependency()
    {
        base.OnRegisterDependency();
        Pool_Happens = [];
        Pool_AllEvents = [];
    }

    public void RegisterHappen(N_HAPPEN_EVENT happen, Action<Happen> listener)
    {
        if (!Pool_Happens.TryGetValue(happen, out var listeners))
            Pool_Happens[happen] = listeners = [];
        listeners.Add(listener);
    }

    public void RegisterAllEvents(Action<Happen> listener) => Pool_AllEvents.Add(listener);

    public void UnRegisterHappen(N_HAPPEN_EVENT happen, Action<Happen> listener) =>
        Pool_Happens.GetValueOrDefault(happen)?.RemoveAll(known => known == listener);

    public void UnRegisterAllEvents(Action<Happen> listener) => Pool_AllEvents.RemoveAll(known => known == listener);

    /// <summary>
    /// All have heard of it when this returns, those who asked for its kind first. Inside a worker task it is kept, and
    /// told on the main thread before the routine that waits for the task goes on.
    /// </summary>
    public void TriggerHappen(N_HAPPEN_EVENT happenEvent, N_HAPPEN_CHANGETYPE changeType = N_HAPPEN_CHANGETYPE.None, long id_bplayer = 0,
        long id_other_team = 0, long id_competition = 0, long id_match = 0, long id_country = 0, string extraData1 = "", string extraData2 = "",
        long id_other_team2 = 0, long id_press = 0, long id_social_special_sender = 0)
    {
        var happen = new Happen(happenEvent)
        {
            changeType = changeType,
            id_bplayer = id_bplayer,
            id_other_team2 = id_other_team2,
            id_other_team = id_other_team,
            id_competition = id_competition,
            id_match = id_match,
            id_country = id_country,
            extraData1 = extraData1,
            extraData2 = extraData2,
            id_press = id_press,
            id_social_special_sender = id_social_special_sender,
        };
        if (!WorkerTask.Defer(() => Deliver(happen)))
            Deliver(happen);
    }

    private void Deliver(Happen happen)
    {
        if (Pool_Happens.TryGetValue(happen.happenEvent, out var listeners))
            Tell(listeners, happen);
        Tell(Pool_AllEvents, happen);
        ULog.Log(ULogFilter.Happens, "HAPPEN => " + happen.happenEvent);
    }

    /// <summary>Who joins meanwhile hears of the next one.</summary>
    private static void Tell(List<Action<Happen>> listeners, Happen happen)
    {
        int count = listeners.Count;
        for (int i = 0; i < count && i < listeners.Count; i++)
            listeners[i](happen);
    }
}
