using static Pitchvane.Game.Newspaper;
using static Pitchvane.Game.Replies;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;
using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>The user's own contract: what the board offers after a season, and how often he can ask for more.</summary>
internal static class ContractReplies
{
    private const float lessInHardTimes = 0.75f;

    public static readonly Reply[] Rows =
    [
        new(EndSeasonContractNewDeal) { Does = _ => StayOneYear(onUsualTerms: false), Decline = EndTalks },
        new(EndSeasonExpireNewDeal1Year) { Does = _ => StayOneYear(onUsualTerms: false), Decline = _ => CareerReplies.Leave(fired: true) },
        new(UpgradeCoachingBadge1) { Does = _ => StayOneYear(onUsualTerms: true) },
        new(EndSeasonContractNewDeal2Year) { Does = _ => StayTwoYears(Talk.User.HasAgent ? 1.3f : 1.15f) },
        new(EndSeasonExpireNewDeal2Year)
            { Does = _ => StayTwoYears(Talk.User.HasAgent ? 1.25f : 1.1f), Decline = _ => CareerReplies.Leave(fired: true) },
        new(EndSeasonContractNoDeal, EndOfSeasonBoardBenefit) { Does = EnterLastYear },
        new(EndOfSeasonBoardBenefit1YearDeal)
            { Does = _ => StayForLess(), Decline = _ => CareerReplies.LeaveWithHeadline(NewsPaperHeadline.ContractExpired) },

        new(ContractNew2YearOffer, ContractExpireNewDealOffer)
            { Does = talk => Offer(talk, Talk.User.HasAgent ? ContractOfferWithAgent : ContractOfferWithoutAgent) },
        new(ContractOfferWithAgent) { Does = talk => Sign(talk, final: false), Decline = talk => Offer(talk, ContractOfferAgentImprove) },
        new(ContractOfferWithoutAgent) { Does = talk => Sign(talk, final: false), Decline = talk => Offer(talk, ContractOfferBest) },
        new(ContractOfferBest) { Does = talk => Sign(talk, final: false), Decline = EndTalks },
        new(ContractOfferAgentImprove) { Does = talk => Sign(talk, final: true), Decline = EndTalks },
        new(ChooseAnyClubSalary) { Does = talk => Renew(talk, final: false, signingOnBonus: 0) },
        new(BoardOfferChooseAnyClub)
        {
            Accept = TalkTerms,
            Decline = talk => Say(talk.GetMsgClub(), EndSeasonExpireNewDeal1Year, "Decline", "Accept", carries: ContractReview.Of(talk)),
        },
        new(BoardOfferChooseAnyClubLowOffer) { Accept = TalkTerms, Decline = EndTalks },
    ];

    private static void StayOneYear(bool onUsualTerms)
    {
        Talk.User.ExtendContract(1, onUsualTerms);
        Print(NewsPaperHeadline.ContractNewDealYou, new(1));
    }

    private static void StayTwoYears(float raise)
    {
        Talk.User.ExtendContract(2, true);
        Talk.User.IncreaseSalaryWithNewContract(raise);
        Print(NewsPaperHeadline.ContractTwoYearDeal);
    }

    private static void EnterLastYear(TickerTapeEntry talk)
    {
        if (Amount.Of(talk) == 1) Print(NewsPaperHeadline.ContractNoDealFinalYear);
    }

    private static void StayForLess()
    {
        if (MyClub is not { } club) return;
        var user = Talk.User;
        user.ExtendContract(1, Cut(user.GetMonthlyWage()), Cut(user.GetWinBonus()), Cut(user.GetHitTargetBonus()), GetSigningOnBonus(club));
        Print(NewsPaperHeadline.ContractNewDealYou, new(1));

        static int Cut(int amount) => (int)(lessInHardTimes * amount);
    }

    private static void Offer(TickerTapeEntry talk, Kind kind) =>
        Say(talk.GetMsgClub(), kind, "Decline", "Accept", carries: ContractReview.Of(talk));

    private static void Sign(TickerTapeEntry talk, bool final)
    {
        if (MyClub is { } club) Renew(talk, final, GetSigningOnBonus(club));
        Say(talk.GetMsgClub(), ContractOfferAcceptance, advance: "ButtonOkay");
    }

    private static void Renew(TickerTapeEntry talk, bool final, int signingOnBonus)
    {
        if (MyClub is not { } club) return;
        var (score, tiers, years, _) = ContractReview.Of(talk);
        Talk.User.ExtendContract(years, club.GetNewContractMonthlyWageCalc(score, tiers, final),
            club.GetNewContractWinBonusCalc(score, tiers, final),
            club.GetNewContractHitTargetBonusCalc(score, tiers, final), signingOnBonus);
    }

    private static int GetSigningOnBonus(Club club) => club.GetSigningOnBonusCalc(club, club, Talk.User.GetTimeInCurrentJob());

    private static void EndTalks(TickerTapeEntry talk) => Say(talk.GetMsgClub(),
        Talk.User.GetRemainingContractYears() > 0 ? ContractOfferDeclineUnderContract : ContractOfferDeclineNoContract,
        advance: "ButtonOkay");

    /// <summary>Whoever chose his club freely has to qualify for it first.</summary>
    private static Outcome TalkTerms(TickerTapeEntry talk)
    {
        var review = ContractReview.Of(talk);
        if (Talk.User.GetCoachingLevel() < review.Badge) return Outcome.Refused(Texts.Get("UI_NeedsHigherBadge"));
        Say(talk.GetMsgClub(), ContractNew2YearOffer, carries: review with { Years = 2 });
        return Outcome.Settled;
    }
}
