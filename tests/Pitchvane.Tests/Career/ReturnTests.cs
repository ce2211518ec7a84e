using static Pitchvane.Game.PVXNotificationManager;

namespace Pitchvane.Tests.Career;

/// <summary>Who stays away is called back, and finds what he was promised.</summary>
public sealed class ReturnTests : IDisposable
{
    private readonly CareerWorld world = new("Hexborough United");
    private readonly Machine machine = new();
    private readonly IReminders before = Platform.Reminders;

    public ReturnTests() => Platform.Reminders = machine;

    public void Dispose()
    {
        Platform.Reminders = before;
        world.Dispose();
    }

    [Fact]
    public void Two_reminders_a_day_and_three_long_ones_replace_the_old()
    {
        var now = Clock.LocalNow;
        for (var visit = 0; visit < 2; visit++) SetUpReturnNotifications(1);
        Assert.Equal(15, machine.Notes.Count);
        Assert.All(machine.Notes, x => Assert.NotEmpty(x.Text));
        for (var day = 1; day <= 6; day++) Assert.Contains(machine.Notes, x => Math.Abs((x.Time - now).TotalHours - 24 * day) < 0.1);
        Assert.All(machine.Notes.Take(12), x => Assert.InRange((x.Time - now).TotalHours, 20.9, 147.1));
        var kinds = Enumerable.Range(0, 3).Select(x => Settings.GetInt($"LastNotificationType{x}")).ToList();
        Assert.Equal(3, kinds.Distinct().Count());
        Assert.All(kinds, x => Assert.InRange(x, (int)PVXNotificationType.ReturnLong1, (int)PVXNotificationType.ReturnIncident));
    }

    [Theory]
    [InlineData(1, PVXNotificationType.ReturnBonus, -24, true), InlineData(2, PVXNotificationType.ReturnBonus, -24, true)]
    [InlineData(1, PVXNotificationType.ReturnBonus, 24, false), InlineData(1, PVXNotificationType.ReturnLong1, -24, false)]
    public void A_bonus_is_paid_once_and_only_after_its_reminder(int slot, PVXNotificationType kind, int hours, bool isPaid)
    {
        RewardsList.HardReset();
        Promise(slot, kind, hours);
        CheckNotificationPrompts(slot);
        Assert.Equal(isPaid ? [Reward.RewardType.ReturnBonus] : [], RewardsList.Unpaid);
        CheckNotificationPrompts(slot);
        Assert.Equal(isPaid ? 1 : 0, RewardsList.Unpaid.Count());
    }

    [Fact]
    public void Promised_trouble_waits_at_the_club()
    {
        TickerTapeList.ClearAllMessages();
        Promise(1, PVXNotificationType.ReturnIncident, -1);
        CheckNotificationPrompts(1);
        var talk = Assert.Single(TickerTapeList.Messages);
        var (player, moraleChange) = Misconduct.Of(talk)!;
        Assert.Equal(talk.panelType == TickerTapeEntry.TickerTapePanelType.PlayerBehaviour1 ? -30 : -40, moraleChange);
        Assert.Same(world.Game._myClub, player._currentClub);
        Assert.NotNull(Conversation.Of(talk));
    }

    private static void Promise(int slot, PVXNotificationType kind, int hours)
    {
        var end = slot == 1 ? "0" : "20";
        Settings.SetInt("LastNotificationType" + end, (int)kind);
        Settings.SetString("LastNotificationDate" + end, Clock.LocalNow.AddHours(hours).ToString("G", DataManager.DateCulture));
    }

    private sealed class Machine : IReminders
    {
        public List<(string Text, DateTime Time)> Notes { get; } = [];

        public bool IsAvailable => true;

        public void Schedule(string title, string text, DateTime fireTime) => Notes.Add((text, fireTime));

        public void CancelAll() => Notes.Clear();
    }
}
