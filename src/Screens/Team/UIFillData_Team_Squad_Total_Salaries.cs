namespace Benchside.Screens;

/// <summary>What a club pays its players in this season and the next ones.</summary>
public sealed class UIFillData_Team_Squad_Total_Salaries : VarnoBehaviour, IFIllData_TEAM
{
    public bool AutoFill { get; init; } = true;

    /// <summary>One for each season, the present one first.</summary>
    public required IReadOnlyList<Text> Text_Salaries { get; init; }

    public void FillData(CTEAM? team)
    {
        long[] sums = new long[Text_Salaries.Count];
        foreach (var player in team is null ? [] : DAO_Bplayer.GetPlayersFromTeam(team.id, false))
            foreach (var (season, salary) in DAO_Bplayer_contract_nba.GetPlayerSalariesByYears(player).Index())
                if (season < sums.Length)
                    sums[season] += salary;
        for (int i = 0; i < sums.Length; i++)
            Text_Salaries[i].Value = sums[i] == 0 ? "-" : LocaleManager.formatMoney(sums[i]);
    }
}
