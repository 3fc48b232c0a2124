/*
 * Checks the pictures that Manager_Images gives for clubs, people and other records, with and
 * without files of a mod. The constructor loads the built world, registers and starts the mod
 * manager, and starts the images after it. Get catches the picture that a setter reports and
 * Pixels turns it into a hash, so the tests compare what is drawn and not which object it is. The
 * mod tests write their files below the game's folder, under Mod/Pack.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Benchside.Shell.Tests;

public sealed class PictureTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly Manager_Images images = new();

    public PictureTests()
    {
        BuiltWorld.Load();
        var mod = new Manager_Mod();
        // Registered before InitDependency is called on the images, which can then find it.
        DependencyManager.RegisterDependency(mod);
        images.InitDependency();
        game.Run(mod.Init());
        game.Run(images.Init());
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_club_has_a_shield_of_its_own_even_when_it_is_small()
    {
        var seen = new Dictionary<string, string>();
        // The hash is the key and the club's name the value: a second club with the same 24 x 24
        // pixels makes TryAdd fail, and the message names it.
        foreach (var team in DAO_TEAM.Fill())
            Assert.True(seen.TryAdd(Pixels(Get<CTEAM>(images.SetTeamLogo, team), 24), team.name!), $"{team.name} has the shield of another club");
    }

    [Fact]
    public void All_that_the_world_names_can_be_painted()
    {
        void All<T>(IEnumerable<T> rows, Action<Image?, T?, Action<Picture?>?> set) where T : class
        {
            // A null record gives the picture for "nothing known". A row that yields the same
            // pixels has fallen back to it and fails.
            string neutral = Pixels(Get(set, null), 32);
            foreach (var row in rows)
                Assert.True(Pixels(Get(set, row), 32) != neutral, $"{row.GetType().Name} {(row as DaoRow)!.id} has no picture of its own");
        }
        All<CCOUNTRY>(DB.COUNTRY.Fill(), images.SetCountryImage);
        All<CCOMPETITION>(DB.COMPETITION.Fill(), images.SetCompetitionLogo);
        All<CCOMPETITION>(DB.COMPETITION.Fill(), images.SetCompetitionTrophy);
        All<CSPONSOR>(DB.SPONSOR.Fill(), images.SetSponsorLogo);
        All<CTELEVISION>(DB.TELEVISION.Fill(), images.SetTelevisionLogo);
        All<CSTAGE>(DB.STAGE.Fill(), images.SetStageImage);
        All<CPRESS>(DB.PRESS.Fill(), images.SetPressPhoto);
        All<CSOCIAL_SPECIAL_SENDER>(DB.SOCIAL_SPECIAL_SENDER.Fill(), images.SetSocialSpecialSenderPhoto);
        All<CNCAA_CONFERENCE>(DB.NCAA_CONFERENCE.Fill(), images.SetNCAA_ConferenceImage);
        All<CBplayer>(DB.Bplayer.Fill().Take(300), images.SetBplayerPhoto);
        All<CEmployee>(DB.Employee.Fill().Take(300), images.SetEmployeePhoto);
        Assert.DoesNotContain(game.Lines, line => line.Contains("can't be"));
    }

    [Fact]
    public void A_player_keeps_his_face_when_he_changes_his_club()
    {
        var player = DB.Bplayer.Fill().First(row => row.Data.id_team > 0);
        // Only the 20 x 26 pixels from (22, 14) are compared, a middle part of the 64 x 64
        // picture; what lies around it is free to change with the club.
        string Face() => Pixels(Get<CBplayer>(images.SetBplayerPhoto, player), 64, SKRectI.Create(22, 14, 20, 26));
        string before = Face();
        player.Data.UpdateId_team(DAO_TEAM.Fill().First(team => team.id != player.Data.id_team).id);
        game.Run(images.Init());
        Assert.Equal(before, Face());
    }

    /// <summary>
    /// The third row climbs from Teams over Pack and Mod to the game's folder. The file really is
    /// written there, so it stays unseen because of its place and not because it is missing.
    /// </summary>
    [Theory]
    [InlineData("shield_x.png", "folder", "x", true)]
    [InlineData("shield_x_temp.png", "folder", "x", true)]
    [InlineData("shield_x.png", "../../..", "x", false)]
    public void A_mod_replaces_a_shield_but_never_shows_a_file_outside_its_folder(string file, string folder, string name, bool isShown)
    {
        string pack = Path.Combine(game.Folder, "Mod", "Pack", "Teams");
        string place = Path.Combine(pack, folder);
        Directory.CreateDirectory(place);
        // One flat colour, so that a single pixel in the middle tells whether the file is shown.
        Picture.Drawn(8, 8, (g, box) => g.Fill(box, "#123456")).ToBitmap(8, 8).Save(Path.Combine(place, file));
        var team = DAO_TEAM.Fill()[0];
        (team.image_folder, team.image_name) = (folder, name);
        var shown = Get<CTEAM>(images.SetTeamLogo, team);
        Assert.Equal(isShown, shown is Bitmap bitmap && bitmap.Pixel(4, 4) == Colour.Parse("#123456"));
        // The floor of its arena has it in the middle.
        Picture? floor = null;
        images.GetTeamCourt(team, picture => floor = picture);
        Assert.Equal(isShown, floor!.ToBitmap(160, 95).Pixel(80, 47) == Colour.Parse("#123456"));
    }

    /// <summary>Left by a full disc, or brought by a pack.</summary>
    [Fact]
    public void An_empty_file_is_no_picture()
    {
        string folder = Path.Combine(game.Folder, "Mod", "Pack", "Teams", "folder");
        Directory.CreateDirectory(folder);
        var team = DAO_TEAM.Fill()[0];
        (team.image_folder, team.image_name) = ("folder", "x");
        // Taken before the file exists, so this is the shield the club has without a mod.
        string own = Pixels(Get<CTEAM>(images.SetTeamLogo, team), 64);
        File.WriteAllText(Path.Combine(folder, "shield_x.png"), "");
        Assert.Equal(own, Pixels(Get<CTEAM>(images.SetTeamLogo, team), 64));
    }

    /// <summary>A list rebuilds its rows, and a pack may have a photo of every player, all in one scene.</summary>
    [Fact]
    public void What_is_no_longer_seen_is_let_go()
    {
        // Each of the 600 players gets a photo file of his own, number 0 being the source of the
        // copies. Were they to share one file, the later players could keep the first picture
        // alive.
        string folder = Path.Combine(game.Folder, "Mod", "Pack", "Bplayers", "General");
        Directory.CreateDirectory(folder);
        Picture.Drawn(8, 8, (g, box) => g.Fill(box, "#123456")).ToBitmap(8, 8).Save(Path.Combine(folder, "bplayer_0.png"));
        var players = DB.Bplayer.Fill().Take(600).ToList();
        foreach (var (number, player) in players.Index())
        {
            player.photo = number.ToString();
            if (number > 0)
                File.Copy(Path.Combine(folder, "bplayer_0.png"), Path.Combine(folder, $"bplayer_{number}.png"));
        }
        // Only weak references come back. After 599 other pictures and a collection, neither the
        // first image nor its photo may still be held by anything, such as a store that keeps each
        // picture it has loaded.
        var (image, photo) = Show(players[0]);
        foreach (var player in players.Skip(1))
            Show(player);
        GC.Collect();
        Assert.Equal((false, false), (image.IsAlive, photo.IsAlive));
    }

    /// <summary>
    /// Must not be inlined: its local image could otherwise live on in the caller's frame and
    /// survive the collection.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private (WeakReference Image, WeakReference Photo) Show(CBplayer player)
    {
        var image = new SceneObject().Add(new Image());
        images.SetBplayerPhoto(image, player);
        Assert.IsType<Bitmap>(image.Picture);
        return (new(image), new(image.Picture));
    }

    /// <summary>
    /// Passes no Image and takes the picture from the callback. The setter has to call back before
    /// it returns, or the result is null in spite of the "!".
    /// </summary>
    private static Picture Get<T>(Action<Image?, T?, Action<Picture?>?> set, T? record) where T : class
    {
        Picture? shown = null;
        set(null, record, picture => shown = picture);
        return shown!;
    }

    /// <summary>
    /// Draws at the given size, cuts out the part if one is given, and hashes the raw pixels with
    /// SHA-256, so equal strings stand for equal pictures.
    /// </summary>
    private static string Pixels(Picture picture, int size, SKRectI? part = null)
    {
        using var pixels = picture.ToBitmap(size, size).Image.Subset(part ?? SKRectI.Create(size, size)).ToRasterImage(true).PeekPixels();
        return Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(pixels.GetPixelSpan()));
    }
}
