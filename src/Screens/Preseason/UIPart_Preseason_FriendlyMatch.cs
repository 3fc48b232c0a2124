namespace Benchside.Screens;

/// <summary>
/// A friendly match before the season. It proposes an opponent of about the same name, so that a player in a hurry has
/// matches to play; he may take another one or none.
/// </summary>
public sealed class UIPart_Preseason_FriendlyMatch : VarnoBehaviour
{
    private const int numTeamsFriendlyMatch = 15;

    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CTEAM? userTeam;
    private List<CTEAM> teamsFriendlyMatch = [];

    /// <summary>Played at home, in front of the fans.</summary>
    public bool isPresentationMatch { get; init; }

    public CTEAM? otherTeam { get; private set; }

    public required Component Transform_Text_Select { get; init; }

    public required Component Parent_User_Team { get; init; }

    public required Component Parent_Team_Other { get; init; }

    public required Button Button_FriendlyMatch { get; init; }

    public required Button Button_DeleteMatch { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_FriendlyMatch.Clicked += OnButtonFriendlyMatch;
        Button_DeleteMatch.Clicked += () => SetOpponent(null);
    }

    public void Setup(CTEAM? team)
    {
        if (team != userTeam)
        {
            userTeam = team;
            teamsFriendlyMatch = Candidates();
            SetOpponent(null);
            SetOpponent(Offered().FirstOrDefault());
        }
        Parent_User_Team.Fill(team);
    }

    /// <summary>Of clubs with about the same name the best ones, in any order.</summary>
    private List<CTEAM> Candidates()
    {
        List<CTEAM> teams = userTeam is null ? [] : [.. Manager_Global.GetFriendlyOpponents(userTeam).Take(numTeamsFriendlyMatch)];
        teams.Shuffle();
        return teams;
    }

    /// <summary>Without the opponents of the other matches.</summary>
    private List<CTEAM> Offered()
    {
        var taken = Object.GetAbove<UICreateGame_Preseason>()?.GetTeamsFriendlyMatches().Select(match => match.id_team).ToHashSet() ?? [];
        return teamsFriendlyMatch.FindAll(team => team == otherTeam || !taken.Contains(team.id));
    }

    private void OnButtonFriendlyMatch()
    {
        var offered = Offered();
        module_Popups.ShowPopup_SelectTeam(SetOpponent, 0, preSelected: otherTeam ?? offered.FirstOrDefault(), teams: offered);
    }

    private void SetOpponent(CTEAM? team)
    {
        otherTeam = team;
        Parent_Team_Other.Object.Active = Button_DeleteMatch.Object.Visible = team is not null;
        Transform_Text_Select.Object.Active = team is null;
        if (team is not null)
            Parent_Team_Other.Fill(team);
    }
}
