/*
 * Proves that the content checks notice mistakes, by planting one mistake at a time in the built
 * world. Errors holds for each case the check, the change to the data and a piece of the expected
 * message; Names hands the keys to Is_found, which loads the world, plants the mistake and runs
 * that one check. The content read from the data folder is shared by the cases through Shipped,
 * while the data that gets changed is loaded for each case. Balance, Move and Improve are small
 * helpers for planting.
 */
namespace Benchside.Content.Tests;

/// <summary>A sound world with one mistake in it: the check that must find it says what is wrong, and where.</summary>
public sealed class PlantedErrorTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so each has its own TestGame, set up
    /// before Is_found and disposed after it.
    /// </summary>
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The key is both the name of the case and the way to find it. A key written twice would throw
    /// nothing: the later entry replaces the earlier, and one case is lost. The ids, dates and
    /// numbers are tied to the built world. Salaries out of order, for example, sets the average
    /// for 75 to 1 and expects the 110000 for 70 in the message, so a change of that balance value
    /// needs a change here too.
    /// </summary>
    private static readonly Dictionary<string, (IContentCheck Check, Action<BasketData> Plant, string Message)> Errors = new()
    {
        ["a club that does not exist"] = (new Check_References(), data => data.Match.lst[0].UpdateId_team_a(9999),
            "id_team_a is 9999, which is no row of TEAM"),
        ["a missing constant"] = (new Check_Balance(), data => data.BALANCE.Delete(data.BALANCE.lst[5]), "no row with n_balance_key Team_MinMeetPlayers"),
        ["salaries out of order"] = (new Check_Balance(), data => Balance(data, "Bplayer_Salary_Average_75").value = 1,
            "Bplayer_Salary_Average_70 (110000) < Bplayer_Salary_Average_75 (1) does not hold"),
        ["a loan that earns money"] = (new Check_Balance(), data => Balance(data, "Finances_Bank_Loan_Interest_5").value = 0,
            "0 (0) < Finances_Bank_Loan_Interest_5 (0)"),
        ["no All-Star day"] = (new Check_RequiredRows(), data => data.COMPETITION.Delete(data.COMPETITION.GetId(86)),
            "COMPETITION 86: a competition of type AllStars"),
        ["a tie without an end"] = (new Check_Phases(), data => data.Competition_phase.GetId(22)!.n_competition_phase_format = 12,
            "n_competition_phase_format 12 does not exist"),
        ["a broken chain"] = (new Check_Phases(), data => data.Competition_phase.GetId(23)!.id_phase_next = 0, "3 of its 4 phases follow one another"),
        ["a number given twice"] = (new Check_Standings(), data => data.Competition_phase_team.lst[40].num_team = 3,
            "the numbers of group 1 do not run from 1 to 16"),
        ["juniors in other groups"] = (new Check_Standings(), data => data.Competition_phase_team.lst.First(row => row.junior).id_team = 999,
            "the junior rows of competition_phase_team differ"),
        ["a lost fixture"] = (new Check_Fixtures(), data => data.Match.Delete(data.Match.GetId(20_001)), "times there and"),
        ["a wrong pairing"] = (new Check_Fixtures(), data => data.Match.WithId_phase(22)[0].num_team_a = 6, "does not pair the numbers as a bracket of 8 does"),
        ["two matches on a day"] = (new Check_Calendar(), data => Move(data, 60, new DateTime(2025, 10, 2), new DateTime(2025, 10, 4)),
            "plays 2 times on 4 Oct 2025"),
        ["a round on two days"] = (new Check_Calendar(), data => data.Match.GetId(20_001)!.date = data.Match.GetId(20_001)!.date.AddDays(1),
            "round 1 is spread over several days"),
        ["a match at the year's end"] = (new Check_Calendar(), data => Move(data, 1, new DateTime(2025, 12, 28), new DateTime(2025, 12, 30)),
            "nothing may be played on 30 Dec"),
        ["three clubs down"] = (new Check_Divisions(), data => data.COMPETITION.GetId(2)!.num_descendants = 3, "both must be 1 or both 2"),
        ["a European place too many"] = (new Check_Divisions(), data => data.COMPETITION.GetId(33)!.num_continental_third = 4,
            "the leagues send 21 clubs for 20 places"),
        ["no center"] = (new Check_Squads(), data => data.Squad(200).ForEach(player => player.n_bplayer_position = 1), "fewer than two players are Center"),
        ["one shirt for two"] = (new Check_Squads(),
            data => data.Bplayer_data.WithId_team(200)[0].dorsal = data.Bplayer_data.WithId_team(200)[1].dorsal, "is worn by"),
        ["too few home-grown players"] = (new Check_Squads(), data => data.Squad(360).ForEach(player => player.id_country = player.id_country_formation = 80),
            "0 home-grown players leave nobody hurt"),
        ["a squad nobody can pay"] = (new Check_Payrolls(), data => data.Squad(1).ForEach(Improve), "million, they must cost 50 to 140"),
        ["a sponsor out of step"] = (new Check_Catalogues(), data => data.SPONSOR.lst[0].reputation = 300, "reputation 300 is none of"),
        ["half a block of seats"] = (new Check_Catalogues(), data => data.Arena_data.lst[0].stands_capacity = 12_500, "is not 1 to 25 blocks of 1000 seats"),
        ["a colour that is none"] = (new Check_Names(), data => data.TEAM.lst[0].team_color_1 = "#FF0000", "\"#FF0000\" is no colour of six digits"),
        ["one short name for two"] = (new Check_Names(), data => data.TEAM.lst[0].name_short = data.TEAM.lst[1].name_short, "all are called"),
        ["a picture outside its folder"] = (new Check_Names(), data => data.TEAM.lst[0].image_name = "../crest", "\"../crest\" is no plain file name"),
        ["a mail that cannot be answered"] = (new Check_Messages(), data => data.MAIL_DATA.GetId(36)!.response1_action = "Training",
            "must_answer, but opening Training answers nothing"),
        ["an unknown country"] = (new Check_Texts(), data => data.COUNTRY.lst[0].name = "atlantis", "the text _location_atlantis is missing"),
        ["a club without its season"] = (new Check_Past(),
            data => data.Team_achievement_season_award.Delete(data.Team_achievement_season_award.lst.First(row => row.id_team == 200)),
            "30 games in a league of 15 clubs"),
        ["a worn number under the roof"] = (new Check_Past(),
            data => data.Retired_jersey_number.lst[0].dorsal_retired = data.Bplayer_data.WithId_team(data.Retired_jersey_number.lst[0].id_team)[0].dorsal,
            "is worn at the club"),
    };

    /// <summary>
    /// Passes on only the name, a plain string that the test runner can show for each case; the
    /// check and the delegate are fetched from Errors inside the test.
    /// </summary>
    public static IEnumerable<object[]> Names => Errors.Keys.Select(name => new object[] { name });

    [Theory, MemberData(nameof(Names))]
    public void Is_found(string error)
    {
        var (check, plant, message) = Errors[error];
        // The copy made by "with" has its own Data, so Shipped.Value keeps what it was read with.
        // The other members are the same objects in all cases, and a plant is therefore given the
        // data only.
        var built = Shipped.Value with { Data = BuiltWorld.Load() };
        // Set before planting and checking, so that whatever asks this clock gets the start of the
        // first season and not the day of the test run.
        Clock.FixedDevice = DAO_Save_game.GetfirstSeasonDate();
        plant(built.Data);
        // One fitting fault is enough. A planted mistake may break other rules of the same check,
        // and those further faults don't fail the test.
        Assert.Contains(check.Run(built), fault => fault.Contains(message, StringComparison.Ordinal));
    }

    /// <summary>
    /// Read once, when the first case asks for it, and by then that case's TestGame exists; a plain
    /// static field would be read while the class is initialised.
    /// </summary>
    private static readonly Lazy<BuiltContent> Shipped = new(() => BuiltContent.Read(AppInfo.DataFolder));

    /// <summary>
    /// Returns the row itself, so setting its value changes the world. A key that doesn't exist
    /// makes First throw, and the case fails while planting.
    /// </summary>
    private static CBALANCE Balance(BasketData data, string key) => data.BALANCE.lst.First(row => row.n_balance_key == key);

    /// <summary>
    /// Moves all matches that the competition has on one date. The comparison includes the time of
    /// day, and if no match fits, nothing is moved and nothing is reported here. For two matches on
    /// a day, those of competition 60 go from 2 to 4 October 2025, where the expected message
    /// counts 2 for one club.
    /// </summary>
    private static void Move(BasketData data, long competition, DateTime from, DateTime to)
    {
        foreach (var match in data.Match.WithId_competition(competition).Where(match => match.date == from))
            match.date = to;
    }

    /// <summary>
    /// Raises five ratings to 99 at once. Done to the whole squad of club 1, it is meant to push
    /// the payroll out of the range from 50 to 140 million that the message names.
    /// </summary>
    private static void Improve(CBplayer player) => player.Data.throw2 = player.Data.throw3 = player.Data.speed = player.Data.power = player.Data.rebound = 99;
}
