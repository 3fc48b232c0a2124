namespace Benchside.Probe;

/// <summary>Prints a match as its play-by-play and box scores.</summary>
internal sealed class MatchTeller
{
    private int _home, _away;

    public bool Tell(CMatch match)
    {
        SIMULATOR_LINKER.LoadMatch(match, userIsTeamB: false);
        while (!SIMULATOR_LINKER.HasMatchEnded())
        {
            if (!SIMULATOR_LINKER.StartQuarter())
                return false;
            bool goesOn;
            do
            {
                goesOn = SIMULATOR_LINKER.StepQuarterPlay(false);
                foreach (var line in SIMULATOR_LINKER.GetPendingComments() ?? [])
                    Print(line);
            }
            while (goesOn);
            Console.WriteLine();
            if (!SIMULATOR_LINKER.EndQuarter())
                return false;
        }
        Print(SIMULATOR_LINKER.GetTeamLocal()!);
        Print(SIMULATOR_LINKER.GetTeamVisiting()!);
        return true;
    }

    private void Print(COutputMatchWriter.TLine line)
    {
        foreach (var entry in line.statistics)
        {
            int points = entry.type switch { "basket_1_point" => 1, "basket_2_points" => 2, "basket_3_points" => 3, _ => 0 } * entry.number;
            if (SIMULATOR_LINKER.GetTeamLocal()!.GetJugador(entry.idPlayer) is not null)
                _home += points;
            else
                _away += points;
        }
        string text = line.tokens.Aggregate(Text(line.text), (phrase, token) =>
            phrase.Replace(token.name, token.type is "literal" or "player_position" ? Text(token.wStrValue) : token.wStrValue));
        var time = TimeSpan.FromSeconds(line.quarter_time);
        Console.WriteLine($"{SIMULATOR_LINKER.GetCurrentQuarter()}  {time:mm\\:ss}  {_home,3} - {_away,-3}  {char.ToUpper(text[0])}{text[1..]}");
    }

    private static string Text(string key) => LocaleManager.getLiteral(key) ?? "";

    private static void Print(clsEquipo team)
    {
        Console.WriteLine($"{team.sNombre,-24} min  pts   2p    3p    ft   or  dr  as  st  to  bl  pf  val");
        foreach (var player in team.GetJugadores_List().OrderByDescending(player => player.GetEstadistica().dMinutos))
        {
            var line = player.GetEstadistica();
            Console.WriteLine($"{player.wsApodo,-24}{line.dMinutos,4:0} {line.GetPuntos(),4} {line.iCanastas2,2}/{line.iIntentos2,-2} {line.iCanastas3,2}/{line.iIntentos3,-2} "
                + $"{line.iCanastas1,2}/{line.iIntentos1,-2} {line.iRebotesOfensivos,3} {line.iRebotesDefensivos,3} {line.iAsistencias,3} {line.iRecuperaciones,3} "
                + $"{line.iPerdidas,3} {line.iTapones,3} {line.GetPersonales(),3} {line.GetValoracion(),4}");
        }
        Console.WriteLine();
    }
}
