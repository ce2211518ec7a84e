using Pitchvane.Lab.Clips;

namespace Pitchvane.Tests.Match;

/// <summary>The clips that ship with the game.</summary>
public sealed class ClipLibraryTests
{
    private readonly HighlightsDB db = HighlightsDB.Load();

    [Fact]
    public void Whatever_a_match_asks_for_is_there_and_sound() => Assert.Empty(Proof.Faults(db, Load));

    /// <summary>A save in place of every goal, and a goal in place of everything else.</summary>
    [Theory]
    [InlineData("GS001", "SS001", "has no goal")]
    [InlineData("SS001", "GS001", "has a goal")]
    [InlineData("OX001", "GX001", "tells")]
    [InlineData("MP001", "nobody", "cannot be read")]
    public void A_clip_that_shows_something_else_is_found_out(string name, string shown, string fault) =>
        Assert.Contains(Proof.Faults(db, x => Load(x == name ? shown : x)), x => x.StartsWith($"{name} {fault}"));

    [Fact]
    public void The_same_clip_comes_out_the_same()
    {
        var order = Library.Orders.First(x => x.Name == "GP001");
        Assert.Equal(order.Make(), order.Make());
    }

    private static Replay? Load(string name) => Replay.Load(HighlightsDB.Folder + name);
}
