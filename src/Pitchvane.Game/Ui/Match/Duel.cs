namespace Pitchvane.Game;

/// <summary>A figure of each side, and between them bars cut from both shirts that grow outwards from what is counted.</summary>
internal sealed class Duel : Grid
{
    private const float thickness = 10, leastLength = 2;

    private readonly Cloth homeCloth, awayCloth;
    private readonly float nothing;
    private readonly Text home, away;
    private readonly Drawing homeBar, awayBar;
    private (float Home, float Away) shown;

    /// <param name="words">How much room the caption has.</param>
    /// <param name="nothing">Where the bars begin: no side is worth less.</param>
    public Duel(Fixture match, Phrase caption, float words = 116, float numbers = 44, float nothing = 0)
        : base([numbers, Length.Rest, words, Length.Rest, numbers], align: Align.Centre)
    {
        homeCloth = MatchColours.ClothOf(match._homeTeam, atHome: true);
        awayCloth = MatchColours.ClothOf(match._awayTeam, atHome: false);
        this.nothing = nothing;
        var font = (numbers < 40 ? Font.Head17 : Font.Head20).Counting;
        Add(home = new Text(font));
        Add(homeBar = new Drawing((canvas, box) => PaintBar(canvas, box, shown.Home, homeCloth, growsLeft: true)).Height(thickness));
        Add(new Label(caption, Font.Text14, align: TextAlign.Centre).Soft());
        Add(awayBar = new Drawing((canvas, box) => PaintBar(canvas, box, shown.Away, awayCloth, growsLeft: false)).Height(thickness));
        Add(away = new Text(font, align: TextAlign.Right));
    }

    /// <summary>Everything that is counted in a match.</summary>
    public static IEnumerable<Duel> Of(Fixture match, MatchStats home, MatchStats away) =>
        MatchDisplayPanel_Stats.Read(home, away).Select(x => new Duel(match, x.Caption).Show(x.Home, x.Away, x.IsPart));

    public Duel Show(float ofHome, float ofAway, bool isPart = false)
    {
        shown = (ofHome, ofAway);
        (home.Value, away.Value) = isPart ? (Locale.PerCent(ofHome), Locale.PerCent(ofAway)) : ($"{ofHome}", $"{ofAway}");
        homeBar.Repaint();
        awayBar.Repaint();
        return this;
    }

    private void PaintBar(Canvas canvas, Rect box, float value, Cloth cloth, bool growsLeft)
    {
        if (value <= nothing) return;
        var most = Math.Max(shown.Home, shown.Away) - nothing;
        var width = Math.Max(leastLength, MathF.Round(box.Width * (value - nothing) / most));
        var bar = box with { X = growsLeft ? box.Width - width : 0, Width = width };
        canvas.Save();
        canvas.Clip(bar, 1);
        cloth.Draw(canvas, bar);
        canvas.Restore();
    }
}
