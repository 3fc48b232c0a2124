/*
 * Lets the player replace faces, logos, shirts and competition pictures with PNG files of his own.
 * Each public method finds the picture's key and exact size, then ChangeImage asks for a file and
 * Take checks and stores it. The result goes under a temporary name in the mod directory, where
 * saving or discarding the modifications later finds it.
 */
using System.Globalization;

namespace Benchside.Logic;

/// <content>Pictures of the player's own, each of an exact size.</content>
public sealed partial class Manager_Editor
{
    /// <summary>
    /// Pixels. Shirts are 364 wide and 512 high; the others are squares of 256 or 512.
    /// </summary>
    private const int Square = 512, Face = 256, ShirtWidth = 364;

    public void ChangeImage_Bplayer(CBplayer bplayer, Action<bool>? onChanged = null)
    {
        // Naming comes before the key is asked for, so that a key built from the photo's name is
        // already his own.
        NameOwnPhoto(bplayer, bplayer.photo, bplayer.id);
        ChangeImage(Manager_Images.GetPhotoBplayerPath(bplayer), Face, Face, onChanged);
    }

    public void ChangeImage_Employee(CEmployee employee, Action<bool>? onChanged = null)
    {
        NameOwnPhoto(employee, employee.photo, employee.id);
        ChangeImage(Manager_Images.GetPhotoEmployeePath(employee), Square, Square, onChanged);
    }

    public void ChangeImage_Team(CTEAM team, Action<bool>? onChanged = null)
    {
        string key = Manager_Images.GetPhotoTeamLogoPath(team, 0);
        // Only the part before the last '[' names the file, so a key ending in "a.png[0]" is cut
        // to "a.png". The key must contain that bracket.
        ChangeImage(key[..key.LastIndexOf('[')], Square, Square, onChanged);
    }

    public void ChangeImage_TeamShirt1(CTEAM team, Action<bool>? onChanged = null) =>
        ChangeImage(Manager_Images.GetPhotoTeamShirtPath(team, true), ShirtWidth, Square, onChanged);

    public void ChangeImage_TeamShirt2(CTEAM team, Action<bool>? onChanged = null) =>
        ChangeImage(Manager_Images.GetPhotoTeamShirtPath(team, false), ShirtWidth, Square, onChanged);

    public void ChangeImage_Competition(CCOMPETITION competition, Action<bool>? onChanged = null) =>
        ChangeImage(Manager_Images.GetPhotoCompetitionPath(competition), Square, Square, onChanged);

    /// <summary>Where a picture waits until it is saved.</summary>
    public static string CreateTemporaryPath(string path) => path.Insert(path.Length - 4, "_temp");

    /// <summary>People whose face the game paints share one empty name: whoever gets a photo needs a name of his own.</summary>
    private void NameOwnPhoto(DaoRow row, string? photo, long id)
    {
        if (string.IsNullOrWhiteSpace(photo))
            AddModification(row, "photo", id.ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>
    /// Reports false for a key outside the mod, a cancelled dialog, a wrong picture or a failed
    /// write, and true only once the new file is on disc.
    /// </summary>
    private void ChangeImage(string key, int width, int height, Action<bool>? onChanged)
    {
        if (!manager_Mod.IsInside(key))
        {
            onChanged?.Invoke(false);
            return;
        }
        FileDialog.Ask(module_Update.Object, new FileRequest(LocaleManager.getLiteral("_ui_editor_open_image"), "", "png"), path =>
        {
            // The empty path is tested first, so cancelling shows no alert. A target ending in
            // "a.png" is written as "a_temp.png", which leaves the present picture untouched until
            // saving.
            bool isTaken = !string.IsNullOrEmpty(path) && Take(path, CreateTemporaryPath(manager_Mod.ModDirectory + key), width, height);
            if (isTaken)
            {
                // Cached pictures must go before onChanged runs, or a screen that redraws there
                // could still show the old one.
                ForgetPictures();
                SetPending(true);
            }
            onChanged?.Invoke(isTaken);
        });
    }

    private bool Take(string path, string target, int width, int height)
    {
        ULog.Log(ULogFilter.Editor, "get image from: " + path);
        // Nothing is scaled: a shirt of 512 by 512 is turned down. A file that cannot be loaded
        // gets the same alert as one of the wrong size.
        if (Picture.Load(path) is not { } picture || picture.Size.Width != width || picture.Size.Height != height)
        {
            module_Popups?.ShowPopup_Alert(LocaleManager.getLiteral("_ui_editor_error_image", "width", $"{width}", "height", $"{height}"));
            return false;
        }
        ULog.Log(ULogFilter.Editor, "save image to path: " + target);
        FileManager.CreateDirectory(Path.GetDirectoryName(target)!);
        if (FileManager.SaveToDisc(target, picture.Save))
            return true;
        // SaveFailed is reset by the alert's callback, not at once.
        module_Popups?.ShowPopup_Alert(LocaleManager.getLiteral("_ui_editor_save_failed"), () => FileManager.SaveFailed = false);
        return false;
    }
}
