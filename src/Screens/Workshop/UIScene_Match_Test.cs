namespace Benchside.Screens;

/// <summary>The match of the test scene: play, pause and skip, and every line of the commentary by period.</summary>
public sealed class UIScene_Match_Test : VarnoBehaviour
{
    [GetDependency] private readonly Manager_Match managerMatch = null!;

    private readonly Dictionary<int, List<infoRowComment>> dictionaryQuarterComments = [];
    private CMatch? match;
    private clsPartido? partido;
    private bool matcEnded;
    private int localPoints, visitingPoints;

    /// <summary>The animation's clock, in seconds.</summary>
    public required Text Text_MainTitle { get; init; }

    /// <summary>Which play runs.</summary>
    public required Text Text_Jugada { get; init; }

    public required Button Button_Play { get; init; }

    public required Button Button_Skip_Quarter { get; init; }

    public required UIPart_Simulator_Equipo_Quinteto Part_ChapasQuinteto_Local { get; init; }

    public required UIPart_Simulator_Equipo_Quinteto Part_ChapasQuinteto_Visiting { get; init; }

    public SettingsSpeed simulatorSpeed { get; init; } = SettingsSpeed.normal;

    /// <summary>Lines by period, the first one is 1; overtimes belong to the last period.</summary>
    public IReadOnlyDictionary<int, List<infoRowComment>> DictionaryQuarterComments => dictionaryQuarterComments;

    /// <summary>The court that the scene's view shows.</summary>
    public Court3DView Court3DView { get; } = new();

    protected override void OnStarted()
    {
        (match, partido) = (SIMULATOR_LINKER.cMatch, SIMULATOR_LINKER.GetMatch());
        Court3DView.Setup();
        Court3DView.Court.Setup(partido is null ? null : DAO_TEAM.GetTeam(partido.nEquipoLocal.lID), match);
        Button_Play.Clicked += OnButton_Play;
        Button_Skip_Quarter.Clicked += OnButton_Skip_Quarter;
        Part_ChapasQuinteto_Local.SetUp(partido?.nEquipoLocal);
        Part_ChapasQuinteto_Visiting.SetUp(partido?.nEquipoVisitante);
        managerMatch.simulatorSettings.Speed = simulatorSpeed;
        managerMatch.ApplyNewSettings(managerMatch.simulatorSettings);
        OnOpen();
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Match_NewComment>(OnMatchNewComment);
        EventManager.AddListener<GameEvent_Match_MatchEnd>(OnMatchEnded);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Match_NewComment>(OnMatchNewComment);
        EventManager.RemoveListener<GameEvent_Match_MatchEnd>(OnMatchEnded);
    }

    private void OnOpen()
    {
        if (match is null)
            ULog.Error(this, ULogFilter.Game, "SIMULATOR_LINKER.cMatch NULL");
        else
            this.Fill(DAO_COMPETITION.GetCompetition(match.id_competition), null, 0);
        FillDataPartido();
    }

    private void FillDataPartido()
    {
        if (partido is null)
            ULog.Error(this, ULogFilter.Game, "SIMULATOR_LINKER clsPartido NULL");
        else
            Object.All<UIPart_Simulator_Partido_Info>().FirstOrDefault()?.SetUp(partido);
    }

    public string GetMatchResult() => $"{LocaleManager.formatNumber(localPoints)} - {LocaleManager.formatNumber(visitingPoints)}";

    private void OnMatchNewComment(GameEvent_Match_NewComment e)
    {
        var controller = SIMULATOR_LINKER.GetPlayMatchChapas();
        Text_MainTitle.Value = LocaleManager.formatNumber(controller?.tiempoReal ?? 0, 1, LocaleManager.RoundNumberType.floor);
        Text_Jugada.Value = controller?.jugada;
        if (partido is not null && SIMULATOR_LINKER.IsCommentThrowIn(e.comment))
            (localPoints, visitingPoints) = (partido.GetPuntosLocal(), partido.GetPuntosVisitante());
        var infoRow = new infoRowComment(e.comment, GetMatchResult());
        int period = Math.Min(SIMULATOR.quarterLive, SIMULATOR.numQuartersMatch);
        if (!dictionaryQuarterComments.TryGetValue(period, out var lines))
            dictionaryQuarterComments[period] = lines = [];
        lines.Add(infoRow);
        EventManager.TriggerEvent(new GameEvent_Match_InfoRowComment(infoRow));
    }

    private void OnMatchEnded(GameEvent_Match_MatchEnd e)
    {
        matcEnded = true;
        Button_Play.Label!.Value = LocaleManager.getLiteral("_common_continuar").ToUpper(LocaleManager.Culture);
        Button_Skip_Quarter.IsInteractable = false;
    }

    /// <summary>Plays, halts and goes on. After the end it leads nowhere.</summary>
    private void OnButton_Play()
    {
        if (matcEnded)
            Button_Play.IsInteractable = false;
        else if (managerMatch.isPlayingLiveMatch)
            managerMatch.PauseMatch(!managerMatch.IsMatchPaused);
        else
            managerMatch.PlayMatch_Sim();
    }

    private void OnButton_Skip_Quarter() => managerMatch.SkipQuarter();
}

/// <summary>The court in motion, and what both sides have done so far.</summary>
public sealed class UISimulator_Match_Test : VarnoBehaviour, IFrame
{
    [GetDependency] private readonly Manager_Match manager_Match = null!;

    public required UIPart_Simulator_Equipo_Stats equipoLocalStats { get; init; }

    public required UIPart_Simulator_Equipo_Stats equipoVisitanteStats { get; init; }

    public required Image Image_Court { get; init; }

    public required Court3DView Court { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Match_NewComment>(OnMatchNewComment);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Match_NewComment>(OnMatchNewComment);
        EventManager.RemoveListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
    }

    protected override void OnStarted()
    {
        Image_Court.Picture = Court.GetRenderTexture();
        ShowAll();
    }

    public void OnFrame()
    {
        if (Court.HasChanged)
            Image_Court.Object.Redraw();
    }

    private void ShowAll()
    {
        equipoLocalStats.Setup(SIMULATOR_LINKER.GetTeamLocal());
        equipoVisitanteStats.Setup(SIMULATOR_LINKER.GetTeamVisiting());
    }

    private void OnMatchNewComment(GameEvent_Match_NewComment e)
    {
        if (manager_Match.forceQuarterEnd || !SIMULATOR_LINKER.IsCommentStat(e.comment))
            return;
        equipoLocalStats.Refresh(e.comment.statistics);
        equipoVisitanteStats.Refresh(e.comment.statistics);
    }

    private void OnQuarterEnd(GameEvent_Match_QuarterEnd e) => ShowAll();
}

/// <summary>The last lines of the test scene's commentary.</summary>
public sealed class UIPart_Simulator_Overview_Comments_Panel_Test : UIPart_Simulator_Overview_Comments_Panel
{
    public required UIScene_Match_Test Scene { get; init; }

    /// <summary>Between two periods those of the one before.</summary>
    protected override IReadOnlyList<infoRowComment> LastComments()
    {
        var lines = Scene.DictionaryQuarterComments;
        int period = Math.Min(SIMULATOR.quarterLive, SIMULATOR.numQuartersMatch);
        return lines.GetValueOrDefault(period) ?? lines.GetValueOrDefault(period - 1) ?? [];
    }
}
