using System.Numerics;

namespace Benchside.Screens;

/// <content>What an arena is made of.</content>
public sealed partial class ArenaInterior
{
    /// <summary>The share of the seats that are taken where nobody has counted.</summary>
    private const float UsualFans = 0.74f;

    /// <summary>As many as have come today, or else to the last match here.</summary>
    private float FansOf(CMatch? match)
    {
        if ((match ?? (arenaTeam is null ? null : DAO_Match.GetLastMatchLocalWithTicketsFromTeam(arenaTeam.id))) is not { } counted
            || DAO_Stats_match.GetStatsFromMatch(counted.id, false) is not { attendance: > 0 } stats)
            return UsualFans;
        long seats = arenaTeam is null ? arena!.Data.stands_capacity : DAO_TEAM.GetTeamArenaCapacity(arenaTeam);
        return seats <= 0 ? UsualFans : Math.Clamp((float)stats.attendance / seats, 0, 1);
    }

    private void AddHall(float wall, float height, int lighting, int blocks)
    {
        Scene.Add(new Solid(Mesh.Rectangle(new(0, -0.03f, 0), new(2 * wall + 44, 0, 0), new(0, 0, 2 * wall + 30), "#1d2639", 40)));
        Scene.Add(new Solid(HallModel.Walls(wall, height, kit.First)));
        Scene.Add(new Solid(HallModel.Girders(wall, height)));
        Scene.Add(new Solid(HallModel.Lamps(height, lighting)) { IsLight = true });
        // Where no stand hides it yet, the name of the club fills the wall: they grow from the far side, along the ends, to the near one.
        Vector3[] free = blocks <= 3 ? [Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ] : blocks <= 7 ? [Vector3.UnitZ] : [];
        if (free.Length > 0 && name.Length > 0)
        {
            var letters = HallModel.WallName(name, kit.Second.Brightness > 0.25f ? kit.Second : Colour.White);
            foreach (var outwards in free)
                Scene.Add(new Solid(Mesh.Rectangle(Bowl.Side(outwards, wall - 0.4f) + Vector3.UnitY * height * 0.32f, StandModel.Right(outwards) * 13,
                    -Vector3.UnitY * 2.2f, "#c4c4c4")) { Picture = letters, IsCutOut = true, IsLight = true });
        }
    }

    private void AddStands(List<Block> stands)
    {
        Parallel.ForEach(stands.Where(stand => stand.Type != N_ARENA_STAND_TYPE.None), stand =>
        {
            var key = (stand.Ring, stand.Item, stand.Type, !stand.IsInConstruction);
            lock (blocks)
                if (blocks.ContainsKey(key))
                    return;
            var mesh = StandModel.Block(stand.Ring, stand.Item, Look(stand));
            lock (blocks)
                blocks[key] = mesh;
        });
        foreach (var stand in stands)
        {
            if (stand.Type != N_ARENA_STAND_TYPE.None)
                Scene.Add(new Solid(blocks[(stand.Ring, stand.Item, stand.Type, !stand.IsInConstruction)]));
            if (stand.IsInConstruction)
                Scene.Add(new Solid(StandModel.Scaffold(stand.Ring, stand.Item)));
        }
    }

    /// <summary>The better the seats, the more they stand out.</summary>
    private StandLook Look(Block stand) => new(
        stand.Type switch { N_ARENA_STAND_TYPE.VIP => "#c8963c", N_ARENA_STAND_TYPE.Tribune => kit.Second, _ => kit.First },
        stand.Type == N_ARENA_STAND_TYPE.VIP ? "#2b2430" : "#262f45",
        stand.IsInConstruction ? 0 : fans,
        [kit.First, kit.First, kit.First, kit.Second, kit.Second, "#f2f1ec", "#dfe3ea", "#8f9bb3", "#2b3245", "#3f5f8f", "#b0483c"]);

    private void AddCourt(CCOMPETITION? competition)
    {
        var court = Scene.Add(new Solid(Mesh.Rectangle(new(0, 0.01f, 0), new(32, 0, 0), new(0, 0, 19), "#a3a3a3", 24)));
        void Paint(Picture? picture) => Load(court, picture, 2048, 1216);
        if (competition is null)
            manager_Images.GetTeamCourt(arenaTeam, Paint);
        else
            manager_Images.GetCompetitionCourt(competition, Paint);
        foreach (int side in (int[])[-1, 1])
            foreach (var part in HallModel.Basket(side, kit.First))
                Scene.Add(part);
        Scene.Add(new Solid(HallModel.Benches(kit.First, kit.Second)));
        if (arenaTeam is not null && competition is null)
        {
            Dress((kit.First, kit.Second));
        }
    }

    /// <summary>Who warms up, in which shirts.</summary>
    /// <param name="guests">Null while nobody visits: then the squad has both halves.</param>
    public void Dress((Colour Shirt, Colour Trim) home, (Colour Shirt, Colour Trim)? guests = null)
    {
        Scene.Solids.RemoveAll(Squad.Contains);
        Squad = FigureModel.WarmUp(home, guests);
        Scene.Solids.AddRange(Squad);
        module_Cameras.View.Redraw();
    }

    /// <summary>Boards beside the court, and light strips below the upper rings.</summary>
    private void AddBoards(List<Block> stands)
    {
        var pictures = new List<Bitmap>();
        if (arenaTeam is not null)
        {
            var contracts = DAO_Finances_sponsor.GetSecondarySponsorsFromTeam(arenaTeam.id);
            if (manager_Finances.GetMainSponsorFromTeam(arenaTeam.id, false) is { } main)
                contracts.Insert(0, main);
            foreach (var contract in contracts.Take(4))
                if (DAO_SPONSOR.GetSPONSOR(contract.id_sponsor) is { } sponsor)
                    manager_Images.SetSponsorLogo(null, sponsor, logo => pictures.Add(HallModel.BoardPicture(logo, sponsor.name ?? "", "#eef1f7", "dark")));
        }
        pictures.Add(HallModel.BoardPicture(null, name, kit.First, kit.Ink));
        if (pictures.Count == 1)
            pictures.Add(HallModel.BoardPicture(null, name, kit.Second, kit.Second.Brightness > 0.6f ? "dark" : Colour.White));
        int next = 0;
        void Add(Mesh mesh) => Scene.Add(new Solid(mesh) { Picture = pictures[next++ % pictures.Count], IsLight = true });
        float length = Bowl.Length(-0.7f);
        for (int i = -6; i < 6; i++)
            // In the middle of the far side stand benches and table, the near side is open to the camera.
            if (i is not (-6 or -1 or 0 or 5))
                Add(HallModel.Board(i * length / 12 + 0.15f, (i + 1) * length / 12 - 0.15f, -0.7f, 0.05f, 0.82f));
        Scene.Add(new Solid(Mesh.Rectangle(new(0, 0.41f, -9.7f), new(5.7f, 0, 0), new(0, -0.72f, 0), Colour.White)) { Picture = pictures[0], IsLight = true });
        for (int ring = 2; ring <= rings; ring++)
        {
            var place = Ring.Of(ring);
            foreach (var stand in stands.Where(stand => stand.Ring == ring && stand.Type != N_ARENA_STAND_TYPE.None))
            {
                var (from, to) = Ring.Share(ring, stand.Item);
                float begin = Bowl.Along(from, place.Begin - 0.05f, place.Middle), end = Bowl.Along(to, place.Begin - 0.05f, place.Middle);
                Add(HallModel.Board(begin, end, place.Begin - 0.05f, place.Height - 1.2f, place.Height - 0.25f));
            }
        }
    }

    /// <summary>Shields, scoreboard and the shirts that nobody wears any more.</summary>
    private void AddPictures(float wall, float height, CCOMPETITION? competition)
    {
        void Hang(Picture? logo)
        {
            foreach (var part in HallModel.Scoreboard(Level(N_ARENA_EQUIPMENT_TYPE.Scoreboard), wall, height, HallModel.ScorePicture(name, kit.First, logo)))
                Scene.Add(part);
            if (logo is null)
                return;
            float size = height * 0.2f;
            foreach (var outwards in (Vector3[])[Vector3.UnitX, -Vector3.UnitX])
            {
                var at = Bowl.Side(outwards, wall - 0.4f) + Vector3.UnitY * (height - 1.4f - size / 2);
                Scene.Add(new Solid(Mesh.Rectangle(at, StandModel.Right(outwards) * size, -Vector3.UnitY * size, "#d0d0d0"))
                {
                    Picture = logo.ToBitmap(256, 256),
                    IsCutOut = true,
                    IsLight = true,
                });
            }
            module_Cameras.View.Redraw();
        }
        if (competition is null)
            manager_Images.SetTeamLogo(null, arenaTeam, Hang);
        else
            manager_Images.SetCompetitionLogo(null, competition, Hang);
        if (competition is null && arenaTeam is not null)
            AddRetiredShirts(arenaTeam, wall, height);
    }

    /// <summary>High on the far wall, on both sides of the scoreboard.</summary>
    private void AddRetiredShirts(CTEAM team, float wall, float height)
    {
        const int most = 12;
        var retired = DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(team.id, true);
        float width = height > 20 ? 2.6f : 1.7f;
        hasRetiredShirts = retired.Count > 0;
        if (!hasRetiredShirts)
            return;
        var (numbers, scene) = (new Team_JerseyNumbers_Helper(), Scene);
        numbers.SetUp(team, () =>
        {
            for (int i = 0; i < Math.Min(most, retired.Count); i++)
            {
                float x = (i % 2 == 0 ? -1 : 1) * (4 + width * 0.7f + i / 2 * width * 1.25f);
                scene.Add(new Solid(Mesh.Rectangle(Bowl.Side(-Vector3.UnitZ, wall - 0.5f) + new Vector3(x, height - 1.8f - width * 0.65f, 0), new(width, 0, 0),
                    new(0, -width * 1.3f, 0), "#d8d8d8"))
                {
                    IsLight = true, Picture = RetiredShirts.Paint(team, retired[i], numbers).ToBitmap(260, 338),
                });
            }
            module_Cameras.View.Redraw();
        });
    }

    private void Load(Solid solid, Picture? picture, int width, int height)
    {
        solid.Picture = picture?.ToBitmap(width, height);
        module_Cameras.View.Redraw();
    }
}
