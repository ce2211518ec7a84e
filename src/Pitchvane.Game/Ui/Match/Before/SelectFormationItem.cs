namespace Pitchvane.Game;

/// <summary>A formation to choose: its name, and its eleven places on a small pitch.</summary>
internal sealed class SelectFormationItem : Tile
{
    /// <summary>Chinese names of positions would lie over each other.</summary>
    private const float WidestName = 22;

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
        var hasNames = box.Height >= 52 && TextBlock.Set(RoleAt(0), Font.Head12).Width <= WidestName;
        for (var slot = 0; slot < MatchSquad.Slots; slot++)
        {
            var place = TacticsBoard.PlaceOf(FormationManager.GetPositionOrigin(Formation, slot), box.Shrink(2));
            if (hasNames) canvas.Write(RoleAt(slot), Rect.Around(place, 40, 14), Font.Head12, Colours.Soft, TextAlign.Centre);
            else canvas.Disc(place, box.Height < 52 ? 2.5f : 4, Colours.Soft);
        }
    }

    private string RoleAt(int slot) => Player.GetExactRoleString(FormationManager.GetRoleForPos(Formation, slot));
}
