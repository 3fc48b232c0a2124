namespace Benchside.Content;

/// <summary>Who meets whom: round robins and brackets, by the clubs' numbers in their group.</summary>
public static class Rounds
{
    /// <summary>The ties of a bracket in its first game, the better seed at home; winners of neighbours meet next.</summary>
    public static (int Home, int Away)[] Bracket(int clubs) => clubs switch
    {
        16 => [(1, 16), (8, 9), (5, 12), (4, 13), (2, 15), (7, 10), (6, 11), (3, 14)],
        8 => [(1, 8), (4, 5), (2, 7), (3, 6)],
        4 => [(1, 4), (2, 3)],
        2 => [(1, 2)],
        _ => throw new SourceException($"A bracket of {clubs} clubs does not exist"),
    };

    /// <summary>
    /// Everybody against everybody, at home and away; the second half repeats the first with the sides swapped. Nobody
    /// plays more than two games in a row at home or away, save at the turn.
    /// </summary>
    public static List<(int Home, int Away)[]> Double(int clubs)
    {
        int even = clubs + clubs % 2;
        var half = new List<(int, int)[]>();
        for (int round = 0; round < even - 1; round++)
        {
            var games = new List<(int, int)>();
            for (int i = 0; i < even / 2; i++)
            {
                // The last number stands still while the others go round.
                int one = i == 0 ? even - 1 : (round + i) % (even - 1), other = (round - i + even - 1) % (even - 1);
                bool swapped = i == 0 ? round % 2 == 1 : i % 2 == 1;
                var (home, away) = swapped ? (other, one) : (one, other);
                if (home < clubs && away < clubs)
                    games.Add((home + 1, away + 1));
            }
            half.Add([.. games]);
        }
        return [.. half, .. half.Select(games => games.Select(game => (game.Item2, game.Item1)).ToArray())];
    }
}
