/*
 * Builds a 3D hall with a row of buttons for the cameras and a label for what lies under the
 * pointer. Page makes the scene once and shares the view with the buttons, which move its camera,
 * and with the Finder, which sits on the same object and picks solids from it. A solid's Target is
 * the text shown in the label.
 */
using System.Numerics;
using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>A small hall in 3D: cameras that blend, things that can be found by the pointer, pictures on surfaces.</summary>
public static class GallerySpace
{
    /// <summary>
    /// The keys are also the captions of the buttons, so a new entry gets its button without
    /// further code. Page starts at "Hall" and needs that key.
    /// </summary>
    private static readonly Dictionary<string, Camera3D> Cameras = new()
    {
        ["Hall"] = new(new(0, 14, 26), new(0, 0, 0)),
        ["Basket"] = new(new(6, 3.2f, 4), new(12.5f, 3, 0), 50),
        ["Cup"] = new(new(0, 2.2f, 4.2f), new(0, 1.1f, 0), 40),
    };

    public static Component Page()
    {
        var view = new View3D { Scene = Hall(), Camera = Cameras["Hall"] };
        var place = new SceneObject("space").Add(view).Grow().High();
        var over = Text("-", "strong");
        place.Object.Add(new Finder(view, over));
        var buttons = Cameras.Select(camera =>
        {
            var button = Button(camera.Key);
            button.Clicked += () => view.MoveTo(camera.Value, 1.2f);
            return button;
        });
        return Column(16, place, Row(12, [.. buttons, Space(), Text("Under the pointer", "note"), over]));
    }

    private static Scene3D Hall()
    {
        var scene = new Scene3D();
        // Lies 0.02 below the court, so that the two surfaces do not fall into one plane where
        // they overlap.
        scene.Add(new Solid(Mesh.Rectangle(new(0, -0.02f, 0), new(34, 0, 0), new(0, 0, 21), "#1c2740", 12)));
        scene.Add(new Solid(Mesh.Rectangle(Vector3.Zero, new(28, 0, 0), new(0, 0, 15), Colour.White, 12)) { Picture = Court() });
        // Everything placed with side is mirrored, along x for the baskets and along z for the
        // stands. Post, board and ring are joined into one solid, so pointing at any of them finds
        // the whole basket.
        foreach (int side in (int[])[-1, 1])
        {
            scene.Add(new Solid(Mesh.Join(
                Mesh.Box(new(0.25f, 3, 0.25f), "#39455e").At(new(side * 14.4f, 1.5f, 0)),
                Mesh.Box(new(0.08f, 1.05f, 1.8f), "#e8edf7").At(new(side * 12.9f, 3.5f, 0)),
                Mesh.Box(new(0.5f, 0.05f, 0.5f), "#ff7a29").At(new(side * 12.6f, 3.05f, 0)))) { Target = side < 0 ? "Left basket" : "Right basket" });
            // Block centres lie at -12, -4, 4 and 12, and a width of 7.4 leaves aisles of 0.6.
            // Each row is 0.5 higher and 0.9 further back, just the height and depth of its box,
            // so the rows form steps without overlapping.
            for (int block = 0; block < 4; block++)
                scene.Add(new Solid(Mesh.Join(Enumerable.Range(0, 8).Select(row =>
                    Mesh.Box(new(7.4f, 0.5f, 0.9f), row % 2 == 0 ? "#b8552a" : "#a34a24")
                        .At(new(block * 8 - 12, 0.6f + row * 0.5f, side * (10.2f + row * 0.9f))))))
                { Target = $"{(side < 0 ? "North" : "South")} stand, block {block + 1}" });
        }
        scene.Add(new Solid(Mesh.Turn("#f0c25a", 32,
            new(0, 0), new(0.45f, 0), new(0.45f, 0.12f), new(0.12f, 0.2f), new(0.1f, 0.8f), new(0.3f, 0.95f), new(0.55f, 1.5f), new(0.6f, 2), new(0.55f, 2),
            new(0.25f, 1.1f))) { Target = "Cup" });
        return scene;
    }

    /// <summary>
    /// 1400 by 750 has the proportions of the 28 by 15 surface it is laid on, 50 pixels to a unit.
    /// Keep that ratio, or the circle becomes an oval.
    /// </summary>
    private static Bitmap Court() => Picture.Drawn(1400, 750, (g, box) =>
    {
        Colour line = "#f7ead6";
        g.Gradient(box, "#d9a066", "#c98d52");
        g.Outline(new(20, 20, 1380, 730), line, 0, 5);
        g.Line(700, 20, 700, 730, line, 5);
        g.Circle(new(700, 375), 90, line, 5);
        foreach (float x in (float[])[20, 1090])
        {
            g.Fill(new(x, 253, x + 290, 497), "#8c3f1f");
            g.Outline(new(x, 253, x + 290, 497), line, 0, 5);
        }
    }).ToBitmap(1400, 750);

    private sealed class Finder(View3D view, Text name) : Component, IPointerMove
    {
        public void OnPointerEnter(Pointer pointer) { }

        public void OnPointerExit(Pointer pointer) => Mark(null);

        public void OnPointerMove(Pointer pointer) => Mark(view.Pick(pointer.Position));

        /// <summary>
        /// Goes through all solids, so the tint of the last one found is taken off as the new one
        /// is set. With null no solid matches and all are cleared. The floor and the court have no
        /// Target: they are tinted, but the label shows "-".
        /// </summary>
        private void Mark(Solid? found)
        {
            foreach (var solid in view.Scene.Solids)
                solid.Tint = solid == found ? ((Colour)"accent", 0.45f) : default;
            name.Value = found?.Target as string ?? "-";
            view.Redraw();
        }
    }
}
