namespace Pitchvane.Game;

/// <summary>One competition's part in drawing up a season.</summary>
public sealed record CompetitionDraw(string Competition, Action Work)
{
    /// <summary>
    /// One that breaks is held once more: chance has moved on, so it comes out otherwise. Only friendlies may be missing after that.
    /// </summary>
    public void Hold()
    {
        try
        {
            Work();
        }
        catch (Exception e)
        {
            Log.Warning($"{Competition} is drawn again: {e}");
            if (Competition == Catalogue.Friendly) Mishaps.Try(Work, "friendlies");
            else Work();
        }
    }
}
