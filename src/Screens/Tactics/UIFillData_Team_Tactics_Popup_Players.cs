namespace Benchside.Screens;

/// <summary>A panel over the page that chooses one player out of a few.</summary>
public sealed class UIFillData_Team_Tactics_Popup_Players : VarnoBehaviour
{
    private Action<CBplayer>? confirmed;
    private CBplayer? selected;

    public required Text Text_Title { get; init; }

    public required UIPart_Bplayer_List Players { get; init; }

    public required Button Button_Confirm { get; init; }

    public required Button Button_Close { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Close.Clicked += Close;
        Button_Confirm.Clicked += () =>
        {
            Close();
            if (selected is not null)
                confirmed?.Invoke(selected);
        };
    }

    /// <param name="onConfirmed">Hears nothing when the panel is closed in another way.</param>
    public void Open(string title, IReadOnlyList<CBplayer> players, CBplayer? now, Action<CBplayer> onConfirmed)
    {
        (confirmed, Text_Title.Value) = (onConfirmed, title);
        Module_Popups.ScreenPopup_Show(Object);
        Players.Setup(players, OnPlayerChanged, sortListOnLoad: false);
        Players.Select(now);
        OnPlayerChanged(now);
    }

    private void OnPlayerChanged(CBplayer? player)
    {
        selected = player;
        Button_Confirm.IsInteractable = player is not null;
    }

    private void Close() => Module_Popups.ScreenPopup_Hide(Object);
}
