using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator;

public sealed partial class CPlayMatch
{
    /// <summary>Whom of the five each side's coach told to do something in its next attack; nobody without an order.</summary>
    private (clsJugador? Player, EIndividualActions Action) m_localIndividualAction, m_visitingIndividualAction;

    /// <summary>The tempo to go back to when a play of the playbook is over.</summary>
    private enTacticaOfensiva lastOffensiveTactic;

    /// <summary>The place in which the player with an order stands now, and the order; 0 and nothing without one.</summary>
    internal (enPosicion First, EIndividualActions Second) IndividualAction(clsEquipo team)
    {
        var (player, action) = team == Home ? m_localIndividualAction : m_visitingIndividualAction;
        return player is null ? default : (team.nEquipoPartido.EstaJugador(player), action);
    }

    /// <summary>An order to a player on the bench could never be carried out, nor end.</summary>
    private void makeIndividualAction(clsEquipo team, clsJugador? player, EIndividualActions action)
    {
        if (team.nEquipoPartido.EstaJugador(player) != enPosicion.enPosFallo)
            SetIndividualAction(team, (player, action));
    }

    private void SetIndividualAction(clsEquipo team, (clsJugador?, EIndividualActions) action)
    {
        if (team == Home)
            m_localIndividualAction = action;
        else
            m_visitingIndividualAction = action;
    }

    /// <summary>The user gives one of his players an order.</summary>
    /// <param name="value">For a play of the playbook its tempo: 0 normal, 1 long possessions, 2 fast ones.</param>
    public void IndividualOrderResolution(ETypeTacticChange order, clsJugador? player, int value, bool isPlaybookOrder)
    {
        if (player is null || order == ETypeTacticChange.NONE || UserTeam is not { } team)
            return;
        bool isAction = ActionOf(order) != EIndividualActions.NONE;
        if (isAction && team.nEquipoPartido.EstaJugador(player) == enPosicion.enPosFallo)
            return;
        var before = m_queryPlayer;
        m_queryPlayer = player;
        player.IndividualOrder_Register(order);
        if (isPlaybookOrder)
        {
            if (lastOffensiveTactic == enTacticaOfensiva.enNone)
                lastOffensiveTactic = team.nTacticaOfensiva;
            team.SetTacticaOfensiva((enTacticaOfensiva)value);
        }
        ApplyTacticChange(team, order, value, player.lID);
        insertLineOfAppliedTacticChange(team, order, value, isPlaybookOrder);
        m_queryPlayer = before;
    }

    /// <summary>The attack is done, or the player has left the court, and with it goes the order.</summary>
    private void deleteIndividualAction(clsEquipo team)
    {
        SetIndividualAction(team, default);
        if (lastOffensiveTactic == enTacticaOfensiva.enNone || team != UserTeam)
            return;
        team.SetTacticaOfensiva(lastOffensiveTactic);
        lastOffensiveTactic = enTacticaOfensiva.enNone;
    }

    /// <summary>The action that an order stands for; none for changes of tactics and the like.</summary>
    private static EIndividualActions ActionOf(ETypeTacticChange order) => order switch
    {
        ETypeTacticChange.DEFENSIVE_FAULT => EIndividualActions.FAULT,
        >= ETypeTacticChange.POINTS_2 and <= ETypeTacticChange.PENETRATION => EIndividualActions.POINTS_2 + (order - ETypeTacticChange.POINTS_2),
        >= ETypeTacticChange.POINTS_2_FAST and <= ETypeTacticChange.PENETRATION_FAST =>
            EIndividualActions.POINTS_2_FAST + (order - ETypeTacticChange.POINTS_2_FAST),
        >= ETypeTacticChange.POINTS_2_PICK_AND_ROLL and <= ETypeTacticChange.PENETRATION_POST_UP_HIGH =>
            EIndividualActions.POINTS_2_PICK_AND_ROLL + (order - ETypeTacticChange.POINTS_2_PICK_AND_ROLL),
        _ => EIndividualActions.NONE,
    };
}
