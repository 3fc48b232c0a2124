namespace Benchside.Content;

/// <summary>The game's constants. The column "rule" is for people: it says what a changed value must keep.</summary>
public sealed class MakeBalance : IContentStep
{
    public void Run(World world)
    {
        foreach (var line in world.Read("balance.csv"))
            World.Add(world.Data.BALANCE, new CBALANCE { n_balance_key = line.Name<N_BALANCE_KEY>("key").ToString(), value = line.Float("value") });
    }
}
