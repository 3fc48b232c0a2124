namespace Benchside.Screens;

/// <summary>The manager's career in numbers, and what this season adds to it.</summary>
public sealed class UIPart_Manager_Historical : VarnoBehaviour
{
    private const float BestSeason = 1000;

    [GetDependency] private readonly Manager_User managerUser = null!;

    public required Text Text_Reputation { get; init; }

    public required Text Text_TitleSeason { get; init; }

    public required Text Text_ReputationSeason { get; init; }

    public required Slider Slider_ReputationSeason { get; init; }

    public required Text Text_Signs { get; init; }

    public required Text Text_Sales { get; init; }

    public required Text Text_GamesPlayed { get; init; }

    public required Text Text_Wins { get; init; }

    public required Text Text_Loses { get; init; }

    public required Text Text_PercentWins { get; init; }

    public void Setup()
    {
        int season = managerUser.GetCurrentUserReputationSeason();
        Text_Reputation.Value = LocaleManager.formatNumber(managerUser.GetCurrentUserReputation());
        Text_TitleSeason.Value = $"{LocaleManager.getLiteral("_ui_championships_season")}  {DAO_Save_game.GetCurrentSeasonStringFormat()}";
        Text_ReputationSeason.Value = LocaleManager.formatNumber(season);
        Slider_ReputationSeason.SetRange(0, BestSeason);
        Slider_ReputationSeason.SetQuietly(season);
        Text_Signs.Value = LocaleManager.formatMoney(managerUser.GetCurrentUserSigns());
        Text_Sales.Value = LocaleManager.formatMoney(managerUser.GetCurrentUserSales());
        int wins = managerUser.GetCurrentUserWins(), losses = managerUser.GetCurrentUserLoses(), games = wins + losses;
        Text_GamesPlayed.Value = LocaleManager.formatNumber(games);
        Text_Wins.Value = LocaleManager.formatNumber(wins);
        Text_Loses.Value = LocaleManager.formatNumber(losses);
        Text_PercentWins.Value = $"{(games == 0 ? 0 : wins * 100 / games)}%";
    }
}
