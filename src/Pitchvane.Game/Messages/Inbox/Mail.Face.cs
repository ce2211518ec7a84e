using Newtonsoft.Json;
using static Pitchvane.Game.Mail.MailType;

namespace Pitchvane.Game;

public sealed partial class Mail
{
    /// <summary>Somebody's, or nobody's.</summary>
    private readonly record struct Face(Person? Person, Staff? Member = null)
    {
        public static implicit operator Face(Person? person) => new(person);

        public static implicit operator Face(Staff? staff) => new(staff is null ? null : Game.Person.Of(staff), staff);
    }

    /// <summary>Null when nobody knows him any more.</summary>
    [JsonIgnore]
    public Person? Writer
    {
        get
        {
            UpdateSender();
            var (person, member) = FindFace();
            return member is not null && FindPredecessor(member) is { } writer ? Game.Person.Of(writer) : person;
        }
    }

    /// <summary>Shows who writes, beside the text.</summary>
    public void SetupAvatar(Avatar? avatar)
    {
        if (avatar is null) return;
        if (Writer is { } person) avatar.Show(person);
        else avatar.SetNullAvatar();
    }

    /// <summary>A player, or somebody of the staff, speaks for himself.</summary>
    internal bool IsAboutWriter =>
        _mailType is PlayerTransferRequest or PlayerUnhappyListed or StaffApproachStaffRequest or StaffApproachFailed
        or StaffApproachStaffWillLeave or StaffWantsBetterDeal;

    private bool IsFromSpokesman => _sender.Key is "Director of Football" or "FootballDirectorWoman" or "Advisor" or "AdvisorWoman";

    internal bool IsFromBank => _mailType is OverdraftExceeded or OverdraftExceeded2 or OverdraftExceeded3;

    /// <summary>Some senders are only known when the mail is opened; the mail keeps them.</summary>
    private void UpdateSender()
    {
        if (IsFromBank) _sender = Phrase.Plain(Utils.GetThirdPartyStaffName(Utils.BankManager));
        else if (_mailType == LoanToBuy && GetPlayer()?._currentClub == null && GetSubjectsPlaystyle() is { } style)
            _sender = Phrase.Plain(Utils.GetAgentName(style, false));
    }

    /// <summary>A coach has his letters from his director and a chairman from his adviser, whatever they are about.</summary>
    private Face FindFace() => IsFromSpokesman ? FaceOfBoard(MyClub) : _mailType switch
    {
        _ when IsAboutWriter => GetPlayer() is { } player ? Person.Of(player) : GetStaff(),
        _ when IsFromBank => Person.OfAgent(Utils.BankManager),
        SaidInPassing => Remark.Of(this) is { } talk ? SpeakerData.Of(talk)?.Who : default(Face),

        YouthPlayerPromoted or ManagerNewPlayerDealRequest or CostliestPlaces => MyClub?.GetManagerOrAssistant(),
        TopScorers or U23GameThisWeekToManager or PlayersReturn => MyClub?.GetAssistantManager(),
        ManagerSigningReq1stString or ManagerSigningReqReserve or ManagerSigningReq1stStringUpgrade or ManagerSigningReqReserveUpgrade
            or TransferTargets => Our(Talk.InDugout ? StaffType.HeadScout : StaffType.Manager),
        ManagerStaffRecommend or ManagerNewStaffDealRequest or ManagerNoNewStaffDealRequest or ManagerBudgetToLowToTarget
            or >= PlayerBehaviour1 and <= PlayerBehaviour7 or LoanEnquiryPlayerBlocked or ManagerNoPlayerDealRequest_EmailB
            or ManagerNoNewStaffDealRequest_EmailB or ManagerKeyPlayerDealRequest or ManagerAgreeLoan => Our(StaffType.Manager),
        ManagerStaffMemberNoGood when !Talk.InDugout => Our(StaffType.Manager),
        ScoutYouthPlayerRecommend2 or ScoutReport => Our(StaffType.HeadScout),
        ScoutPlayerRecommend => Our(StaffType.OverseasScout),
        ScoutReportComp => GetPlayer() is { } player && TransferMarket.IsOverseasPlayer(player) && Our(StaffType.OverseasScout) is { } scout
            ? scout
            : Our(StaffType.HeadScout),
        ShortlistPlayerFree => (Our(StaffType.HeadScout) ?? MyClub?.GetAssistantManager()) is { } staff ? staff : FaceOfBoard(MyClub),
        YouthPlayerReleased or AcademyRecommends => Our(StaffType.AcademyManager),
        U23ManagerSigningReq or U23ManagerSigningReqSS or U23GameThisWeek or U23Game or WatchU23Match => Our(StaffType.U23Manager),
        >= SponsorRenewal and <= SponsorshipExpired or >= AdvertisingEmailGreat and <= NamingRightsOffer or CampaignReport or CupGameTV
            or CupGameAutoTV or CommManagerAgreesAdvertisingOffer or SetSeasonTicketPrice or SponsorNoRenewalTargetsHit =>
            Our(StaffType.CommercialManager),
        WeeklyFinance or AnnualTaxPaid or AnnualTaxRebate or EndOfYearFinance or Dividends or PlayoffTelevision =>
            MyClub is { } club ? BoardMember.Of(club, BoardMember.Seat.FinanceDirector).Person : default(Face),

        TransferOfferReceived1 or TransferOfferReceived2 or TransferOfferReceived3 or TransferOfferWithdrawn or ManagerEnquiryPlayer
            or LoanEnquiryPlayerRefused or OfferWithNoFee => GetClub()?.GetStaffMember(StaffType.Manager),
        LoanOfferPlayerReject or LoanOfferPlayerAccepted or LoanOfferClub or YourTransferOfferAccepted =>
            GetPlayer()?._currentClub?.GetStaffMember(StaffType.Manager),
        LoanToBuy => GetPlayer()?._currentClub == null ? FaceOfAgent() : GetClub()?.GetStaffMember(StaffType.Manager),
        StaffOfferAccepted or StaffApproachRequest => GetClub() is { } club ? FaceOfBusiness(club) : default,
        >= JobEmail1 and <= JobEmail5 or TransferRejectedOutBid => FaceOfBoard(GetClub()),

        AgentPlayerOffer or PlayerInDemandWantsNewDeal or PlayerNoNewDeal or PersonRetiring
            or >= PlayerWantsDeal and <= PlayerWantsImprovedDeal
            or ContractRenewalRejected or NewContractOfferRejected or >= ContractOfferInterested and <= ContractOfferAccepted
            or ContractRejectedOutBid or ContractOfferConsiderButOtherBids or TransferAgreePayement or PlayerWantsToEndCareerWithClub
            or PlayerReactionPositive or PlayerReactionNegative or LoanToBuyOutOfContract or PlayerWantsImprovedContract
            or PlayerPreInterest
            or PlayerPreInterestNo => FaceOfAgent(),
        AgentPlayerOfferBung or AgentOffersIllegalPlayer =>
            GetPlayer() is { } player ? Person.Of(Utils.GetAgentAvatar(player, true), Trade.Agent) : default(Face),
        AgentJobOffer or AgentJobFind or AgentPlayerOffers or AgentplayersExpiring or AgentplayersUnhappy =>
            DataManager.CurrentUser is { } user ? Person.OfAgent(user.currentAgent) : default(Face),

        MediaReportsManagerInDemand or ExBoardMemberAdvice or >= FansNotHappyNoTickets and <= FansNotHappyFacilities or StaffJobApply
            or StaffJobApply2 or StaffOfferNo => default,
        _ => FaceOfBoard(MyClub),
    };

    private static Staff? Our(StaffType role) => MyClub?.GetStaffMember(role);

    /// <summary>Who had the post when he signed it, if that was somebody else.</summary>
    private Staff? FindPredecessor(Staff member)
    {
        var name = $"{_sender}";
        if (member._name == name || member._currentClub is not { } club || club != MyClub) return null;
        var caretaker = club._staffController.RecallCaretaker(member._position);
        return caretaker._name == name ? caretaker : DataManager.Staffs.Find(x => x._lastClub == club._clubID && x._name == name);
    }

    /// <summary>A coach has his letters from the director.</summary>
    private static Face FaceOfBoard(Club? club) => club is null ? default(Face)
        : (club == MyClub ? BoardMember.SpokesmanOf(club) : BoardMember.ChairmanOf(club)).Person;

    private static Face FaceOfBusiness(Club club) =>
        club.GetStaffMember(StaffType.CommercialManager) is { } manager ? manager : FaceOfBoard(club);

    private Person? FaceOfAgent() => GetSubjectsPlaystyle() is { } style ? Person.OfAgent(Utils.GetAgent(style)) : null;

    private int? GetSubjectsPlaystyle() => GetPlayer()?._preferredPlaystyle ?? GetStaff()?._preferredPlaystyle;
}
