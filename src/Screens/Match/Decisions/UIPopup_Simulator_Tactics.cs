using static Benchside.Simulator.CEnums;

namespace Benchside.Screens;

/// <summary>The tactics of the running match. They hold from the next attack on, and for this match only.</summary>
public sealed class UIPopup_Simulator_Tactics : UIPopup_Simulator_Base
{
    public required Button Button_Confirmation { get; init; }

    public required UIPart_Popup_Simulator_Tactics_Offensive Part_Tactics_Offensive { get; init; }

    public required UIPart_Popup_Simulator_Tactics_Defensive Part_Tactics_Defensive { get; init; }

    public required UIPart_Popup_Simulator_Tactics_Defensive_Defense_To Part_Tactics_Defensive_Defense_To { get; init; }

    /// <summary>Where the parts don't fit side by side.</summary>
    public UIPart_TopNav_Popup? Part_Tabs { get; init; }

    protected override void OnInit() => Button_Confirmation.Clicked += OnButton_Confirmation;

    /// <summary>What was chosen before and not confirmed is forgotten.</summary>
    protected override void OnOpen()
    {
        base.OnOpen();
        Part_Tabs?.SetUp();
        this.AutoFill(DAO_TEAM.GetMyTeam());
        SetupParts();
        EventManager.AddListener<GameEvent_UI_TacticLoaded>(LoadTactics);
    }

    private void SetupParts()
    {
        Part_Tactics_Offensive.Setup();
        Part_Tactics_Defensive.Setup();
        Part_Tactics_Defensive_Defense_To.Setup();
    }

    /// <summary>A kept tactic counts at once, as on the club's own page.</summary>
    private void LoadTactics(GameEvent_UI_TacticLoaded e)
    {
        var team = SIMULATOR_LINKER.GetMyEquipo();
        bool isLocal = team == SIMULATOR_LINKER.GetTeamLocal();
        SIMULATOR.PLAY_MATCH.UpdateTacticsInputMatch(team.lID, isLocal);
        SIMULATOR.PLAY_MATCH.UpdateTacticsTeam(isLocal);
        SetupParts();
    }

    protected override void OnClose()
    {
        base.OnClose();
        EventManager.RemoveListener<GameEvent_UI_TacticLoaded>(LoadTactics);
        (popupBaseData as PopupData_SimulatorTactics)?.OnSimulatorTactics?.Invoke(true);
    }

    private void OnButton_Confirmation()
    {
        Part_Tactics_Offensive.Apply();
        Part_Tactics_Defensive.Apply();
        Part_Tactics_Defensive_Defense_To.Apply();
        Close();
    }
}

/// <summary>Pace, inside or outside game, and for whom the team plays.</summary>
public sealed class UIPart_Popup_Simulator_Tactics_Offensive : VarnoBehaviour
{
    private List<clsJugador> players = [];

    public required IReadOnlyDictionary<enTacticaOfensiva, Toggle> Toggles { get; init; }

    public required Slider Slider_InnerGame { get; init; }

    public required Text Text_InnerGame_Interior { get; init; }

    public required Text Text_InnerGame_Exterior { get; init; }

    /// <summary>Nobody comes first.</summary>
    public required DropDown DropDown_Playfor { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Slider_InnerGame.Changed += _ => ShowInnerGame();
    }

    public void Setup()
    {
        foreach (var (tactic, toggle) in Toggles)
            toggle.SetQuietly(tactic == SIMULATOR_LINKER.GetTeamCurrentTactic_TacticaOfensiva());
        Slider_InnerGame.SetQuietly(SIMULATOR_LINKER.GetTeamCurrentTactic_JuegoInterior());
        ShowInnerGame();
        players = [.. SIMULATOR_LINKER.GetMyEquipo().GetJugadores_List().OrderBy(player => player.iInitialLineupPosition)];
        DropDown_Playfor.Options = [LocaleManager.getLiteral("_ui_simulator_nobody"), .. players.Select(player => RichText.Escape(player.wsApodo))];
        DropDown_Playfor.SetQuietly(SIMULATOR_LINKER.GetTeamCurrentTactic_JugarPara() is { } chosen ? players.IndexOf(chosen) + 1 : 0);
    }

    private void ShowInnerGame()
    {
        Text_InnerGame_Interior.Value = $"{(int)Slider_InnerGame.Value}%";
        Text_InnerGame_Exterior.Value = $"{100 - (int)Slider_InnerGame.Value}%";
    }

    public void Apply()
    {
        foreach (var (tactic, toggle) in Toggles)
            if (toggle.Value)
                SIMULATOR_LINKER.ChangeTeamTactic(ETypeTacticChange.OFFENSIVE_TACTIC, (int)tactic);
        SIMULATOR_LINKER.ChangeTeamTactic(ETypeTacticChange.INNER_GAME, (int)Slider_InnerGame.Value);
        SIMULATOR_LINKER.ChangeTeamTactic(ETypeTacticChange.PLAY_FOR, DropDown_Playfor.Index > 0 ? (int)players[DropDown_Playfor.Index - 1].lID : 0);
    }
}

/// <summary>Man to man or zone, how hard, and who marks whom.</summary>
public sealed class UIPart_Popup_Simulator_Tactics_Defensive : VarnoBehaviour
{
    /// <summary>The first of the numbers that stand for zones; those before it are the pressures of man to man.</summary>
    public const int FirstZone = 5;

    /// <summary>The rival's place that each of the own places marks, from 1.</summary>
    private readonly int[] marks = new int[6];

    /// <summary>By the number under which the match knows them.</summary>
    public required IReadOnlyDictionary<int, Toggle> Toggles { get; init; }

    public required IReadOnlyDictionary<enNivelAgresividad, Toggle> Toggles_Aggressiveness { get; init; }

    /// <summary>For each of the own five: who he is, and which of the rival's he marks.</summary>
    public required IReadOnlyList<(Text Own, DropDown Rival)> Matchups { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        for (int i = 0; i < Matchups.Count; i++)
        {
            int own = i + 1;
            Matchups[i].Rival.Changed += index => UpdateMatchup(own, index + 1);
        }
    }

    public void Setup()
    {
        int now = SIMULATOR_LINKER.GetTeamCurrentTactic_TacticaDefensiva() == enTacticaDefensiva.enTDZonal
            ? (int)SIMULATOR_LINKER.GetTeamCurrentTactic_DefensaZonal() + FirstZone
            : (int)SIMULATOR_LINKER.GetTeamCurrentTactic_PresionDefensiva() + 1;
        foreach (var (tactic, toggle) in Toggles)
            toggle.SetQuietly(tactic == now);
        foreach (var (level, toggle) in Toggles_Aggressiveness)
            toggle.SetQuietly(level == SIMULATOR_LINKER.GetTeamCurrentTactic_Agresividad());
        for (int place = 1; place <= 5; place++)
            marks[place] = (int)SIMULATOR_LINKER.GetTeamCurrentTactic_JugadorMarca((enPosicion)place);
        var (own, rivals) = (SIMULATOR_LINKER.GetQuintetoTeam(SIMULATOR_LINKER.GetMyEquipo()), SIMULATOR_LINKER.GetQuintetoTeam(Rival));
        for (int i = 0; i < Matchups.Count; i++)
        {
            Matchups[i].Own.Value = Place(i, own);
            Matchups[i].Rival.Options = [.. Enumerable.Range(0, Matchups.Count).Select(place => Place(place, rivals))];
        }
        ShowMatchups();
    }

    /// <summary>His position, and his name.</summary>
    private static string Place(int place, clsQuinteto five) =>
        $"{DAO_Bplayer.GetPositionAcronym((N_BPLAYER_POSITION)(place + 1))}  {RichText.Escape(five.jugadores[place + 1]?.wsApodo)}";

    internal static clsEquipo Rival =>
        SIMULATOR_LINKER.GetMyEquipo() == SIMULATOR_LINKER.GetTeamLocal() ? SIMULATOR_LINKER.GetTeamVisiting()! : SIMULATOR_LINKER.GetTeamLocal()!;

    private void ShowMatchups()
    {
        for (int i = 0; i < Matchups.Count; i++)
            Matchups[i].Rival.SetQuietly(marks[i + 1] - 1);
    }

    /// <summary>Who marked that rival takes over the one left free.</summary>
    private void UpdateMatchup(int own, int rival)
    {
        int before = Array.IndexOf(marks, rival, 1);
        if (before > 0)
            marks[before] = marks[own];
        marks[own] = rival;
        ShowMatchups();
    }

    public void Apply()
    {
        foreach (var (tactic, toggle) in Toggles)
            if (toggle.Value)
                SIMULATOR_LINKER.ChangeTeamTactic(ETypeTacticChange.DEFENSIVE_TACTIC, tactic);
        foreach (var (level, toggle) in Toggles_Aggressiveness)
            if (toggle.Value)
                SIMULATOR_LINKER.ChangeTeamTactic(ETypeTacticChange.AGGRESSIVENESS, (int)level);
        for (int place = 1; place <= 5; place++)
            SIMULATOR_LINKER.SetTeamCurrentTactic_JugadorMarca((enPosicion)place, (enPosicion)marks[place]);
    }
}

/// <summary>One rival who gets special attention for a part of the match.</summary>
public sealed class UIPart_Popup_Simulator_Tactics_Defensive_Defense_To : VarnoBehaviour
{
    /// <summary>Nobody comes first, then the rival's five places.</summary>
    public required DropDown DropDown_Defense_To { get; init; }

    /// <summary>By per cent of the time.</summary>
    public required IReadOnlyDictionary<int, Toggle> Toggles_Time { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        DropDown_Defense_To.Changed += _ => ShowTime();
    }

    public void Setup()
    {
        var rivals = SIMULATOR_LINKER.GetQuintetoTeam(UIPart_Popup_Simulator_Tactics_Defensive.Rival);
        DropDown_Defense_To.Options =
        [
            LocaleManager.getLiteral("_ui_simulator_nobody"),
            .. rivals.jugadores.Skip(1).Select(player => RichText.Escape(player?.wsApodo)),
        ];
        DropDown_Defense_To.SetQuietly((int)SIMULATOR_LINKER.GetTeamCurrentTactic_QuienDefienden());
        int now = SIMULATOR_LINKER.GetTeamCurrentTactic_PercentageQuienDefienden();
        int nearest = Toggles_Time.Keys.MinBy(percent => Math.Abs(percent - now));
        foreach (var (percent, toggle) in Toggles_Time)
            toggle.SetQuietly(percent == nearest);
        ShowTime();
    }

    private void ShowTime()
    {
        foreach (var toggle in Toggles_Time.Values)
            toggle.IsInteractable = DropDown_Defense_To.Index > 0;
    }

    public void Apply()
    {
        SIMULATOR_LINKER.ChangeTeamTactic(ETypeTacticChange.DEFENSE_TO, Math.Max(0, DropDown_Defense_To.Index));
        if (DropDown_Defense_To.Index > 0)
            SIMULATOR_LINKER.ChangeTeamTactic(ETypeTacticChange.PERCENTAGE_DEFENSE_TO, Toggles_Time.First(time => time.Value.Value).Key);
    }
}
