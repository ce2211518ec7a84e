using Pitchvane.Lab;

namespace Pitchvane.Tests.Match;

/// <summary>Somebody presses whatever there is during his match: men, tactics, speeds, pauses.</summary>
public sealed class MatchHandsTests : IDisposable
{
    private readonly OwnFolder folder = new();
    private readonly HeadlessHost host;

    public MatchHandsTests()
    {
        Stage.Reset();
        Ui.Reset();
        host = new HeadlessHost();
    }

    public void Dispose()
    {
        host.Dispose();
        Stage.Reset();
        Ui.Reset();
        TestWorld.Clear();
        folder.Dispose();
    }

    [Theory, InlineData(PVXUser.UserRole.Manager, 2), InlineData(PVXUser.UserRole.Director, 3)]
    public void A_match_that_nobody_has_stopped_goes_on(PVXUser.UserRole role, int seed)
    {
        Rng.Seed(seed);
        LiveScreens.Kickoff(MidSeason.Open(tier: seed, role: role));
        host.Tick(1);
        using var hand = new RestlessHand(host);
        var seen = 0;
        hand.Press(1_000, seed, () =>
        {
            if (Find("UI_ToTheWhistle") is { } skip) skip.Enabled = false; // he would be home too soon
            if (Find("Continue") is { } home) home.Enabled = false;
            if (PanelManager.Foremost is not ActiveMatch_Panel { IsTransitioning: false } match || Find("UI_Pause") is null) return;
            host.Tick();
            if (PanelManager.Foremost != match) return; // half-time, or the changes that were just asked for: now it has to wait
            seen++;
            Assert.False(match.GetEngine()!.IsPaused && Ui.Root.Find<HighlightViewer>() is not { IsPlaying: true }
                && Ui.Root.Find<MatchMoment>() is not { IsPlaying: true });
        });
        Assert.True(seen > 20);
    }

    private static Button? Find(Phrase caption) => Ui.Root.Find<Button>(x => x.IsShown && x.Caption == caption);
}
