using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Benchside.Database;

/// <summary>Fills the templates of mails, posts and press conferences, and prepares names for searching.</summary>
public static partial class DAO_Global
{
    private static readonly Dictionary<string, N_MAIL_PARAMETER> Parameters =
        Enum.GetValues<N_MAIL_PARAMETER>().ToDictionary(parameter => parameter.ToString(), StringComparer.OrdinalIgnoreCase);

    /// <summary>The text with plain letters in place of accented ones.</summary>
    public static string RemoveDiacritics(string s)
    {
        var plain = new StringBuilder(s.Length);
        foreach (char c in s.Normalize(NormalizationForm.FormD))
            if (CharUnicodeInfo.GetUnicodeCategory(c) != UnicodeCategory.NonSpacingMark)
                plain.Append(WithoutMark(c));
        return plain.ToString().Normalize(NormalizationForm.FormC);
    }

    /// <summary>Letters that no accent can be taken from, as one types them on a keyboard without them.</summary>
    private static string WithoutMark(char c) => c switch
    {
        'ł' => "l", 'Ł' => "L", 'đ' or 'ð' => "d", 'Đ' or 'Ð' => "D", 'ı' => "i", 'ø' => "o", 'Ø' => "O",
        'æ' => "ae", 'Æ' => "Ae", 'œ' => "oe", 'Œ' => "Oe", 'þ' => "th", 'Þ' => "Th", 'ß' => "ss",
        _ => c.ToString(),
    };

    /// <summary>The year in which the date's season starts.</summary>
    public static int GetSeasonFromDate(DateTime date) => DAO_Save_game.SeasonOf(date);

    /// <summary>
    /// Puts names, numbers and links in place of the bracketed words; what names nothing goes. An id of 0 means none.
    /// The caller still has to look up the "name:" tags.
    /// </summary>
    public static string GetFormatedMessageContent(string mailText, long id_bplayer, long id_other_team2, long id_employee, long id_other_team,
        long id_competition, long id_match, long id_country, string? extra_data_1, string? extra_data_2)
    {
        return Token().Replace(mailText, token => FormatParameter(Parameters.GetValueOrDefault(token.Groups[1].Value.Trim())) ?? "");

        string? FormatParameter(N_MAIL_PARAMETER parameter) => parameter switch
        {
            N_MAIL_PARAMETER.Bplayer_name => Player() is { } player ? DAO_Bplayer.GetPlayerFullNameLink(player, "Bplayer") : "",
            N_MAIL_PARAMETER.Bplayer_average => Player() is { } player ? Number(DAO_Bplayer.GetBplayerAverageWithCurrentState(player)) : "",
            N_MAIL_PARAMETER.Bplayer_mood => Number(Player()?.State.mood),
            N_MAIL_PARAMETER.Bplayer_trustCoach => Number(Player()?.State.trust_coach),
            N_MAIL_PARAMETER.Bplayer_trustTeamMates => Number(Player()?.State.trust_teammates),
            N_MAIL_PARAMETER.Team_name => TeamName(DAO_TEAM.GetMyTeam()),
            N_MAIL_PARAMETER.Team_average => TeamAverage(DAO_TEAM.GetMyTeam()),
            N_MAIL_PARAMETER.Employee_name => Employee() is { } employee ? DAO_Employee.GetEmployeeFullName(employee) : DAO_TEAM.GetMyTeam()?.president,
            N_MAIL_PARAMETER.Employee_type => Employee() is { } employee ? DAO_Employee.GetRoleName(employee) : "",
            N_MAIL_PARAMETER.OtherTeam_name => TeamName(DAO_TEAM.GetTeam(id_other_team)),
            N_MAIL_PARAMETER.OtherTeam_average => TeamAverage(DAO_TEAM.GetTeam(id_other_team)),
            N_MAIL_PARAMETER.OtherTeam_manager_name => ManagerName(id_other_team),
            N_MAIL_PARAMETER.OtherTeam_name2 => TeamName(DAO_TEAM.GetTeam(id_other_team2)),
            N_MAIL_PARAMETER.Competition_name => DAO_COMPETITION.GetCompetition(id_competition) is { } competition
                ? DAO_COMPETITION.GetCompetitionNameLink(competition, "Competition_Leaderboard") : "",
            N_MAIL_PARAMETER.Match_result => DAO_Stats_match.GetStatsFromMatch(id_match, false) is { } result ? $"{result.result_a} - {result.result_b}" : "",
            N_MAIL_PARAMETER.Country_name => DAO_COUNTRY.GetCOUNTRY(id_country) is { } country ? DAO_COUNTRY.GetCountryName(country) : "-",
            N_MAIL_PARAMETER.Extra1 => extra_data_1,
            N_MAIL_PARAMETER.Extra2 => extra_data_2,
            N_MAIL_PARAMETER.Manager_name => "manager name",
            _ => "",
        };

        CBplayer? Player() => DAO_Bplayer.GetBplayer(id_bplayer);
        CEmployee? Employee() => DAO_Employee.GetEmployee(id_employee);
    }

    private static string Number(float? value) => value is { } number ? LocaleManager.formatNumber(number, 0, LocaleManager.RoundNumberType.floor) : "";

    private static string TeamName(CTEAM? team) => team is null ? "" : DAO_TEAM.GetTeamNameLink(team.id, "Team_Information");

    private static string TeamAverage(CTEAM? team) => team is null ? "" : Number(DAO_TEAM.GetTeamAverageWithCurrentState(team.id, false));

    /// <summary>The user's own name is a tag, which the caller looks up.</summary>
    private static string ManagerName(long id_team) =>
        id_team == 0 || DAO_TEAM.IsMyTeam(id_team) ? "[name:manager]"
        : DAO_Employee.GetEmployeeFromTeamByType(id_team, N_EMPLOYEE_TYPE.MainCoach) is { } coach ? DAO_Employee.GetEmployeeFullName(coach)
        : "";

    [GeneratedRegex(@"\[([^\]]*)\]")]
    private static partial Regex Token();
}
