/// <summary>A screen of forty faces, new and then known.</summary>
static class FaceBench
{
    public static void Run()
    {
        Rng.Seed(1);
        FaceCache.Get(Person.Of(0), Expression.Calm, 44);
        foreach (var pixels in new[] { 44, 88, 240 })
        {
            var people = Enumerable.Range(0, 40).Select(_ => Avatar.GetRandomSeed((int)Country.England, 25, (int)StaffType.Max)).ToArray();
            Stopwatches.Measure($"40 new faces of {pixels} pixels", () =>
            {
                FaceCache.Clear();
                Show(people, pixels);
            });
            Stopwatches.Measure($"40 known faces of {pixels} pixels", () => Show(people, pixels));
        }
    }

    private static void Show(int[] people, int pixels)
    {
        foreach (var code in people)
            FaceCache.Get(Person.Of(Appearance.Unpack(code), Outfit.Player(3, Color.White, Color.Black)), Expression.Calm, pixels);
    }
}
