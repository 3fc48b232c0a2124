using System.Collections;

namespace Benchside.Screens;

/// <summary>Both ends count.</summary>
public readonly record struct Interval(int Min, int Max)
{
    public bool Holds(float value) => value >= Min && value <= Max;
}

/// <summary>What the players that the user looks for have in common. Null, like None, leaves something open.</summary>
public sealed record BplayerSearch
{
    /// <summary>Rows that are looked at in one frame.</summary>
    private const int RowsPerFrame = 4000;

    /// <summary>What he counts as in the user's league.</summary>
    public N_BPLAYER_PLACE Place { get; init; }

    public CCOUNTRY? Country { get; init; }

    public CCOMPETITION? Competition { get; init; }

    /// <summary>The conference for the colleges; 0 for all clubs of the competition.</summary>
    public int Group { get; init; }

    /// <summary>None, too, leaves it open.</summary>
    public N_BPLAYER_POSITION? Position { get; init; }

    public N_NCAA_BPLAYER_SENIORITY? Class { get; init; }

    public Interval? Age { get; init; }

    /// <summary>Without his condition of the day.</summary>
    public Interval? Average { get; init; }

    public BplayerParamType Parameter { get; init; } = BplayerParamType.None;

    public Interval Attribute { get; init; } = new(1, 99);

    /// <summary>Looks through all players; many take more than one frame.</summary>
    public IEnumerator Find(CTEAM mine, Action<List<CBplayer>> done)
    {
        bool isCollege = DAO_TEAM.IsNCAATeam(mine.id);
        var clubs = Competition is null ? null : CompetitionView.TeamsOf(Competition, null, Group).Select(team => team.id).ToHashSet();
        var found = new List<CBplayer>();
        int seen = 0;
        foreach (var row in DAO_Bplayer_data.Fill().ToArray())
        {
            if (DAO_Bplayer.GetBplayer(row.id_bplayer) is { } player && Fits(player, row, mine, isCollege, clubs))
                found.Add(player);
            if (++seen % RowsPerFrame == 0)
                yield return null;
        }
        done(found);
    }

    private bool Fits(CBplayer player, CBplayer_data row, CTEAM mine, bool isCollege, HashSet<long>? clubs) =>
        row.id_team != mine.id
        && (isCollege ? DAO_TEAM.IsNCAATeam(row.id_team) || IsRecruit(player) : !row.IsAnyJunior)
        && (Country is null || player.id_country == Country.id)
        && (Position is null or N_BPLAYER_POSITION.None || player.Position == Position)
        && (clubs is null || clubs.Contains(row.id_team))
        && (Parameter == BplayerParamType.None || Attribute.Holds(DAO_Bplayer_data.GetBplayerParameterValue(player, row, Parameter)))
        && (AgeInterval is not { } ages || ages.Holds(DAO_Bplayer.GetBplayerAgeNumeric(player)))
        && (Average is not { } ratings || ratings.Holds(MathF.Round(DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player))))
        && (Place == N_BPLAYER_PLACE.None || IsAtPlace(DAO_Bplayer.GetBplayerPlace(player, mine)));

    /// <summary>A school-leaver whom no college has won yet.</summary>
    private static bool IsRecruit(CBplayer player) => player.Data.id_team == 0 && player.Data_NCAA is not null;

    private Interval? AgeInterval => Class is null or N_NCAA_BPLAYER_SENIORITY.None ? Age
        : DAO_Bplayer_data_ncaa.GetPlayerAgeBySeniorityNumeric(Class.Value) is var age ? new(age, age) : null;

    /// <summary>Who was formed in the country counts as a national.</summary>
    private bool IsAtPlace(N_BPLAYER_PLACE place) => place == Place || (Place == N_BPLAYER_PLACE.National && place == N_BPLAYER_PLACE.Formation);
}
