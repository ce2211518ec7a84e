using System.Collections;

namespace Pitchvane.Game;

/// <summary>The game ends without a question: the day in progress comes to its end and is saved.</summary>
internal sealed class Departure : Component
{
    /// <summary>
    /// There is something to lose. A newcomer who has no club yet has nothing, and his slot may still hold another's career.
    /// </summary>
    public static bool IsCareerOn => GameController.Instance is not null && DataManager.CurrentUser is not null
        && Scenes.ActiveName is not SceneName.UserCreation;

    /// <summary>Before its last whistle a match can't be saved: whoever leaves it goes on from the save before it.</summary>
    public static bool IsMatchOn =>
        Scenes.ActiveName is SceneName.MatchDay && GameController.Instance is not { _todaysFixture._played: true };

    public static void Begin()
    {
        if (!IsCareerOn || IsMatchOn)
        {
            Window.Close();
            return;
        }
        var thing = new SceneObject("Departure");
        thing.KeepAcrossScenes();
        thing.Add<Departure>().StartRoutine(SaveAndClose());
    }

    public static IEnumerator EndDay()
    {
        GameController.Instance?.HaltAdvance();
        yield return new Until(() => GameController.Instance is not { _advancing: true });
        yield return null;
    }

    /// <summary>Nobody can be asked what to do when the disk refuses; the save before is still good.</summary>
    private static IEnumerator SaveAndClose()
    {
        yield return EndDay();
        DataManager.TrySave(out _);
        Window.Close();
    }
}
