namespace Benchside.Screens;

/// <summary>One of a player's ratings.</summary>
public sealed class UIFillData_Bplayer_Slider : UIPart_Slider, IFIllData_Bplayer
{
    /// <summary>Everybody is a little tired in a season.</summary>
    private const int ClearlyLess = 3;

    public bool AutoFill { get; init; } = true;

    public BplayerAverageType averageType { get; init; }

    /// <summary>Shown while his shape or his morale keeps him clearly below his rating.</summary>
    public Image? Image_Form { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        // Neither nobody nor a secret needs a box.
        Object.Visible = bplayer is not null;
        Image_Form?.Object.Active = bplayer is not null
            && DAO_Bplayer.GetBplayerAverageWithoutCurrentState(bplayer) - DAO_Bplayer.GetBplayerAverageWithCurrentState(bplayer) >= ClearlyLess;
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
            Image_Form?.Object.Active = false;
            // Unknown is not bad.
            Panel_bPlayerAverage?.Fill = null;
        }
        else
            SetupSlider(Rating(bplayer));
        // The mark is too small for a thumb.
        if (Image_Form is not null)
            this.Explain(Image_Form.Object.Active ? "_ui_lbl_below_rating" : null);
    }

    /// <summary>A player has one rating on all pages; how he feels today is told beside it.</summary>
    private float Rating(CBplayer bplayer)
    {
        switch (averageType)
        {
            case BplayerAverageType.physical: return DAO_Bplayer.GetBplayerAveragePhysical(bplayer);
            case BplayerAverageType.mental: return DAO_Bplayer.GetBplayerAverageMental(bplayer);
            case BplayerAverageType.attack: return DAO_Bplayer.GetBplayerAverageAttackByPosition(bplayer, N_BPLAYER_POSITION.None);
            case BplayerAverageType.defense: return DAO_Bplayer.GetBplayerAverageDefenseByPosition(bplayer, N_BPLAYER_POSITION.None);
            case BplayerAverageType.withCurrentPosition when DAO_Team_lineup_position.GetLineupFromBplayer(bplayer) is { num_position: <= 5 } place:
                return DAO_Bplayer.GetBplayerAverageWithoutCurrentState(bplayer) * DAO_Bplayer.GetBplayerPositionValue(bplayer,
                    (N_BPLAYER_POSITION)place.num_position) / 100;
            default: return DAO_Bplayer.GetBplayerAverageWithoutCurrentState(bplayer);
        }
    }
}
