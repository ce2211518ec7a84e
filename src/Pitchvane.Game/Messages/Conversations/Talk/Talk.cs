using Kind = Pitchvane.Game.TickerTapeEntry.TickerTapePanelType;

namespace Pitchvane.Game;

/// <summary>
/// What people say in a conversation, by its kind. A kind without a rule here says the text of its own name. A rule that says
/// nothing means that the conversation has lost its point: somebody it speaks of is gone, or has another job.
/// </summary>
internal static class Talk
{
    public delegate string? Rule(TickerTapeEntry entry);

    private static readonly Dictionary<Kind, Rule> rules =
        new[] { PlayerTalk.Rules, StaffTalk.Rules, ManagerTalk.Rules, BoardTalk.Rules, MoneyTalk.Rules, UserTalk.Rules, RenamedTalk.Rules }
            .SelectMany(x => x).SelectMany(x => x.Kinds, (row, kind) => (kind, row.Rule)).ToDictionary(x => x.kind, x => x.Rule);

    public static PVXUser User => DataManager.CurrentUser!;

    /// <summary>The user is the manager or the coach himself.</summary>
    public static bool InDugout => DataManager.CurrentUser is { userRole: PVXUser.UserRole.Manager or PVXUser.UserRole.Coach };

    public static string? Find(TickerTapeEntry entry)
    {
        if (DataManager.CurrentUser == null) return null;
        if (rules.TryGetValue(entry.panelType, out var rule)) return rule(entry);
        var name = entry.panelType.ToString();
        return Enum.IsDefined(entry.panelType) && !name.StartsWith("Reserved", StringComparison.Ordinal) ? Texts.Get(name) : null;
    }

    public static string Say(string key, params object?[] values) => Utils.StringFormat(Texts.Get(key), values);

    public static string Say(TickerTapeEntry entry, params object?[] values) => Say(entry.panelType.ToString(), values);

    public static string Money(long amount) => Utils.GetFormattedCurrency(amount);

    /// <summary>The month first, as everywhere in the game.</summary>
    public static string Date(DateTime date) => date.ToString("M/d/yyyy", System.Globalization.CultureInfo.InvariantCulture);

    public static bool IsOurs(Staff? staff) => staff?._currentClub != null && staff._currentClub == MyClub;
}
