using static Pitchvane.Game.KRBData;

namespace Pitchvane.Lab.Clips;

/// <summary>The picture of a man: what he does, where he faces (eight directions, clockwise from the attacked goal), and how far he is with it.</summary>
public readonly record struct Pose(Frame Move, int Direction, int Picture = 0)
{
    public byte Number => (byte)((int)Move + Move switch
    {
        Frame.RUN or Frame.G_RUN => 8 * Direction + Picture,
        Frame.JUMPHEAD => 3 * Direction + Picture,
        Frame.FALL or Frame.THROW => 2 * Direction + Picture,
        Frame.G_DIVEL or Frame.G_DIVER => Direction + Picture,
        _ => Direction,
    });

    /// <summary>From its number in a clip.</summary>
    public static Pose Of(int number)
    {
        var move = Enum.GetValues<Frame>().Last(x => (int)x <= number);
        var since = number - (int)move;
        var pictures = move switch
        {
            Frame.RUN or Frame.G_RUN => 8,
            Frame.JUMPHEAD => 3,
            Frame.FALL or Frame.THROW => 2,
            Frame.G_DIVEL or Frame.G_DIVER => 4,
            _ => 1,
        };
        var direction = since / pictures;
        return new(move, move is Frame.G_DIVEL or Frame.G_DIVER ? direction * 4 : direction, since % pictures);
    }

    /// <summary>As seen when left is right.</summary>
    public Pose Mirror() => new(Move switch { Frame.G_DIVEL => Frame.G_DIVER, Frame.G_DIVER => Frame.G_DIVEL, _ => Move }, (8 - Direction) % 8, Picture);
}
