using static Benchside.Simulator.CEnums;

namespace Benchside.Screens;

/// <summary>A moment that may decide the match: what shall the team do, and who or how?</summary>
public sealed class UIPopup_Simulator_KeySituation : UIPopup_Simulator_Base
{
    private THighlightRule rule = null!;
    private clsEquipo sim_team = null!;
    private THighlightRule.THighlightOption? selectedReaction;

    public required UIPart_Simulator_Partido_Info Scoreboard { get; init; }

    public required Text Text_Title { get; init; }

    public required Text Text_Message { get; init; }

    public required IReadOnlyList<UIPopup_Simulator_KeySituation_Reaction> ReactionBoxes { get; init; }

    public required IReadOnlyList<UIPopup_Simulator_KeySituation_Bplayer> BplayerBoxes { get; init; }

    public required IReadOnlyList<UIPopup_Simulator_KeySituation_Tactic> TacticBoxes { get; init; }

    /// <summary>The player whose fouls are the question; hidden in all other moments.</summary>
    public required UIPart_Simulator_Jugador_Info Troubled { get; init; }

    /// <summary>The answers, and beside them what each of them still asks for.</summary>
    public required Component Panel_Choices { get; init; }

    /// <summary>What a number of answers and of players needs: the popup keeps its height whatever is chosen.</summary>
    public required Func<int, int, float> HeightOf { get; init; }

    public required Button Button_ApplyChange { get; init; }

    protected override void OnInit()
    {
        Button_ApplyChange.Clicked += OnButton_ApplyChange;
        foreach (var box in ReactionBoxes)
            box.Chosen += OnReactionSelected;
        foreach (var box in BplayerBoxes)
            box.Chosen += player => Pick(player?.lID);
        foreach (var box in TacticBoxes)
            box.Chosen += tactic => Pick(tactic?.Number);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        if (popupBaseData is not PopupData_SimulatorKeySituation data)
        {
            Close();
            return;
        }
        (rule, sim_team) = (data.rule, SIMULATOR_LINKER.GetMyEquipo());
        Scoreboard.SetUp(SIMULATOR_LINKER.GetMatch());
        Scoreboard.UpdateAllData_Live();
        (Text_Title.Value, Text_Message.Value) = (KeySituationText.Title(rule), KeySituationText.Question(rule));
        bool isAboutFouls = rule.options.Exists(IsSubstitution) && SIMULATOR_LINKER.GetPlayerInFoulTrouble() is not null;
        Troubled.Object.Active = isAboutFouls;
        if (isAboutFouls)
            Troubled.Setup(SIMULATOR_LINKER.GetPlayerInFoulTrouble());
        var options = rule.options.FindAll(SIMULATOR.PLAY_MATCH.IsPossible);
        Panel_Choices.Object.Height = HeightOf(options.Count,
            options.Exists(IsSubstitution) ? Bench().Count : options.Exists(option => option.hasToSelect_Bplayer) ? 5 : 0);
        foreach (var (i, box) in ReactionBoxes.Index())
            box.SetUp(options.ElementAtOrDefault(i));
        OnReactionSelected(null);
        Allow(options.Count == 0);
    }

    private void OnReactionSelected(THighlightRule.THighlightOption? reaction)
    {
        selectedReaction = reaction;
        bool isSubstitution = Has(ETypeTacticChange.SUBSTITUTUION);
        ShowPlayers(isSubstitution ? Bench()
            : reaction is { hasToSelect_Bplayer: true } ? [.. SIMULATOR_LINKER.GetQuintetoTeam(sim_team).jugadores.OfType<clsJugador>()] : [],
            isSubstitution || Has(ETypeTacticChange.DEFENSIVE_FAULT));
        var tactics = reaction switch
        {
            { hasToSelect_DefensivePressure: true } => DefensiveChoice.Pressures,
            { hasToSelect_DefensiveZone: true } => DefensiveChoice.Zones,
            _ => [],
        };
        foreach (var (i, box) in TacticBoxes.Index())
            box.SetUp(tactics.ElementAtOrDefault(i));
        reaction?.selectedChangeToApply = -1;
        Allow(reaction is { hasToSelect_Bplayer: false, hasToSelect_DefensivePressure: false, hasToSelect_DefensiveZone: false });
    }

    private bool Has(ETypeTacticChange type) => selectedReaction?.changes.Exists(change => change.type == type) is true;

    private static bool IsSubstitution(THighlightRule.THighlightOption option) =>
        option.changes.Exists(change => change.type == ETypeTacticChange.SUBSTITUTUION);

    private void ShowPlayers(IReadOnlyList<clsJugador> players, bool showFaults)
    {
        foreach (var (i, box) in BplayerBoxes.Index())
        {
            box.ShowsFaults = showFaults;
            box.SetUp(players.ElementAtOrDefault(i));
        }
    }

    /// <summary>Who could come in for the player with the fouls: the nearest position first, there the weakest.</summary>
    private List<clsJugador> Bench()
    {
        var troubled = SIMULATOR_LINKER.GetPlayerInFoulTrouble();
        return
        [
            .. sim_team.GetJugadores_List()
                .Where(player => sim_team.nEquipoPartido.EstaJugador(player) == enPosicion.enPosFallo
                    && player.GetEstadistica().GetPersonales() < SIMULATOR_LINKER.GetNumFaultsToFouledOut())
                .OrderBy(player => Math.Abs((int)player.nPosicion - (int)(troubled?.nPosicion ?? player.nPosicion)))
                .ThenBy(player => player.GetMedia()),
        ];
    }

    private void Pick(long? choice)
    {
        selectedReaction?.selectedChangeToApply = choice ?? -1;
        Allow(choice is not null);
    }

    /// <summary>Each answer asks anew for whom or how: until that is chosen, the button says so.</summary>
    private void Allow(bool isComplete)
    {
        Button_ApplyChange.IsInteractable = isComplete;
        Button_ApplyChange.Explain(isComplete || selectedReaction is null ? "" : LocaleManager.getLiteral("_ui_simulator_key_choose"));
    }

    private void OnButton_ApplyChange()
    {
        managerMatch.HighlightSituation_Resolve(rule, selectedReaction);
        Close();
    }
}
