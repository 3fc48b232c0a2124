namespace Benchside.Screens.Tests;

public sealed class PlayerActionTests : IDisposable
{
    private readonly ShownGame game = new(today: "2025-11-03", isNewGame: true);

    public void Dispose() => game.Dispose();

    private UIBplayer_ActionButtons_Own Open(CBplayer player) =>
        game.Open(UI_TYPE.Bplayer, new UIData_Bplayer { bplayer = player }).Object.All<UIBplayer_ActionButtons_Own>().Single();

    private CBplayer Mine(int number = 0) => DAO_Bplayer.GetPlayersFromTeam(game.Team.id, false)[number];

    /// <summary>Clicks, reads the warning and closes it.</summary>
    private string? Warning(Button button)
    {
        game.Canvas.Click(button.Object);
        game.Settle();
        string? text = ShownGame.Get<Module_Popups>().Object.All<UIPopup_Alert>().Single().Text_Message.Value;
        game.Answer<UIPopup_Alert>(popup => popup.Button_Close!);
        return text;
    }

    [Fact]
    public void A_player_is_listed_and_released_once_the_user_is_sure()
    {
        var player = Mine();
        var actions = Open(player);
        game.Canvas.Click(actions.Button_SetMarket.Object);
        game.Answer<UIPopup_SelectGeneric>(popup => popup.Button_Confirmation);
        Assert.True(player.State.transferable);
        Assert.Equal("Take off the transfer list", actions.Button_SetMarket.Label!.Value);
        game.Canvas.Click(actions.Button_SetMarket.Object);
        Assert.False(player.State.transferable);

        game.Canvas.Click(actions.Button_Fire.Object);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Cancel);
        Assert.Equal(game.Team.id, player.Data.id_team);
        game.Canvas.Click(actions.Button_Fire.Object);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        Assert.Equal(0, player.Data.id_team);
        Assert.Equal(UI_TYPE.Team_Bplayers, ShownGame.Get<Module_UI>().GetCurrentScreen()?.UIType);
        Assert.Empty(game.Errors);
    }

    /// <summary>More kind words in the same talk would buy everybody's respect.</summary>
    [Fact]
    public void A_meeting_takes_one_answer()
    {
        var player = Mine();
        player.State.mood = 10;
        player.State.is_mood_meeting_requested = true;
        game.Canvas.Click(Open(player).Button_Meeting.Object);
        game.Settle();
        var meeting = ShownGame.Get<Module_Popups>().Object.All<UIPopup_Meeting>().Single();
        Assert.False(meeting.Button_Quarrel.Object.Active);
        game.Canvas.Click(meeting.Button_Encourage.Object);
        Assert.False(meeting.Panel_Answers.Object.Active);
        Assert.True(meeting.Team_Relations.Object.Active);
        Assert.False(player.State.is_mood_meeting_requested);
        Assert.Equal(60, player.State.mood);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_contract_is_renewed_only_when_the_time_and_the_mood_are_right()
    {
        var player = Mine();
        player.Contract!.next_negotiation = new(2025, 10, 1);
        player.Contract.end_date = new(2029, 6, 30);
        Assert.StartsWith("It is too early", Warning(Open(player).Button_Renew));
        player.Contract.end_date = new(2026, 6, 30);
        player.State.wait_end_of_season_negotiation = true;
        Assert.EndsWith("you can match it. Otherwise you can talk to him from June 24, 2026 on.", Warning(Open(player).Button_Renew));
        player.State.wait_end_of_season_negotiation = false;
        player.State.is_mood_requested = true;
        Assert.Equal("His mood or his trust is too low for a new contract. Talk to him first.", Warning(Open(player).Button_Renew));
        player.Contract.next_negotiation = new(2025, 12, 1);
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
        Assert.False(Open(player).Button_Renew.IsInteractable);

        player.Contract.next_negotiation = new(2025, 10, 1);
        player.State.is_mood_requested = false;
        EventManager.TriggerEvent(new GameEvent_RefreshUI());
        game.Canvas.Click(Open(player).Button_Renew.Object);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        Assert.Equal(UI_TYPE.Negotiation_Bplayer, ShownGame.Get<Module_UI>().GetCurrentScreen()?.UIType);
        Assert.Empty(game.Errors);
    }
}
