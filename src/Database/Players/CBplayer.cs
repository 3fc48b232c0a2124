namespace Benchside.Database;

/// <summary>Who a player is. Where he plays and how well stands in <see cref="Data"/>.</summary>
[Table("bplayer", Dynamic, 26, Deletes = One)]
public partial class CBplayer : DaoRow
{
    public partial string? name { get; set; }

    public partial string? surname { get; set; }

    /// <summary>The short name, as match texts call him.</summary>
    public partial string? nickname { get; set; }

    [NoWriter] public partial string? surname_invented { get; set; }

    [NoWriter] public partial string? nickname_invented { get; set; }

    /// <summary>Shows the invented surname and nickname in place of the real ones.</summary>
    [NoWriter] public partial bool invented_data { get; set; }

    /// <summary><see cref="N_BPLAYER_POSITION"/>; never None.</summary>
    [Word("Position")] public partial short n_bplayer_position { get; set; }

    public partial DateTime date_birth { get; set; }

    /// <summary>The number that he wears again when he goes back to the juniors.</summary>
    public partial short dorsal_junior { get; set; }

    /// <summary>The first number to be tried when he needs one.</summary>
    public partial short dorsal_favorite { get; set; }

    public partial short dorsal_favorite_national { get; set; }

    /// <summary>In centimetres.</summary>
    public partial float height { get; set; }

    /// <summary>In kilograms.</summary>
    public partial float wieght { get; set; }

    /// <summary>The name of his picture file, without ending, by which mod packs replace it. Empty: his looks choose a portrait.</summary>
    [NoWriter] public partial string? photo { get; set; }

    /// <summary>Where he learned to play, which may make him a national of a league.</summary>
    public partial long id_country_formation { get; set; }

    /// <summary>His second nationality; 0 for none.</summary>
    [NoWriter] public partial long id_country_secondary { get; set; }

    public partial long id_country { get; set; }

    /// <summary><see cref="N_BPLAYER_SKIN_COLOR"/>, and so on for the other looks.</summary>
    public partial short n_bplayer_skin_color { get; set; }

    public partial short n_bplayer_hair_color { get; set; }

    public partial short n_bplayer_hair_type { get; set; }

    public partial short n_bplayer_beard_type { get; set; }

    private CBplayer_data? _data;
    private CBplayer_data_nba? _data_nba;
    private CBplayer_data_ncaa? _data_ncaa;
    private CBplayer_state? _state;
    private CBplayer_contract? _contract;

    // The player's rows in other tables are found once and kept. Who deletes or replaces such a row says so here with
    // the Set operation; a row that is not there is looked for at every access.

    /// <summary>Every player has it; null only when the data is broken.</summary>
    public CBplayer_data Data => (_data ??= DAO_Bplayer_data.GetBplayer_dataFromIdPlayer(id))!;

    /// <summary>Null for who was neither drafted nor ever signed by an NBA club.</summary>
    public CBplayer_data_nba? Data_NBA => _data_nba ??= DAO_Bplayer_data_nba.GetBplayerDataNBAFromIdPlayer(id);

    /// <summary>Null for who does not come from college.</summary>
    public CBplayer_data_ncaa? Data_NCAA => _data_ncaa ??= DAO_Bplayer_data_ncaa.GetBplayer_data_ncaa_By_Bplayer_id(id);

    /// <summary>Every player has it; null only when the data is broken.</summary>
    public CBplayer_state State => (_state ??= DAO_Bplayer_state.GetBplayer_stateFromIdPlayer(id))!;

    /// <summary>Null without a club.</summary>
    public CBplayer_contract? Contract => _contract ??= DAO_Bplayer_contract.GetBplayer_contractFromIdPlayer(id);

    /// <summary>Whether <see cref="Data"/> is known already; looks nowhere.</summary>
    public bool HasData => _data is not null;

    /// <summary>Whether <see cref="State"/> is known already; looks nowhere.</summary>
    public bool HasState => _state is not null;

    public void SetData(CBplayer_data? row) => _data = row;

    public void SetDataNBA(CBplayer_data_nba? row) => _data_nba = row;

    public void SetDataNCAA(CBplayer_data_ncaa? row) => _data_ncaa = row;

    public void SetState(CBplayer_state? row) => _state = row;

    public void SetContract(CBplayer_contract? row) => _contract = row;
}
