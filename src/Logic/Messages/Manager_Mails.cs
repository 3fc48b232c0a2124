using System.Collections;

namespace Benchside.Logic;

/// <summary>The inbox.</summary>
public sealed partial class Manager_Mails : Manager_Base
{
    // Nothing writes mails yet.

    /// <summary>An important mail, or one that must be answered, came while the calendar listened.</summary>
    public bool ImportantMailReceived;

    public void Change_ListeningForImportantMails(bool listening) => ImportantMailReceived = false;

    public void Delete_ALL_Mails() { }
}
