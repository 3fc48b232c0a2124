namespace Benchside.Screens;

/// <summary>Somebody whose number the club has retired or may retire: a player of today, or one of whom only the record is left.</summary>
public sealed record ShirtLegend(CTEAM Team, CBplayer? Player, CRetired_jersey_number? Record, CRetired_jersey_number_points? Points)
{
    public bool IsRetired => Record is { is_number_retired: true };

    /// <summary>-1 when he never wore one.</summary>
    public int Number => IsRetired ? Record!.dorsal_retired : Points?.last_dorsal ?? Player?.Data.dorsal ?? -1;

    /// <summary>Those of whom nothing but the shirt is known are the greatest.</summary>
    public int Total => Points is not null ? DAO_Retired_jersey_number_points.GetPoints_Total(Points)
        : Record is { is_number_retired: true, id_bplayer: < 1 } ? MaxPoints : 0;

    public static int MinPoints => (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.RetiredBplayer_MinRetirePoints);

    public static int MaxPoints => (int)DAO_BALANCE.GetValue(N_BALANCE_KEY.RetiredBplayer_MaxPoints);

    /// <summary>Where he plays now.</summary>
    public string Place => Player is null ? LocaleManager.getLiteral("_ui_jerseynumbers_career_over")
        : Player.Data.id_team == Team.id ? LocaleManager.getLiteral("_ui_jerseynumbers_plays_here")
        : DAO_TEAM.GetTeam(Player.Data.id_team) is { } club ? RichText.Escape(club.name) : LocaleManager.getLiteral("_ui_jerseynumbers_no_club");

    public long IdBplayer => Player?.id ?? Record?.id_bplayer ?? 0;

    /// <summary>His retired shirt, as it hangs below the roof.</summary>
    public void ShowBanner(Image banner)
    {
        var numbers = new Team_JerseyNumbers_Helper();
        numbers.SetUp(Team, () => banner.Picture = RetiredShirts.Paint(Team, Record!, numbers));
    }

    public static ShirtLegend Of(CTEAM team, CRetired_jersey_number record) =>
        new(team, DAO_Bplayer.GetBplayer(record.id_bplayer), record, DAO_Retired_jersey_number_points.GetPointsFromTeamAndBplayer(team.id, record.id_bplayer));
}
