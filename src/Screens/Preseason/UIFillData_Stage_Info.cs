namespace Benchside.Screens;

/// <summary>A training camp: where it is, who plays there, and what a stay of some days costs and brings.</summary>
public sealed class UIFillData_Stage_Info : VarnoBehaviour, IFIllData_STAGE
{
    [GetDependency] private readonly Manager_Images managerImages = null!;
    [GetDependency] private readonly Manager_Global managerGlobal = null!;

    private CSTAGE? stage;

    public bool AutoFill { get; init; } = true;

    public required Image Image_Stage { get; init; }

    public required Text Text_Duration { get; init; }

    /// <summary>Null where the stay is only shown.</summary>
    public Slider? Slider_Duration { get; init; }

    public required Text Text_Price { get; init; }

    /// <summary>When it ends, and what the club can spend.</summary>
    public required Text Text_Terms { get; init; }

    public required Text Text_Bonus_Trust_Teammates { get; init; }

    public required Text Text_Bonus_Physical_State { get; init; }

    public required Component Stage_City { get; init; }

    /// <summary>The host.</summary>
    public required Component Stage_Team { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Slider_Duration is null)
            return;
        Slider_Duration.IsWhole = true;
        Slider_Duration.SetRange(Manager_Global.ShortestStage, Manager_Global.LongestStage);
        Slider_Duration.Changed += days =>
        {
            if (stage is null)
                return;
            managerGlobal.DurationStage = (short)days;
            UpdateStagesValues();
        };
    }

    public void FillData(CSTAGE? shown)
    {
        stage = shown;
        managerImages.SetStageImage(Image_Stage, shown);
        // A new club opens its account only when the game begins.
        var account = DAO_TEAM.GetMyTeam() is { } team ? DAO_Team_finances.GetTeamFinancesFromTeam(team.id) : null;
        Text_Terms.Value = LocaleManager.getLiteral("_ui_preseason_camp_end")
            + (account is null ? "" : " " + LocaleManager.getLiteral("_ui_preseason_camp_money", "money", LocaleManager.formatMoney(account.currency)));
        Stage_City.Fill(shown is null ? null : DAO_CITY.GetCITY(shown.id_city));
        Stage_Team.Fill(shown is null ? null : DAO_TEAM.GetTeam(shown.id_team));
        UpdateStagesValues();
    }

    private void UpdateStagesValues()
    {
        short days = managerGlobal.DurationStage;
        Slider_Duration?.SetQuietly(stage is null ? Manager_Global.ShortestStage : days);
        Text_Duration.Value = stage is null ? "" : LocaleManager.Counted("_ui_common_day", "_ui_common_days", days);
        Text_Price.Value = stage is null ? "" : LocaleManager.formatMoney(DAO_STAGE.GetStagePrice(stage, days));
        Text_Bonus_Trust_Teammates.Value = Text_Bonus_Physical_State.Value = stage is null ? "" : $"+{DAO_STAGE.GetStageBonus(stage, days)}";
    }
}
