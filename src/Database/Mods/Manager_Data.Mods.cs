using System.Collections;

namespace Benchside.Database;

/// <summary>Mod packs: a folder with the differences and replacement pictures, sent from player to player as one archive.</summary>
public sealed partial class Manager_Data
{
    /// <param name="ModDirectory">The pack's folder, with a separator at its end.</param>
    /// <param name="onExportFinished">Told whether the archive holds the whole mod.</param>
    public IEnumerator ExportModifiedDatabase(string ModDirectory, string resultPath, Action<bool>? onExportFinished)
    {
        ULog.Log(ULogFilter.Editor, "EXPORT: Start");
        FileManager.CreateDirectory(ModDirectory);
        bool isWritten = false;
        yield return WriteDifferences(ModDirectory, done => isWritten = done);
        ULog.Log(ULogFilter.Editor, "EXPORT: ZipDirectory");
        yield return null;
        if (isWritten)
        {
            try
            {
                FileManager.ZipDirectory(ModDirectory, resultPath);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Log.Error(e.ToString());
                isWritten = false;
            }
        }
        ULog.Log(ULogFilter.Editor, (isWritten ? "EXPORT Finished: " : "EXPORT failed: ") + resultPath);
        onExportFinished?.Invoke(isWritten);
    }

    /// <summary>
    /// Adds a pack to the editor's database and saves that as the mod database. The archive is unpacked aside, and its
    /// pictures wait beside the old ones until all is saved: what is refused, or fails, leaves neither a change nor a picture.
    /// </summary>
    /// <param name="modDestiny">The pack's folder, with a separator at its end.</param>
    /// <param name="imported">Told whether the mod is there now.</param>
    public IEnumerator ImportModDatabase(string modDestiny, string importFrom, bool confirmationRequired, Action<bool>? imported = null)
    {
        string aside = Files.GetImportDirectory();
        ULog.Log(ULogFilter.Editor, $"IMPORT Start (unzip): from {importFrom} to => {modDestiny}");
        FileManager.DeleteDirectoryFromDisc(aside);
        FileManager.CreateDirectory(aside);
        var (isSound, isSaved, pictures) = (false, false, new List<(string From, string To)>());
        yield return FileManager.UnZip(importFrom, aside, error => isSound = error is null);
        yield return null;
        if (isSound && FileManager.BringPhotos(aside, modDestiny, pictures))
            // Those of the player that are not saved yet are saved with all the rest; where the pack has one too, that stays.
            yield return Import(aside, confirmationRequired, [.. FileManager.GetTemporaryPhotos(modDestiny), .. pictures], saved => isSaved = saved);
        if (isSaved)
        {
            // The pack's folder then lists all changes of this installation, not only the imported ones.
            ULog.Log(ULogFilter.Editor, "IMPORT: regenerar el diff file");
            // A pack without pictures didn't make it.
            FileManager.CreateDirectory(modDestiny);
            yield return WriteDifferences(modDestiny, _ => { });
        }
        else
        {
            pictures.ForEach(picture => FileManager.DeleteFromDisc(picture.From));
        }
        FileManager.DeleteDirectoryFromDisc(aside);
        ULog.Log(ULogFilter.Editor, "IMPORT: fin");
        imported?.Invoke(isSaved);
    }

    /// <summary>The editor's database is as it was when its file can't be written.</summary>
    private IEnumerator Import(string pack, bool confirmationRequired, IReadOnlyList<(string From, string To)> pictures, Action<bool> saved)
    {
        var (database, isApplied, isSaved) = (CurrentDB!, false, false);
        DBJsonData? fixedPart = null, state = null;
        yield return database.SaveToJsonData_Static(part => fixedPart = part);
        yield return database.SaveToJsonData(part => state = part);
        ULog.Log(ULogFilter.Editor, "IMPORT: aplicar cambios");
        yield return DatabaseModifications.ApplyExternalData(pack, database, confirmationRequired, applied => isApplied = applied);
        if (!isApplied)
            yield break;
        MissingRows.Add();
        ULog.Log(ULogFilter.Editor, "IMPORT: saving the new database");
        yield return SaveEditorDatabase(done => isSaved = done, pictures);
        if (!isSaved)
        {
            yield return database.LoadFromJsonData(fixedPart);
            yield return database.LoadFromJsonData(state);
        }
        saved(isSaved);
    }

    public IEnumerator CheckModDBVersionMissMatch(string modSavePath) => DatabaseModifications.CheckModDBVersionMissMatch(modSavePath);

    /// <summary>Fills the summary with what the editor's database changes.</summary>
    public IEnumerator PrintModifiedData(ModSummary summary)
    {
        DBJsonData? fixedPart = null, state = null;
        yield return Files.GetOriginalDatabase_Static(part => fixedPart = part);
        yield return Files.GetOriginalDatabase_Dynamic(part => state = part);
        yield return DatabaseModifications.PrintModificationsBD(summary, fixedPart, state, CurrentDB!);
    }

    /// <summary>Fills the summary with what an archive would change.</summary>
    /// <param name="filenames">Takes the names of all entries: the pictures are among them.</param>
    public IEnumerator LoadModModifications(ModSummary summary, string importFrom, List<string> filenames, Action<DateTime>? onDateTimeParsed = null)
    {
        string? text = null;
        try
        {
            text = FileManager.LoadTextFileFromZip(importFrom, DatabaseModifications.FileName);
            FileManager.LoadPathImagesFromZip(importFrom, filenames);
        }
        catch (Exception e) when (e is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            ULog.Log(ULogFilter.Editor, $"{Path.GetFileName(importFrom)} is no mod: {e.Message}");
        }
        yield return DatabaseModifications.LoadChanges(text, summary, onDateTimeParsed);
    }

    private IEnumerator WriteDifferences(string folder, Action<bool> written)
    {
        DBJsonData? fixedPart = null, state = null;
        yield return Files.GetOriginalDatabase_Static(part => fixedPart = part);
        yield return Files.GetOriginalDatabase_Dynamic(part => state = part);
        yield return DatabaseModifications.ExportDiffFile(folder, fixedPart, state, CurrentDB!, written);
    }
}
