using static Benchside.Database.N_FINANCES_PLAYER_BONUS_TYPE;

namespace Benchside.Logic.Tests;

public class PromiseTests
{
    [Fact]
    public void A_promise_pleases_the_squad_and_is_paid_once()
    {
        using var club = new TinyClub();
        club.World.Save.n_season_goal_league = (short)TeamGoal.playoff;
        club.Finances.budget = 5_000_000;
        var player = club.World.Player(club.Team);
        (player.State.mood, player.State.trust_coach, player.State.trust_teammates) = (60, 61, 62);
        TinyClub.Money.AddPlayerBonusForTeam(club.Team.id, 4, League, true);
        Assert.Equal((62, 63, 64), (player.State.mood, player.State.trust_coach, player.State.trust_teammates));

        TinyClub.Money.AddPlayerBonusForTeam(club.Team.id, 3, NextMatch, true);
        var match = club.World.Match(club.Phase, club.Team, null);
        TinyClub.Money.ApplyMoralPlayerBonusNextMatch(match);
        TinyClub.Money.PayPlayerBonusNextMatch();
        TinyClub.Money.PayPlayerBonusNextMatch();
        Assert.Equal((68.4f, -150_000), (player.State.mood, club.Finances.currency));

        foreach (var goal in new[] { TeamGoal.quiet_zone, TeamGoal.playoff, TeamGoal.playoff, TeamGoal.title })
            TinyClub.Money.PayPlayerBonusAchievedTeamGoal(club.League, goal, true);
        Assert.Equal(-350_000, club.Finances.currency);
    }

    [Theory]
    [InlineData(N_COMPETITION_TYPE.League, TeamGoal.playoff, false, 3, 3)]
    [InlineData(N_COMPETITION_TYPE.League, TeamGoal.semifinal, false, 0, 3)]
    [InlineData(N_COMPETITION_TYPE.League, TeamGoal.semifinal, true, 0, 2)]
    [InlineData(N_COMPETITION_TYPE.Cup, TeamGoal.playoff, true, 2, 0)]
    [InlineData(N_COMPETITION_TYPE.Cup, TeamGoal.title, true, 0, 2)]
    [InlineData(N_COMPETITION_TYPE.ContinentalSecondary, TeamGoal.playoff, true, 2, 0)]
    public void Goals_settle_the_promise_that_was_made_for_them(N_COMPETITION_TYPE type, TeamGoal goal, bool achieved, short actual, short next)
    {
        using var club = new TinyClub();
        club.World.Save.n_season_goal_league = (short)TeamGoal.playoff;
        var competition = type == N_COMPETITION_TYPE.League ? club.League : club.World.Competition(type);
        var kind = Enum.Parse<N_FINANCES_PLAYER_BONUS_TYPE>(type.ToString());
        var other = TinyClub.Money.GetPlayerBonusFromType(ContinentalPrimary, true);
        var promises = (TinyClub.Money.GetPlayerBonusFromType(kind, true), TinyClub.Money.GetPlayerBonusFromType(kind, false));
        TinyClub.Money.PayPlayerBonusAchievedTeamGoal(competition, goal, achieved);
        Assert.Equal((actual, next, 0),
            (promises.Item1.n_finances_goal_achieve_status, promises.Item2.n_finances_goal_achieve_status, other.n_finances_goal_achieve_status));
    }

    [Fact]
    public void Contracts_pay_for_the_titles_that_they_name()
    {
        using var club = new TinyClub();
        club.World.Balance(N_BALANCE_KEY.BplayerContract_Bonus_Percentage_League, 5);
        foreach (bool hasBonus in new[] { true, false })
        {
            var player = club.World.Player(club.Team);
            club.World.Add(DB.Bplayer_contract, new() { id_bplayer = player.id, salary = 200_000, end_date = new(2030, 6, 30) });
            club.World.Add(DB.Bplayer_contract_extras, new() { id_bplayer = player.id, bo_win_league = hasBonus });
        }
        TinyClub.Money.PayPlayerBonusContractTitle(club.League);
        TinyClub.Money.PayPlayerBonusContractTitle(club.World.Competition(N_COMPETITION_TYPE.Cup));
        Assert.Equal([(N_FINANCES_TRANSACTION_TYPE.PlayerBonus, 0, -10_000L)], TinyClub.Ledger);
    }
}
