namespace Pitchvane.Game;

public static partial class MailManager
{
    /// <summary>Kinds that make no sense once their player has no club any more.</summary>
    private static readonly Mail.MailType[] aboutPlayers =
    [
        Mail.MailType.TransferOfferReceived1, Mail.MailType.TransferOfferReceived2, Mail.MailType.TransferOfferReceived3,
        Mail.MailType.OfferWithNoFee, Mail.MailType.PlayerSuspended, Mail.MailType.PlayerSuspendedManyYellows,
        Mail.MailType.ScoutPlayerRecommend, Mail.MailType.AgentPlayerOffer, Mail.MailType.TransferOfferWithdrawn,
        Mail.MailType.TransferListRemoval, Mail.MailType.TransferListAccepted, Mail.MailType.TransferListBlocked,
        Mail.MailType.TransferCancelled, Mail.MailType.PlayerTransferRequest, Mail.MailType.ManagerEnquiryPlayer,
        Mail.MailType.LoanEnquiryPlayerRefused, Mail.MailType.LoanEnquiryPlayerBlocked,
        Mail.MailType.LoanOfferPlayerReject, Mail.MailType.LoanOfferClub, Mail.MailType.YourTransferOfferAccepted,
        Mail.MailType.YourTransferCompleted, Mail.MailType.PlayerWantsImprovedDeal, Mail.MailType.TransferBlocked,
        Mail.MailType.TransferBlockedChairman, Mail.MailType.PlayerSoldByBoard, Mail.MailType.TransferCompletedAdvisor,
    ];

    public static void DestroyMail(Mail mail) => Remove(mail, _mailBox);

    public static void ClearMailOfType(Mail.MailType type) => Clear(x => x._mailType == type);

    public static void ClearMailFromBank() => Clear(x => x.IsFromBank);

    public static void ClearMailForPlayer(Mail.MailType type, Player player) => Clear(x => IsAbout(x, type, player));

    public static void ClearMailForStaff(Mail.MailType type, Staff staff) =>
        Clear(x => x._mailType == type && x.GetStaff() == staff);

    public static void ClearMailForPost(Mail.MailType type, StaffType post) => Clear(x => x._mailType == type && Post.Of(x) == post);

    /// <summary>Whoever has signed again waits for no offer, and for no answer to his own.</summary>
    public static void ClearContractWishes(Player? player, Staff? member)
    {
        // Whoever wanted to stay for good does stay: he is not disappointed like somebody who hears nothing.
        if (player is not null) _mailBox.RemoveAll(x => IsAbout(x, Mail.MailType.PlayerWantsToEndCareerWithClub, player));
        Clear(x => x._mailType is Mail.MailType.PlayerWantsDeal or Mail.MailType.ManagerNewPlayerDealRequest
            or Mail.MailType.ManagerKeyPlayerDealRequest or Mail.MailType.ManagerNewStaffDealRequest
            or Mail.MailType.PlayerInDemandWantsNewDeal
            && x.GetPlayer() == player && x.GetStaff() == member);
    }

    /// <summary>Whoever is back is not called up any more.</summary>
    public static void ClearCallUps() => Clear(x => x._mailType is Mail.MailType.InternationalCallupsU21
        or >= Mail.MailType.InternationalCallups and <= Mail.MailType.SquadAnnounced or Mail.MailType.SquadAnnouncedQ);

    /// <summary>The sponsors who would have a space.</summary>
    public static void ClearSponsorOffers(SponsorshipType space) =>
        Clear(x => x._mailType is Mail.MailType.SponsorOfferGood or Mail.MailType.SponsorOfferNotGood && SponsorTerms.Of(x).Space == space);

    /// <summary>That a sponsor is about to leave a space, or has left it.</summary>
    public static void ClearSponsorFarewells(SponsorshipType space) =>
        Clear(x => x._mailType is Mail.MailType.SponsorNoRenewal or Mail.MailType.SponsorNoRenewalTargetsHit
            or Mail.MailType.SponsorshipExpired && SponsorTerms.Of(x).Space == space);

    public static void ClearNullPlayerEmails(Mail.MailType type) =>
        Clear(x => x._mailType == type && x.GetPlayer()?._currentClub is null);

    public static void ClearNullPlayerEmails()
    {
        foreach (var type in aboutPlayers) ClearNullPlayerEmails(type);
    }

    public static void ClearReadAndActionedEmails() => Clear(_mailBox, IsFinished);

    /// <summary>Empties the mailbox without asking anybody, as at a change of job.</summary>
    public static void ClearMail(bool includingPending = true)
    {
        _mailBox.Clear();
        if (includingPending) _pendingMail.Clear();
        MailBoxUpdated?.Invoke();
    }

    private static void Clear(Predicate<Mail> wanted)
    {
        Clear(_mailBox, wanted);
        Clear(_pendingMail, wanted);
    }

    private static void Clear(List<Mail> box, Predicate<Mail> wanted)
    {
        for (var i = box.Count - 1; i >= 0; i--)
        {
            // Removing one mail can add others, but only at the end.
            var mail = box[i];
            if (!wanted(mail)) continue;
            mail.OnDestroy();
            Remove(mail, box);
        }
    }

    private static void Remove(Mail mail, List<Mail> box)
    {
        if (mail._mailType == Mail.MailType.PlayerWantsToEndCareerWithClub) PlayerReacts(mail);
        if (IsBid(mail._mailType) && mail.GetPlayer() is { } player)
            TransferMarket.OfferAnswered(player, mail.GetClub(), Bid.Of(mail).Fee);
        box.Remove(mail);
    }

    /// <summary>A club would buy one of the user's players.</summary>
    internal static bool IsBid(Mail.MailType type) => type is Mail.MailType.TransferOfferReceived1 or Mail.MailType.TransferOfferReceived2
        or Mail.MailType.TransferOfferReceived3 or Mail.MailType.OfferWithNoFee or Mail.MailType.TransferOfferDirectorAsk;

    /// <summary>A bid, or the last question before the money is paid.</summary>
    internal static bool IsOpenSale(Mail.MailType type) => IsBid(type) || type is Mail.MailType.TransferOfferDirectorNegAsk
        or Mail.MailType.TransferAgreePayement or Mail.MailType.TransferCompletedAdvisor;

    /// <summary>He offered to stay for good and got no answer.</summary>
    private static void PlayerReacts(Mail mail)
    {
        if (MyClub is not { } club || mail.GetPlayer() is not { } player) return;
        if (player._currentClub != club || player.GetRemainingContractMonths() > 49) return;
        if (Rng.Next(0, 100) > 49)
        {
            AddMail(Mail.MailType.PlayerReactionPositive, mail._sender, 7, 0, Mail.WantsAttention, player);
            return;
        }
        AddMail(Mail.MailType.PlayerReactionNegative, mail._sender, 7, 0, Mail.WantsAttention, player);
        player.SetWontRenewContract();
        player._morale = 35;
    }
}
