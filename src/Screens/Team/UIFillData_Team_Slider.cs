namespace Benchside.Screens;

/// <summary>How good a club is: its attack, its defence or all of it.</summary>
public sealed class UIFillData_Team_Slider : UIPart_Slider, IFIllData_TEAM
{
    public enum SliderTeamType { attack, defense, total }

    public bool AutoFill { get; init; } = true;

    public bool isJunior { get; init; }

    public SliderTeamType Slider_TeamType { get; init; } = SliderTeamType.total;

    public void FillData(CTEAM? team)
    {
        FillData_Value(team is null || (isJunior && (DAO_TEAM.IsNBATeam(team.id) || DAO_TEAM.IsNCAATeam(team.id))) ? 0 : Slider_TeamType switch
        {
            SliderTeamType.attack => DAO_TEAM.GetTeamAverageAttack(team.id, isJunior),
            SliderTeamType.defense => DAO_TEAM.GetTeamAverageDefense(team.id, isJunior),
            _ => DAO_TEAM.GetTeamAverageWithCurrentState(team.id, isJunior),
        });
        if (team is not null)
            return;
        // Nobody is not bad at it.
        Slider_bPlayerAverage?.Object.Visible = false;
        Text_bPlayerAverage?.Value = "";
    }

    /// <summary>For a rating that is still being put together, as in the line-up.</summary>
    public void FillData_Value(float value) => SetupSlider(value);
}
