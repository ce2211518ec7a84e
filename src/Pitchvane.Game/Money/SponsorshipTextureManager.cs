namespace Pitchvane.Game;

/// <summary>The sponsors' logos, by their place in the list.</summary>
public static class SponsorshipTextureManager
{
    public static Picture? GetLogo(int sponsor) =>
        sponsor >= 0 && sponsor < SponsorshipManager.sponsors.Length ? Picture.Load($"art/sponsors/{sponsor:00}.svg") : null;
}
