namespace Pitchvane.Game;

/// <summary>
/// The head of every match-day screen: the shirts of both sides meet at the score. Before the match there is none, and the hour
/// has the middle to itself.
/// </summary>
public sealed class ScoreBand : Row
{
    private const float clothShown = 220;

    private static readonly Color middleGround = Color.Hex(0x0B1714), soft = Color.Hex(0xC7D5CC);

    private readonly Text home = Number(TextAlign.Left), away = Number(TextAlign.Right);
    private readonly Text homeNote = Note(TextAlign.Right), awayNote = Note(TextAlign.Left);

    /// <param name="middle">What stands between the shirts in place of clock and score.</param>
    /// <param name="ratings">What each side is worth, beside its badge.</param>
    public ScoreBand(Fixture? match, Element? middle = null, (Element? Home, Element? Away) ratings = default)
        : base(align: Align.Stretch, height: Tall)
    {
        Add(Side(match?._homeTeam, homeNote, ratings.Home, atHome: true));
        var sides = middle is not null ? 16 : Ui.IsUpright ? 10 : 40;
        Add(new Row(gap: 12, padding: (0, sides), width: Ui.IsUpright ? 212 : 320, fill: middleGround)
        {
            middle is null ? new Element[] { home, new Column(grow: 1) { Clock, Moment }, away } : [middle],
        }.In(Theme.Night));
        Add(Side(match?._awayTeam, awayNote, ratings.Away, atHome: false));
    }

    public static float Tall => Ui.IsUpright ? 84 : 72;

    /// <summary>The minute, or the hour of the kick-off.</summary>
    public Text Clock { get; } = new((Ui.IsUpright ? Font.Head28 : Font.Head34).Counting, Palette.Lime, TextAlign.Centre);

    /// <summary>What the clock counts: the second half, half-time, a date.</summary>
    public Text Moment { get; } = new(Font.Text14, soft, TextAlign.Centre);

    public void ShowGoals(int ofHome, int ofAway)
    {
        (home.Value, away.Value) = ($"{ofHome}", $"{ofAway}");
        (home.Visible, away.Visible) = (true, true);
    }

    /// <summary>Below the names of the clubs; who has scored, for instance.</summary>
    public void ShowNotes(string ofHome, string ofAway)
    {
        (homeNote.Value, awayNote.Value) = (ofHome, ofAway);
        (homeNote.Visible, awayNote.Visible) = (ofHome.Length > 0, ofAway.Length > 0);
    }

    private static Text Note(TextAlign align) =>
        new(Ui.IsUpright ? Font.Text12 : Font.Text14, align: align, lines: Ui.IsUpright ? 2 : 1) { Visible = false };

    private static Text Number(TextAlign align) =>
        new(Ui.IsUpright ? Font.Head38.Counting : Font.Head66.Counting, Color.White, align) { Visible = false, Shrink = 0 };

    private static Row Side(Club? club, Text note, Element? rating, bool atHome)
    {
        var cloth = MatchColours.ClothOf(club, atHome);
        var name = new Text(club?._clubName ?? "", Ui.IsUpright ? Font.Head20 : Font.Head34,
            align: atHome ? TextAlign.Right : TextAlign.Left, lines: Ui.IsUpright ? 2 : 1);
        name.IsName = true;
        Element?[] parts =
        [
            new Drawing((canvas, box) => Wear(canvas, box, cloth, atHome)).Grow().With(x => x.AlignSelf = Align.Stretch),
            new Column { name, note }.With(x => x.Shrink = 1),
            new ClubBadge(club, Ui.IsUpright ? 36 : 44) { IsOnCloth = true, Shrink = 0 },
            rating,
        ];
        return new Row(gap: Ui.IsUpright ? 10 : 18, padding: atHome ? new(Right: 20) : new(Left: 20), grow: 1, fill: cloth.Ground)
        {
            atHome ? parts : parts.Reverse(),
        }.In(cloth.Colours).With(x => x.Basis = 0);
    }

    /// <summary>A piece of the shirt at the far end, as much as the name leaves.</summary>
    private static void Wear(Canvas canvas, Rect box, Cloth cloth, bool atHome)
    {
        var wide = Math.Min(box.Width, clothShown);
        if (wide < 8) return;
        canvas.Save();
        if (!atHome) canvas.Mirror(box);
        cloth.Draw(canvas, box with { Width = wide });
        canvas.Restore();
    }
}
