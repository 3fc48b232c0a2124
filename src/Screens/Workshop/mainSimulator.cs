using System.Collections;
using static Benchside.Simulator.CEnums;

namespace Benchside.Screens;

/// <summary>A match between two made-up sides, without a game around it: shows whether the rule files alone play one.</summary>
public sealed class mainSimulator : Component
{
    private const int MostPeriods = 10, Players = 10;
    private const float Rating = 70, SecondsBetweenPauses = 1 / 23f;

    /// <summary>Hears every line that is written to the log.</summary>
    public Action<string>? Said { get; init; }

    public void Launch() => StartRoutine(Test());

    private IEnumerator Test()
    {
        if (!SIMULATOR.loaded)
        {
            Say("simulator - 0");
            yield return SIMULATOR.Load();
            yield return Wait.Seconds(0.1);
        }
        var engine = new CPlayMatch(SIMULATOR.Rules);
        engine.LoadMatch(MakeInput(), Randoms.For(nameof(mainSimulator)));
        Say("simulator - 4");
        yield return Wait.Seconds(0.1);
        Say("simulator - 5");

        double pause = Clock.RealTime;
        for (int period = 1; period <= MostPeriods && !engine.HasMatchEnded(); period++)
        {
            for (bool goesOn = engine.StartQuarter(true); goesOn;)
                goesOn = engine.stepPlay(true);
            engine.EndQuarter();
            if (Clock.RealTime - pause <= SecondsBetweenPauses)
                continue;
            pause = Clock.RealTime;
            Say("simulator - 6");
            yield return Wait.Seconds(0.1);
        }
        Say("simulator - 7");
        yield return Wait.Seconds(0.1);
        Say($"{engine.m_match.GetPuntosLocal()}  {engine.m_match.GetPuntosVisitante()}");
        Say("simulator - 8");
    }

    private void Say(string line)
    {
        Log.Info(line);
        Said?.Invoke(line);
    }

    /// <summary>Two men for each place, the second half of them on the bench.</summary>
    private static CInputMatch MakeInput()
    {
        var input = new CInputMatch(4) { id_match = 1 };
        input.setParams(N_RULE_TYPE.FIBA, []);
        foreach (bool isLocal in (bool[])[true, false])
        {
            var team = input.getTeam(isLocal);
            (team.lID, team.sNombre) = isLocal ? (1, "Home") : (2, "Away");
            for (int i = 0; i < Players; i++)
                team.Insert(MakePlayer(team.lID * 100 + i, (enPosicion)(i % 5 + 1)));
            for (int quarter = 1; quarter <= input.numQuartersMatch + 1; quarter++)
                for (int place = 1; place <= 5; place++)
                {
                    input.getInitialPlayersByQuarter(isLocal, quarter).Add(new((enPosicion)place, team.lID * 100 + place - 1));
                    input.getPendingChangesByQuarter(isLocal, quarter).Add(new((enPosicion)place, input.m_quarterMinutes / 2, team.lID * 100 + place + 4));
                }
            var tactics = input.getTactics(isLocal);
            (tactics.innerGame, tactics.aggressiveness, tactics.defensivePressure) = (50, enNivelAgresividad.enNANormal, enPresionDefensiva.enPDNormal);
        }
        return input;
    }

    private static clsJugador MakePlayer(long id, enPosicion position)
    {
        var player = new clsJugador { lID = id, wsApodo = $"P{id}", nPosicion = position, iAltura = 185 + 5 * (int)position };
        // Every rating and bonus is a field of its own.
        foreach (var field in typeof(clsJugador).GetFields().Where(field => field.FieldType == typeof(float)))
            field.SetValue(player, Rating);
        player.dMinutoDesdeQueJuega = player.dLastMoralChange = 0;
        foreach (var fit in (Action<float>[])[player.SetBase, player.SetEscolta, player.SetAlero, player.SetAlaPivot, player.SetPivot])
            fit(0);
        return player;
    }
}

/// <summary>A page with the one button that starts it.</summary>
public sealed class Manager_Scene_Simulator_Test : Manager_Scene_Base
{
    public const string Scene = "Scene_Simulator_Test";

    [GetDependency] private readonly Module_UI module_UI = null!;

    protected override void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        module_UI.Object.Add(WorkshopTemplates.Simulator().Object);
        LoadingScreen.HideLoading();
    }
}
