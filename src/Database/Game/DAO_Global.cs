using System.Globalization;
using System.Text;

namespace Benchside.Database;

/// <summary>Fills the templates of mails, posts and press conferences, and prepares names for searching.</summary>
public static class DAO_Global
{
    /// <summary>The text with plain letters in place of accented ones.</summary>
    public static string RemoveDiacritics(string s)
    {
        var plain = new StringBuilder(s.Length);
        foreach (char c in s.Normalize(NormalizationForm.FormD))
            if (CharUnicodeInfo.GetUnicodeCategory(c) != UnicodeCategory.NonSpacingMark)
                plain.Append(c);
        return plain.ToString().Normalize(NormalizationForm.FormC);
    }

    /// <summary>The year in which the date's season starts.</summary>
    public static int GetSeasonFromDate(DateTime date) => DAO_Save_game.SeasonOf(date);

    /// <summary>Puts names, numbers and links in place of the bracketed words. An id of 0 means none.</summary>
    public static string GetFormatedMessageContent(string mailText, long id_bplayer, long id_other_team2, long id_employee, long id_other_team,
        long id_competition, long id_match, long id_country, string? extra_data_1, string? extra_data_2) => throw new NotImplementedException();
}
