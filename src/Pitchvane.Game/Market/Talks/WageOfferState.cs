namespace Pitchvane.Game;

/// <summary>How far the talks with an agent are.</summary>
public enum WageOfferState
{
    introPause, newIntro, agentIntro, otherBidsIntro, makeInitialOffer, consideringBids, improveWageOffer, improveSignOnFeeOffer,
    increaseTerm, decreaseTerm, finalOffer, ultimatum, ultimatumThreshold, feeAgreed,

    /// <summary>The board does not pay for it.</summary>
    blocked,

    /// <summary>Since they sat down he has signed, moved or been given up.</summary>
    tooLate,
}

/// <summary>What an agent makes of an offer.</summary>
public enum FreeAgentBidResponse
{
    None, RejectOffer, RejectOfferForOtherBids, RejectOfferThreshold, ConsideringOffer, ImproveWageOffer, ImproveSignOnFeeOffer,
    TermTooShort, TermTooLong, FinalOffer, AcceptOffer, BoardBlockOffer, StaffPositionFilled,
}
