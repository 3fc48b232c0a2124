/*
 * Shows a panel that lists the folders and the fitting files of one folder, and answers with a
 * path or null. Show builds and wires the parts, then opens the first folder that exists. A click
 * on an entry opens a folder or copies a file's name into the text field, and the field alone
 * decides the result: Chosen turns its text into a path, Refresh enables the accept button by it,
 * and TakeName ends the dialog or enters a folder named there. The folder of the last accepted
 * file is shared by later panels until a reset.
 */
using static Benchside.Engine.Build;

namespace Benchside.Engine;

/// <summary>Folders and files to choose from, above everything else.</summary>
internal sealed class FilePanel : Component, IKeyListener
{
    private static readonly Template<EntryRow> RowTemplate = new("entry", EntryRow.Build);

    /// <summary>Where the player chose last: he may have thirty pictures there.</summary>
    private static string s_lastFolder = "";

    private Action<string?>? _answer;
    /// <summary>
    /// Typed resolves names against this full path. It stays as it was while the drives are listed.
    /// </summary>
    private string _folder = "";

    static FilePanel() => Statics.OnReset(() => s_lastFolder = "");

    public required FileRequest Request { get; init; }

    public required Text Path { get; init; }

    public required ScrollList<FileSystemInfo, EntryRow> Entries { get; init; }

    public required TextField Name { get; init; }

    public required Button Accept { get; init; }

    public static void Show(Canvas canvas, FileRequest request, Action<string?> answer)
    {
        var (path, name) = (Text(style: "note"), Field());
        var (up, accept, cancel) = (Button(null, "button", "up"), Button("_ui_common_accept", "main"), Button("_ui_common_cancel", "outline"));
        // The row filler below needs the dialog, which needs the list first. The lambda reads this
        // variable only when a row is filled, and the list has no items before Open.
        FilePanel dialog = null!;
        var list = List<FileSystemInfo, EntryRow>(RowTemplate, (row, entry) => row.Fill(entry, dialog.Choose), rowHeight: 40);
        var panel = Box("popup", Flow.Column,
            Text(request.Title, "title"),
            Row(12, up, path.Grow()),
            list,
            name,
            Row(12, Space(), cancel, accept)).Size(860, 720).Centred();
        dialog = new FilePanel { Request = request, Path = path, Entries = list, Name = name, Accept = accept, _answer = answer }
            .On(Stack(Box("shade", Flow.Stack), panel).Named(nameof(FilePanel)));
        up.Clicked += dialog.GoUp;
        cancel.Clicked += () => dialog.End(null);
        accept.Clicked += dialog.TakeName;
        name.Submitted += _ => dialog.TakeName();
        name.Changed += _ => dialog.Refresh();
        name.Value = request.NewName ?? "";
        canvas.Object.Add(dialog.Object);
        // A key shall not press what lies behind.
        canvas.Focus(null);
        // The order is the preference: a folder that doesn't exist is passed over, and the root is
        // the last resort.
        dialog.Open(((string[])[request.Folder, s_lastFolder, Environment.GetFolderPath(Environment.SpecialFolder.Personal),
            Environment.GetFolderPath(Environment.SpecialFolder.UserProfile)]).FirstOrDefault(Directory.Exists, "/"));
    }

    private void Open(string folder)
    {
        _folder = System.IO.Path.GetFullPath(folder);
        Path.Value = RichText.Escape(_folder);
        // What the player may not read, or what has gone meanwhile, looks empty.
        var options = new EnumerationOptions { IgnoreInaccessible = true };
        var inside = new DirectoryInfo(_folder);
        Entries.Items = !inside.Exists ? [] :
        [
            .. inside.EnumerateDirectories("*", options).OrderBy(entry => entry.Name),
            .. inside.EnumerateFiles($"*.{Request.Extension}", options).OrderBy(entry => entry.Name),
        ];
        // The view would otherwise keep the scroll offset of the folder before.
        Entries.View.Position = 1;
        // The text in the field may be unchanged, but it names another path in the new folder.
        Refresh();
    }

    /// <summary>Above the folders of Windows lie its drives.</summary>
    private void GoUp()
    {
        // A root has no parent: Windows then lists the drives that are ready, other systems stay
        // where they are.
        if (Directory.GetParent(_folder) is { } parent)
            Open(parent.FullName);
        else if (OperatingSystem.IsWindows())
            (Entries.Items, Path.Value) = ([.. DriveInfo.GetDrives().Where(drive => drive.IsReady).Select(drive => drive.RootDirectory)], "");
    }

    private void Choose(FileSystemInfo entry)
    {
        // A file only fills the field; the dialog ends when the name is accepted.
        if (entry is DirectoryInfo)
            Open(entry.FullName);
        else
            Name.Value = entry.Name;
    }

    /// <summary>The file that the field names, here or by its whole path; null while it names nothing that fits.</summary>
    private string? Chosen()
    {
        // Text that ends in a separator, such as "maps/", has no file name and so can only be
        // taken as a folder.
        string path = Typed(), name = System.IO.Path.GetFileName(path);
        if (name.Length == 0 || name.IndexOfAny(System.IO.Path.GetInvalidFileNameChars()) >= 0)
            return null;
        // With the extension "png", "a" becomes "a.png", "a.PNG" stays, and "a.jpg" becomes
        // "a.jpg.png".
        if (!name.EndsWith("." + Request.Extension, StringComparison.OrdinalIgnoreCase))
            path += "." + Request.Extension;
        // To choose a file, it must exist. To write one, its folder is enough, and a file already
        // there is accepted too.
        return File.Exists(path) || (Request.NewName is not null && Directory.Exists(System.IO.Path.GetDirectoryName(path))) ? path : null;
    }

    /// <summary>"D:" alone would be the folder that the program last had there.</summary>
    private string Typed() =>
        System.IO.Path.Combine(_folder, Name.Value.Trim() is [.., ':'] drive && OperatingSystem.IsWindows() ? drive + "\\" : Name.Value.Trim());

    /// <summary>
    /// This follows the two branches of TakeName. Blank text is ruled out because it would resolve
    /// to the present folder, which exists.
    /// </summary>
    private void Refresh() => Accept.IsInteractable = Chosen() is not null || (Name.Value.Trim().Length > 0 && Directory.Exists(Typed()));

    private void TakeName()
    {
        if (Chosen() is { } path)
        {
            // Only an accepted file changes the remembered folder; browsing and cancelling don't.
            s_lastFolder = System.IO.Path.GetDirectoryName(path) ?? "";
            End(path);
        }
        else if (Directory.Exists(Typed()))
        {
            // No list leads from one drive to another.
            Open(Typed());
            // Left in place, the name would be looked up again inside the folder just opened.
            Name.Value = "";
        }
    }

    private void End(string? path)
    {
        var answer = _answer;
        // Cleared before the call, so that a second End can't answer twice.
        _answer = null;
        Object.Destroy();
        answer?.Invoke(path);
    }

    bool IKeyListener.OnKey(KeyPress press)
    {
        if (press.Key == Key.Escape)
            End(null);
        return true;
    }

    internal sealed class EntryRow : Component
    {
        /// <summary>
        /// Set anew by each Fill, because the list reuses rows. The click handler is attached once
        /// and reads the present value.
        /// </summary>
        private Action? _choose;

        public required Image Icon { get; init; }

        public required Text Name { get; init; }

        public static EntryRow Build()
        {
            var (icon, name, button) = (Icon("folder", 18, "muted"), Text(style: "table"), new Button());
            var row = new EntryRow { Icon = icon, Name = name }.On(Box("row", Flow.Row, icon, name.Grow()));
            button.On(row).Clicked += () => row._choose?.Invoke();
            return row;
        }

        public void Fill(FileSystemInfo entry, Action<FileSystemInfo> choose)
        {
            Icon.Picture = entry is DirectoryInfo ? "folder" : "file";
            // Escaped for display only; Choose puts the plain name into the field.
            Name.Value = RichText.Escape(entry.Name);
            _choose = () => choose(entry);
        }
    }
}
