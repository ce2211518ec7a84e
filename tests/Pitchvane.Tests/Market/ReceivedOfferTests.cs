using static Pitchvane.Game.TransferOfferState;

namespace Pitchvane.Tests.Market;

public class ReceivedOfferTests : MarketWorld
{
    private static Player Wanted => Ours._squadController._allPlayers[4];

    [Fact]
    public void A_bidder_raises_what_it_offers_until_it_has_had_enough()
    {
        var outcomes = new HashSet<TransferOfferState>();
        for (var seed = 1; seed < 60; seed++)
        {
            var talks = Begin(seed);
            Assert.Equal(makeInitialOffer, talks.State);
            for (var offer = talks.LastOffer; talks.IsOpen; offer = talks.LastOffer)
            {
                talks.IncreaseOffer();
                talks.Reject();
                Assert.Equal(talks.LastOffer, talks.Figure);
                Assert.True(talks.State == improveOffer ? talks.LastOffer > offer : talks.LastOffer == offer);
            }
            outcomes.Add(talks.State);
        }
        Assert.Equal([ultimatum, withdraw], outcomes.Order());
    }

    /// <summary>Otherwise a club in need would be paid the fee that its bidder has just refused.</summary>
    [Fact]
    public void A_refused_fee_is_forgotten()
    {
        for (var seed = 1; seed < 20; seed++)
        {
            var talks = Begin(seed);
            var offer = talks.LastOffer;
            for (var i = 0; i < 60; i++) talks.IncreaseOffer();
            Assert.True(talks.Figure > 2 * offer);
            talks.RequestFee();
            Assert.Contains(talks.State, new[] { requestFeeRejected, ultimatum });
            Assert.Equal(offer, talks.Figure);
        }
    }

    [Fact]
    public void Nobody_misses_a_number_that_he_was_told()
    {
        var said = new HashSet<string>();
        for (var seed = 1; seed < 200; seed++)
        {
            var talks = Begin(seed);
            talks.IncreaseOffer();
            talks.RequestFee();
            talks.Reject();
            if (talks.State == withdraw) said.Add(talks.Words);
        }
        Assert.Equal(3, said.Count);
        Assert.DoesNotContain(Texts.Get("TransferWithdrawn4"), said);
    }

    [Fact]
    public void What_is_agreed_is_paid_once()
    {
        var (player, talks) = (Wanted, Begin(3));
        talks.IncreaseOffer();
        Assert.False(talks.Accept());
        Assert.Equal((feeAgreed, talks.LastOffer), (talks.State, talks.Figure));
        Assert.True(talks.Accept());
        Assert.Equal(talks.Bidder, player._currentClub);
        Assert.DoesNotContain(MailManager.GetMail(false), x => x._mailType == Mail.MailType.TransferOfferReceived1);
        Assert.Contains(MailManager.GetMail(false),
            x => x._mailType == Mail.MailType.TransferCompleted && Bid.Of(x).Fee == talks.LastOffer);
    }

    private static ReceivedOfferTalks Begin(int seed)
    {
        Rng.Seed(seed);
        var player = Wanted;
        var offer = new Mail(Mail.MailType.TransferOfferReceived1, "", 7, Mail.DecideNow, 0, player, null, Seller,
            new Bid(3_000_000, Wage: 100 * player._wage));
        MailManager.GetMail(false).Add(offer);
        var talks = new ReceivedOfferTalks(offer);
        talks.Open();
        return talks;
    }
}
