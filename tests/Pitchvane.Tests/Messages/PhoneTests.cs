using static Pitchvane.Game.PhoneCallPopUp;

namespace Pitchvane.Tests.Messages;

/// <summary>Calls from the first ring until the phone lies on the desk again.</summary>
public sealed class PhoneTests : IDisposable
{
    private readonly PhoneCall_Panel phone = new();
    private readonly PopUpWorld world;

    public PhoneTests()
    {
        world = new(phone);
        User.userRole = PVXUser.UserRole.Manager;
    }

    private static PVXUser User => DataManager.CurrentUser!;

    private Player Lad => world.Ours._squadController._allPlayers[3];

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_board_that_nobody_answers_rings_again_and_then_comes_in_person()
    {
        SetPendingPhoneCall(PhoneCallType.SackedByBoard);
        TickerTapeList.ShowNextMessage();
        for (var ring = 0; ring < 2; ring++)
        {
            world.Host.Tick(1.5f);
            Assert.True(phone.IsShown && inPhoneCall && IsPendingPhoneCall());
            Press(ButtonStyle.Strong);
        }
        world.Host.Tick(1);
        Assert.False(phone.IsShown || inPhoneCall || IsPendingPhoneCall());
        var talk = Assert.Single(TickerTapeList.Messages);
        Assert.Equal((TickerTapeEntry.TickerTapePanelType.BoardSacksYou, 1), (talk.panelType, talk.delay));
    }

    [Fact]
    public void Nothing_is_left_to_say_to_somebody_who_has_handed_in_his_keys()
    {
        User.AddResultToRecords(1, leagueGame: true, 2, 0);
        User.ClearCurrentManagerRecords(); // he has had more than one
        SetPendingPhoneCall(PhoneCallType.SackedByBoard);
        TickerTapeList.ShowNextMessage();
        world.Host.Tick(1.5f);
        Press(ButtonStyle.Main);
        Assert.NotNull(Ui.Root.Find<Text>(x => x.IsShown && x.Value == Utils.GetRecordAsString(User._currentClubRecords!)));
        world.Host.Press(Key.Space);
        Press(ButtonStyle.Main);
        world.Host.Tick(1);
        Assert.Equal((false, null), (phone.IsShown, GameController.Instance!._myClub));
    }

    [Fact]
    public void Whoever_haggles_too_long_keeps_his_player()
    {
        User.AddLoanOffer(Lad, world.Theirs, 5, 1_000, 100, 1_200);
        StartPhoneCall(new LoanBid(User.loanOffers[0], Lad, world.Theirs));
        world.Host.Tick(0.5f);
        Press(ButtonStyle.Main);
        foreach (var words in new[] { "Call_LoanOffer2", "Call_Reoffer1", "Call_NoOffer" })
        {
            world.Host.Press(Key.Space);
            Assert.StartsWith(Texts.Get(words).Split('{')[0], Ui.Root.Find<TypedText>(x => x.IsShown)!.Value);
            if (words != "Call_NoOffer") Press(ButtonStyle.Plain);
        }
        world.Host.Tick(3);
        Assert.False(phone.IsShown || Lad.IsOnLoan() || User.GetNumLoanOffersForPlayer(Lad) > 0);
    }

    [Theory]
    [InlineData(PVXUser.UserRole.Manager, SquadStatus.FirstString, true)]
    [InlineData(PVXUser.UserRole.Director, SquadStatus.FirstString, false)]
    public void A_manager_does_not_lend_his_best(PVXUser.UserRole role, SquadStatus status, bool goes)
    {
        (User.userRole, Lad._squadStatus) = (role, status);
        var (lad, wage) = (Lad, Lad._wage);
        var call = new LoanCall(world.Theirs.GetStaffMember(StaffType.Manager)!,
            new(new() { baseWage = wage / 2, increments = 100, maxOffer = wage }, lad, world.Theirs));
        call.Agree();
        call.Agree();
        Assert.Equal((goes, Texts.Get("Call_OfferAgreed")), (lad._currentClub == world.Theirs, call.Words));
        Assert.Single(MailManager.GetMail(false),
            x => x._mailType == (goes ? Mail.MailType.LoanPlayerAgreed : Mail.MailType.LoanEnquiryPlayerBlocked));
    }

    /// <summary>Without anybody who sells for the club, a sponsor goes up to half as much again.</summary>
    [Fact]
    public void A_sponsor_raises_his_offer_until_it_is_his_best()
    {
        var money = world.Ours._financeController;
        var usual = money.GetBaseAmountForNewContract(SponsorshipType.Kit);
        var generous = new SponsorCall(world.Ours, new(SponsorshipType.Kit, Sponsor: 3, 2 * usual + 7, Years: 2, OffersLeft: 3));
        Assert.Contains(generous.Words, new Phrase[] { "PC_SponsorOfferBest", "PC_SponsorOfferBest2", "PC_SponsorOfferBest3" }
            .Select(x => Texts.Get(x, User._firstName)));
        Assert.Equal((2L * usual + 7) * 52, generous.AnnualOffer); // he says that it is the figure in the letter
        generous.Disagree();
        Assert.True(generous.IsOver);

        var call = new SponsorCall(world.Ours, new(SponsorshipType.Kit, Sponsor: 3, usual / 2, Years: 2, OffersLeft: 3));
        var first = call.AnnualOffer;
        call.Disagree();
        Assert.True(call.AnnualOffer > first && first > call.OfferBefore - 1);
        var agreed = call.AnnualOffer;
        call.Agree();
        Assert.Equal((3, DateManager.gameDate.Year + 2, agreed), (money.GetSponsor(SponsorshipType.Kit),
            money.GetSponsorExpiry(SponsorshipType.Kit).Year, money.GetSponsorshipRevenue(SponsorshipType.Kit, annual: true)));
    }

    private void Press(ButtonStyle style)
    {
        world.Host.Click(Ui.Root.Find<Button>(x => x.IsShown && x.IsActive && x.Style == style)!);
        world.Host.Tick(0.1f);
    }
}
