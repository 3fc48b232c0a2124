namespace Benchside.Screens;

/// <summary>Who a member of the staff is, and what he costs.</summary>
public sealed class UIFillData_Employee_Info : VarnoBehaviour, IFIllData_Employee
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_Images managerImages = null!;

    public bool AutoFill { get; init; } = true;

    public UIFillData_Country_Info? Country_Info { get; init; }

    public Text? Text_Name { get; init; }

    /// <summary>His stars.</summary>
    public Slider? Slider_Category { get; init; }

    public Text? Text_Salary { get; init; }

    /// <summary>His role.</summary>
    public Text? Text_Position { get; init; }

    public Image? Image_EmployeePhoto { get; init; }

    public void FillData(CEmployee? employee)
    {
        Text_Name?.Value = employee is null ? "-" : RichText.Escape(DAO_Employee.GetEmployeeFullName(employee));
        Text_Position?.Value = employee is null ? "-" : DAO_Employee.GetRoleName(employee);
        Text_Salary?.Value = employee is null ? "-" : SalaryOf(employee, Math.Max(1, configuration.UserConfig.SalariesYear));
        Slider_Category?.SetQuietly(employee?.category ?? 0);
        Country_Info?.FillData(employee is null ? null : DAO_COUNTRY.GetCOUNTRY(employee.id_country));
        managerImages.SetEmployeePhoto(Image_EmployeePhoto, employee);
    }

    /// <param name="parts">Into how many the player divides a year's salary.</param>
    public static string SalaryOf(CEmployee employee, int parts) =>
        $"{LocaleManager.formatMoney(employee.salary / parts)} / {LocaleManager.Unit(parts == 1 ? "_ui_creategame_manager_age" : "_ui_creategame_manager_month")}";

    /// <summary>Clears a place that nobody has yet.</summary>
    public void Disable()
    {
        Text_Name?.Value = "";
        Country_Info?.SetFlagVisibility(false);
        managerImages.SetEmployeePhoto(Image_EmployeePhoto, null);
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;
}
