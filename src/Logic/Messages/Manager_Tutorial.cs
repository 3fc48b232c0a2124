using System.Collections;

namespace Benchside.Logic;

/// <summary>Tells a new player on certain days what there is to do.</summary>
public sealed partial class Manager_Tutorial : Manager_Base
{
    // No hints yet.

    public IEnumerator OnNewDay() { yield break; }
}
