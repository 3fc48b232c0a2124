namespace Benchside.Content;

/// <summary>
/// The keys that the code puts together out of a stem and a value: one for every value there is. A missing one would
/// show itself to the player.
/// </summary>
public sealed class Check_Texts : IContentCheck
{
    public IEnumerable<string> Run(BuiltContent built)
    {
        var data = built.Data;
        IEnumerable<string> keys =
        [
            .. Of<N_BPLAYER_POSITION>("_ui_bplayer_position_"), .. Of<N_BPLAYER_POSITION>("_ui_bplayer_positionAcronym_"),
            .. Enum.GetValues<BplayerParamType>().Where(param => param <= BplayerParamType.experience).Select(param => $"_ui_bplayer_{param}"),
            .. Of<N_BPLAYER_PLACE>("_ui_place_").Skip(1), .. Of<N_BPLAYER_ROLE>("_ui_role_"),
            .. Of<N_BPLAYER_ROLE>("_ui_role_").Select(key => key + "_description"),
            "_ui_role_junior", "_ui_role_junior_description", .. Of<N_NCAA_BPLAYER_SENIORITY>("_ui_NCAA_bplayer_seniority_"),
            .. Of<Reputation>("_ui_common_reputation_"), .. Of<TeamGoal>("_ui_common_teamgoal_"),
            .. Lower<BplayerStatType>("_ui_common_").Skip(1), .. Lower<N_CONTINENT>("_ui_common_").Skip(1),
            .. Lower<N_CONTINENT>("_ui_junior_scouting_").Skip(1), .. Of<N_NCAA_CONFERENCE>("_ui_NCAA_conference_"), .. Of<N_NCAA_REGION>("_ui_NCAA_region_"),
            .. data.Competition_phase.lst.Select(phase => "_common_" + phase.Global).Distinct(),
            .. Enum.GetValues<N_EMPLOYEE_TYPE>().Where(type => type is not (N_EMPLOYEE_TYPE.None or N_EMPLOYEE_TYPE.Coach))
                .Select(type => $"_ui_employees_{type}"),
            "_ui_employees_SecondCoach", .. Of<N_EMPLOYEE_TYPE>("_ui_employees_info_").Skip(1), .. Of<N_BONUS_LEVEL>("_ui_employees_level_"),
            .. Of<N_MARKET_OFFER_TYPE>("_ui_market_offer_"), .. Of<N_RIVALRY_TYPE>("_ui_rivalry_type_"),
            .. Lower<N_ARENA_EQUIPMENT_TYPE>("_ui_arena_").Skip(1).SelectMany(key => Enumerable.Range(1, 5).Select(level => $"{key}_{level}")),
            .. Lower<N_ARENA_EQUIPMENT_TYPE>("_ui_arena_equipments_")
                .Skip(1).SelectMany(key => Enumerable.Range(1, 5).Select(level => $"{key}_tier{level}_title")),
            .. ((string[])["first", "second", "third"]).Select(ring => $"_ui_arena_{ring}_stand"),
            .. Enum.GetValues<N_JUNIOR_RECRUIT_ACTIONS>().Where(action => action is > N_JUNIOR_RECRUIT_ACTIONS.None and < N_JUNIOR_RECRUIT_ACTIONS.Success)
                .Select(action => $"_ui_juniors_{action}_commentary"),
            .. Enum.GetValues<N_NCAA_RECRUITING_ACTIONS>().Where(action => action is > N_NCAA_RECRUITING_ACTIONS.None and < N_NCAA_RECRUITING_ACTIONS.Success)
                .Select(action => $"_ui_NCAA_{action}_commentary"),
            .. data.COUNTRY.lst.Select(row => "_location_" + row.name), .. data.CITY.lst.Select(row => row.name!),
            .. data.INJURY.lst.Select(row => "_ui_injury_" + row.name),
            "Thousands_separator", "Decimal_separator", "Money_symbol", "_ui_common_friendly", "_ui_common_max_temporal_ascended",
            "_ui_rules_no_limits_players",
        ];
        foreach (string key in keys.Where(key => !built.Texts.ContainsKey(key)))
            yield return $"texts.tsv: the text {key} is missing";
        foreach (var (key, languages) in built.Texts.Where(text => text.Value[0].Length == 0))
            yield return $"texts.tsv: {key} has no English text";
    }

    private static IEnumerable<string> Of<T>(string stem) where T : struct, Enum => Enum.GetNames<T>().Select(name => stem + name);

    private static IEnumerable<string> Lower<T>(string stem) where T : struct, Enum => Enum.GetNames<T>().Select(name => stem + name.ToLowerInvariant());
}
