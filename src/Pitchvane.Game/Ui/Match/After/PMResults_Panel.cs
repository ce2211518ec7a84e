using System.Collections;

namespace Pitchvane.Game;

/// <summary>The results and tables of the day, while the career is saved.</summary>
public sealed partial class PMResults_Panel : BasePanel
{
    private string? error;

    /// <summary>From here the way leads on, not back into the match.</summary>
    protected override bool AllowBackOnEsc => false;

    public bool IsSaved { get; private set; }

    private static Fixture Today => GameController.Instance!._todaysFixture!;

    /// <summary>Nobody is asked about a match that counts for nothing.</summary>
    private static bool IsPressWaiting => Today.IsCompetitive;

    protected override void Started()
    {
        base.Started();
        StartRoutine(Save());
    }

    protected override void ActivePanelUpdate()
    {
        tables?.Move(Clock.FrameTime);
        scores.Move(Clock.FrameTime);
    }

    /// <summary>Beside the men and the table that move meanwhile.</summary>
    private IEnumerator Save()
    {
        (IsSaved, error) = (false, null);
        Renew();
        yield return new Seconds(0.4f);
        for (var isTold = false; !isTold;)
        {
            yield return GameController.Save(x => (isTold, error) = (true, x?.Message));
            yield return null; // whoever saved at once on his way out, and is still here, has saved nothing
        }
        IsSaved = error is null;
        Renew();
    }

    /// <summary>The career on the disk stays as it was before the match; the next one must not pay for that.</summary>
    private void GoOnUnsaved()
    {
        ForcedLoss.Lift();
        Scenes.Load(SceneName.GameHub);
    }
}
