/*
 * Exports the mod to a single archive, previews what an export or an archive holds, and imports an
 * archive into the mod directory. File dialogs only supply a path, and an empty one ends the
 * matter silently. Export and Import are coroutines handed to Run, which covers them with the
 * loading overlay and turns an exception into an alert. The two previews are left to the caller to
 * run and give their summary to a callback.
 */
using System.Collections;

namespace Benchside.Logic;

/// <content>Mods that travel from player to player, each as one archive.</content>
public sealed partial class Manager_Editor
{
    private const string Extension = "zmod";

    /// <summary>Asks where to, then writes the archive there.</summary>
    public void ExportModDatabase(string defaultName) =>
        FileDialog.Ask(module_Update.Object, new FileRequest(LocaleManager.getLiteral("_ui_editor_export_database"), "", Extension, defaultName), path =>
        {
            if (!string.IsNullOrEmpty(path))
                Run(Export(path), "_ui_editor_export_failed", () =>
                    module_Popups?.ShowPopup_Information(LocaleManager.getLiteral("_ui_editor_exported", "file", RichText.Escape(Path.GetFileName(path)))));
        });

    private IEnumerator Export(string path)
    {
        // A coroutine returns no value, so the callback sets this flag. It stays false if the
        // callback never comes, and the exception then makes Run show the failure.
        bool isWritten = false;
        yield return manager_Data.ExportModifiedDatabase(manager_Mod.ModDirectory, path, done => isWritten = done);
        if (!isWritten)
            throw new IOException("The archive was not written");
    }

    /// <summary>What an export would hold.</summary>
    public IEnumerator PrintModifiedData(Action<ModSummary> onModifiedDataLoaded)
    {
        var summary = new ModSummary();
        yield return manager_Data.PrintModifiedData(summary);
        Manager_Mod.ParseModPhotosPaths(FileManager.GetModPhotosPaths(manager_Mod.ModDirectory), summary);
        onModifiedDataLoaded(summary);
    }

    /// <param name="onFileSelected">Hears nothing when the player chooses none.</param>
    public void LoadModDatabase(Action<string> onFileSelected) =>
        FileDialog.Ask(module_Update.Object, new FileRequest(LocaleManager.getLiteral("_ui_editor_import_database"), "", Extension), path =>
        {
            if (!string.IsNullOrEmpty(path))
                onFileSelected(path);
        });

    /// <summary>What an archive would change; nothing when it is none of a mod.</summary>
    public IEnumerator LoadModModifications(string importFrom, Action<ModSummary, DateTime?> onModificationsParsed)
    {
        var (summary, names) = (new ModSummary(), new List<string>());
        DateTime? made = null;
        // Started as a routine of its own so that its Failure can be read afterwards. The names of
        // the archive's pictures are complete only once it has ended.
        var reading = module_Update.StartRoutine(manager_Data.LoadModModifications(summary, importFrom, names, date => made = date));
        yield return reading;
        Manager_Mod.ParseModPhotosPaths(names, summary);
        // A failed reading or a missing date gives a fresh, empty summary, so half-read changes
        // are never shown.
        onModificationsParsed(reading.Failure is null && made is not null ? summary : new(), made);
    }

    /// <summary>Adds the archive's changes and pictures to what is there, and saves all of it.</summary>
    public void ImportModDatabase(string importFrom, Action? onCompleted) => Run(Import(importFrom), "_ui_editor_import_failed", onCompleted);

    private IEnumerator Import(string importFrom)
    {
        var (isImported, isRefused) = (false, false);
        // Answers a version mismatch while the import waits. The overlay makes way for the
        // question and returns before the callback passes the answer on.
        void OnVersionMismatch(GameEvent_EditorImportConfirmation_VersionMismatch e)
        {
            LoadingScreen.HideLoading();
            module_Popups!.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_editor_import_version_mismatch", "mod_version", RichText.Escape(e.modVersion),
                "current_version", e.currentVersion), answer =>
                {
                    LoadingScreen.ShowLoading();
                    isRefused = !answer;
                    e.callback(answer);
                });
        }
        EventManager.AddListener<GameEvent_EditorImportConfirmation_VersionMismatch>(OnVersionMismatch);
        try
        {
            yield return manager_Data.ImportModDatabase(manager_Mod.ModDirectory, importFrom, module_Popups is not null, done => isImported = done);
        }
        finally
        {
            // Removed even when the import throws. A listener left behind would ask the same
            // question again during a later import.
            EventManager.RemoveListener<GameEvent_EditorImportConfirmation_VersionMismatch>(OnVersionMismatch);
        }
        ForgetPictures();
        // Three outcomes: an import leaves nothing pending, a refusal keeps the pending state and
        // raises no alert, and anything else throws so that Run reports it.
        if (isImported)
            SetPending(false);
        else if (!isRefused)
            throw new InvalidDataException($"{Path.GetFileName(importFrom)} was not imported");
    }
}
