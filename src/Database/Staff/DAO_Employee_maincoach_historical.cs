namespace Benchside.Database;

public static class DAO_Employee_maincoach_historical
{
    public static DaoList<CEmployee_maincoach_historical> Fill() => DB.Employee_maincoach_historical.Fill();

    public static CEmployee_maincoach_historical? GetEmployee_maincoach_historicalFromIdEmployee(long id_employee) =>
        DB.Employee_maincoach_historical.WithId_employee(id_employee).First;
}
