using System.Collections;

namespace Benchside.Screens;

/// <summary>Where the editor begins: what can be edited, what the mod changes so far, and the mods of others.</summary>
public sealed class UI_Editor_MainMenu : UIScreen_Base
{
    [GetDependency] private readonly Module_Popups module_Popups = null!;
    [GetDependency] private readonly Manager_Editor manager_Editor = null!;

    /// <summary>The archive that was chosen; null while there is none.</summary>
    private string? path;

    public required Button Button_EditCompetitions { get; init; }

    public required Button Button_EditTeams { get; init; }

    public required Button Button_EditPlayers { get; init; }

    public required Text Text_mod_info { get; init; }

    public required Button Button_ExportData { get; init; }

    public required Button Button_DeleteALL { get; init; }

    public required Text Text_import_info { get; init; }

    public required Button Button_SelectFile { get; init; }

    public required Button Button_ImportData { get; init; }

    protected override void OnInit()
    {
        foreach (var (button, page) in (ReadOnlySpan<(Button, UI_TYPE)>)[(Button_EditCompetitions, UI_TYPE.Editor_Competition),
            (Button_EditTeams, UI_TYPE.Editor_Teams), (Button_EditPlayers, UI_TYPE.Editor_Players)])
            button.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(page));
        Button_ExportData.Clicked += () => manager_Editor.ExportModDatabase("mod_zov_" + AppInfo.Version);
        Button_DeleteALL.Clicked += OnButton_DeleteALL;
        Button_SelectFile.Clicked += () => manager_Editor.LoadModDatabase(OnFileSelected);
        Button_ImportData.Clicked += () => manager_Editor.ImportModDatabase(path!, Refresh);
    }

    protected override void OnOpen() => Refresh();

    protected override void OnClose(bool isBeingDestroyed) { }

    private void OnButton_DeleteALL() => module_Popups.ShowPopup_Confirmation(LocaleManager.getLiteral("_ui_editor_confirmation_delete_restore"), isSure =>
    {
        if (isSure)
            manager_Editor.DeleteAndRestoreModDatabase(Refresh);
    });

    private void Refresh()
    {
        path = null;
        (Text_import_info.Value, Button_ImportData.IsInteractable) = (LocaleManager.getLiteral("_ui_editor_import_hint"), false);
        (Text_mod_info.Value, Button_ExportData.IsInteractable, Button_DeleteALL.IsInteractable) =
            (LocaleManager.getLiteral("_ui_editor_export_loading"), false, false);
        StartRoutine(Read());

        IEnumerator Read()
        {
            yield return null;
            yield return manager_Editor.PrintModifiedData(summary =>
            {
                Text_mod_info.Value = summary.IsEmpty ? LocaleManager.getLiteral("_ui_editor_export_empty_mod") : summary.ToString();
                (Button_ExportData.IsInteractable, Button_DeleteALL.IsInteractable) = (!summary.IsEmpty, !summary.IsEmpty);
            });
        }
    }

    private void OnFileSelected(string chosen)
    {
        (path, Text_import_info.Value, Button_ImportData.IsInteractable) = (chosen, LocaleManager.getLiteral("_ui_editor_export_loading"), false);
        StartRoutine(manager_Editor.LoadModModifications(chosen, (summary, made) =>
        {
            string head = $"<b>{RichText.Escape(Path.GetFileNameWithoutExtension(chosen))}</b>"
                + (made is { } date ? "  " + date.ToString("g", LocaleManager.Culture) : "");
            Text_import_info.Value = head + "\n\n" + (summary.IsEmpty ? LocaleManager.getLiteral("_ui_editor_import_empty_mod") : summary.ToString());
            Button_ImportData.IsInteractable = !summary.IsEmpty;
        }));
    }
}
