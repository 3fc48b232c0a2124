namespace Benchside.Screens;

/// <summary>What the winner of a competition lifts.</summary>
public sealed class UIFillData_Competition_Info_Trophy : VarnoBehaviour, IFIllData_COMPETITION
{
    [GetDependency] private readonly Manager_Images managerImages = null!;

    public bool AutoFill { get; init; } = true;

    public required Image Image_CompetitionTropy { get; init; }

    public void FillData(CCOMPETITION? competition, CCompetition_phase? phase, int group) =>
        managerImages.SetCompetitionTrophy(Image_CompetitionTropy, competition);
}
