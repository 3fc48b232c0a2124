namespace Benchside.Screens;

/// <summary>A page about the draft between two draft nights.</summary>
public abstract class UICompetition_NBA : UIScreen_Base
{
    /// <summary>Each game's rules have pages of their own.</summary>
    public override void PreOpen()
    {
        var rules = DAO_Save_game.GetRulesType();
        ForceTabGroup_NBA = rules == N_RULE_TYPE.NBA;
        ForceTabGroup_NCAA = rules == N_RULE_TYPE.NCAA;
        ForceTabGroup_MyTeam = !ForceTabGroup_NBA && !ForceTabGroup_NCAA;
    }

    protected override void OnInit() { }

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>Whom the clubs drafted before this season.</summary>
public sealed class UICompetition_Draft : UICompetition_NBA
{
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;

    public required UIDraft_Lottery_Picks Picks { get; init; }

    public required IReadOnlyDictionary<int, Toggle> Toggles_Rounds { get; init; }

    /// <summary>Which draft it is: until the new season begins, not yet that of this June.</summary>
    public required Text Text_Year { get; init; }

    /// <summary>Says that nobody was drafted.</summary>
    public required Component Panel_Nothing { get; init; }

    protected override void OnInit() => Toggles_Rounds.Hear(ShowRound);

    protected override void OnOpen()
    {
        Text_Year.Value = $"{LocaleManager.getLiteral("_ui_draft_NBA")} {DAO_Save_game.GetCurrentSeason()}";
        Toggles_Rounds.Mark(1);
        ShowRound(1);
    }

    private void ShowRound(int round)
    {
        bool isKnown = DAO_Bplayer_data_nba.GetPlayersFromDraftYearAndRound(DAO_Save_game.GetCurrentSeason(), round).Count > 0;
        (Picks.Object.Active, Panel_Nothing.Object.Active) = (isKnown, !isKnown);
        Picks.Clear(round);
        manager_NBA.ShowPlayersLastDraftRound(round);
    }
}

/// <summary>Who would be drafted today.</summary>
public sealed class UICompetition_MockDraft : UICompetition_NBA
{
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;

    /// <summary>The first pick first.</summary>
    public required ScrollList<(CBplayer Player, int Rank), UICompetition_MockDraft_Row> Rows { get; init; }

    protected override void OnOpen()
    {
        Rows.Items = [.. manager_NBA.GetPlayersFromMockDraft().Select((player, index) => (player, index + 1))];
        if (!GetScreenData<UIData>().commingFromBack)
            Rows.View.ScrollTo(0);
    }
}

/// <summary>A player whom the clubs have an eye on.</summary>
public sealed class UICompetition_MockDraft_Row : VarnoBehaviour
{
    public required Text Text_Rank { get; init; }

    public required Component Parent_Team_bPlayer { get; init; }

    /// <summary>For college players; all others show their club's country.</summary>
    public required Text Text_Conference { get; init; }

    public required UIFillData_Country_Info Country { get; init; }

    public void SetUp(CBplayer player, int rank)
    {
        Text_Rank.Value = $"{rank}";
        this.Fill(player);
        var team = DAO_TEAM.GetTeam(player.Data.id_team);
        Parent_Team_bPlayer.Fill(team);
        bool isStudent = team is not null && DAO_TEAM.IsNCAATeam(team.id);
        (Text_Conference.Object.Active, Country.Object.Active) = (isStudent, !isStudent);
        if (isStudent)
            Text_Conference.Value = DAO_NCAA_CONFERENCE.GetNCAA_ConferenceTeam(team!) is { } conference
                ? DAO_NCAA_CONFERENCE.GetConferenceName(conference.ncaa_conference) : "-";
        else
            Country.FillData(DAO_COUNTRY.GetCOUNTRY(team?.id_country ?? 0));
        Object.Get<Panel>()!.IsOn = DAO_TEAM.IsMyTeam(team);
    }
}

/// <summary>What scouts write about a player: a grade from C to A+.</summary>
public sealed class UIFillData_Bplayer_Draft_Rating : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    public bool AutoFill { get; init; } = true;

    public required Text Text_NBA_draft_rating { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        if (bplayer is null)
            (Text_NBA_draft_rating.Value, Text_NBA_draft_rating.Colour) = ("-", null);
        else
            SetRating(DAO_Bplayer.GetBplayerAverageWithoutCurrentState(bplayer));
    }

    public void SetRating(float value)
    {
        var colours = configuration.Colors;
        (Text_NBA_draft_rating.Value, Text_NBA_draft_rating.Colour) = MathF.Round(value) switch
        {
            <= 50 => ("C", colours.Color_Range_1),
            <= 60 => ("C+", colours.Color_Range_2),
            <= 70 => ("B", colours.Color_Range_3),
            <= 80 => ("B+", colours.Color_Range_4),
            <= 90 => ("A", colours.Color_Range_5),
            _ => ("A+", colours.Color_Range_Gold),
        };
    }
}

/// <summary>How much a prospect may still grow, as a bar that leads to his outlook.</summary>
public sealed class UIFillData_Bplayer_Draft_Projection : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Module_Popups modulePopups = null!;

    private CBplayer? bPlayer;

    public bool AutoFill { get; init; } = true;

    public required Button Button_Projection { get; init; }

    public required Slider Slider_Projection { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Projection.Clicked += () => modulePopups.ShowPopup_BplayerProjection(bPlayer!, true);
    }

    public void FillData(CBplayer? bplayer)
    {
        bPlayer = bplayer;
        Slider_Projection.Object.Active = bplayer is not null;
        // There may be nothing to open yet.
        Button_Projection.IsInteractable = bplayer is not null && modulePopups.HasPopup(UI_POPUP.Player_Projection);
        float progression = bplayer?.Data.progression ?? 0;
        Slider_Projection.SetQuietly(progression);
        Slider_Projection.Explain(Numbers.Whole(progression));
    }
}
