/*
 * Compares the id of the team given to Setup with the one Init has read, and colours the object's
 * Panel by the result; disabling puts the plain colour back. Init has to run before Setup.
 */
namespace Benchside.Screens;

/// <summary>Marks the row on the same object while it shows the player's own club.</summary>
public sealed class UIPart_SelectRow_MyTeam : VarnoBehaviour
{
    [GetDependency] private readonly Configuration_General configuration = null!;

    private long myTeam;

    public override System.Collections.IEnumerator Init()
    {
        yield return base.Init();
        // Read once; without a club it is 0.
        myTeam = DAO_TEAM.GetMyTeam()?.id ?? 0;
    }

    protected override void OnDisabled() => Mark(false);

    public void Setup(CTEAM? team) => Mark(IsMyTeam(team));

    public bool IsMyTeam(CTEAM? team) => team is not null && team.id == myTeam;

    private void Mark(bool isMine)
    {
        if (Object.Get<Panel>() is { } row)
            row.Fill = isMine ? configuration.Colors.ColorPijama_RowSelected : configuration.Colors.ColorPijama_RowA;
    }
}
