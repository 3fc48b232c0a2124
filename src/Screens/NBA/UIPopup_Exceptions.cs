namespace Benchside.Screens;

/// <summary>What an exception to the salary cap allows.</summary>
/// <param name="Limit">The highest salary of a year; null for none of its own.</param>
/// <param name="Years">Null for none of its own.</param>
public sealed record NBAException(long? Limit, int? Years)
{
    /// <summary>Per cent by which a salary may rise each year.</summary>
    public const int Rise = 5;

    public static NBAException Of(N_NBA_EXCEPTION_TYPE type) => type switch
    {
        N_NBA_EXCEPTION_TYPE.Mid_Level => new(Value(N_BALANCE_KEY.NBA_Mid_Level_Max_Salary), 4),
        N_NBA_EXCEPTION_TYPE.Biannual => new(Value(N_BALANCE_KEY.NBA_Biannual_Max_Salary), 2),
        N_NBA_EXCEPTION_TYPE.Minimum_Salary => new(Value(N_BALANCE_KEY.NBA_Minimum_Salary_Max_Salary), 4),
        N_NBA_EXCEPTION_TYPE.Bird_Rights => new(null, 4),
        _ => new(null, null),
    };

    private static long Value(N_BALANCE_KEY key) => (long)DAO_BALANCE.GetValue(key);
}

/// <summary>Explains the exceptions to the salary cap, and lets the user choose one when somebody asks for it.</summary>
public sealed class UIPopup_Exceptions : UIPopup_Base
{
    private N_NBA_EXCEPTION_TYPE selectedException;

    public required IReadOnlyDictionary<N_NBA_EXCEPTION_TYPE, UIPopup_Exceptions_Box> Boxes { get; init; }

    /// <summary>Null where there is nothing to choose.</summary>
    public Button? Button_Select { get; init; }

    private PopupData_NBA_Exceptions? Data => popupBaseData as PopupData_NBA_Exceptions;

    protected override void OnInit()
    {
        foreach (var (type, box) in Boxes)
            box.Toggle_SelectElement?.Changed += isOn =>
            {
                if (isOn)
                    selectedException = type;
            };
        Button_Select?.Clicked += () =>
        {
            var (data, chosen) = (Data, selectedException);
            Close();
            data?.OnElementSelected?.Invoke(chosen);
        };
    }

    protected override void OnOpen()
    {
        selectedException = Data?.PreSelectedValue ?? N_NBA_EXCEPTION_TYPE.None;
        foreach (var (type, box) in Boxes)
            box.SetUp(type, type == selectedException, Data?.AvailableExceptions.Contains(type) ?? false);
    }

    protected override void OnClose() { }
}

/// <summary>One exception with its limits.</summary>
public sealed class UIPopup_Exceptions_Box : VarnoBehaviour
{
    /// <summary>Null where there is nothing to choose.</summary>
    public Toggle? Toggle_SelectElement { get; init; }

    public required Text Text_Title { get; init; }

    public required Text Text_Info { get; init; }

    public void SetUp(N_NBA_EXCEPTION_TYPE type, bool isSelected, bool isAvailable)
    {
        var rule = NBAException.Of(type);
        Text_Title.Value = LocaleManager.getLiteral($"_ui_bplayer_exception_{type}");
        Text_Info.Value = LocaleManager.getLiteral($"_ui_bplayer_exception_{type}_info", new Dictionary<string, string>
        {
            ["exception_limit"] = rule.Limit is { } limit ? LocaleManager.formatMoneyShort(limit, 2) : "",
            ["exception_max_years"] = $"{rule.Years}",
            ["salary_increment"] = $"{NBAException.Rise}",
        });
        Toggle_SelectElement?.SetQuietly(isSelected);
        Toggle_SelectElement?.IsInteractable = isAvailable;
        Object.Opacity = isAvailable || Toggle_SelectElement is null ? 1 : 0.5f;
    }
}
