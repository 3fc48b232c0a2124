namespace Benchside.Shell;

/// <summary>
/// What a screen is opened with. The screen may complete it, and the back history keeps the same object. A screen's
/// data are this class or one that derives from it directly.
/// </summary>
public class UIData
{
    /// <summary>The screen was reached by going back.</summary>
    public bool commingFromBack { get; set; }

    /// <summary>Which section a screen made of sections shows.</summary>
    public int screenSectionIndex { get; set; }

    /// <summary>Whether a screen that shows the one need not be opened again for the other, which is of the same class.</summary>
    public virtual bool IsSame(UIData other) => commingFromBack == other.commingFromBack;
}

public sealed class UIData_Bplayer : UIData
{
    public CBplayer? bplayer { get; set; }

    /// <summary>The page opens to go on with courting him.</summary>
    public bool IsCourted { get; init; }

    public override bool IsSame(UIData other) => base.IsSame(other) && other is UIData_Bplayer that && bplayer == that.bplayer;
}

public sealed class UIData_TEAM : UIData
{
    public CTEAM? team { get; set; }

    public override bool IsSame(UIData other) => base.IsSame(other) && other is UIData_TEAM that && team == that.team;
}

public sealed class UIData_COMPETITION : UIData
{
    public CCOMPETITION? competition { get; set; }

    public CCompetition_phase? competitionPhase { get; set; }

    public int group { get; set; }

    /// <summary>The champion's id where a competition ends; the statistic to sort by where leaders lead to the table; else -1.</summary>
    public long ExtraData { get; set; } = -1;

    public override bool IsSame(UIData other) => base.IsSame(other) && other is UIData_COMPETITION that
        && competition == that.competition && competitionPhase == that.competitionPhase && group == that.group;
}

public sealed class UIData_Match : UIData
{
    public CMatch? match { get; set; }

    public bool junior { get; set; }

    public override bool IsSame(UIData other) => base.IsSame(other) && other is UIData_Match that && match == that.match && junior == that.junior;
}

public sealed class UIData_Mail : UIData
{
    public CMail? mail { get; set; }

    public override bool IsSame(UIData other) => base.IsSame(other) && other is UIData_Mail that && mail == that.mail;
}

public sealed class UIData_Search : UIData
{
    public enum SearchMode { Bplayer, Team }

    public string search_text { get; set; } = "";

    public SearchMode searchMode { get; set; }

    public override bool IsSame(UIData other) => base.IsSame(other) && other is UIData_Search that && search_text == that.search_text;
}

public sealed class UIData_PressConference : UIData
{
    public N_PRESS_CONFERENCE_TYPE pressConferenceType { get; set; }

    /// <summary>The mail that invited to it, if one did.</summary>
    public CMail? mail { get; set; }

    public override bool IsSame(UIData other) => base.IsSame(other) && other is UIData_PressConference that
        && pressConferenceType == that.pressConferenceType && mail == that.mail;
}

public sealed class UIData_NBA_Trade : UIData
{
    public CTEAM? team { get; set; }

    public CBplayer? bplayer { get; set; }

    public override bool IsSame(UIData other) => base.IsSame(other) && other is UIData_NBA_Trade that && team == that.team && bplayer == that.bplayer;
}
