namespace Benchside.Screens;

/// <summary>A list of the market by name and sign.</summary>
public sealed class UIPart_Transfers_Market_Type : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    public required Text Text_MarketType { get; init; }

    public required Image Image_MarketType { get; init; }

    public void Setup(N_TRANSFERS_MARKET_TYPE market_type)
    {
        // Who is free for a college comes from school.
        bool isRecruiting = market_type == N_TRANSFERS_MARKET_TYPE.FreeAgents && DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNCAATeam(team.id);
        Text_MarketType.Value = LocaleManager.getLiteral("_ui_transfers_market_type_" + (isRecruiting ? "RecruitmentAgents" : market_type));
        Image_MarketType.Picture = market_type switch
        {
            N_TRANSFERS_MARKET_TYPE.Transferables => configuration.Colors.Sprite_market_type_transferables,
            N_TRANSFERS_MARKET_TYPE.FreeAgents => configuration.Colors.Sprite_market_type_free_agents,
            N_TRANSFERS_MARKET_TYPE.Loanables => configuration.Colors.Sprite_market_type_loanables,
            _ => null,
        };
    }
}
