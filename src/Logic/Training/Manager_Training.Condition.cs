namespace Benchside.Logic;

public sealed partial class Manager_Training
{
    public void OnMatchEnded_PhysicalCondition(CMatch? match) => throw new NotImplementedException();

    public void OnMatchEnded_PhysicalCondition_IA(CMatch? match) => throw new NotImplementedException();
}
