namespace Benchside.Screens;

/// <summary>The name of an attribute, with the colour of its group.</summary>
public sealed class UIPart_Bplayer_Parameter : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration_General = null!;

    public Text? Text_Parameter { get; init; }

    public Panel? Image_Parameter { get; init; }

    public void Setup(BplayerParamType parameter)
    {
        Text_Parameter?.Value = parameter == BplayerParamType.None ? "-" : DAO_Bplayer.GetParameterName(parameter);
        Image_Parameter?.Fill = DAO_Bplayer.GetAverageTypeFromParameter(parameter) switch
        {
            BplayerAverageType.physical => configuration_General.Colors.Color_Physical,
            BplayerAverageType.attack => configuration_General.Colors.Color_Offensive,
            BplayerAverageType.defense => configuration_General.Colors.Color_Defensive,
            _ => Colour.Clear,
        };
    }
}

/// <summary>What a player counts as under the league's limit of foreigners.</summary>
public sealed class UIPart_Bplayer_Place : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration_General = null!;

    public Text? Text_Place { get; init; }

    public Panel? Image_Place { get; init; }

    public void Setup(N_BPLAYER_PLACE place)
    {
        Text_Place?.Value = DAO_Bplayer.GetBplayerPlaceLiteral(place);
        Image_Place?.Fill = place switch
        {
            N_BPLAYER_PLACE.Foreign => configuration_General.Colors.Color_Foreign,
            N_BPLAYER_PLACE.Cotonou => configuration_General.Colors.Color_Cotonou,
            _ => Colour.White,
        };
    }
}
