namespace Benchside.Database;

/// <summary>The options that the running game was made with.</summary>
public static class DAO_creategame_setup
{
    public static DaoList<CCreategame_setup> Fill() => DB.Creategame_setup.Fill();

    /// <summary>Whether the option is on; false when the data lack it, which is logged at every call.</summary>
    public static bool GetValue(N_CREATEGAME_SETUP_KEY key)
    {
        string name = key.ToString();
        if (Fill().FirstOrDefault(row => row.n_creategame_setup_key == name) is { } option)
            return option.value;
        ULog.Error(ULogFilter.BD, $"ERROR! createGameSetup key not found in database table Creategame_setup: {name}");
        return false;
    }
}
