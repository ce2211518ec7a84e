namespace Pitchvane.Game;

/// <summary>What a mood does to somebody's own brows and lips, so that he stays himself, and how he holds his head.</summary>
/// <param name="Inner">How far the inner ends of the brows rise.</param>
/// <param name="Outer">How far the outer ones do.</param>
/// <param name="Knit">How far the inner ends come together.</param>
/// <param name="Corners">How far the corners of the mouth rise.</param>
/// <param name="Aside">One corner more than the other.</param>
/// <param name="Tilt">Of the head, in degrees.</param>
/// <param name="Drop">How far it sinks.</param>
internal sealed record Grimace(
    float Inner = 0, float Outer = 0, float Knit = 0, float Corners = 0, float Aside = 0, float MouthWidth = 1, float Lips = 1,
    float Lashes = 1, float Tilt = 0, float Drop = 0)
{
    private static readonly Dictionary<Mood, Grimace> all = new()
    {
        [Mood.Neutral] = new(),
        [Mood.Proud] = new(Inner: 1.4f, Outer: 3, Corners: 3, Aside: 1.3f, MouthWidth: 1.05f, Lashes: 0.85f, Drop: -2.5f),
        [Mood.Content] = new(Inner: 1.2f, Outer: 1, Corners: 4.6f, MouthWidth: 1.12f, Lashes: 0.85f, Tilt: -2),
        [Mood.Worried] = new(Inner: 5.4f, Outer: -2.6f, Knit: 2.2f, Corners: -2.8f, MouthWidth: 0.88f, Lashes: 0.75f, Tilt: 2.5f, Drop: 1),
        [Mood.Angry] = new(Inner: -4.6f, Outer: 2.2f, Knit: 2.8f, Corners: -3.2f, MouthWidth: 0.94f, Lips: 0.66f, Lashes: 0.9f, Drop: 1.5f),
        [Mood.Exhausted] = new(Inner: 1.6f, Outer: -2.4f, Corners: -2.2f, MouthWidth: 0.96f, Lashes: 0.45f, Tilt: 4, Drop: 2.5f),
        [Mood.Overjoyed] = new(Inner: 2.4f, Outer: 3.4f, Lashes: 0.6f, Tilt: -3, Drop: -2),
    };

    public static Grimace Of(Mood mood) => all[mood];

    public static Grimace Between(Grimace a, Grimace b, float t) => new(
        float.Lerp(a.Inner, b.Inner, t), float.Lerp(a.Outer, b.Outer, t), float.Lerp(a.Knit, b.Knit, t),
        float.Lerp(a.Corners, b.Corners, t), float.Lerp(a.Aside, b.Aside, t), float.Lerp(a.MouthWidth, b.MouthWidth, t),
        float.Lerp(a.Lips, b.Lips, t), float.Lerp(a.Lashes, b.Lashes, t), float.Lerp(a.Tilt, b.Tilt, t), float.Lerp(a.Drop, b.Drop, t));
}
