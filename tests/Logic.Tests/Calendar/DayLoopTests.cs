namespace Benchside.Logic.Tests;

public sealed class DayLoopTests : IDisposable
{
    private readonly TestGame test = new();
    private readonly HeadlessGame game;
    private readonly List<string> heard = [];

    public DayLoopTests()
    {
        game = new HeadlessGame(test.Stage);
        game.NewGame(200, leagues: []);
        HeadlessGame.IsStatistical = true;
        HeadlessGame.Get<Manager_Happens>().RegisterAllEvents(happen =>
        {
            // Other clubs trade on any day.
            if (happen.happenEvent != N_HAPPEN_EVENT.Player_Transfer)
                heard.Add(happen.happenEvent.ToString());
        });
        EventManager.AddListener<GameEvent_UI_HideDailyProgress>(_ => heard.Add("end"));
    }

    public void Dispose() => test.Dispose();

    private static Manager_Time Time => HeadlessGame.Get<Manager_Time>();

    private static DateTime Today
    {
        get => DAO_Save_game.GetCurrentDate();
        set => DAO_Save_game.GetCurrentSavegame()!.UpdateCurrent_date(value);
    }

    private void Let(double seconds) => test.Step((int)(seconds * 10), 0.1);

    [Fact]
    public void Days_pass_at_one_pace_until_the_club_plays()
    {
        var match = DAO_Match.GetFirstMatchFromSeasonFromTeam(200)!;
        Today = match.date.AddDays(-3);
        Time.InitDayChange();
        Let(Time.TimeBetweenDayChange * 1.6);
        Assert.Equal(match.date.AddDays(-1), Today);
        Let(5);
        Assert.Equal((match.date, false), (Today, Time.IsChangingDays));
        Assert.Equal(["MyTeam_FirstMatch", "PressConference_Exclusive", "PreMatch", "end"], heard);
        Assert.Null(DAO_Stats_match.GetStatsFromMatch(match.id, false));
    }

    /// <summary>Nothing else happens at a college for weeks, and in autumn it is too late.</summary>
    [Fact]
    public void Days_stop_when_the_next_step_towards_a_recruit_can_follow()
    {
        game.NewGame(DAO_TEAM.GetTeamsFromCompetition(DAO_COMPETITION.GetNCAA()!.id, false)[0].id, leagues: []);
        Today = new(2025, 7, 10);
        var colleges = HeadlessGame.Get<Manager_NCAA>();
        var recruit = DAO_Bplayer_data_ncaa.Fill().Select(row => DAO_Bplayer.GetBplayer(row.id_bplayer)!).First(player => player.Data.id_team == 0);
        colleges.CreateRecruitingNegotation(recruit.id);
        colleges.ConfirmCurrentNegotiation(recruit, DAO_Team_ncaa_recruiting.GetBplayerRecruitingNegotiation(recruit.id)!,
            N_NCAA_RECRUITING_ACTIONS.Talk_School_Coach, 0, null);
        Time.InitDayChange();
        Let(4);
        Assert.Equal((new(2025, 7, 12), false), (Today, Time.IsChangingDays));
        Time.InitDayChange();
        Let(2);
        Assert.True(Today > new DateTime(2025, 7, 13));
    }

    [Fact]
    public void Stopping_finishes_the_day()
    {
        var first = Today;
        Time.InitDayChange();
        Time.InitDayChange();
        Assert.Equal([], heard);
        Let(3);
        Assert.Equal((first.AddDays(1), "end"), (Today, string.Join(' ', heard)));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_coach_in_Europe_sees_the_draft_of_an_NBA_that_is_played(bool isPlayed)
    {
        if (isPlayed)
            game.NewGame(200, leagues: [1]);
        bool isShown = false;
        EventManager.AddListener<GameEvent_UI_QueuePendingInfo>(queued => isShown |= queued.uiType == UI_TYPE.Draft_Lottery);
        Today = new(2026, 6, 27);
        game.PlayDay();
        Assert.Equal(isPlayed, isShown);
    }

    /// <summary>The day of a match has come, and the player presses "stop" a moment too late.</summary>
    [Fact]
    public void Stopping_days_that_end_by_themselves_starts_no_others()
    {
        var match = DAO_Match.GetFirstMatchFromSeasonFromTeam(200)!;
        Today = match.date.AddDays(-1);
        Time.InitDayChange();
        Let(0.4);
        Assert.Equal((match.date, false), (Today, Time.IsChangingDays));
        Time.InitDayChange();
        Let(5);
        Assert.Equal((match.date, "end"), (Today, heard[^1]));
    }

    [Fact]
    public void A_day_that_fails_is_the_last_one()
    {
        EventManager.AddListener<GameEvent_TimeNewDay>(_ => throw new InvalidOperationException("No such day"));
        Time.InitDayChange();
        Let(3);
        Assert.Equal(["end"], heard);
        Assert.False(Time.IsChangingDays);
    }

    [Theory, InlineData("1980-02-29", "2026-02-28"), InlineData("1980-10-12", "2025-10-12")]
    public void The_manager_has_a_birthday_every_year(string born, string birthday)
    {
        HeadlessGame.Get<Manager_User>().GetCurrentUserInfo().birthDate = DateTime.Parse(born);
        game.Reload();
        HeadlessGame.Get<Manager_Happens>().RegisterAllEvents(happen => heard.Add(happen.happenEvent.ToString()));
        Today = DateTime.Parse(birthday).AddDays(-1);
        game.Run(Time.PassNextDate());
        Assert.Contains(nameof(N_HAPPEN_EVENT.Birthday_Coach), heard);
    }

    [Fact]
    public void The_last_day_of_the_season_waits()
    {
        Today = new(2026, 6, 28);
        Time.InitDayChange();
        Let(5);
        Assert.Equal(new(2026, 6, 30), Today);
    }
}
