namespace Benchside.Probe;

/// <summary>
/// Careers in Europe, by results alone: who makes more of his squads than they are worth must reach better clubs, and who
/// makes less of them must not. He signs for the best club that wants him.
/// </summary>
internal sealed class CareerCommand : Command
{
    /// <summary>Rating points by which a squad plays better under a good coach, and worse under a bad one.</summary>
    private const float Talent = 4;

    /// <summary>From a first division, and from the upper and lower half of second ones.</summary>
    private const string Clubs = "209,222,233,289,292";

    public override string Usage => "[--clubs ID,ID] [--coach good|bad] [--seasons N] [--seed S] [--difficulty easy|medium|hard]";

    public override bool Run(Arguments arguments)
    {
        using var user = new UserFolder(arguments.Get("user"));
        Log.IsQuiet = !arguments.Has("log");
        var game = new HeadlessGame(new Stage());
        var report = new Report();
        foreach (bool isGood in (bool[])[true, false])
        {
            string coach = isGood ? "good" : "bad";
            if (arguments.Get("coach", coach) != coach)
                continue;
            Career[] careers = [.. arguments.Get("clubs", Clubs).Split(',').Select(club => Play(game, long.Parse(club), isGood, arguments))];
            report[$"{coach}Climb"] = careers.Average(career => career.Last - career.First);
            report[$"{coach}Wanted"] = careers.Count(career => career.BetterOffers > 0);
        }
        // The others earn by the same rules, and should not all become famous meanwhile: 1000 points are five stars. Who has no club counts for nothing.
        report["coachReputation"] = HeadlessGame.Get<Manager_Employees>().GetMainCoachesHistoricalRanking().Average(coach => coach.reputation);
        report.Print(arguments);
        return true;
    }

    private static Career Play(HeadlessGame game, long club, bool isGood, Arguments arguments)
    {
        Randoms.Begin(arguments.Number("seed", 1));
        StoredSettingsCustom.SetString("GAME_MODE", nameof(N_GAME_MODE_TYPE.Career));
        var leagues = DAO_COMPETITION.GetAllCompetitionsByType(N_COMPETITION_TYPE.League, false).Where(LeagueFigures.IsEuropean);
        game.NewGame(club, Enum.Parse<N_GAME_DIFFICULTY>(arguments.Get("difficulty", "hard"), true), [.. leagues.Select(league => league.id)]);
        HeadlessGame.IsStatistical = true;
        HeadlessGame.Get<Manager_User>().GetCurrentUserInfo().historical.reputation = 0;

        var career = new Career { First = ReputationOf(DAO_TEAM.GetMyTeam()!) };
        Console.WriteLine($"== {(isGood ? "good" : "bad")} coach");
        var owner = new ClubOwner(isCareful: true);
        for (int season = 1; season <= arguments.Number("seasons", 6); season++)
        {
            PlaySeason(game, owner, isGood ? Talent : -Talent);
            PrintSeason();
            var former = DAO_TEAM.GetMyTeam();
            game.BeginNextSeason(signsPlayers: false, () => ChooseClub(career));
            if (DAO_TEAM.GetMyTeam() != former)
                owner = new ClubOwner(isCareful: true);
        }
        career.Last = ReputationOf(DAO_TEAM.GetMyTeam()!);
        return career;
    }

    /// <summary>To its last day, or to the one on which he has to go; then board, fans and players have their say.</summary>
    private static void PlaySeason(HeadlessGame game, ClubOwner owner, float talent)
    {
        while (DAO_Save_game.GetCurrentDate() < DAO_Save_game.GetLastSeasonDate())
        {
            owner.Manage(DAO_Save_game.GetCurrentDate());
            var squad = DAO_Match.GetMyTeamMatchToday() is null ? [] : DAO_Bplayer_data.GetBplayer_dataFromTeam(DAO_TEAM.GetMyTeam()!.id, false);
            squad.ForEach(player => Lift(player, talent));
            game.PlayDay();
            squad.ForEach(player => Lift(player, -talent));
            if (owner.IsOver)
                game.Run(HeadlessGame.Get<Manager_Global>().ProcessSeason_LeaveClub(N_GAME_OVER.None));
        }
        var user = HeadlessGame.Get<Manager_User>();
        user.SetUserTeamGoal();
        if (!owner.IsOver)
            user.CheckCurrentUserGameOver();
    }

    /// <summary>All that a rating is made of.</summary>
    private static void Lift(CBplayer_data player, float points)
    {
        (player.speed, player.resistance, player.power, player.jump, player.fight) =
            (player.speed + points, player.resistance + points, player.power + points, player.jump + points, player.fight + points);
        (player.throw1, player.throw2, player.throw3, player.pass, player.dribling) =
            (player.throw1 + points, player.throw2 + points, player.throw3 + points, player.pass + points, player.dribling + points);
        (player.steal, player.mark, player.rebound, player.dunk, player.block) =
            (player.steal + points, player.mark + points, player.rebound + points, player.dunk + points, player.block + points);
    }

    private static void PrintSeason()
    {
        var user = HeadlessGame.Get<Manager_User>();
        var (place, byRating) = SeasonReport.GetPlaces();
        int months = user.GetTimesManagerAchievementAchieved(ManagerEvaluationAchievement.CoachMonth);
        int titles = user.GetTimesManagerAchievementAchieved(ManagerEvaluationAchievement.CompetitionWin);
        var over = DAO_Save_game.GetGameOverType();
        Console.WriteLine(
            $"{DAO_Save_game.GetCurrentSeasonStringFormat()}  {DAO_TEAM.GetTeamName(DAO_TEAM.GetMyTeam()!),-26} place {place,2} with squad {byRating,2}, "
                + $"goal {(TeamGoal)DAO_Save_game.GetCurrentSavegame()!.n_season_goal_league,-10} {user.CheckUserTeamGoal_Difference(),2:+0;-0;0}, "
                + $"coach of {months} months, {titles} titles, known with {user.GetCurrentUserReputation()}{(over == N_GAME_OVER.None ? "" : $", dismissed: {over}")}");
    }

    private static CTEAM ChooseClub(Career career)
    {
        var own = DAO_TEAM.GetMyTeam()!;
        var offers = HeadlessGame.Get<Manager_Team>().GenerateOffersCareerMode();
        var best = offers.MaxBy(ReputationOf) ?? own;
        if (ReputationOf(best) > ReputationOf(own))
            career.BetterOffers++;
        Console.WriteLine(
            $"           {ReputationOf(own)} points; offers of {string.Join(", ", offers.Where(team => team != own).Select(ReputationOf).OrderDescending())}");
        return best;
    }

    private static int ReputationOf(CTEAM team) => DAO_TEAM.GetTeamReputation(team);

    private sealed class Career
    {
        /// <summary>Reputation of the club with which he begins, and of the one that he leads in the end.</summary>
        public int First { get; init; }

        public int Last { get; set; }

        /// <summary>Summers in which a better known club wanted him.</summary>
        public int BetterOffers { get; set; }
    }
}
