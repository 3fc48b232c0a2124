namespace Benchside.Screens;

/// <summary>All plays of one kind.</summary>
public sealed class UITactics_Playbook_List : VarnoBehaviour
{
    private CConfig.TConfigParameter? attackSelected;
    private GameEvent_UI_Change_Playbook_Filters? filters;

    /// <summary>The choice was made among the plays that the team knows.</summary>
    private bool isFromPlaybook;

    /// <summary>Before the play that was pressed is shown.</summary>
    public event Action? Opened;

    public required ScrollList<CConfig.TConfigParameter, UIPart_Playbook_List_Row> Rows { get; init; }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_UI_Change_Playbook_Filters>(ReloadPlaysByTypePossessionAndPosition);
        EventManager.AddListener<GameEvent_Playbook_Attack_Selected>(OnPlaySelected);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_UI_Change_Playbook_Filters>(ReloadPlaysByTypePossessionAndPosition);
        EventManager.RemoveListener<GameEvent_Playbook_Attack_Selected>(OnPlaySelected);
    }

    public void Fill(UIPart_Playbook_List_Row row, CConfig.TConfigParameter attack) => row.SetUp(attack, !isFromPlaybook && attack == attackSelected, attack =>
    {
        Raise(Opened);
        OnAttackSelected(attack);
    });

    /// <summary>Position and pace change how a play is run, not which are offered: the next one that is chosen takes them.</summary>
    private void ReloadPlaysByTypePossessionAndPosition(GameEvent_UI_Change_Playbook_Filters e)
    {
        (filters, attackSelected) = (e, null);
        Rows.Items = SIMULATOR_LINKER.GetPlaybookAttacksByType(e.attack_type);
        Rows.View.ScrollTo(0);
    }

    private void OnAttackSelected(CConfig.TConfigParameter attack) =>
        EventManager.TriggerEvent(new GameEvent_Playbook_Attack_Selected(attack, attack.attack_id, filters!.position, filters.attack_possession, 0));

    private void OnPlaySelected(GameEvent_Playbook_Attack_Selected e)
    {
        (attackSelected, isFromPlaybook) = (e.configParameter, e.idTable == 1);
        filters = new(UIFillData_Team_Playbook_List.GetEnumTacticAttackTypeByString(e.configParameter.type), e.attackPossession, e.position);
        if (Rows.Items.Contains(attackSelected))
            Rows.Refill();
        else
            Rows.Items = SIMULATOR_LINKER.GetPlaybookAttacksByType(filters.attack_type);
    }
}

public sealed class UIPart_Playbook_List_Row : Component
{
    private CConfig.TConfigParameter? configParameter;
    private Action<CConfig.TConfigParameter>? OnAttackSelected;

    public required Button ActionButton { get; init; }

    public required Text Text_Attack_Name { get; init; }

    public required Text Text_Attack_Type { get; init; }

    protected override void OnCreated() => ActionButton.Clicked += () => OnAttackSelected?.Invoke(configParameter!);

    public void SetUp(CConfig.TConfigParameter attack, bool isSelected, Action<CConfig.TConfigParameter> onSelected)
    {
        (configParameter, OnAttackSelected) = (attack, onSelected);
        Text_Attack_Name.Value = LocaleManager.getLiteral(attack.attack_id);
        Text_Attack_Type.Value = PlaybookTexts.Version(attack.version);
        Object.Get<Panel>()!.IsOn = isSelected;
    }
}
