using SkiaSharp;

namespace Benchside.Probe;

/// <summary>A frame of a match that is watched on the court, in its third minute: all that moves, and then its painting.</summary>
internal sealed class MatchMeasurement : Measurement
{
    private const int Frames = 600;

    public override void Run(Dictionary<string, double> values)
    {
        using var user = new UserFolder();
        Log.IsQuiet = true;
        var (stage, canvas) = (new Stage(), new Canvas());
        stage.Root.Add(new SceneObject()).Add(canvas);
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080, SKColorType.Bgra8888, SKAlphaType.Opaque));
        SKPicture? last = null;
        try
        {
            new ShownGame(stage, canvas, new(["--watch", "180"])).Show(nameof(UI_TYPE.Simulator_2DView));
            values["matchFrameMs"] = Middle(Frames, _ =>
            {
                stage.Frame(1 / 60.0);
                using var recorder = new SKPictureRecorder();
                canvas.Draw(recorder.BeginRecording(SKRect.Create(canvas.Size)));
                last?.Dispose();
                last = recorder.EndRecording();
            });
            values["matchRasterMs"] = Middle(Frames / 10, _ => surface.Canvas.DrawPicture(last));
        }
        finally
        {
            last?.Dispose();
        }
    }
}
