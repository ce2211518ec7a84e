namespace Pitchvane.Game;

/// <summary>Both sides in figures.</summary>
[NotYet("the match day")]
public sealed class PostMatchSummary_Panel : MatchDayStep
{
    protected override void GoOn() => LoadingScene.Open(SceneID.Hub);
}
