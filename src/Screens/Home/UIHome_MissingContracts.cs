namespace Benchside.Screens;

/// <summary>Two buttons that stay until the club has what pays a good part of its season: television, and a first sponsor.</summary>
public sealed class UIHome_MissingContracts : VarnoBehaviour, IFIllData_TEAM
{
    public required Button Button_Television { get; init; }

    public required Button Button_Sponsors { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_Television.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Finances_Television, new UIData()));
        Button_Sponsors.Clicked += () => EventManager.TriggerEvent(new GameEvent_ShowUI(UI_TYPE.Finances_Sponsors, new UIData()));
    }

    public void FillData(CTEAM? team)
    {
        bool pays = team is not null && !DAO_Team_finances.IsSimple;
        Button_Television.Object.Active = pays && DAO_Finances_television_offer.GetTelevisionOfferFromTeam(team!.id) is null;
        Button_Sponsors.Object.Active = pays && DAO_Finances_sponsor.GetSecondarySponsorsFromTeam(team!.id).Count == 0;
    }
}
