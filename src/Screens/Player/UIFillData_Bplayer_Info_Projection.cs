namespace Benchside.Screens;

/// <summary>How far a player may still come; a question mark for those whom nobody has watched.</summary>
public sealed class UIFillData_Bplayer_Info_Projection : VarnoBehaviour, IFIllData_Bplayer
{
    /// <summary>Less is no growth that anybody sees.</summary>
    private const float LeastGrowth = 0.5f;

    /// <summary>From here on his talent says less about him than his age.</summary>
    private const int AgeOfDecline = 30;

    [GetDependency] private readonly Module_Popups? modulePopups = null;
    [GetDependency] private readonly Manager_Training? manager_Training = null;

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
        Text_Description_Short?.Value = !isKnown ? ""
            : DAO_Bplayer.GetBplayerAgeNumeric(bplayer!) < AgeOfDecline ? LocaleManager.getLiteral("_ui_common_" + band) : Decline(bplayer!);
        Text_Description_Long?.Value = isKnown ? LocaleManager.getLiteral($"_ui_bplayer_progression_desc_{(IsPastHisBest(bplayer!) ? "verylow" : band)}_long")
            : "";
        Panel_ProjectionBlocked?.Object.Active = !isKnown;
    }

    /// <summary>How long he still gets better, if he does.</summary>
    private string? Decline(CBplayer bplayer)
    {
        var ratings = manager_Training is not null && DAO_TEAM.GetMyTeam() is { } mine ? manager_Training.Training_GetBplayerPrevision(bplayer, mine) : [];
        int years = ratings.Count == 0 ? 0 : ratings.IndexOf(ratings.Max());
        return years == 0 ? LocaleManager.getLiteral("_ui_common_verylow")
            : LocaleManager.getLiteral("_ui_bplayer_best_until", "age", LocaleManager.formatNumber(DAO_Bplayer.GetBplayerAgeNumeric(bplayer) + years));
    }

    /// <summary>Talent alone makes nobody better at 33.</summary>
    private bool IsPastHisBest(CBplayer bplayer) => Text_Description_Long is not null && manager_Training is not null && DAO_TEAM.GetMyTeam() is { } mine
        && manager_Training.Training_GetBplayerPrevision(bplayer, mine).ToList() is [var now, .. var later]
        && later.TrueForAll(rating => rating < now + LeastGrowth);
}
