namespace Benchside.Screens;

/// <summary>Who a club is. Its names lead to its page.</summary>
public sealed class UIFillData_Team_Info : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Images managerImages = null!;

    public bool AutoFill { get; init; } = true;

    public Text? Text_TeamName { get; init; }

    /// <summary>The short name, for narrow places.</summary>
    public Text? Text_TeamName_Medium { get; init; }

    /// <summary>Three letters.</summary>
    public Text? Text_TeamNameShort { get; init; }

    public Component? Team_Country { get; init; }

    public Image? Image_TeamLogo { get; init; }

    /// <summary>The shield as a wide band.</summary>
    public Image? Image_TeamLogo_Redimensioned { get; init; }

    public Text? Text_TeamReputation { get; init; }

    public Slider? Slider_WorldReputation { get; init; }

    public Component? Team_Arena { get; init; }

    public void FillData(CTEAM? team)
    {
        Text_TeamName?.Value = team is null ? "-" : DAO_TEAM.GetTeamNameLink(team.id, LinkTargets.Club);
        Text_TeamName_Medium?.Value = team is null ? "-" : DAO_TEAM.GetTeamNameShortLink(team.id, LinkTargets.Club);
        Text_TeamNameShort?.Value = team is null ? "-" : DAO_TEAM.GetTeamAcronymLink(team.id, LinkTargets.Club);
        Team_Country?.Fill(team is null ? null : DAO_COUNTRY.GetCOUNTRY(team.id_country));
        if (Image_TeamLogo is not null)
        {
            managerImages.SetTeamLogo(Image_TeamLogo, team);
            Image_TeamLogo.Explain(DAO_TEAM.GetTeamName(team));
        }
        if (Image_TeamLogo_Redimensioned is not null)
            managerImages.SetTeamLogoStretch(Image_TeamLogo_Redimensioned, team);
        Team_Arena?.Fill(team is null ? null : DAO_TEAM.GetTeamArena(team));
        string reputation = team is null ? "" : DAO_TEAM.GetLiteralTeamReputation(team);
        Text_TeamReputation?.Value = reputation;
        Slider_WorldReputation?.SetQuietly(team is null ? 0 : DAO_TEAM.GetStarsTeamReputation(team) * Slider_WorldReputation.Max);
        Slider_WorldReputation?.Explain(reputation);
    }

    /// <summary>Clears a place that no club has yet.</summary>
    public void Disable()
    {
        Text_TeamName?.Value = "";
        Text_TeamName_Medium?.Value = "";
        Text_TeamNameShort?.Value = "";
        Team_Country?.Fill((CCOUNTRY?)null);
        Image_TeamLogo?.Enabled = false;
        Image_TeamLogo_Redimensioned?.Enabled = false;
    }
}
