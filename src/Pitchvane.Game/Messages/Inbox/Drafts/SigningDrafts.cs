using static Pitchvane.Game.Letter.Enclosure;
using static Pitchvane.Game.Mail.MailType;
using static Pitchvane.Game.Talk;

namespace Pitchvane.Game;

/// <summary>Players whom the user's club could sign, and how its bids for them end.</summary>
internal static class SigningDrafts
{
    public static readonly Draft[] Rows =
    [
        new(ManagerSigningReq1stString, ManagerSigningReq1stStringUpgrade)
        {
            Header = "EH_WorthSigning",
            TextForDugout = "E_ManagerSigningReq1stStringNEW",
            Says = m => [StillToBeHad(m)],
            Beside = Comparison,
        },
        new(ManagerSigningReqReserve, ManagerSigningReqReserveUpgrade)
        {
            Header = "EH_WorthSigning",
            TextForDugout = "E_ManagerSigningReqReserveNEW",
            OtherWords = 1,
            Says = m => [StillToBeHad(m)],
            Beside = Comparison,
        },
        new(U23ManagerSigningReq, U23ManagerSigningReqSS)
        {
            Header = "EH_WorthSigning",
            OtherWords = 3,
            Says = m => [StillToBeHad(m)],
            ShowsPerson = true,
        },
        new(DirectorSigningRequest, DirectorSigningReq1stUpgrade, DirectorSigningReqReserve, DirectorSigningReqReserveUpgrade)
        {
            Header = "EH_GoingFor",
            Says = m => [m.PlayerName],
            ShowsPerson = true,
        },

        new(ScoutYouthPlayerRecommend2)
            { Header = "EH_YouthPlayerRecommend-{0}", Says = m => [StillToBeHad(m)], ShowsPerson = true },
        new(ScoutPlayerRecommend) { Header = "EH_ScoutReport-{0}", Says = m => [StillToBeHad(m)], ShowsPerson = true },
        new(ScoutReportComp) { Header = "EH_ReportDone", Says = m => [m.PlayerName], ShowsPerson = true },
        new(TransferTargets)
        {
            Header = "E_KeyTargets",
            Text = Phrase.Plain("{0}"),
            Says = m => [Locale.Sentences([TellTargets([.. WantedPositions.Of(m)]),
                Texts.Get("UI_OnListUntil", Locale.Date(m._appearDate.AddDays(TransferMarket.DaysOnManagersList)))])],
            Beside = PlayerList,
        },
        new(CostliestPlaces)
        {
            Header = "EH_CostliestPlaces",
            Says = m => [Locale.ListWithinSentence(WantedPositions.Of(m).Select(Player.GetExactRoleString))],
            Beside = PlayerList,
        },
        new(AgentPlayerOffers, AgentplayersExpiring, AgentplayersUnhappy) { Header = "Transfer Targets", Beside = PlayerList },
        new(PlayerPreInterest, PlayerPreInterestNo, ShortlistPlayerFree)
            { Header = "EH_IsFree", Says = m => [StillToBeHad(m)], ShowsPerson = true },
        new(AgentPlayerOffer, AgentPlayerOfferBung, AgentOffersIllegalPlayer) { Header = "EH_LooksForClub" },
        new(AgentPlayerBoardSuprised) { Header = "EH_Re-{0}", Says = m => [m.PlayerName], ShowsPerson = true },

        new(YourTransferOfferAccepted) { Header = "EH_TransferOffer-{0}", Says = m => [Fee(m)], ShowsPerson = true },
        new(YourTransferFailed) { Header = "EH_TransferOff-{0}", Says = m => [m.Subject], ShowsPerson = true },
        new(TransferRejectedOutBid) { Header = "EH_TransferOff-{0}" },
        new(YourTransferBlocked) { Header = "EH_TransferBlocked-{0}", ShowsPerson = true },
        new(YourTransferCompleted)
        {
            Header = "EH_Bought",
            About = m => [m.PlayerName, Fee(m)],
            Says = m => [m.PlayerName, Fee(m)],
            ShowsPerson = true,
        },
        new(BoardBlocksContractBudget) { Header = "EH_Re-{0}", Text = "DirectorBidBreaksBudget", ShowsPerson = true },
        new(BoardBlocksContractSquadToBig) { Header = "EH_Re-{0}" },

        new(ContractOfferInterested)
        {
            Header = "EH_{0}ContractOffer",
            Text = Phrase.Plain("{0}"),
            Says = m => [Texts.Get(HasDoubts(m) ? "E_ContractOfferDoubts" : "E_ContractOfferInterested", LastDayToOffer(m))],
            ShowsPerson = true,
        },
        new(ContractOfferConsider, ContractOfferConsiderButOtherBids) { Header = "EH_{0}ContractOffer" },
        new(ContractOfferAccepted) { Header = "EH_{0}ContractProposalAccepted", ShowsPerson = true },
        new(NewContractOfferConfirmed) { Header = "EH_{0}ContractProposalAccepted", Says = m => [m.Subject], ShowsPerson = true },
        new(NewContractOfferRejected) { Header = "EH_{0}ContractProposalRejected" },
        new(ContractRejectedOutBid)
        {
            Header = "EH_{0}ContractProposalRejected",
            Text = Phrase.Plain("{0}"),
            Says = m => [Texts.Get(IsStillThere(m) ? "E_NewContractOfferRejected" : "E_ContractRejectedOutBid")],
            ShowsPerson = true,
        },

        new(TransferWindowOpenSummer) { Header = "EH_TransferWindowOpen", Says = _ => [LastDay(month: 8)] },
        new(TransferWindowOpenWinter) { Header = "EH_TransferWindowOpen", Says = _ => [LastDay(month: 1)] },
        new(TransferWindowClosing) { Header = "EH_TransferWindowClosing", Says = _ => [LastDay(DateManager.gameDate.Month > 6 ? 8 : 1)] },
        new(TransferWindowClosed) { Header = "EH_TransferWindowClosed" },
    ];

    /// <summary>Whoever has read a week ago where the side loses points is not told again.</summary>
    private static string TellTargets(PlayingPosition[] positions) =>
        MailManager.GetMail(CostliestPlaces) is { } told && !positions.Except(WantedPositions.Of(told)).Any()
            ? Texts.Get("E_TargetsWatched")
            : Texts.Get(InDugout ? "E_KeyTargetsScout" : "E_TransferTargets",
                Locale.ListWithinSentence(positions.Select(Player.GetExactRoleString)));

    /// <summary>Whoever has just gone to another club goes nowhere else before the next window.</summary>
    private static string? StillToBeHad(Mail mail) =>
        mail.GetPlayer() is { } player && !player.IsTransferLocked() && !player.IsOnLoan() ? player._playerName : null;

    /// <summary>One of the staff has turned an offer down, or could be had, and nobody else has signed him since.</summary>
    internal static bool IsStillThere(Mail mail) => mail.GetStaff() is { } member
        && (member._currentClub is null || member._contractStartDate.Date < mail._appearDate.Date);

    /// <summary>He still has to be talked round.</summary>
    private static bool HasDoubts(Mail mail) =>
        mail.GetPlayer()?.GetApproachResponsForRole(MyClub) == Player.ClubApproachResponse.Persuadable || (mail.GetStaff() is { } member
            && StaffTransferMarket.AnswerMyClub(member, StaffType.Max) == Staff.ClubApproachResponse.Persuadable);

    /// <summary>No player leaves his club once the window has shut.</summary>
    private static string LastDayToOffer(Mail mail)
    {
        var last = mail._appearDate.Date.AddDays(TransferMarket.DaysToAnswer);
        var shuts = DateManager.gameDate.Date.AddDays(TransferMarket.GetDaysLeftOfTransferWindow());
        return Locale.Date(mail.GetPlayer() is not null && TransferMarket.IsOpen() && shuts < last ? shuts : last);
    }

    private static string Fee(Mail mail) => Money(Bid.Of(mail).Fee);

    private static string LastDay(int month) => Locale.Date(new DateTime(DateManager.gameDate.Year, month, 31));
}
