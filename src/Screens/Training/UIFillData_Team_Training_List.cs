namespace Benchside.Screens;

/// <summary>The squad, and who of it has work of his own. The player who is chosen shows beside it.</summary>
public sealed class UIFillData_Team_Training_List : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Training manager_Training = null!;

    private CTEAM? team;
    private CBplayer? shown;

    public required bool Is_junior { get; init; }

    public required UIPart_Bplayer_List bplayer_List { get; init; }

    public required Text Text_IndividualCounter { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_UI_IndividualTrainingsUpdated>(OnCountIndividualTrainingsChanged);
        EventManager.AddListener<GameEvent_UI_ShowPlayerTraining>(OnShown);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_UI_IndividualTrainingsUpdated>(OnCountIndividualTrainingsChanged);
        EventManager.RemoveListener<GameEvent_UI_ShowPlayerTraining>(OnShown);
    }

    public void FillData(CTEAM? newTeam)
    {
        team = newTeam;
        if (team is null)
            return;
        shown = null;
        bplayer_List.Setup(DAO_Bplayer.GetPlayersFromTeam(team.id, Is_junior), OnRowSelected, () =>
        {
            // On phones whoever is chosen leads to another section.
            if (Loader.GetPlatformMode() == PLATFORM_MODE.PC)
                OnRowSelected(bplayer_List.GetOrderedPlayers().FirstOrDefault());
        });
        ShowCounter();
    }

    private static void OnRowSelected(CBplayer? player) => EventManager.TriggerEvent(new GameEvent_UI_ShowPlayerTraining(player, false));

    /// <summary>A switch in a row shows its player too, without a click on the row.</summary>
    private void OnShown(GameEvent_UI_ShowPlayerTraining e)
    {
        if (shown == e.bplayer)
            return;
        shown = e.bplayer;
        bplayer_List.Select(shown);
    }

    private void OnCountIndividualTrainingsChanged(GameEvent_UI_IndividualTrainingsUpdated e) => ShowCounter();

    private void ShowCounter()
    {
        if (team is null)
            return;
        var (used, capacity) = manager_Training.GetIndividualCounter(team.id, Is_junior);
        int free = Math.Max(0, capacity - used);
        Text_IndividualCounter.Value = $"{LocaleManager.getLiteral("_ui_NCAA_scholarships_availables")} {LocaleManager.formatNumber(free)}";
        Text_IndividualCounter.Colour = free > 0 ? "fair" : "muted";
    }
}

/// <summary>A column of the squad: whether a player works alone, and on what.</summary>
public sealed class UITraining_Bplayer_List_Row : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Manager_Training manager_Training = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CBplayer? bplayer;

    public required Toggle Toggle_Individual { get; init; }

    public required Text Text_Training { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_Individual.Changed += OnToggleIndividualChanged;
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Bplayer_IndividualTraining_Selected>(OnPlayerTrainingUpdate);
        RefreshUI();
    }

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Bplayer_IndividualTraining_Selected>(OnPlayerTrainingUpdate);

    public void FillData(CBplayer? player)
    {
        bplayer = player;
        RefreshUI();
    }

    private void OnPlayerTrainingUpdate(GameEvent_Bplayer_IndividualTraining_Selected e) => RefreshUI();

    private void RefreshUI()
    {
        var own = bplayer is null ? null : DAO_Training_individual.GetIndividualTrainingFromPlayer(bplayer.id);
        Toggle_Individual.SetQuietly(own is not null);
        Text_Training.Value = own is null ? "-" : DAO_Bplayer.GetParameterName((BplayerParamType)own.bplayerParamType);
    }

    private void OnToggleIndividualChanged(bool isOn)
    {
        if (bplayer is null)
            return;
        bool isRefused = isOn && !manager_Training.CheckIndividualTraining(bplayer);
        if (isRefused)
            module_Popups.ShowPopup_Alert(LocaleManager.getLiteral("ui_training_individual_limit_message"));
        else if (!isOn)
            manager_Training.DeleteIndividualTraining(bplayer.id);
        RefreshUI();
        EventManager.TriggerEvent(new GameEvent_UI_ShowPlayerTraining(bplayer, isRefused));
    }
}
