namespace Pitchvane.Game;

/// <summary>Paints a person as he looks at you: head and shoulders, flat.</summary>
public static class FacePainter
{
    private const float Size = 256, Middle = BodyShape.Middle, Neck = 178;

    /// <summary>Fills the square from the upper left corner with head and shoulders.</summary>
    public static void Paint(Canvas canvas, float side, Person who, Expression expression)
    {
        var likeness = new Likeness(who, StrengthIn(side));
        var pen = new FigurePen(canvas);
        canvas.Save();
        canvas.Clip(new Rect(0, 0, side, side));
        canvas.Scale(side / Size);
        if (expression == Expression.Nobody) PaintNobody(pen, likeness, who);
        else PaintSomebody(pen, likeness, who, expression);
        canvas.Restore();
    }

    /// <summary>In small portraits nobody would notice a mood as it is.</summary>
    private static float StrengthIn(float side) => Math.Clamp(1.9f - side / 220, 1, 1.7f);

    private static void PaintNobody(FigurePen pen, Likeness likeness, Person who)
    {
        Piece[] all = [.. likeness.Neck, .. likeness.Head, .. likeness.Wardrobe.GetClothes(who.Look, Outfit.Plain)];
        foreach (var piece in all) pen.Fill(piece.Lines, null, Color.Black);
    }

    private static void PaintSomebody(FigurePen pen, Likeness likeness, Person who, Expression expression)
    {
        var isTalking = expression.HasFlag(Expression.Talking);
        PaintBody(pen, likeness, likeness.Neck);
        PaintHead(pen, likeness, likeness.Head);
        PaintBody(pen, likeness, likeness.Wardrobe.GetClothes(who.Look, who.Outfit).Concat(likeness.Wardrobe.GetPattern(who.Outfit)));
        PaintHead(pen, likeness,
        [
            .. likeness.Face.Where(x => !isTalking || !Likeness.IsMouth(x.Name)),
            .. isTalking ? likeness.OpenMouth : [],
            .. likeness.Eyes.SelectMany(x => x),
            .. expression.HasFlag(Expression.Blinking) ? likeness.Eyelids.SelectMany(x => x) : [],
            .. likeness.Beard, .. likeness.Glasses, .. likeness.Haircut,
        ]);
    }

    private static void PaintBody(FigurePen pen, Likeness likeness, IEnumerable<Piece> pieces)
    {
        pen.Canvas.Save();
        pen.Canvas.Move(Middle * (1 - likeness.Shoulders), 0);
        pen.Canvas.Scale(likeness.Shoulders, 1);
        Fill(pen, pieces);
        pen.Canvas.Restore();
    }

    private static void PaintHead(FigurePen pen, Likeness likeness, IEnumerable<Piece> pieces)
    {
        var (drop, tilt) = likeness.Bearing;
        pen.Canvas.Save();
        pen.Canvas.Move(0, drop);
        pen.Canvas.Turn(tilt, Middle, Neck);
        Fill(pen, pieces);
        pen.Canvas.Restore();
    }

    private static void Fill(FigurePen pen, IEnumerable<Piece> pieces)
    {
        foreach (var piece in pieces) pen.Fill(piece.Lines, null, piece.Color);
    }
}
