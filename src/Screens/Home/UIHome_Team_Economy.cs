using System.Collections;

namespace Benchside.Screens;

/// <summary>The club's money in short: its cash, or its budgets in a game with simple finances.</summary>
public sealed class UIHome_Team_Economy : VarnoBehaviour, IFIllData_TEAM
{
    private Component transformToFill = null!;

    public bool AutoFill { get; init; } = true;

    public required Component Transform_Finances_Full { get; init; }

    public required Component Transform_Finances_Easy { get; init; }

    public override IEnumerator Init()
    {
        bool isSimple = DAO_Team_finances.IsSimple;
        transformToFill = isSimple ? Transform_Finances_Easy : Transform_Finances_Full;
        Transform_Finances_Full.Object.Active = !isSimple;
        Transform_Finances_Easy.Object.Active = isSimple;
        yield return base.Init();
    }

    protected override void OnEnabled() => EventManager.AddListener<GameEvent_RefreshUI>(OnNewWeekPassed);

    protected override void OnDisabled() => EventManager.RemoveListener<GameEvent_RefreshUI>(OnNewWeekPassed);

    public void FillData(CTEAM? team) => Setup();

    public void Fillempty() { }

    public void Setup()
    {
        foreach (var binder in transformToFill.Object.All<IFIllData_Void>())
            binder.FillData();
    }

    private void OnNewWeekPassed(GameEvent_RefreshUI e) => Setup();
}
