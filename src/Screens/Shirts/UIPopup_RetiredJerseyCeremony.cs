namespace Benchside.Screens;

/// <summary>A shirt goes up to the roof, or comes down again: what everybody thinks of it.</summary>
public sealed class UIPopup_RetiredJerseyCeremony : UIPopup_Base
{
    [GetDependency] private readonly Manager_Scene_Game manager_Scene_Game = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    /// <summary>A sentence, and how much it moved the relation.</summary>
    public sealed record Reaction(Text Text_Reaction, Image Arrow, Text Text_Change);

    public required Image Box_Poster { get; init; }

    public required Text Text_Title { get; init; }

    public required Text Text_Description { get; init; }

    public required Reaction Board { get; init; }

    public required Reaction Fans { get; init; }

    public required Reaction Team { get; init; }

    public required Button Button_OpenMuseum { get; init; }

    protected override void OnInit() => Button_OpenMuseum.Clicked += () =>
    {
        Close();
        manager_Scene_Game.GoToMuseumScene();
    };

    protected override void OnOpen()
    {
        if (popupBaseData is not PopupData_RetiredJerseyCeremony data || DAO_TEAM.GetTeam(data.retired_bplayer.id_team) is not { } team)
            return;
        var legend = ShirtLegend.Of(team, data.retired_bplayer);
        legend.ShowBanner(Box_Poster);
        Text_Title.Value = RichText.Escape(legend.Player is { } player ? DAO_Bplayer.GetPlayerFullName(player)
            : data.retired_bplayer.RetiredBplayer is { } retired ? DAO_Retired_bplayer.GetRetiredPlayerFullName(retired) : "");
        Text_Description.Value = LocaleManager.getLiteral(data.isNewRetirement ? "_ui_retire_jersey_ceremony_desc_good"
            : "_ui_retire_jersey_ceremony_desc_bad");
        string mood = !data.isNewRetirement ? "unlock_number" : legend.Total < (ShirtLegend.MinPoints + ShirtLegend.MaxPoints) / 2 ? "bad"
            : legend.Total < ShirtLegend.MaxPoints ? "medium" : "good";
        Show(Board, "board", mood, data.deltaRelation_Board);
        Show(Fans, "fans", mood, data.deltaRelation_Fans);
        Show(Team, "team", mood, data.deltaRelation_Team);
    }

    protected override void OnClose() { }

    private void Show(Reaction reaction, string who, string mood, int change)
    {
        reaction.Text_Reaction.Value = LocaleManager.getLiteral($"_ui_retire_jersey_ceremony_{who}_{mood}");
        reaction.Arrow.Picture = change > 0 ? configuration.Colors.Sprite_high : change < 0 ? configuration.Colors.Sprite_low : configuration.Colors.Sprite_mid;
        reaction.Text_Change.Value = change > 0 ? $"+{change}" : $"{change}";
    }
}
