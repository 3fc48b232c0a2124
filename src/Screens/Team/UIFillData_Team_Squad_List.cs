namespace Benchside.Screens;

/// <summary>The squad in the tables of players, and below it who is lent out.</summary>
public sealed class UIFillData_Team_Squad_List : VarnoBehaviour, IFIllData_TEAM
{
    public bool AutoFill { get; init; } = true;

    public required UIPart_Bplayer_Toggle_List uIPart_Bplayer_Toggle_List { get; init; }

    public bool Is_Junior { get; init; }

    public void FillData(CTEAM? team)
    {
        if (team is null || (Is_Junior && (DAO_TEAM.IsNBATeam(team.id) || DAO_TEAM.IsNCAATeam(team.id))))
            return;
        var loaned = Is_Junior ? []
            : DAO_Bplayer_loan.GetAllActiveLoans_TeamOut(team.id).Select(loan => DAO_Bplayer.GetBplayer(loan.id_bplayer)).OfType<CBplayer>().ToArray();
        uIPart_Bplayer_Toggle_List.Setup([.. DAO_Bplayer.GetPlayersFromTeam(team.id, Is_Junior), .. loaned], () => MarkDanger(team, loaned), loaned);
    }

    /// <summary>Those who are away, and juniors who soon have to go.</summary>
    private void MarkDanger(CTEAM team, CBplayer[] loaned) => uIPart_Bplayer_Toggle_List.ActivePlayersList?.SetDangerRows(
        !Is_Junior ? loaned
            : DAO_TEAM.IsMyTeam(team) ? DAO_Bplayer.GetPlayersFromTeam_JuniorsAndTemporalAscended(team.id).Where(DAO_Bplayer.IsJuniorEndingAge) : []);
}
