namespace Benchside.Content;

/// <summary>
/// The 1230 games of the thirty professional clubs: 82 for each, 41 of them at home. Clubs 1 to 15 and 16 to 30 are the
/// conferences: rivals of the own one meet three or four times, the others twice.
/// </summary>
public static class ProfessionalSchedule
{
    private const int Clubs = 30, Conference = 15;

    public static List<(DateTime Day, List<(int Home, int Away)> Games)> Make(DateTime[] days)
    {
        for (int attempt = 0; attempt < 50; attempt++)
            if (Try(days, World.Random("professional schedule", attempt)) is { } schedule)
                return schedule;
        throw new SourceException("The professional season does not fit into its days");
    }

    private static List<(int Home, int Away)> AllGames()
    {
        var games = new List<(int, int)>();
        for (int east = 1; east <= Conference; east++)
            for (int west = Conference + 1; west <= Clubs; west++)
                games.AddRange([(east, west), (west, east)]);
        for (int first = 1; first <= Clubs; first += Conference)
            for (int i = 0; i < Conference; i++)
                for (int distance = 1; distance <= Conference / 2; distance++)
                {
                    int one = first + i, other = first + (i + distance) % Conference;
                    games.AddRange([(one, other), (other, one), (one, other)]);
                    // Two neighbours on each side are met three times only; the circle makes up for the extra home game.
                    if (distance > 2)
                        games.Add((other, one));
                }
        return games;
    }

    /// <summary>Fills day after day with the clubs that have most games left; null when some remain at the end.</summary>
    private static List<(DateTime, List<(int, int)>)>? Try(DateTime[] days, RandomSource random)
    {
        var left = AllGames();
        random.Shuffle(left);
        // Games in a row at home count up, those on the road count down.
        int[] remaining = new int[Clubs + 1], last = new int[Clubs + 1], lastButOne = new int[Clubs + 1], stand = new int[Clubs + 1];
        Array.Fill(last, -9);
        Array.Fill(lastButOne, -9);
        foreach (var (home, away) in left)
        {
            remaining[home]++;
            remaining[away]++;
        }
        var schedule = new List<(DateTime, List<(int, int)>)>();
        for (int day = 0; day < days.Length; day++)
        {
            int wanted = day >= days.Length - 3 ? Clubs / 2 : (int)Math.Round(left.Count / (double)(days.Length - day));
            var used = new HashSet<int>();
            var games = new List<(int Home, int Away)>();
            foreach (var game in left.Select(game => (game, need: remaining[game.Home] + remaining[game.Away] + random.NextDouble() * 2 - Weary(game)))
                .OrderByDescending(x => x.need).Select(x => x.game).ToList())
            {
                if (games.Count >= wanted)
                    break;
                var (home, away) = game;
                // Never three days in a row.
                if (used.Contains(home) || used.Contains(away) || Tired(home) || Tired(away))
                    continue;
                games.Add(game);
                used.Add(home);
                used.Add(away);
            }
            foreach (var game in games)
            {
                left.Remove(game);
                foreach (int club in (int[])[game.Home, game.Away])
                {
                    (lastButOne[club], last[club]) = (last[club], day);
                    remaining[club]--;
                }
                stand[game.Home] = Math.Max(stand[game.Home], 0) + 1;
                stand[game.Away] = Math.Min(stand[game.Away], 0) - 1;
            }
            if (games.Count > 0)
                schedule.Add((days[day], games));

            // Long home stands and long trips wait as long as they can.
            double Weary((int Home, int Away) game) => 1.5 * (Math.Max(0, stand[game.Home] - 2) + Math.Max(0, -stand[game.Away] - 2));
            bool Tired(int club) => last[club] == day - 1 && lastButOne[club] == day - 2;
        }
        return left.Count == 0 ? schedule : null;
    }
}
