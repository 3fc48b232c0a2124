namespace Benchside.Probe;

/// <summary>Draws clubs of a league that may meet, and has the computer's coaches prepare them as on a match day.</summary>
internal sealed class ClubSides(CCOMPETITION league)
{
    private readonly RandomSource _random = Randoms.For(nameof(ClubSides));
    private readonly HashSet<long> _prepared = [];
    private readonly Manager_Coach _coach = HeadlessGame.Get<Manager_Coach>();
    private readonly Manager_Tactics _tactics = HeadlessGame.Get<Manager_Tactics>();

    /// <summary>Colleges meet in their conference, professionals in their league.</summary>
    private readonly CTEAM[][] _groups = [.. DAO_TEAM.GetTeamsFromCompetition(league.id, false)
        .GroupBy(club => DB.Team_data_ncaa.WithId_team(club.id).First?.id_ncaa_conference ?? 0).Select(group => group.ToArray()).Where(group => group.Length > 1)];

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
            if (_prepared.Add(club))
            {
                _coach.Lineup_GenerateFirstTime(club);
                _coach.Quarters_GenerateFromLineup(club, league);
                _tactics.GenerateTacticPlaybook(club, true);
            }
            _tactics.GenerateTacticAI_Offensive(club);
        }
        _tactics.GenerateTacticAI_Defensive(home, away);
        _tactics.GenerateTacticAI_Defensive(away, home);
    }
}
