namespace Benchside.Shell;

/// <param name="bplayer">Null when nobody is selected any more.</param>
public sealed record GameEvent_Bplayer_Selected(CBplayer? bplayer) : IGameEvent;

/// <summary>A shirt number was given, freed or unlocked.</summary>
public sealed record GameEvent_JerseyNumber_Updated(short jerseyNumber) : IGameEvent;

public sealed record GameEvent_Bplayer_IndividualTraining_Selected(CBplayer bplayer, BplayerParamType trainingParameter) : IGameEvent;

/// <param name="limitAlert">No more individual trainings: say so instead.</param>
public sealed record GameEvent_UI_ShowPlayerTraining(CBplayer? bplayer, bool limitAlert) : IGameEvent;

public sealed record GameEvent_UI_IndividualTrainingsUpdated : IGameEvent;

/// <summary>The targets of the junior scouting changed.</summary>
public sealed record GameEvent_ScoutingTarget_Update : IGameEvent;

public sealed record GameEvent_BplayerInjury_TreatmentStart(long id_bplayer) : IGameEvent;
