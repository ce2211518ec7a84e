namespace Pitchvane.Game;

/// <summary>Loans from and to the user, and the last prospects to be lent when a window closes.</summary>
public static partial class TransferMarket
{
    /// <summary>For one player; after that nobody asks any more.</summary>
    private const int mostLoanOffers = 3;

    private const float prospectsWageShare = 0.6f;

    public static int GetRandomLoanExpireMonth()
    {
        var seasonEnd = DateManager.GetEndOfSeasonDate().Month;
        if (DateManager.gameDate.Month == 1) return Rng.Next(0, 100) < 80 ? seasonEnd : TransferTalks.GetLoanEndDate(3).Month;
        return Rng.Next(0, 300) switch
        {
            < 100 => TransferTalks.GetLoanEndDate(3).Month,
            < 200 => TransferTalks.GetLoanEndDate(6).Month,
            _ => seasonEnd,
        };
    }

    public static void SendLoanOfferForMyPlayer(Player? player, Club? fromClub)
    {
        if (player == null || fromClub == null) return;
        var fee = PhoneCallPopUp.GetLoanFeeBaseOffer(player, fromClub, out var step, out var most);
        DataManager.CurrentUser?.AddLoanOffer(player, fromClub, GetRandomLoanExpireMonth(), AgentTerms.Rounded(fee), step, most);
    }

    /// <summary>Up to two clubs ask for the player, or the user's staff lends him to the one that pays more.</summary>
    public static void FindLoanTargetsForPlayer(Player player, int delay)
    {
        if (player._currentClub == null || player.IsTooHurtForLoan || DataManager.CurrentUser is not { } user) return;
        var clubs = FindSearchingClubs(player, x => x._financeController.GetRemainingWageBudget(false) >= prospectsWageShare * player._wage
            && (x._countryID == player._currentClub._countryID || player._currentClub.GetTier(true) == 1));
        if (clubs.Count == 0) return;
        while (clubs.Count > 2) clubs.RemoveAt(Rng.Next(0, clubs.Count));

        if (!user.leaveLoaningOutPlayersToStaff)
        {
            foreach (var club in clubs) SendLoanOfferForMyPlayer(player, club);
            MailAboutLoanOffers();
            return;
        }
        var (best, highest) = (clubs[0], int.MinValue);
        foreach (var club in clubs)
        {
            var fee = PhoneCallPopUp.GetLoanFeeBaseOffer(player, club, out _, out _);
            if (fee > highest) (best, highest) = (club, fee);
        }
        LendByStaff(player, best, highest, delay);
    }

    /// <summary>A spare prospect of a computer's club, just before the window closes: at home if possible.</summary>
    public static void QuickLoanPlayer(Player player)
    {
        if (player._currentClub is not { } owner || owner == MyClub) return;
        var share = prospectsWageShare * player._wage;
        var clubs = FindSearchingClubs(player, x => x != MyClub && x._financeController.GetRemainingWageBudget(true) >= share);
        if (clubs.Exists(x => x._countryID == owner._countryID)) clubs.RemoveAll(x => x._countryID != owner._countryID);
        if (clubs.Count == 0) return;
        var borrower = clubs[Rng.Next(0, clubs.Count)]._squadController;
        borrower.Loan(player, (int)share, true, false, 0);
        RemoveSearchRequest(borrower._activeSearch);
    }

    /// <summary>In July a club of the same division or higher offers the user one of its prospects.</summary>
    public static void FindLoaneeOffer()
    {
        if (MyClub is not { } club || !club._squadController.CanLoan() || club.GetStaffMember(StaffType.Manager) is not { } manager) return;
        int level = club.GetManagerAttractivenessRating(), tier = club.GetTier(true);
        var room = club._financeController.GetRemainingWageBudget(true);
        var prospects = DataManager.Players.FindAll(x => x._squadStatus == SquadStatus.Prospects
            && x.GetRoundedOverallRating() > level && x.GetRoundedOverallRating() < level + 5
            && x._preferredPlaystyle == manager._preferredPlaystyle && x._currentClub is { } owner && owner != club
            && owner._countryID == club._countryID && !x.IsTransferListed() && !x.IsOnLoan() && !x.IsInjured()
            && prospectsWageShare * x._wage < room && x.GetAge() <= 21 && owner.GetTier(true) <= tier
            && club.CanClubSignPlayer(x) == Utils.ForeignPlayerPolicy.NoRestriction);
        if (prospects.Count == 0) return;
        var prospect = prospects[Rng.Next(0, prospects.Count)];
        var lender = prospect._currentClub!;
        var wage = Math.Min(2.5f * club._financeController.GetAveragePlayerWageBill(), prospect._wage);
        MailManager.AddMail(Mail.MailType.LoanOfferClub, lender.GetStaffMember(StaffType.Manager)?._name ?? lender._clubName, 7, 0,
            Mail.DecideNow, prospect, club: lender, carries: new LoanTerms((int)Utils.RoundToSignificantFigure(wage)));
    }

    /// <summary>A club that found nobody to buy would borrow one of the user's players.</summary>
    internal static void AskUserForLoan(Player player, PlayerSearchRequest request)
    {
        if (MyClub is not { } myClub || request._requestee is not { } club || DataManager.CurrentUser is not { } user) return;
        if (player.IsTooHurtForLoan) return;
        if (club._countryID != myClub._countryID && myClub.GetTier(true) != 1) return;
        if (!user.leaveLoaningOutPlayersToStaff)
        {
            if (club.GetStaffMember(StaffType.Manager) == null || user.GetNumLoanOffersForPlayer(player) >= mostLoanOffers
                || user.HasRefusedToLend(player)) return;
            SendLoanOfferForMyPlayer(player, club);
            MailAboutLoanOffers();
        }
        else if (myClub._squadController.CanLoanOutPlayer(player))
        {
            LendByStaff(player, club, PhoneCallPopUp.GetLoanFeeBaseOffer(player, club, out _, out _), 0);
            RemoveSearchRequest(request);
        }
    }

    private static void LendByStaff(Player player, Club club, int fee, int delay)
    {
        if (MyClub is not { } myClub || !myClub._squadController.CanLoanOutPlayer(player)) return;
        fee = AgentTerms.Rounded(fee);
        var month = GetRandomLoanExpireMonth();
        if (myClub.GetStaffMember(StaffType.Manager) is { } manager)
            MailManager.AddMail(Mail.MailType.ManagerAgreeLoan, manager._name, 7, delay, Mail.WantsAttention, player, club: club,
                carries: new LoanTerms(fee, month));
        club._squadController.Loan(player, fee, true, false, month);
        DataManager.CurrentUser?.ClearLoanOffersForPlayer(player);
    }

    /// <summary>A letter that has not been answered speaks for the new ones as well.</summary>
    private static void MailAboutLoanOffers()
    {
        if (!MailManager.GetMail(unreadOnly: false).Exists(x => x is { _mailType: Mail.MailType.LoanOffers, IsOpen: true }))
            MailManager.AddMail(Mail.MailType.LoanOffers, MailManager.GetFromMyClubAddress(), PVXUser.LoanOffer.DaysToAnswer, 0,
                Mail.DecideNow);
    }

    /// <summary>Clubs of his class that look for somebody in his position.</summary>
    private static List<Club> FindSearchingClubs(Player player, Predicate<Club> suits)
    {
        List<Club> clubs = [];
        foreach (var request in s_searchRequests.GetValueOrDefault(player._position) ?? [])
        {
            if (request._requestee is { _currentLeague: not null } club && club != player._currentClub
                && Math.Abs(club.GetClubRating() - player.GetRoundedOverallRating()) <= 5 && suits(club)
                && club.CanClubSignPlayer(player) == Utils.ForeignPlayerPolicy.NoRestriction) clubs.Add(club);
        }
        return clubs;
    }
}
