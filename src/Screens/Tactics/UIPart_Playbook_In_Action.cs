namespace Benchside.Screens;

/// <summary>The chosen play, running on the board. It can be named and taken into the playbook.</summary>
public sealed class UIPart_Playbook_In_Action : VarnoBehaviour, IFIllData_TEAM
{
    private GameEvent_Playbook_Attack_Selected? play;
    private long id_team;

    public required PlayBoard Board { get; init; }

    public required TextField Input_Attack_Name { get; init; }

    public required Text Text_Attack_Type { get; init; }

    /// <summary>Who plays where the play is run for.</summary>
    public required Component Info_Player { get; init; }

    public required Button AddTeamPlaybookButton { get; init; }

    /// <summary>On phones it is a popup.</summary>
    public Button? Button_Close { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        AddTeamPlaybookButton.Clicked += OnButton_AddTeamPlaybook;
        Input_Attack_Name.Submitted += _ => OnButton_AddTeamPlaybook();
        Button_Close?.Clicked += Close;
    }

    public void Open() => Module_Popups.ScreenPopup_Show(Object);

    private void Close()
    {
        if (Button_Close is not null)
            Module_Popups.ScreenPopup_Hide(Object);
    }

    public void FillData(CTEAM? team)
    {
        id_team = team?.id ?? 0;
        Fillempty();
    }

    /// <summary>It waits for a play.</summary>
    private void Fillempty()
    {
        play = null;
        Input_Attack_Name.SetQuietly("");
        Text_Attack_Type.Value = "";
        Info_Player.Object.Visible = AddTeamPlaybookButton.IsInteractable = false;
        Board.Show(null, id_team);
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Playbook_Attack_Selected>(OnPlaySelected);
        EventManager.AddListener<GameEvent_UI_Change_Playbook_Filters>(OnFiltersChanged);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Playbook_Attack_Selected>(OnPlaySelected);
        EventManager.RemoveListener<GameEvent_UI_Change_Playbook_Filters>(OnFiltersChanged);
    }

    private void OnFiltersChanged(GameEvent_UI_Change_Playbook_Filters e) => Fillempty();

    private void OnPlaySelected(GameEvent_Playbook_Attack_Selected e)
    {
        play = e;
        Input_Attack_Name.SetQuietly(RichText.Plain(PlaybookTexts.Name(e.attackName, e.configParameter.attack_id)));
        Text_Attack_Type.Value = PlaybookTexts.Version(e.configParameter.version);
        Info_Player.Fill(DAO_Bplayer.GetBplayerFromLineUpByPos(id_team, e.position));
        Info_Player.Object.Visible = AddTeamPlaybookButton.IsInteractable = true;
        AddTeamPlaybookButton.Label!.Value = LocaleManager.getLiteral(e.idTable == 1 ? "_ui_tactics_playbook_rename" : "_ui_tactics_playbook_add");
        Board.Show(SIMULATOR_LINKER.GetPlaybookCourtPlay(e.configParameter, e.position, e.attackPossession), id_team);
    }

    private void OnButton_AddTeamPlaybook()
    {
        Close();
        if (play is not null)
            EventManager.TriggerEvent(new GameEvent_Playbook_Add_Attack_Selected(play.configParameter, Input_Attack_Name.Value.Trim(), play.position,
                play.attackPossession));
    }
}
