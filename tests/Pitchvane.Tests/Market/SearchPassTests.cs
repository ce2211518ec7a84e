using Pitchvane.Tests.Squads;

namespace Pitchvane.Tests.Market;

public class SearchPassTests : MarketWorld
{
    private static Player? Offeree => TransferMarket.s_activeOffers.Values.SingleOrDefault()?.offeree;

    [Fact]
    public void A_free_agent_is_as_good_as_one_for_sale_who_is_not_better()
    {
        var request = Search(Buyer);
        var free = SquadWorld.AddPlayer(null, PlayingPosition.CF, 72);
        SquadWorld.AddPlayer(null, PlayingPosition.CF, 75);   // too good to come
        SquadWorld.AddPlayer(null, PlayingPosition.CF, 69);
        Sell(Seller, PlayingPosition.CF, 72, 1_000_000);
        TransferMarket.ProcessSearches();
        Assert.Same(free, Offeree);
        Assert.Equal((false, 1), (request._active, request._searchDuration));
        TransferMarket.ProcessSearches();
        Assert.Equal(1, request._searchDuration);   // it waits for the answer
    }

    [Theory]
    [InlineData(73, 40_000_000, true)]
    [InlineData(73, 60_000_000, false)]   // too dear
    [InlineData(72, 40_000_000, false)]   // no better than the free agent, who is chosen instead
    public void Who_is_for_sale_must_be_better_and_within_the_budget(int rating, int price, bool wanted)
    {
        Search(Buyer, target: 80);
        SquadWorld.AddPlayer(null, PlayingPosition.CF, 72 - (wanted ? 3 : 0));
        var listed = Sell(Seller, PlayingPosition.CF, rating, price);
        TransferMarket.ProcessSearches();
        Assert.Equal(wanted, Offeree == listed);
    }

    [Theory]
    [InlineData(22, 50_000_000, false)]
    [InlineData(19, 50_000_000, true)]
    [InlineData(19, 0, true)]
    [InlineData(22, 0, false)]
    public void Only_a_club_short_of_players_makes_do_with_the_first_free_agent(int squad, int money, bool offers)
    {
        Buyer._squadController._allPlayers.RemoveRange(0, 22 - squad);
        Search(Buyer, price: money);
        SquadWorld.AddPlayer(null, PlayingPosition.CF, 74);
        TransferMarket.ProcessSearches();
        Assert.Equal(offers, Offeree != null);
    }

    [Fact]
    public void A_small_club_finds_its_player_at_home_and_abroad_only_later()
    {
        Buyer._squadController._allPlayers.ForEach(x => x._overall = 60);
        Buyer.UpdateClubRating();
        Search(Buyer, min: 56, target: 65);
        var foreigner = Sell(Seller, PlayingPosition.CF, 62, 100_000);
        foreigner._countryID = Country.Brazil;
        DateManager.SetDate(new DateTime(2024, 7, 10));
        TransferMarket.ProcessSearches();
        Assert.Null(Offeree);
        DateManager.SetDate(new DateTime(2024, 7, 16));
        TransferMarket.ProcessSearches();
        Assert.Same(foreigner, Offeree);
    }

    [Fact]
    public void Who_finds_nobody_borrows_then_searches_elsewhere_and_gives_up()
    {
        var request = Search(Buyer, min: 72, backup: PlayingPosition.LW);
        request._searchDuration = 9;
        TransferMarket.ProcessSearches();
        Assert.Equal(PlayingPosition.LW, request._position);
        request._searchDuration = 18;
        TransferMarket.ProcessSearches();
        TransferMarket.ProcessSearches();
        Assert.Null(Buyer._squadController._activeSearch);

        Search(Buyer, price: 1)._searchDuration = 5;
        var prospect = SquadWorld.AddPlayer(Seller, PlayingPosition.CF, 70, 20);
        prospect._squadStatus = SquadStatus.Prospects;
        prospect.UpdateValue();
        prospect._wage = 1000;
        prospect._optionToBuy = true;
        Seller._squadController.SendLoanToBuyMail(prospect, Seller);
        TransferMarket.ProcessSearches();
        Assert.Same(Seller, prospect._currentClub); // the user has still to say whether he buys him
        MailManager.ClearMailForPlayer(Mail.MailType.LoanToBuy, prospect);
        TransferMarket.ProcessSearches();
        Assert.Same(Buyer, prospect._currentClub);
        Assert.True(prospect.IsOnLoan());
        Assert.Null(Buyer._squadController._activeSearch);
        SquadWorld.AssertInStep();
    }

    [Fact]
    public void The_users_club_never_bids_its_manager_asks()
    {
        Search(Ours);
        var wish = SquadWorld.AddPlayer(null, PlayingPosition.CF, 72);
        TransferMarket.ProcessSearches();
        Assert.Null(Offeree);
        Assert.Equal(wish._pID, TransferMarket._currentManagerRequest!.playerID);
        Assert.Equal([Mail.MailType.ManagerSigningReq1stString], Mails());
        Assert.Equal(StaffType.Manager, TransferMarket.GetShortlistedBy(wish));
        Assert.True(TransferMarket.IsScoutReportAvailable(wish._pID, PlayerScoutReport.PlayerScoutReportType.ScoutReport));

        TransferMarket.ClearManagerRequest(false);
        Search(Ours);
        TransferMarket.ProcessSearches();
        Assert.False(TransferMarket.IsManagerReqActive());   // he never asks twice
    }

    /// <summary>When the window opens, the table makes a low club less attractive.</summary>
    [Theory, InlineData(11, true), InlineData(12, false)]
    public void In_December_a_manager_asks_for_nobody_who_hesitates(int month, bool asks)
    {
        DateManager.SetDate(new DateTime(DateManager.gameDate.Year, month, 30));
        Search(Ours, target: 95);
        var rating = 60;
        while (SquadWorld.AddPlayer(null, PlayingPosition.CF, rating++) is var player
            && player.GetApproachResponsForRole(Ours) != Player.ClubApproachResponse.Persuadable) DataManager.Players.Remove(player);
        TransferMarket.ProcessSearches();
        Assert.Equal(asks, TransferMarket.IsManagerReqActive());
    }

    [Theory]
    [InlineData(72, 22, true)]
    [InlineData(72, 60, false)]   // nobody else may join
    [InlineData(90, 22, false)]   // he would laugh
    [InlineData(72, 22, false, 0)]
    public void A_manager_only_asks_for_whom_the_club_can_have(int rating, int squad, bool asks, int wageBudget = -1)
    {
        if (wageBudget >= 0) (Ours._financeController._wageBudget, Ours._financeController._transferBudget) = (wageBudget, 0);
        while (Ours._squadController._allPlayers.Count < squad) SquadWorld.AddPlayer(Ours, PlayingPosition.CB, 60);
        Search(Ours, target: 95);
        SquadWorld.AddPlayer(null, PlayingPosition.CF, rating);
        TransferMarket.ProcessSearches();
        Assert.Equal(asks, TransferMarket.IsManagerReqActive());
    }
}
