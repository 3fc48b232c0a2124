using System.Globalization;

namespace Benchside.Screens;

/// <summary>Who a player is: names, nationality, birth, height, shirt number, potential and photo.</summary>
public sealed class UIPart_Editor_Bplayer_Info : VarnoBehaviour, IFIllData_Bplayer
{
    private const int LeastHeight = 160, MostHeight = 230, FirstYear = 1930, LeastAge = 15;

    [GetDependency] private readonly Manager_Editor manager_Editor = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CBplayer? bPlayer;
    private EditedText[] texts = [];

    public required TextField Input_bPlayerName { get; init; }

    public required TextField Input_bPlayerSurName { get; init; }

    public required TextField Input_bPlayerNameShort { get; init; }

    public required Button Button_bplayer_country { get; init; }

    public required Button Button_bplayer_country_secondary { get; init; }

    public required TextField Input_Manager_BirthDate_Day { get; init; }

    public required TextField Input_Manager_BirthDate_Month { get; init; }

    public required TextField Input_Manager_BirthDate_Year { get; init; }

    /// <summary>In metres.</summary>
    public required TextField Input_Height { get; init; }

    public required UIPart_NumberSelector Selector_bPlayerDorsal { get; init; }

    public required UIPart_NumberSelector Selector_bPlayer_Progression { get; init; }

    public required Button Button_bPlayerPhoto { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        texts =
        [
            new(Input_bPlayerName, () => bPlayer?.name, text => Write(char.ToUpper(text[0]) + text[1..], "name")),
            new(Input_bPlayerSurName, () => Known(DAO_Bplayer.GetPlayerSurName(bPlayer)), text => Write(text.ToUpper(), "surname", "surname_invented")),
            new(Input_bPlayerNameShort, () => Known(DAO_Bplayer.GetPlayerNickName(bPlayer)), text => Write(text.ToUpper(), "nickname", "nickname_invented")),
            new(Input_Manager_BirthDate_Day, () => Known($"{bPlayer?.date_birth.Day}"), text => WriteBirth(day: Number(text))),
            new(Input_Manager_BirthDate_Month, () => Known($"{bPlayer?.date_birth.Month}"), text => WriteBirth(month: Number(text))),
            new(Input_Manager_BirthDate_Year, () => Known($"{bPlayer?.date_birth.Year}"), text => WriteBirth(year: Number(text))),
            new(Input_Height, () => Known(bPlayer is null ? "" : DAO_Bplayer.GetBplayerHeight(bPlayer)),
                text => Write(HeightOf(text) ?? bPlayer!.height, "height")),
        ];
        Button_bplayer_country.Clicked += () => module_Popups.ShowPopup_SelectCountry(country => Write(country!.id, "id_country"),
            DAO_COUNTRY.GetCOUNTRY(bPlayer!.id_country));
        Button_bplayer_country_secondary.Clicked += () =>
            module_Popups.ShowPopup_SelectCountry(country => Write(country?.id ?? 0, "id_country_secondary"),
                DAO_COUNTRY.GetCOUNTRY(bPlayer!.id_country_secondary), emptyCountry: true);
        Button_bPlayerPhoto.Clicked += () => manager_Editor.ChangeImage_Bplayer(bPlayer!, _ => Tell());
    }

    private string? Known(string text) => bPlayer is null ? null : text;

    public void FillData(CBplayer? bplayer)
    {
        bPlayer = bplayer;
        foreach (var text in texts)
            text.Refresh();
        if (bPlayer is null)
            return;
        Selector_bPlayerDorsal.SetUp(bPlayer.Data.dorsal, number => manager_Editor.AddModification(bPlayer.Data, "dorsal", (short)number), 0, 99);
        Selector_bPlayerDorsal.UpdateInvalidNumbers(DAO_TEAM.GetTeam(bPlayer.Data.id_team) is { } team
            ? [.. DAO_Retired_jersey_number.GetRetiredbplayers_FromTeam(team.id, false).Select(row => (long)row.dorsal_retired)] : []);
        Selector_bPlayer_Progression.SetUp((long)bPlayer.Data.progression,
            number => manager_Editor.AddModification(bPlayer.Data, "progression", (float)number), 0, 99);
    }

    private static int? Number(string text) => int.TryParse(text, out int number) ? number : null;

    /// <summary>Centimetres out of "2.05", "2,05 m" or "205"; null for no number.</summary>
    public static float? HeightOf(string text) =>
        !float.TryParse(string.Concat(text.Where(letter => !char.IsLetter(letter))).Replace(',', '.'), NumberStyles.Float, CultureInfo.InvariantCulture,
            out float typed) ? null
        : Math.Clamp(typed < 10 ? MathF.Round(typed * 100) : typed, LeastHeight, MostHeight);

    /// <summary>A day that the calendar doesn't have changes nothing.</summary>
    private void WriteBirth(int? day = null, int? month = null, int? year = null)
    {
        var born = bPlayer!.date_birth;
        int newYear = Math.Clamp(year ?? born.Year, FirstYear, Clock.Device.Year - LeastAge);
        if (DateTime.TryParseExact($"{newYear:0000}-{month ?? born.Month:00}-{day ?? born.Day:00}", "yyyy-MM-dd", CultureInfo.InvariantCulture,
            DateTimeStyles.None, out var date))
            Write(date, "date_birth");
    }

    /// <summary>The invented name is the same, whichever of the two is shown.</summary>
    private void Write(object value, params ReadOnlySpan<string> columns)
    {
        foreach (string column in columns)
            manager_Editor.AddModification(bPlayer!, column, value);
        Tell();
    }

    private void Tell() => EventManager.TriggerEvent(new GameEvent_Editor_PlayerUpdated(bPlayer!));
}

/// <summary>One of a player's attributes, 0 to 99.</summary>
public sealed class UIPart_Editor_Bplayer_Attribute : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Manager_Editor manager_Editor = null!;

    private CBplayer? bPlayer;
    private EditedText? text;

    public required BplayerParamType paramType { get; init; }

    public required TextField Input_Value { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        (Input_Value.MaxLength, Input_Value.Accepts) = (3, char.IsAsciiDigit);
        text = new(Input_Value, () => bPlayer is null ? null : $"{(int)DAO_Bplayer_data.GetBplayerParameterValue(bPlayer, paramType)}", typed =>
        {
            manager_Editor.AddModification(bPlayer!.Data, paramType == BplayerParamType.recuperation ? "steal" : paramType.ToString(),
                (float)Math.Clamp(int.Parse(typed), 0, 99));
            EventManager.TriggerEvent(new GameEvent_Editor_PlayerUpdated(bPlayer!));
        });
    }

    public void FillData(CBplayer? bplayer)
    {
        bPlayer = bplayer;
        text!.Refresh();
    }
}

/// <summary>
/// Where a player plays, and how well in each place. The five shares stay a set: who gets a share takes it from the
/// second other place that has it.
/// </summary>
public sealed class UIPart_Editor_Bplayer_Positions : VarnoBehaviour, IFIllData_Bplayer
{
    [GetDependency] private readonly Manager_Editor manager_Editor = null!;
    [GetDependency] private readonly Module_Popups module_Popups = null!;

    private CBplayer? bPlayer;

    /// <summary>What a place can be worth, in per cent.</summary>
    public static IReadOnlyList<short> available_percentages { get; } = [100, 90, 50, 25, 10];

    public required Button Button_Position { get; init; }

    public required UIPart_Bplayer_Position_Box Position { get; init; }

    public required IReadOnlyList<UIPart_Editor_Bplayer_Positions_Percentage> otherPositionsPercentages { get; init; }

    private N_BPLAYER_POSITION firstPosition => DAO_Bplayer.GetPlayerPositionsOrderedByQuality(bPlayer!.id)[0];

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Position.Clicked += () => module_Popups.ShowPopup_SelectPosition(OnPositionSelected, firstPosition, allPositions: false);
        foreach (var row in otherPositionsPercentages)
            row.Chosen += OnShareSelected;
    }

    public void FillData(CBplayer? bplayer)
    {
        bPlayer = bplayer;
        Button_Position.IsInteractable = bPlayer is not null;
        if (bPlayer is null)
            return;
        var first = firstPosition;
        Position.Setup(first, Share(first));
        foreach (var (row, position) in otherPositionsPercentages.Zip(
            Enum.GetValues<N_BPLAYER_POSITION>().Where(position => position != N_BPLAYER_POSITION.None && position != first)))
            row.Setup(position, Share(position));
    }

    private short Share(N_BPLAYER_POSITION position) => DAO_Bplayer.GetBplayerPositionValue(bPlayer, position);

    /// <summary>The two places change their shares.</summary>
    public void OnPositionSelected(N_BPLAYER_POSITION chosen)
    {
        var before = firstPosition;
        var (old, its) = (Share(before), Share(chosen));
        manager_Editor.AddModification(bPlayer!, "n_bplayer_position", (short)chosen);
        Write(before, its);
        Write(chosen, old);
        Tell();
    }

    private void OnShareSelected(N_BPLAYER_POSITION position, short share)
    {
        short old = Share(position);
        var others = DAO_Bplayer.GetPlayerPositionsOrderedByQuality(bPlayer!.id).Where(other => other != position && Share(other) == share).ToArray();
        if (others.Length > 1)
            Write(others[1], old);
        Write(position, share);
        Tell();
    }

    private void Write(N_BPLAYER_POSITION position, short share) => manager_Editor.AddModification(bPlayer!.Data, position switch
    {
        N_BPLAYER_POSITION.PointGuard => "point_guard",
        N_BPLAYER_POSITION.ShootingGuard => "shooting_guard",
        N_BPLAYER_POSITION.Forward => "forward",
        N_BPLAYER_POSITION.PowerForward => "power_forward",
        _ => "center",
    }, (float)share);

    private void Tell() => EventManager.TriggerEvent(new GameEvent_Editor_PlayerUpdated(bPlayer!));
}

/// <summary>What one of the other places is worth.</summary>
public sealed class UIPart_Editor_Bplayer_Positions_Percentage : VarnoBehaviour
{
    private N_BPLAYER_POSITION position;

    public event Action<N_BPLAYER_POSITION, short>? Chosen;

    public required UIPart_Bplayer_Position_Box positionBox { get; init; }

    /// <summary>Few of the shipped shares are among those to choose from.</summary>
    public required Text Text_Share { get; init; }

    /// <summary>One for each of <see cref="UIPart_Editor_Bplayer_Positions.available_percentages"/>.</summary>
    public required IReadOnlyList<Toggle> Toggle_Percentages { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        foreach (var (toggle, share) in Toggle_Percentages.Zip(UIPart_Editor_Bplayer_Positions.available_percentages))
            toggle.Changed += isOn =>
            {
                if (isOn)
                    Chosen?.Invoke(position, share);
            };
    }

    public void Setup(N_BPLAYER_POSITION shown, short share)
    {
        position = shown;
        positionBox.Setup(shown, share);
        Text_Share.Value = $"{share}%";
        foreach (var (toggle, value) in Toggle_Percentages.Zip(UIPart_Editor_Bplayer_Positions.available_percentages))
            toggle.SetQuietly(value == share);
    }
}

/// <summary>One of a player's two nationalities.</summary>
public sealed class UIFillData_Editor_Bplayer_Country : VarnoBehaviour, IFIllData_Bplayer
{
    public required Component Country { get; init; }

    public required bool IsFirst { get; init; }

    public void FillData(CBplayer? bplayer) =>
        Country.Fill(bplayer is null ? null : DAO_COUNTRY.GetCOUNTRY(IsFirst ? bplayer.id_country : bplayer.id_country_secondary));
}
