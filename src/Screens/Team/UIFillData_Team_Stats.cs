namespace Benchside.Screens;

/// <summary>What a club has averaged so far in the competition of today's match.</summary>
public sealed class UIFillData_Team_Stats : VarnoBehaviour, IFIllData_TEAM
{
    public bool AutoFill { get; init; } = true;

    public Text? Text_Average_Points { get; init; }

    public Text? Text_Average_Rebounds { get; init; }

    public Text? Text_Average_Assists { get; init; }

    public Text? Text_Average_Steals { get; init; }

    public void FillData(CTEAM? team)
    {
        var today = DAO_Match.GetMyTeamMatchToday();
        var played = team is null || today is null ? []
            : DAO_Match.GetAllMatchesFromTeam(team.id).Where(match => match.id_competition == today.id_competition && match.date < DAO_Save_game.GetCurrentDate()).ToList();
        var lines = played.SelectMany(match => DAO_Stats_match_bplayer.GetStatsMatchBplayerFromMatchAndTeam(team!.id, match.id, false)).ToList();
        string Average(Func<CStats_match_bplayer, int> value) => played.Count == 0 ? "-" : Numbers.Tenths((float)lines.Sum(value) / played.Count);
        Text_Average_Points?.Value = Average(line => line.points);
        Text_Average_Rebounds?.Value = Average(line => line.rebounds_defensive + line.rebounds_offensive);
        Text_Average_Assists?.Value = Average(line => line.assists);
        Text_Average_Steals?.Value = Average(line => line.steals);
    }
}
