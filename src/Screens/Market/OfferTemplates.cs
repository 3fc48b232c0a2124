using static Benchside.Engine.Build;

namespace Benchside.Screens;

/// <summary>What the player's club offers: the list of all that is under way, and the popup that writes an offer.</summary>
public static class OfferTemplates
{
    private const int BoxesOnPage = 6;

    public static UITransfers_Offer_Status Status()
    {
        var boxes = Enumerable.Range(0, BoxesOnPage).Select(_ => OfferBox()).ToArray();
        var (previous, next, page, profile, negotiate) = (Button(null, "quiet", "left"), Button(null, "quiet", "right"), Text(style: "name").Aligned(Align.Centre).Size(80), Button("_ui_transfers_player_page", "outline", "person"), Button("_ui_transfers_negotiate", "main", "forward"));
        var arrows = new UIPart_Navigation_BinaryArrows { Button_Previous = previous, Button_Next = next }.On(Row(4, previous, page, next));
        var offers = Column(16, Grid(3, 16, boxes), Space(), Row(12, arrows, Space(), profile, negotiate)).Grow();
        new UITransfers_Offer_Status_Action_Buttons { Button_Player_Profile = profile, Button_Player_Negotiation = negotiate }.On(offers);
        var nothing = Column(20, Icon("transfers", 56, "muted").Middle(), Paragraph("_ui_lbl_offers_empty", "strong").Aligned(Align.Centre).MaxSize(420).Middle()).Centred();
        return new UITransfers_Offer_Status().On(ShellTemplates.Screen(new UITransfers_Offer_Status_List
        {
            Status_Boxes = boxes,
            Panel_Offers = offers,
            Panel_No_Offers = nothing,
            Part_NavigationArrows = arrows,
            Text_NavigationPage = page,
        }.On(Stack(offers.High(), nothing).Grow())));
    }

    private static UITransfers_Offer_Status_Box OfferBox()
    {
        static Panel Fact(string key, Text value) => Row(10, Text(key, "soft"), Space(), value);
        var (header, date, status, salary, clause, years) = (Text(style: "caption"), Text(style: "note"), Text(), Text(style: "name"), Text(style: "name"), Text(style: "name"));
        var pill = Chip(status).Pad((12, 5));
        var terms = Column(12, Fact("_ui_lbl_salary", salary), Fact("_ui_lbl_clause", clause), Fact("_ui_transfers_seasons", years));
        var box = Box("choice", Flow.Column, header, PlayerPieces.Card(), Row(12, pill, Space(), date), terms).Pad(18).Gap(16).Size(0, 360);
        return new UITransfers_Offer_Status_Box
        {
            Button_Select = box.Object.Add(new Button()),
            Text_Header = header,
            Text_Date = date,
            Text_Status = status,
            Panel_Status = pill,
            Panel_Terms = terms,
            Text_bPlayerSalary = salary,
            Text_bPlayerClause = clause,
            Text_bPlayerYears = years,
        }.On(box);
    }
}
