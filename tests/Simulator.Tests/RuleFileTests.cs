/*
 * Puts mistakes into the small rule files of TestMatch and checks that SimulatorRules reports them
 * in Faults. The files are never changed on disk: each test passes a reader that returns altered
 * text for a name. Faults are collected while loading, and only building a CPlayMatch with such
 * rules throws.
 */
namespace Benchside.Simulator.Tests;

public sealed class RuleFileTests : IDisposable
{
    private readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Each row swaps Text for Slip in one file, and Named is what the fault must mention. That
    /// isn't always the misspelt word: for a missing zone it is the name that was expected, and a
    /// wrong comment type is named with its _N1 ending.
    /// </summary>
    private static readonly (string File, string Text, string Slip, string Named)[] Slips =
    [
        (SimulatorFiles.Switches, "return_value=\"0.35\"", "return_value=\"0.36\"", "'0.36'"),
        (SimulatorFiles.Switches, "<switch name=\"~jugar_para_el_mejor\">", "<switch name=\"~jugar_para_el_peor\">", "'~jugar_para_el_peor'"),
        (SimulatorFiles.Switches, "<case do_action_set=\"passer_3\"/>", "", "needs 5 cases and has 4"),
        (SimulatorFiles.Switches, "do_action_set=\"theft\"", "do_action_set=\"thefd\"", "'thefd'"),
        (SimulatorFiles.Switches, "do_action_set=\"two_blocked\"", "do_actions_set=\"two_blocked\"", "'do_actions_set'"),
        (SimulatorFiles.Switches, " is_rebound=\"1\"", "", "'~rebote_de_fuera'"),
        (SimulatorFiles.ActionSets, "<actions_set name=\"throw_out\"", "<action_set name=\"throw_out\"", "'action_set'"),
        (SimulatorFiles.ActionSets, "comment_type=\"theft\"", "comment_type=\"steal\"", "'steal'"),
        (SimulatorFiles.ActionSets, "winner_of_first_jump=\"visiting\"", "winner_of_first_jump=\"away\"", "'away'"),
        (SimulatorFiles.ActionSets, "add_free_throws=\"2\"", "add_free_throws=\"two\"", "'add_free_throws'"),
        (SimulatorFiles.Comments, "min_time=\"5\" max_time=\"12\"", "min_time=\"12\" max_time=\"5\"", "'max_time'"),
        (SimulatorFiles.Comments, "type=\"#THEFT\"", "type=\"#THIEF\"", "'#THIEF_N1'"),
        (SimulatorFiles.Config, "\"timeout_asked\"", "\"timeout_ask\"", "'timeout_ask'"),
        (SimulatorFiles.Config, "\"~saque_inicial\"", "\"~saque\"", "'~saque'"),
        (SimulatorFiles.Zones, "\"nba_triple\"", "\"nba_trible\"", "'nba_triple'"),
    ];

    [Fact]
    public void All_slips_are_named_at_once_and_no_match_starts()
    {
        // Slips of one file are applied one after another to the same text. The check before each
        // swap makes a row fail when its Text is no longer in the file, as Replace would then
        // quietly change nothing.
        string Slipped(string name) => Slips.Where(slip => slip.File == name).Aggregate(TestMatch.File(name), (text, slip) =>
        {
            Assert.Contains(slip.Text, text);
            return text.Replace(slip.Text, slip.Slip);
        });
        var rules = new SimulatorRules(Slipped, TestMatch.Text);
        Assert.All(Slips, slip => Assert.Contains(rules.Faults, fault => fault.StartsWith(slip.File) && fault.Contains(slip.Named)));
        Assert.Throws<SimulatorException>(() => new CPlayMatch(rules));

        // Using faulty rules doesn't throw here. It writes a single line, which has to reach as
        // far as the last fault.
        SIMULATOR.UseRules(rules);
        Assert.Contains(rules.Faults[^1], Assert.Single(game.Lines));
    }

    /// <summary>
    /// These slips are well formed and use names that exist, so they show only when the decisions
    /// are followed. In the first row two switches lead into each other. Exactly one fault is
    /// expected, without others in its wake.
    /// </summary>
    [Theory]
    [InlineData("<case do_action_set=\"zone\"/>", "<case enter_switch=\"~mirar_si_cambiar_jugar_para\"/>", "<case do_action_set=\"play_for_1\"/>",
        "<case enter_switch=\"~cambiar_tacticas_equipo_no_de_usuario\"/>", "round in a circle")]
    [InlineData("<case do_action_set=\"zone\"/>", "<case do_action_set=\"theft\"/>", "", "", "can't play the comment 'theft'")]
    public void Decisions_that_could_not_be_taken_are_slips(string text1, string slip1, string text2, string slip2, string named)
    {
        string Slipped(string name) => name != SimulatorFiles.Switches ? TestMatch.File(name)
            : text2.Length == 0 ? TestMatch.File(name).Replace(text1, slip1)
            : TestMatch.File(name).Replace(text1, slip1).Replace(text2, slip2);
        Assert.Contains(named, Assert.Single(new SimulatorRules(Slipped, TestMatch.Text).Faults));
    }

    [Theory, InlineData(""), InlineData("<switches><switch name=\"~ataque_normal\">")]
    public void A_file_that_can_not_be_read_is_a_slip(string text) => Assert.Contains(
        new SimulatorRules(name => name == SimulatorFiles.Switches ? text : TestMatch.File(name), TestMatch.Text).Faults,
        fault => fault.StartsWith(SimulatorFiles.Switches + ": "));

    /// <summary>
    /// Names are counted by their first character. Adding or removing one in llamadas means
    /// changing the number here.
    /// </summary>
    [Theory, InlineData('-', 5), InlineData('#', 158), InlineData('$', 55), InlineData('~', 348)]
    public void Rule_files_have_their_whole_vocabulary(char kind, int count) =>
        Assert.Equal(count, TProbability.llamadas.Keys.Count(key => key[0] == kind));
}
