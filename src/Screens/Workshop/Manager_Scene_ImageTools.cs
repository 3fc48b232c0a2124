using System.Collections;

namespace Benchside.Screens;

/// <summary>Every picture that the world refers to, kind by kind, with its key: to find those that are missing, ugly or alike.</summary>
public sealed class Manager_Scene_ImageTools : Manager_Scene_Base
{
    public const string Scene = "Scene_ImageTools";

    [GetDependency] private readonly Manager_Data managerData = null!;
    [GetDependency] private readonly Module_UI module_UI = null!;

    /// <summary>Nothing of it is saved.</summary>
    public override IEnumerator Init()
    {
        yield return base.Init();
        managerData.AssignBaseDatabase();
    }

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent) => ShowUI();

    private void ShowUI()
    {
        module_UI.Object.Add(ImageToolsTemplates.Page().Object);
        LoadingScreen.HideLoading();
    }
}

/// <summary>One tab for each kind of picture.</summary>
public sealed class UITest_ImageTools : VarnoBehaviour
{
    /// <summary>In the order of the tabs that they open.</summary>
    public required IReadOnlyList<Toggle> Toggles_Tabs { get; init; }

    public required IReadOnlyList<Image_Tools_Base> image_Tools_Tabs { get; init; }

    protected override void OnStarted()
    {
        foreach (var (index, toggle) in Toggles_Tabs.Index())
            toggle.Changed += isOn =>
            {
                if (isOn)
                    OnButtonTabClicked(index);
            };
        OnButtonTabClicked(0);
    }

    public void OnButtonTabClicked(int index)
    {
        foreach (var (tab, page) in image_Tools_Tabs.Index())
            if (tab == index)
                page.Show();
            else
                page.Hide();
    }
}
