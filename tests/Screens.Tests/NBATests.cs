using System.Collections;

namespace Benchside.Screens.Tests;

/// <summary>The player leads an NBA club.</summary>
public sealed class NBATests
{
    private static T Screen<T>() where T : UIScreen_Base => Assert.IsType<T>(ShownGame.Get<Module_UI>().GetCurrentScreen());

    private static void ClickContinue(ShownGame game, int frames = 60) => Click(game, game.Canvas.Object.All<UIScene_Game>().Single().Button_Continue, frames);

    private static void Click(ShownGame game, Button button, int frames = 60)
    {
        game.Canvas.Click(button.Object);
        game.Settle(frames);
    }

    private static void Run(ShownGame game, IEnumerator steps)
    {
        ShownGame.Get<Module_Update>().StartRoutine(steps);
        game.Settle();
    }

    private static int DraftedBy(CTEAM team) => DAO_Bplayer_data_nba.GetPlayersFromDraftYear(2026).Count(row => row.draft_round > 0 && row.id_team_destiny == team.id);

    [Fact]
    public void The_player_drafts_and_neither_days_nor_a_load_lead_past_it()
    {
        using var game = new ShownGame(1, "2026-06-27", isNewGame: true);
        foreach (var mail in DAO_Mail.Fill())
            (mail.read, mail.answered) = (true, true);
        ClickContinue(game, 120);
        var lottery = Screen<UIDraft_Lottery>();
        Click(game, lottery.Button_BeginLottery);
        Click(game, lottery.Button_Skip);
        Click(game, lottery.Button_Continue);

        var draft = Screen<UIDraft>();
        Click(game, draft.Button_Begin);
        Click(game, draft.Button_Skip);
        game.Open(UI_TYPE.Game_Home);
        ClickContinue(game);
        draft = Screen<UIDraft>();
        var chosen = draft.Players.Table.GetOrderedPlayers()[3];
        Assert.False(draft.Players.Button_Confirm.IsInteractable);
        game.Canvas.Click(draft.Players.Table.Rows.Rows[3].Object);
        Click(game, draft.Players.Button_Confirm);
        Assert.Equal(game.Team.id, chosen.Data.id_team);

        game.Settle(600);
        Click(game, draft.Button_Begin);
        Run(game, ShownGame.Get<Manager_Global>().SaveGameData());
        Run(game, Manager_Data.GetInstance().LoadLastSaveInfo());
        Scenes.Load(nameof(SCENE_TYPE.Scene_Game));
        game.Settle(120);
        draft = Screen<UIDraft>();
        Click(game, draft.Button_Begin);
        Click(game, draft.Button_Skip);
        Click(game, draft.Players.Button_Assistant, 120);
        Assert.Equal(2, DraftedBy(DAO_TEAM.GetMyTeam()!));
        Click(game, draft.Button_Continue);
        Screen<UIHome>();
        Assert.Empty(game.Errors);
    }
}
