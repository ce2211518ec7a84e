using System.Numerics;

namespace Pitchvane.Game;

public sealed partial class Stadium_Panel
{
    private const float windowWidth = 360, edge = 24;

    /// <summary>Labels stay whole below the title band.</summary>
    private const float highest = 56;

    private TitleBand band = null!;
    private SpaceView view = null!;
    private Layers labels = null!;
    private Column window = null!;
    private GroundStrip strip = null!;
    private Text funds = null!;

    protected override Element Layout()
    {
        funds = new Text(Font.Bold17);
        band = new TitleBand("Stadium", GoToLastPanel, actions: [funds]);
        if (myClub is null) return new Column(fill: Theme.Paper.Ground) { band, new Label("UI_NoGroundWithoutClub", Font.Text17).Margin(24) };
        (view, labels, strip) = (new SpaceView(space), new Layers().Clip(), new GroundStrip(PreviousTarget, NextTarget, GoTo));
        view.Turned += _camCont.Turn;
        window = new Column();
        // An upright window must be as wide as a stadium.
        space.FieldOfView = Ui.IsUpright ? 40 : 28;
        space.Shift = Ui.IsUpright ? default : new((windowWidth + edge) / Ui.Size.X, 0);
        for (var building = FocusTarget.Stadium; building < FocusTarget.Count; building++) labels.Add(LabelOf(building));
        return Ui.IsUpright
            ? new Column(fill: Theme.Paper.Ground) { band, new Layers(grow: 1) { view, labels }, new Column(padding: 16) { window }, strip }
            : new Column(fill: Theme.Paper.Ground) { band, new Layers(grow: 1) { view, labels, window.At(left: edge, top: 20).Width(windowWidth) }, strip };
    }

    internal void ShowWindow() => window.Replace(
    [
        isPlanning ? new NewStadiumWindow(this, myClub!)
            : ActiveTarget == FocusTarget.Stadium ? new SeatingWindow(this, myClub!)
            : new BuildingWindow(this, myClub!, TypeOf(ActiveTarget)),
    ]);

    private void ShowClub(Club club)
    {
        var money = club._financeController;
        var isChairman = DataManager.CurrentUser?.userRole == PVXUser.UserRole.Chairman;
        band.Title = Phrase.Plain(club.GetGroundName());
        band.Note.Value = Utils.StringFormat(Texts.Get("CapacityAmount"), Locale.Number(club.GetCapacity(true)));
        funds.Value = Utils.StringFormat(Texts.Get("AvailableFundsAmount"),
            Utils.GetFormattedCurrency(isChairman ? money.GetOverdraftLimit() + money._balance : money.GetProjectedSurplusDeficit()));
        strip.Show(club, ActiveTarget);
        ShowWindow();
    }

    private GroundLabel LabelOf(FocusTarget building) => new(GroundStrip.IconOf(building), GroundStrip.NameOf(building), () => GoTo(building));

    /// <summary>The building in focus needs no name: its window tells it. Nor does one that lies behind the window.</summary>
    private void PlaceLabels()
    {
        var size = view.InWindow;
        for (var i = 0; i < labels.Children.Count; i++)
        {
            var building = (FocusTarget)i;
            var place = space.PlaceOf(_stadController.TopOf(building), size.Width, size.Height);
            var label = (GroundLabel)labels.Children[i];
            label.Visible = building != ActiveTarget && place is { } at && at.X > (Ui.IsUpright ? 0 : windowWidth + 3 * edge) && at.X < size.Width && at.Y > -highest && at.Y < size.Height;
            if (label.Visible) label.PointTo(Vector2.Max(place ?? default, new(0, highest)));
        }
    }
}
