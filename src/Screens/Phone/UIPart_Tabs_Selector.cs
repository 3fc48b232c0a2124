namespace Benchside.Screens;

/// <summary>Stands for a strip of tabs that has no room: a button with the open one, which lists them all.</summary>
public sealed class UIPart_Tabs_Selector : VarnoBehaviour, IFrame
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    /// <summary>Of the list; its key.</summary>
    public required string Title { get; init; }

    /// <summary>They stay what the page listens to.</summary>
    public required IReadOnlyList<Toggle> Tabs { get; init; }

    public required Button Button_Open { get; init; }

    public required Text Text_Chosen { get; init; }

    private int Chosen => Tabs.Index().FirstOrDefault(tab => tab.Item.Value).Index;

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Open.Clicked += () => module_Popups.ShowPopup(UI_POPUP.Select_Bplayers_Info_List, new PopupData_SelectGeneric(
            LocaleManager.getLiteral(Title), Chosen,
            [.. Tabs.Index().Where(tab => tab.Item.Object.Active).Select(tab => new PopupData_SelectGeneric.Element(tab.Index, tab.Item.Label!.Value ?? ""))],
            element => Tabs[(int)element.value].Value = true));
    }

    /// <summary>Pages also turn tabs on quietly.</summary>
    void IFrame.OnFrame() => Text_Chosen.Value = Tabs[Chosen].Label!.Value;
}
