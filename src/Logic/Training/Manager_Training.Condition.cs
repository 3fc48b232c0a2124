namespace Benchside.Logic;

public sealed partial class Manager_Training
{
    // Matches tire nobody yet.

    public void OnMatchEnded_PhysicalCondition(CMatch? match) { }

    public void OnMatchEnded_PhysicalCondition_IA(CMatch? match) { }
}
