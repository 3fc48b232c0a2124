using System.Collections;
using SkiaSharp;

namespace Benchside.Shell;

/// <summary>
/// Shows popups over the current screen. One shown while another is open lies above it. <c>Module_Popups.Show.cs</c>
/// has a method for each kind.
/// </summary>
public sealed partial class Module_Popups : VarnoBehaviour, IPointerTarget, IKeyListener
{
    [GetDependency] private readonly Configuration_General configuration_General = null!;

    private readonly Dictionary<UI_POPUP, UIPopup_Base> popupInstances = [];

    /// <summary>A popup is being shown: clicks make no sound meanwhile.</summary>
    public bool OnShowPopupProcess { get; private set; }

    /// <summary>The one opened last; none as soon as any popup closes.</summary>
    public UIPopup_Base? CurrentPopup { private get; set; }

    public bool IsPopupOpen(UI_POPUP popuptype) => CurrentPopup.Exists() && CurrentPopup.PopupType == popuptype;

    /// <summary>The game explains what nobody has asked about.</summary>
    public bool IsExplaining => CurrentPopup.Exists() && CurrentPopup.popupBaseData is PopupData_Info { isUnasked: true };

    /// <summary>Whether the game has it at all.</summary>
    public bool HasPopup(UI_POPUP popuptype) => configuration_General.UI.PopupDefinitions.ContainsKey(popuptype);

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Flow = Flow.Stack;
    }

    /// <summary>A new popup is seen a frame after it opened. Until then too, nobody reaches what it is about to cover.</summary>
    bool IPointerTarget.Takes(SKPoint point) => OnShowPopupProcess;

    bool IKeyListener.OnKey(KeyPress press) => OnShowPopupProcess;

    public void ShowPopup(UI_POPUP popupType, PopupData_Base? popupData = null) => StartRoutine(cShowPopup(popupType, popupData));

    public void HidePopup(UI_POPUP popupType)
    {
        if (popupInstances.TryGetValue(popupType, out var popup) && popup.Exists())
            popup.Close();
    }

    private IEnumerator cShowPopup(UI_POPUP popupType, PopupData_Base? popupData)
    {
        if (popupType == UI_POPUP.None)
        {
            ULog.Log(this, ULogFilter.UI, "Trying lo load None Popup");
            yield break;
        }
        OnShowPopupProcess = true;
        try
        {
            bool isNew = !popupInstances.TryGetValue(popupType, out var popup) || !popup.Exists();
            if (isNew)
            {
                if (!configuration_General.UI.PopupDefinitions.TryGetValue(popupType, out var template))
                    yield break;
                popup = template.Make();
                if (popup is null)
                {
                    ULog.Error(this, ULogFilter.UI, "POPUP NOT FOUND: " + popupType);
                    yield break;
                }
                popupInstances[popupType] = popup;
                Object.Add(popup.Object);
            }
            popup!.SetData(popupType, popupData);
            CurrentPopup = popup;
            if (isNew)
                DependencyManager.RegisterWorldObject(popup);
            popup.Open();
            if (isNew)
                yield return null;
            popup.EnableCanvas();
            EventManager.TriggerEvent(new GameEvent_ShowPopup(popupType));
        }
        finally
        {
            OnShowPopupProcess = false;
        }
    }

    /// <summary>Opens a panel of a screen in the way of a popup.</summary>
    public static void ScreenPopup_Show(SceneObject? panel, Action? OnAnimationEnded_Open = null) =>
        HelperOf(panel)?.OnShow(OnAnimationEnded_Open);

    public static void ScreenPopup_Hide(SceneObject? panel, Action? OnAnimationEnded_Close = null) =>
        HelperOf(panel)?.OnHide(OnAnimationEnded_Close);

    private static UIScreenPopup_Helper? HelperOf(SceneObject? panel) =>
        panel.Exists() ? panel.Get<UIScreenPopup_Helper>() ?? panel.Add(new UIScreenPopup_Helper()) : null;
}
