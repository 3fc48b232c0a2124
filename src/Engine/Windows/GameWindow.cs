using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Benchside.Engine;

/// <summary>A window that shows a canvas, feeds it with the player's input and drives its stage at 60 frames a second.</summary>
public sealed unsafe class GameWindow : IDisposable
{
    private const double FrameSeconds = 1 / 60.0;
    private const ulong EchoNanoseconds = 50_000_000;

    private readonly Stage _stage;
    private readonly Canvas _canvas;
    private readonly SDL_Window* _window;
    private readonly Graphics _graphics;
    private readonly Dictionary<Cursor, nint> _cursors = [];
    private Cursor _cursor;
    private float _scale = 1;
    private (ulong Time, float X, float Y, long Frame) _lastPress;
    private (long Number, ulong Nanoseconds) _lastFrame;
    private long _lastTime;
    private bool _isClosed, _typing, _isPainting, _isShown = true;

    /// <param name="width">Pixels that it had the last time; 0 for the usual size.</param>
    /// <param name="usesProcessor">Paint without the graphics card.</param>
    public GameWindow(string title, Stage stage, Canvas canvas, int width = 0, int height = 0, bool usesProcessor = false)
    {
        (_stage, _canvas) = (stage, canvas);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"No window: {SDL_GetError()}");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        // Closing the window is a question first, not the end of the program.
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0");
        // The system that ends the program asks nobody.
        SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
        var flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        if (Fit(ref width, ref height))
            flags |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
        SDL_GLContextState* context = null;
        if (!usesProcessor)
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
            _window = SDL_CreateWindow(title, width, height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            context = _window is null ? null : SDL_GL_CreateContext(_window);
            if (context is not null && !Graphics.HasCard())
            {
                SDL_GL_DestroyContext(context);
                context = null;
            }
        }
        if (context is null)
        {
            if (_window is not null)
                SDL_DestroyWindow(_window);
            _window = SDL_CreateWindow(title, width, height, flags);
        }
        if (_window is null)
            throw new InvalidOperationException($"No window: {SDL_GetError()}");
        _graphics = new Graphics(_window, context);
        SDL_SetWindowMinimumSize(_window, 640, 360);
        Clipboard.Read = () => SDL_GetClipboardText() ?? "";
        Clipboard.Write = text => SDL_SetClipboardText(text);
        Display.Join(this);
        SDL_AddEventWatch(&Watch, 0);
        Log.Info($"Window {width} x {height}, painted by {_graphics.Name}");
    }

    /// <summary>Hears that a frame was painted.</summary>
    public event Action? Painted;

    /// <summary>Runs until the player or the game closes it.</summary>
    public void Run()
    {
        _lastTime = Stopwatch.GetTimestamp();
        while (!_isClosed && !Device.IsQuitting)
        {
            // A still screen sleeps until the next frame is due, but hears input at once.
            double due = FrameSeconds - Stopwatch.GetElapsedTime(_lastTime).TotalSeconds;
            SDL_Event e;
            if (due > 0.001 && SDL_WaitEventTimeout(&e, (int)(due * 1000)))
                Take(e);
            while (SDL_PollEvent(&e))
                Take(e);
            GoOn();
        }
    }

    /// <summary>While the player drags an edge of the window, Windows and Macs keep the loop waiting and only tell this one.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Watch(nint data, SDL_Event* e)
    {
        if (e->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && e->window.data1 == 1)
            Display.Window?.GoOn();
        return true;
    }

    /// <summary>Shows the next frame when it is due.</summary>
    private void GoOn()
    {
        if (_isPainting || Stopwatch.GetElapsedTime(_lastTime).TotalSeconds < FrameSeconds * 0.95)
            return;
        _isPainting = true;
        long now = Stopwatch.GetTimestamp();
        double seconds = Stopwatch.GetElapsedTime(_lastTime, now).TotalSeconds;
        _lastTime = now;
        Frame(Math.Min(seconds, 0.25));
        _lastFrame = (_lastFrame.Number + 1, (ulong)Stopwatch.GetElapsedTime(now).TotalNanoseconds);
        _isPainting = false;
    }

    /// <summary>Turns pixels into the system's own measure, within the room that the screen has.</summary>
    /// <returns>Whether the window takes the whole width.</returns>
    private static bool Fit(ref int width, ref int height)
    {
        const int title = 40;
        var display = SDL_GetPrimaryDisplay();
        float scale = Math.Max(1, SDL_GetDisplayContentScale(display));
        var mode = SDL_GetDesktopDisplayMode(display);
        float density = mode is null ? 1 : Math.Max(1, mode->pixel_density);
        (width, height) = width > 0 && height > 0
            ? ((int)MathF.Round(width / density), (int)MathF.Round(height / density))
            : ((int)(Canvas.DesignWidth * 2 / 3 * scale), (int)(Canvas.DesignHeight * 2 / 3 * scale));
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(display, &room))
            return false;
        bool isWhole = width >= room.w;
        (width, height) = (Math.Min(width, room.w), Math.Min(height, room.h - (int)(title * scale)));
        return isWhole;
    }

    /// <summary>The small picture that the system shows for the window.</summary>
    public void SetIcon(Bitmap icon)
    {
        using var pixels = icon.Image.ToRasterImage(true).PeekPixels();
        var format = pixels.ColorType == SKColorType.Bgra8888 ? SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888 : SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888;
        var surface = SDL_CreateSurfaceFrom(pixels.Width, pixels.Height, format, pixels.GetPixels(), pixels.RowBytes);
        SDL_SetWindowIcon(_window, surface);
        SDL_DestroySurface(surface);
    }

    private void Frame(double seconds)
    {
        if (_graphics.Resize())
        {
            _scale = _canvas.FitTo(_graphics.Width, _graphics.Height);
            _canvas.Invalidate();
            bool isFull = (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
            Display.Report(_graphics.Width, _graphics.Height, isFull);
        }
        _stage.Frame(seconds);
        if (_isShown && _canvas.NeedsDrawing)
        {
            _graphics.Paint(_canvas, _scale);
            Painted?.Invoke();
        }
        ShowCursor(_canvas.Cursor);
        TakeText(_canvas.TakesText);
    }

    private void Take(SDL_Event e)
    {
        switch (e.Type)
        {
            // The first comes from the menu and the Dock of a Mac.
            case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                _isClosed = Device.AsksBeforeClosing?.Invoke() is not true;
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Move(e.motion.x, e.motion.y);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
                Move(e.button.x, e.button.y);
                if (!IsEcho(e.button))
                    _canvas.PointerDown(ButtonOf(e.button.button), ModifiersOf(SDL_GetModState()));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                Move(e.button.x, e.button.y);
                _canvas.PointerUp(ButtonOf(e.button.button));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                _canvas.Wheel(e.wheel.y, e.wheel.x);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOUSE_LEAVE:
                _canvas.PointerLeave();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                Press(e.key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                _canvas.TextInput(Marshal.PtrToStringUTF8((nint)e.text.text) ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                _canvas.Composing(Marshal.PtrToStringUTF8((nint)e.edit.text) ?? "", e.edit.start);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                _isShown = true;
                _canvas.Invalidate();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_OCCLUDED:
                _isShown = false;
                break;
            default:
                break;
        }
    }

    private void Move(float x, float y)
    {
        float density = SDL_GetWindowPixelDensity(_window) / _scale;
        _canvas.PointerMove(x * density, y * density);
    }

    /// <summary>Some window managers hand out a click twice, faster than any finger. The second one may have to wait for the end of a slow frame.</summary>
    private bool IsEcho(SDL_MouseButtonEvent e)
    {
        var (time, x, y, frame) = _lastPress;
        _lastPress = (e.timestamp, e.x, e.y, _lastFrame.Number);
        ulong waited = frame + 1 == _lastFrame.Number ? _lastFrame.Nanoseconds : 0;
        return e.timestamp - time < EchoNanoseconds + waited && x == e.x && y == e.y;
    }

    private void Press(SDL_KeyboardEvent e)
    {
        var press = new KeyPress(KeyOf(e.key), ModifiersOf(e.mod), e.repeat);
        bool togglesFull = press is { Key: Key.Enter, Modifiers: Modifiers.Alt } or { Key: Key.F11 };
        if (togglesFull)
            SDL_SetWindowFullscreen(_window, !Display.IsFullScreen);
        else if (press.Key != Key.None)
            _canvas.KeyDown(press);
    }

    private static PointerButton ButtonOf(int button) => button switch { 3 => PointerButton.Right, 2 => PointerButton.Middle, _ => PointerButton.Left };

    private static Modifiers ModifiersOf(SDL_Keymod mod) =>
        ((mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0 ? Modifiers.Shift : 0)
        | ((mod & SDL_Keymod.SDL_KMOD_CTRL) != 0 ? Modifiers.Control : 0)
        | ((mod & SDL_Keymod.SDL_KMOD_ALT) != 0 ? Modifiers.Alt : 0)
        | ((mod & SDL_Keymod.SDL_KMOD_GUI) != 0 ? Modifiers.Command : 0);

    private static Key KeyOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        >= SDL_Keycode.SDLK_A and <= SDL_Keycode.SDLK_Z => Key.A + (int)(key - SDL_Keycode.SDLK_A),
        >= SDL_Keycode.SDLK_0 and <= SDL_Keycode.SDLK_9 => Key.Digit0 + (int)(key - SDL_Keycode.SDLK_0),
        >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => Key.F1 + (int)(key - SDL_Keycode.SDLK_F1),
        _ => Key.None,
    };

    private void ShowCursor(Cursor cursor)
    {
        if (cursor == _cursor)
            return;
        _cursor = cursor;
        if (!_cursors.TryGetValue(cursor, out nint shape))
            _cursors[cursor] = shape = (nint)SDL_CreateSystemCursor(cursor switch
            {
                Cursor.Hand => SDL_SystemCursor.SDL_SYSTEM_CURSOR_POINTER,
                Cursor.Text => SDL_SystemCursor.SDL_SYSTEM_CURSOR_TEXT,
                Cursor.Move => SDL_SystemCursor.SDL_SYSTEM_CURSOR_MOVE,
                Cursor.Resize => SDL_SystemCursor.SDL_SYSTEM_CURSOR_EW_RESIZE,
                _ => SDL_SystemCursor.SDL_SYSTEM_CURSOR_DEFAULT,
            });
        SDL_SetCursor((SDL_Cursor*)shape);
    }

    /// <summary>The system's input method works only while a text field has the keyboard, and shows beside its caret.</summary>
    private void TakeText(bool typing)
    {
        if (typing)
        {
            float points = _scale / SDL_GetWindowPixelDensity(_window);
            var caret = _canvas.CaretBox;
            var area = new SDL_Rect { x = (int)(caret.Left * points), y = (int)(caret.Top * points), w = 1, h = (int)(caret.Height * points) };
            SDL_SetTextInputArea(_window, &area, 0);
        }
        if (typing == _typing)
            return;
        _typing = typing;
        if (typing)
            SDL_StartTextInput(_window);
        else
            SDL_StopTextInput(_window);
    }

    internal IReadOnlyList<Resolution> Resolutions
    {
        get
        {
            var found = new List<Resolution>();
            using var modes = SDL_GetFullscreenDisplayModes(SDL_GetDisplayForWindow(_window));
            for (int i = 0; i < (modes?.Count ?? 0); i++)
                found.Add(new(modes![i].w, modes[i].h, modes[i].refresh_rate));
            if (found.Count == 0 && SDL_GetDesktopDisplayMode(SDL_GetDisplayForWindow(_window)) is var desktop && desktop is not null)
                found.Add(new(desktop->w, desktop->h, desktop->refresh_rate));
            return found;
        }
    }

    internal void SetSize(int width, int height, bool isFullScreen)
    {
        if (isFullScreen)
        {
            SDL_DisplayMode mode;
            bool isKnown = SDL_GetClosestFullscreenDisplayMode(SDL_GetDisplayForWindow(_window), width, height, 0, false, &mode);
            SDL_SetWindowFullscreenMode(_window, isKnown ? &mode : null);
            SDL_SetWindowFullscreen(_window, true);
            return;
        }
        SDL_SetWindowFullscreen(_window, false);
        // Sizes are told and kept in pixels, of which some displays have several to a point.
        float density = SDL_GetWindowPixelDensity(_window);
        SDL_SetWindowSize(_window, (int)MathF.Round(width / density), (int)MathF.Round(height / density));
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&Watch, 0);
        Display.Join(null);
        (Clipboard.Read, Clipboard.Write) = (null, null);
        foreach (nint cursor in _cursors.Values)
            SDL_DestroyCursor((SDL_Cursor*)cursor);
        _graphics.Dispose();
        SDL_DestroyWindow(_window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }
}
