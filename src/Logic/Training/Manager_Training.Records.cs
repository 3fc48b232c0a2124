using System.Collections;

namespace Benchside.Logic;

/// <content>Keeps what the user's players were worth, for him to see what training brings.</content>
public sealed partial class Manager_Training
{
    /// <summary>In place of a month, the start of this week.</summary>
    private const short ThisWeek = -1;

    /// <summary>Points of the rating that a month must bring to be worth a mail.</summary>
    private const float WorthTelling = 0.1f;

    public IEnumerator SaveWeeklyParametersValues()
    {
        foreach (var player in MyPlayers())
            SaveParameters(player, ThisWeek);
        yield break;
    }

    /// <summary>On the first day of a month: keeps the values of the one before, and tells who grew in it.</summary>
    public IEnumerator SaveMonthlyParametersValues()
    {
        var ended = DAO_Save_game.GetCurrentDate().AddMonths(-1);
        short month = (short)ended.Month, before = (short)ended.AddMonths(-1).Month;
        string lines = "";
        CBplayer? first = null;
        foreach (var player in MyPlayers())
        {
            SaveParameters(player, month);
            if (player.Data.junior || DAO_Training_record.GetTraining_RecordByPlayerMonthParam(player.id, before,
                (short)BplayerParamType.None) is not { } record)
                continue;
            float last = MathF.Round(record.value, 2), current = MathF.Round(DAO_Bplayer.GetBplayerAverageWithoutCurrentState(player), 2);
            if (current - last < WorthTelling)
                continue;
            first ??= player;
            static string Rating(float value) => LocaleManager.formatNumber(value, 2, LocaleManager.RoundNumberType.round);
            // Where ratings are a secret, what he has gained is none.
            lines += $"\n{DAO_Bplayer.GetPlayerFullNameLink(player, nameof(UI_TYPE.Bplayer))}: "
                + (DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Hide_Level) ? $"+{Rating(current - last)}"
                    : $"{LocaleManager.getLiteral("_ui_mail_last_average")}({Rating(last)}) - {LocaleManager.getLiteral("_ui_mail_current_average")}({Rating(current)})");
        }
        if (first is not null)
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_Bplayer_ImproveAttribute, N_HAPPEN_CHANGETYPE.VeryLow, id_bplayer: first.id, extraData1: lines);
        yield break;
    }

    private static CBplayer[] MyPlayers() => DAO_TEAM.GetMyTeam() is { } team ? DAO_Bplayer.GetPlayersFromTeam_JuniorAndSenior(team.id) : [];

    private static void SaveParameters(CBplayer player, short month)
    {
        var known = DAO_Training_record.GetTraining_RecordsByBplayer(player.id).Where(record => record.month == month)
            .DistinctBy(record => record.bplayerParamType).ToDictionary(record => record.bplayerParamType);
        foreach (var parameter in parameters)
        {
            float value = DAO_Bplayer_data.GetBplayerParameterValue(player, parameter);
            if (known.GetValueOrDefault((short)parameter) is { } record)
                record.UpdateValue(value);
            else
                DAO_Insert.Training_record(new() { id_bplayer = player.id, month = month, bplayerParamType = (short)parameter, value = value });
        }
    }
}
