using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class Stadium_Panel
{
    private const float windowWidth = 360, edge = 24;

    /// <summary>Labels stay whole below the title band.</summary>
    private const float highest = 72;

    private TitleBand band = null!;
    private SpaceView view = null!;
    private Layers labels = null!;
    private Column window = null!;
    private GroundStrip strip = null!;

    protected override Element Layout()
    {
        band = new TitleBand("Stadium", GoToLastPanel,
            actions: [new Button("UI_InFigures", PanelManager.Show<StadiumFacilities_Panel>) { Enabled = myClub is not null }]);
        if (myClub is null)
            return new Column(fill: Theme.Paper.Ground)
            {
                band, new Column(padding: 24, grow: 1) { EmptyNote.WithoutClub("UI_NoGroundWithoutClub") },
            };
        (view, labels, strip) = (new SpaceView(space), new Layers().Clip(), new GroundStrip(PreviousTarget, NextTarget, GoTo));
        view.Turned += _camCont.Turn;
        window = new Column();
        // An upright window must be as wide as a stadium.
        space.FieldOfView = Ui.IsUpright ? 40 : 28;
        space.Shift = Ui.IsUpright ? default : new((windowWidth + edge) / Ui.Size.X, 0);
        return Ui.IsUpright
            ? new Column(fill: Theme.Paper.Ground)
            {
                band, new Layers(grow: 1) { view, labels }, new Column(padding: 16) { window }, PurseBelow, strip,
            }
            : new Column(fill: Theme.Paper.Ground)
            {
                band, new Layers(grow: 1) { view, labels, window.At(left: edge, top: 20, bottom: 20).Width(windowWidth) },
                PurseBelow, strip,
            };
    }

    internal void ShowWindow() => window.Replace(
    [
        isPlanning ? new NewStadiumWindow(this, myClub!)
            : ActiveTarget == FocusTarget.Stadium ? new SeatingWindow(this, myClub!)
            : new BuildingWindow(this, myClub!, TypeOf(ActiveTarget)),
    ]);

    private void ShowClub(Club club)
    {
        band.Title = Phrase.Plain(club.GetGroundName());
        band.Note.Value = Texts.Get("CapacityAmount", Locale.Number(club.GetCapacity(true)));
        strip.Show(club, ActiveTarget);
        labels.Replace(Enumerable.Range(0, (int)FocusTarget.Count).Select(x => LabelOf(club, (FocusTarget)x)));
        ShowWindow();
    }

    private GroundLabel LabelOf(Club club, FocusTarget building) => new(GroundStrip.IconOf(building), GroundStrip.NameOf(building),
        JobAt(club, building) is { } job ? ConstructionDisplay.Left(job) : null, () => GoTo(building))
    { Visible = false };

    /// <summary>
    /// The building in focus needs no name: its window tells it. Nor does one that lies behind the window, or behind another
    /// name.
    /// </summary>
    private void PlaceLabels()
    {
        var size = view.InWindow;
        var left = Ui.IsUpright ? 0 : windowWidth + edge;
        const float Wide = 212;
        if (size.Width < left + Wide) return; // not laid out yet
        List<Rect> taken = [];
        for (var building = FocusTarget.Stadium; building < FocusTarget.Count; building++)
        {
            var (label, place) = ((GroundLabel)labels.Children[(int)building],
                space.PlaceOf(_stadController.TopOf(building), size.Width, size.Height) ?? new(-1, -1));
            var room = Rect.Around(new Vector2(Math.Clamp(place.X, left + Wide / 2, size.Width - Wide / 2),
                Math.Max(place.Y, highest) - 25), Wide, 50);
            label.Visible = building != ActiveTarget && size.Height > highest && place.X > left && place.X < size.Width
                && place.Y > -highest && place.Y < size.Height
                && !taken.Exists(x => x.Touches(room));
            if (!label.Visible) continue;
            label.PointTo(new(room.Centre.X, room.Bottom));
            taken.Add(room);
        }
    }
}
