using System.Collections;

namespace Benchside.Shell;

/// <summary>The sound of a scene, as far as scenes, screens and popups ask for it. Without one all is silent.</summary>
public abstract class Module_Audio : VarnoBehaviour
{
    public abstract Configuration_Audio.AmbientType CurrentAmbientType { get; }

    public abstract void Sound2D_Play(AudioType audioType);

    /// <summary>Music that a screen or popup lays over the main music.</summary>
    public abstract void SecondaryMusic_Play(AudioType audioType, bool doLoop);

    public abstract void SecondaryMusic_ReturnToMain();

    public abstract void Ambient_Play(Configuration_Audio.AmbientType ambientType);

    public abstract void Ambient_Stop();

    public abstract void MusicIntro_Play();

    public abstract void MusicIntro_Stop();

    /// <summary>Fades everything out and ends when it is silent.</summary>
    public abstract IEnumerator FullMute_Async();
}
