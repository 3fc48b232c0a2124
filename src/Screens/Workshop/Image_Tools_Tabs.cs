namespace Benchside.Screens;

/// <summary>Pictures of clubs, by competition.</summary>
public abstract class Image_Tools_ByCompetition : Image_Tools_Base
{
    protected override IEnumerable<(long Id, string Name)> Competitions() =>
        ByName(DAO_COMPETITION.GetAllCompetitions().Where(row => DAO_TEAM.GetTeamsFromCompetition(row.id, false).Count > 0), row => row.name)
            .Select(row => (row.id, DAO_COMPETITION.GetCompetitionName(row))).Append((All, AllText));

    protected IEnumerable<CTEAM> Clubs(IEnumerable<CTEAM> all) => Competition == All ? all : DAO_TEAM.GetTeamsFromCompetition(Competition, false);
}

/// <summary>Pictures of people, by competition and club.</summary>
public abstract class Image_Tools_ByClub<T> : Image_Tools_ByCompetition
{
    protected abstract IEnumerable<T> GetAll();

    protected abstract IEnumerable<T> GetFromTeam(long id_team);

    protected abstract ToolsPicture Picture(T row);

    protected override IEnumerable<(long Id, string Name)> Teams() => Competition < 0
        ? []
        : ClubsByName().Where(club => GetFromTeam(club.id).Any()).Select(club => (club.id, DAO_TEAM.GetTeamName(club))).Append((All, AllText));

    private IEnumerable<CTEAM> ClubsByName() => ByName(DAO_TEAM.GetTeamsFromCompetition(Competition, false), club => club.name);

    protected override IEnumerable<ToolsPicture> Choose() =>
        (Competition == All ? GetAll() : Team == All ? ClubsByName().SelectMany(club => GetFromTeam(club.id)) : GetFromTeam(Team)).Select(Picture);
}

public sealed class Image_Tools_Bplayers : Image_Tools_ByClub<CBplayer>
{
    protected override IEnumerable<(long Id, string Name)> Competitions() => base.Competitions().Append((FreeAgents, "FREE AGENTS"));

    protected override IEnumerable<CBplayer> GetAll() => DAO_Bplayer.Fill();

    protected override IEnumerable<CBplayer> GetFromTeam(long id_team) => DAO_Bplayer.GetPlayersFromTeam(id_team, false);

    protected override ToolsPicture Picture(CBplayer row) => ToolsPicture.SetPlayer(row);

    protected override IEnumerable<ToolsPicture> Choose() => Competition == FreeAgents ? DAO_Bplayer.GetFreeAgents().Select(Picture) : base.Choose();
}

public sealed class Image_Tools_Employees : Image_Tools_ByClub<CEmployee>
{
    protected override IEnumerable<CEmployee> GetAll() => DAO_Employee.Fill();

    protected override IEnumerable<CEmployee> GetFromTeam(long id_team) => DAO_Employee.GetEmployeesFromTeam(id_team, false);

    protected override ToolsPicture Picture(CEmployee row) => ToolsPicture.SetEmployee(row);
}

public sealed class Image_Tools_RetiredPlayers : Image_Tools_ByClub<CRetired_jersey_number>
{
    protected override IEnumerable<CRetired_jersey_number> GetAll() => DAO_Retired_jersey_number.Fill();

    protected override IEnumerable<CRetired_jersey_number> GetFromTeam(long id_team) => DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(id_team, true);

    protected override ToolsPicture Picture(CRetired_jersey_number row) => ToolsPicture.SetRetiredPlayer(row);
}

/// <summary>Shields, as they are or stretched to a band.</summary>
public sealed class Image_Tools_Teams : Image_Tools_ByCompetition
{
    public required Toggle Toggle_Redimensioned { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Toggle_Redimensioned.Changed += OnRedimensionedToggle;
    }

    public void OnRedimensionedToggle(bool isOn) => OnTeamChanged(0);

    protected override IEnumerable<ToolsPicture> Choose() =>
        Clubs(DAO_TEAM.GetTeamsWithCompetitionsLeague(false)).Select(row => ToolsPicture.SetTeam(row, Toggle_Redimensioned.Value));
}

/// <summary>Both shirts of each club side by side.</summary>
public sealed class Image_Tools_Shirts : Image_Tools_ByCompetition
{
    protected override IEnumerable<ToolsPicture> Choose() =>
        Clubs(DAO_TEAM.Fill()).SelectMany(row => (ToolsPicture[])[ToolsPicture.SetShirts(row, true), ToolsPicture.SetShirts(row, false)]);
}

public sealed class Image_Tools_Competitions : Image_Tools_Base
{
    protected override IEnumerable<ToolsPicture> Choose() => ByName(DAO_COMPETITION.GetAllCompetitions(), row => row.name).Select(ToolsPicture.SetCompetition);
}

public sealed class Image_Tools_Trophies : Image_Tools_Base
{
    private readonly List<CCOMPETITION> competitionsAvailable = [];

    protected override IEnumerable<(long Id, string Name)> Competitions()
    {
        competitionsAvailable.AddRange(DAO_COUNTRY.GetCountriesWithCompetitionsLeague(false, false)
            .SelectMany(country => DAO_COMPETITION.GetAllCompetitionsFromCountry(country.id, false)));
        competitionsAvailable.AddRange(DAO_COMPETITION.GetAllCompetitionsContinentals());
        return competitionsAvailable.Select(row => (row.id, DAO_COMPETITION.GetCompetitionName(row))).Prepend((All, AllText));
    }

    protected override IEnumerable<ToolsPicture> Choose() =>
        competitionsAvailable.Where(row => Competition == All || row.id == Competition).SelectMany(ToolsPicture.SetTrophies);
}

public sealed class Image_Tools_Free_Sponsors : Image_Tools_Base
{
    protected override IEnumerable<ToolsPicture> Choose() => ByName(DAO_SPONSOR.GetFreeSponsors(), row => row.name).Select(ToolsPicture.SetSponsor);
}

public sealed class Image_Tools_Press : Image_Tools_Base
{
    protected override IEnumerable<ToolsPicture> Choose() => ByName(DAO_PRESS.Fill(), row => row.name).Select(ToolsPicture.SetPress);
}

public sealed class Image_Tools_Influencers : Image_Tools_Base
{
    protected override IEnumerable<ToolsPicture> Choose() => ByName(DAO_SOCIAL_SPECIAL_SENDER.Fill(), row => row.name).Select(ToolsPicture.SetInfluencer);
}
