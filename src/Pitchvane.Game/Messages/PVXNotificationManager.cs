namespace Pitchvane.Game;

/// <summary>Reminders to come back, shown by the machine while the game is closed.</summary>
public static class PVXNotificationManager
{
    [NotYet("pays for coming back")]
    public static void CheckNotificationPrompts(int saveSlot) { }

    [NotYet("asks the machine to remind the player")]
    public static void SetUpReturnNotifications(int saveSlot) { }

    public static void ClearNotificationKeys(int saveSlot)
    {
        for (var i = 0; i < 3; i++)
        {
            Settings.Delete($"LastNotificationType{(saveSlot == 2 ? "2" : "")}{i}");
            Settings.Delete($"LastNotificationDate{(saveSlot == 2 ? "2" : "")}{i}");
        }
    }
}
