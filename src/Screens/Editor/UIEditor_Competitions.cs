namespace Benchside.Screens;

/// <summary>A page of the editor about one competition or its clubs. It remembers which.</summary>
public abstract class UIEditor_Competition_Base : UIScreen_Base
{
    [GetDependency] protected readonly Module_Popups module_Popups = null!;

    private long id_competition;

    protected CCOMPETITION? competition { get; private set; }

    /// <summary>A conference of the colleges; 0 for all.</summary>
    protected int group { get; private set; }

    public required Button Button_SelectCompetition { get; init; }

    protected override void OnInit() => Button_SelectCompetition.Clicked += OnClickCompetitionButton;

    /// <summary>The database may be another one since the last time.</summary>
    protected override void OnOpen() => OnCompetitionChanged(DAO_COMPETITION.GetCompetition(id_competition) ?? DAO_COMPETITION.GetNBA(), group);

    protected override void OnClose(bool isBeingDestroyed) { }

    protected abstract void OnClickCompetitionButton();

    protected virtual void OnCompetitionChanged(CCOMPETITION? chosen, int chosenGroup)
    {
        if (chosen is null)
            return;
        (competition, id_competition, group) = (chosen, chosen.id, chosenGroup);
        this.Fill(competition, null, group);
    }
}

public sealed class UIEditor_Competitions : UIEditor_Competition_Base
{
    protected override void OnInit()
    {
        base.OnInit();
        EventManager.AddListener<GameEvent_Editor_CompetitionUpdated>(e => OnCompetitionChanged(e.competition, group));
    }

    protected override void OnClickCompetitionButton() =>
        module_Popups.ShowPopup_SelectCompetition(OnCompetitionChanged, competition, nationalTeams: false, onlyLeagues: false, onlyPlayables: false,
            selectConference: false);
}

/// <summary>A competition's names and emblem.</summary>
public sealed class UIPart_Editor_Competition_Info : VarnoBehaviour, IFIllData_COMPETITION
{
    [GetDependency] private readonly Manager_Editor manager_Editor = null!;

    private CCOMPETITION? competition;
    private EditedText[] texts = [];

    public required TextField Input_CompetitionName { get; init; }

    public required TextField Input_CompetitionNameShort { get; init; }

    public required Button Button_CompetitionPhoto { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        texts =
        [
            new(Input_CompetitionName, () => competition is null ? null : DAO_COMPETITION.GetCompetitionName(competition),
                text => Write(text, "name", "name_invented")),
            new(Input_CompetitionNameShort, () => competition is null ? null : DAO_COMPETITION.GetCompetitionNameShort(competition),
                text => Write(text, "name_short", "name_short_invented")),
        ];
        Button_CompetitionPhoto.Clicked += () => manager_Editor.ChangeImage_Competition(competition!, _ => Tell());
    }

    public void FillData(CCOMPETITION? shown, CCompetition_phase? phase, int group)
    {
        competition = shown;
        foreach (var text in texts)
            text.Refresh();
        Button_CompetitionPhoto.IsInteractable = shown is not null;
    }

    /// <summary>The invented name is the same, whichever of the two is shown.</summary>
    private void Write(string text, params ReadOnlySpan<string> columns)
    {
        foreach (string column in columns)
            manager_Editor.AddModification(competition!, column, text);
        // The emblem bears the first letters.
        manager_Editor.ForgetPictures();
        Tell();
    }

    private void Tell() => EventManager.TriggerEvent(new GameEvent_Editor_CompetitionUpdated(competition!));
}
