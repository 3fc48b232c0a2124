namespace Benchside.Screens;

/// <summary>Shows a phase as what it is: a table, or a bracket.</summary>
public sealed class UIFillData_Competition_Leaderboard_GreatPanel : CompetitionBinder
{
    public required Component Panel_Leaderboard { get; init; }

    public required Component Panel_Playoff { get; init; }

    protected override void Show()
    {
        bool isBracket = View.Phase is { Type: N_COMPETITION_PHASE_TYPE.PlayOff };
        Panel_Leaderboard.Object.Active = !isBracket;
        Panel_Playoff.Object.Active = isBracket;
        // What was hidden has missed the last choice.
        (isBracket ? Panel_Playoff : Panel_Leaderboard).Fill(View.Competition, View.Phase, View.Group);
    }
}
