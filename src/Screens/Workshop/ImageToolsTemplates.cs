using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>The page on which all pictures can be compared.</summary>
public static class ImageToolsTemplates
{
    public const int PerLine = 8;

    private const float LineHeight = 264, PictureSize = 120;

    private static readonly Template<ImageToolsLine> LineTemplate = new("pictures", () =>
    {
        var places = Enumerable.Range(0, PerLine).Select(_ => Place()).ToArray();
        return new ImageToolsLine { Places = places }.On(Row(8, [.. places.Select(place => place.Grow())]));
    });

    public static UITest_ImageTools Page()
    {
        var stretched = Switch("Stretched");
        var filters = (Func<(DropDown, DropDown)>)(() => (DropDown(), DropDown()));
        (string Name, Func<ScrollList<ToolsPicture[], ImageToolsLine>, DropDown, DropDown, Image_Tools_Base> Make, Component? Extra)[] kinds =
        [
            ("Players", (rows, first, second) => new Image_Tools_Bplayers { Rows = rows, dropdown_filter_first = first, dropdown_filter_second = second },
                null),
            ("Clubs", (rows, first, second) => new Image_Tools_Teams
            {
                Rows = rows,
                dropdown_filter_first = first,
                dropdown_filter_second = second,
                Toggle_Redimensioned = stretched,
            }, stretched),
            ("Competitions",
                (rows, first, second) => new Image_Tools_Competitions { Rows = rows, dropdown_filter_first = first, dropdown_filter_second = second }, null),
            ("Shirts", (rows, first, second) => new Image_Tools_Shirts { Rows = rows, dropdown_filter_first = first, dropdown_filter_second = second }, null),
            ("Staff", (rows, first, second) => new Image_Tools_Employees { Rows = rows, dropdown_filter_first = first, dropdown_filter_second = second }, null),
            ("Trophies", (rows, first, second) => new Image_Tools_Trophies { Rows = rows, dropdown_filter_first = first, dropdown_filter_second = second },
                null),
            ("Sponsors", (rows, first, second) => new Image_Tools_Free_Sponsors { Rows = rows, dropdown_filter_first = first, dropdown_filter_second = second },
                null),
            ("Press", (rows, first, second) => new Image_Tools_Press { Rows = rows, dropdown_filter_first = first, dropdown_filter_second = second }, null),
            ("Influencers",
                (rows, first, second) => new Image_Tools_Influencers { Rows = rows, dropdown_filter_first = first, dropdown_filter_second = second }, null),
            ("Retired players",
                (rows, first, second) => new Image_Tools_RetiredPlayers { Rows = rows, dropdown_filter_first = first, dropdown_filter_second = second }, null),
        ];
        var group = new ToggleGroup();
        var toggles = kinds.Select(kind => Tab(kind.Name, group)).ToArray();
        toggles[0].SetQuietly(true);
        var tabs = kinds.Select(kind =>
        {
            var (first, second) = filters();
            var rows = List<ToolsPicture[], ImageToolsLine>(LineTemplate, (line, pictures) => line.Fill(pictures), LineHeight, 8);
            return kind.Make(rows, first, second).On(Column(16, Row(16, first.Size(420), second.Size(420), kind.Extra), rows.Grow()).Hidden()).Grow();
        }).ToArray();
        return new UITest_ImageTools { Toggles_Tabs = toggles, image_Tools_Tabs = tabs }
            .On(Box("page", Flow.Column, Tabs(toggles).Left(), Stack([.. tabs]).Grow()).Pad(24).Gap(16));
    }

    private static Image_Tools_Image_Setter Place()
    {
        static Text Key() => Paragraph(style: "note").Aligned(Align.Centre).With(text => text.MaxLines = 4);
        var (picture, name, key, sponsor) = (Image(null, PictureSize, PictureSize), Text(style: "strong").Aligned(Align.Centre), Key(), Key());
        return new Image_Tools_Image_Setter { Image_Main = picture, Text_Name = name, Text_path = key, Text_pathSponsors = sponsor }
            .On(Column(2, picture.Middle(), name, key, sponsor));
    }
}
