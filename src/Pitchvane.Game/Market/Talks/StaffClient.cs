using static Pitchvane.Game.FreeAgentBidResponse;
using static Pitchvane.Game.Mail;

namespace Pitchvane.Game;

/// <summary>One of the staff who stays, changes his post or comes from elsewhere.</summary>
public sealed class StaffClient(Staff staff, StaffType role, Club club) : ContractClient(club)
{
    private ManagersPeople? people;

    public Staff Staff => staff;

    public StaffType Role => role;

    public override string Name => staff._name;

    public override int Style => staff._preferredPlaystyle;

    public override bool IsOurs => staff._currentClub == Club;

    public override Club? CurrentClub => staff._currentClub;

    public override int CurrentWage => staff._wage;

    public override DateTime ContractEnd => staff._contractEndDate;

    public override int Fee => StaffTransferMarket.GetLastPlayerBidAmount(staff);

    public override bool HasOtherOffers => StaffTransferMarket.HasOfferBeenMadeForStaffMember(staff);

    public override float WorthConsidering => 1;

    public override int AskedTerm => AgentTerms.GetRandomAgentTerm(staff);

    public override (int Min, int Max) DesiredTerm
    {
        get
        {
            AgentTerms.GetDesiredStaffTerms(staff, role, out var min, out var max);
            return (min, max);
        }
    }

    /// <summary>Whoever has long to go signs for longer.</summary>
    public override int ShortestTerm
    {
        get
        {
            if (!IsOurs) return AgentTerms.CanSignForHalfAYear(staff, role) ? 0 : 1;
            var (years, months) = Math.DivRem(staff.GetRemainingContractMonths(), 12);
            return Math.Min((months >= 9 ? years + 1 : years) + 1, role == StaffType.Manager ? 2 : 3);
        }
    }

    public override int LeastInNewPost => IsOurs && IsNewPost ? staff._wage : 0;

    public override string Introduction =>
        !IsOurs ? Texts.Get("StaffContractRoleIntro", Utils.GetRoleString(role), Club._clubName)
        : IsNewPost ? Texts.Get("ContractOfferMoveRoleIntro", Utils.GetRoleString(role))
        : IntroduceRenewal(staff.morale);

    public override bool CanSign => IsOurs || (staff._currentClub is null ? staff.IsFreeAgent : IsReleased);

    /// <summary>By the club that he still works for: whoever has signed elsewhere since has to be asked for again.</summary>
    private bool IsReleased =>
        StaffTransferMarket.openPlayerBids.GetValueOrDefault(staff._staffID) is { state: not StaffTransferState.none } bid
        && staff._contractStartDate < bid.timeStamp;

    private bool IsNewPost => role != staff.GetStaffRole(true);

    private StaffType Post => Staff.IsAssistantRole(role) ? AgentTerms.FindAssistantsPost(Club) ?? role : role;

    private bool IsPostFree => Staff.IsAssistantRole(role)
        ? AgentTerms.FindAssistantsPost(Club) is not null
        : !Staff.IsReal(Club._staffController._allStaff[(int)role]);

    /// <summary>Somebody will have to look after the post that he leaves.</summary>
    public override int StandInsWage => IsOurs && !IsNewPost ? 0
        : GetCaretakersWage(Club._staffController._allStaff[(int)Post])
            - (IsOurs ? GetCaretakersWage(Club._staffController.GetStandIn(staff)) : 0);

    public override bool IsNeeded => StaffTransferMarket.IsIntegralStaffRole(role);

    /// <summary>Named once, so that nothing changes while they talk.</summary>
    public override ManagersPeople? People =>
        role == StaffType.Manager && !IsOurs && DataManager.CurrentUser is { InBoardroom: true } user
            ? people ??= new ManagersPeople(staff, Club, user.managerInterviewConditions)
            : null;

    public override int GetBoardsWage() => FinanceController.GetBoardRecommendWageForStaffFromClub(staff, Club, role);

    public override (int Demand, int Least) GetDemands()
    {
        staff.GetNewMinimumAndAgentDemands(Club, role, out var demand, out var least);
        return (demand, least);
    }

    public override FreeAgentBidResponse GetObstacle(int wageOffer)
    {
        if (IsOurs) return CanKeep(wageOffer) ? None : BoardBlockOffer;
        if (!FitsWageBill(wageOffer)) return BoardBlockOffer;
        return IsPostFree ? None : StaffPositionFilled;
    }

    public override void NoteFirstOffer(FreeAgentBidResponse answer)
    {
        if (answer != BoardBlockOffer) StaffTransferMarket.PlayerWagesProposed(staff, rejectedOutright: false, role);
        if (answer != StaffPositionFilled) TransferMarket.PlayerOrStaffOfferMade();
    }

    public override void NoteNoDeal() => StaffTransferMarket.PlayerWagesRejected(staff);

    public override void FileOffer(int wage, int term, int signingOnFee)
    {
        StaffTransferMarket.FileClubOffer(staff, Club, new()
        {
            _linkedRequestID = -1,
            role = role,
            _wageAmount = wage,
            _feeAmount = IsAtOtherClub ? Fee : 0,
            _contractEnd = DateManager.gameDate.Year + term,
            _signingOnFee = signingOnFee,
            followers = People?.Followers,
            promised = People?.Promised,
        });
        MailManager.ClearMailForStaff(MailType.ContractOfferInterested, staff);
    }

    public override void Sign(int wage, int term, int signingOnFee)
    {
        if (IsOurs)
        {
            AgentTerms.AcceptContractOffer(staff, wage, term, signingOnFee, role);
            return;
        }
        var (fee, followers) = (staff._currentClub is null ? 0 : Fee, People?.Followers);
        Write(IsAtOtherClub ? MailType.StaffTransferComplete : MailType.NewContractOfferConfirmed, 5, 1);
        Club._financeController.WitholdTransferFunds(fee);
        Club._staffController.Hire(staff, wage, fee, term, signingOnFee, Post);
        if (followers is not null) ManagersPeople.Bring(Club, followers, term);
        StaffTransferMarket.NotifyActiveOffersOfStaffMovementWhenForceHiring(staff);
        MailManager.ClearMailForStaff(MailType.StaffOfferAccepted, staff);
    }

    protected override void Write(MailType kind, int expiry, int delay) =>
        MailManager.AddMail(kind, MailManager.GetFromMyClubAddress(), expiry, delay, Done, staff: staff);

    private static int GetCaretakersWage(Staff? holder) => holder is { IsCaretaker: true } ? holder._wage : 0;
}
