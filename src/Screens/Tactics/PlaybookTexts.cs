namespace Benchside.Screens;

/// <summary>How the plays of a playbook are called.</summary>
public static class PlaybookTexts
{
    /// <summary>The name that the player gave it, or the play's own.</summary>
    public static string Name(string? name, string? id_attack) =>
        string.IsNullOrWhiteSpace(name) || name == id_attack ? LocaleManager.getLiteral(id_attack ?? "") : RichText.Escape(name);

    public static string Version(string version) => LocaleManager.getLiteral("_ui_tactics_attack_type_version_" + version.ToLowerInvariant());

    public static string Type(N_TACTICS_ATTACK_TYPE type) => LocaleManager.getLiteral($"_ui_tactics_attack_type_{type}");

    public static string Possession(N_TACTICS_ATTACK_POSSESSION possession) => LocaleManager.getLiteral($"_ui_tactics_attack_possession_{possession}");

    public static Picture? Sprite(this Configuration_Colors colors, N_TACTICS_ATTACK_TYPE type) => type switch
    {
        N_TACTICS_ATTACK_TYPE.TwoPointThrow => colors.Sprite_attack_type_TwoPointThrow,
        N_TACTICS_ATTACK_TYPE.ThreePointThrow => colors.Sprite_attack_type_ThreePointThrow,
        N_TACTICS_ATTACK_TYPE.Penetration => colors.Sprite_attack_type_Penetration,
        _ => null,
    };

    public static Picture? Sprite(this Configuration_Colors colors, N_TACTICS_ATTACK_POSSESSION possession) => possession switch
    {
        N_TACTICS_ATTACK_POSSESSION.Slow => colors.Sprite_attack_possession_Slow,
        N_TACTICS_ATTACK_POSSESSION.Medium => colors.Sprite_attack_possession_Medium,
        N_TACTICS_ATTACK_POSSESSION.Fast => colors.Sprite_attack_possession_Fast,
        _ => null,
    };
}
