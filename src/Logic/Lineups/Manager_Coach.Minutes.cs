using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Logic;

/// <content>Makes a line-up fit for the next match, changing as little as it can.</content>
public sealed partial class Manager_Coach
{
    public void Lineup_AutomaticFillMinutes(long id_team) => Lineup_AutomaticFillMinutes(id_team, mayRebuild: true);

    /// <param name="mayRebuild">
    /// False inside an automatic line-up: a club whose squad can't fill a quarter of a match would be rebuilt for ever.
    /// </param>
    private void Lineup_AutomaticFillMinutes(long id_team, bool mayRebuild)
    {
        Lineup_ValidatePositions(id_team);
        var competition = DAO_COMPETITION.GetNextMatchCompetition(id_team);
        var repair = new SquadRepair(this, id_team, competition);
        repair.ReplaceInjured();
        if (Lineup_CheckIfWeNeedTemporalJuniors(id_team))
            repair.Refresh();
        repair.FillSquad();
        repair.LimitForeigners();
        repair.BringNationals();
        repair.FillStarters();
        var rows = repair.Order();

        var rules = RulesOfMinutes(id_team, competition);
        int total = DAO_COMPETITION.GetMatch_TotalMinutes(rules);
        int length = DAO_COMPETITION.GetMatch_QuarterMinutes(rules) * DAO_COMPETITION.GetMatch_TotalQuarters(rules);
        if (mayRebuild && rows.Where(row => row.id_bplayer > 0).Sum(row => row.minutes) < total / 4)
            Lineup_AutomaticTotal(id_team, competition);
        else
            new MinutePlan(rows, repair.Players, total, length).Balance();
    }

    /// <summary>Exchanges dressed players with reserves until the squad keeps the rules of the next match.</summary>
    private sealed class SquadRepair
    {
        private readonly Manager_Coach _coach;
        private readonly long _idTeam;
        private readonly CCOMPETITION? _competition;
        private readonly Func<CBplayer, N_BPLAYER_PLACE> _placeOf;
        private List<CTeam_lineup_position> _rows = [];
        private List<CTeam_lineup_position> _reserves = [], _emptyReserves = [];

        public SquadRepair(Manager_Coach coach, long id_team, CCOMPETITION? competition)
        {
            (_coach, _idTeam, _competition, _placeOf) = (coach, id_team, competition, PlacesIn(id_team));
            Refresh();
        }

        public Dictionary<long, CBplayer> Players { get; private set; } = [];

        /// <summary>Reads squad and slots anew, after juniors have come up.</summary>
        public void Refresh()
        {
            Players = SeniorsOf(_idTeam);
            _rows = DAO_Team_lineup_position.GetLineupFromTeam(_idTeam);
            var seen = new HashSet<long>();
            foreach (var row in _rows)
                if (!Players.ContainsKey(row.id_bplayer) || !seen.Add(row.id_bplayer))
                    Empty(row);
                else if (!row.aligned)
                    row.UpdateMinutes(0);
            _emptyReserves = [.. _rows.Where(row => !row.aligned && row.id_bplayer == 0)];
            _reserves = [.. _rows.Where(row => !row.aligned && row.id_bplayer > 0 && CanBeAligned(PlayerOf(row)))];
        }

        private CBplayer PlayerOf(CTeam_lineup_position row) => Players[row.id_bplayer];

        private N_BPLAYER_PLACE PlaceOf(CTeam_lineup_position row) => _placeOf(PlayerOf(row));

        private IEnumerable<CTeam_lineup_position> Dressed => _rows.Where(row => row.aligned && row.id_bplayer > 0);

        private List<CTeam_lineup_position> Bench => [.. Dressed.Where(row => row.num_position > Starters)];

        private int CountNationals() => Dressed.Count(row => IsNational(PlaceOf(row)));

        public void ReplaceInjured()
        {
            foreach (var row in Dressed.Where(row => !CanBeAligned(PlayerOf(row))).ToList())
            {
                Substitute(_reserves, row, true, _ => true);
                if (row.num_position > Starters || (row.id_bplayer > 0 && (int)PlayerOf(row).Position == row.num_position))
                    continue;
                if (Bench.Find(other => (int)PlayerOf(other).Position == row.num_position && CanBeAligned(PlayerOf(other))) is { } better)
                    _coach.Lineup_SwitchRowPositions(row, better);
            }
        }

        /// <summary>Fills the squad up to its minimum; a computer club that has too few players finds new ones.</summary>
        public void FillSquad()
        {
            int missing = MinMeetPlayers - Dressed.Count();
            foreach (var (free, reserve) in _rows.Where(row => row.aligned && row.id_bplayer == 0).Zip(_reserves).Take(missing).ToList())
            {
                _coach.Lineup_SwitchRowPositions(free, reserve);
                _reserves.Remove(reserve);
                missing--;
            }
            if (missing > 0 && !DAO_TEAM.IsMyTeam(_idTeam))
                _coach.manager_Team.GenerateTeamBplayers(_idTeam, false, missing + 2);
        }

        /// <summary>Those at the end of the bench go first.</summary>
        public void LimitForeigners()
        {
            int excess = Dressed.Count(row => PlaceOf(row) == N_BPLAYER_PLACE.Foreign) - DAO_COMPETITION.GetCompetition_MaxForeignBplayers(_competition);
            foreach (var row in Dressed.Reverse().ToList())
            {
                if (excess <= 0)
                    return;
                if (PlaceOf(row) != N_BPLAYER_PLACE.Foreign)
                    continue;
                Substitute(_reserves, row, true, other => PlaceOf(other) != N_BPLAYER_PLACE.Foreign);
                if (row.id_bplayer == 0 || PlaceOf(row) != N_BPLAYER_PLACE.Foreign)
                    excess--;
            }
        }

        public void BringNationals()
        {
            int missing = DAO_COMPETITION.GetCompetition_MinNationalBplayers(_competition) - CountNationals();
            if (missing <= 0)
                return;
            var free = new Queue<CTeam_lineup_position>(_rows.Where(row => row.aligned && row.id_bplayer == 0));
            foreach (var reserve in _reserves.Where(row => IsNational(PlaceOf(row))).ToList())
            {
                if (missing <= 0 || !free.TryDequeue(out var row))
                    break;
                _coach.Lineup_SwitchRowPositions(row, reserve);
                _reserves.Remove(reserve);
                missing--;
            }
            foreach (var row in Dressed.Reverse().Where(row => !IsNational(PlaceOf(row))).ToList())
            {
                if (missing <= 0)
                    return;
                long before = row.id_bplayer;
                Substitute(_reserves, row, false, other => IsNational(PlaceOf(other)));
                if (row.id_bplayer != before)
                    missing--;
            }
        }

        public void FillStarters()
        {
            foreach (var row in _rows.Where(row => row.num_position <= Starters && row.id_bplayer == 0).ToList())
                Substitute(Bench, row, false, _ => true);
        }

        /// <summary>Dressed players first, without gaps.</summary>
        public List<CTeam_lineup_position> Order()
        {
            _rows = [.. _rows.OrderByDescending(row => row.aligned).ThenBy(row => row.id_bplayer == 0).ThenBy(row => row.num_position)];
            for (int i = 0; i < _rows.Count; i++)
                _rows[i].UpdateNum_position((short)(i + 1));
            return _rows;
        }

        /// <summary>
        /// The best candidate takes the slot with its minutes. Without one the slot may be emptied; a third of its
        /// minutes stays to be shared out.
        /// </summary>
        private void Substitute(List<CTeam_lineup_position> candidates, CTeam_lineup_position row, bool mayEmpty, Predicate<CTeam_lineup_position> condition)
        {
            int minutes = row.minutes;
            bool isStarter = row.num_position <= Starters;
            float Fit(CTeam_lineup_position other) => isStarter
                ? GetBplayerAverageLineupByPosition(PlayerOf(other), (N_BPLAYER_POSITION)row.num_position)
                : GetBplayerAverageWithCurrentState(PlayerOf(other));
            var fitting = candidates.FindAll(condition);
            if (fitting.Count > 0)
            {
                if (fitting.MaxBy(Fit) is not { } best || Fit(best) <= 0)
                    return;
                _coach.Lineup_SwitchRowPositions(row, best);
                candidates.Remove(best);
                row.UpdateMinutes(minutes);
            }
            else if (mayEmpty && _emptyReserves.Count > 0)
            {
                _coach.Lineup_SwitchRowPositions(row, _emptyReserves[0]);
                _emptyReserves.RemoveAt(0);
                row.UpdateMinutes(minutes / 3);
            }
        }
    }

    /// <summary>Brings the planned minutes to exactly those of a match, position by position.</summary>
    private sealed class MinutePlan(List<CTeam_lineup_position> rows, Dictionary<long, CBplayer> players, int total, int length)
    {
        private readonly int[] _byPosition = new int[Starters + 1];

        private readonly List<CTeam_lineup_position> _dressed = [.. rows.Where(row => row.aligned && row.id_bplayer > 0)];

        private int Planned => _dressed.Sum(row => row.minutes);

        public void Balance()
        {
            foreach (var row in _dressed)
                _byPosition[row.num_position <= Starters ? row.num_position : PositionOf(row)] += row.minutes;
            Cut();
            FillPositions();
            FillAnybody();
            for (int i = _dressed.Count - 1, excess = Planned - total; i >= 0 && excess > 0; i--)
                excess -= Take(_dressed[i], excess);
        }

        private int PositionOf(CTeam_lineup_position row) => Math.Clamp((int)players[row.id_bplayer].Position, 1, Starters);

        private static int Take(CTeam_lineup_position row, int minutes)
        {
            int taken = Math.Min(minutes, row.minutes);
            row.UpdateMinutes(row.minutes - taken);
            return taken;
        }

        /// <summary>Everybody gives a little, the end of the bench first.</summary>
        private void Cut()
        {
            int excess = Planned - total;
            while (excess > 0)
                for (int i = _dressed.Count - 1; i >= 0 && excess > 0; i--)
                {
                    int taken = Take(_dressed[i], excess > 3 ? 3 : 1);
                    _byPosition[PositionOf(_dressed[i])] -= taken;
                    excess -= taken;
                }
        }

        /// <summary>The emptiest position is filled by those whose own it is.</summary>
        private void FillPositions()
        {
            for (int missing = total - Planned; missing > 0;)
            {
                int position = Enumerable.Range(1, Starters).MinBy(p => _byPosition[p]);
                if (_byPosition[position] >= length)
                    return;
                var candidates = _dressed.FindAll(row => PositionOf(row) == position && row.minutes < length);
                if (candidates.Count == 0)
                {
                    _byPosition[position] = length;
                    continue;
                }
                int share = (int)Math.Ceiling(Math.Min(length - _byPosition[position], missing) / (double)candidates.Count), offer = 0;
                foreach (var row in candidates)
                {
                    offer += share;
                    int given = Math.Clamp(offer, 0, Math.Min(length - row.minutes, length - _byPosition[position]));
                    row.UpdateMinutes(row.minutes + given);
                    _byPosition[position] += given;
                    missing -= given;
                    offer -= given;
                    if (_byPosition[position] >= length)
                        break;
                }
            }
        }

        private void FillAnybody()
        {
            for (int missing = total - Planned; missing > 0;)
            {
                int before = missing;
                foreach (var row in _dressed)
                {
                    if (missing <= 0)
                        break;
                    int given = Math.Min(length - row.minutes, missing / rows.Count * 2 + 2);
                    row.UpdateMinutes(row.minutes + given);
                    missing -= given;
                }
                // Nobody has room left: the squad is too small for a match.
                if (missing == before)
                    return;
            }
        }
    }
}
