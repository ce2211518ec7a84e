using Pitchvane.Tests.Squads;
using static Pitchvane.Game.PVXUser;
using static Pitchvane.Game.StoreManager;
using static Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Tests.Career;

/// <summary>Who speaks up when something was bought for the club.</summary>
public sealed class PurchaseThanksTests : IDisposable
{
    private readonly SquadWorld world = new();
    private readonly Club club = SquadWorld.AddClub(1);

    public PurchaseThanksTests()
    {
        SquadWorld.FillSquad(club);
        SquadWorld.Start(club);
        DataManager.CurrentUser!._coins = 20_000;
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(PurchaseID.FitnessCamp, UserRole.Chairman, ManagerThanksSupport)]
    [InlineData(PurchaseID.FitnessCamp, UserRole.Manager)]
    [InlineData(PurchaseID.MoraleCamp, UserRole.Director, ManagerThanksSupport)]
    [InlineData(PurchaseID.MoraleCamp, UserRole.Coach)]
    [InlineData(PurchaseID.LuxuryRetreat, UserRole.Coach, StaffSquadLuxuryBreak)]
    [InlineData(PurchaseID.SquadRehabilitation, UserRole.Manager)]
    [InlineData(PurchaseID.PRCampaign, UserRole.Manager)]
    public void Whoever_is_meant_says_thanks(PurchaseID purchase, UserRole role, params TickerTapeEntry.TickerTapePanelType[] said)
    {
        DataManager.CurrentUser!.userRole = role;
        Assert.True(Purchase(purchase));
        Assert.Equal(said.Order(), TickerTapeList.Messages.Select(x => x.panelType).Order());
    }

    [Fact]
    public void Nobody_thanks_for_what_cannot_be_paid()
    {
        DataManager.CurrentUser!._coins = 10;
        Assert.False(Purchase(PurchaseID.FitnessCamp));
        Assert.Empty(TickerTapeList.Messages);
    }
}
