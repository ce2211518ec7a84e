using Pitchvane.Lab;
using static Pitchvane.Game.Mail.MailType;
using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Tests.Messages;

public sealed class InboxScreenTests : IDisposable
{
    private readonly HubWorld world = new();
    private readonly HeadlessHost host;

    public InboxScreenTests()
    {
        host = world.Host;
        Talks.HearOut(host);
        PanelManager.Show<HomeScreen_Panel>();
        MailManager.ClearMail();
        host.Tick(0.5f);
    }

    public void Dispose() => world.Dispose();

    private static MailDisplay_Panel? Reader => Ui.Root.Find<MailDisplay_Panel>(x => x.IsShown);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void No_mail_stops_the_days_for_good(bool isWhole)
    {
        foreach (var kind in Enum.GetValues<Kind>())
        {
            Write(kind, Mail.DecideNow, isWhole);
            for (var presses = 0; MailManager.IsMailWaiting(); presses++)
            {
                Assert.True(presses < 8, $"{kind} is never settled");
                Destinations.Go(new Way(Destination.Inbox, Mail: MailManager.GetMail(false).Find(x => x.WaitsForUser)));
                host.Tick(0.5f);
                if (!MailManager.IsMailWaiting()) continue;
                host.Click(Reader!.Find<Button>(x => !x.Caption.IsNothing && x.Caption != "Squad Report")!); // which only informs
                Talks.HearOut(host);
                if (PanelManager.Instance is { IsPopUpActive: true }) host.Press(Key.Escape); // where the answer led to
                PanelManager.Show<HomeScreen_Panel>();
                host.Tick(0.5f);
            }
            MailManager.ClearMail();
        }
    }

    [Fact]
    public void The_day_opens_the_mail_that_holds_it_up_and_goes_on_after_the_answer()
    {
        var waits = Write(TransferOfferReceived2, Mail.DecideNow);
        var news = Write(AnnualTaxPaid, Mail.Done);
        host.Click(Ui.Root.Find<Button>(x => x.Caption == "UI_AnswerFirst" && x.IsShown)!);
        host.Tick(0.5f);
        Assert.Same(waits, Reader!.GetMail());
        host.Click(Reader.Find<Button>(x => x.Caption == "Reject")!);
        host.Tick(0.5f);
        Assert.Equal([news], MailManager.GetMail(false));
        Assert.True(PanelManager.Get<HomeScreen_Panel>()!.IsActive);
        Assert.False(news.GetRead());
    }

    /// <summary>Whoever leaves it unanswered has something else to do first.</summary>
    [Fact]
    public void Letters_that_stop_the_days_lie_open_one_after_the_other_until_the_user_turns_away()
    {
        List<Mail> bids = [Write(TransferOfferReceived1, Mail.DecideNow), Write(TransferOfferReceived2, Mail.DecideNow)];
        StopDays();
        Assert.Same(bids[0], Reader!.GetMail());
        host.Press(Key.Escape);
        host.Tick(1);
        Assert.True(PanelManager.Get<HomeScreen_Panel>()!.IsActive);

        StopDays();
        host.Click(Reader.Find<Button>(x => x.Caption == "Negotiate")!);
        host.Tick(1);
        PanelManager.Foremost!.Dismiss();
        PanelManager.Show<HomeScreen_Panel>();
        host.Tick(1);
        Assert.Same(bids[1], Reader.GetMail());
        host.Click(Reader.Find<Button>(x => x.Caption == "Reject")!);
        host.Tick(1);
        Assert.True(PanelManager.Get<HomeScreen_Panel>()!.IsActive);

        void StopDays()
        {
            DateManager.SetDate(DateManager.gameDate.AddDays(1));
            GameController.Instance!.StopAdvance();
            host.Tick(1);
        }
    }

    /// <summary>A player goes once, so one answer can settle several offers.</summary>
    [Fact]
    public void Loan_offers_are_answered_in_their_letter()
    {
        var ours = GameController.Instance!._myClub!;
        var borrowers = DataManager.Clubs.Where(x => x != ours && x._countryID == ours._countryID).Take(3).ToList();
        var players = ours._squadController._allPlayers[..2];
        foreach (var (club, i) in borrowers.Select((x, i) => (x, i)))
            DataManager.CurrentUser!.AddLoanOffer(players[i / 2], club, 12, 100, 0, 0);
        Destinations.Go(new Way(Destination.Inbox, Mail: Write(LoanOffers, Mail.DecideNow)));
        foreach (var player in players)
        {
            host.Tick(0.5f);
            host.Click(Reader!.Find<Button>(x => x.Caption == "Accept")!);
            Assert.True(ours._squadController.IsLoanedOutFromThisClub(player));
        }
        host.Tick(0.5f);
        Assert.False(MailManager.DoesMailExist(LoanOffers));
        Assert.True(PanelManager.Get<HomeScreen_Panel>()!.IsActive);
    }

    [Fact]
    public void What_is_refused_stays_to_be_answered()
    {
        var offer = Write(AdvertisingSpaceAvailable, Mail.DecideNow);
        DataManager.CurrentUser!._coins = 0;
        PanelManager.Show<MailBox_Panel>();
        host.Tick(0.5f);
        host.Click(Reader!.Find<Button>(x => x.Caption == "Accept")!);
        host.Tick(0.5f);
        Assert.True(offer.WaitsForUser);
        Assert.Equal(Texts.Get("UI_NotEnoughCoins"), NotificationPopUp.Instance!.Title);
        host.Click(Reader!.Find<Button>(x => x.Caption == "Decline")!);
        Assert.Empty(MailManager.GetMail(false));
    }

    [Fact]
    public void Only_what_is_read_and_settled_can_be_deleted()
    {
        var bid = Write(TransferOfferReceived2, Mail.DecideNow);
        Destinations.Go(new Way(Destination.Inbox, Mail: Write(AnnualTaxPaid, Mail.Done)));
        host.Tick(0.5f);
        host.Press(Key.Delete);
        Assert.Equal([bid], MailManager.GetMail(false));
        Assert.Same(bid, Reader!.GetMail());
        host.Press(Key.Delete);
        Assert.Equal([bid], MailManager.GetMail(false));
    }

    [Fact]
    public void Upright_the_reader_covers_the_list_until_Escape()
    {
        Ui.Resize(720, 1280);
        var mail = Write(AnnualTaxPaid, Mail.Done);
        PanelManager.Show<MailBox_Panel>();
        host.Tick(0.5f);
        Assert.Null(Reader);
        Assert.False(mail.GetRead());
        host.Press(Key.Enter);
        host.Tick(0.5f);
        Assert.Same(mail, Reader!.GetMail());
        Assert.Null(Ui.Root.Find<EmailEntry>(x => x.IsShown));
        host.Press(Key.Escape);
        host.Tick(0.5f);
        Assert.NotNull(Ui.Root.Find<EmailEntry>(x => x.IsShown));
        host.Press(Key.Escape);
        host.Tick(0.5f);
        Assert.True(PanelManager.Get<HomeScreen_Panel>()!.IsActive);
    }

    /// <summary>Before the market opens he is remembered; from then on the same press begins the talks.</summary>
    [Fact]
    public void Whoever_is_named_in_a_letter_is_one_press_away()
    {
        var player = DataManager.Players.Find(x => x._currentClub is { _tier: 4 } && !x.IsTransferLocked())!;
        var letter = Write(CostliestPlaces, Mail.Done);
        letter._fixedString1 = $"{player._pID}";
        Press();
        Assert.True(TransferMarket.IsShortlisted(player));
        Press();
        Assert.False(TransferMarket.IsShortlisted(player));
        DateManager.SetDate(new DateTime(2023, 7, 1));
        Press();
        Assert.False(TransferMarket.IsShortlisted(player));
        Assert.Null(Reader);

        void Press()
        {
            Destinations.Go(new Way(Destination.Inbox, Mail: letter));
            host.Tick(0.5f);
            host.Click(Reader!.Find<Button>(x => x.Caption.IsNothing && x.Parent?.Parent?.Find<SquadComparerEntry>() is not null)!);
            host.Tick(0.5f);
        }
    }

    private Mail Write(Kind kind, int requiresAction, bool isWhole = true)
    {
        var club = world.Club;
        var other = DataManager.Clubs.Find(x => x != club && x._currentLeague == club._currentLeague)!;
        if (isWhole)
            MailManager.AddMail(kind, MailManager.GetFromMyClubAddress(), 14, 0, requiresAction, club._squadController._allPlayers[0],
                club.GetStaffMember(StaffType.Physiotherapist), other,
                MailContents.Of(kind, FixtureManager.GetNextFixtureForClub(club)!), "1,2,3");
        else MailManager.AddMail(kind, "", 14, 0, requiresAction);
        var mail = MailManager.GetMail(false)[^1];
        mail._requiresAction = requiresAction; // as on its last day
        return mail;
    }
}
