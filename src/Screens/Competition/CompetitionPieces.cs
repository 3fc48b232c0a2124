using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>How a competition looks in rows and cards.</summary>
public static class CompetitionPieces
{
    /// <summary>Emblem and name.</summary>
    public static UIFillData_Competition_Info Line(string style = "name", float emblem = 28, bool autoFill = true, bool hasConference = false)
    {
        var (logo, name) = (Image(null, emblem, emblem), Text(style: style));
        return new UIFillData_Competition_Info { AutoFill = autoFill, HasConference = hasConference, Image_CompetitionLogo = logo, Text_CompetitionName = name }
            .On(Row(12, logo, name.Grow()));
    }
}
