namespace Pitchvane.Game;

/// <summary>A screen of the match day that is still to come: its name, and the way on.</summary>
[NotYet("each match-day screen takes its own place")]
public abstract class MatchDayStep : BasePanel
{
    protected override bool AllowBackOnEsc => false;

    protected abstract void GoOn();

    protected override Element Layout() => new Column(gap: 18, align: Align.Centre) { new Text(GetType().Name, Font.Head28), new Button("UI_Done", GoOn, ButtonStyle.Strong) };
}
