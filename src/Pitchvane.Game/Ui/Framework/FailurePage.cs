namespace Pitchvane.Game;

/// <summary>Stands in for a screen that could not be shown.</summary>
public sealed class FailurePage : Page
{
    public FailurePage(Action back) : base(Texts.Get("UI_ScreenFailed"), back)
    {
        Add(new Card(grow: 1) { new Label(Texts.Get("UI_ScreenFailedText"), Font.Text17) });
    }
}
