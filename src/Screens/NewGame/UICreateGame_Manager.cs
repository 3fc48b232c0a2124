using System.Globalization;

namespace Benchside.Screens;

/// <summary>Who the player will be: a new manager, or one from an earlier game. The frame stores him when the player goes on.</summary>
public sealed class UICreateGame_Manager : UIScreen_Base
{
    private const int UsualAge = 40;

    [GetDependency] private readonly Manager_CreateGame manager_CreateGame = null!;
    [GetDependency] private readonly Manager_User manager_User = null!;
    [GetDependency] private readonly Module_Popups modulePopups = null!;

    private readonly UserInfo initialUserInfo = new();

    public required string textSecondaryTitle { get; init; }

    public required Button Button_Load { get; init; }

    public required TextField Input_Manager_Name { get; init; }

    public required TextField Input_Manager_Surname { get; init; }

    /// <summary>The name as it will stand in the papers.</summary>
    public required Text Text_Manager_Name { get; init; }

    public required Button Button_Country { get; init; }

    public required Toggle Toggle_Sex_Male { get; init; }

    public required Toggle Toggle_Sex_Female { get; init; }

    public required TextField Input_Manager_BirthDate_Day { get; init; }

    public required TextField Input_Manager_BirthDate_Month { get; init; }

    public required TextField Input_Manager_BirthDate_Year { get; init; }

    public required Slider Slider_Reputation { get; init; }

    public required Text Text_Manager_Reputation { get; init; }

    private TextField[] BirthDate => [Input_Manager_BirthDate_Day, Input_Manager_BirthDate_Month, Input_Manager_BirthDate_Year];

    protected override void OnInit()
    {
        initialUserInfo.countryId = DAO_COUNTRY.GetCOUNTRYFromDefaultLocale()?.id ?? 0;
        initialUserInfo.birthDate = Clock.Device.AddYears(-UsualAge);
        SuggestName();
        Input_Manager_Name.Changed += _ => UpdateName();
        Input_Manager_Surname.Changed += _ => UpdateName();
        Toggle_Sex_Male.Changed += isOn => UpdateSex(isOn, LocaleManager.ESex.Male);
        Toggle_Sex_Female.Changed += isOn => UpdateSex(isOn, LocaleManager.ESex.Female);
        Button_Country.Clicked += () => modulePopups.ShowPopup_SelectCountry(UpdateCountry, DAO_COUNTRY.GetCOUNTRY(initialUserInfo.countryId));
        Button_Load.Clicked += ShowManagers;
        Listen(Input_Manager_BirthDate_Day, 1, 31);
        Listen(Input_Manager_BirthDate_Month, 1, 12);
        Listen(Input_Manager_BirthDate_Year, 1900, Clock.Device.Year);
    }

    protected override void OnOpen()
    {
        EventManager.TriggerEvent(new GameEvent_UI_TextSecondaryTitle(LocaleManager.getLiteral(textSecondaryTitle)));
        Button_Load.IsInteractable = manager_User.UserInfos.Count > 0;
        UpdateName();
        UpdateCountry(DAO_COUNTRY.GetCOUNTRY(initialUserInfo.countryId));
        ShowBirthDate("00", "0000");
        Slider_Reputation.SetQuietly(manager_User.GetUserStars(initialUserInfo));
        Text_Manager_Reputation.Value = manager_User.GetLiteralUserReputation(initialUserInfo);
        Text_Manager_Reputation.Explain(
            $"{LocaleManager.getLiteral("_ui_leaderboard_points")}: {LocaleManager.formatNumber(manager_User.GetUserReputation(initialUserInfo))}");
    }

    protected override void OnClose(bool isBeingDestroyed) { }

    /// <summary>So that a player in a hurry can go on at once.</summary>
    private void SuggestName()
    {
        for (int i = 0; i < 20; i++)
        {
            var (name, surname) = DAO_NAME_GENERATION.GetRandomNameAndSurname(initialUserInfo.countryId);
            if (!manager_User.CheckUserName($"{name} {surname}"))
                continue;
            Input_Manager_Name.SetQuietly(name);
            Input_Manager_Surname.SetQuietly(surname);
            return;
        }
    }

    private void Keep() => manager_CreateGame.SetInfoManagerCreated(initialUserInfo);

    private void UpdateName()
    {
        var (name, surname) = (Input_Manager_Name.Value.Trim(), Input_Manager_Surname.Value.Trim());
        initialUserInfo.name = name.Length > 0 && surname.Length > 0 ? $"{name} {surname}" : "";
        Text_Manager_Name.Value = RichText.Escape($"{name} {surname}");
        Keep();
    }

    private void UpdateSex(bool isOn, LocaleManager.ESex sex)
    {
        if (!isOn)
            return;
        initialUserInfo.sex = sex;
        Keep();
    }

    private void UpdateCountry(CCOUNTRY? country)
    {
        if (country is null)
            return;
        initialUserInfo.countryId = country.id;
        this.Fill(country);
        Keep();
    }

    /// <summary>A field that is full keeps to its bounds; the date is looked at once all three are, or when the player leaves one.</summary>
    private void Listen(TextField field, int min, int max)
    {
        field.Accepts = char.IsAsciiDigit;
        field.Changed += text =>
        {
            if (text.Length < field.MaxLength || !int.TryParse(text, CultureInfo.InvariantCulture, out int number))
                return;
            if (number < min || number > max)
                field.SetQuietly(Math.Clamp(number, min, max).ToString(field.MaxLength == 4 ? "0000" : "00", CultureInfo.InvariantCulture));
            if (BirthDate.All(part => part.Value.Length == part.MaxLength))
                CheckBirthDate();
        };
        field.Ended += _ => CheckBirthDate();
    }

    private void CheckBirthDate()
    {
        string text = string.Join('/', BirthDate.Select(part => part.Value.PadLeft(part.MaxLength, '0')));
        if (manager_User.IsValidDate(text))
        {
            initialUserInfo.birthDate = DateTime.ParseExact(text, "dd/MM/yyyy", CultureInfo.InvariantCulture);
            Keep();
            return;
        }
        modulePopups.ShowPopup_Alert(LocaleManager.getLiteral("_ui_creategame_manager_no_valid_date"), () => ShowBirthDate("0", "0"));
    }

    private void ShowBirthDate(string shortForm, string yearForm)
    {
        var date = initialUserInfo.birthDate;
        Input_Manager_BirthDate_Day.SetQuietly(date.Day.ToString(shortForm, CultureInfo.InvariantCulture));
        Input_Manager_BirthDate_Month.SetQuietly(date.Month.ToString(shortForm, CultureInfo.InvariantCulture));
        Input_Manager_BirthDate_Year.SetQuietly(date.Year.ToString(yearForm, CultureInfo.InvariantCulture));
    }

    private void ShowManagers() => modulePopups.ShowPopup_LoadManager(
        user =>
        {
            manager_CreateGame.SetInfoManagerCreated(user);
            EventManager.TriggerEvent(new GameEvent_ManagerLoaded());
        },
        user => modulePopups.ShowPopup_Confirmation(
            LocaleManager.getLiteral("_ui_creategame_manager_popup_delete_confirmation", "name", RichText.Escape(user.name)), isSure =>
            {
                if (!isSure)
                    return;
                manager_User.RemoveUserInfo(user);
                Button_Load.IsInteractable = manager_User.UserInfos.Count > 0;
                if (Button_Load.IsInteractable)
                    ShowManagers();
                else
                    modulePopups.HidePopup(UI_POPUP.Load_Manager);
            }));
}
