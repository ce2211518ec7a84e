using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>A new deal, another year, or the way out: what the season's review means for the user's contract.</summary>
public sealed partial class Club
{
    /// <summary>Whoever earns more must not hope for a new deal while he has one.</summary>
    private const int highWage = 6_000;

    /// <summary>Whoever misses the target by more places gets another year on his present terms at best.</summary>
    private const int mostPlacesShort = 4;

    private bool MayHopeForMore => HasMetExpectation() || GetRankDifference() <= mostPlacesShort;

    private void DecideOnContract(PVXUser user, int delay)
    {
        if (IsDroppedFromLeagues)
        {
            Tell(delay, TickerTapePanelType.EndSeasonExpireDismiss);
            return;
        }
        var score = GetSeasonReviewScore();
        var merits = 0.5f * Math.Max(user.reviewScoreOneYearAgo, 0) + 0.2f * Math.Max(user.reviewScoreTwoYearsAgo, 0);
        (user.reviewScoreTwoYearsAgo, user.reviewScoreOneYearAgo) = (user.reviewScoreOneYearAgo, score);
        Log.Info($"endSeasonReviewScore = {score}");

        var tierChange = CheckForPromotion() ? 1 : CheckForRelegation() ? -1 : 0;
        var stays = HasEarnedAnotherSeason(user) || !MoraleManager.HasWarnedOfReview;
        if (user.playingAnyClubMode) DecideOnGuest(user, delay, score, tierChange, stays);
        else if (IsCustomClub()) Tell(delay, TickerTapePanelType.ChooseAnyClubSalary, new ContractReview(score, tierChange));
        else if (user.GetRemainingContractYears() < 1) DecideOnEndingContract(delay, score, tierChange, merits, stays);
        else if (user.GetMonthlyWage() > highWage)
        {
            if (MayHopeForMore) Tell(delay, TickerTapePanelType.ChooseAnyClubSalary, new ContractReview(score, tierChange));
            else Tell(delay, TickerTapePanelType.EndSeasonContractNoDeal, new Amount(user.GetRemainingContractYears()));
        }
        else DecideOnRunningContract(user.GetRemainingContractYears(), delay, score, tierChange, merits, stays);
    }

    /// <summary>A user who chose the club himself must earn a real contract.</summary>
    private void DecideOnGuest(PVXUser user, int delay, int score, int tierChange, bool stays)
    {
        var isGoodEnough = user.GetRating() >= GetClubRating() - 10;
        if (MayHopeForMore && (score > 34 || (score >= 27 && isGoodEnough)))
            Tell(delay, TickerTapePanelType.ContractExpireNewDealOffer, new ContractReview(score, tierChange, 1));
        else if (MayHopeForMore && score >= 27) Ask(delay, TickerTapePanelType.BoardOfferChooseAnyClub,
            new ContractReview(score, tierChange, Badge: user.GetCoachingLevel() + 1));
        else if (score >= 21 || stays) Ask(delay, TickerTapePanelType.EndSeasonExpireNewDeal1Year, new ContractReview(score, tierChange));
        else Tell(delay, score >= 15 && !isGoodEnough
            ? TickerTapePanelType.EndSeasonExpireDismissRep
            : TickerTapePanelType.EndSeasonExpireDismiss);
    }

    private void DecideOnEndingContract(int delay, int score, int tierChange, float merits, bool stays)
    {
        if (_boardStyle is < 1 or > 5) return;
        var least = 2 * _boardStyle + 10;
        if (MayHopeForMore && score > least + 3)
            Tell(delay, TickerTapePanelType.ContractExpireNewDealOffer, new ContractReview(score, tierChange, score > least + 11 ? 3 : 2));
        else if (score >= least || stays) Ask(delay, TickerTapePanelType.EndSeasonContractNewDeal);
        else if (merits > _boardStyle / 1.25f + 11) Ask(delay, TickerTapePanelType.EndOfSeasonBoardBenefit1YearDeal);
        else Tell(delay, TickerTapePanelType.EndSeasonExpireDismiss);
    }

    private void DecideOnRunningContract(int years, int delay, int score, int tierChange, float merits, bool stays)
    {
        if (_boardStyle is < 1 or > 5) return;
        var least = 2 * _boardStyle + 8;
        if (years == 1 && MayHopeForMore && score >= least + 8)
            Tell(delay, TickerTapePanelType.ContractNew2YearOffer, new ContractReview(score, tierChange, 2));
        else if (score >= least + 4) Ask(delay, TickerTapePanelType.EndSeasonContractNewDeal);
        else if (score >= least || stays) Tell(delay, TickerTapePanelType.EndSeasonContractNoDeal, new Amount(years));
        else if (merits > _boardStyle / 1.25f + 10) Tell(delay, TickerTapePanelType.EndOfSeasonBoardBenefit, new Amount(years));
        else Tell(delay, TickerTapePanelType.EndSeasonContractDismiss, new Amount(Math.Min(years * 10_000, 20_000)));
    }
}
