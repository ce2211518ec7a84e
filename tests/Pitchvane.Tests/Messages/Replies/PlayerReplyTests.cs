using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages.Replies;

public sealed class PlayerReplyTests : ReplyWorld
{
    [Theory]
    [InlineData(PlayerBehaviour1, 10_000)]
    [InlineData(PlayerBehaviour2, 10_000)]
    [InlineData(PlayerBehaviour3, 20_000)]
    [InlineData(PlayerBehaviour4, 20_000)]
    public void A_fine_is_one_weeks_wages_or_two(Kind kind, int fine)
    {
        Answer(Talk(kind, At(StaffType.HeadCoach), new Misconduct(Striker, -5)));
        Assert.Equal(fine, Ours._financeController._lwWageFines);
        Assert.Equal(ManagerThanksSupport, Said[0]);
        Assert.True(Striker._morale < 70);
    }

    /// <summary>Where the board asked for the fine, the user's superior or deputy is the one to be glad.</summary>
    [Theory]
    [InlineData(PVXUser.UserRole.Director, StaffType.Manager)]
    [InlineData(PVXUser.UserRole.Coach, StaffType.AssistantManager1)]
    public void Somebody_thanks_for_the_fine(PVXUser.UserRole role, StaffType post)
    {
        User.userRole = role;
        Answer(Talk(PlayerBehaviour2, Ours, new Misconduct(Striker, -5)));
        Assert.Same(At(post), TickerTapeList.Messages[0].GetMsgStaff());
    }

    [Theory]
    [InlineData(0, 300, 0, 50, 60, PLAResponseBal, 0)]
    [InlineData(0, 300, 2, 50, 60, PLAResponsePos, 2)]
    [InlineData(0, 700, 1, 50, 60, PLAResponseNeg, -4)]
    [InlineData(1, 650, 0, 71, 60, PLAResponsePos, 2)]
    [InlineData(2, 650, 0, 39, 60, PLAResponseNeg, -4)]
    [InlineData(2, 650, 0, 40, 60, PLAResponseBal, 0)]
    [InlineData(3, 650, 0, 50, 81, PLAResponsePos, -2)]
    [InlineData(3, 650, 0, 50, 80, PLAResponseBal, -4)]
    [InlineData(3, 650, 0, 50, 49, PLAResponseNeg, -6)]
    public void Whoever_was_left_out_wants_to_know_why(
        int answer, short form, int result, byte personality, float morale, Kind reply, int change)
    {
        var player = Striker;
        (player._matchRating[0], player._personality, player._morale, player._moraleChange) = (form, personality, morale, 0);
        Answer(Talk(PLNotPicked, player, new ResultWithoutHim(result)), answer);
        Assert.Equal([reply], Said);
        Assert.Equal(Math.Sign(change), MathF.Sign(player._morale - morale));
    }

    [Theory, InlineData(true, Destination.Staff), InlineData(false, Destination.Player)]
    public void Whoever_is_well_again_leads_to_the_other_injured_while_there_are_any(bool isAnotherHurt, Destination room)
    {
        Ours._squadController._allPlayers.ForEach(x => x._injuryIndex = -1);
        if (isAnotherHurt) Ours._squadController._allPlayers.First(x => x != Striker)._injuryIndex = 3;
        PanelManager.ShowTickerTapeMessage(
            At(StaffType.Physiotherapist), PhysioPlayerReturn, "ButtonOkay", "ViewInjuredPlayers", 0, Striker);
        var talk = TickerTapeList.Messages.Single(x => x.panelType == PhysioPlayerReturn);
        Assert.Equal(room, Game.Replies.To(talk)[0].Choose().Way!.Value.To);
    }

    /// <summary>A clinic is paid in coins, a nearly fit man in directors' points, and nobody pays for the healthy.</summary>
    [Theory]
    [InlineData(30, PlayerReturnsRehab)]
    [InlineData(2, PhysioPlayerReturn)]
    [InlineData(0, null)]
    public void The_injured_are_treated(int days, Kind? news)
    {
        var player = Striker;
        player._injuryIndex = (sbyte)(days == 0 ? -1 : 3);
        player._fitness = 59.9f;
        while (player.GetEstimatedDaysLeftUntilRecovery() > days) player._fitness += 0.05f;
        while (days > 2 && player.GetEstimatedDaysLeftUntilRecovery() < days) player._fitness -= 0.05f;
        var outcome = Answer(Talk(SpecialistRehab, Ours, player));
        Assert.Equal(news is null, outcome.IsRefused);
        Assert.Equal(news is { } kind ? [kind] : [], Said);
        Assert.Equal((days > 2, days == 2), (User._coins < 1_000_000, User._directorsPoints < 100));
    }

    /// <summary>The board extends nothing that still has long to run; a veteran gets a year at a time.</summary>
    [Theory]
    [InlineData(25, 0, 20, ExtendPlayerDealAsCoachAgree)]
    [InlineData(25, 1, 20, ExtendPlayerDealAsCoachDisagree)]
    [InlineData(35, 0, 20, ExtendPlayerDealAsCoachDisagree)]
    [InlineData(35, 0, 12, ExtendPlayerDealAsCoachAgree)]
    public void A_coach_asks_the_board_to_keep_a_player(int age, int answer, int months, Kind reply)
    {
        User.userRole = PVXUser.UserRole.Coach;
        var player = Striker;
        player._dob = DateManager.gameDate.AddYears(-age).AddDays(-9);
        player.SetContract(DateManager.gameDate.AddYears(-1), DateManager.gameDate.AddDays(months * 30 + 5));
        Answer(Talk(ExtendPlayerDealAsCoach, Ours, player), answer);
        Assert.Equal([reply], Said);
        Assert.Equal(reply == ExtendPlayerDealAsCoachAgree ? 1 : 0, Mails.Length + (player.GetRemainingContractMonths() > months ? 1 : 0));
    }

    [Theory]
    [InlineData(18, 5_000_000, SquadStatus.Reserves, Mail.MailType.TerminateContractBoardRefusal1)]
    [InlineData(22, 5_000_000, SquadStatus.FirstString, Mail.MailType.TerminateContractBoardRefusal1)]
    [InlineData(22, 0, SquadStatus.Reserves, Mail.MailType.TerminateContractBoardRefusal3)]
    [InlineData(22, 5_000_000, SquadStatus.Reserves, Mail.MailType.TerminateContractAgreed)]
    public void A_player_is_released_if_the_board_allows_it(int squad, int budget, SquadStatus status, Mail.MailType answer)
    {
        var player = Striker;
        Ours._squadController._allPlayers.RemoveRange(squad, 22 - squad);
        (player._squadStatus, Ours._financeController._transferBudget) = (status, budget);
        Parting.With(player).Agree();
        Assert.Contains(answer, Mails);
        Assert.Equal(answer == Mail.MailType.TerminateContractAgreed, player._currentClub is null);
    }
}
