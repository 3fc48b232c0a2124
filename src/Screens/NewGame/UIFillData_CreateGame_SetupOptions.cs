namespace Benchside.Screens;

/// <summary>The options of the new game as they are, to be switched one by one.</summary>
public sealed class UIFillData_CreateGame_SetupOptions : VarnoBehaviour, IFIllData_Void
{
    public void FillData()
    {
        foreach (var option in Object.All<UICreateGame_Setup_Option_Toggle>(hiddenToo: false))
        {
            bool value = DAO_creategame_setup.GetValue(option.setupKey);
            ULog.Log(this, ULogFilter.Game, $"{option.setupKey} -> {value}");
            option.thisToggle.SetQuietly(value != option.IsReversed);
        }
    }
}

public sealed class UICreateGame_Setup_Option_Toggle : VarnoBehaviour
{
    [GetDependency] private readonly Manager_CreateGame createGame_Manager = null!;

    public required N_CREATEGAME_SETUP_KEY setupKey { get; init; }

    /// <summary>The switch is on while the option is off.</summary>
    public bool IsReversed { get; init; }

    public required Toggle thisToggle { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        thisToggle.Changed += value =>
        {
            createGame_Manager.SetValueCreateGameSetup(setupKey, value != IsReversed);
            EventManager.TriggerEvent(new GameEvent_UI_TooltipPressed());
        };
    }
}
