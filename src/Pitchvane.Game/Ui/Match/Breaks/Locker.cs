using System.Numerics;

namespace Pitchvane.Game;

/// <summary>
/// A player in his place of the dressing room, with his number, his jacket and what is dear to him. Arrows show how much the
/// user's words have lifted him.
/// </summary>
internal sealed class Locker : Tile
{
    private const float wide = 336, frame = 11, shelfTop = 96, shelf = 14;

    private static readonly Color wood = Color.Hex(0x5B412A), board = Color.Hex(0x8B5E3C), inside = Color.Hex(0x16382C),
        lit = Color.Hex(0x3B7358), joint = Color.Hex(0x0E2A20), cream = Color.Hex(0xF5F8E8), steel = Color.Hex(0xDDE5E0);

    private static readonly Font number = new(Face.Condensed, 38, 40);

    private readonly int place, lift, shirt;
    private readonly Player? player;

    public Locker(int place, int lift, Player? player, bool atHome, Action clicked) : base(clicked)
    {
        (this.place, this.lift, this.player, Clips) = (place, lift, player, true);
        if (player is null) return;
        shirt = ShirtNumbers.Of(player);
        var face = new Portrait(0) { Width = default, Height = default };
        face.Avatar.Show(Person.Of(player) with { Outfit = MatchKits.Of(player, atHome) });
        Add(face.At(0, Length.Part(0.4f), 0, 0));
    }

    /// <summary>The words below it do.</summary>
    protected override bool TakesFocus => false;

    private bool IsLit => lift > 0;

    protected override void Paint(Canvas canvas, Rect box)
    {
        canvas.Save();
        canvas.Clip(box);
        var scale = box.Width / wide;
        canvas.Scale(scale);
        var tall = box.Height / scale;
        canvas.Fill(new(0, 0, wide, tall), wood);
        canvas.Fill(new(frame, frame, wide - 2 * frame, tall - frame), IsLit ? lit : inside);
        for (var x = frame + 62; x < wide - frame; x += 62)
            canvas.Fill(new(x, shelfTop + shelf, 2, tall - shelfTop - shelf), joint.Fade(IsLit ? 0.25f : 0.7f));
        canvas.Fill(new(frame, shelfTop, wide - 2 * frame, shelf), board);
        canvas.Fill(new(76, shelfTop + shelf, 184, 6), IsLit ? cream : Theme.Night.Track);
        PaintNumber(canvas);
        PaintJacket(canvas);
        PaintBelongings(canvas);
        for (var i = 0; i < lift; i++)
            canvas.FillShape(Shape.Polygon(new(268, 268 + i * 42), new(294, 242 + i * 42), new(320, 268 + i * 42), new(320, 284 + i * 42),
                new(294, 258 + i * 42), new(268, 284 + i * 42)), Palette.Lime.Fade(1 - i * 0.25f));
        canvas.Restore();
        base.Paint(canvas, box);
    }

    private void PaintNumber(Canvas canvas)
    {
        if (player is null) return;
        canvas.Fill(new(24, 30, 64, 58), Palette.Club1);
        canvas.Fill(new(24, 30, 64, 5), Palette.Club2);
        canvas.Fill(new(24, 83, 64, 5), Palette.Club2);
        canvas.Write($"{shirt}", new(24, 36, 64, 46), number, Palette.TextOn(Palette.Club1), TextAlign.Centre);
    }

    private void PaintJacket(Canvas canvas)
    {
        var shade = IsLit ? Palette.Club1 : Color.Lerp(Palette.Club1, Palette.Night, 0.3f);
        var trim = IsLit ? Palette.Club2 : Color.Lerp(Palette.Club2, Palette.Night, 0.3f);
        canvas.Fill(new(71, shelfTop + shelf, 5, 24), board);
        canvas.FillShape(Shape.Svg("M46 136L100 136 128 160 134 284 112 290 110 318 38 318 36 290 12 284 18 160z"), shade);
        canvas.FillShape(Shape.Svg("M18 176L28 176 24 268 14 266zM128 176L118 176 122 268 132 266z"), trim);
        canvas.FillShape(Shape.Svg("M58 136H88L83 152H63z"), trim);
        canvas.Fill(new(71.5f, 152, 3, 166), trim);
    }

    private void PaintBelongings(Canvas canvas)
    {
        switch (place)
        {
            case 0: // a bag, and headphones
                canvas.Fill(new(186, 48, 124, 48), Palette.Club1, 8);
                canvas.Fill(new(186, 66, 124, 6), Palette.Club2);
                canvas.StrokeShape(Shape.Svg("M228 48q20-20 40 0"), Palette.Club2, 5);
                canvas.StrokeShape(Shape.Svg("M226 190a30 30 0 0 1 60 0v14"), steel, 8, round: false);
                canvas.Fill(new(218, 180, 16, 34), steel, 2);
                canvas.Fill(new(278, 180, 16, 34), steel, 2);
                break;
            case 1: // boots in their boxes, and a drawing from home
                canvas.Fill(new(206, 72, 100, 24), cream);
                canvas.Fill(new(212, 52, 86, 20), Palette.Club2);
                canvas.Save();
                canvas.Turn(5, 270, 170);
                canvas.Fill(new(236, 132, 66, 78), cream);
                canvas.Fill(new(236, 186, 66, 24), Color.Hex(0x8FC79A));
                canvas.Disc(new(264, 152), 8, Color.Hex(0x7A4B2E));
                canvas.Fill(new(256, 160, 16, 20), Palette.Bad);
                canvas.StrokeShape(Shape.Svg("M259 180l-5 14M269 180l6 14M256 164l-10 6M272 164l10-6"), Color.Hex(0x7A4B2E), 3);
                canvas.Disc(new(288, 194), 6, Color.White);
                canvas.Ring(new(288, 194), 6, Palette.Ink, 2);
                canvas.Restore();
                break;
            default: // a bottle, old boots, and two photographs
                canvas.Fill(new(216, 44, 20, 52), Color.Hex(0xBFD9E8), 5);
                canvas.Fill(new(219, 36, 14, 10), Color.Hex(0x1E4FA0), 2);
                canvas.FillShape(Shape.Svg("M252 92q4-18 22-18l32 12v10h-54z"), steel);
                PaintPhotograph(canvas, new(246, 166), -6, Color.Hex(0x6BA3C4), Palette.Club2);
                PaintPhotograph(canvas, new(286, 202), 6, Color.Hex(0xE08A1E), Palette.Pitch);
                break;
        }
    }

    private static void PaintPhotograph(Canvas canvas, Vector2 middle, float turn, Color sky, Color below)
    {
        canvas.Save();
        canvas.Turn(turn, middle.X, middle.Y);
        canvas.Fill(Rect.Around(middle, 46, 54), cream);
        canvas.Fill(Rect.Around(middle - new Vector2(0, 4), 36, 36), sky);
        canvas.Fill(Rect.Around(middle + new Vector2(0, 8), 36, 12), below);
        canvas.Restore();
    }
}
