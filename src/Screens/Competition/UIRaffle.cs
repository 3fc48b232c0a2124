using System.Collections;

namespace Benchside.Screens;

/// <summary>A draw. It was made when the phase began: this is the show.</summary>
public sealed class UIRaffle : UIScreen_Base, ILeadsOn
{
    protected override void OnInit() { }

    protected override void OnOpen()
    {
        var drawn = GetScreenData<UIData_COMPETITION>();
        var phase = drawn.competitionPhase
            ?? (drawn.competition is { } competition ? DAO_Competition_phase.GetActivePhaseFromCompetition(competition.id) : null);
        this.AutoFill(drawn.competition, phase, 1);
    }

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>The places of the phase; those that are drawn fill one after another.</summary>
public sealed class UIRaffle_Panel_General : VarnoBehaviour, IFIllData_COMPETITION
{
    [GetDependency] private readonly Module_Audio module_Audio = null!;

    private CCOMPETITION? competition;
    private CCompetition_phase? phase;
    private List<UIRaffle_Team_Box> boxes = [];

    /// <summary>Built anew for every draw.</summary>
    public required Panel Places { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_UIRaffle_ForceEnd>(OnForceEnd);
        EventManager.AddListener<GameEvent_UIRaffle_Continue>(OnContinue);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_UIRaffle_ForceEnd>(OnForceEnd);
        EventManager.RemoveListener<GameEvent_UIRaffle_Continue>(OnContinue);
    }

    /// <param name="group">The colleges draw region by region; elsewhere all groups are shown.</param>
    public void FillData(CCOMPETITION? newCompetition, CCompetition_phase? newPhase, int group)
    {
        StopRoutines();
        (competition, phase) = (newCompetition, newPhase);
        Places.Object.DestroyChildren();
        boxes = [];
        var rows = phase is null ? [] : DAO_Competition_phase_team.GetTeamsPhaseFromCompetitionPhase(phase.id, false);
        if (competition is not null && DAO_COMPETITION.IsNCAA(competition.id))
            rows.RemoveAll(row => row.group != group);
        if (competition is null || phase is null || rows.Count == 0)
        {
            EventManager.TriggerEvent(new GameEvent_UIRaffle_End());
            return;
        }
        Places.Object.Add(RaffleTemplates.Places(phase, rows).Object);
        boxes = Places.Object.All<UIRaffle_Team_Box>();
        var drawn = DrawnOf(competition, phase, rows);
        foreach (var box in boxes)
            if (!drawn.Contains(box.Row))
                box.SetMyInfo();
            else
                box.FillEmpty();
        // Slot by slot across the groups.
        StartRoutine(StartRaffleShowAsync([.. boxes.Where(box => drawn.Contains(box.Row)).OrderBy(box => box.Row.num_team).ThenBy(box => box.Row.group)]));
    }

    /// <summary>Those who get their place by chance: in a cup the lower half, in other draws everybody.</summary>
    public static HashSet<CCompetition_phase_team> DrawnOf(CCOMPETITION competition, CCompetition_phase phase, List<CCompetition_phase_team> rows)
    {
        bool isDraw = competition.Type is N_COMPETITION_TYPE.Cup or N_COMPETITION_TYPE.SuperCup || DAO_COMPETITION.IsNCAA(competition.id)
            || (competition.Type is N_COMPETITION_TYPE.ContinentalSecondary or N_COMPETITION_TYPE.ContinentalThird && phase.num_groups == 2);
        if (!isDraw)
            return [];
        return phase.Type == N_COMPETITION_PHASE_TYPE.PlayOff ? [.. rows.Where(row => row.num_team > rows.Count / 2)] : [.. rows];
    }

    private IEnumerator StartRaffleShowAsync(List<UIRaffle_Team_Box> drawn)
    {
        yield return null;
        var pot = drawn.Select(box => DAO_TEAM.GetTeam(box.Row.id_team)).ToList();
        foreach (var box in drawn)
        {
            yield return box.StartRaffleAsync(pot, () => module_Audio.Sound2D_Play(AudioType.SFX_Raffle_Tick));
            pot.Remove(DAO_TEAM.GetTeam(box.Row.id_team));
        }
        EventManager.TriggerEvent(new GameEvent_UIRaffle_End());
    }

    private void OnForceEnd(GameEvent_UIRaffle_ForceEnd e)
    {
        StopRoutines();
        foreach (var box in boxes)
            box.SetMyInfo();
    }

    private void OnContinue(GameEvent_UIRaffle_Continue e) => FillData(competition, phase, e.group);
}

/// <summary>A place of the draw. Its emblem spins through the clubs that are left before it stops.</summary>
public sealed class UIRaffle_Team_Box : VarnoBehaviour
{
    private const int Ticks = 20, SlowFrom = 15;
    private const double Fast = 0.1, Slow = 0.5;

    [GetDependency] private readonly Manager_Images manager_Images = null!;

    public required CCompetition_phase_team Row { get; init; }

    public required Image Image_TeamLogo { get; init; }

    public required Text Text_TeamName { get; init; }

    public void SetMyInfo()
    {
        var team = DAO_TEAM.GetTeam(Row.id_team);
        manager_Images.SetTeamLogo(Image_TeamLogo, team);
        Text_TeamName.Value = DAO_TEAM.GetTeamName(team);
        if (DAO_TEAM.IsMyTeam(team))
            Object.Get<Panel>()!.IsOn = true;
    }

    public void FillEmpty()
    {
        manager_Images.SetTeamLogo(Image_TeamLogo, null);
        Text_TeamName.Value = "";
    }

    /// <param name="pot">Who is left, the own club included. The last one needs no draw.</param>
    public IEnumerator StartRaffleAsync(List<CTEAM?> pot, Action onTick)
    {
        int next = pot.IndexOf(DAO_TEAM.GetTeam(Row.id_team)) + 1;
        for (int tick = 0; tick < Ticks && pot.Count > 1; tick++)
        {
            manager_Images.SetTeamLogo(Image_TeamLogo, pot[next++ % pot.Count]);
            onTick();
            yield return Wait.RealSeconds(tick < SlowFrom ? Fast : Fast + (Slow - Fast) * (tick - SlowFrom) / (Ticks - SlowFrom));
        }
        SetMyInfo();
    }
}

/// <summary>What is drawn, and the way on once it is over.</summary>
public sealed class UIRaffle_ActionButtons : VarnoBehaviour, IFIllData_COMPETITION
{
    private CCOMPETITION? competition;
    private CCompetition_phase? phase;
    private int group;

    public required Text Text_RaffleTitle { get; init; }

    public required Text Text_Phase { get; init; }

    public required Button Button_ForceEnd { get; init; }

    public required Button Button_Continue { get; init; }

    private bool HasRegions => competition is not null && DAO_COMPETITION.IsNCAA(competition.id);

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_ForceEnd.Clicked += () =>
        {
            EventManager.TriggerEvent(new GameEvent_UIRaffle_ForceEnd());
            EventManager.TriggerEvent(new GameEvent_UIRaffle_End());
        };
        Button_Continue.Clicked += OnButton_Continue;
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_UIRaffle_End>(OnEnd);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_UIRaffle_End>(OnEnd);

    public void FillData(CCOMPETITION? newCompetition, CCompetition_phase? newPhase, int newGroup)
    {
        (competition, phase, group) = (newCompetition, newPhase, newGroup);
        Show(isOver: false);
        string name = competition is null ? "" : DAO_COMPETITION.GetCompetitionName(competition);
        Text_RaffleTitle.Value = HasRegions ? $"{name}  ·  {LocaleManager.getLiteral("_ui_NCAA_Selection_Sunday")}" : name;
        Text_Phase.Value = HasRegions ? DAO_NCAA_CONFERENCE.GetRegionName((N_NCAA_REGION)group) : phase is null ? ""
            : DAO_Competition_phase.GetPhaseTitle(phase);
    }

    private void OnEnd(GameEvent_UIRaffle_End e) => Show(isOver: true);

    private void Show(bool isOver)
    {
        Button_Continue.IsInteractable = isOver;
        Button_ForceEnd.Object.Active = !isOver;
    }

    private void OnButton_Continue()
    {
        if (!HasRegions || group >= (int)Enum.GetValues<N_NCAA_REGION>().Max())
        {
            EventManager.TriggerEvent(new GameEvent_UI_ShowPendingInfo());
            return;
        }
        FillData(competition, phase, group + 1);
        EventManager.TriggerEvent(new GameEvent_UIRaffle_Continue(group));
    }
}
