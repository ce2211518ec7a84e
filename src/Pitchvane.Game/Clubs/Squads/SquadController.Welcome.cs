using static Pitchvane.Game.Newspaper;

namespace Pitchvane.Game;

/// <summary>What a signing sets off at the user's club.</summary>
public partial class SquadController
{
    private void WelcomeToOurClub(Player player, Club? seller, int fee, bool scholar)
    {
        CountSigning(fee);
        player._shirtNumber = (sbyte)GetNewShirtNumber(player);
        UpdateSquadStatuses(false);
        MoraleManager.UpdateMoraleAfterHiringPlayer(player);
        int rating = player.GetRoundedOverallRating(), clubRating = _parentClub.GetClubRating();
        if (scholar) SetPendingNewspaper(NewsPaperHeadline.YouthPlayerPromoted, player);
        else
        {
            if (player._optionToBuy)
                SetPendingNewspaper(NewsPaperHeadline.LoanSigningPermanent, new(player, _parentClub));
            else if (!IsSigningPending(player)) LetFansComment(player, rating - clubRating);
            LetStaffComment(player, isBetterThanOurs: rating > clubRating + 1);
        }
        TransferMarket.AddToTransferHistory(player, DateManager.gameDate, seller, _parentClub, fee);
        if (TransferMarket.IsShortlisted(player)) TransferMarket.RemoveShortlistedPlayer(player);
        SettleSearch(player);
        if (rating > clubRating + 4 || (rating < clubRating - 4 && player.GetAge() >= 22))
            _parentClub.AdjustFanbaseByPercentage(1 + 0.001f * (rating - clubRating), true);
        if (!scholar) ShowAsNewSigning(player, fee, rating, clubRating);
        _parentClub.CheckBudgets(false);
    }

    private static void CountSigning(int fee)
    {
        if (DataManager.CurrentUser is not { } user) return;
        user.PlayersSigned++;
        user.playerPurchases += fee;
        if (user.PlayersSigned >= 50) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Sign50Players);
        if (user.PlayersSigned >= 100) AchievementManager.UnlockAchievement(AchievementManager.Achievement.Sign100Players);
        if (fee >= 1_000_000) AchievementManager.UnlockAchievement(AchievementManager.Achievement.SignPlayer1Mil);
        if (fee >= 10_000_000) AchievementManager.UnlockAchievement(AchievementManager.Achievement.SignPlayer10Mil);
        if (fee >= 30_000_000) AchievementManager.UnlockAchievement(AchievementManager.Achievement.SignPlayer30Mil);
        if (fee >= 50_000_000) AchievementManager.UnlockAchievement(AchievementManager.Achievement.SignPlayer50Mil);
    }

    /// <param name="lead">How much better he is than the squad.</param>
    private static void LetFansComment(Player player, int lead)
    {
        if (lead > 1) SetPendingNewspaper(NewsPaperHeadline.NewSigningFans1, player);
        else if (lead < -2) SetPendingNewspaper(NewsPaperHeadline.NewSigningFans3, player);
    }

    /// <summary>Of several who come on one day only the first is marvelled at.</summary>
    private void LetStaffComment(Player player, bool isBetterThanOurs)
    {
        var manager = _parentClub.GetStaffMember(StaffType.Manager);
        var wanted = TransferMarket.WasPlayerRecentManagerRequest(player._pID, out _) || TransferMarket.WasTransferTarget(player._pID);
        if (IsUserInTheBoardroom && wanted) Say(manager, TickerTapeEntry.TickerTapePanelType.ManagerHappyPlayerSigned);
        else if (manager != null && isBetterThanOurs && !player._optionToBuy && player.GetRoundedOverallRating() >= manager.GetRating() + 3
            && !TickerTapeList.IsTickerTapePending(TickerTapeEntry.TickerTapePanelType.ManagerLikesNewSigning))
            Say(DataManager.CurrentUser?.userRole switch
            {
                PVXUser.UserRole.Manager => _parentClub.GetAssistantManager(),
                PVXUser.UserRole.Coach => null,
                _ => manager,
            }, TickerTapeEntry.TickerTapePanelType.ManagerLikesNewSigning);

        void Say(Staff? speaker, TickerTapeEntry.TickerTapePanelType kind) =>
            PanelManager.ShowTickerTapeMessage(speaker, kind, null, "ButtonOkay", 1, player);
    }

    /// <summary>A search ends with the player it was for; a cover player only leaves the first choice to be found.</summary>
    private void SettleSearch(Player player)
    {
        if (_activeSearch is not { } search) return;
        if (player._position == search._position) TransferMarket.RemoveSearchRequest(search);
        else if (player._position == search._backupPosition) search._backupPosition = search._position;
    }

    private static void ShowAsNewSigning(Player player, int fee, int rating, int clubRating)
    {
        if (DataManager.UserMsgData() is not { } story) return;
        if (rating < 84 && !(fee > 0 ? rating > clubRating - 2 : rating > clubRating + 4)) return;
        var shown = story.ShowNewSigningPlayerID == 0 ? null : DataManager.GetPlayer(story.ShowNewSigningPlayerID);
        if (shown == null || shown.GetRoundedOverallRating() < rating) story.ShowNewSigningPlayerID = player._pID;
    }
}
