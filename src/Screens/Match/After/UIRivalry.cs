namespace Benchside.Screens;

/// <summary>After a derby: what the result did to the board, the fans and the squad.</summary>
public sealed class UIRivalry : UIScreen_Base
{
    [GetDependency] private readonly Manager_Scene_Match managerSceneMatch = null!;
    [GetDependency] private readonly Manager_Team manager_Team = null!;

    private CMatch? applied;

    public required Button Button_Continue { get; init; }

    public required UIRivalry_Relations rivalry_relations { get; init; }

    protected override void OnInit() => Button_Continue.Clicked += OnButton_Continue;

    protected override void OnOpen()
    {
        var data = GetScreenData<UIData_Match>();
        this.Fill(data.match, data.junior);
        // It counts once, however often the page opens.
        if (data.match is not { } match || match == applied)
            return;
        applied = match;
        var (board, fans, players) = manager_Team.TeamRelations_UpdateRelationsAfterImportantMatch(match);
        rivalry_relations.Setup(board, fans, players, match);
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    private void OnButton_Continue() => managerSceneMatch.GoToPostMatchScreen();
}

public sealed class UIRivalry_Relations : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_User managerUser = null!;

    /// <summary>A bar with its value, an arrow, and by how much it moved.</summary>
    public sealed record Relation(UIPart_Slider Slider, Image Arrow, Text Change);

    public required Relation Board { get; init; }

    public required Relation Fans { get; init; }

    public required Relation Players { get; init; }

    public required Text Text_Comments { get; init; }

    public void Setup(int deltaBoard, int deltaFans, int deltaPlayers, CMatch match)
    {
        SetRelationValue(Board, deltaBoard, DAO_Team_relation.GetRelationBoard());
        SetRelationValue(Fans, deltaFans, DAO_Team_relation.GetRelationFans());
        SetRelationValue(Players, deltaPlayers, DAO_Team_relation.GetRelationBplayers());

        long mine = DAO_TEAM.GetMyTeam()?.id ?? 0;
        bool isFirst = match.id_team_a == mine;
        long rival = isFirst ? match.id_team_b : match.id_team_a;
        var stats = DAO_Stats_match.GetStatsFromMatch(match.id, false);
        string outcome = stats is not null && (isFirst ? stats.result_a > stats.result_b : stats.result_b > stats.result_a) ? "win" : "loose";
        var names = new Dictionary<string, string>
        {
            ["rivalry"] = DAO_RIVALRY.GetRivalryName(DAO_RIVALRY.GetTeamsRivalry(mine, rival)),
            ["team_name"] = DAO_TEAM.GetTeamName(rival),
            ["manager_name"] = managerUser.GetCurrentUserName(),
        };
        Text_Comments.Value = string.Join("\n",
            ((string[])["board", "fans", "players"]).Select(who => LocaleManager.getLiteral($"_ui_rivalry_{who}_{outcome}", names)));
    }

    private void SetRelationValue(Relation relation, int change, int value)
    {
        var colors = configuration.Colors;
        relation.Slider.SetupSlider(value);
        relation.Slider.SetColour(colors.GetOpinionColor(value));
        relation.Arrow.Picture = change > 0 ? colors.Sprite_high : change < 0 ? colors.Sprite_low : colors.Sprite_mid;
        relation.Change.Value = LocaleManager.formatNumber(change);
    }
}
