using static Pitchvane.Game.FreeAgentBidResponse;
using static Pitchvane.Game.WageOfferState;

namespace Pitchvane.Game;

/// <summary>
/// The talks with an agent about a contract with the user's club. The terms on the table are changed until he takes them, names
/// his last word or loses patience; what is agreed is signed at once.
/// </summary>
public sealed partial class ContractTalks
{
    private const float awful = 0.75f, poor = 0.9f;

    private readonly (Club? Club, DateTime End) atFirst;
    private readonly (int Min, int Max) desiredTerm;
    private readonly bool otherOffersMade;
    private bool hasOffered;

    /// <summary>What he has just turned down.</summary>
    private (int Wage, int SigningOnFee, int Term)? refused;

    public ContractTalks(ContractClient client)
    {
        (Client, IsRenewal) = (client, client.IsOurs);
        atFirst = Situation;
        Fee = client.CurrentClub is null || IsRenewal ? 0 : client.Fee;
        otherOffersMade = HasOtherOffers;
        desiredTerm = client.DesiredTerm;
        minTerm = client.ShortestTerm;
        Term = AskedTerm = Math.Max(Math.Clamp(client.AskedTerm, desiredTerm.Min, desiredTerm.Max), minTerm);
        AskedWage = client.GetDemands().Demand;
        var boardsWage = AgentTerms.Rounded(client.GetBoardsWage());
        startingWage = wage = IsRenewal ? client.CurrentWage : Math.Min(boardsWage, AskedWage);
        SuggestedWage = Math.Min(boardsWage, AgentTerms.Rounded(AskedWage));
        maxWage = AgentTerms.Rounded(4f * Math.Max(startingWage, AskedWage));
        startingSigningOnFee = SigningOnFee = GetUsualSigningOnFee(wage, Term);
    }

    public ContractClient Client { get; }

    /// <summary>He had his contract with the user's club before the talks began.</summary>
    public bool IsRenewal { get; }

    /// <summary>The club that he leaves.</summary>
    public Club? From => IsRenewal ? null : atFirst.Club;

    public WageOfferState State { get; private set; }

    /// <summary>The agent opens; the user can only listen.</summary>
    public bool IsIntroduction => State is introPause or newIntro or agentIntro;

    /// <summary>The figures are the agent's, and he changes them no more.</summary>
    public bool IsLastWord => State is finalOffer or ultimatum or ultimatumThreshold;

    public bool IsOver => State is consideringBids or feeAgreed or blocked or tooLate;

    /// <summary>The terms can be changed.</summary>
    public bool IsOpen => !IsIntroduction && !IsLastWord && !IsOver;

    private (int, int, int) Terms => (OfferedWage, SigningOnFee, Term);

    private (Club? Club, DateTime End) Situation => (Client.CurrentClub, Client.ContractEnd);

    private bool HasOtherOffers => !IsRenewal && Client.HasOtherOffers;

    /// <summary>The agent's next words, until he has named his terms.</summary>
    public void GoOn()
    {
        if (!IsIntroduction) return;
        State = State switch
        {
            introPause => newIntro,
            newIntro => otherOffersMade ? otherBidsIntro : agentIntro,
            _ => makeInitialOffer,
        };
    }

    /// <summary>Offers the terms on the table, or takes the agent's. Nobody hears the same offer twice.</summary>
    public void Submit()
    {
        if (!IsOpen && !IsLastWord) return;
        if (MyClub != Client.Club || Situation != atFirst || !Client.CanSign)
        {
            State = tooLate;
            return;
        }
        var answer = IsOpen && refused == Terms ? RejectOffer : Judge();
        if (answer != StaffPositionFilled) refused = Terms;
        if (State == makeInitialOffer && !IsRenewal)
        {
            hasOffered = true;
            Client.NoteFirstOffer(answer);
        }
        Hear(answer);
    }

    /// <summary>The user leaves the table. Only who was nearly there takes it personally.</summary>
    public void Decline()
    {
        if (IsOver) return;
        if (State == finalOffer) Utils.DropAgentConfidenceOnAwfulBid(Client.Style);
        if (hasOffered) Client.NoteNoDeal();
        State = tooLate;
    }

    private FreeAgentBidResponse Judge()
    {
        if (Client.GetObstacle(OfferedWage) is not None and var obstacle) return obstacle;
        if (IsLastWord) return AcceptOffer;
        if (Term < desiredTerm.Min) return TermTooShort;
        if (Term > desiredTerm.Max) return TermTooLong;

        var wanted = GetWantedPackage(Client.LeastInNewPost);
        float offered = OfferedPackage;
        if (offered < awful * wanted.Total)
        {
            Utils.DropAgentConfidenceOnAwfulBid(Client.Style);
            return HasOtherOffers ? RejectOfferForOtherBids : RejectOffer;
        }
        if (offered < poor * wanted.Total)
        {
            Utils.DropAgentConfidenceOnFailedBid(Client.Style);
            return HasOtherOffers ? RejectOfferForOtherBids
                : Utils.HasAgentLostConfidenceInYou(Client.Style) ? RejectOfferThreshold
                : wage / (float)wanted.Wage < SigningOnFee / (float)wanted.SigningOnFee ? ImproveWageOffer
                : ImproveSignOnFeeOffer;
        }
        if (HasOtherOffers) return offered < Client.WorthConsidering * wanted.Total ? RejectOfferForOtherBids : ConsideringOffer;
        return offered < wanted.Total ? FinalOffer : AcceptOffer;
    }

    private void Hear(FreeAgentBidResponse answer)
    {
        switch (answer)
        {
            case AcceptOffer: Sign(); break;
            case FinalOffer:
                MeetHalfWay();
                if (Terms == refused) Sign(); // his last word would be what he has just heard
                break;
            case RejectOffer: DictateTerms(ultimatum); break;
            case RejectOfferThreshold: DictateTerms(ultimatumThreshold); break;
            case RejectOfferForOtherBids or ConsideringOffer:
                Client.FileOffer(OfferedWage, Term, SigningOnFee);
                State = consideringBids;
                break;
            case StaffPositionFilled:
                Tell(Texts.Get("FireBeforeHire", StaffController.GetStaffRoleString(((StaffClient)Client).Role)));
                break;
            case BoardBlockOffer: Block(); break;
            default:
                State = answer switch
                {
                    ImproveWageOffer => improveWageOffer,
                    ImproveSignOnFeeOffer => improveSignOnFeeOffer,
                    TermTooShort => increaseTerm,
                    _ => decreaseTerm,
                };
                break;
        }
    }

    /// <summary>The talks are over before anything is signed, so that nothing can be signed twice.</summary>
    private void Sign()
    {
        State = feeAgreed;
        Client.Sign(OfferedWage, Term, SigningOnFee);
        Utils.BoostAgentConfiedenceOnSuccessfulDeal(Client.Style);
    }

    private void Block()
    {
        State = blocked;
        if (hasOffered) Client.NoteNoDeal();
        Client.TellOfBlock();
        Tell(Texts.Get("Offerreceived"));
    }

    private static void Tell(string message) =>
        PanelManager.ShowNotification(Texts.Get(MailManager.GetFromMyClubAddress()), message, doWaitForDismiss: false);
}
