namespace Benchside.Database;

/// <summary>The press media.</summary>
public static class DAO_PRESS
{
    public static DaoList<CPRESS> Fill() => DB.PRESS.Fill();

    public static CPRESS? GetPress(long id_press) => DB.PRESS.GetId(id_press);

    /// <summary>A medium that covers the competition. Null only when the world has no press.</summary>
    /// <param name="id_competition">0 for any medium.</param>
    /// <param name="general_press">Media that cover everything may come up too.</param>
    public static CPRESS? GetRandomPress(long id_competition, bool general_press)
    {
        List<CPRESS> media = [.. Fill().Where(medium => id_competition == 0 || medium.id_competition == id_competition
            || (general_press && medium.id_competition == 0))];
        if (media.Count == 0 && id_competition != 0)
        {
            ULog.Log(ULogFilter.Game, $"GetRandomPress :: pressCount id_competition {id_competition} == 0 -> Get Random Press from Fill");
            media = [.. Fill()];
        }
        return media.Count > 0 ? Randoms.For(nameof(DAO_PRESS)).Pick(media) : null;
    }
}
