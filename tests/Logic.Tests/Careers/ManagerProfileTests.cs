namespace Benchside.Logic.Tests;

public sealed class ManagerProfileTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly Manager_User managers = new();

    private string ProfilesFile => Path.Combine(game.Folder, "Save", "managers.data");

    public void Dispose() => game.Dispose();

    private static UserInfo Manager(string name, string born = "1980-05-17") => new() { name = name, countryId = 31, birthDate = DateTime.Parse(born) };

    [Theory]
    [InlineData("Ana Núñez", "1980-05-17", 0)]
    [InlineData("Jürgen O'Neill-Šarić", "1980-05-17", 0)]
    [InlineData("Іван 王伟", "1980-05-17", 0)]
    [InlineData(" Ana ", "1900-01-01", 0)]
    [InlineData("Ana", "1899-12-31", 3)]
    [InlineData("Known", "1980-05-17", 1)]
    [InlineData("known", "1980-05-17", 0)]
    [InlineData("   ", "1980-05-17", 2)]
    [InlineData("Ana <b>", "1980-05-17", 2)]
    [InlineData("Twenty seven letters and   ", "1980-05-17", 2)]
    public void A_new_manager_needs_a_name_and_a_birth_date(string name, string born, int expected)
    {
        managers.CreateUserInfo(Manager("Known"), null);
        int answer = -1;
        Assert.Equal(expected == 0, managers.CreateUserInfo(Manager(name, born), code => answer = code));
        Assert.Equal(expected, answer);
        Assert.Equal(expected == 0 ? name : "Known", managers.GetCurrentUserInfo().name);
        Assert.Equal(managers.UserInfos.Select(user => user.name), new Manager_User().UserInfos.Select(user => user.name));
    }

    [Fact]
    public void The_manager_of_a_save_comes_to_the_front()
    {
        foreach (string name in (string[])["First", "Second", "Third"])
            managers.CreateUserInfo(Manager(name), null);
        Assert.True(managers.LoadUserInfo(Manager("First"), false));
        Assert.False(managers.LoadUserInfo(Manager("Stranger"), false));
        Assert.True(managers.LoadUserInfo(Manager("Stranger"), true));
        managers.RemoveUserInfo(Manager("Third"));
        Assert.Equal(["Stranger", "First", "Second"], new Manager_User().UserInfos.Select(user => user.name));
        Assert.Equal("<link=Manager_Profile#>Stranger</link>", managers.GetCurrentUserName());
    }

    /// <summary>The program ended between the save and the list of managers, or the game comes from another computer.</summary>
    [Fact]
    public void What_a_save_tells_of_its_manager_is_not_lost()
    {
        static UserInfo Ann(ushort wins, params string[] awards)
        {
            var ann = Manager("Ann");
            (ann.historical.wins, ann.achievements) = (wins, [.. awards.Select(award => new UserAchievement { award = award })]);
            return ann;
        }
        managers.CreateUserInfo(Ann(5, "elsewhere", "month"), null);
        managers.LoadUserInfo(Ann(7, "month", "month", "cup"), loadFromSavegame: true);
        // An older save takes nothing away.
        managers.LoadUserInfo(Ann(6, "month"), loadFromSavegame: true);
        var known = Assert.Single(new Manager_User().UserInfos);
        Assert.Equal((7, "elsewhere month month cup"), (known.historical.wins, string.Join(" ", known.achievements.Select(honour => honour.award))));
        Assert.False(managers.LoadUserInfo(Manager("<b>Ann"), loadFromSavegame: true));
    }

    [Fact]
    public void What_was_explained_is_remembered_once()
    {
        managers.CreateUserInfo(Manager("Ana"), null);
        Assert.False(managers.HasUserSeenPopup(UI_POPUP.Meeting));
        managers.InsertUserSeenScreen(UI_TYPE.Lineup, true);
        managers.InsertUserSeenScreen(UI_TYPE.Lineup, true);
        managers.InsertUserSeenPopup(UI_POPUP.Meeting);
        managers.SaveUsersInfo();
        var read = new Manager_User();
        Assert.Equal([(int)UI_TYPE.Lineup + 1000], read.GetCurrentUserInfo().seen_screens);
        Assert.Equal((false, true, true),
            (read.HasUserSeenScreen(UI_TYPE.Lineup, false), read.HasUserSeenScreen(UI_TYPE.Lineup, true), read.HasUserSeenPopup(UI_POPUP.Meeting)));
    }

    [Fact]
    public void A_damaged_file_is_kept_and_a_new_manager_begins()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(ProfilesFile)!);
        File.WriteAllText(ProfilesFile, "[{\"name\":\"Ana\"");
        Assert.Equal("VARNO Manager", managers.GetCurrentUserInfo().name);
        Assert.Contains(Directory.GetFiles(Path.GetDirectoryName(ProfilesFile)!), file => File.ReadAllText(file) == "[{\"name\":\"Ana\"");
    }
}
