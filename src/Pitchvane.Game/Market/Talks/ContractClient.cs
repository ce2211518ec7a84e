using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>Whose contract with the user's club is talked about: what his agent wants for him, and what a signature sets off.</summary>
public abstract class ContractClient(Club club)
{
    /// <summary>How far the wages may go above the budget. In June the next season's are settled before the old ones end.</summary>
    private const float wageRoom = 1.2f, wageRoomInJune = 1.4f;

    public Club Club { get; } = club;

    public abstract string Name { get; }

    /// <summary>The style of play he likes; by it the agents share out their clients.</summary>
    public abstract int Style { get; }

    /// <summary>He has his contract with the user's club already, wherever he plays.</summary>
    public abstract bool IsOurs { get; }

    public abstract Club? CurrentClub { get; }

    public abstract int CurrentWage { get; }

    public abstract DateTime ContractEnd { get; }

    /// <summary>What was agreed with his club.</summary>
    public abstract int Fee { get; }

    public abstract bool HasOtherOffers { get; }

    /// <summary>With other offers at hand, so much of what he wants makes him think about one more.</summary>
    public abstract float WorthConsidering { get; }

    public abstract int AskedTerm { get; }

    public abstract (int Min, int Max) DesiredTerm { get; }

    /// <summary>The shortest contract that can be offered at all.</summary>
    public abstract int ShortestTerm { get; }

    /// <summary>Nobody takes another post for less than he has.</summary>
    public virtual int LeastInNewPost => 0;

    /// <summary>No club can do without him, so no bank says no.</summary>
    public virtual bool IsNeeded => false;

    /// <summary>Somebody looks after the post until he comes, and is paid for it.</summary>
    public virtual int StandInsWage => 0;

    /// <summary>Who goes and who comes with him.</summary>
    public virtual ManagersPeople? People => null;

    /// <summary>With the first words of his agent.</summary>
    public abstract string Introduction { get; }

    /// <summary>He is free to sign: his club has agreed, or he has none.</summary>
    public abstract bool CanSign { get; }

    internal Manner Manner { get; } = new();

    protected bool IsAtOtherClub => CurrentClub is { } now && now != Club;

    protected static bool IsChairman => DataManager.CurrentUser?.userRole == PVXUser.UserRole.Chairman;

    /// <summary>How his agent begins about a new contract with the club that he has.</summary>
    protected string IntroduceRenewal(float morale) => Texts.Get(Utils.GetMoraleState(morale) >= Utils.MoraleState.Unhappy
        ? Manner.Of("ContractOfferRenewalIntroUnhappy", "ContractOfferRenewalIntroUnhappy2")
        : Manner.Of("ContractOfferRenewalIntro", "ContractOfferRenewalIntro2", "ContractOfferRenewalIntro3", "ContractOfferRenewalIntro4"));

    public abstract int GetBoardsWage();

    /// <summary>Drawn anew each time, as the mood of the day has it.</summary>
    public abstract (int Demand, int Least) GetDemands();

    /// <summary>Why the club itself cannot go through with an offer; None when it can.</summary>
    public abstract FreeAgentBidResponse GetObstacle(int wageOffer);

    /// <summary>The market remembers that terms were named.</summary>
    public abstract void NoteFirstOffer(FreeAgentBidResponse answer);

    /// <summary>The talks ended without a deal; he may be approached again.</summary>
    public abstract void NoteNoDeal();

    /// <summary>Beside the others, until he decides. His agent's invitation is answered with it.</summary>
    public abstract void FileOffer(int wage, int term, int signingOnFee);

    public abstract void Sign(int wage, int term, int signingOnFee);

    public void TellOfBlock() => Write(IsAtOtherClub ? MailType.YourTransferBlocked : MailType.BoardBlocksContractBudget, 5, 0);

    protected abstract void Write(MailType kind, int expiry, int delay);

    /// <summary>A club that has spent a little too much need not lose everybody whose contract ends.</summary>
    protected bool CanKeep(int wageOffer) => CanAfford(wageOffer - CurrentWage)
        || (ContractEnd < DateManager.gameDate.AddYears(1) && FitsWageBill(wageOffer - CurrentWage));

    /// <summary>A rise has to be paid until the summer.</summary>
    protected bool CanAfford(int extraWage) => IsChairman
        || extraWage * DateManager.GetWeeksUntilEndOfSeason()
            <= Club._financeController.GetProjectedSurplusDeficitWithThreshold(1, Club.GetBudgetMargin() + 1);

    /// <summary>What a year's wages may come to, whatever else is spent this season.</summary>
    protected bool FitsWageBill(int extraWage) => IsChairman
        || extraWage + Club._financeController.GetTotalWageBill(includeLoanees: true)
            <= (DateManager.gameDate.Month == 6 ? wageRoomInJune : wageRoom)
                * Club._financeController.GetInitialWeeklyWageBudgetWithWageCapMultiplier();
}
