namespace Benchside.Screens;

/// <summary>How often the club has won which competition.</summary>
public sealed class UIFillData_Team_Achievements_Championships : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CCompetition_championship, UIFillData_Team_Achievements_Championships_Box> RowsContainer { get; init; }

    /// <summary>The most titles first.</summary>
    public void FillData(CTEAM? team) =>
        RowsContainer.Items = team is null ? [] : [.. DAO_Competition_championship.GetChampionshipsByTeam(team.id).Where(row => row.championships > 0).OrderByDescending(row => row.championships)];
}

public sealed class UIFillData_Team_Achievements_Championships_Box : Component
{
    public required UIFillData_Competition_Info Competition { get; init; }

    public required Text Text_ChampionshipValue { get; init; }

    public void SetUp(CCompetition_championship row)
    {
        Competition.FillData(DAO_COMPETITION.GetCompetition(row.id_competition), null, 0);
        Text_ChampionshipValue.Value = LocaleManager.formatNumber(row.championships);
    }
}

/// <summary>The seasons in which the club won something, the latest first.</summary>
public sealed class UIFillData_Team_Championship_Champion : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CCompetition_championship_champion, UIPart_Team_Championship_Row> RowsContainer { get; init; }

    public void FillData(CTEAM? team) => RowsContainer.Items = team is null ? [] : DAO_Competition_championship_champion.GetChampionsByTeam(team.id);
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

/// <summary>The best that anybody did for the club in one match: this season, or ever.</summary>
public sealed class UIFillData_Team_BplayersHistorical : VarnoBehaviour, IFIllData_TEAM
{
    public bool IsAllTimeRecord { get; init; }

    public required IReadOnlyList<UIFillData_Team_BplayerHistorical_Info> Boxes { get; init; }

    public void FillData(CTEAM? team)
    {
        foreach (var box in Boxes)
            box.SetUp(team is null ? null : DAO_Team_achievement_historical_stat.GetHistoric_ByTeam(team.id, box.statType, IsAllTimeRecord));
    }
}

public sealed class UIFillData_Team_BplayerHistorical_Info : Component
{
    public required BplayerStatType statType { get; init; }

    public required Text Text_value_stat { get; init; }

    public required Text Text_Season { get; init; }

    /// <summary>Hidden while nobody holds the record.</summary>
    public required UIPart_PastBplayer Part_Bplayer { get; init; }

    /// <summary>A new season begins with records of 0, which nobody holds.</summary>
    public void SetUp(CTeam_achievement_historical_stat? record)
    {
        if (record is { value_stat: 0 })
            record = null;
        Text_value_stat.Value = record is null ? "-" : LocaleManager.formatNumber(record.value_stat);
        Text_Season.Value = record?.season;
        Part_Bplayer.Object.Active = record is not null;
        if (record is not null)
            Part_Bplayer.SetUp(record.id_bplayer, record.id_retired_bplayer);
    }
}

/// <summary>Those whom the club remembers, by their years.</summary>
public sealed class UIFillData_Team_Bplayer_Historic_List : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CTeam_historical_bplayer, UIPart_Team_Historic_Bplayer_Row> historic_List { get; init; }

    public void FillData(CTEAM? team) => historic_List.Items = team is null ? [] : [.. DAO_Team_historical_bplayer.GetTeamHistorical(team.id).OrderBy(row => row.years)];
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

/// <summary>The coaches of the club, the player himself among them.</summary>
public sealed class UIFillData_Team_Coach_Historic_List : VarnoBehaviour, IFIllData_TEAM
{
    public required ScrollList<CTeam_historical_coach, UIPart_Team_Historic_Coach_Row> historic_List { get; init; }

    public void FillData(CTEAM? team) => historic_List.Items = team is null ? [] : [.. DAO_Team_historical_coach.GetTeamHistoricCoach(team.id).OrderBy(row => row.years)];
}

public sealed class UIPart_Team_Historic_Coach_Row : VarnoBehaviour
{
    [GetDependency] private readonly Manager_User manager_User = null!;

    public required Text Text_Years { get; init; }

    public required Text Text_Name { get; init; }

    public required UIFillData_Country_Info Flag { get; init; }

    public void Setup(CTeam_historical_coach row)
    {
        var coach = row.id_employee == 0 ? null : DAO_Employee.GetEmployee(row.id_employee);
        Text_Years.Value = string.IsNullOrEmpty(row.years) ? "-" : row.years;
        Text_Name.Value = row.id_employee == 0 ? manager_User.GetCurrentUserName() : coach is null ? "-" : RichText.Escape(DAO_Employee.GetEmployeeFullName(coach));
        long country = row.id_employee == 0 ? manager_User.GetCurrentUserCountryId() : coach?.id_country ?? 0;
        Flag.FillData(DAO_COUNTRY.GetCOUNTRY(country));
    }
}
