using static Benchside.Engine.Build;

namespace Benchside.Screens;

public static class MainMenuTemplates
{
    public static UIScene_MainMenu Scene() =>
        new UIScene_MainMenu { InitialScreen = UI_TYPE.MainMenu, HasAutoAnimation = false, ScreenMargins = Sized((120, 80), phone: (48, 16)) }
            .On(Box("page", Flow.Stack, Image(new CourtAtNight(), fit: Fit.Cover).Pinned(0, 0, 0, 0)).Pad(0));

    public static UIScreen_MainMenu Menu()
    {
        var last = Text(style: "note");
        var next = ButtonWith("main", Column(2, Text("_ui_mainmenu_continue", "title"), last), Space(), Icon("play", 22)).Size(0, 84);
        var manager = Item("_ui_mainmenu_manager", "ball");
        var career = Item("_ui_mainmenu_career", "person");
        var load = Item("_ui_tab_mainmenu_loadgame", "folder");
        var options = Item("_ui_tab_mainmenu_options", "gear");
        var editor = Item("_ui_tab_editor_main", "edit");
        var credits = Button("_ui_tab_credits", "quiet");
        var exit = Button("_ui_mainmenu_exit", "quiet");
        var version = Text(style: "note");
        return new UIScreen_MainMenu
        {
            Button_ContinueLastGame = next,
            Text_LastGame = last,
            Button_CreateGameManager = manager,
            Button_CreateGameCareer = career,
            Button_LoadGame = load,
            Button_Options = options,
            Button_Editor = editor,
            Button_Credits = credits,
            Button_Exit = exit,
            Text_Version = version,
        }.On(Theme.IsHandheld
            ? PhonePieces.MainMenu(next, [manager, career, load, options, editor], exit, credits, version)
            : ShellTemplates.Screen(
                Space(),
                Column(14,
                    Text(AppInfo.Name, "brand"),
                    Text("_ui_mainmenu_claim", "title", "soft"),
                    Space(26), next, manager, career, load, options, editor).Size(480).Left(),
                Space(),
                Row(12, exit, credits, Space(), version)));
    }

    private static Button Item(string key, string icon) => ButtonWith("button", Icon(icon, 20), Text(key, "main"), Space(), Icon("right", 16)).Size(0, 60);

    public static UIScreen_MainMenu_LoadGame LoadGame()
    {
        var back = Button(null, "quiet", "left");
        UIScreen_MainMenu_LoadGame screen = null!;
        var saves = List<SaveGameInfo, UIScreen_MainMenu_LoadGame_Row>(new("save", SavedGame), (row, saved) => screen.Fill(row, saved), 84, 8,
            "_ui_mainmenu_no_saves");
        return screen = new UIScreen_MainMenu_LoadGame { List_Container = saves, Button_Back = back }
            .On(ShellTemplates.Screen(Row(14, back, Text("_ui_tab_mainmenu_loadgame", "page")), Card(null, saves).MaxSize(1100).Grow()));
    }

    private static UIScreen_MainMenu_LoadGame_Row SavedGame()
    {
        var (name, manager, date) = (Text(style: "strong"), Text(style: "soft"), Text(style: "note"));
        var (shield, club) = (Image(null, 52, 52), Text(style: "title"));
        var (load, delete) = (Button("_ui_popup_saveelement_load"), Button(null, "quiet", "trash").Explained("_ui_popup_saveelement_delete"));
        var row = Box("row", Flow.Columns(52, -3, -2, 150, 42), shield, Column(2, club, manager), Column(2, name, date), load, delete).Gap(20).Size(0, 84);
        new UIFillData_Team_Info { Image_TeamLogo = shield, Text_TeamName = club }.On(row);
        return new UIScreen_MainMenu_LoadGame_Row
        {
            Text_GameName = name,
            Text_ManagerName = manager,
            Text_Date = date,
            Button_LoadGame = load,
            Button_Delete = delete,
        }.On(row);
    }

    public static UIScreen_MainMenu_Credits Credits()
    {
        var (text, back) = (Paragraph(), Button(null, "quiet", "left"));
        return new UIScreen_MainMenu_Credits { Text_CreditsContent = text, Button_Back = back }
            .On(ShellTemplates.Screen(Row(14, back, Text("_ui_tab_credits", "page")), Card(null, Scroll(0, text)).Pad(32).Size(900).Left().Top()));
    }
}
