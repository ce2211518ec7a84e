namespace Pitchvane.Game;

/// <summary>
/// The dressing room between two periods: how the side is doing, and what the staff see. At half-time a user who manages
/// talks to his men.
/// </summary>
public sealed partial class HalfTimePanel : TodaysMatchPanel
{
    private const float timeToTakeIn = 1.5f;

    private MatchEngine engine = null!;
    private StaffRemark? main, assistant, sportsScientist;
    private TeamTalk? talk;

    /// <summary>Which of the four breaks it is, by the clock.</summary>
    private int Break => engine.GetMatchTime() switch { < 71 * 60 => 1, < 95 * 60 => 2, < 110 * 60 => 3, _ => 4 };

    private static ActiveMatch_Panel? Match => PanelManager.Get<ActiveMatch_Panel>();

    /// <summary>Later on the assistant has no time, and before the kicks nobody has to run any more.</summary>
    internal override void BringIn(bool calledByManager)
    {
        if (Match?.GetEngine() is not { } match || MyClub is not { } club)
        {
            OnResume();
            return;
        }
        (engine, talk) = (match, null);
        var isHalfTime = Break == 1;
        if (isHalfTime && DataManager.CurrentUser is { InBoardroom: false } && Today!._fixtureType != FixtureType.U23)
            talk = new(engine, club);
        main = !isHalfTime ? HalfTimeWords.OfLateBreak(club, Break) : talk is null ? HalfTimeWords.OfManager(engine, club) : null;
        assistant = isHalfTime ? HalfTimeWords.OfAssistant(engine, club) : null;
        sportsScientist = Break < beforeShootout ? HalfTimeWords.OfSportsScientist(engine, club) : null;
        base.BringIn(calledByManager);
    }

    private void OnOpen(int answer)
    {
        talk!.Open(answer);
        SoundManager.PlaySoundEffect(Brightfold_Enums.SFX.RepReduction);
        ShowEffect(answer);
        Later(timeToTakeIn, () => PanelManager.Get<ManagerHalfTimeTeamTalk>()?.StartTeamTalk(talk, Texts.Get(talk.GetOpenings()[answer])));
    }

    private void OnChanges() => PanelManager.Show<MatchChangesPanel>();

    /// <summary>Nobody hears the rest of what he had to say, but they have rested like the others.</summary>
    private void OnSkip()
    {
        StopRoutines();
        talk?.End();
        Match?.SkipRest();
    }

    private void OnResume() => PanelManager.Show<ActiveMatch_Panel>();
}
