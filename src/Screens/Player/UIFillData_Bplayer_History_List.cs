namespace Benchside.Screens;

/// <summary>The clubs for which he has played, move by move.</summary>
public sealed class UIFillData_Bplayer_History_List : VarnoBehaviour, IFIllData_Bplayer
{
    public required UIPart_Transfer_List transfer_List { get; init; }

    public void FillData(CBplayer? bplayer) => transfer_List.Setup(bplayer is null ? [] : [.. DAO_Bplayer_transfer.GetBplayer_transfersByBplayer(bplayer.id)]);
}
