namespace Benchside.Simulator;

/// <summary>A side of the match: the players called up, and the tactics of the moment.</summary>
public sealed class clsEquipo
{
    /// <summary>The club's id.</summary>
    public long lID;

    public string sNombre = "";

    /// <summary>The match in which it plays.</summary>
    public clsPartido? nPartido;

    /// <summary>Set through their setters, which keep only known values.</summary>
    public CEnums.enTacticaOfensiva nTacticaOfensiva;
    public CEnums.enTacticaDefensiva nTacticaDefensiva;
    public CEnums.enPresionDefensiva nPresionDefensiva = CEnums.enPresionDefensiva.enPDNormal;
    public CEnums.enDefensaZonal nDefensaZonal = CEnums.enDefensaZonal.enDZNinguna;
    public CEnums.enNivelAgresividad nNivelAgresividad = CEnums.enNivelAgresividad.enNANormal;

    /// <summary>Per cent of the game that goes to the inside players; the rest is the outside game.</summary>
    public float dJuegoInterior = 40;

    /// <summary>Off while the user makes his substitutions himself.</summary>
    public bool bCambiosAutomaticos = true;

    /// <summary>What the playbook prefers, as factors.</summary>
    public float dProbabilidad_tiro_3 = 1, dProbabilidad_tiro_2 = 1, dProbabilidad_penetracion = 1;

    public readonly clsEquipoPartido nEquipoPartido;

    private readonly SortedList<long, clsJugador> nJugadores = [];
    private List<clsJugador>? nJugadores_ListAux;
    private float _cache_GetMediaConvocadosInscritos = -1, _cache_GetMediaTemperamentoInscritos = -1, _cache_GetMediaMarcajeInscritos = -1;
    private float _cache_GetMediaTiros3Inscritos = -1, _cache_GetMediaTiros2Inscritos = -1, _cache_GetMediaDriblingInscritos = -1;
    private float _cache_GetMediaRecuperacionesInscritos = -1, _cache_GetMediaRebotesInscritos = -1, _cache_GetMediaTaponesInscritos = -1;

    public clsEquipo() => nEquipoPartido = new(this);

    public void SetTacticaOfensiva(CEnums.enTacticaOfensiva v) =>
        nTacticaOfensiva = v is >= 0 and <= CEnums.enTacticaOfensiva.enTOPosesionesRapidas ? v : CEnums.enTacticaOfensiva.enTONormal;

    public void SetTacticaDefensiva(CEnums.enTacticaDefensiva v) =>
        nTacticaDefensiva = v == CEnums.enTacticaDefensiva.enTDIndividual ? v : CEnums.enTacticaDefensiva.enTDZonal;

    public void SetPresionDefensiva(CEnums.enPresionDefensiva v) =>
        nPresionDefensiva = v is >= 0 and <= CEnums.enPresionDefensiva.enPDNormal ? v : CEnums.enPresionDefensiva.enPDTodoCampo;

    public void SetDefensaZonal(CEnums.enDefensaZonal v) =>
        nDefensaZonal = v is >= 0 and <= CEnums.enDefensaZonal.enDZ23 ? v : CEnums.enDefensaZonal.enDZ131;

    public void SetNivelAgresividad(CEnums.enNivelAgresividad v) =>
        nNivelAgresividad = v is >= CEnums.enNivelAgresividad.enNABajo and <= CEnums.enNivelAgresividad.enNAAlto ? v : CEnums.enNivelAgresividad.enNABajo;

    public void SetJuegoExterior(float x) => dJuegoInterior = 100 - x;

    public void SetPlaybookPriorityProbability(float value, N_TACTICS_ATTACK_TYPE attackType)
    {
        switch (attackType)
        {
            case N_TACTICS_ATTACK_TYPE.Penetration: dProbabilidad_penetracion = value; break;
            case N_TACTICS_ATTACK_TYPE.ThreePointThrow: dProbabilidad_tiro_3 = value; break;
            case N_TACTICS_ATTACK_TYPE.TwoPointThrow: dProbabilidad_tiro_2 = value; break;
        }
    }

    /// <summary>By id, in ascending order.</summary>
    public SortedList<long, clsJugador> GetJugadores() => nJugadores;

    /// <summary>In ascending order of id.</summary>
    public List<clsJugador> GetJugadores_List() => nJugadores_ListAux ??= [.. nJugadores.Values];

    public clsJugador? GetJugador(long id) => nJugadores.GetValueOrDefault(id);

    /// <summary>A player of the same id is replaced.</summary>
    public void Insert(clsJugador player)
    {
        player.nEquipo = this;
        nJugadores[player.lID] = player;
        nJugadores_ListAux = null;
    }

    /// <summary>
    /// The second player takes the place of the first; two on court change places, and of two on the bench none comes in.
    /// </summary>
    public void CambiarJugador(clsJugador? player1, clsJugador? player2)
    {
        var five = nEquipoPartido.nQuinteto;
        var (p1, p2) = (five.EstaJugador(player1), five.EstaJugador(player2));
        if (p1 != 0 && p2 != 0)
            five.SwitchJugadoresEnCampo(p1, p2);
        else if (p1 != 0 && player2 is not null)
            five.NuevoJugador(p1, player2);
        else if (p2 != 0 && player1 is not null)
            five.NuevoJugador(p2, player1);
    }

    // Averages over the players called up. Ratings don't change in a match: each is worked out once.

    /// <summary>Without the part of morale and form.</summary>
    public float GetMediaConvocadosInscritos() => Mean(ref _cache_GetMediaConvocadosInscritos,
        player => (player.GetMediaFisica() + player.GetMediaMental() + player.GetMediaAtaque() + player.GetMediaDefensa()) * 0.25f);

    public float GetMediaTemperamentoInscritos() => Mean(ref _cache_GetMediaTemperamentoInscritos, player => player.dTemperamento);

    public float GetMediaMarcajeInscritos() => Mean(ref _cache_GetMediaMarcajeInscritos, player => player.dMarcaje);

    public float GetMediaTiros3Inscritos() => Mean(ref _cache_GetMediaTiros3Inscritos, player => player.dTiros3);

    public float GetMediaTiros2Inscritos() => Mean(ref _cache_GetMediaTiros2Inscritos, player => player.dTiros2);

    public float GetMediaDriblingInscritos() => Mean(ref _cache_GetMediaDriblingInscritos, player => player.dDribling);

    public float GetMediaRecuperacionesInscritos() => Mean(ref _cache_GetMediaRecuperacionesInscritos, player => player.dRecuperaciones);

    public float GetMediaRebotesInscritos() => Mean(ref _cache_GetMediaRebotesInscritos, player => player.dRebotes);

    public float GetMediaTaponesInscritos() => Mean(ref _cache_GetMediaTaponesInscritos, player => player.dTapones);

    private float Mean(ref float cache, Func<clsJugador, float> value)
    {
        if (cache >= 0)
            return cache;
        float sum = 0;
        var players = GetJugadores_List();
        foreach (var player in players)
            sum += value(player);
        return cache = players.Count == 0 ? 0 : sum / players.Count;
    }
}
