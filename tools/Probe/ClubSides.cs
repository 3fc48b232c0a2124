namespace Benchside.Probe;

/// <summary>Draws clubs of a league that may meet, and has the computer's coaches prepare them as on a match day.</summary>
internal sealed class ClubSides
{
    private readonly RandomSource _random = Randoms.For(nameof(ClubSides));
    private readonly CCOMPETITION _league;
    private readonly Manager_Coach _coach = HeadlessGame.Get<Manager_Coach>();
    private readonly Manager_Tactics _tactics = HeadlessGame.Get<Manager_Tactics>();

    /// <summary>Colleges meet in their conference, professionals in their league. The player's own club stays at home.</summary>
    private readonly CTEAM[][] _groups;

    /// <summary>
    /// Begins a game and plays into its winter, to a morning on which the league plays: only then have the clubs the line-ups
    /// of a season, with roles, short benches and tired legs.
    /// </summary>
    public ClubSides(HeadlessGame game, CCOMPETITION league)
    {
        _league = league;
        long mine = DAO_TEAM.GetTeamsFromCompetition(league.id, false)[0].id;
        game.NewGame(mine, leagues: [league.id]);
        HeadlessGame.IsStatistical = true;
        while (DAO_Save_game.GetCurrentDate().Month != 12
            || !DAO_Match.GetAllMatchesFromDate(DAO_Save_game.GetCurrentDate()).Exists(match => match.id_competition == league.id))
            game.PlayDay();
        _groups = [.. DAO_TEAM.GetTeamsFromCompetition(league.id, false).Where(club => club.id != mine)
            .GroupBy(club => DB.Team_data_ncaa.WithId_team(club.id).First?.id_ncaa_conference ?? 0)
            .Select(group => group.ToArray()).Where(group => group.Length > 1)];
    }

    /// <summary>Two clubs that may meet.</summary>
    public (long Home, long Away) Draw()
    {
        var group = _random.Pick(_groups);
        int home = _random.Next(group.Length), away = (home + 1 + _random.Next(group.Length - 1)) % group.Length;
        return (group[home].id, group[away].id);
    }

    public void Prepare(long home, long away)
    {
        foreach (long club in (long[])[home, away])
        {
            _coach.Lineup_ValidatePositions(club);
            _coach.Quarters_GenerateFromLineup(club, _league);
            _tactics.GenerateTacticPlaybook(club, true);
            _tactics.GenerateTacticAI_Offensive(club);
        }
        _tactics.GenerateTacticAI_Defensive(home, away);
        _tactics.GenerateTacticAI_Defensive(away, home);
    }
}
