namespace Pitchvane.Lab;

/// <summary>How somebody haggles: with what part of the value he begins, how far he comes up, and where he stops.</summary>
internal sealed record Buyer(float Opening, float Raise, float FeeLimit, float WageLimit)
{
    private const int patience = 12;

    /// <summary>The rich pay at once whatever is asked, the fair meet others half-way, the stingy never exceed the value.</summary>
    public static Buyer? Of(string kind) => kind switch
    {
        "rich" => new(1, 1, float.MaxValue, float.MaxValue),
        "fair" => new(0.9f, 0.5f, 1.5f, 1.25f),
        "stingy" => new(0, 0.25f, 1, 1),
        _ => null,
    };

    /// <summary>Until a fee is agreed or one side has had enough.</summary>
    /// <returns>How often something was put on the table.</returns>
    public int Haggle(PlayerBidTalks bid, int value)
    {
        var (offer, most) = (Opening * value, Math.Max(Raise, 0.2f) * 2 * value);
        for (var steps = 0; ; steps++)
        {
            if (bid.IsOpen) Offer(offer);
            var isTooDear = bid.Fee > FeeLimit * value;
            if (!bid.IsOpen && !bid.IsLastWord || isTooDear || steps == patience)
            {
                if (bid.IsOpen || bid.IsLastWord) bid.Leave();
                return steps;
            }
            bid.Submit();
            offer += Raise * Math.Max(most - offer, 0);
            if (FeeLimit <= 1) offer = Math.Min(offer, value);
        }

        void Offer(float fee)
        {
            for (var last = -1; bid.Fee < fee && bid.Fee != last; bid.IncreaseOffer()) last = bid.Fee;
            for (var last = -1; bid.Fee > fee && bid.Fee != last; bid.DecreaseOffer()) last = bid.Fee;
            if (bid.Fee > fee && FeeLimit <= 1) bid.DecreaseOffer();
        }
    }

    public int Haggle(ContractTalks talks)
    {
        while (talks.IsIntroduction) talks.GoOn();
        var wage = Opening * talks.AskedWage;
        for (var steps = 0; ; steps++)
        {
            if (talks.IsOpen) Offer(wage);
            if (talks.IsOver || steps == patience || talks.OfferedWage > WageLimit * talks.AskedWage)
            {
                talks.Decline();
                return steps;
            }
            talks.Submit();
            wage += Raise * (talks.AskedWage - wage);
        }

        void Offer(float amount)
        {
            for (var last = -1; talks.OfferedWage < amount && talks.OfferedWage != last; talks.IncreaseWage()) last = talks.OfferedWage;
            for (var last = -1; talks.OfferedWage > amount && talks.OfferedWage != last; talks.DecreaseWage()) last = talks.OfferedWage;
            if (talks.State == WageOfferState.increaseTerm) talks.IncreaseTerm();
            if (talks.State == WageOfferState.decreaseTerm) talks.DecreaseTerm();
            if (talks.State == WageOfferState.improveSignOnFeeOffer) talks.IncreaseSigningFee();
        }
    }
}
