using Pitchvane.Tests.Squads;
using static Pitchvane.Game.StaffType;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Messages.Replies;

public sealed class StaffReplyTests : ReplyWorld
{
    /// <summary>A strong-willed manager does not take a no about his coaches; over a bad one he stakes his own post.</summary>
    [Theory]
    [InlineData(ManagerStaffNotWanted, 4, 70, HeadCoach, ManagerDemandsStaffTermination)]
    [InlineData(ManagerStaffNotWanted, 3, 70, HeadCoach, ManagerStaffTerminationRejected)]
    [InlineData(ManagerStaffNotWanted, 4, 70, Physiotherapist, ManagerStaffTerminationRejected)]
    [InlineData(ManagerDemandsStaffTermination, 4, 65, HeadCoach, ManagerThreatensQuitStaffTermination)]
    [InlineData(ManagerDemandsStaffTermination, 4, 66, HeadCoach, ManagerFuriousWithNoStaffTermination)]
    [InlineData(ManagerThreatensQuitStaffTermination, 4, 65, HeadCoach, ManagerResignsStaffTermination)]
    public void A_manager_wants_somebody_gone(Kind asked, int personality, int rating, StaffType post, Kind reply)
    {
        var (manager, member) = (At(Manager), At(post));
        manager._personality = (sbyte)personality;
        SquadWorld.Rate(member, rating, post);
        Answer(Talk(asked, manager, member), null);
        Assert.Equal([reply], Said);
        Assert.Same(Ours, member._currentClub);
        Answer(Talk(asked, manager, member));
        Assert.NotSame(Ours, member._currentClub);
    }

    [Fact]
    public void Whoever_has_a_coach_dismissed_brings_another()
    {
        var (manager, member) = (At(Manager), At(HeadCoach));
        var free = StaffWorld.AddStaff(HeadCoach, null, Ours.GetManagerAttractivenessRating());
        Answer(Talk(ManagerStaffNotWanted, manager, member));
        Assert.Same(free, Ours.GetStaffMember(HeadCoach));
    }

    [Fact]
    public void A_manager_who_is_refused_a_raise_goes_and_the_user_is_blamed()
    {
        var manager = At(Manager);
        (User.userMoraleData.boardConfidenceInYou, User.userMoraleData.fansConfidenceInYou) = (90, 90);
        Answer(Talk(ManagerWantsImprovedDeal, manager, new Amount(5_000)));
        Assert.Equal(5_000, manager._wage);
        Answer(Talk(ManagerWantsImprovedDeal, manager, new Amount(9_000)), null);
        Assert.NotSame(manager, At(Manager));
        Assert.Contains(Newspaper.NewsPaperHeadline.ManagerResigns, Pages);
        Assert.True(User.userMoraleData is { boardConfidenceInYou: <= 50, fansConfidenceInYou: <= 50 });
    }

    /// <summary>While nobody manages the team there is one answer more, before the last.</summary>
    [Theory]
    [InlineData(true, 0, false, 0)]
    [InlineData(true, 1, true, 1_500)]
    [InlineData(false, 1, true, 1_000)]
    [InlineData(false, 2, true, 1_500)]
    public void An_assistant_resigns(bool hasManager, int answer, bool stays, int wage)
    {
        if (!hasManager) Ours._staffController.Fire(At(Manager), false, false, false);
        var assistant = At(AssistantManager1);
        var begun = Said.Length;
        Answer(Talk(AssistantResigns, assistant), answer);
        Assert.Equal((stays, wage), (assistant._currentClub == Ours, assistant._wage));
        Assert.Equal(!hasManager && answer == 1, Said.Length > begun && Said[0] is AssistantManPromoteOfferYes or AssistantManPromoteNo);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_an_assistant_asks_for_the_managers_post_is_what_he_gets(bool isInterim)
    {
        SquadWorld.Rate(At(Manager), 90, Manager);
        Ours._staffController.Fire(At(Manager), false, false, false);
        var assistant = At(AssistantManager1);
        if (isInterim) Ours._staffController.PromoteAssistantManagerToManager(AssistantManager1);
        Answer(Talk(AssistantManPromoteOfferYes, assistant, new AssistantsAnswer(HasResigned: false, Years: 2, Wage: 8_000)));
        Assert.Equal((assistant, 8_000, DateManager.gameDate.Year + 2), (At(Manager), assistant._wage, assistant.GetContractExpiryYear()));
        Assert.DoesNotContain(Newspaper.NewsPaperHeadline.Managerleaves, Pages);
        Assert.DoesNotContain(PlayerReactionToManagerLeaving, Said);
    }

    [Fact]
    public void Training_is_paid_first_and_rewarded_later()
    {
        var coach = At(HeadCoach);
        User._coins = 10;
        Assert.True(Answer(Talk(StaffWantsTraining, coach)).IsRefused);
        Assert.Equal((10, 0), (User._coins, Said.Length));

        User._coins = 1_000_000;
        (coach.morale, coach._wage) = (90, 1_000);
        Answer(Talk(StaffWantsTraining, coach));
        Assert.Equal([(StaffTrainingConfirm, -1), (StaffTrainingComplete, 60)],
            TickerTapeList.Messages.Select(x => (x.panelType, x.delay)));
        Assert.Equal((1_000_000 - StoreManager.GetStaffTrainingPrice(coach), 100), (User._coins, coach.morale));
        Assert.Null(Conversation.Of(Talk(StaffWantsTraining, coach))); // he asks for no second course meanwhile

        var (rating, end) = (coach.GetRating(), coach.GetContractExpiryYear());
        Answer(Talk(StaffTrainingComplete, coach), 2);
        Assert.True(coach.GetRating() > rating);
        Assert.Equal((1_200, end + 2), (coach._wage, coach.GetContractExpiryYear()));
    }

    /// <summary>The board keeps whoever is better than the manager, and has to be able to pay.</summary>
    [Theory]
    [InlineData(PVXUser.UserRole.Director, 72, 50_000_000, Mail.MailType.TerminateContractBoardRefusal1)]
    [InlineData(PVXUser.UserRole.Director, 71, 50_000_000, Mail.MailType.TerminateContractAgreed)]
    [InlineData(PVXUser.UserRole.Coach, 72, 50_000_000, Mail.MailType.TerminateContractAgreed)]
    [InlineData(PVXUser.UserRole.Director, 60, 0, Mail.MailType.TerminateContractBoardRefusal3)]
    [InlineData(PVXUser.UserRole.Chairman, 72, 0, Mail.MailType.TerminateContractAgreed)]
    public void A_dismissal_needs_the_board(PVXUser.UserRole role, int rating, int budget, Mail.MailType answer)
    {
        (User.userRole, Ours._financeController._transferBudget) = (role, budget);
        var coach = At(HeadCoach);
        SquadWorld.Rate(coach, rating, HeadCoach);
        Parting.With(coach).Agree();
        Assert.Contains(answer, Mails);
        Assert.Equal(answer != Mail.MailType.TerminateContractAgreed, coach._currentClub == Ours);
    }

    /// <summary>One more year is paid for, and then he does not retire after all.</summary>
    [Fact]
    public void Somebody_is_talked_out_of_retiring()
    {
        var player = Striker;
        player.SetRetiring(true);
        (player._wage, player._morale, User._directorsPoints) = (10_000, 100, 0);
        var end = player.GetContractExpiryYear();
        Assert.True(Answer(Talk(PostponeRetiring, player)).IsRefused);
        User._directorsPoints = 20;
        Answer(Talk(PostponeRetiring, player));
        Assert.Equal((12_000, end + 1, false), (player._wage, player.GetContractExpiryYear(), player.GetWontRenewContract()));
        Assert.Contains(player._pID, Story.playersTalkedOutOfRetirement);
    }

    /// <summary>In percent; happy and 35 years old.</summary>
    [Theory, InlineData(false, 60), InlineData(true, 35)]
    public void Whoever_was_talked_out_of_retiring_before_is_harder_to_persuade(bool isSecondTime, int persuaded)
    {
        var player = Striker;
        (player._morale, player._dob) = (95, DateManager.gameDate.AddYears(-35).AddDays(-9));
        if (isSecondTime) Story.playersTalkedOutOfRetirement.Add(player._pID);
        var agreed = 0;
        for (var i = 0; i < 10_000; i++)
        {
            TickerTapeList.ClearAllMessages();
            Game.Replies.To(Talk(RetiringPerson, player)).Last().Choose();
            if (Said[0] == PostponeRetiring) agreed++;
        }
        Assert.InRange(agreed / 100f, persuaded - 3, persuaded + 3);
    }

    [Fact]
    public void A_player_joins_the_staff()
    {
        Ours._staffController.Fire(At(HeadScout), false, false, false);
        Ours._staffController.Fire(At(AcademyManager), false, false, false);
        var player = Striker;
        (player._retiring, player._contractStartDate) = (true, DateManager.gameDate.AddYears(-9));
        var conversation = new Conversation(Talk(StaffRoleWanted, player), null, "");
        Assert.Equal(2, conversation.Answers.Count());
        Answer(conversation.Talk, 1);
        Assert.False(Newspaper.IsFarewellPending(player));
        Assert.Equal(player._playerName, At(HeadScout)._name);
        Assert.DoesNotContain(player, Ours._squadController._allPlayers);
        Assert.Contains(RoleAccepted, Said);
    }
}
