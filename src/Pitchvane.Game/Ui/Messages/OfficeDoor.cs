namespace Pitchvane.Game;

/// <summary>The door of an office with its owner's name on it, or without one. What stands in the braces lies before it.</summary>
internal sealed class OfficeDoor : Layers
{
    private const float width = 716, wainscot = 508, floor = 858;

    private readonly Card card = new(gap: 26, padding: (28, 32));

    public OfficeDoor(Club? club, PVXUser? owner)
    {
        var scale = Desk.ScaleFor(width);
        base.Add(new Scenery((canvas, box) =>
        {
            canvas.Move(0, (box.Height - Desk.Height * scale) / 2);
            canvas.Scale(scale);
            var (wide, above) = (box.Width / scale, box.Height / scale);
            canvas.Fill(new(0, -above, wide, above + wainscot), Theme.Paper.Track);
            canvas.Fill(new(0, wainscot, wide, floor - wainscot), Palette.Pitch);
            canvas.Fill(new(0, wainscot - 8, wide, 8), Palette.PitchDeep);
            canvas.Fill(new(0, floor - 18, wide, 18), Palette.PitchDeep);
            canvas.Fill(new(0, floor, wide, above), Palette.Ink);
            Desk.Put(canvas, "door", (wide - width) / 2, 0);
        }));
        base.Add(new Element
        {
            new Column(gap: 12, align: Align.Centre)
            {
                new ClubBadge(club, 120), new Text(club?._clubName ?? "", Font.Head28, align: TextAlign.Centre),
            }.At(left: 200, top: 124).Width(316).Shown(club is not null),
            new Column(align: Align.Centre)
            {
                new Text(owner?.GetFormalName() ?? "", Font.Head34), new Text(owner?.GetRoleString() ?? "", Font.Bold20),
            }.At(left: 210, top: 388).Width(286).Shown(owner is not null),
            card.At(left: 86, top: 536).Width(544),
        }.Size(width, Desk.Height).Centred(Length.Part(0.5f), Length.Part(0.5f)).With(x => (x.Scale, x.Theme) = (new(scale), Theme.Paper)));
    }

    public override void Add(Element? child) => card.Add(child);
}
