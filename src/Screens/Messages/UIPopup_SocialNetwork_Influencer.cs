namespace Benchside.Screens;

/// <summary>Who somebody of the social network is.</summary>
public sealed class UIPopup_SocialNetwork_Influencer : UIPopup_Base
{
    public required UIPart_Influencer_Info influencer_Info { get; init; }

    protected override void OnInit() { }

    protected override void OnOpen()
    {
        if (popupBaseData is PopupData_SpecialSender { specialSender: { } sender })
            influencer_Info.Setup(sender);
    }

    protected override void OnClose() { }
}

public sealed class UIPart_Influencer_Info : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Images manager_Images = null!;

    public required Text Text_name { get; init; }

    public required Text Text_nick { get; init; }

    public required Text Text_job { get; init; }

    public required Text Text_slogan { get; init; }

    public required Image Image_profile { get; init; }

    /// <summary>Emblems of what he writes about.</summary>
    public required IReadOnlyList<Image> competitionList { get; init; }

    public void Setup(CSOCIAL_SPECIAL_SENDER specialSender)
    {
        Text_name.Value = RichText.Escape(specialSender.name);
        Text_nick.Value = RichText.Escape(LocaleManager.FormatNameToNickname(specialSender.nick ?? ""));
        Text_job.Value = Own("_news_influencer_job_", specialSender);
        Text_slogan.Value = Own("_news_influencer_slogan_", specialSender) is { Length: > 0 } slogan ? $"“{slogan}”" : "";
        manager_Images.SetSocialSpecialSenderPhoto(Image_profile, specialSender);
        var competitions = DAO_COMPETITION.GetCompetitionsFromSpecialSender(specialSender);
        foreach (var (place, image) in competitionList.Index())
        {
            image.Object.Active = place < competitions.Count;
            if (place >= competitions.Count)
                continue;
            manager_Images.SetCompetitionLogo(image, competitions[place]);
            image.Explain(DAO_COMPETITION.GetCompetitionName(competitions[place]));
        }
    }

    private static string Own(string stem, CSOCIAL_SPECIAL_SENDER sender) =>
        LocaleManager.existsLiteral(stem + sender.nick) ? LocaleManager.getLiteral(stem + sender.nick) : "";
}
