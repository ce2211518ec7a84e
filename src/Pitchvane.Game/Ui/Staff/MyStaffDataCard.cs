namespace Pitchvane.Game;

/// <summary>One of the staff, wherever he works: who he is, what he does for our club, and all that can be settled with him.</summary>
public sealed partial class MyStaffDataCard : BasePanel
{
    private Staff? staffMember;
    private (int Wage, int Years, int ToSign)? quickTerms;

    /// <summary>He is being offered one of the free posts.</summary>
    private bool isChoosingPost;

    private bool IsOurs => staffMember is not null && StaffDealings.IsOurs(staffMember);

    /// <summary>Comes before it is brought in.</summary>
    public void SetStaff(Staff newStaffMember)
    {
        (staffMember, isChoosingPost) = (newStaffMember, false);
        quickTerms = StaffRecruitment.GetQuickTerms(newStaffMember);
        Renew();
    }

    /// <summary>The user has paid to be listened to, about a certain post or any.</summary>
    public void GoOnWith(Staff member, StaffType post)
    {
        SetStaff(member);
        if (post != StaffType.Max) OnDoOfferNewRole(post);
        else if (IsOurs) OnOfferNewRole();
        else OnMakeApproach();
    }

    protected override void Created()
    {
        base.Created();
        TickerTapePopUp.OnStaffDataChange += Renew;
        DiaryManager.DiaryChanged += Renew;
        StaffTransferMarket.StaffCompensationAgreed += GoOnToPosts;
    }

    /// <summary>His club lets him go: now he chooses.</summary>
    private void GoOnToPosts()
    {
        if (!IsShown) return;
        isChoosingPost = !IsOurs && StaffRecruitment.IsFreeToTalk(staffMember!);
        Fill();
    }

    private void OnClickRenewContract()
    {
        if (ContractInvitation.IsAccepted(staffMember!)) TalkTerms(staffMember!.GetStaffRole(true));
    }

    private void OnOfferNewRole()
    {
        isChoosingPost = ContractInvitation.IsOpenToNewPost(staffMember!);
        Renew();
    }

    /// <summary>Whoever has a club is talked about with his club first.</summary>
    private void OnMakeApproach()
    {
        var isWelcome = StaffRecruitment.IsWelcome(staffMember!);
        isChoosingPost = isWelcome && StaffRecruitment.IsFreeToTalk(staffMember!);
        if (isWelcome && !isChoosingPost) PanelManager.Show<StaffAgreeCompensationPopUp>(x => x.SetStaffMember(staffMember!));
        Renew();
    }

    private void OnDoOfferNewRole(StaffType post)
    {
        isChoosingPost = false;
        if (IsOurs ? ContractInvitation.WouldTake(staffMember!, post) : StaffRecruitment.IsInterested(staffMember!, post))
            OnDoGoToTerms(post);
        Renew();
    }

    /// <summary>A coach's director does the talking with those who come from outside.</summary>
    private void OnDoGoToTerms(StaffType post)
    {
        if (!IsOurs && DataManager.CurrentUser?.userRole == PVXUser.UserRole.Coach) StaffRecruitment.BidAsDirector(staffMember!, post);
        else TalkTerms(post);
    }

    private void OnQuickHire()
    {
        if (quickTerms is not { } terms) return;
        StaffRecruitment.HireAtOnce(staffMember!, terms.Wage, terms.Years);
        PanelManager.Show<HomeScreen_Panel>();
    }

    private void OnDemoteStaffMember()
    {
        StaffDealings.EndPromotion();
        GoToLastPanel();
    }

    private void TalkTerms(StaffType post) => Destinations.Go(new Way(Destination.ContractTalks, Staff: staffMember, Value: (int)post));
}
