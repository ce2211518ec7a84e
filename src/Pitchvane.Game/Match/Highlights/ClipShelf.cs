namespace Pitchvane.Game;

/// <summary>The clips of one match: nobody sees the same twice, but for the kicks of a shoot-out, which are too many.</summary>
public sealed class ClipShelf(HighlightsDB library)
{
    private readonly HashSet<string> seen = [];

    /// <summary>
    /// One that looks like it. Once all those have been seen any other will do, but for a penalty; null when none is left.
    /// </summary>
    public HighlightsDB.THDBEntry? Take(ClipSearch wish, bool isPenalty, bool isShootout = false)
    {
        var fitting = wish.In(library);
        var fresh = fitting.FindAll(IsFresh);
        if (fresh.Count == 0) fresh = isShootout ? fitting : [.. library.outcomes[(int)wish.Outcome].entries
            .Where(x => x.Action == HighlightsDB.Action.Penalty == isPenalty && IsFresh(x))];
        if (fresh.Count == 0) return null;
        var clip = Rng.Show.Pick(fresh);
        seen.Add(clip.sName);
        return clip;
    }

    private bool IsFresh(HighlightsDB.THDBEntry clip) => !seen.Contains(clip.sName);
}
