namespace Benchside.Shell;

public sealed record GameEvent_Mail_Selected(CMail mail) : IGameEvent;

public sealed record GameEvent_Mail_Read(CMail mail) : IGameEvent;

public sealed record GameEvent_Mail_Answered(CMail mail) : IGameEvent;

public sealed record GameEvent_Mail_Deleted(CMail mail) : IGameEvent;

public sealed record GameEvent_SocialNews_Read : IGameEvent;

/// <param name="startPress">True when it begins, false when it ends.</param>
/// <param name="continueButton">Whether the player may go on.</param>
public sealed record GameEvent_PressConference(bool startPress, bool continueButton) : IGameEvent;

/// <summary>The last question was answered, or its time is over.</summary>
public sealed record GameEvent_PressConference_NextQuestion : IGameEvent;

public sealed record GameEvent_PressConference_Ended : IGameEvent;
