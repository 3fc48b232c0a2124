namespace Benchside.Screens;

/// <summary>A player of the line-up with his minutes. He takes his box along when he changes places.</summary>
public sealed class UIFillData_Team_Lineup_Bplayer : VarnoBehaviour
{
    /// <summary>Positions above it are never called up, whatever the rules of the game say.</summary>
    private const int LastWithMinutes = 12;

    [GetDependency] private readonly Manager_Coach manager_Coach = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    private CTeam_lineup_position? lineupPosition;
    private int suggestedMinutes;

    public required Slider minutesSlider { get; init; }

    public required Text Text_CurrentMinutes { get; init; }

    /// <summary>In place of the minutes of a player who is not called up.</summary>
    public required Text Text_AllignedPlayer { get; init; }

    public Image? Image_SuggestedDirection { get; init; }

    public Text? Text_SuggestedDifference { get; init; }

    public UIFillData_Bplayer_Slider? Bplayer_Slider_Average { get; init; }

    /// <summary>Lets him be carried to another place.</summary>
    public Draggable? Handle { get; init; }

    public CBplayer? Bplayer { get; private set; }

    /// <summary>Minutes of the match that nobody plays yet, as last told.</summary>
    public int GlobalAvailableMinutes { get; private set; }

    /// <summary>Minutes of a whole match.</summary>
    public int MaxMinutes { get; private set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        minutesSlider.Changed += OnMinutesSliderChanged;
        minutesSlider.DragEnded += OnMinutesSliderEnd;
        if (Handle is null)
            return;
        Handle.Started += () => OnCarried(true);
        Handle.Ended += () => OnCarried(false);
    }

    private void OnCarried(bool isCarried)
    {
        Handle!.Object.Get<Panel>()?.IsOn = isCarried;
        Object.GetAbove<UIFillData_Team_Lineup_Slot>()?.OnCarried(isCarried);
    }

    public void SetUp(CTeam_lineup_position row, int suggested)
    {
        (lineupPosition, suggestedMinutes, Bplayer) = (row, suggested, DAO_Bplayer.GetBplayer(row.id_bplayer));
        MaxMinutes = DAO_COMPETITION.GetMatch_QuarterMinutes(null) * DAO_COMPETITION.GetMatch_TotalQuarters(null);
        minutesSlider.SetRange(0, MaxMinutes);
        Object.Active = true;
        this.AutoFill(Bplayer);
        UpdateMinutes();
        HideNonCalledPlayers(row.aligned);
    }

    /// <summary>He sits in another place now.</summary>
    public void SwitchLineup(CTeam_lineup_position row)
    {
        lineupPosition = row;
        Bplayer_Slider_Average?.FillData(Bplayer);
        UpdateMinutes();
        HideNonCalledPlayers(row.aligned);
    }

    public void UpdateMinutes()
    {
        if (lineupPosition is not { } row)
            return;
        minutesSlider.SetQuietly(row.minutes);
        minutesSlider.IsInteractable = row.num_position <= LastWithMinutes;
        Text_CurrentMinutes.Value = LocaleManager.formatNumber(row.minutes);
        int difference = row.minutes - suggestedMinutes;
        Image_SuggestedDirection?.Object.Visible = difference != 0;
        Image_SuggestedDirection?.Picture = difference > 0 ? configuration.Colors.Sprite_LeaderboardUp : configuration.Colors.Sprite_LeaderboardDown;
        Text_SuggestedDifference?.Value = (difference > 0 ? "+" : "") + LocaleManager.formatNumber(difference);
        Text_SuggestedDifference?.Colour = difference < 0 ? "bad" : null;
    }

    public void HideNonCalledPlayers(bool aligned)
    {
        minutesSlider.Object.Active = Text_CurrentMinutes.Object.Active = aligned;
        Text_AllignedPlayer.Object.Active = !aligned;
    }

    public void Hide() => Object.Active = false;

    public void OnUpdateGlobalAvailableMinutes(int minutes) => GlobalAvailableMinutes = minutes;

    public void OnMinutesSliderChanged(float value)
    {
        Change((int)value);
        // Keys move it too, and never let go.
        if (Canvas.Of(Object) is not { Pointer.IsDown: true })
            OnMinutesSliderEnd(value);
    }

    /// <summary>What the match doesn't have is given back.</summary>
    public void OnMinutesSliderEnd(float value)
    {
        if (GlobalAvailableMinutes < 0 && lineupPosition is { } row)
            Change(row.minutes + GlobalAvailableMinutes);
    }

    private void Change(int minutes)
    {
        if (lineupPosition is not { } row)
            return;
        manager_Coach.ChangeLineupMinutes(row, Math.Clamp(minutes, 0, MaxMinutes));
        UpdateMinutes();
    }
}
