namespace Pitchvane.Game;

/// <summary>A promise that hangs on its place of the ribbon above.</summary>
internal sealed class Promise : Tile
{
    private const float tip = 14;

    private readonly Club club;
    private readonly int place;

    public Promise(Club club, Answer answer, bool isChosen, Action choose) : base(choose, padding: (6, 14), grow: 1)
    {
        (this.club, place) = (club, answer.StandsFor);
        (Flow, Align, Justify, Basis, Corner) = (Flow.Column, Align.Stretch, Justify.Centre, 0, 4);
        (Theme, Background) = isChosen ? (Theme.Night, Palette.Ink) : (Theme.Paper, Palette.Sheet);
        Add(new Row(gap: 8)
        {
            new Text($"{answer.Caption}, {Club.GetPositionString(place)}", Font.Bold17) { IsName = true, Grow = 1 },
            new Icon("check", 20, Palette.Lime).Shown(isChosen),
        });
        Add(new Text($"{answer.Note}", Font.Text14) { IsName = true, IsSoft = true });
    }

    protected override float Bleed => tip;

    /// <summary>It points at its place if it hangs below it.</summary>
    protected override void Paint(Canvas canvas, Rect box)
    {
        base.Paint(canvas, box);
        if (Ui.IsUpright) return;
        var ribbon = Ui.Size.X - 2 * FirstEvening_Panel.Margin;
        var at = FirstEvening_Panel.Margin + PlaceRibbon.MiddleOf(club, place) * ribbon - InWindow.X;
        if (at < tip + 4 || at > box.Width - tip - 4) return;
        canvas.FillShape(Shape.Polygon(new(at, -tip + 1), new(at + tip, 1), new(at - tip, 1)), Background ?? Palette.Sheet);
    }
}
