using System.Collections;
using static Benchside.Database.N_BALANCE_KEY;

namespace Benchside.Logic;

/// <content>Injuries: they come with matches, to tired players first, and end by themselves.</content>
public sealed partial class Manager_Bplayer
{
    /// <summary>The share of each group of injuries, from the lightest, in per cent.</summary>
    private static readonly (int Shape, int[] Groups)[] InjuriesByShape =
    [
        (80, [51, 25, 15, 7, 2]),
        (60, [41, 30, 15, 10, 4]),
        (40, [11, 20, 40, 20, 9]),
        (20, [11, 15, 20, 35, 19]),
        (int.MinValue, [6, 10, 15, 30, 39]),
    ];

    /// <summary>After a match one of those who played may be hurt.</summary>
    /// <param name="statMatchBplayer">The box scores of the match, by player.</param>
    public void UpdateInjuriesAfterMatch(long id_team, Dictionary<long, CStats_match_bplayer> statMatchBplayer)
    {
        int prevention = DAO_Employee_team_physician.GetTeamPhysicianFromTeam(id_team)?.injuries ?? 0;
        float probability = DAO_BALANCE.GetValue(BplayerInjury_Probability_Base) * 3.2f * (1 - prevention * WorthOfSkill);
        if (probability < Random.Next(100))
            return;
        var squad = SeniorsOf(id_team);
        int injured = squad.Count(DAO_Bplayer_state.IsBplayer_injured);
        if (injured >= DAO_BALANCE.GetValue(BplayerInjury_MaxPerTeam) || squad.Length - injured < DAO_BALANCE.GetValue(Team_MinMeetPlayers))
            return;
        var played = squad.Where(player => player.State.id_injury == 0 && statMatchBplayer.GetValueOrDefault(player.id) is { minutes_played: > 0 }).ToList();
        // A squad full of tired players is not lucky twice.
        if (played.Count(player => player.State.physical_state <= (int)DAO_BALANCE.GetValue(Bplayer_Shape_Low)) <= 2 && probability < Random.Next(100))
            return;
        if (played.Count == 0)
            return;
        float worst = played.Min(player => player.State.physical_state);
        Bplayer_MakeInjury(Random.Pick(played.FindAll(player => player.State.physical_state <= worst + 20)));
    }

    /// <summary>The same for clubs that the user does not steer: whoever it is.</summary>
    public void UpdateInjuriesAfterMatch_IA(long id_team)
    {
        if (DAO_BALANCE.GetValue(BplayerInjury_Probability_Base) * 0.5f < Random.Next(100))
            return;
        var squad = SeniorsOf(id_team);
        if (squad.Length > 0 && squad.Count(DAO_Bplayer_state.IsBplayer_injured) <= 1)
            Bplayer_MakeInjury(Random.Pick(squad));
    }

    /// <summary>A long injury also costs him some of what he could have become.</summary>
    public void Bplayer_MakeInjury(CBplayer bplayer)
    {
        var injuries = DAO_INJURY.GetInjuriesByGroup(GetInjuryGroup_ByPhysicalShape(bplayer.State.physical_state));
        if (injuries.Count == 0)
            return;
        var injury = Random.Pick(injuries);
        bplayer.State.UpdateId_injury(injury.id);
        bplayer.State.UpdateDate_injury(DAO_Save_game.GetCurrentDate().AddDays(7 * injury.weeks));
        int lost = injury.weeks switch { > 19 => 10, > 11 => 5, _ => 0 };
        if (lost > 0)
            bplayer.Data.UpdateProgression(Math.Max(0, bplayer.Data.progression - lost));

        string name = DAO_INJURY.GetInjuryName(injury.id);
        string duration = LocaleManager.Counted("_ui_common_week", "_ui_common_weeks", injury.weeks);
        manager_Happens.TriggerHappen(N_HAPPEN_EVENT.Player_Injured, N_HAPPEN_CHANGETYPE.VeryLow, id_bplayer: bplayer.id,
            id_other_team: bplayer.Data.id_team, extraData1: name, extraData2: duration);
        if (DAO_Bplayer.IsMyBplayer(bplayer))
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_BplayerInjuried, N_HAPPEN_CHANGETYPE.VeryLow, id_bplayer: bplayer.id, extraData1: name,
                extraData2: duration);
    }

    /// <summary>Draws how bad it is, from 1 to 5.</summary>
    public int GetInjuryGroup_ByPhysicalShape(float shape) => GetInjuryGroup(shape, Random.Next(100));

    /// <param name="chance">0 to 99.</param>
    public static int GetInjuryGroup(float shape, int chance)
    {
        var groups = Array.Find(InjuriesByShape, row => shape >= row.Shape).Groups;
        int group = 0;
        for (int sum = groups[0]; chance >= sum; sum += groups[group])
            group++;
        return group + 1;
    }

    /// <summary>Who has recovered by today may play again.</summary>
    public IEnumerator CheckInjuries_End()
    {
        var today = DAO_Save_game.GetCurrentDate();
        foreach (var state in DAO_Bplayer_state.GetInjuriedBplayers_All())
            // A treatment may end it in the middle of a day.
            if (state.date_injury.Date <= today)
                EndInjury(state);
        yield break;
    }

    private void EndInjury(CBplayer_state state)
    {
        long injury = state.id_injury;
        state.UpdateDate_injury(default);
        state.UpdateId_injury(0);
        if (DAO_Bplayer_injury_treatment.GetBplayerInTreatment(state.id_bplayer) is { } treatment)
            DAO_Delete.Bplayer_injury_treatment(treatment);
        if (DAO_Bplayer.GetBplayer(state.id_bplayer) is not { } player)
            return;
        if (DAO_Bplayer.IsMyBplayer(player))
        {
            var change = injury switch { 9 or 11 => N_HAPPEN_CHANGETYPE.Low, 10 or 16 => N_HAPPEN_CHANGETYPE.High, _ => N_HAPPEN_CHANGETYPE.VeryLow };
            manager_Happens.TriggerHappen(N_HAPPEN_EVENT.MyTeam_BplayerInjury_End, change, id_bplayer: player.id, extraData1: DAO_INJURY.GetInjuryName(injury));
            return;
        }
        // His coach has to plan the minutes anew, and finds the place for him.
        foreach (var row in DAO_Team_lineup_position.GetMeetingFromTeam(player.Data.id_team).Take(2))
            row.UpdateMinutes(0);
    }
}
