using System.Collections;

namespace Benchside.Logic;

/// <summary>What only the NBA has: draft, All-Star week, trades and the salary cap.</summary>
public sealed partial class Manager_NBA : Manager_Base
{
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Module_Audio? module_Audio = null;
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_Bplayer managerBplayer = null!;
    [GetDependency] private readonly Manager_Market manager_Market = null!;
    [GetDependency] private readonly Manager_Market_IA manager_Market_IA = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Manager_User manager_User = null!;
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;

    /// <summary>The game that the lists belong to.</summary>
    private BasketData? game;

    public override IEnumerator Init()
    {
        yield return base.Init();
        EventManager.AddListener<GameEvent_OnSceneLoaded>(OnSceneLoaded);
    }

    private void OnSceneLoaded(GameEvent_OnSceneLoaded loadEvent)
    {
        mockDraftPlayersList.Clear();
        if (game != DB.CurrentDB)
        {
            ResetDraft();
            ForgetRosters();
        }
        game = DB.CurrentDB;
        if (DB.CurrentDB is not null && DAO_TEAM.GetMyTeam() is not null)
            ResumeDraft();
    }

    /// <summary>At the end of each season, half of the stars of other leagues cross over.</summary>
    public IEnumerator NBASignFIBAPlayers()
    {
        var clubs = DAO_COMPETITION.GetNBA() is { } nba ? DAO_TEAM.GetTeamsFromCompetition(nba.id, false).FindAll(team => !DAO_TEAM.IsMyTeam(team)) : [];
        if (clubs.Count == 0)
            yield break;
        foreach (var player in DAO_Bplayer.GetFIBASignsNBAPlayers().FindAll(_ => Random.Next(100) <= 49))
            SignFromAbroad(player, Random.Pick(clubs));
    }

    private void SignFromAbroad(CBplayer player, CTEAM club)
    {
        var rights = DAO_Bplayer_rights.GetRightsFromBplayer(player.id);
        club = DAO_TEAM.GetTeam(rights?.id_team_nba ?? 0) ?? club;
        // The user signs for his club himself, and has the rights until then.
        if (DAO_TEAM.IsMyTeam(club))
            return;
        GetNBAData(player);
        long owner = GetOwner(player);
        if (DAO_TEAM.IsMyTeam(owner))
            SellToNBA(player, club.id, N_HAPPEN_EVENT.MyPlayer_Sign_NBA_NoClause, N_HAPPEN_EVENT.MyPlayer_Sign_NBA_FullClause);
        else if (DAO_Bplayer.IsMyBplayer(player))
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyPlayer_Sign_NBA_Loan, id_bplayer: player.id, id_other_team: club.id);
        if (DAO_Bplayer_loan.GetBplayer_loanByBplayer(player.id) is { } loan)
            manager_Market.Loans_ReturnToOrigin(loan, true);

        if (rights is null)
            DAO_Insert.Bplayer_rights(rights = new() { id_bplayer = player.id });
        rights.UpdateId_team_europe(owner);
        rights.UpdateId_team_nba(0);
        manager_Market_IA.ChangePlayer_IATeam(club, player);
    }
}
