namespace Benchside.Screens;

/// <summary>What the user can do with the player whose page is open.</summary>
public sealed class UIBplayer_ActionButtons : VarnoBehaviour, IFIllData_Bplayer
{
    private CBplayer? bplayer;

    public bool AutoFill { get; init; } = true;

    /// <summary>For the user's own players.</summary>
    public required UIBplayer_ActionButtons_Own Panel_General { get; init; }

    public required UIBplayer_ActionButtons_Other Panel_OtherPlayer { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_RefreshPlayerState>(OnRefreshPlayerState);
        EventManager.AddListener<GameEvent_MarketOffer_NewOfferSent>(OnNewOfferSent);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_RefreshPlayerState>(OnRefreshPlayerState);
        EventManager.RemoveListener<GameEvent_MarketOffer_NewOfferSent>(OnNewOfferSent);
    }

    private void OnRefreshPlayerState(GameEvent_RefreshPlayerState e) => FillData(bplayer);

    private void OnNewOfferSent(GameEvent_MarketOffer_NewOfferSent e) => FillData(bplayer);

    public void FillData(CBplayer? player)
    {
        bplayer = player;
        bool isMine = player is not null && DAO_Bplayer.IsMyBplayer(player);
        Panel_General.Object.Active = isMine;
        Panel_OtherPlayer.Object.Active = player is not null && !isMine;
        if (isMine)
            Panel_General.FillData(player!);
        else if (player is not null)
            Panel_OtherPlayer.FillData(player);
    }
}
