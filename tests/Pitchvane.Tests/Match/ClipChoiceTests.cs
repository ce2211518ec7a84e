using static Pitchvane.Game.ActiveMatch_Panel;

namespace Pitchvane.Tests.Match;

/// <summary>Of some thirty shots a match the ten best are seen, with football between them.</summary>
public sealed class ClipChoiceTests
{
    /// <summary>Four minutes and so many seconds after the last clip.</summary>
    [Theory]
    [InlineData(HighlightMode.On, ShotType.ShortShot, true, false, 1, 3f)]
    [InlineData(HighlightMode.On, ShotType.ShortShot, true, false, 9, 1.2f)]
    [InlineData(HighlightMode.On, ShotType.Penalty, false, false, 1, 3f)]
    [InlineData(HighlightMode.On, ShotType.Cross, false, true, 1, null)]
    [InlineData(HighlightMode.On, ShotType.Cross, false, true, 9, 1.2f)]
    [InlineData(HighlightMode.On, ShotType.LongShot, false, false, 9, null)]
    [InlineData(HighlightMode.Partial, ShotType.Cross, false, true, 9, 1.2f)]
    [InlineData(HighlightMode.Partial, ShotType.ShortShot, false, false, 9, null)]
    [InlineData(HighlightMode.Off, ShotType.ShortShot, true, false, 9, null)]
    public void The_best_is_seen_and_never_two_at_once(
        HighlightMode mode, ShotType kind, bool isGoal, bool onTarget, int seconds, float? wait)
    {
        var choice = new ClipChoice();
        Assert.NotNull(choice.When(HighlightMode.On, ShotType.ShortShot, isGoal: true, onTarget: false, minute: 20));
        choice.Pass(seconds);
        Assert.Equal(wait, choice.When(mode, kind, isGoal, onTarget, minute: 24));
    }

    [Theory, InlineData(ShotType.Penalty), InlineData(ShotType.ShortShot)]
    public void No_clip_is_seen_twice_in_a_match(ShotType kind)
    {
        var shelf = new ClipShelf(HighlightsDB.Load());
        List<string> seen = [];
        while (shelf.Take(ClipSearch.For(HighlightsDB.Outcome.Goal, kind), kind == ShotType.Penalty) is { } clip) seen.Add(clip.sName);
        Assert.NotEmpty(seen);
        Assert.Equal(seen.Distinct(), seen);
    }

    [Fact]
    public void What_goes_wide_is_seen_one_time_in_three_and_from_afar_only_when_nothing_else_happens()
    {
        var close = Enumerable.Range(0, 900).Count(_ => IsSeen(ShotType.ShortShot, minute: 5));
        Assert.InRange(close, 240, 360);
        Assert.Equal((false, true), (IsSeen(ShotType.LongShot, minute: 14), IsSeen(ShotType.LongShot, minute: 15)));

        static bool IsSeen(ShotType kind, int minute) =>
            new ClipChoice().When(HighlightMode.On, kind, isGoal: false, onTarget: false, minute) is not null;
    }
}
