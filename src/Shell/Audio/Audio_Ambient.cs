namespace Benchside.Shell;

/// <summary>The sound of a place: a bed that never ends, and now and then a ball, a shoe, a whistle.</summary>
public sealed class Audio_Ambient(AudioType ambient_bed, AudioGroup OutputGroup, IReadOnlyList<Audio_Ambient.Setting> settings)
{
    /// <summary>Sounds of one kind, tried at an interval.</summary>
    public sealed class Setting(string[] audios)
    {
        public string[] Audios => audios;

        /// <summary>In per cent.</summary>
        public float Chance { get; init; } = 50;

        /// <summary>Seconds from try to try.</summary>
        public float TrigTime { get; init; } = 1;

        internal float Timer { get; set; }
    }

    public bool DoPlayOneShots { get; set; } = true;

    public void SetUp(Module_Audio module_Audio)
    {
        DoPlayOneShots = true;
        foreach (var setting in settings)
            setting.Timer = 0;
        module_Audio.SFXLoop_Play(ambient_bed);
    }

    /// <summary>At most one sound a frame.</summary>
    public void OnUpdate(Module_Audio module_Audio, RandomSource random)
    {
        if (!DoPlayOneShots)
            return;
        foreach (var setting in settings)
        {
            setting.Timer += Clock.Delta;
            if (setting.Timer <= setting.TrigTime)
                continue;
            setting.Timer = 0;
            if (!random.Chance(setting.Chance))
                continue;
            module_Audio.Sond2D_PlayAmbient(random.Pick(setting.Audios), OutputGroup);
            return;
        }
    }
}
