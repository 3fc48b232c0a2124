using System.Collections;
using System.Runtime.CompilerServices;

namespace Benchside.Shell;

/// <summary>
/// Puts the pictures of clubs, people, countries and competitions into images. Each has a key: the mod pack is asked
/// first, where a mod may replace it, then the painters. What is missing shows a neutral picture of its kind. Of several
/// requests for one image the newest one wins.
/// </summary>
public sealed partial class Manager_Images : Manager_Base
{
    [GetDependency] private readonly Manager_Mod? manager_Mod = null;

    private readonly PaintedPictures painted;

    /// <summary>The request that each image shows. Rows of lists come and go all evening: it keeps none of them alive.</summary>
    private readonly ConditionalWeakTable<Image, StrongBox<long>> dictionaryTicks = [];

    private long _requests;
    private bool _isKnown;

    public Manager_Images() => painted = new(ShieldInMod);

    public override IEnumerator Init()
    {
        if (!_isKnown)
            AssetsLoader.AddSource(painted);
        _isKnown = true;
        // Another game may have begun, with other people behind the same ids.
        painted.Forget();
        yield return base.Init();
    }

    /// <summary>Paints everything anew from now on.</summary>
    public void Forget() => painted.Forget();

    public void SetBplayerPhoto(Image? uiImage, CBplayer? player, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, true, player is null ? [EmptyPlayer] : [GetPhotoBplayerPath(player), Personal(player), EmptyPlayer]);

    public void SetBplayerPhoto_Retired(Image? uiImage, CRetired_bplayer? retired_bplayer, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false, retired_bplayer is null ? [EmptyPlayer] : [PlayerKey(retired_bplayer.photo), Personal(retired_bplayer), EmptyPlayer]);

    public void SetEmployeePhoto(Image? uiImage, CEmployee? employee, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, true, employee is null ? [EmptyEmployee] : [Personal(employee), EmptyEmployee]);

    public void SetTeamLogo(Image? uiImage, CTEAM? team, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, true, team is null ? [EmptyShield + "[shield_empty_0]"] : [GetPhotoTeamLogoPath(team, 0), EmptyShield + "[shield_empty_0]"]);

    /// <summary>The shield as a wide band, for banners.</summary>
    public void SetTeamLogoStretch(Image? uiImage, CTEAM? team, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, true,
            team is null ? [EmptyShield + "[shield_empty_1]"] : [GetPhotoTeamLogoPath(team, 1), EmptyShield + "[shield_empty_1]"], isStretched: true);

    public void SetTeamShirt(Image? uiImage, CTEAM? team, bool isFirstShirt, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, true, team is null ? [EmptyShirt] : [GetPhotoTeamShirtPath(team, isFirstShirt), EmptyShirt]);

    /// <summary>Ten digits side by side, as the club's shirts have them.</summary>
    public void GetTeamNumber(CTEAM? team, Action<Picture?>? OnLoaded) =>
        Show(null, OnLoaded, false, team is null or { invented_data: true } ? [EmptyNumbers(team)] : [GetPhotoTeamNumberPath(team), EmptyNumbers(team)]);

    public void GetTeamCourt(CTEAM? team, Action<Picture?>? OnLoaded) =>
        Show(null, OnLoaded, false, team is null or { invented_data: true } ? [EmptyCourt] : [GetPhotoTeamCourtPath(team), EmptyCourt]);

    public void GetCompetitionCourt(CCOMPETITION? _competition, Action<Picture?>? OnLoaded) =>
        Show(null, OnLoaded, false, _competition is null ? [EmptyCourt] : [GetCompetitionCourtPath(_competition), EmptyCourt]);

    public void SetCountryImage(Image? uiImage, CCOUNTRY? country, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false, country is null ? [EmptyCountry] : [GetPhotoCountryPath(country), EmptyCountry]);

    public void SetCountryImage_All(Image? uiImage, Action<Picture?>? OnLoaded = null) => Show(uiImage, OnLoaded, false, ["Countries/country_all.png"]);

    public void SetContinentImage(Image? uiImage, N_CONTINENT continent, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false, continent == N_CONTINENT.None ? [EmptyContinent] : [GetPhotoContinentPath(continent), EmptyContinent]);

    public void SetCompetitionLogo(Image? uiImage, CCOMPETITION? competition, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, true, competition is null ? [EmptyCompetition] : [GetPhotoCompetitionPath(competition), EmptyCompetition]);

    public void SetCompetitionTrophy(Image? uiImage, CCOMPETITION? competition, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false,
            competition is null ? [EmptyTrophy] : [GetPhotoCompetitionTrophyPath(competition), GenericTrophy(competition.Type), EmptyTrophy]);

    /// <summary>The award for the best in one statistic.</summary>
    public void SetCompetitionTrophyStat(Image? uiImage, CCOMPETITION? competition, BplayerStatType statType, bool isUnder23,
        Action<Picture?>? OnLoaded = null) =>
        SetAward(uiImage, competition, SeasonAward.Of(statType, isUnder23), OnLoaded);

    public void SetCompetitionTrophyBestCoach(Image? uiImage, CCOMPETITION? competition, Action<Picture?>? OnLoaded = null) =>
        SetAward(uiImage, competition, SeasonAward.Coach, OnLoaded);

    public void SetAward(Image? uiImage, CCOMPETITION? competition, SeasonAward? award, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false,
            competition is null || award is null ? [EmptyTrophy] : [GetPhotoAwardPath(competition, award), GenericAward(award), EmptyTrophy]);

    public void SetSponsorLogo(Image? uiImage, CSPONSOR? sponsor, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false, sponsor is null ? [EmptySponsor] : [GetPhotoSponsorPath(sponsor), EmptySponsor]);

    public void SetTelevisionLogo(Image? uiImage, CTELEVISION? television, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false, television is null ? [EmptyTelevision] : [GetPhotoTelevisionPath(television), EmptyTelevision]);

    public void SetStageImage(Image? uiImage, CSTAGE? stage, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false, stage is null ? [EmptyStage] : [GetPhotoStagePath(stage), EmptyStage]);

    public void SetPressPhoto(Image? uiImage, CPRESS? press, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false, press is null ? [EmptyPress] : [GetPhotoPressPath(press), EmptyPress]);

    public void SetSocialSpecialSenderPhoto(Image? uiImage, CSOCIAL_SPECIAL_SENDER? socialSpecialSender, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false, socialSpecialSender is null ? [EmptySender] : [GetPhotoSocialSpecialSenderPath(socialSpecialSender), EmptySender]);

    public void SetSimulatorKeySituation(Image? uiImage, string? name_situation, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false,
            string.IsNullOrEmpty(name_situation) ? [EmptySituation] : [GetSimulatorKeySituationPath(name_situation), EmptySituation]);

    /// <param name="conference">Null stands for all conferences.</param>
    public void SetNCAA_ConferenceImage(Image? uiImage, CNCAA_CONFERENCE? conference, Action<Picture?>? OnLoaded = null) =>
        Show(uiImage, OnLoaded, false, conference is null ? [EmptyConference] : [GetIconNCAA_ConferencePath(conference), EmptyConference]);

    public void ExistsEmployee(CEmployee? employee, Action<bool> OnRetrieved) => Exists(employee is null ? null : Personal(employee), OnRetrieved);

    public void ExistsTeamShirt(CTEAM? team, bool isFirstShirt, Action<bool> OnRetrieved) =>
        Exists(team is null ? null : GetPhotoTeamShirtPath(team, isFirstShirt), OnRetrieved);

    public void ExistsTeamNumber(CTEAM? team, Action<bool> OnRetrieved) => Exists(team is null ? null : GetPhotoTeamNumberPath(team), OnRetrieved);

    public void ExistsTeamCourt(CTEAM? team, Action<bool> OnRetrieved) => Exists(team is null ? null : GetPhotoTeamCourtPath(team), OnRetrieved);

    private void Exists(string? key, Action<bool> OnRetrieved)
    {
        if (key is null || ModFile(key).Length > 0)
            OnRetrieved(key is not null);
        else
            AssetsLoader.IfKeyExists(key, OnRetrieved);
    }

    /// <summary>The shield that a mod gives a club; null for a painted one.</summary>
    private Picture? ShieldInMod(CTEAM team)
    {
        Picture? shield = null;
        manager_Mod?.GetPhotoFromPath(ModFile(GetPhotoTeamLogoPath(team, 0)), picture => shield = picture);
        return shield;
    }

    private string ModFile(string key) => manager_Mod?.ExistsPhotoFromPath(File(key)) ?? "";

    /// <summary>A key may name a part of its file in brackets at its end.</summary>
    private static string File(string key) => key.EndsWith(']') ? key[..key.LastIndexOf('[')] : key;

    /// <param name="keys">Tried in this order; the first may have a file in the mod pack, the last is there for sure.</param>
    private void Show(Image? uiImage, Action<Picture?>? OnLoaded, bool asksMod, string[] keys, bool isStretched = false)
    {
        long request = ++_requests;
        string file = asksMod ? ModFile(keys[0]) : "";
        if (file.Length == 0)
            Try(0);
        else if (isStretched)
            manager_Mod!.GetPhotoFromPathStreched(file, 512, 220, picture => Answer(picture, 0));
        else
            manager_Mod!.GetPhotoFromPath(file, picture => Answer(picture, 0));

        void Try(int key) => AssetsLoader.LoadOneAssetFromKey<Picture>(keys[key], picture => Answer(picture, key + 1));

        void Answer(Picture? picture, int next)
        {
            if (picture is null && next < keys.Length)
            {
                Try(next);
                return;
            }
            if (uiImage.Exists())
            {
                var shown = dictionaryTicks.GetOrCreateValue(uiImage);
                if (shown.Value > request)
                    return;
                shown.Value = request;
                uiImage.Enabled = true;
                uiImage.Picture = picture;
            }
            OnLoaded?.Invoke(picture);
        }
    }
}
