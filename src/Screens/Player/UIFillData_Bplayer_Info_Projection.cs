namespace Benchside.Screens;

/// <summary>How far a player may still come; a question mark for those whom nobody has watched.</summary>
public sealed class UIFillData_Bplayer_Info_Projection : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Module_Popups? modulePopups = null;

    private CBplayer? bPlayer;

    public bool AutoFill { get; init; } = true;

    /// <summary>Opens the chart of his coming years.</summary>
    public Button? Button_Projection { get; init; }

    /// <summary>As stars.</summary>
    public Slider? Slider_Projection { get; init; }

    public Text? Text_Description_Short { get; init; }

    public Text? Text_Description_Long { get; init; }

    public Component? Panel_ProjectionBlocked { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Projection?.Clicked += () => modulePopups?.ShowPopup_BplayerProjection(bPlayer!);
    }

    public void FillData(CBplayer? bplayer)
    {
        bPlayer = bplayer;
        bool isKnown = bplayer is not null && (DAO_Bplayer.CanUserSeeBplayerData(bplayer) || DAO_Bplayer.CanUserSeePlayerProjection(bplayer));
        float progression = isKnown ? bplayer!.Data.progression : 0;
        string band = DAO_Bplayer.GetProjectionBand(progression);
        Button_Projection?.IsInteractable = isKnown;
        Slider_Projection?.Object.Active = isKnown;
        Slider_Projection?.SetQuietly(progression / 100 * Slider_Projection.Max);
        Slider_Projection?.Explain($"{LocaleManager.getLiteral("_ui_common_" + band)} ({Numbers.Whole(progression)})");
        Text_Description_Short?.Value = isKnown ? LocaleManager.getLiteral("_ui_common_" + band) : "";
        Text_Description_Long?.Value = isKnown ? LocaleManager.getLiteral($"_ui_bplayer_progression_desc_{band}_long") : "";
        Panel_ProjectionBlocked?.Object.Active = !isKnown;
    }
}
