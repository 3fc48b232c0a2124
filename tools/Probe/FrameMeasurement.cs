using System.Diagnostics;
using SkiaSharp;

namespace Benchside.Probe;

/// <summary>The first frame after the start, and a frame of the heaviest table while it scrolls.</summary>
internal sealed class FrameMeasurement : Measurement
{
    private const int Frames = 300;

    public override void Run(Dictionary<string, double> values)
    {
        values["firstFrameMs"] = FirstFrame();

        Clock.IsStepped = true;
        var stage = new Stage();
        var canvas = stage.Root.Add(new SceneObject()).Add(new Canvas());
        canvas.Object.Add(Gallery.Screen("table").Object);
        canvas.PointerMove(900, 600);
        SKPicture? last = null;
        values["frameMs"] = Middle(Frames, i =>
        {
            canvas.Wheel(i / 50 % 2 == 0 ? -0.4f : 0.4f);
            stage.Frame(1 / 60.0);
            using var recorder = new SKPictureRecorder();
            canvas.Draw(recorder.BeginRecording(SKRect.Create(canvas.Size)));
            last?.Dispose();
            last = recorder.EndRecording();
        });
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080, SKColorType.Bgra8888, SKAlphaType.Opaque));
        values["rasterMs"] = Middle(Frames / 5, _ => surface.Canvas.DrawPicture(last));
        last?.Dispose();
    }

    /// <summary>From the start of a fresh process to its first picture.</summary>
    private static double FirstFrame()
    {
        string program = Environment.ProcessPath ?? "";
        string picture = Path.GetTempFileName();
        long start = Stopwatch.GetTimestamp();
        using var process = Process.Start(program, ["shot", "gallery", "--first", "--out", picture]);
        process.WaitForExit();
        double took = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        File.Delete(picture);
        return process.ExitCode == 0 ? took : double.NaN;
    }
}
