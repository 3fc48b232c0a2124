using System.Numerics;

namespace Benchside.Screens;

/// <summary>The trophy on the floor on which it was won, with every light on it.</summary>
public sealed class MyTeamChampion : VarnoClass
{
    private const float TrophySize = 3.1f, FlightSeconds = 5;

    [GetDependency] private readonly Module_Cameras module_Cameras = null!;

    private readonly ArenaInterior hall = new();

    /// <param name="decider">The club's last match in the competition.</param>
    public void Setup(CCOMPETITION competition, CTEAM team, CMatch? decider)
    {
        var (arena, host) = DAO_ARENA.GetArenaMatch(decider);
        hall.Setup(arena ?? DAO_TEAM.GetTeamArena(team)!, host ?? team, DAO_COMPETITION.IsCompetitionMatchNeutral(competition, decider) ? competition : null);
        var scene = hall.Scene;
        // Nobody warms up tonight: they stand around the trophy.
        foreach (var part in hall.Squad)
            part.IsVisible = false;
        scene.Solids.AddRange(FigureModel.Celebration(DAO_TEAM.GetTeamColor1(team), DAO_TEAM.GetTeamColor2(team)));
        // The stands lie in the dark.
        (scene.Ambient, scene.SunStrength, scene.Lamps) = (scene.Ambient * 0.55f, 0.3f, (new(0, 2, 0), new(11, 9, 10), 1.15f));
        Colour first = DAO_TEAM.GetTeamColor1(team), second = DAO_TEAM.GetTeamColor2(team);
        scene.Add(new Solid(Mesh.Turn("#20242f", 56, new(0, 0), new(2.5f, 0), new(2.5f, 0.34f), new(1.85f, 0.36f), new(1.85f, 0.7f), new(1.2f, 0.72f),
            new(1.2f, 1.05f), new(0, 1.06f))) { Shine = 0.25f });
        foreach (var (radius, height, colour) in new[] { (2.51f, 0.22f, first), (1.86f, 0.58f, second), (1.21f, 0.93f, first) })
            scene.Add(new Solid(Mesh.Turn(colour, 56, new(radius, height), new(radius, height + 0.07f))) { IsLight = true });
        var place = Matrix4x4.CreateScale(TrophySize) * Matrix4x4.CreateRotationY(0.3f) * Matrix4x4.CreateTranslation(0, 1.06f, 0);
        foreach (var part in TrophyModel.Cup(competition))
        {
            part.Place = place;
            scene.Add(part);
        }
        foreach (float turn in (float[])[-0.42f, -0.16f, 0.16f, 0.42f])
            scene.Add(new Solid(Mesh.Turn("#fff2cf", 32, new(1.9f, 0), new(0.25f, 15)))
            {
                Opacity = 0.045f,
                IsLight = true,
                Place = Matrix4x4.CreateRotationZ(turn) * Matrix4x4.CreateTranslation(turn * -1.5f, 0.4f, -0.6f),
            });
    }

    /// <summary>The camera comes down from the roof.</summary>
    public void Show()
    {
        module_Cameras.Show(hall.Scene);
        module_Cameras.SetCamerasInScene([new(new(new(2.15f, 2.7f, 9.4f), new(2.15f, 2.75f, 0), 42))], 0, false);
        module_Cameras.View.Camera = new(new(-9, 9, 18), new(0, 2, 0), 52);
        module_Cameras.View.MoveTo(new(new(2.15f, 2.7f, 9.4f), new(2.15f, 2.75f, 0), 42), FlightSeconds);
    }

    public void Destroy() => hall.Destroy();
}
