using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

/// <summary>Something in the match that the user must hear of.</summary>
public enum Simulator_Situation { None, PlayerExpulsion, KeySituation }

/// <param name="obj">The <see cref="clsJugador"/> who was sent off, or the <see cref="THighlightRule"/> to offer.</param>
public sealed record GameEvent_Simulator_SpecialSituation(Simulator_Situation situation, object obj) : IGameEvent;

public sealed partial class CPlayMatch
{
    /// <summary>The last player who was given a foul.</summary>
    public clsJugador? lastplayer_makingFault { get; private set; }

    /// <summary>Asked before the fouls are booked.</summary>
    /// <returns>True when they send the player off.</returns>
    private bool playerIsGoingToDoFaults(clsEquipo team, enPosicion place, int faults)
    {
        var player = new InPlace(team, place, m_correctionFactor).Player;
        lastplayer_makingFault = player;
        int total = player.GetEstadistica().GetPersonales() + faults;
        if (m_showComments && team == UserTeam && IsEarlyFor(total) && !_inFoulTrouble.Contains(player))
            _inFoulTrouble.Add(player);
        if (total < INPUT_MATCH.m_numFaultsToFouledOut)
            return false;
        playerExpulsion(team, player, place);
        return true;
    }

    /// <summary>A player's second foul in the first half, his third right after it, and his fourth in the last period.</summary>
    private bool IsEarlyFor(int faults)
    {
        int quarters = INPUT_MATCH.numQuartersMatch;
        return faults switch
        {
            2 => m_currentQuarter <= quarters / 2,
            3 => m_currentQuarter == FirstOfSecondHalf,
            4 => m_currentQuarter >= quarters,
            _ => false,
        };
    }

    /// <summary>Somebody must come in for him; with nobody left the rival wins the match.</summary>
    private void playerExpulsion(clsEquipo team, clsJugador player, enPosicion place)
    {
        if (getBestSubstituteForPosition(team, place, out _) is not { } substitute)
        {
            m_winnerOfAnnulledMatch = getOtherTeam(team);
        }
        else if (team.bCambiosAutomaticos)
        {
            pushPendingPlayerChange(team, place, substitute.lID);
        }
        else if (!m_pendingPlayerChanges.Any(pair => pair.j1 == player || pair.j2 == player))
        {
            ULog.Log(ULogFilter.Match, "PLAYER EXPULSED => USER SHOULD MANUALLY DO A CHANGE");
            EventManager.TriggerEvent(new GameEvent_Simulator_SpecialSituation(Simulator_Situation.PlayerExpulsion, player));
        }
    }

    /// <summary>The user doesn't choose who comes in for a player who was sent off.</summary>
    public void ForceAutoChangeFromExpulsion(clsJugador player)
    {
        var team = player.nEquipo!;
        var place = team.nEquipoPartido.EstaJugador(player);
        if (place == enPosicion.enPosFallo)
            return;
        if (getBestSubstituteForPosition(team, place, out _) is { } substitute)
            pushPendingPlayerChange(team, place, substitute.lID);
        else
            m_winnerOfAnnulledMatch = getOtherTeam(team);
    }
}
