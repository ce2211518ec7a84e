namespace Pitchvane.Game;

/// <summary>A formation to choose: its name, and its eleven places on a small pitch.</summary>
internal sealed class SelectFormationItem : Tile
{
    private readonly Icon chosen = new("check", 20, Palette.Good);

    public SelectFormationItem(FormationID formation, Action<FormationID> selected) : base(() => selected(formation))
    {
        (Corner, Clips) = (4, true);
        Formation = formation;
        Add(new Column(grow: 1, padding: new Sides(8, 4, 8, 6), align: Align.Stretch)
        {
            new Row(height: 22) { new Text(Utils.GetFormationString(formation), Font.Head17.AsWritten).Grow(), chosen },
            new Drawing(PaintPlaces).Grow(),
        }.Align(Align.Stretch));
    }

    public FormationID Formation { get; }

    public void SetIsOn(bool on)
    {
        chosen.Visible = on;
        (Theme, Background) = on ? (Theme.Paper, Palette.Sheet) : (null, Theme.Night.Sheet);
    }

    private void PaintPlaces(Canvas canvas, Rect box)
    {
        canvas.Frame(box, Colours.Rule);
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            var place = TacticsBoard.PlaceOf(FormationManager.GetPositionOrigin(Formation, slot), box.Shrink(2));
            if (box.Height < 52) canvas.Disc(place, 2.5f, Colours.Soft);
            else canvas.Write(Player.GetExactRoleString(FormationManager.GetRoleForPos(Formation, slot)), Rect.Around(place, 40, 14), Font.Head12,
                Colours.Soft, TextAlign.Centre);
        }
    }
}
