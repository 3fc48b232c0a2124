namespace Benchside.Database;

/// <summary>Names for new people. First names and surnames of a country are drawn apart from each other.</summary>
public static class DAO_NAME_GENERATION
{
    /// <summary>The country with the largest stock of names.</summary>
    private const long Fallback = 80;

    public static DaoList<CNAME_GENERATION> Fill() => DB.NAME_GENERATION.Fill();

    /// <summary>A country without names borrows those of another; null when that has none either.</summary>
    public static CNAME_GENERATION? GetRandom_FromCountry(long id_country)
    {
        var names = NamesOf(id_country);
        if (names.Count == 0)
            names = NamesOf(Fallback);
        return names.Count == 0 ? null : Randoms.For(nameof(DAO_NAME_GENERATION)).Pick(names);
    }

    public static (string name, string surname) GetRandomNameAndSurname(long id_country) =>
        (GetRandom_FromCountry(id_country)?.name ?? "", GetRandom_FromCountry(id_country)?.surname ?? "");

    /// <summary>A country that there is not has no names, even where rows speak of it.</summary>
    private static Rows<CNAME_GENERATION> NamesOf(long id_country) =>
        DAO_COUNTRY.GetCOUNTRY(id_country) is null ? default : DB.NAME_GENERATION.WithId_country(id_country);
}
