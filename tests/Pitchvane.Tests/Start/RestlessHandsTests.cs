namespace Pitchvane.Tests.Start;

/// <summary>From the title through everything that can be reached.</summary>
public sealed class RestlessHandsTests : IDisposable
{
    private readonly Func<Uri, bool> opener = Links.Opener;
    private readonly StartedGame game = new();
    private readonly RestlessHand hand;

    public RestlessHandsTests()
    {
        Links.Opener = _ => true;
        hand = new RestlessHand(game.Host);
    }

    public void Dispose()
    {
        hand.Dispose();
        Links.Opener = opener;
        game.Dispose();
    }

    [Fact]
    public void A_thousand_presses_do_no_harm() => hand.Press(1_000, seed: 1);

    [Fact]
    [Trait("Category", "Slow")]
    public void Twenty_thousand_presses_do_no_harm() => hand.Press(20_000, Environment.TickCount);
}
