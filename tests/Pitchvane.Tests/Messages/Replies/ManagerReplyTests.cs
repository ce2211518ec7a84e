using static Pitchvane.Game.StaffType;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages.Replies;

public sealed class ManagerReplyTests : ReplyWorld
{
    [Theory]
    [InlineData(0, 0, ManagerNotHappyNoBonus, 0)]
    [InlineData(1, 0.05f, ManagerThanksSupport, -1)]
    [InlineData(2, 0.1f, ManagerThanksSupport, -1)]
    public void A_bonus_is_promised(int answer, float bonus, Kind reply, int delay)
    {
        Answer(Talk(ManagerRequestsBonus, At(Manager)), answer);
        Assert.Equal(bonus, User.hittingTargetBonus);
        Assert.Equal([(reply, delay)], TickerTapeList.Messages.Select(x => (x.panelType, x.delay)));
    }

    /// <summary>Measured by the last six matches: 3 points a game after six wins, none after six defeats.</summary>
    [Theory]
    [InlineData(3, 6, true, SixGameTargetGood, 1, 2.5f)]
    [InlineData(1, 6, false, SixGameTargetHard, 3, 1.5f)]
    [InlineData(3, 0, true, SixGameTargetGood, 1, 2.5f)]
    public void A_target_is_set_for_six_matches(int answer, int games, bool won, Kind reply, int difficulty, float target)
    {
        for (var day = 0; day < games; day++)
        {
            var fixture = new Fixture
            {
                _compID = Ours._currentLeague!._compID,
                _matchDate = DateManager.gameDate.AddDays(day - 20),
                _played = true,
            };
            fixture.SetClubs(won ? Ours : Theirs, won ? Theirs : Ours);
            fixture._homeScore = 1;
            FixtureManager.AddFixture(fixture, duringSeason: false);
        }
        Answer(Talk(SixGameTargetSet, At(Manager)), answer);
        Assert.Equal([reply], Said);
        Assert.Equal((difficulty, 6, target, 99),
            (Story.SetTargetDifficulty, Story.MatchesRemainingForSetTarget, Story.PtsPerGameSetTarget, User._directorsPoints));
    }

    /// <summary>For six matches; what the user has no wish for stays as it is.</summary>
    [Fact]
    public void Tactics_are_forced_on_the_manager()
    {
        var manager = At(Manager);
        (manager._preferredFormation, manager._mentality) = (FormationID.Preset_442, Mentality.Attacking);
        manager._tactic = DefensiveTactic.DropOff;
        var wish = new TacticsWish(FormationID.Preset_433, Mentality.Cautious, null, null, null, null);
        Answer(Talk(ManagerTacticsChangeAccept, manager, wish));
        Assert.Equal((FormationID.Preset_433, Mentality.Cautious, DefensiveTactic.DropOff),
            (manager._preferredFormation, manager._mentality, manager._tactic));
        Assert.Equal((FormationID.Preset_442, 6, 98),
            (Story.ManagerPreferredFormationBeforeForceChange, Story.MatchesRemainingForManagersForcedChange, User._directorsPoints));
    }

    [Fact]
    public void While_he_keeps_his_word_another_wish_costs_nothing()
    {
        var manager = At(Manager);
        (manager._personality, manager._mentality) = (4, Mentality.Attacking);
        Answer(Talk(ManagerTacticsChangeAccept, manager, new TacticsWish(null, Mentality.Cautious, null, null, null, null)));
        new TacticsProposal(manager) { Mentality = Mentality.Balanced }.Submit();
        Assert.Equal([ManagerForceTacticsAgree], Said);
        Assert.Equal((Mentality.Balanced, 98), (manager._mentality, User._directorsPoints));
        Assert.Equal(Mentality.Attacking, (Mentality)Story.ManagerMentalityBeforeForceChange);
    }

    /// <summary>Behind its target a team with good wages has no excuse.</summary>
    [Theory]
    [InlineData(0, 20, 1, TalkToManagerPraisePerformanceBelow)]
    [InlineData(0, 1, 1, TalkToManagerPraisePerformanceAbove)]
    [InlineData(1, 1, 1, TalkToManagerPraiseDemandImprovementsAbove)]
    [InlineData(1, 20, 2, TalkToManagerPraiseDemandImprovementsBelowWageHigher)]
    [InlineData(1, 20, 1, TalkToManagerPraiseDemandImprovementsBelowWageLower)]
    public void His_work_is_judged_once_a_season(int answer, int rank, int expected, Kind reply)
    {
        (Ours._leagueRank, Ours._expectedRank) = ((sbyte)rank, (sbyte)expected);
        Theirs._financeController._wageBudget = 90_000_000;
        var manager = At(Manager);
        Answer(Talk(TalkToManagerPerformance, manager), answer);
        Assert.Equal([reply], Said);
        var morale = manager.morale;
        Assert.NotEqual(60, morale);
        Answer(Talk(TalkToManagerPerformance, manager), answer);
        Assert.Equal(morale, manager.morale);
    }

    [Theory]
    [InlineData(ManagerRequestFitnessCamp)]
    [InlineData(ManagerRequestMoraleCamp, ManagerThanksSupport)]
    [InlineData(ManagerMoraleLow)]
    [InlineData(ManagerRequestsLuxuryStay, ManagerThanksSupport)]
    public void Camps_and_breaks_are_paid_first(Kind asked, params Kind[] replies)
    {
        User._coins = 1;
        var refusal = Answer(Talk(asked, At(Manager)));
        Assert.Equal((Texts.Get("UI_NotEnoughCoins"), 0), (refusal.Reason, Said.Length));
        User._coins = 1_000_000;
        Assert.False(Answer(Talk(asked, At(Manager))).IsRefused);
        Assert.Equal(replies, Said);
        Assert.True(User._coins < 1_000_000);
    }
}
