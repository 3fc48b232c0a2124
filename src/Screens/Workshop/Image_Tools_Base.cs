namespace Benchside.Screens;

/// <summary>A tab of the pictures: what it lists, and how that is narrowed down.</summary>
public abstract class Image_Tools_Base : VarnoBehaviour
{
    /// <summary>Choices that stand for more than one competition or club.</summary>
    protected const long All = -1, FreeAgents = -2;

    protected const string AllText = "MOSTRAR TODO";

    private readonly List<long> competitions_ids = [], team_ids = [];
    private bool isFilled;

    /// <summary>Some pictures in each line.</summary>
    public required ScrollList<ToolsPicture[], ImageToolsLine> Rows { get; init; }

    public required DropDown dropdown_filter_first { get; init; }

    public required DropDown dropdown_filter_second { get; init; }

    protected long Competition => competitions_ids.ElementAtOrDefault(dropdown_filter_first.Index);

    protected long Team => team_ids.ElementAtOrDefault(dropdown_filter_second.Index);

    /// <summary>What the filters leave over.</summary>
    protected abstract IEnumerable<ToolsPicture> Choose();

    /// <summary>None: this tab has no filter.</summary>
    protected virtual IEnumerable<(long Id, string Name)> Competitions() => [];

    protected virtual IEnumerable<(long Id, string Name)> Teams() => [];

    public void Show()
    {
        Object.Active = true;
        if (isFilled)
            return;
        isFilled = true;
        Offer(dropdown_filter_first, competitions_ids, Competitions());
        OnCompetitionChanged(0);
        dropdown_filter_first.Changed += OnCompetitionChanged;
        dropdown_filter_second.Changed += OnTeamChanged;
    }

    public void Hide() => Object.Active = false;

    public void OnCompetitionChanged(int index)
    {
        Offer(dropdown_filter_second, team_ids, Teams());
        OnTeamChanged(0);
    }

    public void OnTeamChanged(int index)
    {
        Rows.View.ScrollTo(0);
        Rows.Items = [.. Choose().Chunk(ImageToolsTemplates.PerLine)];
    }

    private static void Offer(DropDown filter, List<long> ids, IEnumerable<(long Id, string Name)> choices)
    {
        ids.Clear();
        var names = new List<string>();
        foreach (var (id, name) in choices)
        {
            ids.Add(id);
            names.Add(name);
        }
        filter.Options = names;
        filter.SetQuietly(0);
        filter.Object.Visible = names.Count > 0;
    }

    protected static IEnumerable<T> ByName<T>(IEnumerable<T> rows, Func<T, string?> name) => rows.OrderBy(name, LocaleManager.Alphabet);
}

/// <summary>A line of the list.</summary>
public sealed class ImageToolsLine : VarnoBehaviour
{
    public required IReadOnlyList<Image_Tools_Image_Setter> Places { get; init; }

    public void Fill(ToolsPicture[] pictures)
    {
        foreach (var (index, place) in Places.Index())
            place.Setup(pictures.ElementAtOrDefault(index));
    }
}
