namespace Pitchvane.Tests.Market;

/// <summary>Staff are bought out of their contracts, unless they or the board object.</summary>
public class CompensationBidTests : MarketWorld
{
    [Theory]
    [InlineData(5, 50_000_000, PVXUser.UserRole.Director, Mail.MailType.StaffOfferAccepted, true)]
    [InlineData(20, 50_000_000, PVXUser.UserRole.Chairman, Mail.MailType.NewContractOfferRejected, false)]
    [InlineData(5, 0, PVXUser.UserRole.Director, Mail.MailType.StaffTransferBlocked, false)]
    [InlineData(5, 0, PVXUser.UserRole.Chairman, Mail.MailType.StaffOfferAccepted, true)]
    public void He_comes_unless_somebody_objects(int lead, int budget, PVXUser.UserRole role, Mail.MailType answer, bool isAccepted)
    {
        User.userRole = role;
        Ours._financeController._transferBudget = budget;
        var coach = new Staff
        {
            _staffID = 90,
            _name = "C.Coach",
            _position = StaffType.HeadScout,
            _rating = (sbyte)(70 + lead),
            _clubID = Seller._clubID,
            _currentClub = Seller,
            _wage = 20_000,
        };
        coach.ScoutingAtHome = coach.ScoutingAbroad = coach.ScoutingOfYouth = 70 + lead;
        coach._contractEndDate = new DateTime(2026, 6, 30);
        Seller._staffController._allStaff[(int)StaffType.HeadScout] = coach;
        var bid = new CompensationBid(coach, Ours);
        Assert.True(bid.Amount > 0);
        bid.Submit();
        Assert.Contains(answer, Mails());
        Assert.Equal(isAccepted, Mails().Contains(Mail.MailType.ContractOfferInterested));
        Assert.Equal(1, User.userMessageData.TransferOffersMadeToday);
        foreach (var letter in MailManager.GetMail(false).ConvertAll(Letter.Of)) letter.Leave();
        Assert.Equal(isAccepted, StaffRecruitment.IsFreeToTalk(coach));
    }

    [Fact]
    public void A_scout_who_is_paid_for_it_finds_players_every_day()
    {
        var scout = AddScout(StaffType.HeadScout, 70);
        User._coins = 600;
        Assert.False(StoreManager.PurchaseSpeedUpScout(StaffType.HeadScout));
        new SearchBrief(scout, Ours).Send();
        TransferMarket.headScoutSearch!._searchDuration = TransferMarket.GetSearchDuration() - 1;
        Assert.False(StoreManager.PurchaseSpeedUpScout(StaffType.HeadScout)); // he comes home tonight
        TransferMarket.headScoutSearch._searchDuration--;
        Assert.True(StoreManager.PurchaseSpeedUpScout(StaffType.HeadScout));
        Assert.False(StoreManager.PurchaseSpeedUpScout(StaffType.HeadScout));
        Assert.True(TransferMarket.headScoutSearch!.expedited && User._coins == 100);
    }
}
