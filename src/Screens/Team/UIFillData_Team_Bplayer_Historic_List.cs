namespace Benchside.Screens;

/// <summary>Those whom the club remembers, by their years.</summary>
public sealed class UIFillData_Team_Bplayer_Historic_List : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CTeam_historical_bplayer, UIPart_Team_Historic_Bplayer_Row> historic_List { get; init; }

    public void FillData(CTEAM? team) =>
        historic_List.Items = team is null ? [] : [.. DAO_Team_historical_bplayer.GetTeamHistorical(team.id).OrderBy(row => row.years)];
}

public sealed class UIPart_Team_Historic_Bplayer_Row : Component
{
    public required Text Text_Years { get; init; }

    public required UIPart_PastBplayer Part_Bplayer { get; init; }

    public void Setup(CTeam_historical_bplayer row)
    {
        Text_Years.Value = string.IsNullOrEmpty(row.years) ? "-" : row.years;
        Part_Bplayer.SetUp(row.id_bplayer, row.id_retired_bplayer);
    }
}
