using static Pitchvane.Game.Brightfold_Enums;

namespace Pitchvane.Game;

/// <summary>
/// A screen about the user's match of today, at night. It is left by its own buttons only; without a match it leads home. What is
/// to be read in turn comes up one after the other once the screen has arrived.
/// </summary>
public abstract class TodaysMatchPanel : BasePanel
{
    private const float lerpTime = 0.2f, smallest = 0.9f;

    private readonly List<Element> waiting = [];
    private Column view = null!;
    private Button? onwards;
    private bool hasArrived;

    protected override bool AllowBackOnEsc => false;

    /// <summary>Somebody and his words have room for each other side by side unless the window is higher than wide.</summary>
    internal static bool IsTall => Ui.Size.Y > Ui.Size.X;

    protected static Fixture? Today => GameController.Instance?._todaysFixture;

    internal override void BringIn(bool calledByManager)
    {
        hasArrived = false;
        base.BringIn(calledByManager);
        if (Today is not null && MyClub is not null) return;
        Log.Error("There is no match today");
        LoadingScene.Open(SceneID.Hub);
    }

    protected sealed override Element Layout() => view = new Column(fill: Palette.Night).In(Theme.Night);

    protected sealed override void Fill()
    {
        waiting.Clear();
        if (Today is { } fixture && MyClub is { } club) view.Replace(Show(fixture, club));
    }

    protected abstract IEnumerable<Element?> Show(Fixture fixture, Club club);

    /// <summary>In a window of another size they are all there at once.</summary>
    protected T InTurn<T>(T element) where T : Element
    {
        if (hasArrived) return element;
        element.Alpha = 0;
        waiting.Add(element);
        return element;
    }

    /// <summary>The only way on: Enter takes it as well.</summary>
    protected Button Onwards(Action goOn) => Onwards("Continue", goOn);

    protected Button Onwards(Phrase caption, Action goOn) =>
        onwards = new Button(caption, goOn, ButtonStyle.Main, size: ButtonSize.Large, iconAfter: "chevron-right");

    protected override void BringInCompleteEvent()
    {
        base.BringInCompleteEvent();
        hasArrived = true;
        if (onwards is not null) Ui.Focus = onwards;
        GrowNext();
    }

    private void GrowNext()
    {
        if (waiting is not [var next, ..]) return;
        waiting.RemoveAt(0);
        SoundManager.PlaySoundEffect(SFX.tweet);
        Motion.Start(lerpTime, x => (next.Alpha, next.Scale) = (x, new(float.Lerp(smallest, 1, x))), GrowNext, isEven: true);
    }
}
