using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>The step in which the player says who he is.</summary>
public static class ManagerStepTemplates
{
    private const float FieldHeight = 48;

    public static UICreateGame_Manager Manager()
    {
        var name = Field("_ui_creategame_manager_name").With(field => field.MaxLength = 24);
        var surname = Field("_ui_creategame_manager_surname").With(field => field.MaxLength = 24);
        var country = ButtonWith("field", PlacePieces.Country("button").Grow(), Icon("down", 14, "muted")).Size(0, FieldHeight);
        var (day, month, year) = (Number(2), Number(2), Number(4));
        var sex = new ToggleGroup();
        var (male, female) = (Tab("_ui_creategame_manager_male", sex, true), Tab("_ui_creategame_manager_female", sex));
        var load = Button("_ui_creategame_manager_load", "outline", "folder");
        var (printed, stars, level) = (Paragraph(style: "display").With(text => text.MaxLines = 2), Stars().Size(150, 28), Text(style: "soft"));
        var form = Card(null,
            Row(16, Entry("_ui_creategame_manager_name", name).Grow(), Entry("_ui_creategame_manager_surname", surname).Grow()),
            Entry("_ui_creategame_manager_country", country),
            Row(16, Entry("_ui_creategame_manager_birthdate", Row(10, day.Size(80), month.Size(80), year.Size(110))).Grow().Top(),
                Entry("_ui_creategame_manager_sex", Tabs(male, female).Left()).Top()),
            Space(4), Line(), Space(4),
            Row(16, Text("_ui_creategame_manager_load_info", "soft").Grow(), load)).Pad(32).Gap(24);
        return new UICreateGame_Manager
        {
            MainTitle = "_ui_tab_creategame_manager",
            textSecondaryTitle = "_ui_creategame_manager_subtitle",
            Button_Load = load,
            Input_Manager_Name = name,
            Input_Manager_Surname = surname,
            Text_Manager_Name = printed,
            Button_Country = country,
            Toggle_Sex_Male = male,
            Toggle_Sex_Female = female,
            Input_Manager_BirthDate_Day = day,
            Input_Manager_BirthDate_Month = month,
            Input_Manager_BirthDate_Year = year,
            Slider_Reputation = stars,
            Text_Manager_Reputation = level,
        }.On(ShellTemplates.Screen(Grid(12, 32, form.Span(7).Top(), Pass(printed, stars, level).Span(5).Top())));
    }

    /// <summary>The card that hangs around a coach's neck.</summary>
    private static Panel Pass(Text name, Slider stars, Text level)
    {
        var head = Box("", Flow.Row, Icon("ball", 44, "white"),
            Column(0, Text(AppInfo.Name, "strong", "white"), Text("_ui_creategame_manager_pass", "note", "white")), Space(),
            Icon("whistle", 34, "white")).Pad((28, 20)).Gap(14);
        (head.Fill, head.FillBelow) = ("orange", "accent");
        var body = Column(16, Text("_ui_creategame_manager_coach", "caption"), name, PlacePieces.Country("title"), Space(20),
            Row(14, stars, level)).Pad((28, 24, 28, 28));
        var pass = Box("card", Flow.Column, head, body).Pad(0).Gap(0);
        pass.Object.Clips = true;
        return pass;
    }

    private static Panel Entry(string title, Component part) => Column(8, Text(title, "caption"), part);

    private static TextField Number(int length)
    {
        var field = Field();
        (field.MaxLength, field.Align) = (length, Align.Centre);
        return field;
    }
}
