namespace Benchside.Database;

[Table("social_follower", Dynamic, 41, Deletes = One)]
public partial class CSocial_follower : DaoRow
{
    public partial long id_follower { get; set; }

    public partial short n_follower_type { get; set; }
}
