namespace Benchside.Logic;

/// <summary>How computer clubs act on the market.</summary>
public sealed partial class Manager_Market_IA : Manager_Base
{
    // Computer clubs stay away from the market yet.

    public void GenerateTransferablePlayersForIATeams() { }
}
