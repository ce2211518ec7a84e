using static Pitchvane.Game.Mail;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

public sealed partial record Letter
{
    /// <summary>The user reads it. Without an answer, that was all it wanted.</summary>
    public void Open()
    {
        if (Answers.Count == 0 || Mail._requiresAction == WantsAttention) Mail._requiresAction = Done;
        else if (Mail is { _mailType: ScoutPlayerRecommend, _requiresAction: DecideNow }) Mail._requiresAction = WantsAttention;
        Mail.SetRead();
    }

    /// <summary>Only a look is wanted, and whatever could be answered leads somewhere, or back.</summary>
    public bool OnlyTells => Mail._requiresAction == WantsAttention && Answers.All(x => x.ChangesNothing);

    /// <summary>It leads to another room.</summary>
    public bool HasMoreToRead => Answers.Any(x => x.LeadsTo != Destination.Nowhere);

    /// <summary>Its writer has said it himself. What leads to another room can still be read.</summary>
    public void Hear()
    {
        if (HasMoreToRead) Mail._requiresAction = Done;
        else Open();
    }

    /// <summary>The user turns away from it without an answer. News goes; with two answers it goes on waiting for one.</summary>
    public void Leave()
    {
        if (Answers.Count > 1 || !IsOnlyNews(Mail._mailType)) return;
        SigningDecisions.ForgetRefusal(Mail);
        MailManager.DestroyMail(Mail);
    }

    private static bool IsOnlyNews(MailType kind) => kind is >= ManagerNoNewStaffDealRequest and <= BoardSacksYou
        or >= UpgradeSeatingConfirmed and <= TransferListBlocked or TransferOfferWithdrawn or TransferOfferAccepted or TransferCancelled
        or >= PlayerTransferRequest and <= PlayerNoNewDeal or >= LoanOfferPlayerReject and <= PlayerUnhappyListed or LoanOfferClubAccept
        or >= YourTransferOfferAccepted and <= YourTransferCompleted or >= StaffOfferNo and <= StaffTransferFailed or PlayerUnhappyNoDeal
        or >= ContractRenewalAccepted and <= ContractOfferInterested or >= UpgradeFitnessConfirmed and <= StadiumUpgradeNewContract;
}
