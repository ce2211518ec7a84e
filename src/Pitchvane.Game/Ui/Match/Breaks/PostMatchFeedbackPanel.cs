namespace Pitchvane.Game;

/// <summary>The assistant says what was good and what was not.</summary>
[NotYet("the match day")]
public sealed class PostMatchFeedbackPanel : MatchDayStep
{
    protected override void GoOn() => LoadingScene.Open(SceneID.PostMatch);
}
