using static Pitchvane.Game.Avatar3D;

namespace Pitchvane.Game;

/// <summary>
/// Whoever talks, and the room behind him. He is told who he is and whether he speaks; how he stands and moves is his own
/// business. With some headroom he looks out of the room at its upper edge.
/// </summary>
public sealed class Speaker : Element
{
    /// <summary>His shoulders may be broader than the room.</summary>
    private const float Shoulders = 80;

    private readonly Portrait figure = new() { Width = default, Height = default, Place = new(-Shoulders, 0, -Shoulders, 0) };
    private readonly Scenery scenery;
    private AvatarBackground room = AvatarBackground.None;

    public Speaker(float headroom = 0)
    {
        scenery = new((canvas, box) => Backdrop.PaintBehindSpeaker(canvas, box, room));
        Add(scenery.At(left: 0, top: headroom, right: 0, bottom: 0));
        Add(new Element { figure }.At(left: 0, top: 0, right: 0, bottom: 0).Clip());
    }

    public void Show(SpeakerData who)
    {
        figure.Avatar.Show(who.Look, who.Outfit);
        if (room == who.Room) return;
        room = who.Room;
        scenery.PaintAnew();
    }

    public void Speak(bool speak) => figure.Speak(speak);
}
