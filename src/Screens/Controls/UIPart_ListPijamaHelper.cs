namespace Benchside.Screens;

/// <summary>
/// Colours the rows of a list in turn, and the chosen one apart. For lists that keep all of their rows; a scrolling
/// list has stripes of its own.
/// </summary>
public sealed class UIPart_ListPijamaHelper : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    private readonly HashSet<SceneObject> registeredRows = [];

    /// <summary>Each time before the list is filled.</summary>
    public void SetUp() => registeredRows.Clear();

    /// <summary>Once for each visible row, from the top. A chosen row counts too, so the stripes after it don't shift.</summary>
    public void SetNewRow(Component row, bool isSelected = false)
    {
        if (row.Object.Get<Panel>() is not { } panel)
        {
            ULog.Log(this, ULogFilter.UI, "This row has no image attached: " + row.Object.Name);
            return;
        }
        if (!registeredRows.Add(row.Object))
            return;
        var colors = configuration.Colors;
        panel.Ground = isSelected ? colors.ColorPijama_RowSelected : registeredRows.Count % 2 == 1 ? colors.ColorPijama_RowA : colors.ColorPijama_RowB;
    }
}
