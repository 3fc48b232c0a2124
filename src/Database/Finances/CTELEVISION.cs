/*
 * Describes a television channel, to which offers refer by its id.
 */
namespace Benchside.Database;

[Table("TELEVISION", Static, 4)]
public partial class CTELEVISION : DaoRow
{
    public partial string? name { get; set; }

    public partial string? photo { get; set; }
}
