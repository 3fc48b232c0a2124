namespace Benchside.Screens;

/// <summary>A player's attributes as numbers, each in the colour of its band.</summary>
public sealed class UIFillData_Bplayer_Averages : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    public bool AutoFill { get; init; } = true;

    /// <summary>The texts by what they show; positions are aptitudes in per cent.</summary>
    public required IReadOnlyDictionary<BplayerParamType, Text> Texts { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        foreach (var (parameter, text) in Texts)
        {
            float value = bplayer is null ? 0 : DAO_Bplayer_data.GetBplayerParameterValue(bplayer, parameter);
            text.Value = Numbers.Whole(value) + (parameter >= BplayerParamType.point_guard ? "%" : "");
            text.Colour = bplayer is null ? (Colour?)null : configuration.Colors.GetRangeColor(value);
        }
    }
}

/// <summary>One attribute with its name, marked when his position needs it.</summary>
public sealed class UIFillData_Bplayer_ParamAverages_Box : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    public bool AutoFill { get; init; } = true;

    public BplayerParamType paramType { get; init; } = BplayerParamType.None;

    public Text? Text_Param_Name { get; init; }

    public Text? Text_Param_Value { get; init; }

    public Slider? Slider_Param_Value { get; init; }

    public Component? Object_Param_Good { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        bool isEmpty = bplayer is null || paramType == BplayerParamType.None;
        float value = isEmpty ? 0 : DAO_Bplayer_data.GetBplayerParameterValue(bplayer!, paramType);
        Text_Param_Name?.Value = paramType == BplayerParamType.None ? "" : DAO_Bplayer.GetParameterName(paramType);
        Text_Param_Value?.Value = isEmpty ? "-" : Numbers.Whole(value);
        Slider_Param_Value?.SetQuietly(value);
        Slider_Param_Value?.Colour = configuration.Colors.GetRangeColor(value);
        Object_Param_Good?.Object.Active = !isEmpty && DAO_Bplayer.IsParamBplayerPosition(bplayer, paramType);
    }
}
