using static Pitchvane.Game.Mail.MailType;
using Kind = Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Lab;

/// <summary>The user's mail, with one of every sort that lies beside a letter.</summary>
internal static class InboxScreens
{
    private static readonly Kind[] news =
    [
        Friendlies, PlayerSuspended, BudgetIncreaseRequestRefused, PlayerBehaviour1, AnnualTaxPaid, YouthPlayerPromoted,
        FansNotHappyFacilities, InternationalCallups, WeeklyFinance,
        PlayerWantsDeal, UpgradeSeatingConfirmed, ManagerNewPlayerDealRequest,
    ];

    public static void Define()
    {
        Show("inbox", TransferOfferReceived2);
        Show("inbox-long", TransferOfferReceived3, _ => LengthenNames());
        Show("inbox-comparison", ManagerSigningReq1stString);
        Show("inbox-player-club", LoanOfferClub);
        Show("inbox-sold", TransferCompleted);
        Show("inbox-staff", StaffApproachRequest);
        Show("inbox-sponsor", SponsorOfferGood);
        Show("inbox-players", ContractsExpiringEndSeason);
        Show("inbox-contracts", BoardContractsExpiring, LetContractsEnd);
        Show("inbox-loans", LoanOffers, x => MarketScreens.AskForLoans(x, offers: 5));
        Show("inbox-targets", CostliestPlaces);
        Show("inbox-applicants", MultipleStaffJobApply);
        Show("inbox-price", AdvertisingSpaceAvailable);
        Show("inbox-words", BoardDemandsResignation);
        Show("inbox-unheard", SaidInPassing);
        Exhibits.Define("inbox-empty", () =>
        {
            MidSeason.Open();
            MailManager.ClearMail();
            Open(null);
        });
        Exhibits.Define("inbox-no-club", () =>
        {
            var club = MidSeason.Open();
            MailManager.ClearMail();
            GameController.Instance!._myClub = null;
            Open(Write(JobEmail1, club, Mail.DecideNow));
        });
    }

    private static void Show(string name, Kind kind, Action<Club>? prepare = null) => Exhibits.Define(name, () =>
    {
        var club = MidSeason.Open(role: PVXUser.UserRole.Director);
        prepare?.Invoke(club);
        MailManager.ClearMail();
        for (var i = 0; i < news.Length; i++)
        {
            var mail = Write(news[i], club, i % 4 == 3 ? 5 : Mail.Done);
            mail._appearDate = DateManager.gameDate.Date.AddDays(i - news.Length);
            mail._read = i < news.Length - 3;
        }
        Open(Write(kind, club, Mail.DecideNow));
    });

    internal static Mail Write(Kind kind, Club club, int requiresAction)
    {
        var players = club._squadController._allPlayers;
        var other = DataManager.Clubs.Find(x => x != club && x._currentLeague == club._currentLeague)!;
        var isAboutStaff = kind is StaffApproachRequest;
        var isAboutStranger = kind is ManagerSigningReq1stString or LoanOfferClub or TransferCompleted;
        var player = isAboutStaff ? null : (isAboutStranger ? other._squadController._allPlayers : players).MaxBy(x => x._overall);
        var list = kind == MultipleStaffJobApply
            ? other._staffController._allStaff.OfType<Staff>().Select(x => x._staffID)
            : (kind == CostliestPlaces ? other._squadController._allPlayers : players).Take(7).Select(x => x._pID);
        Phrase sender = kind is TransferOfferReceived2 or TransferOfferReceived3 or LoanOfferClub
            ? Phrase.Plain(Mail.GetManagerAtClubAddressLine(other)) : MailManager.GetFromMyClubAddress();
        MailManager.AddMail(kind, sender, 14, 0, requiresAction, player,
            isAboutStaff ? club.GetStaffMember(StaffType.Physiotherapist) : null, other,
            MailContents.Of(kind, FixtureManager.GetNextFixtureForClub(club)!),
            MailContents.Names(kind, club) ?? string.Join(',', list));
        return MailManager.GetMail(false)[^1];
    }

    /// <summary>Some are wanted, some would rather go, and one has been let go.</summary>
    private static void LetContractsEnd(Club club)
    {
        DateManager.SetDate(new DateTime(2024, 4, 1));
        var ending = club._squadController._allPlayers.Where((_, i) => i % 3 == 0).ToList();
        foreach (var player in ending) player.SetContract(player._contractStartDate, new DateTime(2024, 6, 30));
        (ending[1]._isToLeave, ending[2]._wontRenew) = (true, true);
    }

    private static void LengthenNames()
    {
        foreach (var player in DataManager.Players) player._playerName += "-Featherstonehaugh";
        foreach (var club in DataManager.Clubs) club._clubName += " and District Wanderers";
    }

    private static void Open(Mail? mail)
    {
        HubScene.Open();
        Destinations.Go(new Way(Destination.Inbox, Mail: mail));
    }
}
