using static Benchside.Engine.Build;

namespace Benchside.Screens;

public static class MessageTemplates
{
    private const float Width = 600;

    public static UIPopup_Alert Alert()
    {
        var message = Paragraph();
        var close = Button("_ui_common_ok", "main");
        return new UIPopup_Alert { Text_Message = message, Button_Close = close, AudioKey_Open = AudioType.Popup_Open_Bad }
            .On(Message("warning", "fair", "_ui_popup_info_alert", message, close));
    }

    public static UIPopup_Information Information()
    {
        var message = Paragraph();
        var close = Button("_ui_common_ok", "main");
        return new UIPopup_Information { Text_Message = message, Button_Close = close }
            .On(Message("information", "link", "_ui_popup_info_information", message, close));
    }

    public static UIPopup_Confirmation Confirmation()
    {
        var message = Paragraph();
        var (confirm, cancel) = (Button("_ui_common_accept", "main"), Button("_ui_common_cancel", "outline"));
        return new UIPopup_Confirmation
        {
            Text_Message = message,
            Button_Confirm = confirm,
            Button_Cancel = cancel,
            AudioKey_Open = AudioType.Popup_Open_Confirmation,
        }.On(Message("question", "accent", "_ui_popup_info_confirmation", message, cancel, confirm));
    }

    private static Panel Message(string icon, Colour colour, string title, Text message, params Component[] buttons) => ShellTemplates.Popup(Width,
        Row(12, Icon(icon, 28, colour), Text(title, "title")),
        message,
        Row(12, [Space(), .. buttons]));
}
