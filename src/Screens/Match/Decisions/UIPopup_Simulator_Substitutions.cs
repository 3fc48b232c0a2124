namespace Benchside.Screens;

/// <summary>
/// Who comes in for whom. One click on a player on court and one on the bench orders a substitution for the next stop of
/// play; two on court change places at once.
/// </summary>
public sealed class UIPopup_Simulator_Substitutions : UIPopup_Simulator_Base
{
    private const int Starters = 5;

    private UIPopup_Simulator_Substitutions_Slot? selected;
    private clsEquipo sim_team = null!;
    private clsJugador? must_change;

    private PopupData_SimulatorSubstitutions? Data => popupBaseData as PopupData_SimulatorSubstitutions;

    /// <summary>The five places on court, then the bench.</summary>
    public required IReadOnlyList<UIPopup_Simulator_Substitutions_Slot> Slots { get; init; }

    /// <summary>One for each pair that waits.</summary>
    public required IReadOnlyList<Colour> blocked_Colors { get; init; }

    public required Button Button_ApplyChange { get; init; }

    public required Button Button_ClearAllChanges { get; init; }

    protected override void OnInit()
    {
        Button_ApplyChange.Clicked += Close;
        Button_ClearAllChanges.Clicked += OnButton_ClearAllChanges;
        foreach (var slot in Slots)
            slot.Button_SelectSlot.Clicked += () => OnSlotClicked(slot);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        sim_team = SIMULATOR_LINKER.GetMyEquipo();
        must_change = Data is { id_player_must_change: > 0 and var id } ? sim_team.GetJugador(id) : null;
        RefreshList();
    }

    /// <summary>What counts is whether somebody waits to come in for him when the popup closes.</summary>
    protected override void OnClose()
    {
        base.OnClose();
        Data?.OnClose?.Invoke(must_change is null || SIMULATOR_LINKER.GetPendingPlayersToChange(sim_team).Contains(must_change));
    }

    public void RefreshList()
    {
        Select(null);
        var five = SIMULATOR_LINKER.GetQuintetoTeam(sim_team).jugadores;
        var bench = sim_team.GetJugadores_List().Where(player => Array.IndexOf(five, player) < 0).OrderBy(player => player.nPosicion).ToList();
        var pending = SIMULATOR_LINKER.GetPendingPlayersToChange(sim_team);
        int most = SIMULATOR_LINKER.GetNumFaultsToFouledOut();
        for (int i = 0; i < Slots.Count; i++)
        {
            var player = i < Starters ? five[i + 1] : bench.ElementAtOrDefault(i - Starters);
            int pair = player is null ? -1 : pending.IndexOf(player) / 2;
            bool waits = player is not null && pending.Contains(player);
            Slots[i].SetUp(player, i + 1, waits ? blocked_Colors[pair % blocked_Colors.Count] : default(Colour?),
                isSentOff: player?.GetEstadistica().GetPersonales() >= most);
            if (player is not null && player == must_change && !waits)
                Select(Slots[i]);
        }
        Button_ClearAllChanges.Object.Visible = pending.Count > 0;
    }

    private void Select(UIPopup_Simulator_Substitutions_Slot? slot)
    {
        selected?.SetSelected(false);
        selected = slot;
        selected?.SetSelected(true);
    }

    public void OnSlotClicked(UIPopup_Simulator_Substitutions_Slot slot)
    {
        if (slot.player is not { } player || slot.Blocked || (must_change is not null && (IsOnCourt(player) || selected is null)))
            return;
        if (selected is null || selected == slot)
        {
            Select(selected is null ? slot : null);
            return;
        }
        var first = selected.player!;
        if (!IsOnCourt(first) && !IsOnCourt(player))
        {
            // Another one of the bench after all.
            Select(slot);
            return;
        }
        ApplyChange(first, player);
    }

    private bool IsOnCourt(clsJugador player) => sim_team.nEquipoPartido.EstaJugador(player) != CEnums.enPosicion.enPosFallo;

    private void ApplyChange(clsJugador first, clsJugador second)
    {
        var five = sim_team.nEquipoPartido;
        if (IsOnCourt(first) && IsOnCourt(second))
            five.nQuinteto.SwitchJugadoresEnCampo(five.EstaJugador(first), five.EstaJugador(second));
        else if (IsOnCourt(first))
            managerMatch.PushPendingPlayerChange(sim_team, five.EstaJugador(first), second.lID);
        else
            managerMatch.PushPendingPlayerChange(sim_team, five.EstaJugador(second), first.lID);
        RefreshList();
    }

    private void OnButton_ClearAllChanges()
    {
        managerMatch.ClearAllTeamChanges();
        RefreshList();
    }
}

/// <summary>A place on court or on the bench, and who has it.</summary>
public sealed class UIPopup_Simulator_Substitutions_Slot : VarnoBehaviour
{
    public required Button Button_SelectSlot { get; init; }

    public required Panel Image_Selected { get; init; }

    /// <summary>The place on court, coloured by how well he fills it; on the bench his own position.</summary>
    public required UIPart_Bplayer_Position_Box Box_position { get; init; }

    public required bool IsOnCourt { get; init; }

    public required UIPart_Simulator_Jugador_Info Info { get; init; }

    public clsJugador? player { get; private set; }

    /// <summary>He waits for his substitution already, or may not play any more.</summary>
    public bool Blocked { get; private set; }

    /// <param name="pair">Colour of the substitution for which he waits; null for none.</param>
    public void SetUp(clsJugador? newPlayer, int lineupNumber, Colour? pair, bool isSentOff)
    {
        player = newPlayer;
        Object.Active = player is not null;
        if (player is null)
            return;
        Blocked = isSentOff || pair is not null;
        Info.Setup(player);
        var place = (N_BPLAYER_POSITION)(IsOnCourt ? lineupNumber : (int)player.nPosicion);
        Box_position.Setup(place, DAO_Bplayer.GetAverageMultiplierByPosition(DAO_Bplayer.GetBplayer(player.lID), place));
        Image_Selected.Edge = pair;
        Image_Selected.Fill = pair?.WithAlpha(0.18f);
        Object.Opacity = isSentOff ? 0.4f : 1;
    }

    public void SetSelected(bool isSelected) => Image_Selected.IsOn = isSelected;
}
