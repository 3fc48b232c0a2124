namespace Benchside.Content;

/// <summary>The small fixed tables: sponsors, channels, injuries, museums, rules of the match, recruiting.</summary>
public sealed class MakeCatalogues : IContentStep
{
    public void Run(World world)
    {
        var data = world.Data;
        foreach (var line in world.Read("sponsors.csv"))
            World.Add(data.SPONSOR,
                new CSPONSOR { id = line.Int("id"), name = line["name"], reputation = line.Int("reputation"), photo = World.FileName(line["name"]) });
        foreach (var line in world.Read("televisions.csv"))
            World.Add(data.TELEVISION, new CTELEVISION { id = line.Int("id"), name = line["name"], photo = World.FileName(line["name"]) });
        foreach (var line in world.Read("injuries.csv"))
            World.Add(data.INJURY, new CINJURY { id = line.Int("id"), name = line["name"], weeks = line.Short("weeks"), group = line.Short("group") });
        foreach (var line in world.Read("museums.csv"))
            World.Add(data.MUSEUM, new CMUSEUM
            {
                id = line.Int("id"),
                trophies = line.Flag("trophies"),
                tshirts = line.Flag("tshirts"),
                mvps = line.Flag("mvps"),
                tickets = line.Flag("tickets"),
                video_projector = line.Flag("video_projector"),
                shop = line.Flag("shop"),
            });
        foreach (var key in Enum.GetNames<N_CREATEGAME_SETUP_KEY>().Where(key => key != "None"))
            World.Add(data.Creategame_setup, new CCreategame_setup { n_creategame_setup_key = key });
        MatchRules(world);
        Recruiting(world);
    }

    private static void MatchRules(World world)
    {
        foreach (var rules in (N_RULE_TYPE[])[N_RULE_TYPE.FIBA, N_RULE_TYPE.NBA, N_RULE_TYPE.NCAA])
            foreach (var line in world.Read("match_rules.csv"))
                World.Add(world.Data.SIMULATOR_CONFIG,
                    new CSIMULATOR_CONFIG { n_rule_type = (short)rules, key = line["key"], value = line[rules.ToString().ToLowerInvariant()] });
    }

    private static void Recruiting(World world)
    {
        foreach (var line in world.Read("college_recruiting.csv"))
            World.Add(world.Data.NCAA_RECRUITING_ACTIONS, new CNCAA_RECRUITING_ACTIONS
            {
                n_ncaa_recruiting_actions = (short)line.Name<N_NCAA_RECRUITING_ACTIONS>("action"),
                recruiting_points = line.Int("points"),
                time_days = line.Int("days"),
                cost_1 = line.Int("cost_conference"),
                cost_2 = line.Int("cost_region"),
                cost_3 = line.Int("cost_elsewhere"),
                needs_assistant = line.Flag("needs_assistant"),
                negotiation_points_very_low = line.Float("very_low"),
                negotiation_points_low = line.Float("low"),
                negotiation_points_normal = line.Float("normal"),
                negotiation_points_high = line.Float("high"),
                negotiation_points_very_high = line.Float("very_high"),
            });
        foreach (var line in world.Read("junior_recruiting.csv"))
            World.Add(world.Data.JUNIOR_RECRUITING_ACTIONS, new CJUNIOR_RECRUITING_ACTIONS
            {
                n_junior_recruit_actions = (short)line.Name<N_JUNIOR_RECRUIT_ACTIONS>("action"),
                recruiting_points = line.Int("points"),
                time_days = line.Int("days"),
                cost_1 = line.Int("cost_country"),
                cost_2 = line.Int("cost_continent"),
                cost_3 = line.Int("cost_elsewhere"),
                negotiation_points_very_high = line.Float("very_high"),
                negotiation_points_high = line.Float("high"),
                negotiation_points_normal = line.Float("normal"),
                negotiation_points_low = line.Float("low"),
                negotiation_points_very_low = line.Float("very_low"),
            });
    }
}
