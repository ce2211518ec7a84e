namespace Pitchvane.Game;

/// <summary>How near the camera is: pressed, it goes a step back, and from the farthest to the nearest.</summary>
internal sealed class ClipZoom : Control
{
    private readonly Action clicked;

    public ClipZoom(Action clicked)
    {
        this.clicked = clicked;
        (Width, Height, Corner, Flow, Align, Padding) = (100, 56, 4, Flow.Row, Align.Centre, (0, 16));
        Tip = Texts.Get("UI_CameraView");
        Add(new Icon("zoom", 28));
    }

    public HighlightViewer.CamView View { get; set => SetLook(ref field, value); } = HighlightViewer.CamView.Normal;

    protected override void Clicked() => clicked();

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Fill(box, IsHovered ? Palette.NightRule : Color.Hex(0x0A1712), Corner);
        for (var i = 0; i < 3; i++)
            canvas.Fill(new(56 + i * 12, 39 - (22 - i * 6), 8, 22 - i * 6), i == (int)View ? Palette.Lime : Color.Hex(0x3C5B4E), 2);
        PaintFocus(canvas, box);
    }
}
