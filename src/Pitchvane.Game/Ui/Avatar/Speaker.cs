using static Pitchvane.Game.Avatar3D;

namespace Pitchvane.Game;

/// <summary>
/// Whoever talks, and the room behind him. He is told who he is and what he says; how he stands and moves is his own
/// business. With some headroom he looks out of the room at its upper edge.
/// </summary>
public sealed class Speaker : Element
{
    private const float AboveHair = 6, TowardsWords = 14;

    private readonly StandingFigure figure = new() { Facing = TowardsWords, Top = AboveHair };
    private readonly Scenery scenery;
    private Club? host;

    /// <param name="position">Where he stands in the room; close, unless a screen wants him elsewhere.</param>
    public Speaker(float headroom = 0, AvatarPosition? position = null)
    {
        if (position is { } place) figure.Avatar.SetAvatarPosition(place, AvatarBackground.None);
        scenery = new((canvas, box) => Backdrop.PaintBehindSpeaker(canvas, box, figure.Avatar.Background, host));
        Add(scenery.At(left: 0, top: headroom, right: 0, bottom: 0));
        Add(new Element { figure.At(left: 0, top: 0, right: 0, bottom: 0) }.At(left: 0, top: 0, right: 0, bottom: 0).Clip());
    }

    public void Show(SpeakerData who)
    {
        figure.Avatar.Show(who.Who);
        if (figure.Avatar.Background == who.Room && host == who.Host) return;
        host = who.Host;
        figure.Avatar.SetBackground(who.Room);
        scenery.PaintAnew();
    }

    /// <summary>His hands are busy.</summary>
    public ArmPose? Arms { set => figure.Arms = value; }

    public void Feel(Mood mood) => figure.Avatar.Feel(mood);

    public void Say(string words) => figure.Avatar.PlayAnimation(Motions.For(words));

    /// <summary>He has finished, and listens.</summary>
    public void Listen() => figure.Avatar.PlayAnimation(Rng.Show.Next(0, 2) == 0 ? AvatarAnimation.Idle : AvatarAnimation.Silent1);
}
