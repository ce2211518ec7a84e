using System.Collections;
using System.Runtime.CompilerServices;

namespace Pitchvane.Game;

/// <summary>
/// A rule that breaks must not end a career. It is left out and noted, with whom it was about; the player hears of the first
/// one, and everything else goes on.
/// </summary>
internal static class Mishaps
{
    private const int AnyAgent = 0;

    private static bool isTold;

    public static bool Try(Action work, [CallerArgumentExpression(nameof(work))] string rule = "")
    {
        try
        {
            work();
            return true;
        }
        catch (Exception e)
        {
            Report(rule, e);
            return false;
        }
    }

    /// <summary>Long work, as far as it goes.</summary>
    public static IEnumerator Try(IEnumerator work, string rule) => LongWork.Guard(work, e => Report(rule, e));

    /// <summary>One after another, without those who fail.</summary>
    public static IEnumerator ForEach<T>(IReadOnlyList<T> all, Action<T> work, int atOnce = 1,
        [CallerArgumentExpression(nameof(work))] string rule = "") => LongWork.ForEach(all, x =>
        {
            try
            {
                work(x);
            }
            catch (Exception e)
            {
                Report($"{rule} for {NameOf(x)}", e);
            }
        }, atOnce);

    public static void HardReset() => isTold = false;

    private static string? NameOf(object? who) => who switch
    {
        Club club => club._clubName,
        Player player => $"{player._playerName} ({player._pID})",
        Staff member => $"{member._name} ({member._staffID})",
        _ => who?.ToString(),
    };

    public static void Report(string rule, Exception e)
    {
        Log.Error($"{DateManager.gameDate:d MMMM yyyy}, left out: {rule}: {e}");
        if (isTold) return;
        isTold = true;
        PanelManager.ShowWarning(MyClub is { } club ? club : AnyAgent, Texts.Get("UI_RuleFailed"));
    }
}
