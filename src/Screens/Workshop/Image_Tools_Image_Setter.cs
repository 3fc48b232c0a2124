namespace Benchside.Screens;

/// <summary>A picture of the world.</summary>
/// <param name="Name">Whose it is.</param>
/// <param name="Key">Under which it is looked for.</param>
/// <param name="Show">Puts it into its place as the game's pages do.</param>
/// <param name="Team">The club whose main sponsor is named, too.</param>
public sealed record ToolsPicture(string? Name, string Key, Action<Manager_Images, Image> Show, CTEAM? Team = null)
{
    public static ToolsPicture SetPlayer(CBplayer row) =>
        new(DAO_Bplayer.GetPlayerFullName(row), Manager_Images.GetPhotoBplayerPath(row), (images, image) => images.SetBplayerPhoto(image, row));

    /// <param name="isRedimensioned">The shield as a wide band.</param>
    public static ToolsPicture SetTeam(CTEAM row, bool isRedimensioned) =>
        new(row.name, Manager_Images.GetPhotoTeamLogoPath(row, isRedimensioned ? 1 : 0), (images, image) =>
        {
            if (isRedimensioned)
                images.SetTeamLogoStretch(image, row);
            else
                images.SetTeamLogo(image, row);
        }, row);

    public static ToolsPicture SetShirts(CTEAM row, bool isFirstShirt) =>
        new(row.name, Manager_Images.GetPhotoTeamShirtPath(row, isFirstShirt), (images, image) => images.SetTeamShirt(image, row, isFirstShirt));

    public static ToolsPicture SetCompetition(CCOMPETITION row) =>
        new(row.name, Manager_Images.GetPhotoCompetitionPath(row), (images, image) => images.SetCompetitionLogo(image, row));

    public static ToolsPicture SetEmployee(CEmployee row) =>
        new(DAO_Employee.GetEmployeeFullName(row), Manager_Images.GetPhotoEmployeePath(row), (images, image) => images.SetEmployeePhoto(image, row));

    public static ToolsPicture SetSponsor(CSPONSOR row) =>
        new(row.name, Manager_Images.GetPhotoSponsorPath(row), (images, image) => images.SetSponsorLogo(image, row));

    public static ToolsPicture SetPress(CPRESS row) =>
        new(row.name, Manager_Images.GetPhotoPressPath(row), (images, image) => images.SetPressPhoto(image, row));

    public static ToolsPicture SetInfluencer(CSOCIAL_SPECIAL_SENDER row) =>
        new(row.name, Manager_Images.GetPhotoSocialSpecialSenderPath(row), (images, image) => images.SetSocialSpecialSenderPhoto(image, row));

    /// <summary>Who still plays has no picture of the past.</summary>
    public static ToolsPicture SetRetiredPlayer(CRetired_jersey_number row) => row.RetiredBplayer is { } retired
        ? new(DAO_Retired_bplayer.GetRetiredPlayerFullName(retired),
            Manager_Images.GetPhotoBplayerRetiredGenericPath(retired) is { Length: > 0 } key ? key : "No té pell",
            (images, image) => images.SetBplayerPhoto_Retired(image, retired))
        : new($"{row.dorsal_retired}", "", (images, image) => images.SetBplayerPhoto(image, DAO_Bplayer.GetBplayer(row.id_bplayer)));

    /// <summary>The cup, and where players and coaches win something too, theirs.</summary>
    public static IEnumerable<ToolsPicture> SetTrophies(CCOMPETITION row)
    {
        yield return new(row.name, Manager_Images.GetPhotoCompetitionTrophyPath(row), (images, image) => images.SetCompetitionTrophy(image, row));
        if (row.Type is not (N_COMPETITION_TYPE.League or N_COMPETITION_TYPE.ContinentalPrimary))
            yield break;
        foreach (var award in SeasonAward.All)
            yield return new(row.name, Manager_Images.GetPhotoAwardPath(row, award), (images, image) => images.SetAward(image, row, award));
    }
}

/// <summary>A picture with its name and its key.</summary>
public sealed class Image_Tools_Image_Setter : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Images managerImages = null!;
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;

    public required Image Image_Main { get; init; }

    public required Text Text_Name { get; init; }

    public required Text Text_path { get; init; }

    public required Text Text_pathSponsors { get; init; }

    /// <param name="picture">Null leaves the place empty.</param>
    public void Setup(ToolsPicture? picture)
    {
        Object.Visible = picture is not null;
        Text_Name.Value = RichText.Escape(picture?.Name);
        Text_path.Value = RichText.Escape(picture?.Key);
        Text_pathSponsors.Object.Active = picture?.Team is not null;
        if (picture?.Team is { } team)
            Text_pathSponsors.Value = RichText.Escape(GetSponsorPath(team));
        picture?.Show(managerImages, Image_Main);
    }

    private string GetSponsorPath(CTEAM team) =>
        manager_Finances.GetMainSponsorFromTeam(team.id, false) is { } contract && DAO_SPONSOR.GetSPONSOR(contract.id_sponsor) is { } sponsor
            ? Manager_Images.GetPhotoSponsorPath(sponsor) : "Aquest equip no té sponsor assignat a la bd";
}
