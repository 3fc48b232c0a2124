namespace Benchside.Logic.Tests;

public sealed class PressConferenceTests : IDisposable
{
    private readonly TinyGame game = new();

    private static Manager_PressConference Press => TinyGame.Get<Manager_PressConference>();

    public void Dispose() => game.Dispose();

    private List<long> Ask(N_PRESS_CONFERENCE_TYPE type = N_PRESS_CONFERENCE_TYPE.Conflict) =>
        [.. Press.GetPressConferenceQuestionsOfType(type, 3).Select(question => question.id)];

    private void Questions(int count, N_PRESS_CONFERENCE_TYPE type = N_PRESS_CONFERENCE_TYPE.Conflict)
    {
        for (int i = 0; i < count; i++)
            game.World.Add(DB.Press_conference_question, new() { n_press_conference_type = (short)type });
    }

    [Theory]
    [InlineData(1, 1, 0)]
    [InlineData(3, 3, 3)]
    [InlineData(5, 3, 1)]
    [InlineData(6, 3, 0)]
    public void Questions_come_back_when_all_others_were_asked(int count, int asked, int again)
    {
        Questions(count);
        var (first, second) = (Ask(), Ask());
        Assert.Equal((asked, asked), (first.Distinct().Count(), second.Distinct().Count()));
        if (count > 1)
            Assert.Equal(again, first.Intersect(second).Count());
    }

    [Fact]
    public void The_last_questions_of_a_round_count_as_asked()
    {
        Questions(5);
        Ask();
        Assert.Single(Ask().Intersect(Ask()));
    }

    [Fact]
    public void A_coach_with_a_career_hears_the_questions_of_both_kinds()
    {
        Questions(1, N_PRESS_CONFERENCE_TYPE.NewSeasonCareer);
        Questions(2, N_PRESS_CONFERENCE_TYPE.NewSeasonManager);
        Assert.Equal([1, 2, 3], Ask(N_PRESS_CONFERENCE_TYPE.NewSeasonCareer).Order());
    }

    /// <summary>Answers: points for board, players and fans; "-" is silence, "left" leaves the room.</summary>
    [Theory]
    [InlineData("3 0 1,2 1 0,-1 1 1", 4, 2, 2)]
    [InlineData("-,-,-", -15, -15, -15)]
    [InlineData("3 0 0,left", -5, 0, -10)]
    [InlineData("", 0, 0, 0)]
    public void What_is_said_changes_how_the_club_stands_with_its_coach(string answers, int board, int players, int fans)
    {
        game.World.MyTeam = game.World.Team();
        Questions(3);
        Ask();
        var question = DAO_Press_conference_question.Fill()[0];
        foreach (string answer in answers.Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            if (answer == "left")
                Press.DeclinePressConference(N_HAPPEN_EVENT.PressConference_left, false);
            else if (answer == "-")
                Press.AddSelectedAnswer(question, null, null);
            else if (answer.Split(' ').Select(short.Parse).ToArray() is [var toBoard, var toPlayers, var toFans])
                Press.AddSelectedAnswer(question, new()
                {
                    relation_board = toBoard,
                    relation_players = toPlayers,
                    relation_fans = toFans,
                    happen_event = N_HAPPEN_EVENT.PressConferenceAnswer_Conflict_1a,
                }, null);
        }
        game.Happenings.Clear();
        Press.GenerateNews();
        Assert.Equal(answers.Length > 0, game.Happenings.Count is 1 or 2);
        Assert.Equal((board, players, fans), Press.GetRelationsVariations());
    }
}
