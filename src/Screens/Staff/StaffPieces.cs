using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>How the staff look. All are binders of an employee.</summary>
public static class StaffPieces
{
    /// <summary>Face, name, role, stars, salary, and what he does for the club.</summary>
    public static Panel Card(bool hasBonuses = true)
    {
        var (photo, role, name, stars, salary, flag) = (PlayerPieces.Photo(72), Text(style: "caption"), Text(style: "name"), Stars().Size(90), Text(style: "note"), PlacePieces.Flag());
        var card = Box("inset", Flow.Row, photo,
            Column(5, role, Row(10, name, flag), Row(12, stars, salary)).Grow(),
            hasBonuses ? Column(6, Bonus(0), Bonus(1), Bonus(2)).Size(230) : null).Size(0, 112);
        new UIFillData_Employee_Info { Image_EmployeePhoto = photo, Text_Position = role, Text_Name = name, Slider_Category = stars, Text_Salary = salary, Country_Info = flag }.On(card);
        return card;
    }

    /// <summary>One of the three things that a member of the staff does.</summary>
    public static UIFillData_Employee_Bonus Bonus(int number)
    {
        var (icon, name, value) = (Image(null, 16, 16), Text(style: "note"), Text(style: "note"));
        return new UIFillData_Employee_Bonus { num_bonus = number, Image_BonusIcon = icon, Text_Bonus = name, Text_BonusValue = value }.On(Row(8, icon, name.Grow(), value));
    }
}
