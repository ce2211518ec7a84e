namespace Pitchvane.Game;

/// <summary>
/// An eleven on the halfway line, its captain and its keeper next to the middle, with number and name at their feet. The home
/// side stands on the left.
/// </summary>
internal sealed class SideInLine : Element
{
    public const float NamesHeight = 54;

    private const float tallest = 0.235f, toGrass = 14;

    private static readonly Color ground = Color.Hex(0x0B1714), shadow = Color.Hex(0x06241A).Fade(0.42f);

    private readonly float place;
    private readonly bool isHome;
    private readonly int count;

    /// <param name="place">How wide each of them stands.</param>
    /// <param name="height">Of all of it, with the names.</param>
    public SideInLine(MatchSquad side, bool isHome, float place, float height)
    {
        (this.place, this.isHome) = (place, isHome);
        var men = side._activePlayers.OfType<Player>().OrderBy(x => x.IsCaptain() ? 0 : x._position == PlayingPosition.GK ? 1 : 2).ToList();
        (Width, Height, count) = (place * men.Count, height, men.Count);
        for (var i = men.Count - 1; i >= 0; i--)
        {
            var who = Person.Of(men[i]) with { Outfit = MatchKits.Of(men[i], isHome) };
            Add(Figure(who, place, MiddleOf(i), height, steps: isHome ? i + 0.5f : -i - 0.5f));
        }
        var shirt = (isHome ? MatchKits.Home : MatchKits.Away).color1;
        var names = men.Select(x => Name(x, side, shirt));
        Add(new Row(height: NamesHeight, fill: ground) { isHome ? names.Reverse() : names }.At(0, default, 0, 0));
    }

    /// <summary>Somebody on the halfway line; whoever stands farther out looks a little more to the middle.</summary>
    public static StillFigure Figure(Person who, float place, float middle, float height, float steps = 0)
    {
        var own = 1 - Math.Abs(who.Number % 5) * 0.008f;
        var size = Math.Min(tallest * place / 61, (height - NamesHeight - toGrass - 8) / BodyShape.Soles) * own;
        var head = new HeadPose(Turn: steps, Tilt: (who.Number % 3 - 1) * 2, Nod: -2);
        var pose = Gestures.Waits with { Turn = steps * 1.6f, Head = head };
        return new StillFigure(who, pose, size).Stand(middle, height - NamesHeight - toGrass - (BodyShape.Soles - BodyShape.Hair) * size);
    }

    private float MiddleOf(int index) => (isHome ? count - index - 0.5f : index + 0.5f) * place;

    protected override void Paint(Canvas canvas, Rect box)
    {
        for (var i = 0; i < count; i++)
            canvas.Ellipse(Rect.Around(new(MiddleOf(i) + 8, box.Height - NamesHeight - toGrass), place * 0.9f, 12), shadow);
    }

    private Column Name(Player player, MatchSquad side, Color shirt) => new(gap: 1, width: place, padding: (4, 1), align: Align.Centre)
    {
        new Row(gap: 5, height: 24)
        {
            new Text($"{ShirtNumbers.Of(player, side)}", Font.Head20.Counting, Palette.Legible(shirt, ground)),
            new RatingColour(player.GetRoundedOverallRating(), Font.Head14, 22, 18),
        },
        new Text(player.GetSurname(), Font.Head14.AsWritten, align: TextAlign.Centre) { IsName = true },
    };
}
