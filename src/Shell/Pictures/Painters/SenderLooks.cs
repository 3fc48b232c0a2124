/*
 * Keeps a fixed table of faces that Of looks up by picture name, with Woman as a shorthand for
 * building some of its entries.
 */
namespace Benchside.Shell;

/// <summary>The faces of the people who write in the social network, by the name of their picture.</summary>
internal static class SenderLooks
{
    /// <summary>
    /// Keys match exactly, case included, so "Kate" finds nothing. Writing a key twice raises no
    /// error: the later entry replaces the earlier. The entries carry different ids, and each one
    /// sets IsPlayer to false.
    /// </summary>
    private static readonly Dictionary<string, Looks> People = new()
    {
        ["numbers"] = Woman(1, N_BPLAYER_SKIN_COLOR.white, N_BPLAYER_HAIR_COLOR.brown, 38),
        ["grumbler"] = new(2, N_BPLAYER_SKIN_COLOR.white, false, N_BPLAYER_HAIR_COLOR.brown, N_BPLAYER_BEARD_TYPE.mustache, 74) { IsPlayer = false },
        ["quick_quint"] = new(4, N_BPLAYER_SKIN_COLOR.brown, false, N_BPLAYER_HAIR_COLOR.black, N_BPLAYER_BEARD_TYPE.beard, 44) { IsPlayer = false },
        ["sorel"] = Woman(5, N_BPLAYER_SKIN_COLOR.white, N_BPLAYER_HAIR_COLOR.black, 33),
        ["hank"] = new(6, N_BPLAYER_SKIN_COLOR.black, true, N_BPLAYER_HAIR_COLOR.black, N_BPLAYER_BEARD_TYPE.beard, 57) { IsPlayer = false },
        ["kate"] = Woman(7, N_BPLAYER_SKIN_COLOR.white, N_BPLAYER_HAIR_COLOR.blond, 21),
        ["blok"] = new(8, N_BPLAYER_SKIN_COLOR.white, true, N_BPLAYER_HAIR_COLOR.brown, N_BPLAYER_BEARD_TYPE.knob, 62) { IsPlayer = false },
        ["leyla"] = Woman(9, N_BPLAYER_SKIN_COLOR.brown, N_BPLAYER_HAIR_COLOR.black, 29),
        ["barber"] = new(10, N_BPLAYER_SKIN_COLOR.white, false, N_BPLAYER_HAIR_COLOR.black, N_BPLAYER_BEARD_TYPE.mustache, 51) { IsPlayer = false },
        ["irene"] = Woman(12, N_BPLAYER_SKIN_COLOR.white, N_BPLAYER_HAIR_COLOR.blond, 79),
    };

    /// <summary>Null for those who are no person, or hide their face: they have a sign.</summary>
    public static Looks? Of(string name) => People.GetValueOrDefault(name);

    /// <summary>
    /// Fixes what the women's entries share, no beard and false as the third argument, so the table
    /// gives just id, skin, hair and age. Entries built without it must set IsPlayer themselves.
    /// </summary>
    private static Looks Woman(long id, N_BPLAYER_SKIN_COLOR skin, N_BPLAYER_HAIR_COLOR hair, int age) =>
        new(id, skin, false, hair, N_BPLAYER_BEARD_TYPE.none, age) { IsPlayer = false, IsWoman = true };
}
