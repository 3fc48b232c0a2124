namespace Benchside.Screens;

/// <summary>One line of the commentary: what happened, when, to whom, and the score of that moment.</summary>
public sealed class UIPart_Simulator_Comment_Info : VarnoBehaviour
{
    private const float Tint = 0.13f;

    [GetDependency] private readonly Configuration_General configuration_General = null!;
    [GetDependency] private readonly Manager_Images managerImages = null!;

    public Text? Text_comment { get; init; }

    public Text? Text_time { get; init; }

    public Text? Text_team { get; init; }

    public Text? Text_result { get; init; }

    /// <summary>Who did it: with only one picture, the last of his side who is named, since the passer comes before the scorer, or who comes in.</summary>
    public Image? Image_bPlayer_1 { get; init; }

    public Image? Image_bPlayer_2 { get; init; }

    public Image? Image_team { get; init; }

    /// <summary>Has the colour of what happened at its edge.</summary>
    public Panel? Image_bkgComment { get; init; }

    public Text? GetTextComment() => Text_comment;

    public void Setup(COutputMatchWriter.TLine? line, string currentResult)
    {
        if (line is null)
        {
            FillEmpty();
            return;
        }
        var team = SIMULATOR_LINKER.GetTeamFromComment(line);
        Text_comment?.Value = CommentTexts.Of(line);
        Text_time?.Value = LocaleManager.formatTimeLeftSecs(line.quarter_time, true);
        Text_team?.Value = team is null ? "-" : DAO_TEAM.GetTeamAcronym(team.lID);
        Text_result?.Value = currentResult;
        managerImages.SetTeamLogo(Image_team, team is null ? null : DAO_TEAM.GetTeam(team.lID));
        Image_team?.Object.Visible = team is not null;

        var players = CommentTexts.Players(line);
        if (Image_bPlayer_2 is null)
            ShowPlayer(Image_bPlayer_1, CommentTexts.Entering(line) ?? players.LastOrDefault(player => team?.GetJugador(player.id) is not null)
                ?? players.FirstOrDefault());
        else
        {
            ShowPlayer(Image_bPlayer_1, players.FirstOrDefault());
            ShowPlayer(Image_bPlayer_2, players.ElementAtOrDefault(1));
        }
        ShowKind(GetColorComment(line));
    }

    public void FillEmpty()
    {
        foreach (var text in (Text?[])[Text_comment, Text_time, Text_team, Text_result])
            text?.Value = "";
        foreach (var image in (Image?[])[Image_bPlayer_1, Image_bPlayer_2, Image_team])
            image?.Object.Visible = false;
        ShowKind(null);
    }

    private void ShowPlayer(Image? image, CBplayer? bplayer)
    {
        if (image is null)
            return;
        image.Object.Visible = bplayer is not null;
        if (bplayer is not null)
            managerImages.SetBplayerPhoto(image, bplayer);
    }

    private void ShowKind(Colour? colour)
    {
        Image_bkgComment?.Edge = colour;
        Image_bkgComment?.Fill = colour?.WithAlpha(Tint);
    }

    /// <summary>Null for what is neither a shot nor a foul nor a substitution.</summary>
    public Colour? GetColorComment(COutputMatchWriter.TLine line)
    {
        var colors = configuration_General.Colors;
        return SIMULATOR_LINKER.IsCommentThrowIn(line) ? colors.Color_ThrowIN
            : SIMULATOR_LINKER.IsCommentThrowOut(line) ? colors.Color_ThrowOUT
            : SIMULATOR_LINKER.IsCommentChangePlayer(line) ? colors.Color_Change_Player
            : SIMULATOR_LINKER.IsCommentStatType(line.statistics, SIMULATOR_LINKER.TStatisticsType.done_fault, null) ? colors.Color_Fault
            : default(Colour?);
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;
}
