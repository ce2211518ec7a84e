using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>Agents and managers who can be talked round, and bids that others make for the user.</summary>
internal static class ApproachReplies
{
    public static readonly Reply[] Rows =
    [
        new(GenericWarningPlayer)
            { Answers = talk => [Ends(talk.Yes, () => TurnToAgent(talk.AboutPlayer)) with { LeadsTo = GetRoom(talk) }] },
        new(GenericWarningStaff) { Answers = talk => [PersuadeManager(talk) with { LeadsTo = Destination.Approach }] },
        new(ThanksPersuade)
        {
            Answers = talk => [Ends(talk.Yes, () => TurnToAgent(Persuasion.Of(talk))) with { LeadsTo = Destination.Approach }],
        },
        new(AgentBribe) { Answers = talk => [new(talk.Yes, () => Bribe(talk)) { LeadsTo = GetRoom(talk) }] },
        new(DirectorPlayerNeedsPersuading) { Answers = talk => [new(talk.Yes, () => BribeForDirector(talk)) { LeadsTo = GetRoom(talk) }] },
        new(ManagerIntInterested, ManagerIntSummary2) { Leads = ToManagersTerms },
        new(ManagerIntSummary)
        {
            Leads = ToManagersTerms,
            Decline = talk => Say(talk.Voice, ManagerIntSummary2, "ButtonOkay", "AGREE",
                carries: new ManagersDemand(ManagersDemand.Of(talk))),
        },
        new(DirectorBidMade, DirectorBidMadeFree) { Does = talk => BidForPlayer(DirectorsBid.Of(talk)) },
        new(DirectorBidMadeFreeStaff) { Does = talk => BidForStaff(DirectorsStaffBid.Of(talk)) },
    ];

    private static void TurnToAgent(Player? player)
    {
        if (player is not null) Say(Utils.GetAgent(player), AgentBribe, "BtnNo", "BtnYes", carries: player);
    }

    private static void TurnToAgent(Persuasion? wish)
    {
        if (wish is null) return;
        Talk.User.roleToApproachFor = wish.Post;
        Say(Utils.GetAgent(wish.Member), AgentBribe, "BtnNo", "BtnYes", carries: wish);
    }

    /// <summary>A weak man is taken as a favour of the manager's; for anybody else his agent has to be won over.</summary>
    private static Answer PersuadeManager(TickerTapeEntry talk)
    {
        if (Persuasion.Of(talk) is not { Member: var member } wish || MyClub is null) return Ends("Persuade");
        if (!StaffRecruitment.IsWeakSigning(member)) return Ends("Persuade", () => TurnToAgent(wish));
        return new("Persuade", () =>
        {
            Talk.User.roleToApproachFor = StaffType.Max;
            return Approach(member, StoreManager.ConvinceManagerToAllowWeakStaffSigning());
        })
        { Points = StoreManager.GetConvinceManagerToAllowWeakStaffSigningCost() };
    }

    private static Outcome Bribe(TickerTapeEntry talk)
    {
        if (talk.AboutPlayer is { } player)
            return Approach(player,
                IsOurs(player) ? StoreManager.PersuadeRenewContract(player) : StoreManager.BribeAgent(player));
        if (Persuasion.Of(talk) is not var (member, _, isNewPost)) return Outcome.Settled;
        return Approach(member, Talk.IsOurs(member) ? StoreManager.PersuadeRenewContract(member)
            : member.AreFacilitiesGoodEnoughForStaff(MyClub) ? StoreManager.BribeAgent(member)
            : Talk.User.SpendDP(StoreManager.GetPersuadeFacilitiesGoodEnoughCost()), isNewPost);
    }

    private static Outcome BribeForDirector(TickerTapeEntry talk)
    {
        if (talk.AboutPlayer is { } player) return Approach(player, StoreManager.BribeAgent(player));
        if (Persuasion.Of(talk) is not { Member: var member } wish) return Outcome.Settled;
        Talk.User.roleToApproachFor = wish.Post;
        return Approach(member, StoreManager.BribeAgent(member));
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
        IsOurs(player) ? Destination.Renewal
        : PlayerApproach.IsFreeToTalk(player) && Talk.User.userRole != PVXUser.UserRole.Coach ? Destination.ContractTalks
        : Destination.Approach;

    private static Destination GetRoom(TickerTapeEntry talk) =>
        talk.AboutPlayer is { } player ? GetRoom(player)
        : Talk.IsOurs(Persuasion.Of(talk)?.Member) ? Destination.Renewal : Destination.Approach;

    private static bool IsOurs(Player player) => MyClub is { } club && player.Owner == club;

    private static Way? ToManagersTerms(TickerTapeEntry talk) =>
        new(Destination.ManagersTerms, Staff: talk.GetMsgStaff(), Value: (int)ManagersDemand.Of(talk));

    private static void BidForPlayer(DirectorsBid? proposal)
    {
        if (proposal is not var (player, bid) || MyClub is not { } club) return;
        TransferMarket.PlayerTransferBidMade(player, bid.Fee, accepted: true, newBid: true);
        TransferMarket.MakeOffer(player, new PlayerTransferOffer
        {
            _linkedRequestID = -1,
            _club = club,
            _clubID = club._clubID,
            _wageAmount = bid.Wage,
        });
        MailManager.ClearMailForPlayer(Mail.MailType.ContractOfferInterested, player);
        TransferMarket.PlayerWagesProposed(player, rejectedOutright: false);
        TransferMarket.PlayerOrStaffOfferMade();
        TickerTapePopUp.PlayerChanged();
    }

    private static void BidForStaff(DirectorsStaffBid? proposal)
    {
        if (proposal is not var (member, wage, role) || MyClub is not { } club) return;
        StaffTransferMarket.FileClubOffer(member, club, request: null, role, wage, StaffTransferMarket.GetLastPlayerBidAmount(member));
        MailManager.ClearMailForStaff(Mail.MailType.ContractOfferInterested, member);
        StaffTransferMarket.PlayerWagesProposed(member, rejectedOutright: false, role);
        TransferMarket.PlayerOrStaffOfferMade();
    }
}
