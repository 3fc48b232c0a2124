namespace Benchside.Screens;

// A binder is a part of a page that shows one record of the game, whatever page it stands on. The page doesn't know
// its binders: it hands its club, player or match to all that lie below it.

/// <summary>What all binders of one record have in common.</summary>
public interface IFIllData_<in T> where T : class
{
    /// <summary>Whether the page fills it when it opens; off for one that a part of the page fills with a record of its own.</summary>
    bool AutoFill => true;

    /// <param name="record">Null shows the empty form.</param>
    void FillData(T? record);

    void AutoFillData(T? record)
    {
        if (AutoFill)
            FillData(record);
    }

    void Fillempty() => FillData(null);
}

public interface IFIllData_TEAM : IFIllData_<CTEAM>;

public interface IFIllData_Bplayer : IFIllData_<CBplayer>;

public interface IFIllData_Employee : IFIllData_<CEmployee>;

public interface IFIllData_ARENA : IFIllData_<CARENA>;

public interface IFIllData_COUNTRY : IFIllData_<CCOUNTRY>;

public interface IFIllData_CITY : IFIllData_<CCITY>;

public interface IFIllData_STAGE : IFIllData_<CSTAGE>;

public interface IFIllData_NCAA_Conference : IFIllData_<CNCAA_CONFERENCE>;

public interface IFIllData_Match
{
    bool AutoFill => true;

    /// <param name="junior">The result of the juniors, who play on the same day.</param>
    void FillData(CMatch? match, bool junior);

    void AutoFillData(CMatch? match, bool junior)
    {
        if (AutoFill)
            FillData(match, junior);
    }

    void FillEmpty() => FillData(null, false);
}

public interface IFIllData_COMPETITION
{
    bool AutoFill => true;

    /// <param name="competition">Null: the one of the player's club today.</param>
    /// <param name="phase">Null: the one that is being played.</param>
    /// <param name="group">0: the group of the player's club.</param>
    void FillData(CCOMPETITION? competition, CCompetition_phase? phase, int group);

    void AutoFillData(CCOMPETITION? competition, CCompetition_phase? phase, int group)
    {
        if (AutoFill)
            FillData(competition, phase, group);
    }

    /// <summary>Only some can show nothing at all.</summary>
    void FillEmpty() { }
}

/// <summary>Needs no record.</summary>
public interface IFIllData_Void
{
    bool AutoFill => true;

    void FillData();

    void AutoFillData()
    {
        if (AutoFill)
            FillData();
    }
}

/// <summary>
/// Fills all binders below a part, hidden ones included: <c>this.AutoFill(team)</c> when a page opens,
/// <c>row.Fill(team)</c> for a row that has a record of its own.
/// </summary>
public static class Binders
{
    public static void AutoFill(this Component place, CTEAM? team) => Each<IFIllData_TEAM>(place, binder => binder.AutoFillData(team));

    public static void AutoFill(this Component place, CBplayer? bplayer) => Each<IFIllData_Bplayer>(place, binder => binder.AutoFillData(bplayer));

    public static void AutoFill(this Component place, CEmployee? employee) => Each<IFIllData_Employee>(place, binder => binder.AutoFillData(employee));

    public static void AutoFill(this Component place, CARENA? arena) => Each<IFIllData_ARENA>(place, binder => binder.AutoFillData(arena));

    public static void AutoFill(this Component place, CMatch? match, bool junior) => Each<IFIllData_Match>(place, binder => binder.AutoFillData(match, junior));

    public static void AutoFill(this Component place, CCOMPETITION? competition, CCompetition_phase? phase, int group) =>
        Each<IFIllData_COMPETITION>(place, binder => binder.AutoFillData(competition, phase, group));

    public static void AutoFill(this Component place) => Each<IFIllData_Void>(place, binder => binder.AutoFillData());

    public static void Fill(this Component place, CTEAM? team) => Each<IFIllData_TEAM>(place, binder => binder.FillData(team));

    public static void Fill(this Component place, CBplayer? bplayer) => Each<IFIllData_Bplayer>(place, binder => binder.FillData(bplayer));

    public static void Fill(this Component place, CEmployee? employee) => Each<IFIllData_Employee>(place, binder => binder.FillData(employee));

    public static void Fill(this Component place, CARENA? arena) => Each<IFIllData_ARENA>(place, binder => binder.FillData(arena));

    public static void Fill(this Component place, CCOUNTRY? country) => Each<IFIllData_COUNTRY>(place, binder => binder.FillData(country));

    public static void Fill(this Component place, CCITY? city) => Each<IFIllData_CITY>(place, binder => binder.FillData(city));

    public static void Fill(this Component place, CSTAGE? stage) => Each<IFIllData_STAGE>(place, binder => binder.FillData(stage));

    public static void Fill(this Component place, CNCAA_CONFERENCE? conference) =>
        Each<IFIllData_NCAA_Conference>(place, binder => binder.FillData(conference));

    public static void Fill(this Component place, CMail? mail) => Each<IFillData_Mail>(place, binder => binder.FillData(mail));

    public static void Fill(this Component place, CMatch? match, bool junior) => Each<IFIllData_Match>(place, binder => binder.FillData(match, junior));

    public static void Fill(this Component place, CCOMPETITION? competition, CCompetition_phase? phase, int group) =>
        Each<IFIllData_COMPETITION>(place, binder => binder.FillData(competition, phase, group));

    /// <summary>A binder may fill others below itself; it is filled first, so that they keep what it gives them last.</summary>
    private static void Each<T>(Component place, Action<T> fill) where T : class
    {
        foreach (var binder in place.Object.All<T>())
            fill(binder);
    }
}
