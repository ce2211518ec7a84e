namespace Pitchvane.Game;

/// <summary>How a player joins: from another club, as a free agent or as one of the user's scholars.</summary>
public partial class SquadController
{
    /// <summary>A term of -1 goes by his age; a signing-on fee below 1 means the usual one.</summary>
    public void Hire(Player hiree, int wage, int fee, int term, int withAlternateSigningOnFee)
    {
        if (hiree.IsOnLoan())
        {
            Log.Error("ERROR: Loaned out player sold to another club!!!");
            EndLoanBeforeSale(hiree);
        }
        var seller = hiree._currentClub;
        var scholar = hiree.IsScholar;
        var finance = _parentClub._financeController;
        var agent = Utils.GetAgent(hiree);
        if (seller != null)
        {
            if (seller == MyClub) RecordSale(hiree, fee);
            finance.PayTransferFee(seller, fee, agent, false);
            seller._squadController.ReleasePlayer(hiree, false, _parentClub, fee);
        }

        hiree.BlockTransfers();
        hiree.SetClub(_parentClub);
        hiree.TellApartFrom(_allPlayers);
        hiree._wage = wage;
        hiree.ResetSeasonStats();
        hiree._totalMatchesPlayedForClub = 0;
        if (term == -1) term = DrawTerm(hiree); // before he counts: without a number he would have the whole squad renumbered
        Utils.AddInWorldOrder(_allPlayers, hiree);

        var today = DateManager.gameDate;
        hiree.SetContract(today, new DateTime(today.Year + term, 6, 30));
        finance.PayForSignature(wage, term, agent, withAlternateSigningOnFee, fromOtherClub: seller != null && !scholar);

        if (!scholar) AnnounceBigSigning(hiree, fee);
        if (IsOurs) WelcomeToOurClub(hiree, seller, fee, scholar);
        else SettleIn(hiree);

        hiree.UpdateValue();
        TransferMarket.AddToGlobalTransferHistory(hiree, today, seller, _parentClub, fee);
        if (IsInOurLeague(_parentClub) || IsInOurLeague(seller)) PostNews(hiree, seller, fee, scholar);
        _parentClub.UpdateClubRating();
        MailManager.ClearMailForPlayer(Mail.MailType.LoanToBuy, hiree);
        MailManager.ClearMailForPlayer(Mail.MailType.LoanToBuyOutOfContract, hiree);
        MailManager.ClearMailForPlayer(Mail.MailType.TransferOfferDirectorAsk, hiree);
        MailManager.ClearMailForPlayer(Mail.MailType.LoanOfferClub, hiree);
        DataManager.CurrentUser?.ClearLoanOffersForPlayer(hiree);
    }

    private static int DrawTerm(Player player) => (player.IsStarPlayer(), player.GetAge()) switch
    {
        (true, <= 31) => Rng.Next(3, 5),
        (true, <= 33) => 2,
        (false, <= 21) => Rng.Next(2, 5),
        (false, <= 32) => Rng.Next(2, 4),
        _ => 1,
    };

    private static void RecordSale(Player player, int fee)
    {
        if (DataManager.CurrentUser is { } user) user.playerSales += fee;
        if (player._squadStatus == SquadStatus.FirstString && fee >= (int)(player.GetGenericPlayerValuation() * 1.2f))
            MatchDayPrePressConference.SetPendingPreMatchQuestion(
                MatchDayPrePressConference.PreConferenceType.SoldFirstStringPlayer, player._pID);
        if (fee >= 10_000_000) AchievementManager.UnlockAchievement(AchievementManager.Achievement.SellPlayerFor10Mil);
        if (fee >= 20_000_000) AchievementManager.UnlockAchievement(AchievementManager.Achievement.SellPlayerFor20Mil);
        if (fee >= 40_000_000) AchievementManager.UnlockAchievement(AchievementManager.Achievement.SellPlayerFor40Mil);
    }

    /// <summary>The papers pick up some of the season's biggest deals, against what the dearest men of that division would cost.</summary>
    private void AnnounceBigSigning(Player player, int fee)
    {
        if (fee == 0 || !Newspaper.Covers(_parentClub)) return;
        var dearest = _parentClub._currentLeague!.GetLeaguePlayers().Select(x => x.AskingPrice).Append(fee).Max();
        var chance = ((float)fee / dearest) switch { > 0.6f => 750, > 0.4f => 300, > 0.3f => 100, _ => 0 };
        if (Rng.Next(0, 1000) < chance)
            Newspaper.SetPendingNewspaper(Newspaper.NewsPaperHeadline.BigSigning, new(player, fee));
    }

    private void SettleIn(Player player)
    {
        player._squadStatus = SquadStatus.FirstString;
        player._morale = Rng.Next(70, 86);
        SettleSearch(player);
        var renumber = DateManager.gameDate.Month == 7;
        if (!renumber) player._shirtNumber = (sbyte)GetNewShirtNumber(player);
        UpdateSquadStatuses(renumber);
    }

    private void PostNews(Player player, Club? seller, int fee, bool scholar)
    {
        var kind = scholar ? SocialMediaNewsEntry.EntryType.NewsBarYouthPromoted
            : fee != 0 ? SocialMediaNewsEntry.EntryType.NewsBarTransfer
            : SocialMediaNewsEntry.EntryType.NewsBarFreeTransfer;
        SocialMediaNews.NewMessage(new(kind, _parentClub, player) { Seller = scholar || fee == 0 ? default : (seller, fee) });
    }
}
