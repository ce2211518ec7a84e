using static Pitchvane.Game.Player.ClubApproachResponse;

namespace Pitchvane.Game;

/// <summary>Asking somebody else's player, or nobody's, to join the user's club.</summary>
public static class PlayerApproach
{
    private const int mostBids = 3;

    /// <summary>He need not ask anybody: his club has agreed a fee, or he has none.</summary>
    public static bool IsFreeToTalk(Player player) => player._currentClub is null ? player.IsFreeAgent : TransferMarket.HasHadBidAccepted(player);

    /// <summary>A coach leaves it to his director.</summary>
    public static bool CanOfferContract(Player player) => IsFreeToTalk(player) && CanApproach(player);

    /// <summary>His club has to be asked first.</summary>
    public static bool CanBid(Player player) => player._currentClub is not null && !IsFreeToTalk(player) && CanApproach(player);

    private static bool CanApproach(Player player) => MyClub is { } club && player._currentClub != club
        && (player._currentClub is null || TransferMarket.IsOpen()) && DateManager.gameDate.Month != 6
        && !player.IsOnLoan() && !player.IsTransferLocked() && DataManager.CurrentUser?.userRole != PVXUser.UserRole.Coach;

    /// <summary>False when somebody has said why not.</summary>
    public static bool IsWelcome(Player player)
    {
        if (MyClub is not { } club || DataManager.CurrentUser is not { } user) return false;
        var agent = Utils.GetAgent(player);
        if (GetClubsObjection(player, club) is { } objection) PanelManager.ShowWarning(club, objection);
        else if (GetAgentsObjection(player, user) is { } refusal) PanelManager.ShowWarning(agent, Texts.Get(refusal));
        else if (TransferMarket.IsPlayerBidOpen(player, out var state) && state == PlayerBidState.wagesProposed) PanelManager.ShowWarning(club, Texts.Get("OfferForPlayerPending"));
        else if (player.GetApproachResponsForRole(club) is not Interested and var answer)
        {
            var no = Texts.Get("NoInterestInJoiningClubOfYourSize");
            if (answer == Persuadable) PanelManager.ShowWarning(agent, no, player);
            else PanelManager.ShowWarning(agent, no);
        }
        else if (TransferMarket.GetNumPlayerBids(player) >= mostBids) PanelManager.ShowWarning(agent, Texts.Get("NotAcceptingOffersForPlayerNow"));
        else return true;
        return false;
    }

    private static string? GetClubsObjection(Player player, Club club) =>
        BoardVeto.OfSigning(player, club) ?? (TransferMarket.HasReachedMaxDailyOffers() ? Texts.Get("NoMoreOffersToday") : null);

    private static Phrase? GetAgentsObjection(Player player, PVXUser user)
    {
        if (TransferMarket.HasPlayerBeenSoldByUsThisSeason(player)) return "ThanksWontBeRejoiningClub";
        if (player.IsTransferLocked() || player.IsOnLoan()) return "CannotMoveClubs";
        if (Utils.HasAgentLostConfidenceInYou(player) && !user.HasPaidToApproachPlayerStaff(player._pID)) return "AgentBusy";
        return null;
    }
}
