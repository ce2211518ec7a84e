namespace Pitchvane.Game;

public sealed partial class MatchSquad
{
    [NotYet("bends the formation to the game plan")]
    public FormationID GetFormation(bool withGamePlan) => _formation;

    [NotYet("bends the play style to the game plan")]
    public PlayStyle GetPlayStyle(bool withGamePlan) => _playStyle;

    [NotYet("bends the defending to the game plan")]
    public DefensiveTactic GetDefensiveTactic(bool withGamePlan) => _defenseTactic;

    [NotYet("bends the mentality to the game plan")]
    public Mentality GetMentality(bool withGamePlan) => _mentality;

    [NotYet("switches the plan off for this match")]
    public void CancelGamePlan() { }

    [NotYet("sets the plan before a match")]
    public void PrepareGamePlan(int ourRating, int oppRating, bool atHome) { }

    [NotYet("the plan that suits the state of the match")]
    public GamePlan GetSuggestedGamePlan(int ourRating, int oppRating, bool atHome, int ourGoals, int oppGoals, int matchTime, int minutesRemaining) => gamePlan;

    [NotYet("takes the plan that suits the state of the match")]
    public void UpdateGamePlan(int ourRating, int oppRating, bool atHome, int ourGoals, int oppGoals, int matchTime, int minutesRemaining) { }

    public string GetDebugFormationText() =>
        $"{_manager?._currentClub?._clubName} default formation = {_formation}, gamePlan = {gamePlan}, actual formation = {GetFormation(true)}";
}
