namespace Benchside.Screens;

/// <summary>What the conference did to the club's board, fans and players.</summary>
public sealed class UIPart_PressConference_Relations : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_PressConference manager_PressConference = null!;
    [GetDependency] private readonly Manager_Team manager_Team = null!;
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;

    /// <param name="Value">How things stand now.</param>
    /// <param name="Text_Info">A sentence on how they took it.</param>
    public sealed record Relation(UIPart_Slider Value, Text Text_Info, Image Image_Arrow, Text Text_Arrow);

    public required Relation Board { get; init; }

    public required Relation Fans { get; init; }

    public required Relation Players { get; init; }

    public void Setup()
    {
        manager_PressConference.GenerateNews();
        var (board, players, fans) = manager_PressConference.GetRelationsVariations();
        if (players != 0)
            manager_Bplayer.AddMoodPressConference(players > 0);
        Show(Board, Manager_PressConference.RelationType.board, board, manager_Team.TeamRelations_ChangeRelationBoard(board), DAO_Team_relation.GetRelationBoard());
        Show(Fans, Manager_PressConference.RelationType.fans, fans, manager_Team.TeamRelations_ChangeRelationFans(fans), DAO_Team_relation.GetRelationFans());
        Show(Players, Manager_PressConference.RelationType.bplayers, players, manager_Team.TeamRelations_ChangeRelationPlayers(players), DAO_Team_relation.GetRelationBplayers());
    }

    /// <param name="asked">What the words were worth.</param>
    /// <param name="changed">What of it was possible between nothing and all.</param>
    private void Show(Relation relation, Manager_PressConference.RelationType type, int asked, int changed, int now)
    {
        relation.Value.SetupSlider(now);
        relation.Value.SetColour(configuration.Colors.GetOpinionColor(now));
        relation.Text_Info.Value = manager_PressConference.GetLiteralCurrentUserRelationByType(type, asked);
        relation.Image_Arrow.Object.Active = relation.Text_Arrow.Object.Active = changed != 0;
        relation.Image_Arrow.Picture = changed > 0 ? configuration.Colors.Sprite_high : configuration.Colors.Sprite_low;
        relation.Text_Arrow.Value = LocaleManager.formatNumber(changed);
    }
}
