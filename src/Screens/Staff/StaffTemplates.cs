using static Benchside.Engine.Build;
using static Benchside.Database.N_EMPLOYEE_TYPE;

namespace Benchside.Screens;

/// <summary>The staff, post by post, and the people who look for one.</summary>
public static class StaffTemplates
{
    internal static readonly N_EMPLOYEE_TYPE[] Posts = [Coach, AssistantTeam, PhysicalTrainer, TeamPhysician, Psychologist, GeneralManager, Scouting, U18Coach, FinancialManager, ArenaManager];

    public static UIEmployees Staff() => new UIEmployees().On(ShellTemplates.Screen(
        Grid(12, 16, [.. Posts.Select(post => Post(post, 0)), .. Enumerable.Range(0, 3).Select(place => Post(NCAA_Assistant, place))])));

    internal static string NameOf(N_EMPLOYEE_TYPE type) => type == Coach ? "_ui_employees_SecondCoach" : $"_ui_employees_{type}";

    internal static UIFillData_Team_Employee Post(N_EMPLOYEE_TYPE type, int place)
    {
        var (dismiss, market, nobody, task) = (Button("_ui_employees_dismiss", "quiet"), Button("_ui_employees_find", icon: "search"), Paragraph(style: "strong"), Paragraph(style: "soft"));
        var (member, free) = (Column(8, StaffPieces.Card(), dismiss.Right()), Column(12, nobody, task, market.Left()).Pad(8));
        return new UIFillData_Team_Employee
        {
            employee_type = type,
            employee_category = place,
            Panel_Employee = member,
            Panel_NoEmployee = free,
            Text_NoEmployee = nobody,
            Text_InfoRole = task,
            Button_Dismiss = dismiss,
            Button_Market = market,
        }.On(Box("card", Flow.Column, member, free).Pad(12).Size(0, 188).Span(4));
    }

    public static UIEmployees_Market Market()
    {
        UIPart_Employees_Market market = null!;
        var group = new ToggleGroup();
        var types = Posts.Append(NCAA_Assistant).ToDictionary(type => type, type => Tab(NameOf(type), group));
        var rows = List<CEmployee, UIPart_Employees_Market_Row>(new("employee", Candidate), (row, employee) => row.SetupEmployee(employee, market.Hire), 104, empty: "_ui_employees_nobody");
        var (category, salary, name) = (Button("_ui_employees_by_skill", "section"), Button("_ui_employees_by_salary", "section"), Button("_ui_employees_by_name", "section"));
        var card = Box("card", Flow.Column, Row(8, Text("_ui_employees_candidates", "caption"), Space(), category, salary, name), rows).Grow();
        var page = Column(16, Theme.IsHandheld ? PhonePieces.ViewSelector([.. types.Values], "_ui_popup_info_selectemployeetype") : Tabs([.. types.Values]).Left(), card).Grow();
        market = new UIPart_Employees_Market { Toggles_Type = types, Rows = rows, Button_orderCategory = category, Button_orderSalary = salary, Button_orderName = name }.On(page);
        return new UIEmployees_Market { Market = market }.On(ShellTemplates.Screen(page));
    }

    private static UIPart_Employees_Market_Row Candidate()
    {
        var hire = Button("_ui_employees_hire");
        return new UIPart_Employees_Market_Row { Button_Hire = hire }.On(Row(16, StaffPieces.Card(box: "").Gap(14).Grow(), hire).Pad((12, 0, 18, 0)));
    }
}
