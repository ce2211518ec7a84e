namespace Pitchvane.Game;

/// <summary>What the screens of a live match listen to.</summary>
public sealed partial class MatchEngine
{
    public event Action? MatchUpdated_Event;

    public event Action? MatchEnded_Event;

    /// <summary>A period is over and play goes on.</summary>
    public event Action<int>? EndOfHalf_Event;

    public event Action? EndOfMatch_Event;

    public event Action? PenaltyShootout_Event;

    public event Action? Kickoff_Event;

    public event Action<int>? CornerGiven_Event;

    public event Action<MissedShot>? ShotMade_Event;

    public event Action<Player, ShotType>? GoalScored_Event;

    /// <summary>Whether it was a penalty, the card (1 yellow, 2 red, 3 second yellow), the fouler, the victim.</summary>
    public event Action<bool, int, Player, Player>? FoulEvent;

    /// <summary>Who is hurt, whether somebody can come on for him or not.</summary>
    public event Action<Player>? InjuryEvent;

    /// <summary>The club, who comes on, who goes off.</summary>
    public event Action<Club, Player, Player>? SubstitutionEvent;

    /// <summary>The club, its manager, the new plan, whether the goals are level.</summary>
    public event Action<Club, Staff?, GamePlan, bool>? GamePlan_Event;

    public event Action<Player>? CornerTaken_Event;

    /// <summary>The keeper, and whether he only parried.</summary>
    public event Action<Player?, bool>? KeeperSave_Event;

    public event Action<Player>? Cross_Event;

    /// <summary>Nothing much happens in midfield.</summary>
    public event Action<Fixture, MatchSquad, MatchSquad, int>? QuietCommentaryEvent;

    public event Action? SkipMatch_Event;

    /// <summary>Who speaks, his words, what about, and whether the player must click them away.</summary>
    public event Action<Staff, string, PitchDisplay_Advice.MatchAdviceType, bool>? AdviceEvent;

    /// <summary>Somebody thought about his plan, changed or not.</summary>
    public static event Action? onFormationChange;

    public bool HasAdviceListener => AdviceEvent is not null;

    public static void HardReset() => onFormationChange = null;

    public void Advise(Staff staff, string advice, PitchDisplay_Advice.MatchAdviceType type, bool forceClickThrough) =>
        AdviceEvent?.Invoke(staff, advice, type, forceClickThrough);
}
