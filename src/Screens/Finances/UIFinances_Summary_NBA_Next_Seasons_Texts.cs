namespace Benchside.Screens;

/// <summary>Names the present season and the next ones.</summary>
public sealed class UIFinances_Summary_NBA_Next_Seasons_Texts : VarnoBehaviour, IFIllData_Void
{
    public required IReadOnlyList<Text> Text_Seasons { get; init; }

    public void FillData()
    {
        for (int i = 0; i < Text_Seasons.Count; i++)
            Text_Seasons[i].Value = DAO_Save_game.GetSeasonStringFormatShort(DAO_Save_game.GetCurrentDate().AddYears(i));
    }
}
