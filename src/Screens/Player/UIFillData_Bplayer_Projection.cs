namespace Benchside.Screens;

/// <summary>How good a player may become, year after year, if he trained with the user's club.</summary>
public sealed class UIFillData_Bplayer_Projection : VarnoBehaviour, IFIllData_Bplayer
{
    private const int MostYears = 15, Margin = 3, Steps = 8, Best = 100;

    [GetDependency] private readonly Manager_Training manager_Training = null!;

    public bool AutoFill { get; init; } = true;

    public required Chart Chart_Projection { get; init; }

    /// <summary>Nobody has watched him yet.</summary>
    public required Component Panel_ProjectionBlocked { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        bool isKnown = bplayer is not null && (DAO_Bplayer.CanUserSeeBplayerData(bplayer) || DAO_Bplayer.CanUserSeePlayerProjection(bplayer));
        Chart_Projection.Object.Active = isKnown;
        Panel_ProjectionBlocked.Object.Active = !isKnown;
        if (!isKnown || DAO_TEAM.GetMyTeam() is not { } myTeam)
            return;
        var ratings = manager_Training.Training_GetBplayerPrevision(bplayer!, myTeam).Take(MostYears).ToList();
        int age = DAO_Bplayer.GetBplayerAgeNumeric(bplayer!);
        bool isHidden = DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Hide_Level);
        Chart_Projection.Format = value => isHidden ? "" : Numbers.Whole(value);
        Chart_Projection.Range = RangeOf(ratings);
        Chart_Projection.Labels = [.. ratings.Select((_, year) => $"{age + year}")];
        Chart_Projection.Series = [new Series(ratings, "accent")];
    }

    /// <summary>Eight whole steps around the ratings, none above the best there is.</summary>
    private static (float Low, float High) RangeOf(IReadOnlyList<float> ratings)
    {
        float low = Math.Max(0, MathF.Round(ratings.Min() - Margin)), top = Math.Min(Best, MathF.Round(ratings.Max() + Margin));
        float height = Steps * MathF.Ceiling((top - low) / Steps);
        low = Math.Min(low, Best - height);
        return (low, low + height);
    }
}

/// <summary>The same over any page.</summary>
public sealed class UIPopup_Projection : UIPopup_Base
{
    protected override void OnInit() { }

    protected override void OnOpen() => this.AutoFill((popupBaseData as PopupData_Projection)?.bplayer);

    protected override void OnClose() { }
}

/// <summary>Whether a talent would like to come to the user's club.</summary>
public sealed class UIFillData_Bplayer_Interest : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_Juniors manager_Juniors = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;

    public bool AutoFill { get; init; } = true;

    public required Image Image_Player_Interest_Level { get; init; }

    public required Text Text_Player_Interest_Level { get; init; }

    /// <summary>Only there for those who can be asked: juniors of others, and whoever might go to college.</summary>
    public Component? Panel_Interest { get; init; }

    private static bool IsForCollege => DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNCAATeam(team.id);

    /// <summary>How much he would like to join the player's club; null while nobody knows. Scouts find juniors without a club, too.</summary>
    public static int? Of(CBplayer bplayer) =>
        !DAO_Bplayer.CanUserSeePlayerInterest(bplayer) ? null : IsForCollege ? Manager_NCAA.GetInterest(bplayer) : Manager_Juniors.GetInterest(bplayer);

    public void FillData(CBplayer? bplayer)
    {
        int? interest = bplayer is null ? null : Of(bplayer);
        bool isKnown = interest is not null;
        Panel_Interest?.Object.Active = bplayer is not null && DAO_TEAM.GetMyTeam() is { } mine && bplayer.Data.id_team != mine.id
            && (isKnown || bplayer.Data.junior || (bplayer.Data.id_team == 0 && DAO_TEAM.IsNCAATeam(mine.id)));
        Image_Player_Interest_Level.Object.Active = isKnown;
        if (bplayer is null || !isKnown)
        {
            Text_Player_Interest_Level.Value = bplayer is null || DAO_Bplayer.IsMyBplayer(bplayer) ? "-" : "?";
            return;
        }
        Text_Player_Interest_Level.Value = IsForCollege ? manager_NCAA.GetNCAAPlayerInterestText(bplayer) : manager_Juniors.GetPlayerInterestText(bplayer);
        Image_Player_Interest_Level.Picture = interest switch
        {
            > 80 => configuration.Colors.Sprite_excellent,
            > 60 => configuration.Colors.Sprite_very_good,
            > 40 => configuration.Colors.Sprite_good,
            > 20 => configuration.Colors.Sprite_regular,
            _ => configuration.Colors.Sprite_bad,
        };
    }
}
