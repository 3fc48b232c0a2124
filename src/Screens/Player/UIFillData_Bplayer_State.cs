using static Benchside.Database.DAO_Bplayer_state;

namespace Benchside.Screens;

/// <summary>How a player is: shape, morale and what it is made of, injury, and what his club or others want with him.</summary>
public sealed class UIFillData_Bplayer_State : VarnoBehaviour, IFIllData_Bplayer
{
    private const float Open = 60;

    [GetDependency] private readonly Configuration_General configuration = null!;

    private CBplayer? bPlayer;

    public bool AutoFill { get; init; } = true;

    public Text? Text_bPlayerShape { get; init; }

    public Slider? Slider_bPlayerShape { get; init; }

    public Image? Image_Moral { get; init; }

    public Text? Text_Moral { get; init; }

    public Image? Image_Mood { get; init; }

    public Text? Text_Mood { get; init; }

    public Image? Image_Coach { get; init; }

    public Text? Text_Coach { get; init; }

    public Image? Image_Clothing { get; init; }

    public Text? Text_Clothing { get; init; }

    public Component? Image_Offer { get; init; }

    public Component? Image_Transferable { get; init; }

    public Component? Image_Loaned { get; init; }

    public Component? Image_Loanable { get; init; }

    public Component? Image_Conflict { get; init; }

    public Component? Image_Transfer_Request { get; init; }

    public Component? Image_Temporal_Ascencion { get; init; }

    public Component? Image_Not_Open_To_Transfer { get; init; }

    public Component? Image_Injured { get; init; }

    public Text? Text_Injured { get; init; }

    /// <summary>What gives way to the time that an injured man is out.</summary>
    public Component? Part_Healthy { get; init; }

    /// <summary>What nobody has who plays for no club: a coach and team-mates to trust.</summary>
    public IReadOnlyList<Component> Parts_WithClub { get; init; } = [];

    /// <summary>Says what he has as well as for how long.</summary>
    public bool appendInjuryName { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        bPlayer = bplayer;
        var state = bplayer?.State;
        FillShape(state);
        Fill(Image_Moral, Text_Moral, state is null ? null : DAO_Bplayer.GetBplayerMorale(bplayer));
        Fill(Image_Mood, Text_Mood, state?.mood);
        Fill(Image_Coach, Text_Coach, state?.trust_coach);
        Fill(Image_Clothing, Text_Clothing, state?.trust_teammates);
        foreach (var part in Parts_WithClub)
            part.Object.Active = bplayer?.Data is { id_team: > 0 };
        bool isVisible = bplayer is not null && DAO_Bplayer.CanUserSeeBplayerData(bplayer);
        void Badge(Component? badge, string key, Func<CBplayer, CBplayer_state, bool> holds)
        {
            if (badge is null)
                return;
            badge.Object.Active = isVisible && holds(bplayer!, state!);
            badge.Explain(key);
        }
        Badge(Image_Offer, "_ui_common_transfer_offer", (player, _) => DAO_Market_offer.IsWanted(player.Data.id_team, player.id));
        // His own offer is no secret to the user, whoever it is for.
        if (Image_Offer is not null && bplayer is not null && HasMyOffer(bplayer))
        {
            Image_Offer.Object.Active = true;
            Image_Offer.Explain("_ui_transfers_offer_already_done");
        }
        Badge(Image_Loaned, "_ui_common_loaned", (player, _) => DAO_Bplayer_loan.IsBplayerLoaned(player.id));
        if (Image_Loaned is { Object.Active: true } && DAO_Bplayer_loan.GetBplayer_loanByBplayer(bplayer!.id) is { } loan)
            Image_Loaned.Explain($"{LocaleManager.getLiteral("_ui_common_loaned")} ({LocaleManager.getLiteral("_ui_lbl_salary")}: {loan.salary_percentage}%)");
        Badge(Image_Loanable, "_ui_common_loanable", (_, now) => now.loanable);
        Badge(Image_Conflict, "_ui_common_conflict", (_, now) => now.conflictive);
        Badge(Image_Transfer_Request, "_ui_common_transfer_request", (_, now) => IsPlayerMoodLow(now));
        Badge(Image_Transferable, "_ui_common_transferable", (_, now) => now.transferable);
        Badge(Image_Temporal_Ascencion, "_ui_common_temporal_ascended", (player, _) => player.Data.temporal_ascension);
        // Who wants to go is open to it, whatever he said before.
        Badge(Image_Not_Open_To_Transfer, "_ui_common_not_open_to_transfer", (_, now) => now.open_to_transfer < Open && !IsPlayerMoodLow(now));
        FillInjury();
    }

    /// <summary>The user's club waits for an answer from him or from his club.</summary>
    public static bool HasMyOffer(CBplayer bplayer) => DAO_TEAM.GetMyTeam() is { } mine
        && DAO_Market_offer.GetMarketOfferFromTeamRequesting_ToBplayer(mine.id, bplayer.id) is { market_offer_state: not N_MARKET_OFFER_STATE.Cancelled };

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_RefreshPlayerState>(OnRefresh);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_RefreshPlayerState>(OnRefresh);

    private void OnRefresh(GameEvent_RefreshPlayerState refresh)
    {
        if (bPlayer is not { State: { } state } player)
            return;
        Image_Loanable?.Object.Active = state.loanable;
        Image_Transferable?.Object.Active = state.transferable;
        Image_Temporal_Ascencion?.Object.Active = player.Data.temporal_ascension;
        FillInjury();
    }

    private void FillShape(CBplayer_state? state)
    {
        bool isLow = state is not null && IsBplayerShapeLow(state);
        Text_bPlayerShape?.Value = state is null ? "―" : Numbers.Whole(state.physical_state);
        Text_bPlayerShape?.Colour = isLow ? configuration.Colors.Color_bad : configuration.Colors.ColorNormal_Text;
        Slider_bPlayerShape?.SetQuietly(state?.physical_state ?? 0);
        Slider_bPlayerShape?.Colour = isLow ? configuration.Colors.Color_bad : state?.physical_state < 75 ? configuration.Colors.Color_regular
            : configuration.Colors.Color_good;
    }

    private void Fill(Image? face, Text? text, float? value)
    {
        face?.Object.Active = value is not null;
        text?.Value = "";
        if (value is not { } shown)
            return;
        var colours = configuration.Colors;
        var (picture, key) = shown switch
        {
            <= 20 => (colours.Sprite_bad, "verylow"),
            <= 40 => (colours.Sprite_regular, "low"),
            <= 60 => (colours.Sprite_good, "normal"),
            <= 80 => (colours.Sprite_very_good, "good"),
            _ => (colours.Sprite_excellent, "verygood"),
        };
        face?.Picture = picture;
        face?.Explain($"{LocaleManager.getLiteral("_ui_common_" + key)} ({Numbers.Whole(shown)})");
        text?.Value = LocaleManager.getLiteral("_ui_common_" + key);
    }

    private void FillInjury()
    {
        if (Image_Injured is null && Text_Injured is null)
            return;
        bool isInjured = bPlayer is not null && IsBplayer_injured(bPlayer);
        Image_Injured?.Object.Active = isInjured;
        Text_Injured?.Object.Active = isInjured;
        Part_Healthy?.Object.Active = !isInjured;
        if (!isInjured)
            return;
        float days = (float)(bPlayer!.State.date_injury - DAO_Save_game.GetCurrentDate()).TotalDays;
        string name = DAO_INJURY.GetInjuryName(bPlayer.State.id_injury), duration = Duration(days);
        Text_Injured?.Value = appendInjuryName ? $"{duration} - {name}" : duration;
        Image_Injured?.Explain($"{Days(days)} - {name}");
    }

    private static string Duration(float days)
    {
        int weeks = (int)MathF.Ceiling(days / 7);
        return weeks > 1 ? LocaleManager.Counted("_ui_common_week", "_ui_common_weeks", weeks) : Days(days);
    }

    private static string Days(float days) => LocaleManager.Counted("_ui_common_day", "_ui_common_days", (int)Math.Max(1, days));
}
