namespace Benchside.Screens;

/// <summary>A text of the record that is being edited. Who leaves the field blank gets back what was there.</summary>
public sealed class EditedText
{
    private readonly TextField field;
    private readonly Func<string?> read;

    /// <param name="read">Null when there is no record: then nothing can be typed.</param>
    /// <param name="write">Hears only what has changed.</param>
    public EditedText(TextField field, Func<string?> read, Action<string> write)
    {
        (this.field, this.read) = (field, read);
        field.Ended += text =>
        {
            if (!string.IsNullOrWhiteSpace(text) && read() is { } before && text.Trim() != before)
                write(text.Trim());
            Refresh();
        };
    }

    public void Refresh()
    {
        string? text = read();
        field.SetQuietly(text ?? "-");
        field.IsInteractable = text is not null;
    }
}
