namespace Benchside.Screens;

/// <summary>A view of the match that runs, between the two fives.</summary>
public abstract class UISimulator_View : UIScreen_Base
{
    protected clsPartido? partido { get; private set; }

    public required UIPart_Simulator_Equipo_Quinteto Part_EquipoQuinteto_Local { get; init; }

    public required UIPart_Simulator_Equipo_Quinteto Part_EquipoQuinteto_Visiting { get; init; }

    protected override void OnInit() => partido = SIMULATOR_LINKER.GetMatch();

    protected override void OnOpen()
    {
        if (partido is null)
            ULog.Error(this, ULogFilter.Game, "SIMULATOR_LINKER clsPartido NULL");
        Part_EquipoQuinteto_Local.SetUp(partido?.nEquipoLocal);
        Part_EquipoQuinteto_Visiting.SetUp(partido?.nEquipoVisitante);
        this.AutoFill();
    }

    protected override void OnClose(bool isBeingDestroyed) { }
}

/// <summary>The court from above, and the last lines of the commentary.</summary>
public sealed class UISimulator_2DView : UISimulator_View, IFrame
{
    [GetDependency] private readonly Manager_Scene_Match managerSceneMatch = null!;

    public required Image Image_Court { get; init; }

    protected override void OnInit()
    {
        base.OnInit();
        Image_Court.Picture = managerSceneMatch.Court3DView?.GetRenderTexture();
    }

    /// <summary>A court on which nothing moves costs nothing.</summary>
    public void OnFrame()
    {
        if (managerSceneMatch.Court3DView is { HasChanged: true })
            Image_Court.Object.Redraw();
    }
}

/// <summary>The ten on court, each with his energy and what he has done.</summary>
public sealed class UISimulator_Energy_Mobile : UISimulator_View;

/// <summary>The whole commentary, period by period.</summary>
public sealed class UISimulator_Text : UISimulator_View
{
    public required UIPart_Simulator_Text_Comments_Panel Comments_Panel { get; init; }

    /// <summary>One for each regular period.</summary>
    public required IReadOnlyList<Toggle> Toggles_Quarters { get; init; }

    protected override void OnInit()
    {
        base.OnInit();
        for (int i = 0; i < Toggles_Quarters.Count; i++)
        {
            int quarter = i + 1;
            Toggles_Quarters[i].Object.Active = quarter <= SIMULATOR.numQuartersMatch;
            if (PeriodTexts.NameOfHalf(quarter) is { } half)
                Toggles_Quarters[i].Label!.Value = half;
            Toggles_Quarters[i].Changed += isOn =>
            {
                if (isOn)
                    Comments_Panel.FillRowsComments(quarter);
            };
        }
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        EventManager.AddListener<GameEvent_Match_QuarterStart>(OnQuarterStart);
        if (partido is not null)
            UpdateTogglesQuarter();
    }

    protected override void OnClose(bool isBeingDestroyed) => EventManager.RemoveListener<GameEvent_Match_QuarterStart>(OnQuarterStart);

    private void OnQuarterStart(GameEvent_Match_QuarterStart e) => UpdateTogglesQuarter();

    /// <summary>Shows the period that is played, or else the last one that was.</summary>
    public void UpdateTogglesQuarter()
    {
        int shown = Math.Min(SIMULATOR.quarterLive, SIMULATOR.numQuartersMatch);
        if (moduleUI.GetCurrentScene() is UIScene_Match scene && !scene.IsQuarterTimeRunning() && shown > 1
            && !scene.DictionaryQuarterComments.ContainsKey(shown))
            shown--;
        for (int i = 0; i < Toggles_Quarters.Count; i++)
        {
            Toggles_Quarters[i].IsInteractable = i < shown;
            Toggles_Quarters[i].SetQuietly(i == shown - 1);
        }
        Comments_Panel.FillRowsComments(shown);
    }

    [GetDependency] private readonly Module_UI moduleUI = null!;
}
