namespace Benchside.Logic;

/// <summary>Leads from one exhibit of a showcase to the next: the camera goes along, and the museum's pages hear which one it is.</summary>
public sealed class Manager_Museum : Manager_Base
{
    [GetDependency] private readonly Module_Cameras? module_Cameras = null;

    private List<long> orderedItemsList = [];
    private int selectedItem;

    /// <param name="itemsList">Ids of the exhibits, the most important one first.</param>
    /// <param name="order">Which of them stands at each place, from left to right; there may be more places than exhibits.</param>
    /// <param name="defaultSelectedItem">Which one is shown first.</param>
    public void SetItemsList(IReadOnlyList<long> itemsList, IReadOnlyList<int> order, int defaultSelectedItem)
    {
        orderedItemsList = [];
        foreach (int index in order)
        {
            if (index >= itemsList.Count)
                continue;
            if (index == defaultSelectedItem)
                selectedItem = orderedItemsList.Count;
            orderedItemsList.Add(itemsList[index]);
        }
        ShowNextItem(0);
    }

    /// <param name="direction">-1 to the left, 1 to the right.</param>
    public void ShowNextItem(int direction)
    {
        int target = selectedItem + direction;
        if (target < 0 || target >= orderedItemsList.Count)
            return;
        selectedItem = target;
        // The showcase has its camera in place already.
        if (direction != 0)
            module_Cameras?.MoveToNextCamera(direction, null, AudioType.None);
        EventManager.TriggerEvent(new GameEvent_Museum_SelectedItem(orderedItemsList[target], target > 0, target < orderedItemsList.Count - 1));
    }
}
