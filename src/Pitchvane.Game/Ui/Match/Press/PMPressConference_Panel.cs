namespace Pitchvane.Game;

/// <summary>Both managers explain the match.</summary>
[NotYet("the match day")]
public sealed class PMPressConference_Panel : MatchDayStep
{
    public void ConferenceBringIn() => BringIn();

    protected override void GoOn() => LoadingScene.Open(SceneID.Hub);
}
