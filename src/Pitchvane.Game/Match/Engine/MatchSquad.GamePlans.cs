namespace Pitchvane.Game;

public sealed partial class MatchSquad
{
    public FormationID GetFormation(bool withGamePlan) => withGamePlan && FollowsPlan() ? Bend(_formation, gamePlan) : _formation;

    public PlayStyle GetPlayStyle(bool withGamePlan) => withGamePlan && FollowsPlan() ? Bend(_playStyle, gamePlan) : _playStyle;

    public DefensiveTactic GetDefensiveTactic(bool withGamePlan) =>
        withGamePlan && FollowsPlan() ? (DefensiveTactic)BendDaring((int)_defenseTactic, gamePlan) : _defenseTactic;

    public Mentality GetMentality(bool withGamePlan) =>
        withGamePlan && FollowsPlan() ? (Mentality)BendDaring((int)_mentality, gamePlan) : _mentality;

    /// <summary>A boardroom that changes the side itself switches the manager's plan off for this match.</summary>
    public void CancelGamePlan()
    {
        if (DataManager.CurrentUser is { InBoardroom: true }) ignoreGamePlan = true;
    }

    /// <summary>Each match begins without what the last one made of the side.</summary>
    public void ForgetGamePlan()
    {
        gamePlan = GamePlan.Normal;
        ignoreGamePlan = planAlteredPreMatch = false;
    }

    /// <summary>The plan for the kick-off, by how strong the other side is.</summary>
    public void PrepareGamePlan(int ourRating, int oppRating, bool atHome) =>
        gamePlan = ChoosePlan((atHome ? 0.5f : -0.5f) + (ourRating - oppRating) / 15f, 6);

    public void UpdateGamePlan(int ourRating, int oppRating, bool atHome,
        int ourGoals, int oppGoals, int matchTime, int minutesRemaining) =>
        gamePlan = GetSuggestedGamePlan(ourRating, oppRating, atHome, ourGoals, oppGoals, matchTime, minutesRemaining);

    /// <summary>The plan that suits the state of the match; matchTime is 0 before the kick-off.</summary>
    public GamePlan GetSuggestedGamePlan(int ourRating, int oppRating, bool atHome, int ourGoals, int oppGoals, int matchTime,
        int minutesRemaining)
    {
        if (matchTime == 0) ignoreGamePlan = false;
        else if (ignoreGamePlan || matchTime <= 50) return gamePlan;
        if (matchTime <= 80 && planAlteredPreMatch) return gamePlan;
        var edge = (atHome ? 0.5f : -0.5f) + (ourRating - oppRating) / 10f + (oppGoals - ourGoals) / 1.2f;
        if (matchTime > 80) return atHome ? EndAtHome(ourGoals - oppGoals, edge) : EndAway(ourGoals - oppGoals, edge);
        if (matchTime > 0) edge *= (100 - minutesRemaining) / 120f + 0.6f;
        return ChoosePlan(edge, 2.5f);
    }

    private static GamePlan EndAtHome(int lead, float edge) => lead switch
    {
        > 0 => edge < -2 ? GamePlan.VeryDefensive : GamePlan.Cautious,
        0 => GamePlan.Attacking,
        _ => GamePlan.AllOutAttack,
    };

    private static GamePlan EndAway(int lead, float edge) => lead switch
    {
        > 0 => edge < -1 ? GamePlan.VeryDefensive : GamePlan.Cautious,
        0 => edge < -1 ? GamePlan.Cautious : GamePlan.Normal,
        -1 => GamePlan.Attacking,
        _ => GamePlan.AllOutAttack,
    };

    private static GamePlan ChoosePlan(float edge, float extreme) => edge switch
    {
        _ when edge < -extreme => GamePlan.VeryDefensive,
        _ when (double)edge < -1.2 => GamePlan.Cautious,
        _ when (double)edge <= 1.2 => GamePlan.Normal,
        _ when edge <= extreme => GamePlan.Attacking,
        _ => GamePlan.AllOutAttack,
    };

    /// <summary>A user who manages makes his own plans, and so does an under-23 manager.</summary>
    private bool FollowsPlan()
    {
        if (ignoreGamePlan || gamePlan == GamePlan.Normal) return false;
        if (_manager is null) return true;
        var isUsers = _manager._currentClub is { } club && club == MyClub;
        if (isUsers && DataManager.CurrentUser is { InBoardroom: false }) return false;
        return _manager.GetStaffRole(true) != StaffType.U23Manager;
    }
}
