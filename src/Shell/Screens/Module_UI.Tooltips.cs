namespace Benchside.Shell;

/// <content>Tooltips are lent and given back, so that few are ever built.</content>
public sealed partial class Module_UI
{
    private readonly Queue<UITooltip> Pool_Tooltip = new();

    public UITooltip GetTooltip()
    {
        if (Pool_Tooltip.TryDequeue(out var tooltip))
            return tooltip;
        tooltip = ShellTemplates.Tooltip();
        // Beside the modules, above screens and popups.
        Object.Parent!.Add(tooltip.Object);
        return tooltip;
    }

    public void ReturnTooltip(UITooltip tooltip)
    {
        tooltip.Object.Active = false;
        if (!Pool_Tooltip.Contains(tooltip))
            Pool_Tooltip.Enqueue(tooltip);
    }
}
