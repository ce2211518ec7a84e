namespace Pitchvane.Game;

/// <summary>
/// The floodlit stand, with a line of news on the boards along the touchline and as much room below it as the children need.
/// </summary>
internal sealed class TitleGround : Element
{
    private readonly Scenery scenery;
    private readonly Column below = new(justify: Justify.End);
    private float touchline;

    public TitleGround()
    {
        Flow = Flow.Layers;
        base.Add(scenery = new Scenery((canvas, box) => FloodlitStand.Paint(canvas, box, touchline)));
        base.Add(below);
    }

    /// <summary>What the boards say; colour markup is understood.</summary>
    public string Message { get; set => SetLook(ref field, value); } = "";

    /// <summary>How far something has got, from 0 to 1; the boards light up as far.</summary>
    public float Progress { get; set => SetLook(ref field, value); }

    public override void Add(Element? child) => below.Add(child);

    protected override void Arranged()
    {
        var line = below.Children.Count == 0 ? Bounds.Height * 0.6f : Math.Max(Bounds.Height * 0.3f, below.Children[0].Bounds.Y);
        if (line == touchline) return;
        touchline = line;
        scenery.PaintAnew();
    }

    protected override void PaintOver(Canvas canvas, Rect box)
    {
        var scale = FloodlitStand.ScaleIn(box.Width, touchline);
        var boards = new Rect(0, touchline - 42 * scale, box.Width, 30 * scale);
        if (Progress > 0) canvas.Fill(boards with { Width = box.Width * Progress, Y = boards.Bottom - 3, Height = 3 }, Palette.Lime);
        if (Message.Length == 0) return;
        var font = Font.Head20 with { Size = Math.Max(14, 20 * scale), Spacing = 2 * scale, LineHeight = boards.Height };
        canvas.Write(TextBlock.Fit(Markup.Read(Message), font, box.Width - 48, 1), boards, Palette.Lime, TextAlign.Centre);
    }
}
