namespace Benchside.Screens;

/// <summary>The clubs that this one likes least.</summary>
public sealed class UIFillData_Team_Rivalry : VarnoBehaviour, IFIllData_TEAM
{
    public required IReadOnlyList<UIFillData_Team_Rivalry_Box> Rivalry_Boxes { get; init; }

    public required Text Text_Empty_Rivals { get; init; }

    public void FillData(CTEAM? team)
    {
        var rivals = team is null ? [] : DAO_RIVALRY.GetRivalsFromTeam(team.id);
        for (int i = 0; i < Rivalry_Boxes.Count; i++)
        {
            var (rival, type) = rivals.ElementAtOrDefault(i);
            Rivalry_Boxes[i].Object.Active = rival is not null;
            if (rival is not null)
                Rivalry_Boxes[i].Setup(rival, type);
        }
        Text_Empty_Rivals.Object.Active = rivals.Count == 0;
        Text_Empty_Rivals.Value = LocaleManager.getLiteral("_ui_team_no_rivals",
            new Dictionary<string, string> { ["team_name"] = RichText.Escape(team?.name) });
    }
}

public sealed class UIFillData_Team_Rivalry_Box : Component
{
    public required Text Text_RivalryType { get; init; }

    public void Setup(CTEAM rival, N_RIVALRY_TYPE type)
    {
        this.Fill(rival);
        Text_RivalryType.Value = DAO_RIVALRY.GetRivalryName(type);
    }
}
