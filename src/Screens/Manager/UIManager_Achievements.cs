namespace Benchside.Screens;

/// <summary>What the manager has won, in all of his games, and what the player has achieved on this device.</summary>
public sealed class UIManager_Achievements : UIScreen_Base
{
    [GetDependency] private readonly Manager_Scene_Game manager_Scene_Game = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    public required UIPart_Manager_Achievements_Competitions uIPart_Manager_Achievements_Competitions { get; init; }

    public required UIPart_Manager_Achievements_List uIPart_Manager_Achievements_List { get; init; }

    public required ScrollList<string, UIPart_Achievement> Achievements_List { get; init; }

    public required Button Button_Resign { get; init; }

    protected override void OnInit() =>
        UIManager_Profile.OfferToResign(Button_Resign, module_Popups,
            () => module_Update.StartRoutine(manager_Scene_Game.SeasonFakeAndChangeScene(N_GAME_OVER.Resign)));

    protected override void OnOpen()
    {
        uIPart_Manager_Achievements_Competitions.Setup();
        uIPart_Manager_Achievements_List.Setup();
        Achievements_List.Items = [.. Achievements.All.OrderByDescending(Achievements.IsAchievementUnlocked)];
    }

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>One achievement: what it takes, and how far the player is.</summary>
public sealed class UIPart_Achievement : VarnoBehaviour
{
    public required Image Image_Unlocked { get; init; }

    public required Text Text_Name { get; init; }

    public required Text Text_Info { get; init; }

    public required Text Text_Progress { get; init; }

    public void Setup(string key)
    {
        bool isUnlocked = Achievements.IsAchievementUnlocked(key);
        Image_Unlocked.Tint = isUnlocked ? "gold" : "muted";
        Text_Name.Value = LocaleManager.getLiteral("_ui_" + key);
        Text_Name.Colour = isUnlocked ? null : "soft";
        Text_Info.Value = LocaleManager.getLiteral($"_ui_{key}_info");
        Text_Progress.Value = !isUnlocked && Achievements.GetProgress(key) is { Max: > 1 } progress
            ? $"{LocaleManager.formatNumber(progress.Count)} / {LocaleManager.formatNumber(progress.Max)}" : "";
    }
}
