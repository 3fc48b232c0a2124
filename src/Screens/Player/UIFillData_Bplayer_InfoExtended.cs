namespace Benchside.Screens;

/// <summary>A player's body, age and contract. What other clubs pay stays hidden, except in the NBA.</summary>
public sealed class UIFillData_Bplayer_InfoExtended : VarnoBehaviour, IFIllData_Bplayer
{
    private const string AgeKey = "_ui_common_age_years";

    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_Images manager_Images = null!;

    public bool AutoFill { get; init; } = true;

    public Text? Text_bPlayerHeight { get; init; }

    public Text? Text_bPlayerAge { get; init; }

    /// <summary>Age and birthday.</summary>
    public Text? Text_bPlayerAgeAndBirth { get; init; }

    /// <summary>"24 years".</summary>
    public Text? Text_bPlayerAgeLong { get; init; }

    public Text? Text_SalaryTitle { get; init; }

    public Text? Text_bPlayerSalary { get; init; }

    public Text? Text_bPlayerClause { get; init; }

    /// <summary>Seasons left; the last one in red.</summary>
    public Text? Text_bPlayerYears { get; init; }

    /// <summary>With the contract's last day.</summary>
    public Text? Text_bPlayerYearsLong { get; init; }

    /// <summary>With the year only, where a date has no room.</summary>
    public Text? Text_bPlayerYearsShort { get; init; }

    public Image? Image_bPlayerScholarship { get; init; }

    /// <summary>The club that lent him.</summary>
    public Image? Image_LoanedTeamOrigin { get; init; }

    public Image? Image_Advise_ClauseLow { get; init; }

    public UIFillData_Country_Info? bPlayer_nationalityA { get; init; }

    public UIFillData_Country_Info? bPlayer_nationalityB { get; init; }

    public UIFillData_Country_Info? bPlayer_countryNationalTeam { get; init; }

    /// <summary>His aptitude for each position, point guard first.</summary>
    public IReadOnlyList<UIPart_Bplayer_Position_Box> Positions { get; init; } = [];

    public Text? Text_Residence { get; init; }

    public Image? Image_Residence_Low { get; init; }

    public Image? Image_Residence_High { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        if (bplayer is null)
        {
            FillEmpty();
            return;
        }
        Text_bPlayerHeight?.Value = DAO_Bplayer.GetBplayerHeight(bplayer);
        string age = DAO_Bplayer.GetBplayerAge(bplayer);
        Text_bPlayerAge?.Value = age;
        Text_bPlayerAgeLong?.Value = LocaleManager.Plural(AgeKey, AgeKey, DAO_Bplayer.GetBplayerAgeNumeric(bplayer));
        Text_bPlayerAgeAndBirth?.Value = $"{age}    ({DAO_Bplayer.GetBplayerBirthDate(bplayer)})";
        var country = DAO_COUNTRY.GetCOUNTRY(bplayer.id_country);
        bPlayer_nationalityA?.FillData(country);
        bPlayer_countryNationalTeam?.FillData(country);
        FillPassport(bplayer.id_country_secondary == bplayer.id_country ? null : DAO_COUNTRY.GetCOUNTRY(bplayer.id_country_secondary));
        for (int i = 0; i < Positions.Count; i++)
        {
            var position = (N_BPLAYER_POSITION)(i + 1);
            Positions[i].Setup(position, DAO_Bplayer.GetBplayerPositionValue(bplayer, position));
            if (position == bplayer.Position)
                Positions[i].StandOut();
        }
        if (Text_bPlayerSalary is not null || Text_bPlayerYears is not null || Text_bPlayerYearsLong is not null || Text_bPlayerYearsShort is not null
            || Text_bPlayerClause is not null || Image_LoanedTeamOrigin is not null)
            FillContract(bplayer);
        if (Image_bPlayerScholarship is not null)
            Image_bPlayerScholarship.Picture = bplayer.Contract is { scholarship: true }
                ? configuration.Colors.Sprite_NCAA_scholarship : configuration.Colors.Sprite_NCAA_no_scholarship;
        if (Text_Residence is not null)
            FillResidence(bplayer);
    }

    /// <summary>Most have no second one.</summary>
    private void FillPassport(CCOUNTRY? second)
    {
        if (bPlayer_nationalityB is null)
            return;
        bPlayer_nationalityB.FillData(second);
        bPlayer_nationalityB.Object.Active = second is not null;
    }

    private void FillEmpty()
    {
        foreach (var text in (Text?[])[Text_bPlayerHeight, Text_bPlayerAge, Text_bPlayerAgeLong, Text_bPlayerAgeAndBirth, Text_bPlayerSalary,
            Text_bPlayerClause, Text_bPlayerYears, Text_bPlayerYearsLong, Text_bPlayerYearsShort, Text_Residence])
            text?.Value = "";
        foreach (var country in (UIFillData_Country_Info?[])[bPlayer_nationalityA, bPlayer_nationalityB, bPlayer_countryNationalTeam])
            country?.FillData(null);
        foreach (var image in (Image?[])[Image_bPlayerScholarship, Image_LoanedTeamOrigin, Image_Advise_ClauseLow, Image_Residence_Low, Image_Residence_High])
            image?.Enabled = false;
    }

    private void FillContract(CBplayer bplayer)
    {
        long id_team = bplayer.Data.id_team;
        bool isNBA = DAO_TEAM.IsNBATeam(id_team);
        int parts = configuration.UserConfig.SalariesYear;
        Text_SalaryTitle?.Value =
            $"{LocaleManager.getLiteral("_ui_employees_salary")} ({LocaleManager.Unit(parts == 1 ? "_ui_creategame_manager_age" : "_ui_creategame_manager_month")})";
        if (!isNBA && !DAO_Bplayer.CanUserSeeBplayerData(bplayer))
        {
            string hidden = id_team > 0 ? "?" : "-";
            foreach (var text in (Text?[])[Text_bPlayerSalary, Text_bPlayerClause, Text_bPlayerYears, Text_bPlayerYearsLong, Text_bPlayerYearsShort])
                text?.Value = hidden;
            Image_LoanedTeamOrigin?.Enabled = false;
            Image_Advise_ClauseLow?.Enabled = false;
            return;
        }
        bool isPaid = id_team > 0 && !DAO_TEAM.IsNCAATeam(id_team);
        var loan = DAO_Bplayer_loan.GetBplayer_loanByBplayer(bplayer.id);
        Text_bPlayerSalary?.Value = !isPaid ? "-"
            : DAO_Bplayer_contract.GetBplayerSalary(bplayer, parts) + (loan is null ? "" : $" ({loan.salary_percentage}%)");
        Text_bPlayerClause?.Value = !isPaid || isNBA ? "-" : DAO_Bplayer_contract.GetBplayerClause(bplayer);
        FillYears(bplayer, loan);
        Image_Advise_ClauseLow?.Enabled = !isNBA && bplayer.Contract is not null && DAO_Bplayer_contract.IsClauseMuchLowerThanValue(bplayer);
        Image_Advise_ClauseLow?.Explain("_ui_bplayer_contract_clause_low_value");
        if (Image_LoanedTeamOrigin is null)
            return;
        Image_LoanedTeamOrigin.Enabled = loan is not null;
        if (loan is null || DAO_TEAM.GetTeam(loan.id_team_origin) is not { } origin)
            return;
        manager_Images.SetTeamLogo(Image_LoanedTeamOrigin, origin);
        Image_LoanedTeamOrigin.Explain(DAO_TEAM.GetTeamName(origin));
    }

    private void FillYears(CBplayer bplayer, CBplayer_loan? loan)
    {
        if (bplayer.Contract is null)
        {
            Text_bPlayerYears?.Value = "-";
            Text_bPlayerYearsLong?.Value = "-";
            Text_bPlayerYearsShort?.Value = "-";
            return;
        }
        int years = loan is null ? DAO_Bplayer_contract.GetBplayerYears(bplayer) : loan.date_end.Year - DAO_Save_game.GetCurrentSeason();
        var end = DAO_Save_game.GetLastSeasonDate().AddYears(Math.Max(1, years) - 1);
        string until = LocaleManager.formatDateLong(end);
        Text_bPlayerYears?.Value = years < 2 ? Last("1") : years.ToString();
        Text_bPlayerYearsLong?.Value = loan is not null ? $"{LocaleManager.getLiteral("_ui_market_offer_Loan")}: {LocaleManager.formatDateLong(loan.date_end)}"
            : years < 2 ? Last($"1 ({until})") : $"{years} ({until})";
        Text_bPlayerYearsShort?.Value = years < 2 ? Last($"1 ({end.Year})") : $"{years} ({end.Year})";
    }

    private static string Last(string text) => $"<b><color=red>{text}</color></b>";

    /// <summary>Where he grew up: colleges like those from their own conference. Of a recruit nobody knows it until somebody has found it out.</summary>
    private void FillResidence(CBplayer bplayer)
    {
        var mine = DAO_TEAM.GetMyTeam();
        bool isStudent = DAO_TEAM.IsNCAATeam(bplayer.Data.id_team);
        bool isKnown = isStudent || UIFillData_Bplayer_Recruiting.KnowsHome(bplayer);
        bool isNear = isKnown && bplayer.Data_NCAA is { } college && college.id_ncaa_conference == mine?.Data_ncaa?.id_ncaa_conference;
        bool isRecruit = mine is not null && DAO_TEAM.IsNCAATeam(mine.id) && (bplayer.Data.id_team == 0 || bplayer.Data.junior);
        Text_Residence?.Value = isStudent ? Manager_NCAA.GetHomeName(bplayer) : isRecruit ? UIFillData_Bplayer_Recruiting.Home(bplayer) : "-";
        Image_Residence_High?.Enabled = isNear;
        Image_Residence_Low?.Enabled = isKnown && !isNear;
    }
}
