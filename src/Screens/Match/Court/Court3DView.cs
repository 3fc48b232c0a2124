using SkiaSharp;
using static Benchside.Simulator.CEnums;

namespace Benchside.Screens;

/// <summary>
/// The match that is watched, seen from above: the floor, ten players and the ball. It moves for as long as the scene
/// lasts, whether or not a page shows it.
/// </summary>
public sealed class Court3DView : VarnoClass
{
    /// <summary>What the picture shows, in metres, and how many of them a unit of the animation's court takes.</summary>
    private const float Length = 32, Width = 19, MetresAlong = 3.788f, MetresAcross = 3.75f;

    private const float BallRadius = 0.26f;

    /// <summary>Numbers must be read on a small screen, too.</summary>
    private static float ChipRadius => Theme.IsHandheld ? 0.95f : 0.68f;

    [GetDependency] private readonly Manager_Match managerMatch = null!;
    /// <summary>Null where nobody chooses shirts.</summary>
    [GetDependency] private readonly Manager_Scene_Match? manager_Scene_Match = null;
    [GetDependency] private readonly Module_Update moduleUpdate = null!;

    private readonly CPlayMatchChapas? controller = SIMULATOR_LINKER.GetPlayMatchChapas();
    private readonly List<Tag> tags = [];
    private readonly Picture picture;

    /// <summary>The sides have changed baskets: the picture turns, the animation goes on in the same direction.</summary>
    private bool isTurned;

    public Court3DView()
    {
        Court = new(() => HasChanged = true);
        picture = Picture.Drawn(Length, Width, Draw);
    }

    public Court Court { get; }

    public IReadOnlyList<Tag> Tags => tags;

    /// <summary>Something moved since the picture was last drawn.</summary>
    public bool HasChanged { get; private set; }

    /// <summary>Binds the chips of the animation. Without scripts the court stays empty.</summary>
    public void Setup()
    {
        if (controller is null)
            return;
        controller.m_ball.Init();
        foreach (bool local in (bool[])[true, false])
            for (int place = 1; place <= 5; place++)
            {
                var chapa = controller.m_players[local ? 0 : 1][place];
                chapa.Init();
                tags.Add(new(chapa));
            }
        controller.pon_inicial();
        RefreshPlayers();
        RefreshShirts();
        moduleUpdate.Add(null, Update);
        EventManager.AddListener<GameEvent_UI_ChangeTeamShirt>(OnChangeTeamShirtEvent);
        EventManager.AddListener<GameEvent_Match_QuarterStart>(OnQuarterStart);
        EventManager.AddListener<GameEvent_Match_QuarterSkip>(OnQuarterSkip);
        EventManager.AddListener<GameEvent_Match_QuarterEnd>(OnQuarterEnd);
        EventManager.AddListener<GameEvent_Match_StepQuarterPlay>(OnStep);
        EventManager.AddListener<GameEvent_Match_NewComment>(OnNewComment);
        EventManager.AddListener<GameEvent_Simulator_SpecialSituation>(OnSpecialSituation);
    }

    /// <summary>The moving picture, sharp at any size. It has the shape of the arena's floor.</summary>
    public Picture GetRenderTexture() => picture;

    private void OnQuarterStart(GameEvent_Match_QuarterStart e) => Restart();

    private void OnQuarterSkip(GameEvent_Match_QuarterSkip e) => Restart();

    /// <summary>All stay where the buzzer found them. Who skipped the period sees now who finished it.</summary>
    private void OnQuarterEnd(GameEvent_Match_QuarterEnd e)
    {
        RefreshPlayers();
        HasChanged = true;
    }

    private void OnStep(GameEvent_Match_StepQuarterPlay? e)
    {
        if (!managerMatch.forceQuarterEnd)
            RefreshPlayers();
    }

    private void OnNewComment(GameEvent_Match_NewComment e)
    {
        if (SIMULATOR_LINKER.IsCommentChangePlayer(e.comment))
            OnStep(null);
    }

    /// <summary>A question may halt a period that is skipped: who has come on by then stands here, too.</summary>
    private void OnSpecialSituation(GameEvent_Simulator_SpecialSituation e)
    {
        RefreshPlayers();
        HasChanged = true;
    }

    private void OnChangeTeamShirtEvent(GameEvent_UI_ChangeTeamShirt e) => RefreshShirts();

    /// <summary>What was cut off by the end of a period is forgotten.</summary>
    private void Restart()
    {
        controller?.pon_inicial();
        isTurned = SIMULATOR.quarterLive > SIMULATOR.numQuartersMatch / 2;
        RefreshPlayers();
        HasChanged = true;
    }

    private void RefreshPlayers()
    {
        foreach (var side in tags.GroupBy(TeamOf))
            if (side.Key is not null && managerMatch.GetToldFive(side.Key) is var five)
                foreach (var tag in side)
                    tag.SetUp(five[(int)tag.chapa.posicion]);
    }

    private void RefreshShirts()
    {
        foreach (var tag in tags)
            if (TeamOf(tag) is { } team && DAO_TEAM.GetTeam(team.lID) is { } club)
                tag.SetColour(DAO_TEAM.GetShirtColor(club, manager_Scene_Match?.GetShirtTeam(club.id) is null or 0));
        HasChanged = true;
    }

    private static clsEquipo? TeamOf(Tag tag) => tag.chapa.local ? SIMULATOR_LINKER.GetTeamLocal() : SIMULATOR_LINKER.GetTeamVisiting();

    /// <summary>One frame.</summary>
    private void Update()
    {
        if (controller is null || !managerMatch.isPlayingLiveMatch || managerMatch.forceQuarterEnd || managerMatch.IsMatchPaused)
            return;
        foreach (var tag in tags)
            tag.chapa.Update();
        controller.m_ball.Update();
        HasChanged = true;
    }

    private void Draw(Painter g, SKRect box)
    {
        HasChanged = false;
        Court.Draw(g, box);
        if (controller is null)
            return;
        float metre = box.Width / Length, radius = ChipRadius * metre;
        float direction = isTurned ? -metre : metre;
        SKPoint Place(System.Numerics.Vector2 p) => new(box.MidX - p.Y * MetresAlong * direction, box.MidY - p.X * MetresAcross * direction);

        var ball = controller.m_ball;
        var places = tags.ConvertAll(tag => (Tag: tag, At: Place(tag.chapa.position), Name: tag.GetNameWidth(g, radius)));
        places.Sort((a, b) => a.At.Y.CompareTo(b.At.Y));
        // In a crowd numbers are easier to tell than names.
        foreach (var (tag, at, name) in places)
            tag.DrawName(g, new(at.X + places.Sum(other => MoveAside(at - other.At, (name + other.Name) / 2, radius)), at.Y), radius, name);
        foreach (var (tag, at, _) in places)
            tag.Draw(g, at, radius, ball.PlayerWithball == tag.chapa && ball.Instruccion == TBall.EInstrType.NONE);
        var ballAt = Place(ball.position);
        // His name lies below him: there the ball turns above him.
        if (ball is { Instruccion: TBall.EInstrType.NONE, PlayerWithball: { } holder })
            ballAt.Y = Math.Min(ballAt.Y, 2 * Place(holder.position).Y - ballAt.Y);
        DrawBall(g, ballAt, BallRadius * metre, ball.scale);
    }

    /// <summary>Two who stand side by side, as at the tip-off, keep their names apart. It grows and fades with their steps, so that no name jumps.</summary>
    /// <param name="distance">From the other one.</param>
    /// <param name="room">What both names need between the middles of the chips.</param>
    internal static float MoveAside(SKPoint distance, float room, float radius) =>
        Math.Max(0, room + radius * 0.2f - Math.Abs(distance.X)) / 2 * Math.Clamp(distance.X / radius, -1, 1)
            * Math.Max(0, 1 - Math.Abs(distance.Y) / Tag.GetNameHeight(radius));

    /// <param name="height">1 in hand; larger the higher it flies, further from its shadow.</param>
    private static void DrawBall(Painter g, SKPoint at, float radius, float height)
    {
        float lift = (height - 1) * radius * 4;
        g.Circle(new(at.X + radius * 0.2f + lift * 0.3f, at.Y + radius * 0.3f + lift * 0.4f), radius * (1 + (height - 1) * 0.3f),
            Colour.Black.WithAlpha(0.35f));
        radius *= height;
        var middle = new SKPoint(at.X, at.Y - lift);
        g.Circle(middle, radius, "#f07c26");
        float seam = Math.Max(1, radius * 0.14f);
        Colour line = "#4a2410";
        g.Line(middle.X - radius, middle.Y, middle.X + radius, middle.Y, line, seam);
        g.Line(middle.X, middle.Y - radius, middle.X, middle.Y + radius, line, seam);
        g.Circle(middle, radius, line, seam);
    }
}
