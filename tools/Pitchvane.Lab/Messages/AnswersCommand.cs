using System.Diagnostics;
using System.Security.Cryptography;

namespace Pitchvane.Lab;

/// <summary>
/// Gives every answer to every message, each in the same October, and tells which of them throw, and which questions nobody
/// need have asked because no answer changes anything. With <c>--part 2/8</c> it takes every eighth kind, to share the work.
/// </summary>
public static class AnswersCommand
{
    public static int Run(Arguments arguments)
    {
        if (!Messages.TryReadRoles(arguments, out var roles)) return 2;
        SortedSet<string> mistakes = new(StringComparer.Ordinal), quiet = new(StringComparer.Ordinal);
        var kind = "";
        Log.Written += (level, text) => { if (level == LogLevel.Error) mistakes.Add($"{kind}: {text.Split('\n')[0]}"); };
        var (watch, given) = (Stopwatch.StartNew(), 0);
        using var data = new OwnData();
        foreach (var role in roles)
        {
            Messages.Open(role, hasAgent: true);
            DataManager.SaveGame();
            foreach (var name in arguments.Share(Messages.Kinds))
            {
                kind = name;
                var effects = GiveAll(name, role, mistakes);
                given += effects.Count;
                if (effects.Count > 1 && !effects.Contains(true)) quiet.Add(name);
            }
        }
        foreach (var name in quiet) Console.WriteLine($"No answer to {name} changes anything");
        foreach (var mistake in mistakes) Console.WriteLine($"MISTAKE: {mistake}");
        Console.WriteLine($"{given} answers in {watch.Elapsed.TotalSeconds:0} seconds, {mistakes.Count} mistakes");
        return mistakes.Count == 0 ? 0 : 1;
    }

    /// <summary>For each answer whether it had an effect; a refusal and the way to another room count as one.</summary>
    private static List<bool> GiveAll(string kind, PVXUser.UserRole role, SortedSet<string> mistakes)
    {
        List<bool> effects = [];
        while (Messages.Of(kind).SelectMany(x => x.Answers).ElementAtOrDefault(effects.Count) is { } answer)
        {
            var before = Fingerprint();
            try
            {
                var outcome = answer.Choose();
                effects.Add(outcome.IsRefused || outcome.Way is not null || Fingerprint() != before);
            }
            catch (Exception e)
            {
                mistakes.Add($"{kind}, \"{answer.Caption}\" by a {role}: {e.GetType().Name} {e.Message}");
                effects.Add(true);
            }
            if (!effects[^1]) continue;
            NewCareer.Load();
            Messages.KnowManager();
        }
        return effects;
    }

    /// <summary>The user, his club with its people, and whatever waits for him.</summary>
    private static string Fingerprint()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(DataManager.CurrentUser!.Serialize());
        if (GameController.Instance!._myClub is { } club)
        {
            hash.AppendData(club.Serialize());
            hash.AppendData(club._financeController.Serialize());
            foreach (var player in club._squadController._allPlayers) hash.AppendData(player.Serialize());
            foreach (var member in club._staffController._allStaff) if (member is not null) hash.AppendData(member.Serialize());
        }
        var waiting = string.Join(' ', TickerTapeList.Messages.Select(x => $"{x.panelType}")) + MailManager.GetMail(false).Count;
        hash.AppendData(System.Text.Encoding.UTF8.GetBytes(waiting));
        return Convert.ToHexString(hash.GetHashAndReset());
    }
}
