/// <summary>One person in the round: met for the first time, and then moving.</summary>
static class FigureBench
{
    public static void Run()
    {
        Rng.Seed(1);
        var people = Enumerable.Range(0, 20).Select(i => Appearance.Unpack(Avatar.GetRandomSeed((int)Country.England, 20 + i * 2, (int)StaffType.Max))).ToArray();
        var known = people.Select(x => new FigureDrawing(x, Outfit.Plain)).ToArray();
        Stopwatches.Measure("20 people meet you", () =>
        {
            foreach (var look in people) _ = new FigureDrawing(look, Outfit.Plain);
        });
        using var picture = Picture.Paint(300, 378, canvas =>
        {
            canvas.Scale(1.06f); // as a conversation shows him
            canvas.Move(14, -12);
            Stopwatches.Measure("20 people move once", () =>
            {
                foreach (var figure in known) figure.Paint(canvas, Gestures.Explains);
            });
            canvas.Clip(new Rect(-10, -10, 1, 1));
            Stopwatches.Measure("20 people move unseen", () =>
            {
                foreach (var figure in known) figure.Paint(canvas, Gestures.Explains);
            });
        });
    }
}
