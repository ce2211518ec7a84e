using System.Collections;

namespace Pitchvane.Game;

/// <summary>The days pass until something needs the user. What each of them brings stands in the <see cref="Timetable"/>.</summary>
public sealed partial class GameController
{
    public static event Action? AdvanceFinished;

    /// <summary>The user goes to his match.</summary>
    public static event Action? MatchDayStarted;

    /// <summary>A step that wants the game saved when the day is over sets it.</summary>
    public static bool saveAtEndOfDay;

    public bool _advancing;

    /// <summary>Somebody needs the user: the day in progress is the last for now.</summary>
    public bool _haltAdvancement;

    /// <summary>The new day has not been shown yet.</summary>
    public bool _pauseAdvance;

    /// <summary>
    /// Says whether somebody shows the days as they pass: then each waits for his <see cref="ResumeAdvance"/>. Without him they
    /// pass at full speed.
    /// </summary>
    public Func<bool>? _isWatched;

    private bool hasSeasonEnded;

    /// <summary>The user's match has been lost without him.</summary>
    private bool hasForfeited;

    private DateTime today;
    private int stepsDone;

    /// <summary>With which step today goes on after a load, so that nothing is done twice; none in the morning.</summary>
    public string NextStep => today == DateManager.gameDate && stepsDone > 0 ? Timetable.Steps[stepsDone].Name : "";

    /// <summary>Without matches no day passes: the next season could not be drawn up.</summary>
    private static bool HasSeason => FixtureManager.AllFixtures.Count > 0;

    /// <summary>What the user's "next day" does: on to his match, or on with the days.</summary>
    public void Advance()
    {
        if (_advancing || MailManager.IsMailWaiting()) return;
        if (_matchDay)
        {
            _matchDay = false;
            MatchDayStarted?.Invoke();
            return;
        }
        StartRoutine(LongWork.Spread(AdvancementProcess()));
    }

    public void StartAdvance() => _advancing = true;

    public void StopAdvance()
    {
        _advancing = false;
        AdvanceFinished?.Invoke();
    }

    public void HaltAdvance()
    {
        if (_advancing) _haltAdvancement = true;
    }

    public void ResumeAdvance() => _pauseAdvance = false;

    /// <summary>Saves beside the game, whatever scene comes meanwhile.</summary>
    public static Routine Save(Action<IOException?> done) => Create().StartRoutine(DataManager.SaveInParts(done));

    /// <summary>Day after day until somebody needs the user, at the pace of the screen or, finished at once, at full speed.</summary>
    public IEnumerator AdvancementProcess()
    {
        StartAdvance();
        var (day, step) = (DateManager.gameDate, stepsDone);
        try
        {
            yield return new Seconds(0.3f);
            while (true)
            {
                yield return new Until(() => !DataManager.IsSaving);
                yield return PlayDay();
                // Whoever looks for a club reads of none before its new division is known.
                if (_matchDay || !HasSeason || _haltAdvancement || (hasSeasonEnded && _myClub is not null)) break;
                if (IsSaveDue()) PanelManager.SaveDays();
            }
            // After a load the day that had come to the match comes there again, and the clubs have looked around.
            var hasWaited = _matchDay && (day, step) == (DateManager.gameDate, stepsDone);
            if (TransferMarket.IsOpen() && !hasWaited)
                yield return Mishaps.Try(TransferMarket.ExpediteSearches(), nameof(TransferMarket.ExpediteSearches));
            if (HasSeason) PanelManager.SaveDays();
        }
        finally
        {
            _haltAdvancement = false;
            StopAdvance();
        }
    }

    /// <summary>
    /// The rest of today, until midnight; the date stands still when the user's club has a match to play, and when it has lost one
    /// without him: tomorrow nobody at home would tell him how it ended.
    /// </summary>
    public IEnumerator PlayDay()
    {
        saveAtEndOfDay = hasSeasonEnded = hasForfeited = false;
        foreach (var step in StepsOfToday())
        {
            yield return Mishaps.Try(step.Run(this), step.Name);
            if (_matchDay || hasForfeited || hasSeasonEnded || !HasSeason) yield break;
        }
    }

    /// <summary>Midnight; whoever shows the days shows it before the next one begins.</summary>
    public IEnumerator AdvanceDate()
    {
        DateManager.AdvanceDate();
        _pauseAdvance = true;
        yield return new Until(() => !_pauseAdvance || _isWatched?.Invoke() != true);
        _pauseAdvance = false;
        yield return new Seconds(0.1f);
    }

    /// <summary>A step is done once the next one is asked for. So a match that waits is looked at again, and nothing before it.</summary>
    private IEnumerable<Step> StepsOfToday()
    {
        if (today != DateManager.gameDate) (today, stepsDone) = (DateManager.gameDate, 0);
        for (; stepsDone < Timetable.Steps.Length; stepsDone++) yield return Timetable.Steps[stepsDone];
        stepsDone = 0;
    }

    /// <summary>Whenever the days stop they are saved; where they don't stop for long, on the way.</summary>
    private static bool IsSaveDue() => saveAtEndOfDay || DateManager.gameDate > DataManager.LastSaved.AddDays(7);
}
