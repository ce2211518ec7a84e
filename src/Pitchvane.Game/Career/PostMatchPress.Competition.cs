using static Pitchvane.Game.CupData;

namespace Pitchvane.Game;

public sealed partial class PostMatchPress
{
    private static readonly Phrase[]
        wonFirstLeg = ["PostMatchWinFirstLeg1", "PostMatchWinFirstLeg2"],
        drewFirstLeg = ["PostMatchDrawFirstLeg1", "PostMatchDrawFirstLeg2"],
        lostFirstLeg = ["PostMatchLossFirstLeg1", "PostMatchLossFirstLeg2"];

    /// <summary>What is said by those who won a match of this weight, and by those who lost it.</summary>
    private static readonly (Phrase[] Won, Phrase[] Lost)
        europeanFinal = (["PostMatchWinEurFinal1", "PostMatchWinEurFinal2"], ["PostMatchLossEurFinal1", "PostMatchLossEurFinal2"]),
        championsFinal = (["PostMatchWinCLFinal1", "PostMatchWinCLFinal2"], ["PostMatchLossCLFinal1", "PostMatchLossCLFinal2"]),
        cupFinal = (["PostMatchWinCupFinal1", "PostMatchWinCupFinal2"], ["PostMatchLossCupFinal1", "PostMatchLossCupFinal2"]),
        promotion = (["PostMatchWinPlayOffFinal1", "PostMatchWinPlayOffFinal2"],
            ["PostMatchLossPlayOffFinal1", "PostMatchLossPlayOffFinal2"]),
        semiFinal = (["PostMatchWinSemi1", "PostMatchWinSemi2", "PostMatchWinSemi3"],
            ["PostMatchLossSemi1", "PostMatchLossSemi2", "PostMatchLossSemi3"]),
        secondLeg = (["PostMatchSecondLegThrough1", "PostMatchSecondLegThrough2"], ["PostMatchSecondLegOut1", "PostMatchSecondLegOut2"]),
        knockout = (["PostMatchWinKOCup1", "PostMatchWinKOCup2", "PostMatchWinKOCup3"],
            ["PostMatchLossKOCup1", "PostMatchLossKOCup2", "PostMatchLossKOCup3"]);

    /// <summary>1 won, -1 lost; a shoot-out decides a level match.</summary>
    private int Result => ours._goals > theirs._goals || ourPenalties > theirPenalties ? 1
        : ours._goals < theirs._goals || ourPenalties < theirPenalties ? -1
        : 0;

    private (string Words, bool IsAll) SpeakOfCompetition()
    {
        var (words, isAll) = FindOccasion();
        return (words.Length == 0 ? "" : Say(words, Opponent?._clubName), isAll);
    }

    /// <summary>About finals, knockouts and legs; nothing about a league match. Some of it needs no second sentence.</summary>
    private (Phrase[] Words, bool IsAll) FindOccasion()
    {
        if (Speaker is null) return ([], false);
        var round = fixture._round;
        switch (fixture._fixtureType)
        {
            case FixtureType.Friendly or FixtureType.League or FixtureType.U23:
                return ([], false);
            case FixtureType.Playoffs when fixture.PlayoffStage == PlayoffStage.Final:
                return (ByResult(promotion, Result), true);
            case FixtureType.Playoffs when fixture.IsReturn:
                return (ByResult(secondLeg, TieResult), true);
            case FixtureType.Playoffs when fixture.PlayoffStage == PlayoffStage.FirstRound:
                return ([], false);
            case FixtureType.Playoffs:
                return CompetitionManager.HasTwoLegs(fixture) ? (OfFirstLeg, false) : (ByResult(semiFinal, Result), true);
        }
        if (!CompetitionManager.GetCupFixtureDetails(fixture, out var rounds, out var type)
            || type is not (RoundType.OneLeg or RoundType.TwoLeg)) return ([], false);
        if (round == rounds) return OfFinal(type);
        if (type == RoundType.OneLeg) return (ByResult(round == rounds - 1 ? semiFinal : knockout, Result), Result != 0);
        return fixture.IsReturn ? (ByResult(round == rounds - 1 ? semiFinal : secondLeg, TieResult), true) : (OfFirstLeg, false);
    }

    private (Phrase[] Words, bool IsAll) OfFinal(RoundType type) => fixture._fixtureType switch
    {
        FixtureType.Euro => (ByResult(europeanFinal, Result), false),
        FixtureType.Champs => (ByResult(championsFinal, Result), Result > 0),
        _ => (ByResult(cupFinal, type == RoundType.TwoLeg ? TieResult : Result), false),
    };

    private Phrase[] OfFirstLeg =>
        ours._goals > theirs._goals ? wonFirstLeg : ours._goals < theirs._goals ? lostFirstLeg : drewFirstLeg;

    /// <summary>Over both legs: penalties, then goals, then goals away from home.</summary>
    private int TieResult
    {
        get
        {
            if (HadShootout) return ourPenalties > theirPenalties ? 1 : -1;
            if (FixtureManager.GetLinked(fixture) is not { } first) return Result;
            var (home, away) = IsHome ? (ours._goals, theirs._goals) : (theirs._goals, ours._goals);
            var lead = home + first.AwayGoals - away - first.HomeGoals;
            var isHomeThrough = lead > 0 || lead == 0 && away <= first.AwayGoals;
            return isHomeThrough == IsHome ? 1 : -1;
        }
    }

    private static Phrase[] ByResult((Phrase[] Won, Phrase[] Lost) texts, int result) =>
        result == 0 ? [] : result > 0 ? texts.Won : texts.Lost;
}
