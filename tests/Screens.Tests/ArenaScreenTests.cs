using SkiaSharp;

namespace Benchside.Screens.Tests;

public sealed class ArenaScreenTests
{
    /// <summary>Where the middle of a block appears on the canvas.</summary>
    internal static SKPoint At(BuilderStand block)
    {
        var view = ShownGame.Get<Module_Cameras>().View;
        var box = view.Object.CanvasBox;
        var solid = view.Scene.Solids.First(solid => solid.Target == block);
        // A corner of the first step, which nothing covers.
        var at = view.Camera.PointOf(solid.Mesh.Vertices[solid.Mesh.Vertices.Length / 2].Position, box.Width / box.Height)!.Value;
        return new(box.Left + at.X * box.Width, box.Top + at.Y * box.Height);
    }

    [Fact]
    public void Blocks_are_ordered_by_clicks_paid_once_and_there_when_the_works_end()
    {
        using var game = new ShownGame(scene: SCENE_TYPE.Scene_Arena, isNewGame: true, difficulty: N_GAME_DIFFICULTY.HARD);
        var arena = DAO_TEAM.GetTeamArena(game.Team)!;
        var finances = DAO_Team_finances.GetTeamFinancesFromTeam(game.Team.id)!;
        finances.UpdateCurrency(50_000_000);
        int seats = arena.Data.stands_capacity;
        var page = (UIArena_Expand)game.Open(UI_TYPE.Arena_Expand);
        var builder = ShownGame.Get<Manager_Scene_Arena>().ArenaBuilder!;
        Assert.False(page.Button_Start_Expand.IsInteractable);

        // One more block, and better seats in another.
        BuilderStand Find(ArenaBuilder.ItemBuilderState state) => builder.GetAllArenaItems().First(item => item.ItemState == state);
        BuilderStand[] chosen = [Find(ArenaBuilder.ItemBuilderState.Built_General), Find(ArenaBuilder.ItemBuilderState.Ghost)];
        foreach (var block in chosen)
            game.Canvas.Click(At(block).X, At(block).Y);
        Assert.Equal(chosen, builder.GetSelectedArenaItems());
        long cost = chosen.Sum(block => block.Order.Cost);
        game.Canvas.Click(page.Button_Start_Expand.Object);
        game.Answer<UIPopup_Confirmation>(popup => popup.Button_Confirm);
        Assert.Equal(50_000_000 - cost, finances.currency);
        Assert.Equal(seats, arena.Data.stands_capacity);

        // While the works go on nothing more can be ordered.
        game.Canvas.Click(At(chosen[0]).X, At(chosen[0]).Y);
        Assert.Empty(builder.GetSelectedArenaItems());
        game.Canvas.Click(page.Button_Start_Expand.Object);
        Assert.Equal(50_000_000 - cost, finances.currency);

        DAO_Save_game.GetCurrentSavegame()!.UpdateCurrent_date(DAO_Arena_data_stand.GetArenaStands_InConstruction(arena.id)
            .Max(stand => stand.date_construction_end));
        ShownGame.Get<Module_Update>().StartRoutine(ShownGame.Get<Manager_Arena>().CheckDailyItemsUnderConstructionEnds());
        game.Settle();
        Assert.Equal(seats + 1000, arena.Data.stands_capacity);
        Assert.Equal(50_000_000 - cost, finances.currency);
        Assert.Equal(N_ARENA_STAND_TYPE.Tribune,
            (N_ARENA_STAND_TYPE)DAO_Arena_data_stand.GetArenaDataStand(arena, chosen[0].Ring, chosen[0].NumItem)!.n_arena_stand_type);
        Assert.Empty(game.Errors);
    }

    /// <summary>The whole state of the game, in a line for each table.</summary>
    private static string[] Snapshot(ShownGame game)
    {
        DBJsonData? state = null;
        ShownGame.Get<Module_Update>().StartRoutine(DB.CurrentDB!.SaveToJsonData(part => state = part));
        for (int i = 0; i < 20 && state is null; i++)
            game.Settle();
        return [.. state!.tables!.Select(table => $"{table.name} {string.Join(';', table.datos!.SelectMany(row => row!))}")];
    }

    private static void Press(ShownGame game, Button button)
    {
        game.Canvas.Click(button.Object);
        for (int i = 0; i < 20 && (i == 0 || LoadingScreen.IsOpen()); i++)
            game.Settle();
    }

    [Fact]
    public void A_walk_through_arena_and_museum_changes_nothing()
    {
        using var game = new ShownGame(isNewGame: true, difficulty: N_GAME_DIFFICULTY.HARD);
        UIScene_Base Frame() => ShownGame.Get<Module_UI>().GetCurrentScene()!;
        var before = Snapshot(game);
        Press(game, ((UIScene_Game)Frame()).Areas.Single(area => area.Open is not null).Button);
        game.Open(UI_TYPE.Arena_Equipments);
        game.Open(UI_TYPE.Arena_Expand);
        Press(game, Frame().Object.All<UIArena_ActionButtons>().Single().Button_Museum);
        Assert.Equal(game.Team, ShownGame.Get<Manager_Scene_Museum>().ArenaMuseum!.Team);
        Press(game, ((UIScene_Museum)Frame()).Button_Back);
        Assert.True(ShownGame.Get<Module_UI>().IsScreenOpen(UI_TYPE.Game_Home));

        // A link leads from any page to the same place.
        EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Arena_Expand));
        for (int i = 0; i < 20 && (i == 0 || LoadingScreen.IsOpen()); i++)
            game.Settle();
        Assert.True(ShownGame.Get<Module_UI>().IsScreenOpen(UI_TYPE.Arena_Expand));
        Assert.NotNull(ShownGame.Get<Manager_Scene_Arena>().ArenaBuilder);
        Press(game, ((UIScene_Arena)Frame()).Button_Back);
        Assert.Equal(before, Snapshot(game));
        Assert.Empty(game.Errors);
    }

    /// <summary>The greatest title stands in the middle and is seen first; the others follow on both sides.</summary>
    [Fact]
    public void Trophies_are_looked_at_one_after_another()
    {
        using var game = new ShownGame(isNewGame: true);
        foreach (var old in DAO_Competition_championship.GetChampionshipsByTeam(game.Team.id))
            DB.Competition_championship.Delete(old);
        long[] won = [.. DB.COMPETITION.Fill().Where(row => row.reputation > 0).DistinctBy(row => row.reputation)
            .OrderByDescending(row => row.reputation).Take(3).Select(row => row.id)];
        foreach (long competition in won)
            DAO_Insert.Competition_championship(new() { id_competition = competition, id_team = game.Team.id, championships = 2 });
        ShownGame.Get<Manager_SceneLoader>().LoadMuseumScene();
        for (int i = 0; i < 20 && (i == 0 || LoadingScreen.IsOpen()); i++)
            game.Settle();
        var page = (UIMuseum)game.Open(UI_TYPE.Museum_Trophies);
        var seen = new List<long>();
        void Note(GameEvent_Museum_SelectedItem e) => seen.Add(e.id_selected);
        EventManager.AddListener<GameEvent_Museum_SelectedItem>(Note);
        Press(game, page.Button_Zoom_In);
        var arrows = page.Object.All<UIMuseum_Trophies_Navigation>().Single();
        Press(game, arrows.Button_Left);
        Assert.False(arrows.Button_Left.IsInteractable);
        Press(game, arrows.Button_Right);
        Press(game, arrows.Button_Right);
        Assert.Equal([won[0], won[1], won[0], won[2]], seen);
        Assert.False(arrows.Button_Right.IsInteractable);
        Assert.Equal(2, ShownGame.Get<Module_Cameras>().ActiveCameraIndex);
        Assert.Empty(game.Errors);
    }
}
