namespace Benchside.Screens;

/// <summary>A squad at a glance: how many, how old, and five who stand out.</summary>
public sealed class UIFillData_Team_Squad_Summary : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Team manager_Team = null!;

    public bool AutoFill { get; init; } = true;

    public bool Is_Junior { get; init; }

    public UIPart_Bplayer_Featured? Transform_CaptainPlayer { get; init; }

    public UIPart_Bplayer_Featured? Transform_KeyPlayer { get; init; }

    public UIPart_Bplayer_Featured? Transform_YoungTalentPlayer { get; init; }

    public UIPart_Bplayer_Featured? Transform_MostPaidPlayer { get; init; }

    public UIPart_Bplayer_Featured? Transform_YoungestPlayer { get; init; }

    public Text? Text_NumPlayers { get; init; }

    public Text? Text_AverageAge { get; init; }

    public Text? Text_Rating { get; init; }

    public Text? Text_Payroll { get; init; }

    /// <summary>How many of the club's it has given to juniors or students.</summary>
    public Text? Text_Scholarships { get; init; }

    public void FillData(CTEAM? team)
    {
        // Colleges have no juniors: their page shows the students.
        bool isJunior = Is_Junior && !(team is not null && DAO_TEAM.IsNCAATeam(team.id));
        if (team is null || (isJunior && DAO_TEAM.IsNBATeam(team.id)))
        {
            foreach (var text in (Text?[])[Text_NumPlayers, Text_AverageAge, Text_Rating, Text_Payroll, Text_Scholarships])
                text?.Value = "";
            foreach (var place in (UIPart_Bplayer_Featured?[])[Transform_CaptainPlayer, Transform_KeyPlayer, Transform_YoungTalentPlayer, Transform_MostPaidPlayer,
                Transform_YoungestPlayer])
                place?.Show(null, null);
            return;
        }
        Text_NumPlayers?.Value = Size(team.id, isJunior);
        Text_AverageAge?.Value = MathF.Round(DAO_TEAM.GetTeamAverageAge(team.id, isJunior)).ToString();
        // Rounded as on the club's bars.
        Text_Rating?.Value = LocaleManager.formatNumber(DAO_TEAM.GetTeamAverageWithCurrentState(team.id, isJunior), 0, LocaleManager.RoundNumberType.round);
        Text_Payroll?.Value = LocaleManager.formatMoneyShort(DAO_TEAM.GetTeamTotalSalaries(team.id, isJunior), 1);
        Text_Scholarships?.Value = $"{manager_Team.GetTeamNumScholarships(team.id)} / {DAO_TEAM.GetTeamMaxScholarships(team.id)}";
        var shown = new Dictionary<long, UIPart_Bplayer_Featured>();
        void Feature(UIPart_Bplayer_Featured? place, CBplayer? bplayer)
        {
            place?.Show(bplayer, bplayer is null ? null : shown.GetValueOrDefault(bplayer.id));
            if (place is not null && bplayer is not null)
                shown.TryAdd(bplayer.id, place);
        }
        Feature(Transform_CaptainPlayer, DAO_Bplayer.GetCaptainPlayerFromTeam(team.id, isJunior));
        Feature(Transform_KeyPlayer, DAO_Bplayer.GetBestPlayerFromTeamByAverageType(team.id, BplayerAverageType.withCurrentState, isJunior));
        Feature(Transform_YoungTalentPlayer, DAO_Bplayer.GetYoungTalentPlayerFromTeam(team.id, isJunior));
        Feature(Transform_MostPaidPlayer, DAO_Bplayer.GetMostPaidPlayerFromTeam(team.id, isJunior));
        Feature(Transform_YoungestPlayer, DAO_Bplayer.GetYoungestPlayerFromTeam(team.id, isJunior));
    }

    /// <summary>"14 / 15"; with juniors called up "(12 + 2) / 15".</summary>
    private static string Size(long id_team, bool isJunior)
    {
        int players = DAO_TEAM.GetTeamNumPlayers(id_team, isJunior), calledUp = DAO_TEAM.GetTeamNumtemporalAscencions(id_team),
            most = (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MaxPlayers);
        return calledUp < 1 ? $"{players} / {most}" : $"({(isJunior ? players : players - calledUp)} + {calledUp}) / {most}";
    }
}

/// <summary>A card of somebody who stands out. Who does so more than once has one card with all his titles.</summary>
public sealed class UIPart_Bplayer_Featured : VarnoBehaviour
{
    /// <summary>The text key.</summary>
    public required string Title { get; init; }

    public required Text Text_Titles { get; init; }

    /// <param name="first">The card that he has already; null for none.</param>
    public void Show(CBplayer? bplayer, UIPart_Bplayer_Featured? first)
    {
        Object.Active = first is null;
        Text_Titles.Value = LocaleManager.getLiteral(Title);
        first?.Text_Titles.Value += "  ·  " + Text_Titles.Value;
        this.Fill(bplayer);
    }
}
