using System.Text.Json;
using System.Text.Json.Serialization;

namespace Benchside.Database;

/// <summary>What the load screen shows of a save without opening it.</summary>
public sealed class SaveGameInfo
{
    /// <summary>Without extension; the key in the index.</summary>
    public string SaveFileName = "";

    /// <summary>The game's unique id; for a save known only from its file, the file's name.</summary>
    public string? GameName;

    /// <summary>Given by the player to a copy; empty for an ordinary save.</summary>
    public string? GameSaveAsName;

    /// <summary>The manager as he was; null where an older save is known only from its file.</summary>
    public UserInfo? userInfo;

    public long TeamId;

    /// <summary>The date in the game.</summary>
    public DateTime saveGameDate;

    /// <summary>When the file was written that this tells of; null in the index of older versions.</summary>
    public DateTime? written;

    [JsonIgnore] public SavegameFileData? fileData;

    /// <param name="userInfo">For an older save, which doesn't hold its manager.</param>
    public static SaveGameInfo Of(SavegameFileData file, CSave_game row, UserInfo? userInfo) => new()
    {
        SaveFileName = Path.GetFileNameWithoutExtension(file.Name),
        written = file.LastModified,
        GameName = row.unique_id,
        GameSaveAsName = row.save_as_name,
        userInfo = UserInfo.Read(row.manager) ?? userInfo,
        TeamId = row.id_team,
        saveGameDate = row.current_date,
    };
}

/// <summary>A manager profile, which outlives the games played with it.</summary>
public sealed class UserInfo : IJsonOnDeserialized
{
    public string? name;
    public long countryId;
    public UserHistorical historical = new();
    public List<UserAchievement> achievements = [];
    public List<UserAchievement> achievementsSeason = [];
    public bool showInfoScreens = true;

    /// <summary>Screens that were explained already; 1000 more for the junior form of a screen.</summary>
    public List<int> seen_screens = [];
    public List<int>? seen_popups;
    public DateTime birthDate;
    public LocaleManager.ESex sex;

    public string Write() => JsonSerializer.Serialize(this, SaveForm.Plain);

    /// <returns>Null when the text holds no manager.</returns>
    public static UserInfo? Read(string? text)
    {
        try
        {
            return string.IsNullOrEmpty(text) ? null : JsonSerializer.Deserialize<UserInfo>(text, SaveForm.Plain);
        }
        catch (JsonException e)
        {
            Log.Error($"The manager in a save can't be read: {e.Message}");
            return null;
        }
    }

    void IJsonOnDeserialized.OnDeserialized()
    {
        if (achievements.Contains(null!) || achievementsSeason.Contains(null!))
            throw new JsonException("An achievement is missing");
    }
}

public sealed class UserHistorical
{
    public short reputation;
    public ushort ranking;
    public ulong signs;
    public ulong sales;
    public ushort wins;
    public ushort loses;
}

public enum ManagerAchievementType { None, CoachMonth, CoachYear, CompetitionWin, TeamGoalCompleted }

public sealed record UserAchievement
{
    public ulong id_competition;
    public ulong id_team;

    /// <summary>The game in which it was won, the same for all its copies.</summary>
    public string? save_game_creation_id;
    public string? season;
    public string? award;
    public ushort n_manager_achievement_type;
}
