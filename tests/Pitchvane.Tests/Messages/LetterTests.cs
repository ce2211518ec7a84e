using System.Text.RegularExpressions;
using Pitchvane.Lab;
using static Pitchvane.Game.Mail.MailType;
using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Tests.Messages;

public sealed class LetterTests : IDisposable
{
    private static readonly Kind[] wordless =
    [
        PlayerBehaviour1, PlayerBehaviour2, PlayerBehaviour3, PlayerBehaviour4, PlayerBehaviour5, PlayerBehaviour6, PlayerBehaviour7,
        StaffJobApply, StaffJobApply2,
    ];

    private readonly CareerWorld world = new("Solmouth");
    private readonly Club ours = TestWorld.Find("Solmouth"), theirs;
    private readonly Fixture match;

    public LetterTests()
    {
        match = FixtureManager.GetNextFixtureForClub(ours)!;
        theirs = match.GetOpponentOf(ours)!;
    }

    public void Dispose() => world.Dispose();

    private Mail About(Kind kind)
    {
        var isAboutStaff = kind is >= StaffApproachRequest and <= StaffResignsJoinsClub or InterimManagerReturns or ManagerForceHire;
        return new(kind, "x", 7, Mail.DecideNow, 0, isAboutStaff ? null : ours._squadController._allPlayers[3],
            ours.GetStaffMember(StaffType.Manager), theirs, MailContents.Of(kind, match), match._compID);
    }

    /// <summary>Every kind finds its words, and all their gaps are filled.</summary>
    [Theory]
    [InlineData(PVXUser.UserRole.Director), InlineData(PVXUser.UserRole.Manager)]
    public void Every_mail_can_be_read(PVXUser.UserRole role)
    {
        DataManager.CurrentUser!.userRole = role;
        foreach (var kind in Enum.GetValues<Kind>())
        {
            var letter = Letter.Of(About(kind));
            Assert.True(kind is StaffJobApply or StaffJobApply2 == (letter.Header.Length == 0), $"{kind} is called \"{letter.Header}\"");
            Assert.Equal(wordless.Contains(kind), letter.Text.Length == 0);
            Assert.False(Regex.IsMatch(letter.Header + letter.Text, @"\{\d\}"), $"{kind}: {letter.Header}\n{letter.Text}");
            Assert.False(letter.Text == Texts.Get("E_Settled"), $"{kind} cannot be told");
        }
    }

    /// <summary>The last one is an older career's.</summary>
    [Theory]
    [InlineData(5, 0, 0, null), InlineData(5, 0, 3, "E_QBRCMNoOD"), InlineData(-5, 0, 5, "E_QBRCMNoOD")]
    [InlineData(-5, 10, 0, "E_QBRCMInOD")]
    [InlineData(5, 10, 3, "E_QBRCMOverOD"), InlineData(-15, 10, 5, "E_QBRCMOverOD"), InlineData(-15, 10, 0, "E_QBRCMOverOD")]
    public void A_chairman_reads_whether_his_bank_will_go_with_him(int closing, int overdraft, int missing, string? warning)
    {
        var letter = new Mail(QtrBudgetReviewCM, "x", 7, carries: new BalanceForecast(1, 2, closing, overdraft, missing));
        Assert.EndsWith(warning is null ? $"{overdraft}" : Texts.Get(warning), letter.GetBody()!.TrimEnd());
    }

    [Fact]
    public void Six_clubs_that_bid_for_a_player_write_six_letters()
    {
        var letters = Enumerable.Range(0, 12).Select(_ => About(TransferOfferReceived1)).ToList();
        Assert.Equal(6, letters[..6].DistinctBy(x => x.GetBody()).Count());
        Assert.Equal(letters[..6].Select(x => x.GetBody()), letters[6..].Select(x => x.GetBody()));
    }

    /// <summary>Whoever says it himself needs no headline, unless that alone names whom he means.</summary>
    [Theory]
    [InlineData(ScoutReport, true), InlineData(PlayersReturn, true), InlineData(PlayerWantsDeal, false)]
    [InlineData(MultipleStaffJobApply, true)]
    public void A_letter_can_be_said_without_its_head(Kind kind, bool canIt)
    {
        var letter = About(kind);
        var opening = letter.GetOpening();
        Assert.Equal(canIt, opening is not null);
        Assert.True(opening is null || letter.GetBody()!.StartsWith(opening));
    }

    [Fact]
    public void What_leads_up_to_a_list_keeps_its_colon() =>
        Assert.StartsWith("Your club this quarter: In the bank: ", About(QtrBudgetReviewCM).GetOpening());

    [Theory]
    [InlineData(TransferOfferReceived1), InlineData(TransferOfferReceived3)]
    [InlineData(TransferCompleted), InlineData(YourTransferCompleted)]
    public void The_head_of_a_letter_says_who_and_how_much(Kind kind)
    {
        var mail = About(kind);
        Assert.Contains(mail.GetPlayer()!._playerName, mail.GetHeader());
        Assert.Contains("£", mail.GetHeader());
    }

    [Theory]
    [InlineData(TransferOfferReceived1), InlineData(TransferOfferReceived2), InlineData(TransferOfferReceived3), InlineData(OfferWithNoFee)]
    public void A_bid_is_reckoned_with_the_sum_that_its_letter_names(Kind kind)
    {
        var letter = Letter.Of(About(kind));
        Assert.Contains(Utils.GetFormattedCurrency(letter.Bid), letter.Header);
    }

    [Fact]
    public void A_match_on_television_brings_what_its_letter_names()
    {
        (match._fixtureType, match._round) = (FixtureType.Playoffs, 2);
        match.SetClubs(ours, theirs);
        var money = ours._financeController;
        var before = money._twTVIncome;
        CompetitionManager.ReportMatchResult(match, skipChecks: true);
        Assert.Equal(500_000, money._twTVIncome - before);
        Assert.Contains("£500,000", About(CupGameAutoTV).GetHeader());
        Assert.Equal(ours.GetStaffMember(StaffType.CommercialManager) is null, MailManager.DoesMailExist(PlayoffTelevision));
    }

    /// <summary>Whoever thinks about it for a few days reads, and is paid, what he was offered.</summary>
    [Fact]
    public void An_offer_for_the_boards_stands_as_it_was_written()
    {
        var mail = new Mail(AdvertisingOffer, "x", 7, Mail.DecideNow, club: ours, carries: new BoardOffers([new(3, AWeek: 1_000)]));
        var (header, money) = (mail.GetHeader(), ours._financeController);
        money.ClearAllAdvertiseringSlots();
        var before = money._twSponsorshipIncome;
        DateManager.SetDate(DateManager.gameDate.AddDays(7));
        Assert.Equal(header, mail.GetHeader());
        Letter.Of(mail).Answers[1].Choose();
        Assert.Contains(Locale.Number(money._twSponsorshipIncome - before), header);
    }

    [Fact]
    public void The_team_of_the_week_names_ours()
    {
        var mail = new Mail(TeamOfTheWeek, "x", 7,
            carries: new WeeksEleven(default, -1, [theirs._squadController._allPlayers[0]], []));
        Assert.Null(mail.GetBody());
        mail._fixedString1 += $",{ours._squadController._allPlayers[2]._pID}";
        Assert.All([mail.GetHeader(), mail.GetBody()!], x => Assert.Contains(ours._squadController._allPlayers[2]._playerName, x));
    }

    [Fact]
    public void A_mail_that_has_lost_its_point_says_so_and_wants_nothing()
    {
        foreach (var kind in new[] { PlayerSuspended, CupDraw, LoanOfferClub, PlayerWantsToEndCareerWithClub })
        {
            var letter = Letter.Of(new Mail(kind, "x", 7, Mail.DecideNow));
            Assert.Equal((Texts.Get("E_Settled"), 0), (letter.Text, letter.Answers.Count));
        }
        var wish = About(ManagerSigningReq1stString);
        Assert.NotNull(wish.GetBody());
        wish.GetPlayer()!.BlockTransfers(); // another club was quicker
        Assert.Null(wish.GetBody());
    }

    [Theory]
    [InlineData(AgentPlayerOffers, 1)]   // whom the club has already is no news
    [InlineData(ContractsExpiringEndSeason, 2)]
    public void A_list_names_those_who_are_still_there(Kind kind, int count)
    {
        int ourID = ours._squadController._allPlayers[0]._pID, theirID = theirs._squadController._allPlayers[0]._pID;
        Assert.Equal(count, Letter.Of(new Mail(kind, "x", 7, data: $"{ourID},,nobody, {theirID},-1,32000")).Players.Count);
    }

    /// <summary>Whatever is answered, the days go on, and the mail has left the inbox or leads somewhere.</summary>
    [Theory]
    [InlineData(PVXUser.UserRole.Chairman, 0), InlineData(PVXUser.UserRole.Chairman, 1)]
    [InlineData(PVXUser.UserRole.Coach, 0), InlineData(PVXUser.UserRole.Coach, 1)]
    public void Every_answer_settles_its_mail(PVXUser.UserRole role, int place)
    {
        DataManager.CurrentUser!.userRole = role;
        DataManager.CurrentUser.AddCoins(1_000_000, PVXUser.CoinsEarnedMethod.InGame, storeBackup: false);
        foreach (var kind in Enum.GetValues<Kind>())
        {
            MailManager.ClearMail();
            var mail = About(kind);
            MailManager.GetMail(false).Add(mail);
            var answers = Letter.Of(mail).Answers;
            if (place >= answers.Count) continue;
            var outcome = answers[place].Choose();
            Assert.False(outcome.IsRefused, $"{kind}: {outcome.Reason}");
            Assert.True(mail._requiresAction == Mail.Done || answers[place].IsSettledThere, $"{kind} still waits");
            if (outcome.Way is { } way) Assert.Equal(answers[place].LeadsTo, way.To);
        }
    }
}
