/*
 * Fills a panel with the main figures of one arena. The single texts and the slider are optional,
 * and those left unset are skipped, so panels with different contents can share the class. Without
 * an arena the texts show a dash and the slider stands at zero.
 */
namespace Benchside.Screens;

/// <summary>An arena: its name, its seats, and how good its rooms are.</summary>
public sealed class UIFillData_Arena_Info : VarnoBehaviour, IFIllData_ARENA
{
    public bool AutoFill { get; init; } = true;

    public Text? Text_Arena_Name { get; init; }

    /// <summary>The mean of dressing room, lighting and scoreboard, as stars.</summary>
    public Slider? Slider_Arena_Category { get; init; }

    public Text? Text_Stands_Capacity { get; init; }

    public Text? Text_Stands_Capacity_Spectators { get; init; }

    public Text? Text_Parking_Capacity { get; init; }

    /// <summary>The levels of its rooms in words.</summary>
    public IReadOnlyDictionary<N_ARENA_EQUIPMENT_TYPE, Text> Levels { get; init; } = new Dictionary<N_ARENA_EQUIPMENT_TYPE, Text>();

    public void FillData(CARENA? arena)
    {
        string seats = arena is null ? "-" : LocaleManager.formatNumber(arena.Data.stands_capacity);
        // The name is escaped so that characters in it are not read as rich text markup.
        Text_Arena_Name?.Value = arena is null ? "-" : RichText.Escape(arena.name);
        // The scale of 0 to 5 is set before the value that is placed on it.
        Slider_Arena_Category?.SetRange(0, 5);
        Slider_Arena_Category?.SetQuietly(arena is null ? 0 : DAO_ARENA.GetCategoryArena(arena));
        Text_Stands_Capacity?.Value = seats;
        Text_Stands_Capacity_Spectators?.Value = arena is null ? "-" : $"{seats} {LocaleManager.getLiteral("_ui_rules_spectators")}";
        Text_Parking_Capacity?.Value = arena is null ? "-" : LocaleManager.formatNumber(DAO_Arena_data_equipment.GetParkingCapacity(arena.id));
        // Levels is empty unless a panel supplies it, and then nothing happens here.
        foreach (var (type, text) in Levels)
            text.Value = arena is null ? "-" : DAO_ARENA.GetLiteralArenaEquipmentLevel(arena, type, 0);
    }
}
