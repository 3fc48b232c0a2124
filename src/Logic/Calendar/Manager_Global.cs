using System.Collections;

namespace Benchside.Logic;

/// <summary>Runs the steps of a season in their order, and saves the game.</summary>
public sealed partial class Manager_Global : Manager_Base
{
    [GetDependency] private readonly Module_Update module_Update = null!;
    [GetDependency] private readonly Configuration_General configuration = null!;
    [GetDependency] private readonly Manager_Data managerData = null!;
    [GetDependency] private readonly Manager_User managerUser = null!;
    [GetDependency] private readonly Manager_Coach manager_Coach = null!;
    [GetDependency] private readonly Manager_Bplayer manager_Bplayer = null!;
    [GetDependency] private readonly Manager_Juniors manager_Juniors = null!;
    [GetDependency] private readonly Manager_Competition managerCompetition = null!;
    [GetDependency] private readonly Manager_Finances manager_Finances = null!;
    [GetDependency] private readonly Manager_Team manager_Team = null!;
    [GetDependency] private readonly Manager_Market manager_Market = null!;
    [GetDependency] private readonly Manager_Market_IA manager_Market_IA = null!;
    [GetDependency] private readonly Manager_Happens manager_Happens = null!;
    [GetDependency] private readonly Manager_News manager_News = null!;
    [GetDependency] private readonly Manager_Time manager_Time = null!;
    [GetDependency] private readonly Manager_Arena manager_Arena = null!;
    [GetDependency] private readonly Manager_NBA manager_NBA = null!;
    [GetDependency] private readonly Manager_NCAA manager_NCAA = null!;
    [GetDependency] private readonly Manager_Employees manager_Employees = null!;

    public bool IsDatabaseAssigned() => managerData.IsDatabaseAssigned();

    /// <summary>A game runs, and its club is chosen.</summary>
    public bool IsDatabaseAssigned_ToPlay() => IsDatabaseAssigned() && DAO_Save_game.GetCurrentSavegame() is { id_team: > 0 };

    /// <summary>What keeps the club from its match; the line-up comes first.</summary>
    public HOME_BLOCK_TYPE Validate_CanGoToMatch(long id_team)
    {
        var (squad, mails) = (Validate_Squad(id_team), Validate_CanContinueDays());
        return squad is HOME_BLOCK_TYPE.None or HOME_BLOCK_TYPE.TooManyPlayers && mails != HOME_BLOCK_TYPE.None ? mails : squad;
    }

    /// <summary>The same, whatever mails there are.</summary>
    public HOME_BLOCK_TYPE Validate_Squad(long id_team)
    {
        var block = manager_Coach.Lineup_ValidatePositions(id_team);
        return block == HOME_BLOCK_TYPE.None && DAO_TEAM.GetFreePlaces(id_team, false) < 0 ? HOME_BLOCK_TYPE.TooManyPlayers : block;
    }

    /// <summary>The assistant puts right what keeps a squad from its match. Another problem may come up behind it.</summary>
    public void RepairSquad(CTEAM team, HOME_BLOCK_TYPE block)
    {
        switch (block)
        {
            case HOME_BLOCK_TYPE.TooManyPlayers:
                manager_Market.AutomaticRemovePlayersFromTeam(team);
                break;
            case HOME_BLOCK_TYPE.JerseyNumbersIncidence:
                manager_Coach.JerseyNumbers_Repair(team.id);
                break;
            default:
                manager_Coach.Lineup_AutomaticFillMinutes(team.id);
                break;
        }
    }

    /// <summary>What keeps the days from passing.</summary>
    public HOME_BLOCK_TYPE Validate_CanContinueDays() =>
        DAO_Mail.Exists_MustAnswerMail_NotAnswered() ? HOME_BLOCK_TYPE.AnswerMail
        : DAO_Mail.Exists_ImportantMail_NotRead() ? HOME_BLOCK_TYPE.ReadMail
        : HOME_BLOCK_TYPE.None;

    /// <summary>Whether it was written tells <see cref="FileManager.SaveFailed"/>.</summary>
    public IEnumerator SaveGameData() => Save(managerData.SaveCurrentDataBase(managerUser.GetCurrentUserInfo()));

    /// <inheritdoc cref="SaveGameData"/>
    public IEnumerator SaveGameData_AsNewCopy(string saveas_name) =>
        Save(managerData.SaveCurrentDataBase_AsNewCopy(saveas_name, managerUser.GetCurrentUserInfo()));

    private IEnumerator Save(IEnumerator game)
    {
        yield return game;
        managerUser.SaveUsersInfo();
    }
}
