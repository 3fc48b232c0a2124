namespace Benchside.Logic;

// Matches that nobody watches: set up one after another, played side by side meanwhile, and written down in their order again.
public sealed partial class Manager_Match
{
    private static readonly (short, short) HomeForfeits = (0, 50), AwayForfeits = (50, 0);

    /// <summary>Plays a match to its end, with the juniors' match that belongs to it.</summary>
    public void PlayMatch_Auto(CMatch? match)
    {
        if (match is not null)
            PlayAll([match]);
    }

    /// <inheritdoc cref="PlayMatch_Auto"/>
    public void PlayMatch_Auto_Debug(CMatch match) => PlayMatch_Auto(match);

    /// <summary>Plays the juniors' match that belongs to a match of the seniors, where there is one.</summary>
    public void PlayMatchJunior(CMatch match)
    {
        if (HasJuniorMatch(match))
            WriteDown(SetUpJuniors(match));
    }

    /// <summary>The juniors' match that belongs to the one which the user saw.</summary>
    public void PlayMatch_Junior()
    {
        if (CurrentLiveMatch is not { match: var match })
            return;
        PlayMatchJunior(match);
        manager_Juniors.OnEndMatch(match);
    }

    /// <summary>The user's club can't play its next match, and loses it.</summary>
    public void PlayMatchAuto_UserSuspend(CTEAM? team)
    {
        if (team is null || DAO_Match.GetNextMatchWithOffset(team.id, 0) is not { } match)
            return;
        var (home, away) = match.id_team_a == team.id ? HomeForfeits : AwayForfeits;
        PlayMatchAuto_ForceResult_NoPlay(match, home, away, false);
    }

    /// <summary>Writes down a result that was not played for; the juniors play all the same.</summary>
    public void PlayMatchAuto_ForceResult_NoPlay(CMatch match, short resulta, short resultb, bool isJunior)
    {
        ForceResult(match, resulta, resultb, isJunior);
        if (!isJunior)
            PlayMatchJunior(match);
    }

    private void ForceResult(CMatch match, short resulta, short resultb, bool isJunior)
    {
        SetMatchResult(match, isJunior, resulta, resultb, null, null);
        Log.Error($"MATCH (id:{match.id} comp:{match.id_competition})=> PlayMatchAuto_ForceResult_NoPlay -> Faulty team id: "
            + $"{(resulta != 0 ? match.id_team_b : match.id_team_a)} {(isJunior ? "(junior)" : "")}");
    }

    private void PlayAll(IEnumerable<CMatch> matches)
    {
        if (!IsStatistical)
        {
            var fixtures = new Queue<Fixture>();
            foreach (var match in matches)
            {
                fixtures.Enqueue(SetUpSeniors(match));
                if (HasJuniorMatch(match))
                    fixtures.Enqueue(SetUpJuniors(match));
            }
            while (fixtures.TryDequeue(out var fixture))
                WriteDown(fixture);
            return;
        }
        foreach (var match in matches)
            Guard(match, () =>
            {
                // Who plays, and so who is honoured, follows from the line-ups here too.
                GetForfeit(match);
                PlayMatch_Dummy(match, false);
            });
    }

    private void WriteDown(Fixture fixture)
    {
        if (fixture.Forfeit is var (home, away))
            Guard(fixture.Match, () => ForceResult(fixture.Match, home, away, fixture.IsJunior));
        WriteDown(fixture.Match, fixture.IsJunior, fixture.WaitForEnd() is { } played ? () => SIMULATOR_LINKER.SaveMatch(played) : null);
    }

    /// <summary>The one way of a match into the tables, whether somebody watched it or not.</summary>
    /// <param name="save">Null for a match that was not played to its end.</param>
    /// <returns>Null when nothing was saved.</returns>
    private MatchRows? WriteDown(CMatch match, bool isJunior, Func<MatchRows>? save)
    {
        MatchRows? rows = null;
        if (save is not null)
            Guard(match, () =>
            {
                rows = save();
                OnMatchEnded(match, rows);
                if (!isJunior)
                    manager_Training.OnMatchEnded_PhysicalCondition(match);
            });
        DrawMissingResult(match, isJunior);
        return rows;
    }

    /// <summary>A match that could not be played still has a result, or its tie would never end and its table never be full.</summary>
    private void DrawMissingResult(CMatch match, bool isJunior)
    {
        if (DAO_Stats_match.GetStatsFromMatch(match.id, isJunior) is { ended: 1 } || IsFriendly(match))
            return;
        Log.Error($"Match {match.id} of competition {match.id_competition}{(isJunior ? " (junior)" : "")} could not be played: its result is drawn");
        Guard(match, () =>
        {
            if (!isJunior)
            {
                PlayMatch_Dummy(match, false);
                return;
            }
            var (home, away) = RandomNormalizedScore(DAO_TEAM.GetTeamAverageWithCurrentState(match.id_team_a, true),
                DAO_TEAM.GetTeamAverageWithCurrentState(match.id_team_b, true));
            SetMatchResult(match, true, home, away, null, null);
        });
    }

    /// <summary>A slip in one match must not cost the rest of its day.</summary>
    private static void Guard(CMatch match, Action step)
    {
        try
        {
            step();
        }
        catch (Exception e)
        {
            Log.Error($"Match {match.id} of competition {match.id_competition}: {e}");
        }
    }

    private Fixture SetUpSeniors(CMatch match)
    {
        var fixture = new Fixture(match, false);
        Guard(match, () =>
        {
            fixture.Forfeit = GetForfeit(match);
            if (fixture.Forfeit is not null)
                return;
            var (home, away, rules) = (match.id_team_a, match.id_team_b, DAO_COMPETITION.GetCompetition(match.id_competition));
            manager_Coach.Quarters_GenerateFromLineup(home, rules);
            manager_Coach.Quarters_GenerateFromLineup(away, rules);
            manager_Tactics.GenerateTacticAI_Offensive(home);
            manager_Tactics.GenerateTacticAI_Offensive(away);
            manager_Tactics.GenerateTacticAI_Defensive(home, away);
            manager_Tactics.GenerateTacticAI_Defensive(away, home);
            manager_Tactics.GenerateTacticPlaybook(home, true);
            manager_Tactics.GenerateTacticPlaybook(away, true);
            fixture.Begin(new(match));
        });
        return fixture;
    }

    /// <summary>The result of a match for which a side is missing or has no valid squad; null when both can play.</summary>
    private (short, short)? GetForfeit(CMatch match)
    {
        foreach (var canPlay in (Func<long, bool>[])[id => id != 0, id => DAO_TEAM.GetTeamNumPlayers(id, false) >= 5, RepairLineup])
            if (!canPlay(match.id_team_a))
                return HomeForfeits;
            else if (!canPlay(match.id_team_b))
                return AwayForfeits;
        return null;
    }

    /// <returns>False when the club can't send a valid squad.</returns>
    private bool RepairLineup(long id_team)
    {
        if (manager_Coach.Lineup_ValidatePositions(id_team) == HOME_BLOCK_TYPE.None)
            return true;
        if (!manager_Coach.Lineup_CanSolve_HomeBlock(id_team))
            return false;
        manager_Coach.Lineup_AutomaticTotal(id_team, null);
        manager_Coach.JerseyNumbers_Repair(id_team);
        return true;
    }

    private static bool HasJuniorMatch(CMatch match) =>
        IsRegularSeason(match) && !DAO_COMPETITION.IsNBA(match.id_competition) && !DAO_COMPETITION.IsNCAA(match.id_competition);

    private Fixture SetUpJuniors(CMatch match)
    {
        var fixture = new Fixture(match, true);
        Guard(match, () =>
        {
            var competition = DAO_COMPETITION.GetCompetition(match.id_competition)!;
            var (home, away) = (manager_Juniors.GetTeamJunior_MatchConfiguration(match.id_team_a, competition),
                manager_Juniors.GetTeamJunior_MatchConfiguration(match.id_team_b, competition));
            if (home.valid && away.valid)
                fixture.Begin(new(match, home, away));
            else
                fixture.Forfeit = home.valid ? AwayForfeits : HomeForfeits;
        });
        return fixture;
    }

    /// <summary>A match on its way to its result, which it has from the start when a side can't play.</summary>
    private sealed class Fixture(CMatch match, bool isJunior)
    {
        private Task<PlayedMatch?>? _playing;

        public CMatch Match => match;

        public bool IsJunior => isJunior;

        public (short, short)? Forfeit { get; set; }

        /// <summary>
        /// Only the playing takes place on other threads: it touches nothing that two matches share, nor the database. A day has
        /// hundreds of matches: of those that are over only the figures stay.
        /// </summary>
        public void Begin(AutoMatch game) => _playing = Task.Run(() =>
        {
            PlayedMatch? played = null;
            Guard(match, () => played = game.Play() ? game.GetFigures() : null);
            return played;
        });

        /// <returns>Null for a match that is not played, or not to its end.</returns>
        public PlayedMatch? WaitForEnd() => _playing?.Result;
    }
}
