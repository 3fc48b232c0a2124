namespace Benchside.Screens;

/// <summary>What board, fans and players think of the manager, and how that changed last.</summary>
public sealed class UIPart_Manager_Team_Relations : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_User manager_User = null!;
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;

    /// <param name="Image_Arrow">Only there after a change, like the number beside it.</param>
    public sealed record Relation(UIPart_Slider Slider, Text Text_Info, Image Image_Arrow, Text Text_Arrow);

    public required Relation Board { get; init; }

    public required Relation Fans { get; init; }

    public required Relation Players { get; init; }

    /// <param name="isMeeting">Says what they think of the last talk with a player, not of the manager.</param>
    public void Setup(bool isMeeting)
    {
        Show(Board, RelationType.board, DAO_Team_relation.GetRelationBoard(), DAO_Team_relation.GetLastRelationBoard(), isMeeting);
        Show(Fans, RelationType.fans, DAO_Team_relation.GetRelationFans(), DAO_Team_relation.GetLastRelationFans(), isMeeting);
        Show(Players, RelationType.bplayers, DAO_Team_relation.GetRelationBplayers(), DAO_Team_relation.GetLastRelationBplayers(), isMeeting);
    }

    private void Show(Relation relation, RelationType type, int now, int before, bool isMeeting)
    {
        int change = now - before;
        relation.Slider.SetupSlider(now);
        relation.Slider.SetColour(configuration.Colors.GetOpinionColor(now));
        relation.Text_Info.Value = isMeeting ? manager_Bplayer.GetLiteralMeetingCurrentRelationByType(type, change)
            : manager_User.GetLiteralCurrentUserRelationByType(type, now);
        relation.Image_Arrow.Object.Active = relation.Text_Arrow.Object.Active = change != 0;
        relation.Image_Arrow.Picture = change < 0 ? configuration.Colors.Sprite_low : configuration.Colors.Sprite_high;
        relation.Text_Arrow.Value = LocaleManager.formatNumber(change);
    }
}
