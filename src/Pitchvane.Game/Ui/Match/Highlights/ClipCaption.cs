namespace Pitchvane.Game;

/// <summary>A slanted band over a clip: who has scored, or why it doesn't count.</summary>
internal sealed class ClipCaption : Element
{
    private const float wide = 704, tall = 128, lean = 51.2f, face = 292, slideIn = 0.3f;

    private readonly Portrait portrait = new(212);
    private readonly Text name = new(Font.Head66) { IsName = true };
    private readonly Element tag =
        new Element { new Label("Goal", Font.Head28) { Color = Palette.Ink } }.Padding((2, 16)).Fill(Palette.Lime);
    private (Color First, Color Second) colours;
    private bool isFlag;

    public ClipCaption()
    {
        (Flow, Width, Height, Visible) = (Flow.Layers, wide, 216, false);
        Add([new Drawing(PaintBand).At(0, default, 0, 0).Height(tall), portrait.At(left: 16, bottom: 0), tag.At(left: 318, bottom: tall)]);
        Add(new Row(height: tall) { name.Grow() }.At(318, default, lean + 24, 0));
    }

    public void ShowScorer(Player scorer, bool isHome)
    {
        var kit = isHome ? MatchKits.Home : MatchKits.Away;
        colours = (kit.color1, kit.color1.Contrast(kit.color2) < 1.3f ? Palette.TextOn(kit.color1) : kit.color2);
        portrait.Avatar.Show(Person.Of(scorer) with { Outfit = MatchKits.Of(scorer, isHome), Mood = Mood.Overjoyed });
        Show(scorer.GetSurname(), colours.First.Contrast(colours.Second) >= 3 ? colours.Second : Palette.TextOn(colours.First),
            isFlag: false);
    }

    public void ShowFlag()
    {
        colours = (Color.Hex(0x0A1712), ClipGround.FlagYellow);
        Show(Texts.Get("UI_Offside"), ClipGround.FlagYellow, isFlag: true);
    }

    private void Show(string words, Color color, bool isFlag)
    {
        (name.Value, name.Color, this.isFlag) = (words, color, isFlag);
        portrait.Visible = tag.Visible = !isFlag;
        Visible = true;
        if (!isFlag) Motion.Start(slideIn, x => Offset = new(-wide * (1 - x), 0)); // the flag is not up for long enough
    }

    private void PaintBand(Canvas canvas, Rect box)
    {
        Slant(canvas, 0, wide, colours.First);
        if (isFlag)
        {
            Slant(canvas, 0, face, ClipGround.FlagYellow);
            canvas.FillShape(Shape.Polygon(new(face / 2, 0), new(face, 0), new(face - lean / 2, tall / 2), new(face / 2, tall / 2)),
                ClipGround.FlagRed);
            canvas.Fill(new(0, tall / 2, face / 2, tall / 2), ClipGround.FlagRed);
        }
        else
        {
            Slant(canvas, 544, 586, colours.Second.Fade(0.2f));
            Slant(canvas, 628, 670, colours.Second.Fade(0.2f));
            Slant(canvas, 0, face, colours.Second);
        }
        Slant(canvas, face, face + 14, Color.Hex(0xF7F4EA));
    }

    private static void Slant(Canvas canvas, float left, float right, Color color) =>
        canvas.FillShape(Shape.Polygon(new(left, 0), new(right, 0), new(right - lean, tall), new(left == 0 ? 0 : left - lean, tall)),
            color);
}
