namespace Pitchvane.Game;

/// <summary>
/// What darkens the screens below a group's panels, for as long as any of them is shown. It stays dark from one to the next.
/// </summary>
public sealed class PanelBackground
{
    private const float fadeTime = 0.2f;

    private bool isWanted;

    public Element View { get; } = new Shade { Visible = false, Alpha = 0 };

    public void Show() => isWanted = true;

    public void Hide() => isWanted = false;

    public void Update(float seconds)
    {
        View.Alpha = Math.Clamp(View.Alpha + (isWanted ? seconds : -seconds) / fadeTime, 0, 1);
        View.Visible = View.Alpha > 0;
    }

    /// <summary>Nothing below it can be reached.</summary>
    private sealed class Shade : Element
    {
        public Shade() => Background = Palette.Night.Fade(0.55f);
    }
}
