namespace Benchside.Screens;

/// <summary>The inbox. Opened without a mail it shows the newest; what is shown has been read.</summary>
public sealed class UIMails : UIScreen_Base
{
    [GetDependency] private readonly Manager_Mails manager_Mails = null!;

    public CMail? Mail { get; private set; }

    public required UIFillData_Mail_List List { get; init; }

    public required Component Panel_Mail { get; init; }

    /// <summary>Stands there while the inbox is empty.</summary>
    public required Component Panel_NoMail { get; init; }

    protected override void OnInit() { }

    public override void PreOpen() => Mail = KeptOrLast(GetScreenData<UIData_Mail>().mail);

    protected override void OnOpen()
    {
        Show(Mail);
        EventManager.AddListener<GameEvent_Mail_Selected>(OnMailSelected);
        EventManager.AddListener<GameEvent_Mail_Answered>(OnMailAnswered);
        EventManager.AddListener<GameEvent_Mail_Deleted>(OnMailDeleted);
        EventManager.AddListener<GameEvent_RefreshUI>(OnRefreshUI);
    }

    protected override void OnClose(bool isBeingDestroyed)
    {
        EventManager.RemoveListener<GameEvent_Mail_Selected>(OnMailSelected);
        EventManager.RemoveListener<GameEvent_Mail_Answered>(OnMailAnswered);
        EventManager.RemoveListener<GameEvent_Mail_Deleted>(OnMailDeleted);
        EventManager.RemoveListener<GameEvent_RefreshUI>(OnRefreshUI);
    }

    private void OnMailSelected(GameEvent_Mail_Selected e) => Show(e.mail);

    private void OnMailAnswered(GameEvent_Mail_Answered e) => Show(Mail);

    private void OnRefreshUI(GameEvent_RefreshUI e) => Show(KeptOrLast(Mail));

    /// <summary>The newest one where the mail is gone.</summary>
    private static CMail? KeptOrLast(CMail? mail) => (mail is null ? null : DB.Mail.GetId(mail.id)) ?? DAO_Mail.GetLastMail();

    /// <summary>The one below takes its place, or the one above.</summary>
    private void OnMailDeleted(GameEvent_Mail_Deleted e)
    {
        if (e.mail != Mail)
        {
            Show(Mail);
            return;
        }
        var left = DAO_Mail.Fill();
        Show(left.LastOrDefault(mail => mail.id < e.mail.id) ?? (left is [var above, ..] ? above : null));
    }

    /// <summary>Coming back to the page finds the same mail.</summary>
    private void Show(CMail? mail)
    {
        GetScreenData<UIData_Mail>().mail = Mail = mail;
        manager_Mails.ReadMail(mail);
        (Panel_Mail.Object.Active, Panel_NoMail.Object.Active) = (mail is not null, mail is null);
        List.FillData(mail);
        Panel_Mail.Fill(mail);
    }
}

/// <summary>The newest mails on the home page. A click leads to the inbox.</summary>
public sealed class UIHome_Mails : VarnoBehaviour, IFIllData_Void
{
    public required UIFillData_Mail_List List { get; init; }

    public required Button Button_GoToMails { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_GoToMails.Clicked += () => Open(null);
        List.Selected = Open;
    }

    public void FillData() => List.FillData(null);

    private static void Open(CMail? mail) => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Mails, new UIData_Mail { mail = mail }));
}
