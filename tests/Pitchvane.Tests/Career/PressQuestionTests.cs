using Pitchvane.Tests.Match;
using static Pitchvane.Game.MatchDayPrePressConference;
using static Pitchvane.Game.MatchDayPrePressConference.PreConferenceType;

namespace Pitchvane.Tests.Career;

/// <summary>What the press asks before a match, and what the answers do.</summary>
public sealed class PressQuestionTests : IDisposable
{
    private readonly MatchWorld world = new(userPlays: true, PVXUser.UserRole.Director);
    private readonly UserMessageData story = DataManager.UserMsgData()!;
    private readonly UserMoraleData trust = DataManager.UserMoraleData()!;
    private readonly Fixture fixture;

    public PressQuestionTests()
    {
        trust.ResetConfidenceForNewJob();
        DataManager.CurrentUser!._currentClubRecords = new() { _startDate = "6/10/2023" };
        fixture = new Fixture { _compID = "X", _fixtureType = FixtureType.League, _matchDate = DateManager.gameDate };
        fixture.SetClubs(world.Home, world.Away);
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void What_has_come_up_is_asked_once_and_waits_while_there_is_a_bigger_match()
    {
        SetPendingPreMatchQuestion(SoldFirstStringPlayer, 3);
        fixture._fixtureType = FixtureType.Playoffs;
        Assert.True(ChooseQuestion(fixture, world.Home) is BigGame or BigGame1);
        fixture._fixtureType = FixtureType.League;
        Assert.Equal(SoldFirstStringPlayer, ChooseQuestion(fixture, world.Home));
        Assert.Contains(DataManager.GetPlayer(3)!._playerName, GetQuestionText(SoldFirstStringPlayer, world.Home));
        Assert.Equal(None, ChooseQuestion(fixture, world.Home));
    }

    /// <summary>Before a friendly nobody asks anything, so there it keeps.</summary>
    [Theory, InlineData(true, None), InlineData(false, PressConfQ7)]
    public void Whoever_skips_a_match_is_not_asked_weeks_later_what_he_would_have_been_asked_there(bool counts, PreConferenceType kept)
    {
        SetPendingPreMatchQuestion(PressConfQ7, -1);
        SkippedMatch.Play(world.NewFixture(isCup: counts), world.Home);
        Assert.Equal(kept, (PreConferenceType)story.PendingPreMatchQuestion);
    }

    /// <summary>What came up last week may be settled by now.</summary>
    [Theory]
    [InlineData(Points3, 0, FixtureType.League, true, Points3), InlineData(Points3, 1, FixtureType.League, true, None)]
    [InlineData(Points3, 0, FixtureType.League, false, None)]
    [InlineData(ManagerMorale, 0, FixtureType.League, true, ManagerMorale), InlineData(ManagerMorale, 0, FixtureType.Friendly, true, None)]
    public void Nobody_asks_about_long_faces_after_a_win_or_a_friendly(
        PreConferenceType pending, byte goals, FixtureType type, bool goesOn, PreConferenceType question)
    {
        var last = new Fixture
        {
            _gameID = 1,
            _compID = "X",
            _fixtureType = type,
            _matchDate = DateManager.gameDate.AddDays(-7),
            _played = true,
            _homeScore = goals,
        };
        var next = new Fixture { _gameID = 2, _compID = "X", _matchDate = DateManager.gameDate.AddDays(goesOn ? 7 : -14) };
        foreach (var match in new[] { last, next })
        {
            match.SetClubs(world.Home, world.Away);
            FixtureManager.AddFixture(match, duringSeason: false);
        }
        SetPendingPreMatchQuestion(pending, -1);
        Assert.Equal(question, ChooseQuestion(fixture, world.Home));
    }

    [Theory]
    [InlineData(9, 1, NoMajorAdditions)]
    [InlineData(9, 0, None)]
    [InlineData(12, 1, ThoughtsOnManager)]
    [InlineData(12, 3, General6)]
    [InlineData(3, 1, General1)]
    [InlineData(4, 1, None)]
    public void The_time_of_the_year_has_its_questions(int month, int matchesBefore, PreConferenceType question)
    {
        DateManager.SetDate(new DateTime(month < 6 ? 2025 : 2024, month, 28));
        for (var i = 0; i <= matchesBefore; i++)
        {
            var match = new Fixture { _gameID = i + 1, _compID = "X", _matchDate = DateManager.gameDate.AddDays(-7 * i) };
            match.SetClubs(world.Home, world.Away);
            FixtureManager.AddFixture(match, duringSeason: false);
        }
        Assert.Equal(question, ChooseQuestion(fixture, world.Home));
    }

    [Theory, InlineData(0, None), InlineData(1, BehindExpectations)]
    public void Only_a_club_below_what_its_board_asked_for_is_behind(int placesBelow, PreConferenceType question)
    {
        DateManager.SetDate(new DateTime(2025, 2, 28));
        for (var i = 0; i <= 3; i++)
        {
            var match = new Fixture { _gameID = i + 1, _compID = "X", _matchDate = DateManager.gameDate.AddDays(-7 * i) };
            match.SetClubs(world.Home, world.Away);
            FixtureManager.AddFixture(match, duringSeason: false);
        }
        world.Home._expectedRank = 2;
        Assert.True(world.Home.GetExpectedFinishLowerBound() > world.Home._expectedRank);
        world.Home._leagueRank = (sbyte)(world.Home.GetExpectedFinishLowerBound() + placesBelow);
        Assert.Equal(question, ChooseQuestion(fixture, world.Home));
    }

    /// <summary>Nobody asks what a man is like who has just come, or whether he has lost the fans when there is none.</summary>
    [Theory, InlineData(5, "6/10/2023", false), InlineData(100, "6/10/2023", true), InlineData(100, "12/1/2024", false)]
    public void The_press_knows_how_long_a_manager_has_been_there(int days, string userSince, bool isKnown)
    {
        DataManager.CurrentUser!._currentClubRecords!._startDate = userSince;
        DateManager.SetDate(new DateTime(2024, 12, 7));
        var manager = world.Home.GetStaffMember(StaffType.Manager)!;
        manager.SetContract(DateManager.gameDate.AddDays(-days), new DateTime(2026, 6, 30));
        for (var i = 0; i < 2; i++)
        {
            var match = new Fixture { _gameID = i + 1, _compID = "X", _matchDate = DateManager.gameDate.AddDays(-6 * i) };
            match.SetClubs(world.Home, world.Away);
            FixtureManager.AddFixture(match, duringSeason: false);
        }
        Assert.Equal(isKnown ? ThoughtsOnManager : None, ChooseQuestion(fixture, world.Home));
        manager._staffID = Staff.CaretakerID;
        SetPendingPreMatchQuestion(FansConfInManager1, -1);
        Assert.Equal(None, ChooseQuestion(fixture, world.Home));
    }

    [Theory, InlineData(3, OpponentAbove), InlineData(14, OpponentBelow)]
    public void Now_and_then_the_press_asks_about_the_match_itself(int place, PreConferenceType question)
    {
        (world.Home._leagueInfo.played, world.Home._leagueRank, world.Away._leagueRank) = (20, 8, (sbyte)place);
        var asked = Enumerable.Range(0, 500).Select(_ => ChooseQuestion(fixture, world.Home)).Where(x => x != None).ToList();
        Assert.All(asked, x => Assert.Equal(question, x));
        Assert.InRange(asked.Count, 60, 140);
    }

    /// <summary>One trouble makes a question in one match of ten, and not again within four weeks.</summary>
    [Fact]
    public void A_trouble_is_asked_about_now_and_then()
    {
        trust.fansConfidenceInYou = 20;
        var asked = 0;
        for (var i = 0; i < 1000; i++)
        {
            story.PreMatchFansConfInYouAsked = 0;
            if (ChooseQuestion(fixture, world.Home) == FansConfInYou) asked++;
        }
        Assert.InRange(asked, 60, 140);
        story.PreMatchFansConfInYouAsked = DateManager.GetWeek() - 3;
        Assert.All(Enumerable.Range(0, 200), _ => Assert.Equal(None, ChooseQuestion(fixture, world.Home)));
    }

    [Theory]
    [InlineData(PressConfOwnerQ1, Tone.Positive, 0, 5)]
    [InlineData(PressConfOwnerQ1, Tone.Negative, 0, -10)]
    [InlineData(NoMajorAdditions, Tone.Negative, -5, -5)]
    [InlineData(PressConfQ7, Tone.Neutral, -1, 0)]
    [InlineData(General1, Tone.Positive, 0, 0)]
    public void An_answer_moves_those_who_hear_it(PreConferenceType question, Tone tone, float board, float fans)
    {
        var before = (trust.boardConfidenceInYou, trust.fansConfidenceInYou);
        Apply(question, tone, world.Home);
        Assert.Equal((board, fans),
            (trust.boardConfidenceInYou - before.boardConfidenceInYou, trust.fansConfidenceInYou - before.fansConfidenceInYou));
    }

    [Fact]
    public void Whatever_the_press_asks_the_answers_differ_in_what_they_do()
    {
        SetPendingPreMatchQuestion(None, world.Home._squadController._allPlayers[0]._pID);
        foreach (var question in Enum.GetValues<PreConferenceType>().Except([None, PressConfYouAppointMan]))
            Assert.NotEqual(Foresee(question, Tone.Positive), Foresee(question, Tone.Negative));
    }

    [Theory, InlineData(PVXUser.UserRole.Director, 2), InlineData(PVXUser.UserRole.Coach, 1)]
    public void Nobody_hurts_himself_with_what_he_says(PVXUser.UserRole role, int listeners)
    {
        DataManager.CurrentUser!.userRole = role;
        Assert.Equal(listeners, Foresee(PreConferenceType.General3, Tone.Negative).Count());
    }

    [Fact]
    public void Every_question_has_its_words_and_two_answers()
    {
        foreach (var question in Enum.GetValues<PreConferenceType>().Where(x => x != None))
            Assert.All(new[] { GetWording(question).Question, GetWording(question).Positive, GetWording(question).Negative },
                x => Assert.True(Texts.Has(x.Key!), $"{question}: {x.Key}"));
    }
}
