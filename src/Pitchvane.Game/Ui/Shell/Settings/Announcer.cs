namespace Pitchvane.Game;

/// <summary>The announcer in his box above the evening's ground: he looks after what is heard.</summary>
internal sealed class Announcer : Layers
{
    /// <summary>So high is the box when everything in it has its own size.</summary>
    private const float High = 326;

    private static readonly GroundCamera fromTheBox = new(-16, 20, 132, 46, new(0.1f, 0.02f));

    private static readonly Person himself = new(new Appearance
    {
        Face = 12,
        SkinColor = 4,
        HairStyle = 44,
        FacialHair = 4,
        HairColor = 7,
        Accessory = 0,
        Eyes = 1,
        Clothes = 4,
    }, 87, 45, new(Color.Hex(0x3F1030), Color.White), Mood.Content);

    public Announcer()
    {
        var ground = new GroundScene(fromTheBox);
        ground.Show(TitleGround.Night(Rooms.Outside.Plan, (Palette.Club1, Palette.Club2)));
        var figure = new StandingFigure { Units = 290, Facing = 14 };
        figure.Avatar.Show(himself);
        Add(ground);
        Add(figure.At(left: 0, bottom: 0).Size(Length.Part(0.66f), Length.Part(0.72f)).Most(height: 350));
        Add(new Scenery(PaintBox));
        Add(new Bubble(BubbleTip.Below, 0.18f) { new Label("UI_AnnouncerAsks", Font.Text15, lines: 0) }
            .Padding((12, 8)).At(left: Length.Part(0.36f), top: 18, right: 16));
        Clips = true;
    }

    /// <summary>The frame of his window, the microphone and his mug.</summary>
    private static void PaintBox(Canvas canvas, Rect box)
    {
        foreach (var side in new Rect[] { new(0, 0, box.Width, 10), new(0, 0, 10, box.Height), new(box.Width - 10, 0, 10, box.Height) })
            canvas.Fill(side, Palette.Ink);
        var scale = Math.Min(1, box.Height / High);
        canvas.Move(box.Width * 0.7f, box.Height);
        canvas.Scale(scale);
        canvas.StrokeShape(Shape.Svg("M4 0V-90q0-20-18-26"), Color.Hex(0x71807A), 6);
        canvas.Save();
        canvas.Turn(-28, -22, -126);
        canvas.Fill(new(-36, -146, 30, 44), Color.Hex(0x98A8A2), 14);
        canvas.Fill(new(-36, -124, 30, 6), Color.Hex(0x2B332F));
        canvas.Restore();
        canvas.Ring(new(72, -32), 15, Palette.Club1, 7);
        canvas.Fill(new(24, -62, 48, 62), Palette.Club1, 5);
        canvas.Fill(new(24, -38, 48, 9), Palette.Club2);
    }
}
