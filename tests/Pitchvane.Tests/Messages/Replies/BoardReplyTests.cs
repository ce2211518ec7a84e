using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages.Replies;

public sealed class BoardReplyTests : ReplyWorld
{
    /// <summary>A poor club has nothing to give; a patient board lowers its target, unless there is nothing below it.</summary>
    [Theory]
    [InlineData(0, 4, 3, 1, BoardTargetNotHappyBudget1)]
    [InlineData(0, 2, 3, 1, BoardTargetNotHappyBudget2)]
    [InlineData(0, 2, 4, 1, BoardTargetNotHappyBudget4)]
    [InlineData(1, 2, 2, 1, BoardTargetNotHappyTargets2)]
    [InlineData(1, 2, 3, 1, BoardTargetNotHappyTargets1)]
    [InlineData(1, 2, 2, 90, BoardTargetNotHappyTargets1)]
    [InlineData(1, 2, 2, 14, BoardTargetNotHappyTargets1)]
    public void The_board_hears_a_complaint(int answer, int health, int style, int expected, Kind reply)
    {
        (Ours._financeController._financialHealth, Ours._boardStyle, Ours._expectedRank) = ((sbyte)health, (sbyte)style, (sbyte)expected);
        Answer(Talk(BoardBudgetsSet, Ours), null);
        Answer(Next(), answer);
        Assert.Equal([reply], Said);
    }

    /// <summary>Whoever threatens to resign can think again, and again, until he agrees or goes.</summary>
    [Fact]
    public void Threatening_to_resign_leads_back_to_the_start()
    {
        Answer(Talk(BoardTargetNotHappyTargets1, Ours), null);
        var threat = Next();
        Assert.Equal(BoardTargetsResign, threat.panelType);
        Answer(threat, null);
        Answer(Next());
        Assert.Equal([BoardTargetsAgreed], Said);
        Assert.Equal(Destination.Home, Answer(threat).Way?.To);
        Assert.Null(GameController.Instance!._myClub);
    }

    /// <summary>The answers move up when the board is in doubt about only one of the two.</summary>
    [Theory]
    [InlineData(20, 20, 1, MTB_BackManager, 99)]
    [InlineData(20, 20, 2, BoardBackMe, 98)]
    [InlineData(60, 20, 1, BoardBackMe, 98)]
    [InlineData(60, 20, 2, null, 100)]
    [InlineData(60, 60, 1, null, 100)]
    public void The_board_is_asked_to_stand_by_somebody(int trustInManager, int trustInUser, int answer, Kind? reply, int points)
    {
        (User.userMoraleData.boardConfidenceInManager, User.userMoraleData.boardConfidenceInYou) = (trustInManager, trustInUser);
        Answer(Talk(TalkToBoardIntro, Ours), answer);
        Assert.Equal((reply, points), (Said.Length == 0 ? null : Said[0], User._directorsPoints));
    }

    /// <summary>Once in the first months, for somebody whom the board trusts.</summary>
    [Theory, InlineData(70, Mail.MailType.WageCapRequestYes, 0.05f), InlineData(50, Mail.MailType.WageCapRequestNo, 0)]
    public void The_board_lets_wages_rise(int trust, Mail.MailType letter, float rise)
    {
        User.userMoraleData.boardConfidenceInYou = trust;
        var before = Ours._financeController.GetWageCapMultiplier();
        Answer(Talk(TalkToBoardAvailableFundsQ1, Ours), 2);
        Assert.Equal([TalkToBoardIncreaseFundsReply], Said);
        Assert.True(MailManager.DoesMailExist(letter));
        Assert.Equal(rise, Ours._financeController.GetWageCapMultiplier() - before, 3);
    }

    [Theory, InlineData(PVXUser.UserRole.Manager, 4), InlineData(PVXUser.UserRole.Coach, 3)]
    public void Nobody_is_given_money_for_seats_that_he_can_not_order(PVXUser.UserRole role, int answers)
    {
        User.userRole = role;
        Assert.Equal(answers, Game.Replies.To(Talk(TalkToBoardAvailableFundsQ1, Ours)).Count);
    }

    [Theory]
    [InlineData(EndSeasonContractNewDeal2Year, 2, true, 1_300)]
    [InlineData(EndSeasonContractNewDeal2Year, 2, false, 1_150)]
    [InlineData(EndSeasonExpireNewDeal2Year, 2, true, 1_250)]
    [InlineData(EndSeasonExpireNewDeal1Year, 1, true, 1_000)]
    [InlineData(EndOfSeasonBoardBenefit1YearDeal, 1, true, 750)]
    public void The_user_stays(Kind offer, int years, bool hasAgent, int wage)
    {
        (User.currentAgent, User.monthlyWage, User.winBonus, User.hitTargetBonus) = (hasAgent ? 1 : -1, 1_000, 100, 1_000);
        var left = User.GetRemainingContractYears();
        Answer(Talk(offer, Ours));
        Assert.Equal((left + years, wage), (User.GetRemainingContractYears(), User.GetMonthlyWage()));
    }

    [Theory]
    [InlineData(1, "EndSeasonContractNewDeal", ContractOfferDeclineUnderContract)]
    [InlineData(0, "EndSeasonExpireNewDeal1Year", ContractOfferDeclineNoContract)]
    public void Whoever_declines_another_year_goes_when_his_contract_is_up_and_knows_it(int yearsLeft, string words, Kind answer)
    {
        (User.currentAgent, User.contractExpiry) = (-1, DateManager.gameDate.Year + yearsLeft);
        var offer = Talk(EndSeasonContractNewDeal, Ours);
        Assert.Equal(Texts.Get(words), offer.GetMessage());
        Answer(offer, null);
        Assert.Equal([answer], Said);
    }

    [Fact]
    public void A_higher_badge_is_needed_first()
    {
        var offer = Talk(BoardOfferChooseAnyClub, Ours, new ContractReview(30, TierChange: 0, Badge: User.GetCoachingLevel() + 1));
        Assert.Equal(Texts.Get("UI_NeedsHigherBadge"), Answer(offer).Reason);
        Answer(offer, null);
        Assert.Equal([EndSeasonExpireNewDeal1Year], Said);
    }

    /// <summary>Whoever has a job hears by mail; everybody else goes to the job market, if there is one.</summary>
    [Theory]
    [InlineData(true, Destination.Nowhere, null)]
    [InlineData(false, Destination.Jobs, Destination.Jobs)]
    public void The_agent_looks_for_jobs(bool hasClub, Destination needed, Destination? room)
    {
        User.currentAgent = 1;
        if (!hasClub) StaffWorld.Start();
        Answer(Talk(AgentJobSearchIntro, 1), 1);
        Assert.False(JobWishes.Of(Next(keep: true)).AreBetter);
        Assert.Equal(needed, new Conversation(Next(keep: true), null, "").Answers.First().LeadsTo);
        var way = Answer(Next()).Way;
        Assert.Equal(room, way?.To);
        if (!hasClub) Assert.Equal(new JobWishes(AreBetter: false, AreAtHome: true), JobWishes.Of(way!.Value.Mail!));
        Assert.Equal(hasClub ? [AgentConfirm] : [], Said);
    }

    [Theory]
    [InlineData(false, 12)]
    [InlineData(true, 18)]
    public void A_loan_is_paid_back_by_months(bool isLong, int months)
    {
        User.userRole = PVXUser.UserRole.Chairman;
        User._coins = 100;
        Assert.True(Answer(Talk(BankLoanApplied, 11, new LoanWish(isLong))).IsRefused);
        Assert.Equal(0, User._bankLoanOutstanding);
        User._coins = 20_000;
        Answer(Talk(BankLoanApplied, 11, new LoanWish(isLong)));
        Assert.True(User._bankLoanOutstanding > 0 && User._coins < 20_000);
        Assert.Equal(User._bankLoanOutstanding / months, User._bankLoanMonthlyPayment);
    }

    /// <summary>The price is paid after he has left, so that it is his own.</summary>
    [Fact]
    public void A_chairman_sells_his_club()
    {
        User.userRole = PVXUser.UserRole.Chairman;
        Assert.Equal(Destination.Home, Answer(Talk(SellClub, Ours, new Amount(5_000))).Way?.To);
        Assert.Equal((1_005_000, false, null), (User._coins, User.firedFromJob, GameController.Instance!._myClub));
    }

    private static TickerTapeEntry Next(bool keep = false)
    {
        var next = TickerTapeList.Messages[0];
        if (!keep) TickerTapeList.RemoveEntry(next);
        return next;
    }
}
