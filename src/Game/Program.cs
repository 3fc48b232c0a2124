using System.Globalization;

namespace Benchside.Game;

internal static class Program
{
    /// <param name="arguments">"--software" paints without the graphics card.</param>
    private static void Main(string[] arguments)
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        var stage = new Stage();
        var canvas = stage.Root.Add(new SceneObject("Canvas")).Add(new Canvas());
        canvas.Object.Add(Gallery.Screen().Object);
        using var window = new GameWindow(AppInfo.Name, stage, canvas, usesProcessor: arguments.Contains("--software"));
        window.Run();
    }
}
