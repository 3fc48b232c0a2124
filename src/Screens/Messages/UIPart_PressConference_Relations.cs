namespace Benchside.Screens;

/// <summary>What the conference did to the club's board, fans and players.</summary>
public sealed class UIPart_PressConference_Relations : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_PressConference manager_PressConference = null!;

    /// <param name="Value">How things stand now.</param>
    /// <param name="Text_Info">A sentence on how they took it.</param>
    public sealed record Relation(UIPart_Slider Value, Text Text_Info, Image Image_Arrow, Text Text_Arrow);

    public required Relation Board { get; init; }

    public required Relation Fans { get; init; }

    public required Relation Players { get; init; }

    public void Setup()
    {
        var effects = manager_PressConference.End();
        Show(Board, Manager_PressConference.RelationType.board, effects, DAO_Team_relation.GetRelationBoard());
        Show(Fans, Manager_PressConference.RelationType.fans, effects, DAO_Team_relation.GetRelationFans());
        Show(Players, Manager_PressConference.RelationType.bplayers, effects, DAO_Team_relation.GetRelationBplayers());
    }

    private void Show(Relation relation, Manager_PressConference.RelationType type,
        IReadOnlyDictionary<Manager_PressConference.RelationType, (int Asked, int Changed)> effects, int now)
    {
        var (asked, changed) = effects[type];
        relation.Value.SetupSlider(now);
        relation.Value.SetColour(configuration.Colors.GetOpinionColor(now));
        relation.Text_Info.Value = manager_PressConference.GetLiteralCurrentUserRelationByType(type, asked);
        relation.Image_Arrow.Object.Active = relation.Text_Arrow.Object.Active = changed != 0;
        relation.Image_Arrow.Picture = changed > 0 ? configuration.Colors.Sprite_high : configuration.Colors.Sprite_low;
        relation.Text_Arrow.Value = LocaleManager.formatNumber(changed);
    }
}
