using Action = Pitchvane.Game.HighlightsDB.Action;
using BuildUp = Pitchvane.Game.HighlightsDB.BuildUp;
using Quality = Pitchvane.Game.HighlightsDB.Quality;

namespace Pitchvane.Game;

/// <summary>Which clips look like what has happened in the match.</summary>
public readonly record struct ClipSearch(HighlightsDB.Outcome Outcome, Action Action, BuildUp BuildUp, Quality Quality)
{
    private const Action Close = Action.Shot | Action.Header | Action.DivingHeader;
    private const BuildUp InPlay = BuildUp.Open | BuildUp.Through | BuildUp.LongBall | BuildUp.Tackle;

    /// <summary>A goal, a save or a miss. A save that went behind for a corner is seen to do so.</summary>
    public static ClipSearch For(HighlightsDB.Outcome outcome, ShotType shotType, bool isShootout = false, bool isCorner = false)
    {
        var (action, buildUp, quality) = shotType switch
        {
            ShotType.ShortShot => (Close, InPlay, Quality.Clean | Quality.OffGK | Quality.Scrappy | Quality.OneVOne),
            ShotType.LongShot => (Action.ShotLong, InPlay, Quality.Any),
            ShotType.Cross => (Close, BuildUp.Cross, Quality.Any),
            ShotType.Corner => (Close, BuildUp.Corner, Quality.Any),
            ShotType.Freekick => (Close | Action.ShotLong | Action.FreeKick, BuildUp.FreeKick, Quality.Any),
            ShotType.Penalty => (Action.Penalty, BuildUp.Penalty,
                isShootout && outcome != HighlightsDB.Outcome.Goal ? Quality.Clean : Quality.Any),
            ShotType.Rebound => (Close, BuildUp.Any, Quality.Rebound),
            _ => (Action.None, BuildUp.None, Quality.Any),
        };
        return new(outcome, action, buildUp, isCorner && outcome == HighlightsDB.Outcome.Save ? Quality.Corner : quality);
    }

    /// <summary>One miss in a hundred is shown as a goal that the linesman rules out.</summary>
    public static HighlightsDB.Outcome OfMiss() =>
        Rng.Show.Next(0, 100) == 0 ? HighlightsDB.Outcome.OffsideGoal : HighlightsDB.Outcome.Miss;

    public List<HighlightsDB.THDBEntry> In(HighlightsDB db) => db.Search(Outcome, Action, BuildUp, Quality);
}
