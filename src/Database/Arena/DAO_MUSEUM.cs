namespace Benchside.Database;

public static class DAO_MUSEUM
{
    /// <param name="id_museum">The museum's level, from 1 to 5.</param>
    public static CMUSEUM? GetMUSEUM(long id_museum) => DB.MUSEUM.GetId(id_museum);
}
