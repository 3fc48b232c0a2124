using static Benchside.Engine.Build;

namespace Benchside.Screens;

public static class CreateGameTemplates
{
    public static UIScene_CreateGame Scene()
    {
        var frame = new StepFrame();
        return new UIScene_CreateGame
        {
            InitialScreen = UI_TYPE.CreateGame_Setup_Difficulty,
            screensCreateGame =
            [
                UI_TYPE.CreateGame_Setup_Difficulty, UI_TYPE.CreateGame_Setup_Options, UI_TYPE.CreateGame_PlayableLeagues, UI_TYPE.CreateGame_Manager,
                UI_TYPE.CreateGame_SelectTeam,
                UI_TYPE.CreateGame_Preseason, UI_TYPE.CreateGame_ManagersGoals, UI_TYPE.CreateGame_Competitions, UI_TYPE.CreateGame_Presentation,
            ],
            ScreenMargins = StepFrame.Margins,
            HasAutoAnimation = false,
            Text_MainTitle = frame.Title,
            Text_SecondaryTitle = frame.Subtitle,
            Button_Back = frame.Back,
            Button_Continue = frame.Next,
            uiPartManagerInfo = frame.Manager,
        }.On(frame.Build());
    }

    /// <summary>A panel of a step that opens like a popup, over the frame as well.</summary>
    public static Panel OverFrame(Panel popup) => StepFrame.Cover(popup);
}
