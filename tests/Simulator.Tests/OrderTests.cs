/*
 * Gives one order to the home side's small forward in each of twenty seeded matches and checks the
 * very next attack. The engine is first played to a point where the order can apply, then takes a
 * single step, and the name of the resulting comment shows what was played.
 */
using static Benchside.Simulator.CEnums;

namespace Benchside.Simulator.Tests;

public sealed class OrderTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>Whatever the attack comes to, it is the ordered player's, of the ordered kind, and then the order is forgotten.</summary>
    [Theory]
    [InlineData(ETypeTacticChange.POINTS_2, "jumper", "")]
    [InlineData(ETypeTacticChange.POINTS_3, "three", "")]
    [InlineData(ETypeTacticChange.PENETRATION, "layup dunk jumper", "")]
    [InlineData(ETypeTacticChange.POINTS_2_FAST, "quick_jumper", "")]
    [InlineData(ETypeTacticChange.POINTS_3_FAST, "quick_three", "")]
    [InlineData(ETypeTacticChange.PENETRATION_FAST, "quick_layup quick_dunk", "")]
    [InlineData(ETypeTacticChange.POINTS_2_PICK_AND_ROLL, "jumper", "_pickandroll")]
    [InlineData(ETypeTacticChange.POINTS_2_POST_UP_LOW, "jumper", "_postuplow")]
    [InlineData(ETypeTacticChange.POINTS_3_ISOLATION, "three", "_isolation")]
    [InlineData(ETypeTacticChange.PENETRATION_POST_UP_HIGH, "layup dunk jumper", "_postuphigh")]
    [InlineData(ETypeTacticChange.DEFENSIVE_FAULT, "early_foul", "")]
    public void An_order_is_carried_out(ETypeTacticChange order, string kinds, string play)
    {
        int shots = 0;
        for (int id = 1; id <= 20; id++)
        {
            var engine = new CPlayMatch(Shipped.Rules);
            engine.LoadMatch(TestMatch.Input(id: id), new((ulong)id));
            engine.SeTeamBelongsToUser(engine.Home.lID);
            engine.StartQuarter(true);
            // A foul can only be ordered against the rival's attack, the other orders need home to
            // have the ball. Attacks that begin with free throws or a rebound are passed over too.
            var attacker = order == ETypeTacticChange.DEFENSIVE_FAULT ? engine.Away : engine.Home;
            // Past the opening jump, to an attack that the order can begin.
            for (int steps = 0; steps < 2 || engine.m_attackerTeam != attacker
                || engine.m_attackValues is { remainingFreeThrows: > 0 } or { startSwitchOfNextAttack.isRebound: true }; steps++)
                Assert.True(engine.stepPlay(true));
            // Substitutions may have been made by now, so the player is looked up at this moment
            // and not assumed to be number 3.
            var player = engine.Home.nEquipoPartido.nQuinteto.GetAlero()!;
            engine.IndividualOrderResolution(order, player, 0, false);
            engine.stepPlay(true);

            string attack = engine.m_attackValues.commentName!;
            Assert.Equal(enPosicion.enPosFallo, engine.IndividualAction(engine.Home).First);
            Assert.Equal(enPosicion.enPosAlero,
                order == ETypeTacticChange.DEFENSIVE_FAULT ? engine.m_attackValues.defenderSlot1 : engine.m_attackValues.attackerSlot1);
            // An attempt that was fouled carries another kind of name, so it isn't compared or
            // counted. The range at the end keeps this from hiding a failure: at least 10 of the
            // 20 attacks must have been compared.
            if (order != ETypeTacticChange.DEFENSIVE_FAULT && attack.Contains("_foul_"))
                continue;
            shots++;
            Assert.Contains(kinds.Split(' '), kind => attack.Contains(kind) && attack.EndsWith(play));
        }
        Assert.InRange(shots, 10, 20);
    }
}
