namespace Benchside.Screens.Tests;

public sealed class EditorTests : IDisposable
{
    private readonly ShownGame game = new(scene: SCENE_TYPE.Scene_Editor);

    private static Manager_Editor Editor => ShownGame.Get<Manager_Editor>();

    private static Manager_Data Data => Manager_Data.GetInstance();

    private static CTEAM Club => DAO_TEAM.GetTeamsFromCompetition(DAO_COMPETITION.GetNBA()!.id, false)[0];

    public void Dispose() => game.Dispose();

    private void Type(TextField field, string text)
    {
        game.Canvas.Click(field.Object);
        field.SetQuietly("");
        game.Canvas.TextInput(text);
        game.Canvas.Focus(null);
        game.Settle(2);
    }

    private void Save()
    {
        game.Canvas.Click(ShownGame.Get<Module_UI>().GetCurrentScene()!.Object.All<UIEditor_ActionButtons>()[0].Button_SaveData.Object);
        game.Settle();
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        game.Settle();
    }

    [Fact]
    public void A_club_and_a_player_change_for_new_games_once_they_are_saved()
    {
        var clubs = (UIEditor_Teams)game.Open(UI_TYPE.Editor_Teams);
        var form = clubs.Object.All<UIPart_Editor_Team_Info>()[0];
        var (id, before) = (Club.id, Club.name!);
        Type(form.Input_TeamName, "  ");
        Assert.Equal((before, false), (form.Input_TeamName.Value, Editor.ModificationsPending));
        Type(form.Input_TeamName, "Northern <b>Lights");
        Type(form.Input_TeamNameShort, "nlx");
        Assert.Equal(("NLX", true), (Club.acronym, Editor.ModificationsPending));
        Assert.Equal(before, Data.BaseDB!.TEAM.GetId(id)!.name);

        var player = DAO_Bplayer.GetPlayersFromTeam(id, false)[0];
        var page = game.Open(UI_TYPE.Editor_Player_Profile, new UIData_Bplayer { bplayer = player });
        var person = page.Object.All<UIPart_Editor_Bplayer_Info>()[0];
        Type(person.Input_bPlayerSurName, "smith");
        Type(person.Input_Height, "2,05");
        Type(person.Input_Manager_BirthDate_Month, "2");
        Type(person.Input_Manager_BirthDate_Day, "30");
        Type(page.Object.All<UIPart_Editor_Bplayer_Attribute>().Find(field => field.paramType == BplayerParamType.recuperation)!.Input_Value, "150");
        Assert.Equal(("SMITH", 205f, 2, 99f), (player.surname, player.height, player.date_birth.Month, player.Data.steal));
        Assert.NotEqual(30, player.date_birth.Day);

        Save();
        Assert.False(Editor.ModificationsPending);
        Assert.Equal(("Northern <b>Lights", "SMITH"), (Data.BaseDB!.TEAM.GetId(id)!.name, Data.BaseDB.Bplayer.GetId(player.id)!.surname));
        Assert.Empty(game.Errors);
    }

    /// <summary>A place's share comes from another one, so that the five stay what they were.</summary>
    [Fact]
    public void Places_change_their_shares()
    {
        var player = DAO_Bplayer.GetPlayersFromTeam(Club.id, false)[0];
        short[] Shares() => [.. Enum.GetValues<N_BPLAYER_POSITION>().Where(position => position != N_BPLAYER_POSITION.None)
            .Select(position => DAO_Bplayer.GetBplayerPositionValue(player, position))];
        Editor.AddModification(player, "n_bplayer_position", (short)N_BPLAYER_POSITION.PointGuard);
        foreach (var (column, share) in (ReadOnlySpan<(string, float)>)[("point_guard", 100), ("shooting_guard", 50), ("forward", 50),
            ("power_forward", 25), ("center", 10)])
            Editor.AddModification(player.Data, column, share);
        var form = game.Open(UI_TYPE.Editor_Player_Profile, new UIData_Bplayer { bplayer = player }).Object.All<UIPart_Editor_Bplayer_Positions>()[0];
        form.OnPositionSelected(N_BPLAYER_POSITION.Center);
        Assert.Equal((N_BPLAYER_POSITION.Center, "10 50 50 25 100"), (player.Position, string.Join(' ', Shares())));
        // The point guard's row comes first; 50 is its third choice, and the second place that has it gives it up.
        game.Canvas.Click(form.otherPositionsPercentages[0].Toggle_Percentages[2].Object);
        Assert.Equal("50 50 10 25 100", string.Join(' ', Shares()));
    }

    /// <summary>The name is the largest part of the row; in the game it is a link.</summary>
    [Fact]
    public void A_click_on_a_name_chooses_the_player_and_the_list_keeps_its_place()
    {
        // Lists rest where a line begins.
        const float Scrolled = 45 * 44;
        var page = (UIEditor_bPlayers)game.Open(UI_TYPE.Editor_Players);
        var list = page.PartList_bplayers.ActivePlayersList!.Rows;
        list.View.ScrollTo(Scrolled);
        game.Settle(2);
        var name = list.Rows.Values.ElementAt(3).Object.All<Text>().First(text => text.Value!.Contains("<link"));
        game.Canvas.Click(name.Object);
        game.Settle();
        Assert.Equal(UI_TYPE.Editor_Player_Profile, ShownGame.Get<Module_UI>().GetCurrentScreen()!.UIType);
        ShownGame.Get<Module_UI>().ShowPreviousScreen();
        game.Settle();
        Assert.Equal(Scrolled, list.View.Scrolled);
    }

    [Fact]
    public void A_mod_with_a_picture_goes_out_and_comes_back()
    {
        string picture = Path.Combine(AppInfo.UserFolder, "mine.png"), small = Path.Combine(AppInfo.UserFolder, "small.png"),
            archive = Path.Combine(AppInfo.UserFolder, "my.zmod");
        Picture.Drawn(512, 512, (g, box) => g.Fill(box, "orange", 0)).ToBitmap(512, 512).Save(picture);
        Picture.Drawn(64, 64, (g, box) => g.Fill(box, "orange", 0)).ToBitmap(64, 64).Save(small);
        bool? isTaken = null;
        FileDialog.Answer = _ => small;
        Editor.ChangeImage_Team(Club, taken => isTaken = taken);
        Assert.False(isTaken);
        game.Settle();
        game.Answer<UIPopup_Alert>(popup => popup.Button_Close!);

        FileDialog.Answer = _ => picture;
        Editor.ChangeImage_Team(Club, taken => isTaken = taken);
        Assert.True(isTaken);
        Editor.AddModification(Club, "president", "Zoë");
        Editor.ApplyAndSaveModifications();
        game.Settle();
        string shield = ShownGame.Get<Manager_Mod>().ExistsPhotoFromPath($"Teams/{Club.image_folder}/shield_{Club.image_name}.png");
        byte[] bytes = File.ReadAllBytes(shield);
        Assert.DoesNotContain("_temp", shield);

        FileDialog.Answer = _ => archive;
        Editor.ExportModDatabase("my");
        game.Settle();
        Editor.DeleteAndRestoreModDatabase();
        game.Settle();
        Assert.Equal((false, false), (File.Exists(shield), Club.president == "Zoë"));
        var page = (UI_Editor_MainMenu)game.Open(UI_TYPE.Editor_Main);
        game.Answer<UIPopup_Information>(popup => popup.Button_Close!);
        game.Canvas.Click(page.Button_SelectFile.Object);
        game.Settle();
        Assert.Contains("my", page.Text_import_info.Value);
        game.Canvas.Click(page.Button_ImportData.Object);
        game.Settle();
        Assert.Equal(("Zoë", "Zoë"), (Club.president, Data.BaseDB!.TEAM.GetId(Club.id)!.president));
        Assert.Equal(bytes, File.ReadAllBytes(shield));

        // What is no mod changes nothing, and nobody waits for ever.
        FileDialog.Answer = _ => picture;
        game.Canvas.Click(page.Button_SelectFile.Object);
        game.Settle();
        Assert.False(page.Button_ImportData.IsInteractable);
        Editor.ImportModDatabase(picture, null);
        game.Settle();
        Assert.False(LoadingScreen.IsOpen());
        Assert.Equal("Zoë", Club.president);
    }
}
