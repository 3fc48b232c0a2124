using static Benchside.Database.DAO_Global_persistence;

namespace Benchside.Logic;

/// <content>The greatest transfer that the club remembers.</content>
public sealed partial class Manager_Finances
{
    /// <summary>The record as it lies in the save.</summary>
    public sealed class HistoricTransferSaveHelper
    {
        public Row historicTransfer = new();

        public sealed class Row
        {
            public long id_bplayer;
            public long money;
        }

        internal static HistoricTransferSaveHelper Of(long id_bplayer, long money) =>
            new() { historicTransfer = new() { id_bplayer = id_bplayer, money = money } };
    }

    /// <returns>Zeros when there is none.</returns>
    public (long id_bplayer, long money) GetHistoricTransferPlayer() =>
        GetPersistenceRowsOfType(PERSISTENCE_TYPE.HistoricTransfer) is [var row, ..] ? HistoricTransfer_LoadSaved(row) : default;

    /// <summary>Bought or sold: only the greatest fee is remembered.</summary>
    public void CompareWithRecord(long id_bplayer, long money)
    {
        if (money > GetHistoricTransferPlayer().money)
            SaveHistoricTransferPlayer(id_bplayer, money);
    }

    public void SaveHistoricTransferPlayer(long id_bplayer, long money)
    {
        if (GetPersistenceRowsOfType(PERSISTENCE_TYPE.HistoricTransfer) is [var row, ..])
            HistoricTransfer_OverwriteSaved(row, id_bplayer, money);
        else
            HistoricTransfer_SaveNew(id_bplayer, money);
    }

    public (long id_bplayer, long money) HistoricTransfer_LoadSaved(CGlobal_persistence row) =>
        Deserialize<HistoricTransferSaveHelper>(row)?.historicTransfer is { } saved ? (saved.id_bplayer, saved.money) : default;

    public void HistoricTransfer_SaveNew(long id_bplayer, long money) =>
        manager_Global.SetPersistenceRow(PERSISTENCE_TYPE.HistoricTransfer, id_bplayer.ToString(), HistoricTransferSaveHelper.Of(id_bplayer, money));

    public void HistoricTransfer_OverwriteSaved(CGlobal_persistence row, long id_bplayer, long money) =>
        manager_Global.UpdatePersistenceRow(row, id_bplayer.ToString(), HistoricTransferSaveHelper.Of(id_bplayer, money));

    /// <summary>A new club has its own.</summary>
    public void ForgetHistoricTransfer()
    {
        foreach (var row in GetPersistenceRowsOfType(PERSISTENCE_TYPE.HistoricTransfer).ToList())
            HistoricTransfer_DeleteSaved(row);
    }

    public void HistoricTransfer_DeleteSaved(CGlobal_persistence row) => manager_Global.DeletePersistenceRow(row);
}
