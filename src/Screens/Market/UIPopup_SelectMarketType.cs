namespace Benchside.Screens;

/// <summary>Chooses a list of the market.</summary>
public sealed class UIPopup_SelectMarketType : UIPopup_Base
{
    private N_TRANSFERS_MARKET_TYPE selectedMarketType;

    public required IReadOnlyDictionary<N_TRANSFERS_MARKET_TYPE, Toggle> MarketTypeList { get; init; }

    public required Button Button_Confirmation { get; init; }

    protected override void OnInit()
    {
        MarketTypeList.Hear(type => selectedMarketType = type);
        Button_Confirmation.Clicked += () =>
        {
            var data = popupBaseData as PopupData_SelectMarketType;
            Close();
            data?.OnMarketTypeSelected?.Invoke(selectedMarketType);
        };
    }

    protected override void OnOpen()
    {
        selectedMarketType = (popupBaseData as PopupData_SelectMarketType)?.PreSelectedMarketType ?? N_TRANSFERS_MARKET_TYPE.None;
        MarketTypeList.Mark(selectedMarketType);
        bool isCollege = DAO_TEAM.GetMyTeam() is { } team && DAO_TEAM.IsNCAATeam(team.id);
        foreach (var (type, box) in MarketTypeList)
        {
            box.Object.Active = !isCollege || type == N_TRANSFERS_MARKET_TYPE.FreeAgents;
            box.Object.All<UIPart_Transfers_Market_Type>()[0].Setup(type);
        }
    }

    protected override void OnClose() { }
}
