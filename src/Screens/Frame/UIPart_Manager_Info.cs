namespace Benchside.Screens;

/// <summary>Who the player is: the manager's name, level, stars and country, and how hard the game is.</summary>
public sealed class UIPart_Manager_Info : VarnoBehaviour
{
    [GetDependency] private readonly Manager_User managerUser = null!;

    public Text? Text_ManagerName { get; init; }

    public Text? Text_Xp { get; init; }

    public Slider? Slider_Xp { get; init; }

    public Component? Manager_Country { get; init; }

    public Image? Image_Manager { get; init; }

    public Text? Text_Difficulty { get; init; }

    public void Setup()
    {
        if (Text_ManagerName is not null)
            Text_ManagerName.Value = managerUser.GetCurrentUserName();
        string level = managerUser.GetLiteralCurrentUserReputation();
        if (Text_Xp is not null)
        {
            Text_Xp.Value = level;
            Text_Xp.Explain($"{LocaleManager.getLiteral("_ui_leaderboard_points")}: {managerUser.GetCurrentUserReputation()}");
        }
        if (Slider_Xp is not null)
        {
            Slider_Xp.SetRange(0, 5);
            Slider_Xp.SetQuietly(managerUser.GetCurrentUserStars());
            Slider_Xp.Explain($"{LocaleManager.getLiteral("_ui_creategame_preseason_reputation")} {level}");
        }
        Manager_Country?.Fill(DAO_COUNTRY.GetCOUNTRY(managerUser.GetCurrentUserCountryId()));
        Image_Manager?.Picture = ManagerPortrait.Photo(managerUser.GetCurrentUserInfo());
        if (Text_Difficulty is not null)
            Text_Difficulty.Value = LocaleManager.getLiteral("_ui_creategame_setup_" + DAO_Save_game.GetGameDifficulty() switch
            {
                N_GAME_DIFFICULTY.EASY => "rookie",
                N_GAME_DIFFICULTY.MEDIUM => "professional",
                _ => "experienced",
            });
    }
}
