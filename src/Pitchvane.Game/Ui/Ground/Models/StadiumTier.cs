namespace Pitchvane.Game;

/// <summary>The seven stadiums: where the seats begin, how far the ground reaches, and what stands on its eight sides.</summary>
/// <param name="Steps">For each seating step a letter a side, clockwise from the north.</param>
/// <param name="EdgeX">The ground's half length; what belongs to the town begins behind it.</param>
internal sealed record StadiumTier(float HalfLength, float HalfWidth, float Corner, float EdgeX, float EdgeZ, string[] Steps)
{
    private static readonly StadiumTier[] all =
    [
        new(57, 38.5f, 4, 74, 54, ["........", "b...b...", "c...b...", "c.d.b...", "c.d.b.d."]),
        new(57.5f, 39, 4, 84, 62, ["e...d...", "f...d...", "f.e.d...", "f.e.d.e.", "f.f.e.f."]),
        new(58, 39.5f, 5, 94, 74, ["g.f.e.f.", "g.f.g.f.", "g.h.g.h.", "i.h.g.h.", "idhdgdhd"]),
        new(59, 40.5f, 8, 102, 82, ["ihh.h.hh", "ihhhhhhh", "iiihhhhh", "iiihhhii", "iiiiiiii"]),
        new(60, 41.5f, 13, 112, 92, ["jjjjjjjj", "njjjjjjj", "nnnjjjnn", "nnnnjnnn", "nnnnnnnn"]),
        new(61, 43, 20, 120, 100, ["kkkkkkkk"]),
        new(62, 44, 26, 126, 106, ["llllllll"]),
    ];

    public static StadiumTier Of(int tier) => all[tier - 1];

    /// <summary>The two largest look the same at every step.</summary>
    public string StepOf(int seating) => Steps[Math.Min(seating, Steps.Length) - 1];
}
