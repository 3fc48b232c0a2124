namespace Benchside.Screens;

/// <summary>One level of a facility: built, ready to be ordered, under construction, or out of reach.</summary>
public sealed class FillData_Arena_Equipment_Box : VarnoBehaviour, IFIllData_ARENA
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Manager_Scene_Arena? manager_Scene_Arena = null;

    private CArena_data_equipment? equipment;

    public required N_ARENA_EQUIPMENT_TYPE equipmentType { get; init; }

    public required int equipmentLevel { get; init; }

    public required Button Button_Equipment { get; init; }

    public required Panel Panel_Box { get; init; }

    public required Text Text_Equipment_Name { get; init; }

    /// <summary>The price, or what keeps it from being built.</summary>
    public required Text Text_Equipment_ConstructionInfo { get; init; }

    public required Image Image_Equipment_State { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Equipment.Clicked += Order;
    }

    public void FillData(CARENA? arena)
    {
        equipment = arena is null ? null : DAO_Arena_data_equipment.GetArenaEquipment_FromIdArenaAndEquipmentType(arena.id, equipmentType);
        Button_Equipment.IsInteractable = false;
        if (equipment is null)
        {
            Text_Equipment_Name.Value = "-";
            Show("", null, null, null);
            return;
        }
        Text_Equipment_Name.Value = DAO_Arena_data_equipment.GetEquipmentName(equipment, equipmentLevel);
        if (equipment.level >= equipmentLevel)
        {
            Show(LocaleManager.getLiteral("_ui_arena_built"), "check", "good", null);
            return;
        }
        if (equipment.level + 1 != equipmentLevel)
        {
            Show("", "lock", "muted", null);
            return;
        }
        if (equipment.in_construction)
        {
            Show(LocaleManager.FormatDaysRemaining(DAO_Arena_data_equipment.GetArenaEquipmentConstructionRemainingTime(equipment)), "clock", "fair", "fair");
            return;
        }
        int seats = DAO_Arena_data_equipment.GetRequiredStandsNumberForEquipmentLevel(equipment.id_arena, equipmentType, equipmentLevel);
        if (arena!.Data.stands_capacity < seats)
        {
            Show(LocaleManager.getLiteral("_ui_arena_needs_seats", "number", LocaleManager.formatNumber(seats)), "lock", "muted", null);
            return;
        }
        var (cost, days) = Manager_Arena.GetEquipmentWorks(equipment);
        Show($"{LocaleManager.formatMoney(cost)}  ·  {LocaleManager.formatDaysLeft(days)}", "plus", "accent", "accent");
        Button_Equipment.IsInteractable = true;
    }

    private void Show(string information, string? icon, string? colour, string? border)
    {
        Text_Equipment_ConstructionInfo.Value = information;
        Text_Equipment_ConstructionInfo.Object.Active = information.Length > 0;
        Image_Equipment_State.Picture = icon is null ? null : (Picture)icon;
        Image_Equipment_State.Tint = colour;
        Panel_Box.Border = border;
        Text_Equipment_Name.Colour = equipment?.level >= equipmentLevel - 1 ? null : "muted";
    }

    private void Order()
    {
        if (equipment is not { in_construction: false } chosen || chosen.level + 1 != equipmentLevel)
            return;
        var (cost, days) = Manager_Arena.GetEquipmentWorks(chosen);
        string question = LocaleManager.getLiteral("_ui_arena_build_equipment_confirmation", "total_cost", LocaleManager.formatMoney(cost), "total_time",
            LocaleManager.formatDaysLeft(days));
        module_Popups.ShowPopup_Confirmation(question, isSure =>
        {
            if (!isSure)
                return;
            string refusal = manager_Scene_Arena?.StartConstruction_Equipment(chosen) ?? "";
            if (refusal.Length > 0)
                module_Popups.ShowPopup_Alert(refusal);
            else
                EventManager.TriggerEvent(new GameEvent_RefreshUI());
        });
    }
}

/// <summary>Who helps with the works, and what he saves.</summary>
public sealed class UIFillData_Arena_Employees : VarnoBehaviour, IFIllData_Void
{
    /// <summary>Blocks of seats; otherwise facilities.</summary>
    public bool IsImprovingStands { get; init; } = true;

    public required Component Parent_Arena_Manager { get; init; }

    public required Component Parent_Financial_Manager { get; init; }

    /// <summary>Shown in place of a man whom the club doesn't have.</summary>
    public required IReadOnlyList<Component> Nobody { get; init; }

    public required Text Text_Bonus_Time { get; init; }

    public required Text Text_Bonus_Cost { get; init; }

    public void FillData()
    {
        long club = DAO_TEAM.GetMyTeam()?.id ?? 0;
        Show(Parent_Arena_Manager, Nobody[0], DAO_Employee_arena_manager.GetArenaManagerFromTeam(club)?.id_employee, Text_Bonus_Time,
            DAO_ARENA.GetBonusTimeBuildArenaManager(IsImprovingStands), "_ui_arena_time");
        Show(Parent_Financial_Manager, Nobody[1], DAO_Employee_financial_manager.GetFinancialManagerFromTeam(club)?.id_employee, Text_Bonus_Cost,
            DAO_ARENA.GetBonusCostBuildFinancialManager(), "_ui_arena_cost");
    }

    private static void Show(Component card, Component nobody, long? id_employee, Text text, float bonus, string what)
    {
        var employee = id_employee is { } id ? DAO_Employee.GetEmployee(id) : null;
        card.Object.Active = employee is not null;
        nobody.Object.Active = employee is null;
        card.Fill(employee);
        text.Value = employee is null ? "-"
            : $"{LocaleManager.getLiteral("_ui_arena_reduce")} {(int)MathF.Round(100 * bonus)}{LocaleManager.getLiteral("Percent_symbol")} {LocaleManager.getLiteral(what)}";
        text.Colour = bonus > 0 ? "good" : (string?)null;
    }
}
