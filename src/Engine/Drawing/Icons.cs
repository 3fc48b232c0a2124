/*
 * Keeps a table of named SVG path texts and hands them out as pictures in one colour. Get looks a
 * name up and falls back to the question mark; Shape goes the same way and gives the bare path.
 * Each entry parses its text when its path is first needed and keeps the result, so an icon that
 * is not shown costs little more than its text. Callers share the entries and their paths.
 */
namespace Benchside.Engine;

/// <summary>
/// Small pictures of one colour, on a grid of 24 by 24. They take the ink around them, or a tint.
/// Holes come from the even-odd rule.
/// </summary>
public static class Icons
{
    /// <summary>
    /// A circle of radius 10 around (12, 12): one arc runs from the top (12, 2) to the bottom (12,
    /// 22), the second runs back. It takes two, because an SVG arc that ends where it starts draws
    /// nothing. Contours appended to it lie inside and so become holes.
    /// </summary>
    private const string Disc = "M12 2A10 10 0 1 0 12 22A10 10 0 1 0 12 2Z";
    /// <summary>
    /// Two circles of radius 1.5 around (8.5, 9.5) and (15.5, 9.5), cut out of the disc that
    /// precedes them. The pieces can be joined as texts because each contour starts with an
    /// absolute move and is closed.
    /// </summary>
    private const string Eyes = "M8.5 8A1.5 1.5 0 1 0 8.5 11A1.5 1.5 0 1 0 8.5 8ZM15.5 8A1.5 1.5 0 1 0 15.5 11A1.5 1.5 0 1 0 15.5 8Z";

    /// <summary>
    /// Names are matched with their case. "question" must stay, since Get falls back to it. A
    /// contour inside another is a hole, and one inside that hole is filled again: in "calendar"
    /// the sheet spans 3 to 21, the window from (5, 10) to (19, 19) is cut out of it, and the
    /// square from (8, 12.5) to (11, 15.5) stands filled in the window.
    /// </summary>
    private static readonly Dictionary<string, IconPicture> All = new()
    {
        ["home"] = new("M12 3L2.5 11.5H5V20.5H10V14.5H14V20.5H19V11.5H21.5Z"),
        ["squad"] = new("M9 11A4 4 0 1 0 9 3A4 4 0 1 0 9 11ZM1.5 20C1.5 15.5 4.5 12.8 9 12.8S16.5 15.5 16.5 20ZM17 11A3 3 0 1 0 17 5A3 3 0 1 0 17 11ZM18.3 20C18.3 16.8 17.3 14.4 15.6 12.8C20 12.2 22.8 15 22.8 20Z"),
        ["person"] = new("M12 11.5A4.5 4.5 0 1 0 12 2.5A4.5 4.5 0 1 0 12 11.5ZM3.5 21C3.5 16.5 7 13.5 12 13.5S20.5 16.5 20.5 21Z"),
        ["ball"] = new(Disc + "M11 4.1V11H4.1A8 8 0 0 1 11 4.1ZM13 4.1A8 8 0 0 1 19.9 11H13ZM4.1 13H11V19.9A8 8 0 0 1 4.1 13ZM13 13H19.9A8 8 0 0 1 13 19.9Z"),
        ["calendar"] = new("M3 5H21V21H3ZM5 10V19H19V10ZM7 2H9V5H7ZM15 2H17V5H15ZM8 12.5H11V15.5H8Z"),
        ["transfers"] = new("M3 6H16V3L21.5 7.5L16 12V9H3ZM21 15H8V12L2.5 16.5L8 21V18H21Z"),
        ["finance"] = new("M3 13H7V21H3ZM10 8H14V21H10ZM17 3H21V21H17Z"),
        ["arena"] = new("M2 12C2 7 7 4 12 4S22 7 22 12V20H2ZM5 13.5V17H8V13.5ZM10.5 13.5V17H13.5V13.5ZM16 13.5V17H19V13.5Z"),
        ["museum"] = new("M12 2L22 7V9H2V7ZM4 10.5H7V18H4ZM10.5 10.5H13.5V18H10.5ZM17 10.5H20V18H17ZM2 19.5H22V22H2Z"),
        ["news"] = new("M3 4H21V20H3ZM5.5 7V12H11V7ZM13 7V9H18.5V7ZM13 10.3V12H18.5V10.3ZM5.5 14V15.5H18.5V14ZM5.5 17V18.3H18.5V17Z"),
        ["star"] = new("M12 2.5L15 9L22 9.8L16.8 14.5L18.2 21.5L12 18L5.8 21.5L7.2 14.5L2 9.8L9 9Z"),
        ["search"] = new("M10 3A7 7 0 1 0 10 17A7 7 0 1 0 10 3ZM10 5.2A4.8 4.8 0 1 1 10 14.8A4.8 4.8 0 1 1 10 5.2ZM15.2 13.8L21.4 20L20 21.4L13.8 15.2Z"),
        ["play"] = new("M6 4L20 12L6 20Z"),
        ["pause"] = new("M5 4H10V20H5ZM14 4H19V20H14Z"),
        ["forward"] = new("M3 5L12 12L3 19ZM12 5L21 12L12 19Z"),
        ["happy"] = new(Disc + Eyes + "M6.8 13.5H17.2A5.3 5.3 0 0 1 6.8 13.5Z"),
        ["calm"] = new(Disc + Eyes + "M7.5 14.6H16.5V16.4H7.5Z"),
        ["sad"] = new(Disc + Eyes + "M7 18A5.2 5.2 0 0 1 17 18Z"),
        ["left"] = new("M15.5 4L17.5 6L11.5 12L17.5 18L15.5 20L7.5 12Z"),
        ["right"] = new("M8.5 4L6.5 6L12.5 12L6.5 18L8.5 20L16.5 12Z"),
        ["up"] = new("M4 15.5L6 17.5L12 11.5L18 17.5L20 15.5L12 7.5Z"),
        ["down"] = new("M4 8.5L6 6.5L12 12.5L18 6.5L20 8.5L12 16.5Z"),
        ["arrow-up"] = new("M12 3L20 12H15V21H9V12H4Z"),
        ["arrow-down"] = new("M12 21L4 12H9V3H15V12H20Z"),
        ["check"] = new("M9.5 18.5L3 12L5.2 9.8L9.5 14.1L18.8 4.8L21 7Z"),
        ["close"] = new("M5 3L12 10L19 3L21 5L14 12L21 19L19 21L12 14L5 21L3 19L10 12L3 5Z"),
        ["plus"] = new("M10.5 3H13.5V10.5H21V13.5H13.5V21H10.5V13.5H3V10.5H10.5Z"),
        ["minus"] = new("M3 10.5H21V13.5H3Z"),
        ["warning"] = new("M12 2L23 21.5H1ZM10.8 9V15H13.2V9ZM10.8 16.8V19.2H13.2V16.8Z"),
        ["information"] = new(Disc + "M10.8 6.2V8.8H13.2V6.2ZM10.8 10.6V17.8H13.2V10.6Z"),
        ["question"] = new(Disc + "M8 9.4C8 7.2 9.7 5.8 12 5.8S16 7.2 16 9.2C16 11.6 13.2 12 13.2 14.2H10.8C10.8 11.2 13.5 10.9 13.5 9.3C13.5 8.5 12.9 8 12 8S10.5 8.6 10.5 9.4ZM10.8 15.8V18.2H13.2V15.8Z"),
        ["gear"] = new("M10 2H14L14.6 4.9L16.9 5.9L19.4 4.3L22 7.2L20 9.6L20.6 12L22 14.4L20.4 17.6L17.4 17.4L15.2 19.1L14 22H10L9.3 19.1L7 18.1L4.4 19.5L2 16.6L3.8 14.3L3.4 12L2 9.6L3.6 6.4L6.6 6.6L8.8 4.9ZM12 8.2A3.8 3.8 0 1 0 12 15.8A3.8 3.8 0 1 0 12 8.2Z"),
        ["mail"] = new("M2 5H22V7L12 13.2L2 7ZM2 9.4L12 15.6L22 9.4V19H2Z"),
        ["trophy"] = new("M7 3H17V5H21V8C21 10.8 19.2 12.6 16.5 12.9C15.8 14.2 14.7 15.1 13.3 15.4V18H17V21H7V18H10.7V15.4C9.3 15.1 8.2 14.2 7.5 12.9C4.8 12.6 3 10.8 3 8V5H7ZM5 7V8C5 9.4 5.7 10.4 7 10.8V7ZM17 7V10.8C18.3 10.4 19 9.4 19 8V7Z"),
        ["shirt"] = new("M8 3C9 5.6 15 5.6 16 3L22 6L20 11L17.5 10V21H6.5V10L4 11L2 6Z"),
        ["tactics"] = new("M4 4L6 2L8 4L10 2L12 4L10 6L12 8L10 10L8 8L6 10L4 8L6 6ZM17 13A4.5 4.5 0 1 0 17 22A4.5 4.5 0 1 0 17 13ZM17 15.2A2.3 2.3 0 1 1 17 19.8A2.3 2.3 0 1 1 17 15.2ZM3 21V14H5.2V18.8H10V21Z"),
        ["training"] = new("M1.5 10H3.5V7H7V10.8H17V7H20.5V10H22.5V14H20.5V17H17V13.2H7V17H3.5V14H1.5Z"),
        ["medical"] = new("M9 3H15V9H21V15H15V21H9V15H3V9H9Z"),
        ["lock"] = new("M6 10V7.5C6 4.2 8.6 2 12 2S18 4.2 18 7.5V10H20V22H4V10ZM8.6 10H15.4V7.5C15.4 5.7 14 4.5 12 4.5S8.6 5.7 8.6 7.5Z"),
        ["world"] = new(Disc + "M4.1 11H7.6C7.7 8.9 8.1 7 8.8 5.4A8 8 0 0 0 4.1 11ZM4.1 13A8 8 0 0 0 8.8 18.6C8.1 17 7.7 15.1 7.6 13ZM9.6 11H14.4C14.2 7.3 13 4.4 12 4.1C11 4.4 9.8 7.3 9.6 11ZM9.6 13C9.8 16.7 11 19.6 12 19.9C13 19.6 14.2 16.7 14.4 13ZM16.4 11H19.9A8 8 0 0 0 15.2 5.4C15.9 7 16.3 8.9 16.4 11ZM16.4 13C16.3 15.1 15.9 17 15.2 18.6A8 8 0 0 0 19.9 13Z"),
        ["save"] = new("M3 3H17L21 7V21H3ZM7 5V10H15V5ZM6.5 13V19H17.5V13Z"),
        ["folder"] = new("M2 4H9.5L12 7H22V20H2Z"),
        ["file"] = new("M4 2H14L20 8V22H4ZM13 3.8V9H18.2Z"),
        ["trash"] = new("M9 2H15V4H21V6.5H3V4H9ZM4.5 8H19.5L18 22H6ZM9 10.5V19H11V10.5ZM13 10.5V19H15V10.5Z"),
        ["edit"] = new("M16.5 2.5L21.5 7.5L9 20L2.5 21.5L4 15ZM16.5 5.4L14.6 7.3L16.7 9.4L18.6 7.5Z"),
        ["menu"] = new("M3 5H21V8H3ZM3 10.5H21V13.5H3ZM3 16H21V19H3Z"),
        ["eye"] = new("M12 5C17 5 20.8 8.2 22.5 12C20.8 15.8 17 19 12 19S3.2 15.8 1.5 12C3.2 8.2 7 5 12 5ZM12 8A4 4 0 1 0 12 16A4 4 0 1 0 12 8Z"),
        ["clock"] = new(Disc + "M10.8 6V12.7L15.6 16.2L17 14.2L13.2 11.5V6Z"),
        ["whistle"] = new("M2 8H14L22 6V11L16.8 12.2A6.5 6.5 0 1 1 5.4 12H2ZM10.5 12.5A3 3 0 1 0 10.5 18.5A3 3 0 1 0 10.5 12.5Z"),
        ["away"] = new("M21.5 2.5C22.8 3.8 21.5 6 20 7.5L17 10.5L19 19L17.5 20.5L13.5 14L9.5 18V20.5L8 22L6 18L2 16L3.5 14.5H6L10 10.5L3.5 6.5L5 5L13.5 7L16.5 4C18 2.5 20.2 1.2 21.5 2.5Z"),
        ["shield"] = new("M12 2L21 5V12C21 17 17 20.5 12 22C7 20.5 3 17 3 12V5Z"),
        ["heart"] = new("M12 21C5 15.5 2 12 2 8.2C2 5.2 4.3 3 7 3C9 3 11 4.2 12 6C13 4.2 15 3 17 3C19.7 3 22 5.2 22 8.2C22 12 19 15.5 12 21Z"),
        ["school"] = new("M12 3L23 8.5L12 14L1 8.5ZM5 12L12 15.5L19 12V17C17 19 14.5 20 12 20S7 19 5 17Z"),
        ["pin"] = new("M12 2C7.6 2 5 5.2 5 9C5 14 12 22 12 22S19 14 19 9C19 5.2 16.4 2 12 2ZM12 6.3A2.7 2.7 0 1 0 12 11.7A2.7 2.7 0 1 0 12 6.3Z"),
        ["hammer"] = new("M2.5 8.5L8.5 2.5C12 2 14.5 3 16.5 5L13.5 8L22 16.5L18.5 20L10 11.5L7.5 14Z"),
        ["parking"] = new(
            "M3 3H21V21H3ZM8.5 6.5V17.5H11V13.8H13C15.5 13.8 17 12.3 17 10.2S15.5 6.5 13 6.5ZM11 8.8H12.8C13.9 8.8 14.5 9.3 14.5 10.1S13.9 11.5 12.8 11.5H11Z"),
    };

    /// <summary>An icon by name; an unknown name is logged and shows a question mark.</summary>
    public static Picture Get(string name)
    {
        if (All.TryGetValue(name, out var icon))
            return icon;
        // Logged at each call, as the miss is not remembered; the caller still gets something to
        // draw instead of an exception.
        Log.Error($"No icon is called '{name}'");
        return All["question"];
    }

    /// <summary>
    /// The cast holds because Get returns only values of the table, which are IconPictures. The
    /// path is the very one that the icon draws with, so a caller must neither change nor dispose
    /// of it. An unknown name gives the question mark's path.
    /// </summary>
    public static SKPath Shape(string name) => ((IconPicture)Get(name)).Shape;

    public static IEnumerable<string> Names => All.Keys;

    private sealed class IconPicture(string data) : Picture
    {
        /// <summary>
        /// Null until Shape is first read.
        /// </summary>
        private SKPath? _shape;

        public SKPath Shape
        {
            get
            {
                if (_shape is null)
                {
                    // Gives null for a text that is no valid path, and the next line then throws:
                    // a mistyped entry shows up when its icon is first used, not when the program
                    // starts.
                    _shape = SKPath.ParseSvgPathData(data);
                    // A parsed path starts with the winding rule, where a hole depends on the
                    // direction in which its contour runs. Even-odd only counts the edges crossed
                    // on the way out: 2 from within a panel of "ball", so it stays empty, but 1
                    // from the seams, so they are filled.
                    _shape.FillType = SKPathFillType.EvenOdd;
                }
                return _shape;
            }
        }

        /// <summary>
        /// The grid of the path texts, which Painter.Icon also divides by; a new icon has to be
        /// drawn from 0 to 24 on both axes.
        /// </summary>
        public override SKSize Size => new(24, 24);

        /// <summary>
        /// Ink is read at the moment of drawing, so one shared picture can show in different
        /// colours. Painter.Icon scales by the shorter side and centres the rest: a box of 40 by 30
        /// gives a scale of 30 / 24 = 1.25 and leaves 5 free on the left and right.
        /// </summary>
        public override void Draw(Painter g, SKRect box, Colour? tint) => g.Icon(Shape, box, tint ?? g.Ink);
    }
}
