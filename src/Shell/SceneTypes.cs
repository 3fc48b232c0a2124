namespace Benchside.Shell;

/// <summary>The scenes of the program; a scene's name is the value's name.</summary>
public enum SCENE_TYPE
{
    NONE,
    Scene_MainMenu,
    Scene_CreateGame,
    Scene_Game,
    Scene_Match,
    Scene_Museum,
    Scene_SeasonEnd,
    Scene_Arena,
    Scene_SeasonStart,
    Scene_Editor,
    Scene_MyTeamChampion,
}

/// <summary>Which look and which configuration the program starts with.</summary>
public enum PLATFORM_MODE { PC, MOBILE }
