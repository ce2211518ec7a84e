using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Lab;

/// <summary>What must hold in every career, asked whenever a day has passed.</summary>
internal sealed class Truths
{
    /// <summary>By sentence, what speaks against it.</summary>
    private static readonly (string Sentence, Func<Truths, IEnumerable<string>> FindFaults)[] all =
    [
        ("The bank holds what it held yesterday and what the ledger names", before =>
            from club in DataManager.Clubs
            let opening = club._financeController.GetSeasonsOpeningBalance()
            let known = before.openings.GetValueOrDefault(club._clubID, opening)
            where known != opening && !IsNewSeason
            select $"{club._clubName} has {opening - known:N0} from nowhere"),
        ("Whoever plays for a club plays for no other", _ =>
            from club in DataManager.Clubs
            from player in club._squadController._allPlayers
            where player._currentClub != club
            select $"{player._playerName} of {player._currentClub?._clubName} also does for {club._clubName}"),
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
            where player.IsOnLoan() && (IsNewSeason || (Today.Day == 1 && player._loanExpiryMonth == Today.AddDays(-1).Month))
            select $"{player._playerName} is still at {player._currentClub?._clubName}"),
        ("Every match is played on its day", _ =>
            from match in FixtureManager.GetFixturesForDate(Today.AddDays(-1))
            where !match._played
            select $"{match._homeTeam?._clubName} and {match._awayTeam?._clubName} did not meet in {match._compID}"),
        ("Tables add up", _ =>
            from league in CompetitionManager.Leagues
            let rows = league._teams.ConvertAll(x => x._leagueInfo)
            where rows.Sum(x => x.won) != rows.Sum(x => x.lost) || rows.Sum(x => x.goalDiff) != 0
                || rows.Exists(x => x.played != x.won + x.drawn + x.lost)
            select $"{league.Name}"),
        ("Letters speak of people as they are today", _ =>
            from mail in MailManager.GetMail(unreadOnly: false)
            let player = mail.GetPlayer()
            where player is not null && !IsTrue(mail, player)
            let text = Letter.Of(mail).Text
            where text != Texts.Get("E_Settled")
            select $"{player._playerName} is at {player._currentClub?._clubName ?? "no club"}, and {mail._mailType} says: {text}"),
    ];

    /// <summary>What each club began the season with, by its id.</summary>
    private readonly Dictionary<int, int> openings = [];

    private static DateTime Today => DateManager.gameDate.Date;

    /// <summary>Its first morning.</summary>
    private static bool IsNewSeason => Today is { Month: 6, Day: 8 };

    private static Club? Ours => GameController.Instance?._myClub;

    /// <summary>Nobody has a career at the title.</summary>
    public void Check()
    {
        if (GameController.Instance is null) return;
        foreach (var (sentence, findFaults) in all)
            if (findFaults(this).FirstOrDefault() is { } fault) throw new PlayFailure($"{sentence}? {fault}");
        foreach (var club in DataManager.Clubs) openings[club._clubID] = club._financeController.GetSeasonsOpeningBalance();
    }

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
