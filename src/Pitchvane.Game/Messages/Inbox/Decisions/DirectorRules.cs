using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>The director of football haggles over a player of the user, who only manages or coaches.</summary>
internal static class DirectorRules
{
    public static void Negotiate(Mail mail)
    {
        if (mail.GetPlayer() is not { } player || mail.GetClub() is not { } bidder) return;
        var bid = Bid.Of(mail);
        var final = Math.Max(bid.Opening,
            TransferTalks.GetFinalOfferBasedOnInitialOfferAndRandomBids(player, bidder, bid.Fee, bid.OfferType));
        if (final < (int)(player.GetValuationModifierForManagerMode() * player.GetGenericPlayerValuation()))
        {
            if (DataManager.UserMsgData()?.WillClubLetPlayerManagerHandleTransaction() == true)
                Write(MailType.TransferOfferDirectorNegAsk, 7, DecideNow, bid.Wage);
            else Write(MailType.TransferOfferDirectorNegNotagreed, 3);
            return;
        }
        if (TransferTalks.GetPlayerAcceptedWage(player) > bid.Wage && Rng.Next(0, 100) >= 50)
        {
            SaleRules.CallOff(mail);
            return;
        }
        if (SaleRules.Sell(mail, final, mailDelay: 1)) Write(MailType.TransferOfferDirectorNegSold, 3);

        void Write(MailType kind, int expiry, int wanted = WantsAttention, int wage = 0) => MailManager.AddMail(kind,
            MailManager.GetFromMyClubAddress(), expiry, 0, wanted, player, club: bidder, carries: new Bid(final, wage));
    }
}
