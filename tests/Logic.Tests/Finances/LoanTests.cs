namespace Benchside.Logic.Tests;

public class LoanTests
{
    [Fact]
    public void A_loan_is_paid_back_from_the_next_day_on_once_a_week()
    {
        using var club = new TinyClub(today: "2025-10-01");
        club.World.Balance(N_BALANCE_KEY.Finances_Bank_Loan_Interest_No_Manager, 5.2f);
        TinyClub.Money.AddBankLoan(club.Team.id, 1_000_000, 10);
        var loan = DB.Finances_bank_loan.Fill()[0];
        Assert.Equal((5, 1_005_510L), ((int)loan.interest, loan.capital_remaining));
        List<int> paidOn = [];
        for (int day = 0; day <= 70; day++)
        {
            club.World.Today = new DateTime(2025, 10, 1).AddDays(day).ToString("yyyy-MM-dd");
            long before = club.Finances.currency;
            club.Game.Run(TinyClub.Money.CheckLoanPayments());
            if (club.Finances.currency == before - 100_551)
                paidOn.Add(day);
        }
        Assert.Equal([1, 8, 15, 22, 29, 36, 43, 50, 57, 64], paidOn);
        Assert.Equal((0, -5510), (DB.Finances_bank_loan.Count, club.Finances.currency));

        TinyClub.Money.AddBankLoan(club.Team.id, 1_000_000, 10);
        TinyClub.Money.PayRemainingLoan(DB.Finances_bank_loan.Fill()[0]);
        Assert.Equal((0, -11_020), (DB.Finances_bank_loan.Count, club.Finances.currency));
    }

    [Fact]
    public void The_club_remembers_one_record_transfer()
    {
        using var club = new TinyClub();
        Assert.Equal((0, 0), TinyClub.Money.GetHistoricTransferPlayer());
        TinyClub.Money.SaveHistoricTransferPlayer(7, 5_000_000);
        TinyClub.Money.SaveHistoricTransferPlayer(8, 9_000_000);
        Assert.Equal((8, 9_000_000), TinyClub.Money.GetHistoricTransferPlayer());
        Assert.Equal("""8 {"historicTransfer":{"id_bplayer":8,"money":9000000}}""",
            string.Join(";", DB.Global_persistence.Fill().Select(row => $"{row.name} {row.data}")));
    }
}
