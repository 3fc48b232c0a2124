namespace Benchside.Screens;

/// <summary>Who a club is. Its names lead to its page.</summary>
public sealed class UIFillData_Team_Info : VarnoBehaviour, IFIllData_TEAM
{
    public bool AutoFill { get; init; } = true;

    public Text? Text_TeamName { get; init; }

    public Text? Text_TeamName_Medium { get; init; }

    public Text? Text_TeamNameShort { get; init; }

    public Component? Team_Country { get; init; }

    public Text? Text_TeamReputation { get; init; }

    public Slider? Slider_WorldReputation { get; init; }

    public void FillData(CTEAM? team)
    {
        Set(Text_TeamName, team is null ? "-" : DAO_TEAM.GetTeamNameLink(team.id, LinkTargets.Club));
        Set(Text_TeamName_Medium, team is null ? "-" : DAO_TEAM.GetTeamNameShortLink(team.id, LinkTargets.Club));
        Set(Text_TeamNameShort, team is null ? "-" : DAO_TEAM.GetTeamAcronymLink(team.id, LinkTargets.Club));
        Team_Country?.Fill(team is null ? null : DAO_COUNTRY.GetCOUNTRY(team.id_country));
        string reputation = team is null ? "" : DAO_TEAM.GetLiteralTeamReputation(team);
        Set(Text_TeamReputation, reputation);
        Slider_WorldReputation?.SetQuietly(team is null ? 0 : DAO_TEAM.GetStarsTeamReputation(team) * Slider_WorldReputation.Max);
        Slider_WorldReputation?.Explain(reputation);
    }

    private static void Set(Text? text, string value)
    {
        if (text is not null)
            text.Value = value;
    }
}
