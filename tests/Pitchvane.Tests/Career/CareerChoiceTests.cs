using static Pitchvane.Game.PVXUser;

namespace Pitchvane.Tests.Career;

public sealed class CareerChoiceTests : IDisposable
{
    private readonly CareerWorld world = new(role: UserRole.Director);
    private readonly Club club = DataManager.Clubs.Find(x => x._countryID == Country.England && x._tier == 2)!;

    public CareerChoiceTests() => world.Game.SetClub(club, 3, customClub: false, anyClubMode: false, UserRole.Director);

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_managers_word_stands_between_the_user_and_his_football()
    {
        var user = DataManager.CurrentUser!;
        var manager = club.GetStaffMember(StaffType.Manager)!;
        var other = manager._preferredPlaystyle % 4 + 1;
        user._managerHireConditions = ManagerControl.Philosophy;
        Assert.True(CareerChoices.NeedsManagersWord(other));
        Assert.False(CareerChoices.NeedsManagersWord(manager._preferredPlaystyle));

        var before = user.PreferredPlaystyle;
        CareerChoices.SetPhilosophy(other);
        Assert.Equal(before, user.PreferredPlaystyle);

        manager.morale = 80;
        CareerChoices.ForcePhilosophy(other);
        Assert.Equal(other, user.PreferredPlaystyle);
        Assert.True(manager.morale < 80);
    }

    [Fact]
    public void A_free_hand_asks_the_manager_later()
    {
        var user = DataManager.CurrentUser!;
        var manager = club.GetStaffMember(StaffType.Manager)!;
        var other = manager._preferredPlaystyle % 4 + 1;
        (user._managerHireConditions, manager._personality) = (ManagerControl.None, 1);
        CareerChoices.SetPhilosophy(other);
        Assert.Equal(other, user.PreferredPlaystyle);
        Assert.Contains(TickerTapeList.Messages,
            x => x is { panelType: TickerTapeEntry.TickerTapePanelType.ManagerAdoptPlaystyle, delay: 3 });
    }
}
