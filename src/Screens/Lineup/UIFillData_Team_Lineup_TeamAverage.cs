/*
 * Averages attack, defence and total rating for the starting five and for the bench, and shows
 * them on six sliders. FillData loads the rows, UpdateSelection gathers each group in its own
 * Sums, and Show divides by a head count and passes the results on. A position switch runs
 * UpdateSelection again over the rows already loaded, until OnDisabled removes the listener. The
 * rating methods come from DAO_Bplayer through the static using.
 */
using static Benchside.Database.DAO_Bplayer;

namespace Benchside.Screens;

/// <summary>How good the starting five and the bench are, as they stand now.</summary>
public sealed class UIFillData_Team_Lineup_TeamAverage : VarnoBehaviour, IFIllData_TEAM
{
    /// <summary>
    /// Places 1 to 5 are starters and 6 to 12 the bench; rows after 12 count for neither.
    /// </summary>
    private const int Starters = 5, LastOfBench = 12;

    private List<CTeam_lineup_position> allLineupPositions = [];

    public bool AutoFill { get; init; } = true;

    public required UIFillData_Team_Slider Slider_Starters_Attack { get; init; }

    public required UIFillData_Team_Slider Slider_Starters_Defense { get; init; }

    public required UIFillData_Team_Slider Slider_Starters_Total { get; init; }

    public required UIFillData_Team_Slider Slider_Bench_Attack { get; init; }

    public required UIFillData_Team_Slider Slider_Bench_Defense { get; init; }

    public required UIFillData_Team_Slider Slider_Bench_Total { get; init; }

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_Lineup_PositionSwitch>(OnRowChange);

    public void FillData(CTEAM? myTeam)
    {
        if (myTeam is null)
        {
            Fillempty();
            return;
        }
        allLineupPositions = DAO_Team_lineup_position.GetLineupFromTeam(myTeam.id);
        UpdateSelection();
        EventManager.AddListener<GameEvent_Lineup_PositionSwitch>(OnRowChange);
    }

    public void Fillempty()
    {
        foreach (var slider in new[]
        {
            Slider_Starters_Attack, Slider_Starters_Defense, Slider_Starters_Total, Slider_Bench_Attack, Slider_Bench_Defense,
            Slider_Bench_Total,
        })
            slider.FillData_Value(0);
    }

    public void UpdateSelection()
    {
        var starters = new Sums();
        // Starters are rated for the place they stand in, whether aligned or not, and that rating
        // is divided by 100. Bench players have to be aligned and are rated by their current
        // state, without a place.
        foreach (var row in allLineupPositions.Where(row => row.num_position <= Starters))
            if (GetBplayer(row.id_bplayer) is { } bplayer)
                starters.Add(bplayer, GetBplayerAverageLineupByPosition(bplayer, (N_BPLAYER_POSITION)row.num_position) / 100);
        var bench = new Sums();
        foreach (var row in allLineupPositions.Where(row => row is { num_position: > Starters and <= LastOfBench, aligned: true }))
            if (GetBplayer(row.id_bplayer) is { } bplayer)
                bench.Add(bplayer, GetBplayerAverageWithCurrentState(bplayer));
        // An empty place among the five weakens them; an empty bench is worth nothing.
        starters.Show(Starters, Slider_Starters_Attack, Slider_Starters_Defense, Slider_Starters_Total);
        // With nobody on the bench the sums are 0, and dividing by 1 gives 0 where 0 / 0 would
        // give NaN.
        bench.Show(Math.Max(1, bench.Count), Slider_Bench_Attack, Slider_Bench_Defense, Slider_Bench_Total);
    }

    private void OnRowChange(GameEvent_Lineup_PositionSwitch e) => UpdateSelection();

    private sealed class Sums
    {
        private float _attack, _defence, _total;

        public int Count { get; private set; }

        public void Add(CBplayer bplayer, float rating)
        {
            // Attack and defence are asked for without a position, so the place a starter holds
            // changes his total only.
            _attack += GetBplayerAverageAttackByPosition(bplayer, N_BPLAYER_POSITION.None);
            _defence += GetBplayerAverageDefenseByPosition(bplayer, N_BPLAYER_POSITION.None);
            _total += rating;
            Count++;
        }

        /// <summary>
        /// The divisor is the caller's choice: four starters with 80 each make 320, and among 5
        /// that shows 64, while four on the bench are divided by 4 and show 80.
        /// </summary>
        public void Show(int among, UIFillData_Team_Slider attack, UIFillData_Team_Slider defence, UIFillData_Team_Slider total)
        {
            attack.FillData_Value(_attack / among);
            defence.FillData_Value(_defence / among);
            total.FillData_Value(_total / among);
        }
    }
}
