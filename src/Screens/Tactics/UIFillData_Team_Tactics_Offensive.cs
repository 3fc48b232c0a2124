namespace Benchside.Screens;

/// <summary>The attack: how fast, how much inside, and for whom.</summary>
public sealed class UIFillData_Team_Tactics_Offensive : TacticsBinder
{
    public required IReadOnlyDictionary<N_TACTICS_OFFENSIVE, Toggle> Toggles_Pace { get; init; }

    public required Slider Slider_InnerGame { get; init; }

    public required Text Text_InnerGame_Interior { get; init; }

    public required Text Text_InnerGame_Exterior { get; init; }

    /// <summary>The player for whom the others work.</summary>
    public required Component Transform_Bplayer_For { get; init; }

    public required Component Panel_Nobody { get; init; }

    public required Button Button_Playfor { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggles_Pace.Hear(pace => manager_Tactics.UpdateN_tactics_offensive(Tactic, (short)pace));
        Slider_InnerGame.Changed += value =>
        {
            manager_Tactics.UpdateInnerGame(Tactic, (int)value);
            ShowInnerGame();
        };
        Button_Playfor.Clicked += OpenPopupPlayfor;
    }

    protected override void Show()
    {
        Toggles_Pace.Mark((N_TACTICS_OFFENSIVE)Tactic.n_tactics_offensive);
        Slider_InnerGame.SetQuietly(Tactic.innerGame);
        ShowInnerGame();
        ShowPlayFor();
    }

    private void ShowInnerGame()
    {
        Text_InnerGame_Interior.Value = $"{Tactic.innerGame}%";
        Text_InnerGame_Exterior.Value = $"{100 - Tactic.innerGame}%";
    }

    /// <summary>Whoever left the club is forgotten.</summary>
    private void ShowPlayFor()
    {
        var player = Tactic.id_bplayer_play_for > 0 ? DAO_Bplayer.GetBplayer(Tactic.id_bplayer_play_for) : null;
        if (player is not null && player.Data?.id_team != Tactic.id_team)
        {
            manager_Tactics.UpdateId_bplayer_play_for(Tactic, 0);
            player = null;
        }
        Transform_Bplayer_For.Object.Active = player is not null;
        Panel_Nobody.Object.Active = player is null;
        Transform_Bplayer_For.Fill(player);
    }

    private void OpenPopupPlayfor() => module_Popups.ShowPopup_SelectGeneric(LocaleManager.getLiteral("_ui_tactics_play_for"),
        [
            new(0, LocaleManager.getLiteral("_ui_tactics_nobody")),
            .. DAO_Bplayer.GetPlayersFromTeamOrderedByAverageType(Tactic.id_team, BplayerAverageType.withoutCurrentState, false, false)
                .Select(rated => new PopupData_SelectGeneric.Element(rated.bPlayer.id, DAO_Bplayer.GetPlayerFullName(rated.bPlayer))),
        ],
        chosen =>
        {
            manager_Tactics.UpdateId_bplayer_play_for(Tactic, chosen.value);
            ShowPlayFor();
        }, Math.Max(0, Tactic.id_bplayer_play_for));
}
