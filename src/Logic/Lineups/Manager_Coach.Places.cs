using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Logic;

/// <content>Who belongs among the dressed, but sits in the stands.</content>
public sealed partial class Manager_Coach
{
    /// <summary>Rating points. Less is a matter of taste, and nobody is asked about it.</summary>
    private const float ClearLead = 3;

    /// <summary>A starter, the man behind him: more of one position can be spared.</summary>
    private const int NeededAtPosition = 2;

    /// <summary>
    /// After many have left and come at once: where places are empty or the plan is broken, the coach makes a new one. The best
    /// of the stands alone could leave a position to one man. Who has seen to it himself keeps his plan.
    /// </summary>
    public void Lineup_FillPlaces(long id_team)
    {
        // Who is hurt is replaced when the next match asks for it, as on any other day.
        bool isValid = Lineup_ValidatePositions(id_team) == HOME_BLOCK_TYPE.None
            || Lineup_GetWarnings(id_team).TrueForAll(rule => rule is HOME_BLOCK_TYPE.InjuriedPlayer or HOME_BLOCK_TYPE.TooManyPlayers);
        var squad = new DressedSquad(id_team, DAO_COMPETITION.GetNextMatchCompetition(id_team));
        if (!isValid || (squad.Rows.Exists(row => row.aligned && row.id_bplayer == 0) && squad.Stands.Any()))
            Lineup_AutomaticTotal(id_team, null);
    }

    /// <summary>
    /// Who may play and is clearly better than a man who is dressed, but sits in the stands. No rule is broken, and the team
    /// loses all the same. Null for nobody.
    /// </summary>
    public static CBplayer? Lineup_FindLeftOut(long id_team)
    {
        var squad = new DressedSquad(id_team, DAO_COMPETITION.GetNextMatchCompetition(id_team));
        return squad.Stands.OrderByDescending(player => GetBplayerAverageWithoutCurrentState(player))
            .FirstOrDefault(player => squad.DeservesPlace(player));
    }

    /// <summary>Compares those in the stands with those who are dressed, by the quotas of the next match.</summary>
    private sealed class DressedSquad(long id_team, CCOMPETITION? competition)
    {
        private readonly Dictionary<long, CBplayer> _players = SeniorsOf(id_team);
        private readonly Func<CBplayer, N_BPLAYER_PLACE> _placeOf = PlacesIn(id_team);
        private readonly int _maxForeign = DAO_COMPETITION.GetCompetition_MaxForeignBplayers(competition);
        private readonly int _minNational = DAO_COMPETITION.GetCompetition_MinNationalBplayers(competition);

        /// <summary>Without the slots of men who have left.</summary>
        public List<CTeam_lineup_position> Rows =>
            field ??= DAO_Team_lineup_position.GetLineupFromTeam(id_team).FindAll(row => row.id_bplayer == 0 || _players.ContainsKey(row.id_bplayer));

        private IEnumerable<CTeam_lineup_position> Dressed => Rows.Where(row => row.aligned && row.id_bplayer > 0);

        /// <summary>Who could play, but isn't dressed.</summary>
        public IEnumerable<CBplayer> Stands => Rows.Where(row => !row.aligned && row.id_bplayer > 0).Select(PlayerOf).Where(CanBeAligned);

        private CBplayer PlayerOf(CTeam_lineup_position row) => _players[row.id_bplayer];

        /// <summary>He beats a man whose place he could take by far, today and on the whole.</summary>
        public bool DeservesPlace(CBplayer player) =>
            Dressed.Any(row => Lead(player, row) > ClearLead && CanSpare(row, player) && KeepsQuotas(player, PlayerOf(row)));

        /// <summary>How much better he is than the man in a place, in rating points: for starters where they play.</summary>
        private float Lead(CBplayer player, CTeam_lineup_position row)
        {
            var other = PlayerOf(row);
            float Aptitude(CBplayer man) => row.num_position <= Starters ? GetBplayerPositionValue(man, (N_BPLAYER_POSITION)row.num_position) / 100f : 1;
            return Math.Min((GetBplayerAverageWithoutCurrentState(player) * Aptitude(player)) - (GetBplayerAverageWithoutCurrentState(other) * Aptitude(other)),
                (GetBplayerAverageWithCurrentState(player) * Aptitude(player)) - (GetBplayerAverageWithCurrentState(other) * Aptitude(other)));
        }

        private bool CanSpare(CTeam_lineup_position row, CBplayer player) =>
            row.num_position <= Starters || PlayerOf(row).Position == player.Position
            || Dressed.Count(other => PlayerOf(other).Position == PlayerOf(row).Position) > NeededAtPosition;

        /// <summary>A quota that is broken already may stay so, but not get worse.</summary>
        private bool KeepsQuotas(CBplayer coming, CBplayer leaving)
        {
            int Change(Func<N_BPLAYER_PLACE, bool> counts) => (counts(_placeOf(coming)) ? 1 : 0) - (counts(_placeOf(leaving)) ? 1 : 0);
            var count = Count(Rows, _players, _placeOf);
            int foreign = Change(place => place == N_BPLAYER_PLACE.Foreign), national = Change(IsNational);
            return (foreign <= 0 || count.Foreign + foreign <= _maxForeign) && (national >= 0 || count.National + national >= _minNational);
        }
    }
}
