namespace Benchside.Database;

/// <summary>The steps of courting a junior. None opens the talks.</summary>
public enum N_JUNIOR_RECRUIT_ACTIONS { None = 1, Research, Highlights, Videoconference, Visit, Scholarship, Recruit, Success, Failure }

/// <summary>The steps by which a college courts a prospect. None opens the talks.</summary>
public enum N_NCAA_RECRUITING_ACTIONS
{
    None = 1,
    Internet_Research,
    View_Highlights,
    Follow_Social,
    Talk_School_Coach,
    Look_School_Match,
    Ask_Number,
    Send_NonOfficial_Email,
    Send_Flyer,
    Videocall_Parents,
    Videocall_Recruitment,
    Visit_family,
    Invite_Campus,
    Private_Training,
    City_Tour,
    Hotel_Family,
    Invite_Legend_Players,
    Private_Driver,
    Sign_Scholarship,
    Success,
    Failure,
}
