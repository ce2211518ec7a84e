namespace Pitchvane.Game;

internal static partial class Backdrop
{
    /// <summary>Behind the glass of the directors' box: the stand across, full of the club's colours, and the pitch.</summary>
    private static void PaintStadiumBox(Canvas canvas, (Color First, Color Second) colours)
    {
        canvas.Fill(new(0, 0, Wide, High), sky);
        canvas.FillShape(Shape.Svg("M80 70q60-40 130 0 60-30 120 8H60zM760 50q70-40 140 0 70-26 130 10H740z"), cloud);
        canvas.Fill(new(0, 120, Wide, 26), Palette.Rule);
        canvas.Fill(new(0, 146, Wide, 14), colours.First);
        canvas.Fill(new(0, 160, Wide, 150), Color.Hex(0x39443F));
        PaintCrowd(canvas, colours.First, colours.Second);
        canvas.Fill(new(0, 306, Wide, 20), Color.Hex(0xF4F0E4));
        Color[] boards = [Color.Hex(0x1B3F8B), colours.First, Color.Hex(0x2B4A3D), Palette.Warn];
        for (var i = 0; i < 8; i++) canvas.Fill(new(i * 156, 308, 150, 16), boards[i % 4]);
        canvas.Fill(new(0, 326, Wide, 340), grass);
        PaintStripes(canvas, 9, i =>
        {
            var (far, near) = ((i - 4.5f) * 150, (i - 4) * 290);
            return [new(608 + far, 326), new(683 + far, 326), new(638 + near, 660), new(488 + near, 660)];
        });
        canvas.Fill(new(0, 346, Wide, 5), chalk);
        canvas.StrokeShape(Shape.Svg("M520 346v96h250v-96"), chalk, 5);
        for (var i = 0; i < 4; i++) canvas.Fill(new(i * 400 - 6, 0, 14, High), Palette.Ink);
        canvas.Fill(new(0, 430, Wide, 230), Color.Hex(0x24483A));
        canvas.Fill(new(0, 430, Wide, 6), Color.Hex(0x1B3A2E));
        canvas.Fill(new(0, 420, Wide, 10), gold);
    }

    private static void PaintCrowd(Canvas canvas, Color first, Color second)
    {
        Color[] shirts =
            [first, Color.Lerp(first, Color.White, 0.14f), first, second, Color.Hex(0xEAE3D3), Color.Lerp(first, Palette.Ink, 0.35f)];
        for (var row = 0; row < 7; row++)
            for (var seat = 0; seat < 62; seat++)
            {
                var shirt = shirts[(seat * 7 + row * 11 + seat * row * 3) % 13 % shirts.Length];
                canvas.Fill(new(seat * 20 + row % 2 * 8 - 4, 166 + row * 20, 14, 14), shirt, 5);
            }
    }
}
