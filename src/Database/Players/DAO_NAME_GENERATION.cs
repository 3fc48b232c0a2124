namespace Benchside.Database;

/// <summary>Names for new people. First names and surnames of a country are drawn apart from each other.</summary>
public static class DAO_NAME_GENERATION
{
    public static DaoList<CNAME_GENERATION> Fill() => DB.NAME_GENERATION.Fill();

    /// <summary>A country without names borrows those of country 80; null when that has none either.</summary>
    public static CNAME_GENERATION? GetRandom_FromCountry(long id_country) => throw new NotImplementedException();

    public static (string name, string surname) GetRandomNameAndSurname(long id_country) => throw new NotImplementedException();
}
