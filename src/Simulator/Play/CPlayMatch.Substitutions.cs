using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

public sealed partial class CPlayMatch
{
    private readonly List<parJug> m_pendingPlayerChanges = [];

    /// <summary>Nothing of the plans is due before the period's clock has come down to this.</summary>
    private float _nextPlannedChange;

    /// <summary>The substitution that is being told.</summary>
    private clsJugador? m_inPlayer, m_outPlayer;

    /// <summary>A substitution that waits: the first goes out, the second comes in.</summary>
    private readonly record struct parJug(clsJugador j1, clsJugador j2);

    /// <summary>Queues a substitution; it takes the place of others with the same player in the same role.</summary>
    /// <returns>False when it isn't possible.</returns>
    public bool pushPendingPlayerChange(clsEquipo team, enPosicion outPosition, long inPlayerId)
    {
        var five = team.nEquipoPartido.nQuinteto;
        if (team.GetJugadores_List().Count <= 4 || team.GetJugador(inPlayerId) is not { } inPlayer
            || five.jugadores[(int)outPosition] is not { } outPlayer
            || five.EstaJugador(inPlayer) != enPosicion.enPosFallo || IsSentOff(inPlayer))
            return false;
        m_pendingPlayerChanges.RemoveAll(pair => pair.j1 == outPlayer || pair.j2 == inPlayer);
        m_pendingPlayerChanges.Add(new(outPlayer, inPlayer));
        return true;
    }

    /// <summary>Carries out what is queued; only who has free throws to shoot stays until they are over.</summary>
    private void doPendingPlayerChangesResultModeWithAttacks()
    {
        if (m_pendingPlayerChanges.Count == 0)
            return;
        var shooter = m_attackValues.remainingFreeThrows > 0 ? m_attackerTeam.nEquipoPartido.nQuinteto.jugadores[(int)FreeThrowShooter()] : null;
        foreach (var (leaving, entering) in m_pendingPlayerChanges)
            if (leaving != shooter)
                ChangePlayer(leaving, entering);
        m_pendingPlayerChanges.RemoveAll(pair => pair.j1 != shooter);
    }

    private void ChangePlayer(clsJugador leaving, clsJugador entering)
    {
        var team = leaving.nEquipo!;
        // He may have been sent off while he waited.
        if (IsSentOff(entering))
        {
            var place = team.nEquipoPartido.EstaJugador(leaving);
            if (place == enPosicion.enPosFallo || getBestSubstituteForPosition(team, place, out _) is not { } other)
                return;
            entering = other;
        }
        // Who brings him back himself has changed his mind.
        _restsUntil.Remove(entering.lID);
        (m_outPlayer, m_inPlayer) = (leaving, entering);
        if (IndividualAction(team) is { Second: not EIndividualActions.NONE } order && order.First == team.nEquipoPartido.EstaJugador(leaving))
            deleteIndividualAction(team);
        team.CambiarJugador(leaving, entering);
        ShowComment(Rules.PlayerChangeComment, team);
        updateMinutesToPlayer(entering, m_currentQuarterSeconds / 60, true);
        updateMinutesToPlayer(leaving, m_currentQuarterSeconds / 60, false);
    }

    /// <summary>Queues what the plan of this period has due. A side that substitutes by hand lets it pass.</summary>
    private void pushChangesIfNeeded()
    {
        if (m_currentQuarterSeconds >= _nextPlannedChange)
            return;
        _nextPlannedChange = 0;
        float length = QuarterSeconds(m_currentQuarter);
        foreach (bool isLocal in (ReadOnlySpan<bool>)[true, false])
        {
            var team = isLocal ? Home : Away;
            foreach (var change in INPUT_MATCH.getPendingChangesByQuarter(isLocal, m_currentQuarter))
            {
                if (change.changeDone)
                    continue;
                float due = length - change.minutes * 60;
                if (m_currentQuarterSeconds >= due || Rests(change.second))
                {
                    _nextPlannedChange = Math.Max(_nextPlannedChange, due);
                    continue;
                }
                change.changeDone = true;
                if (team.bCambiosAutomaticos)
                    pushPendingPlayerChange(team, change.position, change.second);
            }
        }
    }

    /// <summary>The best of the bench for a place, one point ahead in his own; null without anybody.</summary>
    private clsJugador? getBestSubstituteForPosition(clsEquipo team, enPosicion position, out float bestValue)
    {
        bestValue = 0;
        clsJugador? best = null;
        foreach (var player in team.GetJugadores_List())
        {
            if (team.nEquipoPartido.EstaJugador(player) != enPosicion.enPosFallo || IsSentOff(player))
                continue;
            float value = Rests(player.lID) ? 0 : valueOfPlayerInPositionNow(player, position) + (player.nPosicion == position ? 1 : 0);
            if (value >= bestValue)
                (best, bestValue) = (player, value);
        }
        return best;
    }

    /// <param name="currentQuarterMinutes">Minutes left in the period.</param>
    /// <param name="inn">He comes in: his time begins.</param>
    private static void updateMinutesToPlayer(clsJugador player, float currentQuarterMinutes, bool inn)
    {
        float minutes = MathF.Round(currentQuarterMinutes * 60) / 60;
        if (!inn)
            player.GetEstadistica().SumarMinutos(player.dMinutoDesdeQueJuega - minutes);
        player.dMinutoDesdeQueJuega = minutes;
    }

    private static void updateMinutesToQuinteto(clsEquipo team, float currentQuarterMinutes, bool inn)
    {
        foreach (var player in team.nEquipoPartido.nQuinteto.jugadores)
            if (player is not null)
                updateMinutesToPlayer(player, currentQuarterMinutes, inn);
    }

    /// <summary>Players on court tire, the others recover; in a break all do.</summary>
    private void updatePlayersEnergies(clsEquipo team, float seconds, bool alwaysRaiseEnergy)
    {
        if (seconds <= 0)
            return;
        var five = team.nEquipoPartido.nQuinteto.jugadores;
        Span<float> onCourt = stackalloc float[five.Length];
        for (int place = 1; place < five.Length; place++)
            if (five[place] is { } player)
                onCourt[place] = Math.Max(0, player.dEnergia - player.Tiring * seconds * 100 / 60);
        foreach (var player in team.GetJugadores_List())
            player.dEnergia = Math.Min(99, player.dEnergia + m_correctionFactor * seconds * player.Recovery * 100 / 60);
        if (alwaysRaiseEnergy)
            return;
        for (int place = 1; place < five.Length; place++)
            if (five[place] is { } player)
                player.dEnergia = onCourt[place];
    }

    /// <summary>Form and stamina stay as they are: how fast a player tires and recovers is worked out once a match.</summary>
    private void SetEnergyRates(clsEquipo team)
    {
        foreach (var player in team.GetJugadores_List())
        {
            float form = player.dForma / 100, stamina = m_correctionFactor * (player.dResistencia / 100);
            player.Tiring = 0.04f + 0.06f * (0.6f * (1 - form) + 0.4f * (1 - stamina));
            player.Recovery = 0.05f * (0.6f * form + 0.4f * stamina);
        }
    }

    /// <summary>Whether a side follows its plan, or leaves substitutions to the user. A change drops what the side has queued.</summary>
    public void SwitchCambiosAutomaticos(long id_team, bool enable)
    {
        var team = id_team == Home.lID ? Home : Away;
        if (team.bCambiosAutomaticos == enable)
            return;
        team.bCambiosAutomaticos = enable;
        ClearAllTeamChanges(id_team);
    }

    public void ClearAllTeamChanges(long id_team) => m_pendingPlayerChanges.RemoveAll(pair => pair.j1.nEquipo!.lID == id_team);

    /// <summary>The players of a side's queued substitutions: out, in, out, in.</summary>
    public List<clsJugador> GetPendingPlayersToChange(clsEquipo team) =>
        [.. m_pendingPlayerChanges.Where(pair => pair.j1.nEquipo == team).SelectMany(pair => (clsJugador[])[pair.j1, pair.j2])];
}
