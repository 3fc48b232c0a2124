namespace Benchside.Screens;

/// <summary>The player's managers, the current one first. It only tells which one to take over or to delete.</summary>
public sealed class UIPopup_LoadManager : UIPopup_Base
{
    [GetDependency] private readonly Manager_User managerUser = null!;

    private UserInfo? selected;

    public required ScrollList<UserInfo, UIPopup_LoadManager_Row> rowsContainer { get; init; }

    public required Button Button_Load { get; init; }

    public required Button Button_Delete { get; init; }

    private PopupData_LoadManager? popupData_LoadManager => popupBaseData as PopupData_LoadManager;

    protected override void OnInit()
    {
        Button_Load.Clicked += () =>
        {
            var (data, chosen) = (popupData_LoadManager, selected);
            if (chosen is null)
                return;
            Close();
            data?.OnLoad?.Invoke(chosen);
        };
        Button_Delete.Clicked += () =>
        {
            if (selected is not null)
                popupData_LoadManager?.OnDelete?.Invoke(selected);
        };
    }

    protected override void OnOpen()
    {
        Button_Delete.Object.Active = popupData_LoadManager?.OnDelete is not null;
        selected = managerUser.UserInfos.FirstOrDefault();
        rowsContainer.Object.Height = Math.Clamp(managerUser.UserInfos.Count, 2, 8) * ManagerTemplates.RowHeight;
        rowsContainer.Items = [.. managerUser.UserInfos];
    }

    protected override void OnClose() { }

    public void Fill(UIPopup_LoadManager_Row row, UserInfo userInfo) => row.SetUp(userInfo, chosen => selected = chosen, userInfo == selected);
}

public sealed class UIPopup_LoadManager_Row : VarnoBehaviour
{
    private UserInfo? userInfoData;
    private Action<UserInfo>? OnClickCallback;

    public required Toggle Button_Action { get; init; }

    public required UIPart_Manager_UserInfo uiPartManagerInfo { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Action.Changed += isOn =>
        {
            if (isOn && userInfoData is not null)
                OnClickCallback?.Invoke(userInfoData);
        };
    }

    public void SetUp(UserInfo userInfo, Action<UserInfo>? onClick, bool isSelected)
    {
        (userInfoData, OnClickCallback) = (userInfo, onClick);
        Button_Action.SetQuietly(isSelected);
        uiPartManagerInfo.Setup(userInfo);
    }
}
