/*
 * Fills the screen before a match from today's match of the player's team, and starts the intro
 * when he continues. OnOpen first resets panels and texts, then stops if there is no match today.
 * The scene manager is optional: without it the arena is not shown and the button starts no intro.
 */
namespace Benchside.Screens;

/// <summary>Before the match: who meets, in which shirts, whom to watch, and how many have come.</summary>
public sealed class UIPreMatch : UIScreen_Base
{
    [GetDependency] private readonly Manager_Scene_Match? managerSceneMatch = null;
    [GetDependency] private readonly Module_UI moduleUI = null!;

    public Text? Text_StadiumTitle { get; init; }

    public Text? Text_IncomeTitle { get; init; }

    public required Button Button_Continue { get; init; }

    public required Component Panel_Prematch { get; init; }

    public required Component Panel_SkipIntro { get; init; }

    protected override void OnInit() => Button_Continue.Clicked += OnButton_Continue;

    protected override void OnOpen()
    {
        var todayMatch = DAO_Match.GetMyTeamMatchToday();
        Panel_Prematch.Object.Active = true;
        Panel_SkipIntro.Object.Active = false;
        ShowArena(managerSceneMatch is { ShowsArena: true });
        // Done before the check for a match, so that texts of an earlier opening do not remain on
        // a day without one.
        Fillempty();
        if (todayMatch is null)
            return;
        this.Fill(todayMatch, false);
        // Only the first scoreboard found is set up. It gets the simulator's match, and a null
        // there just resets it.
        Object.All<UIPart_Simulator_Partido_Info>().FirstOrDefault()?.SetUp(SIMULATOR_LINKER.GetMatch());
        var (arena, host) = DAO_ARENA.GetArenaMatch(todayMatch);
        var stats = DAO_Stats_match.GetStatsFromMatch(todayMatch.id, false);
        Text_StadiumTitle?.Value = Stadium(arena, host, stats?.attendance ?? 0);
        string income = Income(todayMatch, arena, stats);
        Text_IncomeTitle?.Value = income;
        Text_IncomeTitle?.Object.Active = income.Length > 0;
    }

    protected override void OnClose(bool isBeingDestroyed)
    {
        // When the screen is being destroyed the scene is left alone; only an ordinary close hides
        // the arena.
        if (!isBeingDestroyed)
            ShowArena(false);
    }

    /// <summary>The hall is seen where the frame has no ground.</summary>
    private void ShowArena(bool isSeen) => (moduleUI.GetCurrentScene() as UIScene_Match)?.ShowArena(isSeen);

    public void Fillempty()
    {
        Text_StadiumTitle?.Value = "";
        Text_IncomeTitle?.Value = "";
    }

    private static string Stadium(CARENA? arena, CTEAM? host, long attendance)
    {
        string? name = arena?.name is { } own ? RichText.Escape(own) : null;
        if (name is null)
        {
            // A missing arena name is logged but does not stop the screen: the name is then made
            // from the host's short name.
            ULog.Error(ULogFilter.BD, $"{DAO_TEAM.GetTeamName(host)} with id {host?.id} without ARENA");
            name = "Arena " + DAO_TEAM.GetTeamNameShort(host);
        }
        // The host's capacity comes first, the arena's own figure only when there is no host, and
        // 0 when both are missing.
        long capacity = host is not null ? DAO_TEAM.GetTeamArenaCapacity(host) : arena?.Data.stands_capacity ?? 0;
        // Whole-number division cuts the rest: 5,000 of 6,000 gives 83. A capacity of 0 gives 0
        // percent instead of a division by zero.
        long percent = capacity == 0 ? 0 : attendance * 100 / capacity;
        static string Text(string key) => LocaleManager.getLiteral(key);
        return $"{name} {Text("Parenthese_symbol_left")}{Text("_ui_prematch_attendance")} {LocaleManager.formatNumber(attendance)} - {percent}{Text("Percent_symbol")}{Text("Parenthese_symbol_right")}";
    }

    /// <summary>Nothing is said of money that the player does not look after or never gets.</summary>
    private static string Income(CMatch match, CARENA? arena, CStats_match? stats)
    {
        if (DAO_Team_finances.IsSimple || DAO_COMPETITION.BringsNoTicketMoney(match.id_competition))
            return "";
        return $"{LocaleManager.getLiteral("_ui_prematch_ticket_sales")}{LocaleManager.getLiteral("Colon_symbol")} {(stats is null || arena is null ? "" : LocaleManager.formatMoney(stats.ticket_sales))}";
    }

    private void OnButton_Continue()
    {
        // The panels change places only when there is an arena to look at during the intro. OnOpen
        // puts them back the next time.
        if (managerSceneMatch is { ShowsArena: true })
        {
            Panel_Prematch.Object.Active = false;
            Panel_SkipIntro.Object.Active = true;
        }
        managerSceneMatch?.PlayIntroAnimation();
    }
}
