namespace Benchside.Screens.Tests;

public sealed class MessageScreenTests
{
    [Fact]
    public void The_inbox_reads_answers_and_deletes()
    {
        using var game = new ShownGame();
        var happens = ShownGame.Get<Manager_Happens>();
        happens.TriggerHappen(N_HAPPEN_EVENT.Trust_Fans, N_HAPPEN_CHANGETYPE.High);
        happens.TriggerHappen(N_HAPPEN_EVENT.PressConference_end_first_loop);
        happens.TriggerHappen(N_HAPPEN_EVENT.Trust_Directors, N_HAPPEN_CHANGETYPE.High);
        var mails = DAO_Mail.Fill().ToList();
        var page = (UIMails)game.Open(UI_TYPE.Mails, new UIData_Mail());
        Assert.Equal((mails[2], 2), (page.Mail, DAO_Mail.GetMailsNotRead_Number()));

        var buttons = page.Object.All<UIFillData_Mail_ActionButtons>().Single();
        game.Canvas.Click(page.List.Rows.Rows[1].Object);
        game.Settle();
        Assert.Equal((mails[1], false, true), (page.Mail, buttons.Button_Delete.Object.Active, buttons.Button_Action_2.Object.Active));
        game.Canvas.Click(buttons.Button_Action_2.Object);
        game.Settle();
        Assert.Equal((true, true, false), (mails[1].answered, buttons.Button_Delete.Object.Active, buttons.Button_Action_2.Object.Active));

        foreach (var next in new[] { mails[0], mails[2], null })
        {
            game.Canvas.Click(buttons.Button_Delete.Object);
            game.Settle();
            Assert.Equal(next, page.Mail);
        }
        Assert.True(page.Panel_NoMail.Object.Active);
        Assert.Empty(game.Errors);
    }
}
