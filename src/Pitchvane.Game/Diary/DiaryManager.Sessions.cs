using static Pitchvane.Game.DiarySession;

namespace Pitchvane.Game;

/// <summary>How well the side has learnt its tactics: training teaches them, and every week some is forgotten.</summary>
public sealed partial class DiaryManager
{
    private const float WeeklyTacticalEffectAndPlaystyleFatigue = 0.01f;

    /// <summary>Other clubs know their tactics as well by winter.</summary>
    private const float wellPrepared = 1.03f;

    /// <summary>Of all lessons on average.</summary>
    public float Preparation => TacticTraining.Lessons.Average(x => Learnt(x));

    public bool LacksTactics => TacticTraining.Tactics.Average(x => Learnt(x)) < wellPrepared;

    /// <summary>Somebody has worked with this side before, as with every other. One that the user knows keeps what it has learnt.</summary>
    public void Prepare(bool isNew)
    {
        foreach (var session in TacticTraining.Lessons)
            Learnt(session) = Math.Max(Club.DrawPreparation(), isNew ? 0 : Learnt(session));
    }

    /// <summary>1 for a session that teaches no tactics.</summary>
    public float GetTaticalEffectivnessForEvent(DiarySession session) => IsTactical(session) ? Learnt(session) : 1;

    public bool HasExceededTaticalEffectivnessForEvent(DiarySession session) => IsTactical(session) && Learnt(session) > 1.09f;

    /// <summary>The better the head coach for this squad, the more a day of training teaches.</summary>
    private void ApplyTacticalEffectAndPlaystyle(DiaryEntry activity)
    {
        var club = MyClub;
        var lead = club?.GetStaffMember(StaffType.HeadCoach) is { } coach ? (coach.GetRating() - club.GetClubRating()) * 0.05f : -1;
        var teaching = lead < -0.4f ? 0.6f : Math.Min(1 + lead, 1.4f);
        var usualStyle = (PlayStyle?)club?.GetStaffMember(StaffType.Manager)?.GetPreferredPlaystyle(false);
        foreach (var session in activity.todaysSessions)
        {
            var taught = session == InternalGame ? TacticTraining.Of(usualStyle) : session;
            if (IsTactical(taught))
                Learnt(taught) = Math.Min(Learnt(taught) + teaching * GetSessionEffect(session).Tactical, maxTacticalEffectiveness);
        }
    }

    private void ApplyWeeklyTacticalEffectAndPlaystyleFatigue()
    {
        foreach (var session in TacticTraining.Lessons)
            Learnt(session) = Math.Max(Learnt(session) - WeeklyTacticalEffectAndPlaystyleFatigue, minTacticalEffectiveness);
    }

    private static bool IsTactical(DiarySession session) => session is >= attackingSetPlays and <= playingForwardEarly;

    private ref float Learnt(DiarySession session)
    {
        switch (session)
        {
            case attackingSetPlays: return ref attackingSetPlaysTE;
            case attackingCrosses: return ref attackingCrossesTE;
            case attackingWideAreas: return ref attackingWideAreasTE;
            case attackingCentrally: return ref attackingCentrallyTE;
            case shootingFinishing: return ref shootingFinishingTE;
            case defendingSetPlays: return ref defendingSetPlaysTE;
            case defendingCrosses: return ref defendingCrossesTE;
            case defendingWideAreas: return ref defendingWideAreasTE;
            case defendingCentrally: return ref defendingCentrallyTE;
            case highPress: return ref highPressTE;
            case defendingTheBox: return ref defendingTheBoxTE;
            case passingPossession: return ref passingPossessionTE;
            case counterAttacking: return ref counterAttackingTE;
            case longPassing: return ref longPassingTE;
            case playingForwardEarly: return ref playingForwardEarlyTE;
            default: throw new ArgumentOutOfRangeException(nameof(session));
        }
    }
}
