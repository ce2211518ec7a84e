using static Pitchvane.Game.WageOfferState;

namespace Pitchvane.Game;

/// <summary>What the agent says, and what can be answered.</summary>
public sealed partial class ContractTalks
{
    /// <summary>How he greets the user, by his confidence in him.</summary>
    private const int fullConfidence = 60, someConfidence = 40;

    public string Words => State switch
    {
        newIntro => Client.Introduction,
        agentIntro => Texts.Get(Utils.GetAgentConfidenceInYou(Client.Style) switch
        {
            > fullConfidence => Client.Manner.Of(
                "StaffContractIntroConfHigh", "StaffContractIntroConfHigh2", "StaffContractIntroConfHigh3"),
            > someConfidence => Client.Manner.Of("StaffContractIntroConfMed", "StaffContractIntroConfMed2", "StaffContractIntroConfMed3"),
            _ => Client.Manner.Of("StaffContractIntroConfLow", "StaffContractIntroConfLow2"),
        }),
        otherBidsIntro => Locale.Sentences([Texts.Get("AgentOtherBidsIntro"), Demands, Texts.Get("RecivedOtherBids", Client.Name)]),
        makeInitialOffer => Demands,
        consideringBids => Texts.Get(Client.Manner.Of("ThanksForOfferReview", "ThanksForOfferReview2")),
        improveWageOffer => Texts.Get(Client.Manner.Of("ThanksOfferRejected", "ThanksOfferRejected2", "ThanksOfferRejected3")),
        improveSignOnFeeOffer => Texts.Get("ThanksSignOnFeeOfferRejected"),
        increaseTerm => Texts.Get("StaffContractTermTooShort", Years),
        decreaseTerm => Texts.Get("StaffContractTermTooLong"),
        finalOffer => Texts.Get(Client.Manner.Of("AgentFinalOffer", "AgentFinalOffer2")),
        ultimatum => Texts.Get(Client.Manner.Of("AgentUltimatum", "AgentUltimatum2", "AgentUltimatum3")),
        ultimatumThreshold => Texts.Get("AgentUltimatumThreshold"),
        feeAgreed => Texts.Get(Client.Manner.Of("GreatOfferAgreed", "GreatOfferAgreed2", "GreatOfferAgreed3", "GreatOfferAgreed4")),
        tooLate => Texts.Get("UI_NothingToSign"),
        _ => "",
    };

    /// <summary>Nobody says no to a deal that is done.</summary>
    public Phrase Back => IsLastWord ? "PullOut" : IsOpen ? "No Thanks" : default(Phrase);

    public Phrase Accept => IsLastWord ? "Accept" : IsOpen ? "SUBMIT OFFER" : IsOver ? "ButtonOkay" : default(Phrase);

    /// <summary>As it is spoken.</summary>
    public string Years => Locale.Decimal(AgentTerms.GetYears(Term), "0.#");

    private string Demands => Texts.Get("StaffContractIntro", Money(AskedWage), AskedTerm,
        Money(AskedSigningOnFee));
}
