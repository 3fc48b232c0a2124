using System.Collections;

namespace Benchside.Logic;

/// <summary>Questions of the press, and what the answers lead to.</summary>
public sealed partial class Manager_PressConference : Manager_Base
{
    // The press asks nothing yet.

    public IEnumerator SendEmailExclusiveInterview() { yield break; }
}
