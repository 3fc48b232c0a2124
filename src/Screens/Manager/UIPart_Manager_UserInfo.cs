namespace Benchside.Screens;

/// <summary>One of the player's managers: name, level, stars and country.</summary>
public sealed class UIPart_Manager_UserInfo : VarnoBehaviour
{
    [GetDependency] private readonly Manager_User managerUser = null!;

    public required Text Text_ManagerName { get; init; }

    public required Text Text_Xp { get; init; }

    public required Slider Slider_Xp { get; init; }

    public required Component Manager_Country { get; init; }

    public void Setup(UserInfo? userInfo)
    {
        if (userInfo is null)
        {
            FillEmpty();
            return;
        }
        Text_ManagerName.Value = RichText.Escape(userInfo.name);
        Text_Xp.Value = managerUser.GetLiteralUserReputation(userInfo);
        Text_Xp.Explain($"{LocaleManager.getLiteral("_ui_leaderboard_points")}: {LocaleManager.formatNumber(managerUser.GetUserReputation(userInfo))}");
        Slider_Xp.SetQuietly(managerUser.GetUserStars(userInfo));
        Manager_Country.Fill(DAO_COUNTRY.GetCOUNTRY(userInfo.countryId));
    }

    public void FillEmpty()
    {
        Text_ManagerName.Value = Text_Xp.Value = "";
        Slider_Xp.SetQuietly(0);
        Manager_Country.Fill((CCOUNTRY?)null);
    }
}
