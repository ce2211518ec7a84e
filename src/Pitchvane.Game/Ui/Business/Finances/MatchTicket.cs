namespace Pitchvane.Game;

/// <summary>A ticket for the club's ground, with its price on the stub that is torn off.</summary>
internal sealed class MatchTicket : Element
{
    private const float Stub = 190, Notch = 12;

    private readonly Color behind;
    private readonly Cloth cloth;

    /// <param name="behind">The ground it lies on, which shows through its notches.</param>
    public MatchTicket(Club club, Phrase kind, string price, Color behind, Element? action = null)
    {
        (this.behind, cloth) = (behind, Cloth.Of(club));
        (Flow, Align, Clips, Corner, Height) = (Flow.Row, Align.Stretch, true, 6, 188);
        var badge = new ClubBadge(84);
        badge.SetBadge(club);
        Add(new Row(gap: 18, padding: (16, 24), grow: 1)
        {
            badge, new Column(gap: 2, grow: 1)
            {
                new Label(kind, Font.Caption).Soft(), new Text(club._clubName, Font.Head34) { IsName = true },
                new Text(club.GetGroundName(), Font.Text17).Soft(),
            },
        }.In(cloth.Colours));
        Add(new Column(gap: 10, padding: (16, 14), width: Stub, align: Align.Centre, justify: Justify.Centre)
        {
            new Text(price, Font.Head66.AsWritten, align: TextAlign.Centre) { IsName = true }, action,
        });
    }

    protected override void Paint(Canvas canvas, Rect box)
    {
        var tear = box.Width - Stub;
        canvas.Fill(new(0, 0, tear, box.Height), cloth.Ground);
        cloth.Draw(canvas, new(tear - 220, 0, 220, box.Height), isUnderWords: true, lean: 60);
        canvas.Fill(new(tear, 0, Stub, box.Height), Color.Hex(0xFFFDF7));
        canvas.Fill(new(0, box.Height - 6, tear, 6), cloth.Second);
        canvas.Dash(Shape.Polyline(new(tear, Notch + 4), new(tear, box.Height - Notch)), behind, 3, 5, 5, round: false);
        canvas.Disc(new(tear, 0), Notch, behind);
        canvas.Disc(new(tear, box.Height), Notch, behind);
    }
}
