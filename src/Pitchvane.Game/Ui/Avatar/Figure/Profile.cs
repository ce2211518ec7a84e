namespace Pitchvane.Game;

/// <summary>A measure that changes along the body: straight between the heights that are known.</summary>
internal sealed class Profile(params (float Height, float Value)[] known)
{
    public float this[float height]
    {
        get
        {
            var i = 0;
            while (i < known.Length - 2 && height > known[i + 1].Height) i++;
            var (a, b) = (known[i], known[i + 1]);
            return float.Lerp(a.Value, b.Value, Math.Clamp((height - a.Height) / (b.Height - a.Height), 0, 1));
        }
    }
}
