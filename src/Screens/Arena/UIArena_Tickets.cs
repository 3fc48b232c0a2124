/*
 * Shows and changes ticket prices for the next home match and for season passes, and reports the
 * attendance of the last home match. The match and season parts each get a suggested price and a
 * ticket from Manager_Arena and hand both to TicketPrices. That helper ties the ticket to a number
 * selector, so a change by the player is passed to Manager_Arena at once, with no separate save.
 * Where no ticket can be had, the selector is emptied and turned off.
 */
namespace Benchside.Screens;

/// <summary>What people pay for the next home game, and for a seat all season.</summary>
public sealed class UIArena_Tickets : UIMyTeam
{
    protected override void Fill()
    {
        base.Fill();
        this.AutoFill(DAO_Match.GetNextMatchLocalWithTicketsFromTeam(Team.id), false);
    }
}

/// <summary>The price of a seat for a match, by stand.</summary>
public sealed class UIFillData_Match_Ticket : VarnoBehaviour, IFIllData_Match
{
    [GetDependency] private readonly Manager_Arena managerArena = null!;

    public required N_ARENA_STAND_TYPE standType { get; init; }

    public required UIPart_NumberSelector Part_NumberSelector { get; init; }

    /// <summary>What such a seat costs against that rival. More empties the arena.</summary>
    public required Text Text_Usual { get; init; }

    /// <summary>The rival sets the price, until the player sets one for the competition.</summary>
    public void FillData(CMatch? match, bool junior)
    {
        var team = DAO_TEAM.GetMyTeam();
        // The rival is the side that is not the player's team. With team 7, a match of 7 against
        // 12 and one of 12 against 7 both give 12.
        var rival = match is null ? null : DAO_TEAM.GetTeam(match.id_team_a == team?.id ? match.id_team_b : match.id_team_a);
        int usual = rival is null ? 0 : managerArena.GetPriceSuggestedTicketMatch(standType, rival);
        // The order matters: the ticket is asked for last, so none is inserted when the rival, the
        // team or the arena is missing. A rival also proves that match is not null.
        if (rival is null || team is null || DAO_TEAM.GetTeamArena(team) is not { } arena
            || managerArena.InsertTicketMatch(arena.id, standType, match!.id_competition, usual) is not { } ticket)
        {
            TicketPrices.ShowNothing(Part_NumberSelector, Text_Usual);
            return;
        }
        TicketPrices.Show(Part_NumberSelector, Text_Usual, managerArena, ticket, usual,
            DAO_Arena_data_stand.GetCurrentCapacity_ByStandType(arena.id, standType) > 0);
    }
}

/// <summary>Says so where the club earns nothing by its tickets.</summary>
public sealed class UIPart_Match_Unpaid : VarnoBehaviour, IFIllData_Match
{
    public required Text Text_Unpaid { get; init; }

    public void FillData(CMatch? match, bool junior) => Text_Unpaid.Object.Active = match is not null && DAO_COMPETITION.BringsNoTicketMoney(match.id_competition);
}

/// <summary>Season passes: the player sets their prices and sells them once, before the league begins.</summary>
public sealed class UIPart_Arena_Tickets_SeasonPass : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Arena managerArena = null!;

    public required IReadOnlyDictionary<N_ARENA_STAND_TYPE, UIPart_NumberSelector> Prices { get; init; }

    /// <summary>What such a pass costs in a club like this.</summary>
    public required IReadOnlyDictionary<N_ARENA_STAND_TYPE, Text> UsualPrices { get; init; }

    public required Button Button_Set_Tickets_Season { get; init; }

    /// <summary>Hidden until the league has begun.</summary>
    public required Component Panel_Members { get; init; }

    public required Text Text_Num_Members { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Set_Tickets_Season.Clicked += () =>
        {
            // The sale comes before the refresh, so that a refill finds the new number of members
            // and closes the sale.
            managerArena.GenerateMembersSeasonPass(false);
            EventManager.TriggerEvent(new GameEvent_RefreshUI());
        };
    }

    public void FillData(CTEAM? team)
    {
        var arena = team is null ? null : DAO_TEAM.GetTeamArena(team);
        int members = arena is null ? 0 : DAO_Arena_data_ticket.GetTotalTicketsSeasonPass(arena.id);
        // The day of the first league match already counts as begun.
        bool hasBegun = DAO_Save_game.GetCurrentDate() >= DAO_Save_game.GetFirstSeasonMatchLeagueDate();
        // Passes can be sold only before that day and while none are sold; a single member is
        // enough to turn the button off.
        Button_Set_Tickets_Season.IsInteractable = arena is not null && !hasBegun && members == 0;
        Panel_Members.Object.Active = arena is not null && hasBegun;
        Text_Num_Members.Value = LocaleManager.formatNumber(members);
        foreach (var (stand, selector) in Prices)
        {
            // UsualPrices needs an entry for each stand in Prices, or this lookup throws.
            var usual = UsualPrices[stand];
            if (arena is null)
            {
                TicketPrices.ShowNothing(selector, usual);
                continue;
            }
            int suggested = managerArena.GetPriceSuggestedTicketSeasonPass(stand);
            var ticket = managerArena.InsertTicketSeasonPass(arena.id, stand, suggested);
            // The member total covers the whole arena, so once passes are sold the prices of all
            // stands are locked together.
            TicketPrices.Show(selector, usual, managerArena, ticket, suggested, DAO_Arena_data_stand.GetCurrentCapacity_ByStandType(arena.id, stand) > 0,
                members > 0);
        }
    }
}

internal static class TicketPrices
{
    /// <summary>Every change counts at once.</summary>
    public static void Show(UIPart_NumberSelector selector, Text usual, Manager_Arena managerArena, CArena_data_ticket ticket, int suggested, bool hasSeats,
        bool isSold = false)
    {
        // Reads ticket.price at each call, so it can be run again after a change. With 40
        // suggested, a price of 41 is marked as bad, while 40 is not. A stand without seats gets a
        // notice in place of the price.
        void ShowUsual() => (usual.Value, usual.Colour) = !hasSeats ? (LocaleManager.getLiteral("_ui_arena_tickets_no_seats"), null)
            : (LocaleManager.getLiteral("_ui_arena_tickets_usual", "money", LocaleManager.formatMoney(suggested)), ticket.price > suggested
                ? "bad" : (Colour?)null);
        // The selector runs from 0 to a maximum derived from the suggested price, not from the
        // present one.
        selector.SetUp(ticket.price, price =>
        {
            // The price must be updated first, because ShowUsual compares the ticket's own price.
            managerArena.UpdatePriceTicket(price, ticket, suggested);
            ShowUsual();
        }, 0, Manager_Arena.GetPriceMost(suggested));
        ShowUsual();
        selector.UpdateSuffix(LocaleManager.MoneySymbol);
        // A locked selector, with passes sold or no seats, still shows its price. ShowNothing
        // turns this off, so that its placeholder zero is not displayed.
        selector.UpdateShowValueWhenDisabled(true);
        selector.Enabled = hasSeats && !isSold;
    }

    public static void ShowNothing(UIPart_NumberSelector selector, Text usual)
    {
        usual.Value = "";
        // No callback is given and the range is 0 to 0, so no ticket can be changed from here.
        selector.SetUp(0, null, 0, 0);
        selector.UpdateShowValueWhenDisabled(false);
        selector.Enabled = false;
    }
}

/// <summary>How many came to the last home game.</summary>
public sealed class UIFillData_Team_Last_Match_Attendance : VarnoBehaviour, IFIllData_TEAM
{
    public required Text Text_Attendance { get; init; }

    public void FillData(CTEAM? team)
    {
        var match = team is null ? null : DAO_Match.GetLastMatchLocalWithTicketsFromTeam(team.id);
        // Missing match statistics count as zero visitors. The long keeps the multiplication by
        // 100 below from overflowing an int.
        long came = match is null ? 0 : DAO_Stats_match.GetStatsFromMatch(match.id, false)?.attendance ?? 0;
        int seats = team is null ? 0 : DAO_TEAM.GetTeamArena(team)?.Data.stands_capacity ?? 0;
        // The share is taken of the arena's present capacity and rounded down: 7,450 visitors on
        // 12,000 seats give 62%. The check for zero seats also prevents a division by zero.
        Text_Attendance.Value = match is null || seats == 0 ? "-" : $"{LocaleManager.formatNumber(came)}  ({came * 100 / seats}%)";
    }
}
