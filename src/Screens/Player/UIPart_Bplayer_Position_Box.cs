namespace Benchside.Screens;

/// <summary>A position, in the colour of how well the player plays there.</summary>
public sealed class UIPart_Bplayer_Position_Box : VarnoBehaviour
{
    private const int Starters = 5;

    [GetDependency] private readonly Configuration_General configuration = null!;

    public Text? Text_PositionLong { get; init; }

    public Text? Text_PositionAcronym { get; init; }

    public Panel? Image_PositionColor { get; init; }

    /// <param name="value">His aptitude for it, up to 100.</param>
    public void Setup(int value)
    {
        Show();
        var colours = configuration.Colors;
        var colour = value switch
        {
            <= 10 => colours.Color_Position_Ability_10_20,
            <= 25 => colours.Color_Position_Ability_20_40,
            <= 50 => colours.Color_Position_Ability_40_60,
            <= 99 => colours.Color_Position_Ability_60_80,
            _ => colours.Color_Position_Ability_80_100,
        };
        Image_PositionColor?.Fill = colour.WithAlpha(0.16f);
        Text_PositionAcronym?.Colour = colour;
    }

    public void Setup(N_BPLAYER_POSITION position, int value)
    {
        Setup(value);
        Text_PositionAcronym?.Value = DAO_Bplayer.GetPositionAcronym(position);
        Text_PositionLong?.Value = DAO_Bplayer.GetPositionName(position);
        Text_PositionAcronym?.Explain(DAO_Bplayer.GetPositionName(position));
    }

    /// <param name="slot">A place of the line-up: a position up to 5, and the bench after it.</param>
    public void SetupSlot(int slot, int value)
    {
        if (slot <= Starters)
        {
            Setup((N_BPLAYER_POSITION)slot, value);
            return;
        }
        Setup(50);
        Text_PositionAcronym?.Value = LocaleManager.formatNumber(slot);
    }

    /// <summary>Beside the colours of all the others, that of his own position would look like the worst.</summary>
    public void StandOut()
    {
        Image_PositionColor?.Fill = configuration.Colors.Color_excellent.WithAlpha(0.16f);
        Text_PositionAcronym?.Colour = configuration.Colors.Color_excellent;
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;
}
