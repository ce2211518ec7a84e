using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>
/// What the season means for the user's contract: the review's score, up or down a division, and the years on offer. Some offers
/// ask for a badge instead.
/// </summary>
public sealed record ContractReview(int Score, int TierChange, int Years = 0, int Badge = 0) : ITalkContent
{
    public static ContractReview Of(TickerTapeEntry talk) => AsksForBadge(talk)
        ? new(talk.param1, talk.param2, Badge: talk.param3)
        : new(talk.param1, talk.param2, talk.param3);

    public void WriteTo(TickerTapeEntry talk) =>
        (talk.param1, talk.param2, talk.param3) = (Score, TierChange, AsksForBadge(talk) ? Badge : Years);

    private static bool AsksForBadge(TickerTapeEntry talk) => talk.panelType is BoardOfferChooseAnyClub or BoardOfferChooseAnyClubLowOffer;
}

/// <summary>The place of a target among those of the season.</summary>
public sealed record TargetSlot(int Slot) : ITalkContent
{
    public static int Of(TickerTapeEntry talk) => talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = Slot;
}

/// <summary>What became of all that was asked of a season: a bit for every target that was met, and for every one that was not.</summary>
public sealed record JudgedTargets(int Met, int Missed) : ITalkContent
{
    public static JudgedTargets Of(TickerTapeEntry talk) => new(talk.param1, talk.param2);

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Met, Missed);
}

/// <summary>What the user has missed.</summary>
public sealed record MissedTarget(TargetsController.TargetType Type) : ITalkContent
{
    public static TargetsController.TargetType Of(TickerTapeEntry talk) => (TargetsController.TargetType)talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = (int)Type;
}

/// <summary>Where the board expects the club at the end of the season.</summary>
public sealed record Expectation(ExpectedFinish Finish) : ITalkContent
{
    public static ExpectedFinish Of(TickerTapeEntry talk) => (ExpectedFinish)talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = (int)Finish;
}

/// <summary>The season ended so many places below the target; maybe with the club going down.</summary>
public sealed record PlacesShort(int Places, bool HasGoneDown) : ITalkContent
{
    public static PlacesShort Of(TickerTapeEntry talk) => new(Math.Max(talk.param2, 1), talk.param1 == 1);

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (HasGoneDown ? 1 : 0, Places);
}

/// <summary>The only cup of a season: the continental ones are 0 to 2, those of the country follow.</summary>
public sealed record CupWon(int Cup) : ITalkContent
{
    public static int Of(TickerTapeEntry talk) => talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = Cup;
}

/// <summary>The user's qualification as a coach.</summary>
public sealed record CoachingBadge(int Level) : ITalkContent
{
    public static int Of(TickerTapeEntry talk) => talk.param1;

    public void WriteTo(TickerTapeEntry talk) => talk.param1 = Level;
}

/// <summary>The club that the user would leave for, and how long it would have him.</summary>
public sealed record NextJob(Club Club, int Years) : ITalkContent
{
    public static NextJob? Of(TickerTapeEntry talk) => talk.AboutClub is { } club ? new(club, talk.param2) : null;

    public void WriteTo(TickerTapeEntry talk) => (talk.param1, talk.param2) = (Club._clubID, Years);
}
