using System.Numerics;
using SkiaSharp;

namespace Benchside.Screens;

/// <summary>What can be looked at in a museum.</summary>
public enum TrophiesType
{
    Champions,
    MVPs,
    Jerseys,
    Arena,
}

/// <summary>
/// A club's museum in 3D: its trophies along the far wall, the shirts of its great players on the left, their awards on
/// the right, and a model of its arena in the middle. How much of it there is depends on the level of the museum.
/// </summary>
public sealed class ArenaMuseum : VarnoClass
{
    /// <summary>The camera at the door, with the trophies before it; those before it in the list see one showcase each.</summary>
    private const int Overview = 4;

    private const float Width = 27, Depth = 20, Height = 5.9f, Case = 1.88f, TableAt = 3.6f, SideBegin = -1.4f;

    /// <summary>Which exhibit stands at each place, from left to right: the most important one in the middle.</summary>
    private static readonly int[] TrophyOrder = [9, 7, 5, 3, 1, 0, 2, 4, 6, 8, 10], AwardOrder = [9, 7, 5, 3, 1, 0, 2, 4, 6, 8],
        ShirtOrder = [24, 22, 4, 2, 0, 1, 3, 5, 23, 25, 20, 18, 10, 8, 6, 7, 9, 11, 19, 21, 28, 26, 16, 14, 12, 13, 15, 17, 27, 29];

    [GetDependency] private readonly Manager_Images manager_Images = null!;
    [GetDependency] private readonly Manager_Museum manager_Museum = null!;
    [GetDependency] private readonly Module_Cameras module_Cameras = null!;

    private readonly CTEAM team;
    private readonly CMUSEUM? level;
    private readonly Scene3D scene;
    private readonly Colour first, second;
    private readonly Dictionary<TrophiesType, (long[] Items, int[] Order, int Default, VirtualCamera[] Cameras)> showcases = [];

    public ArenaMuseum(CTEAM team)
    {
        this.team = team;
        level = DAO_MUSEUM.GetMUSEUM(DAO_Arena_data_equipment.GetEquipmentLevel_ByArena(DAO_TEAM.GetTeamArena(team), N_ARENA_EQUIPMENT_TYPE.Museum));
        (first, second) = (DAO_TEAM.GetTeamColor1(team), DAO_TEAM.GetTeamColor2(team));
        scene = new()
        {
            Background = "#0a0b10", Ambient = new(0.46f, 0.44f, 0.45f), Sun = Vector3.Normalize(new(0.12f, 1, 0.42f)), SunStrength = 0.6f,
            Lamps = (new(0, 2, -3), new(15, 7, 11), 0.75f), Fog = (16, 70, 0.3f),
        };
        AddHall();
        AddTrophies();
        AddAwards();
        AddShirts();
        AddArena();
        if (!HasItems(TrophiesType.Jerseys))
            AddPaintings(-1);
        if (!HasItems(TrophiesType.MVPs))
            AddPaintings(1);
        if (level is { tickets: true } || !IsBuiltByPlayer)
            AddTickets();
        if (level is { video_projector: true })
            AddProjector();
        if (level is { shop: true })
            AddShop();
        EventManager.AddListener<GameEvent_Museum_ZoomInTrophies>(OnZoomInTrophies);
        EventManager.AddListener<GameEvent_Museum_ZoomInMVPs>(OnZoomInMVPs);
        EventManager.AddListener<GameEvent_Museum_ZoomJerseys>(OnZoomJerseys);
        EventManager.AddListener<GameEvent_Museum_ZoomArena>(OnZoomArena);
    }

    public CTEAM Team => team;

    public void Show()
    {
        module_Cameras.Show(scene);
        module_Cameras.SetCamerasInScene(
        [
            new(new(new(0, 2.2f, 0.9f), new(0, 1.75f, -10), 58)), new(new(new(0.5f, 2.5f, SideBegin), new(-14, 2.4f, SideBegin), 50)),
            new(new(new(1.5f, 2.3f, SideBegin), new(14, 1.7f, SideBegin), 50)), new(new(new(0, 3.4f, TableAt + 5.4f), new(0, 1, TableAt), 40)),
            new(new(new(0, 3.1f, 1.5f), new(0, 1.75f, -9), 52)),
        ], Overview, false);
    }

    /// <summary>Its listeners would outlive it.</summary>
    public void Destroy()
    {
        EventManager.RemoveListener<GameEvent_Museum_ZoomInTrophies>(OnZoomInTrophies);
        EventManager.RemoveListener<GameEvent_Museum_ZoomInMVPs>(OnZoomInMVPs);
        EventManager.RemoveListener<GameEvent_Museum_ZoomJerseys>(OnZoomJerseys);
        EventManager.RemoveListener<GameEvent_Museum_ZoomArena>(OnZoomArena);
    }

    /// <summary>Whether there is anything to be seen close up.</summary>
    public bool HasItems(TrophiesType type) => showcases.ContainsKey(type);

    /// <summary>Whether the museum is large enough for that showcase.</summary>
    public bool HasRoom(TrophiesType type) => !IsBuiltByPlayer || type switch
    {
        TrophiesType.Champions => level is { trophies: true },
        TrophiesType.MVPs => level is { mvps: true },
        TrophiesType.Jerseys => level is { tshirts: true },
        _ => true,
    };

    /// <summary>Only who builds his own museum is held to its size. All others could do nothing about it.</summary>
    private bool IsBuiltByPlayer => DAO_TEAM.IsMyTeam(team) && !DAO_Team_finances.IsSimple;

    private void OnZoomInTrophies(GameEvent_Museum_ZoomInTrophies e) => ZoomIn(TrophiesType.Champions);

    private void OnZoomInMVPs(GameEvent_Museum_ZoomInMVPs e) => ZoomIn(TrophiesType.MVPs);

    private void OnZoomJerseys(GameEvent_Museum_ZoomJerseys e) => ZoomIn(TrophiesType.Jerseys);

    private void OnZoomArena(GameEvent_Museum_ZoomArena e) => ZoomIn(TrophiesType.Arena);

    private void ZoomIn(TrophiesType type)
    {
        if (!showcases.TryGetValue(type, out var showcase))
            return;
        var places = showcase.Order.Where(item => item < showcase.Items.Length).ToList();
        module_Cameras.SetCamerasInScene(showcase.Cameras, Math.Max(0, places.IndexOf(showcase.Default)), true);
        if (type != TrophiesType.Arena)
            manager_Museum.SetItemsList(showcase.Items, showcase.Order, showcase.Default);
    }

    private void AddHall()
    {
        // The floor is polished: it lies over a mirrored hall.
        scene.Add(new Solid(Mesh.Rectangle(new(0, 0, 4), new(Width, 0, 0), new(0, 0, Depth + 8), "#8d8d8d", 24)) { Opacity = 0.84f, Picture = Floor() });
        Colour wall = "#3a3d4b", panel = "#4a4e5f";
        var walls = new List<Mesh>
        {
            Mesh.Rectangle(new(0, Height / 2, -Depth / 2), new(Width, 0, 0), new(0, -Height, 0), wall, 16),
            Mesh.Rectangle(new(-Width / 2, Height / 2, 0), new(0, 0, -Depth - 8), new(0, -Height, 0), wall, 16),
            Mesh.Rectangle(new(Width / 2, Height / 2, 0), new(0, 0, Depth + 8), new(0, -Height, 0), wall, 16),
        };
        for (float x = -12.5f; x <= 12.5f; x += 2.5f)
            walls.Add(Mesh.Box(new(0.12f, Height, 0.1f), panel).At(x, Height / 2, -Depth / 2 + 0.05f));
        for (float z = -10; z <= 12; z += 2.5f)
            foreach (int side in (int[])[-1, 1])
                walls.Add(Mesh.Box(new(0.1f, Height, 0.12f), panel).At(side * (Width / 2 - 0.05f), Height / 2, z));
        AddMirrored(Mesh.Join(walls));
        // A line of light in the club's colour runs around the hall.
        scene.Add(new Solid(Mesh.Join(
            Mesh.Box(new(Width, 0.07f, 0.06f), first).At(0, 4.15f, -Depth / 2 + 0.2f),
            Mesh.Box(new(0.06f, 0.07f, Depth + 8), first).At(-Width / 2 + 0.2f, 4.15f, 0),
            Mesh.Box(new(0.06f, 0.07f, Depth + 8), first).At(Width / 2 - 0.2f, 4.15f, 0))) { IsLight = true });
        scene.Add(new Solid(Mesh.Rectangle(new(0, Height, 0), new(Width, 0, 0), new(0, 0, -Depth - 8), "#15161d", 10)));
        scene.Add(new Solid(Mesh.Join(Enumerable.Range(0, 10).SelectMany(i => new[] { -6.5f, -1, 4.5f }.Select(z =>
            Mesh.Box(new(0.5f, 0.05f, 0.5f), "#fff3d8").At((i - 4.5f) * 2.6f, Height - 0.04f, z))))) { IsLight = true });
        var name = HallName();
        scene.Add(new Solid(Mesh.Rectangle(new(0, 4.98f, -Depth / 2 + 0.14f), new(11, 0, 0), new(0, -1.1f, 0), Colour.White))
        {
            Picture = name,
            IsCutOut = true,
            IsLight = true,
        });
        manager_Images.SetTeamLogo(null, team, logo =>
        {
            if (logo is null)
                return;
            foreach (int side in (int[])[-1, 1])
                scene.Add(new Solid(Mesh.Rectangle(new(side * 7.2f, 4.98f, -Depth / 2 + 0.15f), new(1.2f, 0, 0), new(0, -1.2f, 0), Colour.White))
                {
                    Picture = logo.ToBitmap(256, 256),
                    IsCutOut = true,
                    IsLight = true,
                });
            module_Cameras.View.Redraw();
        });
    }

    /// <summary>Dark boards, with the light that falls before each showcase.</summary>
    private static Bitmap Floor() => Picture.Drawn(1350, 1400, (g, box) =>
    {
        var random = new RandomSource(21);
        for (int row = 0; row < 127; row++)
            for (float x = -random.Next(0, 110f); x < 1350;)
            {
                float length = random.Next(60f, 130f);
                g.Fill(SKRect.Create(x, row * 11, length, 11), ((Colour)"#65462f").Mix("#473122", random.NextSingle()));
                x += length;
            }
        Colour light = ((Colour)"#ffdca0").WithAlpha(0.42f);
        for (int i = 0; i < TrophyOrder.Length; i++)
            g.Glow(new(675 + (i - 5) * Case * 50, 150), 90, light);
        for (int i = 0; i < AwardOrder.Length; i++)
            g.Glow(new(1210, 500 + (SideBegin + (i - 4.5f) * 1.6f) * 50), 80, light);
        g.Glow(new(675, 500 + TableAt * 50), 320, light);
    }).ToBitmap(1350, 1400);

    private Bitmap HallName() => Picture.Drawn(1300, 130, (g, box) =>
        HallModel.Write(g, DAO_TEAM.GetTeamName(team), box, 74, "#f4ead2")).ToBitmap(1300, 130);

    private void AddMirrored(Mesh mesh, float shine = 0)
    {
        scene.Add(new Solid(mesh) { Shine = shine });
        scene.Add(new Solid(mesh.Mirrored()) { Shine = shine });
    }

    /// <summary>A case with a trophy, lit from above.</summary>
    /// <param name="ahead">The side from which people look at it.</param>
    private void AddCase(Vector3 at, Vector3 ahead, Solid[] trophy, CCOMPETITION? competition, string text)
    {
        const float height = 1.05f, half = 0.42f;
        var right = Vector3.Cross(Vector3.UnitY, ahead);
        AddMirrored(new MeshBuilder().Box(at + Vector3.UnitY * height / 2, right * half, Vector3.UnitY * height / 2, ahead * half,
            Mesh.ToVector("#3a3f4e")).Build());
        scene.Add(new Solid(new MeshBuilder().Box(at + Vector3.UnitY * (height + 0.012f), right * (half + 0.02f), Vector3.UnitY * 0.012f,
            ahead * (half + 0.02f), Mesh.ToVector(first)).Build()) { IsLight = true });
        scene.Add(new Solid(new MeshBuilder().Box(at + Vector3.UnitY * (height + 0.72f), right * half, Vector3.UnitY * 0.7f, ahead * half,
            Mesh.ToVector("#bcd3f2")).Build()) { Opacity = 0.09f });
        var place = Matrix4x4.CreateScale(1.18f) * Matrix4x4.CreateRotationY(MathF.Atan2(ahead.X, ahead.Z)) * Matrix4x4.CreateTranslation(
            at + Vector3.UnitY * (height + 0.025f));
        foreach (var part in trophy)
        {
            part.Place = place;
            scene.Add(part);
            scene.Add(new Solid(part.Mesh.Turned(place).Mirrored()) { Shine = part.Shine });
        }
        // Light falls on the wall behind it.
        scene.Add(new Solid(Mesh.Rectangle(at - ahead * 1.26f + Vector3.UnitY * 2, right * 2.4f, -Vector3.UnitY * 4, Colour.White))
        {
            Picture = Glow,
            IsCutOut = true,
            IsLight = true,
        });
        var plate = scene.Add(new Solid(Mesh.Rectangle(at + ahead * (half + 0.01f) + Vector3.UnitY * 0.62f, right * 0.66f, -Vector3.UnitY * 0.66f,
            Colour.White)) { IsLight = true, IsCutOut = true });
        manager_Images.SetCompetitionLogo(null, competition, logo =>
        {
            plate.Picture = Picture.Drawn(200, 200, (g, box) =>
            {
                logo?.Draw(g, SKRect.Create(40, 0, 120, 120), null);
                g.Text(text, SKRect.Create(0, 132, 200, 56), new TextStyle(44, Weight.Bold), "#f0d27a", Align.Centre);
            }).ToBitmap(200, 200);
            module_Cameras.View.Redraw();
        });
    }

    private static readonly Lazy<Bitmap> GlowPicture = new(() => Picture.Drawn(128, 192, (g, box) =>
    {
        g.Canvas.Scale(1, 1.5f);
        g.Glow(new(64, 64), 64, ((Colour)"#ffdf9e").WithAlpha(0.34f));
    }).ToBitmap(128, 192));

    private static Bitmap Glow => GlowPicture.Value;

    private static int Fame(long id_competition) => DAO_COMPETITION.GetCompetition(id_competition)?.reputation ?? -1;

    /// <summary>One trophy for each competition that the club has won, the greatest in the middle.</summary>
    private void AddTrophies()
    {
        var titles = DAO_Competition_championship.GetChampionshipsByTeam(team.id)
            .OrderByDescending(title => Fame(title.id_competition)).Take(TrophyOrder.Length).ToArray();
        if (titles.Length == 0 || !HasRoom(TrophiesType.Champions))
            return;
        var cameras = new List<VirtualCamera>();
        for (int place = 0; place < TrophyOrder.Length; place++)
        {
            if (TrophyOrder[place] >= titles.Length)
                continue;
            var title = titles[TrophyOrder[place]];
            var competition = DAO_COMPETITION.GetCompetition(title.id_competition);
            var at = new Vector3((place - 5) * Case, 0, -Depth / 2 + 1.4f);
            AddCase(at, Vector3.UnitZ, TrophyModel.Cup(competition), competition, "× " + LocaleManager.formatNumber(title.championships));
            cameras.Add(new(new(at + new Vector3(0.75f, 1.6f, 3.3f), at + new Vector3(0.75f, 1.2f, 0), 40)));
        }
        showcases[TrophiesType.Champions] = ([.. titles.Select(title => title.id_competition)], TrophyOrder, 0, [.. cameras]);
    }

    /// <summary>One trophy for each competition in which players of the club were the best of a season.</summary>
    private void AddAwards()
    {
        var awards = DAO_Bplayer_achievement.GetBplayerAchievements_FromTeam(team.id, N_BPLAYER_ACHIEVEMENT_TYPE.SeasonMVP)
            .GroupBy(award => award.id_competition).OrderByDescending(group => Fame(group.Key)).ThenBy(group => group.Key).Take(AwardOrder.Length).ToArray();
        if (awards.Length == 0 || !HasRoom(TrophiesType.MVPs))
            return;
        var cameras = new List<VirtualCamera>();
        for (int place = 0; place < AwardOrder.Length; place++)
        {
            if (AwardOrder[place] >= awards.Length)
                continue;
            var award = awards[AwardOrder[place]];
            var competition = DAO_COMPETITION.GetCompetition(award.Key);
            var at = new Vector3(Width / 2 - 1.4f, 0, SideBegin + (place - 4.5f) * 1.6f);
            AddCase(at, -Vector3.UnitX, TrophyModel.Star(competition), competition, "× " + LocaleManager.formatNumber(award.Count()));
            cameras.Add(new(new(at + new Vector3(-3.3f, 1.6f, 0.75f), at + new Vector3(0, 1.2f, 0.75f), 40)));
        }
        showcases[TrophiesType.MVPs] = ([.. awards.Select(award => award.Key)], AwardOrder, 0, [.. cameras]);
    }

    /// <summary>Up to three rows of ten, the fewer the larger.</summary>
    private void AddShirts()
    {
        var retired = DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(team.id, true);
        int most = ShirtOrder.Length;
        if (retired.Count > most)
            retired = [.. retired.Take(most - 1), retired[^1]];
        if (retired.Count == 0 || !HasRoom(TrophiesType.Jerseys))
            return;
        int[] places = [.. Enumerable.Range(0, most).Where(place => ShirtOrder[place] < retired.Count)];
        var (size, top) = retired.Count switch { <= 6 => (1.55f, 2.35f), <= 12 => (1.2f, 3.1f), _ => (0.86f, 3.45f) };
        var (items, cameras, numbers) = (new long[retired.Count], new List<VirtualCamera>(), new Team_JerseyNumbers_Helper());
        var frames = new MeshBuilder();
        var banners = new List<(Solid Solid, CRetired_jersey_number Row)>();
        for (int i = 0; i < places.Length; i++)
        {
            int place = places[i];
            items[ShirtOrder[place]] = retired[i].id;
            var at = new Vector3(-Width / 2 + 0.2f, top - place / 10 * size * 1.45f, SideBegin - (place % 10 - 4.5f) * size * 1.16f);
            frames.Box(at - Vector3.UnitX * 0.04f, -Vector3.UnitZ * size * 0.54f, Vector3.UnitY * size * 0.69f, Vector3.UnitX * 0.05f,
                Mesh.ToVector("#c9a860"));
            banners.Add((scene.Add(new Solid(Mesh.Rectangle(at + Vector3.UnitX * 0.03f, -Vector3.UnitZ * size, -Vector3.UnitY * size * 1.3f, "#e6e6e6"))
            {
                IsLight = true,
            }), retired[i]));
            cameras.Add(new(new(at + new Vector3(3.1f * size + 0.7f, 0.05f, -0.55f * size), at - Vector3.UnitZ * 0.55f * size, 40)));
        }
        scene.Add(new Solid(frames.Build()) { Shine = 0.3f });
        numbers.SetUp(team, () =>
        {
            foreach (var (solid, row) in banners)
                solid.Picture = RetiredShirts.Paint(team, row, numbers).ToBitmap(390, 507);
            module_Cameras.View.Redraw();
        });
        showcases[TrophiesType.Jerseys] = (items, ShirtOrder, retired.Count < 13 ? 0 : 6, [.. cameras]);
    }

    /// <summary>Shield, court and shirt in frames, on a wall that has nothing else to show.</summary>
    private void AddPaintings(int side)
    {
        void Hang(Picture? picture, float place, float width, float height)
        {
            if (picture is null)
                return;
            Vector3 outwards = Vector3.UnitX * side, right = StandModel.Right(outwards),
                at = outwards * (Width / 2 - 0.2f) + new Vector3(0, 2.3f, SideBegin) + right * place;
            scene.Add(new Solid(new MeshBuilder().Box(at, right * (width / 2 + 0.12f), Vector3.UnitY * (height / 2 + 0.12f), -outwards * 0.05f,
                Mesh.ToVector("#c9a860")).Build()) { Shine = 0.3f });
            // A sheet in the club's colour lies behind what has no ground of its own.
            var sheet = Picture.Drawn(width * 200, height * 200, (g, box) =>
            {
                g.Gradient(box, second.Mix(Colour.White, 0.1f), second.Mix(Colour.Black, 0.25f));
                float fit = Math.Min(box.Width / picture.Size.Width, box.Height / picture.Size.Height) * (place == 0 ? 1 : 0.82f);
                picture.Draw(g, SKRect.Create(box.MidX - picture.Size.Width * fit / 2, box.MidY - picture.Size.Height * fit / 2, picture.Size.Width * fit,
                    picture.Size.Height * fit), null);
            });
            scene.Add(new Solid(Mesh.Rectangle(at - outwards * 0.06f, right * width, -Vector3.UnitY * height, "#dcdcdc"))
            {
                Picture = sheet.ToBitmap((int)(width * 200), (int)(height * 200)),
                IsLight = true,
            });
            module_Cameras.View.Redraw();
        }
        manager_Images.SetTeamLogo(null, team, logo => Hang(logo, -3.6f, 1.9f, 2.1f));
        manager_Images.GetTeamCourt(team, court => Hang(court, 0, 3.5f, 2.08f));
        manager_Images.SetTeamShirt(null, team, true, shirt => Hang(shirt, 3.6f, 1.7f, 2.1f));
    }

    /// <summary>The arena of the club, small enough for a table.</summary>
    private void AddArena()
    {
        if (DAO_TEAM.GetTeamArena(team) is not { } arena)
            return;
        Vector3 table = new(0, 0.86f, TableAt);
        AddMirrored(Mesh.Join(Mesh.Box(new(3.9f, 0.08f, 3.2f), "#4a3426").At(table), Mesh.Box(new(3, 0.82f, 2.3f), "#2c2f3a").At(0, 0.41f, TableAt)));
        // The longest side fits the table, however many rings there are.
        int rings = Enumerable.Range(1, 3).Last(ring => ring == 1 || DAO_Arena_data_stand.GetArenaDataStand(arena, ring, 1) is not null);
        var place = Matrix4x4.CreateScale(1.65f / Bowl.Side(Vector3.UnitX, Ring.Of(rings).End).X) * Matrix4x4.CreateTranslation(table + Vector3.UnitY * 0.045f);
        var court = scene.Add(new Solid(Mesh.Rectangle(new(0, 0.15f, 0), new(32, 0, 0), new(0, 0, 19), "#c8c8c8")) { Place = place });
        manager_Images.GetTeamCourt(team, picture => court.Picture = picture?.ToBitmap(800, 475));
        for (int ring = 1; ring <= 3; ring++)
            for (int item = 1; item <= DAO_Arena_data_stand.GetMaxBlocksPerRing(ring); item++)
                if (DAO_Arena_data_stand.GetArenaDataStand(arena, ring, item) is { n_arena_stand_type: > 0 } stand)
                    scene.Add(new Solid(StandModel.Plan(ring, item, stand.arena_stand_type == N_ARENA_STAND_TYPE.General ? first : second, "#c7ccd6"))
                    {
                        Place = place,
                    });
        scene.Add(new Solid(Mesh.Box(new(3.7f, 0.85f, 3), "#bcd3f2").At(table + Vector3.UnitY * 0.47f)) { Opacity = 0.06f });
        showcases[TrophiesType.Arena] = ([], [], 0, [.. new (Vector3 Eye, Vector3 Look, float Angle)[]
        {
            (new(0.6f, 2.2f, 3.3f), new(0.6f, 0.1f, 0.1f), 40), (new(-3, 1.5f, 1.4f), new(0.3f, 0.1f, 0.4f), 40),
            (new(0.35f, 0.75f, 1.7f), new(0.35f, 0.1f, -0.3f), 44),
        }.Select(view => new VirtualCamera(new(table + view.Eye, table + view.Look, view.Angle)))]);
    }

    /// <summary>Tickets of great evenings above the trophies: this season's finals and derbies that were won, then the titles of earlier ones.</summary>
    private void AddTickets()
    {
        const int most = 7;
        const float width = 1.5f, height = 0.74f;
        var evenings = DAO_Match.GetAllMatchesFromTeam(team.id).Where(DAO_Match.IsSpecialMatch)
            .Select(match => (Match: match, Result: DAO_Stats_match.GetStatsFromMatch(match.id, false)))
            .Where(evening => evening.Result is { ended: 1 } result && evening.Match.id_team_a == team.id == result.result_a > result.result_b)
            .OrderByDescending(evening => evening.Match.date)
            .Select(evening => (evening.Match.id_competition,
                Text: $"{DAO_TEAM.GetTeamAcronym(evening.Match.id_team_a)} {evening.Result!.result_a} – {evening.Result.result_b} {DAO_TEAM.GetTeamAcronym(evening.Match.id_team_b)}",
                Date: LocaleManager.formatDate(evening.Match.date)));
        var titles = DAO_Competition_championship_champion.GetChampionsByTeam(team.id).OrderByDescending(title => title.season, StringComparer.Ordinal)
            .Select(title => (title.id_competition, Text: LocaleManager.getLiteral("_common_Final"), Date: title.season ?? ""));
        (long Competition, string Text, string Date)[] tickets = [.. evenings.Concat(titles).Take(most)];
        for (int i = 0; i < tickets.Length; i++)
        {
            var (ticket, at) = (tickets[i], new Vector3((i - (tickets.Length - 1) / 2f) * (width + 0.3f), 3.45f, -Depth / 2 + 0.2f));
            scene.Add(new Solid(Mesh.Box(new(width + 0.12f, height + 0.12f, 0.06f), "#c9a860").At(at)) { Shine = 0.3f });
            scene.Add(new Solid(Mesh.Rectangle(at + Vector3.UnitZ * 0.05f, new(width, 0, 0), new(0, -height, 0), "#e6e6e6"))
            {
                Picture = Ticket(ticket.Competition, ticket.Text, ticket.Date),
                IsLight = true,
            });
        }
    }

    private Bitmap Ticket(long id_competition, string text, string date) => Picture.Drawn(360, 178, (g, box) =>
    {
        var competition = DAO_COMPETITION.GetCompetition(id_competition);
        Colour paper = "#f3ead6", ink = "#2a2118";
        g.Fill(box, paper);
        g.Fill(SKRect.Create(0, 0, 46, 178), Colour.TryParse(competition?.color, out var own) ? own : first);
        // Where it was torn off.
        for (int y = 6; y < 178; y += 14)
            g.Circle(new(54, y), 2.5f, ink.WithAlpha(0.45f));
        g.Text(competition is null ? "" : DAO_COMPETITION.GetCompetitionNameShort(competition), SKRect.Create(70, 16, 276, 34),
            new TextStyle(24, Weight.SemiBold), ink.WithAlpha(0.75f));
        // A result is of no use without both clubs.
        TextStyle large = new(36, Weight.Bold);
        g.Text(text, SKRect.Create(70, 56, 276, 54), large with { Size = large.Size * Math.Min(1, 272 / Math.Max(1, Fonts.Width(text, large))) }, ink);
        g.Text(date, SKRect.Create(70, 122, 276, 34), new TextStyle(24, Weight.SemiBold), ink.WithAlpha(0.75f));
    }).ToBitmap(360, 178);

    /// <summary>Great evenings, on a screen at the right end of the far wall.</summary>
    private void AddProjector()
    {
        var picture = Picture.Drawn(640, 360, (g, box) =>
        {
            g.Gradient(box, first.Mix(Colour.Black, 0.25f), second.Mix(Colour.Black, 0.55f));
            g.Glow(new(320, 140), 260, Colour.White.WithAlpha(0.25f));
            g.Icon(Icons.Shape("ball"), SKRect.Create(230, 50, 180, 180), ((Colour)"accent").WithAlpha(0.9f));
            g.Text(DAO_TEAM.GetTeamNameShort(team).ToUpperInvariant(), SKRect.Create(20, 262, 600, 60), new TextStyle(46, Weight.Bold, 3),
                Colour.White, Align.Centre);
        }).ToBitmap(640, 360);
        scene.Add(new Solid(Mesh.Rectangle(new(11.85f, 2.7f, -Depth / 2 + 0.16f), new(2.9f, 0, 0), new(0, -1.63f, 0), Colour.White))
        {
            Picture = picture,
            IsLight = true,
        });
        AddMirrored(Mesh.Join(Enumerable.Range(0, 3).Select(i => Mesh.Box(new(0.9f, 0.42f, 0.5f), "#5a2f2a").At(10.7f + i * 1.1f, 0.21f, -6.4f))));
    }

    /// <summary>Shirts and balls in the left corner.</summary>
    private void AddShop()
    {
        var shelf = new List<Mesh> { Mesh.Box(new(2.8f, 3, 0.1f), "#4a3426").At(-11.9f, 1.5f, -Depth / 2 + 0.2f) };
        for (int row = 0; row < 3; row++)
        {
            shelf.Add(Mesh.Box(new(2.8f, 0.06f, 0.5f), "#6b4a34").At(-11.9f, 0.6f + row * 0.85f, -Depth / 2 + 0.45f));
            for (int i = 0; i < 6; i++)
                shelf.Add(row == 2 ? Mesh.Ball(0.17f, "#e5752d", 16).At(-13.05f + i * 0.46f, 0.8f + row * 0.85f, -Depth / 2 + 0.45f)
                    : Mesh.Box(new(0.36f, 0.2f, 0.36f), i % 2 == row ? first : second).At(-13.05f + i * 0.46f, 0.74f + row * 0.85f, -Depth / 2 + 0.45f));
        }
        AddMirrored(Mesh.Join(shelf));
    }
}
