using System.Runtime.CompilerServices;

namespace Benchside.Simulator;

/// <summary>
/// A player in the match. Ratings, energy and morale go from 0 to 100; ratings stay as they were loaded, energy, morale,
/// order and statistics change while he plays.
/// </summary>
public sealed class clsJugador
{
    /// <summary>How well a player of each natural position (rows 1 to 5) fits each place of the five.</summary>
    private static readonly float[][] DefaultEfficiencies =
    [
        [],
        [0, 100, 90, 60, 20, 10],
        [0, 90, 100, 90, 30, 20],
        [0, 40, 90, 100, 70, 50],
        [0, 20, 30, 80, 100, 90],
        [0, 10, 20, 50, 90, 100],
    ];

    public long lID;

    /// <summary>Empty where nobody watches.</summary>
    public string wsApodo = "";

    public clsEquipo? nEquipo;

    /// <summary>His place in the club's line-up; 99 without one.</summary>
    public int iInitialLineupPosition;

    public CEnums.enPosicion nPosicion = CEnums.enPosicion.enPosBase;

    /// <summary>Minutes on the period's clock, to the second, when his time on court was last credited.</summary>
    public float dMinutoDesdeQueJuega;

    /// <summary>Whole centimetres.</summary>
    public int iAltura;

    public float dEnergia, dMoral;

    /// <summary>Shares of his energy that a minute on court costs, and that one on the bench gives back.</summary>
    internal float Tiring, Recovery;

    /// <summary>He was on court when the match began.</summary>
    internal bool IsStarter;

    public float dAmbicion, dTemperamento, dPase, dDribling, dMarcaje, dMates, dTiros1, dTiros2, dTiros3, dTapones, dRebotes, dRecuperaciones;
    public float dPotencia, dExperiencia, dForma, dLiderazgo, dLucha, dResistencia, dSalto, dVelocidad;

    /// <summary>Bonus ratings for single actions.</summary>
    public float dPowerupTiros1, dPowerupTiros2, dPowerupTiros3, dPowerupTiros2Penetracion, dPowerupMate, dPowerupAsistencia;
    public float dPowerupRebote, dPowerupRobo, dPowerupDefensa, dPowerupDribling, dPowerupTecnica, dPowerupTapon;

    /// <summary>Per cent of his value that he shows in the places 1 to 5.</summary>
    public ByPlace eficienciasPos;

    /// <summary>What his ratings are worth in each place, which doesn't change in a match; 0 until somebody asks.</summary>
    private ByPlace _worth;

    /// <summary>Null until somebody asks for it with <see cref="GetEstadistica"/>.</summary>
    public clsEstadistica? nEstadistica;

    /// <summary>The coach's order of this period.</summary>
    public CEnums.ETypeTacticChange eIndividualOrder;

    /// <summary>What the last shout or cheer did, before the limits of morale.</summary>
    public float dLastMoralChange;

    /// <summary>A value for each place, which lies in the player himself: a match day has thousands of them.</summary>
    [InlineArray(6)]
    public struct ByPlace
    {
        private float _first;
    }

    /// <summary>Per cent in each place; without a value, what the natural position suggests. Set that position first.</summary>
    public void SetBase(float v) => SetEfficiency(1, v);

    public void SetEscolta(float v) => SetEfficiency(2, v);

    public void SetAlero(float v) => SetEfficiency(3, v);

    public void SetAlaPivot(float v) => SetEfficiency(4, v);

    public void SetPivot(float v) => SetEfficiency(5, v);

    private void SetEfficiency(int place, float v) =>
        eficienciasPos[place] = v > 0 || nPosicion is < CEnums.enPosicion.enPosBase or > CEnums.enPosicion.enPosPivot
            ? v
            : DefaultEfficiencies[(int)nPosicion][place];

    public float GetMediaFisica() => (dPotencia + GetMediaAltura() + dResistencia + dSalto + dVelocidad) / 5;

    public float GetMediaMental() => (dAmbicion + dExperiencia + dLiderazgo + dLucha + dTemperamento) / 5;

    public float GetMediaAtaque() => (dDribling + dMates + dPase + dTiros1 + dTiros2 + dTiros3) / 6;

    public float GetMediaDefensa() => (dLucha + dMarcaje + dRebotes + dRecuperaciones + dTapones) / 5;

    /// <summary>240 cm count as 100; part points are dropped.</summary>
    public float GetMediaAltura() => iAltura * 100 / 240;

    public float GetMediaMomento() => (dMoral + dForma) * 0.5f;

    /// <summary>The mean of the four averages, less up to ten points for poor morale and form.</summary>
    public float GetMedia() => GetMediaPosicion(CEnums.enPosicion.enPosFallo);

    /// <summary>In place 0 the value without a place. The loss for morale and form is not scaled.</summary>
    public float GetMediaPosicion(CEnums.enPosicion position)
    {
        ref float worth = ref _worth[(int)position];
        if (worth == 0)
            worth = Worth(position);
        return worth - MoodLoss();
    }

    private float Worth(CEnums.enPosicion position)
    {
        if (position == CEnums.enPosicion.enPosFallo)
            return (GetMediaFisica() + GetMediaMental() + GetMediaAtaque() + GetMediaDefensa()) * 0.25f;
        float e = eficienciasPos[(int)position];
        return (GetMediaFisica() * e / 100 + e * GetMediaMental() / 100 + GetMediaAtaque() * e / 100 + GetMediaDefensa() * e / 100) * 0.25f;
    }

    public float GetMediaAtaquePosicion(CEnums.enPosicion position) => GetMediaAtaque() * Share(position);

    public float GetMediaDefensaPosicion(CEnums.enPosicion position) => GetMediaDefensa() * Share(position);

    /// <summary>What he shows of himself in a place, from 0 to 1; without a place all.</summary>
    internal float Share(CEnums.enPosicion position) => position == CEnums.enPosicion.enPosFallo ? 1 : eficienciasPos[(int)position] / 100;

    private float MoodLoss() => (dMoral + dForma) * -0.5f * 10 / 100 + 10;

    /// <summary>His side plays for him.</summary>
    public bool EsJugarPara() => nEquipo?.nEquipoPartido.GetJugarPara()?.lID == lID;

    /// <summary>His box score, begun when first asked for.</summary>
    public clsEstadistica GetEstadistica() =>
        nEstadistica ??= nEquipo?.nPartido is { } match ? match.nEstadisticas.Insert(this, match, nEquipo) : new clsEstadistica(null, nEquipo, this);

    /// <summary>A shout spurs the ambitious leaders a little short of the top, leaves the best cold and hurts the others.</summary>
    public void IndividualAction_Gritar()
    {
        ChangeMorale(Spur(dAmbicion) + Spur(dLiderazgo));

        static float Spur(float rating) => rating <= 50 ? -10 : rating <= 75 ? 10 : 0;
    }

    public void IndividualOrder_Cheer() => ChangeMorale(10);

    private void ChangeMorale(float change)
    {
        dLastMoralChange = change;
        dMoral = Math.Clamp(dMoral + change, 0, 99);
    }

    public void IndividualOrder_Register(CEnums.ETypeTacticChange order) => eIndividualOrder = order;

    public void IndividualOrder_Reset()
    {
        eIndividualOrder = CEnums.ETypeTacticChange.NONE;
        dLastMoralChange = 0;
    }
}
