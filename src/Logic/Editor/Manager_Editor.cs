using System.Collections;

namespace Benchside.Logic;

/// <summary>
/// Everything that the player changes in the editor goes through here. Changed data lie in the editor's own database, and
/// new pictures beside the old ones, until he saves or discards them all.
/// </summary>
public sealed partial class Manager_Editor : Manager_Base
{
    [GetDependency] private readonly Manager_Data manager_Data = null!;
    [GetDependency] private readonly Manager_Mod manager_Mod = null!;
    [GetDependency] private readonly Manager_Images manager_Images = null!;
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Popups? module_Popups = null;

    /// <summary>Something is not saved yet.</summary>
    public bool ModificationsPending { get; private set; }

    /// <param name="value">Of the column's own type.</param>
    public void AddModification(DaoRow daoRow, string parameter, object? value)
    {
        DatabaseModifications.AddModification(daoRow, parameter, value);
        SetPending(true);
    }

    public void InsertRow(DaoRow daoRow)
    {
        DatabaseModifications.InsertRow(daoRow);
        SetPending(true);
    }

    public void DeleteRow(DaoRow daoRow)
    {
        DatabaseModifications.DeleteRow(daoRow);
        SetPending(true);
    }

    public IEnumerator InitEdition()
    {
        yield return manager_Data.InitEditorDatabase();
        SetPending(false);
    }

    /// <summary>New games begin with the changed data from now on.</summary>
    public void ApplyAndSaveModifications(Action? onSaved = null) => Run(Save(), "_ui_editor_save_failed", onSaved);

    public void DiscardModifications(Action? onDiscardEnd) => Run(Discard(), "_ui_editor_save_failed", onDiscardEnd);

    /// <summary>Nothing is left of the mod.</summary>
    public void DeleteAndRestoreModDatabase(Action? onRestored = null) => Run(Restore(), "_ui_editor_save_failed", onRestored);

    private IEnumerator Save()
    {
        bool isSaved = false;
        yield return manager_Data.SaveEditorDatabase(done => isSaved = done, [.. FileManager.GetTemporaryPhotos(manager_Mod.ModDirectory)]);
        if (!isSaved)
            throw new IOException("The mod database was not written");
        ForgetPictures();
        SetPending(false);
    }

    private IEnumerator Discard()
    {
        FileManager.DiscardTemporaryPhotos(manager_Mod.ModDirectory);
        yield return manager_Data.DiscardEditorDatabase();
        ForgetPictures();
        SetPending(false);
    }

    private IEnumerator Restore()
    {
        FileManager.DeleteDirectoryFromDisc(manager_Mod.ModDirectory);
        yield return manager_Data.DeleteModDatabase();
        ForgetPictures();
        SetPending(false);
    }

    /// <summary>A picture or a colour has changed.</summary>
    public void ForgetPictures()
    {
        manager_Mod.CleanCache();
        manager_Images.Forget();
    }

    private void SetPending(bool isPending)
    {
        ModificationsPending = isPending;
        EventManager.TriggerEvent(new GameEvent_Editor_ModificationsPending(isPending));
    }

    /// <summary>Works behind the loading overlay, which goes whatever happens.</summary>
    /// <param name="failure">What the player reads when it fails.</param>
    private void Run(IEnumerator work, string failure, Action? onDone)
    {
        module_Update.StartRoutine(Covered());

        IEnumerator Covered()
        {
            LoadingScreen.ShowLoading();
            yield return null;
            var routine = module_Update.StartRoutine(work);
            yield return routine;
            LoadingScreen.HideLoading();
            if (routine.Failure is null)
                onDone?.Invoke();
            else
                module_Popups?.ShowPopup_Alert(LocaleManager.getLiteral(failure));
        }
    }
}
