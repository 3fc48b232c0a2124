namespace Benchside.Screens;

/// <summary>
/// The three difficulties, with the game's own switched on. Showing them applies its options anew: what the player
/// changed in a later step is forgotten when he comes back to this one.
/// </summary>
public sealed class UIFillData_CreateGame_Difficulty : VarnoBehaviour, IFIllData_Void
{
    [GetDependency] private readonly Manager_CreateGame createGame_Manager = null!;

    public required ToggleGroup DifficultyTogglesGroup { get; init; }

    public void FillData()
    {
        foreach (var toggle in DifficultyTogglesGroup.Toggles)
            toggle.Value = false;
        var currentDifficulty = DAO_Save_game.GetGameDifficulty();
        foreach (var toggle in Object.All<UICreateGame_Setup_Difficult_Toggle>(hiddenToo: false))
            toggle.SetUp(toggle.difficultType == currentDifficulty, OnDifficultyToggleSelected);
    }

    private void OnDifficultyToggleSelected(UICreateGame_Setup_Difficult_Toggle toggle) => createGame_Manager.SetGameDifficulty(toggle.difficultType);
}

public sealed class UICreateGame_Setup_Difficult_Toggle : VarnoBehaviour
{
    private Action<UICreateGame_Setup_Difficult_Toggle>? Callback;

    public required N_GAME_DIFFICULTY difficultType { get; init; }

    public required Toggle thisToggle { get; init; }

    /// <summary>Seen only on the chosen one.</summary>
    public required Component frameObject { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        thisToggle.Changed += OnSelect;
    }

    public void SetUp(bool initiallyActive, Action<UICreateGame_Setup_Difficult_Toggle>? callback)
    {
        if (initiallyActive)
            thisToggle.SetQuietly(true);
        thisToggle.IsInteractable = true;
        Callback = callback;
        OnSelect(initiallyActive);
    }

    private void OnSelect(bool isSelected)
    {
        if (!thisToggle.IsInteractable)
            return;
        if (isSelected)
            Callback?.Invoke(this);
        EventManager.TriggerEvent(new GameEvent_UI_TooltipPressed());
        frameObject.Object.Visible = isSelected;
    }
}
