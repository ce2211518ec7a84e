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
    private readonly Scenery scenery, front;
    private Club? host;

    /// <param name="position">Where he stands in the room; close, unless a screen wants him elsewhere.</param>
    /// <param name="units">How much of him is seen, from his hair down.</param>
    /// <param name="hasCompany">He stands at the left of the whole room, and leaves the rest of it to others.</param>
    public Speaker(float headroom = 0, AvatarPosition? position = null, float units = 350, bool hasCompany = false)
    {
        figure.Units = units;
        if (position is { } place) figure.Avatar.SetAvatarPosition(place, AvatarBackground.None);
        scenery = new((canvas, box) =>
        {
            if (hasCompany) Backdrop.PaintRoom(canvas, box, figure.Avatar.Background, host);
            else Backdrop.PaintBehindSpeaker(canvas, box, figure.Avatar.Background, host);
        });
        front = new((canvas, box) => Backdrop.PaintInFront(canvas, box, figure.Avatar.Background));
        Add(scenery.At(left: 0, top: headroom, right: 0, bottom: 0));
        if (hasCompany)
        {
            Add(figure.With(x => x.Middle = 0.4f).At(left: 0, top: 0, bottom: 0).Width(Length.Part(0.5f)));
            Add(front.At(left: 0, top: headroom, right: 0, bottom: 0));
        }
        else Add(figure.At(left: 0, top: 0, right: 0, bottom: 0));
        Clips = true;
    }

    public void Show(SpeakerData who)
    {
        figure.Avatar.Show(who.Who);
        if (figure.Avatar.Background == who.Room && host == who.Host) return;
        host = who.Host;
        figure.Avatar.SetBackground(who.Room);
        scenery.PaintAnew();
        front.PaintAnew();
    }

    /// <summary>His hands are busy.</summary>
    public ArmPose? Arms { set => figure.Arms = value; }

    public void Feel(Mood mood) => figure.Avatar.Feel(mood);

    public void Say(string words) => figure.Avatar.PlayAnimation(Motions.For(words));

    /// <summary>He has finished, and listens.</summary>
    public void Listen() => figure.Avatar.PlayAnimation(Rng.Show.Next(0, 2) == 0 ? AvatarAnimation.Idle : AvatarAnimation.Silent1);
}
