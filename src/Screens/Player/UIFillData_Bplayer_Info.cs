namespace Benchside.Screens;

/// <summary>Who a player is: names, number, best positions, country and face. His names lead to his page.</summary>
public sealed class UIFillData_Bplayer_Info : VarnoBehaviour, IFIllData_Bplayer
{
    /// <summary>From here on a second position is as good as his own.</summary>
    private const int AtHome = 99;

    [GetDependency] private readonly Manager_Images managerImage = null!;

    public bool AutoFill { get; init; } = true;

    public Text? Text_bPlayerName { get; init; }

    public Text? Text_bPlayerSurName { get; init; }

    public Text? Text_bPlayerFullName { get; init; }

    /// <summary>His full name leads to his page.</summary>
    public bool IsLink { get; init; } = true;

    public Text? Text_bPlayerNameShort { get; init; }

    public Text? Text_bPlayerDorsal { get; init; }

    public Text? Text_bPlayerDorsalPreferido { get; init; }

    public UIPart_Bplayer_Position_Box? UIPart_FirstPos { get; init; }

    public UIPart_Bplayer_Position_Box? UIPart_SecondPos { get; init; }

    public UIFillData_Country_Info? bPlayer_Country { get; init; }

    public Image? Image_bPlayerPhoto { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        if (bplayer is null)
        {
            Empty("-");
            return;
        }
        Text_bPlayerName?.Value = RichText.Escape(DAO_Bplayer.GetPlayerName(bplayer));
        Text_bPlayerSurName?.Value = RichText.Escape(DAO_Bplayer.GetPlayerSurName(bplayer));
        Text_bPlayerNameShort?.Value = DAO_Bplayer.GetPlayerNickNameLink(bplayer, LinkTargets.Player);
        Text_bPlayerFullName?.Value = IsLink ? DAO_Bplayer.GetPlayerFullNameLink(bplayer, LinkTargets.Player)
            : RichText.Escape(DAO_Bplayer.GetPlayerFullName(bplayer));
        Text_bPlayerDorsal?.Value = Number(bplayer.Data.dorsal);
        Text_bPlayerDorsalPreferido?.Value = Number(bplayer.dorsal_favorite);
        if (UIPart_FirstPos is not null || UIPart_SecondPos is not null)
            FillPositions(bplayer);
        bPlayer_Country?.FillData(DAO_COUNTRY.GetCOUNTRY(bplayer.id_country));
        if (Image_bPlayerPhoto is null)
            return;
        managerImage.SetBplayerPhoto(Image_bPlayerPhoto, bplayer);
        Image_bPlayerPhoto.Explain(RichText.Escape(DAO_Bplayer.GetPlayerFullName(bplayer)));
    }

    /// <summary>Where somebody else has the same surname.</summary>
    public void ShowInitial(CBplayer bplayer) => Text_bPlayerNameShort?.Value = DAO_Bplayer.GetPlayerInitialLink(bplayer, LinkTargets.Player);

    /// <summary>Clears a place that nobody has yet.</summary>
    public void Disable() => Empty("");

    private void FillPositions(CBplayer bplayer)
    {
        DAO_Bplayer.GetPlayerBestPositions(bplayer, out var first, out var second);
        if (first.position != bplayer.Position)
            (first, second) = (second, first);
        UIPart_FirstPos?.Setup(first.position, first.aptitude);
        if (second.aptitude >= AtHome)
            UIPart_SecondPos?.Setup(second.position, second.aptitude);
        else
            UIPart_SecondPos?.Hide();
    }

    private void Empty(string text)
    {
        Text_bPlayerName?.Value = text;
        Text_bPlayerSurName?.Value = text;
        Text_bPlayerNameShort?.Value = text;
        Text_bPlayerFullName?.Value = text;
        Text_bPlayerDorsal?.Value = text;
        UIPart_FirstPos?.Hide();
        UIPart_SecondPos?.Hide();
        bPlayer_Country?.FillData(null);
        if (Image_bPlayerPhoto is not null)
            managerImage.SetBplayerPhoto(Image_bPlayerPhoto, null);
    }

    private static string Number(short number) => number < 0 ? "-" : number.ToString();
}
