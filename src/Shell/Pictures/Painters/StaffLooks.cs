/*
 * Derives the face and clothing of a staff member from the employee's own data. Of seeds a Draw
 * with the employee's id, takes the shares for the home country from Shares, and settles skin,
 * age, hair and beard one after another. The draws share one Draw, so their order is part of the
 * result: adding or moving one changes later features of existing staff.
 */
namespace Benchside.Shell;

/// <summary>The staff have no looks in the data: they follow from who they are and where they come from.</summary>
internal static class StaffLooks
{
    /// <summary>Of a hundred people of a continent: how many are white and how many black.</summary>
    private static (int White, int Black) Shares(CCOUNTRY? country) => (N_CONTINENT)(country?.n_continent ?? 0) switch
    {
        _ when country?.name == "united_states" => (62, 33),
        _ when country?.name is "algeria" or "egypt" or "libya" or "morocco" or "tunisia" => (20, 5),
        N_CONTINENT.Africa => (2, 92),
        N_CONTINENT.Asia => (55, 1),
        N_CONTINENT.SouthAmerica => (48, 14),
        N_CONTINENT.NorthAmerica => (35, 40),
        N_CONTINENT.Oceany => (82, 3),
        _ => (94, 3),
    };

    public static Looks Of(CEmployee employee)
    {
        var draw = new Draw(employee.id, 41);
        // Named countries are matched before continents, so "egypt" gets 20 and 5, not Africa's 2
        // and 92.
        var (white, black) = Shares(DAO_COUNTRY.GetCOUNTRY(employee.id_country));
        int lot = draw.Next(100);
        // With shares 62 and 33, a lot of 70 is not below 62 but below 95, so black; 95 and above
        // gives brown.
        var skin = lot < white ? N_BPLAYER_SKIN_COLOR.white : lot < white + black ? N_BPLAYER_SKIN_COLOR.black : N_BPLAYER_SKIN_COLOR.brown;
        // A birth year up to 1900 counts as unknown and costs an extra draw; known ages are held
        // within 28 to 80.
        int age = employee.birth_date.Year > 1900 ? Math.Clamp(DAO_Save_game.GetCurrentDate().Year - employee.birth_date.Year, 28, 80) : 36 + draw.Next(28);
        var hair = skin != N_BPLAYER_SKIN_COLOR.white ? N_BPLAYER_HAIR_COLOR.black : (N_BPLAYER_HAIR_COLOR)(1 + draw.Next(3));
        var beard = draw.Next(10) switch
        {
            < 5 => N_BPLAYER_BEARD_TYPE.none,
            < 8 => N_BPLAYER_BEARD_TYPE.beard,
            8 => N_BPLAYER_BEARD_TYPE.knob,
            _ => N_BPLAYER_BEARD_TYPE.mustache,
        };
        return new(employee.id + 1_000_000, skin, draw.Chance(Math.Max(6, age - 26)), hair, beard, age)
        {
            IsPlayer = false,
            Kit = Kit.Of(DAO_TEAM.GetTeam(employee.id_team)),
        };
    }
}
