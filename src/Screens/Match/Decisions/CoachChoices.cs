using static Benchside.Simulator.CEnums;

namespace Benchside.Screens;

/// <summary>One of several things that can be chosen; its toggle shows it.</summary>
public abstract class CoachChoice<T> : VarnoBehaviour where T : class
{
    /// <summary>Hears when it is chosen, and when it no longer is.</summary>
    public event Action<T?>? Chosen;

    public required Toggle Toggle_Action { get; init; }

    public T? Value { get; private set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_Action.Changed += isOn => Chosen?.Invoke(isOn ? Value : null);
    }

    /// <param name="value">Null for a box that is not needed.</param>
    public void SetUp(T? value, bool isAllowed = true)
    {
        Value = value;
        Object.Active = value is not null;
        Toggle_Action.SetQuietly(false);
        Toggle_Action.IsInteractable = isAllowed;
        if (value is not null)
            Show(value);
    }

    protected abstract void Show(T value);
}

/// <summary>What the team, or one player, could do now.</summary>
public sealed class UIPopup_Simulator_KeySituation_Reaction : CoachChoice<THighlightRule.THighlightOption>
{
    [GetDependency] private readonly Manager_Images manager_Images = null!;

    public required Image Image_Situation { get; init; }

    public required Text Text_Name { get; init; }

    protected override void Show(THighlightRule.THighlightOption value)
    {
        Text_Name.Value = LocaleManager.getLiteral(value.option_name);
        manager_Images.SetSimulatorKeySituation(Image_Situation, value.option_name);
    }
}

/// <summary>A player with what helps to choose: his shots, or his fouls.</summary>
public sealed class UIPopup_Simulator_KeySituation_Bplayer : CoachChoice<clsJugador>
{
    public required UIPart_Simulator_Jugador_Info Info { get; init; }

    public required UIPart_Bplayer_Position_Box Box_position { get; init; }

    public required Text Text_Attribute_1_Title { get; init; }

    public required Text Text_Attribute_1_Value { get; init; }

    public required Text Text_Attribute_2_Title { get; init; }

    public required Text Text_Attribute_2_Value { get; init; }

    public bool ShowsFaults { get; set; }

    protected override void Show(clsJugador value)
    {
        Info.Setup(value);
        var place = (N_BPLAYER_POSITION)(int)value.nPosicion;
        Box_position.Setup(place, DAO_Bplayer.GetAverageMultiplierByPosition(DAO_Bplayer.GetBplayer(value.lID), place));
        Set("two_shots_short", Text_Attribute_1_Title, Text_Attribute_1_Value, value.dTiros2);
        Set("three_shots_short", Text_Attribute_2_Title, Text_Attribute_2_Value, value.dTiros3);
        Info.Slider_Faltas?.Object.Active = ShowsFaults;
    }

    private void Set(string shots, Text title, Text number, float value)
    {
        title.Object.Active = number.Object.Active = !ShowsFaults;
        title.Value = LocaleManager.getLiteral("_ui_simulator_statistics_" + shots);
        number.Value = LocaleManager.formatNumber(value, 0, LocaleManager.RoundNumberType.floor);
    }
}

/// <summary>A pressure of man-to-man defence, or a zone.</summary>
public sealed record DefensiveChoice(string Key, int Number)
{
    public static readonly DefensiveChoice[] Pressures =
    [
        new("_ui_tactics_full_court_press", (int)enPresionDefensiva.enPDTodoCampo),
        new("_ui_tactics_three_quarters_court_press", (int)enPresionDefensiva.enPDTresCuartosCampo),
        new("_ui_tactics_mid_court_press", (int)enPresionDefensiva.enPDMedioCampo), new("_ui_tactics_normal_press", (int)enPresionDefensiva.enPDNormal),
    ];

    public static readonly DefensiveChoice[] Zones =
    [
        new("_ui_tactics_131", (int)enDefensaZonal.enDZ131), new("_ui_tactics_212", (int)enDefensaZonal.enDZ212),
        new("_ui_tactics_32", (int)enDefensaZonal.enDZ32), new("_ui_tactics_23", (int)enDefensaZonal.enDZ23),
    ];
}

public sealed class UIPopup_Simulator_KeySituation_Tactic : CoachChoice<DefensiveChoice>
{
    protected override void Show(DefensiveChoice value) => Toggle_Action.Label!.Value = LocaleManager.getLiteral(value.Key);
}

/// <summary>A play of the club's playbook.</summary>
public sealed class UIPopup_Simulator_Playbook_Row : CoachChoice<THighlightRule.TPlaybookOption>
{
    [GetDependency] private readonly Configuration_General configuration_General = null!;

    public required Text Text_Attack_Name { get; init; }

    public required Text Text_Attack_Type { get; init; }

    public required Image Image_AttackPossession { get; init; }

    public required Text Text_PositionAcronym { get; init; }

    protected override void Show(THighlightRule.TPlaybookOption value)
    {
        var colors = configuration_General.Colors;
        Text_Attack_Name.Value = RichText.Escape(LocaleManager.getLiteral(value.option_name));
        Text_Attack_Type.Value = LocaleManager.getLiteral("_ui_tactics_attack_type_version_" + value.attackTypeVersion.ToString().ToLowerInvariant());
        Image_AttackPossession.Picture = THighlightRule.TPlaybookOption.GetPossessionTypeFromValue(value.value) switch
        {
            N_TACTICS_ATTACK_POSSESSION.Slow => colors.Sprite_attack_possession_Slow,
            N_TACTICS_ATTACK_POSSESSION.Fast => colors.Sprite_attack_possession_Fast,
            _ => colors.Sprite_attack_possession_Medium,
        };
        Text_PositionAcronym.Value = RichText.Escape(value.jugador?.wsApodo);
    }
}
