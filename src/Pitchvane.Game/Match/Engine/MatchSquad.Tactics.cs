namespace Pitchvane.Game;

public sealed partial class MatchSquad
{
    public GamePlan GetGamePlan() => gamePlan;

    public ShootingTactic GetShootingTactic() => _shooting;

    public Final3rdTactic GetFinal3rdTactic() => _final3rd;

    public ExploitTactic GetExploitTactic() => _exploit;

    public void SetPlaystyle(PlayStyle playStyle) => _playStyle = playStyle;

    public void SetFormation(FormationID formation)
    {
        _formation = formation;
        TacticsChanged?.Invoke();
    }

    public void SetDefensiveTactic(DefensiveTactic tactic)
    {
        _defenseTactic = tactic;
        TacticsChanged?.Invoke();
    }

    public void SetMentality(Mentality mentality)
    {
        _mentality = mentality;
        TacticsChanged?.Invoke();
    }

    public void SetShootingTactic(ShootingTactic tactic)
    {
        _shooting = tactic;
        TacticsChanged?.Invoke();
    }

    public void SetFinal3rdTactic(Final3rdTactic tactic)
    {
        _final3rd = tactic;
        TacticsChanged?.Invoke();
    }

    public void SetExploitTactic(ExploitTactic tactic)
    {
        _exploit = tactic;
        TacticsChanged?.Invoke();
    }

    /// <summary>Back to what the manager likes, whatever was changed before the last match.</summary>
    public void ResetFormation()
    {
        planAlteredPreMatch = false;
        if (_manager is not null) SetFormation(_manager._preferredFormation);
    }

    public void SetFormationAndUpdateGamePlan(FormationID formation, bool preMatch)
    {
        _formation = formation;
        gamePlan = GamePlan.Normal;
        if (preMatch) planAlteredPreMatch = true;
        TacticsChanged?.Invoke();
    }
}
