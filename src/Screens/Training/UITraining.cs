namespace Benchside.Screens;

/// <summary>What a squad of the player's club works on, together and one by one. Every change counts at once.</summary>
public sealed class UITraining : UIMyTeam
{
    [GetDependency] private readonly Manager_Training manager_Training = null!;

    public required bool Is_Junior { get; init; }

    protected override void Fill()
    {
        manager_Training.CheckExisitingTraining(Team.id, Is_Junior);
        base.Fill();
    }
}

/// <summary>Begins anew: both squads work on everything alike, and nobody alone.</summary>
public sealed class UIFillData_Team_Training_ActionButtons : VarnoBehaviour
{
    [GetDependency] private readonly Module_Popups modulePopups = null!;
    [GetDependency] private readonly Manager_Training manager_Training = null!;

    public required Button Button_Automatic { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Automatic.Clicked += () => modulePopups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_training_popup_confirmation_auto"), isSure =>
        {
            if (!isSure)
                return;
            manager_Training.RestoreTraining();
            EventManager.TriggerEvent(new GameEvent_RefreshUI());
        });
    }
}
