/*
 * Checks two lookups of the configuration: the help text and the employee that belong to a screen,
 * and the score given to a machine. The help test writes its own locale file into the game's
 * folder and points AppInfo.DataFolder there before it asks for a text.
 */
namespace Benchside.Shell.Tests;

public sealed class ConfigurationTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Help_comes_in_the_most_particular_form_that_has_a_text()
    {
        DB.SetCurrentDB(new BasketData());
        AppInfo.DataFolder = game.Folder;
        File.WriteAllText(Path.Combine(game.Folder, "locales.txt"), "key\ten\n\nsquad\tYour squad\nsquad_junior\tYour juniors\nmail\tYour mail\nempty\t\n");
        var help = new Configuration_Info
        {
            screensInfo =
            {
                [UI_TYPE.Team_Bplayers] = new(N_EMPLOYEE_TYPE.Coach, "squad"),
                [UI_TYPE.Mails] = new(N_EMPLOYEE_TYPE.GeneralManager, "mail"),
                [UI_TYPE.News] = new(N_EMPLOYEE_TYPE.Coach, "empty"),
                [UI_TYPE.Lineup] = new(N_EMPLOYEE_TYPE.Coach, "missing"),
            },
        };
        // A suffix is tried first and dropped if it has no text: "squad_junior" exists,
        // "mail_junior" does not, so Mails gives "mail".
        Assert.Equal(("Your squad", "Your juniors"),
            (help.GetTranslatedInfoFromScreen(UI_TYPE.Team_Bplayers, ""), help.GetTranslatedInfoFromScreen(UI_TYPE.Team_Bplayers, "_junior")));
        Assert.Equal("Your mail", help.GetTranslatedInfoFromScreen(UI_TYPE.Mails, "_junior"));
        // A key with an empty text and a key that is not in the file both count as no help.
        Assert.Equal([UI_TYPE.Team_Bplayers, UI_TYPE.Mails], Enum.GetValues<UI_TYPE>().Where(help.HasInfoToShow));
        Assert.Equal((N_EMPLOYEE_TYPE.Coach, N_EMPLOYEE_TYPE.None), (help.GetEmployeeFromScreen(UI_TYPE.Lineup), help.GetEmployeeFromScreen(UI_TYPE.Schedule)));
    }

    /// <summary>
    /// The last number is compared to three decimals. Against the first row, 2 cores instead of 8
    /// cost 16.875 points, and a clock of 0 MHz costs 11.25, a quarter, without bringing the score
    /// to zero.
    /// </summary>
    [Theory]
    [InlineData(PLATFORM_MODE.PC, 8, 3500, 16000, 45)]
    [InlineData(PLATFORM_MODE.MOBILE, 8, 2000, 6000, 7.453)]
    [InlineData(PLATFORM_MODE.PC, 2, 3500, 16000, 28.125)]
    [InlineData(PLATFORM_MODE.PC, 8, 0, 16000, 33.75)]
    public void Machines_are_rated_against_a_known_one(PLATFORM_MODE device, int cores, int megahertz, int megabytes, double score) =>
        Assert.Equal(score, UIPart_HardwareInfo.CalculateHardwareScore(device, cores, megahertz, megabytes), 3);
}
