using Pitchvane.Tests.Voices;
using static Pitchvane.Game.SquadController;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests;

public sealed class ManagerDealingTests : IDisposable
{
    private static readonly DateTime november = new(2023, 11, 8);

    private readonly VoiceWorld world = new(PVXUser.UserRole.Director, november);

    private static PVXUser User => DataManager.CurrentUser!;

    public void Dispose() => world.Dispose();

    /// <summary>One and a half points a game divide praise from blame.</summary>
    [Theory]
    [InlineData("WDLL", true, false)]
    [InlineData("WDDD", false, true)]
    [InlineData("WWWW", false, true)]
    public void The_last_four_matches_decide_what_there_is_to_say(string results, bool demands, bool praises)
    {
        VoiceWorld.SetResults(results);
        Assert.Equal((demands, praises), (ManagerDealings.CanDemandImprovements, ManagerDealings.CanPraise));
        ManagerDealings.Judge(praises);
        Assert.False(ManagerDealings.CanDemandImprovements || ManagerDealings.CanPraise);
        DateManager.SetDate(november.AddDays(7));
        Assert.False(ManagerDealings.CanDemandImprovements || ManagerDealings.CanPraise);
        DateManager.SetDate(november.AddDays(14));
        Assert.Equal((demands, praises), (ManagerDealings.CanDemandImprovements, ManagerDealings.CanPraise));
    }

    [Theory]
    [InlineData(4, 0, false)]
    [InlineData(5, 0, true)]
    [InlineData(0, 1, true)]
    public void Cards_are_talked_about_when_there_were_many(byte yellow, byte red, bool isDue)
    {
        var squad = VoiceWorld.Ours._squadController;
        foreach (var player in squad._allPlayers) player._lastMatchStats = new();
        squad._lastStartingEleven = [.. squad._allPlayers.Take(11)];
        squad._allPlayers[3]._lastMatchStats = new() { _yellowCards = yellow, _redCards = red };
        Assert.Equal(isDue, ManagerDealings.CanQuestionDiscipline);
        ManagerDealings.QuestionDiscipline();
        Assert.False(ManagerDealings.CanQuestionDiscipline);
        Assert.Contains(TalkToManagerDiscipline, VoiceWorld.Talks);
    }

    [Fact]
    public void A_doubted_manager_is_backed_once_a_season()
    {
        Assert.False(ManagerDealings.CanBack);
        (VoiceWorld.Trust.boardConfidenceInManager, var fans) = (20, VoiceWorld.Trust.fansConfidenceInYou);
        Assert.True(ManagerDealings.CanBack);
        ManagerDealings.Back();
        Assert.False(ManagerDealings.CanBack);
        Assert.Equal((25, fans - 5), (VoiceWorld.Trust.boardConfidenceInManager, VoiceWorld.Trust.fansConfidenceInYou));
        Assert.Contains(Newspaper.NewsPaperHeadline.VoteConfidence, VoiceWorld.Pages);
    }

    [Fact]
    public void The_next_manager_has_neither_targets_and_warnings_nor_powers_of_the_last_one()
    {
        (VoiceWorld.Story.MatchesRemainingForSetTarget, VoiceWorld.Story.ConfidenceInManagerQuestioned) = (2, 2);
        User._managerHireConditions = PVXUser.ManagerControl.TeamSelection;
        VoiceWorld.Ours._staffController.Fire(VoiceWorld.Ours.GetStaffMember(StaffType.Manager),
            severance: false, retiring: false, firedByBoard: false);
        Assert.Equal((0, 0), (VoiceWorld.Story.MatchesRemainingForSetTarget, VoiceWorld.Story.ConfidenceInManagerQuestioned));
        Assert.Equal(PVXUser.ManagerControl.None, User._managerHireConditions);
    }

    [Theory]
    [InlineData(DiaryEvent.training, (int)TrainingIntensity.high, true)]
    [InlineData(DiaryEvent.training, (int)TrainingIntensity.dayOff, false)]
    [InlineData(DiaryEvent.none, 0, false)]
    public void Only_a_squad_that_would_work_is_given_a_day_off(DiaryEvent activity, int param, bool isOffered)
    {
        User.diary.InitialiseDiary();
        User.diary.GetScheduleForToday()!.SetEvent(activity, param);
        Assert.Equal(isOffered, ManagerDealings.CanRestSquad);
    }

    [Fact]
    public void A_caretaker_has_no_philosophy_to_change()
    {
        User._managerHireConditions = PVXUser.ManagerControl.None;
        Assert.True(ManagerDealings.CanChangePhilosophy);
        VoiceWorld.Ours._staffController.Fire(VoiceWorld.Ours.GetStaffMember(StaffType.Manager),
            severance: false, retiring: false, firedByBoard: false);
        Assert.False(ManagerDealings.CanChangePhilosophy);
    }

    [Fact]
    public void The_team_is_picked_as_the_user_wishes()
    {
        var match = FixtureManager.GetAllFixturesForClub(VoiceWorld.Ours._clubID)
            .First(x => x is { _played: false, _fixtureType: FixtureType.League });
        var manager = VoiceWorld.Ours.GetStaffMember(StaffType.Manager)!;
        (manager._personality, manager._selection) = (1, (sbyte)SelectionPreference.Default);
        User._directorsPoints = 1;
        Assert.True(ManagerDealings.ChangeSelection(SelectionPreference.RaiseSharpness));
        MatchEngine.GetSelectionPolicy(match, out var home, out var away);
        Assert.Equal(SelectionPreference.RaiseSharpness, match._homeTeam == VoiceWorld.Ours ? home : away);
        Assert.False(ManagerDealings.ChangeSelection(SelectionPreference.RestPlayers));
        Assert.Equal(SelectionPreference.RaiseSharpness, ManagerDealings.PolicyInForce);
    }

    /// <summary>Two months before he would leave, on 9 June.</summary>
    [Theory, InlineData(9, true), InlineData(10, false)]
    public void Nobody_is_sent_on_a_course_that_ends_after_he_has_left(int dayInApril, bool isOpen)
    {
        var coach = VoiceWorld.Ours.GetStaffMember(StaffType.HeadCoach)!;
        coach.SetContract(new DateTime(2021, 7, 1), new DateTime(2024, 6, 30));
        coach.SetRating(60, StaffType.HeadCoach);
        DateManager.SetDate(new DateTime(2024, 4, dayInApril));
        Assert.Equal(isOpen, StaffDealings.CanTrain(coach));
    }

    public static TheoryData<string, Action<Staff>> Refusals => new()
    {
        { "", _ => { } },
        { "BankBlockSpend", _ => (User.userRole, VoiceWorld.Story.OverdraftWarningsTriggered) = (PVXUser.UserRole.Chairman, 2) },
        { "ThankYouClientNotInterestedNewChallenge", x => x.morale = 10 },
        { "ThankYouClientNotInterestedWillLeave", x => x.SetContract(new DateTime(2021, 7, 1), november.AddDays(30)) },
        { "ThankYouClientNotInterestedYearsLeft", x => x.SetContract(new DateTime(2021, 7, 1), november.AddYears(2)) },
    };

    [Theory]
    [MemberData(nameof(Refusals))]
    public void Somebody_says_why_nobody_renews(string reason, Action<Staff> arrange)
    {
        var coach = VoiceWorld.Ours.GetStaffMember(StaffType.HeadCoach)!;
        coach.SetContract(new DateTime(2021, 7, 1), november.AddDays(400));
        coach.morale = 90;
        arrange(coach);
        VoiceWorld.Listen();
        Assert.Equal(reason.Length == 0, ContractInvitation.IsAccepted(coach));
        Assert.Equal(reason.Length == 0 ? [] : [Texts.Get(reason)], TickerTapeList.Messages.Select(x => x.stringParam));
    }
}
