using System.Numerics;

namespace Pitchvane.Game;

/// <summary>An eleven on the pitch, attack at the head, each man where his formation wants him and no line too close to the next.</summary>
public sealed class ElevenOnPitch : PitchView
{
    private const float wantedHeight = 744, margin = 0.085f, columns = 21, rows = 23, spread = 0.85f, leastSize = 0.68f;

    public void Show(FormationID formation, SquadAdvice.Place[] eleven)
    {
        Clear();
        var places = Enumerable.Range(0, eleven.Length).Select(x => FormationManager.GetPositionOrigin(formation, x)).ToList();
        var lines = places.Select(x => x.y).Distinct().Order().ToList();
        for (var slot = 0; slot < eleven.Length; slot++)
        {
            var (place, at) = (eleven[slot], places[slot]);
            var row = (at.y + (float)rows * lines.IndexOf(at.y) / (lines.Count - 1)) / 2;
            Add(new PlayerAdvice_Display(place.Player, place.Need, place.Upgrade)
                .Centred(Length.Part(0.5f + (at.x - 10) * spread / columns), Length.Part(margin + (rows - row) * (1 - 2 * margin) / rows)));
        }
    }

    /// <summary>On a small pitch they are smaller, so that nobody hides another.</summary>
    protected override void Arranged()
    {
        var size = Math.Clamp(Math.Min(Bounds.Height / wantedHeight, Bounds.Width / (5 * PlayerAdvice_Display.Wide)), leastSize, 1.2f);
        foreach (var marker in Children) marker.Scale = new Vector2(size);
    }
}
