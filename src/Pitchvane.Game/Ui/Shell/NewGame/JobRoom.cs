namespace Pitchvane.Game;

/// <summary>One of four who work at a club, in his room; he says what his job really is, and how it begins.</summary>
internal sealed class JobRoom : Tile
{
    private const float lit = 400, dark = 320, growing = 0.25f, personTop = 92, personUnits = 340, personFoot = 372, lowRoom = 440,
        edge = 12;

    private static readonly Color shadow = Palette.Ink.Fade(0.34f);

    private readonly StandingFigure figure;
    private readonly Element shade = new();
    private readonly Column card;
    private readonly Label title, how;
    private readonly Icon mark = new("check", 28, Palette.Lime);
    private readonly Person person;
    private Motion? motion;
    private float share;

    /// <param name="height">Its own, in pixels: everything in it is drawn for <see cref="Rooms.High"/>.</param>
    /// <param name="window">Where the ground is seen, in the room's units; its width counts from the right when it is below 0.</param>
    public JobRoom(Phrase job, Phrase words, Phrase beginning, Person person, float height, Action<Canvas, float> wall, Action choose,
        (Rect Place, GroundCamera Camera, Action<Canvas, float> Frame)? window = null) : base(choose, grow: dark)
    {
        var size = height / Rooms.High;
        this.person = person;
        (Flow, Align, Basis, Clips) = (Flow.Layers, Align.Stretch, 0, true);
        figure = new StandingFigure { Units = personUnits, Top = personTop * size };
        title = new Label(job, Font.Head28);
        how = new Label(beginning, Font.Bold14, lines: 2);
        card = new Column(gap: 6, padding: (12, 16))
        {
            new Row { title.Grow(), mark }, new Label(words, height < lowRoom ? Font.Text15 : Font.Text17, lines: 0), new Spacer(), how,
        }.Corner(4);
        Add(Wall(wall));
        if (window is var (place, camera, frame))
        {
            var outside = new GroundScene(camera);
            outside.Show(Rooms.Outside);
            Add(place.Width > 0
                ? outside.At(left: place.X * size, top: place.Y * size).Size(place.Width * size, place.Height * size)
                : outside.At(left: place.X * size, top: place.Y * size, right: -place.Width * size).Height(place.Height * size));
            Add(Wall(frame));
        }
        Add(new Element { figure.At(0, 0, 0, 0) }.At(left: 0, top: 0, right: 0).Height(personFoot * size).Clip());
        Add(shade.At(left: 0, top: 0, right: 0, bottom: 0));
        Add(card.At(left: edge, right: edge, bottom: edge).Least(height: 172 * size));

        Scenery Wall(Action<Canvas, float> paint) => new((canvas, box) =>
        {
            canvas.Scale(size);
            paint(canvas, box.Width / size);
        });
    }

    /// <param name="you">Whoever is chosen has the user's face, in the clothes of the job.</param>
    public void Show(bool isLit, Appearance? you)
    {
        figure.Avatar.Show(you is { } face ? Person.OfUser(face) with { Outfit = person.Outfit } : person);
        figure.Arms = isLit ? Gestures.Explains.Right : null;
        shade.Background = isLit ? null : shadow;
        card.Theme = isLit ? Theme.Night : Theme.Paper;
        card.Background = isLit ? Palette.Ink : Palette.Paper;
        how.Color = isLit ? Palette.Lime : Palette.Good;
        mark.Visible = isLit;
        share = isLit ? lit : dark;
    }

    /// <summary>
    /// Once all of them know who is chosen. Its words are set for the room that it will have: they would wrap anew on the way there.
    /// </summary>
    public void Widen()
    {
        motion?.Stop();
        var (from, wide) = (Grow, Parent!.Bounds.Width * share / Parent.Children.Sum(x => ((JobRoom)x).share));
        if (!IsShown || Bounds == default || Math.Abs(wide - Bounds.Width) < 1) // the page only comes in, or others change places
        {
            (Grow, card.Width) = (share, Length.Auto);
            return;
        }
        card.Width = wide - 2 * edge;
        motion = Motion.Start(growing, x => Grow = float.Lerp(from, share, x), () => card.Width = Length.Auto, isEven: true);
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        canvas.Fill(new(0, 0, 3, box.Height), Palette.Ink);
        PaintFocus(canvas, box);
    }
}
