using SkiaSharp;

namespace Benchside.Screens.Tests;

/// <summary>The line-up, set by a hand with a mouse.</summary>
public sealed class LineupScreenTests : IDisposable
{
    private readonly ShownGame game = new();
    private readonly UIFillData_Team_Lineup lineup;

    public LineupScreenTests() => lineup = game.Open(UI_TYPE.Lineup).Object.All<UIFillData_Team_Lineup>().Single();

    public void Dispose() => game.Dispose();

    private List<CTeam_lineup_position> Rows => DAO_Team_lineup_position.GetLineupFromTeam(game.Team.id);

    private SceneObject Slot(int number) => lineup.Slots[number - 1].Object;

    private (long, int, bool) At(int number) => Rows[number - 1] is var row ? (row.id_bplayer, row.minutes, row.aligned) : default;

    private void Drag(SKPoint from, SKPoint to)
    {
        game.Canvas.PointerMove(from.X, from.Y);
        game.Canvas.PointerDown();
        game.Canvas.PointerMove((from.X + to.X) / 2, (from.Y + to.Y) / 2);
        game.Canvas.PointerMove(to.X, to.Y);
        game.Canvas.PointerUp();
        game.Settle();
    }

    private static SKPoint Middle(SceneObject o) => new(o.CanvasBox.MidX, o.CanvasBox.MidY);

    [Fact]
    public void Two_clicks_or_one_drag_swap_two_players()
    {
        var (first, eighth) = (At(1), At(8));
        game.Canvas.Click(Slot(1));
        Assert.True(lineup.Slots[0].IsSelected);
        game.Canvas.Click(Slot(8));
        Assert.Equal((eighth, first), (At(1), At(8)));
        Assert.DoesNotContain(lineup.Slots, slot => slot.IsSelected);

        Drag(Middle(Slot(8).All<Draggable>().Single().Object), Middle(Slot(1)));
        Assert.Equal((first, eighth), (At(1), At(8)));
        Assert.DoesNotContain(lineup.Slots, slot => slot.IsSelected);

        // To the stands and back: the minutes are gone, and the player at the court's place is the one that moves.
        game.Canvas.Click(Slot(13));
        var court = lineup.Object.GetAbove<UIScreen_Base>()!.Object.All<UIFillData_Team_Lineup_Court>().Single();
        game.Canvas.Click(court.positionBoxes[0].Object);
        Assert.Equal((first.Item1, 0, false), At(13));
        Assert.Equal((0, true), (At(1).Item2, At(1).Item3));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void No_more_minutes_are_given_than_the_match_has()
    {
        int all = Rows.Sum(row => row.minutes);
        var slider = Slot(1).All<Slider>().First(slider => slider.Look == SliderLook.Handle).Object;
        var (left, right) = (new SKPoint(slider.CanvasBox.Left + 10, slider.CanvasBox.MidY), new SKPoint(slider.CanvasBox.Right - 10, slider.CanvasBox.MidY));
        int before = At(1).Item2;
        Drag(Middle(slider), right);
        Assert.Equal((before, 0), (At(1).Item2, lineup.TEAM_FREE_MINUTES));
        Drag(Middle(slider), left);
        Assert.Equal((0, before), (At(1).Item2, lineup.TEAM_FREE_MINUTES));
        Assert.Equal(all - before, Rows.Sum(row => row.minutes));

        // The page says so, and repairs nothing by itself.
        var warnings = lineup.Object.GetAbove<UIScreen_Base>()!.Object.All<UIFillData_Team_Lineup_Warnings>().Single();
        Assert.Equal((true, LocaleManager.getLiteral("ui_home_block_UnassignedMinutes")), (warnings.Panel_Warning.Active, warnings.Text_Warning.Value));
    }

    [Theory, InlineData(0, false), InlineData(1, true)]
    public void Only_who_misses_the_next_match_is_unavailable(int daysAfterMatch, bool isMissing)
    {
        var match = DAO_Match.GetNextMatchWithOffset(game.Team.id, 0)!;
        DAO_Save_game.GetCurrentSavegame()!.UpdateCurrent_date(match.date.AddDays(-1));
        var hurt = DAO_Bplayer.GetBplayer(At(1).Item1)!;
        hurt.State.UpdateId_injury(1);
        hurt.State.UpdateDate_injury(match.date.AddDays(daysAfterMatch));
        var warnings = lineup.Object.GetAbove<UIScreen_Base>()!.Object.All<UIFillData_Team_Lineup_Warnings>().Single();
        warnings.FillData(game.Team);
        Assert.Equal(isMissing, warnings.Text_Warning.Value == LocaleManager.getLiteral("ui_home_block_InjuriedPlayer"));
    }

    [Fact]
    public void After_the_last_match_the_line_up_has_no_faults()
    {
        var last = DAO_Match.GetAllMatchesFromTeam(game.Team.id).Max(match => match.date);
        DAO_Save_game.GetCurrentSavegame()!.UpdateCurrent_date(last.AddDays(1));
        var hurt = DAO_Bplayer.GetBplayer(At(1).Item1)!;
        hurt.State.UpdateId_injury(1);
        hurt.State.UpdateDate_injury(last.AddDays(9));
        var warnings = lineup.Object.GetAbove<UIScreen_Base>()!.Object.All<UIFillData_Team_Lineup_Warnings>().Single();
        warnings.FillData(game.Team);
        Assert.Equal((false, false), (warnings.Panel_Warning.Active, warnings.Panel_Ready.Active));
    }

    [Fact]
    public void A_squad_over_the_limit_is_not_ready()
    {
        var warnings = lineup.Object.GetAbove<UIScreen_Base>()!.Object.All<UIFillData_Team_Lineup_Warnings>().Single();
        int most = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MaxPlayers);
        foreach (var newcomer in DAO_Bplayer.GetPlayersFromTeam(0, false).Take(most + 1 - DAO_TEAM.GetTeamNumPlayers(game.Team.id, false)).ToList())
            newcomer.Data.UpdateId_team(game.Team.id);
        warnings.FillData(game.Team);
        Assert.Equal((true, false), (warnings.Panel_Warning.Active, warnings.Panel_Ready.Active));
    }

    [Fact]
    public void Who_has_no_number_is_missed_before_game_day()
    {
        ShownGame.Get<Manager_Coach>().JerseyNumbers_Repair(game.Team.id);
        var warnings = lineup.Object.GetAbove<UIScreen_Base>()!.Object.All<UIFillData_Team_Lineup_Warnings>().Single();
        string missing = LocaleManager.getLiteral("ui_home_block_JerseyNumbersIncidence")!;
        warnings.FillData(game.Team);
        Assert.NotEqual(missing, warnings.Text_Warning.Value);
        DAO_Bplayer.GetBplayer(At(1).Item1)!.Data.UpdateDorsal(-1);
        warnings.FillData(game.Team);
        Assert.Equal((true, missing), (warnings.Panel_Warning.Active, warnings.Text_Warning.Value));
    }

    [Fact]
    public void The_assistant_is_asked_first_and_a_saved_line_up_comes_back()
    {
        var buttons = lineup.Object.GetAbove<UIScreen_Base>()!.Object.All<UIFillData_Team_Lineup_ActionButtons>().Single();
        var before = Enumerable.Range(1, 13).Select(At).ToList();
        buttons.OnLineup_Save("<b>Old</b>");
        game.Canvas.Click(Slot(2));
        game.Canvas.Click(Slot(9));
        var changed = At(2);
        game.Canvas.Click(buttons.Button_AutoLineup.Object);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Cancel);
        Assert.Equal(changed, At(2));

        buttons.OnLineup_Load(DAO_Global_persistence.GetPersistenceRowsOfType(DAO_Global_persistence.PERSISTENCE_TYPE.Lineup).Single().id);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        Assert.Equal(before, Enumerable.Range(1, 13).Select(At));
        Assert.Equal(before[1].Item1, lineup.Slots[1].CurrentBplayerBox!.Bplayer!.id);

        // Its name stands in the list as it was typed.
        game.Canvas.Click(buttons.Button_SaveLineup.Object);
        game.Settle();
        game.Canvas.PointerMove(0, 0);
        Assert.Equal("<b>Old</b>", RichText.Plain(ShownGame.Get<Module_Popups>().Object.All<UIPopup_SaveElement_Row>()[0].Text_RowName.Value!));
        Assert.Empty(game.Errors);
    }
}
