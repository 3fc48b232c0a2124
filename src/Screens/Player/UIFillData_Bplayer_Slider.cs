namespace Benchside.Screens;

/// <summary>One of a player's ratings.</summary>
public sealed class UIFillData_Bplayer_Slider : UIPart_Slider, IFIllData_Bplayer
{
    public bool AutoFill { get; init; } = true;

    public BplayerAverageType averageType { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        // A secret needs no box.
        Object.Visible = true;
        if (bplayer is null)
            SetupSlider(0);
        else if (averageType is BplayerAverageType.withCurrentState or BplayerAverageType.withoutCurrentState or BplayerAverageType.withCurrentPosition && DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Hide_Level))
        {
            HideSlider();
            Object.Visible = false;
        }
        else if (bplayer.Data.junior && bplayer.Data.id_team != DAO_TEAM.GetMyTeam()?.id && !DAO_Bplayer.CanUserSeePlayerAverage(bplayer))
        {
            SetupSlider(0);
            SetTextValue("?");
            // Unknown is not bad.
            Panel_bPlayerAverage?.Fill = null;
        }
        else
            SetupSlider(Rating(bplayer));
    }

    private float Rating(CBplayer bplayer)
    {
        switch (averageType)
        {
            case BplayerAverageType.withoutCurrentState: return DAO_Bplayer.GetBplayerAverageWithoutCurrentState(bplayer);
            case BplayerAverageType.physical: return DAO_Bplayer.GetBplayerAveragePhysical(bplayer);
            case BplayerAverageType.mental: return DAO_Bplayer.GetBplayerAverageMental(bplayer);
            case BplayerAverageType.attack: return DAO_Bplayer.GetBplayerAverageAttackByPosition(bplayer, N_BPLAYER_POSITION.None);
            case BplayerAverageType.defense: return DAO_Bplayer.GetBplayerAverageDefenseByPosition(bplayer, N_BPLAYER_POSITION.None);
            case BplayerAverageType.withCurrentPosition when DAO_Team_lineup_position.GetLineupFromBplayer(bplayer) is { num_position: <= 5 } place:
                return DAO_Bplayer.GetBplayerAverageLineupByPosition(bplayer, (N_BPLAYER_POSITION)place.num_position) / 100;
            default: return DAO_Bplayer.GetBplayerAverageWithCurrentState(bplayer);
        }
    }
}
