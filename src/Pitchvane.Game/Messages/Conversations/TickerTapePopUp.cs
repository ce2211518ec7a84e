using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What the user's answers in a conversation do.</summary>
public static class TickerTapePopUp
{
    private const int NewOwnersThanks = 15_000;

    /// <summary>He agrees, or has heard what he cannot change.</summary>
    public static void OnAccept(TickerTapeEntry talk)
    {
        switch (talk.panelType)
        {
            case TickerTapePanelType.EndSeasonContractDismiss when talk.param1 > 0:
                PanelManager.ShowTickerTapeMessage(talk.GetMsgClub(), TickerTapePanelType.ContractDismissCompensation, null, "ButtonOkay", -1, talk.param1);
                break;
            case TickerTapePanelType.EndSeasonContractDismiss:
                LeaveDismissed(coins: 0);
                break;
            case TickerTapePanelType.ContractDismissCompensation:
                LeaveDismissed(talk.param1);
                break;
            case TickerTapePanelType.EndSeasonExpireDismiss or TickerTapePanelType.EndSeasonExpireDismissRep
                or TickerTapePanelType.ContractOfferDeclineNoContract:
                LeaveWithHeadline(NewsPaperHeadline.ContractExpired);
                break;
            case TickerTapePanelType.BoardSacksYou:
                LeaveClub(fired: true);
                break;
            case TickerTapePanelType.NewBoardWantsNewDirector:
                Pay(NewOwnersThanks);
                LeaveClub(fired: true);
                break;
        }
    }

    /// <summary>Out of work, of his own will or not.</summary>
    public static void LeaveClub(bool fired)
    {
        if (DataManager.CurrentUser is not { } user) return;
        user.firedFromJob = fired;
        GameController.Instance?.SetClub(null, -1, customClub: false, anyClubMode: false, user.userRole);
    }

    private static void LeaveDismissed(int coins)
    {
        if (MyClub is not null && coins > 0) Pay(coins);
        JobManager.UpdateJobs();
        LeaveWithHeadline(NewsPaperHeadline.ContactDismissed);
    }

    /// <summary>Whoever leaves takes no news of his club along, so the papers write of it afterwards.</summary>
    private static void LeaveWithHeadline(NewsPaperHeadline page)
    {
        var club = DataManager.CurrentUser is { InBoardroom: true } ? MyClub : null;
        LeaveClub(fired: true);
        if (club is not null) SetPendingNewspaper(page, club._clubID, null, -1, -1, 1);
    }

    private static void Pay(int coins) => DataManager.CurrentUser?.AddCoins(coins, PVXUser.CoinsEarnedMethod.InGame, storeBackup: true);
}
