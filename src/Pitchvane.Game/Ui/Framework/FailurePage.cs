namespace Pitchvane.Game;

/// <summary>Stands in for a screen that could not be shown.</summary>
public sealed class FailurePage : Page
{
    public FailurePage(Action back) : base("UI_ScreenFailed", back)
    {
        Add(new Card(grow: 1) { new Label("UI_ScreenFailedText", Font.Text17) });
    }
}
