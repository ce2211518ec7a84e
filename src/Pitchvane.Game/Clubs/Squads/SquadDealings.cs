using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>What the user does with one of his players straight from a list: to and off the transfer list, on loan and back.</summary>
public static class SquadDealings
{
    private const int daysBeforeSale = 91, mailDays = 14;

    private static bool IsRefused => DataManager.CurrentUser is { userRole: PVXUser.UserRole.Coach } user
        && !user.userMessageData.WillClubLetPlayerManagerHandleTransaction();

    public static bool CanChangeListing(Player player) => IsOurs(player) && TransferMarket.IsOpen()
        && !player.IsOnLoan() && !player.IsTransferLocked() && player.GetTimeInJob() >= daysBeforeSale;

    public static bool CanRecall(Player player) => MyClub?._squadController.IsLoanedOutFromThisClub(player) == true;

    public static bool CanOfferForLoan(Player player) =>
        IsOurs(player) && TransferMarket.IsOpen() && !player.IsOnLoan() && !player.IsInjured();

    /// <summary>Lists him at his value, or takes him off the list.</summary>
    public static void ChangeListing(Player player)
    {
        if (player.IsTransferListed())
        {
            if (IsRefused) Refuse(TickerTapePanelType.DirectorRefusedKeep);
            else Unlist(player);
        }
        else if (IsRefused && player._squadStatus != SquadStatus.Surplus) Refuse(TickerTapePanelType.TransferlistingRefDir);
        else if (player._currentClub is { _squadController.CanSpareSomebody: false })
            Block(player, player.GetGenericPlayerValuation());
        else List(player, player.GetGenericPlayerValuation());
    }

    /// <summary>Calls him back, or asks around for a club that would have him.</summary>
    /// <returns>What there is to say about it.</returns>
    public static Phrase Loan(Player player)
    {
        if (MyClub is not { } club) return default;
        if (club._squadController.IsLoanedOutFromThisClub(player))
        {
            club._squadController.RetrieveLoan(player, earlyRecall: false);
            return "E_LoanRecalled";
        }
        if (player.IsOnLoan()) return default;
        if (DataManager.CurrentUser?.GetNumLoanOffersForPlayer(player) > 0) return "E_LoanAcceptedRepeat";
        TransferMarket.FindLoanTargetsForPlayer(player, delay: 1);
        return "E_LoanAccepted";
    }

    private static bool IsOurs(Player player) => MyClub is { } club && player._currentClub == club;

    internal static void List(Player player, int price)
    {
        player.TransferListPlayer(price);
        PanelManager.ShowNotification(Texts.Get(MailManager.GetFromMyClubAddress()),
            Texts.Get("PlayerNameTransferListed", player._playerName), doWaitForDismiss: false);
        if (!MailManager.DoesMailForPlayerExist(Mail.MailType.TransferOfferReceived1, player)
            && !MailManager.DoesMailForPlayerExist(Mail.MailType.OfferWithNoFee, player))
            TransferMarket.FindImmediateBuyersForPlayer(player, price, sellByBoard: false);
    }

    private static void Unlist(Player player)
    {
        player.ResetPlayerTransferState();
        MailManager.AddMail(Mail.MailType.TransferListRemoval, MailManager.GetFromMyClubAddress(),
            mailDays, 0, Mail.WantsAttention, player);
    }

    /// <summary>The squad is too small to lose anybody.</summary>
    internal static void Block(Player player, int price)
    {
        var asDirector = DataManager.CurrentUser?.userRole == PVXUser.UserRole.Director;
        MailManager.AddMail(asDirector ? Mail.MailType.TransferListBlocked : Mail.MailType.TransferBlockedChairman,
            MailManager.GetFromMyClubAddress(), mailDays, 0, Mail.WantsAttention, player, club: MyClub,
            carries: asDirector ? new Amount(price) : null);
    }

    private static void Refuse(TickerTapePanelType answer) => PanelManager.ShowTickerTapeMessage(MyClub, answer, null, "ButtonOkay", -1);
}
