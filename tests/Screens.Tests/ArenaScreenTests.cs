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

        DAO_Save_game.GetCurrentSavegame()!.UpdateCurrent_date(DAO_Arena_data_stand.GetArenaStands_InConstruction(arena.id).Max(stand => stand.date_construction_end));
        ShownGame.Get<Module_Update>().StartRoutine(ShownGame.Get<Manager_Arena>().CheckDailyItemsUnderConstructionEnds());
        game.Settle();
        Assert.Equal(seats + 1000, arena.Data.stands_capacity);
        Assert.Equal(50_000_000 - cost, finances.currency);
        Assert.Equal(N_ARENA_STAND_TYPE.Tribune, (N_ARENA_STAND_TYPE)DAO_Arena_data_stand.GetArenaDataStand(arena, chosen[0].Ring, chosen[0].NumItem)!.n_arena_stand_type);
        Assert.Empty(game.Errors);
    }
}
