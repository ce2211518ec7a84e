using static Pitchvane.Game.Player.ClubApproachResponse;

namespace Pitchvane.Game;

/// <summary>Asking somebody else's player, or nobody's, to join the user's club.</summary>
public static class PlayerApproach
{
    private const int monthsBeforeInterest = 5;

    private static bool IsCoach => DataManager.CurrentUser?.userRole == PVXUser.UserRole.Coach;

    /// <summary>He need not ask anybody: his club has agreed a fee, or he has none.</summary>
    public static bool IsFreeToTalk(Player player) =>
        player._currentClub is null ? player.IsFreeAgent : TransferMarket.HasHadBidAccepted(player);

    public static bool CanOfferContract(Player player) => !IsCoach && IsFreeToTalk(player) && CanApproach(player);

    /// <summary>His club has to be asked first.</summary>
    public static bool CanBid(Player player) => !IsCoach && player._currentClub is not null && !IsFreeToTalk(player) && CanApproach(player);

    /// <summary>A coach leaves it to his director, and asks him for nobody who would not come.</summary>
    public static bool CanAskDirector(Player player) =>
        IsCoach && CanApproach(player) && player.GetApproachResponsForRole(MyClub) != NotInterested;

    /// <summary>Today, in whichever way.</summary>
    public static bool IsPossible(Player player) => CanOfferContract(player) || CanBid(player) || CanAskDirector(player);

    /// <summary>Outside a window, somebody who will soon be free can be told that the user thinks of him.</summary>
    public static bool CanRegisterInterest(Player player) =>
        MyClub is { } club && player._currentClub is { } now && now != club && !TransferMarket.IsOpen()
        && !IsCoach && !player.IsOnLoan() && !player.IsTransferLocked() && !player._retiring
        && player.GetContractStatus() == Utils.ContractStatus.WontRenew
        && player.GetRemainingContractMonths() <= monthsBeforeInterest && player.GetApproachResponsForRole(club) != NotInterested;

    /// <summary>Nobody may talk to him before the next window; for somebody who is on loan for longer it changes nothing.</summary>
    public static bool HasToWait(Player player) => MyClub is { } club && player.Owner != club && !player.IsScholar && !player._retiring
        && !(player.IsOnLoan() && player.GetLoanExpiryDate() > TransferMarket.GetNextOpening())
        && (DateManager.gameDate.Month == 6 || (player._currentClub is not null && !TransferMarket.IsOpen()));

    private static bool CanApproach(Player player) => MyClub is { } club && player._currentClub != club && !player.IsScholar
        && (player._currentClub is null || TransferMarket.IsOpen())
        && DateManager.gameDate.Month != 6 && !player.IsOnLoan() && !player.IsTransferLocked();

    /// <summary>He is kept in mind until the next window opens, or forgotten again.</summary>
    public static void ChangeInterest(Player player)
    {
        if (TransferMarket.HasInterest(player))
        {
            TransferMarket.CancelInterest(player);
            return;
        }
        TransferMarket.AddShortlistedPlayer(player, StaffType.Max);
        TransferMarket.RegisterInterest(player);
    }

    /// <summary>False when somebody has said why not, or when the director deals with it.</summary>
    public static bool IsWelcome(Player player)
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { } user) return false;
        if (GetClubsObjection(player, club) is { } objection) PanelManager.ShowWarning(club, objection);
        else if (GetAgentsObjection(player, user) is { } refusal) PanelManager.ShowWarning(Utils.GetAgent(player), Texts.Get(refusal));
        else if (IsCoach) DirectorsApproach.Make(player, club);
        else if (TransferMarket.IsPlayerBidOpen(player, out var state) && state == PlayerBidState.wagesProposed)
            PanelManager.ShowWarning(club, Texts.Get("OfferForPlayerPending"));
        else return IsFreeToTalk(player) ? IsAgentWilling(player, club) : IsClubWilling(player, player._currentClub!, club);
        return false;
    }

    /// <summary>His club has no more to say after three bids.</summary>
    internal static bool HasClubHeardEnough(Player player)
    {
        if (TransferMarket.GetNumPlayerBids(player) < TransferMarket.MostBids) return false;
        Voice speaker = player._currentClub?.GetStaffMember(StaffType.CommercialManager);
        PanelManager.ShowWarning(speaker.IsNobody ? Utils.GetAgent(player) : speaker, Texts.Get("NotAcceptingOffersForPlayerNow"));
        return true;
    }

    /// <summary>A fee can be agreed for somebody who is still to be talked round.</summary>
    private static bool IsClubWilling(Player player, Club seller, Club club)
    {
        if (HasClubHeardEnough(player)) return false;
        // Some can be had for less than they are worth. Whose club wants more hears that from its manager.
        var least = Math.Min(player.GetGenericPlayerValuation(), player.GetMinFeeThatTheClubWillAccept());
        if (BoardVeto.OfFee(least, club) is { } veto) PanelManager.ShowWarning(club, veto);
        else if (player.GetApproachResponsForRole(club) == NotInterested)
            PanelManager.ShowWarning(seller, Texts.Get("NoInterestInJoiningClubOfYourSize"));
        else return true;
        return false;
    }

    private static bool IsAgentWilling(Player player, Club club)
    {
        var agent = Utils.GetAgent(player);
        if (player.GetApproachResponsForRole(club) is not Interested and var answer)
        {
            var no = Texts.Get(player.IsFreeAgent && player._lastClubID == club._clubID ? "NoWayBackToClub"
                : "NoInterestInJoiningClubOfYourSize");
            if (answer == Persuadable) PanelManager.ShowWarning(agent, no, player);
            else PanelManager.ShowWarning(agent, no);
        }
        else if (TransferMarket.GetNumPlayerBids(player) >= TransferMarket.MostBids)
            PanelManager.ShowWarning(agent, Texts.Get("NotAcceptingOffersForPlayerNow"));
        else return true;
        return false;
    }

    private static string? GetClubsObjection(Player player, Club club) => BoardVeto.OfSigning(player, club)
        ?? (TransferMarket.HasReachedMaxDailyOffers() && !IsNowOrNever(player) ? Texts.Get("NoMoreOffersToday") : null);

    /// <summary>His club has agreed, and tomorrow the window is shut.</summary>
    private static bool IsNowOrNever(Player player) => player._currentClub is not null && TransferMarket.HasHadBidAccepted(player)
        && TransferMarket.IsOpen() && TransferMarket.GetDaysLeftOfTransferWindow() == 0;

    private static Phrase? GetAgentsObjection(Player player, PVXUser user)
    {
        if (TransferMarket.HasPlayerBeenSoldByUsThisSeason(player)) return "ThanksWontBeRejoiningClub";
        if (player.IsTransferLocked() || player.IsOnLoan()) return "CannotMoveClubs";
        if (Utils.HasAgentLostConfidenceInYou(player) && !user.HasPaidToApproachPlayerStaff(player._pID)) return "AgentBusy";
        return null;
    }
}
