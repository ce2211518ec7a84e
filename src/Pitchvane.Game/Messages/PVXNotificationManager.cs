using System.Globalization;
using static Pitchvane.Game.TickerTapeEntry;

namespace Pitchvane.Game;

/// <summary>Reminders to come back, shown by the machine while the game is closed, and what some of them promise.</summary>
public static class PVXNotificationManager
{
    public enum PVXNotificationType
    {
        none, Return1, Return2, Return3, Return4, Return5, ReturnGame, ReturnLong1, ReturnLong2, ReturnLong3, ReturnBonus, ReturnIncident,
    }

    public const string notificationTypeKey = "LastNotificationType", notificationDateKey = "LastNotificationDate";

    private const string title = "PVN24";
    private const int numShortNotifications = 12;

    /// <summary>When the long ones come, in hours from now.</summary>
    private static readonly int[] longOffsets = [168, 240, 336];

    private static readonly PhraseFamily<PVXNotificationType> texts =
        new("PN_{0}", Enum.GetValues<PVXNotificationType>().Except([PVXNotificationType.none]));

    private static readonly TickerTapePanelType[] incidents =
        [TickerTapePanelType.PlayerBehaviour1, TickerTapePanelType.PlayerBehaviour2, TickerTapePanelType.PlayerBehaviour3];

    /// <summary>Whoever comes back after a reminder finds what it promised. Each is looked at once.</summary>
    public static void CheckNotificationPrompts(int saveSlot)
    {
        for (var i = 0; i < longOffsets.Length; i++)
        {
            var type = (PVXNotificationType)Settings.GetInt(TypeKey(saveSlot, i));
            if (WasShown(saveSlot, i)) Keep(type);
            Settings.SetInt(TypeKey(saveSlot, i), 0);
        }
    }

    /// <summary>Two a day for six days, then three long ones of different kinds.</summary>
    public static void SetUpReturnNotifications(int saveSlot)
    {
        var now = Clock.LocalNow;
        Platform.Reminders.CancelAll();
        var pool = Enumerable.Range(1, 6).Select(x => (PVXNotificationType)x).Where(x => GetNotificationString(x).Length > 0).ToList();
        for (var k = 1; k <= numShortNotifications; k++) Schedule(pool[Rng.Show.Next(0, pool.Count)], now.AddHours(GetShortOffset(k)));

        pool =
        [
            PVXNotificationType.ReturnLong1, PVXNotificationType.ReturnLong2, PVXNotificationType.ReturnLong3,
            PVXNotificationType.ReturnBonus,
        ];
        if (MyClub is { } club && Rng.Show.Next(0, 100) < club.GetBadBehaviourMod()) pool.Add(PVXNotificationType.ReturnIncident);
        for (var i = 0; i < longOffsets.Length; i++)
        {
            var (type, date) = (pool[Rng.Show.Next(0, pool.Count)], now.AddHours(longOffsets[i]));
            pool.Remove(type);
            Schedule(type, date);
            Settings.SetInt(TypeKey(saveSlot, i), (int)type);
            Settings.SetString(DateKey(saveSlot, i), date.ToString("G", DataManager.DateCulture));
        }
    }

    public static void ClearNotificationKeys(int saveSlot)
    {
        for (var i = 0; i < longOffsets.Length; i++)
        {
            Settings.Delete(TypeKey(saveSlot, i));
            Settings.Delete(DateKey(saveSlot, i));
        }
    }

    /// <summary>Empty for one that has nothing to say now.</summary>
    public static string GetNotificationString(PVXNotificationType notification) => notification switch
    {
        PVXNotificationType.ReturnGame when FixtureManager.GetNextFixtureForClub(MyClub) is null => "",
        _ when !texts.Has(notification) => "",
        PVXNotificationType.Return3 => Texts.Get(texts[notification], DataManager.CurrentUser?.GetFormalName()),
        PVXNotificationType.ReturnBonus => Texts.Get(texts[notification],
            Locale.Number(Reward.GetRewardAmount(Reward.RewardType.ReturnBonus))),
        _ => Texts.Get(texts[notification]),
    };

    /// <summary>One each day at this hour, and another some time before or after it.</summary>
    private static double GetShortOffset(int number)
    {
        if (number <= numShortNotifications / 2) return 24 * number;
        var apart = Rng.Show.Next(1f, 3f);
        return 24 * (number - numShortNotifications / 2) + (Rng.Show.Next(0, 100) >= 51 ? -apart : apart);
    }

    private static void Schedule(PVXNotificationType type, DateTime date) =>
        Platform.Reminders.Schedule(title, GetNotificationString(type), date);

    private static bool WasShown(int saveSlot, int i) =>
        DateTime.TryParse(Settings.GetString(DateKey(saveSlot, i)), DataManager.DateCulture, DateTimeStyles.None, out var date)
            && Clock.LocalNow > date;

    private static void Keep(PVXNotificationType promise)
    {
        if (promise == PVXNotificationType.ReturnBonus) RewardsList.NewReward(Reward.RewardType.ReturnBonus, 0);
        if (promise != PVXNotificationType.ReturnIncident || MyClub is not { } club) return;
        var incident = incidents[Rng.Next(0, incidents.Length)];
        if (club.GetRandomPoorlyBehavedPlayer(club._squadController._allPlayers.FindAll(x => !x._onInternationalDuty)) is { } player)
            PanelManager.ShowTickerTapeMessage(club, incident, "Decline", "AGREE", -1,
                new Misconduct(player, incident == TickerTapePanelType.PlayerBehaviour1 ? -30 : -40));
    }

    private static string TypeKey(int saveSlot, int i) => notificationTypeKey + KeyEnd(saveSlot, i);

    private static string DateKey(int saveSlot, int i) => notificationDateKey + KeyEnd(saveSlot, i);

    private static string KeyEnd(int saveSlot, int i) => $"{(saveSlot == 1 ? "" : "2")}{i}";
}
