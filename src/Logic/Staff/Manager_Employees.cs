namespace Benchside.Logic;

/// <summary>The staff of every club, and those who look for work.</summary>
public sealed partial class Manager_Employees : Manager_Base
{
    public void InitializeMyTeamEmployees() => throw new NotImplementedException();

    public void CheckEmployeesData() => throw new NotImplementedException();

    public void GenerateFreeEmployees() => throw new NotImplementedException();

    public void CheckMyTeamEmployeesSalaries() => throw new NotImplementedException();
}
