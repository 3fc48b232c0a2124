using static Benchside.Database.DAO_Global_persistence;

namespace Benchside.Logic;

public sealed partial class Manager_Global
{
    /// <summary>Keeps an object in the game's own data, always in a new row.</summary>
    public void SetPersistenceRow(PERSISTENCE_TYPE type, string name, object data) =>
        DAO_Insert.Global_persistence(new() { type = type.ToString(), name = name, data = Serialize(data) });

    public void UpdatePersistenceRow(CGlobal_persistence row, string name, object data)
    {
        row.UpdateName(name);
        row.UpdateData(Serialize(data));
    }

    public void DeletePersistenceRow(CGlobal_persistence row) => DAO_Delete.Global_persistence(row);
}
