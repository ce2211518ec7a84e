using Pitchvane.Tests.Squads;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Tests.Messages;

public sealed class InboxTests : IDisposable
{
    /// <summary>In a week without a match, news waits until then.</summary>
    private static readonly DateTime friday = new(2023, 6, 9);

    private readonly SquadWorld world = new();
    private readonly Club ours = SquadWorld.AddClub(57);
    private readonly Player player;

    public InboxTests()
    {
        player = SquadWorld.AddPlayer(ours, PlayingPosition.CF);
        SquadWorld.Start(ours);
    }

    public void Dispose() => world.Dispose();

    /// <summary>Whatever it is about, he signs it himself.</summary>
    [Theory, InlineData(EndOfYearFinance), InlineData(InternationalCallups), InlineData(Friendlies)]
    public void A_coachs_letters_from_the_director_have_his_face(Mail.MailType kind)
    {
        DataManager.CurrentUser!.userRole = PVXUser.UserRole.Coach;
        var mail = new Mail(kind, MailManager.GetFromMyClubAddress(), 7);
        Assert.Equal(BoardMember.Of(ours, BoardMember.Seat.FootballDirector).Person.Look, mail.Writer!.Value.Look);
    }

    private static bool NextDayHalts()
    {
        DateManager.SetDate(DateManager.gameDate.AddDays(1));
        return Halts(() => MailManager.AdvanceDate(1));
    }

    private static bool Halts(Action act)
    {
        var game = GameController.Instance!;
        (game._advancing, game._haltAdvancement) = (true, false);
        act();
        return game._haltAdvancement;
    }

    [Theory]
    [InlineData(Mail.Done, false, "...")]
    [InlineData(Mail.WantsAttention, true, "...")]
    [InlineData(Mail.DecideNow, true, "hhh")]
    [InlineData(2, false, ".hh")]
    public void Mail_that_wants_the_user_halts_the_days(int action, bool onArrival, string days)
    {
        DateManager.SetDate(friday);
        Assert.Equal(onArrival, Halts(() => MailManager.AddMail(Fixtures, "x", requiresAction: action)));
        Assert.Equal(days, string.Concat(Enumerable.Range(0, 3).Select(_ => NextDayHalts() ? 'h' : '.')));
    }

    /// <summary>Who wants an answer does not need it today; but no deal can wait for the end of the window.</summary>
    [Theory]
    [InlineData("2023-08-10", PlayerWantsImprovedDeal, 7, 6)]
    [InlineData("2023-08-10", TransferOfferReceived1, 14, 6)]
    [InlineData("2023-08-29", TransferOfferReceived1, 14, 2)]
    [InlineData("2023-08-31", LoanOfferClub, 7, Mail.DecideNow)]
    [InlineData("2023-06-30", TransferOfferReceived1, 14, 6)]
    [InlineData("2023-08-10", SponsorRenewal, 2, 1)]
    [InlineData("2023-08-10", WatchU23Match, 7, Mail.DecideNow)]
    public void Whoever_wants_an_answer_stops_the_days_on_the_last_one(string date, Mail.MailType kind, int expiry, int daysLeft)
    {
        DateManager.SetDate(DateTime.Parse(date));
        Assert.Equal(daysLeft == 0, Halts(() => MailManager.AddMail(kind, "x", expiry, requiresAction: Mail.DecideNow, player: player)));
        for (var day = 1; day <= daysLeft; day++) Assert.Equal(day == daysLeft, NextDayHalts());
        Assert.Equal(kind, Assert.Single(MailManager.GetMail(false))._mailType);
    }

    /// <summary>A match stops the days anyway, and so does somebody else's last day.</summary>
    [Theory]
    [InlineData(1, 6)]
    [InlineData(2, 2)]
    [InlineData(5, 5)]
    [InlineData(7, 6)]
    public void Nobody_stops_the_days_for_himself_alone_who_can_wait_as_well(int daysToMatch, int daysLeft)
    {
        DateManager.SetDate(new DateTime(2023, 8, 10));
        var match = new Fixture { _matchDate = DateManager.gameDate.AddDays(daysToMatch) };
        match.SetClubs(ours, SquadWorld.AddClub(58));
        FixtureManager.AddFixture(match, duringSeason: false);
        Ask();
        Assert.Equal(daysLeft, MailManager.GetMail(false)[0]._requiresAction);
        FixtureManager.RemoveFixture(match);
        NextDayHalts();
        if (daysLeft < 4) return; // a second one would have too little time
        Ask();
        Assert.Equal(daysLeft - 1, MailManager.GetMail(false)[1]._requiresAction);

        void Ask() => MailManager.AddMail(TransferOfferReceived1, "x", 14, requiresAction: Mail.DecideNow, player: player);
    }

    [Theory]
    [InlineData(Mail.Done, false)]
    [InlineData(Mail.WantsAttention, false)]
    [InlineData(Mail.DecideNow, true)]
    [InlineData(1, false)]
    public void Pending_mail_arrives_on_its_day(int action, bool halts)
    {
        MailManager.AddMail(Fixtures, "x", mailDelay: 2, requiresAction: action);
        Assert.False(NextDayHalts());
        Assert.Empty(MailManager.GetMail(false));
        Assert.True(MailManager.DoesUnreadMailExist(Fixtures));
        Assert.Equal(halts, NextDayHalts());
        Assert.Equal(30, Assert.Single(MailManager.GetMail(true))._mailExpiry);
    }

    [Fact]
    public void Mail_lives_for_its_days_and_ids_stay_unique()
    {
        foreach (var (days, delay) in new[] { (1, 0), (1, 0), (2, 0), (0, 0), (5, 3) }) MailManager.AddMail(Fixtures, "x", days, delay);
        NextDayHalts();
        Assert.Equal([3u, 4u], MailManager.GetMail(false).Select(x => x._mailID));
        NextDayHalts();
        NextDayHalts();
        Assert.Equal([4u, 5u], MailManager.GetMail(false).Select(x => x._mailID));
        Assert.Equal(6u, MailManager.GetNewMailID());
        MailManager.DestroyMail(MailManager.GetMail(false)[1]);
        Assert.Equal(5u, MailManager.GetNewMailID());
    }

    /// <summary>What nobody has read is found weeks later, unless it has become wrong. Every letter here would live for a week.</summary>
    [Theory]
    [InlineData(YouthPlayerPromoted, false, true)]
    [InlineData(YouthPlayerPromoted, true, false)]
    [InlineData(PlayerWantsDeal, false, true)]
    [InlineData(PlayerWantsDeal, false, false, "signs")]
    [InlineData(PlayerWantsDeal, false, false, "leaves")]
    [InlineData(CupDraw, false, true)]
    [InlineData(CupDraw, false, false, "plays")]
    [InlineData(ContractOfferConsider, false, false)]
    public void What_nobody_has_read_waits_for_weeks(Mail.MailType kind, bool isRead, bool isFound, string meanwhile = "")
    {
        var match = new Fixture { _compID = "E_1C", _matchDate = friday.AddDays(60), _played = meanwhile == "plays" };
        FixtureManager.AddFixture(match, duringSeason: false);
        MailManager.AddMail(kind, "x", 7, player: player, club: ours, carries: kind == CupDraw ? new NextMatch(match) : null,
            fixedString: "E_1C");
        if (isRead) MailManager.GetMail(false)[0].SetRead();
        if (meanwhile == "signs") AgentTerms.AcceptContractOffer(player, 1000, 1, -1);
        if (meanwhile == "leaves") player._currentClub = null;

        for (var day = 0; day < 14; day++) NextDayHalts();
        Assert.Equal(isFound, MailManager.DoesMailExist(kind));
        for (var day = 0; day < 15; day++) NextDayHalts();
        Assert.False(MailManager.DoesMailExist(kind));
    }

    /// <summary>Nor on the evening itself.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void After_a_match_nobody_announces_it_at_home(bool isPlayed)
    {
        var match = new Fixture { _compID = "E_1C", _matchDate = friday, _played = isPlayed };
        FixtureManager.AddFixture(match, duringSeason: false);
        MailManager.AddMail(CupDraw, "x", 7, club: ours, carries: new NextMatch(match), fixedString: "E_1C");
        Assert.Equal(isPlayed ? 0 : 1, Wish.InLetters().Count());
        NextDayHalts();
        Assert.Equal(isPlayed, Assert.Single(MailManager.GetMail(false)).GetRead());
    }

    /// <summary>The manager misses his signing when the request runs out or is cleared, not when it is answered.</summary>
    [Theory]
    [InlineData(ManagerSigningReq1stString, true, TickerTapeEntry.TickerTapePanelType.ManagerUnhappyNoSigning)]
    [InlineData(ManagerSigningReqReserveUpgrade, true, TickerTapeEntry.TickerTapePanelType.ManagerDisapointedNoSigning)]
    [InlineData(ManagerSigningReqReserve, false, null)]
    public void An_unanswered_request_disappoints_the_manager(
        Mail.MailType type, bool cleared, TickerTapeEntry.TickerTapePanelType? complaint)
    {
        var target = SquadWorld.AddPlayer(null, PlayingPosition.CF);
        for (var i = 0; i < 20; i++)
        {
            MailManager.AddMail(type, "x", player: target);
            MailManager.AddMail(type, "x", player: player);
            if (cleared) MailManager.ClearMailForPlayer(type, target);
            else MailManager.DestroyMail(MailManager.GetMail(false)[0]);
            MailManager.ClearMail();
        }
        Assert.Equal(complaint == null, TickerTapeList.Messages.Count == 0);
        Assert.All(TickerTapeList.Messages, x => Assert.Equal((complaint, target), (x.panelType, x.AboutPlayer)));
    }

    [Fact]
    public void A_player_who_wanted_to_stay_for_good_reacts_to_silence()
    {
        var reactions = new HashSet<Mail.MailType>();
        for (var i = 0; i < 20; i++)
        {
            player._morale = 70;
            MailManager.AddMail(PlayerWantsToEndCareerWithClub, "x", player: player);
            MailManager.ClearMailOfType(PlayerWantsToEndCareerWithClub);
            var reaction = Assert.Single(MailManager.GetMail(false));
            Assert.Equal((7, Mail.WantsAttention, player), (reaction._mailExpiry, reaction._requiresAction, reaction.GetPlayer()));
            Assert.Equal(reaction._mailType == PlayerReactionNegative ? 35 : 70, player._morale);
            reactions.Add(reaction._mailType);
            MailManager.ClearMail();
        }
        Assert.Equal([PlayerReactionPositive, PlayerReactionNegative], reactions.Order());
        MailManager.AddMail(PlayerWantsToEndCareerWithClub, "x", player: player);
        AgentTerms.AcceptContractOffer(player, 2_000, 1, -1); // not as long as he had hoped, but he stays
        Assert.Empty(MailManager.GetMail(false));
    }

    [Fact]
    public void Old_news_of_players_who_left_the_game_goes()
    {
        var gone = SquadWorld.AddPlayer(null, PlayingPosition.CF);
        (Mail.MailType, Player?)[] letters =
            [(PlayerSuspended, gone), (PlayerSuspended, player), (PersonRetiring, gone), (LoanOfferClub, null)];
        foreach (var (type, about) in letters)
            MailManager.AddMail(type, "x", player: about);
        MailManager.ClearNullPlayerEmails();
        Assert.Equal([PlayerSuspended, PersonRetiring], SquadWorld.Mails());
    }

    [Fact]
    public void Whoever_wrote_a_letter_as_a_caretaker_stays_one_when_he_is_replaced()
    {
        ours._staffController.RemoveYouAsManager();
        var caretaker = ours.GetStaffMember(StaffType.Manager)!;
        MailManager.AddMail(SaidInPassing, Phrase.Plain(caretaker._name), staff: caretaker);
        caretaker.SetClub(null);
        ours._staffController._allStaff[0] = new Staff { _staffID = 8, _clubID = 57, _currentClub = ours, _name = "N.New" };
        var saved = Json.Read<List<Mail>>(MailManager.Describe())!;
        foreach (var writer in new[] { MailManager.GetMail(false)[0], saved[0] }.Select(x => x.GetStaff()!))
            Assert.Equal((caretaker._name, caretaker._avatarID, Texts.Get("Caretaker")),
                (writer._name, writer._avatarID, Utils.GetRoleString(writer)));
    }

    /// <summary>Caretakers have no id: a mail finds them by post and club, also when somebody real has taken over.</summary>
    [Theory]
    [InlineData(StaffType.Manager, -1570)]
    [InlineData(StaffType.HeadCoach, -1572)]
    [InlineData(StaffType.AssistantManager2, -1_000_057)]
    public void Caretakers_are_found_by_their_post(StaffType post, int key)
    {
        var staff = ours._staffController._allStaff;
        var caretaker = staff[(int)post] = new Staff { _staffID = -1, _clubID = 57, _currentClub = ours, _position = post };
        MailManager.AddMail(StaffJobApply, "x", staff: caretaker);
        Assert.Equal(key, MailManager.GetMail(false)[0]._staffID);

        var saved = DataManager.ToJSON(MailManager.GetMail(false));
        Assert.Same(caretaker, Json.Read<List<Mail>>(saved)![0].GetStaff());
        var real = staff[(int)post] = new Staff { _staffID = 8, _clubID = 57, _currentClub = ours, _position = post };
        var read = Json.Read<List<Mail>>(saved)![0];
        Assert.Same(real, read.GetStaff());
        Assert.Equal(8, read._staffID);
    }

    [Theory]
    [InlineData(YouthPlayerPromoted, PVXUser.UserRole.Director, 1)]
    [InlineData(YouthPlayerPromoted, PVXUser.UserRole.Manager, 2)]
    [InlineData(TransferTargets, PVXUser.UserRole.Manager, 0)]   // nobody has that post
    [InlineData(ManagerStaffMemberNoGood, PVXUser.UserRole.Director, 1)]
    [InlineData(ManagerStaffMemberNoGood, PVXUser.UserRole.Manager, -1)]
    [InlineData(Fixtures, PVXUser.UserRole.Director, -1)]
    [InlineData(PlayerTransferRequest, PVXUser.UserRole.Director, 3)]
    [InlineData(TransferOfferReceived1, PVXUser.UserRole.Director, 4)]
    [InlineData(StaffApproachRequest, PVXUser.UserRole.Director, -2)]
    [InlineData(LoanToBuy, PVXUser.UserRole.Director, 4)]
    [InlineData(StaffJobApply, PVXUser.UserRole.Director, 0)]
    public void The_sender_is_seen(Mail.MailType type, PVXUser.UserRole role, int face)
    {
        DataManager.CurrentUser!.userRole = role;
        var theirs = SquadWorld.AddClub(58);
        ours.GetStaffMember(StaffType.Manager)!._avatarID = 1;
        ours._staffController._allStaff[(int)StaffType.AssistantManager1] = new Staff { _staffID = 9, _avatarID = 2, _currentClub = ours };
        player._avatarID = 3;
        theirs.GetStaffMember(StaffType.Manager)!._avatarID = 4;

        var avatar = new Avatar();
        new Mail(type, "x", 1, player: player, club: theirs).SetupAvatar(avatar);
        Assert.Equal(face switch { -1 => CodeOf(ours), -2 => CodeOf(theirs), _ => face }, avatar._seed);
    }

    private static int CodeOf(Club club) => BoardMember.ChairmanOf(club).Person.Look.Pack();

    [Fact]
    public void An_agent_who_offers_a_free_player_signs_with_his_name()
    {
        var free = SquadWorld.AddPlayer(null, PlayingPosition.CF);
        var mail = new Mail(LoanToBuy, "x", 1, player: free);
        var avatar = new Avatar();
        mail.SetupAvatar(avatar);
        Assert.Equal((Utils.GetAgentName(free, false), Utils.GetAgentAvatar(free, false)), ($"{mail._sender}", avatar._seed));
    }
}
