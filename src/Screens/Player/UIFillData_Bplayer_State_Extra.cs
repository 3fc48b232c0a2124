namespace Benchside.Screens;

/// <summary>What one of the player's own people says about his mood, the coach and the others.</summary>
public sealed class UIFillData_Bplayer_State_Extra : VarnoBehaviour, IFIllData_Bplayer
{
    public bool AutoFill { get; init; } = true;

    public Text? Text_Moral { get; init; }

    public Text? Text_Mood { get; init; }

    public Text? Text_Coach { get; init; }

    public Text? Text_Clothing { get; init; }

    public void FillData(CBplayer? bplayer)
    {
        var state = bplayer?.Data is { id_team: > 0 } data && DAO_TEAM.IsMyTeam(data.id_team) ? bplayer.State : null;
        Say(Text_Moral, "moral", state is null ? null : DAO_Bplayer.GetBplayerMorale(bplayer));
        Say(Text_Mood, "mood", state?.mood);
        Say(Text_Coach, "coach", state?.trust_coach);
        Say(Text_Clothing, "clothing", state?.trust_teammates);
    }

    private static void Say(Text? text, string subject, float? value) =>
        text?.Value = value is not { } shown ? "" : LocaleManager.getLiteral($"_ui_bplayer_happiness_{subject}_" + shown switch
        {
            <= 20 => "verylow",
            <= 40 => "low",
            <= 60 => "regular",
            <= 80 => "good",
            _ => "high",
        });
}
