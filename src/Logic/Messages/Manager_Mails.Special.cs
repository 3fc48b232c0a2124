namespace Benchside.Logic;

/// <content>Mails written by hand: their words follow the club's situation. The numbers are those of their templates.</content>
public sealed partial class Manager_Mails
{
    private const long SpecialMail_SeasonStartPlayerbonus = 21, SpecialMail_ArenaCampaingMembersStart = 22, SpecialMail_ArenaCampaingMembersEnd = 23,
        SpecialMail_CompetitionArenaRulesWarning = 29, SpecialMail_SeasonStartNoTV = 30, SpecialMail_SeasonStartNoSponsors = 31,
        SpecialMail_SeasonStartNoEmployees = 78, SpecialMail_SeasonStartNoPlayers = 103;

    private void SendSpecialMail(Happen happen)
    {
        if (DAO_TEAM.GetMyTeam() is not { } team)
            return;
        switch (happen.happenEvent)
        {
            case N_HAPPEN_EVENT.PreMatch:
                SendSpecialMail_NextMatch(team);
                break;
            case N_HAPPEN_EVENT.PostMatch:
                SendSpecialMail_PostMatch(team);
                break;
            case N_HAPPEN_EVENT.SeasonStart:
                SendSpecialMail_SeasonStart(team);
                break;
            case N_HAPPEN_EVENT.SeasonEnd:
                SendSpecialMail_SeasonEnd(team);
                break;
            case N_HAPPEN_EVENT.RegularLeague_FirstMatchSeason:
                SendSpecialMail_RegularLeague_FirstMatchSeason(team);
                break;
            case N_HAPPEN_EVENT.MyTeam_FirstMatch:
                SendSpecialMail_MyTeam_FirstMatch(team);
                break;
            case N_HAPPEN_EVENT.MyTeam_Negotiation_TeamCanceled:
                SendCanceled(SpecialMail_NegotiationTeamCanceled, happen, WhyClubRefused);
                break;
            case N_HAPPEN_EVENT.MyTeam_Negotiation_BplayerCanceled:
                SendCanceled(SpecialMail_NegotiationBplayerCanceled, happen, WhyPlayerRefused);
                break;
            case N_HAPPEN_EVENT.MyTeam_Negotiation_LoanCanceled:
                SendCanceled(SpecialMail_NegotiationLoanCanceled, happen, WhyLoanRefused);
                break;
        }
    }

    private void SendSpecialMail_SeasonStart(CTEAM team)
    {
        if ((int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Team_MinMeetPlayers) > DAO_TEAM.GetTeamNumPlayers(team.id, false))
            SendTemplate(SpecialMail_SeasonStartNoPlayers);
        if (DAO_Team_finances.IsSimple)
            return;
        RemindOfContracts(team);
        if (DAO_Team_finances.GetEmployeesCurrentSalaries(true) < 1)
            SendTemplate(SpecialMail_SeasonStartNoEmployees);
        SendTemplate(SpecialMail_ArenaCampaingMembersStart);
        if (!DAO_TEAM.IsNCAATeam(team.id))
            SendTemplate(SpecialMail_SeasonStartPlayerbonus);
    }

    /// <summary>Without them a club lives beyond its means, whatever it does.</summary>
    private void RemindOfContracts(CTEAM team)
    {
        if (DAO_Finances_television_offer.GetTelevisionOfferFromTeam(team.id) is null)
            SendTemplate(SpecialMail_SeasonStartNoTV);
        if (DAO_Finances_sponsor.GetSecondarySponsorsFromTeam(team.id).Count == 0)
            SendTemplate(SpecialMail_SeasonStartNoSponsors);
    }

    private void SendTemplate(long id_special_mail)
    {
        if (GenerateMailFromspecialMailData(id_special_mail) is { } mail)
            StoreTexts(mail);
    }

    /// <summary>One for each competition whose rules the arena breaks.</summary>
    private void SendSpecialMail_SeasonEnd(CTEAM team)
    {
        if (DAO_Team_finances.IsSimple || DAO_TEAM.GetTeamArena(team) is not { } arena)
            return;
        string fine = LocaleManager.formatMoney(DAO_ARENA.GetArenaFineFromTeam(team));
        foreach (var competition in DAO_COMPETITION.GetCompetitionsFromTeam(team.id, false))
            if ((competition.arena_min_capacity > arena.Data.stands_capacity || competition.arena_min_category > DAO_ARENA.GetCategoryArena(arena))
                && GenerateMailFromspecialMailData(SpecialMail_CompetitionArenaRulesWarning, id_competition: competition.id, extraData1: arena.name ?? "",
                    extraData2: fine) is { } mail)
                StoreTexts(mail, Say(mail, "_ui_mail_competition_arena_rules_warning",
                    ("extra1", arena.name),
                    ("competition_name", DAO_COMPETITION.GetCompetitionNameLink(competition, "Competition_Leaderboard")), ("extra2", fine)));
    }

    private void SendSpecialMail_RegularLeague_FirstMatchSeason(CTEAM team)
    {
        if (DAO_Team_finances.IsSimple)
            return;
        RemindOfContracts(team);
        if (DAO_TEAM.GetTeamArena(team) is not { } arena)
            return;
        int sold = DAO_Arena_data_ticket.GetTotalTicketsSeasonPass(arena.id);
        string number = LocaleManager.formatNumber(sold);
        if (GenerateMailFromspecialMailData(SpecialMail_ArenaCampaingMembersEnd, extraData1: number) is { } mail)
            StoreTexts(mail, Say(mail,
                arena.Data.stands_capacity * 0.2 >= sold ? "_ui_mail_campaing_members_end_bad" : "_ui_mail_campaing_members_end_good", ("extra1", number)));
    }

    /// <summary>The text that a mail has in place of its template's. It may have fewer wordings than the mail.</summary>
    private static string Say(CMail mail, string key, params (string Name, string? Value)[] parameters)
    {
        int wordings = Enumerable.Range(1, mail.content_variation_index)
            .TakeWhile(wording => wording == 1 || LocaleManager.existsLiteral(KeyOf(wording))).Count();
        return LocaleManager.getLiteral(KeyOf(1 + (mail.content_variation_index - 1) % wordings),
            parameters.ToDictionary(parameter => parameter.Name, parameter => parameter.Value ?? ""));

        string KeyOf(int wording) => DAO_Mail.GetMailForcedLiteral(new() { content_variation_index = (short)wording }, key, false);
    }

    private static string ClubLink(long id_team) => DAO_TEAM.GetTeamNameLink(id_team, "Team_Information");

    private static string PlayerLink(CBplayer player) => DAO_Bplayer.GetPlayerFullNameLink(player, "Bplayer");
}
