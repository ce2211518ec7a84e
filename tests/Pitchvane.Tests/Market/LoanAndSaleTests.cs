using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Market;

public class LoanAndSaleTests : MarketWorld
{
    [Theory]
    [InlineData(PVXUser.UserRole.Director, 3)]
    [InlineData(PVXUser.UserRole.Manager, 3)]   // whom his board trusts
    [InlineData(PVXUser.UserRole.Coach, 1)]
    public void Clubs_that_search_offer_at_once_and_the_three_best_are_heard(PVXUser.UserRole role, int offers)
    {
        User.userRole = role;
        User.userMoraleData.boardConfidenceInYou = 100;
        var player = Ours._squadController._allPlayers[9];
        player._overall = 75;
        player.SetContract(DateManager.gameDate.AddYears(-2), new DateTime(2026, 6, 30));
        for (var id = 5; id <= 6; id++)
        {
            SquadWorld.FillSquad(SquadWorld.AddClub(id));
            DataManager.Clubs[^1]._financeController._transferBudget = 50_000_000;
        }
        foreach (var club in DataManager.Clubs.Skip(1)) Search(club, player._position);
        Assert.True(TransferMarket.FindImmediateBuyersForPlayer(player, player.GetGenericPlayerValuation(), false));
        var mails = MailManager.GetMail(false);
        Assert.Equal(offers, mails.Count);
        Assert.Equal(mails.OrderByDescending(x => Bid.Of(x).Fee), mails);
        var type = role == PVXUser.UserRole.Coach ? Mail.MailType.TransferOfferDirectorAsk : Mail.MailType.TransferOfferReceived1;
        Assert.All(mails, x => Assert.Equal(type, x._mailType));
    }

    [Fact]
    public void A_director_of_football_who_distrusts_his_coach_sells_himself()
    {
        User.userRole = PVXUser.UserRole.Coach;
        User.sportingDirectorStyle = 5;
        User.userMoraleData.boardConfidenceInYou = 10;
        var player = Ours._squadController._allPlayers[9];
        Assert.True(TransferMarket.HandleTransferForManagerRole(player, Buyer, 90_000_000, 9000, 1_000_000));
        Assert.Same(Buyer, player._currentClub);
        Assert.Equal([Mail.MailType.TransferOfferDirectorSold, Mail.MailType.TransferCompleted], Mails());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Clubs_ask_for_a_prospect_or_the_staff_lends_him(bool leftToStaff)
    {
        User.leaveLoaningOutPlayersToStaff = leftToStaff;
        var prospect = SquadWorld.AddPlayer(Ours, PlayingPosition.CF, 68, 19);
        prospect._squadStatus = SquadStatus.Prospects;
        prospect._wage = 2000;
        foreach (var club in DataManager.Clubs.Skip(1)) Search(club);
        TransferMarket.FindLoanTargetsForPlayer(prospect, 0);
        Assert.Equal(leftToStaff, prospect.IsOnLoan());
        Assert.Equal(leftToStaff ? 0 : 2, User.GetNumLoanOffersForPlayer(prospect));
        Assert.Contains(leftToStaff ? Mail.MailType.ManagerAgreeLoan : Mail.MailType.LoanOffers, Mails());
        SquadWorld.AssertInStep();
    }

    [Fact]
    public void Free_youngsters_go_to_clubs_with_room_but_not_to_the_users()
    {
        var pool = SquadWorld.AddClub(159);
        for (var i = 0; i < 20; i++) SquadWorld.AddPlayer(pool, PlayingPosition.CM, 55, 18);
        foreach (var club in (Club[])[Ours, Buyer])
            club._staffController._allStaff[(int)StaffType.U23Manager] = new Staff
            {
                _staffID = (short)(800 + club._clubID),
                _currentClub = club,
                _clubID = club._clubID,
                _position = StaffType.U23Manager,
            };
        TransferMarket.DistributeFreeYouth();
        Assert.Equal(37, Buyer._squadController.GetPlayerCount());
        Assert.Equal(5, pool._squadController.GetPlayerCount());
    }

    [Fact]
    public void Talks_end_between_the_opening_and_the_full_offer()
    {
        var player = Ours._squadController._allPlayers[^1];
        for (var i = 0; i < 200; i++)
        {
            var type = i % 4;
            var opening = TransferTalks.GetInitialOffer(player, Buyer, 10_000_000, type, out var full, out var bids);
            Assert.Equal((8_000_000, (int)Utils.RoundToSignificantFigure(8_000_000 * (0.6f + 0.1f * type))), (full, opening));
            Assert.InRange(bids, 1, 2);
            Assert.InRange(TransferTalks.GetFinalOfferBasedOnInitialOfferAndRandomBids(player, Buyer, 10_000_000, type), opening, full);
        }
    }
}
