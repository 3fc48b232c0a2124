namespace Benchside.Screens;

/// <summary>What the difficulty of the running game means.</summary>
public sealed class UIPopup_Manager_Difficulty : UIPopup_Base
{
    public required IReadOnlyDictionary<N_GAME_DIFFICULTY, Component> Descriptions { get; init; }

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        var shown = DAO_Save_game.GetGameDifficulty();
        foreach (var (difficulty, text) in Descriptions)
            text.Object.Active = difficulty == shown;
    }

    protected override void OnClose() { }
}
