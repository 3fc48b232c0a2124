namespace Benchside.Screens;

/// <summary>What a player has averaged for his present club this season.</summary>
public sealed class UIFillData_Bplayer_GlobalStats : VarnoBehaviour, IFIllData_Bplayer
{
    public bool AutoFill { get; init; } = true;

    public required UIPart_Bplayer_PhaseStats Line { get; init; }

    public void FillData(CBplayer? bplayer) =>
        Line.SetUp(bplayer, bplayer is null ? null : DAO_Stats_phase_bplayer.GetGlobalPhaseStatsByBplayer(bplayer, bplayer.Data.junior));
}
