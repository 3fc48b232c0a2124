namespace Benchside.Logic;

/// <summary>
/// The managers of the game's rules, one for each area. They live as long as the program; every scene registers all of
/// them, and doesn't start when one is missing that another needs.
/// </summary>
public static class GameServices
{
    private static IReadOnlyList<Manager_Base>? _managers;

    static GameServices() => Statics.OnReset(() => _managers = null);

    /// <summary>In the order in which they register and prepare themselves.</summary>
    public static IReadOnlyList<Manager_Base> Managers => _managers ??=
    [
        new Manager_Mod(),
        new Manager_Images(),
        new Manager_Happens(),
        new Manager_User(),
        new Manager_Global(),
        new Manager_Time(),
        new Manager_Match(),
        new Manager_Competition(),
        new Manager_Team(),
        new Manager_Bplayer(),
        new Manager_Coach(),
        new Manager_Tactics(),
        new Manager_Training(),
        new Manager_Juniors(),
        new Manager_Finances(),
        new Manager_Employees(),
        new Manager_Arena(),
        new Manager_Museum(),
        new Manager_Market(),
        new Manager_Market_IA(),
        new Manager_NBA(),
        new Manager_NCAA(),
        new Manager_PressConference(),
        new Manager_Mails(),
        new Manager_News(),
        new Manager_Tutorial(),
        new Manager_CreateGame(),
        new Manager_SeasonStart(),
        new Manager_Editor(),
    ];
}
