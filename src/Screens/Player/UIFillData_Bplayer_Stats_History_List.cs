namespace Benchside.Screens;

/// <summary>A player's past seasons, the last one first until the head turns them round.</summary>
public sealed class UIFillData_Bplayer_Stats_History_List : VarnoBehaviour, IFIllData_Bplayer
{
    private bool isOldestFirst;

    public bool AutoFill { get; init; } = true;

    public required ScrollList<CBplayer_stats_history, UIPart_Stats_History_List_Row> Rows { get; init; }

    public Button? Button_orderSeason { get; init; }

    protected override void OnCreated()
    {
        base.OnCreated();
        Button_orderSeason?.Clicked += OrderStatsBySeason;
    }

    public void FillData(CBplayer? bplayer)
    {
        isOldestFirst = false;
        Rows.Items = bplayer is null ? [] : [.. DAO_Bplayer_stats_history.GetStatHistory_ByBplayer(bplayer.id).OrderByDescending(season => season.season)];
        Rows.View.ScrollTo(0);
    }

    public void OrderStatsBySeason()
    {
        isOldestFirst = !isOldestFirst;
        Rows.Items = [.. isOldestFirst ? Rows.Items.OrderBy(season => season.season) : Rows.Items.OrderByDescending(season => season.season)];
    }
}

/// <summary>A past season: where he played, how good he was, and what he averaged.</summary>
public sealed class UIPart_Stats_History_List_Row : VarnoBehaviour
{
    public Text? Text_Season { get; init; }

    public Text? Text_Age { get; init; }

    public UIPart_Slider? Slider_Average { get; init; }

    public Text? Text_Points { get; init; }

    public Text? Text_Rebounds { get; init; }

    public Text? Text_Assists { get; init; }

    public Text? Text_Steals { get; init; }

    public Text? Text_Blocks { get; init; }

    public Text? Text_Rating { get; init; }

    public void Setup(CBplayer_stats_history season)
    {
        this.Fill(DAO_TEAM.GetTeam(season.id_team));
        Text_Season?.Value = DAO_Save_game.GetSeasonStringFormat(season.season);
        Text_Age?.Value = season.age.ToString();
        Slider_Average?.SetupSlider(season.average);
        Text_Points?.Value = Numbers.Tenths(season.points);
        Text_Rebounds?.Value = Numbers.Tenths(season.rebounds);
        Text_Assists?.Value = Numbers.Tenths(season.assists);
        Text_Steals?.Value = Numbers.Tenths(season.steals);
        Text_Blocks?.Value = Numbers.Tenths(season.blocks);
        Text_Rating?.Value = Numbers.Tenths(season.rating);
    }
}
