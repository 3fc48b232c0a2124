namespace Benchside.Logic;

// How many people come to the user's match, and what they pay.
public sealed partial class Manager_Match
{
    /// <summary>The share of seats that a match of little or of much interest sells.</summary>
    private float Few => Random.Next(0.8f, 0.9f);

    private float Many => Random.Next(0.96f, 1);

    /// <summary>Fills the arena, writes down who came and what they paid, and pays the user's club its part.</summary>
    public void GenerateTicketsSoldMatch(CMatch match)
    {
        if (DAO_Match.GetMySide(match) is not { } mine || DAO_TEAM.GetTeam(mine) is not { } team
            || DAO_TEAM.GetTeam(match.id_team_a == mine ? match.id_team_b : match.id_team_a) is not { } rival)
            return;
        var row = DAO_Stats_match.GetStatsFromMatch(match.id, false);
        if (row is null)
            DAO_Insert.Stats_match(row = new() { id_match = match.id });
        var (attendance, money) = SellTickets(match, team, rival);
        if (attendance < 1 || money < 1)
        {
            ULog.Log(ULogFilter.Match, $"GenerateTicketsSoldMatch :: totalTicketsSold {attendance} or moneyTicketsSold {money} <= 0!");
            attendance = DAO_TEAM.GetTeamArenaCapacity(team) / 2;
            int price = manager_Arena.GetPriceSuggestedTicketMatchRival(team);
            money = attendance * (price < 1 ? 25 : price);
        }
        row.UpdateAttendance(attendance);
        row.UpdateTicket_sales(money);
    }

    private (long attendance, long money) SellTickets(CMatch match, CTEAM team, CTEAM rival)
    {
        var phase = DAO_Competition_phase.GetCompetition_phase(match.id_phase);
        var interest = new Interest(
            IsRivalry: DAO_RIVALRY.IsTeamRival(match.id_team_a, match.id_team_b),
            IsKnockout: phase?.Type == N_COMPETITION_PHASE_TYPE.PlayOff,
            IsLastPhase: phase is { id_phase_next: 0 },
            DAO_TEAM.GetTeamReputation(rival) - DAO_TEAM.GetTeamReputation(team));
        if (phase is not null && DAO_COMPETITION.IsCompetitionMatchNeutral(DAO_COMPETITION.GetCompetition(phase.id_competition), match))
        {
            long seats = DAO_ARENA.GetArenaMatch(match).arena?.Data.stands_capacity ?? 0;
            var (attendance, money) = Estimate(seats, interest.IsRivalry ? 1 : Many, rival);
            if (!DAO_Team_finances.IsSimple)
                manager_Finances.PayTicketsSoldMatch(match.id_competition, money / 2);
            return (attendance, money);
        }
        bool isHome = team.id == match.id_team_a;
        if (isHome && DAO_Team_finances.IsSimple)
            return Estimate(DAO_TEAM.GetTeamArenaCapacity(team), !interest.IsBig && interest.RivalLead < 0 ? Few : interest.IsFull ? 1 : Many, team);
        if (!isHome || DAO_ARENA.GetARENA(team.id_arena) is not { } arena)
            return Estimate(DAO_TEAM.GetTeamArenaCapacity(rival), interest.IsBig || interest.RivalLead <= 0 ? Many : Few, rival);

        long present = ((N_ARENA_STAND_TYPE[])[N_ARENA_STAND_TYPE.General, N_ARENA_STAND_TYPE.Tribune, N_ARENA_STAND_TYPE.VIP])
            .Sum(type => SellStand(match, arena, type, rival, interest));
        long takings = DAO_Arena_data_ticket.GetTotalMoneyTicketsMatch(arena.id, match.id_competition);
        manager_Finances.PayTicketsSoldMatch(match.id_competition, takings);
        return (present, takings);
    }

    /// <param name="host">Whose usual price they pay.</param>
    private (long attendance, long money) Estimate(long seats, float share, CTEAM host)
    {
        long attendance = (long)(share * seats);
        return (attendance, attendance * manager_Arena.GetPriceSuggestedTicketMatchRival(host));
    }

    /// <summary>Sells the seats of one kind that the holders of season passes leave, at the price that the user has set.</summary>
    /// <returns>How many people sit there.</returns>
    private int SellStand(CMatch match, CARENA arena, N_ARENA_STAND_TYPE type, CTEAM rival, Interest interest)
    {
        int suggested = manager_Arena.GetPriceSuggestedTicketMatch(type, rival);
        var ticket = manager_Arena.InsertTicketMatch(arena.id, type, match.id_competition, suggested);
        int price = ticket?.price ?? 0, passes = DAO_Arena_data_ticket.GetDataTicketSeasonPass(arena.id, type)?.sold ?? 0;
        int free = Math.Max(0, DAO_Arena_data_stand.GetCurrentCapacity_ByStandType(arena.id, type) - passes);

        var (tickets, present) = SellSeats(price, suggested, free, passes, interest);
        if (DAO_Arena_data_equipment.CheckPenaltyCurrentParkingByArenaCapacity(arena.id))
            tickets = (int)(tickets * 0.9f);
        if (ticket is null)
            return present;
        if (free > 0 && tickets < 1)
        {
            ULog.Log(ULogFilter.Match, $"GenerateTicketsSoldMatch :: availablesStandsToSell {free} > 0 and ticketsAvailablesSoldType 0!");
            tickets = free / 2;
            present = passes + tickets;
        }
        ticket.UpdateSold(tickets);
        return present;
    }

    /// <param name="free">Seats that no season pass has taken.</param>
    /// <returns>Tickets sold, and people present with the holders of season passes, who leave out a dull match.</returns>
    public (int tickets, int present) SellSeats(int price, int suggested, int free, int passes, Interest interest)
    {
        bool isExpensive = price > suggested, isWanted = interest.IsBig || interest.RivalLead >= (isExpensive ? 1 : 0);
        float share = isExpensive ? GetExpensiveShare(price, suggested, isWanted ? Random.Next(0.2f, 0.4f) : 0)
            : !isWanted ? Few
            : interest.IsFull ? 1
            : Many;
        int tickets = (int)(share * free);
        return (tickets, tickets + (isWanted ? passes : (int)(Random.Next(0.9f, 1) * passes)));
    }

    /// <summary>Half of the seats at best, a tenth at twice the suggested price.</summary>
    /// <param name="extra">What an attractive rival adds.</param>
    private static float GetExpensiveShare(int price, int suggested, float extra)
    {
        float share = Math.Clamp(1 - Math.Clamp((price - suggested) / (float)suggested, 0, 1), 0.1f, 0.5f);
        return Math.Clamp(share + extra, 0.1f, 0.5f);
    }

    /// <summary>What draws people to a match.</summary>
    /// <param name="RivalLead">By how much the rival is better known than the user's club.</param>
    public readonly record struct Interest(bool IsRivalry, bool IsKnockout, bool IsLastPhase, int RivalLead)
    {
        public bool IsBig => IsRivalry || IsKnockout;

        public bool IsFull => IsRivalry || IsLastPhase;
    }
}
