namespace Benchside.Logic;

/// <content>Mails around the matches of the player's club.</content>
public sealed partial class Manager_Mails
{
    private const long SpecialMail_PrematchComparative = 25, SpecialMail_PrematchPlayerBonus = 26, SpecialMail_PrematchRivalPressConference = 27,
        SpecialMail_PostMatchAnalysis = 28, SpecialMail_FirstMatchTutorialTactics = 92, SpecialMail_PrematchFinalPressConference = 170;

    /// <summary>How far two ratings must lie apart to matter.</summary>
    private const float ClearlyBetter = 2, Outstanding = 3;

    /// <summary>A report on ordinary opponents; before a special night the press calls, and a bonus may help.</summary>
    private void SendSpecialMail_NextMatch(CTEAM team)
    {
        if (DAO_Match.GetNextMatchWithOffset(team.id, 0) is not { } match || DAO_TEAM.GetTeam(OpponentOf(team, match)) is not { } opponent)
            return;
        if (!DAO_Match.IsSpecialMatch(match))
        {
            FormatMailRegular(team, opponent, match);
            return;
        }
        var phase = DAO_Competition_phase.GetCompetition_phase(match.id_phase);
        bool isFirst = match.round == 1;
        if (phase?.Global == N_COMPETITION_PHASE_GLOBAL.Final && isFirst)
            SendAbout(SpecialMail_PrematchFinalPressConference, match, opponent);
        else if (DAO_RIVALRY.IsTeamRival(team.id, opponent.id) && (phase?.Type != N_COMPETITION_PHASE_TYPE.PlayOff || isFirst))
            SendAbout(SpecialMail_PrematchRivalPressConference, match, opponent, DAO_RIVALRY.GetRivalryName(DAO_RIVALRY.GetTeamsRivalry(team.id, opponent.id)),
                nameof(N_PRESS_CONFERENCE_TYPE.MatchRival));
        if (!DAO_TEAM.IsNCAATeam(team.id) && !DAO_Team_finances.IsSimple)
            SendAbout(SpecialMail_PrematchPlayerBonus, match, opponent);
    }

    /// <summary>The user has been told today how this rival will play. Fixtures keep their ids from season to season.</summary>
    public static bool HasReportOn(CMatch match, long rival) => DB.Mail.WithId_mail_data(SpecialMail_PrematchComparative)
        .Any(mail => mail.id_match == match.id && mail.id_other_team == rival && mail.send_date.Date == DAO_Save_game.GetCurrentDate().Date);

    private void SendAbout(long id_special_mail, CMatch match, CTEAM opponent, string extraData1 = "", string extraData2 = "")
    {
        if (GenerateMailFromspecialMailData(id_special_mail, id_other_team: opponent.id, id_match: match.id, extraData1: extraData1,
            extraData2: extraData2) is { } mail)
            StoreTexts(mail);
    }

    /// <summary>The better the assistant coach, the more he has found out.</summary>
    private void FormatMailRegular(CTEAM team, CTEAM opponent, CMatch match)
    {
        if (GenerateMailFromspecialMailData(SpecialMail_PrematchComparative, id_other_team: opponent.id, id_match: match.id) is not { } mail)
            return;
        float lead = DAO_TEAM.GetTeamAverageWithCurrentState(team.id, false) - DAO_TEAM.GetTeamAverageWithCurrentState(opponent.id, false);
        string difficulty = lead >= ClearlyBetter ? "easy" : lead <= -ClearlyBetter ? "hard" : "normal";
        string body = Say("_ui_mail_prematch_rival_base") + "\n\n" + Say("_ui_mail_prematch_rival_difficulty_" + difficulty);
        int skill = DAO_Employee.GetEmployeeFromTeamByType(team.id, N_EMPLOYEE_TYPE.AssistantTeam)?.category ?? 0;
        if (DAO_Team_tactic.GetActiveTacticByTeam(opponent.id) is { } tactic)
        {
            if (skill >= 3)
                body += "\n" + Say("_ui_mail_prematch_rival_innerGame", ("inner_game", LocaleManager.getLiteral(DAO_Team_tactic.GetInnerGameName(tactic))));
            if (skill >= 4)
                body += "\n" + Say("_ui_mail_prematch_rival_defensive",
                    ("defensive", LocaleManager.getLiteral(DAO_Team_tactic.GetDefensiveTacticName(tactic))));
            if (skill >= 5)
                body += "\n" + (DAO_Bplayer.GetBplayer(tactic.id_bplayer_play_for) is { } star
                    ? Say("_ui_mail_prematch_rival_playfor", ("player_name", PlayerLink(star))) : Say("_ui_mail_prematch_rival_playfor_nobody"));
        }
        if (DAO_RIVALRY.GetTeamsRivalry(team.id, opponent.id) is not N_RIVALRY_TYPE.None and var rivalry)
            body += "\n\n" + Say("_ui_mail_prematch_rivalry", ("rivalry", DAO_RIVALRY.GetRivalryName(rivalry)));
        StoreTexts(mail, body);

        string Say(string key, params (string, string?)[] parameters) =>
            Manager_Mails.Say(mail, key, [("otherteam_name", ClubLink(opponent.id)), .. parameters]);
    }

    /// <summary>Only for matches that people will still talk about. The date has moved on since.</summary>
    private void SendSpecialMail_PostMatch(CTEAM team)
    {
        if (DAO_Match.GetNextMatchWithOffset(team.id, -1) is not { } match)
            return;
        bool isSpecial = DAO_Match.IsSpecialMatch(match);
        long opponent = OpponentOf(team, match);
        if ((!isSpecial && !DAO_RIVALRY.IsTeamRival(team.id, opponent))
            || GenerateMailFromspecialMailData(SpecialMail_PostMatchAnalysis, id_other_team: opponent, id_match: match.id) is not { } mail)
            return;
        if (DAO_Stats_match.GetStatsFromMatch(match.id, false) is not { } result)
        {
            StoreTexts(mail);
            return;
        }
        bool hasWon = match.id_team_a == team.id ? result.result_a > result.result_b : result.result_b > result.result_a;
        StoreTexts(mail, Say(mail, $"_ui_mail_postmatch_analysis_{(isSpecial ? "special_" : "")}{(hasWon ? "win" : "lose")}",
            ("otherteam_name", ClubLink(opponent)), ("match_result", $"{result.result_a} - {result.result_b}")));
    }

    /// <summary>A word on tactics, the day before the season's first match.</summary>
    private void SendSpecialMail_MyTeam_FirstMatch(CTEAM team)
    {
        if (GenerateMailFromspecialMailData(SpecialMail_FirstMatchTutorialTactics) is not { } mail)
            return;
        var squad = DAO_Bplayer.GetPlayersFromTeamOrderedByAverageType(team.id, BplayerAverageType.withoutCurrentState, true, false);
        var groups = squad.ToLookup(rated => rated.bPlayer.Position >= N_BPLAYER_POSITION.PowerForward, rated => rated.average);
        float inside = groups[true].DefaultIfEmpty().Average(), outside = groups[false].DefaultIfEmpty().Average();
        string[] sides = [LocaleManager.getLiteral("_ui_tactics_interior"), LocaleManager.getLiteral("_ui_tactics_exterior")];
        bool hasStar = squad.Length > 1 && squad[0].average - squad[1].average > Outstanding;
        StoreTexts(mail, string.Join(" ",
            Say(mail, "_ui_mail_tutorial_firstmatch_tactics_base"),
            Math.Abs(inside - outside) <= ClearlyBetter ? Say(mail, "_ui_mail_tutorial_firstmatch_tactics_equilibrado")
                : Say(mail, "_ui_mail_tutorial_firstmatch_tactics_equilibrado_strong", ("extra1", sides[inside > outside ? 0 : 1]),
                    ("extra2", sides[inside > outside ? 1 : 0])),
            hasStar ? Say(mail, "_ui_mail_tutorial_firstmatch_tactics_jugar_para", ("bplayer_name", PlayerLink(squad[0].bPlayer)))
                : Say(mail, "_ui_mail_tutorial_firstmatch_tactics_no_jugar_para")));
    }

    private static long OpponentOf(CTEAM team, CMatch match) => match.id_team_a == team.id ? match.id_team_b : match.id_team_a;
}
