namespace Benchside.Screens;

/// <summary>Shows what kind of contract a player has: one with clauses and bonuses, that of the NBA, or a scholarship.</summary>
public sealed class UIFillData_Bplayer_Contract_Swapper : VarnoBehaviour, IFIllData_Bplayer
{
    public bool AutoFill { get; init; } = true;

    /// <summary>What he earns. Students earn nothing.</summary>
    public required Component Transform_Pay { get; init; }

    /// <summary>Nobody is bought out of the NBA.</summary>
    public required Component Transform_Clause { get; init; }

    public required Component Transform_FIBA { get; init; }

    public required Component Transform_NBA { get; init; }

    /// <summary>For juniors and students.</summary>
    public required Component Transform_Scholarship { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        long club = bplayer?.Data.id_team ?? 0, mine = DAO_TEAM.GetMyTeam()?.id ?? 0;
        // Who is free shows what the user's club would give him.
        long rules = club == 0 ? mine : club;
        bool isStudying = bplayer is not null && (bplayer.Data.junior || DAO_TEAM.IsNCAATeam(rules)), isNBA = !isStudying && DAO_TEAM.IsNBATeam(rules);
        Transform_Scholarship.Object.Active = isStudying;
        Transform_Pay.Object.Active = !DAO_TEAM.IsNCAATeam(rules);
        Transform_Clause.Object.Active = !isNBA;
        Transform_NBA.Object.Active = bplayer is not null && isNBA;
        Transform_FIBA.Object.Active = bplayer is not null && !isStudying && !isNBA;
    }
}

/// <summary>What a contract promises. The user knows his own; of others he knows what they usually ask for.</summary>
public sealed class UIFillData_Bplayer_Contract_Terms : VarnoBehaviour, IFIllData_Bplayer
{
    public bool AutoFill { get; init; } = true;

    /// <summary>A bonus shows its amount.</summary>
    public required IReadOnlyDictionary<OfferTerm, Text> Texts { get; init; }

    /// <summary>What stands there when none of these terms does.</summary>
    public required IReadOnlyDictionary<Text, IReadOnlyList<OfferTerm>> Texts_Empty { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        var club = bplayer is null ? null : DAO_TEAM.GetTeam(bplayer.Data.id_team);
        bool isKnown = bplayer is not null && DAO_Bplayer.CanUserSeeBplayerData(bplayer);
        var extras = bplayer is null ? null : DAO_Bplayer_contract_extras.GetContractExtras_FromBplayer(bplayer.id);
        foreach (var (term, text) in Texts)
        {
            bool isIn = isKnown && club is not null
                && (term.Amount is null || DAO_TEAM.IsMyTeam(club) ? extras is not null && term.IsIn(extras)
                    : term.IsWanted(bplayer!, club, DAO_Bplayer_contract.GetBplayerRole(bplayer)));
            text.Value = !isIn ? "" : term.Amount is null ? LocaleManager.getLiteral("_ui_common_yes") : LocaleManager.formatMoney(term.Amount(bplayer!, -1));
            // Only what he has is listed.
            text.Object.Parent!.Active = isIn;
        }
        foreach (var (text, terms) in Texts_Empty)
        {
            text.Value = club is not null && !isKnown ? "?" : LocaleManager.getLiteral("_ui_common_none");
            text.Object.Active = terms.All(term => !Texts[term].Object.Parent!.Active);
        }
    }
}

/// <summary>The scholarship of a junior or a student, and how many his club still has to give.</summary>
public sealed class UIFillData_Bplayer_Contract_Scholarship : VarnoBehaviour, IFIllData_Bplayer
{
    private const long YearlyValue = 30_000;

    [GetDependency] private readonly Manager_Team manager_Team = null!;

    public bool AutoFill { get; init; } = true;

    public required Text Text_Title_Scholarship { get; init; }

    public required Text Text_Bonus_Scholarship { get; init; }

    public required Text Text_Available_Scholarships { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        var club = bplayer is null ? null : DAO_TEAM.GetTeam(bplayer.Data.id_team);
        bool isStudent = club is null || DAO_TEAM.IsNCAATeam(club.id), hasOne = bplayer?.Contract is { } contract && (club is null || contract.scholarship);
        Text_Title_Scholarship.Value = LocaleManager.getLiteral(hasOne ? "_ui_common_scholarship" : "_ui_common_no_scholarship");
        Text_Bonus_Scholarship.Value = club is null ? "" : hasOne ? LocaleManager.getLiteral(
            isStudent ? "_ui_bplayer_ncaa_scholarship_info" : "_ui_bplayer_junior_scholarship_info", "extra1", LocaleManager.formatMoney(YearlyValue))
            : LocaleManager.getLiteral(isStudent ? "_ui_bplayer_ncaa_no_scholarship_info" : "_ui_bplayer_junior_no_scholarship_info");
        int all = club is null ? 0 : DAO_TEAM.GetTeamMaxScholarships(club.id);
        Text_Available_Scholarships.Value = club is null ? "?" : $"{all - manager_Team.GetTeamNumScholarships(club.id)} / {all}";
    }
}

/// <summary>An NBA contract, season by season, and the exception that made it possible.</summary>
public sealed class UIFillData_Bplayer_Contract_NBA_Salary : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;

    public bool AutoFill { get; init; } = true;

    public required IReadOnlyList<Text> Text_Seasons { get; init; }

    public required IReadOnlyList<Text> Text_Salaries { get; init; }

    public required Text Text_Exceptions { get; init; }

    public required Button Button_Exceptions { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Exceptions.Clicked += module_Popups.ShowPopup_ExceptionsInformation;
    }

    public void FillData(CBplayer? bplayer)
    {
        var today = DAO_Save_game.GetCurrentDate();
        long[] salaries = bplayer?.Contract is null ? [] : DAO_Bplayer_contract_nba.GetPlayerSalariesByYears(bplayer);
        for (int i = 0; i < Text_Salaries.Count; i++)
        {
            Text_Seasons[i].Value = DAO_Save_game.GetSeasonStringFormat(today.AddYears(i));
            long salary = salaries.ElementAtOrDefault(i);
            Text_Salaries[i].Value = salary == 0 ? "-" : LocaleManager.formatMoney(salary / configuration.UserConfig.SalariesYear);
        }
        var exception = (N_NBA_EXCEPTION_TYPE)(bplayer is null ? 0
            : DAO_Bplayer_contract_nba.GetContract_Nba_From_Bplayer(bplayer.id)?.n_nba_exception_type ?? 0);
        Text_Exceptions.Value = LocaleManager.getLiteral($"_ui_bplayer_exception_{exception}");
    }
}

/// <summary>Who has lent a player, and what the borrower pays of his salary; nothing for all others.</summary>
public sealed class UIFillData_Bplayer_Loan : VarnoBehaviour, IFIllData_Bplayer
{
    public bool AutoFill { get; init; } = true;

    public required Component Panel_Loan { get; init; }

    public required Component Team_Origin { get; init; }

    public required Text Text_Share { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        var loan = bplayer is null ? null : DAO_Bplayer_loan.GetBplayer_loanByBplayer(bplayer.id);
        Panel_Loan.Object.Active = loan is not null;
        Team_Origin.Fill(DAO_TEAM.GetTeam(loan?.id_team_origin ?? 0));
        Text_Share.Value = $"{loan?.salary_percentage}%";
    }
}
