namespace Pitchvane.Game;

/// <summary>Says that there is no new season. The world in which it failed is left behind: the last save is whole.</summary>
public sealed class SeasonFailed : BasePanel
{
    protected override bool AllowBackOnEsc => false;

    protected override Element Layout() => new PopUpSheet("UI_SeasonFailed",
        [new Button("UI_GoToTitle", Restart.GoToTitle, ButtonStyle.Strong)])
    {
        new Label("UI_SeasonFailedText", Font.Text17, lines: 0),
    };
}
