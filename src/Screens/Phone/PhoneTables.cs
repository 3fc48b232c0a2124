namespace Benchside.Screens;

/// <summary>Which frames, pages and popups have a form of their own on phones.</summary>
internal static class PhoneTables
{
    public static void Replace(Configuration_UI ui)
    {
        ui.UIHomeDefinitions[SCENE_TYPE.Scene_Game] = new(nameof(SCENE_TYPE.Scene_Game), () => PhoneFrame.Game(ui));
        void Page(UI_TYPE type, Func<UIScreen_Base> build) => ui.UIDefinitions[type] = new(type.ToString(), build);
        Page(UI_TYPE.Bplayer, () => PhonePages.Player(PlayerTemplates.Profile));
        ui.UIDefinitionsNBA[UI_TYPE.Bplayer] = new(nameof(UI_TYPE.Bplayer), () => PhonePages.Player(PlayerTemplates.Profile_NBA));
        ui.UIDefinitionsNCAA[UI_TYPE.Bplayer] = new(nameof(UI_TYPE.Bplayer), () => PhonePages.Player(PlayerTemplates.Profile_NCAA));
        Page(UI_TYPE.Schedule, PhonePages.Calendar);
        Page(UI_TYPE.Simulator_Energy_Mobile, PhoneMatch.Energy);
        Page(UI_TYPE.Team_Employees, PhonePages.Staff);
        Page(UI_TYPE.Team_Information, PhonePages.Club);
        Page(UI_TYPE.Manager_Profile, PhonePages.Manager);
        Page(UI_TYPE.Competition_Leaderboard, () => PhonePages.Competition(false));
        Page(UI_TYPE.Junior_Leaderboard, () => PhonePages.Competition(true));
        Page(UI_TYPE.Competition_SeasonAwards, PhonePages.Season);
        Page(UI_TYPE.Tactics_Offensive, PhonePages.Tactics);
        Page(UI_TYPE.Training, () => PhonePages.Training(false));
        Page(UI_TYPE.Junior_Training, () => PhonePages.Training(true));
        Page(UI_TYPE.News, PhonePages.News);
        // The menu names every section: each entry opens the page at its own.
        void Sections(Func<UIScreen_Swipe> build, params (UI_TYPE Type, int Section)[] entries)
        {
            foreach (var (type, section) in entries)
                Page(type, () =>
                {
                    var page = build();
                    page.FirstSection = section;
                    return page;
                });
        }
        Sections(PhonePages.Tactics, (UI_TYPE.Tactics_Playbook, 1), (UI_TYPE.Tactics_Defensive, 3));
        Sections(() => PhonePages.Competition(false), (UI_TYPE.Competition_Results, 1), (UI_TYPE.Competition_Stats, 2));
        Sections(() => PhonePages.Competition(true), (UI_TYPE.Junior_Results, 1), (UI_TYPE.Junior_Statistics, 2));
        Sections(PhonePages.Season, (UI_TYPE.Competition_Achievements, 1));
        Sections(PhonePages.Manager, (UI_TYPE.Manager_Achievements, 3));
        ui.PopupDefinitions[UI_POPUP.Select_Bplayers_Info_List] = new(nameof(UI_POPUP.Select_Bplayers_Info_List), SelectionTemplates.Generic);
    }
}
