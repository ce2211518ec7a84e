namespace Pitchvane.Engine;

/// <summary>The services of the machine and of the net. Each can be replaced before the first scene.</summary>
public static class Platform
{
    private static readonly LocalBackend local = new();
    private static readonly NoExtras none = new();

    public static IBackend Backend { get; set; } = local;

    public static ITransfers Transfers { get; set; } = local;

    public static ILeaderboards Leaderboards { get; set; } = local;

    public static IAdverts Adverts { get; set; } = none;

    public static ISharing Sharing { get; set; } = none;

    public static IReminders Reminders { get; set; } = none;
}
