namespace Benchside.Screens;

/// <summary>What players can be searched by. Nothing is searched until the user asks for it.</summary>
public sealed class UITransfers_Search_Players_by_Filters_Parameters : VarnoBehaviour
{
    private static readonly N_BPLAYER_PLACE[] places =
    [
        N_BPLAYER_PLACE.National, N_BPLAYER_PLACE.Formation, N_BPLAYER_PLACE.EU, N_BPLAYER_PLACE.Cotonou, N_BPLAYER_PLACE.Foreign,
    ];

    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private BplayerSearch search = new();
    private CTEAM myTeam = null!;

    public required SearchLine Place { get; init; }

    public required SearchLine Nationality { get; init; }

    public required SearchLine Competition { get; init; }

    public required SearchLine Position { get; init; }

    public required SearchLine Class { get; init; }

    public required SearchLine Age { get; init; }

    public required SearchLine Average { get; init; }

    public required SearchLine Attribute { get; init; }

    public required UIPart_Bplayer_Place Place_Part { get; init; }

    public required UIPart_Bplayer_Parameter Attribute_Part { get; init; }

    /// <summary>The search whose players are shown.</summary>
    public BplayerSearch Searched { get; private set; } = new();

    private static Interval Ratings => new((int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Search_Players_Filters_Average_Min), 99);

    private static Interval Ages => new((int)DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Junior_MaxAge),
        (int)(DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_RetiredAge) + DAO_BALANCE.GetValue(N_BALANCE_KEY.Bplayer_Margin_RetiredAge)));

    protected override void OnCreated()
    {
        base.OnCreated();
        Place.Toggle_On.Changed += isOn => Update(search with { Place = isOn ? N_BPLAYER_PLACE.National : N_BPLAYER_PLACE.None });
        Nationality.Toggle_On.Changed += isOn => Update(search with { Country = isOn ? DAO_COUNTRY.GetCOUNTRY(myTeam.id_country) : null });
        Competition.Toggle_On.Changed += isOn => Update(search
            with { Competition = isOn ? DAO_COMPETITION.GetCompetitionFromCountryAndType(myTeam.id_country, N_COMPETITION_TYPE.League) : null, Group = 0 });
        Position.Toggle_On.Changed += isOn => Update(search with { Position = isOn ? N_BPLAYER_POSITION.None : null });
        Class.Toggle_On.Changed += isOn => Update(search with { Class = isOn ? N_NCAA_BPLAYER_SENIORITY.None : null });
        Age.Toggle_On.Changed += isOn => Update(search with { Age = isOn ? Ages : null });
        Average.Toggle_On.Changed += isOn => Update(search with { Average = isOn ? Ratings : null });
        Attribute.Toggle_On.Changed += isOn =>
            Update(search with { Parameter = isOn ? BplayerParamType.speed : BplayerParamType.None, Attribute = new(1, 99) });

        Place.Button_Choose!.Clicked += () => Choose("_ui_transfers_place", places, search.Place, DAO_Bplayer.GetBplayerPlaceLiteral,
            place => search with { Place = place });
        Nationality.Button_Choose!.Clicked += () => module_Popups.ShowPopup_SelectCountry(country => Update(search with { Country = country }), search.Country);
        Competition.Button_Choose!.Clicked += () => module_Popups.ShowPopup_SelectCompetition(
            (competition, group) => Update(search with { Competition = competition, Group = group }), search.Competition,
            nationalTeams: false, onlyLeagues: true, onlyPlayables: false, hideNBA: true);
        Position.Button_Choose!.Clicked += () => module_Popups.ShowPopup_SelectPosition(position => Update(search with { Position = position }),
            search.Position ?? N_BPLAYER_POSITION.None);
        Class.Button_Choose!.Clicked += () => Choose("_ui_lbl_class", Enum.GetValues<N_NCAA_BPLAYER_SENIORITY>(), search.Class ?? N_NCAA_BPLAYER_SENIORITY.None,
            DAO_Bplayer_data_ncaa.GetPlayerAgeBySeniority, seniority => search with { Class = seniority });
        Attribute.Button_Choose!.Clicked += () => Choose("_ui_transfers_attribute", Manager_Training.Trainable, search.Parameter, DAO_Bplayer.GetParameterName,
            parameter => search with { Parameter = parameter });
    }

    /// <param name="commingFromBack">Else it begins with an empty form.</param>
    public void Setup(CTEAM team, bool commingFromBack)
    {
        myTeam = team;
        bool isCollege = DAO_TEAM.IsNCAATeam(team.id);
        // No league of the NBA counts foreigners, and colleges look only at each other.
        Place.Object.Active = !isCollege && !DAO_TEAM.IsNBATeam(team.id);
        Competition.Object.Active = Age.Object.Active = !isCollege;
        Class.Object.Active = isCollege;
        Average.Object.Active = !DAO_creategame_setup.GetValue(N_CREATEGAME_SETUP_KEY.Hide_Level);
        if (!commingFromBack)
            Searched = new();
        Update(Searched);
    }

    public BplayerSearch Submit() => Searched = search with { };

    private void Update(BplayerSearch changed)
    {
        search = changed;
        Place.Show(search.Place != N_BPLAYER_PLACE.None);
        Place_Part.Setup(search.Place);
        Nationality.Show(search.Country is not null);
        Nationality.Fill(search.Country);
        Competition.Show(search.Competition is not null);
        Competition.Fill(search.Competition, null, search.Group);
        Position.Show(search.Position is not null, LocaleManager.getLiteral($"_ui_bplayer_position_{search.Position ?? N_BPLAYER_POSITION.None}"));
        Class.Show(search.Class is not null, DAO_Bplayer_data_ncaa.GetPlayerAgeBySeniority(search.Class ?? N_NCAA_BPLAYER_SENIORITY.None));
        Age.Show(search.Age, Ages, ages => search = search with { Age = ages });
        Average.Show(search.Average, Ratings, ratings => search = search with { Average = ratings });
        bool hasAttribute = search.Parameter != BplayerParamType.None;
        Attribute.Show(hasAttribute);
        Attribute_Part.Setup(search.Parameter);
        Attribute.Show(hasAttribute ? search.Attribute : null, new(1, 99), values => search = search with { Attribute = values });
    }

    private void Choose<T>(string title, IEnumerable<T> values, T now, Func<T, string> name, Func<T, BplayerSearch> change) where T : struct, Enum =>
        module_Popups.ShowPopup_SelectGeneric(LocaleManager.getLiteral(title),
            [.. values.Select(value => new PopupData_SelectGeneric.Element(Convert.ToInt64(value), name(value)))],
            chosen => Update(change((T)Enum.ToObject(typeof(T), chosen.value))), Convert.ToInt64(now));
}

/// <summary>One thing to search by: a switch, and what it shall be.</summary>
public sealed class SearchLine : VarnoBehaviour
{
    public required Toggle Toggle_On { get; init; }

    public Button? Button_Choose { get; init; }

    /// <summary>What the button says, once something is chosen.</summary>
    public Component? Shown { get; init; }

    /// <summary>Stands there until then.</summary>
    public Text? Text_Any { get; init; }

    public Text? Text_Value { get; init; }

    public (UIPart_NumberSelector Min, UIPart_NumberSelector Max)? Selectors { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Selectors?.Min.UpdateShowValueWhenDisabled(true);
        Selectors?.Max.UpdateShowValueWhenDisabled(true);
    }

    public void Show(bool isOn, string value = "")
    {
        Shown?.Object.Visible = isOn;
        Text_Any?.Object.Visible = !isOn;
        Toggle_On.SetQuietly(isOn);
        Text_Value?.Value = value;
    }

    /// <param name="chosen">Null while it is switched off.</param>
    /// <param name="onChanged">Hears what the user sets.</param>
    public void Show(Interval? chosen, Interval limits, Action<Interval> onChanged)
    {
        Toggle_On.SetQuietly(chosen is not null);
        var (min, max) = Selectors!.Value;
        min.Enabled = max.Enabled = chosen is not null;
        var now = chosen ?? limits;
        void Change(Interval changed)
        {
            onChanged(changed);
            Show(changed, limits, onChanged);
        }
        min.SetUp(now.Min, value => Change(now with { Min = (int)value }), limits.Min, now.Max);
        max.SetUp(now.Max, value => Change(now with { Max = (int)value }), now.Min, limits.Max);
    }
}
