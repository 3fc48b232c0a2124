namespace Benchside.Screens;

/// <summary>Who is free for a post. A market without anybody gets new candidates.</summary>
public sealed class UIPart_Employees_Market : VarnoBehaviour, IFIllData_TEAM
{
    private const int CandidatesOfCategory = 4;

    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Manager_Employees manager_Employees = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    private CTEAM myTeam = null!;
    private N_EMPLOYEE_TYPE employeeType = N_EMPLOYEE_TYPE.Coach;
    private Func<CEmployee, IComparable> orderKey = employee => employee.category;
    private Button? orderButton;
    private bool orderAscending;

    public required IReadOnlyDictionary<N_EMPLOYEE_TYPE, Toggle> Toggles_Type { get; init; }

    public required ScrollList<CEmployee, UIPart_Employees_Market_Row> Rows { get; init; }

    /// <summary>With simple finances the staff is paid from a budget of its own, not from the money in the frame.</summary>
    public required Text Text_MoneyLeft { get; init; }

    public required Button Button_orderName { get; init; }

    public required Button Button_orderCategory { get; init; }

    public required Button Button_orderSalary { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggles_Type.Hear(type =>
        {
            employeeType = type;
            LoadList();
            Rows.View.Position = 1;
        });
        Button_orderName.Clicked += () => Order(Button_orderName, employee => employee.surname ?? "");
        Button_orderCategory.Clicked += () => Order(Button_orderCategory, employee => employee.category);
        Button_orderSalary.Clicked += () => Order(Button_orderSalary, employee => employee.salary);
        orderButton = Button_orderCategory;
    }

    public void FillData(CTEAM? team)
    {
        if (team is null)
            return;
        myTeam = team;
        foreach (var (type, toggle) in Toggles_Type)
            toggle.Object.Active = UIFillData_Team_Employee.IsOffered(type, team);
        Text_MoneyLeft.Value = BudgetLeft is { } left
            ? $"{LocaleManager.getLiteral("_ui_finances_NBA_room_money")}: {LocaleManager.formatMoney(left / configuration.UserConfig.SalariesYear)}" : "";
        LoadList();
    }

    /// <summary>Opens on the candidates for a post.</summary>
    public void Choose(N_EMPLOYEE_TYPE type) => employeeType = Toggles_Type.ContainsKey(type) ? type : employeeType;

    /// <summary>Names begin with A, all else with the most; a second click turns it round.</summary>
    private void Order(Button button, Func<CEmployee, IComparable> key)
    {
        (orderAscending, orderKey, orderButton) = (button == orderButton ? !orderAscending : button == Button_orderName, key, button);
        Show(Rows.Items);
        Rows.View.Position = 1;
    }

    private void LoadList()
    {
        Toggles_Type.Mark(employeeType);
        if (DAO_Employee.GetFreeEmployeesOfType(employeeType).Count == 0)
            manager_Employees.GenerateFreeEmployeesByType(employeeType, CandidatesOfCategory);
        Show(DAO_Employee.GetFreeEmployeesOfType(employeeType));
    }

    private void Show(IReadOnlyList<CEmployee> candidates)
    {
        foreach (var button in (Button[])[Button_orderName, Button_orderCategory, Button_orderSalary])
            button.Object.Get<Panel>()!.IsOn = button == orderButton;
        Rows.Items = [.. orderAscending ? candidates.OrderBy(orderKey).ThenBy(employee => employee.id)
            : candidates.OrderByDescending(orderKey).ThenBy(employee => employee.id)];
    }

    /// <summary>Null without simple finances: only they give the staff a budget of its own.</summary>
    private long? BudgetLeft => DAO_Team_finances.IsSimple && DAO_Team_finances.GetTeamFinancesFromTeam(myTeam.id) is { } finances
        ? DAO_Team_finances.GetBudgetSalaries(finances) : null;

    public bool CanPay(CEmployee employee) => !(BudgetLeft < employee.salary);

    public void Hire(CEmployee employee)
    {
        int parts = configuration.UserConfig.SalariesYear;
        bool isSimple = DAO_Team_finances.IsSimple;
        if (BudgetLeft is { } left && !CanPay(employee))
        {
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_employees_popup_alert_limit_money", "budget_salaries",
                LocaleManager.formatMoney(left / parts), "salary", LocaleManager.formatMoney(employee.salary / parts)));
            return;
        }
        bool isAssistant = employeeType == N_EMPLOYEE_TYPE.NCAA_Assistant;
        var holders = DAO_Employee.GetEmployeesFromTeamByType(myTeam.id, employeeType);
        var leaving = isAssistant ? null : holders.FirstOrDefault();
        string question = LocaleManager.getLiteral("_ui_employees_popup_confirmation_" + (leaving is null ? "hire" : isSimple ? "replace_free" : "replace"),
            "name", RichText.Escape(DAO_Employee.GetEmployeeFullName(employee)), "salary", UIFillData_Employee_Info.SalaryOf(employee, parts),
            "old_name", leaving is null ? "" : RichText.Escape(DAO_Employee.GetEmployeeFullName(leaving)), "money", leaving is null ? ""
                : LocaleManager.formatMoney(DAO_Employee.GetCancellationFee(leaving)));
        module_Popups.ShowPopup_Confirmation(question, isSure =>
        {
            if (!isSure)
                return;
            if (isAssistant && holders.Length >= Manager_Employees.CollegeAssistants)
                Replace(employee, holders);
            else
                Sign(employee, null);
        });
    }

    /// <summary>A college whose assistants are complete has to choose who leaves.</summary>
    private void Replace(CEmployee employee, IReadOnlyList<CEmployee> assistants) =>
        module_Popups.ShowPopup_SelectGeneric(LocaleManager.getLiteral("_ui_employees_replace"),
            [.. assistants.Select(assistant => new PopupData_SelectGeneric.Element(assistant.id,
                $"{DAO_Employee.GetEmployeeFullName(assistant)} · {UIFillData_Employee_Info.SalaryOf(assistant, configuration.UserConfig.SalariesYear)}"))],
            chosen => Sign(employee, assistants.First(assistant => assistant.id == chosen.value)), assistants[0].id);

    private void Sign(CEmployee employee, CEmployee? replaced)
    {
        manager_Employees.HireEmployee(employee, myTeam, replaced);
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
    }
}

public sealed class UIPart_Employees_Market_Row : VarnoBehaviour
{
    private CEmployee? employee;
    private Action<CEmployee>? onHire;

    public required Button Button_Hire { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Hire.Clicked += () => onHire?.Invoke(employee!);
    }

    /// <param name="isAffordable">False marks his salary.</param>
    public void SetupEmployee(CEmployee candidate, bool isAffordable, Action<CEmployee> hire)
    {
        (employee, onHire) = (candidate, hire);
        this.Fill(candidate);
        foreach (var info in Object.All<UIFillData_Employee_Info>())
            info.Text_Salary?.Colour = isAffordable ? null : "bad";
    }
}

/// <summary>The market page; it may be opened for a certain post.</summary>
public sealed class UIEmployees_Market : UIMyTeam
{
    public required UIPart_Employees_Market Market { get; init; }

    public override void PreOpen()
    {
        base.PreOpen();
        Market.Choose((N_EMPLOYEE_TYPE)GetScreenData<UIData>().screenSectionIndex);
    }
}
