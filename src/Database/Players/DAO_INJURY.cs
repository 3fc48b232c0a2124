namespace Benchside.Database;

public static class DAO_INJURY
{
    public static DaoList<CINJURY> Fill() => DB.INJURY.Fill();

    public static CINJURY? GetINJURY(long id_injury) => DB.INJURY.GetId(id_injury);

    /// <summary>Empty for an injury that there is not.</summary>
    public static string GetInjuryName(long id_injury) =>
        GetINJURY(id_injury) is { } injury ? LocaleManager.getLiteral($"_ui_injury_{injury.name}") : "";

    public static List<CINJURY> GetInjuriesByGroup(int group) => [.. Fill().Where(injury => injury.group == group)];
}
