namespace Benchside.Shell;

/// <content>The table itself. Names of colours are those of the theme.</content>
public sealed partial class Configuration_Colors
{
    // Texts
    public Colour ColorNormal_Text { get; } = "text";
    public Colour ColorWin_Text { get; } = "good";
    public Colour ColorLose_Text { get; } = "bad";
    public Colour ColorHyperLink_Text { get; } = "link";

    // General
    public Picture Sprite_Warning { get; } = Icon("warning", "fair");

    // Tables and fixtures
    public Picture Sprite_LeaderboardUp { get; } = Icon("arrow-up", "good");
    public Picture Sprite_LeaderboardDown { get; } = Icon("arrow-down", "bad");
    public Picture Sprite_MatchVisitor { get; } = "away";
    public Picture Sprite_MatchHome { get; } = "home";

    // How well somebody plays a position
    public Colour Color_Position_Ability_10_20 { get; } = "bad";
    public Colour Color_Position_Ability_20_40 { get; } = "orange";
    public Colour Color_Position_Ability_40_60 { get; } = "fair";
    public Colour Color_Position_Ability_60_80 { get; } = "good";
    public Colour Color_Position_Ability_80_100 { get; } = "soft";

    // Values, from the lowest band up
    public Colour Color_Range_1 { get; } = "bad";
    public Colour Color_Range_2 { get; } = "orange";
    public Colour Color_Range_3 { get; } = "fair";
    public Colour Color_Range_4 { get; } = "good";
    public Colour Color_Range_5 { get; } = "elite";
    public Colour Color_Range_Gold { get; } = "best";

    // Marks of players
    public Colour Color_Cotonou { get; } = "link";
    public Colour Color_Foreign { get; } = "orange";

    // Live match
    public Colour Color_ThrowIN { get; } = "good";
    public Colour Color_ThrowOUT { get; } = "bad";
    public Colour Color_Change_Player { get; } = "link";
    public Colour Color_Fault { get; } = "fair";
    public Colour Color_UpdateStat { get; } = "accent";

    // Groups of attributes
    public Colour Color_Physical { get; } = "good";
    public Colour Color_Offensive { get; } = "orange";
    public Colour Color_Defensive { get; } = "blue";

    // Grades
    public Colour Color_excellent { get; } = "elite";
    public Colour Color_good { get; } = "good";
    public Colour Color_regular { get; } = "fair";
    public Colour Color_bad { get; } = "bad";

    // Grades and trends
    public Picture Sprite_high { get; } = Icon("arrow-up", "good");
    public Picture Sprite_mid { get; } = Icon("right", "fair");
    public Picture Sprite_low { get; } = Icon("arrow-down", "bad");
    public Picture Sprite_excellent { get; } = Icon("happy", "elite");
    public Picture Sprite_very_good { get; } = Icon("happy", "good");
    public Picture Sprite_good { get; } = Icon("calm", "fair");
    public Picture Sprite_regular { get; } = Icon("sad", "fair");
    public Picture Sprite_bad { get; } = Icon("sad", "bad");
    public Picture Sprite_FaceAccepted { get; } = Icon("happy", "elite");
    public Picture Sprite_FaceGood { get; } = Icon("happy", "good");
    public Picture Sprite_FaceRegular { get; } = Icon("calm", "fair");
    public Picture Sprite_FaceBad { get; } = Icon("sad", "bad");

    // Staff and club
    public Picture Sprite_offensive { get; } = "ball";
    public Picture Sprite_defensive { get; } = "shield";
    public Picture Sprite_individual_training { get; } = "person";
    public Picture Sprite_reports { get; } = "news";
    public Picture Sprite_reports_time { get; } = "clock";
    public Picture Sprite_portofolio { get; } = "squad";
    public Picture Sprite_physical { get; } = "training";
    public Picture Sprite_motivation { get; } = "happy";
    public Picture Sprite_confindence { get; } = "star";
    public Picture Sprite_chemistry { get; } = "heart";
    public Picture Sprite_schools { get; } = "school";
    public Picture Sprite_territory_continent { get; } = "away";
    public Picture Sprite_territory_world { get; } = "world";
    public Picture Sprite_sponsors { get; } = "trophy";
    public Picture Sprite_credits { get; } = "finance";
    public Picture Sprite_construction { get; } = "hammer";
    public Picture Sprite_injuries { get; } = "medical";
    public Picture Sprite_physiotherapy { get; } = "heart";
    public Picture Sprite_injuries_players { get; } = "medical";
    public Picture Sprite_stands { get; } = "arena";
    public Picture Sprite_equipment { get; } = "gear";
    public Picture Sprite_Parking { get; } = "parking";
    public Picture Sprite_Projection { get; } = "finance";

    // Shirt numbers
    public Colour Color_JerseyNumber_Retired { get; } = "gold";
    public Colour Color_JerseyNumber_Used { get; } = "muted";
    public Colour Color_JerseyNumber_Free { get; } = "good";

    // Lists of the market
    public Picture Sprite_market_type_transferables { get; } = "transfers";
    public Picture Sprite_market_type_free_agents { get; } = "person";
    public Picture Sprite_market_type_loanables { get; } = "clock";

    // Kinds of posts
    public Picture Sprite_social_new_type_title { get; } = Icon("trophy", "gold");
    public Picture Sprite_social_new_type_awards { get; } = Icon("star", "gold");
    public Picture Sprite_social_new_type_match { get; } = "ball";
    public Picture Sprite_social_new_type_sign_rumor { get; } = "question";
    public Picture Sprite_social_new_type_transferable { get; } = "transfers";
    public Picture Sprite_social_new_type_mood { get; } = "calm";
    public Picture Sprite_social_new_type_trust_coach { get; } = "whistle";
    public Picture Sprite_social_new_type_trust_teammates { get; } = "squad";
    public Picture Sprite_social_new_type_remove_jersey { get; } = "shirt";
    public Picture Sprite_social_new_type_player_injured { get; } = Icon("medical", "bad");
    public Picture Sprite_social_new_type_press { get; } = "news";
    public Picture Sprite_social_new_type_fans { get; } = "arena";
    public Picture Sprite_social_new_type_transfer { get; } = "transfers";
    public Picture Sprite_social_new_type_positive_morale { get; } = Icon("happy", "good");
    public Picture Sprite_social_new_type_mvp { get; } = Icon("star", "gold");
    public Picture Sprite_social_new_type_conflict { get; } = Icon("warning", "bad");

    // Playbook
    public Picture Sprite_attack_type_TwoPointThrow { get; } = "ball";
    public Picture Sprite_attack_type_ThreePointThrow { get; } = "star";
    public Picture Sprite_attack_type_Penetration { get; } = "forward";
    public Picture Sprite_attack_possession_Slow { get; } = "pause";
    public Picture Sprite_attack_possession_Medium { get; } = "play";
    public Picture Sprite_attack_possession_Fast { get; } = "forward";

    // College
    public Picture Sprite_NCAA_scholarship { get; } = Icon("school", "good");
    public Picture Sprite_NCAA_no_scholarship { get; } = Icon("school", "muted");

    // Roles in the squad
    public Picture Sprite_Role_Star { get; } = Icon("star", "gold");
    public Picture Sprite_Role_Referent { get; } = Icon("star", "elite");
    public Picture Sprite_Role_Starter { get; } = Icon("shirt", "good");
    public Picture Sprite_Role_SixthMan { get; } = Icon("shirt", "fair");
    public Picture Sprite_Role_Bench { get; } = Icon("shirt", "orange");
    public Picture Sprite_Role_LastResort { get; } = Icon("shirt", "muted");
    public Picture Sprite_Role_Junior { get; } = Icon("school", "link");
    public Picture Sprite_Role_Junior_Ascended { get; } = Icon("arrow-up", "link");

    // Offers
    public Picture Sprite_MarketOffer_Transfer { get; } = "transfers";
    public Picture Sprite_MarketOffer_Loan { get; } = "clock";

    private static Picture Icon(string name, Colour colour)
    {
        var shape = Icons.Shape(name);
        return Picture.Drawn(24, 24, (g, box) => g.Icon(shape, box, colour));
    }
}
