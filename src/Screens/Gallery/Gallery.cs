/*
 * Builds the sample screen around the pages in the dictionary: each entry gets a tab, and the tabs
 * share one toggle group. The keys serve as tab captions, as object names and as the values that
 * Screen accepts. A page is a function, not a finished component, so it is built anew whenever its
 * tab goes on.
 */
using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>Every widget in every state, to look at and to write screens from.</summary>
public static class Gallery
{
    public static readonly IReadOnlyDictionary<string, Func<Component>> Pages = new Dictionary<string, Func<Component>>
    {
        ["widgets"] = GalleryWidgets.Page,
        ["texts"] = GalleryTexts.Page,
        ["table"] = () => GalleryTable.Page(),
        ["charts"] = GalleryCharts.Page,
        ["page"] = GalleryPage.Page,
        ["popup"] = GalleryPage.PageWithPopup,
        ["space"] = GallerySpace.Page,
    };

    public static Component Screen(string open = "widgets")
    {
        var place = Stack().Grow().High();
        var group = new ToggleGroup();
        var tabs = new List<Toggle>();
        foreach (var (name, page) in Pages)
        {
            var tab = Tab(char.ToUpperInvariant(name[0]) + name[1..], group);
            // Clears the place on both changes, off and on, so two pages do not pile up.
            tab.Changed += isOn =>
            {
                place.Object.DestroyChildren();
                if (isOn)
                    place.Object.Add(page().Object);
            };
            tab.Named(name);
            tabs.Add(tab);
        }
        // Comes after the handlers and names are set, since turning the tab on is what fills the
        // place. A name that is no key throws here.
        tabs.Find(tab => tab.Object.Name == open)!.Value = true;
        return Box("page", Flow.Column,
            Row(16, Icon("ball", 40, "accent"), Text("Gallery", "page"), Space(24), Tabs([.. tabs]), Space(),
                Column(2, Text("Next match", "caption"), Text("Sat, Herons – Granite City", "strong")),
                Space(12),
                Column(2, Text("Balance", "caption"), Text("€ 12,480,000", "strong", "good")),
                Space(12),
                Button("Continue", "main", "play")),
            place);
    }
}
