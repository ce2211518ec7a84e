using System.Text.RegularExpressions;

namespace Pitchvane.Lab;

/// <summary>
/// Says everything to everybody: each kind of message to each role, with and without an agent. It fails on a kind that never finds
/// words, a gap that was not filled, whatever throws, and a text that is larger than its place.
/// </summary>
public static partial class SaysCommand
{
    public static int Run(Arguments arguments)
    {
        var mistakes = new SortedSet<string>(StringComparer.Ordinal);
        var silent = Messages.Kinds.ToHashSet();
        var count = 0;
        Log.Written += (level, text) => { if (level == LogLevel.Error) mistakes.Add(text.Split('\n')[0]); };
        Messages.TryReadRoles(arguments, out var roles);
        foreach (var role in roles)
            foreach (var hasAgent in new[] { false, true })
            {
                Messages.Open(role, hasAgent);
                foreach (var said in Messages.Kinds.SelectMany(Messages.Of).Where(x => x.Text.Length > 0))
                {
                    silent.Remove(said.Kind);
                    count++;
                    if (Gap().IsMatch(said.From + said.Text + said.AnswersInWords)) mistakes.Add($"{said.Kind} has a gap: {said.Text}");
                }
            }
        foreach (var role in roles) mistakes.UnionWith(FittingRoom.FindTrouble(role));
        foreach (var kind in silent) mistakes.Add($"{kind} says nothing to anybody");
        foreach (var mistake in mistakes) Console.WriteLine($"MISTAKE: {mistake}");
        Console.WriteLine($"{count} messages, {mistakes.Count} mistakes");
        return mistakes.Count == 0 ? 0 : 1;
    }

    [GeneratedRegex(@"\{\d")]
    private static partial Regex Gap();
}
