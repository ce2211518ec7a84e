/// <summary>One person in the round: met for the first time, and then moving.</summary>
static class FigureBench
{
    private static Person Meet(int number, int age) =>
        Person.Of(Avatar.GetRandomSeed((int)Country.England, age, (int)StaffType.Max)) with { Number = number, Age = age };

    public static void Run()
    {
        Rng.Seed(1);
        var people = Enumerable.Range(0, 20).Select(i => Meet(i, age: 20 + i * 2)).ToArray();
        var known = people.Select(x => new FigureDrawing(x)).ToArray();
        Stopwatches.Measure("20 people meet you", () =>
        {
            foreach (var who in people) _ = new FigureDrawing(who);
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
