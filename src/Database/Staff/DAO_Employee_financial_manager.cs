namespace Benchside.Database;

/// <summary>
/// What financial managers are good at.
/// A skill row is drawn from the staff member's category when it is first asked for: every getter may write.
/// </summary>
public static class DAO_Employee_financial_manager
{
    public static DaoList<CEmployee_financial_manager> Fill() => DB.Employee_financial_manager.Fill();

    /// <summary>Null for a staff member of another role.</summary>
    public static CEmployee_financial_manager? GetFinancialManagerFromEmployee(CEmployee? employee) => throw new NotImplementedException();

    public static CEmployee_financial_manager? GetFinancialManagerFromEmployeeId(long employee_id) => GetFinancialManagerFromEmployee(DAO_Employee.GetEmployee(employee_id));

    /// <summary>Null when nobody holds the role.</summary>
    public static CEmployee_financial_manager? GetFinancialManagerFromTeam(long id_team) => throw new NotImplementedException();

    /// <summary>Percent a year on a new bank loan; null: without a financial manager.</summary>
    public static float GetInterestRateFromFinancialManager(CEmployee_financial_manager? financialManager) => throw new NotImplementedException();
}
