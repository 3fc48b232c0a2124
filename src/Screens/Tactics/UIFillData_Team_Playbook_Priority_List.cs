namespace Benchside.Screens;

/// <summary>The three ways to score, in the order in which the team looks for them.</summary>
public sealed class UIFillData_Team_Playbook_Priority_List : VarnoBehaviour, IFIllData_TEAM
{
    [GetDependency] private readonly Manager_Tactics manager_Tactics = null!;

    private CTEAM? team;

    /// <summary>By rank.</summary>
    public required IReadOnlyList<UIFillData_Team_Playbook_Priority_List_Row> Rows { get; init; }

    public void FillData(CTEAM? team)
    {
        this.team = team;
        if (team is not null)
            SetupRows();
    }

    private CTeam_tactic_playbook Active => manager_Tactics.GenerateTacticPlaybook(team!.id, false);

    private void SetupRows()
    {
        var playbook = Active;
        var ranks = DAO_Team_playbook_priority.GetAllTeamPlaybookPriorityByTeamTactic(playbook.id);
        // A club that a computer led before has no ranking.
        foreach (var kind in ranks.Where(rank => rank.priority == 0).Select(rank => (N_TACTICS_ATTACK_TYPE)rank.n_attack_type).ToList())
            manager_Tactics.UpdateTacticsAttackTypePriority(playbook, kind, Manager_Tactics.FirstPriority(kind));
        foreach (var (row, rank) in Rows.Zip(ranks.OrderBy(rank => rank.priority)))
            row.SetUp(rank.priority, (N_TACTICS_ATTACK_TYPE)rank.n_attack_type, OnSwapAttacksType);
    }

    private void OnSwapAttacksType(N_TACTICS_ATTACK_TYPE attackTypeToBeChanged, N_TACTICS_ATTACK_TYPE attackTypeSelected)
    {
        var playbook = Active;
        short Rank(N_TACTICS_ATTACK_TYPE type) => DAO_Team_playbook_priority.GetPriority_Team_playbook_priority_by_TacticAttackType(playbook.id, type);
        var (a, b) = (Rank(attackTypeToBeChanged), Rank(attackTypeSelected));
        manager_Tactics.UpdateTacticsAttackTypePriority(playbook, attackTypeToBeChanged, b);
        manager_Tactics.UpdateTacticsAttackTypePriority(playbook, attackTypeSelected, a);
        SetupRows();
    }
}

/// <summary>One place of the ranking. A click puts another way to score there.</summary>
public sealed class UIFillData_Team_Playbook_Priority_List_Row : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration_General = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private N_TACTICS_ATTACK_TYPE attackType;
    private Action<N_TACTICS_ATTACK_TYPE, N_TACTICS_ATTACK_TYPE>? OnSwapAttacksType;

    /// <summary>Null where the ranking is only shown.</summary>
    public Button? ActionButton { get; init; }

    public required Text Text_PriorityNumber { get; init; }

    public required Text Text_AttackType { get; init; }

    /// <summary>What the place means.</summary>
    public required Text Text_Priority { get; init; }

    public required Image Image_AttackType { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        ActionButton?.Clicked += () => module_Popups.ShowPopup_SelectPlaybookAttackType(chosen => OnSwapAttacksType?.Invoke(attackType, chosen), attackType);
    }

    public void SetUp(short priority, N_TACTICS_ATTACK_TYPE type, Action<N_TACTICS_ATTACK_TYPE, N_TACTICS_ATTACK_TYPE> onSwap)
    {
        (attackType, OnSwapAttacksType) = (type, onSwap);
        Text_PriorityNumber.Value = $"{priority}";
        Text_AttackType.Value = PlaybookTexts.Type(type);
        Text_Priority.Value = LocaleManager.getLiteral($"_ui_tactics_playbook_priority_{priority}");
        Image_AttackType.Picture = configuration_General.Colors.Sprite(type);
    }
}
