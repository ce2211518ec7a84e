using System.Diagnostics;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Pitchvane.Lab;

/// <summary>Follows a career line by line: every change of trust and morale with its reason, or everybody who speaks to the user.</summary>
internal sealed partial class CareerLog : IDisposable
{
    private readonly bool showsTrust, showsTalks;
    private readonly HashSet<Mail> letters = [];
    private readonly List<(string Kind, bool IsInPassing)> talks = [];

    /// <param name="subject">"trust", "talks", or nothing.</param>
    public CareerLog(string? subject)
    {
        (showsTrust, showsTalks) = (subject == "trust", subject == "talks");
        if (showsTrust) Moods.Changed += Note;
    }

    public CareerJobs Jobs { get; } = new();

    public void Dispose()
    {
        Moods.Changed -= Note;
        Jobs.Dispose();
        if (!showsTalks) return;
        Console.WriteLine($"{talks.Count} talks, {talks.Count(x => x.IsInPassing)} of them in passing:");
        foreach (var kind in talks.CountBy(x => x).OrderByDescending(x => x.Value))
            Console.WriteLine($"{kind.Value,6} {kind.Key.Kind}{(kind.Key.IsInPassing ? ", in passing" : "")}");
    }

    public void Note(TickerTapeEntry talk, Conversation? conversation)
    {
        Jobs.Hear($"{talk.panelType}");
        if (!showsTalks) return;
        talks.Add(($"{talk.panelType}", conversation is { OnlyTells: true }));
        var speaker = (object?)talk.GetMsgStaff() ?? (object?)talk.GetMsgPlayer() ?? talk.GetMsgClub();
        Write($"{NameOf(speaker)}: {talk.panelType}: {conversation?.Text}");
    }

    public void Note(PhoneCall call)
    {
        Jobs.Hear(call.GetType().Name);
        if (showsTalks) Write($"On the phone: {call.Words}");
    }

    public void Note(NewspaperData page)
    {
        if (showsTalks) Write($"Front page: {page.PendingNewsPaperHeadline}");
    }

    public void Note(Mail mail)
    {
        if (showsTalks && letters.Add(mail)) Write($"Letter from {mail._sender}: {mail._mailType}");
    }

    /// <summary>Only the user's club; the world's other moods are nobody's business.</summary>
    private static void Note(object whose, string what, float before, float after)
    {
        if (Mine is not { } club || (whose is Player player && player._currentClub != club)
            || (whose is Staff member && member._currentClub != club)) return;
        Write($"{(whose is UserMoraleData ? what : NameOf(whose)),-26} {before,6:F1} > {after,5:F1}  {FindReason()}");
    }

    private static Club? Mine => GameController.Instance?._myClub;

    private static void Write(string line) => Console.WriteLine($"{DateManager.gameDate:yyyy-MM-dd}  {line}");

    private static string NameOf(object? who) => who switch
    {
        Player player => player._playerName,
        Staff member => $"{member._name} ({member._position})",
        Club club => club._clubName,
        _ => "Somebody",
    };

    /// <summary>The rule that began it: the first caller who does more than hand the change on.</summary>
    private static string FindReason() => new StackTrace(3).GetFrames().Select(x => x.GetMethod())
        .FirstOrDefault(x => x?.DeclaringType is not null && !HandsOn().IsMatch(x.Name)) is { } rule
            ? $"{OwnerOf(rule)}.{NameOf(rule)}" : "";

    private static string OwnerOf(MethodBase rule) => (rule.DeclaringType!.DeclaringType ?? rule.DeclaringType).Name;

    /// <summary>A local function or lambda is known by where it stands.</summary>
    private static string NameOf(MethodBase rule) => rule.Name.StartsWith('<') ? rule.Name[1..rule.Name.IndexOf('>')] : rule.Name;

    [GeneratedRegex("^(set_|Set$|Adjust|AdjustSTaff|Move|UpdateStaffMorale$|UpdatePlayersMorale$|UpdateManagersMorale$"
        + "|UpdateFansConf|UpdateBoard(Conf|Morale$)|SettleQuarrel|DrawFresh)")]
    private static partial Regex HandsOn();
}
