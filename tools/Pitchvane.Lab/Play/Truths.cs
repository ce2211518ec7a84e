using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.Newspaper.NewsPaperHeadline;

namespace Pitchvane.Lab;

/// <summary>
/// What must hold in every career, whoever plays it and however: sentences that are asked whenever a day has passed. A new one needs
/// no more than a row.
/// </summary>
internal sealed class Truths
{
    /// <summary>By sentence, what speaks against it, given what was remembered on the day before.</summary>
    private static readonly (string Sentence, Func<Truths, IEnumerable<string>> FindFaults)[] all =
    [
        ("The bank holds what it held yesterday and what the ledger names", before =>
            from club in DataManager.Clubs
            let opening = club._financeController.GetSeasonsOpeningBalance()
            let known = before.openings.GetValueOrDefault(club._clubID, opening)
            where known != opening && !IsNewSeason
            select $"{club._clubName} has {opening - known:N0} from nowhere"),
        ("Wages in the ledger are those of the contracts, less what the user takes in fines", before =>
            from club in Today.DayOfWeek == DayOfWeek.Saturday && !HasOtherWages ? DataManager.Clubs : []
            let bill = club._financeController.GetTotalWageBill(includeLoanees: true)
            let paid = club._financeController[LedgerLine.Wages].LastWeek
            where before.bills.GetValueOrDefault(club._clubID) == bill && (club == Ours ? paid > bill : paid != bill)
            select $"{club._clubName} owes {bill:N0} a week and has paid {paid:N0}"),
        ("What another club pays for one of the user's players comes in on that day, once", before =>
            from club in DataManager.Clubs
            where club == Ours && club == before.sales.Club && !IsNewSeason && !HasLostStaff
            let paid = club._financeController.GetTransferIncome() - before.sales.Earned
            where paid != before.SoldFor
            select $"{club._clubName} were to get {before.SoldFor:N0}, and got {paid:N0}"),
        ("The fee that was agreed for a player is the one that is paid", before =>
            from move in TransferMarket.transferHistory
            where move.to == Ours && !move.IsRenewal && move.timeStamp.Date == Today.AddDays(-1)
            let agreed = before.agreed.GetValueOrDefault(move.playerID, move.fee)
            where move.fee != agreed
            select $"{move.player?._playerName} was to cost {agreed:N0}, and has cost {move.fee:N0}"),
        ("Every club has sold season tickets for a new season", _ =>
            from club in Today is { Month: 6, Day: 16 } ? DataManager.Clubs : []
            where club._currentLeague is not null && club._financeController[LedgerLine.Gate] is { ThisWeek: 0, LastWeek: 0 }
            select $"{club._clubName} has not"),
        ("Whoever plays for a club plays for no other", _ =>
            from club in DataManager.Clubs
            from player in club._squadController._allPlayers
            where player._currentClub != club
            select $"{player._playerName} of {player._currentClub?._clubName} also does for {club._clubName}"),
        ("No two players of a club wear the same number", _ =>
            from club in DataManager.Clubs
            from number in club._squadController._allPlayers.Where(x => x._shirtNumber > 0).GroupBy(x => x._shirtNumber)
            where number.Count() > 1
            select $"{string.Join(" and ", number.Select(x => x._playerName))} of {club._clubName} both have {number.Key}"),
        ("Whoever works for a club works for no other", _ =>
            from club in DataManager.Clubs
            from member in club._staffController._allStaff
            where Staff.IsReal(member) && member!._currentClub != club
            select $"{member!._name} of {member._currentClub?._clubName} also does for {club._clubName}"),
        ("Nobody plays on without a contract", _ =>
            from player in DataManager.Players
            where player._currentClub is not null && player._contractEndDate < Today
            select $"{player._playerName} of {player._currentClub!._clubName} had one until {player._contractEndDate:d MMMM yyyy}"),
        ("Whoever is on loan goes home on the day that was agreed", _ =>
            from player in DataManager.Players
            where player.IsOnLoan() && player._loanExpiryMonth == (IsNewSeason ? 0 : Today.Day == 1 ? Today.AddDays(-1).Month : -1)
            select $"{player._playerName} is still at {player._currentClub?._clubName}"),
        ("Whoever is called up comes back after the break", _ =>
            from player in DataManager.Players
            where player._onInternationalDuty && Today.Month is < 5 or > 7 && !CompetitionManager.IsInternationalBreak(Today.AddDays(-1))
            select $"{player._playerName} of {player._currentClub?._clubName} is still away"),
        ("Nobody begins a match who is banned or hurt", before =>
            from match in FixtureManager.GetFixturesForDate(Today.AddDays(-1))
            where match.IsCompetitive
            from club in new[] { match._homeTeam!, match._awayTeam! }
            from player in club._squadController._lastStartingEleven
            where player.PlayedLastMatch && before.missing.Contains((player._pID, player._playerName))
            select $"{player._playerName} has, for {club._clubName} in {match._compID}"),
        ("Every match is played on its day", _ =>
            from match in FixtureManager.GetFixturesForDate(Today.AddDays(-1))
            where !match._played
            select $"{match._homeTeam?._clubName} and {match._awayTeam?._clubName} did not meet in {match._compID}"),
        ("Nobody has two matches on a day", _ =>
            from match in FixtureManager.GetFixturesForDate(Today)
            where match.IsCompetitive
            from side in new[] { match._homeTeam, match._awayTeam }
            group match by side into club
            where club.Count() > 1
            select $"{club.Key?._clubName ?? "Somebody whom nobody knows"} has {club.Count()}"),
        ("Whoever is out of a cup stays out", _ =>
            from match in FixtureManager.GetFixturesForDate(Today)
            where CompetitionManager.Cups.Any(x => x._compID == match._compID)
            from club in new[] { match._homeTeam!, match._awayTeam! }
            let last = FixtureManager.GetLastXFixturesForClubAndCompetition(club._clubID, match._compID!, 1)
            where last is [var lost] && lost._round < match._round && lost.GetWinnerOfTie() != club
            select $"{club._clubName} play round {match._round} of {match._compID}"),
        ("Tables are made of results", _ =>
            from league in CompetitionManager.Leagues
            let rows = league._teams.ConvertAll(x => x._leagueInfo)
            let results = Today.Day == 1 ? FixtureManager.GetAllFixturesForCompetition(league._compID).FindAll(x => x._played) : null
            where rows.Sum(x => x.won) != rows.Sum(x => x.lost) || rows.Sum(x => x.goalDiff) != 0
                || (results is not null && (rows.Sum(x => x.played), rows.Sum(x => x.goalsFor))
                    != (results.Count * 2, results.Sum(x => x.HomeGoals + x.AwayGoals)))
            select $"Not that of {league.Name}"),
        ("The diary knows every match of the month", _ =>
            from match in FixtureManager.GetFixturesForClubForMonth(Ours, Today.Month) ?? []
            let entry = DataManager.CurrentUser!.diary.GetDaysEvent(match._matchDate)
            where !match._played && match._matchDate >= Today && match._matchDate < Today.AddDays(31)
                && entry is not { todaysEvent: DiaryEvent.match or DiaryEvent.friendly }
            select $"On {match._matchDate:d MMMM} it has {entry?.todaysEvent}, not {match._compID}"),
        ("Whoever trains has something to do", _ =>
            from day in new[] { DataManager.CurrentUser!.diary.GetDaysEvent(Today) }
            where Ours is not null && DiaryManager.IsTrainingAvailable(Today)
                && day is { Training: not (null or TrainingIntensity.dayOff) } && !day.Work.Any()
            select $"Nothing is planned for a day of {day.Training} intensity"),
        ("Builders go when they are done", _ =>
            from job in ConstructionController.activeJobs
            where job.GetRemainingDays() <= 0
            select $"{DataManager.GetClub(job._clubID)?._clubName} still have them at the {job._jobType}"),
        ("Whoever wants to talk to the user is still at his club, unless an injury has ended his career", _ =>
            from talk in TickerTapeList.Messages
            where talk.delay <= 0 && talk.panelType != TickerTapeEntry.TickerTapePanelType.PlayerRetiresDueToInjury
                && (talk.GetMsgPlayer() is { } player ? player._currentClub != Ours && player.Owner != Ours
                : talk.GetMsgStaff() is { IsCaretaker: false } member && member._currentClub != Ours)
            let words = Conversation.Of(talk)
            where words is not null
            select $"{words.Speaker?.Name} is not, and says: {words.Text}"),
        ("Letters speak of people as they are today", _ =>
            from mail in MailManager.GetMail(unreadOnly: false)
            let player = mail.GetPlayer()
            where player is not null && !IsTrue(mail, player)
            let text = Letter.Of(mail).Text
            where text != Texts.Get("E_Settled")
            select $"{player._playerName} is at {player._currentClub?._clubName ?? "no club"}, and {mail._mailType} says: {text}"),
        ("Front pages speak of people as they are today", _ =>
            from page in DataManager.UserMsgData()?.newspaperData ?? []
            let about = page.Topic
            where !IsTrue(page.PendingNewsPaperHeadline, about)
            select $"{page.PendingNewsPaperHeadline} is about {about.Player?._playerName} of {about.Player?._currentClub?._clubName}, "
                + $"or {about.Member?._name} of {about.Member?._currentClub?._clubName}"),
    ];

    /// <summary>By the ids of the clubs: what each began the season with, and what it pays a week.</summary>
    private readonly Dictionary<int, int> openings = [], bills = [];

    /// <summary>By the ids of the players, the fees to which their clubs have said yes.</summary>
    private Dictionary<int, int> agreed = [];

    /// <summary>The user's, what it has earned by sales this season, and who had come and gone.</summary>
    private (Club? Club, int Earned, TransferHistory[] Moves) sales;

    /// <summary>Who could not play: a youngster may take the id of somebody whom nobody needs.</summary>
    private HashSet<(int Id, string Name)> missing = [];

    private static DateTime Today => DateManager.gameDate.Date;

    /// <summary>Its first morning.</summary>
    private static bool IsNewSeason => Today is { Month: 6, Day: 8 };

    /// <summary>
    /// While the market is open, as a month ends and in summer people come and go on the day of the wages; after the league's last match
    /// the user's side may get a bonus with them.
    /// </summary>
    private static bool HasOtherWages =>
        TransferMarket.IsOpen() || Today.Day == 1 || Today.Month == 6 || Ours?._currentLeague?.AllPlayed() == true;

    /// <summary>All who have left the user's club since yesterday morning together; administrators sell at midnight.</summary>
    private int SoldFor => TransferMarket.transferHistory.Except(sales.Moves)
        .Where(x => x.from == Ours && !x.IsRenewal).Sum(x => Math.Max(x.fee, 0));

    /// <summary>Since yesterday. Whoever wants them has to pay, too.</summary>
    private static bool HasLostStaff =>
        StaffTransferMarket.globalStaffTransferHistory.Exists(x => x.from == Ours && x.timeStamp.Date >= Today.AddDays(-1));

    private static Club? Ours => GameController.Instance?._myClub;

    /// <summary>Nobody has a career at the title.</summary>
    public void Check()
    {
        if (GameController.Instance is null) return;
        foreach (var (sentence, findFaults) in all)
            if (findFaults(this).FirstOrDefault() is { } fault) throw new PlayFailure($"{sentence}? {fault}");
        foreach (var club in DataManager.Clubs)
        {
            openings[club._clubID] = club._financeController.GetSeasonsOpeningBalance();
            bills[club._clubID] = club._financeController.GetTotalWageBill(includeLoanees: true);
        }
        sales = (Ours, Ours?._financeController.GetTransferIncome() ?? 0, [.. TransferMarket.transferHistory]);
        agreed = DataManager.Players.Where(x => x._currentClub is not null && TransferMarket.HasHadBidAccepted(x))
            .ToDictionary(x => (int)x._pID, TransferMarket.GetLastPlayerBidAmount);
        missing = [.. DataManager.Players.Where(x => x.IsSuspended() || x.IsInjured()).Select(x => ((int)x._pID, x._playerName))];
    }

    /// <summary>Whoever has come is here, and whoever has gone is not.</summary>
    private static bool IsTrue(Newspaper.NewsPaperHeadline page, PageTopic about) => page switch
    {
        NewSigningFans1 or NewSigningFans3 or LoanSigningPermanent or Newspaper.NewsPaperHeadline.YouthPlayerPromoted =>
            about.Player?._currentClub == Ours,
        BigSigning or MajorRenewalPlayer => about.Player is { _currentClub: not null },
        PlayerSold => about.Player is { _currentClub: { } buyer } && buyer != Ours,
        PlayerRumour => about.Player is { _currentClub: { } club } && club != about.OtherClub,
        StaffSign or InterimManager => about.Member?._currentClub == Ours,
        MajorRenewalStaff or ManagertoLeave => about.Member is { _currentClub: not null },
        Managersacked1 or Managersacked3 or Managerleaves => about.Member is { } leaver && leaver._currentClub != Ours,
        TopTierManagerSacked or ManagerResigns => about.Member is { } leaver && leaver._currentClub != about.OtherClub,
        PersonRetires => about.WhoRetires is { Member.IsRetired: true } or { Player.IsRetired: true },
        _ => true,
    };

    /// <summary>What the letter says of him, or asks for.</summary>
    private static bool IsTrue(Mail mail, Player player) => mail._mailType switch
    {
        PlayerPreInterest or PlayerPreInterestNo or ShortlistPlayerFree or AgentPlayerOffer => player._currentClub is null,
        LoanExpired or LoanToBuy => player._currentClub is null || player._currentClub == mail.GetClub(),
        ContractOfferInterested => player.IsFreeAgent || (TransferMarket.HasHadBidAccepted(player) && TransferMarket.IsOpen()),
        LoanOfferClub => !player.IsOnLoan() && !player.IsInjured() && player._currentClub == mail.GetClub() && TransferMarket.IsOpen(),
        TransferOfferReceived1 or TransferOfferReceived2 or TransferOfferReceived3 or OfferWithNoFee or TransferAgreePayement
            or TransferCompletedAdvisor or TransferOfferDirectorAsk or TransferOfferDirectorNegAsk =>
            player._currentClub == Ours && TransferMarket.IsOpen(),
        ManagerSigningReq1stString or ManagerSigningReq1stStringUpgrade or ManagerSigningReqReserve or ManagerSigningReqReserveUpgrade
            or U23ManagerSigningReq or U23ManagerSigningReqSS or ScoutPlayerRecommend or ScoutYouthPlayerRecommend2 =>
            player._currentClub != Ours && !player.IsTransferLocked() && !player.IsOnLoan(),
        PlayerWantsImprovedDeal or PlayerWantsImprovedContract or PlayerInDemandWantsNewDeal or PlayerWantsToEndCareerWithClub
            or PlayerWantsDeal or ManagerNewPlayerDealRequest => player.Owner == Ours,
        PlayerSuspended or PlayerSuspendedManyYellows => player._currentClub == Ours,
        _ => !player.IsRetired || Letter.Of(mail).Answers.All(x => x.LeadsTo != Destination.Player),
    };
}
