namespace Benchside.Screens;

/// <summary>
/// Follows the links in all texts of a scene: to the page of a club, player, competition, match or of the manager, to
/// somebody of the social network, or to an address in the browser.
/// </summary>
public sealed class UIPart_OpenHyperLinks : VarnoBehaviour, ILinkHandler
{
    [GetDependency] private readonly Manager_SceneLoader sceneLoader = null!;
    [GetDependency] private readonly Module_Audio? module_Audio = null;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private bool HasPages => sceneLoader.GetCurrentSceneType() == SCENE_TYPE.Scene_Game;

    bool ILinkHandler.Follows(string link) =>
        HasPages || link.Split('#')[0] is not (LinkTargets.Club or LinkTargets.Player or LinkTargets.Competition or LinkTargets.Match or LinkTargets.Manager);

    void ILinkHandler.OnLink(string link) => SolveHyperLink(link);

    /// <param name="linkId">The kind, "#" and the id of the record; or an address.</param>
    public void SolveHyperLink(string linkId)
    {
        string[] parts = linkId.Split('#');
        long id = parts.Length > 1 && long.TryParse(parts[1], out long number) ? number : 0;
        switch (parts[0])
        {
            case LinkTargets.Club:
                Show(UI_TYPE.Team_Information, DAO_TEAM.GetTeam(id) is { } team ? new UIData_TEAM { team = team } : null);
                break;
            case LinkTargets.Player:
                Show(UI_TYPE.Bplayer, DAO_Bplayer.GetBplayer(id) is { } bplayer ? new UIData_Bplayer { bplayer = bplayer } : null);
                break;
            case LinkTargets.Competition:
                Show(UI_TYPE.Competition_Leaderboard,
                    DAO_COMPETITION.GetCompetition(id) is { } competition ? new UIData_COMPETITION { competition = competition } : null);
                break;
            case LinkTargets.Match:
                Show(UI_TYPE.StatsMatch,
                    DAO_Match.GetMatch(id) is { } match ? new UIData_Match { match = match, junior = parts.Contains(DAO_Stats_match.JuniorLink) } : null);
                break;
            case LinkTargets.Manager:
                Show(UI_TYPE.Manager_Profile, new UIData());
                break;
            case nameof(UI_POPUP.InfluencerInfo):
                if (DAO_SOCIAL_SPECIAL_SENDER.GetSOCIAL_SPECIAL_SENDER(id) is { } sender)
                    module_Popups.ShowPopup_SpecialSender(sender);
                break;
            default:
                // Only addresses of the web: texts may come from strangers' mods.
                Device.OpenAddress(linkId);
                break;
        }
    }

    /// <summary>
    /// Nothing happens for a record that is gone, nor outside the game's own scene: a match, the editor or a museum has no
    /// way back from such a page.
    /// </summary>
    private void Show(UI_TYPE uiType, UIData? data)
    {
        if (data is null || !HasPages)
            return;
        if (module_Audio.Exists())
            module_Audio.Sound2D_Play(AudioType.Click_Link);
        EventManager.TriggerEvent(new GameEvent_ShowUI(uiType, data));
    }
}
