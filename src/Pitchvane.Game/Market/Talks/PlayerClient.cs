using static Pitchvane.Game.FreeAgentBidResponse;
using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>One of the user's players, one whose club has agreed a fee, a free agent or a scholar.</summary>
public sealed class PlayerClient(Player player, Club club) : ContractClient(club)
{
    public Player Player => player;

    public override string Name => player._playerName;

    public override int Style => player._preferredPlaystyle;

    public override bool IsOurs => player.Owner == Club;

    public override Club? CurrentClub => player._currentClub;

    public override int CurrentWage => player.ContractWage;

    public override DateTime ContractEnd => player._contractEndDate;

    public override int Fee => TransferMarket.GetLastPlayerBidAmount(player);

    public override bool HasOtherOffers => TransferMarket.HasOfferBeenMadeForPlayer(player);

    public override float WorthConsidering => 0.9f;

    public override int AskedTerm => AgentTerms.GetRandomAgentTerm(player);

    public override (int Min, int Max) DesiredTerm
    {
        get
        {
            AgentTerms.GetDesiredPlayerTerms(player, out var min, out var max);
            return (min, max);
        }
    }

    public override int ShortestTerm => AgentTerms.CanSignForHalfAYear(player) ? 0 : 1;

    public override string Introduction => IsOurs ? IntroduceRenewal(player._morale)
        : Texts.Get(player.IsScholar ? "AcademyPlayerIntro" : Manner.Of("PlayerContractOfferIntro",
            "PlayerContractOfferIntro2", "PlayerContractOfferIntro3", "PlayerContractOfferIntro4"),
            Club._clubName);

    /// <summary>Whoever has just moved is locked, so a fee agreed with his last club binds nobody.</summary>
    public override bool CanSign => IsOurs ? !player._retiring
        : player._currentClub is null ? player.IsFreeAgent || player.IsScholar
        : TransferMarket.IsOpen() && TransferMarket.HasHadBidAccepted(player) && !player.IsOnLoan() && !player.IsTransferLocked();

    public override bool IsNeeded => player.IsScholar;

    public override int GetBoardsWage() => player.GetWageEstimateForClub(Club, forInit: false);

    public override (int Demand, int Least) GetDemands()
    {
        player.GetNewMinimumAndAgentDemands(Club, out var demand, out var least);
        return (demand, least);
    }

    public override FreeAgentBidResponse GetObstacle(int wageOffer) =>
        (IsOurs ? CanKeep(wageOffer) : CanAfford(wageOffer) && HasFee) ? None : BoardBlockOffer;

    /// <summary>Since it was agreed it may have gone on somebody else, or been offered for him.</summary>
    private bool HasFee => IsChairman || !IsAtOtherClub || Fee <= Math.Max(
        Club._financeController.GetRemainingTransferBudget(excludeWitheld: true) - TransferMarket.GetFeesOffered(besides: player), 0);

    public override void NoteFirstOffer(FreeAgentBidResponse answer)
    {
        if (answer != BoardBlockOffer) TransferMarket.PlayerWagesProposed(player, rejectedOutright: answer == RejectOffer);
        TransferMarket.PlayerOrStaffOfferMade();
    }

    public override void NoteNoDeal() => TransferMarket.PlayerWagesRejected(player);

    public override void FileOffer(int wage, int term, int signingOnFee)
    {
        TransferMarket.MakeOffer(player, new PlayerTransferOffer
        {
            _linkedRequestID = -1,
            _club = Club,
            _clubID = Club._clubID,
            _wageAmount = wage,
            _contractEnd = DateManager.gameDate.Year + term,
            _signingOnFee = signingOnFee,
        });
        MailManager.ClearMailForPlayer(MailType.ContractOfferInterested, player);
    }

    public override void Sign(int wage, int term, int signingOnFee)
    {
        if (IsOurs)
        {
            AgentTerms.AcceptContractOffer(player, wage, term, signingOnFee);
            return;
        }
        var fee = player._currentClub is null ? 0 : Fee;
        if (IsAtOtherClub)
            MailManager.AddMail(MailType.YourTransferCompleted, MailManager.GetFromMyClubAddress(), 7, 1, Done, player, club: Club,
                carries: new Bid(fee));
        else Write(MailType.NewContractOfferConfirmed, 5, 1);
        if (player.ScholarYear == 2) AchievementManager.UnlockAchievement(AchievementManager.Achievement.PromoteYouthPlayer);
        Club._squadController.Hire(player, wage, fee, term, signingOnFee);
        MailManager.ClearMailForPlayer(MailType.ContractOfferInterested, player);
        TransferMarket.ClearPlayerBid(player);
    }

    protected override void Write(MailType kind, int expiry, int delay) =>
        MailManager.AddMail(kind, MailManager.GetFromMyClubAddress(), expiry, delay, Done, player);
}
