namespace Benchside.Database;

/// <summary>The kinds of the club's income and expense.</summary>
public enum N_FINANCES_TRANSACTION_TYPE
{
    None = 0,
    TicketOffice = 1,
    Television = 2,
    Sponsor = 3,
    CompetitionBonus = 4,
    PlayerSale = 5,
    LoansGranted = 7,
    TicketMuseum = 8,
    PlayerSalary = 9,
    EmployeeSalary = 10,
    SignPlayer = 11,
    CancellationContract = 12,
    PlayerBonus = 13,
    Arena = 14,
    Fines = 15,
    BankLoan = 16,
    VariousIncome = 17,
    VariousExpense = 18,

    /// <summary>Saved games hold this number.</summary>
    TelevisionRights = 3246,
}

/// <summary>What a bonus promised to the squad is paid for.</summary>
public enum N_FINANCES_PLAYER_BONUS_TYPE { None, League, Cup, ContinentalPrimary, ContinentalSecondary, NextMatch, ContinentalThird }
