using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>How a club looks in rows and cards.</summary>
public static class TeamPieces
{
    /// <summary>Its name in one line, short where there is little room.</summary>
    public static Panel Line(bool isShort = false, string style = "name")
    {
        var name = Text(style: style);
        var row = Row(10, name.Grow());
        new UIFillData_Team_Info { AutoFill = false, Text_TeamName = isShort ? null : name, Text_TeamName_Medium = isShort ? name : null }.On(row);
        return row;
    }
}
