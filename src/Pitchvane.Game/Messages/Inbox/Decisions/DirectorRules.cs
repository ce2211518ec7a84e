using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>The director of football haggles over a player of the user, who only manages or coaches.</summary>
internal static class DirectorRules
{
    public static void Negotiate(Mail mail)
    {
        if (mail.GetPlayer() is not { } player || mail.GetClub() is not { } bidder) return;
        var final = TransferTalks.GetFinalOfferBasedOnInitialOfferAndRandomBids(player, bidder, mail._value1, mail._value3);
        if (final < (int)(player.GetValuationModifierForManagerMode() * player.GetGenericPlayerValuation()))
        {
            if (DataManager.UserMsgData()?.WillClubLetPlayerManagerHandleTransaction() == true)
                Write(MailType.TransferOfferDirectorNegAsk, 7, mail._value2);
            else Write(MailType.TransferOfferDirectorNegNotagreed, 3);
            return;
        }
        if (TransferTalks.GetPlayerAcceptedWage(player) > mail._value2 && Rng.Next(0, 100) >= 50)
        {
            SaleRules.CallOff(mail);
            return;
        }
        Write(MailType.TransferOfferDirectorNegSold, 3);
        SaleRules.Sell(mail, final, mailDelay: 1);

        void Write(MailType kind, int expiry, int wage = 0) => MailManager.AddMail(kind, MailManager.GetFromMyClubAddress(), expiry, 0,
            WantsAttention, player, club: bidder, value1: final, value2: wage);
    }
}
