namespace Benchside.Screens;

/// <summary>
/// All numbers of the club's shirts, and who wears them. Whoever is chosen takes the next free number that is clicked; a
/// number that somebody wears chooses him.
/// </summary>
public sealed class UIFillData_team_JerseyNumbers_List : VarnoBehaviour, IFIllData_TEAM
{
    public const int Max_JerseyNumber = 100;

    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;

    private CTEAM? team;
    private CBplayer? selectedBplayer;

    /// <summary>By number.</summary>
    public required IReadOnlyList<UIFillData_team_JerseyNumbers_List_Box> Boxes { get; init; }

    public required Text Text_Hint { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        for (short number = 0; number < Boxes.Count; number++)
        {
            short chosen = number;
            Boxes[number].Button_Select.Clicked += () => OnJerseySelected(chosen);
        }
    }

    protected override void OnEnabled()
    {
        EventManager.AddListener<GameEvent_Bplayer_Selected>(OnBplayerSelected);
        EventManager.AddListener<GameEvent_JerseyNumber_Updated>(OnJerseyUpdatedEvent);
    }

    protected override void OnDisabled()
    {
        EventManager.RemoveListener<GameEvent_Bplayer_Selected>(OnBplayerSelected);
        EventManager.RemoveListener<GameEvent_JerseyNumber_Updated>(OnJerseyUpdatedEvent);
    }

    public void FillData(CTEAM? team)
    {
        this.team = team;
        selectedBplayer = null;
        Show();
    }

    private void Show()
    {
        if (team is null)
            return;
        var squad = DAO_Bplayer.GetPlayersFromTeam(team.id, false);
        var wearers = squad.DistinctBy(player => player.Data.dorsal).ToDictionary(player => player.Data.dorsal);
        var retired = DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(team.id, false).DistinctBy(row => row.dorsal_retired)
            .ToDictionary(row => row.dorsal_retired);
        for (short number = 0; number < Boxes.Count; number++)
            Boxes[number].SetUp(team, number, wearers.GetValueOrDefault(number), retired.GetValueOrDefault(number), selectedBplayer);
        Text_Hint.Value = selectedBplayer is null
            ? LocaleManager.getLiteral("_ui_jerseynumbers_hint")
            : LocaleManager.getLiteral("_ui_jerseynumbers_hint_player",
                new Dictionary<string, string> { ["player"] = RichText.Escape(DAO_Bplayer.GetPlayerFullName(selectedBplayer)) });
    }

    private void OnJerseySelected(short number)
    {
        var box = Boxes[number];
        if (box.Wearer is { } wearer)
            EventManager.TriggerEvent(new GameEvent_Bplayer_Selected(wearer == selectedBplayer ? null : wearer));
        else if (selectedBplayer is { } player && !box.IsRetired)
            manager_Bplayer.JerseyNumber_Assign(player, number);
    }

    private void OnBplayerSelected(GameEvent_Bplayer_Selected e)
    {
        selectedBplayer = e.bplayer;
        Show();
    }

    /// <summary>What was to be done with him is done.</summary>
    private void OnJerseyUpdatedEvent(GameEvent_JerseyNumber_Updated e) => EventManager.TriggerEvent(new GameEvent_Bplayer_Selected(null));
}

/// <summary>One number: worn, retired or free.</summary>
public sealed class UIFillData_team_JerseyNumbers_List_Box : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    public required Button Button_Select { get; init; }

    public required Text Text_dorsal_Label { get; init; }

    public required Text Text_dorsal_bplayerName { get; init; }

    public CBplayer? Wearer { get; private set; }

    public bool IsRetired { get; private set; }

    /// <param name="selected">Who looks for a number; null for nobody.</param>
    public void SetUp(CTEAM team, short number, CBplayer? wearer, CRetired_jersey_number? retired, CBplayer? selected)
    {
        (Wearer, IsRetired) = (wearer, retired is not null);
        var (panel, colors) = (Object.Get<Panel>()!, configuration.Colors);
        Text_dorsal_Label.Value = LocaleManager.formatNumber(number);
        Text_dorsal_bplayerName.Value = wearer is not null ? RichText.Escape(DAO_Bplayer.GetPlayerSurName(wearer))
            : retired is not null ? RichText.Escape(retired.RetiredBplayer?.surname ?? DAO_Bplayer.GetBplayer(retired.id_bplayer)?.surname)
            : selected?.dorsal_favorite == number ? LocaleManager.getLiteral("_ui_jerseynumbers_favourite") : "";
        Text_dorsal_bplayerName.Object.Active = Text_dorsal_bplayerName.Value.Length > 0;
        // Who wears a number shows it in the club's colours.
        panel.Fill = wearer is not null ? DAO_TEAM.GetShirtColor(team, true)
            : retired is not null ? colors.Color_JerseyNumber_Retired.WithAlpha(0.16f) : (Colour?)null;
        panel.Edge = wearer is not null && wearer == selected ? "accent" : (Colour?)null;
        Colour ink = wearer is not null ? Kit.OnTop(DAO_TEAM.GetShirtColor(team, true), DAO_TEAM.GetTeamColorShirtText(team))
            : retired is not null ? colors.Color_JerseyNumber_Retired : selected is not null ? colors.Color_JerseyNumber_Free : colors.Color_JerseyNumber_Used;
        (Text_dorsal_Label.Colour, Text_dorsal_bplayerName.Colour) = (ink, ink);
        Button_Select.IsInteractable = wearer is not null || (retired is null && selected is not null);
    }
}
