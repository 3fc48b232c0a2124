namespace Benchside.Screens;

/// <summary>One of a player's ratings.</summary>
public sealed class UIFillData_Bplayer_Slider : UIPart_Slider, IFIllData_Bplayer
{
    public bool AutoFill { get; init; } = true;

    public BplayerAverageType averageType { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        // Neither nobody nor a secret needs a box.
        Object.Visible = bplayer is not null;
        if (bplayer is null)
            SetupSlider(0);
        else if (averageType is BplayerAverageType.withCurrentState or BplayerAverageType.withoutCurrentState or BplayerAverageType.withCurrentPosition
            && DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Hide_Level))
        {
            HideSlider();
            Object.Visible = false;
        }
        else if (bplayer.Data.junior && !DAO_Bplayer.IsMyBplayer(bplayer) && !DAO_Bplayer.CanUserSeePlayerAverage(bplayer))
        {
            SetupSlider(0);
            SetTextValue("?");
            // Unknown is not bad.
            Panel_bPlayerAverage?.Fill = null;
        }
        else
            SetupSlider(Rating(bplayer));
    }

    private float Rating(CBplayer bplayer) => averageType switch
    {
        BplayerAverageType.withoutCurrentState => DAO_Bplayer.GetBplayerAverageWithoutCurrentState(bplayer),
        BplayerAverageType.physical => DAO_Bplayer.GetBplayerAveragePhysical(bplayer),
        BplayerAverageType.mental => DAO_Bplayer.GetBplayerAverageMental(bplayer),
        BplayerAverageType.attack => DAO_Bplayer.GetBplayerAverageAttackByPosition(bplayer, N_BPLAYER_POSITION.None),
        BplayerAverageType.defense => DAO_Bplayer.GetBplayerAverageDefenseByPosition(bplayer, N_BPLAYER_POSITION.None),
        BplayerAverageType.withCurrentPosition when DAO_Team_lineup_position.GetLineupFromBplayer(bplayer) is { num_position: <= 5 } place =>
            DAO_Bplayer.GetBplayerAverageLineupByPosition(bplayer, (N_BPLAYER_POSITION)place.num_position) / 100,
        _ => DAO_Bplayer.GetBplayerAverageWithCurrentState(bplayer),
    };
}
