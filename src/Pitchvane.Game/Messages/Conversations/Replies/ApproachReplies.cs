using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Agents and managers who can be talked round, and bids that others make for the user.</summary>
internal static class ApproachReplies
{
    public static readonly Reply[] Rows =
    [
        new(GenericWarningPlayer) { Answers = talk => [Ends(talk.Yes, () => TurnToAgent(talk.Player1)) with { Needs = GetRoom(talk) }] },
        new(GenericWarningStaff) { Answers = talk => [PersuadeManager(talk) with { Needs = Destination.Approach }] },
        new(ThanksPersuade)
        {
            Answers = talk =>
                [Ends(talk.Yes, () => TurnToAgent(talk.Staff1, (StaffType)talk.param2, talk.param3)) with { Needs = Destination.Approach }],
        },
        new(AgentBribe) { Answers = talk => [new(talk.Yes, () => Bribe(talk)) { Needs = GetRoom(talk) }] },
        new(DirectorPlayerNeedsPersuading) { Answers = talk => [new(talk.Yes, () => BribeForDirector(talk)) { Needs = GetRoom(talk) }] },
        new(StaffUnderContractDiscussedCompensation, StaffApproachBigComp) { Does = AgreeCompensation },
        new(ManagerIntInterested, ManagerIntSummary2) { Leads = ToManagersTerms },
        new(ManagerIntSummary)
        {
            Leads = ToManagersTerms,
            Decline = talk => Say(talk.Voice, ManagerIntSummary2, "ButtonOkay", "AGREE", param1: talk.param1, param2: talk.param2),
        },
        new(DirectorBidMade, DirectorBidMadeFree) { Does = talk => BidForPlayer(talk.Player1, fee: talk.param2, wage: talk.param3) },
        new(DirectorBidMadeFreeStaff) { Does = talk => BidForStaff(talk.Staff1, wage: talk.param2, (StaffType)talk.param3) },
    ];

    private static void TurnToAgent(Player? player)
    {
        if (player is not null) Say(Utils.GetAgent(player), AgentBribe, "BtnNo", "BtnYes", param1: player._pID);
    }

    /// <summary>With 1 one of the user's own is offered another post.</summary>
    private static void TurnToAgent(Staff? member, StaffType post, int isNewPost)
    {
        if (member is null) return;
        Talk.User.roleToApproachFor = post;
        Say(Utils.GetAgent(member), AgentBribe, "BtnNo", "BtnYes", param2: member._staffID, param3: isNewPost);
    }

    /// <summary>A weak man is taken as a favour of the manager's; for anybody else his agent has to be won over.</summary>
    private static Answer PersuadeManager(TickerTapeEntry talk)
    {
        if (talk.Staff1 is not { } member || MyClub is null) return Ends("Persuade");
        if (!StaffRecruitment.IsWeakSigning(member)) return Ends("Persuade", () => TurnToAgent(member, StaffType.Max, talk.param2));
        return new("Persuade", () =>
        {
            Talk.User.roleToApproachFor = StaffType.Max;
            return Approach(member, StoreManager.ConvinceManagerToAllowWeakStaffSigning());
        })
        { Points = StoreManager.GetConvinceManagerToAllowWeakStaffSigningCost() };
    }

    private static Outcome Bribe(TickerTapeEntry talk)
    {
        if (talk.Player1 is { } player)
            return Approach(player, IsAboutOurs(talk) ? StoreManager.PersuadeRenewContract(player) : StoreManager.BribeAgent(talk.agent, player));
        if (talk.Staff2 is not { } member) return Outcome.Settled;
        return Approach(member, Talk.IsOurs(member) ? StoreManager.PersuadeRenewContract(member)
            : member.AreFacilitiesGoodEnoughForStaff(MyClub) ? StoreManager.BribeAgent(talk.agent, member)
            : Talk.User.SpendDP(StoreManager.GetPersuadeFacilitiesGoodEnoughCost(member)), isNewPost: talk.param3 == 1);
    }

    private static Outcome BribeForDirector(TickerTapeEntry talk)
    {
        if (talk.Player1 is { } player) return Approach(player, StoreManager.BribeAgent(talk.agent, player));
        if (talk.Staff2 is not { } member) return Outcome.Settled;
        Talk.User.roleToApproachFor = (StaffType)talk.param3;
        return Approach(member, StoreManager.BribeAgent(talk.agent, member));
    }

    /// <summary>Whoever was paid for listens, and so does his agent.</summary>
    private static Outcome Approach(Player player, bool paid)
    {
        if (!paid) return NotEnoughPoints;
        Talk.User.AddPaidToApproachPlayerStaff(player._pID);
        Utils.BoostAgentConfidenceOnBribe(player);
        return Outcome.To(new Way(GetRoom(player), player));
    }

    private static Outcome Approach(Staff member, bool paid, bool isNewPost = false)
    {
        if (!paid) return NotEnoughPoints;
        Talk.User.AddPaidToApproachPlayerStaff(member._staffID);
        Utils.BoostAgentConfidenceOnBribe(member);
        return Outcome.To(Talk.IsOurs(member)
            ? new Way(Destination.Renewal, Staff: member, Value: isNewPost ? 1 : 0)
            : new Way(Destination.Approach, Staff: member, Value: (int)Talk.User.roleToApproachFor));
    }

    /// <summary>Whose club has still to agree is talked about with his club first.</summary>
    private static Destination GetRoom(Player player) =>
        IsOurs(player) ? Destination.Renewal : PlayerApproach.IsFreeToTalk(player) && Talk.User.userRole != PVXUser.UserRole.Coach ? Destination.ContractTalks
        : Destination.Approach;

    private static Destination GetRoom(TickerTapeEntry talk) =>
        talk.Player1 is { } player ? GetRoom(player) : Talk.IsOurs(talk.Staff2) ? Destination.Renewal : Destination.Approach;

    private static bool IsAboutOurs(TickerTapeEntry talk) => talk.Player1 is { } player ? IsOurs(player) : Talk.IsOurs(talk.Staff2);

    private static bool IsOurs(Player player) => MyClub is { } club && player.Owner == club;

    private static Way? ToManagersTerms(TickerTapeEntry talk) => new(Destination.ManagersTerms, Staff: talk.GetMsgStaff(), Value: talk.param2);

    private static void AgreeCompensation(TickerTapeEntry talk)
    {
        if (talk.Staff1 is { } member) StaffTransferMarket.PlayerBidMade(member, talk.param2, accepted: true);
    }

    private static void BidForPlayer(Player? player, int fee, int wage)
    {
        if (player is null || MyClub is not { } club) return;
        TransferMarket.PlayerTransferBidMade(player, fee, accepted: true, newBid: true);
        TransferMarket.MakeOffer(player, new PlayerTransferOffer { _linkedRequestID = -1, _club = club, _clubID = club._clubID, _wageAmount = wage });
        TransferMarket.PlayerWagesProposed(player, rejectedOutright: false);
        TransferMarket.PlayerOrStaffOfferMade();
        TickerTapePopUp.PlayerChanged();
    }

    private static void BidForStaff(Staff? member, int wage, StaffType role)
    {
        if (member is null || MyClub is not { } club) return;
        StaffTransferMarket.MakeOffer(member, new StaffTransferOffer
        {
            _linkedRequestID = -1,
            _club = club,
            _clubID = club._clubID,
            _wageAmount = wage,
            _feeAmount = StaffTransferMarket.GetLastPlayerBidAmount(member),
            role = role,
        });
        StaffTransferMarket.PlayerWagesProposed(member, rejectedOutright: false, role);
        TransferMarket.PlayerOrStaffOfferMade();
    }
}
