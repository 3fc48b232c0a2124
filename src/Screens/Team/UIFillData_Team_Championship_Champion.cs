namespace Benchside.Screens;

/// <summary>The seasons in which the club won something, the latest first.</summary>
public sealed class UIFillData_Team_Championship_Champion : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CCompetition_championship_champion, UIPart_Team_Championship_Row> RowsContainer { get; init; }

    /// <summary>How many titles are older than the seasons on record.</summary>
    public required Text Text_Earlier { get; init; }

    public void FillData(CTEAM? team)
    {
        RowsContainer.Items = team is null ? [] : DAO_Competition_championship_champion.GetChampionsByTeam(team.id);
        int earlier = team is null ? 0 : DAO_Competition_championship.GetChampionshipsByTeam(team.id).Sum(row => row.championships) - RowsContainer.Items.Count;
        Text_Earlier.Value = $"{LocaleManager.getLiteral("_ui_museum_other_seasons")}: {LocaleManager.formatNumber(earlier)}";
        Text_Earlier.Object.Active = earlier > 0;
    }
}

/// <summary>One title: when, what, against whom, and the best player.</summary>
public sealed class UIPart_Team_Championship_Row : Component
{
    public required Text Text_Season { get; init; }

    public required UIFillData_Competition_Info Competition { get; init; }

    public required Component Finalist { get; init; }

    public required UIPart_PastBplayer Part_MVP { get; init; }

    public void SetUp(CCompetition_championship_champion row)
    {
        Text_Season.Value = row.season;
        Competition.FillData(DAO_COMPETITION.GetCompetition(row.id_competition), null, 0);
        var finalist = DAO_TEAM.GetTeam(row.id_team_finalist);
        Finalist.Object.Active = finalist is not null;
        Finalist.Fill(finalist);
        Part_MVP.Object.Active = row.id_bplayer_mvp > 0 || row.id_retired_bplayer_mvp > 0;
        Part_MVP.SetUp(row.id_bplayer_mvp, row.id_retired_bplayer_mvp);
    }
}
