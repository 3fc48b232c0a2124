namespace Benchside.Logic;

/// <content>The plan that a match is played by: who starts each quarter, and who relieves whom in which minute.</content>
public sealed partial class Manager_Coach
{
    /// <summary>The halves of colleges are planned as two quarters each, or starters would play a quarter of an hour without a rest.</summary>
    private const int PlannedQuarters = 4;

    /// <param name="competition">Null: the rules of the running game.</param>
    public void Quarters_GenerateFromLineup(long id_team, CCOMPETITION? competition)
    {
        int quarters = DAO_COMPETITION.GetMatch_TotalQuarters(competition), minutes = DAO_COMPETITION.GetMatch_QuarterMinutes(competition);
        var squad = new List<QuartersSlotHelper>();
        foreach (var row in DAO_Team_lineup_position.GetMeetingFromTeam(id_team))
            if (DAO_Bplayer.GetBplayer(row.id_bplayer) is { } player)
                squad.Add(new((byte)(squad.Count + 1), player, row.minutes));
        var plan = new QuarterPlan(squad, quarters * minutes / PlannedQuarters);
        foreach (int position in plan.Build())
            ULog.Log(this, ULogFilter.Match, $"GENERATE QUARTER ERROR => could not fill minutes for position: {position}");
        Store(id_team, plan, quarters, minutes);
    }

    private static void Store(long id_team, QuarterPlan plan, int quarters, int minutes)
    {
        var changes = DAO_Team_quarter_change.GetAllAvailableChangesFromTeam(id_team);
        int used = 0;
        // The extra time repeats the first quarter.
        for (int quarter = 1; quarter <= quarters + 1; quarter++)
        {
            int start = quarter <= quarters ? (quarter - 1) * minutes : 0;
            var row = DAO_Team_quarter.GetQuarterFromTeam(id_team, quarter);
            if (row is null)
                DAO_Insert.Team_quarter(row = new CTeam_quarter { id_team = id_team, quarter = (short)quarter });
            row.UpdateId_bplayer_1(plan[0, start]);
            row.UpdateId_bplayer_2(plan[1, start]);
            row.UpdateId_bplayer_3(plan[2, start]);
            row.UpdateId_bplayer_4(plan[3, start]);
            row.UpdateId_bplayer_5(plan[4, start]);
            foreach (var (position, minute, id) in plan.Changes(start, minutes))
                Write(used < changes.Count ? changes[used++] : AddChange(id_team), quarter, position + 1, minute, id);
        }
        for (; used < changes.Count; used++)
            Write(changes[used], 0, 0, 0, 0);
    }

    private static CTeam_quarter_change AddChange(long id_team)
    {
        var change = new CTeam_quarter_change { id_team = id_team };
        DAO_Insert.Team_quarter_change(change);
        return change;
    }

    private static void Write(CTeam_quarter_change change, int quarter, int position, int minute, long id_bplayer)
    {
        change.UpdateQuarter((short)quarter);
        change.UpdatePosition((short)position);
        change.UpdateMinute((short)minute);
        change.UpdateId_bplayer_in(id_bplayer);
    }

    /// <summary>A dressed player, with the minutes that are still to be placed.</summary>
    /// <param name="number">His place among the dressed, from 1.</param>
    private sealed class QuartersSlotHelper(byte number, CBplayer player, int minutes)
    {
        private readonly float[] _byPosition =
        [
            player.Data.point_guard, player.Data.shooting_guard, player.Data.forward, player.Data.power_forward, player.Data.center,
        ];

        public byte Number => number;

        public long Id => player.id;

        /// <summary>Below 0: how much more than planned he plays.</summary>
        public int Remaining { get; set; } = minutes;

        public int PerQuarter { get; } = (int)Math.Round((double)minutes / PlannedQuarters, MidpointRounding.ToEven);

        public float Average { get; } = DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player);

        /// <summary>Five minutes more than planned is too much.</summary>
        public bool IsTired => Remaining < -4;

        /// <summary>From 0 for the point guard.</summary>
        public float At(int position) => Average * _byPosition[position];

        /// <summary>His positions from 0, the best first.</summary>
        public int[] BestPositions => field ??= Array.ConvertAll(DAO_Bplayer.GetPlayerPositionsOrderedByQuality(player.id), position => (int)position - 1);
    }

    /// <summary>Every minute of a match at every position, and who plays it.</summary>
    /// <param name="minutes">Of a planned quarter.</param>
    private sealed class QuarterPlan(List<QuartersSlotHelper> squad, int minutes)
    {
        /// <summary>The player's number, or 0: minute after minute, for each position of each quarter.</summary>
        private readonly byte[] _cells = new byte[PlannedQuarters * Starters * minutes];

        private ref byte Cell(int quarter, int position, int minute) => ref _cells[(quarter * Starters + position) * minutes + minute];

        /// <summary>0 where nobody could be found.</summary>
        /// <param name="minute">Of the match.</param>
        public long this[int position, int minute] => Cell(minute / minutes, position, minute % minutes) is > 0 and var number ? squad[number - 1].Id : 0;

        /// <returns>The positions, from 1, that could not be filled.</returns>
        public List<int> Build()
        {
            for (int position = 0; position < Math.Min(Starters, squad.Count); position++)
                PlaceStarter(squad[position], position);
            var ranked = squad.OrderByDescending(player => player.Average).ToList();
            foreach (int limit in (int[])[1, 2])
                foreach (var player in ranked)
                    PlaceReserve(player, limit);
            return [.. Enumerable.Range(0, Starters).Where(position => !Fill(position, ranked)).Select(position => position + 1)];
        }

        /// <summary>Who comes in during a period, in the order of the clock.</summary>
        /// <param name="start">The minute of the match in which it begins.</param>
        public IEnumerable<(int Position, int Minute, long Id)> Changes(int start, int length)
        {
            for (int minute = 1; minute < length; minute++)
                for (int position = 0; position < Starters; position++)
                    if (this[position, start + minute] != this[position, start + minute - 1])
                        yield return (position, minute, this[position, start + minute]);
        }

        /// <summary>He opens the odd quarters and ends the even ones.</summary>
        private void PlaceStarter(QuartersSlotHelper player, int position)
        {
            for (int quarter = 0; quarter < PlannedQuarters && player.Remaining > 0; quarter++)
                Place(player, quarter, position, player.PerQuarter, fromStart: quarter % 2 == 0);
            // What could not be placed is left to the others.
            player.Remaining = 0;
        }

        private void PlaceReserve(QuartersSlotHelper player, int positionLimit)
        {
            if (player.Remaining <= 0)
                return;
            foreach (int position in player.BestPositions.Take(positionLimit))
                for (int quarter = 0; quarter < PlannedQuarters && player.Remaining > 0; quarter++)
                    Place(player, quarter, position, Math.Min(quarter < PlannedQuarters / 2 ? 5 : 10, player.Remaining), fromStart: true);
        }

        private void Place(QuartersSlotHelper player, int quarter, int position, int amount, bool fromStart)
        {
            // Even who plans for less than a minute gets one.
            int left = Math.Max(1, amount);
            for (int i = 0; i < minutes && left > 0 && player.Remaining > 0; i++)
            {
                int minute = fromStart ? i : minutes - 1 - i;
                if (Cell(quarter, position, minute) > 0)
                    continue;
                left--;
                if (!IsOnCourt(player, quarter, minute))
                    Put(player, quarter, position, minute);
            }
        }

        private void Put(QuartersSlotHelper player, int quarter, int position, int minute)
        {
            Cell(quarter, position, minute) = player.Number;
            player.Remaining--;
        }

        private bool IsOnCourt(QuartersSlotHelper player, int quarter, int minute)
        {
            for (int position = 0; position < Starters; position++)
                if (Cell(quarter, position, minute) == player.Number)
                    return true;
            return false;
        }

        /// <summary>Who is there stays, unless he is tired; else the best for the place comes.</summary>
        private bool Fill(int position, List<QuartersSlotHelper> ranked)
        {
            bool isFull = true;
            for (int quarter = 0; quarter < PlannedQuarters; quarter++)
                for (int minute = 0; minute < minutes; minute++)
                {
                    if (Cell(quarter, position, minute) > 0)
                        continue;
                    var before = minute > 0 && Cell(quarter, position, minute - 1) is > 0 and var number ? squad[number - 1] : null;
                    var next = before is { IsTired: false } && !IsOnCourt(before, quarter, minute) ? before : Best(ranked, quarter, position, minute);
                    if (next is null)
                        isFull = false;
                    else
                        Put(next, quarter, position, minute);
                }
            return isFull;
        }

        private QuartersSlotHelper? Best(List<QuartersSlotHelper> ranked, int quarter, int position, int minute)
        {
            QuartersSlotHelper? best = null, tired = null;
            foreach (var player in ranked)
            {
                if ((best is not null && player.At(position) <= best.At(position)) || IsOnCourt(player, quarter, minute))
                    continue;
                if (player.IsTired)
                    tired = player;
                else
                    best = player;
            }
            return best ?? tired;
        }
    }
}
